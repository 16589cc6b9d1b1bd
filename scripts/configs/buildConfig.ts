import { APP_BUILD_PLATFORM, APP_DISTRIBUTION_PLATFORM } from './general/platformConfigConstants';
import { settings } from './settings';

const client = {
  isProduction: false,
  currentPlatform: APP_BUILD_PLATFORM.Android,
  currentAppPlatform: APP_DISTRIBUTION_PLATFORM.GooglePlay,
  appVersion: '1.212.0',
  clickhouseAnalyticsEventPrefix: 'google_',
  clickhouseAnalyticsUrl: settings.clickhouseAnalyticsUrl,
  growthbookApiUrl: settings.growthbookApiUrl,
  growthbookApiKey: settings.growthbookApiKey,
  backendUrl: settings.backendUrl,
  championshipUrl: settings.championshipUrl,
};

const production = { isProduction: true };

/** The values of the store build; a field of the production record wins. */
export const buildConfig = { ...client, ...production };
