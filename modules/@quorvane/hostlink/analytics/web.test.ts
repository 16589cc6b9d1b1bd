import { ScriptLoader } from '@quorvane/corebits';
import { afterEach, expect, test, vi } from 'vitest';
import { FacebookPixelAnalyticsProvider } from './FacebookPixelAnalyticsProvider';
import { FirebaseWebAnalyticsProvider } from './FirebaseWebAnalyticsProvider';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('the pixel queues calls until its script has loaded', async () => {
  vi.stubGlobal('fbq', undefined);
  vi.stubGlobal('_fbq', undefined);
  const load = vi.spyOn(ScriptLoader, 'loadScript').mockResolvedValue({} as Event);
  const provider = new FacebookPixelAnalyticsProvider({ pixelId: '7', scriptHost: 'https://scripts.test' });
  await provider.init();
  const pixel = (globalThis as { fbq?: { queue: unknown[]; callMethod?: unknown } }).fbq!;
  expect(load).toHaveBeenCalledWith('https://scripts.test/en_US/fbevents.js');
  expect(pixel.queue).toEqual([
    ['init', '7'],
    ['track', 'PageView'],
  ]);
  // The loaded script defines `callMethod`.
  pixel.callMethod = vi.fn();
  await provider.logEvent('Level', { _method: 'trackCustom', n: 5 });
  expect(pixel.callMethod).toHaveBeenCalledWith('trackCustom', 'Level', { n: 5 });
  expect(pixel.queue).toHaveLength(2);
});

test('Firebase needs the SDK that the page loads, and `gtag` to set the player’s id', async () => {
  const provider = new FirebaseWebAnalyticsProvider({ measurementId: 'G-1' });
  await expect(provider.init()).rejects.toThrow('Firebase sdk not imported');
  await expect(provider.logEvent('open')).rejects.toThrow('Firebase analytics not available');

  const logEvent = vi.fn();
  vi.stubGlobal('firebase', { initializeApp: () => ({ analytics: () => ({ logEvent }) }) });
  await provider.init();
  await provider.logEvent('open');
  expect(logEvent).toHaveBeenCalledWith('open', {});
  await expect(provider.setUserId('anna')).rejects.toThrow('gtag not found');
  const gtag = vi.fn();
  vi.stubGlobal('gtag', gtag);
  await provider.setUserId('anna');
  expect(gtag).toHaveBeenCalledWith('config', 'G-1', { user_id: 'anna' });
});
