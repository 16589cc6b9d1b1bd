import { type Backing, MemoryBacking, storage } from '@quorvane/stage';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { Authorization } from '#scripts/auth-service/Authorization';
import { BackendRequester } from '#scripts/backend/BackendRequester';
import { playerToken } from '#scripts/backend/playerToken';
import { AuthConfig, UserAuthConfig } from '#scripts/user/AuthConfig';
import { CompositeUserManagerHandler } from '#scripts/user/CompositeUserManagerHandler';
import { BindUserManagerHandler } from '#scripts/user/handlers/BindUserManagerHandler';
import { MergeUserManagerHandler } from '#scripts/user/handlers/MergeUserManagerHandler';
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
}, 120_000);
afterAll(() => backend.close());
beforeEach(() => vi.spyOn(console, 'debug').mockImplementation(() => {}));
afterEach(async () => {
  // A game that still had something to send would go on trying beside the tests that follow.
  for (const game of started.splice(0)) if (!game.manager.saveConflict) await game.settled();
  vi.restoreAllMocks();
});

const PAUSE = 5;
const started: { manager: UserManager; settled: () => Promise<void> }[] = [];

/** Starts the game on a phone. The player always chooses the record named by `choose`. */
async function start(phone: Backing, accounts: Authorization[], choose?: () => string) {
  storage.setBacking(phone);
  playerToken.forget();
  const defaults = new UserDataDefaults({ resources: { 1: 0 } });
  const accountTypes = ['device', 'google'].map(
    (type) => new AuthConfig({ type, canBind: true, canAutoBind: true }),
  );
  const actionManager = { run: async () => void (choose && (await manager.merge(choose()))) };
  const localStorage = new UserLocalStorage({ platform: 'google-play' });
  const backendStorage = new UserBackendStorage({
    platform: 'google-play',
    backendRequester: new BackendRequester({ backendUrl: backend.url.replace('v1', 'v2') }),
    appAnalyticsService: { getDeviceID: () => 'phone' },
    savingDelay: PAUSE,
  });
  const manager: UserManager = new UserManager({
    localStorage,
    backendStorage,
    authService: { getAuthorizations: () => accounts },
    handler: new CompositeUserManagerHandler([
      new ResetUserManagerHandler(defaults),
      new CreateUserManagerHandler(defaults),
      new BindUserManagerHandler(new UserAuthConfig(accountTypes)),
      new MergeUserManagerHandler({ actionManager, mergeAction: 'choose' }),
      new UpdateCounterUserManagerHandler(),
    ]),
  });
  const adapter = new UserAdapter({ userManager: manager, savingDelay: PAUSE });
  const { data } = await adapter.load(true);
  const earn = async (coins: number) => {
    data.resources = { 1: coins };
    return adapter.save(data);
  };
  /** Everything has reached the backend. */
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
        { timeout: 15_000, interval: 1 },
      );
    } while (accounts !== manager.accountsSettled);
  };
  started.push({ manager, settled });
  return { manager, adapter, data, earn, settled };
}

test('a long evening of play, with a reset in it, never looks like another copy of the game', async () => {
  const device = newAccount();
  const { manager, adapter, data, earn, settled } = await start(new MemoryBacking(), [device]);
  for (let coins = 1; coins <= 30; coins++) {
    earn(coins);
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

test('two copies of a game at once: the second to save hears of it, the first loses nothing', async () => {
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

test('the games of two phones become one when the player signs in on both', async () => {
  const [oldPhone, newPhone] = [new MemoryBacking(), new MemoryBacking()];
  const [oldDevice, newDevice, google] = [newAccount(), newAccount(), newAccount('google')];
  const first = await start(oldPhone, [oldDevice, google]);
  await first.earn(900);
  await first.settled();
  const second = await start(newPhone, [newDevice]);
  await second.earn(3);
  await second.settled();

  const joined = await start(newPhone, [newDevice, google], () => first.data.id!);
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
