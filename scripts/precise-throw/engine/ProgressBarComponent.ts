import { Component, type ComponentKey } from '@quorvane/tesselix/engine';
import type { Milestone } from './Milestone';

/** How far the player is, and which rewards are paid. */
export class ProgressBarComponent extends Component {
  static override readonly KEY: ComponentKey<ProgressBarComponent> = 'progress';

  /** In the order of the levels. */
  readonly entities: Milestone[] = [];
  private readonly _rewarded: number[] = [];
  private _currentLevel = 0;

  setRewarded(levels: number | readonly number[]): void {
    this._rewarded.push(...[levels].flat());
  }

  addMilestone(milestone: Milestone): void {
    this.entities.push(milestone);
  }

  setCurrentLevel(level: number): void {
    this._currentLevel = level;
  }

  /** Returns the first reward that is earned but not paid, and marks it as available. */
  updateAvailableMilestone(): Milestone | null {
    const due = this.entities.find(
      ({ level }) => level < this._currentLevel && !this._rewarded.includes(level),
    );
    due?.setAvailable(true);
    return due ?? null;
  }

  override serialize(): readonly number[] {
    return [...this._rewarded];
  }
}
