import { storage } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { AuthConfig } from '#scripts/user/AuthConfig';
import type { ActiveElementsTable } from '../../windows/settings/SettingsContent';
import type { SettingsWindowLayoutComponent } from '../../windows/settings/SettingsWindowLayoutComponent';
import { type SettingsServices, SettingsState } from './SettingsState';

afterEach(() => storage.clear());

interface Given {
  params?: Record<string, unknown>;
  accounts?: { type: string; status: number }[];
  table?: ActiveElementsTable;
  hasNotifications?: boolean;
  canSignOut?: boolean;
  /** Whether the game can fill the screen. If omitted, there is no screen manager. */
  canFill?: boolean;
}

function settings({ params = {}, accounts = [], table = {}, canFill, ...device }: Given = {}) {
  const services = {
    config: { currentPlatform: 'android', currentAppPlatform: 'google-play', appVersion: '1.2' },
    languageHelper: { get: (key: string) => (key === 'version' ? 'Version: {0}' : 'My Studio') },
    userStorage: {
      data: { auth: accounts },
      getId: () => 'player-1',
      getParam: (name: string) => params[name],
    },
    localNotificationService: { isAvailable: async () => device.hasNotifications },
    screenManager: {
      isAvailable: () => canFill !== undefined,
      isFullScreenWindowMode: async () => true,
      isFullScreenWindowModeAvailable: async () => canFill,
    },
    userAuthConfig: { config: [new AuthConfig({ type: 'facebook', canUnbind: true })] },
    authService: { getAuthorizations: () => [{ type: 'device', userId: '1' }] },
    sdks: { social: { getIsAvalibleSignOut: () => device.canSignOut } },
  } as unknown as SettingsServices;
  const layout = {
    getActiveElemets: () => table,
    getSocialButtonStyles: () => ({ default: 'facebook', byLanguage: { ru: 'vkontakte' } }),
    getLogoutButtonStyles: () => ({ default: 'plain', byAuthProvider: { device: 'phone' } }),
  } as unknown as SettingsWindowLayoutComponent;
  return new SettingsState(services).read(layout);
}

test('switches, names and accounts are shown as they are stored', async () => {
  expect(await settings()).toMatchObject({
    musicButtonStyle: 'musicOn',
    soundButtonStyle: 'soundOn',
    notificationButtonStyle: 'notificationsOn',
    studioName: 'My Studio',
    version: 'Version: 1.2',
    sdkId: 'player-1',
    socialButtonStyle: 'facebook',
    logoutButtonStyle: 'phone',
    accountButtonActive: false,
    fullScreenButtonActive: false,
    fullScreenButtonStyle: 'fullscreenOff',
  });
  // Players who have chosen Russian are offered another social network.
  storage.set('language', 'ru');
  const params = { muteMusic: true, LocalNotificationMuted: true, studioName: 'Nest' };
  const accounts = [{ type: 'facebook', status: AuthConfig.BINDED_STATUS }];
  expect(await settings({ params, accounts, canFill: true })).toMatchObject({
    musicButtonStyle: 'musicOff',
    soundButtonStyle: 'soundOn',
    notificationButtonStyle: 'notificationsOff',
    studioName: 'Nest',
    socialButtonStyle: 'vkontakte',
    accountButtonActive: true,
    fullScreenButtonActive: true,
    fullScreenButtonStyle: 'fullscreenOn',
  });
});

test('the button for connecting an account disappears once that is done', async () => {
  const table = { default: { connectButtonActive: true } };
  const shown = async (status: number) =>
    (await settings({ table, accounts: [{ type: 'android', status }] })).connectButtonActive;
  expect([await shown(AuthConfig.UNBINDED_STATUS), await shown(AuthConfig.BINDED_STATUS)]).toEqual([
    true,
    false,
  ]);
});

test.each<[string, Given, object]>([
  ['override the general ones', {}, { exitButtonActive: true, rateButtonActive: true }],
  [
    'include signing out only where that is possible',
    { canSignOut: true },
    { exitButtonActive: true, logoutServiceActive: true },
  ],
])('the settings of a platform %s', async (_, device, shown) => {
  const condition = { name: 'signOut', logoutServiceActive: true } as const;
  const byPlatform = { 'google-play': { exitButtonActive: true, condition } };
  const table = { default: { rateButtonActive: true, exitButtonActive: false }, byPlatform };
  const content = await settings({ ...device, table });
  expect(content).toMatchObject(shown);
  expect(Boolean(content.logoutServiceActive)).toBe(device.canSignOut === true);
});

test('the switch for notifications is shown only where the device supports them', async () => {
  const condition = { name: 'notifications', notificationButtonActive: true } as const;
  const table = { default: { notificationButtonActive: true }, byPlatform: { 'google-play': { condition } } };
  const shown = async (hasNotifications: boolean) =>
    (await settings({ table, hasNotifications })).notificationButtonActive;
  expect([await shown(true), await shown(false)]).toEqual([true, false]);
});
