// Hooks that make the device, the record and the platform agree on the player. Not used yet.

import type { SignInService } from '#scripts/auth-service/Authorization';
import { writeDeviceRecords } from '#scripts/data-storage/deviceRecords';
import type { UserData } from '../UserData';
import { type Authorizations, UserManagerHandler, type UserOperations } from '../UserManagerHandler';
import { UserPlatformConstants } from '../UserPlatform';

/** The sign-in without an account: a random id that is kept on the device. */
const SESSION = 'session';

/** Signs in again, with the id that `prepare` stores or else a new one. Later hooks see the new identity. */
async function renewSession(authService: SignInService, all: Authorizations, prepare?: () => void) {
  await authService.signOut(SESSION);
  prepare?.();
  const renewed = await authService.signIn(SESSION);
  const place = all.findIndex(({ type }) => type === SESSION);
  if (place >= 0) all[place] = renewed;
}

/** Makes the device use the session identity of the player's record, unless there are several records. */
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

/**
 * Drops each record that belongs to another platform account than the one that is signed in, and gives the
 * device a new session identity.
 */
export class PlatformSessionCheckUserManagerHandler extends UserManagerHandler {
  constructor(
    private readonly authService: SignInService,
    private readonly platformType: string,
  ) {
    super();
  }

  override async afterLoad(
    _manager: UserOperations,
    all: Authorizations,
    records: (UserData | null)[],
  ): Promise<void> {
    const account = all.find(({ type }) => type === this.platformType);
    if (!account) return;
    for (const [place, record] of records.entries()) {
      const accounts = record?.get('auth');
      if (!Array.isArray(accounts)) continue;
      const entry = accounts.find(({ type }) => type === this.platformType);
      if (!entry || entry.id === account.userId) continue;
      records[place] = null;
      await renewSession(this.authService, all);
    }
  }
}
