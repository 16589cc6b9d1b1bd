import { copyOf, isSame } from '#scripts/utils/values';
import {
  type StoredActivity,
  type StoredUserRecord,
  USER_RECORD_KEYS,
  type UserRecordKey,
  type UserRecordValues,
} from './UserRecord';

type Values = Partial<UserRecordValues>;

/** A player's record, and which of its keys the last `setData` and later calls have changed. */
export class UserData {
  readonly data: Values = {};
  /** May name a key twice. */
  changed: UserRecordKey[] = [];
  /**
   * Set on the device's copy if the backend has one, too: it is newer, or each copy has progress that the
   * other lacks.
   */
  deviceCopy?: 'newer' | 'apart';

  constructor(
    /** Empty until the backend has created the record. */
    public id = '',
    data: object = {},
    copy = false,
  ) {
    this.setData(data, copy);
  }

  /** Keys that `data` lacks keep their values. Keys that don't belong to a record are left out. */
  setData(data: object, copy = false): void {
    this.changed = [];
    const values: Values = data;
    for (const key of USER_RECORD_KEYS) {
      if (!Object.hasOwn(values, key)) continue;
      if (!copy) this.set(key, values[key]);
      // Most of a record stays as it was from one save to the next.
      else if (!isSame(this.data[key], values[key])) this.set(key, copyOf(values[key]));
    }
  }

  /** Takes over what this record lacks. */
  complete(data: object): void {
    const values: Values = data;
    for (const key of USER_RECORD_KEYS) {
      if (this.data[key] === undefined && Object.hasOwn(values, key)) this.set(key, values[key]);
    }
  }

  get<K extends UserRecordKey>(key: K, copy = false): Values[K] {
    return copy ? copyOf(this.data[key]) : this.data[key];
  }

  set<K extends UserRecordKey>(key: K, value: Values[K]): void {
    if (!isSame(this.data[key], value)) this.changed.push(key);
    this.data[key] = value;
  }

  /** Returns the record, or only some keys of it, as it is stored: without empty strings, zeros and false. */
  serialize(keys: readonly UserRecordKey[] = []): StoredUserRecord {
    const wanted = USER_RECORD_KEYS.filter(
      (key) => this.data[key] && (keys.length === 0 || keys.includes(key)),
    );
    const record: StoredUserRecord = Object.fromEntries(wanted.map((key) => [key, this.data[key]]));
    return this.id ? { _id: this.id, ...record } : record;
  }

  getUpdateCount(): number | undefined {
    return this.get('_updateCount');
  }
  getActivity(): Partial<StoredActivity> | undefined {
    return this.get('activity');
  }
  setActivity(activity: Partial<StoredActivity>): void {
    this.set('activity', activity);
  }
  getAdjustDeviceId(): string | undefined {
    return this.get('adjustDeviceId');
  }
  setAdjustDeviceId(id: string | undefined): void {
    this.set('adjustDeviceId', id);
  }
  getUtm(): Values['utm'] {
    return this.get('utm');
  }
  setUtm(utm: Values['utm']): void {
    this.set('utm', utm);
  }
  getLastUtm(): Values['lastUtm'] {
    return this.get('lastUtm');
  }
  setLastUtm(utm: Values['lastUtm']): void {
    this.set('lastUtm', utm);
  }
  getCreatedAtServer(): Values['createdAtServer'] {
    return this.get('createdAtServer');
  }
  getCreatedAt(): number | undefined {
    return this.get('createdAt');
  }
  setCreatedAt(time: number): void {
    this.set('createdAt', time);
  }
  getResetedAt(): number | undefined {
    return this.get('resetedAt');
  }
  setResetedAt(time: number): void {
    this.set('resetedAt', time);
  }
  getParams(copy = false): Values['params'] {
    return this.get('params', copy);
  }
  setParams(params: Values['params']): void {
    this.set('params', params);
  }
}
