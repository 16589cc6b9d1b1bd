/**
 * Addresses and keys of a deployment. They come from the build's environment and are never written into the
 * code. Without Vite, `import.meta.env` is missing, and all of them are empty.
 */
const environment: Record<string, string | undefined> = import.meta.env ?? {};

const read = (name: string) => environment[`VITE_${name}`] ?? '';
/** Copied from a browser, the address of a host ends with a slash. */
const readHost = (name: string) => read(name).replace(/\/$/, '');

export const settings = {
  staticHost: readHost('STATIC_HOST'),
  backendUrl: read('BACKEND_URL'),
  championshipUrl: readHost('CHAMPIONSHIP_URL'),
  clickhouseAnalyticsUrl: readHost('STATISTICS_URL'),
  growthbookApiUrl: readHost('FLAGS_URL'),
  growthbookApiKey: read('FLAGS_KEY'),
  supportMail: read('SUPPORT_MAIL'),
  rewardedAdUnitId: read('REWARDED_AD_UNIT'),
  /** The attribution service's names for the game's events: "revenue=abc123,ads_5=def456". */
  adjustTokens: read('ADJUST_TOKENS'),
};
