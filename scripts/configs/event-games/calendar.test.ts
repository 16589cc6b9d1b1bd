import { Inject, type ObjectFactory } from '@quorvane/corebits';
import { type Action, WindowComponent, WindowFactory } from '@quorvane/playrig';
import { director, globals, Scene, SystemEvent, system } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import AppDI, { appRegistry } from '#scripts/AppDI';
import { GameFlags } from '#scripts/common/GameFlags';
import { service } from '#scripts/common/services';
import type { UserSessionStorage } from '#scripts/common/UserSessionStorage';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { ItemDefinition } from '#scripts/merge-game/configs/items/ItemDefinition';
import { MergeEntitiesConfig } from '#scripts/merge-game/configs/MergeEntitiesConfig';
import { STARTER_PACK_SHOWN } from '#scripts/meta/actions/offers/TryShowStarterOfferAction';
import { OpenEventRoom } from '#scripts/meta/actions/rooms/OpenEventRoom';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { BattlePassEventGame } from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import type { TaskGameManager } from '#scripts/meta/modules/tasks/TaskGameManager';
import { SceneManagerActionsConstants } from '#scripts/scene-manager/SceneManagerActionsConstants';
import { AuthConfig } from '#scripts/user/AuthConfig';
import { config } from '../config';
import { ACTIONS } from '../constants/ActionConstants';
import { eventFollowUps } from '../constants/eventFollowUps';
import { resourcesEnum } from '../general/resourcesEnum';
import { mergeItemsEnum } from '../merge/mergeItemsEnum';
import { mergeItemsLines } from '../merge/mergeItemsLines';
import { rooms } from '../meta/rooms';
import { WindowConfig } from '../windows/WindowConfig';

// Yearly events get their dates from the year in which the game is loaded.
vi.hoisted(() => vi.useFakeTimers({ toFake: ['Date', 'setInterval'], now: new Date('2026-12-28T12:00') }));

let events: EventGameManager;
let tasks: TaskGameManager;
/** What the player was shown, in order. */
let shown: string[] = [];

interface WindowOptions {
  callbacks?: readonly { event: unknown; callback?(): void }[];
  onPaid?(): void;
  /** Called when the player has taken what the window offers. */
  cb?(): void;
}

/** Acts as a player who looks at each window, takes what it offers and goes on. Skips all other actions. */
async function lookAt(window: string, { callbacks = [], onPaid, cb }: WindowOptions = {}): Promise<void> {
  if (!/window|dialog/i.test(window)) return;
  shown.push(window);
  const { EVENT_SHOW, EVENT_CLOSE, EVENT_HIDDEN, EVENT_DESTROY } = WindowComponent;
  const tell = (event: unknown) => {
    for (const entry of callbacks) if (entry.event === event) entry.callback?.();
  };
  tell(EVENT_SHOW);
  onPaid?.();
  cb?.();
  tell(EVENT_CLOSE);
  tell(EVENT_HIDDEN);
  tell(EVENT_DESTROY);
}

/** Sets the clock, and starts with a player of this level whose record has nothing but what is `stored`. */
async function playOn(date: string, level: number, stored: Partial<SavedData> = {}): Promise<void> {
  vi.setSystemTime(new Date(date));
  const params = { currentRoomConfigId: rooms.officeStudio, ...stored.params };
  const resources = { [resourcesEnum.experienceLevel]: level, ...stored.resources };
  const nothing = { events: {}, tasks: {}, rooms: {}, mergeGames: {} };
  await openRecord({ id: 'anna', ...nothing, ...stored, params, resources }, userStorage);
  Inject.setRegistry(appRegistry);
  for (const event of events.gameEvents) event.loadData();
  for (const task of tasks.gameTasks) task.loadData();
  shown = [];
}

const running = () => events.getActiveEvents().map(({ eventName }) => eventName);

beforeAll(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  createStage();
  director.runScene(new Scene('main'));
  await openRecord({ id: 'anna' }, userStorage);
  Inject.setRegistry(appRegistry);
  events = AppDI.create('EventGameManager');
  tasks = AppDI.create('TaskGameManager');
  vi.spyOn(service('ActionManager'), 'run').mockImplementation((id, options) =>
    lookAt(id, options as object),
  );
  // The championship is switched off, and the store has no purchases left to deliver.
  vi.spyOn(service('RemoteConfig'), 'getBoolean').mockResolvedValue({ value: false } as never);
  vi.spyOn(service('PaymentHelper'), 'purchasesSyncInProcess', 'get').mockReturnValue(false);
  await events.init();
});

beforeEach(() => director.runScene(new Scene('main')));
afterAll(() => vi.useRealTimers());

// Stored dates are in local time here, like the days of play, because events follow the player's clock.
const finished = { endedAt: '2025-11-01T10:00:00', ended: true };

