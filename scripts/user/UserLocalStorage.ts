import type { Authorization } from '#scripts/auth-service/Authorization';
import { APP_DISTRIBUTION_PLATFORM } from '#scripts/configs/general/platformConfigConstants';
import {
  DEVICE_RECORDS_KEY,
  readDeviceRecords,
  writeDeviceRecords,
} from '#scripts/data-storage/deviceRecords';
import { unique } from '../utils/values';
import type { UserData } from './UserData';
import { NEW_RECORD, type StoredUserRecord, type StoredUserRecords, type UserRecordKey } from './UserRecord';

export interface UserLocalStorageOptions {
  /** The distribution platform. */
  platform: string;
  prefix?: string;
  namespace?: string;
  /** Milliseconds between two writes. */
  savingDelay?: number;
}

const SAVING_DELAY = 1500;

const { GooglePlay, AppGallery, Amazon, MicrosoftStore, AppStore } = APP_DISTRIBUTION_PLATFORM;

/** Older versions kept one record for all stores of a kind of device. */
const deviceFamilies: Partial<Record<string, string>> = {
  [GooglePlay]: 'android',
  [AppGallery]: 'android',
  [Amazon]: 'android',
  [MicrosoftStore]: 'win-32',
  [AppStore]: 'ios',
};

/** The player's record on this device, so that the game plays without the backend. */
export class UserLocalStorage {
  private readonly place: string;
  private readonly olderPlace: string | null;
  private readonly namespace: string;
  private readonly savingDelay: number;
  private isSaving = false;
  private waiting: UserRecordKey[] = [];

  constructor(options: UserLocalStorageOptions) {
    const { platform, prefix = 'user-' } = options;
    const family = deviceFamilies[platform];
    this.place = prefix + platform;
    this.olderPlace = family ? prefix + family : null;
    this.namespace = options.namespace ?? DEVICE_RECORDS_KEY;
    this.savingDelay = options.savingDelay || SAVING_DELAY;
  }

  /** For the pause after a write. */
  get saving(): boolean {
    return this.isSaving;
  }
  get notSavedProperties(): readonly UserRecordKey[] {
    return this.waiting;
  }

  /** At most one record. */
  async load(_authorizations?: readonly Authorization[]): Promise<StoredUserRecords> {
    const record = this.read();
    return new Map(record ? [[record._id || record.id || NEW_RECORD, record]] : []);
  }

  /** False within the pause after a write: the keys wait for the next save. Fails when the device is full. */
  async save(_authorizations: readonly Authorization[], record: UserData): Promise<boolean> {
    const keys = unique(this.waiting, record.changed);
    if (keys.length === 0) return true;
    if (this.isSaving) {
      this.waiting = keys;
      return false;
    }
    try {
      writeDeviceRecords({ [this.place]: record.serialize() }, this.namespace);
    } catch (error) {
      this.waiting = keys;
      throw error;
    }
    this.waiting = [];
    this.isSaving = true;
    setTimeout(() => {
      this.isSaving = false;
    }, this.savingDelay);
    return true;
  }

  private read(): StoredUserRecord | null {
    const entries = readDeviceRecords(this.namespace);
    const present = asRecord(entries[this.place]);
    const older = this.olderPlace ? asRecord(entries[this.olderPlace]) : null;
    if (!older || (present && !isNewer(older, present))) return present;
    this.move(older);
    return older;
  }

  /** In one write: between two the record would be nowhere. */
  private move(older: StoredUserRecord): void {
    try {
      writeDeviceRecords({ [this.olderPlace!]: '', [this.place]: older }, this.namespace);
    } catch (error) {
      console.warn('The older record stays where it is:', error);
    }
  }
}

const asRecord = (value: unknown): StoredUserRecord | null =>
  typeof value === 'object' ? (value as StoredUserRecord | null) : null;

const isNewer = (a: StoredUserRecord, b: StoredUserRecord): boolean =>
  Boolean(a._updateCount && b._updateCount && a._updateCount > b._updateCount);
