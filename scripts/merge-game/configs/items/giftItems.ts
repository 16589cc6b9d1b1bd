import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';
import { defineLine } from './defineItem';
import { levels, only, type Weights, weigh } from './emissions';
import type { ItemDefinition } from './ItemDefinition';

/** What a present of one level holds, how many things come out of it, and its price in crystals. */
interface Present {
  count: number;
  buy: number;
  gives: Weights;
}

/** Presents cost no energy, and only merge while they are full. */
const presents: Partial<Record<MergeLine, readonly Present[]>> = {
  'money-case': [
    { count: 5, buy: 10, gives: { 'money-1': 40, 'money-2': 10, 'ruby-1': 50 } },
    { count: 8, buy: 30, gives: { 'money-1': 25, 'money-2': 25, 'ruby-1': 35, 'ruby-2': 15 } },
    {
      count: 13,
      buy: 60,
      gives: { 'money-1': 15, 'money-2': 25, 'money-3': 10, 'ruby-1': 20, 'ruby-2': 30 },
    },
  ],
  'cash-case': [
    { count: 6, buy: 7, gives: { 'money-1': 25, 'money-2': 40, 'energy-1': 30, 'energy-2': 5 } },
    {
      count: 9,
      buy: 18,
      gives: { 'money-1': 20, 'money-2': 30, 'money-3': 15, 'energy-1': 25, 'energy-2': 10 },
    },
    {
      count: 13,
      buy: 40,
      gives: { 'money-2': 40, 'money-3': 20, 'money-4': 5, 'energy-1': 15, 'energy-2': 15, 'energy-3': 5 },
    },
  ],
  'daily-case': [
    { count: 4, buy: 8, gives: { 'money-1': 30, 'energy-1': 40, 'ruby-1': 20, 'exp-1': 10 } },
    { count: 6, buy: 18, gives: { 'money-2': 30, 'energy-1': 40, 'ruby-1': 20, 'exp-2': 10 } },
    { count: 9, buy: 40, gives: { 'money-2': 30, 'energy-2': 40, 'ruby-1': 20, 'exp-2': 10 } },
  ],
  'friend-chest': [
    { count: 4, buy: 8, gives: { 'energy-1': 50, 'money-1': 40, 'ruby-1': 10 } },
    { count: 5, buy: 16, gives: { 'energy-1': 50, 'money-2': 40, 'ruby-1': 10 } },
    { count: 6, buy: 32, gives: { 'energy-2': 45, 'money-2': 40, 'ruby-1': 15 } },
    { count: 8, buy: 64, gives: { 'energy-2': 45, 'money-3': 40, 'ruby-2': 15 } },
    { count: 10, buy: 128, gives: { 'energy-3': 40, 'money-3': 40, 'ruby-2': 20 } },
    { count: 12, buy: 256, gives: { 'energy-3': 40, 'money-4': 40, 'ruby-3': 20 } },
  ],
  'designer-pack': [
    {
      count: 6,
      buy: 60,
      gives: { 'design-box-2': 30, 'garden-box-2': 30, 'cleaning-box-2': 25, 'plant-box-3': 15 },
    },
  ],
  'tools-pack': [
    {
      count: 6,
      buy: 75,
      gives: { 'repair-box-2': 35, 'cleaning-box-2': 25, 'shop-crane-2': 20, 'cabinet-2': 20 },
    },
  ],
  'shopping-pack': [
    {
      count: 6,
      buy: 75,
      gives: { 'shop-box-2': 35, 'cabinet-2': 30, 'cabinet-sewing-2': 20, 'pinata-2': 15 },
    },
  ],
  'longorder-prizebox': [{ count: 8, buy: 60, gives: { 'chest-1': 10, 'energy-3': 40, 'ruby-2': 50 } }],
  'longorder-box': [{ count: 8, buy: 60, gives: { 'magic-chest-1': 10, 'energy-3': 40, 'ruby-2': 50 } }],
  'boardgame-box': [{ count: 5, buy: 25, gives: { 'energy-2': 40, 'money-2': 35, 'ruby-1': 25 } }],
  'patrick-hat': [{ count: 8, buy: 20, gives: { 'money-2': 60, 'money-3': 25, 'ruby-1': 15 } }],
  'halloween2024-offerbox': [
    {
      count: 10,
      buy: 80,
      gives: { 'pumpkin-pie-1': 35, 'money-3': 30, 'ruby-2': 25, 'booster-alarm-2': 10 },
    },
  ],
  'event-travel2025-box': [
    { count: 10, buy: 80, gives: { 'energy-2': 40, 'money-3': 30, 'ruby-2': 20, 'booster-alarm-2': 10 } },
  ],
  'event-birthday2025-box': [
    { count: 10, buy: 80, gives: { 'energy-2': 35, 'money-3': 30, 'ruby-2': 25, 'booster-mirror-1': 10 } },
  ],
  'event-hobby2025-box': [
    { count: 10, buy: 80, gives: { 'energy-2': 40, 'money-3': 30, 'ruby-2': 20, 'booster-scissors-2': 10 } },
  ],
  'event-summer2025-box': [
    { count: 10, buy: 80, gives: { 'energy-2': 40, 'money-3': 30, 'ruby-2': 20, 'booster-alarm-2': 10 } },
  ],
  'event-winter2025-box': [
    { count: 10, buy: 80, gives: { 'energy-2': 40, 'money-3': 30, 'ruby-2': 20, 'booster-mirror-1': 10 } },
  ],
  'autumnpass-medalbox': medalBoxes('autumnpass-medal'),
  'winterpass-medalbox': medalBoxes('winterpass-medal'),
  'springpass-medalbox': medalBoxes('springpass-medal'),
  'summerpass-medalbox': medalBoxes('summerpass-medal'),
};

