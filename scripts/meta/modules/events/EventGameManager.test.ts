import { globalEvents } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameEvents } from '#scripts/common/GameEvents';
import type { EventGame, EventGameOptions } from './EventGame';
import { EventGameEvents } from './EventGameEvents';
import { EventGameManager } from './EventGameManager';
import type { EventRecord } from './EventState';
import { Answer, createEvent, Records } from './events.fixture';

const HOUR = 3_600_000;
const NOON = new Date(2025, 5, 10, 12);
const YESTERDAY = new Date(2025, 5, 9);
const error = vi.spyOn(console, 'error').mockImplementation(() => {});
vi.spyOn(console, 'log').mockImplementation(() => {});

beforeEach(() => void vi.useFakeTimers({ now: NOON }));
afterEach(() => {
  vi.useRealTimers();
  error.mockClear();
});

/** The hooks and notices, in the order in which they came. */
const story: string[] = [];
const note =
  (text: string, result = {}) =>
  async () => {
    story.push(text);
    return result;
  };

type Recipes = Record<string, Partial<EventGameOptions>>;

async function begin(
  recipes: Recipes,
  stored: Record<string, EventRecord> = {},
  trips = { isUnderWay: false },
) {
  story.length = 0;
  const records = new Records(stored);
  const events = Object.entries(recipes).map(([name, options]) => createEvent(name, options, records));
  const manager = new EventGameManager({ events, trips });
  for (const notice of Object.values(EventGameEvents)) {
    manager.on(notice, ({ eventName }: EventGame) => story.push(`${notice} ${eventName}`));
  }
  await manager.init();
  return { manager, records };
}

const always = { startCondition: new Answer() };
const active = (manager: EventGameManager) => manager.getActiveEvents().map(({ eventName }) => eventName);

test('an event goes through all its steps from its start to its end', async () => {
  let isOver = false;
  const { manager, records } = await begin(
    {
      easter: {
        startCondition: new Answer(() => !isOver),
        endCondition: new Answer(() => isOver),
        completeCondition: new Answer(() => isOver),
        config: { endDate: new Date(2025, 5, 12), masterEvent: 'xmas' },
        onBeforeStart: note('before'),
        onStarted: note('started'),
        onEnded: note('ended'),
      },
      xmas: {},
    },
    { xmas: { startDate: YESTERDAY.toISOString() }, easter: { awaitingExtension: true } },
  );
  await manager.check();
  expect(story).toEqual([
    'before',
    'onRunSaved easter',
    'onUpdate easter',
    'started',
    'onStartGameEvent easter',
    'onUpdate easter',
  ]);
  expect(records.events['easter']).toMatchObject({
    active: true,
    completed: false,
    eventStartCount: 1,
    startedAt: NOON.toISOString(),
    // From the master event, as this one has no start date of its own.
    startDate: YESTERDAY.toISOString(),
    endDate: new Date(2025, 5, 12).toISOString(),
    // Reset, as the previous run had ended while it waited for an extension.
    awaitingExtension: false,
  });
  isOver = true;
  await manager.check();
  const atEnd = ['onUpdate easter', 'onRunSaved easter', 'ended', 'onEndGameEvent easter'];
  expect(story.slice(6)).toEqual(atEnd);
  expect(records.events['easter']).toMatchObject({ active: false, ended: true, completed: true });
});

test('once an event leads the player to another room, the others open their windows only there', async () => {
  const trips = { isUnderWay: false };
  const leave = async () => {
    trips.isUnderWay = true;
  };
  const recipes = { championship: { onUpdate: leave }, swimDay: { onUpdate: note('window') } };
  const { manager } = await begin(
    recipes,
    { championship: { active: true }, swimDay: { active: true } },
    trips,
  );
  await manager.check();
  expect(story).not.toContain('window');
  trips.isUnderWay = false;
  manager.getEventByName('championship')!.isActive = false;
  await manager.check();
  expect(story).toContain('window');
});

test('an event has started completely before the next one is checked', async () => {
  const { manager } = await begin({
    a: { ...always, onStarted: note('a') },
    b: { startCondition: new Answer(() => story.includes('a')), onStarted: note('b') },
  });
  await manager.check();
  // Only the hooks' notes, without the manager's notices.
  expect(story.filter((line) => line.length === 1)).toEqual(['a', 'b']);
});

