import { Entity } from '@quorvane/tesselix/engine';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';

interface MilestoneOptions {
  /** The level, counted from 0. */
  id?: number;
  rewarded?: boolean;
  last?: boolean;
  rewards?: readonly RewardRecord[];
}

/**
 * A reward is unavailable until its level is done, and available from then until it is paid. The one for the
 * last level has pictures of its own until it is paid.
 */
export const MilestoneState = {
  AVAILABLE: Symbol('AVAILABLE'),
  UNAVAILABLE: Symbol('UNAVAILABLE'),
  AVAILABLE_LAST: Symbol('AVAILABLE_LAST'),
  UNAVAILABLE_LAST: Symbol('UNAVAILABLE_LAST'),
  REWARDED: Symbol('REWARDED'),
} as const;

/** The reward for a level, shown as a present on the progress bar. */
export class Milestone extends Entity {
  /** Counts from 0. */
  readonly level: number;
  private readonly _isLast: boolean;
  private readonly _rewards: readonly RewardRecord[];
  private _isRewarded: boolean;
  private _isAvailable = false;

  constructor(
    type = 'gift',
    { id = 0, rewarded = false, last = false, rewards = [] }: MilestoneOptions = {},
  ) {
    super(type, String(id));
    this.level = id;
    this._isLast = last;
    this._rewards = rewards;
    this._isRewarded = rewarded;
  }

  getRewards(): readonly RewardRecord[] {
    return this._rewards;
  }

  getRewarded(): boolean {
    return this._isRewarded;
  }
  setRewarded(flag: boolean): void {
    this._isRewarded = flag;
  }

  getAvailable(): boolean {
    return this._isAvailable;
  }
  setAvailable(flag: boolean): void {
    this._isAvailable = flag;
  }

  getState(): symbol {
    if (this._isRewarded) return MilestoneState.REWARDED;
    if (this._isAvailable) return this._isLast ? MilestoneState.AVAILABLE_LAST : MilestoneState.AVAILABLE;
    return this._isLast ? MilestoneState.UNAVAILABLE_LAST : MilestoneState.UNAVAILABLE;
  }
}
