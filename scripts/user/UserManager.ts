import { TimeBudget } from '@quorvane/hostlink';
import { globalEvents, system, tabFlags } from '@quorvane/stage';
import type { Authorization, SignInService } from '#scripts/auth-service/Authorization';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { hasFailedWith } from '#scripts/backend/BackendResponse';
import { GameEvents } from '#scripts/common/GameEvents';
import { pauseUntilOnline } from '#scripts/common/waits';
import { SerialQueue } from '#scripts/utils/SerialQueue';
import { boundAccounts, isAccountOf } from './AuthConfig';
import {
  continueFrom,
  findNewer,
  inheritPurchases,
  missingPurchases,
  takeOverCount,
  takeOverPurchases,
} from './copies';
import { reconcile } from './reconcile';
import type { BindAction, UserBackendStorage } from './UserBackendStorage';
import { UserData } from './UserData';
import type { UserLocalStorage } from './UserLocalStorage';
import { UserManagerHandler, type UserOperations } from './UserManagerHandler';
import { DEVICE_COPY, type StoredUserRecords, type UserRecordKey } from './UserRecord';

export interface SyncResult {
  /** Whether the player's only record is new, or the backend has answered that it doesn't know it. */
  isNewUser: boolean;
  /** Whether the player starts from the beginning. */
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

/** How often the player is asked which of several records to keep. After that, the game picks one itself. */
const MAX_CHOICES = 3;
const NO_ANSWER = 'The backend has not answered yet';

/** Seconds that a start waits for the backend, and a merge until the backend has the last changes. */
const TIMEOUT = 4;
/** The same for a player who would find a new game without an answer, or have to start again and again. */
const LONGEST_WAIT = 30;
/** The tab's note that the last start ended because the game had gone on elsewhere. */
const TAKEN_OVER = 'taken over';
/** Milliseconds until the backend is tried again: the first time, and at most. */
const FIRST_RETRY_DELAY = 3000;
const MAX_RETRY_DELAY = 60_000;

/**
 * Keeps the player's record on the device and on the backend, with hooks for what else happens then. The
 * device never waits for the backend, which gets what it lacks as soon as it can be reached.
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
  private readonly writing = new SerialQueue();
  private readonly creations = new WeakMap<UserData, Promise<UserData>>();
  private accountWork: Promise<unknown> = Promise.resolve();
  private lastSaved?: UserData;
  private isDelivering = false;
  /** Ends the pause between two saves to the backend. */
  private hurry = (): void => {};
  /** Called when the backend has everything that was saved before they were added. */
  private listeners: (() => void)[] = [];
  private hasConflict = false;
  /**
   * Whether the backend has said what it holds. Nothing is sent before that, because the player may have gone
   * on playing on another device.
   */
  isBackendKnown = false;
  /** What the last load has found. */
  private found: UserData[] = [];
  private syncing: Promise<SyncResult> | null = null;

  constructor({ localStorage, backendStorage, authService, handler }: UserManagerOptions) {
    this.localStorage = localStorage;
    this.backendStorage = backendStorage;
    this.authService = authService;
    this.handler = handler ?? new UserManagerHandler();
  }

  /** Whether a save to the device is under way. The next one waits for it. */
  get saving(): boolean {
    return this.writing.size > 0;
  }
  /** Whether a save would begin at once. Not used yet. */
  get canSave(): boolean {
    return !this.saving;
  }
  /** Whether another copy of the game saves this player's record, too. If so, this one no longer does. */
  get saveConflict(): boolean {
    return this.hasConflict;
  }
  get notSavedProperties(): UserRecordKey[] {
    return [...this.localStorage.notSavedProperties, ...this.backendStorage.notSavedProperties];
  }
  /** Completes when the backend has answered all requests about the player's accounts. */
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

  /** Whether the record can never be saved again. */
  isClosed(record: UserData): boolean {
    // Work on accounts may end after the record was loaded anew, or after the player has chosen another one.
    const isReplaced = this.currentUser !== null && record !== this.currentUser;
    return isReplaced || this.hasConflict || this.deleted.has(record);
  }

  /**
   * Finds the player's record, or creates one. Calls made in the meantime get the same result, except those
   * with `force`.
   */
  sync(force = false, patience?: TimeBudget): Promise<SyncResult> {
    if (force) return this.synchronize(patience);
    this.syncing ??= this.synchronize(patience).finally(() => {
      this.syncing = null;
    });
    return this.syncing;
  }

