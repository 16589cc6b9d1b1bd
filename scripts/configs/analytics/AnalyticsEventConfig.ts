import type { AnalyticsEventMap } from './AnalyticsEventMap';
import { adjustChinaEvents } from './adjustChinaEvents';
import { adjustEvents } from './adjustEvents';
import { appsFlyerEvents } from './appsFlyerEvents';
import { clickhouseEvents } from './clickhouseEvents';
import { fbPixelEvents } from './fbPixelEvents';
import { firebaseEvents } from './firebaseEvents';
import { fbInstantEvents, firebaseAmazonEvents, firebaseWebsiteEvents } from './webEvents';

/** For each analytics provider, the events that it gets and their names there. */
export const AnalyticsEventConfig = {
  Firebase: firebaseEvents,
  AppsFlyer: appsFlyerEvents,
  Adjust: adjustEvents,
  AdjustChina: adjustChinaEvents,
  FBInstant: fbInstantEvents,
  FirebaseAmazon: firebaseAmazonEvents,
  FirebaseWebsite: firebaseWebsiteEvents,
  Clickhouse: clickhouseEvents,
  FBPixel: fbPixelEvents,
} satisfies Record<string, AnalyticsEventMap>;
