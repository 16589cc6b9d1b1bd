import { pause } from '#scripts/common/waits';
import type { ChampionshipConfig } from '#scripts/configs/event-games/events/championship';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { MetaCondition } from '../../../../conditions/MetaCondition';
import { ChampionshipModule, type ChampionshipStatus } from '../../../championship/ChampionshipModule';
import { EventGame, type EventGameOptions } from '../../EventGame';
import { type ChampionshipReward, ChampionshipRewardFactory } from './ChampionshipReward';

export interface LeaderboardRow {
  /** Whether this is the player's own row. */
  isActive: boolean;
  place: number;
  score: number;
  name: string;
  reward: ChampionshipReward | null;
}

export interface PlayerResult {
  place: number | null;
  score: number;
  reward: ChampionshipReward | null;
}

interface Options extends EventGameOptions {
  config: ChampionshipConfig;
  championshipModule: ChampionshipModule;
  canUpdateCondition: MetaCondition;
}

/** How often `untilFetched` looks whether the request has ended, in milliseconds. */
const REQUEST_CHECK_INTERVAL = 200;
/** Milliseconds for which `putOffFinish` puts off the end. */
const FINISH_PAUSE = 5 * 60_000;

/** The championship as a timed event, whose end and standings come from the service. */
export class ChampionshipEventGame extends EventGame<ChampionshipConfig> {
  static readonly NAME = 'championship';
  /** The service has answered, or the player has confirmed the end. */
  static readonly EVENT_DATA_UPDATED = 'dataUpdated';
  /** The player's points or place may have changed. */
  static readonly EVENT_INFO_UPDATED = 'infoUpdated';
  static readonly PARAM_FINISH_WINDOW_SHOWED = 'finishWindowShowed';
  static readonly PARAM_START_WINDOWS_SHOWED = 'startWindowsShowed';
  static readonly PARAM_FINISH_CONFIRMED = 'finishConfirmed';
  /** The prize that is due. Once the service has confirmed the end, only this param still knows it. */
  static readonly PARAM_DUE_REWARD = 'dueReward';

  private readonly championshipModule: ChampionshipModule;
  private readonly canUpdateCondition: MetaCondition;
  private readonly rewards: ChampionshipRewardFactory;
  private finishPutOffAt = 0;

  constructor(options: Options) {
    super(options);
    this.championshipModule = options.championshipModule;
    this.canUpdateCondition = options.canUpdateCondition;
    const { rewards, trophyResourceType } = options.config;
    this.rewards = new ChampionshipRewardFactory(rewards, trophyResourceType);
    this.championshipModule.on(ChampionshipModule.EVENT_DATA_UPDATED, () => {
      void this.emit(ChampionshipEventGame.EVENT_INFO_UPDATED);
      void this.emit(ChampionshipEventGame.EVENT_DATA_UPDATED);
    });
  }

  initChampionship(): Promise<void> {
    return this.championshipModule.init();
  }
  isChampionshipEnabled(): boolean {
    return this.championshipModule.isEnabled();
  }
  checkChampionshipStatus(status: ChampionshipStatus): boolean {
    return this.championshipModule.getStatus() === status;
  }
  isChampionshipFetching(): boolean {
    return this.championshipModule.isFetching();
  }
  /** Waits for a running request, during which `syncChampionship` would do nothing. No event tells of a failure. */
  async untilFetched(): Promise<void> {
    while (this.isChampionshipFetching()) await pause(REQUEST_CHECK_INTERVAL);
  }

  /** Does nothing if the event isn't available, or if the player has confirmed the end of the running one. */
  async syncChampionship(force = false): Promise<void> {
    if (this.isAvailable && !(this.isActive && this.isFinishConfirmed))
      await this.championshipModule.sync(force);
  }

  /** Reports points that came right after the last request, or whose report has failed. */
  async reportLastPoints(force = false): Promise<void> {
    if (this.isActive && this.championshipModule.hasUnreportedScore()) await this.syncChampionship(force);
  }

  updateEventEndDate(): void {
    const endDate = this.championshipModule.getChampionshipData()?.status.endDate;
    if (endDate) this.endDate = endDate;
  }

  /** Whether the player has to confirm the end now: the time is over, and `putOffFinish` delays nothing. */
  needFinishCheck(): boolean {
    const isOver = this.endDate.getTime() < Date.now();
    return Boolean(this.isActive) && !this.isFinishConfirmed && isOver && !this.isFinishPutOff();
  }

  /** Without the service the player can't take his prize, so he isn't asked again for a while. */
  putOffFinish(): void {
    this.finishPutOffAt = Date.now();
  }
  isFinishPutOff(): boolean {
    // `Math.abs`, because the clock may have been put back since.
    return Math.abs(Date.now() - this.finishPutOffAt) < FINISH_PAUSE;
  }

  /** Whether windows may open now. */
  canUpdate(): boolean {
    return this.canUpdateCondition.check();
  }

  getDueReward(): readonly RewardRecord[] | undefined {
    return this.getParam(ChampionshipEventGame.PARAM_DUE_REWARD);
  }

  /** Called along with the payment, so that both are saved together. */
  markRewardPaid(): void {
    this.setParam(ChampionshipEventGame.PARAM_DUE_REWARD, undefined, false);
    this.setParam(ChampionshipEventGame.PARAM_FINISH_CONFIRMED, true);
  }

  getLeaderboard(): LeaderboardRow[] {
    const ownId = this.championshipModule.getCurrentUserId();
    return this.championshipModule.getLeaderboard().map(({ userId, score, name }, index) => ({
      place: index + 1,
      score,
      name,
      isActive: userId === ownId,
      reward: this.rewards.create(index + 1, score),
    }));
  }

  getCurrentUserInfoResult(): PlayerResult {
    return this.getCurrentUserFinalResult() ?? this.getProvisionalResult();
  }

  getCurrentUserFinalResult(): PlayerResult | null {
    const result = this.championshipModule.getChampionshipData()?.result;
    if (!result) return null;
    const { place, score } = result;
    return { place, score, reward: this.rewards.create(place, score) };
  }

  isCurrentUserHaveFinalReward(): boolean {
    return Boolean(this.getCurrentUserFinalResult()?.reward);
  }

  /** Ranks the player by his current score, which the service may not know yet. */
  private getProvisionalResult(): PlayerResult {
    const score = this.championshipModule.getCurrentUserClientsideScore();
    const rows = this.getLeaderboard();
    if (rows.length === 0) return { place: null, score, reward: null };
    const others = rows.filter(({ isActive }) => !isActive);
    const index = others.findIndex((other) => other.score <= score);
    const place = index < 0 ? rows.length : index + 1;
    return { place, score, reward: this.rewards.create(place, score) };
  }

  private get isFinishConfirmed(): boolean {
    return this.getParam(ChampionshipEventGame.PARAM_FINISH_CONFIRMED) === true;
  }
}
