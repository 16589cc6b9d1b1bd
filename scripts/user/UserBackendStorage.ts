import { storage } from '@quorvane/stage';
import type { Authorization } from '#scripts/auth-service/Authorization';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import type { BackendRequester } from '#scripts/backend/BackendRequester';
import { type BackendResponse, backendFailure } from '#scripts/backend/BackendResponse';
import { playerToken } from '#scripts/backend/playerToken';
import { SerialQueue } from '#scripts/utils/SerialQueue';
import { unique } from '#scripts/utils/values';
import type { UserData } from './UserData';
import type { StoredUserRecord, StoredUserRecords, UserRecordKey } from './UserRecord';

export type BindAction = 'bind' | 'unbind';

export interface UserBackendStorageOptions {
  /** The distribution platform. */
  platform: string;
  backendRequester: Pick<BackendRequester, 'post' | 'put'>;
  appAnalyticsService: { getDeviceID(): string };
  savingDelay?: number;
}

const SAVING_DELAY = 1500;
/** Storage key for the name of the database that has the device's record. */
const DATABASE_NAME = 'database';

/**
 * Accesses the players' records on the backend, one request at a time. If the backend refuses one, the
 * promise is rejected with its reply.
 */
export class UserBackendStorage {
  static readonly ACTION_BIND = 'bind';
  static readonly ACTION_UNBIND = 'unbind';

  /** Milliseconds between two saves. */
  readonly savingDelay: number;
  private readonly platform: string;
  private readonly requester: UserBackendStorageOptions['backendRequester'];
  private readonly device: UserBackendStorageOptions['appAnalyticsService'];
  private readonly queue = new SerialQueue();
  private isSaving = false;
  /** Keys whose latest values are still to be sent. */
  private waiting: UserRecordKey[] = [];
  /** The record's save count that was last sent to the backend. */
  private sentCount: number | undefined;

  constructor(options: UserBackendStorageOptions) {
    this.platform = options.platform;
    this.requester = options.backendRequester;
    this.device = options.appAnalyticsService;
    this.savingDelay = options.savingDelay || SAVING_DELAY;
  }

  /** Whether a save is on its way. */
  get saving(): boolean {
    return this.isSaving;
  }
  get notSavedProperties(): readonly UserRecordKey[] {
    return this.waiting;
  }

  /**
   * Whether the device's record was stored in another database: that was lost, or replaced by a backup. If this one lacks
   * the record, that doesn't mean that the player has deleted it.
   */
  get isAnotherDatabase(): boolean {
    const { databaseName } = playerToken;
    const before = storage.get(DATABASE_NAME);
    return before !== null && databaseName !== '' && before !== databaseName;
  }

  async load(authorizations: readonly Authorization[]): Promise<StoredUserRecords> {
    const accounts = authorizations.map(({ type, userId, payload, ref }) => ({ type, userId, payload, ref }));
    const records = await this.post<StoredUserRecord[]>('users/load', accounts);
    if (!Array.isArray(records)) throw unknownError();
    // If the database is lost before this phone's first save, the game must not look as if it was deleted. An
    // older name stays until that save, as `isAnotherDatabase` still needs it.
    if (records.length > 0 && storage.get(DATABASE_NAME) === null) this.noteDatabase();
    return new Map(records.map((record) => [requireId(record), record]));
  }

  /**
   * Creates the record on the backend. From the reply, `record` takes its id, its accounts and the values
   * that it lacks. Its other values may be newer than the reply.
   */
  async create(authorizations: readonly Authorization[], record: UserData): Promise<StoredUserRecord> {
    this.waiting = [];
    const stored = await this.post<StoredUserRecord>('users/create', {
      authData: authorizations.map(this.accountOf),
      userData: this.withDeviceId(record.serialize()),
    });
    record.id = requireId(stored);
    record.complete(stored);
    if (stored.auth) record.set('auth', stored.auth);
    // As in `load`, an older name stays until the first save: if this answer is late, the game goes on with its
    // old id.
    if (storage.get(DATABASE_NAME) === null) this.noteDatabase();
    return stored;
  }

