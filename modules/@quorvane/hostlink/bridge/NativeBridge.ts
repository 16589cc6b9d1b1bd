import { withTimeout } from './withTimeout';

/** The services that the phone app offers the game. Their answers are passed on unchanged. */
export interface NativeBridge {
  Adjust: {
    init(): Promise<void>;
    trackEvent(token: string, params?: BridgeRecord): Promise<void>;
    trackRevenue(token: string, amount: number, currency: string, params?: BridgeRecord): Promise<void>;
    trackAdRevenue(source: string, record: BridgeRecord): Promise<void>;
    getGoogleAdId(): Promise<{ googleAdId: string }>;
    getAdjustDeviceId(): Promise<{ adjustDeviceId: string }>;
  };
  AppLovinMax: {
    init(): Promise<void>;
    loadRewardedAd(adUnitId: string): Promise<void>;
    /** Resolves when the ad was watched to the end, with the fields of `AdRevenue` if the network reports it. */
    showRewardedAd(adUnitId: string): Promise<BridgeRecord | undefined>;
  };
  InAppPurchase: {
    init(): Promise<void>;
    getProducts(storeIds: string[]): Promise<StoreProduct[]>;
    /** Purchases that are paid and not yet consumed. */
    getPurchases(): Promise<StorePurchase[]>;
    /**
     * Fails if the player doesn't pay, also when he only closes the store's window: until then he can't touch the game.
     * If a request fails before he pays, here or in `getPurchases`, throw a `StoreAwayError`. If one fails later, throw an
     * error with `status: 0`: he then hears that his purchase is safe.
     */
    purchase(storeId: string): Promise<StorePurchase>;
    consume(storeId: string): Promise<StorePurchase>;
  };
  RemoteConfig: {
    init(options: BridgeRecord): Promise<void>;
    fetch(): Promise<void>;
    getBoolean(key: string): Promise<ConfigValue<boolean>>;
    getInteger(key: string): Promise<ConfigValue<number>>;
    getDouble(key: string): Promise<ConfigValue<number>>;
    getString(key: string): Promise<ConfigValue<string>>;
  };
  Privacy: {
    init(): Promise<void>;
    /** Asks only if consent is required. */
    requestPrivacyConsent(): Promise<void>;
    /** Returns a `PrivacyStatus`. */
    getPrivacyStatus(): Promise<{ status: number }>;
    /** Shows the form even if consent isn't required. */
    showPrivacyConsent(): Promise<void>;
  };
  FirebaseAnalytics: {
    init(): Promise<void>;
    setUserId(id: string): Promise<void>;
    logEvent(name: string, params?: BridgeRecord): Promise<void>;
  };
  Facebook: {
    init(): Promise<void>;
    logEvent(name: string, params?: BridgeRecord): Promise<void>;
  };
  GooglePlayGames: {
    init(): Promise<void>;
    /** Called at each start. Fails for a guest. The backend gets `payload` and can verify the sign-in by it. */
    signIn(): Promise<{ userId: string; payload?: BridgeRecord }>;
  };
  AppUpdate: {
    /** Resolves if the store has a newer version of the app, and fails otherwise. */
    hasAppUpdate(): Promise<void>;
    startAppUpdate(): Promise<void>;
  };
  Notification: {
    add(id: number, ticker: string, title: string, text: string, delaySeconds: number): Promise<void>;
    cancel(id: number): Promise<void>;
  };
  Device: {
    getDeviceId(): Promise<{ id: string }>;
    openURL(url: string): Promise<void>;
    getSystemInfo(): Promise<SystemInfo>;
    /** Returns the status as the phone gives it: a number, or a word such as "authorized". */
    getAppTrackingStatus(): Promise<{ status: number | string }>;
    getNotificationStatus(): Promise<{ status: NotificationStatus }>;
    requestNotificationPermission(): Promise<{ status: NotificationStatus }>;
    /** 1 windowed, 2 full screen. */
    getWindowMode(): Promise<{ mode: number }>;
    setWindowMode(mode: number): Promise<void>;
  };
}

export type BridgeRecord = Record<string, unknown>;

export interface ConfigValue<T> {
  key: string;
  value?: T;
}

export interface StoreProduct {
  productId: string;
  currencyCode: string;
  /** As the store writes it: "1,23 €". */
  price: string;
  /** In millionths of the currency. */
  priceMicros: number;
}