  async load(
    patience = new TimeBudget(TIMEOUT),
  ): Promise<{ allUserData: UserData[]; backendAvail: boolean }> {
    const all = this.authorizations();
    await this.handler.beforeLoad(this, all);
    const device = await this.localStorage.load(all);
    const needsAnswer = (device.size === 0 && system.wasErased) || tabFlags.has(TAKEN_OVER);
    tabFlags.remove(TAKEN_OVER);
    const ownPatience = needsAnswer ? new TimeBudget(LONGEST_WAIT) : patience;
    const answer = needsAnswer ? this.loadUntilAnswered(all) : this.backendStorage.load(all);
    // If the answer fails or takes too long, the game starts without it.
    const backend = await ownPatience.waitFor(answer, 'load').catch(() => null);
    // Another tab has saved since. The answer may be older than that, so both copies are loaded again.
    if (this.localStorage.isOutdated()) return this.load(patience);
    console.debug('UserManager', `${device.size} on the device, ${backend?.size ?? 0} on the backend`);
    // If nobody is signed in, the lack of a record on the backend says nothing about the one on the device.
    const known = all.length > 0 ? backend : null;
    if (known) this.isBackendKnown = true;
    const records: (UserData | null)[] = reconcile(device, known, this.backendStorage.isAnotherDatabase);
    // If the answer to a merge was lost, the games that ended are only known from before.
    const earlier = [...this.found, ...[...device].map(([id, record]) => new UserData(id, record))];
    for (const record of records) if (record) inheritPurchases(record, earlier);
    await this.handler.afterLoad(this, all, records);
    this.found = records.filter((record) => record !== null);
    return { allUserData: this.found, backendAvail: backend !== null };
  }

  /** While the backend's database wakes up, requests fail. */
  private async loadUntilAnswered(all: readonly Authorization[]): Promise<StoredUserRecords> {
    const end = performance.now() + LONGEST_WAIT * 1000;
    for (;;) {
      try {
        return await this.backendStorage.load(all);
      } catch (failure) {
        if (performance.now() > end) throw failure;
        await pauseUntilOnline(FIRST_RETRY_DELAY);
      }
    }
  }

  /** Creates the record on the backend. Later calls get the same result, unless the creation failed. */
  create(record: UserData): Promise<UserData> {
    const creation = this.creations.get(record) ?? this.createOnBackend(record);
    this.creations.set(record, creation);
    creation.catch(() => this.creations.delete(record));
    return creation;
  }

  /** Completes when the device has the record. Returns false if it can never be saved again. */
  save(record: UserData): Promise<boolean> {
    return this.writing.run(async () => {
      if (this.isClosed(record)) return false;
      const all = this.authorizations();
      await this.handler.beforeSave(this, all, record);
      if (this.isClosed(record)) return false;
      try {
        if (!(await this.localStorage.save(all, record))) this.reportConflict();
      } catch (error) {
        globalEvents.emit(GameEvents.DEVICE_IS_FULL);
        throw error;
      } finally {
        // The backend also gets what a full device refuses.
        this.backendStorage.keep(record);
        this.lastSaved = record;
        void this.deliver();
      }
      await this.handler.afterSave(this, all, record);
      return !this.hasConflict;
    });
  }

  /**
   * Completes when the backend has all that was saved until now, or never if the record can't be saved any
   * more.
   */
  delivered(): Promise<void> {
    return new Promise((resolve) => {
      this.listeners.push(resolve);
      this.hurry();
      void this.deliver();
    });
  }

  /** Saves the record after the `beforeReset` hooks have reset it. */
  async reset(record: UserData): Promise<UserData> {
    const all = this.authorizations();
    await this.handler.beforeReset(this, all, record);
    await this.save(record);
    await this.handler.afterReset(this, all, record);
    return record;
  }

  async delete(record: UserData): Promise<void> {
    await this.handler.beforeDelete(this, record);
    // The backend may have created it already, even if the answer was lost. Then the game would come back.
    if (!record.id) await this.create(record);
    await this.backendStorage.delete(record);
    // From here on, a late save would bring the record back.
    this.deleted.add(record);
    // If the answer came late, another tab may have begun a new game, which the hooks would clear, too.
    if (!this.localStorage.isReplaced()) await this.handler.afterDelete(this, record);
  }

  async bind(
    action: BindAction,
    authorizations: readonly Authorization[],
    authorization: Authorization,
    record: UserData,
  ): Promise<void> {
    if (!this.isBackendKnown) throw new Error(NO_ANSWER);
    await this.handler.beforeBind(this, action, authorizations, authorization, record);
    await this.backendStorage.bind(action, authorizations, authorization, record);
    await this.handler.afterBind(this, action, authorizations, authorization, record);
  }