const knowsDiceBoards = { events: { boardGame: finished } };
const knowsBalloons = { events: { preciseThrow: finished } };
const knowsBoth = { events: { boardGame: finished, preciseThrow: finished } };
const autumnBoard = ['autumnBoardGame', 'autumnBoardGameBattlePass'];

test.each<[date: string, level: number, begins: string[], stored?: Partial<SavedData>]>([
  // Each event begins at its own player level. The winter pass can begin until the 24th, the next one from
  // the 28th on.
  ['2026-12-29T12:00:00', 3, []],
  ['2026-12-29T12:00:00', 4, ['dailyTasks']],
  ['2026-12-29T12:00:00', 5, ['dailyTasks', 'midSeasonBattlePass']],
  ['2026-12-10T12:00:00', 5, ['dailyTasks', 'winterBattlePass']],
  ['2026-12-27T12:00:00', 5, ['dailyTasks']],
  // The pass over the turn of the month can begin until ten o'clock on the 5th, a day before it ends.
  ['2026-12-05T09:30:00', 5, ['dailyTasks', 'midSeasonBattlePass']],
  ['2026-12-05T10:00:00', 5, ['dailyTasks']],
  [
    '2026-08-04T12:00:00',
    7,
    ['dailyTasks', 'longOrder', 'midSeasonBattlePass', 'swimDay', 'preciseThrow', 'preciseThrowOffer'],
  ],
  // `officePartyNew` begins, although its room has no furniture of its own: it shows that of `officeParty`.
  ['2026-11-06T12:00:00', 7, ['dailyTasks', 'longOrder', 'officePartyNew', ...autumnBoard], knowsBoth],
  // The race, `cashDash`, is for players who know the dice boards. It can begin until Wednesday at nine.
  ['2026-12-14T12:00:00', 4, ['dailyTasks']],
  ['2026-12-14T12:00:00', 4, ['dailyTasks', 'cashDash', 'cashDashBattlePass'], knowsDiceBoards],
  ['2026-12-16T09:30:00', 4, ['dailyTasks'], knowsDiceBoards],
  // The first dice board may start on any day; later ones run from Friday to Monday morning.
  ['2026-10-06T12:00:00', 4, ['dailyTasks', ...autumnBoard], knowsBalloons],
  ['2026-10-08T12:00:00', 4, ['dailyTasks'], knowsDiceBoards],
  ['2026-10-09T12:00:00', 4, ['dailyTasks', ...autumnBoard], knowsDiceBoards],
  ['2026-10-12T09:30:00', 4, ['dailyTasks'], knowsDiceBoards],
])('on %s a player of level %i has the events %j', async (date, level, begins, stored) => {
  await playOn(date, level, stored);
  await events.check();
  expect(running()).toEqual(begins);
});

test('no event begins in a room that the player leaves because of another event', async () => {
  await playOn('2026-12-10T12:00:00', 5);
  const trip = vi.spyOn(OpenEventRoom, 'isUnderWay', 'get').mockReturnValue(true);
  await events.check();
  expect(running()).toEqual([]);
  trip.mockRestore();
  await events.check();
  expect(running()).toEqual(['dailyTasks', 'winterBattlePass']);
});

test('the pass of the winter fair ends together with the fair', async () => {
  await playOn('2025-12-27T12:00:00', 6, knowsBoth);
  await events.check();
  const [fair, pass] = ['newYear', 'newYearBattlePass'].map((name) => events.getEventByName(name)!);
  expect([fair!.isActive, pass!.isActive]).toEqual([true, true]);
  expect(pass!.timeLeftForEnd).toBe(fair!.timeLeftForEnd);
});

test('a dice board that ends while the player merges begins again together with its pass', async () => {
  const run = { active: true, startedAt: '2026-10-06T10:00:00', endDate: '2026-10-10T10:00:00' };
  const [board, pass] = autumnBoard;
  await playOn('2026-10-10T14:00:00', 4, { events: { preciseThrow: finished, [board]: run, [pass]: run } });
  director.runScene(new Scene('merge'));
  const actions = vi.mocked(service('ActionManager').run);
  const before = actions.getMockImplementation()!;
  actions.mockImplementation(async (id, options) => {
    if (id === ACTIONS.SHOW_AUTUMN_BOARD_GAME_END_WINDOW)
      events.getEventByName<BattlePassEventGame>(pass!)?.getPossibleRewards({ consume: true });
    if (id !== SceneManagerActionsConstants.SCENE_MANAGER_CHANGE_SCENE) return before(id, options);
    // The room checks for events before the scene change into it is over.
    director.runScene(new Scene('main'));
    await events.check();
  });
  await events.check();
  actions.mockImplementation(before);
  await events.check();
  const beginnings = autumnBoard.map((name) => events.getEventByName(name)?.startedAt.toISOString());
  expect(new Set(beginnings)).toEqual(new Set([new Date().toISOString()]));
});

