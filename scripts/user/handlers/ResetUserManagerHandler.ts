import { PAID_PARAMS } from '../paidParams';
import type { UserData } from '../UserData';
import type { UserDataDefaults } from '../UserDataDefaults';
import { type Authorizations, UserManagerHandler, type UserOperations } from '../UserManagerHandler';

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
