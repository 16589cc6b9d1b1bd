import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import type { AuthEntry } from '#scripts/legacy/components/saved-data/SavedData';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { AuthConfig } from '#scripts/user/AuthConfig';
import type { UserManager } from '#scripts/user/UserManager';

export interface Accounts {
  userStorage: Pick<UserStorage, 'data' | 'save'>;
  /** Knows what the backend has made of the accounts. */
  appUserManager: Pick<UserManager, 'getCurrentUser'>;
}

/** What the backend makes of a wish. */
const GOALS: Partial<Record<number, number>> = {
  [AuthConfig.WAIT_BIND_STATUS]: AuthConfig.BINDED_STATUS,
  [AuthConfig.WAIT_UNBIND_STATUS]: AuthConfig.UNBINDED_STATUS,
};

/** An id may be stored as a number. */
export const isSameAccount = (a: AuthEntry, b: AuthEntry): boolean =>
  a.type === b.type && String(a.id) === String(b.id);

/** Asks for an account to be bound or unbound, which the save does, and takes over what came of it. */
export async function saveAccount(accounts: Accounts, entry: AuthEntry, status: number): Promise<void> {
  const { userStorage, appUserManager } = accounts;
  const former = entry.status;
  entry.status = status;
  await save(userStorage);
  const settled = appUserManager.getCurrentUser()?.get('auth', true);
  const own = settled?.find((other) => isSameAccount(other, entry));
  // The save was put off: what the user manager still has would undo the wish.
  const isPutOff = own?.status === former && former !== GOALS[status];
  if (settled && !isPutOff) userStorage.data.auth = settled;
}

/** After a conflict nobody calls back: the game is about to start anew. */
function save(userStorage: Accounts['userStorage']): Promise<void> {
  return new Promise((resolve, reject) => {
    const end = (): void => {
      globalEvents.off(GameEvents.CONFLICT, end);
      resolve();
    };
    globalEvents.on(GameEvents.CONFLICT, end);
    try {
      userStorage.save(end);
    } catch (error) {
      globalEvents.off(GameEvents.CONFLICT, end);
      reject(error);
    }
  });
}
