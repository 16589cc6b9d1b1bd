import type { Authorization } from '#scripts/auth-service/Authorization';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { hasFailedWith } from '#scripts/backend/BackendResponse';
import type { AuthEntry } from '#scripts/legacy/components/saved-data/SavedData';
import { SerialQueue } from '#scripts/utils/SerialQueue';
import { AuthConfig, isAccountOf, type UserAuthConfig } from '../AuthConfig';
import type { BindAction } from '../UserBackendStorage';
import type { UserData } from '../UserData';
import { type Authorizations, UserManagerHandler, type UserOperations } from '../UserManagerHandler';

interface AccountRequest {
  action: BindAction;
  /** The account's status once the backend has carried out the request. */
  settled: number;
  /** The error code by which the backend says that nothing is left to do. */
  alreadySo: number;
}

/** What to ask the backend for accounts with these statuses. */
const requests: Partial<Record<number, AccountRequest>> = {
  [AuthConfig.WAIT_BIND_STATUS]: {
    action: 'bind',
    settled: AuthConfig.BINDED_STATUS,
    alreadySo: BackendErrorCodes.USER_ALREADY_BINDED_ERROR_CODE,
  },
  [AuthConfig.WAIT_UNBIND_STATUS]: {
    action: 'unbind',
    settled: AuthConfig.UNBINDED_STATUS,
    alreadySo: BackendErrorCodes.USER_NOT_BINDED_ERROR_CODE,
  },
};

/**
 * Keeps a record's accounts in step with the current sign-ins. The record is saved without waiting for the
 * backend's answer, and once more with it. Each save repeats the requests that weren't confirmed.
 */
export class BindUserManagerHandler extends UserManagerHandler {
  private readonly checks = new SerialQueue();
  private isCheckDue = false;

  constructor(private readonly settings: UserAuthConfig) {
    super();
  }

  override async afterLoad(
    manager: UserOperations,
    all: Authorizations,
    records: (UserData | null)[],
  ): Promise<void> {
    // With several records, it isn't known yet which one is the player's.
    const record = records.find((one) => one !== null);
    if (records.length === 1 && record) this.checkLater(manager, all, record);
  }

  override async afterCreate(manager: UserOperations, all: Authorizations, record: UserData): Promise<void> {
    this.checkLater(manager, all, record);
  }

  override async beforeSave(manager: UserOperations, all: Authorizations, record: UserData): Promise<void> {
    this.checkLater(manager, all, record);
  }

  private checkLater(manager: UserOperations, all: Authorizations, record: UserData): void {
    if (this.isCheckDue) return;
    this.isCheckDue = true;
    const check = this.checks.run(async () => {
      this.isCheckDue = false;
      if (await this.check(manager, all, record)) await manager.save(record);
    });
    manager.inBackground(check);
  }

  /** Returns true if an account was added or has changed its status. */
  private async check(manager: UserOperations, all: Authorizations, record: UserData): Promise<boolean> {
    if (!record.get('auth')) record.set('auth', []);
    if (!record.id) return false;
    const accounts = record.get('auth')!;
    let hasChanged = false;
    for (const one of all) {
      if (!this.bindsByItself(one) || accounts.some((entry) => isAccountOf(entry, one))) continue;
      accounts.push({ type: one.type, status: AuthConfig.WAIT_BIND_STATUS, id: one.userId });
      hasChanged = true;
    }
    for (const entry of accounts) {
      if (await settle(entry, manager, all, record)) hasChanged = true;
    }
    // The entries change in place, which the record doesn't see.
    if (hasChanged) record.changed.push('auth');
    return hasChanged;
  }

  private bindsByItself({ type }: Authorization): boolean {
    const setting = this.settings.config.find((one) => one.type === type);
    return Boolean(setting?.canBind && setting.canAutoBind);
  }
}

/** Asks the backend for what the entry is waiting for, if anything. Returns whether its status changes. */
async function settle(
  entry: AuthEntry,
  manager: UserOperations,
  all: Authorizations,
  record: UserData,
): Promise<boolean> {
  const request = requests[entry.status];
  // Another account of the same kind may be signed in; it must not be bound or unbound in this one's place.
  const own = all.find((one) => isAccountOf(entry, one));
  if (!request || !own) return false;
  try {
    await manager.bind(request.action, all, own, record);
  } catch (failure) {
    if (!hasFailedWith(failure, request.alreadySo)) return false;
  }
  entry.status = request.settled;
  return true;
}
