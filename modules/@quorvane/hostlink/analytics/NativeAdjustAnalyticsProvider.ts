import type { BridgeRecord } from '../bridge';
import { AdjustSDK } from './AdjustSDK';
import type { IAnalyticsProvider } from './IAnalyticsProvider';

/** The attribution service's name for each ad network and format. */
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
  /** Tokens of purchase events, which have `amount` and `currency`. */
  revenueEvents?: readonly string[];
  /** Events for ads that have earned money. Their `provider` is a key of the map below. */
  adRevenueEvents?: readonly string[];
  /** Merged over the default map. */
  adProviderSourceMap?: Record<string, string>;
  adjustSdk?: AdjustSDK;
}

/** Reports players' actions and revenue to the attribution service, which expects tokens as event names. */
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
