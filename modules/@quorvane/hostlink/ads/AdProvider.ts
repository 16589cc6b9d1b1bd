/** The result of showing an ad: an `AdRevenue`, a platform's or test provider's own record, or nothing. */
export type ShowResult = object | void;

/** One source of one kind of ad. A type such as "AppLovinMax:rewarded" names the platform and the kind. */
export class AdProvider {
  static readonly PROVIDER_TYPE: string = 'unknown';

  getType(): string {
    return (this.constructor as typeof AdProvider).PROVIDER_TYPE;
  }

  /** Whether ads can be loaded at all, not whether one is ready. */
  isAvailable(): boolean {
    return false;
  }

  async init(): Promise<void> {
    throw new Error('Method not implemented');
  }

  /** Fails when no ad was loaded, for whatever reason. */
  async loadAd(): Promise<void> {
    throw new Error('Method not implemented');
  }

  /** Resolves when the ad was watched to the end and fails if it wasn't. */
  async showAd(): Promise<ShowResult> {
    throw new Error('Method not implemented');
  }

  async hideAd(): Promise<void> {}
}
