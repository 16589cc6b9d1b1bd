import { Patience } from '@quorvane/hostlink';
import { globalEvents } from '@quorvane/stage';
import type { Authorization, SignInService } from '#scripts/auth-service/Authorization';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { hasFailedWith } from '#scripts/backend/BackendResponse';
import { GameEvents } from '../common/GameEvents';
import { pauseUntilOnline } from '../common/waits';
import { TaskLane } from '../utils/TaskLane';
import { continueFrom, findNewer, takeOverCount } from './copies';
import { reconcile } from './reconcile';
import type { BindAction, UserBackendStorage } from './UserBackendStorage';
import { UserData } from './UserData';
import type { UserLocalStorage } from './UserLocalStorage';
import { UserManagerHandler, type UserOperations } from './UserManagerHandler';
import { DEVICE_COPY, type UserRecordKey } from './UserRecord';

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
const OUT_OF_REACH = 'The backend has not answered yet';

/** Seconds in which the backend has to find the player's records. */
const PATIENCE = 4;
/** Milliseconds after which the backend is tried again: at first, and at the latest. */
const FIRST_RETRY = 3000;
const LONGEST_PAUSE = 60_000;

/**
 * Keeps the player's record, on the device and on the backend. Its hooks say what else happens then. The device
 * never waits for the backend, which gets what it lacks as soon as it can be reached.
 */
export class UserManager implements UserOperations {
  static readonly ACTION_BIND = 'bind';
  static readonly ACTION_UNBIND = 'unbind';

  private readonly localStorage: UserLocalStorage;
  private readonly backendStorage: UserBackendStorage;
  private readonly authService: Pick<SignInService, 'getAuthorizations'>;
  private readonly handler: UserManagerHandler;
  private readonly deleted = new WeakSet<UserData>();
  private currentUser: UserData | null = null;
  private readonly writing = new TaskLane();
  private readonly creations = new WeakMap<UserData, Promise<UserData>>();
  private accountWork: Promise<unknown> = Promise.resolve();
  private lastSaved?: UserData;
  private isDelivering = false;
  /** Ends the pause between two saves to the backend. */
  private hurry = (): void => {};
  /** Who wants to hear when the backend has what was saved until then. */
  private listeners: (() => void)[] = [];
  private hasConflict = false;
  /** The backend has said what it holds. Nothing is sent before that: another device may have played on. */
  private hasMetBackend = false;
  /** The device's copy of a record that the backend has, too, unless that one is newer. */
  private deviceCopy?: UserData;
  private running: Promise<SyncResult> | null = null;

  constructor({ localStorage, backendStorage, authService, handler }: UserManagerOptions) {
    this.localStorage = localStorage;
    this.backendStorage = backendStorage;
    this.authService = authService;
    this.handler = handler ?? new UserManagerHandler();
  }

  /** Another copy of the game saves this player's record too. From then on this one doesn't. */
  get saveConflict(): boolean {
    return this.hasConflict;
  }
  get notSavedProperties(): UserRecordKey[] {
    return [...this.localStorage.notSavedProperties, ...this.backendStorage.notSavedProperties];
  }
  /** Ends when the backend has answered what was asked of it about the player's accounts. */
  get accountsSettled(): Promise<unknown> {
    return this.accountWork;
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
    // Work on accounts may end after the record was loaded anew, or after the player has chosen another one.
    const isReplaced = this.currentUser !== null && record !== this.currentUser;
    return isReplaced || this.hasConflict || this.deleted.has(record);
  }

  /** Finds the player's record, or makes one. Whoever asks meanwhile gets the same answer. */
  sync(force = false, patience?: Patience): Promise<SyncResult> {
    if (force) return this.synchronize(patience);
    this.running ??= this.synchronize(patience).finally(() => {
      this.running = null;
    });
    return this.running;
  }

  async load(patience = new Patience(PATIENCE)): Promise<{ allUserData: UserData[]; backendAvail: boolean }> {
    const all = this.authorizations();
    await this.handler.beforeLoad(this, all);
    const device = await this.localStorage.load(all);
    // The game starts without an answer that fails or takes too long.
    const backend = await patience.waitFor(this.backendStorage.load(all), 'load').catch(() => null);
    if (backend) this.hasMetBackend = true;
    console.debug('UserManager', `${device.size} on the device, ${backend?.size ?? 0} on the backend`);
    // Nobody is signed in: that the backend returns no record says nothing about the one on the device.
    const records: (UserData | null)[] = reconcile(device, all.length > 0 ? backend : null);
    this.deviceCopy = records.find((record) => record?.deviceCopy) ?? undefined;
    await this.handler.afterLoad(this, all, records);
    return { allUserData: records.filter((record) => record !== null), backendAvail: backend !== null };
  }

