import { randomBytes } from 'node:crypto';
import { request } from 'node:http';
import { PassThrough } from 'node:stream';
import { setTimeout as pause } from 'node:timers/promises';
import { gzipSync } from 'node:zlib';
import fastify from 'fastify';
import pg from 'pg';
import { afterAll, beforeAll, describe, expect, onTestFinished, test, vi } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { newAccount, type TestBackend, testBackend } from './backend.fixture';
import { Friends } from './Friends';
import { finishedRooms } from './longGames.fixture';
import { neighbours } from './neighbours';
import { type Player, Players } from './Players';
import { startPostgres } from './postgres.fixture';
import { RateLimiter } from './RateLimiter';
import { requireOwner } from './routes';
import { type Account, newSignIn, SignIns } from './SignIns';

const server = await startPostgres();
afterAll(() => server?.close());

const databases = [
  { name: 'built-in', url: undefined },
  ...(server ? [{ name: 'PostgreSQL', url: server.url }] : []),
];
const LEVEL = resourcesEnum.experienceLevel;
const json = { 'content-type': 'application/json' };
/** Size of board, shop and events in a long game, in bytes. */
const OTHERS = 130_000;
/** A body without a stated length, which counts as a megabyte. */
const ofUnknownLength = (text: string) => new Blob([text]).stream();

