import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { withTimeout } from '@quorvane/hostlink';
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
  timeout?: number;
}

/** A connection that several statements use at once. */
interface Shared {
  client: Promise<pg.PoolClient>;
  users: number;
}

const MIGRATIONS_FOLDER = fileURLToPath(new URL('./schema', import.meta.url));
/** Skips other files: macOS leaves some in a folder that somebody has opened. */
const MIGRATION_FILE = /^\d.*\.sql$/;
const MAX_TRIES = 10;
/** Serialization failure, deadlock. */
const INTERRUPTED = ['40001', '40P01'];
/** Another connection has held a lock for too long. */
const LOCK_NOT_AVAILABLE = '55P03';
/** The server only reads, perhaps as another one has taken over. The second code refuses whole transactions. */
const READ_ONLY = ['25006', '0A000'];
/** How many transactions one process may run on a server at the same time. */
const MAX_TRANSACTIONS = 4;
/** `turns` is an empty table that serves as a lock. Transactions see the data as it is once they hold it. */
const BEGIN = 'BEGIN ISOLATION LEVEL SERIALIZABLE; LOCK TABLE turns IN';
const BEGIN_SHARED = `${BEGIN} ROW SHARE MODE`;
/** For a retry after an interruption: the transactions of all processes wait until it is done. */
const BEGIN_EXCLUSIVE = `${BEGIN} EXCLUSIVE MODE`;
/** A schema change may take as long as it needs, once it has its locks. */
const BEGIN_CHANGE = "BEGIN; SET LOCAL lock_timeout = '2s'; SET LOCAL statement_timeout = 0";
/** A backup brings the name along, but its table gets another number. */
const FIND_NAME = `SELECT 'database_name'::regclass::oid || '-' || name AS name FROM database_name`;
const TIMEOUT = 10_000;
const HOUR = 60 * 60 * 1000;
/** Milliseconds. Large tables take their time. */
const MIGRATION_TIMEOUT = HOUR;

/** PostgreSQL, on a server or built in, with the current schema. */
export class Database implements Queries {
  /** Differs for each database, also for one with the same players, loaded from a backup. Empty until it is open. */
  name = '';
  private readonly pool: pg.Pool;
  private readonly isBuiltIn: boolean;
  private readonly timeout: number;
  /** Transactions wait here, so that they don't take the connections that single queries need. */
  private readonly places: Places;
  /** Names of prepared statements, by their text. */
  private readonly names = new Map<string, string>();
  private shared: Shared | null = null;
  private opening: Promise<void> | null = null;
  private cleaning?: NodeJS.Timeout;
  private readonly closing = new AbortController();

  constructor({ url, folder, timeout = TIMEOUT }: DatabaseOptions) {
    this.isBuiltIn = !url;
    this.places = new Places(url ? MAX_TRANSACTIONS : 1);
    this.timeout = url ? timeout : Number.POSITIVE_INFINITY;
    const stream = () => new BuiltInDatabase(folder);
    // The connection is never closed for being idle, as the database would stop with it.
    const builtIn = { stream, user: 'postgres', ssl: false, max: 1, idleTimeoutMillis: 0, pipeline: true };
    const server = {
      connectionString: url,
      connectionTimeoutMillis: timeout,
      query_timeout: timeout,
      // The server wouldn't notice that nobody waits any more. One locked row could take all of its connections.
      statement_timeout: timeout,
      // Ends first, as only this error says that somebody holds a lock.
      lock_timeout: 0.8 * timeout,
      // When a machine fails during a transaction, the server ends it before the others time out.
      idle_in_transaction_session_timeout: timeout / 2,
    };
    this.pool = new pg.Pool(url ? server : builtIn);
    // Only reported, as the next statement opens a new connection.
    const report = (error: Error) =>
      console.error('Backend: lost the connection to the database:', error.message);
    this.pool.on('error', report);
    // Without a listener, an error of a connection in use would end the process. Its statement fails anyway.
    this.pool.on('connect', (client) => client.on('error', () => {}));
  }

