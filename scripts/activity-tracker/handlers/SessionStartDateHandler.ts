import type { ActivityRecord } from '../../user/UserRecord';
import type { ActivityHandler } from '../ActivityHandler';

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