  /** Whoever asks for a record's creation meanwhile gets the same one. */
  create(record: UserData): Promise<UserData> {
    const creation = this.creations.get(record) ?? this.createOnBackend(record);
    this.creations.set(record, creation);
    creation.catch(() => this.creations.delete(record));
    return creation;
  }

  /** Ends when the device has the record. False when no save of it will ever be taken again. */
  save(record: UserData): Promise<boolean> {
    return this.writing.run(async () => {
      if (this.isClosed(record)) return false;
      const all = this.authorizations();
      await this.handler.beforeSave(this, all, record);
      if (this.isClosed(record)) return false;
      try {
        if (!(await this.localStorage.save(all, record))) this.giveWay();
      } catch (error) {
        globalEvents.emit(GameEvents.DEVICE_IS_FULL);
        throw error;
      } finally {
        // Also what a full device refuses.
        this.backendStorage.keep(record);
        this.lastSaved = record;
        void this.deliver();
      }
      await this.handler.afterSave(this, all, record);
      return !this.hasConflict;
    });
  }

  /** Ends when the backend has all that was saved until now. Never, when no save will be taken any more. */
  delivered(): Promise<void> {
    return new Promise((resolve) => {
      this.listeners.push(resolve);
      this.hurry();
      void this.deliver();
    });
  }

  /** The record starts anew, as the hooks say. */
  async reset(record: UserData): Promise<UserData> {
    const all = this.authorizations();
    await this.handler.beforeReset(this, all, record);
    await this.save(record);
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
    if (!this.hasMetBackend) throw new Error(OUT_OF_REACH);
    await this.handler.beforeBind(this, action, authorizations, authorization, record);
    await this.backendStorage.bind(action, authorizations, authorization, record);
    await this.handler.afterBind(this, action, authorizations, authorization, record);
  }

  /**
   * The main user's record takes in the others of the present sign-ins and becomes the current one. `DEVICE_COPY`
   * stands for the device's copy of it.
   */
  async merge(mainUserId: string): Promise<void> {
    const all = this.authorizations();
    await this.handler.beforeMerge(this, all, mainUserId);
    // The backend merges its own copies.
    const { lastSaved } = this;
    if (lastSaved?.id && this.lacksChanges(lastSaved))
      await new Patience(PATIENCE).waitFor(this.delivered(), 'save');
    const own = this.deviceCopy;
    const isOwn = mainUserId === DEVICE_COPY;
    // It may be the game of somebody else in the family, who goes on with it on another device.
    if (!isOwn && own?.deviceCopy === 'newer') await this.backendStorage.save(all, own).catch(ignore);
    const merged = await this.backendStorage.merge(all, isOwn ? own!.id : mainUserId);
    const hasTwoCopies = own && own.id === merged._id;
    const record = hasTwoCopies
      ? continueFrom(isOwn ? 'device' : 'backend', own.data, merged)
      : new UserData(merged._id, merged);
    this.setCurrentUser(record);
    await this.save(record);
    await this.handler.afterMerge(this, all, mainUserId);
  }

  inBackground(work: Promise<unknown>): void {
    const quiet = work.catch(ignore);
    this.accountWork = this.accountWork.then(() => quiet);
  }

  /** From here on another copy of the game has the record. */
  private giveWay(): void {
    if (this.hasConflict) return;
    this.hasConflict = true;
    globalEvents.emit(GameEvents.CONFLICT);
  }

  private authorizations(): Authorization[] {
    return this.authService.getAuthorizations().slice();
  }

  private async createOnBackend(record: UserData): Promise<UserData> {
    const all = this.authorizations();
    await this.handler.beforeCreate(this, all, record);
    if (!this.hasMetBackend) throw new Error(OUT_OF_REACH);
    await this.backendStorage.create(all, record);
    await this.handler.afterCreate(this, all, record);
    return record;
  }

