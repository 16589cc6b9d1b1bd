import type { SignInService } from '#scripts/auth-service/Authorization';
import { writeDeviceRecords } from '#scripts/data-storage/deviceRecords';
import type { UserData } from '../UserData';
import { type Authorizations, UserManagerHandler, type UserOperations } from '../UserManagerHandler';
import { UserPlatformConstants } from '../UserPlatformConstants';
import { renewSession, SESSION } from './sessionSignIn';

/** Lets the device take on the session identity of the record that it holds. */
export class SessionCheckUserManagerHandler extends UserManagerHandler {
  constructor(private readonly authService: SignInService) {
    super();
  }

  override async afterLoad(
    _manager: UserOperations,
    all: Authorizations,
    records: (UserData | null)[],
  ): Promise<void> {
    const accounts = records.length === 1 ? records[0]?.get('auth') : undefined;
    if (!Array.isArray(accounts)) return;
    const entry = accounts.find(({ type }) => type === SESSION);
    const session = all.find(({ type }) => type === SESSION);
    if (!entry?.id || !session || entry.id === session.userId) return;
    await renewSession(this.authService, all, () =>
      writeDeviceRecords({ [UserPlatformConstants.SESSION_PLATFORM_KEY]: entry.id }),
    );
  }
}
