import { defineItem, itemName } from './defineItem';
import { only, type Weights, weigh } from './emissions';
import type { ItemDefinition } from './ItemDefinition';

/**
 * Burns any item that gives fuel. With enough fuel it becomes a warm fireplace, which gives sweets and
 * coal, and then goes cold again. The second pair repeats; it needs more fuel and gives more.
 */
const coldFireplace = (level: number, fuel: number): ItemDefinition =>
  defineItem({
    line: 'xmas2024-fireplace',
    level,
    kind: {
      chargeable: {
        generateOnRemove: only(itemName('xmas2024-fireplace', level + 1)),
        needsFuel: { type: 'default', amount: fuel },
      },
    },
    eventInfo: true,
    event: 'xmas',
  });

const warmFireplace = (level: number, count: number, gives: Weights): ItemDefinition =>
  defineItem({
    line: 'xmas2024-fireplace',
    level,
    kind: {
      generator: {
        entities: weigh(gives),
        maxGenerationCountToRemove: count,
        maxGenerationCount: count,
        generateOnRemove: only('xmas2024-fireplace-3'),
      },
    },
    event: 'xmas',
  });

export const fireplaceItems: Record<string, ItemDefinition> = {
  'xmas2024-fireplace-1': coldFireplace(1, 10),
  'xmas2024-fireplace-2': warmFireplace(2, 20, { 'xmas2024-sweets-1': 80, 'xmas2024-coal-1': 20 }),
  'xmas2024-fireplace-3': coldFireplace(3, 60),
  'xmas2024-fireplace-4': warmFireplace(4, 40, {
    'xmas2024-sweets-1': 58,
    'xmas2024-sweets-2': 20,
    'xmas2024-coal-1': 20,
    'xmas2024-supersweets-1': 2,
  }),
  'xmas2024-coal-1': defineItem({
    line: 'xmas2024-coal',
    level: 1,
    kind: { base: {} },
    sell: 1,
    fuel: 12,
    event: 'xmas',
  }),
};
