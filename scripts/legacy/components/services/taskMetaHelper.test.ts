import { afterEach, beforeEach, expect, test } from 'vitest';
import { config } from '#scripts/configs/config';
import type { RoomItemState, RoomState } from '../saved-data/SavedData';
import { openRecord } from '../saved-data/testRecord';
import { userStorage } from '../saved-data/userStorage';
import { taskMetaHelper } from './taskMetaHelper';

const { roomsConfig, itemsConfig } = config.meta;
const realRoom = roomsConfig[0];
const [money, crystal] = [1, 2];
/** Any two things of different groups; the names only make the tests easier to read. */
const [chair, lamp] = Object.values(itemsConfig).filter(
  ({ group }, index, all) => all.findIndex((item) => item.group === group) === index,
);

const task = (taskId: number, tasksGroupId: number, more: object = {}) => ({
  taskId,
  tasksGroupId,
  amount: 1,
  itemsGroups: [],
  ...more,
});

/** The room's tasks: two chairs, then a lamp and a talk. */
beforeEach(() => {
  roomsConfig[0] = {
    ...realRoom,
    tasks: {
      1: task(1, 1, { itemsGroups: [chair.group] }),
      2: task(2, 1, { itemsGroups: [chair.group] }),
      3: task(3, 2, { itemsGroups: [lamp.group], price: 300 }),
      4: task(4, 2, { price: 40, resource: crystal }),
    },
  } as never;
});
afterEach(() => {
  roomsConfig[0] = realRoom;
});

const piece = (uid: string, item = chair, more: object = {}): RoomItemState => ({
  uid,
  configId: item.configId,
  applied: true,
  ...more,
});

async function play(state: Partial<RoomState>, resources = {}): Promise<RoomState> {
  const room = { uid: 'room', configId: 0, opened: true, ...state };
  await openRecord(
    {
      id: 'anna',
      rooms: { room },
      params: { currentRoomConfigId: 0 },
      resources: { [money]: 0, ...resources },
    },
    userStorage,
  );
  return userStorage.getCurrentRoom();
}

const completed = (...ids: number[]) => Object.fromEntries(ids.map((id) => [id, { completed: true }]));
const counts = () =>
  [1, 2, 3].map((id) => taskMetaHelper.getCompletedSubTasksCount(roomsConfig[0].tasks[id]));

test('furniture counts for the earlier task first', async () => {
  // One chair is in the storage, and one is only on trial.
  const away = { b: piece('b', chair, { inStorage: true }), c: piece('c', chair, { applied: false }) };
  await play({ items: { a: piece('a'), ...away } });
  expect(counts()).toEqual([1, 0, 0]);
  await play({ items: { a: piece('a'), b: piece('b') } });
  expect(counts()).toEqual([1, 1, 0]);
  // The player has no record of room 9.
  expect(
    taskMetaHelper.getCompletedSubTasksCount(roomsConfig[0].tasks[1], { useConfigId: true, configId: 9 }),
  ).toBe(0);
});

test('a task group follows when the one before it is complete', async () => {
  const state = await play({ tasks: completed(1, 2) });
  // By group, and in each group by task.
  expect(taskMetaHelper.getTasksGroupsInfo(roomsConfig[0])).toMatchObject({
    1: { isCompleted: true, 2: { completedAmount: 1, isCompleted: true } },
    2: { isCompleted: false },
    completedTasks: [1, 2],
    uncompletedTasks: [3, 4],
    firstUncompletedGroupId: 2,
    lastCompletedGroup: 1,
    maxAchievedTasksGroupId: 2,
    lastGroupId: 2,
    lastTaskId: 4,
    allTasksCompleted: false,
  });
  expect(state).toMatchObject({ maxAchievedTasksGroupId: 2, lastShowedTasksGroupId: 2 });
});

test('the highest task group reached is kept, and `dontSaveAchievedGroupId` leaves it alone', async () => {
  const state = await play({ maxAchievedTasksGroupId: 2 });
  const look = { dontSaveAchievedGroupId: true };
  expect(taskMetaHelper.getTasksGroupsInfo(roomsConfig[0], look).maxAchievedTasksGroupId).toBe(1);
  expect(state.maxAchievedTasksGroupId).toBe(2);
  expect(taskMetaHelper.getTasksGroupsInfo(roomsConfig[0]).maxAchievedTasksGroupId).toBe(2);
  state.tasks = completed(1, 2, 3, 4);
  expect(taskMetaHelper.getTasksGroupsInfo(roomsConfig[0])).toMatchObject({
    firstUncompletedGroupId: 3,
    maxAchievedTasksGroupId: 3,
    allTasksCompleted: true,
  });
});

test('tasks completed earlier count as shown in the task window, and the search for an item’s task can skip them', async () => {
  const state = await play({ tasks: completed(1) });
  taskMetaHelper.init({});
  expect(state).toMatchObject({ currentTasksGroupId: 1, completedTasksInTasksWindow: [1] });
  const item = { config: chair };
  expect(taskMetaHelper.getTaskConfigForItem(item)).toBe(roomsConfig[0].tasks[1]);
  expect(taskMetaHelper.getTaskConfigForItem(item, true)).toBe(roomsConfig[0].tasks[2]);
  expect(taskMetaHelper.getTaskConfigForItem({ config: { group: 0 as never } })).toBe(false);
});

test.each([
  { state: { tasks: completed(1) }, due: {} },
  { state: { tasks: completed(1, 2) }, due: { needPrizeForHalfTasks: true } },
  { state: { tasks: completed(1, 2), tasksHalfAwardReceived: true }, due: {} },
  // The half was reached with the task before, so its prize is marked as received.
  { state: { tasks: completed(1, 2, 3) }, due: {}, isHalfMissed: true },
  { state: { tasks: completed(1, 2, 3), halfTasksCompleted: true }, due: { needPrizeForHalfTasks: true } },
  { state: { tasks: completed(1, 2, 3, 4) }, due: { needPrizeForAllTasks: true } },
  {
    state: { tasks: completed(1, 2, 3, 4), tasksAwardReceived: true, tasksHalfAwardReceived: true },
    due: {},
  },
])('with the room state $state, the due prizes are $due', async ({ state, due, isHalfMissed }) => {
  const room = await play(state);
  const { percent, percentInt, prevPercentInt, ...prizes } = taskMetaHelper.checkNeedForTasksReward(room);
  expect([percentInt, prizes]).toEqual([100 * percent, due]);
  expect(prevPercentInt).toBe(percentInt - 25);
  if (isHalfMissed) expect(room.tasksHalfAwardReceived).toBe(true);
});

// Only the task with the lowest price counts: 40 crystals for the talk, then 300 coins for the lamp.
test.each([
  { name: 'the talk', state: { tasks: completed(1, 2) }, has: { [crystal]: 40 }, can: true },
  { name: 'only the lamp', state: { tasks: completed(1, 2) }, has: { [money]: 300 }, can: false },
  {
    name: 'the lamp after the talk',
    state: { tasks: completed(1, 2, 4) },
    has: { [money]: 300 },
    can: true,
  },
  { name: 'nothing', state: { tasks: completed(1, 2, 4) }, has: { [money]: 299 }, can: false },
  // Opening the next room is free.
  { name: 'the next room', state: { tasksComplete: true, tasksAwardReceived: true }, has: {}, can: true },
  { name: 'the next room, but has a prize due,', state: { tasksComplete: true }, has: {}, can: false },
])('a player who can pay for $name can continue: $can', async ({ state, has, can }) => {
  const room = await play(state, has);
  expect(taskMetaHelper.userCanCompleteAnyTask(room)).toBe(can);
});