describe.each(databases)('on the $name database', ({ url }) => {
  let backend: TestBackend;
  beforeAll(async () => {
    backend = await testBackend(url);
  });
  afterAll(() => backend.close());

  let addresses = 0;

  const newAddress = () => `10.0.${addresses >> 8}.${addresses++ & 255}`;

  /** Somebody with an address and an account of his own. */
  function somebody(account = newAccount()) {
    let from = newAddress();
    let token = '';
    const send = async (method: string, path: string, body?: BodyInit, headers: HeadersInit = json) => {
      const authorization = `Bearer ${token}`;
      const reply = await fetch(new URL(`/api/${path}`, backend.url), {
        method,
        headers: { ...headers, authorization, 'x-forwarded-for': from },
        body,
        duplex: 'half',
      } as RequestInit);
      const answer = JSON.parse((await reply.text()) || 'null');
      token = answer?.token ?? token;
      // The championship answers with lists, which only `answer` shows as they are.
      return { ...answer, answer, status: reply.status };
    };
    const post = (path: string, body: unknown = {}) => send('POST', path, JSON.stringify(body));
    let id = '';
    let saves = 0;
    return {
      send,
      post,
      account,
      travel(to = newAddress()) {
        from = to;
      },
      get id() {
        return id;
      },
      /** Begins a game. */
      async join(createdAt = 1) {
        const created = await post('v2/users/create', { authData: [account], userData: { createdAt } });
        id = created.payload?._id;
        return created.status;
      },
      load: async () => (await post('v2/users/load', [account])).payload,
      save: async (record: object) =>
        (await send('PUT', `v2/users/${id}/save`, JSON.stringify({ ...record, _updateCount: ++saves })))
          .status,
    };
  }

  async function player() {
    const one = somebody();
    expect(await one.join()).toBe(200);
    return one;
  }

  test('fifty new players can join at the same time', async () => {
    const joining = Array.from({ length: 50 }, () => somebody().join());
    expect(new Set(await Promise.all(joining))).toEqual(new Set([200]));
  });

  test('twenty players at one address can come back to their finished games at the same time', async () => {
    const rooms = await finishedRooms(1);
    const comeBack = async () => {
      const one = await player();
      expect(await one.save({ rooms, events: { others: 'x'.repeat(OTHERS) } })).toBe(200);
      one.travel('10.9.9.9');
      return one;
    };
    const everybody = await Promise.all(Array.from({ length: 20 }, comeBack));
    const games = await Promise.all(everybody.map(({ load }) => load()));
    expect(games.map((found) => found?.length)).toEqual(everybody.map(() => 1));
  });

  test('no player name can stop the database', async () => {
    const anna = await player();
    const me = `championship/syncData?userId=google-play:${anna.id}`;
    // The word with which PostgreSQL reports a panic, after which the built-in database ends.
    expect((await anna.post(me, { name: 'VPANIC' })).status).toBe(200);
    expect(await anna.save({ resources: { 1: 5 } })).toBe(200);
  });

  test('only saves may be compressed, and they count with their unpacked size', async () => {
    const anna = await player();
    const headers = { ...json, 'content-encoding': 'gzip' };
    const load = gzipSync(JSON.stringify([anna.account]));
    expect((await anna.send('POST', 'v2/users/load', load, headers)).status).toBe(400);

    const save = async (packed: Buffer<ArrayBuffer>) =>
      (await anna.send('PUT', `v2/users/${anna.id}/save`, packed, headers)).status;
    const recordOf = (count: number, spaces = 0) =>
      gzipSync(JSON.stringify({ _updateCount: count, params: { level: count } }) + ' '.repeat(spaces));
    expect(await save(recordOf(1))).toBe(200);
    expect(await save(recordOf(2, 3_000_000))).toBe(413);
    // The last four bytes tell the unpacked length, and claim that it is short.
    const liar = recordOf(3, 900_000);
    liar.writeUInt32LE(100, liar.length - 4);
    expect(await save(liar)).toBe(400);
    expect(await save(Buffer.from('{}'))).toBe(400);
    expect(await anna.load()).toMatchObject([{ params: { level: 1 } }]);

    const flood = Array.from({ length: 30 }, (_, count) => save(recordOf(count + 4, 900_000)));
    expect(await Promise.all(flood)).toContain(429);
  });

  test('a save with huge numbers is refused, and one with tiny remainders is accepted', async () => {
    const anna = await player();
    // Only the first number is tiny enough to become 0. The third is still allowed, and the last is a text.
    const resources = { 1: 5e-324, 2: 2.8e-14, 3: -1e25, name: '1e-40' };
    expect(await anna.save({ resources })).toBe(200);
    expect(await anna.save({ resources: { 1: 1e300 } })).toBe(400);
    expect(await anna.save({ resources: { 1: -1e300 } })).toBe(400);
    expect(await anna.load()).toMatchObject([{ resources: { ...resources, 1: 0 } }]);
  });

  test('a save with a text in place of its values is refused, as a long one would hold up everybody', async () => {
    const anna = await player();
    expect(await anna.save({ params: 'x' })).toBe(400);
  });

  test('a packed save with too many brackets or escapes is refused, and one with fewer is not', async () => {
    const anna = await player();
    const headers = { ...json, 'content-encoding': 'gzip' };
    const save = async (count: number, rooms: string) => {
      const packed = gzipSync(`{"_updateCount":${count},"rooms":${rooms}}`);
      return (await anna.send('PUT', `v2/users/${anna.id}/save`, packed, headers)).status;
    };
    expect(await save(1, `[${'[],'.repeat(300_000)}0]`)).toBe(400);
    expect(await save(2, `"${'\\n'.repeat(450_000)}"`)).toBe(400);
    expect(await save(3, `[${'[8],'.repeat(30_000)}0]`)).toBe(200);
  });

  // Limits recover with time, so the clock stands still. The clocks of other processes can't be stopped.
  test.runIf(!url)(
    'an address may send many saves of finished games, but only a few oversized ones',
    async () => {
      const clock = vi.spyOn(performance, 'now').mockReturnValue(performance.now());
      onTestFinished(() => clock.mockRestore());
      const headers = { ...json, 'content-encoding': 'gzip' };
      const savesOf = async (rooms: unknown): Promise<number[]> => {
        const address = newAddress();
        const saves = Array.from({ length: 15 }, async () => {
          const one = await player();
          one.travel(address);
          const packed = gzipSync(JSON.stringify({ _updateCount: 1, rooms }));
          return (await one.send('PUT', `v2/users/${one.id}/save`, packed, headers)).status;
        });
        return Promise.all(saves);
      };
      expect(new Set(await savesOf(await finishedRooms(1)))).toEqual(new Set([200]));
      expect(new Set(await savesOf('x'.repeat(900_000)))).toEqual(new Set([200, 429]));
    },
  );

  test('a record with everything bought in all rooms can be saved', async () => {
    const others = 'x'.repeat(OTHERS);
    const record = { createdAt: 1, rooms: await finishedRooms(), events: { others } };
    const anna = await player();
    expect(await anna.save(record)).toBe(200);
    expect(await anna.load()).toMatchObject([record]);
    // Ben has played offline until now.
    const ben = somebody();
    await ben.post('v2/users/create', { authData: [ben.account], userData: record });
    expect(await ben.load()).toMatchObject([record]);
  });

  // Calls in other processes can't be observed.
  test.runIf(!url)('loading the record of a finished story does not count as a large answer', async () => {
    const large = vi.spyOn(RateLimiter.prototype, 'queueLargeAnswer');
    onTestFinished(() => large.mockRestore());
    const anna = await player();
    const others = 'x'.repeat(OTHERS);
    expect(await anna.save({ rooms: await finishedRooms(1), events: { others } })).toBe(200);
    expect(await anna.load()).toHaveLength(1);
    expect(large).not.toHaveBeenCalled();
  });

  test('small saves can’t add up to a record that is too large', async () => {
    const anna = await player();
    const half = { note: 'x'.repeat(1_200_000) };
    expect(await anna.save({ rooms: half })).toBe(200);
    expect(await anna.save({ events: half })).toBe(413);
    // On a busy machine, the first two may have used up what a game may cost for now.
    await expect.poll(() => anna.save({ rooms: {}, events: half }), { interval: 500 }).toBe(200);
    expect(await anna.load()).toMatchObject([{ rooms: {}, events: half }]);
  });

  test('a player can’t set the championship score of others, or an impossible one of his own', async () => {
    const [anna, ben] = [await player(), await player()];
    const me = `userId=google-play:${anna.id}`;
    await anna.post(`championship/syncData?${me}`, { name: 'Anna' });
    const claim = { name: 'Ben', score: 1_000_000_000 };
    expect((await ben.post(`championship/participants?${me}`, claim)).status).toBe(400);
    expect((await somebody().post(`championship/participants?${me}`, claim)).status).toBe(401);
    await anna.post(`championship/participants?${me}`, { name: 'Anna', score: 300 });
    const own = async () => {
      const { answer } = await anna.send('GET', `championship/participants?${me}`);
      return answer.find(({ userId }: { userId: string }) => me.endsWith(userId));
    };
    expect(await own()).toMatchObject({ name: 'Anna', score: 300 });
    await anna.post(`championship/participants?${me}`, { ...claim, name: 'Anna' });
    expect((await own()).score).toBeLessThan(10_000);

    // The entry is deleted together with the player.
    await anna.post(`v2/users/${anna.id}/delete`);
    const entries = 'SELECT FROM championship_entries WHERE player = $1';
    expect(await backend.database.query(entries, [anna.id])).toEqual([]);
  });

  test('a path with a player’s id is closed to other players, even if its route does not check', async () => {
    const [anna, ben] = [newAccount(), newAccount()];
    const signIns = new SignIns(randomBytes(32), { name: '' });
    const players = new Players(backend.database);
    const app = fastify();
    requireOwner(app, { signIns, players, traffic: new RateLimiter(1, () => {}) });
    app.get('/diaries/:id', async () => 'Dear diary');
    app.get('/letters/:name', async () => 'Dear friend');
    app.get('/scores', async () => 'Dear champion');
    const { id } = await players.create(newSignIn(), [anna], {});
    const tokenOf = (account: Account) => signIns.issue({ ...newSignIn(), accounts: [account] });
    const tokens = ['', await tokenOf(ben), await tokenOf(anna)];
    const answersTo = async (url: string) => {
      const asking = tokens.map((token) =>
        app.inject({ url, headers: { authorization: `Bearer ${token}` } }),
      );
      return (await Promise.all(asking)).map(({ statusCode }) => statusCode);
    };
    expect(await answersTo(`/diaries/${id}`)).toEqual([401, 400, 200]);
    // The route has no `id` of a player, so nobody can be the owner.
    expect(await answersTo(`/letters/${id}`)).toEqual([401, 400, 400]);
    expect(await answersTo(`/scores?userId=google-play:${id}`)).toEqual([401, 400, 200]);
    expect(await answersTo('/scores')).toEqual([200, 200, 200]);
    await app.close();
  });

  test('a transaction can’t pay again under another store name, and must have an id', async () => {
    const anna = await player();
    const purchase = { userId: anna.id, productId: 'hardcurrencyoffer1', transactionId: anna.id };
    const pay = async (store: string, payload: object) =>
      (await anna.post(`v1/payments/${store}/confirm`, { payload })).status;
    expect(await pay('google-play', purchase)).toBe(200);
    expect(await pay('other-store', purchase)).toBe(400);
    for (const transactionId of [undefined, null, ''])
      expect(await pay('google-play', { ...purchase, transactionId })).toBe(400);
  });

  test('strangers who use a player’s account can’t keep him from his game', async () => {
    const anna = await player();
    const games = Array.from({ length: 20 }, (_, index) => somebody(anna.account).join(index + 2));
    expect(await Promise.all(games)).toContain(400);
    const another = await player();
    const binding = { action: 'bind', authData: anna.account };
    expect((await another.post(`v2/users/${another.id}/bind`, binding)).status).toBe(400);
    // The most that one account may lead to: the player's own record and four of the strangers'.
    expect(await anna.load()).toHaveLength(5);
    expect(await anna.save({ resources: { 1: 5 } })).toBe(200);
  });

  test('a player can always add a new device, but keeps only a thousand accounts', async () => {
    const players = new Players(backend.database);
    const google = newAccount('google');
    const { id } = await players.create(newSignIn(), [google], {});
    const addMany = `INSERT INTO accounts SELECT 'device', $1 || number, $1 FROM generate_series(1, 1200) AS number`;
    const signIn = { ...newSignIn(), accounts: [google] };
    /** Returns the number of his accounts, and the records that the Google account and the device lead to. */
    const accountsWith = async (device: Account) => {
      const known = await backend.database.query('SELECT FROM accounts WHERE player = $1', [id]);
      const found = [await players.load([google]), await players.load([device])];
      return [known.length, ...found.map((records) => records.map((one) => one.id))];
    };

    await backend.database.query(addMany, [id]);
    const today = newAccount();
    await players.bind(signIn, id, today);
    expect(await accountsWith(today)).toEqual([1000, [id], [id]]);
    // Tomorrow he plays on a new device for a while before he signs in.
    const tomorrow = newAccount();
    await players.create(newSignIn(), [tomorrow], { createdAt: 1 });
    await players.merge(signIn, id, [tomorrow, google]);
    expect(await accountsWith(tomorrow)).toEqual([1000, [id], [id]]);
  });

  test('a request for more records than a small machine can hold is refused', async () => {
    const accounts = ['device', 'google', 'apple'].map((type) => newAccount(type));
    const players = new Players(backend.database);
    for (const account of accounts)
      for (const createdAt of [1, 2, 3, 4, 5]) await players.create(newSignIn(), [account], { createdAt });
    const load = async (shown: Account[]) => (await somebody().post('v2/users/load', shown)).status;
    expect(await load(accounts.slice(1))).toBe(200);
    expect(await load(accounts)).toBe(400);
    // Others would have to wait for a transaction that goes through them all.
    const transaction = vi.spyOn(backend.database, 'transaction');
    onTestFinished(() => transaction.mockRestore());
    const signIn = { ...newSignIn(), accounts };
    const [{ id }] = (await players.load(accounts.slice(1))) as [Player];
    await expect(players.create(signIn, accounts, { createdAt: 6 })).rejects.toMatchObject({ status: 400 });
    await expect(players.merge(signIn, id, accounts)).rejects.toMatchObject({ status: 400 });
    expect(transaction).not.toHaveBeenCalled();
  });

  test('small requests fetch no large values from the database', async () => {
    const players = new Players(backend.database);
    const account = newAccount();
    const long = 'x'.repeat(500_000);
    const { id } = await players.create(newSignIn(), [account], {
      createdAt: long,
      resources: { [LEVEL]: long },
    });
    const querySpy = vi.spyOn(pg.Client.prototype, 'query');
    onTestFinished(() => querySpy.mockRestore());
    await new Friends(backend.database).getChart(id, [account.userId]);
    await players.create(newSignIn(), [account], { createdAt: 2 });
    const answers = await Promise.all(querySpy.mock.results.map(({ value }) => value));
    const rows = answers.map((answer: unknown) => (answer as pg.QueryResult).rows);
    // Only a number counts as a level.
    expect(rows.flat()).toContainEqual({ id: account.userId, level: null });
    expect(JSON.stringify(rows).length).toBeLessThan(5000);
  });

  test('malformed requests are refused and logged, and do no harm', async () => {
    const anna = await player();
    const deep = `{"rooms":${'['.repeat(8000)}${']'.repeat(8000)}}`;
    expect((await anna.send('PUT', `v2/users/${anna.id}/save`, deep)).status).toBe(400);
    // Brackets inside a string are harmless.
    expect(await anna.save({ params: { name: '"[{\\'.repeat(200) } })).toBe(200);
    expect((await anna.post(`v1/users/${anna.id}/support-messages/%00/process`)).status).toBe(400);
    const letter = { type: '__proto__', users: [neighbours[0]!.id] };
    expect((await anna.post(`v1/users/${anna.id}/messages/send`, { payload: letter })).status).toBe(400);
    // A level that is no number counts as 0.
    await anna.save({ resources: { [LEVEL]: 'high' } });
    const friends = { payload: { ids: [anna.account.userId] } };
    const { payload } = await anna.post(`v1/users/${anna.id}/chart/friends`, friends);
    expect(payload.chart).toMatchObject([{ resources: { [LEVEL]: 0 } }]);
    await vi.waitFor(() =>
      expect(backend.lines).toContainEqual(
        expect.stringMatching(/^10\.0\.\d+\.\d+ POST .*%00\/process 400 \d+ ms$/),
      ),
    );
  });

  test('an address that floods the backend with requests has to wait, and other players do not', async () => {
    const [anna, stranger] = [await player(), somebody()];
    const flood = Array.from({ length: 200 }, () =>
      stranger.send('POST', 'v2/users/load', ofUnknownLength('[]')),
    );
    expect(await anna.save({ resources: { 1: 5 } })).toBe(200);
    const refusals = (await Promise.all(flood)).filter(({ status }) => status === 429);
    expect(refusals.length).toBeGreaterThan(0);
    expect(refusals[0]).toMatchObject({ code: -1, message: 'requests delayed' });
  });

  // The clocks of other processes can't be stopped.
  test.runIf(!url)('a few large answers use up the limit for loading, but not for saving', async () => {
    const account = newAccount();
    const rooms = 'x'.repeat(1_000_000);
    for (const createdAt of [1, 2, 3, 4, 5])
      await new Players(backend.database).create(newSignIn(), [account], { createdAt, rooms });
    const stranger = somebody(account);
    const neighbour = await player();
    for (const one of [stranger, neighbour]) one.travel('10.8.8.8');
    // The clock stands still, so that a slow machine doesn't reduce the debt meanwhile.
    const clock = vi.spyOn(performance, 'now').mockReturnValue(performance.now());
    onTestFinished(() => clock.mockRestore());
    const answers: unknown[] = [];
    for (let count = 0; count < 4; count++) answers.push(await stranger.load());
    expect(answers[0]).toHaveLength(5);
    expect(answers).toContain(undefined);
    expect(await neighbour.save({ resources: { 1: 5 } })).toBe(200);
    // New games try again until the debt is paid. That must not use up the number of games that may begin here.
    const begin = async () => {
      const authData = [newAccount()];
      return (await neighbour.post('v2/users/create', { authData, userData: {} })).status;
    };
    expect(new Set(await Promise.all(Array.from({ length: 501 }, begin)))).toEqual(new Set([429]));
    // Long enough to pay the debt, but not for another game.
    clock.mockReturnValue(performance.now() + 8000);
    expect(await begin()).toBe(200);
  });

  // The clocks of other processes can't be stopped.
  test.runIf(!url)('tiny saves that write a large game anew count as much as large ones', async () => {
    const anna = await player();
    expect(await anna.save({ rooms: 'x'.repeat(1_900_000) })).toBe(200);
    const clock = vi.spyOn(performance, 'now').mockReturnValue(performance.now());
    onTestFinished(() => clock.mockRestore());
    anna.travel();
    const statuses: number[] = [];
    for (let i = 0; i < 15; i++) statuses.push(await anna.save({ params: {} }));
    expect([statuses[0], statuses.at(-1)]).toEqual([200, 429]);
  });

  test.each([
    ['port after an IPv4 address', (port: number) => `10.7.7.7:${port}`],
    ['port after an IPv6 address', (port: number) => `[2001:db8::7]:${port}`],
    ['IPv6 network of the same owner', (network: number) => `2001:db8:5:${network % 100}00::7`],
  ])('a new %s does not reset the limit for requests', async (_what, addressOf) => {
    const stranger = somebody();
    const flood = Array.from({ length: 60 }, (_, count) => {
      // From 1024 to 1083.
      stranger.travel(addressOf(count + 1024));
      return stranger.send('POST', 'v2/users/load', ofUnknownLength('[]'));
    });
    expect((await Promise.all(flood)).map(({ status }) => status)).toContain(429);
  });

  test('a signed-in game has one limit for all its addresses together', async () => {
    const anna = await player();
    const flood = Array.from({ length: 60 }, () => {
      anna.travel();
      return anna.send('PUT', `v2/users/${anna.id}/save`, ofUnknownLength('{}'));
    });
    expect((await Promise.all(flood)).map(({ status }) => status)).toContain(429);
  });

  test('a client that hangs up before the answer leaves a line in the log, and no error', async () => {
    const fault = vi.spyOn(console, 'error');
    const anna = await player();
    // Packing this takes so long that the client is gone before the answer is complete.
    await anna.save({ rooms: { noise: randomBytes(400_000).toString('hex') } });
    const headers = { ...json, 'accept-encoding': 'br' };
    const call = request(new URL('/api/v2/users/load', backend.url), { method: 'POST', headers });
    call.on('error', () => {});
    call.end(JSON.stringify([anna.account]), () => call.destroy());
    const line = expect.stringMatching(/load 200 \d+ ms, connection closed early$/);
    await vi.waitFor(() => expect(backend.lines).toContainEqual(line));
    expect(fault).not.toHaveBeenCalled();
    fault.mockRestore();
  });
});