test('at ten, the room checks for new daily tasks by itself', async () => {
  const run = { active: true, startedAt: '2026-12-27T12:00:00', endDate: '2026-12-28T10:00:00' };
  await playOn('2026-12-28T09:59:45', 4, { events: { dailyTasks: run } });
  const checks = vi.mocked(service('ActionManager').run).mockClear();
  vi.advanceTimersByTime(10_000);
  expect(checks).not.toHaveBeenCalledWith(ACTIONS.UPDATE_SCENE_MANAGER);
  vi.advanceTimersByTime(10_000);
  expect(checks).toHaveBeenCalledWith(ACTIONS.UPDATE_SCENE_MANAGER);
});

test('a player who comes back to the board on the next day gets new daily tasks there', async () => {
  const run = { active: true, startedAt: '2026-12-27T12:00:00', endDate: '2026-12-28T10:00:00' };
  await playOn('2026-12-28T12:00:00', 4, { events: { dailyTasks: run } });
  director.runScene(new Scene('merge'));
  const checks = vi.mocked(service('ActionManager').run).mockClear();
  system.events.emit(SystemEvent.SHOW);
  expect(checks).toHaveBeenCalledWith(ACTIONS.UPDATE_SCENE_MANAGER);
  await events.check();
  expect(events.getEventByName('dailyTasks')!.startedAt).toEqual(new Date());
});

test('darts are not sold for a game whose time is over', async () => {
  const run = { active: true, startedAt: '2026-08-04T12:00:00', endDate: '2026-08-07T12:00:00' };
  const offer = { ended: true, startedAt: run.startedAt, endedAt: '2026-08-04T16:00:00' };
  await playOn('2026-08-07T13:30:00', 10, { events: { preciseThrow: run, preciseThrowOffer: offer } });
  // A hook puts the end off, so the game still counts as running.
  const game = events.getEventByName('preciseThrow')!;
  const ending = vi.spyOn(game, 'onBeforeEnd').mockResolvedValue({ preventEventEnd: true });
  await events.check();
  ending.mockRestore();
  expect(running()).toContain('preciseThrow');
  expect(running()).not.toContain('preciseThrowOffer');
});

test('cards are not sold on the merge board once the season’s time is over', async () => {
  const season = { active: true, startedAt: '2026-04-01T12:00:00', endDate: '2026-05-11T10:00:00' };
  await playOn('2026-05-11T18:00:00', 10, {
    events: { ...knowsBoth.events, travel2025CollectionGame: season },
    tasks: { showTravel2025CollectionGameTutorial: { executed: true } },
  });
  await events.getEventByName('travel2025CollectionGame')!.onInitialized();
  director.runScene(new Scene('merge'));
  await events.check();
  expect(running()).toEqual(['dailyTasks', 'travel2025CollectionGame']);
});

test.each<[who: string, params: SavedData['params'], begins: boolean]>([
  ['has never paid', {}, true],
  ['has not paid for long', { isPaidUser: true, lastPaymentDate: Date.parse('2026-09-01') }, true],
  ['has paid lately', { isPaidUser: true, lastPaymentDate: Date.parse('2026-12-01') }, false],
])('bonus rubies are only for players without recent payments: one who %s', async (_, params, begins) => {
  await playOn('2026-12-27T12:00:00', 8, { params });
  await events.check();
  expect(running().includes('hardCurrency20Extra')).toBe(begins);
});

test('the second sale of rubies ends when its countdown is over, even if it began late', async () => {
  const hardCurrency20Extra = { ended: true, startedAt: '2026-12-19T12:00:00' };
  // The second sale may begin between five and eight days after the first.
  await playOn('2026-12-27T10:00:00', 8, { events: { hardCurrency20Extra } });
  await events.check();
  const sale = events.getEventByName('hardCurrency50Extra')!;
  expect([sale.isActive, sale.timeLeftForEnd]).toEqual([true, 2 * 3_600_000]);
  vi.setSystemTime(new Date('2026-12-27T12:00:01'));
  await events.check();
  expect(sale.isActive).toBe(false);
});

test('no event begins while a window is open or at the winter fair, and only daily tasks on the board', async () => {
  await playOn('2026-08-04T12:00:00', 7);
  globals[GameFlags.WINDOW_IS_OPEN] = true;
  await events.check();
  globals[GameFlags.WINDOW_IS_OPEN] = false;
  userStorage.setParam('currentRoomConfigId', rooms.christmasCourtyard);
  await events.check();
  expect([running(), shown]).toEqual([[], []]);
  userStorage.setParam('currentRoomConfigId', rooms.officeStudio);
  director.runScene(new Scene('merge'));
  await events.check();
  expect([running(), shown]).toEqual([['dailyTasks'], []]);
});