test.each<[string, object, string[], string[]]>([
  ['prevents a start also holds back later events', { preventEventStart: true }, [], []],
  ['stops the check only delays later events', { stopPropagation: true }, ['a'], ['a', 'b']],
  ['does both starts no event', { preventEventStart: true, stopPropagation: true }, [], []],
])('a hook that %s', async (_name, answer, first, second) => {
  const { manager } = await begin({ a: { ...always, onBeforeStart: note('', answer) }, b: always });
  await manager.check();
  expect(active(manager)).toEqual(first);
  await manager.check();
  expect(active(manager)).toEqual(second);
});

test('an event that fails holds up no other event', async () => {
  const fail = () => {
    throw new Error('broken');
  };
  const { manager } = await begin(
    {
      unborn: { onInitialized: fail },
      unstartable: { ...always, onBeforeStart: fail },
      unsure: { startCondition: new Answer(fail) },
      endless: { endCondition: new Answer(fail), onUpdate: fail },
      ending: { endCondition: new Answer(), onUpdate: note('updated') },
      starting: always,
    },
    { endless: { active: true }, ending: { active: true } },
  );
  await manager.check();
  expect(active(manager)).toEqual(['endless', 'starting']);
  expect(story).toContain('updated');
  expect(error.mock.calls.join()).toContain('Event game unborn was not initialised');
});

test('a check during another one begins nothing twice', async () => {
  const windows: (() => void)[] = [];
  const { manager, records } = await begin({
    a: { ...always, onBeforeStart: () => new Promise<void>((close) => windows.push(close)) },
    b: always,
  });
  const first = manager.check();
  await vi.advanceTimersByTimeAsync(0);
  await manager.check();
  expect(active(manager)).toEqual(['b']);
  expect(windows).toHaveLength(1);
  // The second check skipped `a`, so the room is asked to check again.
  const asked = vi.fn();
  globalEvents.on(GameEvents.ROOM_MANAGER_UPDATE_STATE, asked);
  windows[0]();
  await first;
  expect([active(manager), records.events['a'].eventStartCount]).toEqual([['a', 'b'], 1]);
  expect(asked).toHaveBeenCalledOnce();
});

test('a pass waits while its event pays its last rewards, though another check comes meanwhile', async () => {
  const windows: (() => void)[] = [];
  const isOver = { endCondition: new Answer() };
  const { manager } = await begin(
    {
      cashDash: { ...isOver, onEnded: () => new Promise<void>((close) => windows.push(close)) },
      pass: { ...isOver, config: { masterEvent: 'cashDash' } },
    },
    { cashDash: { active: true }, pass: { active: true } },
  );
  const first = manager.check();
  await vi.advanceTimersByTimeAsync(0);
  await manager.check();
  expect(active(manager)).toEqual(['pass']);
  windows[0]();
  await first;
  expect(active(manager)).toEqual([]);
});

test('an event that ends while another one shows a window is not updated any more', async () => {
  let close = (): void => {};
  const window = new Promise<void>((resolve) => {
    close = resolve;
  });
  const { manager } = await begin(
    {
      swimDay: { onUpdate: () => window },
      season: { endCondition: new Answer(), onUpdate: note('updated') },
    },
    { swimDay: { active: true }, season: { active: true } },
  );
  const first = manager.check();
  await vi.advanceTimersByTimeAsync(0);
  await manager.check();
  expect(active(manager)).toEqual(['swimDay']);
  story.length = 0;
  close();
  await first;
  expect(story).not.toContain('updated');
});

test('a check changes no further event once it may not go on', async () => {
  let mayGoOn = true;
  const stop = async () => {
    mayGoOn = false;
  };
  const { manager } = await begin({ party: { ...always, onStarted: stop }, fair: always });
  await manager.check(() => mayGoOn);
  expect(active(manager)).toEqual(['party']);
});

test('an event waits for an extension and goes on, and ends when the player rejects one', async () => {
  const { manager, records } = await begin(
    {
      party: {
        // Both conditions always hold. That must not make the event wait again and again.
        awaitExtensionStartCondition: new Answer(),
        awaitExtensionEndCondition: new Answer(),
        endCondition: new Answer(() => records.events['party'].extensionRejected === true),
      },
    },
    { party: { active: true } },
  );
  await manager.check();
  expect(story.slice(1, 3)).toEqual(['onStartAwaitExtensionEvent party', 'onEndAwaitExtensionEvent party']);
  expect(active(manager)).toEqual(['party']);
  records.events['party'].extensionRejected = true;
  await manager.check();
  expect(active(manager)).toEqual([]);
});

