// Handlers that record the player's sessions.

import type { ActivityRecord } from '#scripts/user/UserRecord';
import type { ActivityContext, ActivityHandler } from './ActivityHandler';

/** Counts sessions that begin after a pause. `ActivityUserManagerHandler` counts each start of the game. */
export class SessionActivityHandler implements ActivityHandler {
  private readonly ttl: number;

  /** `ttl` is the pause, in milliseconds, that ends a session. */
  constructor({ ttl }: { ttl: number }) {
    this.ttl = ttl;
  }

  handle(activity: ActivityRecord, { timeDelta }: ActivityContext): void {
    if (timeDelta >= this.ttl) activity.sessionNumber++;
  }
}

/** Records when this session and the previous one began. Starting the game begins a session. */
export class SessionStartDateHandler implements ActivityHandler {
  private sessionNumber: number | null = null;

  handle(activity: ActivityRecord): void {
    if (activity.sessionNumber === this.sessionNumber) return;
    this.sessionNumber = activity.sessionNumber;
    activity.prevSessionStartedAt = activity.sessionStartedAt;
    activity.sessionStartedAt = Date.now();
  }
}

/** Adds up the playing time. A clock that is set back reduces it. */
export class GameTimeActivityHandler implements ActivityHandler {
  private readonly ttl: number;

  /** `ttl` is the pause, in milliseconds, that ends a session. */
  constructor({ ttl }: { ttl: number }) {
    this.ttl = ttl;
  }

  handle(activity: ActivityRecord, { timeDelta }: ActivityContext): void {
    if (timeDelta < this.ttl) activity.totalGameTime += timeDelta;
  }
}

/**
 * Marks players whose total playing time is negative, because they have set their clock back. The mark is
 * never removed.
 */
export class GameTimeCheatingActivityHandler implements ActivityHandler {
  handle(activity: ActivityRecord): void {
    activity.isCheater ||= activity.totalGameTime < 0;
  }
}

interface SessionCounter {
  resetSessionWatchCount(): void;
}

/** Resets the session's ad count when a new session begins. */
export class AdWatchTrackerActivityHandler implements ActivityHandler {
  private readonly adWatchTracker: SessionCounter;
  private sessionNumber: number | null = null;

  constructor({ adWatchTracker }: { adWatchTracker: SessionCounter }) {
    this.adWatchTracker = adWatchTracker;
  }

  handle({ sessionNumber }: ActivityRecord): void {
    if (sessionNumber === this.sessionNumber) return;
    this.sessionNumber = sessionNumber;
    this.adWatchTracker.resetSessionWatchCount();
  }
}
