import { AuthService } from '@quorvane/hostlink';
import { WindowComponent } from '@quorvane/playrig';
import { MemoryBacking, storage } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Authorization } from '#scripts/auth-service/Authorization';
import { SessionAuthProvider } from '#scripts/auth-service/SessionAuthProvider';
import { backendFailure } from '#scripts/backend/BackendResponse';
import { config } from '#scripts/configs/config';
import { AuthConfig, UserAuthConfig } from '../AuthConfig';
import { UserData } from '../UserData';
import { UserDataDefaults } from '../UserDataDefaults';
import type { ActivityRecord } from '../UserRecord';
import { ActivityUserManagerHandler } from './ActivityUserManagerHandler';
import { BindUserManagerHandler } from './BindUserManagerHandler';
import { GiveAuthRewardUserManagerHandler } from './GiveAuthRewardUserManagerHandler';
import { MergeUserManagerHandler } from './MergeUserManagerHandler';
import { ResetUserManagerHandler } from './recordHandlers';
import { PlatformSessionCheckUserManagerHandler, SessionCheckUserManagerHandler } from './sessionHandlers';

const manager = {
  isBackendKnown: true,
  save: vi.fn(async () => true),
  bind: vi.fn(async () => {}),
  backgroundWork: Promise.resolve() as Promise<unknown>,
  inBackground(work: Promise<unknown>) {
    manager.backgroundWork = work;
  },
};
const phone: Authorization = { type: 'device', userId: 'phone' };

beforeEach(() => {
  vi.useFakeTimers({ now: 1_000_000 });
  storage.setBacking(new MemoryBacking());
});
afterEach(() => {
  vi.useRealTimers();
  vi.resetAllMocks();
});

/** Status 1 is bound, 2 unbound, 3 waits to be bound, 4 waits to be unbound. */
const account = (status: number, id = 'phone') => ({ type: 'device', status, id });

function bindingHandler(canAutoBind = true) {
  const device = new AuthConfig({ type: 'device', canBind: true, canAutoBind });
  return new BindUserManagerHandler(new UserAuthConfig([device]));
}

test.each([
  // Accounts before, the backend's error code (1 unknown, 3 already bound, 4 not bound), accounts after,
  // requests.
  ['a new account is bound', [], null, [account(1)], ['bind']],
  ['one that the backend had bound before counts as bound', [account(3)], 3, [account(1)], ['bind']],
  ['one that the backend refuses keeps waiting', [account(3)], 1, [account(3)], ['bind']],
  ['one that the backend had not bound counts as unbound', [account(4)], 4, [account(2)], ['unbind']],
  ['a bound one is left alone', [account(1)], null, [account(1)], []],
  [
    'the current account is not unbound in place of an older one',
    [account(1), account(4, 'old')],
    null,
    [account(1), account(4, 'old')],
    [],
  ],
])('accounts of a record: %s', async (_case, auth, failure, expected, actions) => {
  if (failure !== null) manager.bind.mockRejectedValue(backendFailure(failure));
  const record = new UserData('a', { auth });
  await bindingHandler().beforeSave(manager, [phone], record);
  await manager.backgroundWork;
  expect(record.get('auth')).toEqual(expected);
  expect(manager.bind.mock.calls.map(([action]: unknown[]) => action)).toEqual(actions);
});

test('accounts are bound unasked only where allowed, and not before the backend has the record', async () => {
  const record = new UserData('a');
  await bindingHandler(false).beforeSave(manager, [phone], record);
  record.id = '';
  await bindingHandler().beforeSave(manager, [phone], record);
  await manager.backgroundWork;
  expect(record.get('auth')).toEqual([]);
});

test('a save does not wait for a backend that is silent', async () => {
  manager.bind.mockReturnValue(new Promise(() => {}));
  // Would never end if it waited.
  await bindingHandler().beforeSave(manager, [phone], new UserData('a'));
});

class Tracker {
  activity: ActivityRecord | null = null;
  init(activity: ActivityRecord): void {
    this.activity = { ...activity };
  }
  track(): void {}
  getActivity(): ActivityRecord | null {
    return this.activity && { ...this.activity };
  }
}

const played = {
  totalGameTime: 50,
  sessionNumber: 4,
  isCheater: true,
  sessionStartedAt: 9,
  prevSessionStartedAt: 1,
};

