import type { Habit } from './habits';

const DAY = 24 * 60 * 60;

/** A player's time in seconds. It runs while he plays, and jumps to the next sitting when he leaves. */
export class PlaySessions {
  now: number;
  /** Seconds of play so far. */
  played = 0;
  /** Sittings so far. */
  count = 1;
  private end: number;

  constructor(private readonly habit: Habit) {
    this.now = habit.starts[0];
    this.end = this.now + habit.length;
  }

  get days(): number {
    return this.now / DAY;
  }

  spend(seconds: number): void {
    this.now += seconds;
    this.played += seconds;
    if (this.now >= this.end) this.leave();
  }

  leave(): void {
    const { starts, length } = this.habit;
    const today = Math.floor(this.days) * DAY;
    const next = starts.find((start) => today + start > this.now);
    this.now = next === undefined ? today + DAY + starts[0] : today + next;
    this.end = this.now + length;
    this.count++;
  }
}
