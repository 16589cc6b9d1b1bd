import type { Authorization } from '#scripts/auth-service/Authorization';
import { APP_DISTRIBUTION_PLATFORM } from '#scripts/configs/general/platformConfigConstants';
import {
  changeDeviceRecords,
  DEVICE_RECORDS_KEY,
  type Entries,
  readDeviceRecords,
  writeDeviceRecords,
} from '#scripts/data-storage/deviceRecords';
import { unique } from '#scripts/utils/values';
import type { UserData } from './UserData';
import { NEW_RECORD, type StoredUserRecord, type StoredUserRecords, type UserRecordKey } from './UserRecord';

export interface UserLocalStorageOptions {
  /** The distribution platform. */
  platform: string;
  prefix?: string;
  namespace?: string;
}

const { GooglePlay, AppGallery, Amazon, MicrosoftStore, AppStore } = APP_DISTRIBUTION_PLATFORM;

/** Older versions kept one record for all stores of a kind of device. */
const deviceFamilies: Partial<Record<string, string>> = {
  [GooglePlay]: 'android',
  [AppGallery]: 'android',
  [Amazon]: 'android',
  [MicrosoftStore]: 'win-32',
  [AppStore]: 'ios',
};

/** Keeps the player's record on this device, so that the game can be played without the backend. */
export class UserLocalStorage {
  /** Never true, as a write is over before any other code runs. Not used yet. */
  readonly saving = false;
  private readonly place: string;
  private readonly familyPlace: string | null;
  private readonly namespace: string;
  private waiting: UserRecordKey[] = [];
  /** The save count and creation time of the stored record when this copy of the game last read or wrote it. */
  private known?: [count: number, createdAt: number];

  constructor(options: UserLocalStorageOptions) {
    const { platform, prefix = 'user-' } = options;
    const family = deviceFamilies[platform];
    this.place = prefix + platform;
    this.familyPlace = family ? prefix + family : null;
    this.namespace = options.namespace ?? DEVICE_RECORDS_KEY;
  }

  /** What couldn't be stored because the device was full. */
  get notSavedProperties(): readonly UserRecordKey[] {
    return this.waiting;
  }

  /** Returns at most one record. */
  async load(_authorizations?: readonly Authorization[]): Promise<StoredUserRecords> {
    const record = this.read();
    this.known = [countOf(record), createdAtOf(record)];
    return new Map(record ? [[record._id || record.id || NEW_RECORD, record]] : []);
  }

  /** Returns false if another copy of the game has written in the meantime. Fails if the device is full. */
  async save(_authorizations: readonly Authorization[], record: UserData): Promise<boolean> {
    const keys = unique(this.waiting, record.changed);
    if (keys.length === 0) return !this.isOutdated();
    const isSaved = changeDeviceRecords((current) => {
      if (this.isOutdated(current)) return null;
      // If the write that follows fails, they wait for the next one.
      this.waiting = keys;
      return { [this.place]: record.serialize() };
    }, this.namespace);
    if (!isSaved) return false;
    this.waiting = [];
    this.known = [countOf(record.data), createdAtOf(record.data)];
    return true;
  }

  /** Whether another copy of the game has written in the meantime. */
  isOutdated(entries = readDeviceRecords(this.namespace)): boolean {
    const stored = this.newest(entries);
    if (!this.known || !stored) return false;
    return countOf(stored) > this.known[0] || this.isReplaced(entries);
  }

  /** Whether another tab has begun or chosen another game since, which may have fewer saves. */
  isReplaced(entries = readDeviceRecords(this.namespace)): boolean {
    const stored = this.newest(entries);
    return this.known !== undefined && stored !== null && createdAtOf(stored) !== this.known[1];
  }

  private read(): StoredUserRecord | null {
    const entries = readDeviceRecords(this.namespace);
    const record = this.newest(entries);
    if (record && this.familyPlace && record === entries[this.familyPlace]) this.move(record);
    return record;
  }

  private newest(entries: Entries): StoredUserRecord | null {
    const own = asRecord(entries[this.place]);
    const ofFamily = this.familyPlace ? asRecord(entries[this.familyPlace]) : null;
    return ofFamily && (!own || isNewer(ofFamily, own)) ? ofFamily : own;
  }

  /** Moves the record out of the family's place, in a single write: between two, it would be nowhere. */
  private move(record: StoredUserRecord): void {
    try {
      writeDeviceRecords({ [this.familyPlace!]: '', [this.place]: record }, this.namespace);
    } catch (error) {
      console.warn('Cannot move the older record:', error);
    }
  }
}

const countOf = (record: StoredUserRecord | null): number => record?._updateCount ?? 0;
const createdAtOf = (record: StoredUserRecord | null): number => record?.createdAt ?? 0;

const asRecord = (value: unknown): StoredUserRecord | null =>
  typeof value === 'object' ? (value as StoredUserRecord | null) : null;

const isNewer = (a: StoredUserRecord, b: StoredUserRecord): boolean =>
  Boolean(a._updateCount && b._updateCount && a._updateCount > b._updateCount);
