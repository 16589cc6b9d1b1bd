import type {
  Amounts,
  AuthEntry,
  HouseState,
  MergeGameData,
  RoomState,
  StoredRecord,
} from '#scripts/legacy/components/saved-data/SavedData';

/** The keys of a player's record, in the order in which they are stored. Only its `_id` is added. */
export const USER_RECORD_KEYS = [
  '_appPlatform',
  '_appInitVersion',
  '_updateCount',
  '_resetedCount',
  'auth',
  'mergedIds',
  'rooms',
  'houses',
  'mergeGames',
  'merge',
  'params',
  'events',
  'tasks',
  'ua',
  'resources',
  'createdAt',
  'resetedAt',
  'activity',
  'remoteConfig',
  'utm',
  'lastUtm',
  'createdAtServer',
  'adjustDeviceId',
] as const;

export type UserRecordKey = (typeof USER_RECORD_KEYS)[number];

export interface ActivityRecord {
  /** Milliseconds of play. */
  totalGameTime: number;
  sessionNumber: number;
  /** Whether the clock was ever set back by more than the total time of play. */
  isCheater: boolean;
  /** Milliseconds since 1970, like `sessionStartedAt`. */
  prevSessionStartedAt: number;
  sessionStartedAt: number;
}

/**
 * The save count at each device's last save, keyed by the device's random name, with a number for starts without the
 * backend. Old versions of the game didn't note the device: `copies.ts` lists their saves under names of its own.
 */
export type DeviceSaves = Readonly<Record<string, number>>;

/** The activity as it is stored: with the devices that have saved the record. */
export interface StoredActivity extends ActivityRecord {
  savedBy: DeviceSaves;
}

export interface UserRecordValues {
  /** The store or platform of the game that created the record. */
  _appPlatform: string;
  /** The version of the game that created the record. */
  _appInitVersion: string;
  /** Raised by every save. `findNewer` compares two copies by it and by `savedBy`. */
  _updateCount: number;
  /** How often the player has started over. */
  _resetedCount: number;
  auth: AuthEntry[];
  /** Records that were merged into this one. */
  mergedIds: string[];
  rooms: Record<string, RoomState>;
  houses: Record<string, HouseState>;
  mergeGames: Record<string, MergeGameData>;
  /** The only board of the oldest saves. Since then, `mergeGames` has all boards. */
  merge: MergeGameData;
  params: StoredRecord;
  events: Record<string, StoredRecord>;
  /** Scripted scenes, by id. The tasks of a room are in `rooms`. */
  tasks: Record<string, StoredRecord>;
  /** Progress of each `UAScenario` (UA: user acquisition), by id. */
  ua: Record<string, StoredRecord>;
  resources: Amounts;
  /** When the device created the record, in milliseconds since 1970. */
  createdAt: number;
  /** When the player last started over, in milliseconds since 1970. */
  resetedAt: number;
  activity: Partial<StoredActivity>;
  /** Feature flags, for starts without a connection. JSON text; very old saves hold the map itself. */
  remoteConfig: StoredRecord | string;
  /** The advertisement that brought the player. */
  utm: StoredRecord;
  /** The advertisement that led to the latest start. */
  lastUtm: StoredRecord;
  /** When the backend created the record, in milliseconds since 1970 or as a text. */
  createdAtServer: number | string;
  adjustDeviceId: string;
}

/** A record as the device and the backend keep it. `id` is only read, where `_id` is missing. */
export type StoredUserRecord = Partial<UserRecordValues> & { _id?: string; id?: string };

/** Stands for the id of a record that the backend doesn't know yet. */
export const NEW_RECORD = '-';

/**
 * Stands for the id of the device's copy when the player chooses between records: the backend has a copy with
 * the same id.
 */
export const DEVICE_COPY = 'device';

/** Keyed by `_id`, or by `NEW_RECORD`. */
export type StoredUserRecords = Map<string, StoredUserRecord>;
