import type { ActivityRecord } from '#scripts/user/UserRecord';
import type { ActivityHandler } from './ActivityHandler';

const isNumber = (value: unknown): boolean => typeof value === 'number' && !Number.isNaN(value);

/** Measures how often and how long the player plays. A long pause ends the session. */
export class ActivityTracker {
  static validateActivity(value: unknown): value is ActivityRecord {
    const { sessionNumber, totalGameTime, isCheater } = (value ?? {}) as Partial<ActivityRecord>;
    return isNumber(sessionNumber) && isNumber(totalGameTime) && typeof isCheater === 'boolean';
  }

  private readonly handlers: readonly ActivityHandler[];
  private activity: ActivityRecord | null = null;
  private trackedAt = 0;

  constructor({ handlers = [] }: { handlers?: readonly ActivityHandler[] } = {}) {
    this.handlers = handlers;
  }

  init(activity: ActivityRecord, now = Date.now()): void {
    this.activity = { ...activity };
    this.trackedAt = now;
    // Tells the handlers that the session has begun.
    this.track(now);
  }

  /** Must be called often: only short gaps between calls count as play. */
  track(now = Date.now()): void {
    if (!this.activity) return;
    const timeDelta = now - this.trackedAt;
    this.trackedAt = now;
    for (const handler of this.handlers) handler.handle(this.activity, { timeDelta });
  }

  /** A copy; null before `init`. */
  getActivity(): ActivityRecord | null {
    return this.activity && { ...this.activity };
  }
}
