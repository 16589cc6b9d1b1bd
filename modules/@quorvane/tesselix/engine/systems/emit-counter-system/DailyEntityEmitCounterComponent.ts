import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { Clock } from '../../models/Clock';
import { getNextMidnight } from './getNextMidnight';

export interface DailyCounter {
  limit: number;
  currentCount?: number;
}

export interface DailyEntityEmitCounterOptions {
  /** By kinds that the counting strategies know. */
  counters?: Record<string, DailyCounter>;
  nextRefreshDate?: number;
}

/** How many of the rarer things have come to the board today. */
export class DailyEntityEmitCounterComponent extends Component {
  static override readonly KEY: ComponentKey<DailyEntityEmitCounterComponent> =
    ComponentKeys.dailyEntityEmitCounter;

  counters: Record<string, DailyCounter>;
  /** 0 until the first tick. */
  nextRefreshDate: number;

  constructor({ counters = {}, nextRefreshDate = 0 }: DailyEntityEmitCounterOptions = {}, clock?: Clock) {
    super(null, clock);
    this.counters = counters;
    this.nextRefreshDate = nextRefreshDate;
  }

  get canRefresh(): boolean {
    return this._getTimeNow() >= this.nextRefreshDate;
  }

  /** Kinds without a limit are not counted. */
  addEntity(kind: string): void {
    const counter = this._getCounter(kind);
    if (counter) counter.currentCount = (counter.currentCount ?? 0) + 1;
  }

  isEntityLimitReached(kind: string): boolean {
    const { currentCount, limit } = this._getCounter(kind) ?? {};
    return currentCount !== undefined && limit !== undefined && currentCount >= limit;
  }

  resetCounters(): void {
    for (const counter of Object.values(this.counters)) counter.currentCount = 0;
  }

  setNextRefreshDate(): void {
    this.nextRefreshDate = getNextMidnight(this._getTimeNow());
  }

  override serialize(): Required<DailyEntityEmitCounterOptions> {
    return { nextRefreshDate: this.nextRefreshDate, counters: this.counters };
  }

  private _getCounter(kind: string): DailyCounter | null {
    return Object.hasOwn(this.counters, kind) ? this.counters[kind] : null;
  }
}
