// Offers and packs of the shop.

import { findShop } from '#scripts/common/findShop';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { hasProducts } from '#scripts/legacy/components/shop/products';
import type { ShopOfferState } from '#scripts/legacy/components/shop/ShopState';
import type { RoomOffersModule } from '../modules/room-offers/RoomOffersModule';
import type { ShopContext } from '../windows/shop/content/ShopContext';
import { ConditionWithOptions } from './MetaCondition';

interface OfferAvailableOptions {
  context: ShopContext;
  category: string;
  offerId: string;
  /** If false, the condition holds while the offer is not available. */
  available: boolean;
}

/** Whether the player can be offered something now. */
export class OfferAvailableCondition extends ConditionWithOptions<OfferAvailableOptions> {
  override check(): boolean {
    return this.isAvailable() === this.options.available;
  }

  private isAvailable(): boolean {
    const { context, category, offerId } = this.options;
    const state = context.shopState[category]?.offers?.[offerId];
    const rules = context.shopConfig[category]?.offers?.[offerId];
    if (!state || !rules) return false;
    const [give] = [state.offer.give ?? []].flat();
    const amount = give ? context.userStorage.getResource(give.type) : 0;
    if (rules.maxAllowedEnergy && amount > rules.maxAllowedEnergy) return false;
    if (isSoldOut(state) || !hasPrice(state)) return false;
    const { shopManager } = context;
    if (shopManager.isOfferLockedByOtherOffers(offerId)) return false;
    return Boolean(rules.showIfLocked) || !shopManager.isOfferLockedByRequiredResource(offerId);
  }
}

/** Returns false for small cards, which stay visible and say themselves that they are sold out. */
function isSoldOut({ data = {} }: Partial<ShopOfferState>): boolean {
  const { bigCard, maxPurchaseCount, purchasedCount = 0 } = data;
  return Boolean(bigCard && maxPurchaseCount && purchasedCount >= maxPurchaseCount);
}

/** Real prices come from the store, which may not have answered yet. */
function hasPrice({ offer: { take } }: ShopOfferState): boolean {
  if (!take) return false;
  if (take.type !== resourcesEnum.realMoney) return true;
  return hasProducts() && Boolean(take.price || take.amount);
}

export class IsOfferBoughtCondition extends ConditionWithOptions<{ offerId: string }> {
  override check(): boolean {
    return findShop()?.isOfferBought(this.options.offerId) ?? false;
  }
}

interface HasRoomPackOptions {
  roomOffersModule: Pick<RoomOffersModule, 'getRoomPackWindowContent'>;
  /** Also while the player is in a room outside the story. */
  checkOnEventRooms?: boolean;
}

/** The pack for the latest room that the player has opened is on offer. */
export class HasRoomPackCondition extends ConditionWithOptions<HasRoomPackOptions> {
  override check(): boolean {
    const { roomOffersModule, checkOnEventRooms } = this.options;
    return Boolean(roomOffersModule.getRoomPackWindowContent(!checkOnEventRooms));
  }
}

interface RoomPackWindowNotShownOnStartOptions {
  roomOffersModule: { readonly needShowRoomPackWindowSet?: boolean };
}

/** It hasn't been decided yet in this run whether to offer the room's pack. Not used yet. */
export class RoomPackWindowNotShownOnStartCondition extends ConditionWithOptions<RoomPackWindowNotShownOnStartOptions> {
  override check(): boolean {
    return this.options.roomOffersModule.needShowRoomPackWindowSet === false;
  }
}
