import { EventEmitter } from '@quorvane/corebits';
import type { IRemoteConfig } from '@quorvane/hostlink';
import {
  type ChampionshipClient,
  type ChampionshipData,
  HttpError,
  type Participant,
} from '@quorvane/tourney';
import type { ChampionshipAdapter } from './ChampionshipAdapter';
import type { ChampionshipCacheStrategy } from './ChampionshipCacheStrategy';

export const ChampionshipStatus = {
  /** Nothing is known yet, or nothing any more since the player has confirmed the end. */
  Loading: 'loading',
  /** There is no championship for the player. */
  Pending: 'pending',
  Started: 'started',
  /** It is over, and the player hasn't confirmed that yet. */
  AwaitingFinishConfirmation: 'awaitingFinishConfirmation',
} as const;

export type ChampionshipStatus = (typeof ChampionshipStatus)[keyof typeof ChampionshipStatus];

interface ModuleConfig {
  /** Settings of the `cacheStrategy`. */
  cache: unknown;
}

interface Options {
  client: Pick<ChampionshipClient, 'syncData' | 'confirmFinish'> & {
    readonly participants: Pick<ChampionshipClient['participants'], 'fetchByUserId' | 'update'>;
  };
  adapter: ChampionshipAdapter;
  cacheStrategy: ChampionshipCacheStrategy;
  config: ModuleConfig;
  remoteConfig: Pick<IRemoteConfig, 'getBoolean'>;
  /** The remote value that switches the championship on. */
  enabledConfigKey: string;
}

const NOT_FOUND = 404;

/** The championship as its service last reported it. None of it is saved. */
export class ChampionshipModule extends EventEmitter {
  static readonly EVENT_DATA_UPDATED = 'dataUpdated';

  private config: (ModuleConfig & { enabled: boolean }) | null = null;
  private data: ChampionshipData | null = null;
  private leaderboard: readonly Participant[] = [];
  private fetching = false;
  /** Counts the confirmed ends. Answers to requests from before the latest one are out of date. */
  private confirmations = 0;
  private reportedScore: number | null = null;

  constructor(private readonly options: Options) {
    super();
  }

  async init(): Promise<void> {
    if (this.config) return;
    const { config, remoteConfig, enabledConfigKey, cacheStrategy } = this.options;
    const enabled = Boolean((await remoteConfig.getBoolean(enabledConfigKey)).value);
    this.config = { ...config, enabled };
    cacheStrategy.configure(config.cache);
  }

  isEnabled(): boolean {
    return this.config?.enabled === true;
  }

  /**
   * Fetches the data if it is old, or `force`. Does nothing while it is being fetched. Errors of the service are
   * logged, not thrown.
   */
  async sync(force = false): Promise<void> {
    if (this.fetching) return;
    const { adapter, cacheStrategy } = this.options;
    if (!cacheStrategy.isExpired() && !force) return;
    const { id, name, category } = adapter.getUserData();
    if (id === null) return;
    const score = adapter.getCurrentScore();
    const confirmations = this.confirmations;
    this.fetching = true;
    try {
      const [data, leaderboard] = await this.fetch(id, name, category, score).finally(() => {
        this.fetching = false;
        cacheStrategy.renew?.();
      });
      if (confirmations !== this.confirmations) return;
      this.leaderboard = leaderboard;
      this.data = data;
      await this.emit(ChampionshipModule.EVENT_DATA_UPDATED);
    } catch (error) {
      console.error('[ChampionshipModule]', 'sync error', error);
    }
  }

  /** Returns false if there was nothing to confirm, and fails if the service can't be reached. */
  async confirmFinish(): Promise<boolean> {
    const { client, adapter } = this.options;
    const { id } = adapter.getUserData();
    if (id === null) return false;
    let isConfirmed = true;
    try {
      await client.confirmFinish(id);
    } catch (error) {
      console.error('[ChampionshipModule]', 'confirm finish error', error);
      if (!(error instanceof HttpError && error.code === NOT_FOUND)) throw error;
      isConfirmed = false;
    }
    this.confirmations++;
    this.data = null;
    this.leaderboard = [];
    await this.emit(ChampionshipModule.EVENT_DATA_UPDATED);
    return isConfirmed;
  }

  getStatus(): ChampionshipStatus {
    const { data } = this;
    if (!data) return ChampionshipStatus.Loading;
    if (data.result) return ChampionshipStatus.AwaitingFinishConfirmation;
    return data.profile && this.leaderboard.length > 0
      ? ChampionshipStatus.Started
      : ChampionshipStatus.Pending;
  }

  getChampionshipData(): ChampionshipData | null {
    return this.data;
  }

  /** Returns the participants by place; the player comes first among equals. */
  getLeaderboard(): Participant[] {
    const ownId = this.getCurrentUserId();
    return this.leaderboard.toSorted(
      (a, b) => a.place - b.place || Number(b.userId === ownId) - Number(a.userId === ownId),
    );
  }

  getCurrentUserId(): string | null {
    return this.options.adapter.getUserData().id;
  }
  /** Returns the player's score, which may be ahead of what the service knows. */
  getCurrentUserClientsideScore(): number {
    return this.options.adapter.getCurrentScore();
  }
  /** Whether a championship is running, and the game hasn't reported the player's current score to it. */
  hasUnreportedScore(): boolean {
    const isRunning = this.getStatus() === ChampionshipStatus.Started;
    return isRunning && this.reportedScore !== this.getCurrentUserClientsideScore();
  }
  isFetching(): boolean {
    return this.fetching;
  }

  private async fetch(
    id: string,
    name: string,
    category: number,
    score: number,
  ): Promise<[ChampionshipData, readonly Participant[]]> {
    const { client } = this.options;
    if (this.getStatus() === ChampionshipStatus.Started) {
      await client.participants.update(id, { score, name });
      this.reportedScore = score;
    }
    const noAvatar = '';
    const data = await client.syncData(id, name, noAvatar, { catId: category });
    if (data.result) return [data, data.resultLeaderboard ?? []];
    // Confirms to the service that the player takes part.
    if (data.profile && !data.profile.qualified) {
      await client.participants.update(id, { qualified: true, name });
    }
    return [data, (await client.participants.fetchByUserId(id)) ?? []];
  }
}

declare module '#scripts/common/services' {
  interface Services {
    ChampionshipModule: ChampionshipModule;
  }
}