test('only two large answers are made at a time, and small ones go first', async () => {
  // The clock stands still, so that large answers never stop waiting for small ones.
  const clock = vi.spyOn(performance, 'now').mockReturnValue(0);
  const traffic = new RateLimiter(1, () => {});
  const app = fastify();
  traffic.watch(app);
  const begun: string[] = [];
  const ends: (() => void)[] = [];
  const work = (name: string) => {
    begun.push(name);
    return new Promise<string>((resolve) => ends.push(() => resolve(name)));
  };
  app.get('/small', () => work('small'));
  app.get('/large', (request) => traffic.queueLargeAnswer(request, () => work('large')));
  const ask = (url: string, address: number) =>
    app.inject({ url, remoteAddress: `10.0.0.${address}` }).then(({ body }) => body);
  const isBegun = (count: number) => vi.waitUntil(() => begun.length === count, { interval: 1 });

  const small = ask('/small', 1);
  await isBegun(1);
  const large = [2, 3, 4, 5, 6, 7, 8, 9].map((address) => ask('/large', address));
  const another = ask('/small', 10);
  await isBegun(2);
  // Long enough for a large one to begin if it didn't wait.
  await pause(20);
  expect(begun).toEqual(['small', 'small']);
  for (const end of ends.splice(0)) end();
  expect(await Promise.all([small, another])).toEqual(['small', 'small']);

  for (let largeBegun = 2; largeBegun <= 8; largeBegun += 2) {
    await isBegun(2 + largeBegun);
    await pause(20);
    expect(ends).toHaveLength(2);
    for (const end of ends.splice(0)) end();
  }
  expect(await Promise.all(large)).toEqual(Array(8).fill('large'));
  await app.close();
  clock.mockRestore();
});

