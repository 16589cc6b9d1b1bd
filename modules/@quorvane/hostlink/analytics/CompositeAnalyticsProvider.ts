import type { IAnalyticsProvider } from './IAnalyticsProvider';

/** Reports to several providers. Fails only if all of them fail. */
export class CompositeAnalyticsProvider implements IAnalyticsProvider {
  private readonly providers: readonly IAnalyticsProvider[];
  /** The providers that have started. */
  private kept: IAnalyticsProvider[] = [];

  constructor({ providers = [] }: { providers?: readonly IAnalyticsProvider[] } = {}) {
    this.providers = providers;
  }

  async init(...args: unknown[]): Promise<void> {
    this.kept = [];
    await Promise.allSettled(
      this.providers.map(async (provider) => {
        await provider.init(...args);
        this.kept.push(provider);
      }),
    );
    if (this.kept.length === 0) throw new Error('All providers failed to initialize');
  }

  setUserId(id: string): Promise<void> {
    return this.tellAll((provider) => provider.setUserId(id), 'All providers failed to set user id');
  }

  logEvent(name: string, params?: unknown): Promise<void> {
    return this.tellAll((provider) => provider.logEvent(name, params), 'All providers failed to log event');
  }

  /** The async wrapper keeps a provider that throws synchronously from blocking the others. */
  private async tellAll(
    send: (provider: IAnalyticsProvider) => Promise<unknown>,
    failure: string,
  ): Promise<void> {
    const ends = await Promise.allSettled(this.kept.map(async (provider) => send(provider)));
    if (ends.every(({ status }) => status === 'rejected')) throw new Error(failure);
  }
}
