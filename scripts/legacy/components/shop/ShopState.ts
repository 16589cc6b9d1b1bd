import type { TextKey } from '#assets/locales/TextKey';
import type { EventName } from '#scripts/configs/event-games/EventNames';

/** What the shop remembers of a player, by category. Saved games contain it. */
export type ShopState = Record<string, ShopCategoryState>;

/** Points in time are milliseconds since 1970. */
export interface ShopCategoryState {
  offers?: Record<string, ShopOfferState>;
  /** When the current sale period began. */
  startedAt?: number;
  /** Only while the category is closed. */
  endedAt?: number;
  /** Whether the category is closed. */
  isNotAvailable?: boolean;
  /** Manual refreshes: since when they are counted, and how many. */
  refreshPriceStartedAt?: number;
  refreshCount?: number;
  /** The player has paid for new offers. */
  needUpdate?: boolean;
  /** For prices that rise with every purchase in the category. */
  purchasedItemsCount?: number;
}

export interface ShopOfferState {
  offer: ShopOffer;
  data: ShopOfferData;
}

export interface ShopReward {
  type: number;
  amount: number;
  mergeItemId?: number;
}

/** An offer as it is sold now. `ShopOfferConfig` explains the fields without a comment. */
export interface ShopOffer {
  take?: ShopPrice;
  give?: ShopReward | ShopReward[];
  /** What `give` is while no event adds a bonus. */
  give_default?: ShopReward | ShopReward[];
  title?: TextKey;
  discount?: string | number;
  groupId?: string;
  overrideProductId?: string;
  updateGroupAfterPurchase?: boolean;
  [field: string]: unknown;
}

/** For real money, `amount` is the store's price as a number and `price` the text that it shows. */
export interface ShopPrice {
  type?: number;
  /** For ads, how many of them pay for one purchase. */
  amount?: number;
  free?: boolean;
  price?: string;
  currency?: string;
}

/** What else is saved about an offer. `ShopOfferConfig` explains the fields without a comment. */
export interface ShopOfferData {
  /** Back to 0 when a limit, a list of prices or diminishing returns start anew. */
  purchasedCount?: number;
  /** All purchases so far. */
  totalPurchasedCount?: number;
  maxPurchaseCount?: number;
  /** Ads watched for the next purchase. */
  adsWatchCount?: number;
  /** When the purchase count reached the `startCount` of the diminishing returns. */
  diminishingReturnsStartedAt?: number;
  increasingTakeAmount?: readonly (number | string)[];
  increasingGiveAmount?: readonly (readonly number[] | null)[];
  bigCard?: boolean;
  event?: EventName;
}

/** Describes what the player gets and for which price. Two deals are the same when these texts are. */
export const dealOf = ({ take, give }: ShopOffer): string => JSON.stringify([take, give]);
