import type { ActivityRecord } from '../../user/UserRecord';
import type { ActivityHandler } from '../ActivityHandler';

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