export interface StorePurchase extends BridgeRecord {
  productId: string;
  /** Never empty. On Google Play this is the token, as redeemed codes have no order number. */
  transactionId: string;
}

export interface SystemInfo extends BridgeRecord {
  /** Names of what is special about the system, such as "HPE" on a PC. */
  features?: string[];
}

/** `Unsettled`: the player was never asked. */
export const NotificationStatus = { Unsettled: 'unsettled', Granted: 'granted', Denied: 'denied' } as const;
export type NotificationStatus = (typeof NotificationStatus)[keyof typeof NotificationStatus];

/** A phone may lack services or single operations. */
export type InstalledBridge = { [S in keyof NativeBridge]?: Partial<NativeBridge[S]> };

type Seconds = { [S in keyof NativeBridge]: { [O in keyof NativeBridge[S]]: number } };

// Seconds to wait for an answer. People need time to read, watch and pay; machines don't.
const QUICK = 10;
const ONLINE = 30;
const DOWNLOADING = 60;
const READING = 120;
const WATCHING = 300;
const PAYING = 600;

const TIMEOUTS: Seconds = {
  Adjust: {
    init: ONLINE,
    trackEvent: ONLINE,
    trackRevenue: ONLINE,
    trackAdRevenue: ONLINE,
    getGoogleAdId: QUICK,
    getAdjustDeviceId: QUICK,
  },
  AppLovinMax: { init: ONLINE, loadRewardedAd: DOWNLOADING, showRewardedAd: WATCHING },
  InAppPurchase: {
    init: ONLINE,
    getProducts: ONLINE,
    getPurchases: ONLINE,
    purchase: PAYING,
    consume: ONLINE,
  },
  RemoteConfig: {
    init: QUICK,
    fetch: ONLINE,
    getBoolean: QUICK,
    getInteger: QUICK,
    getDouble: QUICK,
    getString: QUICK,
  },
  Privacy: {
    init: ONLINE,
    requestPrivacyConsent: READING,
    getPrivacyStatus: QUICK,
    showPrivacyConsent: READING,
  },
  FirebaseAnalytics: { init: ONLINE, setUserId: ONLINE, logEvent: ONLINE },
  Facebook: { init: ONLINE, logEvent: ONLINE },
  GooglePlayGames: { init: ONLINE, signIn: READING },
  AppUpdate: { hasAppUpdate: QUICK, startAppUpdate: READING },
  Notification: { add: QUICK, cancel: QUICK },
  Device: {
    getDeviceId: QUICK,
    openURL: QUICK,
    getSystemInfo: QUICK,
    getAppTrackingStatus: QUICK,
    getNotificationStatus: QUICK,
    requestNotificationPermission: READING,
    getWindowMode: QUICK,
    setWindowMode: QUICK,
  },
};

let installed: InstalledBridge = {};

/** Sets the services that answer the calls. Without an argument there are none. */
export function installNativeBridge(bridge: InstalledBridge = {}): void {
  installed = bridge;
}

export function hasNativeService(service: keyof NativeBridge): boolean {
  return installed[service] !== undefined;
}

async function call(service: keyof NativeBridge, operation: string, seconds: number, args: unknown[]) {
  const target: object = installed[service] ?? {};
  const method: unknown = Reflect.get(target, operation);
  if (typeof method !== 'function') throw new Error(`Not supported on this phone: ${service}.${operation}`);
  return withTimeout(
    Promise.resolve(Reflect.apply(method, target, args)),
    seconds,
    `${service}.${operation}`,
  );
}

function callable<S extends keyof NativeBridge>(service: S): NativeBridge[S] {
  const calls = Object.entries<number>(TIMEOUTS[service]).map(([operation, seconds]) => {
    return [operation, (...args: unknown[]) => call(service, operation, seconds, args)];
  });
  return Object.fromEntries(calls);
}

/** Calls the installed bridge. Every call ends, even if the phone lacks the operation or never answers. */
export const nativeBridge: NativeBridge = {
  Adjust: callable('Adjust'),
  AppLovinMax: callable('AppLovinMax'),
  InAppPurchase: callable('InAppPurchase'),
  RemoteConfig: callable('RemoteConfig'),
  Privacy: callable('Privacy'),
  FirebaseAnalytics: callable('FirebaseAnalytics'),
  Facebook: callable('Facebook'),
  GooglePlayGames: callable('GooglePlayGames'),
  AppUpdate: callable('AppUpdate'),
  Notification: callable('Notification'),
  Device: callable('Device'),
};
