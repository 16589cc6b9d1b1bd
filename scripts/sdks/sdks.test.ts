import { Inject } from '@quorvane/corebits';
import { globalEvents } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { sdks } from './sdks';

const params: Record<string, unknown> = {};
const userStorage = {
  inited: true,
  data: { resources: { 1: 5 } } as Record<string, unknown>,
  getParam: (name: string) => params[name],
  setParam: (name: string, value: unknown) => Object.assign(params, { [name]: value }),
};
const languageHelper = { hasLocale: (locale: string) => ['en', 'pt_BR', 'de'].includes(locale) };

const services: Record<string, object> = {};
const provide = (more: Record<string, object>) => Object.assign(services, more);

beforeEach(() => {
  vi.useFakeTimers();
  provide({ userStorage, languageHelper });
  Inject.setRegistry({ getInject: (key) => services[key] });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  Inject.setRegistry(null);
});

test.each([
  ['pt_br', 'pt_BR'],
  ['pt-PT', 'en'],
  ['de_AT', 'de'],
  ['de', 'de'],
  ['fr', 'en'],
  ['', 'en'],
])('on a device that speaks "%s" the game speaks %s', async (locale, expected) => {
  provide({ SocialService: {}, LocaleResolver: { getLocale: () => locale } });
  await sdks.social.init();
  expect(sdks.social.getLanguage()).toBe(expected);
});

test('loading progress is reported as a fraction, and unreadable values are ignored', () => {
  const setLoadingProgress = vi.fn();
  provide({ PlatformLauncher: { setLoadingProgress } });
  for (const progress of [0.5, { current: 3, target: 4 }, { current: 5, target: 4 }, { current: 1 }, null]) {
    sdks.platform.setLoadingProgress(progress);
  }
  expect(setLoadingProgress.mock.calls.flat()).toEqual([0.5, 0.75, 1]);
});

test('the game goes on if a remote source has no address, or if its values cannot be applied', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const configure = vi.fn(() => {
    throw new Error('unreadable');
  });
  const sync = vi.fn(async () => {});
  const fetch = vi.fn(async () => {});
  provide({
    RemoteConfig: { init: () => Promise.reject(new Error('no address')), fetch },
    RemoteConfigStorage: { sync },
    GeneralConfigConfigurator: { configure },
  });
  await sdks.remoteConfig.afterUserLoad(true);
  // A source without an address is no reason for a warning.
  expect(warn.mock.calls.map(([complaint]) => complaint)).toEqual(['Error apply remote config:']);
  expect([fetch, sync].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  expect(configure).toHaveBeenCalledWith(config);
  // A new player still gets the first resources.
  expect(userStorage.data['resources']).toEqual(config.general.initialResources);
});

test('reminders are planned once after many changes, and not at all while they are muted', async () => {
  const reminders = {
    init: async () => {},
    isAvailable: async () => true,
    handle: vi.fn(async () => {}),
    unhandle: vi.fn(async () => {}),
  };
  provide({ LocalNotificationService: reminders });
  await sdks.push.afterUserLoad();
  reminders.handle.mockClear();
  for (let second = 0; second < 10; second++) {
    globalEvents.emit('game:resource', {} as never);
    await vi.advanceTimersByTimeAsync(1000);
  }
  await vi.advanceTimersByTimeAsync(5000);
  expect(reminders.handle).toHaveBeenCalledOnce();

  globalEvents.emit('game:push:update');
  await sdks.push.mute(true);
  await vi.advanceTimersByTimeAsync(6000);
  expect([reminders.handle.mock.calls.length, reminders.unhandle.mock.calls.length]).toEqual([1, 1]);
  // Without the player's record, nothing is switched.
  userStorage.inited = false;
  expect(await sdks.push.mute(false)).toBe(false);
  expect(params['LocalNotificationMuted']).toBe(true);
});
