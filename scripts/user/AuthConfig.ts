import type { Authorization } from '#scripts/auth-service/Authorization';
import type { AuthEntry } from '#scripts/legacy/components/saved-data/SavedData';
import type { StoredUserRecord } from './UserRecord';

export interface AuthConfigOptions {
  type: string;
  canBind?: boolean;
  /** Whether an account is bound without asking the player. */
  canAutoBind?: boolean;
  canUnbind?: boolean;
}

/** What may be done with accounts of one kind of sign-in. */
export class AuthConfig {
  static readonly BINDED_STATUS = 1;
  static readonly UNBINDED_STATUS = 2;
  /** The account is to be bound, which the backend hasn't confirmed yet. */
  static readonly WAIT_BIND_STATUS = 3;
  /** The account is to be unbound, which the backend hasn't confirmed yet. */
  static readonly WAIT_UNBIND_STATUS = 4;

  readonly type: string;
  readonly canBind: boolean;
  readonly canAutoBind: boolean;
  readonly canUnbind: boolean;

  constructor({ type, canBind = false, canAutoBind = false, canUnbind = false }: AuthConfigOptions) {
    this.type = type;
    this.canBind = canBind;
    this.canAutoBind = canAutoBind;
    this.canUnbind = canUnbind;
  }
}

/** The kinds of sign-in whose accounts can belong to a record. */
export class UserAuthConfig {
  constructor(readonly config: readonly AuthConfig[] = []) {}
}

/** An id may be stored as a number; very old entries have none. */
export const isAccountOf = ({ type, id }: AuthEntry, one: Authorization): boolean =>
  type === one.type && ((id ?? '') === '' || String(id) === String(one.userId));

/** Returns the accounts that lead to the record. Old records may store a status as text, or no list at all. */
export const boundAccounts = ({ auth }: Pick<StoredUserRecord, 'auth'>): AuthEntry[] =>
  Array.isArray(auth) ? auth.filter(({ status }) => Number(status) === AuthConfig.BINDED_STATUS) : [];
