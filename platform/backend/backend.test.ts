import { Inject } from '@quorvane/corebits';
import { afterAll, afterEach, beforeAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import type { Authorization } from '#scripts/auth-service/Authorization';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { BackendRequester } from '#scripts/backend/BackendRequester';
import { playersUrl } from '#scripts/backend/playersUrl';
import { playerToken } from '#scripts/backend/playerToken';
import { requester } from '#scripts/backend/requester';
import { config } from '#scripts/configs/config';
import { UserBackendStorage } from '#scripts/user/UserBackendStorage';
import { UserData } from '#scripts/user/UserData';
import { aged, newAccount, type TestBackend, testBackend } from './backend.fixture';

const {
  UNKNOWN_ERROR_CODE: UNKNOWN,
  UPDATE_COUNTER_CONFLICT_ERROR_CODE: CONFLICT,
  USER_ALREADY_BINDED_ERROR_CODE: ALREADY_BOUND,
  USER_NOT_BINDED_ERROR_CODE: NOT_BOUND,
  USER_NOT_FOUND_ERROR_CODE: NO_ACCESS,
  USER_AUTH_NOT_FOUND_ERROR_CODE: NO_ACCOUNT,
  INVALID_USER_ID_ERROR_CODE: INVALID_ID,
  INVALID_REQUEST_USER_DATA_ERROR_CODE: INVALID_DATA,
  INVALID_USER_AUTH_TYPE_ERROR_CODE: INVALID_ACCOUNT,
} = BackendErrorCodes;

let backend: TestBackend;
let [anna, ben, phone]: Authorization[] = [];

beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.close());

