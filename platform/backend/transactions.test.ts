import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { MESSAGES } from '#scripts/configs/constants/MessageConstants';
import { newAccount } from './backend.fixture';
import { Database } from './Database';
import { Friends } from './Friends';
import { neighbours } from './neighbours';
import { Payments } from './Payments';
import { Players } from './Players';
import { startPostgres } from './postgres.fixture';
import { newSignIn } from './SignIns';

const server = await startPostgres();
afterAll(() => server?.close());

const ROUNDS = 10;
const AT_ONCE = 6;
const { UPDATE_COUNTER_CONFLICT_ERROR_CODE, USER_ALREADY_BINDED_ERROR_CODE } = BackendErrorCodes;

/** Milliseconds. No machine is that slow. */
const PATIENCE = 60_000;

const times = <T>(count: number, make: (index: number) => T): T[] =>
  Array.from({ length: count }, (_, index) => make(index));

describe.each([
  { name: 'built-in', processes: 1, url: undefined },
  ...(server ? [{ name: 'PostgreSQL', processes: 3, url: server.url }] : []),
])('on the $name database', ({ processes, url }) => {
  let folder: string;
  /** One for each process. */
  let databases: Database[];
  beforeAll(() => {
    folder = mkdtempSync(join(tmpdir(), 'backend-'));
    databases = times(processes, () => new Database({ url, folder, timeout: PATIENCE }));
  });
  afterAll(async () => {
    await Promise.all(databases.map((database) => database.close()));
    rmSync(folder, { recursive: true });
  });

  const players = (index: number) => new Players(databases[index % processes]!);
  const friends = (index: number) => new Friends(databases[index % processes]!);

  function somebody() {
    const accounts = [newAccount()];
    const signIn = { ...newSignIn(), accounts };
    const create = (index: number) => players(index).create(signIn, accounts, { createdAt: 5 });
    return { accounts, signIn, create };
  }

  const refusalsOf = async (all: Promise<unknown>[]) =>
    (await Promise.allSettled(all)).flatMap((one) => (one.status === 'rejected' ? [one.reason.code] : []));

  test('a request sent several times at once is carried out once', async () => {
    const play = async () => {
      const { accounts, signIn, create } = somebody();
      const games = await Promise.all(times(AT_ONCE, create));
      const { id } = games[0]!;
      expect(new Set(games.map((game) => game.id)).size).toBe(1);
      expect(await players(0).load(accounts)).toHaveLength(1);

      const google = newAccount('google');
      const binding = times(AT_ONCE, (index) => players(index).bind(signIn, id, google));
      expect(await refusalsOf(binding)).toEqual(times(AT_ONCE - 1, () => USER_ALREADY_BINDED_ERROR_CODE));

      // A player may send five a day, and only one to each neighbour. Other messages are refused with code 0.
      const send = (index: number) =>
        friends(index).send(id, MESSAGES.SEND_ENERGY, [neighbours[index % 8]!.id]);
      expect(await refusalsOf(times(16, send))).toEqual(times(11, () => 0));

      // The last account stays, as nobody could reach the record without it.
      const both = { ...signIn, accounts: [...accounts, google] };
      const unbinding = both.accounts.map((account, index) => players(index).unbind(both, id, account));
      expect(await refusalsOf(unbinding)).toHaveLength(1);
    };
    await Promise.all(times(ROUNDS, play));
  });

  test('a stranger who has played with the player’s account can’t save any more once it is unbound', async () => {
    const { accounts, signIn, create } = somebody();
    const { id } = await create(0);
    const google = newAccount('google');
    await players(0).bind(signIn, id, google);
    const [{ state }] = await players(0).load([google]);
    const stranger = { ...newSignIn(), accounts: [google], known: { [id]: state } };
    const save = (count: number) => players(0).save(stranger, id, { _updateCount: count });
    await save(1);
    await players(0).unbind({ ...signIn, accounts: [...accounts, google] }, id, google);
    expect(await refusalsOf([save(2)])).toEqual([UPDATE_COUNTER_CONFLICT_ERROR_CODE]);
  });

  test('a purchase that is confirmed while another device merges the records belongs to the player', async () => {
    const devices = times(3, somebody);
    const [first, second, third] = (await Promise.all(devices.map(({ create }) => create(0)))).map(
      ({ id }) => id,
    );
    const stranger = await somebody().create(0);
    const accounts = devices.flatMap((device) => device.accounts);
    const merge = (id: string) => players(0).merge({ ...newSignIn(), accounts }, id, accounts);
    const confirm = async (userId: string) => {
      // Always the same purchase. Its id can be anything that no other test uses.
      const purchase = { userId, productId: 'hardcurrencyoffer1', transactionId: first! };
      return (await new Payments(databases[0]!).confirm('google-play', purchase)).userId;
    };
    await players(0).merge({ ...newSignIn(), accounts }, second!, accounts.slice(0, 2));
    // As if the owner had been checked before the merge, when this was still his record.
    await confirm(first!);
    expect(await confirm(second!)).toBe(second);
    await merge(third!);
    expect(await confirm(third!)).toBe(third);
    await expect(confirm(stranger.id)).rejects.toThrow('another purchase');
  });

  test('a purchase that was confirmed for a deleted game belongs to the next one', async () => {
    const player = somebody();
    const stranger = await somebody().create(0);
    const { id: deleted } = await player.create(0);
    const confirm = async (userId: string) => {
      const purchase = { userId, productId: 'hardcurrencyoffer1', transactionId: deleted };
      return (await new Payments(databases[0]!).confirm('google-play', purchase)).userId;
    };
    await confirm(deleted);
    await players(0).delete(deleted);
    const { id: next } = await player.create(0);
    expect(await confirm(next)).toBe(next);
    await expect(confirm(stranger.id)).rejects.toThrow('another purchase');
  });

  test.runIf(url)(
    'transactions wait for another one only when that is repeated after a conflict',
    async () => {
      const order: string[] = [];
      let tries = 0;
      let late: Promise<unknown> = Promise.resolve();
      await databases[0]!.transaction(async ({ query }) => {
        // Reads what the other transaction is about to change.
        await query('SELECT FROM accounts');
        if (++tries === 1) {
          await somebody().create(1);
          // If this transaction had kept the other one waiting, it would have lost its connection by now.
          await query('SELECT FROM players');
          throw Object.assign(new Error('A save has come between'), { code: '40001' });
        }
        late = somebody()
          .create(1)
          .then(() => order.push('the other one'));
        const waiting = "SELECT FROM pg_locks WHERE relation = 'turns'::regclass AND NOT granted";
        await vi.waitUntil(async () => (await query(waiting)).length > 0);
        order.push('the interrupted one');
      });
      await late;
      expect([tries, order]).toEqual([2, ['the interrupted one', 'the other one']]);
    },
  );
});