  /**
   * Merges the records of the current sign-ins into the main user's, which becomes the current one.
   * `DEVICE_COPY` stands for the device's copy of it.
   */
  async merge(mainUserId: string): Promise<void> {
    const all = this.authorizations();
    await this.handler.beforeMerge(this, all, mainUserId);
    // The backend merges its own copies, so it has to get the latest changes first.
    const { lastSaved } = this;
    if (lastSaved?.id && this.lacksChanges(lastSaved))
      await new TimeBudget(TIMEOUT).waitFor(this.delivered(), 'save');
    const deviceRecord = this.found.find(({ deviceCopy }) => deviceCopy);
    const isDeviceCopyChosen = mainUserId === DEVICE_COPY;
    // If the player chose another record, the device's newer copy has to get there, too: somebody else in the
    // family may go on with it on another device. A chosen copy is saved below.
    if (!isDeviceCopyChosen && deviceRecord?.deviceCopy === 'newer')
      await this.backendStorage.save(all, deviceRecord).catch(ignore);
    const merged = await this.backendStorage
      .merge(all, isDeviceCopyChosen ? deviceRecord!.id : mainUserId)
      .catch(nullIfGone);
    // The sync that has asked the player looks again.
    if (!merged) return;
    const hasTwoCopies = deviceRecord && deviceRecord.id === merged._id;
    const record = hasTwoCopies
      ? continueFrom(isDeviceCopyChosen ? 'device' : 'backend', deviceRecord.data, merged)
      : new UserData(merged._id, merged);
    // If the load gave up the device's copy of the chosen game, it noted what was paid for there.
    for (const { id, data } of this.found) if (id === record.id) takeOverPurchases(record, data);
    inheritPurchases(record, this.found, true);
    this.setCurrentUser(record);
    // On a full device the choice would otherwise never end.
    await this.save(record).catch(ignore);
    await this.handler.afterMerge(this, all, mainUserId);
  }

  inBackground(work: Promise<unknown>): void {
    const settled = work.catch(ignore);
    this.accountWork = this.accountWork.then(() => settled);
  }

  /** Leaves the record to another copy of the game. */
  private reportConflict(): void {
    if (this.hasConflict) return;
    this.hasConflict = true;
    tabFlags.add(TAKEN_OVER);
    globalEvents.emit(GameEvents.CONFLICT);
  }

  private authorizations(): Authorization[] {
    return this.authService.getAuthorizations().slice();
  }

  private async createOnBackend(record: UserData): Promise<UserData> {
    const all = this.authorizations();
    await this.handler.beforeCreate(this, all, record);
    if (!this.isBackendKnown) throw new Error(NO_ANSWER);
    await this.backendStorage.create(all, record);
    await this.handler.afterCreate(this, all, record);
    return record;
  }

  /** Sends the backend what it lacks, with longer and longer pauses until it has accepted it. */
  private async deliver(): Promise<void> {
    if (this.isDelivering || !this.lastSaved) return;
    this.isDelivering = true;
    const { savingDelay } = this.backendStorage;
    const firstRetry = Math.min(FIRST_RETRY_DELAY, 2 * savingDelay);
    let retry = firstRetry;
    while (this.lacksChanges(this.lastSaved)) {
      const hurried = new Promise<void>((resolve) => {
        this.hurry = resolve;
      });
      // What is saved while this is on its way is sent next time. While a new record is created, all
      // listeners wait, as its creation may have begun before the last save.
      const listeners = this.lastSaved.id ? this.listeners.splice(0) : [];
      const isTaken = await this.send(this.lastSaved);
      if (isTaken) for (const listener of listeners) listener();
      else this.listeners.push(...listeners);
      // After a refusal, nothing can cut the pause short but a new connection.
      const isOnlineAgain = await (isTaken
        ? pauseUntilOnline(savingDelay, hurried)
        : pauseUntilOnline(retry));
      retry = isTaken || isOnlineAgain ? firstRetry : Math.min(retry * 2, MAX_RETRY_DELAY);
    }
    this.isDelivering = false;
    if (!this.isClosed(this.lastSaved)) for (const tell of this.listeners.splice(0)) tell();
  }

  private lacksChanges(record: UserData): boolean {
    const isWaiting = !record.id || this.backendStorage.notSavedProperties.length > 0;
    return isWaiting && !this.isClosed(record);
  }

  private async send(record: UserData): Promise<boolean> {
    if (!this.isBackendKnown && !(await this.compareWithBackend(record).catch(() => false))) return false;
    try {
      // The last request may have used this count already: a save was still under way then, or only the answer
      // was lost.
      if (this.backendStorage.hasSentCountOf(record)) await this.save(record).catch(ignore);
      // If the game goes on in another tab, the device knows it first.
      if (this.localStorage.isOutdated()) this.reportConflict();
      if (this.isClosed(record)) return false;
      if (record.id) await this.backendStorage.send(record, () => this.isClosed(record));
      else await this.create(record);
      return true;
    } catch (failure) {
      if (hasFailedWith(failure, BackendErrorCodes.UPDATE_COUNTER_CONFLICT_ERROR_CODE)) this.reportConflict();
      return false;
    }
  }

