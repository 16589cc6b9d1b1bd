import type { Authorization, SignInService } from '#scripts/auth-service/Authorization';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { hasFailedWith } from '#scripts/backend/BackendResponse';
import { reconcile } from './reconcile';
import type { BindAction, UserBackendStorage } from './UserBackendStorage';
import { UserData } from './UserData';
import type { UserLocalStorage } from './UserLocalStorage';
import { UserManagerHandler, type UserOperations } from './UserManagerHandler';
import type { UserRecordKey } from './UserRecord';

export interface SyncResult {
  isNewUser: boolean;
  /** The player starts from the beginning. */
  isNewUserData: boolean;
  userData: UserData;
  backendAvail: boolean;
}

export interface UserManagerOptions {
  localStorage: UserLocalStorage;
  backendStorage: UserBackendStorage;
  authService: Pick<SignInService, 'getAuthorizations'>;
  handler?: UserManagerHandler;
}

/** How often the player is asked which of several records to keep, before the game goes on with one of them. */
const MAX_CHOICES = 3;
/** Milliseconds until a save that must not be lost is tried again. */
const RETRY_DELAY = 200;

/** Keeps the player's record, on the device and on the backend. Its hooks say what else happens then. */
export class UserManager implements UserOperations {
  static readonly ACTION_BIND = 'bind';
  static readonly ACTION_UNBIND = 'unbind';

  private readonly localStorage: UserLocalStorage;
  private readonly backendStorage: UserBackendStorage;
  private readonly authService: Pick<SignInService, 'getAuthorizations'>;
  private readonly handler: UserManagerHandler;
  private readonly deleted = new WeakSet<UserData>();
  private currentUser: UserData | null = null;
  private isSaving = false;
  private hasConflict = false;
  private running: Promise<SyncResult> | null = null;

  constructor({ localStorage, backendStorage, authService, handler }: UserManagerOptions) {
    this.localStorage = localStorage;
    this.backendStorage = backendStorage;
    this.authService = authService;
    this.handler = handler ?? new UserManagerHandler();
  }

  get saving(): boolean {
    return this.isSaving;
  }
  /** Another copy of the game saves this player's record too. From then on this one doesn't. */
  get saveConflict(): boolean {
    return this.hasConflict;
  }
  get canSave(): boolean {
    return !this.isSaving && !this.localStorage.saving;
  }
  get notSavedProperties(): UserRecordKey[] {
    return [...this.localStorage.notSavedProperties, ...this.backendStorage.notSavedProperties];
  }
  /** Whether the backend lacks changes that the device has, and whether it could take them now. */
  get backendLag(): 'none' | 'busy' | 'free' {
    if (this.backendStorage.notSavedProperties.length === 0) return 'none';
    return this.backendStorage.saving ? 'busy' : 'free';
  }

  getCurrentUser(): UserData | null {
    return this.currentUser;
  }
  setCurrentUser(record: UserData): UserData {
    this.currentUser = record;
    return record;
  }

  /** True for a record that no save will ever be taken of again. */
  isClosed(record: UserData): boolean {
    return this.hasConflict || this.deleted.has(record);
  }

  /** Finds the player's record, or makes one. Whoever asks meanwhile gets the same answer. */
  sync(force = false): Promise<SyncResult> {
    if (force) return this.synchronize();
    this.running ??= this.synchronize().finally(() => {
      this.running = null;
    });
    return this.running;
  }

  async load(): Promise<{ allUserData: UserData[]; backendAvail: boolean }> {
    const all = this.authorizations();
    await this.handler.beforeLoad(this, all);
    const device = await this.localStorage.load(all);
    const backend = await this.backendStorage.load(all).catch(() => null);
    console.debug('UserManager', `${device.size} on the device, ${backend?.size ?? 0} on the backend`);
    // Nobody is signed in: that the backend returns no record says nothing about the one on the device.
    const records: (UserData | null)[] = reconcile(device, all.length > 0 ? backend : null);
    await this.handler.afterLoad(this, all, records);
    return { allUserData: records.filter((record) => record !== null), backendAvail: backend !== null };
  }

  async create(record: UserData): Promise<UserData> {
    const all = this.authorizations();
    await this.handler.beforeCreate(this, all, record);
    await this.backendStorage.create(all, record);
    await this.handler.afterCreate(this, all, record);
    return record;
  }

  /** False when it was refused, because of another save or for good. Doesn't wait for the backend. */
  async save(record: UserData): Promise<boolean> {
    // Whatever becomes of this save: the record forgets at its next fill what has changed.
    this.backendStorage.keep(record);
    if (!this.canSave || this.isClosed(record)) return false;
    this.isSaving = true;
    try {
      const isStored = await this.store(record);
      // A second save of the same turn has nothing to add.
      if (isStored) setTimeout(() => this.release(), 0);
      else this.release();
      return isStored;
    } catch (failure) {
      this.release();
      throw failure;
    }
  }

