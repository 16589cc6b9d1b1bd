import { AdService, MockAdProvider } from '@quorvane/hostlink';
import { globalEvents } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AdWatchTracker } from './AdWatchTracker';
import { FetchFakeRequestAdBlockDetector } from './FetchFakeRequestAdBlockDetector';
import { InitAdAction, untilGameLoaded } from './InitAdAction';
import { MockAdBlockDetector } from './MockAdBlockDetector';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

function prepare(isBlocked: boolean, gameLoaded?: Promise<void>) {
  const [rewardedAdService, interstitialAdService, bannerAdService] = [1, 2, 3].map(
    () => new AdService(new MockAdProvider({ loadDelay: 5 })),
  ) as [AdService, AdService, AdService];
  const run = vi.fn(async (_key: string, _options?: object) => {});
  const action = new InitAdAction({
    rewardedAdService,
    interstitialAdService,
    bannerAdService,
    rewardedTracker: new AdWatchTracker({}),
    interstitialTracker: new AdWatchTracker({}),
    bannerTracker: new AdWatchTracker({}),
    adBlockDetector: new MockAdBlockDetector({ value: isBlocked }),
    windowsActionsTracker: { init: () => {} },
    actionManager: { run },
    gameLoaded,
  });
  return { action, run, services: [rewardedAdService, interstitialAdService, bannerAdService] };
}

test('all ads are loaded, and the banner is shown once, when both it and the game have loaded', async () => {
  const { action, run, services } = prepare(false);
  await action.run();
  globalEvents.emit('gameLoaded');
  await vi.advanceTimersByTimeAsync(0);
  expect(run).not.toHaveBeenCalled();
  await vi.runAllTimersAsync();
  expect(run).toHaveBeenCalledExactlyOnceWith('showBannerAd', { placement: { main: 'bannerAd' } });
  expect(services.map((service) => service.hasAd())).toEqual([true, true, true]);
  globalEvents.emit('gameLoaded');
  expect(run).toHaveBeenCalledOnce();
});

test('the banner is also shown if the action runs only after the game has loaded', async () => {
  const gameLoaded = untilGameLoaded();
  globalEvents.emit('gameLoaded');
  const { action, run } = prepare(false, gameLoaded);
  await action.run();
  await vi.runAllTimersAsync();
  expect(run).toHaveBeenCalledOnce();
});

test('with an ad blocker no ads are loaded, and the action still succeeds', async () => {
  const { action, run, services } = prepare(true);
  await action.run();
  globalEvents.emit('gameLoaded');
  await vi.runAllTimersAsync();
  expect(run).not.toHaveBeenCalled();
  expect(services.map((service) => service.hasAd())).toEqual([false, false, false]);
});

test.each([
  ['not blocked if the request is answered', async () => ({}), false],
  ['blocked if the request fails', () => Promise.reject(new TypeError('Failed to fetch')), true],
  // Only replacements for the browser's `fetch` throw such errors, and not because of an ad blocker.
  ['not blocked if the error has a type', () => Promise.reject({ type: 'timeout' }), false],
])('ads count as %s', async (_name, fetch, isBlocked) => {
  vi.stubGlobal('fetch', fetch);
  const detection = new FetchFakeRequestAdBlockDetector({ url: 'https://ads.test/x.js' }).detect();
  if (isBlocked) await expect(detection).rejects.toThrow('Ad block exists');
  else await detection;
});
