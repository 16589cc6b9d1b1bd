import { Action, type ActionOptions } from '@quorvane/playrig';
import { findShop } from '#scripts/common/findShop';
import { MergeGameKey } from '#scripts/common/MergeGameKey';
import { opensDuring } from '#scripts/common/opensDuring';
import type { UserSessionStorage } from '#scripts/common/UserSessionStorage';
import type { config } from '#scripts/configs/config';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import type { MergeGameManager } from '#scripts/merge-game/game/MergeGameManager';
import { SceneName } from '#scripts/scene-manager/SceneName';

export interface TryShowStarterOfferActionOptions extends ActionOptions {
  mergeGameManager: Pick<MergeGameManager, 'getCurrentFieldCellCount'>;
  config: Pick<typeof config, 'general'>;
  userStorage: Pick<
    UserStorage,
    'getCurrentMergeGameKey' | 'getMergeItemsOnField' | 'isAvailablePlaceInInventory'
  >;
  userSessionStorage: UserSessionStorage;
  metaHelper: Pick<typeof metaHelper, 'getLocation'>;
}

const FIRST_OFFER = 'starteroffer1';
const SLOTS_OFFER = 'starteroffer2';
/**
 * The session param that is set once a starter pack was offered. It is removed when the player is on the
 * board, or in a room with a board of its own.
 */
export const STARTER_PACK_SHOWN = 'starterPacksShownOnMainOnce';

/** Offers a starter pack, unless `STARTER_PACK_SHOWN` is set. */
export class TryShowStarterOfferAction extends Action<TryShowStarterOfferActionOptions> {
  static readonly OPEN_OFFER_1 = Symbol('TryShowStarterOfferAction.OPEN_OFFER_1');
  static readonly OPEN_OFFER_2 = Symbol('TryShowStarterOfferAction.OPEN_OFFER_2');

  override async run(): Promise<void> {
    const { metaHelper, userStorage, userSessionStorage } = this.options;
    // In a room with a board of its own, nothing is offered either.
    const hasOtherBoard = userStorage.getCurrentMergeGameKey() !== MergeGameKey.Main;
    if (metaHelper.getLocation() === SceneName.Merge || hasOtherBoard) {
      userSessionStorage.removeParam(STARTER_PACK_SHOWN);
      return;
    }
    const offerId = this.choose();
    if (!offerId) return;
    const { OPEN_OFFER_1, OPEN_OFFER_2 } = TryShowStarterOfferAction;
    await this.caller?.run(offerId === FIRST_OFFER ? OPEN_OFFER_1 : OPEN_OFFER_2, opensDuring.roomUpdate);
    userSessionStorage.setParam(`${offerId}ShownThisSession`, true);
    userSessionStorage.setParam(STARTER_PACK_SHOWN, true);
  }

  private choose(): string | undefined {
    const shop = findShop();
    const { userSessionStorage } = this.options;
    if (!shop || userSessionStorage.hasParam(STARTER_PACK_SHOWN)) return undefined;
    const isNew = (id: string): boolean => !userSessionStorage.hasParam(`${id}ShownThisSession`);
    return Object.keys(shop.getShopState(false)['starterPacks']?.offers ?? {}).find(
      (id) =>
        !shop.isOfferBought(id) &&
        !shop.isOfferLockedByOtherOffers(id) &&
        (isNew(id) || (id === SLOTS_OFFER && this.isOutOfSpace())),
    );
  }

  /** Whether the inventory is full and the board nearly so: more slots are worth offering again. */
  private isOutOfSpace(): boolean {
    const { mergeGameManager, userStorage, config } = this.options;
    const empty = mergeGameManager.getCurrentFieldCellCount() - userStorage.getMergeItemsOnField().length;
    return !userStorage.isAvailablePlaceInInventory() && empty <= config.general.starterOffer2EmptyCellsLimit;
  }
}
