import { DI } from '@quorvane/corebits';
import {
  CompositeAnalyticsProvider,
  type EventMap,
  EventMapperAnalyticsProvider,
  NativeAdjustAnalyticsProvider,
  NativeFacebookAnalyticsProvider,
  NativeFirebaseAnalyticsProvider,
} from '@quorvane/hostlink';
import { system } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { MethodGetter, ObjectEntryPromiseGetter } from '#scripts/getters/valueGetters';
import { AnalyticsEventConfig } from '../analytics/AnalyticsEventConfig';
import { config } from '../config';
import { settings } from '../settings';

const MIB = 2 ** 20;
const { Firebase, Adjust, Clickhouse } = AnalyticsEventConfig;
const { appVersion: version, currentAppPlatform: platform } = config;

/** Event names at the attribution service. Events without one aren't reported to it. */
const tokens: Readonly<Record<string, string>> = {
  ...Object.fromEntries(settings.adjustTokens.split(',').map((pair) => pair.split('='))),
  // Needs no token, as the service has a call of its own for it.
  ad_revenue: 'ad_revenue',
};

const mapped = (events: EventMap, provider: object) =>
  DI.instance(EventMapperAnalyticsProvider, { provider, events: DI.raw(events) });

const adjust = DI.instance(NativeAdjustAnalyticsProvider, {
  adjustSdk: DI.cfg('AdjustSDK'),
  revenueEvents: tokens['revenue'] ? [tokens['revenue']] : [],
  adRevenueEvents: ['ad_revenue'],
});

/** The services that receive the game's analytics events. */
export const storeAnalytics = {
  AnalyticsProvider: DI.instance(CompositeAnalyticsProvider, {
    providers: [
      mapped(Firebase, DI.instance(NativeFirebaseAnalyticsProvider)),
      // Facebook gets the same events as Firebase, under the same names.
      mapped(Firebase, DI.instance(NativeFacebookAnalyticsProvider)),
      mapped(Adjust, mapped(tokens, adjust)),
      // Without the endpoint, the events would only fill up the device.
      ...(config.clickhouseAnalyticsUrl
        ? [mapped(Clickhouse, DI.cfg('BufferClickhouseAnalyticsProvider'))]
        : []),
    ],
  }),
  BufferClickhouseAnalyticsProviderOptions: DI.from('DefaultBufferClickhouseAnalyticsProviderOptions', {
    // Browsers have little storage, and the player's progress needs it.
    storageSizeLimit: system.isNative ? 10 * MIB : MIB,
    apiBodyLimit: 102_400,
    urlDebugData: { version, platform, userId: DI.raw(() => service('userStorage').getId()) },
  }),
  UserInstallDataGetter: DI.instance(ObjectEntryPromiseGetter, {
    adjustDeviceId: DI.instance(MethodGetter, DI.cfg('AdjustSDK'), 'getAdjustDeviceId'),
  }),
};