  /** Every query calls this first. After a failure, the next call tries again. */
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
      // If the server is silent, all transactions in the queue would otherwise time out one after another.
      if (performance.now() - start > this.timeout) throw new Error('Timed out waiting for the database');
      // Later queries wait for the transaction. If they went on sharing the connection, it might never begin.
      this.shared = null;
      for (let tries = 1; ; tries++) {
        try {
          return await this.alone((queries) =>
            inTransaction(queries, tries === 1 ? BEGIN_SHARED : BEGIN_EXCLUSIVE, work),
          );
        } catch (error) {
          // A concurrent change interrupts the transaction, which is then tried again.
          if (tries === MAX_TRIES || !INTERRUPTED.includes(codeOf(error))) throw error;
        }
      }
    });
  }

  async close(): Promise<void> {
    clearInterval(this.cleaning);
    this.closing.abort();
    await this.opening?.catch(() => {});
    const isIdle = this.isBuiltIn && this.pool.idleCount > 0;
    const closed = new Promise((resolve) => this.pool.once('remove', resolve));
    await this.pool.end();
    // The pool doesn't wait for idle connections, but the built-in database still writes files.
    if (isIdle) await closed;
  }

  /** A schema change may take an hour. Queries time out instead of waiting for it. */
  private ready(): Promise<void> {
    return this.isBuiltIn ? this.open() : withTimeout(this.open(), this.timeout / 1000, 'the database');
  }

  private async alone<T>(work: (queries: Queries) => Promise<T>, timeout?: number): Promise<T> {
    const client = await this.pool.connect();
    try {
      return await work(this.queriesOf(client, timeout));
    } finally {
      client.release();
    }
  }

  /** Lets several queries share the built-in database's only connection without waiting for each other. */
  private async together<T>(work: (queries: Queries) => Promise<T>): Promise<T> {
    this.shared ??= { client: this.pool.connect(), users: 0 };
    const connection = this.shared;
    connection.users++;
    try {
      return await work(this.queriesOf(await connection.client));
    } finally {
      connection.users--;
      if (connection.users === 0) {
        if (this.shared === connection) this.shared = null;
        connection.client.then(
          (client) => client.release(),
          () => {},
        );
      }
    }
  }

  private queriesOf(client: pg.PoolClient, timeout?: number): Queries {
    return {
      query: async <Row>(text: string, values?: readonly unknown[]) => {
        // A named statement is planned once per connection.
        const named = values && { name: this.nameOf(text), values: [...values] };
        const statement = { text, ...named, query_timeout: timeout };
        try {
          return (await client.query(statement)).rows as Row[];
        } catch (error) {
          // Without an answer the outcome is unknown, and the connection can't be used for anything else. If the server
          // only reads, a new connection may reach one that writes.
          const isUsable = error instanceof pg.DatabaseError && !READ_ONLY.includes(codeOf(error));
          if (!this.isBuiltIn && !isUsable) client.end();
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
    const isCurrent = await this.alone(
      async (queries) => (await findPendingMigrations(queries)).length === 0,
    );
    if (!isCurrent) await this.migrate();
    const [{ name }] = await this.alone(({ query }) => query<{ name: string }>(FIND_NAME));
    this.name = name;
    if (!this.isBuiltIn) return;
    // A server does this by itself. Without it the built-in database and its log would grow with each save.
    const clean = () =>
      this.together(async ({ query }) => {
        await query('VACUUM');
        await query('CHECKPOINT');
      });
    await clean();
    this.cleaning = setInterval(() => clean().catch(console.error), HOUR).unref();
  }

  private migrate(): Promise<void> {
    const { signal } = this.closing;
    return this.alone(async (queries) => {
      try {
        // Each try makes players wait, so only one process at a time may try. It keeps this lock in between.
        while (!(await tryUnlessLocked(queries, ({ query }) => query('SELECT pg_advisory_lock(1)'))))
          signal.throwIfAborted();
        while (!(await tryUnlessLocked(queries, runMigrations))) {
          console.warn(
            'Backend: cannot update the tables while they are in use, perhaps by a backup; trying again',
          );
          await pause(this.timeout, undefined, { signal });
        }
      } finally {
        await queries.query('SELECT pg_advisory_unlock_all()').catch(() => {});
      }
    }, MIGRATION_TIMEOUT);
  }
}

/**
 * Returns false when another connection holds a lock that the work needs. All players wait behind a change
 * that waits for a table, so it gives up after two seconds. That is enough for the server's own cleaning,
 * which gives way after one.
 */
async function tryUnlessLocked(
  queries: Queries,
  work: (queries: Queries) => Promise<unknown>,
): Promise<boolean> {
  try {
    await inTransaction(queries, BEGIN_CHANGE, work);
    return true;
  } catch (error) {
    if ([LOCK_NOT_AVAILABLE, ...INTERRUPTED].includes(codeOf(error))) return false;
    throw error;
  }
}

async function runMigrations(queries: Queries): Promise<void> {
  await queries.query('CREATE TABLE IF NOT EXISTS schema_changes (name text PRIMARY KEY)');
  for (const name of await findPendingMigrations(queries)) {
    await queries.query(readFileSync(join(MIGRATIONS_FOLDER, name), 'utf8'));
    await queries.query('INSERT INTO schema_changes VALUES ($1)', [name]);
  }
}

async function findPendingMigrations({ query }: Queries): Promise<string[]> {
  const [table] = await query<{ name: string | null }>("SELECT to_regclass('schema_changes') AS name");
  const done = table?.name ? await query<{ name: string }>('SELECT name FROM schema_changes') : [];
  const all = readdirSync(MIGRATIONS_FOLDER).filter((name) => MIGRATION_FILE.test(name));
  return all.sort().filter((name) => !done.some((one) => one.name === name));
}

const codeOf = (error: unknown): string => (error as pg.DatabaseError).code ?? '';

async function inTransaction<T>(
  queries: Queries,
  beginStatement: string,
  work: (queries: Queries) => Promise<T>,
): Promise<T> {
  try {
    await queries.query(beginStatement);
    const result = await work(queries);
    await queries.query('COMMIT');
    return result;
  } catch (error) {
    // When the connection is gone, there is nothing to roll back.
    await queries.query('ROLLBACK').catch(() => {});
    throw error;
  }
}