test('a restart with better rewards keeps the event running', async () => {
  const { manager, records } = await begin(
    { album: { onBeforePrestigeStarted: note('before'), onPrestigeStarted: note('restarted') } },
    { album: { active: true, prestigeAccepted: true, prestigeStartAwardReceived: true } },
  );
  await manager.check();
  expect(story).toEqual([
    'onUpdate album',
    'before',
    'onUpdate album',
    'restarted',
    'onPrestigeStartEvent album',
    'onUpdate album',
  ]);
  expect(records.events['album']).toMatchObject({
    active: true,
    prestigeAccepted: false,
    prestigeStartAwardReceived: false,
    eventPrestigeCounter: 1,
  });
});

test('dates from a clock that ran ahead are corrected once the clock is right', async () => {
  const later = (hours: number) => new Date(NOON.getTime() + hours * HOUR).toISOString();
  const config = { getEndDate: () => new Date(Date.now() + HOUR) };
  const { manager, records } = await begin(
    { ahead: { config }, bought: { config }, over: { config }, paid: { config } },
    {
      ahead: { active: true, startedAt: later(9000), endDate: later(9001) },
      // Bought time has moved this start ahead, so both dates are right.
      bought: { active: true, startedAt: later(24), endDate: later(48), extensionCurrentCount: 1 },
      over: { startedAt: later(8900), endDate: later(9000), endedAt: later(-1) },
      // This run began on the right day. It keeps its end, before which no other run starts.
      paid: { startedAt: later(-9), endDate: later(48), endedAt: later(9000) },
    },
  );
  await manager.check();
  const { ahead, bought, over, paid } = records.events;
  expect([ahead.startedAt, ahead.endDate, bought.endDate]).toEqual([0, 1, 48].map(later));
  expect([over.startedAt, over.endDate, paid.endDate, paid.endedAt]).toEqual([0, 0, 48, 0].map(later));
});

test.each([
  ['during another run', HOUR],
  ['between two runs', -HOUR],
])('a run goes on after the game was opened on a clock a year behind, %s', async (_, left) => {
  const config = { getStartDate: () => new Date(), getEndDate: () => new Date(Date.now() + left) };
  const day = (date: number) => new Date(2025, 5, date).toISOString();
  const run = { active: true, startedAt: day(9), endDate: day(12) };
  let stored: Record<string, EventRecord> = { pass: run };
  const open = async (date: Date): Promise<EventRecord> => {
    vi.setSystemTime(date);
    stored = JSON.parse(JSON.stringify(stored));
    const endCondition = new Answer(() => Date.parse(stored.pass.endDate!) < Date.now());
    const { manager } = await begin({ pass: { config, endCondition } }, stored);
    await manager.check();
    return stored.pass;
  };
  expect((await open(new Date(2024, 5, 10))).startedAt).not.toBe(run.startedAt);
  expect(await open(NOON)).toEqual(run);
});

test('events are found by board, room, group and type', async () => {
  const weekly = { eventType: 'weekly', eventGroup: 'board-game' } as const;
  const { manager } = await begin(
    {
      dice: { config: weekly, blocksNewRoomsWhileActive: true },
      darts: { config: { ...weekly, relatedRoomConfigId: 3 }, mergeGameKey: 'main', enabled: false },
      easter: { mergeGameKey: 'newYear' },
    },
    { dice: { active: true }, darts: { active: true }, easter: { active: true, endedAt: 'x' } },
  );
  const [dice, darts, easter] = manager.gameEvents;
  expect(manager.getActiveEventsIdsByMergeGame('main')).toEqual(['dice', 'darts']);
  expect(manager.getEventsRelatedToRoom(3)).toEqual([darts]);
  expect(manager.getAvailableEvents()).toEqual([dice, easter]);
  expect(manager.getActiveEventWithSameType(darts)).toBe(dice);
  expect(manager.isBlockingEventActive()).toBe(true);
  // Only `easter` has ended a run, and it belongs to no group.
  expect(['board-game', 'nothing', easter, dice].map((each) => manager.eventGroupIsFirstStart(each))).toEqual(
    [true, true, false, true],
  );
});

test('a check before `init` fails', async () => {
  await expect(new EventGameManager().check()).rejects.toThrow('Event manager not inited');
});