test('the dice board begins when the balloons end, even while their last window is closing', async () => {
  const balloons = { ...finished, active: true, endDate: '2026-12-25T10:00:00' };
  await playOn('2026-12-25T12:00:00', 4, { events: { boardGame: finished, preciseThrow: balloons } });
  const actions = vi.mocked(service('ActionManager').run);
  const before = actions.getMockImplementation()!;
  actions.mockImplementation(async (id, options) => {
    await before(id, options);
    if (id !== ACTIONS.SHOW_PRECISE_THROW_END_WINDOW) return;
    globals[GameFlags.WINDOW_IS_OPEN] = true;
    setTimeout(() => {
      globals[GameFlags.WINDOW_IS_OPEN] = false;
    }, 20);
  });
  await events.check();
  actions.mockImplementation(before);
  expect(running()).toEqual(['dailyTasks', 'winterBoardGame', 'winterBoardGameBattlePass']);
});

test('the items of a makeover are removed when it ends, but not while the player merges', async () => {
  const makeover1 = { active: true, startedAt: '2026-12-20T10:00:00' };
  await playOn('2026-12-24T12:00:00', 14, { events: { makeover1 } });
  director.runScene(new Scene('merge'));
  const { run } = service('ActionManager');
  vi.mocked(run).mockClear();
  await events.check();
  const tidying = [ACTIONS.UPDATE_EVENT_GAME_MERGE_ITEMS, { eventName: 'makeover1' }] as const;
  expect(running()).not.toContain('makeover1');
  expect(run).not.toHaveBeenCalledWith(...tidying);
  director.runScene(new Scene('main'));
  expect(run).toHaveBeenCalledWith(...tidying);
});

test('an event with levels shows its greeting, and ends for good when its last reward has been taken', async () => {
  await playOn('2026-08-04T12:00:00', 7, {
    // No dice board begins, as the balloons ended less than a day ago.
    events: {
      longOrder: finished,
      preciseThrow: { ...finished, endedAt: '2026-08-04T10:00:00' },
      dailyTasks: { active: true },
    },
  });
  await events.check();
  const [greeting, main] = ['executeDialog', 'showSwimDayMainWindow'];
  expect(shown.filter((window) => !/Pass/.test(window))).toEqual([greeting, main]);
  const lastLevel = 11;
  userStorage.setResource(resourcesEnum.swimDayLevel, lastLevel);
  const swimDay = events.getEventByName('swimDay')!;
  const levels = Array.from({ length: lastLevel }, (_, index) => index + 1);
  const takeRewardsUpTo = (level: number) =>
    swimDay.setParam(
      'levelUpRewardReceived',
      Object.fromEntries(levels.slice(0, level).map((each) => [each, true])),
    );
  takeRewardsUpTo(lastLevel - 1);
  // The last prize hasn't been taken yet, so the event goes on whatever the calendar says.
  for (const date of ['2026-08-04T13:00:00', '2026-08-08T12:00:00']) {
    vi.setSystemTime(new Date(date));
    await events.check();
    expect(swimDay.isActive).toBe(true);
  }
  takeRewardsUpTo(lastLevel);
  await events.check();
  // The main window opens once more, to say that the player has won.
  expect([swimDay.isActive, swimDay.isCompleted, shown.at(-1)]).toEqual([false, true, main]);
  await events.check();
  expect(swimDay.isActive).toBe(false);
});

test.each([
  ['2026-07-06T12:00:00', false, [true, undefined]],
  ['2026-07-06T12:00:00', true, [false, true]],
  // The time is up, and a player who has reached all levels has won even if the room isn't done.
  ['2026-07-12T12:01:00', false, [false, true]],
])(
  'on %s, with all levels reached and the room done (%s), a garden party is [running, won]: %j',
  async (date, tasksComplete, party) => {
    await playOn(date, 7, {
      events: { gardenParty: { active: true, startedAt: '2026-07-05T12:00:00' } },
      resources: { [resourcesEnum.gardenPartyLevel]: 18 },
      rooms: { garden: { uid: 'garden', configId: rooms.gardenParty, tasksComplete } },
    });
    await events.check();
    const { isActive, isCompleted } = events.getEventByName('gardenParty')!;
    expect([isActive, isCompleted]).toEqual(party);
  },
);

const lostIn2025 = { patrickDay: { ...finished, completed: false, endedAt: '2025-03-20T12:00:00' } };
const usedIn2025 = { restartPatrickDayEvent: { executed: true, executedAt: '2025-03-18T14:00:00' } };

test.each<[who: string, stored: Partial<SavedData>, starts: string[]]>([
  ['gets a second chance', { events: lostIn2025 }, ['Sat Mar 14 2026', 'Thu Mar 19 2026']],
  ['gets none after that of an earlier year', { events: lostIn2025, tasks: usedIn2025 }, ['Sat Mar 14 2026']],
])('a player who buys nothing in the sale of Saint Patrick %s', async (_, stored, starts) => {
  await playOn('2026-03-14T12:00:00', 6, stored);
  const sale = events.getEventByName('patrickDay')!;
  const beginnings = new Set<string>();
  for (let day = 14; day <= 24; day++) {
    vi.setSystemTime(new Date(`2026-03-${day}T12:30:00`));
    for (let look = 0; look < 3; look++) {
      await tasks.check();
      await events.check();
      if (sale.isActive) beginnings.add(sale.startedAt.toDateString());
    }
  }
  expect([...beginnings]).toEqual(starts);
});

