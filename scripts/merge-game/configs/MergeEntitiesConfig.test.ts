import { expect, test } from 'vitest';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { shop } from '#scripts/configs/general/shop';
import { mergeConfig } from '#scripts/configs/merge/mergeConfig';
import { type MergeItemName, mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { mergeItemsLines } from '#scripts/configs/merge/mergeItemsLines';
import { christmasCourtyardMetaTasksConfig } from '#scripts/configs/roomTasksMetaConfigs/christmasCourtyardMetaTasksConfig';
import type { MergeOrderList } from '../orders/MergeOrder';
import type { ItemDefinition } from './items/ItemDefinition';
import { ladders } from './items/ladderRows';
import { MergeEntitiesConfig } from './MergeEntitiesConfig';
import { mainTasks } from './main/mainTasks';
import { ChristmasCourtyardTasksConfig } from './newYear/ChristmasCourtyardTasksConfig';

const items = Object.entries(MergeEntitiesConfig) as [MergeItemName, ItemDefinition][];

/** Every item that playing with this one can bring. */
function outcomesOf(item: ItemDefinition): string[] {
  const { generator, chest, chargeable, mysteryBox, broken, generateWithProbabilityOnMerge: chance } = item;
  return [
    item.mergeIn,
    item.generateOnMerge,
    chance?.entity,
    chance?.options.bubble?.entityOnExpired,
    chest?.openType,
    ...(mysteryBox?.entities.map(({ type }) => type) ?? []),
    ...Object.keys({
      ...generator?.entities,
      ...generator?.generateOnRemove,
      ...chargeable?.generateOnRemove,
      ...broken?.generateOnRemove,
    }),
  ].filter((name) => name !== undefined);
}

test('every item of the game is defined, and names only defined ones', () => {
  expect(Object.keys(MergeEntitiesConfig).sort()).toEqual(Object.keys(mergeItemsEnum).sort());
  const named = items.flatMap(([, item]) => [
    ...outcomesOf(item),
    ...Object.keys(item.chargeable?.entitiesToUnlock ?? {}),
    ...(item.convertOnEndEvent ? [item.convertOnEndEvent] : []),
  ]);
  expect(named.filter((name) => !Object.hasOwn(MergeEntitiesConfig, name))).toEqual([]);
});

test.each(ladders)(
  'each level of $line has its prices, its fuel and its chance of a copy',
  ({ line, buy, sell, fuel, copy }) => {
    const copied = buy.length < mergeItemsLines[line].length ? buy.length : buy.length - 1;
    expect(sell.length).toBeGreaterThanOrEqual(buy.length);
    expect(fuel.length).toBeGreaterThanOrEqual(buy.length);
    expect(copy.length).toBeGreaterThanOrEqual(copied);
  },
);

test('no generator ends up empty on the board', () => {
  for (const [name, { generator }] of items) {
    if (!generator) continue;
    const {
      entities,
      maxGenerationCount = 0,
      maxGenerationCountToRemove,
      chargesRestoreTimeouts,
    } = generator;
    expect(Object.keys(entities ?? {}), name).not.toHaveLength(0);
    expect(maxGenerationCount, name).toBeGreaterThan(0);
    // It either fills up again, or disappears with its last item.
    if (!chargesRestoreTimeouts?.length) expect(maxGenerationCountToRemove, name).toBe(maxGenerationCount);
    if (generator.preventMergeIfUsed) expect(maxGenerationCountToRemove, name).toBeDefined();
  }
});

test('an item that merges give in a bubble has no `generateOnRemove`, and is freed for its shop price', () => {
  for (const [name, item] of items) {
    if (!item.generateWithProbabilityOnMerge) continue;
    // The bubble contains a copy of this item. `generateOnRemove` would become the copy's component
    // `emitOnRemove`, which the bubble needs for `entityOnExpired`.
    expect(Object.keys(item.generator?.generateOnRemove ?? {}), name).toHaveLength(0);
    expect(item, name).toHaveProperty('unlockCost.bubble', item.buyCost);
  }
});

/** Returns all that a player with these items can get, given time and what other items ask for. */
function findFrom(first: Iterable<string>): Set<string> {
  const found = new Set<string>(first);
  for (const name of found) {
    for (const next of outcomesOf(MergeEntitiesConfig[name as MergeItemName])) found.add(next);
  }
  return found;
}

const partsOf = (lists: readonly MergeOrderList[]): string[] => [
  ...new Set(lists.flat(2).flatMap(({ parts }) => Object.keys(parts))),
];

test('whatever is ordered can be made from what the player is given', () => {
  const main = findFrom(['design-box-1']);
  expect(partsOf(Object.values(mainTasks)).filter((name) => !main.has(name))).toEqual([]);
  // The yard's own tasks give the spruce, the fridge and the stove.
  const yard = findFrom(['ny-decorbox-1', 'closed-ny-spruce-1', 'ny-fridge-3', 'closed-ny-stove-1']);
  expect(partsOf([ChristmasCourtyardTasksConfig]).filter((name) => !yard.has(name))).toEqual([]);
});

test('items that the winter fair gives and sells go to its own board', () => {
  const rewards = Object.values(christmasCourtyardMetaTasksConfig.tasks).flatMap((task) => task.rewards);
  const deals = Object.values(shop.newYearDailyDeals.offers).flatMap(({ give }) => give as RewardRecord[]);
  const given = [...rewards, ...deals].flatMap(({ mergeItemId }) => mergeItemId ?? []);
  const boards = given.map((id) => MergeEntitiesConfig[String(mergeConfig.items[id]) as MergeItemName].game);
  expect(new Set(boards)).toEqual(new Set(['newYear']));
});

// Types of prices: 1 is money, 2 crystals, 9 an ad.
test('the tables give items the expected prices, contents and times', () => {
  const { 'money-6': money, 'booster-alarm-6': alarm, 'chest-1': chest } = MergeEntitiesConfig;
  expect(money).toMatchObject({
    entityType: 'resource',
    resource: { resourcesList: { money: { type: 1, amount: 63 } } },
    buyCost: { type: 2, amount: 16 },
    unlockCost: { web: { type: 2, amount: 66 }, bubbleAd: { type: 9, amount: 0 } },
    level: 6,
    ignoreBooster: true,
    entityLine: 'money',
  });
  expect(money).not.toHaveProperty('mergeIn');
  expect(alarm.booster).toMatchObject({ boosterType: 'accelerator', accelerateTime: 'Infinity' });
  expect(alarm).toMatchObject({ buyCost: { amount: 64 }, sellCost: { type: 1, amount: 6 } });
  expect(chest).toMatchObject({
    chest: { openType: 'open-chest-1', delayTimeout: 420_000 },
    mergeIn: 'chest-2',
    unlockCost: { web: { amount: 140 }, delayTimer: { type: 2, amount: 14 } },
    reduceTimer: { resource: 9, reduceBy: [30], reduceCount: 3 },
    ignoreBooster: false,
  });
  expect(MergeEntitiesConfig['choice-item-box-1'].unlockCost.web).toEqual({ type: 2, amount: 60 });
  expect(MergeEntitiesConfig['box-1']).toEqual({
    box: {},
    entityType: 'box',
    unlockCost: { bubbleAd: { type: 9, amount: 0 } },
    freeUnlock: false,
    ignoreBooster: true,
    game: 'main',
    entityLine: 'box',
    rarity: 'common',
  });
});
