import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';
import { charging, defineLine, type ItemTraits } from './defineItem';
import { levels, type Weights, weigh } from './emissions';
import type { EmissionTable, ItemDefinition } from './ItemDefinition';
import { giftByLevel } from './ladders';

const SECOND = 1000;

/** The boxes and cabinets that everything else comes out of. They work from their fourth level on. */
interface BoxLine {
  line: MergeLine;
  main: MergeLine;
  sides: readonly MergeLine[];
  /** Now and then the first part of the next box: so every line is found in time. */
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

const FIRST_WORKING = 4;

/**
 * By working level: how much a full box gives, the weights of the levels that come out, and the seconds until one
 * of them has grown again. A newcomer has nothing else to do while his only box rests.
 */
const yields = [
  { count: 12, main: [60, 12], side: [28], next: 0, rest: 5 },
  { count: 14, main: [50, 18, 2], side: [26, 4], next: 3, rest: 6 },
  { count: 16, main: [42, 22, 5], side: [23, 8], next: 3, rest: 8 },
  { count: 18, main: [35, 24, 9], side: [20, 10, 2], next: 4, rest: 10 },
  { count: 20, main: [29, 25, 13], side: [17, 12, 4], next: 4, rest: 12 },
  { count: 22, main: [24, 25, 17, 1], side: [14, 13, 6], next: 4, rest: 15 },
  { count: 25, main: [19, 24, 20, 4], side: [11, 14, 8], next: 4, rest: 15 },
  { count: 30, main: [14, 23, 22, 8], side: [8, 15, 10], next: 4, rest: 15 },
];

/** The second and the third time in a row, a box takes longer to fill. */
const TIMES_IN_A_ROW = [1, 2, 3];

const prices = {
  buy: [10, 18, 32, 56, 98, 172, 300, 525, 920, 1610, 2815],
  sell: [1, 2, 4, 8, 14, 24, 40, 66, 108, 176, 288],
  fuel: [4, 6, 10, 14, 20, 26, 34, 42, 56, 74, 98],
};

function boxYield({ main, sides, next }: BoxLine, level: number): EmissionTable {
  const step = yields[level - FIRST_WORKING];
  // Two lines beside the main one share its weights.
  const share = step.side.map((weight) => weight / sides.length);
  const found: Weights = next && step.next ? { [next]: step.next } : {};
  return weigh(
    Object.assign({}, levels(main, step.main), ...sides.map((line) => levels(line, share)), found),
  );
}

const boxLine = (row: BoxLine) =>
  defineLine(row.line, (level): Omit<ItemTraits, 'line'> => {
    const [buy, sell, fuel] = [prices.buy, prices.sell, prices.fuel].map((list) => list[level - 1]);
    const common = { buy, sell, fuel, boosters: true };
    if (level < FIRST_WORKING) return { ...common, kind: { base: {} } };
    const { count, rest } = yields[level - FIRST_WORKING];
    const generator = {
      entities: boxYield(row, level),
      chargesRestoreTimeouts: TIMES_IN_A_ROW.map((time) => time * rest * SECOND),
      maxGenerationCount: count,
    };
    return { ...common, ...charging, kind: { generator }, onMerge: giftByLevel('exp', level) };
  });

export const boxItems: Record<string, ItemDefinition> = Object.assign({}, ...boxLines.map(boxLine));
