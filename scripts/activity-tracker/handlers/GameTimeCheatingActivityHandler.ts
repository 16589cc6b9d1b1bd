import type { ActivityRecord } from '../../user/UserRecord';
import type { ActivityHandler } from '../ActivityHandler';

/** Nobody plays less than no time: such a player has turned the clock back. Marked once, marked for good. */
export class GameTimeCheatingActivityHandler implements ActivityHandler {
  handle(activity: ActivityRecord): void {
    activity.isCheater ||= activity.totalGameTime < 0;
  }
}
