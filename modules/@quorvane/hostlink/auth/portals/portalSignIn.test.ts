import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CrazyGamesPlatformSDK, YandexGamesPlatformSDK } from '../../portals';
import type { AuthPayload } from '../AuthPayload';
import {
  CrazyGamesAuthProvider,
  DialogCrazyGamesAuthProvider,
  DialogMicrosoftStartAuthProvider,
  DialogYandexGamesAuthProvider,
  MicrosoftStartAuthProvider,
  YandexGamesAuthProvider,
} from '.';

type User = Record<string, unknown> | null;

/** The portal's page: nobody is signed in until the prompt is answered. */
class Portal {
  user: User = null;
  prompts = 0;
  listeners: ((user: object) => void)[] = [];
  kit = {
    init: async () => {},
    user: {
      getUser: async () => this.user,
      showAuthPrompt: async () => {
        this.prompts += 1;
        this.user = { username: 'eva' };
        return this.user;
      },
      addAuthListener: (listener: (user: object) => void) => void this.listeners.push(listener),
    },
  };
}

let portal: Portal;
let sdk: CrazyGamesPlatformSDK;
/** Returns a sign-in as the backend receives it. */
const received = (authorization: AuthPayload) => JSON.parse(JSON.stringify(authorization));

beforeEach(async () => {
  portal = new Portal();
  vi.stubGlobal('CrazyGames', { SDK: portal.kit });
  vi.stubGlobal('location', { href: 'https://portal.test/', hash: '' });
  vi.spyOn(console, 'error').mockReturnValue();
  sdk = new CrazyGamesPlatformSDK();
  await sdk.init();
  vi.spyOn(sdk, 'getUserAuthDataFromApi').mockImplementation(async () =>
    sdk.isAuthorized() ? { userId: 'c1', name: 'Eva' } : null,
  );
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('CrazyGames: a guest is refused only where an account is required, and only the dialog prompts', async () => {
  // `null` counts as omitted: only the provider with the dialog then accepts guests.
  await expect(new CrazyGamesAuthProvider({ sdk, requireAuth: null }).signIn()).rejects.toThrow(
    'Not user id',
  );
  await expect(new DialogCrazyGamesAuthProvider({ sdk, requireAuth: true }).signIn()).rejects.toThrow();
  const guest = { type: 'crazy-games', userId: '', payload: {}, ref: {} };
  expect(received(await new CrazyGamesAuthProvider({ sdk, requireAuth: false }).signIn())).toEqual(guest);
  expect(portal.prompts).toBe(0);
  const dialog = new DialogCrazyGamesAuthProvider({ sdk });
  const player = { type: 'crazy-games', userId: 'c1', ref: {} };
  const claims = { userId: 'c1', name: 'Eva' };
  expect(received(await dialog.signIn())).toEqual({
    ...player,
    payload: { ...claims, prevAuthPayload: guest },
  });
  expect(received(await dialog.signIn())).toEqual({ ...player, payload: claims });
  expect(portal.prompts).toBe(1);
});

test('CrazyGames: a player whom the portal does not confirm is not signed in', async () => {
  portal.user = { username: 'eva' };
  vi.mocked(sdk.getUserAuthDataFromApi).mockResolvedValue(null);
  for (const Provider of [CrazyGamesAuthProvider, DialogCrazyGamesAuthProvider]) {
    await expect(new Provider({ sdk }).signIn()).rejects.toThrow('no valid id');
  }
});

test('CrazyGames: a change of player on the portal changes the player of the game', async () => {
  const provider = new CrazyGamesAuthProvider({ sdk });
  await provider.init();
  await sdk.initPlayer({ username: 'anna' });
  const initPlayer = vi.spyOn(sdk, 'initPlayer');
  const changed = new Promise<void>((resolve) => {
    provider.events.on(CrazyGamesAuthProvider.EVENT_LOGIN_USER_CHANGED, () => resolve());
  });
  const updates: unknown[] = [];
  provider.events.on('authStatusUpdate', (user: unknown) => void updates.push(user));
  for (const listener of portal.listeners) listener({ username: 'eva' });
  await changed;
  expect(initPlayer).toHaveBeenCalledWith({ username: 'eva' }, true);
  expect(updates).toEqual([{ username: 'eva' }]);
  // After a reload, the new player can be read from the page's address.
  vi.stubGlobal('location', { href: `https://portal.test/#${location.hash}` });
  expect(sdk.getUserDataFromLocation()).toEqual({ username: 'eva' });
});

test('Yandex Games: a sign-in through the dialog has the signed data of both guest and player', async () => {
  let isSignedIn = false;
  const player = () => ({
    isAuthorized: () => isSignedIn,
    getUniqueID: () => (isSignedIn ? 'y1' : 'guest'),
    signature: isSignedIn ? 'player data' : 'guest data',
  });
  const openAuthDialog = async () => {
    isSignedIn = true;
  };
  vi.stubGlobal('YaGames', {
    init: async () => ({ getPlayer: async () => player(), auth: { openAuthDialog } }),
  });
  const yandex = new YandexGamesPlatformSDK();
  await yandex.init();
  await expect(new YandexGamesAuthProvider({ sdk: yandex }).signIn()).rejects.toThrow('Not user id');
  const dialog = new DialogYandexGamesAuthProvider({ sdk: yandex, dialogAuthType: true });
  expect(dialog.getType()).toBe('yandex-games');
  expect(received(await dialog.signIn())).toEqual({
    type: 'yandex-games-dialog',
    userId: 'y1',
    payload: {
      signature: 'player data',
      prevAuthPayload: { type: 'yandex-games', userId: 'guest', payload: { signature: 'guest data' } },
    },
  });
});

test('Microsoft Start: only the dialog asks players to sign in, and only those who are signed out', async () => {
  const signInAsync = vi.fn(async () => ({ playerId: 'm1' }));
  const getSignedInUserAsync = vi.fn(async (): Promise<User> => Promise.reject(new Error('nobody')));
  vi.stubGlobal('$msstart', {
    getSignedInUserAsync,
    signInAsync,
    getEntryPointInfo: () => ({ from: 'news' }),
  });
  await expect(new MicrosoftStartAuthProvider().signIn()).rejects.toThrow('User not signed in.');
  const player = { type: 'ms-start', userId: 'm1', payload: { playerId: 'm1' }, ref: { from: 'news' } };
  expect(received(await new DialogMicrosoftStartAuthProvider().signIn())).toEqual(player);
  getSignedInUserAsync.mockResolvedValue({ playerId: 'm2' });
  const { type, userId } = await new DialogMicrosoftStartAuthProvider({ authPayloadType: 'portal' }).signIn();
  expect([type, userId, signInAsync.mock.calls.length]).toEqual(['portal', 'm2', 1]);
});