test('on each of its birthdays, the game gives presents once', async () => {
  const lastYear = { executed: true, executedAt: '2024-07-26T12:00:00' };
  await playOn('2025-07-26T12:00:00', 8, { tasks: { showGameBirthdayWindow: lastYear } });
  for (let look = 0; look < 3; look++) {
    await events.check();
    await tasks.check();
  }
  expect(shown.filter((window) => window === 'showGameBirthdayWindow')).toHaveLength(1);
});

test('an offer of Easter that was bought in an earlier year doesn’t return', async () => {
  const bought = { ...finished, completed: true, startedAt: '2025-04-05T12:00:00' };
  await playOn('2026-04-02T12:00:00', 6, { events: { easter: finished, easterOffer1: bought } });
  for (let look = 0; look < 3; look++) {
    await events.check();
    await tasks.check();
  }
  expect(running().filter((name) => name.startsWith('easter'))).toEqual(['easter', 'easterOffer2']);
});

test('on the way to the winter fair, its room counts as current, and the record still names the loaded one', async () => {
  const newYear = { active: true, startedAt: '2026-12-27T10:00:00' };
  const params = { lastRoomConfigId: rooms.officeStudio };
  await playOn('2026-12-27T12:00:00', 6, { events: { newYear }, params });
  await tasks.check();
  const room = (param: string) => userStorage.getParam(param);
  expect([room('currentRoomConfigId'), room('lastRoomConfigId')]).toEqual([
    rooms.christmasCourtyard,
    rooms.officeStudio,
  ]);
  globals.currentRoom = undefined;
});

test('the window with the prize of Rudur’s makeover has a title and a text of its own', async () => {
  const makeoverRudur1 = { ...finished, completed: true };
  await playOn('2026-12-27T12:00:00', 14, { events: { makeoverRudur1 } });
  // The prize is given in the room of the event.
  globals.currentRoom = { uid: 'salon', configId: rooms.makeoverRudurRoom1 };
  const { run } = service('ActionManager');
  vi.mocked(run).mockClear();
  await tasks.check();
  globals.currentRoom = undefined;
  const prize = vi.mocked(run).mock.calls.find(([id]) => id === ACTIONS.SHOW_MAKEOVER_EVENT_ROOM_WIN_WINDOW);
  const content = { title: 'makeoverRudurTitle', text: 'makeoverRudurWinText' };
  expect(prize?.[1]).toMatchObject({ window: { options: { layouts: { content } } } });
});

test.each([
  ['makeover1', 'makeoverRoom1Full'],
  ['makeover2', 'makeoverRoom2Full'],
  ['makeover3', 'makeoverRoom3Full'],
  ['makeoverRudur1', 'makeoverRudurRoom1Full'],
  ['makeoverRudur2', 'makeoverRudurRoom2Full'],
  ['makeoverRudur3', 'makeoverRudurRoom3Full'],
])('%s begins with a window that names this evening', async (eventName, title) => {
  const evening = { active: true, startedAt: '2026-12-27T10:00:00' };
  await playOn('2026-12-27T12:00:00', 14, { events: { [eventName]: evening } });
  await tasks.check();
  const present = shown.find((id) => /intro.*window$/i.test(id))!;
  const factory = AppDI.create<ObjectFactory>('ActionFactory');
  const { window } = factory.create<{ options: { window: string } }>(present).options;
  const { layouts } = new WindowFactory(WindowConfig).getWindowConfig(window);
  expect(layouts?.['content']).toMatchObject({ title });
});

test('the daily tasks change at ten in the morning', async () => {
  await playOn('2026-12-27T09:00:00', 4);
  await events.check();
  const day = events.getEventByName('dailyTasks')!;
  const first = day.getParam('tasks');
  expect(first).toHaveLength(3);
  vi.setSystemTime(new Date('2026-12-27T10:01:00'));
  await events.check();
  expect(day.isActive).toBe(true);
  expect(day.getParam('tasks')).not.toBe(first);
});

test('no event is over before it begins', () => {
  const times = [
    ['availableAfter', 'availableBefore'],
    ['startDate', 'startEndDate'],
    ['startDate', 'endDate'],
    ['secondStartDate', 'secondEndDate'],
    ['thirdStartDate', 'thirdEndDate'],
    ['altStartDate', 'altEndDate'],
  ] as const;
  const isOver = ({ config: settings }: EventGame): boolean =>
    times.some(
      ([from, to]) => settings[from] && settings[to] && new Date(settings[from]) >= new Date(settings[to]),
    );
  expect(events.gameEvents.filter(isOver).map(({ eventName }) => eventName)).toEqual([]);
});

