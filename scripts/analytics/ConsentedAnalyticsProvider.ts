import type { IAnalyticsProvider } from '@quorvane/hostlink';

interface Options {
  provider: IAnalyticsProvider;
  /** Completes when the player has answered the question about privacy, or can't be asked. */
  answered(): Promise<unknown>;
}

/**
 * Sends nothing until the player has answered. Events are kept until then, and no caller has to wait. After
 * the answer everything is sent, whatever it was: the game isn't told.
 */
export class ConsentedAnalyticsProvider implements IAnalyticsProvider {
  private readonly options: Options;
  private starting: Promise<unknown> | null = null;
  private isStarted = false;

  constructor(options: Options) {
    this.options = options;
  }

  async init(): Promise<void> {
    const { provider, answered } = this.options;
    this.starting ??= answered().then(() => provider.init());
    this.starting.then(
      () => {
        this.isStarted = true;
      },
      (error) => console.warn('Cannot initialize an analytics provider:', error),
    );
  }

  setUserId(id: string): Promise<unknown> {
    return this.tell((provider) => provider.setUserId(id));
  }

  logEvent(name: string, params?: unknown): Promise<unknown> {
    return this.tell((provider) => provider.logEvent(name, params));
  }

  private async tell(send: (provider: IAnalyticsProvider) => Promise<unknown>): Promise<unknown> {
    const { provider } = this.options;
    if (this.isStarted) return send(provider);
    // `init` has reported a failed start, and the caller no longer waits for the event.
    this.starting?.then(() => send(provider)).catch(() => {});
    return undefined;
  }
}
