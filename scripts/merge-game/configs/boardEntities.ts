import type { EntityConfig } from '@quorvane/tesselix/engine';
import type { TaskCollectionConfig } from '../orders/TaskCollectionManagerComponent';
import { MergeProbabilityConfig } from './MergeProbabilityConfig';
import { mainTasks } from './main/mainTasks';
import { ChampionshipTasksConfig } from './main/tasks/ChampionshipTasksConfig';

const SHOWN_ORDERS = 4;

/** Saved games contain these keys. */
const tasksKeys = [...Object.keys(mainTasks), 'christmasCourtyard'];

const collections: Record<string, TaskCollectionConfig> = {
  ...Object.fromEntries(tasksKeys.map((key) => [key, { limit: SHOWN_ORDERS }])),
  // The orders of a championship repeat until its time is up.
  championship: { limit: SHOWN_ORDERS, loop: true, maxGroup: ChampionshipTasksConfig.length },
};

/** What every merge board consists of, besides its items. */
export const boardEntities = {
  world: {
    components: {
      input: {},
      inputQueue: {},
      state: {},
      tiles: {},
      tasks: { current: '', collections },
      saleOrder: {},
      tutorial: {},
      render: {},
      entityProbabilityPreset: { preset: MergeProbabilityConfig },
      inactiveTimer: {},
      refreshEmitCountTimer: {},
      dailyEntityEmitCounter: { counters: { bubbleAd: { limit: 1 } } },
      mergeBoosterBlackoutAnimationData: {},
    },
  },
  grid: { components: { render: {} } },
  cell: { components: { render: { decorators: ['cell', 'cellTask'] } } },
} satisfies Record<string, EntityConfig>;
