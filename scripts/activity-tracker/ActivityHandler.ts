import type { ActivityRecord } from '#scripts/user/UserRecord';

export interface ActivityContext {
  /** Milliseconds since the last `track`; negative if the device's clock was set back. */
  timeDelta: number;
}

/** Keeps one part of the activity record up to date, in place. */
export interface ActivityHandler {
  handle(activity: ActivityRecord, context: ActivityContext): void;
}