test('no prize is a box that closes a cell of the board', () => {
  const lids = new Set<unknown>(mergeItemsLines.box);
  const prizes = new Map<string, unknown[]>();
  for (const { eventName, config: settings } of events.gameEvents) {
    const items: unknown[] = [];
    const visited = new Set<unknown>();
    const look = (part: unknown): void => {
      if (typeof part !== 'object' || part === null || visited.has(part)) return;
      visited.add(part);
      if ('mergeItemId' in part) items.push(part.mergeItemId);
      for (const inner of Object.values(part)) look(inner);
    };
    look(settings);
    prizes.set(eventName, items);
  }
  // Proves that the search finds prizes.
  expect(prizes.get('dailyTasks')).toContain(mergeItemsEnum['chest-1']);
  expect([...prizes].filter(([, items]) => items.some((id) => lids.has(id)))).toEqual([]);
});

test.each([
  ['gardenParty', 'event:showGardenPartyFailWindow'],
  ['officePartyNew', 'event:showOfficePartyNewFailWindow'],
  ['makeover1', 'event:showMakeover1FailWindow'],
  ['makeover2', 'event:showMakeover2FailWindow'],
  ['newYear', 'event:showNewYearFailWindow'],
])('a player who has not finished %s in time is told of its end once', async (eventName, window) => {
  const run = { active: true, startedAt: '2026-12-01T10:00:00' };
  await playOn('2026-12-27T12:00:00', 14, { events: { [eventName]: run } });
  await events.check();
  vi.mocked(service('ActionManager').run).mockClear();
  await tasks.check();
  await tasks.check();
  const calls = vi.mocked(service('ActionManager').run).mock.calls.filter(([id]) => id === window);
  expect([events.getEventByName(eventName)!.isEnded, calls.length]).toEqual([true, 1]);
});

test('a room that can be opened is announced once, and so is the next one', async () => {
  const furnished = { opened: true, lockRemoved: true, tasksComplete: true, tasksAwardReceived: true };
  const yard = { uid: 'yard', configId: rooms.officeFrontYard, ...furnished };
  await playOn('2026-12-27T12:00:00', 3, { rooms: { yard } });
  await tasks.check();
  await tasks.check();
  Object.assign(userStorage.getRoomByConfigId(rooms.officeFrontYard)!, { openNewRoomTaskCompleted: true });
  Object.assign(userStorage.addRoom(rooms.officeStudio), furnished);
  await tasks.check();
  expect(shown.filter((window) => window === 'window:showNewRoomAvailable')).toHaveLength(2);
});

// Portals ask once, unless the player is connected to an account of this portal. Phones never ask.
test.each<[portal: string, type: string, status: number, asks: number]>([
  ['yandex-games', 'yandex-games', AuthConfig.UNBINDED_STATUS, 1],
  ['yandex-games', 'yandex-games', AuthConfig.BINDED_STATUS, 0],
  ['crazy-games', 'yandex-games', AuthConfig.BINDED_STATUS, 1],
  ['google-play', 'device', AuthConfig.UNBINDED_STATUS, 0],
])('on %s a player whose account "%s" has status %i is asked %i times to sign in', async (...row) => {
  const [portal, type, status, asks] = row;
  const build: { currentAppPlatform: string } = config;
  const platform = vi.spyOn(build, 'currentAppPlatform', 'get').mockReturnValue(portal);
  const yard = { uid: 'yard', configId: rooms.officeFrontYard, tasksComplete: true };
  await playOn('2026-12-27T12:00:00', 3, { auth: [{ type, status, id: 'anna' }], rooms: { yard } });
  await tasks.check();
  await tasks.check();
  platform.mockRestore();
  expect(shown.filter((window) => window === 'showAccountConnectWithRewardWindow')).toHaveLength(asks);
});

test('the player is not asked for a rating right after he was offered a pack', async () => {
  const half = { tasksHalfAwardReceived: true };
  const studio = { uid: 'studio', configId: rooms.officeStudio, ...half };
  await playOn('2026-12-27T12:00:00', 3, { rooms: { studio } });
  const session: UserSessionStorage = AppDI.create('UserSessionStorage');
  session.setParam(STARTER_PACK_SHOWN, true);
  await tasks.check();
  await tasks.check();
  const isAsked = () => shown.includes(ACTIONS.SHOW_RATING_WINDOW);
  expect(isAsked()).toBe(false);
  session.removeParam(STARTER_PACK_SHOWN);
  await tasks.check();
  expect(isAsked()).toBe(true);
});

