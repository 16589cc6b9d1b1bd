import type { Sdks } from '#scripts/sdks/sdks';
import type { UserData } from '../UserData';
import { type Authorizations, UserManagerHandler, type UserOperations } from '../UserManagerHandler';
import type { ActivityRecord } from '../UserRecord';

export interface ActivityKeeper {
  init(activity: ActivityRecord): void;
  /** Adds the time since the last call, unless that was long ago. */
  track(): void;
  /** A copy; null before `init`. */
  getActivity(): ActivityRecord | null;
}

// Averages, to estimate the activity of records from before it was measured.
const MS_PER_SAVE = 3500;
const SAVES_PER_SESSION = 300;

/** Keeps track of how much and how often the player plays, in the record. */
export class ActivityUserManagerHandler extends UserManagerHandler {
  private readonly tracker: ActivityKeeper;
  private readonly sdks: Pick<Sdks, 'analytics'>;

  constructor(options: { activityTracker: ActivityKeeper; sdks: Pick<Sdks, 'analytics'> }) {
    super();
    this.tracker = options.activityTracker;
    this.sdks = options.sdks;
  }

  override async beforeCreate(
    _manager: UserOperations,
    _all: Authorizations,
    record: UserData,
  ): Promise<void> {
    // This may run several times, as the creation is tried again until the backend has answered. If the record
    // was made offline earlier, `afterSync` begins the session once the player goes on with it.
    const isNew = isEmpty(storedActivity(record));
    if (isNew && !this.tracker.getActivity()) this.tracker.init(startingNow({ sessionNumber: 1 }));
    this.store(record);
  }

  override async afterSync(
    _manager: UserOperations,
    _all: Authorizations,
    records: UserData[],
  ): Promise<void> {
    // With several records, it isn't known yet which one is the player's.
    if (records.length === 1) this.resume(records[0]!);
  }

  override async beforeSave(_manager: UserOperations, _all: Authorizations, record: UserData): Promise<void> {
    this.store(record);
  }

  /** A cheater remains one after a reset. The current session gets the number 0. */
  override async beforeReset(
    _manager: UserOperations,
    _all: Authorizations,
    record: UserData,
  ): Promise<void> {
    const isCheater = this.tracker.getActivity()?.isCheater ?? false;
    this.tracker.init(startingNow({ isCheater }));
    this.store(record);
  }

  private resume(record: UserData): void {
    const stored = storedActivity(record);
    const activity = isEmpty(stored) ? estimate(record.getUpdateCount() ?? 0) : nextSession(stored);
    if (!activity) {
      this.reportInvalid(record.id, stored);
    } else if (!this.tracker.getActivity()) {
      // Otherwise, `beforeCreate` or an earlier sync has already begun the session.
      this.tracker.init(activity);
      this.store(record);
    }
  }

  private store(record: UserData): void {
    this.tracker.track();
    const activity = this.tracker.getActivity();
    if (!activity) return;
    // The tracker's activity also goes to the statistics, which must not know the player's devices.
    const { savedBy } = record.getActivity() ?? {};
    record.setActivity(savedBy ? { ...activity, savedBy } : activity);
  }

  private reportInvalid(userInnerId: string, activity: object): void {
    this.sdks.analytics.event('game:error', {
      name: 'Invalid activity',
      message: JSON.stringify(activity),
      userInnerId,
    });
  }
}

/** Returns what the record says of earlier sessions, without the devices that have saved it. */
function storedActivity(record: UserData): Partial<ActivityRecord> {
  const { savedBy: _, ...stored } = record.getActivity() ?? {};
  return stored;
}

const isEmpty = (activity: Partial<ActivityRecord>): boolean => JSON.stringify(activity) === '{}';

/** Completes the values. Start times that are given stay until `SessionStartDateHandler` moves them on. */
function startingNow(saved: Partial<ActivityRecord>): ActivityRecord {
  const now = Date.now();
  return {
    totalGameTime: 0,
    sessionNumber: 0,
    isCheater: false,
    prevSessionStartedAt: now,
    sessionStartedAt: now,
    ...saved,
  };
}

const estimate = (saves: number): ActivityRecord =>
  startingNow({
    totalGameTime: MS_PER_SAVE * saves,
    sessionNumber: 1 + Math.round(saves / SAVES_PER_SESSION),
  });

/** Returns null if the stored activity is damaged. */
function nextSession(activity: Partial<ActivityRecord>): ActivityRecord | null {
  const { sessionNumber, totalGameTime, isCheater } = activity;
  const isNumber = (value: unknown): value is number => typeof value === 'number' && !Number.isNaN(value);
  if (!isNumber(sessionNumber) || !isNumber(totalGameTime) || typeof isCheater !== 'boolean') return null;
  return startingNow({ ...activity, sessionNumber: sessionNumber + 1 });
}
