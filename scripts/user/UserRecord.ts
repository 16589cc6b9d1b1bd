import type {
  Amounts,
  AuthEntry,
  HouseState,
  MergeGameData,
  RoomState,
  StoredRecord,
} from '#scripts/legacy/components/saved-data/SavedData';

/** What a player's record is made of, in the order in which it is stored. Anything else is never stored. */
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
  isCheater: boolean;
  prevSessionStartedAt: number;
  sessionStartedAt: number;
}

export interface UserRecordValues {
  _appPlatform: string;
  _appInitVersion: string;
  /** Raised by every save: of two copies the one with more saves is the newer. */
  _updateCount: number;
  _resetedCount: number;
  auth: AuthEntry[];
  /** Records that were merged into this one. */
  mergedIds: string[];
  rooms: Record<string, RoomState>;
  houses: Record<string, HouseState>;
  mergeGames: Record<string, MergeGameData>;
  merge: MergeGameData;
  params: StoredRecord;
  events: Record<string, StoredRecord>;
  tasks: Record<string, StoredRecord>;
  ua: Record<string, StoredRecord>;
  resources: Amounts;
  /** Times are in milliseconds since 1970. */
  createdAt: number;
  resetedAt: number;
  activity: Partial<ActivityRecord>;
  remoteConfig: StoredRecord | string;
  utm: StoredRecord;
  lastUtm: StoredRecord;
  /** As the backend wrote it. */
  createdAtServer: number | string;
  adjustDeviceId: string;
}

/** A record as the device and the backend keep it. */
export type StoredUserRecord = Partial<UserRecordValues> & { _id?: string; id?: string };

/** Stands for the id of a record that the backend doesn't know yet. */
export const NEW_RECORD = '-';

/** By `_id`, or under `NEW_RECORD`. */
export type StoredUserRecords = Map<string, StoredUserRecord>;
