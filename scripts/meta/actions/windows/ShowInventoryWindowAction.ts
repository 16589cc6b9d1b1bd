import type { WindowComponent } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import type { BoardParams } from '#scripts/merge-game/configs/BoardParams';
import { type InventoryCard, InventoryCardMode } from '../../windows/inventory/InventoryCard';
import { InventoryCardComponent } from '../../windows/inventory/InventoryCardComponent';
import { InventoryWindowLayoutComponent } from '../../windows/inventory/InventoryWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';

export interface ShowInventoryWindowActionOptions extends BaseWindowActionOptions {
  userStorage: Pick<UserStorage, 'getInventoryMergeItems' | 'getMergeItem'>;
  metaHelper: Pick<MetaHelper, 'getMergeItemView'>;
  mergeGameManager: {
    getCurrentGameParams(): Pick<BoardParams, 'inventorySlotsCost' | 'maxInventorySlotsCount'>;
  };
}

/** Shows the board's inventory, from which the player takes items and for which he buys more slots. */
export class ShowInventoryWindowAction extends BaseWindowAction<ShowInventoryWindowActionOptions> {
  static readonly CALLER_GET_ITEM = Symbol('ShowInventoryWindowAction.CALLER_GET_ITEM');
  static readonly CALLER_BUY_SLOT = Symbol('ShowInventoryWindowAction.CALLER_BUY_SLOT');
  static readonly CALLER_ITEM_INFO = Symbol('ShowInventoryWindowAction.CALLER_ITEM_INFO');

  protected override _configureWindow(window: WindowComponent): void {
    const layout = window.getLayout('content', InventoryWindowLayoutComponent);
    if (!layout) return;
    const { CALLER_BUY_SLOT, CALLER_GET_ITEM, CALLER_ITEM_INFO } = ShowInventoryWindowAction;
    window.events.on(InventoryCardComponent.EVENT_ITEM_CLICK, async (itemUid: string) => {
      await this.caller?.run(CALLER_GET_ITEM, { itemUid });
      if (!layout.isValid) return;
      // The board refuses while the last item is still on its way.
      const isRefused = Object.values(this.options.userStorage.getInventoryMergeItems()).includes(itemUid);
      if (isRefused) layout.setContent({ items: this.listCards() });
      else this.removeItem(layout, itemUid);
    });
    window.events.on(InventoryCardComponent.EVENT_BUY_CLICK, async () => {
      await this.caller?.run(CALLER_BUY_SLOT);
      if (!layout.isValid) return;
      layout.setContent({ items: this.listCards() });
      layout.scrollToBottom();
    });
    window.events.on(InventoryCardComponent.EVENT_INFO_CLICK, (itemId: number) =>
      this.caller?.run(CALLER_ITEM_INFO, { itemId }),
    );
    const update = (): void => layout.setContent({ items: this.listCards() });
    // A pack that was paid for late may bring slots, and the next one then costs more.
    globalEvents.on(InterfaceEvents.OFFER_PURCHASED, update, this);
    layout.node.whenDestroyed(() => globalEvents.offOwner(this));
    update();
  }

  private removeItem(layout: InventoryWindowLayoutComponent, itemUid: string): void {
    const sale = this.slotForSale();
    layout.removeItem(itemUid, [{ mode: InventoryCardMode.Empty }, ...sale], sale.length > 0);
  }

  private listCards(): InventoryCard[] {
    const { userStorage, metaHelper } = this.options;
    const slots = Object.values(userStorage.getInventoryMergeItems());
    const cards = slots.map((uid): InventoryCard => {
      const item = uid && userStorage.getMergeItem(uid);
      if (!item) return { mode: InventoryCardMode.Empty };
      const image = metaHelper.getMergeItemView(item.id);
      return { mode: InventoryCardMode.Item, itemId: item.id, itemUid: uid, image };
    });
    return [...cards, ...this.slotForSale()];
  }

  /** None when the board has all its slots. */
  private slotForSale(): InventoryCard[] {
    const { userStorage, mergeGameManager } = this.options;
    const count = Object.keys(userStorage.getInventoryMergeItems()).length;
    const { inventorySlotsCost, maxInventorySlotsCount } = mergeGameManager.getCurrentGameParams();
    if (count >= maxInventorySlotsCount) return [];
    return [{ mode: InventoryCardMode.Buy, cost: inventorySlotsCost[count + 1] }];
  }
}