  /**
   * Compares the record with the backend's, if the game began without that. Returns false if it can't tell
   * yet which one is right.
   */
  private async compareWithBackend(record: UserData): Promise<boolean> {
    const all = this.authorizations();
    if (all.length === 0) return false;
    const found = await this.backendStorage.load(all);
    const createdAt = record.getCreatedAt();
    const own = record.id
      ? found.get(record.id)
      : [...found.values()].find((one) => createdAt && one.createdAt === createdAt);
    if (!own && record.id) {
      // If the backend no longer has the record, the next start would drop what is played from here on. But the
      // record's own account may only have failed to sign in.
      if (isSignedIn(record, all)) this.reportConflict();
      return false;
    }
    // The next start brings the player's records together.
    if (!own && found.size > 0) return false;
    if (own && (findNewer(record.data, own) !== 'device' || missingPurchases(record.data, own).length > 0)) {
      // Progress made elsewhere must not be lost for a few minutes of play here. The next start asks the
      // player if it has to.
      this.reportConflict();
      return false;
    }
    this.isBackendKnown = true;
    if (own) {
      record.id = own._id ?? '';
      takeOverCount(record, own);
      await this.save(record).catch(ignore);
    }
    return true;
  }

  private async synchronize(
    patience = new TimeBudget(TIMEOUT),
    previousRecords: readonly UserData[] = [],
    choicesLeft = MAX_CHOICES,
  ): Promise<SyncResult> {
    const { allUserData, backendAvail } = await this.load(patience);
    // If the connection was lost during the choice, a record found earlier is better than an empty game.
    const records =
      allUserData.length === 0 && previousRecords.length > 0
        ? [this.pickRecord(previousRecords)]
        : allUserData;
    const all = this.authorizations();
    await this.handler.beforeSync(this, all, records).catch(ignore);

    const isNewUserData = records.length === 0;
    const candidates = isNewUserData ? [new UserData()] : records;
    // Also without the backend: `create` fails then, but its hooks have filled the new player's record.
    const unknown = isNewUserData || backendAvail ? candidates.filter(({ id }) => !id) : [];
    const isNewUser = candidates.length === 1 && unknown.length === 1;
    for (const record of unknown) await patience.waitFor(this.create(record), 'create').catch(ignore);
    const only = candidates.length === 1 ? this.setCurrentUser(candidates[0]!) : null;
    // If there are several, the hooks ask the player, and `merge` makes the chosen one the current user.
    const previous = this.currentUser;
    await this.handler.afterSync(this, all, records, only).catch(ignore);

    // The hooks have let the player choose a record, and the backend has merged the others into it.
    if (!only && backendAvail && choicesLeft > 1)
      return this.synchronize(undefined, records, choicesLeft - 1);
    const chosen = this.currentUser === previous ? null : this.currentUser;
    const userData = only ?? chosen ?? this.setCurrentUser(this.pickRecord(records));
    // Only now do the hooks know whose session and playing time they count.
    if (!only) await this.handler.afterSync(this, all, [userData], userData).catch(ignore);
    if (userData.changed.length > 0) await this.save(userData).catch(ignore);
    return { isNewUser, isNewUserData, userData, backendAvail };
  }

  /**
   * The record to use without a choice: the one that the game already has, or the one with the most saves.
   */
  private pickRecord(records: readonly UserData[]): UserData {
    const current = records.find(({ id }) => id && id === this.currentUser?.id);
    const count = (record: UserData): number => record.getUpdateCount() ?? 0;
    return current ?? records.reduce((best, record) => (count(record) > count(best) ? record : best));
  }
}

/** Whether one of the accounts that lead to the record is signed in. True for a record without any. */
function isSignedIn(record: UserData, all: readonly Authorization[]): boolean {
  const bound = boundAccounts(record.data);
  return bound.length === 0 || bound.some((entry) => all.some((one) => isAccountOf(entry, one)));
}

/** Meanwhile the player may have deleted the record on another phone, or chosen another one there. */
function nullIfGone(failure: unknown): null {
  if (hasFailedWith(failure, BackendErrorCodes.USER_NOT_FOUND_ERROR_CODE)) return null;
  throw failure;
}

/** The game starts anyway; the next save or start makes up for what was missed. */
const ignore = (): void => {};
