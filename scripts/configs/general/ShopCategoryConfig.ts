import type { TextKey } from '#assets/locales/TextKey';
import type { EventName } from '../event-games/EventNames';
import type { MergeGameKey } from '../meta/roomRecord';
import type { ResourceId, resourcesEnum } from './resourcesEnum';
import type { RewardRecord } from './rewardRecord';

/** What an offer costs. */
export type ShopPriceConfig =
  /** For ads, `amount` is the number of ads that pay for one purchase. */
  | { type: ResourceId; amount: number }
  /** The price in our own backend. On phones, the price in the store counts instead. */
  | { type: typeof resourcesEnum.realMoney; price: number; currency: string }
  | { free: true }
  /** What the offered merge item costs on its board. */
  | { fillCostFromConfig: true };

/** In a list, the purchase count selects the entry; the last one repeats. */
export type Take = ShopPriceConfig | readonly ShopPriceConfig[];
export type Give = RewardRecord | readonly RewardRecord[];

export interface ShopOfferConfig {
  /** Empty for offers that are put together in the game, as they bring their own price. */
  take: Take;
  /** For players who have paid before. */
  takePaidUser?: Take;
  /** While no ad is loaded. */
  takeNoAds?: Take;
  /**
   * A list gives all of its entries. In the daily deals, one of them is drawn instead; with diminishing
   * returns, the purchase count selects one.
   */
  give?: Give | readonly Give[];
  /** Counted anew when the category renews its offers, but not after a pause (`downTime`). */
  maxPurchaseCount?: number;
  /** Replaces the amount in `take`: a list by purchase count, or the formula `base ** count * factor`. */
  increasingTakeAmount?:
    | readonly number[]
    | readonly [resolver: 'powProgression', base: number, factor: number];
  /** Amounts by purchase count for each entry of `give`; null leaves the entry alone. */
  increasingGiveAmount?: readonly (readonly number[] | null)[];
  /** The purchase count starts again `duration` milliseconds after it has reached `startCount`. */
  diminishingReturns?: { startCount: number; duration: number };
  /** The store's product id, if it differs from the offer's. */
  overrideProductId?: string;
  /** The event that sells the offer. Its record keeps what the player has bought. */
  event?: EventName;
  /** The event doesn't note the purchase, so the offer can be bought again. */
  skipBoughtStatusUpdate?: boolean;
  /** Hidden when it is sold out. Small cards stay and say so. */
  bigCard?: boolean;
  /** The group in which the offer is shown, if that isn't the category. */
  groupId?: string;
  /** For packs of an event that are offered one after another: the one before. */
  requiredOffer?: string;
  /** The offer is locked until all of these have been bought. */
  requiredOffers?: readonly string[];
  /** The offer is locked as soon as one of these has been bought. */
  hideIfOfferBought?: string;
  hideIfAnyOfferBought?: readonly string[];
  /** Like `requiredOffers`, but `showIfLocked` doesn't apply. */
  showIfPurchased?: readonly string[];
  /** Shows the offer even while it is locked. */
  showIfLocked?: boolean;
  /** The offer is locked until the player has this much of the resource. */
  requiredResourceType?: ResourceId;
  requiredResourceAmount?: number;
  /** Players who have more of what the offer gives don't see it. No offer has this limit at present. */
  maxAllowedEnergy?: number;
  title?: TextKey;
  /** Shown on cards that have a label for it. No offer has one at present. */
  discount?: string | number;
  /** A purchase also updates the headers and rewards of the offer's group. No offer needs it at present. */
  updateGroupAfterPurchase?: boolean;
  /** Replaces `give` while no event of `extraOffers` runs; during an event, its own `give_…` does. */
  give_default?: Give;
  [giveForEvent: `give_${string}`]: Give | undefined;
}

export interface ShopCategoryConfig {
  offers: Record<string, ShopOfferConfig>;
  /** After this time, in milliseconds, the offers are renewed, or paused if there is a `downTime`. */
  refreshTime?: number;
  /** Length of the pause in milliseconds. */
  downTime?: number;
  refreshOnEndOfDay?: boolean;
  /** The category closes for good after `refreshTime`. */
  cannotRefresh?: boolean;
  /** Price of a manual refresh in crystals, by the number of refreshes so far today. */
  refreshPrice?: readonly number[];
  /** Each purchase starts `refreshTime` again. */
  refreshTimerOnPurchase?: boolean;
  /** `OffersGroupFactory` puts the offers together in the game, so `offers` is empty here. */
  useFactory?: boolean;
  /** `increasingTakeAmount` counts the purchases of the whole category. */
  increasingTakeAmountForCategory?: boolean;
  /** The offers are only renewed while the player is on one of these boards. */
  canUpdateOnMergeGames?: readonly MergeGameKey[];
  /** The boards on which it is shown. */
  mergeGames?: readonly MergeGameKey[];
  /** The bonus in percent that the shop shows while an event runs. The offers' `give_…` contain it. */
  extraOffers?: Partial<Record<EventName, number>>;
}
