import type { TextKey } from '#assets/locales/TextKey';
import { type EventName, EventNames } from '../event-games/EventNames';
import { eventPacks } from './eventPacks';
import { type ResourceName, resourcesEnum } from './resourcesEnum';
import { pay, payItem, type RewardRecord } from './rewardRecord';
import { roomPacks } from './roomPacks';
import type { ShopCategoryConfig, ShopOfferConfig, ShopPriceConfig } from './ShopCategoryConfig';

const { advertising, crystal, realMoney } = resourcesEnum;
const crystals = (amount: number): ShopPriceConfig => ({ type: crystal, amount });
const ad: ShopPriceConfig = { type: advertising, amount: 1 };
const dollars = (price: number): ShopPriceConfig => ({ type: realMoney, price, currency: 'USD' });
const free: ShopPriceConfig = { free: true };
const hour = 3_600_000;
const day = 24 * hour;

/** Extra crystals in percent while the event runs. */
const extraCrystals: Partial<Record<EventName, number>> = {
  [EventNames.HARD_CURRNECY_20_EXTRA]: 20,
  [EventNames.HARD_CURRNECY_50_EXTRA]: 50,
};

function crystalPack(price: number, amount: number): ShopOfferConfig {
  const increased = Object.entries(extraCrystals).map(([event, percent]) => [
    `give_${event}`,
    pay('crystal', Math.round(amount * (1 + percent / 100))),
  ]);
  const give = pay('crystal', amount);
  return { take: dollars(price), give, give_default: give, ...Object.fromEntries(increased) };
}

/**
 * A pack of several things that can be bought once, or once in each period of a category that is renewed. It should be
 * worth more than the crystals that `hardCurrencyPacks` sells for the same price.
 */
const pack = (price: number, give: RewardRecord[], more: Partial<ShopOfferConfig> = {}): ShopOfferConfig => ({
  take: dollars(price),
  give,
  maxPurchaseCount: 1,
  bigCard: true,
  ...more,
});

const roomPack = pack(3.99, [
  pay('crystal', 220),
  pay('energy', 200),
  payItem('energy-bar-3'),
  payItem('chest-1'),
]);

/** Larger packs cost less per point. */
const galleryPoints = (prefix: string, resource: ResourceName): Record<string, ShopOfferConfig> => ({
  [`${prefix}1`]: { take: crystals(15), give: pay(resource, 100) },
  [`${prefix}2`]: { take: crystals(40), give: pay(resource, 300) },
  [`${prefix}3`]: { take: crystals(90), give: pay(resource, 800) },
});

/**
 * Extra days for an event that the player hasn't finished in time. The event limits how often they can be
 * bought.
 */
const moreTime = (prefix: string, event: EventName): Record<string, ShopOfferConfig> => {
  const days = (price: number, amount: number, title: TextKey): ShopOfferConfig => ({
    take: crystals(price),
    give: [pay('eventTimeDay', amount)],
    title,
    event,
    skipBoughtStatusUpdate: true,
  });
  return { [`${prefix}1`]: days(60, 1, 'oneMoreDay'), [`${prefix}2`]: days(100, 2, 'twoMoreDays') };
};

/**
 * Maps category ids to their offers. The shop stores the player's state under these ids.
 *
 * Never remove a pack that costs real money, nor change its id: players whose payment is on its way, or whose page is
 * still the old one, would pay for nothing. Nor let it bring less than before, as they would get less than they have paid
 * for: add a smaller pack, and take this one off sale. For that, add a line like this after the table:
 *
 *     shop['eventPacks']!.offers['blackfridayoffer1']!.showIfPurchased = ['blackfridayoffer1'];
 *
 * Sales that offer packs one after another (`chain`, `nextPack`, `offersQueue`) would get stuck at it. Stop the whole
 * sale instead, as `event-games/README.md` says. Windows of passes would still show the tickets, but not sell them.
 */
