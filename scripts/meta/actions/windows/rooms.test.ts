import { globals, make } from '@quorvane/stage';
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { dailyTasks } from '#scripts/configs/event-games/events/dailyTasks';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RoomItemDefinition } from '#scripts/configs/meta/roomRecord';
import { rooms } from '#scripts/configs/meta/rooms';
import { RoomPreviewComponent } from '../../components/interface/RoomPreviewComponent';
import { DailyTasksWindowLayoutComponent } from '../../windows/daily-tasks/DailyTasksWindowLayoutComponent';
import { JournalRoomCardComponent } from '../../windows/journal/JournalRoomCardComponent';
import { JournalRoomChaptersComponent } from '../../windows/journal/JournalRoomChaptersComponent';
import { PlaceBehindLayoutComponent } from '../../windows/rooms/PlaceBehindLayoutComponent';
import { UnlockRoomItemWindowLayoutComponent } from '../../windows/rooms/UnlockRoomItemWindowLayoutComponent';
import { fakeEvent } from '../actions.fixture';
import type { DailyTaskType } from '../tasks/DailyTask';
import { ShowDailyTasksWindowAction } from './ShowDailyTasksWindowAction';
import { ShowJournalWindowAction } from './ShowJournalWindowAction';
import { UnlockRoomItemWindowAction } from './UnlockRoomItemWindowAction';
import { openWindows, WINDOW } from './windows.fixture';

const { crystal, advertising, energy } = resourcesEnum;
const { EVENT_UNLOCK_WITH_ADS, EVENT_UNLOCK_WITH_CRYSTALS } = UnlockRoomItemWindowLayoutComponent;
let game: ReturnType<typeof openWindows>;
afterEach(() => {
  game.close();
  vi.restoreAllMocks();
});

test('after quick taps on two rooms, the journal opens the first one and closes', async () => {
  const setContent = vi.spyOn(JournalRoomChaptersComponent.prototype, 'setContent').mockReturnValue();
  game = openWindows({ layouts: { content: () => make(JournalRoomChaptersComponent) } });
  const chapters = {
    1: { rooms: [], roomIndex: 2, lock: false },
    2: { rooms: [], roomIndex: 0, lock: true },
  };
  const journal = new ShowJournalWindowAction({
    ...game.options,
    caller: game.callerOf(ShowJournalWindowAction.CALLER_OPEN_ROOM),
    roomMetaHelper: { getRoomChaptersInfo: () => ({ chapters, activeChapter: 1 }) },
    charactersConfig: {},
  });
  await game.show(journal);
  // There is a tab for each chapter.
  expect(setContent.mock.calls[0]![0].options).toEqual({
    tabs: { 1: { button: { label: '1' } }, 2: { button: { label: '2', options: { locked: true } } } },
    defaultActiveTab: '1',
  });
  const { events } = game.window;
  for (const room of [3, 4]) void events.emit(JournalRoomCardComponent.EVENT_ROOM_CLICK, room);
  await game.stage.play(1);
  expect([game.ran, game.optionsOf]).toEqual([['openRoom'], { openRoom: { eventRoomId: 3 } }]);
  expect(game.windowManager.getWindowCount()).toBe(0);
});

/** Offers a lamp for five crystals or an ad to a player with the given number of crystals. */
async function openLock(crystals: number) {
  game = openWindows();
  const unlocked: object[] = [];
  const purse = { crystals };
  const place = { room: 'here' };
  const userStorage = {
    getCurrentRoom: () => ({ uid: place.room }),
    addRoomUnlockedItem: (room: string, id: number, record: object) =>
      void unlocked.push({ room, id, ...record }),
    takeResource(_: number, price: number) {
      if (purse.crystals < price) return false;
      purse.crystals -= price;
      return true;
    },
  } as never;
  const lamp = { configId: 7, unlockCost: 5, unlockResource: crystal } as RoomItemDefinition;
  await game.show(
    new UnlockRoomItemWindowAction({
      ...game.options,
      config,
      userStorage,
      roomItemConfig: lamp,
      adService: { hasAd: () => true },
      caller: game.callerOf(UnlockRoomItemWindowAction.CALLER_NO_RESOURCE),
    }),
  );
  const tap = async (event: string, times = 2) => {
    const { events } = game.window;
    for (let i = 0; i < times; i++) void events.emit(event);
    await game.stage.play(1);
  };
  return { tap, unlocked, purse, place };
}
const isOpen = () => game.windowManager.getWindowCount() > 0;

test('two quick taps on the price pay once', async () => {
  const { tap, unlocked, purse } = await openLock(12);
  await tap(EVENT_UNLOCK_WITH_CRYSTALS);
  expect([unlocked, purse.crystals, isOpen()]).toEqual([
    [{ room: 'here', id: 7, unlockedByResourceId: crystal }],
    7,
    false,
  ]);
});

test('a player with too few crystals is told so, and can still watch an ad', async () => {
  const { tap, unlocked } = await openLock(4);
  await tap(EVENT_UNLOCK_WITH_CRYSTALS, 1);
  expect([game.ran, unlocked, isOpen()]).toEqual([['noResource'], [], true]);
  await tap(EVENT_UNLOCK_WITH_ADS);
  expect([game.ran, isOpen()]).toEqual([['noResource', 'showRewardedAd'], false]);
  expect(unlocked).toEqual([{ room: 'here', id: 7, unlockedByResourceId: advertising }]);
});