beforeEach(() => {
  [anna, ben, phone] = [newAccount(), newAccount(), newAccount()];
  vi.spyOn(config, 'backendUrl', 'get').mockImplementation(() => backend.url);
});
afterEach(() => {
  playerToken.forget();
  Inject.setRegistry(null);
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** Sends a request as the game does for everything but the record. */
const ask = <T>(method: string, path: string, body?: object) =>
  requester.request<T>(method, requester.makeUrl(path), body);

const client = () => new BackendRequester({ backendUrl: playersUrl(backend.url) });

/** Reaches the backend the way the game does. */
const game = () =>
  new UserBackendStorage({
    platform: 'google-play',
    backendRequester: client(),
    appAnalyticsService: { getDeviceID: () => 'phone' },
    savingDelay: 1,
  });

async function newPlayer(all: Authorization[], data: object): Promise<UserData> {
  const record = new UserData('', { auth: [], ...data });
  await game().create(all, record);
  return record;
}

const stored = async (account: Authorization) => [...(await game().load([account])).values()];

const code = (failure: number) => expect.objectContaining({ success: false, code: failure });

test('a record survives a restart of the backend, and only a newer save overwrites it', async () => {
  const record = await newPlayer([anna], { createdAt: 1, params: { level: 1 }, resources: { 1: 5 } });
  // A name with half an emoji and a zero character, which the database can't store.
  const params = { level: 2, name: 'Anna \ud83d\0' };
  const save = () => game().save([anna], new UserData(record.id, { _updateCount: 1, params }));
  await save();
  await backend.restart();
  // As a proxy does when the answer got lost with the backend.
  await save();

  expect(await stored(anna)).toMatchObject([
    { _updateCount: 1, params: { level: 2 }, resources: { 1: 5 }, createdAtServer: expect.any(Number) },
  ]);
  for (const other of [{ level: 1 }, { level: 2 }]) {
    const otherCopy = new UserData(record.id, { _updateCount: 1, params: other });
    await expect(game().save([anna], otherCopy)).rejects.toEqual(code(CONFLICT));
  }
  expect(await stored(anna)).toMatchObject([{ params: { level: 2 } }]);
});

test('a record has its save count before the first save, as phones compare theirs with it', async () => {
  await newPlayer([anna], { params: { level: 1 } });
  expect(await stored(anna)).toMatchObject([{ _updateCount: 0 }]);
});

test('creating a record again after a lost answer makes no second record', async () => {
  const first = await newPlayer([anna], { createdAt: 5, params: { level: 1 } });
  const again = await newPlayer([anna], { createdAt: 5, _updateCount: 3, params: { level: 2 } });
  expect(again.id).toBe(first.id);
  const together = [1, 2, 3].map(() => newPlayer([ben], { createdAt: 6 }));
  expect(new Set((await Promise.all(together)).map(({ id }) => id)).size).toBe(1);
  expect(await stored(anna)).toMatchObject([{ params: { level: 2 } }]);

  // Once another phone has played on with the record, the first one's copy is a game of its own.
  playerToken.forget();
  await stored(anna);
  await game().save([anna], new UserData(first.id, { _updateCount: 4, params: { level: 3 } }));
  playerToken.forget();
  await newPlayer([anna], { createdAt: 5, _updateCount: 9, params: { level: 4 } });
  expect(await stored(anna)).toMatchObject([{ params: { level: 3 } }, { params: { level: 4 } }]);
});

test('a player can’t reach another player’s record, whatever path or token he sends', async () => {
  const annas = await newPlayer([anna], { params: { level: 9 } });
  playerToken.forget();
  await newPlayer([ben], {});
  const change = { _updateCount: 50, params: {} };
  for (const [id, failure] of [
    [annas.id, CONFLICT],
    ['../users/secret', INVALID_ID],
    ['..%2f..%2fsecret', INVALID_ID],
    ['__proto__', INVALID_ID],
  ] as const) {
    await expect(game().save([ben], new UserData(id, change))).rejects.toEqual(code(failure));
  }
  await expect(game().delete(annas)).rejects.toEqual(code(NO_ACCESS));
  await expect(game().merge([ben], annas.id)).rejects.toEqual(code(NO_ACCESS));
  for (const action of ['bind', 'unbind'] as const)
    await expect(game().bind(action, [], ben, annas)).rejects.toEqual(code(NO_ACCESS));

  // Forged tokens: one without a signature, and one with a wrong one.
  const claims = btoa(JSON.stringify({ jti: 'x', accounts: [anna], known: { [annas.id]: 1 }, exp: 9e9 }));
  for (const token of [`${btoa('{"alg":"none"}')}.${claims}.`, `${btoa('{"alg":"HS256"}')}.${claims}.AAAA`]) {
    playerToken.takeFrom({ token });
    await expect(game().save([anna], new UserData(annas.id, change))).rejects.toEqual(code(NO_ACCESS));
  }
  expect(await stored(anna)).toMatchObject([{ params: { level: 9 } }]);
});

test('accounts can be bound and unbound, but a record keeps its last one', async () => {
  const record = await newPlayer([anna], {});
  const bind = (action: 'bind' | 'unbind', one: Authorization) => game().bind(action, [], one, record);
  await expect(bind('unbind', phone)).rejects.toEqual(code(NOT_BOUND));
  await bind('bind', phone);
  await expect(bind('bind', phone)).rejects.toEqual(code(ALREADY_BOUND));
  const both = [bind('unbind', anna), bind('unbind', phone)];
  expect((await Promise.allSettled(both)).map(({ status }) => status).sort()).toEqual([
    'fulfilled',
    'rejected',
  ]);
  expect((await stored(anna)).length + (await stored(phone)).length).toBe(1);
});

test('after a merge all accounts lead to one record, and both records are deleted together', async () => {
  const main = await newPlayer([anna], { params: { level: 9 } });
  const other = await newPlayer([ben], { params: { level: 1 } });
  const purchase = { userId: other.id, productId: 'hardcurrencyoffer1', transactionId: newAccount().userId };
  const pay = (userId: string) => ask('POST', '/payments/google-play/confirm', { ...purchase, userId });
  await pay(other.id);
  const gift = [`gift/${other.id}`, other.id, { type: 'reward' }];
  await backend.database.query('INSERT INTO messages VALUES ($1, $2, $3)', gift);
  // Signs in with both accounts.
  await game().load([anna, ben]);
  const merged = await game().merge([anna, ben], main.id);
  expect(merged).toMatchObject({ _id: main.id, mergedIds: [other.id], params: { level: 9 } });
  expect(await stored(ben)).toMatchObject([{ _id: main.id }]);
  // Purchases made before the merge must still be handed over.
  expect(await pay(main.id)).toMatchObject({ userId: main.id });
  expect(await ask('GET', `/users/${main.id}/support-messages`)).toMatchObject([{ _id: gift[0] }]);

  // The backend keeps the list of merged records itself, whatever a game sends.
  const forgetful = new UserData(main.id, { _updateCount: 1, mergedIds: ['x'], params: {} });
  await game().save([], forgetful);
  expect(await stored(ben)).toMatchObject([{ _id: main.id, mergedIds: [other.id] }]);
  await game().delete(main);
  const left = await backend.database.query('SELECT FROM players WHERE id = ANY($1)', [[main.id, other.id]]);
  expect([left, await stored(ben)]).toEqual([[], []]);
});

/** A game on a phone of its own, which keeps the token that it got last. */
function phoneOf(account: Authorization) {
  let token = '';
  const ask = async (method: string, path: string, body: object) => {
    const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` };
    const url = `${playersUrl(backend.url)}users/${path}`;
    const reply = await (await fetch(url, { method, headers, body: JSON.stringify(body) })).json();
    token = reply.token ?? token;
    return reply;
  };
  return {
    start: () => ask('POST', 'load', [account]),
    signInAgain: () => ask('POST', 'sign-in', [account]),
    save: async (id: string, record: object) => (await ask('PUT', `${id}/save`, record)).code ?? 'saved',
    sleep: async (days: number) => {
      token = await aged(token, days);
    },
    token: () => token,
  };
}

test('two phones never mix their games in one record', async () => {
  const { id } = await newPlayer([anna], { params: { level: 1 }, resources: { 1: 100 } });
  const [a, b] = [phoneOf(anna), phoneOf(anna)];
  await a.start();
  await b.start();
  expect(await a.save(id, { _updateCount: 1, resources: { 1: 90 } })).toBe('saved');
  expect(await b.save(id, { _updateCount: 9, params: { level: 2 } })).toBe(CONFLICT);
  await b.start();
  expect(await b.save(id, { _updateCount: 9, params: { level: 2 }, resources: { 1: 0 } })).toBe('saved');
  // In the meantime A has gone on without a connection. Only a new start shows it what B did.
  const offline = { _updateCount: 20, resources: { 1: 300 } };
  expect(await a.save(id, offline)).toBe(CONFLICT);
  await a.signInAgain();
  expect(await a.save(id, offline)).toBe(CONFLICT);
  expect(await stored(anna)).toMatchObject([{ _updateCount: 9, params: { level: 2 }, resources: { 1: 0 } }]);
});

test('a game goes on after a lost answer, but starts again when the database has lost its saves', async () => {
  const { id } = await newPlayer([anna], {});
  const phone = phoneOf(anna);
  await phone.start();
  expect(await phone.save(id, { _updateCount: 1 })).toBe('saved');
  const change = (state: string) =>
    backend.database.query(`UPDATE players SET state = ${state} WHERE id = $1`, [id]);
  await change('state + 1');
  expect(await phone.save(id, { _updateCount: 2 })).toBe('saved');
  // As after a failover to a server that was a moment behind.
  await change('state - 1');
  expect(await phone.save(id, { _updateCount: 3 })).toBe(CONFLICT);
  await phone.start();
  expect(await phone.save(id, { _updateCount: 3 })).toBe('saved');
});

test('a save leaves large parts where they are, and older backends still see and change the whole record', async () => {
  const player = await newPlayer([anna], { rooms: { office: {} } });
  const { id } = player;
  const phone = phoneOf(anna);
  await phone.start();
  const shopState = { packs: {} };
  const { database } = backend;
  expect(await phone.save(id, { _updateCount: 1, params: { level: 1, shopState } })).toBe('saved');
  // As after a change of furniture.
  expect(await phone.save(id, { _updateCount: 2, rooms: { office: {} } })).toBe('saved');
  expect(await stored(anna)).toMatchObject([{ params: { level: 1, shopState } }]);
  expect(await phone.save(id, { _updateCount: 3, params: { level: 3, shopState } })).toBe('saved');
  expect(await phone.save(id, { _updateCount: 3, params: { level: 2, shopState } })).toBe(CONFLICT);
  for (const action of ['bind', 'unbind'] as const) await game().bind(action, [], ben, player);
  const written = "SELECT record->'params'->'level' AS level FROM stored_players WHERE id = $1";
  expect(await database.query(written, [id])).toEqual([{ level: 1 }]);
  // As an older backend saves.
  const change = `UPDATE players SET record = record || '{"resources": {"1": 5}}', state = state + 1 WHERE id = $1`;
  await database.query(change, [id]);
  const whole = { rooms: { office: {} }, params: { level: 3, shopState }, resources: { 1: 5 } };
  expect(await stored(anna)).toMatchObject([whole]);
  await phone.start();
  // Moves on the board still leave the large parts where they are.
  expect(await phone.save(id, { _updateCount: 4, resources: { 1: 6 } })).toBe('saved');
  expect(await stored(anna)).toMatchObject([{ ...whole, resources: { 1: 6 } }]);
  const older = "SELECT record->'resources' AS resources FROM stored_players WHERE id = $1";
  expect(await database.query(older, [id])).toEqual([{ resources: { 1: 5 } }]);
});

test('moves on the board leave the rest where it is, also in a new game and after a change of furniture', async () => {
  const { id } = await newPlayer([anna], { mergeGames: { moves: 0 } });
  const phone = phoneOf(anna);
  await phone.start();
  const written: unknown[] = [];
  const changes = [{ mergeGames: { moves: 1 } }, { rooms: { office: {} } }, { mergeGames: { moves: 2 } }];
  for (const [index, change] of changes.entries()) {
    expect(await phone.save(id, { _updateCount: index + 1, ...change })).toBe('saved');
    const find = "SELECT record->'mergeGames'->'moves' AS moves FROM stored_players WHERE id = $1";
    written.push(...(await backend.database.query<{ moves: number }>(find, [id])).map(({ moves }) => moves));
  }
  // Only furniture is written together with everything else.
  expect(written).toEqual([0, 1, 1]);
  expect(await stored(anna)).toMatchObject([{ mergeGames: { moves: 2 }, rooms: { office: {} } }]);
});

test('lost players can be loaded from a backup, also before the player that they became part of', async () => {
  const { database } = backend;
  const { id } = await newPlayer([anna], { params: { level: 1 } });
  const merged = `INSERT INTO players (id, counter, saved_by, record, merged_into) VALUES ($1, 0, '', '{}', $2)`;
  await database.query(merged, [newAccount().userId, id]);
  const find = 'SELECT * FROM players WHERE id = $1 OR merged_into = $1 ORDER BY merged_into';
  const backup = await database.query(find, [id]);
  await database.query('DELETE FROM players WHERE id = $1', [id]);
  await database.transaction(async ({ query }) => {
    // As `pg_dump` does, so that only the named tables are found.
    await query("SET LOCAL search_path = ''");
    const load =
      'INSERT INTO public.players SELECT * FROM jsonb_populate_recordset(NULL::public.players, $1)';
    await query(load, [JSON.stringify(backup)]);
  });
  expect(await database.query(find, [id])).toEqual(backup);
});

test('an update of the operating system, which may sort texts differently, loses no accounts', async () => {
  const sortedByLanguage = await backend.database.query(
    `SELECT DISTINCT attname AS name FROM pg_attribute JOIN pg_index ON indexrelid = attrelid
     WHERE indrelid = 'accounts'::regclass AND attcollation = 'pg_catalog."default"'::regcollation`,
  );
  // These ids are the backend's own, of digits and small letters, and sorted alike everywhere.
  expect(sortedByLanguage).toEqual([{ name: 'player' }]);
});

test('after a change of the database and the secret an open game can’t save until it starts again', async () => {
  const { id } = await newPlayer([anna], { params: { level: 1 }, resources: { 1: 100 } });
  const open = phoneOf(anna);
  await open.start();
  const { database } = backend;
  const [backup] = await database.query<{ record: object }>('SELECT record FROM players WHERE id = $1', [id]);
  expect(await open.save(id, { _updateCount: 1, params: { level: 2 } })).toBe('saved');
  await database.query('UPDATE players SET counter = 0, state = 1, record = $2 WHERE id = $1', [
    id,
    JSON.stringify(backup!.record),
  ]);
  await backend.restart('a new secret of more than 32 characters');
  onTestFinished(() => backend.restart());

  const later = { _updateCount: 2, resources: { 1: 90 } };
  expect(await open.save(id, later)).toBe(NO_ACCESS);
  expect(backend.lines).toContainEqual(expect.stringContaining('another BACKEND_SECRET'));
  await open.signInAgain();
  expect(await open.save(id, later)).toBe(CONFLICT);
  expect(await stored(anna)).toMatchObject([{ params: { level: 1 }, resources: { 1: 100 } }]);
  await open.start();
  expect(await open.save(id, { ...later, params: { level: 2 } })).toBe('saved');

  // Without a backup the new database is empty.
  await backend.database.query('DELETE FROM players WHERE id = $1', [id]);
  await backend.restart('another new secret of more than 32 characters');
  await open.signInAgain();
  expect(await open.save(id, { _updateCount: 3 })).toBe(CONFLICT);
});

test('a game is told when its record was merged into another one or deleted', async () => {
  const [main, other] = [await newPlayer([anna], {}), await newPlayer([ben], {})];
  const [a, b] = [phoneOf(anna), phoneOf(ben)];
  await a.start();
  await b.start();
  // Signs in with both accounts.
  await game().load([anna, ben]);
  await game().merge([anna, ben], main.id);
  expect(await b.save(other.id, { _updateCount: 1 })).toBe(CONFLICT);
  expect(await a.save(main.id, { _updateCount: 1 })).toBe('saved');
  await game().delete(main);
  expect(await a.save(main.id, { _updateCount: 2 })).toBe(CONFLICT);
});

test('a game that slept for two days signs in again by itself, and only once for all requests', async () => {
  const { id } = await newPlayer([anna], {});
  const phone = phoneOf(anna);
  await phone.start();
  await phone.sleep(2);
  expect(await phone.save(id, { _updateCount: 1 })).toBe(NO_ACCESS);

  playerToken.takeFrom({ token: phone.token() });
  // The accounts with which the game signs in again.
  Inject.setRegistry({ getInject: () => ({ getAuthorizations: () => [anna] }) });
  const requests = vi.spyOn(globalThis, 'fetch');
  const pay = { userId: id, productId: 'hardcurrencyoffer1', transactionId: newAccount().userId };
  await Promise.all([
    game().save([anna], new UserData(id, { _updateCount: 1, params: { level: 3 } })),
    ask('POST', '/payments/google-play/confirm', pay),
  ]);
  expect(await stored(anna)).toMatchObject([{ params: { level: 3 } }]);
  expect(requests.mock.calls.filter(([url]) => String(url).endsWith('/sign-in'))).toHaveLength(1);
});

test('a token found years later gives no access', async () => {
  const { id } = await newPlayer([anna], {});
  const phone = phoneOf(anna);
  await phone.start();
  playerToken.takeFrom({ token: await aged(phone.token(), 700) });
  Inject.setRegistry({ getInject: () => ({ getAuthorizations: () => [ben] }) });
  const change = new UserData(id, { _updateCount: 1, params: {} });
  await expect(game().save([ben], change)).rejects.toEqual(code(CONFLICT));
});

test('damaged requests are refused, and the stored record stays as it was', async () => {
  const record = await newPlayer([anna], {});
  const account = JSON.stringify(anna);
  const withData = (userData: string) => `{"authData":[${account}],"userData":${userData}}`;
  for (const [path, body, failure] of [
    ['users/load', '{', INVALID_DATA],
    ['users/load', '{"type":"device"}', INVALID_DATA],
    ['users/load', '[{"type":"device"}]', INVALID_ACCOUNT],
    ['users/load', '[{"type":"device","userId":"a\\u0000"}]', INVALID_ACCOUNT],
    ['users/load', `[${Array(100).fill(account)}]`, INVALID_DATA],
    ['users/create', '{"authData":[],"userData":{}}', NO_ACCOUNT],
    ['users/create', withData('{"_updateCount":-5}'), INVALID_DATA],
    ['users/create', withData('{"_updateCount":"9"}'), INVALID_DATA],
    ['users/nothing', '', UNKNOWN],
  ] as const) {
    expect(await client().post(path, body), body).toEqual(code(failure));
  }
  expect(await stored(anna)).toMatchObject([{ _id: record.id }]);
});

test('the backend tells the time and the prices, and confirms a purchase only to its buyer', async () => {
  const { serverTime } = await ask<{ serverTime: number }>('GET', '/time');
  expect(Math.abs(serverTime - Date.now() / 1000)).toBeLessThan(5);
  const products = await ask<Record<string, { price: number }>>('GET', '/products?format=json&currency=USD');
  expect(products['hardcurrencyoffer1']).toMatchObject({
    id: 'hardcurrencyoffer1',
    price: 1.99,
    currency: 'USD',
  });

  const record = await newPlayer([anna], {});
  const transactionId = newAccount().userId;
  const purchase = { userId: record.id, productId: 'hardcurrencyoffer1', transactionId, amount: 0 };
  const pay = (body: object) => ask<{ paymentId: string }>('POST', '/payments/google-play/confirm', body);
  const payment = await pay(purchase);
  // The backend knows the price itself, whatever amount the game sends.
  expect(payment).toMatchObject({ amount: 1.99, paymentId: expect.any(String) });
  expect(await pay(purchase)).toEqual(payment);
  await expect(pay({ ...purchase, productId: 'hardcurrencyoffer2' })).rejects.toMatchObject({ status: 400 });
  const dated = 'SELECT FROM payments WHERE transaction = $1 AND created_at <= now()';
  expect(await backend.database.query(dated, [payment.paymentId])).toHaveLength(1);

  // From here on the stranger is signed in. The last purchase is of an unknown product.
  const stranger = await newPlayer([ben], {});
  for (const other of [
    purchase,
    { ...purchase, userId: stranger.id },
    { ...purchase, userId: stranger.id, productId: 'constructor', transactionId: 't2' },
  ]) {
    await expect(pay(other)).rejects.toMatchObject({ status: 400 });
  }

  const refunded = { ...purchase, userId: stranger.id, transactionId: newAccount().userId };
  const { paymentId } = await pay(refunded);
  await backend.database.query("UPDATE payments SET state = 'refunded' WHERE transaction = $1", [paymentId]);
  await expect(pay(refunded)).rejects.toMatchObject({ status: 400 });
});

test('a gift stays among the player’s messages until he takes it, and nobody else can read them', async () => {
  const [record, stranger] = [await newPlayer([anna], {}), await newPlayer([ben], {})];
  const [taken, waiting] = [`taken/${record.id}`, `waiting/${record.id}`];
  for (const id of [taken, waiting]) {
    await backend.database.query('INSERT INTO messages VALUES ($1, $2, $3)', [
      id,
      record.id,
      { type: 'reward' },
    ]);
  }
  // Signs in as Anna again, after the stranger.
  await game().load([anna]);
  const messages = `/users/${record.id}/support-messages`;
  await ask('POST', `${messages}/${encodeURIComponent(taken)}/process`, {});
  expect(await ask('GET', messages)).toEqual([{ _id: waiting, type: 'reward' }]);
  await expect(ask('GET', `/users/${stranger.id}/support-messages`)).rejects.toMatchObject({ status: 400 });
});