function medalBoxes(medal: MergeLine): Present[] {
  return [
    { count: 3, buy: 15, gives: levels(medal, [100]) },
    { count: 5, buy: 35, gives: levels(medal, [85, 15]) },
    { count: 8, buy: 75, gives: levels(medal, [70, 25, 5]) },
  ];
}

const presentLine = ([line, rows]: [MergeLine, readonly Present[]]) =>
  defineLine(line, (level, isLast) => {
    const { count, buy, gives } = rows[level - 1];
    const generator = {
      entities: weigh(gives),
      maxGenerationCountToRemove: count,
      // The last level never merges.
      preventMergeIfUsed: !isLast,
      maxGenerationCount: count,
      reduceEnergy: false,
    };
    return { kind: { generator }, buy };
  });

/** Boxes that leave waste paper when they are empty. Despite their name, nothing in them is under a web. */
const webBoxes: Partial<Record<MergeLine, { buy: number; gives: Weights }>> = {
  'design-web-box': {
    buy: 4,
    gives: {
      'design-tool-1': 26,
      'design-tool-2': 17,
      'design-tool-3': 14,
      'design-food-1': 26,
      'design-food-2': 17,
    },
  },
  'garden-web-box': {
    buy: 4,
    gives: {
      'garden-tool-1': 25,
      'garden-tool-2': 12,
      'garden-tool-3': 5,
      'garden-statue-1': 15,
      'garden-statue-2': 10,
      'garden-statue-3': 5,
      'plant-box-1': 17,
      'plant-box-2': 11,
    },
  },
  'cleaning-web-box': {
    buy: 5,
    gives: {
      'cleaning-tool-1': 35,
      'cleaning-tool-2': 15,
      'cleaning-tool-3': 10,
      'cleaning-detergent-1': 25,
      'cleaning-detergent-2': 15,
    },
  },
  'repair-web-box': {
    buy: 12,
    gives: {
      'repair-tool-1': 35,
      'repair-tool-2': 15,
      'repair-tool-3': 10,
      'repair-lighting-1': 25,
      'repair-lighting-2': 15,
    },
  },
  'cabinet-web-box': {
    buy: 9,
    gives: {
      'cabinet-transport-1': 34,
      'cabinet-transport-2': 13,
      'cabinet-transport-3': 10,
      'cabinet-sewing-1': 24,
      'cabinet-sewing-2': 13,
      'pinata-1': 6,
    },
  },
  'shop-web-box': {
    buy: 6,
    gives: {
      'shop-storage-1': 22,
      'shop-storage-2': 12,
      'shop-storage-3': 5,
      'shop-furniture-1': 22,
      'shop-furniture-2': 12,
      'shop-crane-1': 16,
      'shop-crane-2': 11,
    },
  },
};

const webBox = ([line, { buy, gives }]: [MergeLine, { buy: number; gives: Weights }]) =>
  defineLine(line, () => ({
    kind: {
      generator: {
        entities: weigh(gives),
        maxGenerationCountToRemove: 5,
        preventMergeIfUsed: false,
        maxGenerationCount: 5,
        reduceEnergy: false,
        generateOnRemove: only('waste-paper-1'),
      },
    },
    buy,
  }));

const entries = <Row>(table: Partial<Record<MergeLine, Row>>) => Object.entries(table) as [MergeLine, Row][];

export const webBoxItems: Record<string, ItemDefinition> = Object.assign(
  {},
  ...entries(webBoxes).map(webBox),
);
export const presentItems: Record<string, ItemDefinition> = Object.assign(
  {},
  ...entries(presents).map(presentLine),
);
