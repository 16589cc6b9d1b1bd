import { DI } from '@quorvane/corebits';
import type { BattlePassTaskType } from '#scripts/meta/actions/tasks/BattlePassTask';
import { NotMetaCondition } from '#scripts/meta/conditions/CompositeCondition';
import { EventActiveCondition } from '#scripts/meta/conditions/liveEvents';
import { LastRoomCondition } from '#scripts/meta/conditions/roomsOfStory';
import { type ResourceName, resourcesEnum } from '../../general/resourcesEnum';
import { pay } from '../../general/rewardRecord';
import type { MergeItemName } from '../../merge/mergeItemsEnum';
import { EventNames } from '../EventNames';

const { cup, energy, money } = resourcesEnum;

/** False once the player has opened the last available room: money will soon be of no use. */
const hasRoomAhead = DI.instance(NotMetaCondition, {
  condition: DI.instance(LastRoomCondition, { metaHelper: DI.cfg('metaHelper') }),
});
/** While the championship runs, the task of earning cups takes the place of that of earning money. */
const championshipIs = (isActive: boolean) =>
  DI.instance(EventActiveCondition, DI.self(), EventNames.CHAMPIONSHIP, isActive);

/** Items that players can be asked to create. Each list holds what a room adds, from the second room on. */
const itemsByRoom = (...additions: readonly (readonly MergeItemName[])[]) =>
  additions.map((_, index) => ({
    openRoom: index + 1,
    dataVariants: additions.slice(0, index + 1).flat(),
  }));

/**
 * One table for each `count` of `battlePassTaskCreate`. The highest room comes first, as the first row whose
 * room the player has opened counts.
 */
const items = [
  itemsByRoom(
    ['design-tool-8', 'cleaning-tool-8', 'garden-tool-8'],
    ['shop-furniture-8'],
    ['repair-tool-8'],
    ['cabinet-transport-8'],
    ['crane-plumbing-8'],
  ),
  itemsByRoom(
    ['design-tool-6', 'cleaning-tool-6', 'garden-tool-6'],
    ['shop-furniture-6'],
    ['repair-tool-6'],
    ['cabinet-transport-6'],
    ['crane-plumbing-6'],
  ),
  itemsByRoom(
    ['design-food-4', 'garden-statue-4', 'tree-apple-4', 'plant-flower-4', 'cleaning-detergent-4'],
    ['shop-storage-4'],
    ['repair-lighting-4'],
    ['toilet-paper-4'],
  ),
].map((rows) => rows.reverse());

type PassPoint = Extract<ResourceName, `${string}PassPoint`>;

/** Here, `conditions` are recipes that the container turns into conditions. */
interface TypeOfTask extends Omit<BattlePassTaskType, 'conditions'> {
  conditions: readonly object[];
}

/**
 * The same tasks for every pass, each paid in the pass's own points. If `count` is a list, one of its entries
 * is drawn, with the reward in the same place.
 */
const tasksTypes = (resource: PassPoint) => {
  const points = (amount: number) => [pay(resource, amount)];
  return {
    battlePassTaskMerge: { trackingName: 'mergeCount', count: 100, conditions: [], reward: points(90) },
    battlePassTaskSpendEnergy: {
      trackingName: 'spendCount',
      trackingData: [energy],
      count: 100,
      conditions: [],
      reward: points(90),
    },
    battlePassTaskCreate: {
      trackingName: 'createCount',
      trackingData: items,
      count: [1, 5, 6],
      conditions: [],
      reward: [130, 160, 200].map(points),
    },
    battlePassTaskComplete: {
      trackingName: 'tasksCompleteCount',
      count: [7, 8, 9],
      conditions: [hasRoomAhead],
      reward: [90, 110, 140].map(points),
    },
    battlePassTaskEarnMoney: {
      trackingName: 'earnCount',
      trackingData: [money],
      count: 500,
      conditions: [hasRoomAhead, championshipIs(false)],
      reward: points(100),
    },
    battlePassTaskEarnCups: {
      trackingName: 'earnCount',
      trackingData: [cup],
      count: 560,
      conditions: [championshipIs(true)],
      reward: points(100),
    },
  } satisfies Record<string, TypeOfTask>;
};

const daily = {
  types: [
    'battlePassTaskCreate',
    'battlePassTaskComplete',
    'battlePassTaskEarnMoney',
    'battlePassTaskEarnCups',
  ],
};

/**
 * One task for each slot, of one of its types. Permanent tasks are replaced when they are done, daily ones on
 * the next day.
 */
const tasksConfig = {
  permanent: [{ types: ['battlePassTaskMerge'] }, { types: ['battlePassTaskSpendEnergy'] }],
  daily: [daily, daily, daily, daily],
};

export const battlePassTasks = (resource: PassPoint) => ({ tasksTypes: tasksTypes(resource), tasksConfig });