export const shop: Record<string, ShopCategoryConfig> = {
  hardCurrencyPacks: {
    extraOffers: extraCrystals,
    offers: {
      hardcurrencyoffer1: crystalPack(1.99, 100),
      hardcurrencyoffer2: crystalPack(4.99, 275),
      hardcurrencyoffer3: crystalPack(9.99, 600),
      hardcurrencyoffer4: crystalPack(19.99, 1300),
      hardcurrencyoffer5: crystalPack(49.99, 3500),
      hardcurrencyoffer6: crystalPack(99.99, 7500),
    },
  },
  dailyDeals: {
    refreshOnEndOfDay: true,
    canUpdateOnMergeGames: ['main'],
    mergeGames: ['main'],
    offers: {
      dailyoffer1: {
        take: [free, ad],
        takeNoAds: [free, crystals(1)],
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
        give: [payItem('chest-1'), payItem('booster-alarm-5'), payItem('booster-scissors-4')],
        maxPurchaseCount: 1,
      },
    },
  },
  newYearDailyDeals: {
    refreshOnEndOfDay: true,
    canUpdateOnMergeGames: ['newYear'],
    mergeGames: ['newYear'],
    offers: {
      newyeardailyoffer1: {
        take: free,
        give: [pay('eventEnergy', 15), pay('crystal', 5)],
        maxPurchaseCount: 1,
      },
      newyeardailyoffer2: {
        take: crystals(15),
        give: [pay('eventEnergy', 50), payItem('ny-giftbox-1')],
        maxPurchaseCount: 3,
      },
    },
  },
  energyPacks: {
    refreshOnEndOfDay: true,
    offers: {
      energyOffer1: {
        take: crystals(10),
        give: pay('energy', 100),
        increasingTakeAmount: [10, 20, 40, 80, 100],
      },
      energyOffer2: { take: ad, give: pay('energy', 20), maxPurchaseCount: 5 },
      // Replaces the first offer in the tutorial about buying energy.
      energyOffer3: { take: free, give: pay('energy', 100), maxPurchaseCount: 1 },
    },
  },
  eventEnergyPacks: {
    refreshOnEndOfDay: true,
    offers: {
      eventEnergyOffer1: {
        take: crystals(10),
        give: pay('eventEnergy', 100),
        increasingTakeAmount: [10, 20, 40, 80, 100],
      },
    },
  },
  specialEnergyPacks: {
    refreshTime: day,
    downTime: 3 * day,
    // Not a list, so that the card shows the amount.
    offers: { specialenergyoffer1: { ...pack(2.99, []), give: pay('energy', 600) } },
  },
  flashSale: {
    useFactory: true,
    refreshTime: 4 * hour,
    refreshPrice: [10, 20, 40],
    canUpdateOnMergeGames: ['main'],
    mergeGames: ['main'],
    offers: {},
  },
  newYearFlashSale: {
    useFactory: true,
    refreshTime: 4 * hour,
    refreshPrice: [10, 20, 40],
    canUpdateOnMergeGames: ['newYear'],
    mergeGames: ['newYear'],
    offers: {},
  },
  boosters: {
    useFactory: true,
    refreshOnEndOfDay: true,
    canUpdateOnMergeGames: ['main'],
    mergeGames: ['main'],
    offers: {},
  },
  limitedTime: {
    refreshTime: 3 * day,
    // Without a pause, the countdown would end only to begin anew for the same pack.
    downTime: 4 * day,
    offers: {
      // No `pack`: after a pause, that could never be bought again.
      limitedTimeOffer1: {
        take: dollars(4.99),
        give: [pay('crystal', 275), pay('energy', 200), payItem('chest-1')],
        bigCard: true,
      },
    },
  },
  starterPacks: {
    // Counted from the first start. Players reach half of the second room, where the packs are first offered,
    // within days.
    refreshTime: 7 * day,
    downTime: 28 * day,
    offers: {
      starteroffer1: pack(1.99, [pay('crystal', 150), pay('energy', 150), payItem('energy-bar-1')]),
      starteroffer2: pack(2.99, [pay('inventorySlot', 2), pay('crystal', 100)], {
        requiredOffers: ['starteroffer1'],
      }),
    },
  },
  roomPacks: {
    offers: Object.fromEntries(Object.values(roomPacks).map(({ offer }) => [offer, { ...roomPack }])),
  },
  eventPacks: { offers: eventPacks },
  /** Given to players who return after some time. The shop doesn't show it. */
  welcomeBack: {
    offers: {
      welcomebackoffer1: {
        take: free,
        give: [pay('crystal', 30), pay('energy', 100), payItem('chest-1')],
      },
    },
  },
  eventExtensionPacks: {
    offers: {
      ...moreTime('gardenpartyextension', EventNames.GARDEN_PARTY),
      ...moreTime('officepartynewextension', EventNames.OFFICE_PARTY_NEW),
    },
  },
  eventPacksArtGalleryPoints: { offers: galleryPoints('artgallerypoints', 'artGalleryPoint') },
  eventPacksArtGallery2025Points: { offers: galleryPoints('artgallery2025points', 'artGallery2025Point') },
  eventPacksPhotoGalleryPoints: { offers: galleryPoints('photogallerypoints', 'photoGalleryPoint') },
};