test('a player who closes the question for a rating is asked again at the end of a chapter until he answers', async () => {
  const { officeStudio: first, richladyGarden: between, captainJetty: second, surferWedding: third } = rooms;
  const records = [first, between, second, third].map((configId) => [
    `room-${configId}`,
    { uid: `room-${configId}`, configId, tasksHalfAwardReceived: true },
  ]);
  await playOn('2026-12-27T12:00:00', 3, { rooms: Object.fromEntries(records) });
  const actions = vi.mocked(service('ActionManager').run);
  const before = actions.getMockImplementation()!;
  /** Returns whether the player was asked for a rating. If `refused`, the busy game opens no window. */
  const visit = async (room: number, answer: 'refused' | 'closed' | 'rated'): Promise<boolean> => {
    shown = [];
    userStorage.setParam('currentRoomConfigId', room);
    actions.mockImplementation(async (id, options) => {
      const isQuestion = id === ACTIONS.SHOW_RATING_WINDOW;
      if (isQuestion && answer === 'refused') return;
      if (isQuestion && answer === 'rated') userStorage.setParam('isAppRated', true);
      await before(id, options);
    });
    await tasks.check();
    return shown.includes(ACTIONS.SHOW_RATING_WINDOW);
  };
  expect(await visit(first, 'refused')).toBe(false);
  expect(await visit(first, 'closed')).toBe(true);
  expect(await visit(first, 'closed')).toBe(false);
  expect(await visit(between, 'closed')).toBe(false);
  expect(await visit(second, 'refused')).toBe(false);
  expect(await visit(second, 'rated')).toBe(true);
  expect(await visit(third, 'closed')).toBe(false);
  actions.mockImplementation(before);
});

test('after a winter pass, the windows about its end and the one about rubies open only once', async () => {
  const pass = { ended: true, active: false, endedAt: '2026-12-26T10:00:00' };
  const resources = { [resourcesEnum.winterPassLevel]: 12 };
  await playOn('2026-12-27T12:00:00', 5, { events: { winterBattlePass: pass }, resources });
  await tasks.check();
  await tasks.check();
  const passWindows = shown.filter((window) => /BattlePass/.test(window));
  expect(passWindows).toEqual(['showWinterBattlePassEndWindow', 'showWinterBattlePassLastChanceWindow']);
  expect(shown.filter((window) => window === 'showEarnRubiesWindow')).toHaveLength(1);
});

test.each([
  ['winterBattlePass', ACTIONS.SHOW_WINTER_BATTLE_PASS_END_WINDOW],
  ['gardenParty', ACTIONS.SHOW_GARDEN_PARTY_EVENT_FINAL_WIN_WINDOW],
])('%s pays later if its last window was refused', async (name, end) => {
  const over = { ended: true, active: false, completed: true, endedAt: '2026-12-26T10:00:00' };
  await playOn('2026-12-27T12:00:00', 5, { events: { [name]: over } });
  const actions = vi.mocked(service('ActionManager').run);
  const before = actions.getMockImplementation()!;
  actions.mockImplementation(async (id, options) => (id === end ? undefined : before(id, options)));
  await tasks.check();
  actions.mockImplementation(before);
  expect(shown).not.toContain(end);
  await tasks.check();
  expect(shown).toContain(end);
});

test('rewards left in the pass of a fair are paid after the fair, and only once', async () => {
  const fair = { ended: true, active: false, endedAt: '2026-01-13T10:00:00' };
  const resources = { [resourcesEnum.newYearLevel]: 3 };
  await playOn('2026-12-27T12:00:00', 3, { events: { newYear: fair, newYearBattlePass: fair }, resources });
  const pass = events.getEventByName<BattlePassEventGame>('newYearBattlePass')!;
  // Notes that no reward has been taken.
  pass.resetParams();
  expect(pass.getPossibleRewards().length).toBeGreaterThan(0);
  const { run } = service('ActionManager');
  vi.mocked(run).mockClear();
  await tasks.check();
  await tasks.check();
  const { SHOW_NEW_YEAR_PASS_END_WINDOW } = eventFollowUps;
  const payments = vi.mocked(run).mock.calls.filter(([id]) => id === SHOW_NEW_YEAR_PASS_END_WINDOW);
  expect(payments).toHaveLength(1);
});

test.each([
  ['cashDash', resourcesEnum.cashDashLevel, 'showCashDashBattlePassEndWindow'],
  ['autumnBoardGame', resourcesEnum.autumnBoardGamePassLevel, 'showAutumnBoardGameEndWindow'],
])('the pass of %s ends only when its remaining rewards are paid', async (master, levelResource, window) => {
  const over = { ended: true, active: false, endDate: '2026-11-04T10:00:00' };
  await playOn('2026-11-04T12:00:00', 1, {
    // The game was closed between the end and the payment.
    events: { [master]: over, [`${master}BattlePass`]: { active: true } },
    resources: { [levelResource]: 1 },
  });
  const pass = events.getEventByName<BattlePassEventGame>(`${master}BattlePass`)!;
  // Notes that no reward has been taken.
  pass.resetParams();
  await events.check();
  // The second action waits until that window is closed.
  expect([pass.isActive, shown]).toEqual([true, [window, 'waitCloseWindows']]);
  pass.getPossibleRewards({ consume: true });
  await events.check();
  expect(pass.isActive).toBe(false);
});

