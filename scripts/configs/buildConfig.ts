import { APP_BUILD_PLATFORM, APP_DISTRIBUTION_PLATFORM } from './general/platformConfigConstants';
import { settings } from './settings';

const client = {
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

declare global {
  /** True only in what `npm run dev` serves. Without a build, it doesn't exist. */
  const __TEAM__: boolean;
}

/** The values of the store build. */
export const buildConfig = { isProduction: typeof __TEAM__ === 'undefined' || !__TEAM__, ...client };
