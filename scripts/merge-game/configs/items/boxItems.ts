import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';
import { charging, defineLine, type ItemTraits } from './defineItem';
import { levels, type Weights, weigh } from './emissions';
import type { EmissionTable, ItemDefinition } from './ItemDefinition';
import { giftByLevel } from './ladders';

const SECOND = 1000;

/**
 * A line of boxes or cabinets. Nearly all everyday items come out of these, directly or through others. They
 * work from their fourth level on.
 */
interface BoxLine {
  line: MergeLine;
  /** The line whose items come out most often. */
  main: MergeLine;
  /** Other lines whose items come out. */
  sides: readonly MergeLine[];
  /** The first part of the next box. It sometimes comes out, too, so that players find every line. */
  next?: MergeItemName;
}

const boxLines: readonly BoxLine[] = [
  { line: 'design-box', main: 'design-tool', sides: ['design-food'], next: 'garden-box-1' },
  { line: 'garden-box', main: 'garden-tool', sides: ['garden-statue', 'plant-box'], next: 'cleaning-box-1' },
  {
    line: 'cleaning-box',
    main: 'cleaning-tool',
    sides: ['cleaning-detergent', 'waste-paper'],
    next: 'shop-box-1',
  },
  { line: 'shop-box', main: 'shop-furniture', sides: ['shop-storage', 'shop-crane'], next: 'repair-box-1' },
  { line: 'repair-box', main: 'repair-tool', sides: ['repair-lighting'], next: 'cabinet-1' },
  { line: 'cabinet', main: 'cabinet-transport', sides: ['cabinet-sewing', 'pinata'] },
];

const FIRST_WORKING_LEVEL = 4;

/**
 * By working level: how many items a full box gives, the weights of the levels of its lines, the weight of
 * `next`, and the seconds until one item is restored. At first that is fast, as newcomers have nothing
 * else to do while their only box is empty.
 */
const yields = [
  { count: 20, main: [44, 20, 4], side: [26, 6], next: 0, seconds: 2 },
  { count: 22, main: [36, 22, 8], side: [24, 10], next: 2, seconds: 2 },
  { count: 24, main: [28, 22, 13, 2], side: [19, 13, 3], next: 2, seconds: 4 },
  { count: 26, main: [22, 21, 16, 6], side: [14, 14, 7], next: 2, seconds: 4 },
  { count: 28, main: [16, 19, 18, 11], side: [10, 13, 11, 2], next: 2, seconds: 5 },
  { count: 30, main: [12, 16, 19, 14, 3], side: [7, 12, 13, 4], next: 2, seconds: 5 },
  { count: 35, main: [9, 13, 19, 17, 6], side: [5, 10, 14, 7], next: 2, seconds: 5 },
  { count: 40, main: [6, 11, 18, 19, 10], side: [4, 8, 14, 10], next: 2, seconds: 5 },
];

/** Factors for the time to fill up: a box takes longer the second and the third time in a row. */
const REFILL_FACTORS = [1, 2, 3];

/**
 * By level, in crystals and money. Boxes give no fuel, as a fire would burn the player's only box of a kind
 * without asking.
 */
const prices = {
  buy: [10, 18, 32, 56, 98, 172, 300, 525, 920, 1610, 2815],
  sell: [1, 2, 4, 8, 14, 24, 40, 66, 108, 176, 288],
};

function boxYield({ main, sides, next }: BoxLine, level: number): EmissionTable {
  const weights = yields[level - FIRST_WORKING_LEVEL];
  const nextBox: Weights = next && weights.next ? { [next]: weights.next } : {};
  return weigh(
    Object.assign(
      {},
      levels(main, weights.main),
      ...sides.map((line) => levels(line, weights.side)),
      nextBox,
    ),
  );
}

const boxLine = (row: BoxLine) =>
  defineLine(row.line, (level): Omit<ItemTraits, 'line'> => {
    const [buy, sell] = [prices.buy, prices.sell].map((list) => list[level - 1]);
    const common = { buy, sell, boosters: true };
    if (level < FIRST_WORKING_LEVEL) return { ...common, kind: { base: {} } };
    const { count, seconds } = yields[level - FIRST_WORKING_LEVEL];
    const generator = {
      entities: boxYield(row, level),
      chargesRestoreTimeouts: REFILL_FACTORS.map((factor) => factor * seconds * SECOND),
      maxGenerationCount: count,
    };
    return { ...common, ...charging, kind: { generator }, onMerge: giftByLevel('exp', level) };
  });

export const boxItems: Record<string, ItemDefinition> = Object.assign({}, ...boxLines.map(boxLine));
