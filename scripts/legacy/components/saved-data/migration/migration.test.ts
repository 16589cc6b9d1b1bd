import { afterEach, expect, test, vi } from 'vitest';
import { rooms } from '#scripts/configs/meta/rooms';
import { mergeHelper } from '../../services/mergeHelper';
import type { MergeGameData, SavedData, SavedMergeItem, StoredRecord } from '../SavedData';
import { openRecord } from '../testRecord';

/** Waits until a change has been stored: `save` collects all changes of a moment. */
const turn = () => new Promise((resolve) => setTimeout(resolve));
const [level, points, freeUnlock] = [4, 5, 36];
/** A merge item that still exists, unlike the coins of old saves. */
const cash = 3001;

afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

interface Old extends SavedData {
  version: number | undefined;
  items?: Partial<SavedMergeItem>[];
  board?: object;
}

/** Opens a record as an old version left it. */
async function open({ version, items = [], board = {}, params, ...stored }: Old) {
  const main = {
    items: Object.fromEntries(items.map((item, i) => [item.uid ?? `item ${i}`, item])),
    ...board,
  };
  return openRecord({
    id: 'anna',
    resources: { [level]: 5 },
    mergeGames: { main: main as MergeGameData },
    ...stored,
    params: { lastMigrationNumber: version, ...params },
  });
}

async function migrate(old: Old) {
  const opened = await open(old);
  await opened.record.checkMigration();
  return opened.record;
}

const components = (all: Record<string, StoredRecord>) => ({ state: { x: 1, y: 2, components: all } });

test('a current record is left alone, and a new one only gets its version number', async () => {
  const present = await open({ version: 103, params: { shopState: { limitedTime: 1 } } });
  await present.record.checkMigration();
  await turn();
  expect(present.saved).toEqual([]);
  const fresh = await open({ version: undefined, params: { shopState: { limitedTime: 1 } } });
  await fresh.record.checkMigration();
  await turn();
  expect(fresh.saved).toHaveLength(1);
  expect(fresh.record.data.params).toEqual({ lastMigrationNumber: 103, shopState: { limitedTime: 1 } });
});

test('only the steps that are still missing run, and all is stored at once', async () => {
  const { record, saved } = await open({
    version: 101,
    items: [
      { uid: 'a', id: 2905, ...components({ charge: {}, drag: {} }) },
      { uid: 'b', id: cash, ...components({ charge: {} }) },
    ],
    params: { isAdDisabled: true },
  });
  await record.checkMigration();
  await turn();
  expect(saved).toHaveLength(1);
  expect(record.getMergeItem('a')).toMatchObject(components({ drag: {} }));
  expect(record.getMergeItem('a')).not.toHaveProperty('state.components.charge');
  expect(record.getMergeItem('b')).toHaveProperty('state.components.charge');
  // Step 78 would have reset `isAdDisabled`; step 102 resets `isAppRated`.
  expect([record.getParam('isAdDisabled'), record.getParam('isAppRated')]).toEqual([true, false]);
});

test('the single board of the oldest saves becomes the main one', async () => {
  const board = { items: { a: { uid: 'a', id: cash, place: 1 } }, completedTutorials: ['start'] };
  const record = await migrate({
    version: 4,
    mergeGames: undefined,
    merge: board as never,
    params: { availableInventorySlotsCount: 4 },
    // The lesson "secondTaskMoney" leads to task 2, so it is over, too.
    rooms: { 7: { uid: '7', configId: 0, tasks: { 2: { completed: true } } } },
  });
  expect(record.getMergeData('main')).toMatchObject({
    ...board,
    completedTutorials: expect.arrayContaining(['start', 'secondTaskMoney']),
    availableInventorySlotsCount: 4,
  });
  expect([record.data.merge, record.hasParam('availableInventorySlotsCount')]).toEqual([{}, false]);
});

test.each([
  { version: 6, resources: { [level]: 0 } },
  { version: 19, mergeGames: undefined },
])('a record that is too old ($version) makes room for a new one', async ({ version, ...old }) => {
  const { record, saved } = await open({ version, rooms: { 7: { uid: '7', configId: 0 } }, ...old });
  const migrating = record.checkMigration();
  expect(record.getParam('lastMigrationNumber')).toBe(version);
  await migrating;
  await turn();
  // The energy and level of a new player.
  expect(record.getResources()).toEqual({ 3: 100, 4: 1 });
  expect(saved.at(-1)?.params).toMatchObject({ lastMigrationNumber: 103 });
});

