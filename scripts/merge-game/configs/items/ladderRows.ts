import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';

/** What lines from the same kind of source have in common. The lists begin with level 1. */
interface Worth {
  /** Money. For 0, the player can only throw the item away. */
  sell: readonly number[];
  /** Units of fuel that the item gives when it is burnt. */
  fuel: readonly number[];
  /**
   * Chance in percent of a second one, in a bubble, when a merge makes the item. The last level of a line has
   * none.
   */
  copy: readonly number[];
  /** Up to this level, an ad can also free the bubble, but only at Easter and during the championship. */
  maxAdLevel: number;
  /** From this level on merges give cups during the championship. */
  cupsFrom?: number;
}

/** A line of everyday items, most of which customers order. */
export interface Ladder extends Worth {
  line: MergeLine;
  /** The line's difficulty, for random orders, which no board has yet. Harder lines have higher numbers. */
  group?: number;
  /** Crystals, by level. */
  buy: readonly number[];
}

/** What comes out of a box most often. */
const mainItems: Worth = {
  sell: [0, 0, 0, 1, 2, 4, 6, 10, 16, 24, 36, 54, 82, 124, 186],
  fuel: [1, 2, 4, 6, 10, 14, 20, 26, 34, 42, 56, 74, 98, 136, 292],
  copy: [0, 0, 2, 7, 10, 15, 30, 50, 70, 90, 100, 100],
  maxAdLevel: 6,
  cupsFrom: 7,
};
/** What else comes out of a box. */
const sideItems: Worth = {
  sell: [0, 0, 1, 2, 4, 6, 10, 16],
  fuel: [4, 6, 10, 14, 20, 26, 34, 42],
  copy: [0, 0, 5, 10, 30, 50, 70],
  maxAdLevel: 4,
  cupsFrom: 6,
};
/** What comes out of things that come out of boxes. */
const rareItems: Worth = {
  sell: [0, 1, 2, 4, 6, 10, 16, 24, 36, 54],
  fuel: [4, 6, 10, 14, 20, 26, 34, 42, 56, 74],
  copy: [0, 10, 15, 35, 50, 70, 90, 100, 100],
  maxAdLevel: 2,
  cupsFrom: 5,
};

export const ladders: readonly Ladder[] = [
  {
    ...mainItems,
    line: 'design-tool',
    group: 1,
    buy: [2, 3, 4, 6, 9, 12, 18, 27, 41, 61, 92, 138, 207, 309, 462],
    copy: [0, 0, 2, 2, 7, 10, 15, 25, 50, 70, 90, 90, 100, 100],
  },
  { ...sideItems, line: 'design-food', group: 2, buy: [3, 5, 8, 11, 17, 24] },
  { ...mainItems, line: 'garden-tool', group: 3, buy: [3, 5, 8, 11, 17, 24, 36, 54, 81, 122, 183, 275] },
  {
    ...sideItems,
    line: 'plant-box',
    buy: [2, 4, 8, 16],
    sell: [1, 2, 4, 8],
    copy: [0, 5, 10, 50],
    maxAdLevel: 2,
  },
  { ...rareItems, line: 'plant-flower', group: 7, buy: [8, 15, 22, 33, 50], cupsFrom: undefined },
  { ...mainItems, line: 'cleaning-tool', group: 4, buy: [4, 5, 8, 11, 17, 25, 37, 55, 83, 124] },
  { ...sideItems, line: 'cleaning-detergent', group: 5, buy: [5, 8, 11, 17, 25] },
  { ...sideItems, line: 'garden-statue', group: 6, buy: [5, 8, 11, 17, 25, 37, 55] },
  { ...rareItems, line: 'tree-apple', group: 8, buy: [15, 22, 33, 49, 73] },
  { ...mainItems, line: 'shop-furniture', group: 9, buy: [5, 8, 11, 17, 25, 37, 55, 83, 124, 185, 277, 416] },
  { ...sideItems, line: 'shop-storage', group: 10, buy: [8, 12, 18, 27, 41, 61, 92, 137] },
  { ...rareItems, line: 'crane-plumbing', group: 11, buy: [12, 17, 26, 38, 57, 86, 128, 192, 288, 431] },
  {
    ...mainItems,
    line: 'repair-tool',
    group: 12,
    buy: [5, 8, 11, 17, 25, 37, 55, 83, 124, 185, 277, 416, 623],
  },
  { ...sideItems, line: 'repair-lighting', group: 13, buy: [8, 12, 18, 27, 41, 61, 92, 137] },
  {
    ...mainItems,
    line: 'cabinet-transport',
    group: 14,
    buy: [5, 8, 11, 17, 25, 37, 55, 83, 124, 185, 277, 416],
  },
  { ...rareItems, line: 'sewing-curtains', group: 15, buy: [4, 5, 8, 11, 17, 25, 37, 55] },
  { ...rareItems, line: 'toilet-paper', group: 16, buy: [12, 17, 26, 38, 57, 86, 128, 192] },
  { ...rareItems, line: 'pinata-candy', group: 17, buy: [8, 12, 18, 27, 41] },
];
