import type { Clock } from '../models/Clock';

/** A clock that moves only when it is told to. */
export class ManualClock implements Clock {
  constructor(private _now = Date.UTC(2024, 0, 1, 12)) {}

  now(): number {
    return this._now;
  }

  advance(ms: number): void {
    this._now += ms;
  }
}
