import { DI } from '@quorvane/corebits';
import { AnalyticsService } from '@quorvane/hostlink';
import { MemoryBacking, storage } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ActivityTracker } from '#scripts/activity-tracker/ActivityTracker';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { AppAnalyticsService } from './AppAnalyticsService';

interface Payload {
  data: Record<string, unknown>;
  extraData: Record<string, unknown>;
}

beforeEach(() => storage.setBacking(new MemoryBacking()));
afterEach(() => {
  vi.restoreAllMocks();
});

/** Starts the service. `log` returns what is sent for an event. Without `stored`, no player is loaded. */
async function reportsOf(stored?: SavedData) {
  const userStorage = stored ? (await openRecord(stored)).record : new UserStorage();
  const sent: Payload[] = [];
  const provider = {
    init: async () => {},
    setUserId: async () => {},
    logEvent: async (_name: string, payload: unknown) => sent.push(payload as Payload),
  };
  const events = [{ eventName: 'easter' }, { eventName: 'unknown' }];
  const di = new DI({
    MergeGameManager: DI.value({ getCurrentGameKey: () => 'main' }),
    EventGameManager: DI.value({ getActiveEvents: () => events }),
    EventGameAnalyticsAdapter: DI.value({
      getStartDateStampForEvent: ({ eventName }: { eventName: string }) =>
        eventName === 'easter' ? 20260405 : undefined,
    }),
  });
  const activityTracker = new ActivityTracker();
  const service = new AppAnalyticsService({
    service: new AnalyticsService({ provider }),
    userStorage,
    activityTracker,
    di,
  });
  await service.init();
  const log = async (data?: object, extra?: object): Promise<Payload> => {
    await service.logEvent('game', data as never, extra as never);
    return sent.at(-1)!;
  };
  return { service, userStorage, activityTracker, log };
}

/** The highest event count. After it, counting begins again at 0. */
const LAST_COUNT = 2 ** 32 - 2;
const done = { completed: true, rewarded: true };
const player: SavedData = {
  id: 'anna',
  createdAtServer: 77,
  resources: { [resourcesEnum.experienceLevel]: 12 },
  params: { currentRoomConfigId: 1, isPaidUser: 1, analyticsEventCount: LAST_COUNT },
  rooms: { r: { uid: 'r', configId: 1, tasks: { 1: done, 2: done, 3: { completed: true }, 4: {} } } },
  mergeGames: {
    main: { tasks: { current: 'studio', collections: { studio: { group: 3, completedCount: 8 } } } } as never,
  },
};

test('an event carries the player, the progress and the platform', async () => {
  const { log, activityTracker, userStorage } = await reportsOf(player);
  const activity = { totalGameTime: 1, sessionNumber: 2, isCheater: false } as never;
  activityTracker.init(activity);
  // The caller can name another player, but not another version.
  const { data, extraData } = await log({ type: 'started', appVersion: 'other', userInnerId: 'ben' });
  expect(data).toMatchObject({
    type: 'started',
    activeEvents: { easter: 20260405, unknown: 0 },
    appPlatform: 'google-play',
    page_title: null,
    userInnerId: 'ben',
    currentRoom: 'officeStudio',
    isPayer: true,
    userLevel: 12,
    mergeFieldKey: 'main',
    mergeTasksKey: 'studio',
    mergeTasksGroup: 3,
    mergeTasksCompletedInGroup: 8,
    // Done, but not rewarded yet.
    metaTaskId: 3,
  });
  expect(data['appVersion']).toMatch(/^\d/);
  expect(extraData).toMatchObject({ activity, userCreatedAt: 77, eventCount: LAST_COUNT });
  expect(userStorage.getParam('analyticsEventCount')).toBe(0);
  expect((await log({}, { userCreatedAt: 5 })).extraData).toMatchObject({ userCreatedAt: 5, eventCount: 0 });
});

test('before the player is loaded only the device is known', async () => {
  const { log, userStorage } = await reportsOf();
  const { data, extraData } = await log();
  expect(data).toMatchObject({ userInnerId: null, deviceID: expect.stringMatching(/^[\da-f]{20}$/) });
  expect(data).not.toHaveProperty('userLevel');
  expect(extraData).toMatchObject({ eventCount: 0, activity: null });
  expect(userStorage.getParam('analyticsEventCount')).toBeUndefined();
});

test('a device keeps its id between runs, or at least during a run if its storage is full', async () => {
  const { service } = await reportsOf();
  expect((await reportsOf()).service.getDeviceID()).toBe(service.getDeviceID());
  vi.spyOn(console, 'warn').mockReturnValue();
  storage.setBacking(new MemoryBacking(0));
  const full = (await reportsOf()).service;
  expect(full.getDeviceID()).toMatch(/^[\da-f]{20}$/);
  expect(full.getDeviceID()).toBe(full.getDeviceID());
});

test('a deleted game leaves no id on the device', async () => {
  const { service } = await reportsOf();
  service.getDeviceID();
  storage.clear();
  service.getDeviceID();
  expect(storage.get('__deviceID')).toBeNull();
});
