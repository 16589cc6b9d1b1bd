import type { ActivityRecord } from '../../user/UserRecord';
import type { ActivityContext, ActivityHandler } from '../ActivityHandler';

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
