import { generateKeyPairSync, type KeyObject, sign } from 'node:crypto';
import { ScriptLoader } from '@quorvane/corebits';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  ConnectorPlatformSDK,
  CrazyGamesPlatformSDK,
  HMFacebookInstantLauncher,
  PlatformLauncher,
  YandexGamesPlatformSDK,
} from '.';

beforeEach(() => void vi.spyOn(console, 'error').mockReturnValue());
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const keys = generateKeyPairSync('rsa', { modulusLength: 2048 });
const strangers = generateKeyPairSync('rsa', { modulusLength: 2048 });

function tokenOf(claims: object, key: KeyObject = keys.privateKey, alg = 'RS256'): string {
  const parts = [{ alg }, claims].map((part) => Buffer.from(JSON.stringify(part)).toString('base64url'));
  return [...parts, sign('sha256', Buffer.from(parts.join('.')), key).toString('base64url')].join('.');
}

const forged = tokenOf({ userId: 'c1' }).split('.');
forged[1] = Buffer.from('{"userId":"admin"}').toString('base64url');

test.each([
  ['signed by the portal, in any alphabet', tokenOf({ userId: 'Ева' }), { userId: 'Ева' }],
  ['signed by somebody else', tokenOf({ userId: 'c1' }, strangers.privateKey), null],
  ['changed after signing', forged.join('.'), null],
  ['declared as unsigned', tokenOf({ userId: 'c1' }, keys.privateKey, 'none'), null],
  ['expired', tokenOf({ userId: 'c1', exp: 1 }), null],
  ['not a token', 'abc', null],
])(
  'CrazyGames: claims are read only from a valid token that the portal has signed: %s',
  async (_name, token, claims) => {
    const publicKey = keys.publicKey.export({ type: 'spki', format: 'pem' });
    vi.stubGlobal('fetch', async () => Response.json({ publicKey }));
    const user = { getUser: vi.fn(async () => ({ username: 'eva' })), getUserToken: async () => token };
    vi.stubGlobal('CrazyGames', { SDK: { init: async () => {}, user } });
    const sdk = new CrazyGamesPlatformSDK();
    await expect(sdk.initPlayer()).rejects.toThrow('not initialized');
    await sdk.init();
    // Before `initPlayer` nobody is signed in.
    expect(await sdk.getUserAuthDataFromApi()).toBeNull();
    await sdk.initPlayer();
    // The second call keeps the player that the first one has found.
    await sdk.initPlayer();
    expect(user.getUser).toHaveBeenCalledOnce();
    expect(await sdk.getUserAuthDataFromApi()).toEqual(claims);
  },
);

// A player's record has a `username`.
test.each(['', '#%', '#{"name":"eva"}', '#null'])('an address ending in "%s" names no player', (end) => {
  vi.stubGlobal('location', { href: `https://portal.test/${end}` });
  expect(new CrazyGamesPlatformSDK().getUserDataFromLocation()).toBeUndefined();
});

interface Callbacks {
  onRewarded(): void;
  onClose(): void;
  onError(error: unknown): void;
}

test.each([
  ['earned, then closed', ['onRewarded', 'onClose'], true],
  ['earned, then broken', ['onRewarded', 'onError'], true],
  ['closed too early', ['onClose', 'onRewarded'], false],
  ['broken', ['onError'], false],
] as const)(
  'Yandex Games: a video counts only if the reward comes before the end: %s',
  async (_name, steps, isEarned) => {
    const showRewardedVideo = ({ callbacks }: { callbacks: Callbacks }) => {
      for (const step of steps) callbacks[step](new Error('broken'));
    };
    vi.stubGlobal('YaGames', { init: async () => ({ adv: { showRewardedVideo } }) });
    const sdk = new YandexGamesPlatformSDK();
    await sdk.init();
    const [{ status }] = await Promise.allSettled([sdk.showRewardedVideo()]);
    expect(status).toBe(isEarned ? 'fulfilled' : 'rejected');
  },
);

test('Yandex Games: a banner is requested only when none is shown; if none comes, the call fails', async () => {
  const status = { stickyAdvIsShowing: true, reason: '' };
  const showBannerAdv = vi.fn(async () => ({ stickyAdvIsShowing: false, reason: 'no fill' }));
  const adv = { getBannerAdvStatus: async () => status, showBannerAdv };
  vi.stubGlobal('YaGames', { init: async () => ({ adv }) });
  const sdk = new YandexGamesPlatformSDK();
  await sdk.init();
  await sdk.showBannerAd();
  expect(showBannerAdv).not.toHaveBeenCalled();
  status.stickyAdvIsShowing = false;
  await expect(sdk.showBannerAd()).rejects.toThrow('no fill');
});

test('the connector SDK starts without waiting for its parts, some of which may be missing', async () => {
  const log = vi.spyOn(console, 'log').mockReturnValue();
  const callbacks: (() => void)[] = [];
  const part = { whenConnected: (callback: () => void) => void callbacks.push(callback) };
  vi.stubGlobal('connector', { payments: part, ads: part });
  await new ConnectorPlatformSDK({ platformName: 'samsung', isDebug: true }).init();
  callbacks[1]!();
  expect(log.mock.calls).toEqual([['[connector-sdk] ads connected']]);
});

test('Facebook Instant: the platform shows the progress of the start, then a shortcut is offered', async () => {
  expect(new PlatformLauncher().hasLoadingProgress()).toBe(true);
  const loadScript = vi.spyOn(ScriptLoader, 'loadScript').mockResolvedValue(new Event('load'));
  const kit = {
    initializeAsync: async () => {},
    setLoadingProgress: vi.fn(),
    startGameAsync: vi.fn().mockRejectedValueOnce(new Error('no network')),
    getPlatform: () => 'IOS',
    canCreateShortcutAsync: vi.fn(async () => true),
    // The player refuses.
    createShortcutAsync: vi.fn(async () => Promise.reject(new Error('no, thanks'))),
  };
  vi.stubGlobal('FBInstant', kit);
  const launcher = new HMFacebookInstantLauncher();
  await launcher.init();
  expect(loadScript.mock.calls[0]![0]).toMatch(/\/fbinstant\.7\.0\.js$/);
  launcher.setLoadingProgress(0.5);
  expect(kit.setLoadingProgress).toHaveBeenCalledWith(50);
  // The game can't start yet, so the platform's loading screen stays.
  await expect(launcher.complete()).rejects.toThrow('no network');
  expect(launcher.hasLoadingProgress()).toBe(false);
  // Both a window that opens during the start and the end of the start call this. The game starts only once.
  await Promise.all([launcher.complete(), launcher.complete()]);
  await launcher.complete();
  expect([launcher.hasLoadingProgress(), kit.createShortcutAsync.mock.calls.length]).toEqual([true, 1]);
  expect(kit.startGameAsync).toHaveBeenCalledTimes(2);
  // No second shortcut is offered: this launcher leaves out iOS.
  await new HMFacebookInstantLauncher({ skipShortcutForPlatforms: ['IOS'] }).complete();
  expect(kit.canCreateShortcutAsync).toHaveBeenCalledOnce();
});
