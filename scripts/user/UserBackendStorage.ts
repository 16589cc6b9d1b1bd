import type { Authorization } from '#scripts/auth-service/Authorization';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import type { BackendRequester } from '#scripts/backend/BackendRequester';
import { type BackendResponse, backendFailure } from '#scripts/backend/BackendResponse';
import { unique } from '../utils/values';
import type { UserData } from './UserData';
import type { StoredUserRecord, StoredUserRecords, UserRecordKey } from './UserRecord';

export type BindAction = 'bind' | 'unbind';

export interface UserBackendStorageOptions {
  /** The distribution platform. */
  platform: string;
  backendRequester: Pick<BackendRequester, 'post' | 'put'>;
  appAnalyticsService: { getDeviceID(): string };
  /** Milliseconds between two saves. */
  savingDelay?: number;
}

const SAVING_DELAY = 1500;

/** The players' records on the backend. What it refuses becomes a rejection with its reply. */
export class UserBackendStorage {
  static readonly ACTION_BIND = 'bind';
  static readonly ACTION_UNBIND = 'unbind';

  private readonly platform: string;
  private readonly requester: UserBackendStorageOptions['backendRequester'];
  private readonly device: UserBackendStorageOptions['appAnalyticsService'];
  private readonly savingDelay: number;
  private isSaving = false;
  private waiting: UserRecordKey[] = [];

  constructor(options: UserBackendStorageOptions) {
    this.platform = options.platform;
    this.requester = options.backendRequester;
    this.device = options.appAnalyticsService;
    this.savingDelay = options.savingDelay || SAVING_DELAY;
  }

  /** While a save is on its way, and for the pause after it. */
  get saving(): boolean {
    return this.isSaving;
  }
  get notSavedProperties(): readonly UserRecordKey[] {
    return this.waiting;
  }

  async load(authorizations: readonly Authorization[]): Promise<StoredUserRecords> {
    const accounts = authorizations.map(({ type, userId, payload, ref }) => ({ type, userId, payload, ref }));
    const records = await this.post<StoredUserRecord[]>('users/load', accounts);
    if (!Array.isArray(records)) throw notUnderstood();
    return new Map(records.map((record) => [idOf(record), record]));
  }

  /** The record gets its id and whatever the backend has added. */
  async create(authorizations: readonly Authorization[], record: UserData): Promise<StoredUserRecord> {
    const stored = await this.post<StoredUserRecord>('users/create', {
      authData: authorizations.map(this.accountOf),
      userData: this.signed(record.serialize()),
    });
    record.id = idOf(stored);
    record.setData(stored);
    // All of it has just been sent.
    this.waiting = [];
    return stored;
  }

  /** Sends what has changed. False when an earlier save is still under way: the keys wait for the next one. */
  async save(_authorizations: readonly Authorization[], record: UserData): Promise<boolean> {
    const keys = unique(this.waiting, record.changed);
    if (keys.length === 0) return true;
    if (this.isSaving) {
      this.waiting = keys;
      return false;
    }
    this.isSaving = true;
    this.waiting = [];
    try {
      const body = JSON.stringify(this.signed(record.serialize(keys)));
      succeed(await this.requester.put(route(record, 'save'), body));
    } catch (failure) {
      this.waiting = unique(this.waiting, keys);
      this.isSaving = false;
      throw failure;
    }
    setTimeout(() => {
      this.isSaving = false;
    }, this.savingDelay);
    return true;
  }

  /** For a save that may end before it comes here: the next one brings its changes along. */
  keep(record: UserData): void {
    this.waiting = unique(this.waiting, record.changed);
  }

  async bind(
    action: BindAction,
    _authorizations: readonly Authorization[],
    authorization: Authorization,
    record: UserData,
  ): Promise<void> {
    await this.post(route(record, 'bind'), { action, authData: this.accountOf(authorization) });
  }

  /** Answers with the main user's record, which has taken in those of the other accounts. */
  async merge(authorizations: readonly Authorization[], mainUserId: string): Promise<StoredUserRecord> {
    const authData = authorizations.map(this.accountOf);
    const merged = await this.post<StoredUserRecord>('users/merge', { mainUserId, authData });
    idOf(merged);
    return merged;
  }

  async delete(record: UserData): Promise<unknown> {
    return succeed(await this.requester.post(route(record, 'delete'), ''));
  }

  private async post<T>(path: string, body: unknown): Promise<T> {
    return succeed(await this.requester.post<T>(path, JSON.stringify(body)));
  }

  private readonly accountOf = ({ type, userId, payload, ref }: Authorization) => ({
    type,
    userId,
    payload,
    ref,
    platform: this.platform,
  });

  private signed(record: StoredUserRecord): object {
    return { ...record, __deviceID: this.device.getDeviceID() };
  }
}

const route = (record: UserData, operation: string): string =>
  `users/${encodeURIComponent(record.id)}/${operation}`;

function succeed<T>(reply: BackendResponse<T>): T {
  if (reply.success) return reply.payload;
  throw reply;
}

const notUnderstood = () => backendFailure(BackendErrorCodes.UNKNOWN_ERROR_CODE);

/** A record without its id would overwrite the player's as a new one. */
function idOf(record: StoredUserRecord | null | undefined): string {
  if (typeof record?._id === 'string' && record._id) return record._id;
  throw notUnderstood();
}
