import type { ComponentConfigs, EntityConfig } from '@quorvane/tesselix/engine';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { type MergeLine, mergeItemsLines } from '#scripts/configs/merge/mergeItemsLines';

/** Below this level a generator is only a part of one. */
const FIRST_GENERATOR = 4;
const SPENT = 'lockByChargeSpend';

/** What a lock keeps an item from doing. */
export const locks = {
  web: { layers: [5], components: ['sale', 'taskPart', 'drag', 'moveOnDrop', 'emitOnTap'] },
  [SPENT]: { layers: [5], components: ['emitOnTap'] },
};

/** What may be said of an item when it is made, in one word. */
export const templates = { web: { lock: { type: 'web' } } };

const item = (...decorators: string[]): ComponentConfigs => ({
  render: { decorators: ['sprite', ...decorators, 'web'] },
  animation: {},
  drag: {},
  moveOnDrop: {},
  taskPart: {},
});

/** What may be sold. Nobody gets rid of a generator by mistake. */
const goods = (level: number, isLast: boolean): ComponentConfigs => ({
  ...item('task', ...(isLast ? ['maxLevel'] : [])),
  sale: { resource: resourcesEnum.money, cost: level },
});

/** One row for each level; two of a level make the next. */
function line(
  name: MergeLine,
  describe: (level: number, isLast: boolean) => ComponentConfigs,
): Record<string, EntityConfig> {
  const rows = mergeItemsLines[name].map((_id, i, ids): [string, EntityConfig] => {
    const level = i + 1;
    const isLast = level === ids.length;
    const next = isLast ? {} : { merge: { entityType: `${name}-${level + 1}` } };
    const components = { ...describe(level, isLast), ...next, tag: { value: level } };
    return [`${name}-${level}`, { components }];
  });
  return Object.fromEntries(rows);
}

/** The better the generator, the more it holds and the better the things that it gives. */
const generator = (level: number): ComponentConfigs => {
  const size = level - FIRST_GENERATOR;
  const charges = 24 + 6 * size;
  return {
    ...item('lightning', 'emitChargeBar', 'timer'),
    tap: {},
    emitOnTap: {
      type: 'random',
      target: 'emptyCell',
      entities: {
        'design-tool-1': { probability: 60 },
        'design-tool-2': { probability: 8 + 8 * size },
        'design-food-1': { probability: 28 },
        'design-food-2': { probability: 4 + 4 * size },
      },
    },
    reduceResourceByTriggerOnEmit: {
      resources: [{ trigger: 'emitOnTap', resource: { type: resourcesEnum.energy, amount: 1 } }],
    },
    charge: { maxPartCount: charges, partRestoreDurations: [10_000], restoreLimit: 6 },
    lockOnChargeSpend: { lockCreator: { type: SPENT, lock: { type: SPENT } } },
  };
};

export const entities: Readonly<Record<string, EntityConfig>> = {
  world: {
    components: {
      input: {},
      inputQueue: {},
      state: {},
      tiles: {},
      tasks: {},
      inactiveTimer: {},
      saleOrder: {},
    },
  },
  grid: { components: { render: {} } },
  cell: { components: { render: { decorators: ['cell', 'cellTask'] } } },
  'box-1': { components: { render: { decorators: ['sprite'] }, animation: {}, removeOnMergeNeighbor: {} } },
  ...line('design-tool', goods),
  ...line('design-food', goods),
  ...line('design-box', (level) => (level < FIRST_GENERATOR ? item() : generator(level))),
};
