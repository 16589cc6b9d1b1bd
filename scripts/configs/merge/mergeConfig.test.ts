import { expect, test } from 'vitest';
import { mergeConfig } from './mergeConfig';
import { mergeItemsEnum } from './mergeItemsEnum';
import { mergeItemsLines } from './mergeItemsLines';
import { openNewMergeItemsRewards } from './openNewMergeItemsRewards';

const { items } = mergeConfig;

test('every item has an id and a name of its own', () => {
  const ids = Object.values(mergeItemsLines).flat();
  expect(new Set(ids).size).toBe(ids.length);
  expect(Object.values(mergeItemsEnum).sort()).toEqual([...ids].sort());
  for (const [name, id] of Object.entries(mergeItemsEnum)) expect(items[id]).toBe(name);
});

// Saved games, orders and events refer to the items by these ids.
test.each([
  ['design-box-1', 1],
  ['booster-mirror-3', 8003],
  ['designer-pack', 16000],
  ['cleaning-web-box', 3403],
  ['choice-chest-1', 75000],
  ['closed-easter-basket-11', 57020],
  ['open-easter-basket-10', 57019],
  ['tutor-umbrella-1', 1010101],
] as const)('the item %s has the id %i', (name, id) => {
  expect(items[name]).toBe(id);
});

test('the rewards for new items belong to known items, and none is empty', () => {
  for (const [name, reward] of Object.entries(openNewMergeItemsRewards)) {
    expect(items, name).toHaveProperty([name]);
    expect(Object.values(reward ?? {}), name).not.toHaveLength(0);
  }
});
