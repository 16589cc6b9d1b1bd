import { TimeBudget } from '@quorvane/hostlink';
import { type Backing, MemoryBacking, storage } from '@quorvane/stage';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { Authorization } from '#scripts/auth-service/Authorization';
import { BackendRequester } from '#scripts/backend/BackendRequester';
import { type BackendResponse, backendFailure } from '#scripts/backend/BackendResponse';
import { playersUrl } from '#scripts/backend/playersUrl';
import { playerToken } from '#scripts/backend/playerToken';
import { AuthConfig, UserAuthConfig } from '#scripts/user/AuthConfig';
import { CompositeUserManagerHandler } from '#scripts/user/CompositeUserManagerHandler';
import { BindUserManagerHandler } from '#scripts/user/handlers/BindUserManagerHandler';
import { type MergeOption, MergeUserManagerHandler } from '#scripts/user/handlers/MergeUserManagerHandler';
import {
  CreateUserManagerHandler,
  ResetUserManagerHandler,
  UpdateCounterUserManagerHandler,
} from '#scripts/user/handlers/recordHandlers';
import { UserAdapter } from '#scripts/user/UserAdapter';
import { UserBackendStorage } from '#scripts/user/UserBackendStorage';
import { UserDataDefaults } from '#scripts/user/UserDataDefaults';
import { UserLocalStorage } from '#scripts/user/UserLocalStorage';
import { UserManager } from '#scripts/user/UserManager';
import { newAccount, type TestBackend, testBackend } from './backend.fixture';

let backend: TestBackend;

beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.close());
beforeEach(() => vi.spyOn(console, 'debug').mockImplementation(() => {}));
afterEach(async () => {
  // A game with something left to send would keep trying during the following tests.
  for (const game of started.splice(0)) if (!game.manager.saveConflict) await game.settled();
  vi.restoreAllMocks();
});

/** Milliseconds by which a game delays each save. */
const SAVING_DELAY = 5;
/** An hour of play, in saves. The game asks the player before it gives up that many. */
const AN_HOUR = 30;
const started: { manager: UserManager; settled: () => Promise<void> }[] = [];

interface StartOptions {
  /** Picks the record that the player keeps. */
  choose?: (offered: readonly MergeOption[]) => string;
  isOffline?: boolean;
}

/** Starts the game on a phone. */
async function start(
  phone: Backing,
  accounts: Authorization[],
  { choose, isOffline = false }: StartOptions = {},
) {
  storage.setBacking(phone);
  playerToken.forget();
  const defaults = new UserDataDefaults({ resources: { 1: 0 } });
  const accountTypes = ['device', 'google'].map(
    (type) => new AuthConfig({ type, canBind: true, canAutoBind: true }),
  );
  /** The coins in each record that the player could choose from, for each time he was asked. */
  const offers: number[][] = [];
  const run = async (_key: string, options: object) => {
    const { mergeData } = options as { mergeData: MergeOption[] };
    offers.push(mergeData.map(({ resources }) => resources![1]!));
    if (choose) await manager.merge(choose(mergeData));
  };
  /** The connection to the backend. While it is down, requests fail; once it is dead, they never end. */
  const line: { state: 'up' | 'down' | 'dead' } = { state: isOffline ? 'down' : 'up' };
  const client = new BackendRequester({ backendUrl: playersUrl(backend.url) });
  const ask = <T>(question: () => Promise<BackendResponse<T>>): Promise<BackendResponse<T>> => {
    if (line.state === 'dead') return new Promise(() => {});
    return line.state === 'up' ? question() : Promise.resolve(backendFailure(0));
  };
  const localStorage = new UserLocalStorage({ platform: 'google-play' });
  const backendStorage = new UserBackendStorage({
    platform: 'google-play',
    backendRequester: {
      post: <T>(path: string, body: string) => ask(() => client.post<T>(path, body)),
      put: <T>(path: string, body: string) => ask(() => client.put<T>(path, body)),
    },
    appAnalyticsService: { getDeviceID: () => 'phone' },
    savingDelay: SAVING_DELAY,
  });
  const manager: UserManager = new UserManager({
    localStorage,
    backendStorage,
    authService: { getAuthorizations: () => accounts },
    handler: new CompositeUserManagerHandler([
      new ResetUserManagerHandler(defaults),
      new CreateUserManagerHandler(defaults),
      new BindUserManagerHandler(new UserAuthConfig(accountTypes)),
      new MergeUserManagerHandler({ actionManager: { run }, mergeAction: 'choose' }),
      new UpdateCounterUserManagerHandler(),
    ]),
  });
  const adapter = new UserAdapter({ userManager: manager, savingDelay: SAVING_DELAY });
  // On a busy machine the backend may need longer than a player would wait.
  const { data } = await adapter.load(true, new TimeBudget(60));
  const earn = async (coins: number) => {
    data.resources = { 1: coins };
    return adapter.save(data);
  };
  /** Waits until everything has reached the backend. */
  const settled = async () => {
    let accounts: Promise<unknown>;
    do {
      accounts = manager.accountsSettled;
      await accounts;
      await vi.waitUntil(
        () =>
          !backendStorage.saving &&
          manager.notSavedProperties.length === 0 &&
          manager.getCurrentUser()!.data.resources![1] === data.resources![1],
        { interval: 1 },
      );
    } while (accounts !== manager.accountsSettled);
  };
  const game = { manager, settled };
  started.push(game);
  /** Plays for an hour, with this many coins in each save. */
  const playOn = async (coins: number) => {
    for (let save = 0; save < AN_HOUR; save++) await earn(coins);
  };
  /** Cuts the game off from the backend for good. */
  const kill = () => {
    line.state = 'dead';
    started.splice(started.indexOf(game), 1);
  };
  return { ...game, adapter, data, earn, playOn, kill, line, offers };
}

