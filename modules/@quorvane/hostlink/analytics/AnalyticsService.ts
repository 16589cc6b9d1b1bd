import type { IAnalyticsProvider } from './IAnalyticsProvider';

/** Passes events on to its provider and knows whether it has started. */
export class AnalyticsService {
  private readonly provider: IAnalyticsProvider;
  #isAvailable = false;

  constructor({ provider }: { provider: IAnalyticsProvider }) {
    this.provider = provider;
  }

  isAvailable(): boolean {
    return this.#isAvailable;
  }

  async init(): Promise<void> {
    this.#isAvailable = false;
    await this.provider.init();
    this.#isAvailable = true;
  }

  async setUserId(id: string): Promise<void> {
    await this.provider.setUserId(id);
  }

  async logEvent(name: string, params: unknown = {}): Promise<void> {
    await this.provider.logEvent(name, params);
  }
}
