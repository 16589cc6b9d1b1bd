import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

export interface ChargeOptions {
  /** If missing, the charge never runs out. */
  maxPartCount?: number | null;
  /** Milliseconds to restore one part, by charge number. If empty, parts are never restored. */
  partRestoreDurations?: readonly number[];
  restoreLimit?: number | null;
  currentPartCount?: number | null;
  restored?: number;
  totalRestored?: number;
}

/**
 * How many more times the entity can emit. Parts are restored one by one, and each full charge makes the next
 * one take longer, until the durations start from the first again.
 */
export class ChargeComponent extends Component {
  static override readonly KEY: ComponentKey<ChargeComponent> = ComponentKeys.charge;

  readonly maxPartCount: number;
  readonly partRestoreDurations: readonly number[];
  /** Restored parts can only be used once this many have accumulated. */
  readonly restoreLimit: number;
  currentPartCount: number;
  /** Restored parts that can't be used yet. */
  restored: number;
  /** Parts restored since the durations last began with the first. Goes down while the charge stays full. */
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

  /** The index of the current duration; -1 if there are none. */
  get currentChargeNumber(): number {
    return Math.min(Math.floor(this.totalRestored / this.maxPartCount), this.partRestoreDurations.length - 1);
  }

  get canRestore(): boolean {
    return this.partRestoreDurations.length > 0;
  }

  /** 0 means at once, unless parts are never restored. */
  get currentPartRestoreDuration(): number {
    return this.partRestoreDurations[this.currentChargeNumber] ?? 0;
  }

  /** How many parts are still to be restored. Always 0 for a charge that never runs out. */
  get needToRestore(): number {
    if (!Number.isFinite(this.currentPartCount)) return 0;
    return this.maxPartCount - this.currentPartCount - this.restored;
  }

  /** Even if no parts are missing, some of them may not be usable yet. */
  get isFull(): boolean {
    return this.needToRestore <= 0 && this.currentPartCount >= this.maxPartCount;
  }

  /** JSON can't hold an infinite count, so it is left out and read back as full. */
  override serialize(): ChargeOptions {
    const { currentPartCount, totalRestored, restored } = this;
    return { ...(Number.isFinite(currentPartCount) && { currentPartCount }), totalRestored, restored };
  }
}
