import { copyOf } from '#scripts/utils/values';
import type { UserRecordValues } from './UserRecord';

type Defaults = Partial<UserRecordValues>;

const emptyRecord = (): Defaults => ({
  _appPlatform: '',
  _appInitVersion: '',
  _updateCount: 0,
  _resetedCount: 0,
  auth: [],
  mergedIds: [],
  rooms: {},
  houses: {},
  mergeGames: {},
  params: {},
  events: {},
  tasks: {},
  ua: {},
  resources: {},
  activity: {},
  createdAt: 0,
  resetedAt: 0,
  remoteConfig: {},
  utm: {},
});

/** What a new player starts with. */
export class UserDataDefaults {
  private readonly defaults: Defaults;

  /** An override replaces the whole default value. */
  constructor(overrides: Defaults = {}) {
    this.defaults = { ...emptyRecord(), ...overrides };
  }

  /** Returns a new record that was created now or, without `copy`, the defaults themselves. */
  getData(copy = true): Defaults {
    if (!copy) return this.defaults;
    this.defaults.createdAt = Date.now();
    return copyOf(this.defaults);
  }
}
