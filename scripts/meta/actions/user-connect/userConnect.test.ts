import { errorHook, storage } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { AuthEntry, SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { watchActions } from '../actions.fixture';
import { UserConnectAccountAction, UserLinkAccountAction } from './accounts';
import {
  UserConnectSignInStrategyChooseProgressBeforeRestartGame,
  UserConnectSignInStrategyRestartGameWithLocalStorageFlag,
} from './UserConnectSignInStrategy';
import { MergeUserDataAction } from './userData';

/** The statuses in `AuthConfig`, by the numbers that saved games hold. */
const [BOUND, FREE, TO_BIND, TO_FREE] = [1, 2, 3, 4];

let data: SavedData;
/** The accounts as the user manager has them once the backend has answered. */
let settled: AuthEntry[];
let saved: () => Promise<void>;
const accounts = {
  userStorage: {
    get data() {
      return data;
    },
    saved: () => saved(),
  },
  appUserManager: {
    getCurrentUser: () => ({ get: () => settled }) as never,
    accountsSettled: Promise.resolve(),
  },
};
const google = (status: number, id: unknown = '7') => ({ type: 'google', status, id }) as AuthEntry;

beforeEach(() => {
  data = { auth: [google(FREE)] };
  settled = [google(BOUND)];
  saved = async () => {};
});
afterEach(() => void vi.restoreAllMocks());

/** The account is found although its id is a number here and a text in the record. */
const link = () => new UserLinkAccountAction({ ...accounts, userAuthData: google(FREE, 7) }).run();

test.each([
  ['asks to free a bound account', BOUND, TO_FREE],
  ['asks to bind a free account', FREE, TO_BIND],
  ['repeats a waiting request to bind', TO_BIND, TO_BIND],
  ['repeats a waiting request to free', TO_FREE, TO_FREE],
])('the link action %s, and takes over the backend’s answer', async (_what, status, wished) => {
  const entry = google(status);
  data.auth = [entry];
  settled = [google(wished === TO_BIND ? BOUND : FREE)];
  await link();
  expect([entry.status, data.auth]).toEqual([wished, settled]);
});

test('a link request reaches the backend even when the device has no room to store it', async () => {
  const errors: unknown[] = [];
  const forget = errorHook.on((error) => void errors.push(error));
  saved = () => Promise.reject(new Error('no room'));
  await link();
  forget();
  expect([data.auth, errors]).toEqual([settled, [new Error('no room')]]);
});

test('a known account is bound again; a new one needs a sign-in, and the game restarts if that succeeds', async () => {
  storage.clear();
  const { callerOf, ran } = watchActions();
  const caller = callerOf([UserConnectAccountAction.CALLER_END_SIGN_IN, 'restart']);
  const signInStrategy = new UserConnectSignInStrategyRestartGameWithLocalStorageFlag({
    caller,
    flagsSetup: { again: true },
  });
  const signIn = vi.fn(async () => {
    ran.push(`signed in, flag: ${storage.get('again')}`);
    return {} as never;
  });
  const connect = async (authType: string) => {
    await new UserConnectAccountAction({
      ...accounts,
      authService: { signIn },
      authType,
      signInStrategy,
    }).run();
    // The action doesn't wait for the sign-in.
    await new Promise((resolve) => setTimeout(resolve));
  };
  await connect('google');
  expect([ran, data.auth]).toEqual([[], settled]);
  await connect('facebook');
  expect(ran).toEqual(['signed in, flag: true', 'restart']);
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  signIn.mockRejectedValueOnce(new Error('refused'));
  await connect('facebook');
  expect([ran.length, error.mock.calls.length]).toEqual([2, 1]);
});

test('the player chooses his record before the game restarts; without an id nothing is merged', async () => {
  const { callerOf, ran } = watchActions();
  const Choose = UserConnectSignInStrategyChooseProgressBeforeRestartGame;
  const caller = callerOf(
    [Choose.SYNC_USER_DATA, 'sync'],
    [UserConnectAccountAction.CALLER_END_SIGN_IN, 'restart'],
  );
  // The sync is what asks the player.
  await new Choose({ caller }).execute();
  expect(ran).toEqual(['sync', 'restart']);
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const merge = vi.fn(async () => {});
  for (const id of ['', 'anna']) await new MergeUserDataAction({ id, userManager: { merge } }).run();
  expect(merge.mock.calls).toEqual([['anna']]);
});