test('if an old record cannot be replaced now, the next start tries again', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { record, keeper } = await open({ version: 6, resources: { [level]: 0 } });
  keeper.reset = () => Promise.reject(new Error('offline'));
  await record.checkMigration();
  expect([record.getParam('lastMigrationNumber'), error.mock.calls.length]).toEqual([6, 1]);
});

test.each([{ merge: {} }, {}])(
  'a record whose board is converted already isn’t too old (old board: %o)',
  async (old) => {
    const items = [{ uid: 'a', id: cash, place: 1 }];
    const record = await migrate({ version: 19, items, ...(old as SavedData) });
    expect([record.getMergeItem('a'), record.getResource(level)]).toMatchObject([{ id: cash }, 5]);
  },
);

test('a lost level comes back from the experience', async () => {
  // The levels take 10, 25 and 50 points, so one is missing for level 4.
  const record = await migrate({ version: 25, resources: { [points]: 10 + 25 + 49 } });
  expect(record.getResource(level)).toBe(3);
});

test('a missing free unlock is given to beginners only', async () => {
  const unlocks = async (resources: object) =>
    (await migrate({ version: 70, resources: resources as never })).getResources()[freeUnlock];
  expect([
    await unlocks({ [level]: 3 }),
    await unlocks({ [level]: 3, [freeUnlock]: 0 }),
    await unlocks({ [level]: 10 }),
  ]).toEqual([10, 0, undefined]);
});

test('items get their new numbers and parts, and those that cannot be used any more are deleted', async () => {
  const record = await migrate({
    version: 43,
    items: [
      { uid: 'renamed', id: 22002, ...components({ drag: {} }) },
      { uid: 'vinyl', id: 27002, ...components({ unlockByEntity: { entitiesToUnlock: { 'vynil-3': 2 } } }) },
      { uid: 'coin', id: 5003 },
      { uid: 'unheard of', id: 123_456 },
      { uid: 'generator', id: cash, ...components({ emitOnTap: { entities: { 'coin-2': {} } } }) },
      { uid: 'auto', id: cash, ...components({ emitOnTap: {}, emitAuto: { entities: ['coin-2'] } }) },
      { uid: 'bubble', id: cash, ...components({ lock: { type: 'bubble' } }) },
      { uid: 'timed', id: cash, ...components({ lock: { type: 'bubble' }, timer: { duration: 5 } }) },
    ],
    board: { tasks: { current: 'coins', collections: {} } },
  });
  const items = record.getMergeItems();
  expect(Object.keys(items)).toEqual(['renamed', 'vinyl', 'generator', 'auto', 'timed']);
  expect(items['renamed']).toMatchObject({ id: 22003, state: { components: {} } });
  expect(items['vinyl']).toMatchObject(
    components({ unlockByEntity: { entitiesToUnlock: { 'vinyl-3': 2 } } }),
  );
  for (const generator of [items['generator'], items['auto']])
    expect(generator.state).toEqual({ x: 1, y: 2, components: {} });
  expect(record.getMergeTasks().current).toBe('');
});

test.each([
  { spent: 4, left: 6, isLocked: false },
  { spent: 12, left: 0, isLocked: true },
])('a generator that was tapped $spent times has $left charges', async ({ spent, left, isLocked }) => {
  vi.spyOn(mergeHelper, 'getMergeItemConfig').mockReturnValue({
    generator: { maxGenerationCount: 10, maxGenerationCountToRemove: 30 },
  });
  const state = {
    charge: {},
    lock: { type: 'lockByChargeSpend' },
    lockOnChargeSpend: { currentEmitCount: spent },
  };
  const record = await migrate({ version: 63, items: [{ uid: 'a', id: 5, ...components(state) }] });
  const { state: migrated }: Partial<SavedMergeItem> = record.getMergeItem('a') || {};
  expect(migrated?.components?.['charge']).toEqual({ currentPartCount: left });
  expect('lock' in (migrated?.components ?? {})).toBe(isLocked);
});

test('the first orders, which are now a list of the front yard, go on where they were', async () => {
  const tasks = { current: 'main', collections: { main: { group: 4 } } };
  const record = await migrate({ version: 60, board: { tasks } });
  expect(record.getMergeTasks().collections).toEqual({ officeFrontYard: { group: 4 } });
});

