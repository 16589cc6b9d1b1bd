import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';
import { crystals, defineItem, defineLine, itemName } from './defineItem';
import { type Weights, weigh } from './emissions';
import type { ItemDefinition } from './ItemDefinition';

const MINUTE = 60_000;
/** Crystals for every minute of waiting that the player skips. */
const SKIP_PRICE_PER_MINUTE = 2;

interface Chest {
  /** Until it opens. */
  minutes: number;
  /** Crystals; the price of the opened chest, too. */
  buy: number;
  /** How many items the opened chest gives. */
  count: number;
}

interface ChestLine {
  closed: MergeLine;
  open: MergeLine;
  chests: readonly Chest[];
}

const ordinary: ChestLine = {
  closed: 'chest',
  open: 'open-chest',
  chests: [
    { minutes: 7, buy: 90, count: 5 },
    { minutes: 15, buy: 170, count: 6 },
    { minutes: 30, buy: 330, count: 7 },
  ],
};

const magic: ChestLine = {
  closed: 'magic-chest',
  open: 'open-magic-chest',
  chests: [
    { minutes: 10, buy: 110, count: 5 },
    { minutes: 20, buy: 200, count: 6 },
    { minutes: 40, buy: 390, count: 7 },
  ],
};

/** An opened chest costs no energy, and disappears with its last item. */
const openChest = (line: MergeLine, { buy, count }: Chest, gives: Weights): ItemDefinition =>
  defineItem({
    line,
    // All opened chests have this level, whatever their number in the line.
    level: 0,
    kind: {
      generator: {
        entities: weigh(gives),
        maxGenerationCountToRemove: count,
        preventMergeIfUsed: false,
        maxGenerationCount: count,
        reduceEnergy: false,
      },
    },
    buy,
    web: null,
  });

/** Returns the opened chests that have `contents`, by item name. */
export function fillChests(
  contents: Partial<Record<MergeItemName, Weights>>,
): Record<string, ItemDefinition> {
  return Object.fromEntries(
    [ordinary, magic].flatMap(({ open, chests }) =>
      chests.flatMap((chest, index) => {
        const name = itemName(open, index + 1);
        const gives = contents[name];
        return gives ? [[name, openChest(open, chest, gives)]] : [];
      }),
    ),
  );
}

const closedChests = ({ closed, open, chests }: ChestLine): Record<string, ItemDefinition> =>
  defineLine(closed, (level) => {
    const { minutes, buy } = chests[level - 1];
    return {
      kind: { chest: { openType: itemName(open, level), delayTimeout: minutes * MINUTE } },
      buy,
      locks: { delayTimer: crystals(minutes * SKIP_PRICE_PER_MINUTE) },
      reduceTimer: { resource: resourcesEnum.advertising, reduceBy: [30], reduceCount: 3 },
      boosters: true,
    };
  });

/** From the sixth room on. The first five have `roomChests`, without `solar` and `ruby-tree`. */
const contents: Partial<Record<MergeItemName, Weights>> = {
  'open-chest-1': {
    'design-box-1': 14,
    'garden-box-1': 16,
    'cleaning-box-1': 16,
    'ruby-1': 22,
    'energy-1': 22,
    'solar-1': 10,
  },
  'open-chest-2': {
    'design-box-2': 14,
    'garden-box-2': 18,
    'cleaning-box-2': 18,
    'ruby-1': 10,
    'ruby-2': 12,
    'energy-1': 8,
    'energy-2': 10,
    'solar-1': 10,
  },
  'open-chest-3': {
    'design-box-3': 14,
    'garden-box-3': 18,
    'cleaning-box-3': 18,
    'ruby-2': 20,
    'energy-2': 18,
    'solar-2': 12,
  },
  'open-magic-chest-1': {
    'shop-box-1': 18,
    'repair-box-1': 18,
    'cabinet-1': 14,
    'ruby-1': 20,
    'energy-1': 20,
    'ruby-tree-1': 10,
  },
  'open-magic-chest-2': {
    'shop-box-2': 18,
    'repair-box-2': 18,
    'cabinet-2': 14,
    'ruby-2': 20,
    'energy-2': 20,
    'ruby-tree-1': 10,
  },
  'open-magic-chest-3': {
    'shop-box-3': 18,
    'repair-box-3': 18,
    'cabinet-3': 14,
    'ruby-2': 20,
    'energy-2': 18,
    'ruby-tree-2': 12,
  },
};

