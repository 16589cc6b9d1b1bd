import { type Clock, deviceClock, ResourceAdapter } from '@quorvane/tesselix/engine';
import type { ExperienceLevel } from '#scripts/configs/general/experienceLevels';
import { generalConfig } from '#scripts/configs/general/generalConfig';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { entities } from './items';

const { energy, experienceLevel, experiencePoint, mergeItem } = resourcesEnum;

export interface SavedWallet {
  amounts: Record<number, number>;
  /** When energy last came back by itself. */
  refilledAt: number;
  presents: string[];
}

/** What the player owns. Experience turns into levels, and energy comes back with time. */
export class Wallet extends ResourceAdapter {
  /** Called when energy has come back by itself. */
  refilled = (): void => {};
  /** Types of items that wait for room on the board. */
  readonly presents: string[];
  private readonly _amounts: Record<number, number> = {};
  private _refilledAt: number;

  constructor(
    saved: SavedWallet | null = null,
    private readonly _clock: Clock = deviceClock,
  ) {
    super();
    Object.assign(this._amounts, saved?.amounts ?? generalConfig.initialResources);
    this._refilledAt = saved?.refilledAt ?? this._clock.now();
    this.presents = [...(saved?.presents ?? [])];
  }

  override has(type: number): boolean {
    return this.get(type) > 0;
  }

  override get(type: number): number {
    return this._amounts[type] ?? 0;
  }

  override add(type: number, amount: number): boolean {
    this._amounts[type] = this.get(type) + amount;
    if (type === experiencePoint) this._riseLevels();
    return true;
  }

  override substract(type: number, amount: number): boolean {
    if (this.get(type) < amount) return false;
    // The first unit that is missing takes its full time.
    if (type === energy && this.get(type) >= generalConfig.maxEnergyRestoreAmount) {
      this._refilledAt = this._clock.now();
    }
    this._amounts[type] = this.get(type) - amount;
    return true;
  }

  /** How far it is to the next level, from 0 to 1. */
  get levelProgress(): number {
    const needed = this._pointsToNextLevel;
    return needed > 0 ? this.get(experiencePoint) / needed : 1;
  }

  /** Gives back what energy is due, also for the time while the game was closed. */
  refill(): void {
    const missing = generalConfig.maxEnergyRestoreAmount - this.get(energy);
    const period = generalConfig.energyRecoveryTimeout * 1000;
    const units = Math.floor((this._clock.now() - this._refilledAt) / period);
    if (missing <= 0 || units <= 0) return;
    this._refilledAt += units * period;
    this.add(energy, Math.min(units, missing));
    this.refilled();
  }

  serialize(): SavedWallet {
    return { amounts: { ...this._amounts }, refilledAt: this._refilledAt, presents: [...this.presents] };
  }

  private get _level(): ExperienceLevel | undefined {
    return generalConfig.experienceLevels[this.get(experienceLevel)];
  }

  private get _pointsToNextLevel(): number {
    return this._level?.needExperiencePointsForNextLevel ?? 0;
  }

  private _riseLevels(): void {
    for (let needed = this._pointsToNextLevel; needed > 0; needed = this._pointsToNextLevel) {
      if (this.get(experiencePoint) < needed) return;
      const { reward = [] } = this._level ?? {};
      this._amounts[experiencePoint] -= needed;
      this._amounts[experienceLevel] = this.get(experienceLevel) + 1;
      for (const each of reward) this._receive(each);
    }
  }

  /** Things of lines that this small board does not have are left out. */
  private _receive({ type, amount, mergeItemId }: RewardRecord): void {
    if (type !== mergeItem) {
      this.add(type, amount);
      return;
    }
    const item = Object.entries(mergeItemsEnum).find(([, id]) => id === mergeItemId)?.[0];
    if (item && Object.hasOwn(entities, item)) this.presents.push(...new Array<string>(amount).fill(item));
  }
}