test.each([
  ['a sender whose data is slow to parse has to wait', 'parse', 50_000, 429],
  ['a sender whose data is slow to store has to wait', 'store', 50_000, 429],
  ['a sender does not pay while the backend itself waits for a processor', 'parse', 0, 200],
] as const)('%s', async (_, step, user, last) => {
  const clock = vi.spyOn(performance, 'now').mockReturnValue(0);
  const processor = vi.spyOn(process, 'cpuUsage').mockReturnValue({ user, system: 0 });
  onTestFinished(() => clock.mockRestore());
  onTestFinished(() => processor.mockRestore());
  const traffic = new RateLimiter(1, () => {});
  const app = fastify();
  traffic.watch(app);
  const work = async () => void clock.mockReturnValue(performance.now() + 50);
  app.get('/', (request) => traffic[step](request, work));
  const statuses: number[] = [];
  for (let i = 0; i < 10; i++)
    statuses.push((await app.inject({ url: '/', remoteAddress: '10.0.0.1' })).statusCode);
  expect([statuses[0], statuses.at(-1)]).toEqual([200, last]);
  await app.close();
});

test('an address may begin five hundred games at once, but no more, as they would fill the disk', async () => {
  const clock = vi.spyOn(performance, 'now').mockReturnValue(0);
  onTestFinished(() => clock.mockRestore());
  const traffic = new RateLimiter(1, () => {});
  const app = fastify();
  traffic.watch(app);
  app.get('/', async (request) => traffic.limitNewGames(request));
  const begin = async () => (await app.inject({ url: '/', remoteAddress: '10.0.0.1' })).statusCode;
  const games = await Promise.all(Array.from({ length: 501 }, begin));
  expect(games.filter((status) => status === 429)).toHaveLength(1);
  await app.close();
});

