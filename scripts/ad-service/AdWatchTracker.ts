import { AdService } from '@quorvane/hostlink';

interface Options {
  userStorage?: {
    getParam(name: string): unknown;
    setParam(name: string, value: unknown): void;
  };
  /** The parameter of the player's record that holds the count. */
  userStorageParam?: string;
  adService?: Pick<AdService, 'events'>;
}

/** Counts the ads of one kind that the player has watched to the end. */
export class AdWatchTracker {
  private readonly options: Options;
  private counters = { watchCount: 0, watchedAt: 0, sessionWatchCount: 0 };

  constructor(options: Options) {
    this.options = options;
  }

  /** Total over all sessions. */
  get watchCount(): number {
    return this.counters.watchCount;
  }

  /** Milliseconds since the epoch; 0 when no ad was watched in this run. */
  get watchedAt(): number {
    return this.counters.watchedAt;
  }

  get sessionWatchCount(): number {
    return this.counters.sessionWatchCount;
  }

  async init(adService = this.options.adService): Promise<void> {
    this.counters = { watchCount: 0, watchedAt: 0, sessionWatchCount: 0, ...this.getStored() };
    if (!adService) throw new Error('No ad service');
    // Otherwise, each ad would count twice after a second `init`.
    adService.events.remove(AdService.EVENT_AD_WATCHED, null, this);
    adService.events.on(AdService.EVENT_AD_WATCHED, this.count, this);
  }

  resetSessionWatchCount(): void {
    this.counters.sessionWatchCount = 0;
  }

  private count(): void {
    const { watchCount, sessionWatchCount } = this.counters;
    this.counters = {
      watchCount: watchCount + 1,
      watchedAt: Date.now(),
      sessionWatchCount: sessionWatchCount + 1,
    };
    const { userStorage, userStorageParam } = this.options;
    if (userStorageParam) userStorage?.setParam(userStorageParam, { watchCount: watchCount + 1 });
  }

  private getStored(): object {
    const { userStorage, userStorageParam } = this.options;
    const stored = userStorageParam && userStorage?.getParam(userStorageParam);
    return typeof stored === 'object' && stored ? stored : {};
  }
}
