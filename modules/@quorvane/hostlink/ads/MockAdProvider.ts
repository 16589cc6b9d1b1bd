import { AdProvider, type ShowResult } from './AdProvider';

interface Options {
  isAvailable: boolean;
  adRevenue: ShowResult;
  /** Maximum seconds, like `showDelay`. */
  loadDelay: number;
  showDelay: number;
  /** How often showing an ad fails, from 0 to 1. Loading ignores it. */
  errorProbability: number;
}

/** Shows no ads and behaves as its options say. While it is unavailable, calls fail with `undefined`. */
export class MockAdProvider extends AdProvider {
  static override readonly PROVIDER_TYPE: string = 'mock';

  private readonly options: Options;

  constructor(options: Partial<Options> = {}) {
    super();
    const defaults = {
      isAvailable: true,
      adRevenue: undefined,
      loadDelay: 0,
      showDelay: 0,
      errorProbability: 0,
    };
    this.options = { ...defaults, ...options };
  }

  override isAvailable(): boolean {
    return this.options.isAvailable;
  }

  override async init(): Promise<void> {}

  override async loadAd(): Promise<void> {
    if (!this.isAvailable()) throw undefined;
    await waitUpTo(this.options.loadDelay);
  }

  override async showAd(): Promise<ShowResult> {
    if (!this.isAvailable()) throw undefined;
    if (Math.random() < this.options.errorProbability) throw new Error('MockAdProvider show ad error');
    await waitUpTo(this.options.showDelay);
    return this.options.adRevenue;
  }
}

async function waitUpTo(seconds: number): Promise<void> {
  if (seconds > 0) await new Promise((resolve) => setTimeout(resolve, Math.random() * seconds * 1000));
}
