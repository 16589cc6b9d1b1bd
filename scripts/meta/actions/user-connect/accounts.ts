// Accounts that the player binds to his record.

import type { AuthService } from '@quorvane/hostlink';
import { Action, type ActionOptions } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import type { AuthEntry } from '#scripts/legacy/components/saved-data/SavedData';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { AuthConfig } from '#scripts/user/AuthConfig';
import type { UserManager } from '#scripts/user/UserManager';
import type { UserConnectSignInStrategy } from './UserConnectSignInStrategy';

export interface AccountServices {
  userStorage: Pick<UserStorage, 'data' | 'saved'>;
  /** Knows what the backend has made of the accounts. */
  appUserManager: Pick<UserManager, 'getCurrentUser' | 'accountsSettled'>;
}

/** An id may be stored as a number. */
const isSameAccount = (a: AuthEntry, b: AuthEntry): boolean =>
  a.type === b.type && String(a.id) === String(b.id);

/** Asks the backend to bind or unbind an account, and takes over the result. */
async function saveAccount(accounts: AccountServices, entry: AuthEntry, status: number): Promise<void> {
  const { userStorage, appUserManager } = accounts;
  entry.status = status;
  // It doesn't matter whether the device has room for it: the request is on its way to the backend.
  await userStorage.saved().catch(reportError);
  await appUserManager.accountsSettled;
  // `true` returns a copy, as the user manager and `userStorage` each have their own record.
  const settled = appUserManager.getCurrentUser()?.get('auth', true);
  if (settled) userStorage.data.auth = settled;
}

export interface UserConnectAccountActionOptions extends ActionOptions, AccountServices {
  authService: Pick<AuthService, 'signIn'>;
  authType: string;
  /** The sign-in service's name for this kind of account, if it isn't `authType`. */
  authProviderType?: string;
  signInStrategy: Pick<UserConnectSignInStrategy, 'onBeforeExecute' | 'execute'>;
}

/** If the player's record has an account of the kind `authType`, binds it again; if not, lets him sign in. */
export class UserConnectAccountAction extends Action<UserConnectAccountActionOptions> {
  /** Run by the strategies when the player has signed in: restarts the game. */
  static readonly CALLER_END_SIGN_IN = Symbol('UserConnectAccountAction.CALLER_END_SIGN_IN');

  override async run(): Promise<void> {
    const { userStorage, authType, signInStrategy } = this.options;
    const account = userStorage.data.auth?.find(({ type }) => type === authType);
    if (account) {
      await signInStrategy.onBeforeExecute();
      await saveAccount(this.options, account, AuthConfig.WAIT_BIND_STATUS);
    } else {
      // Not awaited, as it may end with a restart of the game.
      this.signIn().catch((error: unknown) => console.error(error));
    }
  }

  private async signIn(): Promise<void> {
    const { authService, authType, authProviderType, signInStrategy } = this.options;
    await signInStrategy.onBeforeExecute();
    await authService.signIn(authProviderType || authType);
    await signInStrategy.execute();
  }
}

export interface UserLinkAccountActionOptions extends ActionOptions, AccountServices {
  /** The account that the player has chosen. */
  userAuthData: AuthEntry;
}

/** By status, the one that requests the opposite. Requests that were already made stay as they are. */
const REQUEST_STATUSES: Partial<Record<number, number>> = {
  [AuthConfig.BINDED_STATUS]: AuthConfig.WAIT_UNBIND_STATUS,
  [AuthConfig.UNBINDED_STATUS]: AuthConfig.WAIT_BIND_STATUS,
};

/** Links an account to the player's record, or takes the link away. */
export class UserLinkAccountAction extends Action<UserLinkAccountActionOptions> {
  override async run(): Promise<void> {
    const { userStorage, userAuthData } = this.options;
    const account = userStorage.data.auth?.find((entry) => isSameAccount(entry, userAuthData));
    if (account) await saveAccount(this.options, account, REQUEST_STATUSES[account.status] ?? account.status);
  }
}
