import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { Clock } from '../../models/Clock';
import { getNextMidnight } from '../emit-counter-system/getNextMidnight';

export interface RefreshEmitCountTimerOptions {
  nextRefreshDate?: number;
}

/** When the world's generators start their day. */
export class RefreshEmitCountTimerComponent extends Component {
  static override readonly KEY: ComponentKey<RefreshEmitCountTimerComponent> =
    ComponentKeys.refreshEmitCountTimer;

  /** 0 until the first tick. */
  nextRefreshDate: number;

  constructor({ nextRefreshDate = 0 }: RefreshEmitCountTimerOptions = {}, clock?: Clock) {
    super(null, clock);
    this.nextRefreshDate = nextRefreshDate;
  }

  get canRefresh(): boolean {
    return this._getTimeNow() >= this.nextRefreshDate;
  }

  setNextRefreshDate(): void {
    this.nextRefreshDate = this._getEndOfDay();
  }

  override serialize(): Required<RefreshEmitCountTimerOptions> {
    return { nextRefreshDate: this.nextRefreshDate };
  }

  protected _getEndOfDay(): number {
    return getNextMidnight(this._getTimeNow());
  }
}