// The estimate: a session for every 300 saves and the one that begins now, and 3.5 seconds for each save.
test.each([
  ['goes on with the next session', played, 7, { ...played, sessionNumber: 5 }],
  ['is estimated from the saves', {}, 600, { totalGameTime: 2_100_000, sessionNumber: 3, isCheater: false }],
  ['counts half a session as a whole one', undefined, 150, { totalGameTime: 525_000, sessionNumber: 2 }],
  ['is reported when it is damaged', { ...played, sessionNumber: '4' }, 7, null],
])('the activity of a stored record %s', async (_case, activity, _updateCount, expected) => {
  const event = vi.fn();
  const activityTracker = new Tracker();
  const handler = new ActivityUserManagerHandler({ activityTracker, sdks: { analytics: { event } } });
  const record = new UserData('a', { activity, _updateCount });
  // While there are two records to choose from, nothing happens.
  await handler.afterSync(manager, [], [record, new UserData('b')]);
  expect([activityTracker.activity, event.mock.calls]).toEqual([null, []]);
  await handler.afterSync(manager, [], [record]);
  if (expected) expect(record.getActivity()).toMatchObject(expected);
  else
    expect(event).toHaveBeenCalledWith('game:error', expect.objectContaining({ name: 'Invalid activity' }));
  expect(activityTracker.activity === null).toBe(expected === null);
});

test.each([
  ['it', 0, [5, 40]],
  ['the one of his account', 1, [4, 41]],
])(
  'a player with a record made offline, who goes on with %s, keeps its activity',
  async (_, choice, sessions) => {
    const sdks = { analytics: { event: vi.fn() } };
    const handler = new ActivityUserManagerHandler({ activityTracker: new Tracker(), sdks });
    const records = [
      new UserData('', { activity: { ...played, savedBy: { phone: 7 } } }),
      new UserData('a', { activity: { ...played, sessionNumber: 40 } }),
    ];
    // Called again, as after a first attempt to create the record at the backend has failed.
    for (let tries = 0; tries < 2; tries++) await handler.beforeCreate(manager, [], records[0]!);
    await handler.afterSync(manager, [], records);
    await handler.afterSync(manager, [], [records[choice]!]);
    expect(records.map((record) => record.getActivity()?.sessionNumber)).toEqual(sessions);
    expect(records[choice]!.getActivity()).toMatchObject({ totalGameTime: 50, prevSessionStartedAt: 1 });
  },
);

test('the record keeps which devices have saved it, and the statistics never get this', async () => {
  const activityTracker = new Tracker();
  const handler = new ActivityUserManagerHandler({
    activityTracker,
    sdks: { analytics: { event: vi.fn() } },
  });
  const record = new UserData('a', { activity: { ...played, savedBy: { phone: 7 } } });
  await handler.afterSync(manager, [], [record]);
  await handler.beforeSave(manager, [], record);
  expect(record.getActivity()).toMatchObject({ sessionNumber: 5, savedBy: { phone: 7 } });
  expect(activityTracker.activity).not.toHaveProperty('savedBy');
});

test('a reset keeps accounts, origin, save counts and what was paid for, and starts the rest over', async () => {
  const paid = {
    isPaidUser: true,
    grantedPurchases: ['store:gems:1'],
    movedPurchases: ['store:gems:2'],
    movedTickets: { 'store:pass:3': 'pass' },
  };
  const record = new UserData('a', {
    activity: { ...played, savedBy: { phone: 5 } },
    _updateCount: 5,
    createdAt: 7,
    auth: [account(1)],
    params: { ...paid, level: 3 },
    mergedIds: ['b'],
    adjustDeviceId: 'ad',
    resources: { 1: 900 },
  });
  const defaults = new UserDataDefaults({ params: { settings: {} }, resources: { 1: 0 } });
  await new ResetUserManagerHandler(defaults).beforeReset(manager, [], record);
  expect(record.data).toMatchObject({
    _updateCount: 6,
    _resetedCount: 1,
    createdAt: 7,
    resetedAt: 1_000_000,
    auth: [account(1)],
    // The backend keeps this list itself.
    mergedIds: [],
    activity: { savedBy: { phone: 5 } },
    adjustDeviceId: 'ad',
    resources: { 1: 0 },
  });
  expect(record.getParams()).toEqual({ ...paid, settings: {} });
  expect(record.changed).toContain('resources');
});

interface ChoiceOptions {
  mergeData: { id: string; roomLabel: string }[];
  callbacks: { event: number; callback(): void }[];
}

