import { hash, randomBytes } from 'node:crypto';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { USER_RECORD_KEYS } from '#scripts/user/UserRecord';
import type { Database, Queries } from './Database';
import { type Json, toJsonb } from './json';
import { refuse } from './Refusal';
import type { Account, SignIn } from './SignIns';

export interface Player {
  id: string;
  /** Rises with each change. */
  state: number;
  /**
   * JSON, in the form that the game receives. It is never parsed here: a record with many different keys would
   * keep all others waiting for seconds.
   */
  record: string;
}

interface Found extends Pick<Player, 'id' | 'state'> {
  /** Id of the sign-in that made the last change. */
  saved_by: string;
  /** Whether the record was created at the same time as the new one. */
  is_same: boolean;
}

interface Saved extends Pick<Player, 'state'> {
  /** Unpacked length, in bytes, of the value that the database had to write anew. */
  written: number;
}

const codes = BackendErrorCodes;

/** HTTP status of refusals that games expect: browsers would report an error status as a fault. */
const OK = 200;

/** Records a player may have until he chooses one. A token must name them all, and each is loaded whole. */
const MAX_RECORDS = 5;
/** Records loaded together: two accounts may lead to that many. More would fill a small machine's memory. */
const MAX_LOADED = 2 * MAX_RECORDS;
/** Accounts of one record. A player who clears his cookies brings a new device each time. */
const MAX_ACCOUNTS = 1000;
/** The error code for too many records. */
const TOO_MANY = codes.USER_VALIDATE_ERROR_CODE;
/** The HTTP status for a record that is too long. */
const TOO_LARGE = 413;
/** PostgreSQL's error code when a record is longer than the table allows. */
const CHECK_VIOLATION = '23514';

/** The backend keeps these itself, whatever a game sends. */
const BACKEND_KEYS: readonly string[] = ['mergedIds', 'createdAtServer'];
const GAME_KEYS = USER_RECORD_KEYS.filter((key) => !BACKEND_KEYS.includes(key));

/** Account types that identify a device, not the person who uses it. */
const DEVICE_TYPES = ['device', 'session'];

/** Takes the lists of `typesAndIds` as its parameters. */
const PLAYERS_OF_ACCOUNTS = `
  SELECT player FROM accounts WHERE (type, user_id) IN (SELECT * FROM unnest($1::text[], $2::text[]))`;

/**
 * Whether the sign-in `$4`, which has seen the state `$5`, may save the record `$1`. A lower state means that the database
 * has lost saves, as after a failover. The phone still has them.
 */
const MAY_SAVE = `id = $1 AND merged_into IS NULL AND (saved_by = $4 AND state >= coalesce($5, 0) OR state = $5)`;

/** The players' records, and who may do what with them. */
export class Players {
  constructor(private readonly database: Database) {}

  load(accounts: readonly Account[]): Promise<Player[]> {
    return this.database.query<Player>(
      `${SELECT_PLAYERS} WHERE id IN (${PLAYERS_OF_ACCOUNTS}) ORDER BY created_at`,
      typesAndIds(accounts),
    );
  }

  /**
   * Returns the bytes that `load` would fetch, or slightly more, and refuses too many records. `|| '{}'` unpacks the
   * records, which are stored packed.
   */
  async weigh(accounts: readonly Account[]): Promise<number> {
    await this.checkCount(accounts);
    const [sum] = await this.database.query<{ bytes: number }>(
      `SELECT coalesce(sum(pg_column_size(record || '{}') + pg_column_size(recent || '{}')), 0)::integer AS bytes
       FROM stored_players WHERE id IN (${PLAYERS_OF_ACCOUNTS})`,
      typesAndIds(accounts),
    );
    return sum!.bytes;
  }

