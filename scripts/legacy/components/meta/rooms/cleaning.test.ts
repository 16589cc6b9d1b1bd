import { globalEvents, globals, make, type Node, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { GameEvents } from '#scripts/common/GameEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import { rooms } from '#scripts/configs/meta/rooms';
import type { RoomState } from '../../saved-data/SavedData';
import { openRecord } from '../../saved-data/testRecord';
import { userStorage } from '../../saved-data/userStorage';
import { ActionTasks } from '../RoomEvents';
import { cleanerRoomMetaComponent } from './cleanerRoomMetaComponent';
import { taskItemInfo } from './TaskScenery';

let stage: TestStage;
const blocks: boolean[] = [];
const noteBlock = (isBlocked: boolean): void => void blocks.push(isBlocked);

beforeEach(async () => {
  stage = createStage();
  await openRecord({ id: 'anna', params: { tutorialStep: 0 } }, userStorage);
  blocks.length = 0;
  globalEvents.on(GameEvents.BLOCK_USER_INPUT, noteBlock);
});
afterEach(() => {
  globalEvents.off(GameEvents.BLOCK_USER_INPUT, noteBlock);
  stage.destroy();
  delete globals.currentRoom;
});

const parts = (count: number): Node[] => Array.from({ length: count }, () => node({}));
const seen = (nodes: readonly Node[]) => nodes.map(({ active, opacity }) => active && opacity > 0);

function enter(state: Partial<RoomState> = {}, more: Partial<cleanerRoomMetaComponent> = {}) {
  const room: RoomState = { uid: 'room', configId: 0, ...state };
  globals.currentRoom = room;
  const [dirt, junk, [oldDoor, newDoor]] = [parts(3), parts(4), parts(2)];
  const oldFurniture = node({ children: junk });
  const cleaner = make(cleanerRoomMetaComponent, {
    firstCleanSteps: dirt,
    oldFurniture,
    oldFurnitureItems: junk,
    taskFurnitureItems: [
      new taskItemInfo({ taskItemNodes: [oldDoor], requiredTaskId: 1 }),
      new taskItemInfo({ taskItemNodes: [newDoor], requiredTaskId: 1, reversed: true }),
    ],
    ...more,
  });
  stage.canvas.addChild(node({ components: [cleaner], children: [...dirt, oldFurniture, oldDoor, newDoor] }));
  stage.advance(0.1);
  return { room, cleaner, dirt, junk, doors: [oldDoor, newDoor] };
}

test('the first cleaning removes the furniture, then the dirt, and then ends its task', async () => {
  const { room, dirt, junk } = enter();
  expect([seen(dirt), seen(junk)]).toEqual([
    [true, true, true],
    [true, true, true, true],
  ]);
  const done = vi.fn();
  globalEvents.emit(ActionTasks.FIRST_CLEANING, { taskId: 2, onEnd: done });
  await stage.play(0.9);
  expect(seen(junk)).toEqual([false, true, true, true]);
  await stage.play(3.4);
  expect(done).not.toHaveBeenCalled();
  await stage.play(1);
  expect(done).toHaveBeenCalledOnce();
  expect(seen([...dirt, ...junk])).not.toContain(true);
  expect(room).toMatchObject({ firstCleanComplete: true, oldFurnitureRemoved: true });
  expect(blocks).toEqual([true, false]);

  // A clean room has nothing left to wait for.
  globalEvents.emit(ActionTasks.FIRST_CLEANING, { onEnd: done });
  expect(done).toHaveBeenCalledTimes(2);
  expect(blocks.at(-1)).toBe(false);
});

test('the dust fades together with the last layer of dirt', async () => {
  const firstDirty = stage.canvas.addChild(node({}));
  const { dirt } = enter({ oldFurnitureRemoved: true }, { firstDirty });
  globalEvents.emit(ActionTasks.FIRST_CLEANING, { taskId: 2 });
  const last = dirt.at(-1)!;
  while (last.opacity === 255) await stage.play(0.05);
  while (last.opacity > 0) {
    expect(firstDirty.opacity).toBe(last.opacity);
    await stage.play(0.2);
  }
});

test.each<[string, Partial<RoomState>, boolean, boolean]>([
  ['left during its cleaning has everything back', { oldFurnitureItemsRemoved: [true, true] }, true, true],
  [
    'without its old furniture is still dirty',
    { oldFurnitureRemoved: true, oldFurnitureItemsRemoved: [true, true, true, true] },
    false,
    true,
  ],
  ['cleaned before stays clean', { firstCleanComplete: true, oldFurnitureRemoved: true }, false, false],
  ['with all tasks done is clean', { tasksComplete: true }, false, false],
])('a room %s', (_, state, hasJunk, isDirty) => {
  const { junk, dirt } = enter(state);
  expect(junk.some(({ activeInHierarchy }) => activeInHierarchy)).toBe(hasJunk);
  expect(seen(dirt)).toContain(isDirty);
});

test('parts of the room change with their task, and requests that wait meanwhile are answered', async () => {
  const { room, doors } = enter();
  expect(seen(doors)).toEqual([true, false]);
  const answers: string[] = [];
  globalEvents.emit(ActionTasks.CHECK_COMPLETION, { taskId: 1, onEnd: () => answers.push('door') });
  globalEvents.emit(ActionTasks.CHECK_COMPLETION, { taskId: 9, onEnd: () => answers.push('other') });
  // The room manager checks the tasks in between.
  globalEvents.emit(ActionTasks.CHECK_COMPLETION);
  await stage.play(0.5);
  expect(answers).toEqual([]);
  await stage.play(0.7);
  expect(answers).toEqual(['door', 'other']);
  room.tasks = { 1: { completed: true } };
  globalEvents.emit(ActionTasks.CHECK_COMPLETION);
  expect(seen(doors)).toEqual([false, true]);
});

/** Returns the sounds that are played until the test ends. */
function listen(): string[] {
  const heard: string[] = [];
  const note = (name: string): void => void heard.push(name);
  globalEvents.on(InterfaceEvents.PLAY_SOUND, note);
  onTestFinished(() => void globalEvents.off(InterfaceEvents.PLAY_SOUND, note));
  return heard;
}

test.each([
  ['officeFrontYard', ['cleaningGarden']],
  ['treehouse', []],
] as const)('the cleaning of %s makes its own sound or none', (room, sounds) => {
  enter({ configId: rooms[room] });
  const heard = listen();
  globalEvents.emit(ActionTasks.FIRST_CLEANING, { taskId: 2 });
  expect(heard).toEqual(sounds);
});

test.each<[string, Partial<taskItemInfo>, string, string[]]>([
  ['cleaning that removes a part', { requiredTaskId: 1 }, 'cleaning', ['broomClean']],
  ['work that adds a part', { requiredTaskId: 1, reversed: true }, 'interaction', ['placeFurniture']],
  ['a ribbon that is cut', { requiredTaskId: 1 }, 'interaction', []],
  ['a bath', {}, 'interaction', []],
])('a task makes one fitting sound, or none: %s', async (_what, part, icon, sounds) => {
  const taskItemNodes = parts(1);
  const { cleaner } = enter({}, { taskFurnitureItems: [new taskItemInfo({ taskItemNodes, ...part })] });
  cleaner.roomConfig = { tasks: { 1: { icon: `${icon}_icon` } } } as unknown as RoomRecord;
  const heard = listen();
  globalEvents.emit(ActionTasks.CHECK_COMPLETION, { taskId: 1 });
  await stage.play(1.2);
  // The room manager checks the tasks afterwards.
  globalEvents.emit(ActionTasks.CHECK_COMPLETION);
  expect(heard).toEqual(sounds);
});
