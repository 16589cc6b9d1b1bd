import type { AdProvider, ShowResult } from './AdProvider';

/** Forwards everything to another provider, for subclasses that change one of its answers. */
export class ProxyAdProvider implements AdProvider {
  constructor(protected readonly provider: AdProvider) {}

  getType(): string {
    return this.provider.getType();
  }

  isAvailable(): boolean {
    return this.provider.isAvailable();
  }

  init(): Promise<void> {
    return this.provider.init();
  }

  loadAd(): Promise<void> {
    return this.provider.loadAd();
  }

  showAd(): Promise<ShowResult> {
    return this.provider.showAd();
  }

  hideAd(): Promise<void> {
    return this.provider.hideAd();
  }
}
