import { afterEach, expect, test, vi } from 'vitest';
import { Answer } from '../events/events.fixture';
import { TaskGame, type TaskGameOptions, type TaskId } from './TaskGame';
import { TaskGameManager } from './TaskGameManager';
import { TaskGamePrefixStorageAdapter, TaskGameStorageAdapter, type TaskRecord } from './taskGameStorage';

afterEach(() => vi.restoreAllMocks());

function setUp(...scenes: readonly (Partial<TaskGameOptions> & { taskId: TaskId })[]) {
  const stored: Record<string, TaskRecord> = {};
  const userStorage = {
    getTaskGameData: (id: string) => (stored[id] ?? {}) as never,
    setTaskGameData: (id: string, record: object) => void Object.assign(stored, { [id]: record }),
  };
  const played: TaskId[] = [];
  const tasks = scenes.map(
    (scene) =>
      new TaskGame({
        enabled: true,
        executionCondition: new Answer(),
        onExecuted: (_actions, { taskId }) => void played.push(taskId),
        storageAdapter: new TaskGameStorageAdapter({ userStorage }),
        actionManager: { run: async () => {} },
        ...scene,
      }),
  );
  return { manager: new TaskGameManager({ tasks }), played, stored, userStorage };
}

test('a scene is played once its condition holds, and again only if its reset condition does', async () => {
  const { manager, played } = setUp(
    { taskId: 'intro' },
    { taskId: 7, resetCondition: { check: () => true } },
    { taskId: 'off', enabled: false },
    { taskId: 'later', executionCondition: new Answer(() => false) },
  );
  await manager.check();
  await manager.check();
  expect(played).toEqual(['intro', 7, 7]);
  expect(['intro', 'later', 'unknown'].map((id) => manager.isTaskExecuted(id))).toEqual([true, false, false]);
});

test('a scene that is put off or fails is played at a later check, and may delay the others', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const answers = [{ preventTaskExecute: true, stopPropagation: true }, undefined];
  const broken = vi.fn().mockRejectedValueOnce(new Error('dismissed')).mockResolvedValue(undefined);
  const { manager, played, stored } = setUp(
    { taskId: 'move', onBeforeExecute: async () => answers.shift() },
    { taskId: 'rate', onBeforeExecute: broken },
  );
  await manager.check();
  expect([played, stored]).toEqual([[], {}]);
  await manager.check();
  expect(played).toEqual(['move']);
  await manager.check();
  expect(played).toEqual(['move', 'rate']);
});

test('a check that the window of a scene asks for does not play the scene again', async () => {
  const opened = vi.fn();
  const { manager } = setUp({
    taskId: 'window',
    onBeforeExecute: async () => {
      opened();
      await manager.check();
    },
  });
  await manager.check();
  expect(opened).toHaveBeenCalledOnce();
});

test('a scene with a record of its own for each room is played once in each room', async () => {
  let room = 'room_1';
  const { userStorage, stored } = setUp();
  const storageAdapter = new TaskGamePrefixStorageAdapter({
    userStorage,
    prefixStrategy: { getPrefix: () => room },
  });
  const { manager, played } = setUp({ taskId: 'rate', storageAdapter });
  await manager.check();
  await manager.check();
  room = 'room_2';
  await manager.check();
  expect([played.length, Object.keys(stored)]).toEqual([2, ['rate_room_1', 'rate_room_2']]);
});
