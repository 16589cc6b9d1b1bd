import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

export interface ChargeOptions {
  /** Absent: the charge never runs out. */
  maxPartCount?: number | null;
  /** Milliseconds for one part, by charge number. Without any, the charge never comes back. */
  partRestoreDurations?: readonly number[];
  restoreLimit?: number | null;
  currentPartCount?: number | null;
  restored?: number;
  totalRestored?: number;
}

/**
 * How many times its owner may still emit. Parts come back one by one, and every full charge makes the next
 * one take longer, until the durations start again from the first.
 */
export class ChargeComponent extends Component {
  static override readonly KEY: ComponentKey<ChargeComponent> = ComponentKeys.charge;

  readonly maxPartCount: number;
  readonly partRestoreDurations: readonly number[];
  /** Restored parts are of use only when so many have gathered. */
  readonly restoreLimit: number;
  currentPartCount: number;
  /** Parts that are back, but not yet of use. */
  restored: number;
  /** All parts that came back since the durations started from the first. */
  totalRestored: number;

  constructor({
    maxPartCount,
    partRestoreDurations = [],
    restoreLimit,
    currentPartCount,
    restored = 0,
    totalRestored = 0,
  }: ChargeOptions = {}) {
    super();
    this.maxPartCount = maxPartCount ?? Number.POSITIVE_INFINITY;
    this.partRestoreDurations = partRestoreDurations;
    this.restoreLimit = restoreLimit ?? this.maxPartCount;
    this.currentPartCount = currentPartCount ?? this.maxPartCount;
    this.restored = restored;
    this.totalRestored = totalRestored;
  }

  /** Which of the durations counts now; -1 without any. */
  get currentChargeNumber(): number {
    return Math.min(Math.floor(this.totalRestored / this.maxPartCount), this.partRestoreDurations.length - 1);
  }

  get canRestore(): boolean {
    return this.partRestoreDurations.length > 0;
  }

  /** 0 is at once, unless parts never come back. */
  get currentPartRestoreDuration(): number {
    return this.partRestoreDurations[this.currentChargeNumber] ?? 0;
  }

  /** A charge without end lacks nothing. */
  get needToRestore(): number {
    if (!Number.isFinite(this.currentPartCount)) return 0;
    return this.maxPartCount - this.currentPartCount - this.restored;
  }

  /** Nothing may be missing while some of the parts are still waiting to be of use. */
  get isFull(): boolean {
    return this.needToRestore <= 0 && this.currentPartCount >= this.maxPartCount;
  }

  /** JSON has no word for a count without end: it is left out, and read back as full. */
  override serialize(): ChargeOptions {
    const { currentPartCount, totalRestored, restored } = this;
    return { ...(Number.isFinite(currentPartCount) && { currentPartCount }), totalRestored, restored };
  }
}
