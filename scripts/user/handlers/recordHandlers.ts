// Hooks for creating, saving, resetting and deleting records.

import { globalEvents, storage } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { generateId } from '#scripts/legacy/components/services/ids';
import { copyOf } from '#scripts/utils/values';
import { countSave } from '../copies';
import { PAID_PARAMS } from '../paidParams';
import type { UserData } from '../UserData';
import type { UserDataDefaults } from '../UserDataDefaults';
import { type Authorizations, UserManagerHandler, type UserOperations } from '../UserManagerHandler';

/** Storage key of the name that stands for this device in records. */
const DEVICE_NAME = 'savesAs';

/** Fills the gaps in a record with what a new player has, before the backend creates it. */
export class CreateUserManagerHandler extends UserManagerHandler {
  constructor(private readonly defaults: UserDataDefaults) {
    super();
  }

  override async beforeCreate(
    _manager: UserOperations,
    _all: Authorizations,
    record: UserData,
  ): Promise<void> {
    // Accounts are bound to the backend's record, once that exists.
    record.set('auth', []);
    record.setData({ ...this.defaults.getData(), ...copyOf(record.data) });
  }
}

/** Counts the saves, to tell which of two copies is newer. */
export class UpdateCounterUserManagerHandler extends UserManagerHandler {
  private device = '';
  /**
   * Added to the device's name until the backend has answered. After a crash, the backend may have saves that the device
   * has lost, and new ones must not pass for them. There are only ten numbers, as records keep all names.
   */
  private readonly start = Math.floor(Math.random() * 10);

  override async beforeSave(manager: UserOperations, _all: Authorizations, record: UserData): Promise<void> {
    this.device ||= nameOfDevice();
    countSave(record, manager.isBackendKnown ? this.device : `${this.device} ${this.start}`);
  }
}

/** Returns this device's random name. Its id must not get into records, since it signs the player in. */
function nameOfDevice(): string {
  const savedName = storage.get(DEVICE_NAME);
  if (savedName) return savedName;
  const name = generateId(8);
  try {
    storage.set(DEVICE_NAME, name);
  } catch (error) {
    console.warn('Cannot store the name of the device:', error);
  }
  return name;
}

/** Clears flags of the device that were only meant to last until the next save. Not used yet. */
export class ClearLocalStorageFlagsUserManagerHandler extends UserManagerHandler {
  private readonly flags: readonly string[];

  constructor({ flags }: { flags: readonly string[] }) {
    super();
    this.flags = flags;
  }

  override async beforeSave(): Promise<void> {
    for (const flag of this.flags) storage.remove(flag);
  }
}

/** Resets a record, but keeps its accounts, origin, creation time, save counts and what was paid for. */
export class ResetUserManagerHandler extends UserManagerHandler {
  constructor(private readonly defaults: UserDataDefaults) {
    super();
  }

  override async beforeReset(
    _manager: UserOperations,
    _all: Authorizations,
    record: UserData,
  ): Promise<void> {
    const { auth = [], utm = {}, createdAt = 0, params = {} } = record.data;
    const { _updateCount = 0, _resetedCount = 0 } = record.data;
    const savedBy = record.getActivity()?.savedBy;
    const newData = this.defaults.getData();
    const keptParams = PAID_PARAMS.filter((name) => Object.hasOwn(params, name));
    record.setData({
      ...newData,
      ...(savedBy && { activity: { savedBy } }),
      auth,
      utm,
      createdAt,
      // The reset counts, too, and not only the save that follows it.
      _updateCount: _updateCount + 1,
      _resetedCount: _resetedCount + 1,
      resetedAt: Date.now(),
      params: { ...newData.params, ...Object.fromEntries(keptParams.map((name) => [name, params[name]])) },
    });
  }
}

/** Leaves nothing of a deleted player on the device. */
export class DeleteUserManagerHandler extends UserManagerHandler {
  constructor(private readonly deviceStorage: { clear(): void } = storage) {
    super();
  }

  override async afterDelete(): Promise<void> {
    this.deviceStorage.clear();
    globalEvents.emit(GameEvents.PLAYER_DELETED);
  }
}
