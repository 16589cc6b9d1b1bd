import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import { type MergeLine, mergeItemsLines } from '#scripts/configs/merge/mergeItemsLines';
import { defineLine, type ItemTraits } from './defineItem';
import { levels, only, type Weights, weigh } from './emissions';
import type { ItemDefinition } from './ItemDefinition';
import { giftByLevel } from './ladders';

/**
 * Lines whose last levels give other items until they are used up. The lists end with the last level. Levels
 * of `plant-box` that aren't listed here are in `ladderRows`.
 */
interface UsedUp {
  line: MergeLine;
  /** For each level, the price in crystals. */
  buy: readonly number[];
  /** For each level, the money that the player gets for selling the item. */
  sell: readonly number[];
  /** For each level, the fuel that the item gives when it is burnt. */
  fuel: readonly number[];
  /** What the last levels give, and what is left of them. The `free` ones cost no energy. */
  works: readonly { count: number; gives: Weights; leaves?: MergeItemName; free?: true }[];
}

const usedUp: readonly UsedUp[] = [
  {
    line: 'plant-box',
    buy: [32],
    sell: [14],
    fuel: [20],
    works: [
      {
        count: 24,
        gives: {
          'plant-flower-1': 45,
          'plant-flower-2': 25,
          'plant-tree-1': 10,
          'plant-tree-2': 15,
          'plant-tree-3': 5,
        },
        leaves: 'pinata-origami-1',
      },
    ],
  },
  {
    line: 'plant-tree',
    buy: [5, 10, 20, 40, 80],
    sell: [1, 2, 4, 8, 14],
    fuel: [4, 6, 10, 14, 20],
    works: [{ count: 20, gives: levels('tree-apple', [60, 40]), leaves: 'waste-paper-1' }],
  },
  {
    line: 'shop-crane',
    buy: [5, 10, 20, 40, 80, 160],
    sell: [1, 2, 4, 8, 14, 24],
    fuel: [4, 6, 10, 14, 20, 26],
    works: [
      { count: 14, gives: levels('crane-plumbing', [65, 35]), leaves: 'shop-crane-broken-1' },
      { count: 28, gives: levels('crane-plumbing', [55, 35, 10]), leaves: 'shop-crane-broken-2' },
      { count: 50, gives: levels('crane-plumbing', [45, 35, 20]), leaves: 'shop-crane-broken-3' },
    ],
  },
  {
    line: 'cabinet-sewing',
    buy: [4, 8, 16, 32, 64, 128],
    sell: [1, 2, 4, 8, 14, 24],
    fuel: [4, 6, 10, 14, 20, 26],
    works: [
      { count: 14, gives: levels('sewing-curtains', [50, 35, 15]), leaves: 'cabinet-sewing-broken-1' },
      { count: 28, gives: levels('sewing-curtains', [40, 35, 25]), leaves: 'cabinet-sewing-broken-2' },
      { count: 50, gives: levels('sewing-curtains', [30, 35, 35]), leaves: 'cabinet-sewing-broken-3' },
    ],
  },
  {
    line: 'pinata',
    buy: [6, 12, 24, 48],
    sell: [1, 2, 4, 8],
    fuel: [4, 6, 10, 14],
    works: [{ count: 16, gives: levels('pinata-candy', [60, 40]), leaves: 'pinata-origami-1' }],
  },
  {
    line: 'pinata-origami',
    buy: [4, 8, 16, 32, 64, 128, 256],
    sell: [1, 2, 4, 8, 14, 24, 40],
    fuel: [4, 6, 10, 14, 20, 26, 34],
    works: [{ count: 15, gives: { 'ruby-2': 40, 'energy-3': 35, 'pinata-candy-3': 25 }, free: true }],
  },
  {
    line: 'waste-paper',
    buy: [4, 8, 16, 32],
    sell: [0, 1, 2, 4],
    fuel: [4, 6, 10, 14],
    works: [{ count: 16, gives: levels('toilet-paper', [60, 40]) }],
  },
];

function usedUpLine({ line, buy, sell, fuel, works }: UsedUp): Record<string, ItemDefinition> {
  const last = mergeItemsLines[line].length;
  const definitions = defineLine(line, (level): Omit<ItemTraits, 'line'> => {
    // Counts from the end: -1 is the last level.
    const place = level - last - 1;
    const common = { buy: buy.at(place), sell: sell.at(place), fuel: fuel.at(place), boosters: true };
    const work = works.at(place);
    if (!work) return { ...common, kind: { base: {} } };
    const generator = {
      entities: weigh(work.gives),
      maxGenerationCountToRemove: work.count,
      preventMergeIfUsed: level < last,
      maxGenerationCount: work.count,
      reduceEnergy: !work.free,
      ...(work.leaves && { generateOnRemove: only(work.leaves) }),
    };
    return { ...common, kind: { generator }, onMerge: giftByLevel('exp', level) };
  });
  return Object.fromEntries(Object.entries(definitions).slice(-buy.length));
}

export const usedUpItems: Record<string, ItemDefinition> = Object.assign({}, ...usedUp.map(usedUpLine));
