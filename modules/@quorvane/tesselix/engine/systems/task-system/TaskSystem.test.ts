import { expect, test } from 'vitest';
import { SystemKeys } from '../../keys';
import { boardFrom } from '../../testing';
import { DestroySystem } from '../entity-system/EntitySystem';
import {
  Task,
  type TaskOptions,
  TaskPartComponent,
  TaskRegistry,
  type TaskReward,
  TaskRewardAdapter,
} from './Task';
import { TaskCollectionComponent, type TaskCollectionOptions } from './TaskCollectionComponent';
import { TaskInputHandler, TaskSystem } from './TaskSystem';

const part = { components: { taskPart: {} } };

/** `groups` has one list of orders for each group. */
const play = (text: string, groups: TaskOptions[][], tasks: TaskCollectionOptions = {}) => {
  const paid: TaskReward[] = [];
  class Registry extends TaskRegistry {
    override getTasks(group: number) {
      return (groups[group] ?? []).map((order) => new Task({ ...order, group }));
    }
  }
  class Pay extends TaskRewardAdapter {
    override applyReward(reward: TaskReward) {
      paid.push(reward);
    }
  }
  const board = boardFrom(text, {
    entities: { cup: part, pot: part, box: {} },
    world: { tasks },
    handlers: () => [new TaskInputHandler()],
    rules: ({ world }) => [
      new TaskSystem(world, { taskRegistry: new Registry(), rewardAdapters: { money: new Pay() } }),
    ],
  });
  const collection = board.world.getComponent(TaskCollectionComponent.KEY)!;
  /** Makes the system count the parts again, as after the creation of any entity. */
  const refresh = () => {
    board.world.pushState(SystemKeys.EntitySystem.STATE_PERMANENT_CREATE_ENTITY, { entity: board.world });
    board.run();
  };
  refresh();
  return {
    board,
    collection,
    paid,
    refresh,
    shown: () => collection.availableTasks.map(({ type }) => type),
    handIn: (task: Task) => board.input({ type: TaskInputHandler.INPUT_TYPE, data: { task } }),
  };
};

const orders = (...types: string[]): TaskOptions[] =>
  types.map((type) => ({ type, parts: { cup: 1 }, reward: [{ type: 'money' }] }));

test('an order takes its parts row by row, pays and makes room for the next one', () => {
  const big = {
    type: 'big',
    parts: { pot: 1, cup: 2 },
    // There is no adapter for "luck", so that reward is skipped.
    reward: [{ type: 'luck' }, { type: 'money', amount: 5 }],
  };
  const { board, collection, paid, shown, handIn } = play('cup pot / cup cup', [
    [big, ...orders('a', 'b', 'c', 'd', 'e')],
  ]);
  expect(shown()).toEqual(['big', 'a', 'b', 'c']);
  const taken = [board.at(0, 0), board.at(0, 1), board.at(1, 0)];
  const [task] = collection.availableTasks;
  handIn(task);
  expect(board.text).toBe('. . / . cup');
  expect(board.state(TaskSystem.STATE_COMPLETE_TASK)).toEqual({ task, entities: taken });
  expect(board.state(DestroySystem.STATE_DESTROY)?.map(({ entity }) => entity)).toEqual(taken);
  expect(board.state(TaskSystem.STATE_CREATE_TASKS)?.map(({ type }) => type)).toEqual(['d']);
  expect(paid).toEqual([{ type: 'money', amount: 5 }]);
  expect(collection.serialize()).toEqual({ group: 0, completed: ['big'], completedCount: 1 });
});

test('an order that lacks a part stays, costs nothing and pays nothing, and no order pays twice', () => {
  const { board, collection, paid, shown, handIn, refresh } = play('cup cup', [
    [{ type: 'two', parts: { cup: 2 }, reward: [{ type: 'money' }] }, ...orders('one')],
  ]);
  const [two, one] = collection.availableTasks;
  // The part is gone since the last count.
  board.cell(0, 1).setEntity(null);
  handIn(two);
  expect([board.text, paid, shown()]).toEqual(['cup .', [], ['two', 'one']]);
  refresh();
  expect([two.isActive, one.isActive]).toEqual([false, true]);
  handIn(one);
  board.cell(0, 0).setEntity(board.entitySystem.createEntity('cup'));
  refresh();
  handIn(one);
  expect([board.text, paid.length, collection.completedCount]).toEqual(['cup .', 1, 1]);
});

test('an order without parts can be handed in at once', () => {
  const { collection, paid, handIn } = play('.', [[{ type: 'gift', reward: [{ type: 'money' }] }]]);
  handIn(collection.availableTasks[0]);
  expect([paid.length, collection.completedCount]).toEqual([1, 1]);
});

test('orders count the same items, and locked items do not count', () => {
  const { board, collection, refresh, handIn } = play('cup cup box', [orders('a', 'b')]);
  const [a, b] = collection.availableTasks;
  const isWanted = () => board.at(0, 1).getComponent(TaskPartComponent.KEY)?.isActive;
  expect([a.state, b.state, isWanted()]).toEqual([{ cup: 2 }, { cup: 2 }, true]);
  board.at(0, 0).components.taskPart.enable = false;
  refresh();
  expect([a.state, b.state]).toEqual([{ cup: 1 }, { cup: 1 }]);
  handIn(a);
  expect(board.text).toBe('cup . box');
  expect([b.isActive, board.state(TaskSystem.STATE_UPDATE_TASKS)]).toEqual([
    false,
    { tasks: [b], entities: [] },
  ]);
  refresh();
  expect(board.state(TaskSystem.STATE_UPDATE_TASKS)).toBeNull();
});

test.each<[string, TaskCollectionOptions, number, string[]]>([
  ['the next one follows', {}, 1, ['b', 'c']],
  ['a loop starts again', { loop: true, maxGroup: 1 }, 0, ['a']],
  ['after the last one there is nothing', { group: 1, completed: ['c'] }, 2, []],
])('when a group of orders is done: %s', (_name, options, group, expected) => {
  const { collection, shown, handIn } = play('cup', [orders('a'), orders('b', 'c')], options);
  handIn(collection.availableTasks[0]);
  expect([collection.group, shown(), collection.completed]).toEqual([group, expected, []]);
});

test('an order that is handed in for an unknown grid is ignored', () => {
  const board = boardFrom('cup', {
    handlers: () => [new TaskInputHandler('garden')],
    rules: ({ world }) => [new TaskSystem(world)],
  });
  board.input({ type: TaskInputHandler.INPUT_TYPE, data: { task: new Task() } });
  expect(board.state(TaskSystem.STATE_DO_COMPLETE_TASK)).toBeNull();
});