  /**
   * Adds a record. A game that missed the answer asks again: then its record is already there, recognized by
   * the creation time, and is only updated.
   */
  async create(signIn: SignIn, accounts: readonly Account[], data: Json): Promise<Player> {
    if (accounts.length === 0) refuse(codes.USER_AUTH_NOT_FOUND_ERROR_CODE);
    await this.checkCount(accounts);
    const values = gameValues(data);
    const record = toJsonb(values);
    return this.database
      .transaction(async (queries) => {
        const found = await queries.query<Found>(
          `SELECT id, state, saved_by, coalesce(recent->'createdAt', record->'createdAt') = $3::jsonb AS is_same
           FROM stored_players WHERE id IN (${PLAYERS_OF_ACCOUNTS}) ORDER BY created_at`,
          [...typesAndIds(accounts), toJsonb(values['createdAt'] ?? null)],
        );
        const known = found.find(
          ({ is_same, state, saved_by }) =>
            values['createdAt'] &&
            is_same &&
            // Otherwise another phone has played on with the record, and this is a different game by now.
            (state === 1 || saved_by === signIn.id),
        );
        if (!known && found.length >= MAX_RECORDS) refuse(TOO_MANY);
        const id = known?.id ?? randomBytes(12).toString('hex');
        const row = [id, countOf(values), signIn.id, record];
        if (known) {
          await queries.query(
            `UPDATE players SET counter = $2, state = state + 1, saved_by = $3, record = record || $4::jsonb
           WHERE id = $1 AND counter < $2`,
            row,
          );
        } else {
          await queries.query(
            'INSERT INTO players (id, counter, saved_by, record) VALUES ($1, $2, $3, $4)',
            row,
          );
          await queries.query(
            'INSERT INTO accounts SELECT DISTINCT *, $3 FROM unnest($1::text[], $2::text[])',
            [...typesAndIds(accounts), id],
          );
        }
        return findPlayer(queries, id);
      })
      .catch(refuseTooLarge);
  }

  /**
   * If the game sends a counter, it must be higher than the stored one. The game must also have seen what it
   * overwrites. Only with the player's accounts could it see that, so they aren't checked again.
   */
  async save(signIn: SignIn, id: string, changes: Json): Promise<Saved> {
    checkId(id);
    const values = gameValues(changes);
    const { shopState, ...params } = (values['params'] ?? {}) as Json;
    const digest = shopState ? hash('sha256', JSON.stringify(shopState)) : null;
    const count = '_updateCount' in values ? countOf(values) : null;
    const others = [count, signIn.id, signIn.known[id] ?? null, digest];
    // Most saves change neither prices nor furniture, which are most of a record. These stay where they are. A player
    // who only moves things on his board sends no `params`, and so no prices to compare.
    if ((digest || !values['params']) && !values['rooms']) {
      const [saved] = await this.database.query<Saved>(
        `UPDATE stored_players
         SET recent = recent || $2::jsonb, counter = $3, state = state + 1, saved_by = $4
         WHERE ${MAY_SAVE} AND counter < $3 AND ($6::text IS NULL OR shop_digest = $6)
           -- The table's limit only counts the rest of the record.
           AND pg_column_size(recent || $2::jsonb) < 200000
         RETURNING state, pg_column_size(recent) AS written`,
        [id, toJsonb({ ...values, params: values['params'] && params }), ...others],
      );
      if (saved) return saved;
    }
    const [saved] = await this.database
      .query<Saved>(
        `UPDATE stored_players
         SET record = whole_record(record, recent) || $2::jsonb, recent = '{}',
           shop_digest = CASE WHEN $2::jsonb ? 'params' THEN $6 ELSE shop_digest END,
           counter = coalesce($3, counter), state = state + 1, saved_by = $4
         WHERE ${MAY_SAVE}
           AND ($3::bigint IS NULL OR counter < $3
             -- A proxy repeats a save if the backend ends before it has answered.
             OR counter = $3 AND saved_by = $4
               AND whole_record(record, recent) || $2::jsonb = whole_record(record, recent))
         RETURNING state, pg_column_size(record) AS written`,
        [id, toJsonb(values), ...others],
      )
      .catch(refuseTooLarge);
    // The record may also be merged, deleted or lost with its database. In all these cases the game has to start again.
    return saved ?? refuse(codes.UPDATE_COUNTER_CONFLICT_ERROR_CODE);
  }

  async bind(signIn: SignIn, id: string, { type, userId }: Account): Promise<void> {
    await this.database.transaction(async (queries) => {
      await this.checkOwner(signIn, id, queries);
      const bound = await queries.query<{ player: string }>(
        'SELECT player FROM accounts WHERE type = $1 AND user_id = $2',
        [type, userId],
      );
      if (bound.some(({ player }) => player === id)) refuse(codes.USER_ALREADY_BINDED_ERROR_CODE, OK);
      if (bound.length >= MAX_RECORDS) refuse(TOO_MANY);
      await queries.query('INSERT INTO accounts VALUES ($1, $2, $3)', [type, userId, id]);
      await forgetDevices(queries, id, [...signIn.accounts, { type, userId }]);
    });
  }

