import { system } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { installNativeBridge } from '../bridge';
import {
  GooglePlayURLBuilder,
  MarketAppReviewManager,
  MicrosoftStoreURLBuilder,
  NativeAppUpdateManager,
  URLAppReviewManager,
} from '.';

const original = { ...system };
const links = ['market://details?id=com.a.b', 'https://play.google.com/store/apps/details?id=com.a.b'];

beforeEach(() => void vi.spyOn(console, 'error').mockReturnValue());
afterEach(() => {
  Object.assign(system, original);
  installNativeBridge();
  vi.restoreAllMocks();
});

test('the review tries its links until one opens, but only iOS tells that a link does not open', async () => {
  const review = new MarketAppReviewManager(new GooglePlayURLBuilder('com.a.b'));
  const opened: string[] = [];
  Object.assign(system, { isNative: true, os: 'android', openUrl: (url: string) => opened.push(url) });
  await review.runAppReview();
  expect(opened).toEqual(links.slice(0, 1));

  const urls: string[] = [];
  const openURL = async (url: string) => {
    urls.push(url);
    if (!url.startsWith('https')) throw new Error('unknown');
  };
  installNativeBridge({ Device: { openURL } });
  Object.assign(system, { os: 'ios' });
  await review.runAppReview();
  expect(urls).toEqual(links);
});

test('a review fails when no link can be opened', async () => {
  const none = new URLAppReviewManager();
  expect(none.hasAppReview()).toBe(false);
  await expect(none.runAppReview()).rejects.toBeUndefined();
  const handle = () => Promise.reject(new Error('closed'));
  const closed = new MarketAppReviewManager(new MicrosoftStoreURLBuilder('42'), { handle });
  await expect(closed.runAppReview()).rejects.toBeUndefined();
});

test('an update runs only when the phone has one', async () => {
  const updates = new NativeAppUpdateManager();
  const startAppUpdate = vi.fn(async () => {});
  const hasAppUpdate = vi.fn(async () => Promise.reject('none'));
  installNativeBridge({ AppUpdate: { hasAppUpdate, startAppUpdate } });
  expect(await updates.hasAppUpdate()).toBe(false);
  await expect(updates.runAppUpdate()).rejects.toBe('none');
  expect(startAppUpdate).not.toHaveBeenCalled();
  installNativeBridge({ AppUpdate: { hasAppUpdate: async () => {}, startAppUpdate } });
  expect(await updates.hasAppUpdate()).toBe(true);
  await updates.runAppUpdate();
  expect(startAppUpdate).toHaveBeenCalledOnce();
});
