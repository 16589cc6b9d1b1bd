import { expect, test } from 'vitest';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { RewardHelper } from './RewardHelper';

// The types are those of `resourcesEnum`: 1 money, 2 crystals, 3 energy, 6 an item of the board.
const chest = { type: 6, amount: 3, mergeItemId: mergeItemsEnum['chest-1'] } as const;
const box = { type: 6, amount: 1, mergeItemId: mergeItemsEnum['chest-2'] } as const;

test('flat rewards become records: first the resources, then each item once, and nothing unknown', () => {
  expect(
    RewardHelper.fromFlat({
      crystal: 5,
      3: 10,
      nonsense: 9,
      mergeItems: ['chest-1', 'chest-2', 'chest-1', 'no-such-item', 'chest-1'],
    }),
    // Keys that are numbers come first in every object.
  ).toEqual([{ type: 3, amount: 10 }, { type: 2, amount: 5 }, chest, box]);
});

test('a sum of rewards has one record for each known thing, even if it adds up to 0', () => {
  const piece = { ...chest, amount: 1 };
  const unknown = { type: 6, amount: 1, mergeItemId: 987654 } as const;
  expect(
    RewardHelper.sum([
      { type: 2, amount: 1 },
      piece,
      { type: 1, amount: 5 },
      // Part of an item counts as a whole one.
      { ...chest, amount: 1.5 },
      unknown,
      { type: 2, amount: -1 },
      { type: 1, amount: 3 },
    ]),
  ).toEqual([{ type: 1, amount: 8 }, { type: 2, amount: 0 }, chest]);
  expect([RewardHelper.sum([]), RewardHelper.toFlat([])]).toEqual([[], { mergeItems: [] }]);
});
