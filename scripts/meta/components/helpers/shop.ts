import { type Component, director } from '@quorvane/stage';

export interface ShopCategoryState {
  /** Milliseconds since 1970; only while the category runs. */
  startedAt?: number;
}

export type ShopState = Readonly<Record<string, ShopCategoryState | undefined>>;

export interface ShopCategoryRules {
  /** Milliseconds. */
  refreshTime?: number;
  refreshOnEndOfDay?: boolean;
}

/** The shop of a scene. */
export interface Shop extends Component {
  /** The stored record itself: later changes are seen in it. */
  getShopState(save?: boolean, cachedOnly?: boolean): ShopState;
  getOfferCategoryById(offerId: string): string | null | undefined;
  isCategorySaleAllowed(category: string): boolean;
  isOfferBought(offerId: string): boolean;
  isOfferLockedByOtherOffers(offerId: string): boolean;
  isOfferLockedByRequiredResource(offerId: string): boolean;
  hasFreeDailyDealsOffers(): boolean;
}

export function findShop(): Shop | null {
  return director.scene?.getComponentInChildren<Shop>('shopManagerComponent') ?? null;
}
