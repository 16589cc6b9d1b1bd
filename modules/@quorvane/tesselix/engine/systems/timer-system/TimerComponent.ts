import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { Clock } from '../../models/Clock';

/** All in milliseconds; the start counts from the epoch, so a timer runs on while the game is closed. */
export interface TimerOptions {
  startTime?: number;
  duration?: number;
  skipDuration?: number;
}

/** Something on the board waits for real time to pass. */
export class TimerComponent extends Component {
  static override readonly KEY: ComponentKey<TimerComponent> = ComponentKeys.timer;

  readonly startTime: number;
  readonly duration: number;
  /** Time that the player has skipped. */
  skipDuration: number;

  constructor({ startTime, duration = 0, skipDuration = 0 }: TimerOptions = {}, clock?: Clock) {
    super(null, clock);
    this.startTime = startTime || this._getTimeNow();
    this.duration = duration;
    this.skipDuration = skipDuration;
  }

  /** A device clock that was set back makes no timer longer than it is. */
  get timeLeft(): number {
    const elapsed = Math.max(this._getTimeNow() - this.startTime, 0);
    return Math.max(this.duration - this.skipDuration - elapsed, 0);
  }

  get isExpired(): boolean {
    return this.timeLeft === 0;
  }

  override serialize(): Required<TimerOptions> {
    const { startTime, duration, skipDuration } = this;
    return { startTime, duration, skipDuration };
  }
}
