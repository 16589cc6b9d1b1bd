import { downloads } from '@quorvane/stage';
import { expect, test } from 'vitest';
import { applyEngineSettings } from './applyEngineSettings';
import { config } from './config';
import { resourcesEnum } from './general/resourcesEnum';
import type { RewardRecord } from './general/rewardRecord';
import { twoWay } from './twoWay';

test('two-way tables answer in both directions and list only their names', () => {
  const { resources } = config.general;
  const unknownId = Object.keys(resourcesEnum).length + 1;
  expect([resources.money, resources[1], resources[0], resources[unknownId]]).toEqual([
    1,
    'money',
    undefined,
    undefined,
  ]);
  expect(Object.keys(resources)).toEqual(Object.keys(resourcesEnum));
  // "b" is both a name and a value: what the table says of the name counts.
  expect(twoWay({ default: 'default', a: 'b', b: 'c' })).toStrictEqual({
    default: 'default',
    a: 'b',
    b: 'c',
  });
});

test('a two-way table with the same number twice is refused, and the error names both entries', () => {
  expect(() => twoWay({ yard: 0, studio: 1, garden: 0 })).toThrow('"yard" and "garden" are both 0');
});

test('values of the build override the tables, and its platform decides the key of the player’s id', () => {
  expect(config.isProduction).toBe(true);
  expect(config.currentPlatform).toBe(config.general.platforms.Android);
  expect(config.currentAppPlatform).toBe(config.general.appPlatforms.GooglePlay);
  expect(config.getCurrentUserIdKey()).toBe(config.general.platformUserIdKeys[config.currentAppPlatform]);
});

test('every level but the last leads to another one and pays something', () => {
  const levels = Object.entries(config.general.experienceLevels);
  expect(levels[0][0]).toBe('1');
  for (const [level, { needExperiencePointsForNextLevel, reward }] of levels.slice(0, -1)) {
    expect(needExperiencePointsForNextLevel, `points after level ${level}`).toBeGreaterThan(0);
    expect(reward, `reward after level ${level}`).not.toHaveLength(0);
  }
  expect(levels.at(-1)?.[1].needExperiencePointsForNextLevel).toBe(0);
});

/** All offers for real money. The keys of `goods` are the resource and the item. */
const packs = Object.entries(config.general.shop).flatMap(([category, { offers }]) =>
  Object.entries(offers).flatMap(([id, { take, give, groupId = category }]) => {
    const [cost] = [take].flat();
    if (!cost || !('price' in cost)) return [];
    const goods = ([give].flat(2) as RewardRecord[]).map(
      ({ type, mergeItemId, amount }) => [`${type} ${mergeItemId}`, amount] as const,
    );
    return [{ id, groupId, price: cost.price, goods: new Map(goods) }];
  }),
);

test('no offer costs more money than another of its group and gives less of the same goods', () => {
  const isLess = (dear: (typeof packs)[number], cheap: (typeof packs)[number]): boolean => {
    const amounts = [...cheap.goods].map(([good, amount]) => [dear.goods.get(good), amount] as const);
    return amounts.every(([inDear]) => inDear) && amounts.some(([inDear = 0, inCheap]) => inDear < inCheap);
  };
  const bad = packs.flatMap((dear) =>
    packs
      .filter(({ groupId, price }) => groupId === dear.groupId && price < dear.price)
      .filter((cheap) => isLess(dear, cheap))
      .map(({ id }) => `${dear.id} has less than ${id}`),
  );
  expect(bad).toEqual([]);
});

test('a pack of rubies, energy and items has at least the rubies that its price buys', () => {
  const rubiesIn = ({ goods }: (typeof packs)[number]): number =>
    goods.get(`${config.general.resources.crystal} undefined`) ?? 0;
  const onlyRubies = packs.filter(({ groupId }) => groupId === 'hardCurrencyPacks');
  /** By the rate of the largest pack of rubies that costs no more. */
  const rubiesFor = (price: number): number => {
    const pack = onlyRubies.findLast((one) => one.price <= price) ?? onlyRubies[0]!;
    return Math.floor((rubiesIn(pack) / pack.price) * price);
  };
  // Groups whose packs may have fewer rubies, as they also bring a pass, cards or slots for the bag.
  const others = /BattlePass|CollectionGame|starterPacks/;
  const poor = packs
    .filter((pack) => rubiesIn(pack) > 0 && !others.test(pack.groupId))
    .filter((pack) => rubiesIn(pack) < rubiesFor(pack.price));
  expect(poor.map(({ id }) => id)).toEqual([]);
});

test.each([
  ['general.shop.energyPacks.offers.energyOffer1.increasingTakeAmount', [1, 2]],
  ['general.shop.energyPacks.offers.energyOffer2.maxPurchaseCount', 9],
])('the remote configuration can change %s', (path, value) => {
  const before = config.get(path);
  expect(config.has(path)).toBe(true);
  config.set(path, value);
  expect(config.get(path)).toBe(value);
  config.set(path, before);
});

test('the game overrides the download limits of the engine', () => {
  downloads.retries = 0;
  downloads.total.atOnce = 1;
  applyEngineSettings();
  expect(downloads).toMatchObject({ retries: 15, retryInterval: 1000 });
  for (const limits of [downloads.total, ...Object.values(downloads.presets)])
    expect(limits).toEqual({ atOnce: 300, newPerFrame: 30 });
});
