import { copyOf } from '../../utils/values';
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
