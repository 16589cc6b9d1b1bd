import { reportError } from '@quorvane/stage';
import type { AuthEntry } from '#scripts/legacy/components/saved-data/SavedData';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { UserManager } from '#scripts/user/UserManager';

export interface Accounts {
  userStorage: Pick<UserStorage, 'data' | 'saved'>;
  /** Knows what the backend has made of the accounts. */
  appUserManager: Pick<UserManager, 'getCurrentUser' | 'accountsSettled'>;
}

/** An id may be stored as a number. */
export const isSameAccount = (a: AuthEntry, b: AuthEntry): boolean =>
  a.type === b.type && String(a.id) === String(b.id);

/** Asks for an account to be bound or unbound, which the backend does, and takes over what came of it. */
export async function saveAccount(accounts: Accounts, entry: AuthEntry, status: number): Promise<void> {
  const { userStorage, appUserManager } = accounts;
  entry.status = status;
  // Whether or not the device has room for it: the wish is on its way to the backend.
  await userStorage.saved().catch(reportError);
  await appUserManager.accountsSettled;
  const settled = appUserManager.getCurrentUser()?.get('auth', true);
  if (settled) userStorage.data.auth = settled;
}
