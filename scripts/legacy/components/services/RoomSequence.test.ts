import { DI } from '@quorvane/corebits';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { rooms } from '#scripts/configs/meta/rooms';
import type { RoomState } from '../saved-data/SavedData';
import { openRecord } from '../saved-data/testRecord';
import { userStorage } from '../saved-data/userStorage';
import { MetaHelper } from './metaHelper';

const { roomsConfig } = config.meta;
const realRooms = { ...roomsConfig };
const TROPHIES = rooms.officeTrophy;
const tasks = { 1: {}, 2: {}, 3: {}, 4: {} };

let helper: MetaHelper;
let isEventBlocking: boolean;

/** Four rooms in two chapters, each opened by the one before. */
beforeEach(() => {
  for (const id of Object.keys(roomsConfig)) delete roomsConfig[id];
  const rooms = [0, 1, 2, 3].map((configId) => ({
    configId,
    rank: configId + 1,
    chapter: configId < 2 ? 1 : 2,
    house: 1,
    nextRoomId: configId + 1,
    available: true,
    needCompleteTasksInRoomsToOpen: configId === 0 ? [] : [configId - 1],
    tasks,
  }));
  Object.assign(roomsConfig, rooms);
  isEventBlocking = false;
  helper = new MetaHelper();
  helper.setDI(new DI({ EventGameManager: DI.value({ isBlockingEventActive: () => isEventBlocking }) }));
});
afterEach(() => {
  vi.useRealTimers();
  for (const id of Object.keys(roomsConfig)) delete roomsConfig[id];
  Object.assign(roomsConfig, realRooms);
});

const done = { opened: true, tasksComplete: true, openNewRoomTaskCompleted: true };

function play(states: Record<number, Partial<RoomState>>, currentRoomConfigId = 0) {
  const rooms = Object.entries(states).map(([id, state]) => [
    id,
    { uid: id, configId: Number(id), ...state },
  ]);
  return openRecord(
    { id: 'anna', rooms: Object.fromEntries(rooms), params: { currentRoomConfigId } },
    userStorage,
  );
}

const info = (id: number) => helper.getRoomInfo(roomsConfig[id]);

test('the first room is never locked, the next one opens after it', async () => {
  await play({});
  expect(info(0)).toMatchObject({
    isLocked: false,
    isReadyToOpen: true,
    roomInStorage: false,
    tasksProgress: 0,
  });
  expect(info(1)).toMatchObject({ isLocked: true, isReadyToOpen: false });
  await play({ 0: done });
  expect([info(0).tasksProgress, info(1).isReadyToOpen]).toEqual([100, true]);
});

test('progress is given in percent, and reading it does not mark a prize as received', async () => {
  const completed = { completed: true };
  await play({ 0: { opened: true, tasks: { 1: completed, 2: completed, 3: completed, 4: {} } } });
  expect(info(0).tasksProgress).toBe(75);
  expect(userStorage.getRoomByConfigId(0)).not.toHaveProperty('tasksHalfAwardReceived');
});

test('a room is unavailable before its date, and during some events unless it is open already', async () => {
  vi.useFakeTimers({ now: new Date('2025-03-03'), toFake: ['Date'] });
  await play({ 0: done, 1: { opened: true } });
  isEventBlocking = true;
  expect([info(1).isAvailable, info(2).isAvailable]).toEqual([true, false]);
  isEventBlocking = false;
  roomsConfig[2].availableAfter = '2025-03-04';
  expect(info(2).isAvailable).toBe(false);
  vi.setSystemTime(new Date('2025-03-05'));
  expect(info(2).isAvailable).toBe(true);
});

test('a finished room offers the next one once; if that is unavailable, all rooms count as completed', async () => {
  await play({ 0: { opened: true, tasksComplete: true } });
  expect(helper.getAvailableRoomToOpen()).toMatchObject({
    lastRoom: { roomId: 0 },
    nextOpenRoom: { roomId: 1 },
  });
  await play({ 0: done });
  expect(helper.getAvailableRoomToOpen()).toEqual({});
  expect(helper.isAllRoomsCompleted()).toBe(false);
  roomsConfig[1].available = false;
  expect(helper.isAllRoomsCompleted()).toBe(true);
});

test.each([
  ['the last open room', {}, {}, 2],
  ['the complete room while the next one can be opened', { 2: done }, {}, 2],
  ['the trophy room while the next one isn’t available', { 2: done }, { available: false }, TROPHIES],
  ['the trophy room after the last room of all', { 2: done, 3: done }, {}, TROPHIES],
  ['the last room once the trophy room is done', { 2: done, 3: done, [TROPHIES]: done }, {}, 3],
])('orders pay for %s', async (_, states, nextRoom, expected) => {
  Object.assign(roomsConfig[3], { nextRoomId: undefined, ...nextRoom });
  Object.assign(roomsConfig, { [TROPHIES]: { configId: TROPHIES, tasks } });
  await play({ 0: done, 1: done, 2: { opened: true }, [TROPHIES]: {}, ...states });
  expect(helper.getRoomOfOrders()?.roomId).toBe(expected);
});

// `selected` and `locks` have an entry for each chapter: the index of its selected room, and whether it is
// locked. Chapters before the active one select their last room, and later ones their first.
test.each([
  {
    name: 'at the start',
    states: {} as Record<number, object>,
    current: 0,
    active: 1,
    selected: [0, 0],
    locks: [false, true],
  },
  {
    name: 'with a room to open',
    states: { 0: done, 1: done },
    current: 1,
    active: 2,
    selected: [1, 0],
    locks: [false, false],
  },
  {
    // The last room of the story is never selected, so its chapter selects the one before.
    name: 'in the last room of all',
    states: { 0: done, 1: done, 2: done, 3: { opened: true } },
    current: 3,
    active: 2,
    selected: [1, 0],
    locks: [false, false],
  },
])(
  '$name, chapter $active is active, the selected rooms are $selected and the locks $locks',
  async ({ states, current, active, selected, locks }) => {
    await play(states, current);
    const { chapters, activeChapter } = helper.getRoomChaptersInfo();
    expect(activeChapter).toBe(active);
    expect(Object.values(chapters).map(({ rooms }) => rooms.map(({ roomId }) => roomId))).toEqual([
      [0, 1],
      [2, 3],
    ]);
    expect(Object.values(chapters).map(({ roomIndex }) => roomIndex)).toEqual(selected);
    expect(Object.values(chapters).map(({ lock }) => lock)).toEqual(locks);
  },
);

test('in the room of an event, the journal selects the newest open room', async () => {
  const eventRoom = 15;
  // Without a rank, the room has no place in the story.
  Object.assign(roomsConfig, { [eventRoom]: { configId: eventRoom, tasks } });
  await play({ 0: { opened: true }, [eventRoom]: { opened: true } }, eventRoom);
  const { chapters, activeChapter } = helper.getRoomChaptersInfo();
  expect([activeChapter, chapters[1]?.roomIndex]).toEqual([1, 0]);
});
