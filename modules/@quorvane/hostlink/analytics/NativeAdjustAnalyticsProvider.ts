import type { BridgeRecord } from '../bridge';
import { AdjustSDK } from './AdjustSDK';
import type { IAnalyticsProvider } from './IAnalyticsProvider';

/** Ad network and format, to what the attribution service calls the network. */
export const DEFAULT_AD_PROVIDER_SOURCE_MAP: Readonly<Record<string, string>> = {
  'AppLovinMax:rewarded': 'applovin_max_sdk',
  'AppLovinMax:interstitial': 'applovin_max_sdk',
  'IronSource:rewarded': 'ironsource_sdk',
  'IronSource:interstitial': 'ironsource_sdk',
  'AdMob:rewarded': 'admob_sdk',
  'AdMob:interstitial': 'admob_sdk',
  'AdMost:rewarded': 'admost_sdk',
  'AdMost:interstitial': 'admost_sdk',
  'Mopub:rewarded': 'mopub',
  'Mopub:interstitial': 'mopub',
};

export interface NativeAdjustAnalyticsProviderOptions {
  /** Events that are purchases, with `amount` and `currency`. */
  revenueEvents?: readonly string[];
  adRevenueEvents?: readonly string[];
  /** Laid over the default one. */
  adProviderSourceMap?: Record<string, string>;
  adjustSdk?: AdjustSDK;
}

/** Tells the attribution service what players do and what they bring in. */
export class NativeAdjustAnalyticsProvider implements IAnalyticsProvider {
  readonly #revenueEvents: ReadonlySet<string>;
  readonly #adRevenueEvents: ReadonlySet<string>;
  private readonly sources: Readonly<Record<string, string | undefined>>;
  private readonly sdk: AdjustSDK;

  constructor(options: NativeAdjustAnalyticsProviderOptions = {}) {
    this.#revenueEvents = new Set(options.revenueEvents);
    this.#adRevenueEvents = new Set(options.adRevenueEvents);
    this.sources = { ...DEFAULT_AD_PROVIDER_SOURCE_MAP, ...options.adProviderSourceMap };
    this.sdk = options.adjustSdk ?? new AdjustSDK();
  }

  init(): Promise<void> {
    return this.sdk.init();
  }

  async setUserId(): Promise<void> {}

  async logEvent(name: string, params: BridgeRecord = {}): Promise<void> {
    if (this.#revenueEvents.has(name)) {
      const { amount, currency, ...others } = params;
      await this.sdk.trackRevenue(name, amount as number, currency as string, others);
    } else if (this.#adRevenueEvents.has(name)) {
      await this.trackAdRevenue(params);
    } else {
      await this.sdk.trackEvent(name, params);
    }
  }

  private async trackAdRevenue(params: BridgeRecord): Promise<void> {
    const source = this.sources[String(params['provider'])];
    if (source) await this.sdk.trackAdRevenue(source, params);
    else console.warn(`Not found ad source for provider: ${params['provider']}`);
  }
}
