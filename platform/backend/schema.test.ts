import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import pg from 'pg';
import { afterAll, afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { MESSAGES } from '#scripts/configs/constants/MessageConstants';
import { newAccount, spawnBackend } from './backend.fixture';
import { Championship } from './Championship';
import { Database } from './Database';
import { Friends } from './Friends';
import { neighbours } from './neighbours';
import { Payments } from './Payments';
import { Players } from './Players';
import { startPostgres } from './postgres.fixture';
import { newSignIn } from './SignIns';
import { Support } from './Support';

const server = await startPostgres();
afterAll(() => server?.close());

/** Milliseconds that the new version waits for the database before a query fails. */
const PATIENCE = 5000;
/** Milliseconds. No test takes that long. */
const FOR_EVER = 24 * 60 * 60 * 1000;

describe.skipIf(!server)('a new version changes the tables while an older one is played', () => {
  let folder: string;
  let url: string;
  let older: Database;
  /** Connection of the server's administrator. */
  let owner: pg.Client;
  let databases = 0;

  beforeEach(async () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    folder = mkdtempSync(join(tmpdir(), 'backend-'));
    const first = new pg.Client(server!.url);
    await first.connect();
    const name = `game${databases++}`;
    await first.query(`CREATE DATABASE ${name}`);
    await first.end();
    url = Object.assign(new URL(server!.url), { pathname: `/${name}` }).href;
    older = new Database({ url, folder });
    await older.open();
    owner = new pg.Client(url);
    await owner.connect();
  });
  afterEach(async () => {
    await owner.end();
    await older.close();
    rmSync(folder, { recursive: true });
    vi.restoreAllMocks();
  });

  /** Creates somebody who plays on the older version. */
  async function newPlayer() {
    const account = newAccount();
    const players = new Players(older);
    const signIn = { ...newSignIn(), accounts: [account] };
    const { id } = await players.create(signIn, [account], { createdAt: 1 });
    const entrant = { id, userId: `google-play:${id}` };
    const championship = new Championship(older);
    const friends = new Friends(older);
    let saves = 0;
    const save = async () => {
      await players.save(signIn, id, { _updateCount: ++saves });
      return JSON.parse((await players.load([account]))[0]!.record)._updateCount;
    };
    const playAll = async () => {
      await save();
      await championship.sync(entrant, 'Anna');
      await championship.update(entrant, { score: 5, name: 'Anna' });
      await championship.getParticipants(entrant);
      await friends.send(id, MESSAGES.SEND_ENERGY, [neighbours[saves]!.id]);
      await friends.getMessages(id);
      await new Support(older).getMessages(id);
      const purchase = { userId: id, productId: 'hardcurrencyoffer1', transactionId: `${id} ${saves}` };
      await new Payments(older).confirm('google-play', purchase);
      await players.bind(signIn, id, newAccount('google'));
      await players.merge(signIn, id, [account]);
    };
    return { save, playAll };
  }

  /** Lets the next version that starts repeat a schema change, and begins a backup. */
  async function backUp() {
    await owner.query("DELETE FROM schema_changes WHERE name = '008-sorting.sql'");
    await owner.query('BEGIN; LOCK TABLE accounts IN ACCESS SHARE MODE');
  }

  test('the new version waits for the end of a backup, and players can save meanwhile', async () => {
    const { save } = await newPlayer();
    await backUp();
    const newer = new Database({ url, folder, timeout: PATIENCE });
    const opening = newer.open();
    const waiting = "SELECT FROM pg_locks WHERE relation = 'accounts'::regclass AND NOT granted";
    await vi.waitUntil(async () => (await owner.query(waiting)).rowCount);
    expect(await save()).toBe(1);
    await expect(newer.query('SELECT FROM players')).rejects.toThrow('Timed out');
    await owner.query('COMMIT');
    await opening;
    expect(await newer.query("SELECT FROM schema_changes WHERE name = '008-sorting.sql'")).toHaveLength(1);
    await newer.close();
  });

  test('of several processes only one waits for the tables, and all can be closed meanwhile', async () => {
    await backUp();
    const start = () => new Database({ url, folder, timeout: FOR_EVER });
    const [first, second] = [start(), start()];
    const asked = first.query('SELECT FROM players');
    await vi.waitUntil(() => vi.mocked(console.warn).mock.calls.length === 1);
    const opening = second.open();
    const waiting = "SELECT FROM pg_locks WHERE locktype = 'advisory' AND NOT granted";
    await vi.waitUntil(async () => (await owner.query(waiting)).rowCount);
    await Promise.all([
      first.close(),
      second.close(),
      expect(asked).rejects.toThrow(),
      expect(opening).rejects.toThrow(),
    ]);
  });

  test.each([
    ['read only', 'GRANT SELECT ON stored_players TO "read only"', ['id', 'record']],
    ['without games', 'GRANT SELECT (id) ON stored_players TO "without games"', ['id']],
    [
      'some rows',
      'GRANT SELECT ON stored_players TO "some rows"; ALTER TABLE stored_players ENABLE ROW LEVEL SECURITY',
      [],
    ],
    // Not even the owner is in the table's list then.
    ['nobody', 'REVOKE ALL ON stored_players FROM postgres', []],
  ])('after the update, "%s" may read these columns of all players', async (role, permit, columns) => {
    await owner.query(`CREATE ROLE "${role}"; ${permit};
      DELETE FROM schema_changes WHERE name = '011-permissions.sql'`);
    const newer = new Database({ url, folder });
    await newer.open();
    await newer.close();
    const { rows } = await owner.query(
      `SELECT name FROM unnest(ARRAY['id', 'record']) AS name WHERE has_column_privilege($1, 'players', name, 'SELECT')`,
      [role],
    );
    expect(rows.map(({ name }) => name)).toEqual(columns);
  });

  test('new columns do not disturb the older version', async () => {
    const { playAll } = await newPlayer();
    await playAll();
    const { rows } = await owner.query("SELECT tablename FROM pg_tables WHERE schemaname = 'public'");
    for (const { tablename } of rows) await owner.query(`ALTER TABLE ${tablename} ADD COLUMN added integer`);
    await playAll();
  });
});

test.skipIf(!server)('a backend whose database user may not create tables reports it and ends', async () => {
  const url = new URL(server!.url);
  const asOwner = async (statement: string) => {
    const owner = new pg.Client(url.href);
    await owner.connect();
    await owner.query(statement);
    await owner.end();
  };
  await asOwner('CREATE ROLE guest LOGIN');
  await asOwner('CREATE DATABASE foreign_one');
  url.pathname = '/foreign_one';
  // Newer servers do this by default.
  await asOwner('REVOKE CREATE ON SCHEMA public FROM PUBLIC');
  url.username = 'guest';
  const backend = spawnBackend(url.href, 'pipe');
  const [said, [code]] = await Promise.all([text(backend.stderr!), once(backend, 'exit')]);
  expect(said).toContain('CREATE DATABASE … OWNER');
  expect(code).toBe(1);
});
