import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { inTime } from '@quorvane/hostlink';
import pg from 'pg';
import { BuiltInDatabase } from './BuiltInDatabase';
import { Places } from './Places';

export interface Queries {
  query<Row>(text: string, values?: readonly unknown[]): Promise<Row[]>;
}

export interface DatabaseOptions {
  /** Address of a PostgreSQL server. Without one the database runs in this process. */
  url?: string;
  /** Where the built-in database keeps its data. */
  folder: string;
  /** Milliseconds without an answer after which a server counts as gone. */
  patience?: number;
}

/** A connection that several statements use at once. */
interface Shared {
  client: Promise<pg.PoolClient>;
  users: number;
}

const CHANGES = fileURLToPath(new URL('./schema', import.meta.url));
/** Skips other files: macOS leaves some in a folder that somebody has opened. */
const CHANGE = /^\d.*\.sql$/;
const TRIES = 10;
/** Serialization failure, deadlock. */
const INTERRUPTED = ['40001', '40P01'];
/** Somebody else has held a lock for too long. */
const IN_USE = '55P03';
/** Limit for one process that uses a server. */
const TRANSACTIONS_AT_ONCE = 4;
/** A transaction sees the data as it is once the lock has been granted. */
const BEGIN = 'BEGIN ISOLATION LEVEL SERIALIZABLE; LOCK TABLE turns IN';
const BESIDE_OTHERS = `${BEGIN} ROW SHARE MODE`;
/** For a retry after an interruption: the transactions of all processes wait until it is done. */
const ALONE = `${BEGIN} EXCLUSIVE MODE`;
const PATIENCE = 10_000;
const HOUR = 60 * 60 * 1000;
/** Milliseconds. Large tables take their time. */
const LONGEST_CHANGE = HOUR;

/** PostgreSQL, on a server or built in, with the current schema. */
export class Database implements Queries {
  private readonly pool: pg.Pool;
  private readonly isBuiltIn: boolean;
  private readonly patience: number;
  /** Transactions wait here, so that they don't take the connections that others need. */
  private readonly places: Places;
  private readonly names = new Map<string, string>();
  private shared: Shared | null = null;
  private opening: Promise<void> | null = null;
  private cleaning?: NodeJS.Timeout;
  private readonly closing = new AbortController();

  constructor({ url, folder, patience = PATIENCE }: DatabaseOptions) {
    this.isBuiltIn = !url;
    this.places = new Places(url ? TRANSACTIONS_AT_ONCE : 1);
    this.patience = url ? patience : Number.POSITIVE_INFINITY;
    const stream = () => new BuiltInDatabase(folder);
    const builtIn = { stream, user: 'postgres', max: 1, idleTimeoutMillis: 0, pipeline: true };
    const server = {
      connectionString: url,
      connectionTimeoutMillis: patience,
      query_timeout: patience,
      // When a machine fails during a transaction, the server ends it before the others time out.
      idle_in_transaction_session_timeout: patience / 2,
    };
    this.pool = new pg.Pool(url ? server : builtIn);
    // Only reported, as the next statement opens a new connection.
    const report = (error: Error) =>
      console.error('Backend: lost the connection to the database:', error.message);
    this.pool.on('error', report);
    this.pool.on('connect', (client) => client.on('error', () => {}));
  }

  /** Happens by itself with the first query, and again with the next one after a failure. */
  open(): Promise<void> {
    this.opening ??= this.prepare().catch((error: unknown) => {
      this.opening = null;
      throw error;
    });
    return this.opening;
  }

  async query<Row>(text: string, values?: readonly unknown[]): Promise<Row[]> {
    await this.ready();
    const run = (queries: Queries) => queries.query<Row>(text, values);
    return this.isBuiltIn ? this.together(run) : this.alone(run);
  }

  /** Does all of the work or nothing, isolated from other transactions. `work` may run more than once. */
  async transaction<T>(work: (queries: Queries) => Promise<T>): Promise<T> {
    await this.ready();
    const start = performance.now();
    return this.places.inTurn(async () => {
      // Behind a silent server, each transaction would wait until all before it have timed out.
      if (performance.now() - start > this.patience) throw new Error('Timed out waiting for the database');
      // Later queries wait for the transaction instead of sharing the present connection.
      this.shared = null;
      for (let tries = 1; ; tries++) {
        try {
          return await this.alone((queries) =>
            inTransaction(queries, tries === 1 ? BESIDE_OTHERS : ALONE, work),
          );
        } catch (error) {
          // A concurrent save interrupts the transaction, which is then tried again.
          if (tries === TRIES || !INTERRUPTED.includes(codeOf(error))) throw error;
        }
      }
    });
  }

  async close(): Promise<void> {
    clearInterval(this.cleaning);
    this.closing.abort();
    await this.opening?.catch(() => {});
    await this.pool.end();
  }

