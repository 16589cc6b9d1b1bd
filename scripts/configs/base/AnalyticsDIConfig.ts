import { DI, HttpClient } from '@quorvane/corebits';
import {
  AnalyticsService,
  CompositeAnalyticsProvider,
  EventMapperAnalyticsProvider,
  MockAnalyticsProvider,
} from '@quorvane/hostlink';
import { ActivityTracker } from '#scripts/activity-tracker/ActivityTracker';
import {
  AdWatchTrackerActivityHandler,
  GameTimeActivityHandler,
  GameTimeCheatingActivityHandler,
  SessionActivityHandler,
  SessionStartDateHandler,
} from '#scripts/activity-tracker/activityHandlers';
import { AnalyticsHandler } from '#scripts/analytics/AnalyticsHandler';
import { AnalyticsManager } from '#scripts/analytics/AnalyticsManager';
import { AppAnalyticsService } from '#scripts/analytics/AppAnalyticsService';
import { AppFetch } from '#scripts/analytics/AppFetch';
import { BufferClickhouseAnalyticsProvider } from '#scripts/analytics/BufferClickhouseAnalyticsProvider';
import { ConsentedAnalyticsProvider } from '#scripts/analytics/ConsentedAnalyticsProvider';
import { NodeAnalyticsHandler } from '#scripts/analytics/NodeAnalyticsHandler';
import { ChunkedStorage } from '#scripts/data-storage/ChunkedStorage';
import { RawLocalStorage } from '#scripts/data-storage/RawLocalStorage';
import { UAManager } from '#scripts/meta/modules/ua/UAManager';
import { UAScenarioStorageAdapter } from '#scripts/meta/modules/ua/UAScenarioStorageAdapter';
import { privacy } from '#scripts/sdks/privacy';
import { AnalyticsEventConfig } from '../analytics/AnalyticsEventConfig';
import { EventGameAnalyticsAdapter } from '../analytics/EventGameAnalyticsAdapter';
import { config } from '../config';
import { ACTIONS } from '../constants/ActionConstants';
import { UAScenariosConfig } from '../UAScenariosConfig';

const { clickhouseAnalyticsEventPrefix, clickhouseAnalyticsUrl, appVersion, currentAppPlatform } = config;
const { sessionTTL: ttl } = config.general;

/** Stands in for a provider: writes to the console what it would get. */
const logged = (name: 'Firebase' | 'AppsFlyer' | 'FBInstant') =>
  DI.instance(EventMapperAnalyticsProvider, {
    // Silent in the built page, where nobody reads the console and writing to it costs time.
    provider: DI.instance(MockAnalyticsProvider, name, import.meta.env?.PROD === true),
    events: DI.raw(AnalyticsEventConfig[name]),
  });

/** The services that record what the player does, and report it to statistics and advertisers. */
export const AnalyticsDIConfig = {
  AnalyticsManager: DI.singleton(AnalyticsManager, {
    providers: [DI.cfg('AnalyticsService'), DI.cfg('UAManager')],
    observers: [DI.cfg('SceneManagerAnalyticObserver')],
  }),
  AnalyticsProvider: DI.instance(CompositeAnalyticsProvider, {
    providers: [logged('Firebase'), logged('AppsFlyer'), logged('FBInstant')],
  }),
  AnalyticsService: DI.singleton(AppAnalyticsService, {
    service: DI.singleton(AnalyticsService, {
      provider: DI.instance(ConsentedAnalyticsProvider, {
        provider: DI.cfg('AnalyticsProvider'),
        answered: DI.raw(privacy.answered),
      }),
    }),
    userStorage: DI.cfg('userStorage'),
    activityTracker: DI.cfg('ActivityTracker'),
    di: DI.self(),
  }),
  UAManager: DI.singleton(UAManager, {
    enabled: true,
    scenarios: UAScenariosConfig,
    analyticsService: DI.cfg('AnalyticsService'),
  }),
  UAScenarioStorageAdapter: DI.singleton(UAScenarioStorageAdapter, { userStorage: DI.cfg('userStorage') }),
  AnalyticsHandler: DI.singleton(AnalyticsHandler, {
    handlers: [
      DI.instance(NodeAnalyticsHandler, {
        actionManager: DI.cfg('ActionManager'),
        action: ACTIONS.SEND_ANALYTICS_EVENT,
        windowsHelper: DI.cfg('WindowsHelper'),
      }),
    ],
  }),
  // The order matters: a new session must be counted before its start is recorded and its ad count is reset.
  ActivityTracker: DI.singleton(ActivityTracker, {
    handlers: [
      DI.instance(GameTimeActivityHandler, { ttl }),
      DI.instance(SessionActivityHandler, { ttl }),
      DI.instance(GameTimeCheatingActivityHandler),
      DI.instance(SessionStartDateHandler),
      DI.instance(AdWatchTrackerActivityHandler, { adWatchTracker: DI.cfg('InterstitialAdWatchTracker') }),
    ],
  }),
  DefaultBufferClickhouseAnalyticsProviderOptions: DI.instance(Object, {
    // The uploader serialises its request bodies itself.
    httpClient: DI.instance(HttpClient, DI.raw(AppFetch), {
      headers: { 'Content-Type': 'application/json' },
      stringifyBody: false,
    }),
    eventPrefix: clickhouseAnalyticsEventPrefix,
    apiUrl: clickhouseAnalyticsUrl,
    storage: DI.instance(ChunkedStorage, {
      storage: DI.instance(RawLocalStorage),
      storagePrefix: 'hm_analytics',
      debug: true,
    }),
    debug: true,
    urlDebugData: { version: appVersion, platform: currentAppPlatform },
  }),
  /** The options that are used. A platform can change single fields of the default here. */
  BufferClickhouseAnalyticsProviderOptions: DI.cfg('DefaultBufferClickhouseAnalyticsProviderOptions'),
  BufferClickhouseAnalyticsProvider: DI.singleton(
    BufferClickhouseAnalyticsProvider,
    DI.cfg('BufferClickhouseAnalyticsProviderOptions'),
  ),
  EventGameAnalyticsAdapter: DI.singleton(EventGameAnalyticsAdapter),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    ActivityTracker: ActivityTracker;
    AnalyticsProvider: CompositeAnalyticsProvider;
    AnalyticsService: AppAnalyticsService;
    BufferClickhouseAnalyticsProvider: BufferClickhouseAnalyticsProvider;
    BufferClickhouseAnalyticsProviderOptions: object;
    DefaultBufferClickhouseAnalyticsProviderOptions: object;
    UAManager: UAManager;
    UAScenarioStorageAdapter: UAScenarioStorageAdapter;
  }
}
