import type { IAnalyticsProvider } from './IAnalyticsProvider';

interface InstantGames {
  logEvent(name: string, valueToSum: number | null, params?: object): unknown;
}

/** For builds that run inside the instant-games platform, whose page brings its SDK. */
export class FacebookInstantAnalyticsProvider implements IAnalyticsProvider {
  async init(): Promise<void> {}
  async setUserId(): Promise<void> {}

  async logEvent(name: string, params?: object): Promise<void> {
    const { FBInstant } = globalThis as { FBInstant?: InstantGames };
    if (!FBInstant) throw new Error('Facebook Instant Games SDK not found');
    await FBInstant.logEvent(name, null, params);
  }
}
