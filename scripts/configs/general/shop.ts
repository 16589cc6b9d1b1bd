import type { EventName } from '#scripts/meta/modules/events/EventNames';
import type { MergeGameKey } from '../meta/roomRecord';
import { type ResourceId, resourcesEnum } from './resourcesEnum';
import { pay, payItem, type RewardRecord } from './rewardRecord';

export type Take =
  { type: ResourceId; amount: number } | { price: number; currency: string } | { free: true };

export interface ShopOffer {
  /** With a list, the purchase count picks; its last entry repeats. */
  take: Take | Take[];
  takePaidUser?: Take[];
  takeNoAds?: Take[];
  /** In the daily deals each entry is an alternative of which one is drawn. */
  give: (RewardRecord | RewardRecord[])[];
  maxPurchaseCount?: number;
  increasingTakeAmount?: number[] | [resolver: 'powProgression', base: number, factor: number];
  increasingGiveAmount?: number[][];
  diminishingReturns?: { duration: number };
  overrideProductId?: string;
  event?: EventName;
  bigCard?: boolean;
  requiredOffers?: string[];
}

export interface ShopCategory {
  offers: Record<string, ShopOffer>;
  /** Milliseconds. */
  refreshTime?: number;
  downTime?: number;
  /** Crystals for a refresh by hand, by the number of refreshes so far. */
  refreshPrice?: number[];
  refreshOnEndOfDay?: boolean;
  cannotRefresh?: boolean;
  refreshTimerOnPurchase?: boolean;
  useFactory?: boolean;
  increasingTakeAmountForCategory?: boolean;
  canUpdateOnMergeGames?: MergeGameKey[];
  extraOffers?: Partial<Record<EventName, string[]>>;
}

const { advertising, crystal } = resourcesEnum;
const crystals = (amount: number): Take => ({ type: crystal, amount });
const ad: Take = { type: advertising, amount: 1 };
const dollars = (price: number): Take => ({ price, currency: 'USD' });
const hour = 3_600_000;
const day = 24 * hour;

const pack = (price: number, give: RewardRecord[], more: Partial<ShopOffer> = {}): ShopOffer => ({
  take: dollars(price),
  give,
  ...more,
});

/** Category id to its offers; the shop keeps the player's state by these ids. */
export const shop: Record<string, ShopCategory> = {
  hardCurrencyPacks: {
    cannotRefresh: true,
    offers: {
      crystalPack1: pack(1.99, [pay('crystal', 100)]),
      crystalPack2: pack(4.99, [pay('crystal', 275)]),
      crystalPack3: pack(9.99, [pay('crystal', 600)]),
      crystalPack4: pack(19.99, [pay('crystal', 1300)]),
      crystalPack5: pack(49.99, [pay('crystal', 3500)], { bigCard: true }),
      crystalPack6: pack(99.99, [pay('crystal', 7500)], { bigCard: true }),
    },
  },
  dailyDeals: {
    refreshOnEndOfDay: true,
    canUpdateOnMergeGames: ['main'],
    offers: {
      dailyoffer1: {
        take: [{ free: true }, ad],
        takeNoAds: [{ free: true }, crystals(5)],
        give: [pay('crystal', 5), pay('energy', 15), payItem('money-2')],
        maxPurchaseCount: 2,
      },
      dailyoffer2: {
        take: crystals(10),
        give: [payItem('design-box-4'), payItem('garden-box-4'), payItem('cleaning-box-4')],
        maxPurchaseCount: 3,
      },
      dailyoffer3: {
        take: crystals(20),
        give: [payItem('chest-1'), payItem('energy-bar-1'), payItem('booster-scissors-2')],
        maxPurchaseCount: 1,
      },
    },
  },
  newYearDailyDeals: {
    refreshOnEndOfDay: true,
    canUpdateOnMergeGames: ['newYear'],
    offers: {
      newyeardailyoffer1: {
        take: { free: true },
        give: [pay('eventEnergy', 15), pay('crystal', 5)],
        maxPurchaseCount: 1,
      },
      newyeardailyoffer2: {
        take: crystals(15),
        give: [pay('eventEnergy', 50), payItem('booster-scissors-2')],
        maxPurchaseCount: 3,
      },
    },
  },
  energyPacks: {
    refreshOnEndOfDay: true,
    offers: {
      energyOffer1: {
        take: crystals(10),
        give: [pay('energy', 100)],
        increasingTakeAmount: [10, 20, 40, 80, 100],
      },
      energyOffer2: { take: ad, give: [pay('energy', 20)], maxPurchaseCount: 5 },
      energyOffer3: { take: crystals(60), give: [pay('energy', 500)] },
    },
  },
  eventEnergyPacks: {
    refreshOnEndOfDay: true,
    offers: {
      eventEnergyOffer1: {
        take: crystals(10),
        give: [pay('eventEnergy', 100)],
        increasingTakeAmount: [10, 20, 40, 80, 100],
      },
    },
  },
  specialEnergyPacks: { cannotRefresh: true, offers: {} },
  flashSale: {
    useFactory: true,
    refreshTime: 4 * hour,
    refreshPrice: [10, 20, 40],
    canUpdateOnMergeGames: ['main'],
    offers: {},
  },
  newYearFlashSale: {
    useFactory: true,
    refreshTime: 4 * hour,
    refreshPrice: [10, 20, 40],
    canUpdateOnMergeGames: ['newYear'],
    offers: {},
  },
  boosters: { useFactory: true, refreshOnEndOfDay: true, offers: {} },
  limitedTime: {
    refreshTime: 3 * day,
    offers: {
      limitedTimeOffer1: pack(4.99, [pay('crystal', 200), pay('energy', 200), payItem('chest-1')], {
        maxPurchaseCount: 1,
        bigCard: true,
      }),
    },
  },
  starterPacks: {
    cannotRefresh: true,
    offers: {
      starteroffer1: pack(1.99, [pay('crystal', 150), pay('energy', 150), payItem('energy-bar-1')], {
        maxPurchaseCount: 1,
        bigCard: true,
      }),
      starteroffer2: pack(2.99, [pay('inventorySlot', 2), pay('crystal', 100)], {
        maxPurchaseCount: 1,
        bigCard: true,
        requiredOffers: ['starteroffer1'],
      }),
    },
  },
  roomPacks: { cannotRefresh: true, offers: {} },
  eventPacks: { cannotRefresh: true, offers: {} },
  eventExtensionPacks: { cannotRefresh: true, offers: {} },
  eventPacksArtGalleryPoints: { cannotRefresh: true, offers: {} },
  eventPacksArtGallery2025Points: { cannotRefresh: true, offers: {} },
  eventPacksPhotoGalleryPoints: { cannotRefresh: true, offers: {} },
};