  /** Sends the backend what it lacks, in growing steps until it has taken it. */
  private async deliver(): Promise<void> {
    if (this.isDelivering || !this.lastSaved) return;
    this.isDelivering = true;
    const { savingDelay } = this.backendStorage;
    const firstRetry = Math.min(FIRST_RETRY, 2 * savingDelay);
    let retry = firstRetry;
    while (this.lacksChanges(this.lastSaved)) {
      const call = new Promise<void>((resolve) => {
        this.hurry = resolve;
      });
      // What is saved while this is on its way goes with the next one. So does what a new record was made without.
      const listeners = this.lastSaved.id ? this.listeners.splice(0) : [];
      const isTaken = await this.send(this.lastSaved);
      if (isTaken) for (const tell of listeners) tell();
      else this.listeners.push(...listeners);
      // Nobody hurries a backend that has just refused.
      const isOnlineAgain = await (isTaken ? pauseUntilOnline(savingDelay, call) : pauseUntilOnline(retry));
      retry = isTaken || isOnlineAgain ? firstRetry : Math.min(retry * 2, LONGEST_PAUSE);
    }
    this.isDelivering = false;
    if (!this.isClosed(this.lastSaved)) for (const tell of this.listeners.splice(0)) tell();
  }

  private lacksChanges(record: UserData): boolean {
    const isWaiting = !record.id || this.backendStorage.notSavedProperties.length > 0;
    return isWaiting && !this.isClosed(record);
  }

  private async send(record: UserData): Promise<boolean> {
    if (!this.hasMetBackend && !(await this.meetBackend(record).catch(() => false))) return false;
    try {
      // A save that was still under way when the last one went out has lent it its count.
      if (this.backendStorage.hasSentCountOf(record)) await this.save(record);
      if (record.id) await this.backendStorage.send(record);
      else await this.create(record);
      return true;
    } catch (failure) {
      if (hasFailedWith(failure, BackendErrorCodes.UPDATE_COUNTER_CONFLICT_ERROR_CODE)) this.giveWay();
      // Only the answer may have been lost: with the same counter the next try would look like another copy's.
      else if (record.id) await this.save(this.lastSaved ?? record).catch(ignore);
      return false;
    }
  }

  /** The game has begun without the backend's copy. False when it can't be told yet whose record is the right one. */
  private async meetBackend(record: UserData): Promise<boolean> {
    const all = this.authorizations();
    const found = await this.backendStorage.load(all);
    const createdAt = record.getCreatedAt();
    const own = record.id
      ? found.get(record.id)
      : [...found.values()].find((one) => createdAt && one.createdAt === createdAt);
    // The next start brings the player's records together.
    if (!own && (record.id || found.size > 0)) return false;
    if (own && findNewer(record.data, own) !== 'device') {
      // What was played elsewhere must not be lost for some minutes here. The next start asks where it has to.
      this.giveWay();
      return false;
    }
    record.id = own?._id ?? '';
    this.hasMetBackend = true;
    if (own) {
      takeOverCount(record, own);
      await this.save(record).catch(ignore);
    }
    return true;
  }

  private async synchronize(
    patience = new Patience(PATIENCE),
    earlier: readonly UserData[] = [],
    choicesLeft = MAX_CHOICES,
  ): Promise<SyncResult> {
    const { allUserData, backendAvail } = await this.load(patience);
    // Offline in the midst of the choice: one of the records found before is better than an empty game.
    const records = allUserData.length === 0 && earlier.length > 0 ? [this.favourite(earlier)] : allUserData;
    const all = this.authorizations();
    await this.handler.beforeSync(this, all, records).catch(ignore);

    const isNewUserData = records.length === 0;
    const candidates = isNewUserData ? [new UserData()] : records;
    const unknown = isNewUserData || backendAvail ? candidates.filter(({ id }) => !id) : [];
    const isNewUser = candidates.length === 1 && unknown.length === 1;
    for (const record of unknown) await patience.waitFor(this.create(record), 'create').catch(ignore);
    const only = candidates.length === 1 ? this.setCurrentUser(candidates[0]!) : null;
    await this.handler.afterSync(this, all, records, only).catch(ignore);

    // The hooks have let the player choose, and the backend has merged the others into that record.
    if (!only && backendAvail && choicesLeft > 1)
      return this.synchronize(undefined, records, choicesLeft - 1);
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
