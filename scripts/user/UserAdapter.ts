import type { TimeBudget } from '@quorvane/hostlink';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { isSame } from '#scripts/utils/values';
import { BaseUserAdapter } from './BaseUserAdapter';
import type { UserData } from './UserData';
import type { UserManager } from './UserManager';

export interface UserLoadResult {
  /** Whether the player's only record is new, or the backend has answered that it doesn't know it. */
  isNew: boolean;
  /** Whether the player starts from the beginning. */
  isNewUserData: boolean;
  data: SavedData;
  backendAvail: boolean;
}

export interface UserSaveResult {
  /** Whether another copy of the game saves this player's record, too. */
  conflict: boolean;
  data: SavedData;
}

export interface UserAdapterOptions {
  userManager: UserManager;
  /** Milliseconds between two ordinary saves. */
  savingDelay?: number;
}

/** Passes the game's live record to the user manager, and takes over what the save has changed. */
export class UserAdapter extends BaseUserAdapter {
  readonly savingDelay: number;
  private readonly userManager: UserManager;
  /** The accounts when the game's record and the stored one last agreed on them. */
  private accounts: SavedData['auth'];

  constructor({ userManager, savingDelay }: UserAdapterOptions) {
    super();
    this.userManager = userManager;
    this.savingDelay = savingDelay ?? 1500;
  }

  /**
   * With `copy`, the result shares no values with the stored record. `patience` limits the wait for the
   * backend.
   */
  async load(copy = false, patience?: TimeBudget): Promise<UserLoadResult> {
    const { isNewUser, isNewUserData, userData, backendAvail } = await this.userManager.sync(false, patience);
    const data = { ...(copy ? this.copy(userData.data) : userData.data), id: userData.id };
    this.accounts = userData.get('auth', true);
    return { isNew: isNewUser, isNewUserData, data, backendAvail };
  }

  /**
   * Completes when the device has the record as it is now, or when another copy of the game has taken over,
   * which is a `conflict`. Fails if the record can't be stored.
   */
  async save(data: SavedData): Promise<UserSaveResult> {
    const user = this.currentUser();
    if (!isRecordOf(user, data)) throw new Error('Cannot save: the player has switched to another record');
    this.fill(user, data);
    const isSaved = await this.userManager.save(user);
    this.applySaveResult(user, data);
    const conflict = this.userManager.saveConflict;
    if (!isSaved && !conflict) throw new Error('Cannot save: the record was deleted');
    return { conflict, data: user.data };
  }

  delivered(): Promise<void> {
    return this.userManager.delivered();
  }

  /** Resets the record. What a reset keeps, such as purchases, is taken from the live record in `data`. */
  async reset(data?: SavedData): Promise<UserSaveResult> {
    const user = this.currentUser();
    if (data && isRecordOf(user, data)) this.fill(user, data);
    await this.userManager.reset(user);
    this.accounts = user.get('auth', true);
    // A copy: changes are found by comparing the game's record with the stored one.
    return { conflict: this.userManager.saveConflict, data: { ...this.copy(user.data), id: user.id } };
  }

  async delete(): Promise<void> {
    await this.userManager.delete(this.currentUser());
  }

  private currentUser(): UserData {
    const user = this.userManager.getCurrentUser();
    if (!user) throw new Error('There is no user yet');
    return user;
  }

  private fill(user: UserData, data: SavedData): void {
    this.updateAccounts(user, data);
    // These two stay as they are in the stored record, where merges and saves update them.
    const { mergedIds: _, activity: __, ...values } = data;
    // The counter must never go back, or the backend would take the save for one of another copy of the game.
    if (values._updateCount) values._updateCount = Math.max(values._updateCount, user.getUpdateCount() ?? 0);
    user.setData(values, true);
    this.accounts = user.get('auth', true);
  }

  /** Takes over what the save has settled. */
  private applySaveResult(user: UserData, data: SavedData): void {
    const count = user.getUpdateCount() ?? 0;
    if (data._updateCount !== undefined && count > data._updateCount) data._updateCount = count;
    if (user.id) data.id = user.id;
    this.updateAccounts(user, data);
  }

  /**
   * Takes over the accounts from the backend, unless the player has asked for another change in the meantime.
   */
  private updateAccounts(user: UserData, data: SavedData): void {
    if (!isSame(data.auth, this.accounts)) return;
    data.auth = user.get('auth', true);
    this.accounts = user.get('auth', true);
  }
}

/** Returns false after a change of accounts, when the game keeps the old record until it restarts. */
function isRecordOf(user: UserData, { id, createdAt }: SavedData): boolean {
  return id === user.id || (createdAt ? createdAt === user.getCreatedAt() : !id);
}
