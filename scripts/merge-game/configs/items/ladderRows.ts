import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';

/** A line of everyday items, most of which customers order. The lists begin with level 1. */
export interface Ladder {
  line: MergeLine;
  /** The line's difficulty, for random orders, which no board has yet. Harder lines have higher numbers. */
  group?: number;
  /** Crystals. */
  buy: readonly number[];
  /** Money. For 0, the player can only throw the item away. */
  sell: readonly number[];
  /** Units of fuel that the item gives when it is burnt. */
  fuel: readonly number[];
  /** Chance in percent of a second one, in a bubble, when a merge makes the item. */
  copy: readonly number[];
  /** Up to this level, an ad can also free the bubble, but only at Easter and during the championship. */
  maxAdLevel: number;
  /** From this level on merges give cups during the championship. */
  cupsFrom?: number;
}

export const ladders: readonly Ladder[] = [
  {
    line: 'design-tool',
    group: 1,
    buy: [2, 3, 4, 6, 9, 12, 18, 27, 41, 61, 92, 138, 207, 309, 462],
    sell: [0, 0, 0, 1, 2, 4, 6, 10, 16, 24, 36, 54, 82, 124, 186],
    fuel: [1, 2, 4, 6, 10, 14, 20, 26, 34, 42, 56, 74, 98, 136, 292],
    copy: [0, 0, 2, 2, 7, 10, 15, 25, 50, 70, 90, 90, 100, 100, 0],
    maxAdLevel: 6,
    cupsFrom: 7,
  },
  {
    line: 'design-food',
    group: 2,
    buy: [3, 5, 8, 11, 17, 24],
    sell: [0, 0, 1, 2, 4, 6],
    fuel: [4, 6, 10, 14, 20, 26],
    copy: [0, 0, 5, 10, 30, 0],
    maxAdLevel: 4,
    cupsFrom: 6,
  },
  {
    line: 'garden-tool',
    group: 3,
    buy: [3, 5, 8, 11, 17, 24, 36, 54, 81, 122, 183, 275],
    sell: [0, 0, 0, 1, 2, 4, 6, 10, 16, 24, 36, 54],
    fuel: [1, 2, 4, 6, 10, 14, 20, 26, 34, 42, 56, 74],
    copy: [0, 0, 2, 7, 10, 15, 30, 50, 70, 90, 100, 0],
    maxAdLevel: 6,
    cupsFrom: 7,
  },
  {
    line: 'plant-box',
    buy: [2, 4, 8, 16],
    sell: [1, 2, 4, 8],
    fuel: [4, 6, 10, 14],
    copy: [0, 5, 10, 50],
    maxAdLevel: 2,
  },
  {
    line: 'plant-flower',
    group: 7,
    buy: [8, 15, 22, 33, 50],
    sell: [0, 1, 2, 4, 6],
    fuel: [4, 6, 10, 14, 20],
    copy: [0, 10, 15, 35, 0],
    maxAdLevel: 2,
  },
  {
    line: 'cleaning-tool',
    group: 4,
    buy: [4, 5, 8, 11, 17, 25, 37, 55, 83, 124],
    sell: [0, 0, 0, 1, 2, 4, 6, 10, 16, 24],
    fuel: [1, 2, 4, 6, 10, 14, 20, 26, 34, 42],
    copy: [0, 0, 2, 7, 10, 15, 30, 50, 70, 0],
    maxAdLevel: 6,
    cupsFrom: 7,
  },
  {
    line: 'cleaning-detergent',
    group: 5,
    buy: [5, 8, 11, 17, 25],
    sell: [0, 0, 1, 2, 4],
    fuel: [4, 6, 10, 14, 20],
    copy: [0, 0, 5, 10, 0],
    maxAdLevel: 4,
    cupsFrom: 6,
  },
  {
    line: 'garden-statue',
    group: 6,
    buy: [5, 8, 11, 17, 25, 37, 55],
    sell: [0, 0, 1, 2, 4, 6, 10],
    fuel: [4, 6, 10, 14, 20, 26, 34],
    copy: [0, 0, 5, 10, 30, 50, 0],
    maxAdLevel: 4,
    cupsFrom: 6,
  },
  {
    line: 'tree-apple',
    group: 8,
    buy: [15, 22, 33, 49, 73],
    sell: [0, 1, 2, 4, 6],
    fuel: [4, 6, 10, 14, 20],
    copy: [0, 10, 15, 35, 0],
    maxAdLevel: 2,
    cupsFrom: 5,
  },
  {
    line: 'shop-furniture',
    group: 9,
    buy: [5, 8, 11, 17, 25, 37, 55, 83, 124, 185, 277, 416],
    sell: [0, 0, 0, 1, 2, 4, 6, 10, 16, 24, 36, 54],
    fuel: [1, 2, 4, 6, 10, 14, 20, 26, 34, 42, 56, 74],
    copy: [0, 0, 2, 7, 10, 15, 30, 50, 70, 90, 100, 0],
    maxAdLevel: 6,
    cupsFrom: 7,
  },
  {
    line: 'shop-storage',
    group: 10,
    buy: [8, 12, 18, 27, 41, 61, 92, 137],
    sell: [0, 0, 1, 2, 4, 6, 10, 16],
    fuel: [4, 6, 10, 14, 20, 26, 34, 42],
    copy: [0, 0, 5, 10, 30, 50, 70, 0],
    maxAdLevel: 4,
    cupsFrom: 6,
  },
  {
    line: 'crane-plumbing',
    group: 11,
    buy: [12, 17, 26, 38, 57, 86, 128, 192, 288, 431],
    sell: [0, 1, 2, 4, 6, 10, 16, 24, 36, 54],
    fuel: [4, 6, 10, 14, 20, 26, 34, 42, 56, 74],
    copy: [0, 10, 15, 35, 50, 70, 90, 100, 100, 0],
    maxAdLevel: 2,
    cupsFrom: 5,
  },
  {
    line: 'repair-tool',
    group: 12,
    buy: [5, 8, 11, 17, 25, 37, 55, 83, 124, 185, 277, 416, 623],
    sell: [0, 0, 0, 1, 2, 4, 6, 10, 16, 24, 36, 54, 82],
    fuel: [1, 2, 4, 6, 10, 14, 20, 26, 34, 42, 56, 74, 98],
    copy: [0, 0, 2, 7, 10, 15, 30, 50, 70, 90, 100, 100, 0],
    maxAdLevel: 6,
    cupsFrom: 7,
  },
  {
    line: 'repair-lighting',
    group: 13,
    buy: [8, 12, 18, 27, 41, 61, 92, 137],
    sell: [0, 0, 1, 2, 4, 6, 10, 16],
    fuel: [4, 6, 10, 14, 20, 26, 34, 42],
    copy: [0, 0, 5, 10, 30, 50, 70, 0],
    maxAdLevel: 4,
    cupsFrom: 6,
  },
  {
    line: 'cabinet-transport',
    group: 14,
    buy: [5, 8, 11, 17, 25, 37, 55, 83, 124, 185, 277, 416],
    sell: [0, 0, 0, 1, 2, 4, 6, 10, 16, 24, 36, 54],
    fuel: [1, 2, 4, 6, 10, 14, 20, 26, 34, 42, 56, 74],
    copy: [0, 0, 2, 7, 10, 15, 30, 50, 70, 90, 100, 0],
    maxAdLevel: 6,
    cupsFrom: 7,
  },
  {
    line: 'sewing-curtains',
    group: 15,
    buy: [4, 5, 8, 11, 17, 25, 37, 55],
    sell: [0, 1, 2, 4, 6, 10, 16, 24],
    fuel: [4, 6, 10, 14, 20, 26, 34, 42],
    copy: [0, 10, 15, 35, 50, 70, 90, 0],
    maxAdLevel: 2,
    cupsFrom: 5,
  },
  {
    line: 'toilet-paper',
    group: 16,
    buy: [12, 17, 26, 38, 57, 86, 128, 192],
    sell: [0, 1, 2, 4, 6, 10, 16, 24],
    fuel: [4, 6, 10, 14, 20, 26, 34, 42],
    copy: [0, 10, 15, 35, 50, 70, 90, 0],
    maxAdLevel: 2,
    cupsFrom: 5,
  },
  {
    line: 'pinata-candy',
    group: 17,
    buy: [8, 12, 18, 27, 41],
    sell: [0, 1, 2, 4, 6],
    fuel: [4, 6, 10, 14, 20],
    copy: [0, 10, 15, 35, 0],
    maxAdLevel: 2,
    cupsFrom: 5,
  },
];
