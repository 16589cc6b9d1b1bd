import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import pg from 'pg';
import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { newAccount } from './backend.fixture';
import { Database } from './Database';
import { neighbours } from './neighbours';
import { openProxy, startPostgres } from './postgres.fixture';
import { type RunningBackend, startBackend } from './startBackend';

const server = await startPostgres();
afterAll(() => server?.close());

/** Milliseconds that the backend waits for its database. */
const PATIENCE = 1000;

describe.skipIf(!server)('when the connection to the database can fall silent', () => {
  let folder: string;
  let proxy: Awaited<ReturnType<typeof openProxy>>;
  let backend: RunningBackend;
  /** Connects to the server directly, not through `proxy`. */
  let direct: pg.Client;

  beforeAll(async () => {
    folder = mkdtempSync(join(tmpdir(), 'backend-'));
    direct = new pg.Client(server!.url);
    await direct.connect();
    proxy = await openProxy(server!.url);
    const secret = 'known to nobody but this one test';
    // The backend gives its database a third of its own timeout.
    const options = { databaseUrl: proxy.url, secret, timeout: 3 * PATIENCE, log: () => {} };
    backend = await startBackend({ folder, ...options });
  });
  afterAll(async () => {
    await backend.close();
    await proxy.close();
    await direct.end();
    rmSync(folder, { recursive: true });
  });
  beforeEach(() => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
  });

  function somebody() {
    const account = newAccount();
    let token = '';
    const post = async (path: string, body: unknown) => {
      const headers = { 'content-type': 'application/json', authorization: `Bearer ${token}` };
      const url = new URL(`/api/${path}`, backend.address);
      // The game waits this long, too.
      const signal = AbortSignal.timeout(30_000);
      const reply = await fetch(url, { method: 'POST', headers, body: JSON.stringify(body), signal });
      const answer = await reply.json();
      token = answer.token ?? token;
      return { status: reply.status, payload: answer.payload };
    };
    /** Repeats a request after temporary faults, as games do. */
    const insist = async (path: string, body: unknown) => {
      for (;;) {
        const reply = await post(path, body);
        if (reply.status < 500) return reply;
      }
    };
    const game = { authData: [account], userData: { createdAt: 1 } };
    return {
      post,
      insist,
      account,
      game,
      join: async () => (await insist('v2/users/create', game)).payload._id as string,
    };
  }

  const count = async (table: string, player: string) =>
    (await direct.query(`SELECT FROM ${table} WHERE player = $1`, [player])).rowCount;

  test('all requests fail while it is silent, with few lines in the log, and succeed as soon as it works again', async () => {
    const anna = somebody();
    await anna.join();
    // On a busy machine the start may have had faults of its own.
    vi.mocked(console.error).mockClear();
    proxy.fallSilent();
    const requests = Array.from({ length: 30 }, () => anna.post('v2/users/load', [anna.account]));
    const joining = Array.from({ length: 50 }, () => somebody()).map((one) =>
      one.post('v2/users/create', one.game),
    );
    const answers = await Promise.all([...requests, ...joining]);
    expect(new Set(answers.map(({ status }) => status))).toEqual(new Set([500]));
    proxy.mend();
    expect((await anna.insist('v2/users/load', [anna.account])).payload).toHaveLength(1);
    await somebody().join();
    const faults = vi.mocked(console.error).mock.calls.map((call) => String(call.at(-1)));
    expect(new Set(faults).size).toBe(faults.length);
  });

  test('a request repeated after a lost answer does not join, pay or send twice', async () => {
    const anna = somebody();
    proxy.loseAnswerTo('COMMIT');
    expect((await anna.post('v2/users/create', anna.game)).status).toBe(500);
    const id = await anna.join();
    expect((await anna.insist('v2/users/load', [anna.account])).payload).toHaveLength(1);

    const payload = { userId: id, productId: 'hardcurrencyoffer1', transactionId: id };
    proxy.loseAnswerTo('INSERT INTO payments');
    expect((await anna.post('v1/payments/google-play/confirm', { payload })).status).toBe(500);
    expect(await count('payments', id)).toBe(1);
    expect((await anna.insist('v1/payments/google-play/confirm', { payload })).status).toBe(200);
    expect(await count('payments', id)).toBe(1);

    const letter = { payload: { type: 'sendEnergy', users: [neighbours[0]!.id] } };
    proxy.loseAnswerTo('COMMIT');
    expect((await anna.post(`v1/users/${id}/messages/send`, letter)).status).toBe(500);
    await anna.insist(`v1/users/${id}/messages/send`, letter);
    expect(await count('neighbourly', id)).toBe(1);
  });

  test('a connection to a server that only reads is given up', async () => {
    const database = new Database({ url: server!.url, folder });
    await database.query('SET default_transaction_read_only = on');
    const write = () => database.query('DELETE FROM messages');
    await expect(write()).rejects.toMatchObject({ code: '25006' });
    await write();
    await database.close();
  });

  test('a statement that waits for a lock ends on the server, too, when the backend gives up', async () => {
    const database = new Database({ url: server!.url, folder, timeout: PATIENCE });
    await database.open();
    await direct.query('BEGIN; LOCK TABLE messages');
    const fault = await database.query('DELETE FROM messages').catch(String);
    const waiting = "SELECT FROM pg_locks WHERE relation = 'messages'::regclass AND NOT granted";
    await vi.waitUntil(async () => (await direct.query(waiting)).rowCount === 0);
    await direct.query('COMMIT');
    await database.close();
    expect(fault).toContain('lock timeout');
  });

  test('a change of the schema may take longer than the timeout for queries', async () => {
    const url = new URL(server!.url);
    await direct.query('CREATE DATABASE fresh');
    url.pathname = '/fresh';
    const other = new pg.Client(url.href);
    await other.connect();
    // Acts as another process that is changing the schema.
    await other.query('SELECT pg_advisory_lock(1)');
    const database = new Database({ url: url.href, folder, timeout: 2 * PATIENCE });
    const opening = database.open();
    const waiting = "SELECT FROM pg_locks WHERE locktype = 'advisory' AND NOT granted";
    await vi.waitUntil(async () => (await other.query(waiting)).rowCount);
    await pause(2.5 * PATIENCE);
    await other.end();
    await opening;
    expect(await database.query('SELECT FROM players')).toEqual([]);
    await database.close();
  });
});
