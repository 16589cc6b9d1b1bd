import { AdProvider, type ShowResult } from './AdProvider';

interface Options {
  /** Seconds that must have passed since the last show. */
  timeout?: number;
  /** How many ads may still be shown. */
  showCount?: number;
  /** Seconds since the epoch. */
  lastShowAt?: number;
}

/** Limits how often another provider may show ads, and how many. Refused calls fail with `undefined`. */
export class LimitedAdProvider extends AdProvider {
  private readonly timeout: number;
  private showCount: number;
  private lastShowAt: number;

  constructor(
    private readonly provider: AdProvider,
    { timeout = 0, showCount = Number.POSITIVE_INFINITY, lastShowAt = 0 }: Options = {},
  ) {
    super();
    this.timeout = timeout;
    this.showCount = showCount;
    this.lastShowAt = lastShowAt;
  }

  getShowCount(): number {
    return this.showCount;
  }

  override getType(): string {
    return this.provider.getType();
  }

  override isAvailable(): boolean {
    return this.provider.isAvailable();
  }

  override init(): Promise<void> {
    return this.provider.init();
  }

  override async loadAd(): Promise<void> {
    if (!this.isAllowed()) throw undefined;
    await this.provider.loadAd();
  }

  override async showAd(): Promise<ShowResult> {
    if (!this.isAllowed()) throw undefined;
    this.lastShowAt = Date.now() / 1000;
    this.showCount -= 1;
    return this.provider.showAd();
  }

  override hideAd(): Promise<void> {
    return this.provider.hideAd();
  }

  private isAllowed(): boolean {
    return this.showCount > 0 && Date.now() / 1000 - this.lastShowAt > this.timeout;
  }
}