test('only two large saves are stored at a time, and small ones do not wait', async () => {
  const traffic = new RateLimiter(1, () => {});
  const app = fastify();
  const begun: string[] = [];
  const ends: (() => void)[] = [];
  app.put<{ Params: { name: string } }>('/:name', (request) =>
    traffic.store(request, () => {
      begun.push(request.params.name);
      return new Promise<string>((resolve) => ends.push(() => resolve('stored')));
    }),
  );
  const save = (name: string, length: number) =>
    app.inject({ method: 'PUT', url: `/${name}`, payload: { rooms: 'x'.repeat(length) } });
  const isBegun = (count: number) => vi.waitUntil(() => begun.length === count, { interval: 1 });

  const saves = [1, 2, 3].map(() => save('large', 900_000));
  await isBegun(2);
  saves.push(...[1, 2, 3].map(() => save('small', 500_000)));
  await isBegun(5);
  expect(begun).toEqual(['large', 'large', 'small', 'small', 'small']);
  ends[0]!();
  await isBegun(6);
  for (const end of ends) end();
  expect((await Promise.all(saves)).map(({ body }) => body)).toEqual(Array(6).fill('stored'));
  await app.close();
});

test('a request whose client hangs up before its turn is never handled', async () => {
  const traffic = new RateLimiter(1, () => {});
  const app = fastify();
  traffic.watch(app);
  const begun: string[] = [];
  const ends: (() => void)[] = [];
  app.get('/:name', ({ url }) => {
    begun.push(url);
    return new Promise<string>((resolve) => ends.push(() => resolve(url)));
  });
  const ask = (name: string, signal?: AbortSignal) =>
    app.inject({ url: `/${name}`, remoteAddress: '10.0.0.1', signal });
  const atOnce = Array.from({ length: 4 }, () => ask('first'));
  await vi.waitUntil(() => begun.length === 4);
  const hangUp = new AbortController();
  const forgotten = ask('forgotten', hangUp.signal).catch(() => 'nothing');
  const last = ask('last');
  await pause(10);
  hangUp.abort();
  expect(await forgotten).toBe('nothing');
  for (const end of ends) end();
  await vi.waitUntil(() => begun.length > 4);
  ends.at(-1)!();
  await Promise.all([...atOnce, last]);
  expect(begun.slice(4)).toEqual(['/last']);
  await app.close();
});

