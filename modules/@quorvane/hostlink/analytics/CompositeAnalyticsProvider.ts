import type { IAnalyticsProvider } from './IAnalyticsProvider';

/** Reports to several providers. Fails only if all of them fail. */
export class CompositeAnalyticsProvider implements IAnalyticsProvider {
  private readonly providers: readonly IAnalyticsProvider[];
  /** The providers that have started. */
  private started: IAnalyticsProvider[] = [];

  constructor({ providers = [] }: { providers?: readonly IAnalyticsProvider[] } = {}) {
    this.providers = providers;
  }

  async init(...args: unknown[]): Promise<void> {
    this.started = [];
    await Promise.allSettled(
      this.providers.map(async (provider) => {
        await provider.init(...args);
        this.started.push(provider);
      }),
    );
    if (this.started.length === 0) throw new Error('All providers failed to initialize');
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
    const ends = await Promise.allSettled(this.started.map(async (provider) => send(provider)));
    if (ends.every(({ status }) => status === 'rejected')) throw new Error(failure);
  }
}
