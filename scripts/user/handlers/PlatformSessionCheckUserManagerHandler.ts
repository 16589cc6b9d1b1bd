import type { SignInService } from '#scripts/auth-service/Authorization';
import type { UserData } from '../UserData';
import { type Authorizations, UserManagerHandler, type UserOperations } from '../UserManagerHandler';
import { renewSession } from './sessionSignIn';

/** Sorts out records of another platform account than the one that is signed in. */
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