test('an address gets three hundred files at a time, and in the end all that it still waits for', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const traffic = new RateLimiter(1, () => {});
  const app = fastify();
  traffic.queueFiles(app);
  const begun: string[] = [];
  const ends: (() => void)[] = [];
  app.get('/:file', async ({ url }) => {
    begun.push(url);
    const file = new PassThrough();
    ends.push(() => file.end(url));
    return file;
  });
  const ask = (name: string, remoteAddress = '10.0.0.1', signal?: AbortSignal) =>
    app.inject({ url: `/${name}`, remoteAddress, signal }).then(({ body }) => body);
  // Waits for turns of the event loop, as the faked timers stand still.
  const isBegun = async (count: number) => {
    for (let turn = 0; turn < 1000; turn++) await new Promise((resolve) => setImmediate(resolve));
    expect(begun).toHaveLength(count);
  };

  const atOnce = 300;
  const files = Array.from({ length: 3 * atOnce + 20 }, (_, index) => ask(`${index}`));
  await isBegun(atOnce);
  const hangUp = new AbortController();
  const forgotten = ask('forgotten', undefined, hangUp.signal).catch(() => 'nothing');
  const last = ask('last');
  // Other addresses don't have to wait, and the machine itself never does.
  const others = Array.from({ length: 60 }, (_, index) => ask('own', index ? '127.0.0.1' : '10.0.0.2'));
  await isBegun(atOnce + 60);
  hangUp.abort();
  expect(await forgotten).toBe('nothing');

  // A file that has arrived makes room, and so does one that takes longer than two seconds.
  for (const end of ends.splice(0)) end();
  await isBegun(2 * atOnce + 60);
  vi.advanceTimersByTime(2000);
  await isBegun(3 * atOnce + 60);
  vi.advanceTimersByTime(2000);
  await isBegun(files.length + 61);
  for (const end of ends) end();
  expect(await Promise.all([...files, last])).toEqual([...files.map((_, index) => `/${index}`), '/last']);
  await Promise.all(others);
  expect(begun).not.toContain('/forgotten');
  await app.close();
});

test('only four files are opened at a time, as everybody waits for that', async () => {
  const traffic = new RateLimiter(1, () => {});
  const app = fastify();
  traffic.queueFiles(app);
  let opening = 0;
  let most = 0;
  app.get('/', async () => {
    most = Math.max(most, ++opening);
    await pause(1);
    opening--;
    return 'file';
  });
  const files = Array.from({ length: 50 }, (_, index) =>
    app.inject({ url: '/', remoteAddress: `10.0.0.${index % 5}` }),
  );
  expect((await Promise.all(files)).every(({ body }) => body === 'file')).toBe(true);
  expect(most).toBe(4);
  await app.close();
});
