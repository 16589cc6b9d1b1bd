import { SystemKeys, TaskInputHandler } from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { vi } from 'vitest';
import { config } from '#scripts/configs/config';
import type { SavedData, SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';
import type { MergeGameManager } from '../game/MergeGameManager';
import { openPlayer } from '../player.fixture';
import type { MergeOrder, MergeOrderList } from './MergeOrder';
import { MultipleGroupTaskRegistry } from './MultipleGroupTaskRegistry';
import { TaskCollectionManagerComponent } from './TaskCollectionManagerComponent';
import { TasksLoader } from './TasksLoader';
import { TasksSystem } from './TasksSystem';
import { UpdateTasksInputHandler } from './UpdateTasksInputHandler';

const part = { components: { taskPart: {} } };

/** An order that pays 10 money. */
export const order = (type: string, parts: Record<string, number>): MergeOrder => ({
  type,
  parts,
  reward: [{ type: 'resource', resource: config.general.resources.money, amount: 10 }],
});

/** A board with the orders of one room, and items in the player's inventory or storage. */
export async function playOrders(text: string, groups: MergeOrderList, items: SavedMergeItem[] = []) {
  const main = {
    items: Object.fromEntries(items.map((item) => [item.uid, item])),
    inventory: Object.fromEntries(
      items
        .filter(({ place }) => place === config.merge.places.inventory)
        .map(({ uid }, index) => [index + 1, uid]),
    ),
  };
  const { userStorage } = await openPlayer({ mergeGames: { main } } as unknown as SavedData);
  const tasks = { garden: groups };
  const mergeGameManager = {
    getCurrentGameTasksKey: () => 'garden',
    getCurrentGameConfig: () => ({ tasks }),
  } as unknown as MergeGameManager;
  const applyReward = vi.fn();
  const board = boardFrom(text, {
    entities: { 'money-1': part, 'money-2': part },
    components: { tasks: TaskCollectionManagerComponent },
    world: { tasks: { collections: { garden: { limit: 2 } } } },
    handlers: () => [new TaskInputHandler(), new UpdateTasksInputHandler()],
    rules: ({ world }) => [
      new TasksSystem(world, {
        taskRegistry: new MultipleGroupTaskRegistry({ tasks, mergeGameManager }),
        rewardAdapters: { resource: { applyReward } },
        updateStates: [...TasksSystem.DEFAULT_UPDATE_STATES, TasksSystem.STATE_DO_UPDATE_TASKS],
      }),
    ],
  });
  new TasksLoader({ world: board.world, mergeGameManager }).load('tasks', {});
  const collection = board.world.getComponent(TaskCollectionManagerComponent.KEY)!.getCurrentTaskCollection();
  /** Makes the rules show orders and count their parts, as after every new item. */
  const refresh = (): void => {
    board.world.pushState(SystemKeys.EntitySystem.STATE_PERMANENT_CREATE_ENTITY, { entity: board.world });
    board.run();
  };
  refresh();
  return {
    board,
    userStorage,
    applyReward,
    collection,
    refresh,
    shown: () => collection.availableTasks.map(({ type }) => type),
    handIn: (index = 0) =>
      board.input({ type: TaskInputHandler.INPUT_TYPE, data: { task: collection.availableTasks[index] } }),
  };
}
