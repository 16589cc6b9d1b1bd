import { type ComponentKey, CostComponent, type CostOptions } from '@quorvane/tesselix/engine';

const DAY = 86_400_000;

export interface ReduceTimerOptions extends CostOptions {
  reduceBy?: readonly number[];
  reduceCount?: number;
  lastReduced?: number;
  currentReduceCount?: number;
  isLocked?: boolean;
}

/** Lets the player skip a part of the item's waiting time, a few times a day. */
export class ReduceTimerComponent extends CostComponent {
  static override readonly KEY: ComponentKey<ReduceTimerComponent> = 'reduceTimer';

  /** Percent of the wait that a use skips, by the generator's charge number. Other items use the first. */
  readonly reduceBy: readonly number[];
  /** Maximum number of uses in 24 hours. */
  readonly reduceCount: number;
  /** Time of the first of the counted uses. The count starts again 24 hours later. */
  lastReduced: number;
  currentReduceCount: number;
  /** Whether it has been used for the current wait. */
  isLocked: boolean;

  constructor(options: ReduceTimerOptions = {}) {
    super(options);
    this.reduceBy = options.reduceBy ?? [];
    this.reduceCount = options.reduceCount ?? 0;
    this.lastReduced = options.lastReduced ?? 0;
    this.currentReduceCount = options.currentReduceCount ?? 0;
    this.isLocked = options.isLocked ?? false;
  }

  countUse(now: number): void {
    // The time is in the future if the clock was set back since.
    if (Math.abs(now - this.lastReduced) >= DAY) this.currentReduceCount = 0;
    if (this.currentReduceCount === 0) this.lastReduced = now;
    this.currentReduceCount++;
    this.isLocked = true;
  }

  override serialize(): ReduceTimerOptions {
    const { cost, lastReduced, currentReduceCount, isLocked } = this;
    return { cost, lastReduced, currentReduceCount, isLocked };
  }
}