test('a long session with a reset never counts as another copy of the game', async () => {
  const device = newAccount();
  const { manager, adapter, data, earn, settled } = await start(new MemoryBacking(), [device]);
  for (let coins = 1; coins <= 30; coins++) {
    earn(coins);
    // Some saves begin before the last one has ended.
    await new Promise((resolve) => setTimeout(resolve, coins % 4));
    if (coins === 15) Object.assign(data, (await adapter.reset()).data);
  }
  await settled();
  expect(manager.saveConflict).toBe(false);
  const elsewhere = await start(new MemoryBacking(), [device]);
  expect(elsewhere.data).toMatchObject({ id: data.id, resources: { 1: 30 }, _resetedCount: 1 });
  expect(elsewhere.data.auth).toEqual([
    { type: 'device', status: AuthConfig.BINDED_STATUS, id: device.userId },
  ]);
});

test('of two open copies of a game the older one notices the conflict, and the newer one loses nothing', async () => {
  const device = newAccount();
  const first = await start(new MemoryBacking(), [device]);
  await first.earn(1);
  await first.settled();
  const second = await start(new MemoryBacking(), [device]);
  await second.earn(50);
  await second.settled();
  await first.earn(2);
  await vi.waitUntil(() => first.manager.saveConflict);
  expect(second.manager.saveConflict).toBe(false);
  const third = await start(new MemoryBacking(), [device]);
  expect(third.data.resources).toEqual({ 1: 50 });
});

test('a player’s devices bring their game into a new database as one, and stay signed in', async () => {
  const [phone, tablet] = [new MemoryBacking(), new MemoryBacking()];
  const [phoneId, tabletId, google] = [newAccount(), newAccount(), newAccount('google')];
  const play = async (device: Backing, accounts: Authorization[], coins: number) => {
    const game = await start(device, accounts);
    await game.earn(coins);
    await game.settled();
    return game;
  };
  const lost = [await play(phone, [phoneId, google], 1), await play(tablet, [tabletId, google], 70)];
  for (const { kill } of lost) kill();
  await backend.database.query('DELETE FROM players WHERE id = $1', [lost[0]!.data.id]);
  await backend.restart('a new secret, as for each new database');

  await (await start(phone, [phoneId, google])).settled();
  const joined = await start(tablet, [tabletId, google]);
  expect([joined.data.resources, joined.offers]).toEqual([{ 1: 70 }, []]);
  await joined.settled();
  expect((await start(tablet, [tabletId])).data.resources).toEqual({ 1: 70 });

  await backend.database.query('DELETE FROM players WHERE id = $1', [joined.data.id]);
  expect((await start(phone, [phoneId, google])).data.resources).toEqual({ 1: 0 });
});

test('a phone that has loaded a game, but not saved it yet, keeps it if the database is lost', async () => {
  const [phone, device] = [new MemoryBacking(), newAccount()];
  await (await start(new MemoryBacking(), [device])).settled();
  const saving = vi.spyOn(BackendRequester.prototype, 'put').mockResolvedValue(backendFailure(0));
  const { data, earn, kill } = await start(phone, [device]);
  await earn(7);
  kill();
  saving.mockRestore();
  await backend.database.query('DELETE FROM players WHERE id = $1', [data.id]);
  vi.spyOn(playerToken, 'databaseName', 'get').mockReturnValue('an empty one');
  expect((await start(phone, [device])).data.resources).toEqual({ 1: 7 });
});