test('rooms get missing marks and lose unknown furniture, and nobody stays in a seasonal one', async () => {
  const record = await migrate({
    version: 5,
    params: { currentRoomConfigId: rooms.chilloutXmas },
    rooms: {
      1: { uid: '1', configId: 0, items: { gone: { uid: 'gone', configId: 123_456_789 } } },
      2: { uid: '2', configId: rooms.officeTrophy, opened: true },
    },
    // For players who took part in a championship, the trophy room becomes complete.
    events: { championship: { eventStartCount: 1 } },
  });
  const [first, trophies] = Object.values(record.getRooms());
  expect(first).toMatchObject({ openNewRoomTaskCompleted: true, items: {} });
  expect(trophies).toMatchObject({ tasksComplete: true, roomTutorialStep: 3 });
  expect(trophies.tasks?.[1]).toEqual({ completed: true, rewarded: true });
  expect(record.getParam('currentRoomConfigId')).toBe(rooms.officeFrontYard);
});

test('events get missing dates and rewards, and some are removed', async () => {
  vi.useFakeTimers({ now: new Date('2025-03-04T12:00:00'), toFake: ['Date'] });
  const startedAt = '2025-03-02T00:00:00.000Z';
  const record = await migrate({
    version: 47,
    events: {
      cashDash: { startedAt },
      photoGallery: { endedAt: 5 },
      artGallery: {},
      valentine: {},
      officeParty: { startedAt, awaitExtensionStartedAt: 5 },
      springBoardGame: { endDate: 5 },
      preciseThrow: { startedAt },
      boardGameBattlePass: { params: { rewardsState: [{ default: true, extra: false }] } },
    },
  });
  const { events = {} } = record.data;
  expect(Object.keys(events).sort()).toEqual([
    'artGallery',
    'boardGameBattlePass',
    'cashDash',
    'officeParty',
    'preciseThrow',
    'springBoardGame',
  ]);
  expect(events).toMatchObject({
    // The next Thursday at 7 am.
    cashDash: { endDate: new Date('2025-03-06T07:00:00').toISOString() },
    springBoardGame: { endDate: 0 },
    // Three days after the start.
    preciseThrow: { startDate: startedAt, endDate: '2025-03-05T00:00:00.000Z' },
  });
  expect(events['officeParty']).toEqual({ startedAt, firstStartedAt: startedAt });
  const rewards = (events['boardGameBattlePass']['params'] as StoredRecord)['rewardsState'] as object[];
  expect([rewards.length, rewards[0], rewards[25]]).toEqual([
    26,
    { default: true, extra: false },
    { default: false, extra: false },
  ]);
});

// The lesson on chests was the second part of the one on the storage, which begins at level 4.
test.each([
  { completed: ['storage'], tutorial: {}, level: 1, chest: true },
  { completed: [], tutorial: { key: 'storage', currentStepIndex: 2 }, level: 9, chest: true },
  { completed: [], tutorial: { key: 'storage', currentStepIndex: 1 }, level: 9, chest: false },
  { completed: [], tutorial: {}, level: 4, chest: true },
  { completed: [], tutorial: {}, level: 3, chest: false },
])('chest tutorial done: $chest, after $completed, during $tutorial, at level $level', async (old) => {
  const board = { completedTutorials: old.completed, tutorial: old.tutorial };
  const record = await migrate({ version: 93, board, resources: { [level]: old.level } });
  expect(record.isTutorialCompleted('chest')).toBe(old.chest);
  expect(record.getMergeTutorial()).toEqual({});
});

test('the time of the last session and the count of welcomes are kept, and a rating is asked for again', async () => {
  const { record, tracker, actions } = await open({
    version: 91,
    params: { beforeLastActivity: 77, welcomeBackCount: 3 },
  });
  await record.checkMigration();
  expect(tracker.init.mock.calls).toEqual([
    [{ sessionNumber: 5, prevSessionStartedAt: 77, sessionStartedAt: expect.any(Number) }],
  ]);
  expect(record.getParam('welcomeBack')).toEqual({ count: 3 });
  expect(actions.run).toHaveBeenCalledWith('resetGameTask', { taskId: 'showRateWindow' });
});

test('a broken part of an old save is reported and does not keep the player out', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const record = await migrate({
    version: 100,
    events: { preciseThrow: { startedAt: 'long ago' } },
    params: { isAppRated: true },
  });
  expect(error.mock.calls[0][0]).toContain('step 100');
  expect([record.getParam('isAppRated'), record.getParam('lastMigrationNumber')]).toEqual([false, 103]);
});