  /** The record starts anew, as the hooks say. */
  async reset(record: UserData): Promise<UserData> {
    const all = this.authorizations();
    await this.handler.beforeReset(this, all, record);
    await this.saveInTurn(record);
    await this.handler.afterReset(this, all, record);
    return record;
  }

  async delete(record: UserData): Promise<void> {
    await this.handler.beforeDelete(this, record);
    if (record.id) await this.backendStorage.delete(record);
    // From here on a late save would bring it back.
    this.deleted.add(record);
    await this.handler.afterDelete(this, record);
  }

  async bind(
    action: BindAction,
    authorizations: readonly Authorization[],
    authorization: Authorization,
    record: UserData,
  ): Promise<void> {
    await this.handler.beforeBind(this, action, authorizations, authorization, record);
    await this.backendStorage.bind(action, authorizations, authorization, record);
    await this.handler.afterBind(this, action, authorizations, authorization, record);
  }

  /** The main user's record takes in the others of the present sign-ins and becomes the current one. */
  async merge(mainUserId: string): Promise<void> {
    const all = this.authorizations();
    await this.handler.beforeMerge(this, all, mainUserId);
    const merged = await this.backendStorage.merge(all, mainUserId);
    const record = this.setCurrentUser(new UserData(merged._id, merged));
    await this.saveInTurn(record);
    await this.handler.afterMerge(this, all, mainUserId);
  }

  private authorizations(): Authorization[] {
    return this.authService.getAuthorizations().slice();
  }

  private release(): void {
    this.isSaving = false;
  }

  private async store(record: UserData): Promise<boolean> {
    const all = this.authorizations();
    await this.handler.beforeSave(this, all, record);
    if (this.isClosed(record)) return false;
    try {
      if (!(await this.localStorage.save(all, record))) return false;
    } catch (failure) {
      // A full device must not keep the record from the backend.
      if (record.id) this.sendToBackend(all, record);
      throw failure;
    }
    if (record.id) this.sendToBackend(all, record);
    else await this.create(record);
    await this.handler.afterSave(this, all, record);
    return true;
  }

  private sendToBackend(all: readonly Authorization[], record: UserData): void {
    this.backendStorage.save(all, record).catch((failure: unknown) => {
      // Other failures need nothing: the keys go with the next save.
      if (hasFailedWith(failure, BackendErrorCodes.UPDATE_COUNTER_CONFLICT_ERROR_CODE))
        this.hasConflict = true;
    });
  }

  /** For changes that no later save would repeat. Ends with the pause of the save before it. */
  private async saveInTurn(record: UserData): Promise<void> {
    while (!(await this.save(record)) && !this.isClosed(record)) {
      await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
    }
  }

  private async synchronize(
    earlier: readonly UserData[] = [],
    choicesLeft = MAX_CHOICES,
  ): Promise<SyncResult> {
    const { allUserData, backendAvail } = await this.load();
    // Offline in the midst of the choice: one of the records found before is better than an empty game.
    const records = allUserData.length === 0 && earlier.length > 0 ? [this.favourite(earlier)] : allUserData;
    const all = this.authorizations();
    await this.handler.beforeSync(this, all, records).catch(ignore);

    const isNewUserData = records.length === 0;
    const candidates = isNewUserData ? [new UserData()] : records;
    const unknown = isNewUserData || backendAvail ? candidates.filter(({ id }) => !id) : [];
    const isNewUser = candidates.length === 1 && unknown.length === 1;
    for (const record of unknown) await this.create(record).catch(ignore);
    const only = candidates.length === 1 ? this.setCurrentUser(candidates[0]!) : null;
    await this.handler.afterSync(this, all, records, only).catch(ignore);

    // The hooks have let the player choose, and the backend has merged the others into that record.
    if (!only && backendAvail && choicesLeft > 1) return this.synchronize(records, choicesLeft - 1);
    const userData = only ?? this.setCurrentUser(this.favourite(records));
    if (userData.changed.length > 0) await this.save(userData).catch(ignore);
    return { isNewUser, isNewUserData, userData, backendAvail };
  }

  /** Without a choice: the record that the game has already, or the one with most play in it. */
  private favourite(records: readonly UserData[]): UserData {
    const present = records.find(({ id }) => id && id === this.currentUser?.id);
    const count = (record: UserData): number => record.getUpdateCount() ?? 0;
    return present ?? records.reduce((best, record) => (count(record) > count(best) ? record : best));
  }
}

/** The game starts all the same; what was missed is made up for by the next save or start. */
const ignore = (): void => {};
