import { type InstalledBridge, installNativeBridge, PrivacyStatus } from '@quorvane/hostlink';
import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { SceneEvents } from '#scripts/common/SceneEvents';
import { browserAds } from './browserAds';
import { browserDevice } from './browserDevice';
import { browserReminders } from './browserReminders';
import { browserStore } from './browserStore';
import { deviceId, forgetDeviceId, keepDeviceId } from './deviceId';

/** For calls that have nothing to do in a browser. */
const nothing = async (): Promise<void> => {};

/** Values of the remote config. Nothing is fetched, so they stay the game's own defaults. */
let values: Record<string, unknown> = {};
const valueFor = async <T>(key: string) => ({ key, value: values[key] as T | undefined });

/** Answers in place of a phone, so that the whole game can be played in a browser. */
export const browserBridge: InstalledBridge = {
  Device: browserDevice,
  InAppPurchase: browserStore,
  AppLovinMax: browserAds,
  Notification: browserReminders,

  GooglePlayGames: {
    init: nothing,
    signIn: async () => ({ userId: `games-${await deviceId()}` }),
  },

  RemoteConfig: {
    async init({ defaults }) {
      values = { ...(defaults as Record<string, unknown> | undefined) };
    },
    fetch: nothing,
    getBoolean: valueFor,
    getInteger: valueFor,
    getDouble: valueFor,
    getString: valueFor,
  },

  Privacy: {
    init: nothing,
    requestPrivacyConsent: nothing,
    getPrivacyStatus: async () => ({ status: PrivacyStatus.NotRequired }),
    showPrivacyConsent: nothing,
  },

  /**
   * By resolving, `hasAppUpdate` reports an update, as a failure would be logged at each start. There is
   * nothing to install: a page is up to date whenever it is loaded.
   */
  AppUpdate: { hasAppUpdate: nothing, startAppUpdate: nothing },

  Adjust: {
    init: nothing,
    trackEvent: nothing,
    trackRevenue: nothing,
    trackAdRevenue: nothing,
    getGoogleAdId: async () => ({ googleAdId: '' }),
    getAdjustDeviceId: async () => ({ adjustDeviceId: '' }),
  },
  FirebaseAnalytics: { init: nothing, setUserId: nothing, logEvent: nothing },
  Facebook: { init: nothing, logEvent: nothing },
};

export function installBrowserBridge(): void {
  installNativeBridge(browserBridge);
  globalEvents.on(GameEvents.PLAYER_DELETED, forgetDeviceId);
  globalEvents.once(SceneEvents.GAME_LOADED, keepDeviceId);
}
