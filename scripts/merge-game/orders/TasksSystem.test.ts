import { expect, test } from 'vitest';
import { config } from '#scripts/configs/config';
import type { SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';
import { order, playOrders } from './orders.fixture';
import { TasksSystem } from './TasksSystem';
import { UpdateTasksInputHandler } from './UpdateTasksInputHandler';

const INVENTORY = 2;
const STORAGE = 3;
const stored = (uid: string, name: string, place = INVENTORY): SavedMergeItem => ({
  uid,
  id: Number(config.merge.items[name]),
  place,
});

test('an order takes the board’s items first and the rest out of the inventory', async () => {
  const { board, userStorage, applyReward, handIn } = await playOrders(
    'money-1 box',
    [[order('task-1', { 'money-1': 2, 'money-2': 1 })]],
    [stored('a', 'money-1'), stored('b', 'money-1'), stored('c', 'money-2')],
  );
  handIn();
  expect(board.text).toBe('. box');
  expect(Object.keys(userStorage.getMergeItems())).toEqual(['b']);
  expect(userStorage.getInventoryMergeItems()).toEqual({ 1: 'b', 2: '', 3: '' });
  const record = board.state(TasksSystem.STATE_COMPLETE_TASK);
  expect(record?.entities.map(({ type }) => type)).toEqual(['money-1']);
  expect(record?.inventoryItems.map(({ uid }) => uid)).toEqual(['a', 'c']);
  expect(applyReward).toHaveBeenCalledTimes(1);
});

test('an order whose part was sold from the inventory meanwhile takes and pays nothing', async () => {
  const { board, userStorage, applyReward, collection, shown, handIn } = await playOrders(
    'money-1',
    [[order('task-1', { 'money-1': 2, 'money-2': 1 })]],
    [stored('a', 'money-1'), stored('b', 'money-2')],
  );
  const [task] = collection.availableTasks;
  expect(task.isActive).toBe(true);
  userStorage.deleteMergeItem('a');
  handIn();
  expect([board.text, shown(), applyReward.mock.calls]).toEqual(['money-1', ['task-1'], []]);
  expect(Object.keys(userStorage.getMergeItems())).toEqual(['b']);
  // The update makes the order's card show this.
  expect([task.isActive, board.state(TasksSystem.STATE_UPDATE_TASKS)?.tasks]).toEqual([false, [task]]);
});

test('an item in the storage counts for no order, one on the board for all that ask for it', async () => {
  const { collection, shown, handIn } = await playOrders(
    'money-1',
    [[order('task-1', { 'money-1': 1 }), order('task-2', { 'money-1': 1, 'money-2': 1 })]],
    [stored('a', 'money-2', STORAGE)],
  );
  const [first, second] = collection.availableTasks;
  expect([first.state, second.state]).toEqual([{ 'money-1': 1 }, { 'money-1': 1, 'money-2': 0 }]);
  handIn();
  expect([shown(), second.state]).toEqual([['task-2'], { 'money-1': 0, 'money-2': 0 }]);
});

test('the next group follows at once, and after the last one there are no orders', async () => {
  const { board, collection, shown, handIn } = await playOrders('money-1 money-1', [
    [order('task-1', { 'money-1': 1 })],
    [order('task-1', { 'money-1': 1 })],
  ]);
  handIn();
  expect([shown(), collection.group]).toEqual([['task-1'], 1]);
  expect(board.state(TasksSystem.STATE_CREATE_TASKS)).toEqual(collection.availableTasks);
  handIn();
  expect([shown(), collection.group, collection.completedCount]).toEqual([[], 1, 2]);
});

test('when a timed event begins or ends, the shown orders are created anew, without the completed ones', async () => {
  const { board, collection, shown, handIn } = await playOrders('money-1', [
    ['task-1', 'task-2', 'task-3'].map((type) => order(type, { 'money-1': 1 })),
  ]);
  handIn();
  const before = [...collection.availableTasks];
  board.input({ type: UpdateTasksInputHandler.INPUT_TYPE });
  expect(shown()).toEqual(['task-2', 'task-3']);
  expect(collection.availableTasks.some((task) => before.includes(task))).toBe(false);
});
