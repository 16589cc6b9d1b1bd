import { type EventName, EventNames } from '../event-games/EventNames';
import { resourcesEnum } from './resourcesEnum';
import { pay, payItem, type RewardRecord } from './rewardRecord';
import type { ShopOfferConfig, ShopPriceConfig } from './ShopCategoryConfig';

type Link = readonly [take: ShopPriceConfig, ...give: RewardRecord[]];

const free: ShopPriceConfig = { free: true };
const ad: ShopPriceConfig = { type: resourcesEnum.advertising, amount: 1 };
const crystals = (amount: number): ShopPriceConfig => ({ type: resourcesEnum.crystal, amount });
const dollars = (price: number): ShopPriceConfig => ({
  type: resourcesEnum.realMoney,
  price,
  currency: 'USD',
});

/** Offers that open one after another. They are sorted by name, so their numbers have two digits. */
const chain = (event: EventName, groupId: string, prefix: string, links: readonly Link[]) =>
  Object.fromEntries(
    links.map(([take, ...give], index): [string, ShopOfferConfig] => [
      `${prefix}${String(index + 1).padStart(2, '0')}`,
      { take, give, event, groupId, title: 'chainOfferName' },
    ]),
  );

/** Free links lead to paid ones, and the best one comes last. */
const adventure: readonly Link[] = [
  [free, pay('energy', 20)],
  [crystals(15), pay('energy', 60), payItem('energy-bar-1')],
  [free, payItem('choice-item-box-1')],
  [dollars(0.99), pay('crystal', 60), pay('energy', 50), payItem('cash-case-1')],
  [free, pay('crystal', 3)],
  [crystals(30), payItem('choice-chest-1'), payItem('booster-mirror-3')],
  [free, pay('energy', 30)],
  [
    dollars(2.99),
    pay('crystal', 200),
    pay('energy', 150),
    payItem('magic-choice-chest-1'),
    payItem('chest-1'),
  ],
];

/** Small presents, most of them for an ad, and something better in every fifth place and in the last one. */
const adChain: readonly Link[] = Array.from({ length: 19 }, (_, index): Link => {
  const place = index + 1;
  if (place === 19) return [ad, payItem('magic-chest-1')];
  if (place % 5 === 0) return [ad, payItem(place > 10 ? 'choice-chest-1' : 'choice-item-box-1')];
  return [
    place % 4 === 1 ? free : ad,
    place % 2 ? pay('energy', 10 + place) : pay('crystal', 1 + Math.floor(place / 4)),
  ];
});

const { ENDLESS_ADVENTURE, ADS_ADVENTURE, ADS_CINEMA } = EventNames;

export const offerChains: Record<string, ShopOfferConfig> = {
  ...chain(ENDLESS_ADVENTURE, 'eventPacksEndlessAdventure', 'endlessadventureoffer', adventure),
  ...chain(ADS_ADVENTURE, 'eventPacksAdsAdventure', 'adsadventureoffer', adChain),
  ...chain(ADS_CINEMA, 'eventPacksAdsCinema', 'adscinemaoffer', adChain),
};
