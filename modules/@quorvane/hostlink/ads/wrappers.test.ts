import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DeviceInfo, MockScreenProvider, ScreenManager, ScreenWindowMode } from '../device';
import {
  GooglePlayDisabledAdProvider,
  GooglePlayGamePCAdProvider,
  LimitedAdProvider,
  MicrosoftStartAdProvider,
  MockAdProvider,
  ScreenAdProvider,
} from '.';

// Long after 0, which stands for the time of the last ad if there was none.
beforeEach(() => void vi.useFakeTimers({ now: 1e9 }));
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('the number of ads and the time between them are limited', async () => {
  const ads = new LimitedAdProvider(new MockAdProvider({ adRevenue: { amount: 1 } }), {
    timeout: 60,
    showCount: 2,
  });
  expect(await ads.showAd()).toEqual({ amount: 1 });
  vi.advanceTimersByTime(60_000);
  await expect(ads.showAd()).rejects.toBeUndefined();
  vi.advanceTimersByTime(1000);
  await ads.showAd();
  vi.advanceTimersByTime(61_000);
  await expect(ads.loadAd()).rejects.toBeUndefined();
  // The number of ads that may still be shown.
  expect(ads.getShowCount()).toBe(0);
});

test('players on a computer and players whose record disables ads see none', () => {
  const params: Record<string, boolean> = {};
  const userStorage = { getParam: (name: string) => params[name] };
  const device = new DeviceInfo();
  const ads = new GooglePlayGamePCAdProvider(
    new GooglePlayDisabledAdProvider({ provider: new MockAdProvider(), userStorage }),
    device,
  );
  expect(ads.isAvailable()).toBe(true);
  params['isAdDisabled'] = true;
  expect(ads.isAvailable()).toBe(false);
  params['isAdDisabled'] = false;
  // Only Google Play Games for PC reports this feature.
  device.info = { features: ['HPE'] };
  expect(ads.isAvailable()).toBe(false);
});

test('the game leaves full screen for an ad and returns even if the ad fails; the ad counts if the return fails', async () => {
  const modes: number[] = [];
  class Screen extends MockScreenProvider {
    mode = ScreenWindowMode.FULLSCREEN;
    override isAvailable() {
      return true;
    }
    override async getWindowMode() {
      return this.mode;
    }
    override async setWindowMode(mode: ScreenWindowMode) {
      // After the second ad, the game can't return to full screen.
      if (modes.length === 3) throw new Error('screen is gone');
      modes.push(mode);
      this.mode = mode;
    }
  }
  vi.spyOn(console, 'warn').mockReturnValue();
  const screenProvider = new Screen();
  const screenManager = new ScreenManager({ screenProvider });
  const screenAds = (provider: MockAdProvider) =>
    new ScreenAdProvider({ provider, enabled: true, screenManager, toggleFullscreenOnWatchAd: true });
  const broken = expect(screenAds(new MockAdProvider({ errorProbability: 1 })).showAd()).rejects.toThrow(
    'show ad error',
  );
  await vi.runAllTimersAsync();
  await broken;
  expect(modes).toEqual([ScreenWindowMode.WINDOWED, ScreenWindowMode.FULLSCREEN]);

  const watched = screenAds(new MockAdProvider({ adRevenue: { amount: 1 } })).showAd();
  await vi.runAllTimersAsync();
  expect(await watched).toEqual({ amount: 1 });
  expect(screenProvider.mode).toBe(ScreenWindowMode.WINDOWED);
});

test('the portal loads an ad once and shows it once, and `showAd` waits until it has ended', async () => {
  let close = (): void => {};
  const showAdsCompletedAsync = new Promise<void>((resolve) => {
    close = resolve;
  });
  const loadAdsAsync = vi.fn(async () => ({ instanceId: 'a' }));
  const showAdsAsync = async (instanceId: string) => ({ instanceId, showAdsCompletedAsync });
  const ads = new MicrosoftStartAdProvider();
  await expect(ads.init()).rejects.toThrow('$msstart');
  vi.stubGlobal('$msstart', { loadAdsAsync, showAdsAsync });
  await ads.init();
  await ads.loadAd();
  await ads.loadAd();
  expect(loadAdsAsync).toHaveBeenCalledOnce();
  let isOver = false;
  const shown = ads.showAd().then(() => {
    isOver = true;
  });
  await vi.advanceTimersByTimeAsync(1000);
  expect(isOver).toBe(false);
  close();
  await shown;
  await expect(ads.showAd()).rejects.toThrow('No loaded ad');
});
