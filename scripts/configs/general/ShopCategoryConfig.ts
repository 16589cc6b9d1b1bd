import type { TextKey } from '#assets/locales/TextKey';
import type { EventName } from '#scripts/configs/event-games/EventNames';
import type { MergeGameKey } from '../meta/roomRecord';
import type { ResourceId, resourcesEnum } from './resourcesEnum';
import type { RewardRecord } from './rewardRecord';

/** What an offer costs. */
export type ShopPriceConfig =
  /** Of advertising, the amount is how many ads pay for one purchase. */
  | { type: ResourceId; amount: number }
  /** What the backend asks for; the phone's store has the last word. */
  | { type: typeof resourcesEnum.realMoney; price: number; currency: string }
  | { free: true }
  /** What the offered merge item costs on its board. */
  | { fillCostFromConfig: true };

/** With a list, the purchase count picks; its last entry repeats. */
export type Take = ShopPriceConfig | readonly ShopPriceConfig[];
export type Give = RewardRecord | readonly RewardRecord[];

export interface ShopOfferConfig {
  /** Offers that are put together in the game have an empty list: they bring their price along. */
  take: Take;
  /** For players who have paid before. */
  takePaidUser?: Take;
  /** While no ad is loaded. */
  takeNoAds?: Take;
  /**
   * A list gives everything in it. In the daily deals one of its entries is drawn; with diminishing returns the
   * purchase count picks.
   */
  give?: Give | readonly Give[];
  maxPurchaseCount?: number;
  /** Amounts by purchase count. */
  increasingTakeAmount?:
    | readonly number[]
    | readonly [resolver: 'powProgression', base: number, factor: number];
  /** The same for each entry of `give`; what is no list leaves its entry alone. */
  increasingGiveAmount?: readonly (readonly number[] | null)[];
  /** From `startCount` purchases on, it takes `duration` milliseconds until the first one counts again. */
  diminishingReturns?: { startCount: number; duration: number };
  /** The store's product, where it isn't called like the offer. */
  overrideProductId?: string;
  event?: EventName;
  skipBoughtStatusUpdate?: boolean;
  bigCard?: boolean;
  /** The group in which it is shown, where that isn't the category. */
  groupId?: string;
  requiredOffer?: string;
  requiredOffers?: readonly string[];
  hideIfOfferBought?: string;
  hideIfAnyOfferBought?: readonly string[];
  showIfPurchased?: readonly string[];
  showIfLocked?: boolean;
  requiredResourceType?: ResourceId;
  requiredResourceAmount?: number;
  /** Whoever has more isn't offered any. */
  maxAllowedEnergy?: number;
  title?: TextKey;
  discount?: string | number;
  updateGroupAfterPurchase?: boolean;
  give_default?: Give;
  [giveForEvent: `give_${string}`]: Give | undefined;
}

export interface ShopCategoryConfig {
  offers: Record<string, ShopOfferConfig>;
  /** Milliseconds, as is the pause after it. */
  refreshTime?: number;
  downTime?: number;
  refreshOnEndOfDay?: boolean;
  cannotRefresh?: boolean;
  /** Crystals for a refresh by hand, by the number of refreshes so far. */
  refreshPrice?: readonly number[];
  refreshTimerOnPurchase?: boolean;
  /** The offers are put together anew each time. */
  useFactory?: boolean;
  increasingTakeAmountForCategory?: boolean;
  canUpdateOnMergeGames?: readonly MergeGameKey[];
  /** The boards on which it is shown. */
  mergeGames?: readonly MergeGameKey[];
  /** How many percent more there is while an event runs. */
  extraOffers?: Partial<Record<EventName, number>>;
}
