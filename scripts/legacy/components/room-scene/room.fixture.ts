import { EventEmitter } from '@quorvane/corebits';
import { type Component, globalEvents, globals, make, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { vi } from 'vitest';
import { rooms } from '#scripts/configs/meta/rooms';
import type { RoomState, SavedData } from '../saved-data/SavedData';
import { openRecord } from '../saved-data/testRecord';
import { userStorage } from '../saved-data/userStorage';
import type { RoomKey } from './currentRoom';

type Run = (options: never) => unknown;

/** A story that adds every call to `log` and whose scenes end at once. Tests can set methods of their own. */
function storyOf(log: string[]): object {
  const ownMethods: Record<string, (...args: unknown[]) => unknown> = {};
  const answer =
    (name: string) =>
    (...args: unknown[]) => {
      const values = args.filter((arg) => typeof arg !== 'function' && typeof arg !== 'object');
      log.push(['story', name, ...values].join(' '));
      const callbacks = args.flatMap((arg) => (arg && typeof arg === 'object' ? Object.values(arg) : arg));
      for (const callback of callbacks) if (typeof callback === 'function') callback();
    };
  return new Proxy(ownMethods, { get: (methods, name: string) => methods[name] ?? answer(name) });
}

/** A room with a player in it, and a game around it that only writes down what it is asked for. */
export async function openRoom(
  key: RoomKey = 'officeFrontYard',
  state: Partial<RoomState> = {},
  player: SavedData = {},
) {
  for (const name of Object.keys(globals)) delete globals[name];
  const stage = createStage();
  const log: string[] = [];
  const room = { uid: 'room', configId: rooms[key], opened: true, ...state };
  const record = await openRecord(
    {
      id: 'anna',
      rooms: { room },
      // The player's level.
      resources: { 4: 1 },
      ...player,
      params: { currentRoomConfigId: rooms[key], tutorialStep: 0, ...player.params },
    },
    userStorage,
  );
  globals.currentRoom = userStorage.getCurrentRoom();
  /** What an action does, by its key. */
  const actions: Record<string, Run> = {};
  const note = (name: string, result?: unknown) => async () => {
    log.push(name);
    return result;
  };
  Object.assign(record.services, {
    userStorage,
    tutorialMetaHelper: storyOf(log),
    ActionManager: {
      async run(action: string, options: never) {
        log.push(action);
        await actions[action]?.(options);
      },
    },
    EventGameManager: Object.assign(new EventEmitter(), { check: note('events'), getActiveEvents: () => [] }),
    TaskGameManager: Object.assign(new EventEmitter(), {
      check: note('task games'),
      // The room's checks only use it for the reward for signing in.
      tryExecuteTask: note('sign in'),
    }),
    PaymentHelper: { purchasesSyncInProcess: false, consumeSyncedPurchases: note('purchases') },
    RewardManager: { get: () => [{ type: 1, amount: 5 }] },
    RoomOffersModule: { needShowRoomPackWindow: false },
    SupportModule: { isAvailable: () => false, setController: vi.fn() },
    ViralModule: { isAvailable: () => false, setController: vi.fn() },
    RoomScreenshotModule: { setController: vi.fn() },
    GroupSubscribeModule: { setController: vi.fn() },
    WindowsHelper: { isWindowLockedToShow: () => false },
  });
  return {
    ...record,
    stage,
    log,
    actions,
    room: globals.currentRoom as RoomState & { tasks: NonNullable<RoomState['tasks']> },
    play: (seconds = 0.1) => stage.play(seconds),
    /** Adds a component to the scene, on a node of its own. */
    add<T extends Component>(type: new () => T, fields: Partial<T> = {}): T {
      const part = make(type, fields as never);
      stage.canvas.addChild(node({ components: [part] }));
      return part;
    },
    listen(event: string, handler: (...args: never[]) => unknown = () => {}) {
      const listener = vi.fn(handler);
      globalEvents.on(event, listener, record);
      return listener;
    },
    close(): void {
      globalEvents.offOwner(record);
      stage.destroy();
      for (const name of Object.keys(globals)) delete globals[name];
      // All tests share the record, even those in other files.
      for (const part of Object.keys(userStorage.data)) delete userStorage.data[part];
      vi.restoreAllMocks();
    },
  };
}

export type TestRoom = Awaited<ReturnType<typeof openRoom>>;

/** Saved entries of tasks that are completed and paid. */
export const done = (...ids: number[]) =>
  Object.fromEntries(ids.map((id) => [id, { completed: true, rewarded: true }]));