  /**
   * Sends what the backend lacks, with the values that the record has when the request is sent. The record's
   * id says whose it is, so the authorizations aren't sent.
   */
  async save(_authorizations: readonly Authorization[], record: UserData): Promise<void> {
    this.keep(record);
    await this.send(record);
  }

  /**
   * The backend accepts each save count only once: a second save with the same count looks as if another copy
   * of the game had sent it.
   */
  hasSentCountOf(record: UserData): boolean {
    const count = record.getUpdateCount();
    return count !== undefined && count === this.sentCount;
  }

  /** Notes the changes for the next `send`, whatever becomes of the current one. */
  keep(record: UserData): void {
    this.waiting = unique(this.waiting, record.changed);
  }

  /**
   * `isClosed` is asked when the request's turn comes. By then, the game may have saved another copy of the record, whose
   * changes must not be sent with this one's values.
   */
  send(record: UserData, isClosed = () => false): Promise<void> {
    return this.queue.run(async () => {
      if (this.waiting.length === 0) return;
      if (isClosed()) throw new Error('The record was closed before it could be sent');
      // The next save may have begun to change the record. What changes together must arrive together.
      const keys = unique(this.waiting, record.changed);
      this.waiting = [];
      this.isSaving = true;
      this.sentCount = record.getUpdateCount();
      try {
        const body = JSON.stringify(this.withDeviceId(record.serialize(keys)));
        const mayBePacked = true;
        succeed(await this.requester.put(route(record, 'save'), body, mayBePacked));
        this.noteDatabase();
      } catch (failure) {
        this.waiting = unique(keys, this.waiting);
        throw failure;
      } finally {
        this.isSaving = false;
      }
    });
  }

  async bind(
    action: BindAction,
    _authorizations: readonly Authorization[],
    authorization: Authorization,
    record: UserData,
  ): Promise<void> {
    await this.post(route(record, 'bind'), { action, authData: this.accountOf(authorization) });
  }

  /** Merges the records of the other accounts into the main user's, and returns that. */
  async merge(authorizations: readonly Authorization[], mainUserId: string): Promise<StoredUserRecord> {
    const authData = authorizations.map(this.accountOf);
    const merged = await this.post<StoredUserRecord>('users/merge', { mainUserId, authData });
    requireId(merged);
    return merged;
  }

  async delete(record: UserData): Promise<unknown> {
    return succeed(await this.queue.run(() => this.requester.post(route(record, 'delete'), '')));
  }

  private noteDatabase(): void {
    const { databaseName } = playerToken;
    if (!databaseName || storage.get(DATABASE_NAME) === databaseName) return;
    try {
      storage.set(DATABASE_NAME, databaseName);
    } catch (error) {
      console.warn('Cannot store the name of the database:', error);
    }
  }

  private async post<T>(path: string, body: unknown): Promise<T> {
    return succeed(await this.queue.run(() => this.requester.post<T>(path, JSON.stringify(body))));
  }

  private readonly accountOf = ({ type, userId, payload, ref }: Authorization) => ({
    type,
    userId,
    payload,
    ref,
    platform: this.platform,
  });

  private withDeviceId(record: StoredUserRecord): object {
    return { ...record, __deviceID: this.device.getDeviceID() };
  }
}

const route = (record: UserData, operation: string): string =>
  `users/${encodeURIComponent(record.id)}/${operation}`;

function succeed<T>(reply: BackendResponse<T>): T {
  if (reply.success) return reply.payload;
  throw reply;
}

const unknownError = () => backendFailure(BackendErrorCodes.UNKNOWN_ERROR_CODE);

/** Fails without an id, because such a record would be created anew and overwrite the player's. */
function requireId(record: StoredUserRecord | null | undefined): string {
  if (typeof record?._id === 'string' && record._id) return record._id;
  throw unknownError();
}
