// What is counted of the player’s sessions.

import type { ActivityRecord } from '../user/UserRecord';
import type { ActivityContext, ActivityHandler } from './ActivityHandler';

/** Counts sessions. */
export class SessionActivityHandler implements ActivityHandler {
  private readonly ttl: number;

  /** Milliseconds after which a session is over. */
  constructor({ ttl }: { ttl: number }) {
    this.ttl = ttl;
  }

  handle(activity: ActivityRecord, { timeDelta }: ActivityContext): void {
    if (timeDelta >= this.ttl) activity.sessionNumber++;
  }
}

/** Notes when this session and the one before it began. The start of the game begins one. */
export class SessionStartDateHandler implements ActivityHandler {
  private sessionNumber: number | null = null;

  handle(activity: ActivityRecord): void {
    if (activity.sessionNumber === this.sessionNumber) return;
    this.sessionNumber = activity.sessionNumber;
    activity.prevSessionStartedAt = activity.sessionStartedAt;
    activity.sessionStartedAt = Date.now();
  }
}

/** Adds up the time of play. */
export class GameTimeActivityHandler implements ActivityHandler {
  private readonly ttl: number;

  /** Milliseconds after which a session is over. */
  constructor({ ttl }: { ttl: number }) {
    this.ttl = ttl;
  }

  handle(activity: ActivityRecord, { timeDelta }: ActivityContext): void {
    if (timeDelta < this.ttl) activity.totalGameTime += timeDelta;
  }
}

/** Nobody plays less than no time: such a player has turned the clock back. Marked once, marked for good. */
export class GameTimeCheatingActivityHandler implements ActivityHandler {
  handle(activity: ActivityRecord): void {
    activity.isCheater ||= activity.totalGameTime < 0;
  }
}

interface SessionCounter {
  resetSessionWatchCount(): void;
}

/** Counts the ads of each session from nothing. */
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