  async unbind(signIn: SignIn, id: string, { type, userId }: Account): Promise<void> {
    await this.database.transaction(async (queries) => {
      await this.checkOwner(signIn, id, queries);
      const unbound = await queries.query(
        'DELETE FROM accounts WHERE type = $1 AND user_id = $2 AND player = $3 RETURNING player',
        [type, userId, id],
      );
      if (unbound.length === 0) refuse(codes.USER_NOT_BINDED_ERROR_CODE, OK);
      const left = await queries.query('SELECT FROM accounts WHERE player = $1 LIMIT 1', [id]);
      // Nobody could ever reach the record again.
      if (left.length === 0) refuse(codes.USER_VALIDATE_ERROR_CODE);
      // Other games that signed in with this account have seen the record, but may no longer save it. This
      // game may, if nobody else has saved since it saw the record.
      await queries.query(
        `UPDATE stored_players
         SET state = state + 1, saved_by = CASE WHEN saved_by = $2 OR state = $3 THEN $2 ELSE '' END
         WHERE id = $1`,
        [id, signIn.id, signIn.known[id] ?? null],
      );
    });
  }

  /**
   * Moves accounts, payments and messages from the accounts' other records to the main one. Another person's
   * record only loses these accounts, so that a family that shares a device keeps both games. Merged records
   * are only marked: purchases may still arrive for them, and `mergedIds` lists them.
   */
  async merge(signIn: SignIn, mainId: string, accounts: readonly Account[]): Promise<Player> {
    await this.checkCount(accounts);
    return this.database.transaction(async (queries) => {
      await this.checkOwner(signIn, mainId, queries);
      const found = (await findIds(queries, accounts)).filter((id) => id !== mainId);
      const strangers = await findStrangers(queries, mainId, found, accounts);
      const others = found.filter((id) => !strangers.includes(id));
      const mainAndOthers = [mainId, others];
      await queries.query(
        `WITH moved AS (
           DELETE FROM accounts WHERE player = ANY($2)
             OR player = ANY($3) AND (type, user_id) IN (SELECT * FROM unnest($4::text[], $5::text[]))
           RETURNING type, user_id)
         INSERT INTO accounts SELECT DISTINCT type, user_id, $1 FROM moved ON CONFLICT DO NOTHING`,
        [...mainAndOthers, strangers, ...typesAndIds(accounts)],
      );
      await forgetDevices(queries, mainId, accounts);
      await queries.query('UPDATE payments SET player = $1 WHERE player = ANY($2)', mainAndOthers);
      await queries.query('UPDATE messages SET player = $1 WHERE player = ANY($2)', mainAndOthers);
      await queries.query(
        'UPDATE stored_players SET merged_into = $1 WHERE id = ANY($2) OR merged_into = ANY($2)',
        mainAndOthers,
      );
      return findPlayer(queries, mainId);
    });
  }

  /** The table's foreign key also deletes the records that were merged into this one. */
  async delete(id: string): Promise<void> {
    // Tried again if another device merges or binds the record at this moment.
    await this.database.transaction(({ query }) => query('DELETE FROM players WHERE id = $1', [id]));
  }

  /** Refuses too many records before a transaction looks into them or moves their accounts: others wait for its end. */
  private async checkCount(accounts: readonly Account[]): Promise<void> {
    if (new Set(await findIds(this.database, accounts)).size > MAX_LOADED) refuse(TOO_MANY);
  }

  /** Ids come from paths and bodies, so the player's accounts have to prove that the record is his. */
  async checkOwner({ accounts }: SignIn, id: string, queries: Queries = this.database): Promise<void> {
    checkId(id);
    const own = await findIds(queries, accounts);
    if (!own.includes(id)) refuse(codes.USER_NOT_FOUND_ERROR_CODE);
  }
}

/** What kinds of accounts lead to a record. Those that aren't signed in here are "elsewhere". */
interface Owners {
  /** Id of the record. */
  player: string;
  /** One of the accounts is personal, not a device. */
  has_person: boolean;
  /** One of the accounts is elsewhere. */
  has_elsewhere: boolean;
  /** One of the accounts is both. */
  has_person_elsewhere: boolean;
}