interface TreatRow extends Chest {
  closed: MergeLine;
  open: MergeLine;
  gives: Weights;
}

/** Chests from events, one per line. They stay on the board after the event. */
const treats: readonly TreatRow[] = [
  {
    closed: 'closed-magic-cauldron',
    open: 'open-magic-cauldron',
    minutes: 10,
    buy: 60,
    count: 6,
    gives: { 'pumpkin-pie-1': 45, 'money-2': 30, 'ruby-1': 25 },
  },
  {
    closed: 'closed-big-magic-cauldron',
    open: 'open-big-magic-cauldron',
    minutes: 20,
    buy: 120,
    count: 8,
    gives: { 'pumpkin-pie-1': 25, 'pumpkin-pie-2': 25, 'money-3': 25, 'ruby-2': 25 },
  },
  {
    closed: 'closed-xmas-punch',
    open: 'open-xmas-punch',
    minutes: 10,
    buy: 60,
    count: 6,
    gives: { 'energy-2': 45, 'money-2': 30, 'ruby-1': 25 },
  },
  {
    closed: 'closed-xmas-big-punch',
    open: 'open-xmas-big-punch',
    minutes: 20,
    buy: 120,
    count: 8,
    gives: { 'energy-2': 30, 'energy-3': 20, 'money-3': 25, 'ruby-2': 25 },
  },
  {
    closed: 'closed-thanksgiving-stove',
    open: 'open-thanksgiving-stove',
    minutes: 15,
    buy: 80,
    count: 8,
    gives: { 'thanksgiving-pumpkin-pie-1': 50, 'money-2': 30, 'ruby-1': 20 },
  },
  {
    closed: 'closed-cny-fireworks-box',
    open: 'open-cny-fireworks-box',
    minutes: 10,
    buy: 60,
    count: 6,
    gives: { 'cny-firework-1': 50, 'money-2': 30, 'energy-2': 20 },
  },
  {
    closed: 'closed-makeover-casket',
    open: 'open-makeover-casket',
    minutes: 15,
    buy: 90,
    count: 7,
    gives: { 'ruby-1': 30, 'ruby-2': 30, 'money-3': 25, 'energy-2': 15 },
  },
];

const newYearGifts: ChestLine = {
  closed: 'ny-giftbox',
  open: 'open-ny-giftbox',
  chests: [
    { minutes: 5, buy: 30, count: 5 },
    { minutes: 10, buy: 60, count: 7 },
  ],
};
const newYearContents: readonly Weights[] = [
  { 'event-energy-1': 40, 'ny-snowflake-1': 30, 'ny-socks-1': 15, 'ny-decor-2': 15 },
  { 'event-energy-2': 40, 'ny-snowflake-2': 30, 'ny-sleigh-1': 15, 'ny-decor-4': 15 },
];

export const chestItems: Record<string, ItemDefinition> = {
  ...closedChests(ordinary),
  ...closedChests(magic),
  ...fillChests(contents),
  ...closedChests(newYearGifts),
  ...Object.fromEntries(
    newYearGifts.chests.map((chest, index) => [
      itemName(newYearGifts.open, index + 1),
      openChest(newYearGifts.open, chest, newYearContents[index]),
    ]),
  ),
};

export const treatItems: Record<string, ItemDefinition> = Object.assign(
  {},
  ...treats.map(({ closed, open, gives, ...chest }) => ({
    ...closedChests({ closed, open, chests: [chest] }),
    [itemName(open, 1)]: openChest(open, chest, gives),
  })),
);