test('the player chooses between records by their furthest story rooms, and the game waits', async () => {
  const { rooms, roomsConfig } = config.meta;
  const story = Object.values(roomsConfig).filter((room) => room.available && !room.eventRoom && room.rank);
  const [near, far] = story.sort((a, b) => a.rank! - b.rank!);
  const eventRoom = Object.values(roomsConfig).find((room) => room.eventRoom)!;
  const opened = [far!, near!, eventRoom].map(({ configId }, index) => [index, { configId, opened: true }]);
  const run = vi.fn(async (_key: string, _options: object) => {});
  const choosing = new MergeUserManagerHandler({ actionManager: { run }, mergeAction: 'choose' });

  // The backend doesn't have the second record yet.
  await choosing.afterSync(manager, [], [new UserData('a'), new UserData()]);
  expect(run).not.toHaveBeenCalled();

  run.mockImplementation(async (_key, options) => {
    const { callbacks } = options as ChoiceOptions;
    callbacks.find(({ event }) => event === WindowComponent.EVENT_SHOW)!.callback();
    setTimeout(callbacks.find(({ event }) => event === WindowComponent.EVENT_HIDDEN)!.callback, 60_000);
  });
  let isChosen = false;
  const records = [new UserData('a', { rooms: Object.fromEntries(opened) }), new UserData('b')];
  const choice = choosing.afterSync(manager, [], records).then(() => {
    isChosen = true;
  });
  await vi.advanceTimersByTimeAsync(59_000);
  expect(isChosen).toBe(false);
  await vi.advanceTimersByTimeAsync(1000);
  await choice;
  const { mergeData } = run.mock.calls[0]![1] as ChoiceOptions;
  // The second record has no rooms, which counts as the first room.
  expect(mergeData.map(({ roomLabel }) => roomLabel)).toEqual([
    `${rooms[far!.configId]}Full`,
    `${rooms[0]}Full`,
  ]);
});

test('a choice that cannot be shown does not hold up the game', async () => {
  const records = [new UserData('a'), new UserData('b')];
  const choose = (run: () => Promise<void>) =>
    new MergeUserManagerHandler({ actionManager: { run }, mergeAction: 'choose' }).afterSync(
      manager,
      [],
      records,
    );
  await choose(async () => {});
  // The user manager ignores the error, and the game starts.
  await expect(choose(() => Promise.reject(new Error('no window')))).rejects.toThrow('no window');
});

test('the device uses the session of its record, unless the record belongs to somebody else', async () => {
  const service = new AuthService({ providers: [new SessionAuthProvider({ id: '_sessionId' })] });
  const all = [{ type: 'google', userId: 'me' }, await service.signIn('session')];
  const own = new UserData('a', { auth: [{ type: 'session', status: 1, id: 'older' }] });
  await new SessionCheckUserManagerHandler(service).afterLoad(manager, all, [own]);
  expect([all[1]!.userId, (await service.signIn('session')).userId]).toEqual(['older', 'older']);

  const records = [new UserData('b', { auth: [{ type: 'google', status: 1, id: 'you' }] }), own];
  await new PlatformSessionCheckUserManagerHandler(service, 'google').afterLoad(manager, all, records);
  expect(records).toEqual([null, own]);
  // A new random id.
  expect(all[1]!.userId).toMatch(/^[0-9a-f]{64}$/);
});

test('the reward is offered once, and to signed-in players only if they have just signed in for it', async () => {
  const params: Record<string, unknown> = {};
  const userStorage = {
    getParam: (name: string) => params[name],
    setParam: (name: string, value: unknown) => Object.assign(params, { [name]: value }),
  };
  const options = { userStorage, localStorageFlagRequired: 'signIn', requiredAuthTypes: ['device'] };
  const reward = new GiveAuthRewardUserManagerHandler(options);
  const record = new UserData('a', { params: {} });
  await reward.beforeSave(manager, [phone], record);
  expect(params).toEqual({});

  storage.set('signIn', 'true');
  await reward.beforeSave(manager, [phone], record);
  // Another handler clears the flag in the same save.
  storage.remove('signIn');
  await reward.afterSave();
  expect([storage.get('signIn'), record.changed.includes('params')]).toEqual(['true', true]);
  expect(record.getParams()).toEqual({
    _isLoginRewardAvailable: true,
    _isLoginRewardCanReceive: true,
    _isLoginRewardReceived: false,
  });

  // The player has taken the reward, and signs in for it again.
  Object.assign(params, {
    _isLoginRewardReceived: true,
    _isLoginRewardAvailable: false,
    _isLoginRewardCanReceive: false,
  });
  await reward.afterSync(manager, [phone], [record], record);
  expect([params['_isLoginRewardAvailable'], storage.get('signIn')]).toEqual([false, null]);
});