test('after a new secret a game keeps its accounts, also one that isn’t signed in', async () => {
  const phone = new MemoryBacking();
  const [device, google] = [newAccount(), newAccount('google')];
  await (await start(phone, [device, google])).settled();
  await backend.restart('a new secret, as for a restored backup');
  expect((await start(phone, [device])).data.auth).toMatchObject([{ type: 'device' }, { type: 'google' }]);
});

test('a player whose sign-in fails goes on playing, and is saved once it succeeds', async () => {
  const phone = new MemoryBacking();
  const device = newAccount();
  await (await start(phone, [device])).settled();
  const accounts: Authorization[] = [];
  const { manager, earn, settled } = await start(phone, accounts);
  await earn(5);
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(manager.saveConflict).toBe(false);
  accounts.push(device);
  await earn(6);
  await settled();
  expect((await start(new MemoryBacking(), [device])).data.resources).toEqual({ 1: 6 });
});

test('if only one of two accounts signs in, and not the game’s own, the player goes on until that does, too', async () => {
  const phone = new MemoryBacking();
  const google = newAccount('google');
  await (await start(phone, [google])).settled();
  const accounts = [newAccount()];
  const { earn, settled, line } = await start(phone, accounts, { isOffline: true });
  await earn(5);
  line.state = 'up';
  await vi.waitUntil(() => playerToken.databaseName);
  accounts.push(google);
  expect(await earn(6)).toMatchObject({ conflict: false });
  await settled();
  expect((await start(new MemoryBacking(), [google])).data.resources).toEqual({ 1: 6 });
});

test('the games of two phones become one when the player signs in on both', async () => {
  const [oldPhone, newPhone] = [new MemoryBacking(), new MemoryBacking()];
  const [oldDevice, newDevice, google] = [newAccount(), newAccount(), newAccount('google')];
  const first = await start(oldPhone, [oldDevice, google]);
  await first.earn(900);
  await first.settled();
  const second = await start(newPhone, [newDevice]);
  await second.earn(3);
  await second.settled();

  const joined = await start(newPhone, [newDevice, google], {
    choose: () => first.data.id!,
  });
  expect(joined.data).toMatchObject({
    id: first.data.id,
    resources: { 1: 900 },
    mergedIds: [second.data.id],
  });
  await joined.earn(901);
  await joined.settled();
  const back = await start(oldPhone, [oldDevice, google]);
  expect(back.data).toMatchObject({ id: first.data.id, resources: { 1: 901 } });
  expect(joined.manager.saveConflict).toBe(false);
});

test('a player who signs in after playing offline can keep the progress not yet saved', async () => {
  const [device, google] = [newAccount(), newAccount('google')];
  const older = await start(new MemoryBacking(), [newAccount(), google]);
  await older.earn(900);
  await older.settled();
  const phone = new MemoryBacking();
  const first = await start(phone, [device]);
  await first.earn(3);
  await first.settled();
  first.line.state = 'down';
  await first.earn(70);
  first.kill();

  const joined = await start(phone, [device, google], {
    choose: (offered) => offered.find(({ resources }) => resources![1] === 70)!.id,
  });
  expect([joined.offers.map((one) => one.sort()), joined.data.resources]).toEqual([[[70, 900]], { 1: 70 }]);
  await joined.settled();
  const elsewhere = await start(new MemoryBacking(), [google]);
  expect([elsewhere.data.resources, elsewhere.offers]).toEqual([{ 1: 70 }, []]);
});

/** Starts the same game on a player's phone and tablet. */
async function twoDevices() {
  const google = newAccount('google');
  const [phone, tablet] = [new MemoryBacking(), new MemoryBacking()];
  const [onPhone, onTablet] = [
    [newAccount(), google],
    [newAccount(), google],
  ];
  const first = await start(phone, onPhone);
  await first.earn(1);
  await first.settled();
  const second = await start(tablet, onTablet);
  await second.earn(2);
  await second.settled();
  return {
    startPhone: (options?: StartOptions) => start(phone, onPhone, options),
    startTablet: (options?: StartOptions) => start(tablet, onTablet, options),
  };
}