test('an ad that was not shown unlocks nothing', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { tap, unlocked } = await openLock(0);
  game.plays['showRewardedAd'] = () => Promise.reject(new Error('no film'));
  await tap(EVENT_UNLOCK_WITH_ADS);
  expect([unlocked, isOpen()]).toEqual([[], true]);
});

test('an ad unlocks furniture in the room it was watched for, though the player is in another one by then', async () => {
  const { tap, unlocked, place } = await openLock(0);
  game.plays['showRewardedAd'] = async () => {
    place.room = 'there';
  };
  await tap(EVENT_UNLOCK_WITH_ADS);
  expect(unlocked).toEqual([{ room: 'here', id: 7, unlockedByResourceId: advertising }]);
});

test('the reward for a daily task can be collected after a first attempt has failed', async () => {
  const setContent = vi.spyOn(DailyTasksWindowLayoutComponent.prototype, 'setContent').mockReturnValue();
  game = openWindows({ layouts: { content: () => make(DailyTasksWindowLayoutComponent) } });
  const { event, params } = fakeEvent({ mainWindow: WINDOW, defaultReward: { type: energy, amount: 10 } });
  const spent = { trackingName: 'spendCount', trackingData: [energy], startCount: { [energy]: 30 } };
  params['tasks'] = [{ ...spent, count: 50, reward: { type: crystal, amount: 1 }, isComplete: true }];
  const { EVENT_GET_REWARD_CLICK, EVENT_GET_REWARD_CLICK_FINISHED } = DailyTasksWindowLayoutComponent;
  await game.show(
    new ShowDailyTasksWindowAction({
      ...game.options,
      caller: game.callerOf([ShowDailyTasksWindowAction.CALLER_COMPLETE_TASK, 'pay']),
      eventGameManager: { getEventByName: (name) => (name === 'day' ? event : null) as never },
      eventGameName: 'day',
      userStorage: { getParam: () => ({ spendCount: { [energy]: 75 } }) as never },
      // The task's crystal counts as worthless here, so the event's `defaultReward` replaces it.
      rewardManager: { get: () => [] },
    }),
  );
  const row = { currentCount: 45, neededCount: 50, resource: 'energy', reward: { type: energy, amount: 10 } };
  expect(setContent.mock.calls[0]![0].tasks).toMatchObject([row]);
  const { events } = game.window;
  const finished = vi.fn();
  events.on(EVENT_GET_REWARD_CLICK_FINISHED, finished);
  game.plays['pay'] = () => Promise.reject(new Error('no connection'));
  await expect(events.emit(EVENT_GET_REWARD_CLICK, { taskIndex: 0 })).rejects.toThrow('no connection');
  delete game.plays['pay'];
  await events.emit(EVENT_GET_REWARD_CLICK, { taskIndex: 0 });
  expect([finished.mock.calls.length, setContent.mock.calls.length]).toEqual([2, 2]);
  expect(game.optionsOf['pay']).toMatchObject({ isFinalTask: false, taskIndex: 0 });
});

test.each([
  ['cups during a championship', true, 'cup'],
  ['money at other times', false, 'money'],
])('daily tasks show that they count energy, and %s', async (_, isActive, earned) => {
  const setContent = vi.spyOn(DailyTasksWindowLayoutComponent.prototype, 'setContent').mockReturnValue();
  game = openWindows({ layouts: { content: () => make(DailyTasksWindowLayoutComponent) } });
  const { event, params } = fakeEvent({ mainWindow: WINDOW });
  const types = Object.values(dailyTasks.record.tasksTypes as Record<string, DailyTaskType>).filter(
    ({ trackingData }) => trackingData,
  );
  params['tasks'] = types.map((type) => ({ ...type, startCount: {}, count: 1 }));
  const games: Record<string, object> = { day: event, championship: { isActive } };
  await game.show(
    new ShowDailyTasksWindowAction({
      ...game.options,
      eventGameManager: { getEventByName: (name) => games[name] as never },
      eventGameName: 'day',
      userStorage: { getParam: () => ({}) as never },
      rewardManager: { get: () => [] },
    }),
  );
  const shown = setContent.mock.calls[0]![0].tasks.map(({ resource }) => resource);
  expect(shown).toEqual(['energy', earned]);
});

// `officePartyNew` is the same place as `officeParty`, and shares its picture.
test.each([
  ['the player’s own furniture, if he is there', rooms.officePartyNew, []],
  ['a picture, if he is somewhere else', rooms.officeStudio, [rooms.officeParty]],
])('behind its windows an event shows its room: %s', (_, configId, pictures) => {
  game = openWindows();
  const { currentRoom } = globals;
  onTestFinished(() => {
    globals.currentRoom = currentRoom;
  });
  globals.currentRoom = { configId } as typeof currentRoom;
  const _roomPreview = make(RoomPreviewComponent);
  const setPreview = vi.spyOn(_roomPreview, 'setPreview').mockResolvedValue();
  game.add(make(PlaceBehindLayoutComponent, { _roomPreview })).initialize({ season: 'officePartyNew' });
  expect(setPreview.mock.calls.flat()).toEqual(pictures);
});
