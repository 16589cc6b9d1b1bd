// What a record is filled with when it is made, saved, begun anew or deleted.

import { storage } from '@quorvane/stage';
import { copyOf } from '../../utils/values';
import { PAID_PARAMS } from '../paidParams';
import type { UserData } from '../UserData';
import type { UserDataDefaults } from '../UserDataDefaults';
import { type Authorizations, UserManagerHandler, type UserOperations } from '../UserManagerHandler';

/** Fills a record that the backend is to create with what a new player has. */
export class CreateUserManagerHandler extends UserManagerHandler {
  constructor(private readonly defaults: UserDataDefaults) {
    super();
  }

  override async beforeCreate(
    _manager: UserOperations,
    _all: Authorizations,
    record: UserData,
  ): Promise<void> {
    // Accounts belong to a record of the backend; they are bound to it once it exists.
    record.set('auth', []);
    record.setData({ ...this.defaults.getData(), ...copyOf(record.data) });
  }
}

/** Counts the saves, so that the newer of two copies can be told. */
export class UpdateCounterUserManagerHandler extends UserManagerHandler {
  override async beforeSave(_manager: UserOperations, _all: Authorizations, record: UserData): Promise<void> {
    record.set('_updateCount', (record.getUpdateCount() ?? 0) + 1);
  }
}

/** Forgets flags of the device that were only meant to last until the next save. */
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

/** Starts a record anew and keeps whose it is. */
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
    const fresh = this.defaults.getData();
    const kept = PAID_PARAMS.filter((name) => Object.hasOwn(params, name));
    record.setData({
      ...fresh,
      auth,
      utm,
      createdAt,
      _updateCount: _updateCount + 1,
      _resetedCount: _resetedCount + 1,
      resetedAt: Date.now(),
      params: { ...fresh.params, ...Object.fromEntries(kept.map((name) => [name, params[name]])) },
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
  }
}
