import { randomBytes } from 'node:crypto';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { USER_RECORD_KEYS } from '#scripts/user/UserRecord';
import { type Account, isSameAccount, type Json, joinAccounts, refuse, shareAccount } from './checks';
import { RecordFiles } from './RecordFiles';

interface StoredUser {
  /** Whoever signs in with one of them plays with this record. */
  accounts: Account[];
  /** Records that were merged into this one; they are returned no more. */
  mergedIds: string[];
  createdAtServer: number;
  record: Json;
}

const codes = BackendErrorCodes;

/** The HTTP status of a no that games expect: browsers would report another one as a fault. */
const ANSWER = 200;

/** The backend keeps these itself, whatever a game sends. */
const OWN_KEYS: readonly string[] = ['mergedIds', 'createdAtServer'];
const GAME_KEYS = USER_RECORD_KEYS.filter((key) => !OWN_KEYS.includes(key));

/** The players' records, and who may do what with them. */
export class Users {
  private readonly files: RecordFiles<StoredUser>;

  constructor(folder: string) {
    this.files = new RecordFiles(folder);
  }

  load(accounts: readonly Account[]): Json[] {
    return this.of(accounts).map(([id, user]) => answer(id, user));
  }

  /** A game that missed the answer asks again: the time of creation tells that it is the same record. */
  create(accounts: readonly Account[], data: Json): Json {
    if (accounts.length === 0) refuse(codes.USER_AUTH_NOT_FOUND_ERROR_CODE);
    const known = this.of(accounts).find(
      ([, { record }]) => data['createdAt'] && record['createdAt'] === data['createdAt'],
    );
    if (known) {
      const [id, user] = known;
      if (countOf(data) <= countOf(user.record)) return answer(id, user);
      return this.store(id, { ...user, record: { ...user.record, ...gameValues(data) } });
    }
    const user = {
      accounts: [...accounts],
      mergedIds: [],
      createdAtServer: Date.now(),
      record: gameValues(data),
    };
    return this.store(randomBytes(12).toString('hex'), user);
  }

  /** A save that isn't newer than the stored one comes from another copy of the game. */
  save(player: readonly Account[], id: string, changes: Json): void {
    const user = this.owned(player, id);
    const values = gameValues(changes);
    if ('_updateCount' in values && countOf(values) <= countOf(user.record)) {
      refuse(codes.UPDATE_COUNTER_CONFLICT_ERROR_CODE);
    }
    this.store(id, { ...user, record: { ...user.record, ...values } });
  }

  bind(player: readonly Account[], id: string, account: Account): void {
    const user = this.owned(player, id);
    if (shareAccount(user.accounts, [account])) refuse(codes.USER_ALREADY_BINDED_ERROR_CODE, ANSWER);
    this.store(id, { ...user, accounts: [...user.accounts, account] });
  }

  unbind(player: readonly Account[], id: string, account: Account): void {
    const user = this.owned(player, id);
    const accounts = user.accounts.filter((one) => !isSameAccount(one, account));
    if (accounts.length === user.accounts.length) refuse(codes.USER_NOT_BINDED_ERROR_CODE, ANSWER);
    // Nobody could ever reach the record again.
    if (accounts.length === 0) refuse(codes.USER_VALIDATE_ERROR_CODE);
    this.store(id, { ...user, accounts });
  }

  /** One write of the main record is the whole merge: the others only disappear because it names them. */
  merge(player: readonly Account[], mainId: string, accounts: readonly Account[]): Json {
    const main = this.owned(player, mainId);
    const others = this.of(accounts).filter(([id]) => id !== mainId);
    return this.store(mainId, {
      ...main,
      accounts: others.reduce((all, [, user]) => joinAccounts(all, user.accounts), main.accounts),
      mergedIds: [...main.mergedIds, ...others.flatMap(([id, user]) => [id, ...user.mergedIds])],
    });
  }

  /** The main record goes last: without it the merged ones would come back. */
  delete(player: readonly Account[], id: string): void {
    for (const merged of this.owned(player, id).mergedIds) this.files.delete(merged);
    this.files.delete(id);
  }

  /** Ids come from paths and bodies; whose record it is, the player's accounts tell. */
  owned(player: readonly Account[], id: unknown): StoredUser {
    if (typeof id !== 'string' || !/^[0-9a-f]{24}$/.test(id)) return refuse(codes.INVALID_USER_ID_ERROR_CODE);
    const own = this.of(player).find(([one]) => one === id);
    return own?.[1] ?? refuse(codes.USER_NOT_FOUND_ERROR_CODE);
  }

  private of(accounts: readonly Account[]): [string, StoredUser][] {
    const all = this.files.all();
    const mergedAway = new Set(all.flatMap(([, { mergedIds }]) => mergedIds));
    return all.filter(([id, user]) => !mergedAway.has(id) && shareAccount(user.accounts, accounts));
  }

  private store(id: string, user: StoredUser): Json {
    this.files.set(id, user);
    return answer(id, user);
  }
}

const answer = (id: string, { record, mergedIds, createdAtServer }: StoredUser): Json => ({
  ...record,
  _id: id,
  mergedIds,
  createdAtServer,
});

const gameValues = (data: Json): Json =>
  Object.fromEntries(GAME_KEYS.filter((key) => Object.hasOwn(data, key)).map((key) => [key, data[key]]));

/** The game leaves out a counter of 0. */
function countOf({ _updateCount: count = 0 }: Json): number {
  return Number.isSafeInteger(count) && Number(count) >= 0
    ? Number(count)
    : refuse(codes.INVALID_REQUEST_USER_DATA_ERROR_CODE);
}