  /** A schema change may take an hour. Queries fail in time instead of waiting for it. */
  private ready(): Promise<void> {
    return this.isBuiltIn ? this.open() : inTime(this.open(), this.patience / 1000, 'the database');
  }

  private async alone<T>(work: (queries: Queries) => Promise<T>, patience?: number): Promise<T> {
    const client = await this.pool.connect();
    try {
      return await work(this.queriesOf(client, patience));
    } finally {
      client.release();
    }
  }

  /** Lets several queries share the built-in database's only connection without waiting for each other. */
  private async together<T>(work: (queries: Queries) => Promise<T>): Promise<T> {
    this.shared ??= { client: this.pool.connect(), users: 0 };
    const mine = this.shared;
    mine.users++;
    try {
      return await work(this.queriesOf(await mine.client));
    } finally {
      mine.users--;
      if (mine.users === 0) {
        if (this.shared === mine) this.shared = null;
        mine.client.then(
          (client) => client.release(),
          () => {},
        );
      }
    }
  }

  private queriesOf(client: pg.PoolClient, patience?: number): Queries {
    return {
      query: async <Row>(text: string, values?: readonly unknown[]) => {
        // A named statement is planned once per connection.
        const named = values && { name: this.nameOf(text), values: [...values] };
        const statement = { text, ...named, query_timeout: patience };
        try {
          return (await client.query(statement)).rows as Row[];
        } catch (error) {
          // Without an answer the outcome is unknown, and the connection can't be used for anything else.
          if (!this.isBuiltIn && !(error instanceof pg.DatabaseError)) client.end();
          throw error;
        }
      },
    };
  }

  private nameOf(text: string): string {
    const name = this.names.get(text) ?? `s${this.names.size}`;
    this.names.set(text, name);
    return name;
  }

  private async prepare(): Promise<void> {
    const isPresent = await this.alone(async (queries) => (await missingChanges(queries)).length === 0);
    if (!isPresent) await this.changeTables();
    if (!this.isBuiltIn) return;
    // A server does this by itself. Without it the built-in database would grow with each save.
    const clean = () => this.together(({ query }) => query('VACUUM'));
    await clean();
    this.cleaning = setInterval(() => clean().catch(console.error), HOUR).unref();
  }

  private changeTables(): Promise<void> {
    const { signal } = this.closing;
    return this.alone(async (queries) => {
      try {
        // Only one process at a time changes the tables, as players have to wait behind each try. It keeps
        // this lock between tries.
        while (!(await trySoon(queries, ({ query }) => query('SELECT pg_advisory_lock(1)'))))
          signal.throwIfAborted();
        while (!(await trySoon(queries, changeSchema))) {
          console.warn(
            'Backend: cannot update the tables while they are in use, perhaps by a backup; trying again',
          );
          await pause(this.patience, undefined, { signal });
        }
      } finally {
        await queries.query('SELECT pg_advisory_unlock_all()').catch(() => {});
      }
    }, LONGEST_CHANGE);
  }
}

/**
 * Returns false when another connection holds a lock that the work needs. It gives up soon, because all
 * players wait behind a change that waits for a table. The server's own cleaning gives way after a second.
 */
async function trySoon(queries: Queries, work: (queries: Queries) => Promise<unknown>): Promise<boolean> {
  try {
    await inTransaction(queries, "BEGIN; SET LOCAL lock_timeout = '2s'", work);
    return true;
  } catch (error) {
    if ([IN_USE, ...INTERRUPTED].includes(codeOf(error))) return false;
    throw error;
  }
}

async function changeSchema(queries: Queries): Promise<void> {
  await queries.query('CREATE TABLE IF NOT EXISTS schema_changes (name text PRIMARY KEY)');
  for (const name of await missingChanges(queries)) {
    await queries.query(readFileSync(join(CHANGES, name), 'utf8'));
    await queries.query('INSERT INTO schema_changes VALUES ($1)', [name]);
  }
}

async function missingChanges({ query }: Queries): Promise<string[]> {
  const [table] = await query<{ name: string | null }>("SELECT to_regclass('schema_changes') AS name");
  const done = table?.name ? await query<{ name: string }>('SELECT name FROM schema_changes') : [];
  const all = readdirSync(CHANGES).filter((name) => CHANGE.test(name));
  return all.sort().filter((name) => !done.some((one) => one.name === name));
}

const codeOf = (error: unknown): string => (error as pg.DatabaseError).code ?? '';

async function inTransaction<T>(
  queries: Queries,
  beginning: string,
  work: (queries: Queries) => Promise<T>,
): Promise<T> {
  try {
    await queries.query(beginning);
    const result = await work(queries);
    await queries.query('COMMIT');
    return result;
  } catch (error) {
    // When the connection is gone, there is nothing to roll back.
    await queries.query('ROLLBACK').catch(() => {});
    throw error;
  }
}
