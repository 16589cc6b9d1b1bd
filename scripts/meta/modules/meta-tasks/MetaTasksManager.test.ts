import { globalEvents, globals } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { config } from '#scripts/configs/config';
import { RoomEvents } from '#scripts/legacy/components/meta/RoomEvents';
import type { RoomState } from '#scripts/legacy/components/saved-data/SavedData';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import { taskMetaHelper } from '#scripts/legacy/components/services/taskMetaHelper';
import { MetaTasksManager } from './MetaTasksManager';
import { startTask, type TaskActionRequest } from './startTask';

const MONEY = 1;
/** Tasks of the first room. */
const [GARAGE, CLEANING, FLOWERS] = [1, 2, 3];

let stage: TestStage;
let off = (): void => {};
beforeEach(() => {
  stage = createStage();
});
afterEach(() => {
  off();
  stage.destroy();
  for (const key of Object.keys(globals)) delete globals[key];
});

async function enter(state: Partial<RoomState> = {}, money = 1000) {
  const room = { uid: 'yard', configId: 0, opened: true, ...state };
  const { services } = await openRecord(
    {
      id: 'anna',
      params: { currentRoomConfigId: room.configId },
      resources: { [MONEY]: money },
      rooms: { yard: room },
    },
    userStorage,
  );
  metaHelper.setDI({ create: () => ({ isBlockingEventActive: () => false }) } as never);
  globals.currentRoom = userStorage.getCurrentRoom();
  const sdks = services['sdks'] as ConstructorParameters<typeof MetaTasksManager>[0]['sdks'];
  const tasks = new MetaTasksManager({
    config,
    taskMetaHelper,
    roomMetaHelper: metaHelper,
    userStorage,
    sdks,
  });
  const entry = (id: number) => tasks.syncCurrentRoomTasks(true).tasks.find((task) => task.id === id)!;
  return { tasks, entry, room: globals.currentRoom };
}

function answer(event: string, play: (request: TaskActionRequest) => void): void {
  globalEvents.on(event, play);
  off = () => void globalEvents.off(event, play);
}

const finished = (ids: number[]): RoomState['tasks'] =>
  Object.fromEntries(ids.map((id) => [id, { completed: true, rewarded: true }]));

test('a story task is paid and completed once, however many parts of the room answer', async () => {
  const { tasks, entry, room } = await enter();
  answer('actionTasks:checkTaskCompletion', ({ onEnd }) => {
    onEnd?.();
    onEnd?.();
  });
  const task = entry(GARAGE);
  // What each save would contain: the payment must never be in it without the completed task.
  const saved = new Set<string>();
  const save = vi.spyOn(userStorage, 'save').mockImplementation(() => {
    saved.add(`${room?.tasks?.[GARAGE]?.completed} ${userStorage.getResource(MONEY)}`);
  });
  expect(await tasks.executeTask(task)).toBe(false);
  await stage.play(0.1);
  expect([...saved]).toEqual(['true 960']);
  save.mockRestore();
  await tasks.executeTask(task);
  await stage.play(0.1);
  expect(room?.tasks?.[GARAGE]).toMatchObject({ completed: true });
  expect(userStorage.getResource(MONEY)).toBe(960);
  expect(globals[GameFlags.TASK_IN_EXECUTION]).toBe(false);
});

test('a task that can no longer be paid at its end stays open, and the game goes on', async () => {
  const { tasks, entry, room } = await enter({}, 100);
  const task = entry(GARAGE);
  expect([tasks.canExecuteTask(task), tasks.canExecuteTask(entry(CLEANING))]).toEqual([true, false]);
  answer('actionTasks:checkTaskCompletion', ({ onEnd }) => {
    userStorage.takeResource(MONEY, 90);
    onEnd?.();
  });
  await tasks.executeTask(task);
  await stage.play(0.1);
  expect([room?.tasks?.[GARAGE]?.completed, userStorage.getResource(MONEY)]).toEqual([undefined, 10]);
  expect(globals[GameFlags.TASK_IN_EXECUTION]).toBe(false);
});

test('after a task the room checks at once what is due, before the player can begin another one', async () => {
  const { tasks, entry } = await enter();
  answer('actionTasks:checkTaskCompletion', ({ onEnd }) => onEnd?.());
  const check = vi.fn(() => globals[GameFlags.TASK_IN_EXECUTION]);
  globalEvents.on(GameEvents.ROOM_MANAGER_UPDATE_STATE, check);
  await tasks.executeTask(entry(GARAGE));
  await stage.play(0.1);
  globalEvents.off(GameEvents.ROOM_MANAGER_UPDATE_STATE, check);
  expect(check).toHaveLastReturnedWith(false);
});

