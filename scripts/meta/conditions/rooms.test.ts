import { director, globals, make, node } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import { itemsManagerMetaComponent } from '#scripts/legacy/components/meta/items/itemsManagerMetaComponent';
import { done, openRoom, type TestRoom } from '#scripts/legacy/components/room-scene/room.fixture';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import {
  CurrentRoomCompletedTasksCountCondition,
  CurrentRoomCondition,
  CurrentRoomIsEventRoomCondition,
  LastPlacedMetaItemCondition,
} from './currentRoom';
import {
  AllRoomsCompletedCondition,
  JournalPreloadCondition,
  LastOpenRoomRankCondition,
  LastRoomCondition,
  MetaTutorialStepCondition,
} from './roomsOfStory';
import {
  RoomPercentCondition,
  RoomTaskCompletedCondition,
  RoomTasksCompletedCondition,
  RoomTasksFullRewardReceivedCondition,
} from './roomTasks';

let game: TestRoom;
beforeEach(async () => {
  game = await openRoom('officeStudio', { tasks: { ...done(1, 2, 3), 4: {}, 5: {}, 6: {}, 7: {} } });
});
afterEach(() => game.close());

const studio = rooms.officeStudio;

test.each<[string, object, boolean]>([
  ['42.86 percent count as 43', { percentgte: 43 }, true],
  ['43 is not more than 43', { percentgt: 43 }, false],
  ['a new room has no share', { isCurrentRoom: false, roomId: rooms.catCafe, percentgte: 0 }, false],
  ['without bounds any room will do', { isCurrentRoom: false, roomId: rooms.catCafe }, true],
])('the share of tasks done is compared with bounds: %s', (_name, options, expected) => {
  expect(new RoomPercentCondition({ userStorage, isCurrentRoom: true, ...options }).check()).toBe(expected);
});

test('tasks and rewards that are not stored count as not done', () => {
  const task = (taskId: number, roomConfigId: number = studio) =>
    new RoomTaskCompletedCondition({ userStorage, roomConfigId, taskId }).check();
  expect([task(1), task(4), task(9), task(1, rooms.catCafe)]).toEqual([true, false, false, false]);
  game.room.tasksAwardReceived = true;
  const isPaid = (options: object) =>
    new RoomTasksFullRewardReceivedCondition({ userStorage, ...options }).check();
  expect([isPaid({ isCurrentRoom: true }), isPaid({ roomConfigId: rooms.catCafe })]).toEqual([true, false]);
  expect(new RoomTasksCompletedCondition({ userStorage, roomConfigId: studio }).check()).toBe(false);
});

test('while the scene is reported to change, the player is in no room', () => {
  let isChanging = false;
  const sceneFaderContext = { sceneIsChanging: () => isChanging };
  const condition = new CurrentRoomCondition({ sceneFaderContext, userStorage, roomConfigId: studio });
  expect(condition.check()).toBe(true);
  isChanging = true;
  expect(condition.check()).toBe(false);
});

test('rooms of events are recognised, and unknown rooms are none', () => {
  const condition = new CurrentRoomIsEventRoomCondition({ userStorage });
  const answers = [studio, rooms.gardenParty, 9999].map((id) => {
    userStorage.setParam('currentRoomConfigId', id);
    return condition.check();
  });
  expect(answers).toEqual([false, true, false]);
});

test('the journal is loaded from story step 0 on, or with the money for the first room', () => {
  userStorage.setTutorial(-10);
  const step = (bounds: object) => new MetaTutorialStepCondition({ userStorage, ...bounds }).check();
  expect([step({ gte: 0 }), step({ lt: 0 })]).toEqual([false, true]);
  const journal = new JournalPreloadCondition({ userStorage });
  expect(journal.check()).toBe(false);
  userStorage.setTutorial(0);
  expect(journal.check()).toBe(true);
  userStorage.setTutorial(-10);
  userStorage.setResource(
    resourcesEnum.money,
    userStorage.getMoneyToCompleteRoomRemainingTasks(rooms.officeFrontYard),
  );
  expect(journal.check()).toBe(true);
});

test('conditions check the newest room that the player has opened, and whether another can follow', () => {
  Object.assign(game.services, { EventGameManager: { isBlockingEventActive: () => false } });
  const rank = config.meta.roomsConfig[studio]!.rank!;
  const reached = (bounds: object) => new LastOpenRoomRankCondition({ roomMetaHelper, ...bounds }).check();
  const roomMetaHelper = { getLastOpenRoom: () => metaHelper.getRoomInfo(config.meta.roomsConfig[studio]!) };
  // Bounds of 0 have no effect.
  expect([reached({ gte: rank }), reached({ gt: rank }), reached({ lt: 0, gte: 0 })]).toEqual([
    true,
    false,
    true,
  ]);

  const isLast = (next: object | null) => {
    const last = { nextRoomId: 5 };
    const helper = { getLastOpenRoom: () => last, getActualRoomsInfo: () => [{ roomId: 5, ...next }] };
    return new LastRoomCondition({ metaHelper: helper as never }).check();
  };
  expect([isLast({ isAvailable: true }), isLast({ isAvailable: false })]).toEqual([false, true]);
});

test('all rooms are complete when all available rooms of the story are', () => {
  const room = { rank: 1, configId: studio };
  const roomsConfig = {
    1: room,
    2: { rank: 2, configId: 2 },
    3: { configId: 3, eventRoom: true, rank: 3 },
  } as never;
  const helper = {
    getRoomInfo: ({ configId }: { configId: number }) => ({ isAvailable: configId !== 2 }) as never,
  };
  const condition = new AllRoomsCompletedCondition({
    config: { meta: { roomsConfig } },
    metaHelper: helper,
    userStorage,
  });
  Object.assign(game.room, { opened: true, tasksComplete: true });
  expect(condition.check()).toBe(false);
  game.room.tasksAwardReceived = true;
  expect(condition.check()).toBe(true);
});

test('conditions check the item that was placed last and how many tasks are done', () => {
  const applied = (isApplied: boolean) =>
    new LastPlacedMetaItemCondition({ group: 8, applied: isApplied }).check();
  expect(applied(false)).toBe(false);
  const manager = make(itemsManagerMetaComponent, {});
  // The manager only has to be there; it must not start the room.
  manager.enabled = false;
  director.scene!.canvas.addChild(node({ active: false, components: [manager] }));
  Object.assign(manager, { lastPlacedItem: { config: { group: '8' }, isApplied: () => false } });
  expect([applied(false), applied(true)]).toEqual([true, false]);

  const count = new CurrentRoomCompletedTasksCountCondition(2);
  expect(count.check()).toBe(false);
  globals.currentRoom!.completedTasksInTasksWindow = [1, 2];
  expect(count.check()).toBe(true);
});