test('a task of a pass pays when it is done', async () => {
  await playOn('2026-11-29T12:00:00', 8, { events: { midSeasonBattlePass: { active: true } } });
  const eventGame = events.getEventByName('midSeasonBattlePass')!;
  const task = {
    trackingName: 'mergeCount',
    count: 5,
    startCount: 0,
    reward: [{ type: resourcesEnum.midSeasonPassPoint, amount: 90 }],
  };
  eventGame.setParam('tasks', { permanent: [task], daily: [] });
  userStorage.setParam('progressTracking', { mergeCount: 5 });
  const { run } = service('ActionManager');
  vi.mocked(run).mockClear();
  // Creates the action itself, as `run` of the action manager is replaced in these tests.
  const factory = AppDI.create<ObjectFactory>('ActionFactory');
  await factory
    .create<Action>(ACTIONS.CHECK_BATTLE_PASS_TASKS, [{ eventGame }], { merge: true, rawWrap: true })
    .run();
  expect(run).toHaveBeenCalledWith(ACTIONS.GIVE_REWARD, expect.objectContaining({ reward: task.reward }));
});

test('races are checked before dice boards, then come balloons and albums', () => {
  const order = events.gameEvents.map(({ eventName }) => eventName);
  const some = ['cashDash', 'boardGame', 'preciseThrow', 'halloweenCollectionGame'];
  expect(order.filter((name) => some.includes(name))).toEqual(some);
});

test('every event that furnishes a room has a window for its progress on the board', () => {
  const furnishing = events.gameEvents.filter(
    ({ config: settings }) => settings.levelResourceType && settings.relatedRoomConfigId !== undefined,
  );
  const mute = furnishing.filter(({ config: settings }) => !settings.showEventWindowAction);
  expect(mute.map(({ eventName }) => eventName)).toEqual([]);
});

test('the rewards of an event can be looked up in its room', () => {
  const listed = events.gameEvents.filter(
    ({ config: settings }) => settings.rewardsListWindow && settings.relatedRoomConfigId,
  );
  expect(listed.length).toBeGreaterThan(0);
  const hidden = listed.filter(
    ({ eventName, config: settings }) =>
      config.meta.roomsConfig[settings.relatedRoomConfigId!]?.relatedEventName !== eventName,
  );
  expect(hidden.map(({ eventName }) => eventName)).toEqual([]);
});

test('an event whose items have an info button has a window for that button', () => {
  const withInfoButton = new Set(
    Object.values(MergeEntitiesConfig as Record<string, ItemDefinition>).flatMap(
      ({ event, hasEventInfoDecorator }) => (event && hasEventInfoDecorator ? [event] : []),
    ),
  );
  const explained = events.gameEvents.filter(({ eventName }) => withInfoButton.has(eventName));
  expect(explained.length).toBeGreaterThan(0);
  const silent = explained.filter(({ config: settings }) => !settings.showProgressWindowAction);
  expect(silent.map(({ eventName }) => eventName)).toEqual([]);
});

test('every offer that accompanies an event has a window and packs in the shop', () => {
  const offers = Object.values(config.general.shop.eventPacks?.offers ?? {});
  const sold = new Set<unknown>(offers.map(({ event }) => event));
  const companions = events.gameEvents.filter((event) => event.config.parentEventName);
  expect(companions.length).toBeGreaterThan(0);
  const idle = companions.filter(
    ({ eventName, config: settings }) => !settings.showEventOfferWindowAction || !sold.has(eventName),
  );
  expect(idle.map(({ eventName }) => eventName)).toEqual([]);
});

test('every event with offers has a window that shows them', () => {
  const offers = Object.values(config.general.shop.eventPacks?.offers ?? {});
  const sold = new Set<unknown>(offers.map(({ event }) => event));
  const selling = events.gameEvents.filter(({ eventName }) => sold.has(eventName));
  expect(selling.length).toBeGreaterThan(0);
  // A pass sells its tickets itself.
  const hidden = selling.filter(
    ({ config: settings }) => !settings.showEventOfferWindowAction && !('offerId' in settings),
  );
  expect(hidden.map(({ eventName }) => eventName)).toEqual([]);
});

test('the shop has every offer from the offer queue of an event', () => {
  const { eventPacks } = config.general.shop;
  const queues = events.gameEvents.flatMap(({ eventName, config: { offersQueue = [] } }) =>
    offersQueue.flat().map((offer) => [eventName, offer] as const),
  );
  expect(queues.length).toBeGreaterThan(0);
  expect(queues.filter(([event, offer]) => eventPacks?.offers[offer]?.event !== event)).toEqual([]);
});
