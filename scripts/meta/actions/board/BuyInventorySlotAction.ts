import { Action, type ActionOptions } from '@quorvane/playrig';
import { globalEvents, reportError } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { PanelEvents } from '#scripts/merge-game/panels/PanelEvents';
import type { Sdks } from '#scripts/sdks/sdks';

type Inventory = Pick<
  UserStorage,
  'checkInventoryMergeItems' | 'getInventoryMergeItems' | 'setAvailableInventorySlotsCount' | 'takeResource'
>;

export interface BuyInventorySlotActionOptions extends ActionOptions {
  userStorage: Inventory;
  sdks: Pick<Sdks, 'analytics'>;
  mergeGameManager: {
    getCurrentGameParams(): {
      maxInventorySlotsCount: number;
      /** Prices in crystals, by slot number. */
      inventorySlotsCost: Readonly<Record<number, number | undefined>>;
    };
  };
}

/** Sells the next slot of the board's inventory. */
export class BuyInventorySlotAction extends Action<BuyInventorySlotActionOptions> {
  static readonly CALLER_NO_RUBY = Symbol('BuyInventorySlotAction.CALLER_NO_RUBY');

  override async run(): Promise<void> {
    const { userStorage, sdks, mergeGameManager } = this.options;
    // The inventory lists every slot that the player has, also the empty ones.
    const slotId = Object.keys(userStorage.getInventoryMergeItems()).length + 1;
    const { inventorySlotsCost, maxInventorySlotsCount } = mergeGameManager.getCurrentGameParams();
    const price = inventorySlotsCost[slotId];
    if (!price || slotId > maxInventorySlotsCount) return;
    // Misspelt on purpose: statistics use this spelling.
    if (!userStorage.takeResource(resourcesEnum.crystal, price, { source: 'buyInvertorySlot' })) {
      const shortfall = { resource: resourcesEnum.crystal, price };
      this.caller?.run(BuyInventorySlotAction.CALLER_NO_RUBY, shortfall).catch(reportError);
      return;
    }
    userStorage.setAvailableInventorySlotsCount(slotId);
    userStorage.checkInventoryMergeItems();
    sdks.analytics.event('game:merge', { type: 'buySlot', slotId });
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'purchase');
    globalEvents.emit(PanelEvents.SLOT_PURCHASED);
  }
}