test.each([
  // The coins in the copy that the player keeps, and the hours on the phone. With two hours on the tablet,
  // the kept copy has fewer saves than the other each time.
  ['what was bought on the phone', 900, 1],
  ['what was played on the tablet', 50, 3],
])('after playing apart on two devices, the player keeps %s and is asked once', async (_, kept, hours) => {
  const { startPhone, startTablet } = await twoDevices();
  const offline = await startTablet({ isOffline: true });
  await offline.playOn(49);
  await offline.playOn(50);
  offline.kill();
  const phone = await startPhone();
  // The player has bought something on the phone.
  phone.data.params = { lastPaymentDate: 5 };
  for (let hour = 0; hour < hours; hour++) await phone.playOn(900);
  await phone.settled();

  const tablet = await startTablet({
    choose: (offered) => offered.find(({ resources }) => resources![1] === kept)!.id,
  });
  expect(tablet.offers).toEqual([[50, 900]]);
  expect([tablet.data.id, tablet.data.resources]).toEqual([phone.data.id, { 1: kept }]);
  await tablet.earn(kept + 1);
  await tablet.settled();
  for (const startNext of [startPhone, startTablet]) {
    const next = await startNext();
    expect([next.data.resources, next.offers]).toEqual([{ 1: kept + 1 }, []]);
  }
});

test('a long session that began offline wins over two taps on the phone', async () => {
  const { startPhone, startTablet } = await twoDevices();
  const tablet = await startTablet({ isOffline: true });
  await tablet.playOn(50);
  const phone = await startPhone();
  await phone.earn(3);
  await phone.earn(4);
  await phone.settled();
  tablet.line.state = 'up';
  await tablet.earn(51);
  await tablet.settled();
  expect(tablet.manager.saveConflict).toBe(false);
  const next = await startPhone();
  expect([next.data.resources, next.offers]).toEqual([{ 1: 51 }, []]);
});

test('a player who changes devices goes on where he played last, without being asked', async () => {
  const { startPhone, startTablet } = await twoDevices();
  const phone = await startPhone();
  await phone.settled();
  phone.line.state = 'down';
  await phone.earn(5);
  phone.kill();
  const tablet = await startTablet();
  await tablet.playOn(70);
  await tablet.settled();
  const back = await startPhone();
  expect([back.data.resources, back.offers]).toEqual([{ 1: 70 }, []]);
  await back.earn(71);
  await back.settled();
  const again = await startTablet();
  expect([again.data.resources, again.offers]).toEqual([{ 1: 71 }, []]);
});

test('on a shared tablet both sisters keep their games', async () => {
  const [tablet, annsPhone, beasPhone] = [newAccount(), newAccount(), newAccount()];
  const [ann, bea] = [newAccount('google'), newAccount('google')];
  const play = async (accounts: Authorization[], coins: number, choose?: StartOptions['choose']) => {
    const game = await start(new MemoryBacking(), accounts, { choose });
    await game.earn(coins);
    await game.settled();
    return { id: game.data.id!, wasAsked: game.offers.length > 0 };
  };
  const { id: annsGame } = await play([annsPhone, ann], 10);
  const { id: beasGame } = await play([beasPhone, bea], 20);
  expect(await play([tablet, ann], 11)).toEqual({ id: annsGame, wasAsked: false });
  expect(await play([tablet, bea], 21, () => beasGame)).toEqual({ id: beasGame, wasAsked: true });
  expect(await play([annsPhone, ann], 12)).toEqual({ id: annsGame, wasAsked: false });
  // Ann has taken the wrong game, and finds her own on her phone.
  expect(await play([tablet, ann], 13, () => beasGame)).toEqual({ id: beasGame, wasAsked: true });
  expect(await play([annsPhone, ann], 14, () => annsGame)).toEqual({ id: annsGame, wasAsked: true });
  expect(await play([beasPhone, bea], 22)).toEqual({ id: beasGame, wasAsked: false });
});

test('on a shared tablet one sister’s choice does not cost the other her unsaved progress', async () => {
  const [tablet, annsPhone, beasPhone] = [newAccount(), newAccount(), newAccount()];
  const [ann, bea] = [newAccount('google'), newAccount('google')];
  const beas = await start(new MemoryBacking(), [beasPhone, bea]);
  await beas.settled();
  const onPhone = await start(new MemoryBacking(), [annsPhone, ann]);
  await onPhone.settled();
  const shared = new MemoryBacking();
  const onTablet = await start(shared, [tablet, ann]);
  await onTablet.settled();
  onTablet.line.state = 'down';
  await onTablet.playOn(50);
  onTablet.kill();
  const next = await start(shared, [tablet, bea], { choose: () => beas.data.id! });
  expect([next.offers.length, next.data.id]).toEqual([1, beas.data.id]);
  await next.settled();
  expect((await start(new MemoryBacking(), [annsPhone, ann])).data.resources).toEqual({ 1: 50 });
});
