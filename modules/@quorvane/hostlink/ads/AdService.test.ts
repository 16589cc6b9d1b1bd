import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { installNativeBridge } from '../bridge';
import { AdRevenue, AdService, AppLovinMaxRewardedAdProvider, MockAdProvider } from '.';

const storeBuild = { timeoutLoadAd: [1, 2, 4, 8, 16, 32, 64] };
const revenue = { amount: 0.5, currency: 'USD' };

/** Fails to load until `failures` is used up. */
class Provider extends MockAdProvider {
  loadTimes: number[] = [];
  failures = 0;
  failsToShow = false;
  override async loadAd(): Promise<void> {
    this.loadTimes.push(Date.now() / 1000);
    if (this.failures-- > 0) throw new Error('no fill');
  }
  override async showAd() {
    if (this.failsToShow) throw new Error('closed too early');
    return revenue;
  }
}

let provider: Provider;
let heard: unknown[][];

function listen(service: AdService): AdService {
  for (const event of ['adStartLoaded', 'adLoaded', 'adExpired', 'adWatched', 'adFailWatch', 'noAds']) {
    service.events.on(event, (...args) => void heard.push([event, ...args]));
  }
  return service;
}

beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
  vi.spyOn(console, 'error').mockReturnValue();
  provider = new Provider();
  heard = [];
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  installNativeBridge();
});

test('a failed ad is loaded again after ever longer delays, up to a limit', async () => {
  provider.failures = 9;
  const service = listen(new AdService(provider, storeBuild));
  await service.init();
  await vi.advanceTimersByTimeAsync(3000);
  expect(provider.loadTimes).toEqual([0, 1, 3]);
  await vi.runAllTimersAsync();
  expect(provider.loadTimes).toEqual([0, 1, 3, 7, 15, 31, 63, 127, 191, 255]);
  expect(heard.at(-1)).toEqual(['adLoaded', { timeoutLoadAd: 64 }]);
  expect(service.hasAd()).toBe(true);
});

test('an ad is shown a single time, and the next one is loaded immediately, even if the show failed', async () => {
  const service = listen(new AdService(provider, storeBuild));
  await expect(service.showAd()).rejects.toBeUndefined();
  await service.init();
  await vi.runAllTimersAsync();
  const shows = await Promise.allSettled([service.showAd(), service.showAd()]);
  expect(shows.map(({ status }) => status)).toEqual(['fulfilled', 'rejected']);
  await vi.runAllTimersAsync();
  expect([service.hasAd(), provider.loadTimes]).toEqual([true, [0, 0]]);
  provider.failsToShow = true;
  await expect(service.showAd()).rejects.toThrow('closed too early');
  await vi.runAllTimersAsync();
  expect(service.hasAd()).toBe(true);
  expect(heard.filter(([name]) => !/oaded/.test(String(name)))).toEqual([
    ['noAds'],
    ['noAds'],
    ['adWatched', revenue],
    ['adFailWatch'],
  ]);
});

test('a watched ad counts even if a listener fails', async () => {
  const service = new AdService(provider);
  await service.init();
  await vi.runAllTimersAsync();
  service.events.on(AdService.EVENT_AD_WATCHED, () => {
    throw new Error('statistics are full');
  });
  expect(await service.showAd()).toBe(revenue);
});

test('with `hasTimeoutFirstLoad` every load waits, except the one after `init`', async () => {
  const service = new AdService(provider, { timeoutLoadAd: 61, hasTimeoutFirstLoad: true });
  await service.init();
  await vi.runAllTimersAsync();
  await service.showAd();
  await vi.runAllTimersAsync();
  expect(provider.loadTimes).toEqual([0, 61]);
});

test('an ad that nobody watches is replaced when it is too old', async () => {
  const service = listen(new AdService(provider, { timeoutExpireAd: 300 }));
  await service.init();
  await vi.advanceTimersByTimeAsync(200_000);
  await service.showAd();
  await vi.advanceTimersByTimeAsync(299_000);
  expect(heard).not.toContainEqual(['adExpired']);
  await vi.advanceTimersByTimeAsync(1001);
  expect(heard).toContainEqual(['adExpired']);
  expect([service.hasAd(), provider.loadTimes.map(Math.floor)]).toEqual([true, [0, 200, 500]]);
});

test('without an available provider nothing is loaded', async () => {
  const service = new AdService(new MockAdProvider({ isAvailable: false }));
  await service.init();
  await vi.runAllTimersAsync();
  expect(service.hasAd()).toBe(false);
});

test('the ad SDK on the phone starts once for all providers, and an ad returns its revenue if there is any', async () => {
  const init = vi.fn(async () => {});
  const loadRewardedAd = vi.fn(async () => {});
  installNativeBridge({ AppLovinMax: { init, loadRewardedAd, showRewardedAd: async () => revenue } });
  const ads = new AppLovinMaxRewardedAdProvider({ adUnitId: 'unit' });
  expect(ads.isAvailable()).toBe(false);
  await Promise.all([ads.init(), new AppLovinMaxRewardedAdProvider({ adUnitId: 'other' }).init()]);
  await ads.loadAd();
  expect([init.mock.calls.length, loadRewardedAd.mock.calls]).toEqual([1, [['unit']]]);
  const earned = await ads.showAd();
  expect(earned).toBeInstanceOf(AdRevenue);
  expect(JSON.parse(JSON.stringify(earned))).toEqual({
    ...revenue,
    provider: 'AppLovinMax:rewarded',
    adUnitId: '',
    network: '',
  });
  installNativeBridge({ AppLovinMax: { showRewardedAd: async () => undefined } });
  expect(await ads.showAd()).toBeUndefined();
});

test.each([
  [{ amount: 0, currency: 'USD' }, false],
  [{ amount: 1, currency: '' }, false],
  [revenue, true],
])('for the revenue %j `isValid` returns %s', (fields, isValid) => {
  expect(new AdRevenue(fields).isValid()).toBe(isValid);
});