/**
 * Returns the records that belong to a different person than the main one: one of the two has a personal
 * account that isn't signed in here. But a record is always merged if it has no personal account, or if all
 * of its accounts are signed in here.
 */
async function findStrangers(
  queries: Queries,
  mainId: string,
  others: readonly string[],
  accounts: readonly Account[],
): Promise<string[]> {
  const owners = await queries.query<Owners>(
    `SELECT player, bool_or(is_person) AS has_person, bool_or(is_elsewhere) AS has_elsewhere,
       bool_or(is_person AND is_elsewhere) AS has_person_elsewhere
     FROM (
       SELECT player, type <> ALL($2) AS is_person,
         (type, user_id) NOT IN (SELECT * FROM unnest($3::text[], $4::text[])) AS is_elsewhere
       FROM accounts WHERE player = ANY($1)) AS owners
     GROUP BY player`,
    [[mainId, ...others], DEVICE_TYPES, ...typesAndIds(accounts)],
  );
  const isMainElsewhere = owners.some((one) => one.player === mainId && one.has_person_elsewhere);
  return owners
    .filter(({ player }) => player !== mainId)
    .filter(
      ({ has_person, has_elsewhere, has_person_elsewhere }) =>
        has_person_elsewhere || (isMainElsewhere && has_person && has_elsewhere),
    )
    .map(({ player }) => player);
}

/**
 * Deletes accounts above the limit: devices first, and none that is signed in now. On a forgotten device that
 * is still in use, the player finds his game by his personal account.
 */
async function forgetDevices(queries: Queries, id: string, present: readonly Account[]): Promise<void> {
  await queries.query(
    // `ctid` is a row's place in the table. By name, the server may compare each of thousands with all others.
    `DELETE FROM accounts WHERE ctid = ANY(ARRAY(
       SELECT ctid FROM accounts WHERE player = $1
       ORDER BY (type, user_id) IN (SELECT * FROM unnest($2::text[], $3::text[])) DESC, type = ANY($4)
       OFFSET ${MAX_ACCOUNTS}))`,
    [id, ...typesAndIds(present), DEVICE_TYPES],
  );
}

/** A record can grow too large even if each save is small. */
function refuseTooLarge(error: { code?: unknown }): never {
  if (error.code === CHECK_VIOLATION) refuse(codes.INVALID_REQUEST_USER_DATA_ERROR_CODE, TOO_LARGE);
  throw error;
}

function checkId(id: string): void {
  if (!/^[0-9a-f]{24}$/.test(id)) refuse(codes.INVALID_USER_ID_ERROR_CODE);
}

// Puts each record together in one step, as a large one takes many milliseconds.
const SELECT_PLAYERS = `
  SELECT id, state, whole_record(record, recent || jsonb_build_object(
    '_id', id,
    -- A game that has never saved here leaves out its counter of 0. Phones that compare it need the number.
    '_updateCount', counter,
    'mergedIds', ARRAY(SELECT id FROM stored_players AS merged WHERE merged.merged_into = stored_players.id),
    'createdAtServer', floor(extract(epoch FROM created_at) * 1000)))::text AS record
  FROM stored_players`;

async function findPlayer(queries: Queries, id: string): Promise<Player> {
  const [player] = await queries.query<Player>(`${SELECT_PLAYERS} WHERE id = $1`, [id]);
  return player!;
}

/** Returns an id once for each account that leads to it. */
async function findIds(queries: Queries, accounts: readonly Account[]): Promise<string[]> {
  const found = await queries.query<{ player: string }>(PLAYERS_OF_ACCOUNTS, typesAndIds(accounts));
  return found.map(({ player }) => player);
}

const typesAndIds = (accounts: readonly Account[]): [types: string[], ids: string[]] => [
  accounts.map(({ type }) => type),
  accounts.map(({ userId }) => userId),
];

const gameValues = (data: Json): Json =>
  Object.fromEntries(GAME_KEYS.filter((key) => Object.hasOwn(data, key)).map((key) => [key, data[key]]));

/** The game leaves out a counter of 0. */
const countOf = ({ _updateCount: count = 0 }: Json): number => count as number;
