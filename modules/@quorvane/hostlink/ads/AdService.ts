import { EventObject } from '@quorvane/corebits';
import type { AdProvider, ShowResult } from './AdProvider';

export interface AdServiceOptions {
  /** Seconds to wait before a load is tried again. A list gives them in order; its last entry repeats. */
  timeoutLoadAd: number | readonly number[];
  /** Seconds that a loaded ad stays valid; 0 means forever. */
  timeoutExpireAd: number;
  /** Whether the first load after a shown or expired ad waits as well. The one after `init` never does. */
  hasTimeoutFirstLoad: boolean;
}

type Timer = ReturnType<typeof setTimeout>;

const defaults: AdServiceOptions = { timeoutLoadAd: 30, timeoutExpireAd: 0, hasTimeoutFirstLoad: false };

/** Keeps one ad of one kind ready, shows it on request, and emits events about it. */
export class AdService extends EventObject {
  static readonly EVENT_AD_START_LOAD = 'adStartLoaded';
  /** With `{ timeoutLoadAd }`: the seconds that this load has waited before it began. */
  static readonly EVENT_AD_LOADED = 'adLoaded';
  static readonly EVENT_AD_EXPIRED = 'adExpired';
  static readonly EVENT_AD_START_WATCH = 'adStartWatch';
  /** With the result of `showAd`. */
  static readonly EVENT_AD_WATCHED = 'adWatched';
  static readonly EVENT_AD_FAIL_WATCH = 'adFailWatch';
  /** `hideAd` has hidden the ad. Not emitted when an ad ends by itself. */
  static readonly EVENT_AD_STOP_WATCH = 'adStopWatch';
  /** `showAd` was called while no ad was loaded. */
  static readonly EVENT_NO_ADS = 'noAds';

  private readonly options: AdServiceOptions;
  private isLoaded = false;
  /** Load attempts since the last ad was shown or expired; they select the next delay. */
  private loadingCount = 0;
  private loadTimer: Timer | undefined;
  private expiryTimer: Timer | undefined;

  constructor(
    private readonly provider: AdProvider,
    options: Partial<AdServiceOptions> = {},
  ) {
    super();
    this.options = { ...defaults, ...options };
  }

  /** Starts the provider; the first ad loads afterwards. If it can't start, this fails, and there are no ads. */
  async init(): Promise<void> {
    await this.provider.init();
    this.loadAd(true);
  }

  hasAd(): boolean {
    return this.isLoaded;
  }

  isAvailable(): boolean {
    return this.provider.isAvailable();
  }

  getProvider(): AdProvider {
    return this.provider;
  }

  /** Resolves when the ad was watched. Fails if it wasn't, and with `undefined` if none is loaded. */
  async showAd(): Promise<ShowResult> {
    if (!this.isLoaded) {
      await this.events.emit(AdService.EVENT_NO_ADS);
      throw undefined;
    }
    this.reset();
    try {
      await this.events.emit(AdService.EVENT_AD_START_WATCH);
      const result = await this.watch();
      await this.tell(AdService.EVENT_AD_WATCHED, result);
      return result;
    } finally {
      this.loadAd();
    }
  }

  /** @deprecated */
  watchAd(): Promise<ShowResult> {
    console.warn('The AdService.watchAd() method is deprecated. Please use AdService.showAd() instead.');
    return this.showAd();
  }

  async hideAd(): Promise<void> {
    await this.provider.hideAd();
    await this.events.emit(AdService.EVENT_AD_STOP_WATCH);
  }

  private async watch(): Promise<ShowResult> {
    try {
      return await this.provider.showAd();
    } catch (error) {
      this.tell(AdService.EVENT_AD_FAIL_WATCH);
      throw error;
    }
  }

  /** Once an ad has played, a failing listener must not cost the player the reward. */
  private async tell(event: string, ...args: unknown[]): Promise<void> {
    try {
      await this.events.emit(event, ...args);
    } catch (error) {
      console.error(`A listener of "${event}" failed:`, error);
    }
  }

  private reset(): void {
    this.isLoaded = false;
    this.loadingCount = 0;
  }

  private loadAd(atOnce = false): void {
    this.isLoaded = false;
    if (!this.provider.isAvailable()) return;
    const delay = atOnce ? 0 : this.getLoadDelay();
    this.loadingCount += 1;
    clearTimeout(this.loadTimer);
    this.loadTimer = setTimeout(() => this.loadNow(delay), delay * 1000);
  }

  private async loadNow(timeoutLoadAd: number): Promise<void> {
    try {
      await this.events.emit(AdService.EVENT_AD_START_LOAD);
      await this.provider.loadAd();
      this.isLoaded = true;
      await this.events.emit(AdService.EVENT_AD_LOADED, { timeoutLoadAd });
      this.expireLater();
    } catch {
      this.loadAd();
    }
  }

  /** In seconds. */
  private getLoadDelay(): number {
    const { timeoutLoadAd, hasTimeoutFirstLoad } = this.options;
    if (!hasTimeoutFirstLoad && this.loadingCount === 0) return 0;
    if (typeof timeoutLoadAd === 'number') return timeoutLoadAd;
    const attempt = hasTimeoutFirstLoad ? this.loadingCount : this.loadingCount - 1;
    return timeoutLoadAd[attempt] ?? timeoutLoadAd.at(-1) ?? 0;
  }

  private expireLater(): void {
    const { timeoutExpireAd } = this.options;
    if (!this.isLoaded || timeoutExpireAd === 0) return;
    clearTimeout(this.expiryTimer);
    this.expiryTimer = setTimeout(() => this.expire(), timeoutExpireAd * 1000);
  }

  private async expire(): Promise<void> {
    if (!this.isLoaded) return;
    this.reset();
    await this.tell(AdService.EVENT_AD_EXPIRED);
    this.loadAd();
  }
}
