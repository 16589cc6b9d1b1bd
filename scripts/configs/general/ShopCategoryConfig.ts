import type { TextKey } from '#assets/locales/TextKey';
import type { EventName } from '#scripts/configs/event-games/EventNames';
import type { MergeGameKey } from '../meta/roomRecord';
import type { ResourceId, resourcesEnum } from './resourcesEnum';
import type { RewardRecord } from './rewardRecord';

/** What an offer costs. */
export type ShopPriceConfig =
  /** For ads, `amount` is the number of ads that pay for one purchase. */
  | { type: ResourceId; amount: number }
  /** The backend's price; the phone's store has the last word. */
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
  maxPurchaseCount?: number;
  /** Amounts by purchase count. */
  increasingTakeAmount?:
    | readonly number[]
    | readonly [resolver: 'powProgression', base: number, factor: number];
  /** Amounts by purchase count for each entry of `give`; null leaves the entry alone. */
  increasingGiveAmount?: readonly (readonly number[] | null)[];
  /** The purchase count starts again `duration` milliseconds after it has reached `startCount`. */
  diminishingReturns?: { startCount: number; duration: number };
  /** The store's product id, if it differs from the offer's. */
  overrideProductId?: string;
  event?: EventName;
  skipBoughtStatusUpdate?: boolean;
  bigCard?: boolean;
  /** The group in which the offer is shown, if that isn't the category. */
  groupId?: string;
  requiredOffer?: string;
  requiredOffers?: readonly string[];
  hideIfOfferBought?: string;
  hideIfAnyOfferBought?: readonly string[];
  showIfPurchased?: readonly string[];
  showIfLocked?: boolean;
  requiredResourceType?: ResourceId;
  requiredResourceAmount?: number;
  /** Players who have more energy don't see the offer. */
  maxAllowedEnergy?: number;
  title?: TextKey;
  discount?: string | number;
  updateGroupAfterPurchase?: boolean;
  give_default?: Give;
  [giveForEvent: `give_${string}`]: Give | undefined;
}

export interface ShopCategoryConfig {
  offers: Record<string, ShopOfferConfig>;
  /** In milliseconds, like `downTime`. */
  refreshTime?: number;
  downTime?: number;
  refreshOnEndOfDay?: boolean;
  cannotRefresh?: boolean;
  /** Price of a manual refresh in crystals, by the number of refreshes so far. */
  refreshPrice?: readonly number[];
  refreshTimerOnPurchase?: boolean;
  /** The offers are put together anew each time. */
  useFactory?: boolean;
  increasingTakeAmountForCategory?: boolean;
  canUpdateOnMergeGames?: readonly MergeGameKey[];
  /** The boards on which it is shown. */
  mergeGames?: readonly MergeGameKey[];
  /** The bonus in percent while an event runs. */
  extraOffers?: Partial<Record<EventName, number>>;
}