test('a task whose scene nobody plays is completed all the same', async () => {
  // Just enough.
  const { tasks, entry, room } = await enter({}, 40);
  const fault = vi.spyOn(console, 'error').mockImplementation(() => {});
  await tasks.executeTask(entry(GARAGE));
  await stage.play(0.1);
  expect([room?.tasks?.[GARAGE]?.completed, globals[GameFlags.TASK_IN_EXECUTION]]).toEqual([true, false]);
  expect(fault).toHaveBeenCalledOnce();
  fault.mockRestore();
});

test('a change that no furniture shows is shown by the room', async () => {
  const { room } = await enter();
  const show = vi.fn(({ onEnd }: TaskActionRequest) => onEnd?.());
  answer('actionTasks:checkTaskCompletion', show);
  const work = { ...config.meta.roomsConfig[0]!.tasks[GARAGE]!, actionId: 'checkCompositeItemsByTask' };
  expect(await startTask(GARAGE, work)).toBe(true);
  expect(show).toHaveBeenCalledOnce();
  expect(room?.tasks?.[GARAGE]).toMatchObject({ completed: true });
});

test('a task that needs a level of an event does not use it up', async () => {
  await enter({}, 40);
  answer('actionTasks:checkTaskCompletion', ({ onEnd }) => onEnd?.());
  const work = { ...config.meta.roomsConfig[0]!.tasks[GARAGE]!, notSpending: true } as const;
  expect(await startTask(GARAGE, work)).toBe(true);
  expect(userStorage.getResource(MONEY)).toBe(40);
});

test('money buys nothing in the Christmas courtyard, which has a currency of its own', async () => {
  const { entry } = await enter({ configId: config.meta.rooms.christmasCourtyard });
  expect(entry(2).isAffordable).toBe(false);
});

test('furniture is chosen among what the task asks for', async () => {
  const { tasks, entry } = await enter();
  const placed: unknown[][] = [];
  answer(RoomEvents.PLACE_ITEM, (...args: unknown[]) => void placed.push(args));
  expect(entry(FLOWERS).taskPrice).toEqual({ type: MONEY, amount: 90 });
  await tasks.executeTask(entry(FLOWERS));
  // The ids of the three kinds of flowers.
  expect([10281, 10282, 10283]).toContain(placed[0][0]);
  expect(placed[0][1]).toMatchObject({ fitting: true, panel: 'miniShop' });
});

test('a task stays completed when its furniture is put away', async () => {
  const roses = { uid: 'roses', roomUid: 'yard', configId: 10281, applied: true };
  const { entry, room } = await enter({ tasks: finished([1, 2]), items: { roses } });
  expect(entry(FLOWERS).isCompleted).toBe(true);
  Object.assign(room!.items!['roses']!, { applied: false, inStorage: true });
  expect(entry(FLOWERS).isCompleted).toBe(true);
});

test('a completed task is celebrated once; open ones stand first in their group', async () => {
  const { tasks } = await enter({ tasks: finished([1]), currentTasksGroupId: 1 });
  const first = tasks.syncCurrentRoomTasks();
  expect(first.tasks.filter(({ animateComplete }) => animateComplete)).toHaveLength(1);
  expect(first.completedCountChanged).toBe(true);
  expect(tasks.syncCurrentRoomTasks()).toMatchObject({ completedCountChanged: false });
  // Tasks 4 and 5 are one group.
  const groupOfTwo = (await enter({ tasks: finished([1, 2, 3, 4]) })).tasks.syncCurrentRoomTasks().tasks;
  expect(groupOfTwo.map(({ id }) => id)).toEqual([1, 2, 3, 5, 4, 6]);
});

test('the closing task comes after the prize, then the next room opens and is the current one', async () => {
  const all = { tasks: finished([1, 2, 3, 4, 5, 6]), tasksComplete: true };
  expect((await enter(all)).entry(7)).toBeUndefined();
  const { tasks, entry, room } = await enter({ ...all, tasksAwardReceived: true });
  const closing = entry(7);
  expect(closing).toMatchObject({ isActionTask: true, taskPrice: null, isAffordable: true });
  await tasks.executeTask(closing);
  await stage.play(0.1);
  expect([room?.openNewRoomTaskCompleted, globals[GameFlags.TASK_IN_EXECUTION]]).toEqual([true, false]);
  expect(tasks.getNextRoomStatus()).toEqual({ hasRoomToOpen: true, nextRoomId: 1 });
  expect(await tasks.openNewRoom()).toBe(true);
  expect(userStorage.getCurrentRoom()).toMatchObject({ configId: 1, opened: true });
});

test('the next room doesn’t open before the tasks of this one are done', async () => {
  const { tasks } = await enter();
  const done = vi.fn();
  expect(await tasks.openNewRoom({ onEnd: done })).toBe(false);
  expect(done).toHaveBeenCalledOnce();
  expect(userStorage.getCurrentRoom().configId).toBe(0);
});
