import type { UserData } from '../UserData';
import { type Authorizations, UserManagerHandler, type UserOperations } from '../UserManagerHandler';

/** Counts the saves, so that the newer of two copies can be told. */
export class UpdateCounterUserManagerHandler extends UserManagerHandler {
  override async beforeSave(_manager: UserOperations, _all: Authorizations, record: UserData): Promise<void> {
    record.set('_updateCount', (record.getUpdateCount() ?? 0) + 1);
  }
}
