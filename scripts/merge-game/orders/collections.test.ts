import { Task, World } from '@quorvane/tesselix/engine';
import { expect, test } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import {
  GroupLimitTaskCollectionComponent,
  type GroupLimitTaskCollectionOptions,
} from './GroupLimitTaskCollectionComponent';
import type { MergeOrderList } from './MergeOrder';
import { order } from './orders.fixture';
import { RandomTaskRegistry } from './RandomTaskRegistry';
import { TaskCollectionManagerComponent } from './TaskCollectionManagerComponent';
import { TasksLoader } from './TasksLoader';

const groups = (count: number): MergeOrderList =>
  Array.from({ length: count }, () => [order('task-1', { cup: 1 })]);

// Going on to the next group forgets the completed orders, as a loop always does. Correcting a number past the
// end doesn't.
test.each<[string, GroupLimitTaskCollectionOptions, group: number, completed: string[]]>([
  ['goes up by one', { group: 0, tasksData: groups(3) }, 1, []],
  ['stays at the last one', { group: 2, tasksData: groups(3) }, 2, ['task-1']],
  ['starts again in a loop', { group: 2, tasksData: groups(3), loop: true, maxGroup: 3 }, 0, []],
  ['is 0 if it was past the end of the list', { group: 7, tasksData: groups(3) }, 0, ['task-1']],
  ['is 0 if it was past a loop’s end', { group: 7, tasksData: groups(3), loop: true, maxGroup: 3 }, 0, []],
  ['stays 0 without a list', { group: 0 }, 0, ['task-1']],
])('when a group is completed, the group number %s', (_name, options, group, completed) => {
  const collection = new GroupLimitTaskCollectionComponent(options);
  const task = new Task({ type: 'task-1' });
  collection.addTasks([task]);
  collection.updateTasks();
  collection.completeTask(task);
  expect([collection.group, collection.completed]).toEqual([group, completed]);
});

test('each room keeps the progress of its own orders', () => {
  const world = new World();
  const manager = new TaskCollectionManagerComponent({ collections: { garden: { limit: 3 }, hall: {} } });
  world.addComponent('tasks', manager);
  let room = 'garden';
  const mergeGameManager = {
    getCurrentGameTasksKey: () => room,
    getCurrentGameConfig: () => ({ tasks: { garden: groups(5) } }),
  };
  const garden = { group: 4, completed: ['task-2'], completedCount: 9 };
  new TasksLoader({ world, mergeGameManager: mergeGameManager as never }).load('tasks', {
    collections: { garden, attic: { group: 1 } },
  });
  // The index of the last of the garden's five groups.
  const limitGroup = 4;
  expect(manager.getCurrentTaskCollection()).toMatchObject({ ...garden, limit: 3, limitGroup });
  expect(manager.serialize()).toEqual({
    current: 'garden',
    collections: { garden, hall: { group: 0, completed: [], completedCount: 0 } },
  });
  room = 'attic';
  expect(() => manager.getCurrentTaskCollection()).toThrow('Unknown task collection "attic"');
  room = '';
  expect(() => manager.getCurrentTaskCollection()).toThrow('Current task collection name is empty');
});

test('random orders are the same for the same group, and get harder in the long run', () => {
  const items = Object.fromEntries(
    Array.from({ length: 20 }, (_, index) => [`cup-${index + 1}`, { group: 0, level: index + 1, reward: 5 }]),
  );
  const registry = new RandomTaskRegistry(items);
  const highest = (group: number): number =>
    Math.max(
      ...registry
        .getTasks(group)
        .flatMap(({ parts }) => Object.keys(parts).map((type) => Number(type.slice(4)))),
    );
  expect(registry.getTasks(3)).toEqual(registry.getTasks(3));
  // Only the first group to reach a new level uses it; those after it are easier again.
  expect([1, 2, 3, 6, 7, 9, 72].map(highest)).toEqual([5, 6, 5, 7, 5, 6, 16]);
  const [{ parts, reward }] = registry.getTasks(1);
  const count = Object.values(parts).reduce((sum, amount) => sum + amount, 0);
  expect(reward).toEqual([{ type: 'resource', resource: resourcesEnum.money, amount: 5 * count }]);
  expect(new RandomTaskRegistry({}).getTasks(1)).toEqual([]);
});
