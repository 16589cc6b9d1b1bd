import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { connect, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { setTimeout as pause } from 'node:timers/promises';
import { Worker } from 'node:worker_threads';
import { brotliCompressSync, gzipSync } from 'node:zlib';
import fastify from 'fastify';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import packages from '../../package.json';
import { newAccount, spawnBackend } from './backend.fixture';
import { Database } from './Database';
import { deviceIdRoutes } from './deviceIdRoutes';
import { holdsPanic } from './holdsPanic.mjs';
import { Players } from './Players';
import { newSignIn, readSecret } from './SignIns';
import { servePage } from './servePage';
import { type RunningBackend, startBackend } from './startBackend';

let folder: string;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'backend-'));
});
afterEach(() => rmSync(folder, { recursive: true }));

test('the game is served compressed, its scripts are cached for long, and no file beside its folder is served', async () => {
  const page = join(folder, 'page');
  mkdirSync(join(page, 'assets'), { recursive: true });
  writeFileSync(join(folder, 'secret'), 'SECRET');
  writeFileSync(join(page, 'index.html'), 'start<script>play()</script>');
  writeFileSync(join(page, 'assets/index-Ab3_x-9z.js'), 'play()');
  writeFileSync(join(page, 'assets/index-Ab3_x-9z.js.br'), brotliCompressSync('play()'));
  const app = fastify();
  await servePage(app, page);
  const get = (url: string) => app.inject({ url, headers: { 'accept-encoding': 'br' } });

  const start = await get('/');
  expect(start.body).toContain('start');
  const hashOf = (script: string) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`;
  expect(start.headers).toMatchObject({
    'cache-control': 'no-cache, no-transform',
    'x-content-type-options': 'nosniff',
    'referrer-policy': 'same-origin',
    'content-security-policy': expect.stringMatching(
      /^script-src 'self' ('sha256-\S+ ?)+; .*frame-ancestors 'none'$/,
    ),
  });
  expect(start.headers['content-security-policy']).toContain(hashOf('play()'));
  // As a new version does.
  writeFileSync(join(page, 'index.html'), '<script>playOn()</script>');
  expect((await get('/')).headers['content-security-policy']).toContain(hashOf('playOn()'));
  const script = await get('/assets/index-Ab3_x-9z.js');
  expect(script.rawPayload).toEqual(brotliCompressSync('play()'));
  expect(script.headers).toMatchObject({
    'content-encoding': 'br',
    'cache-control': 'public, max-age=31536000, immutable',
  });
  // Files of an older version are gone, but asking whether a bundle has pictures must not look like a fault.
  const statusOf = async (url: string) => (await get(url)).statusCode;
  expect(await statusOf('/assets/content-Zz3_x-9z.js?1766700000')).toBe(404);
  expect(await statusOf('/art/people/0123456789abcdef0123.webp')).toBe(404);
  expect(await statusOf('/art/room-none/index.json')).toBe(200);
  expect((await get('//')).headers.location).toBe('/');
  for (const path of ['/secret', '/../secret', '/..%2fsecret', '/%2e%2e%2fsecret', '/..%5csecret']) {
    expect((await get(path)).body).not.toContain('SECRET');
  }
  await app.close();
});

test('a new page replaces an old one of the same length, even where all files have the same date', async () => {
  const page = join(folder, 'index.html');
  const get = async (text: string, headers = {}) => {
    writeFileSync(page, text);
    utimesSync(page, new Date(0), new Date(0));
    const app = fastify();
    await servePage(app, folder);
    const answer = await app.inject({ url: '/', headers });
    await app.close();
    return answer;
  };
  const { etag = '', 'last-modified': date = '' } = (await get('old')).headers;
  const known = { 'if-none-match': etag, 'if-modified-since': date };
  expect((await get('new', known)).body).toBe('new');
});

describe('the id of a device', () => {
  const app = fastify({ trustProxy: true });
  deviceIdRoutes(app);
  const ask = (method: 'GET' | 'PUT' | 'DELETE', headers: Record<string, string>, payload?: object) =>
    app.inject({ method, url: '/device-id', headers, payload });
  const own = { 'sec-fetch-site': 'same-origin' };
  const id = 'a1-b2';

  test('is kept in a cookie that no script can read, until it is deleted', async () => {
    const { headers } = await ask('PUT', { ...own, 'x-forwarded-proto': 'https' }, { id });
    const cookie = `deviceId=${id}; Max-Age=31536000; HttpOnly; SameSite=Strict; Secure`;
    expect(headers['set-cookie']).toEqual([cookie, `${cookie}; Path=/`]);
    expect(String((await ask('PUT', own, { id })).headers['set-cookie'])).not.toContain('Secure');
    expect((await ask('PUT', own, { id: 'a; Domain=example' })).statusCode).toBe(400);
    const gone = expect.stringContaining('deviceId=; Max-Age=0');
    expect((await ask('DELETE', own)).headers['set-cookie']).toEqual([gone, gone]);
  });

  test('is sent only to a page of the same address', async () => {
    for (const [site, expected] of [
      ['same-origin', id],
      ['same-site', undefined],
      ['none', undefined],
    ] as const) {
      const reply = await ask('GET', { 'sec-fetch-site': site, cookie: `other=1; deviceId=${id}` });
      expect(reply.json().payload).toBe(expected);
    }
    expect((await ask('PUT', {}, { id })).headers).not.toHaveProperty('set-cookie');
  });
});

test('a secret cut short by a full disk is replaced, and a complete one is kept', () => {
  writeFileSync(join(folder, 'secret'), '');
  const secret = readSecret(folder);
  expect(secret).toHaveLength(32);
  expect(readSecret(folder)).toEqual(secret);
});

test('backends that share a database need a shared secret, and a short one is refused', async () => {
  const databaseUrl = 'postgres://localhost/none';
  await expect(startBackend({ folder, databaseUrl })).rejects.toThrow('BACKEND_SECRET');
  await expect(startBackend({ folder, databaseUrl, secret: 'short' })).rejects.toThrow('too short');
});

test('the backend goes on when its log cannot be written, as on a full disk', async () => {
  const backend = spawnBackend('postgres://127.0.0.1:1/none', 'pipe');
  const isOver = once(backend, 'exit');
  // The first line there says that the database can't be opened.
  backend.stderr!.destroy();
  const [line] = (await once(createInterface(backend.stdout!), 'line')) as [string];
  expect((await fetch(`${/http:[^ ]*/.exec(line)![0]}api/v1/time`)).status).toBe(200);
  backend.kill();
  await isOver;
});

test('the backend ends when npm could not write to the log either, as npm has ended then', async () => {
  vi.stubEnv('npm_lifecycle_event', 'backend');
  const backend = spawnBackend('postgres://127.0.0.1:1/none');
  vi.unstubAllEnvs();
  backend.stdout!.destroy();
  expect(await once(backend, 'exit')).toEqual([1, null]);
});

describe('a running backend', () => {
  /** Milliseconds that the backend waits for a client. */
  const PATIENCE = 1000;
  const LARGE = 32_000_000;
  let home: string;
  let backend: RunningBackend;
  const lines: string[] = [];

  beforeAll(async () => {
    home = mkdtempSync(join(tmpdir(), 'backend-'));
    mkdirSync(join(home, 'database'), { mode: 0o755 });
    writeFileSync(join(home, 'index.html'), '');
    writeFileSync(join(home, 'large.bin'), Buffer.alloc(LARGE));
    writeFileSync(join(home, 'game.js'), 'play();'.repeat(1000));
    writeFileSync(join(home, 'game.js.gz'), gzipSync('packed'));
    const log = (line: string) => void lines.push(line);
    backend = await startBackend({ folder: home, page: home, timeout: PATIENCE, log });
    await backend.database.open();
  });
  afterAll(async () => {
    await backend.close();
    rmSync(home, { recursive: true });
  });

  function call(request: string): Socket {
    const { hostname, port } = new URL(backend.address);
    const line = connect(Number(port), hostname).on('error', () => {});
    line.write(request);
    return line;
  }

  /** Reads some megabytes a second. Resolves with the number of bytes that came. */
  async function readSlowly(line: Socket): Promise<number> {
    line.on('data', () => {
      line.pause();
      setTimeout(() => line.resume(), 5);
    });
    line.resume();
    if (!line.closed) await once(line, 'close');
    return line.bytesRead;
  }

  // Windows has no such file modes.
  test.runIf(process.platform !== 'win32')(
    "closes the players' records to other users of the machine",
    () => {
      expect(statSync(join(home, 'database')).mode & 0o777).toBe(0o700);
    },
  );

  test.each([
    ['gzip', ['gzip', 'packed']],
    ['deflate', [null, 'play();'.repeat(1000)]],
  ])('serves a copy packed with %s if there is one, else the file itself', async (encoding, expected) => {
    const get = async () => {
      const reply = await fetch(`${backend.address}/game.js`, { headers: { 'accept-encoding': encoding } });
      return [reply.headers.get('content-encoding'), await reply.text()];
    };
    // On a busy machine the first requests may time out.
    await expect.poll(get).toEqual(expected);
  });

  test('reads no body that is sent to the page', async () => {
    const headers = { 'content-type': 'application/json' };
    // A parser would refuse this.
    const reply = await fetch(`${backend.address}/room`, { method: 'POST', headers, body: '{' });
    expect(reply.status).toBe(200);
  });

  test.each(['GET', 'POST', 'PROPFIND'])(
    "doesn't answer a %s with the page where the API lacks a route",
    async (method) => {
      const reply = await fetch(`${backend.address}/api/v1/none`, { method });
      expect([reply.status, await reply.json()]).toMatchObject([404, { success: false }]);
    },
  );

  test('lets no proxy keep its answers, such as the id of a device', async () => {
    const headers = { 'sec-fetch-site': 'same-origin', cookie: 'deviceId=a1-b2' };
    const reply = await fetch(`${backend.address}/api/v1/device-id`, { headers });
    expect(await reply.json()).toMatchObject({ payload: 'a1-b2' });
    expect(reply.headers.get('cache-control')).toBe('no-store');
  });

  test('hears what a proxy says after a thousand headers of a client', async () => {
    // Names and values in turn.
    const own = ['Host', 'x', 'Sec-Fetch-Site', 'same-origin', ...Array(2000).fill('X')];
    const headers = [...own, 'X-Forwarded-Proto', 'https'];
    const asking = request(`${backend.address}/api/v1/device-id`, { method: 'DELETE', headers }).end();
    const [reply] = await once(asking, 'response');
    reply.resume();
    expect(reply.headers['set-cookie']).toContainEqual(expect.stringContaining('Secure'));
  });

  test('closes the connection of a request that stays incomplete', async () => {
    const half = call('POST /api/v2/users/load HTTP/1.1\r\nHost: x\r\nContent-Length: 100\r\n\r\n[');
    half.resume();
    await once(half, 'close');
  });

  test('closes a connection that sends more requests before it has its answer', async () => {
    const line = call('GET /api/v1/time HTTP/1.1\r\nHost: x\r\n\r\n'.repeat(1000));
    let heard = '';
    line.on('data', (data) => {
      heard += data;
    });
    await new Promise((resolve) => line.on('close', resolve));
    expect(heard.split('serverTime').length - 1).toBeLessThan(2);
  });

  test('handles no request of unknown origin, as from clients that have hung up', async () => {
    for (let count = 0; count < 20; count++) {
      const line = call('GET /api/gone HTTP/1.1\r\nHost: x\r\n\r\n');
      line.once('connect', () => line.resetAndDestroy());
      await once(line, 'close');
    }
    await fetch(backend.address);
    expect(lines).not.toContainEqual(expect.stringMatching(/^undefined/));
  });

  test('says little about an address with many refused calls, and still mentions others', async () => {
    const ask = (address: string) =>
      fetch(`${backend.address}/api/none`, { headers: { 'x-forwarded-for': address } });
    await Promise.allSettled(Array.from({ length: 100 }, () => ask('10.0.0.1')));
    await ask('10.0.0.2');
    const count = (address: string) => lines.filter((line) => line.startsWith(address)).length;
    await expect.poll(() => count('10.0.0.2')).toBe(1);
    expect(count('10.0.0.1')).toBeLessThan(30);
  });

  test('drops answers that are not read in time, but lets a large file load slowly', async () => {
    const accounts = [newAccount(), newAccount()];
    const players = new Players(backend.database);
    const rooms = 'x'.repeat(2_000_000);
    for (const account of accounts)
      for (const createdAt of [1, 2, 3, 4, 5])
        await players.create(newSignIn(), [account], { createdAt, rooms });
    const body = JSON.stringify(accounts);
    const head = `Host: x\r\nContent-Type: application/json\r\nContent-Length: ${body.length}`;
    const load = `POST /api/v2/users/load HTTP/1.1\r\n${head}\r\n\r\n${body}`;
    const file = 'GET /large.bin HTTP/1.1\r\nHost: x\r\nConnection: close\r\n\r\n';

    const forgotten = call(file);
    // Waits until the file is being sent.
    await once(forgotten, 'readable');
    // The pause lets the backend give up `forgotten`, which nobody reads meanwhile.
    const [ofRecords] = await Promise.all([readSlowly(call(load)), pause(3 * PATIENCE)]);
    expect(ofRecords).toBeLessThan(2 * 5 * rooms.length);
    // On a busy machine the backend itself may stop for so long that the connection looks dead.
    await expect.poll(() => readSlowly(call(file))).toBeGreaterThan(LARGE);
    expect(await readSlowly(forgotten)).toBeLessThan(LARGE);
  });
});

// Windows ends processes without asking them.
test.runIf(process.platform !== 'win32')(
  'a backend that is stopped takes no more players, but answers those who have already asked',
  async () => {
    vi.stubEnv('BACKEND_FOLDER', folder);
    const backend = spawnBackend('', 'pipe');
    const isOver = once(backend, 'exit');
    const [line] = (await once(createInterface(backend.stdout!), 'line')) as [string];
    const [address] = /http:[^ ]*/.exec(line)!;
    const headers = {
      'content-type': 'application/json',
      'sec-fetch-site': 'same-origin',
      expect: '100-continue',
    };
    const asking = request(`${address}api/v1/device-id`, { method: 'PUT', headers });
    asking.flushHeaders();
    await once(asking, 'continue');
    // A proxy's connection. Its next call may be under way when the backend is stopped.
    const { hostname, port } = new URL(address);
    const proxy = connect(Number(port), hostname);
    const askAgain = async () => {
      proxy.write('GET /api/v1/time HTTP/1.1\r\nHost: game\r\n\r\n');
      return String(await once(proxy, 'data'));
    };
    expect(await askAgain()).toContain('keep-alive');
    backend.kill();
    const isOpen = () =>
      fetch(address).then(
        () => true,
        () => false,
      );
    const finishAsking = async () => {
      await expect.poll(askAgain).toContain('Connection: close');
      await expect.poll(isOpen).toBe(false);
      asking.end('{"id": "a1"}');
    };
    const [[reply]] = await Promise.all([once(asking, 'response'), finishAsking()]);
    expect(reply.statusCode).toBe(200);
    reply.resume();
    await isOver;
  },
);

test('the backend starts without development packages', () => {
  const program = packages.scripts.backend.split(' ').at(-2);
  expect(packages.dependencies).toHaveProperty(program!);
});

/** Writes a message as PostgreSQL and its clients do: type, length, text. */
const message = (type: string, text: string) => {
  const length = Buffer.alloc(4);
  length.writeInt32BE(text.length + 4);
  return Buffer.concat([Buffer.from(type), length, Buffer.from(text)]);
};

test.each([
  [
    'finds a panic after a row, in any language',
    [message('D', 'row'), message('E', 'SPANIK\0VPANIC\0C53100\0')],
    true,
  ],
  ['ignores PANIC in a row of data', [message('D', '\0VPANIC\0'), message('C', 'SELECT 1\0')], false],
  ['ignores PANIC in the text of an error', [message('E', 'SERROR\0VERROR\0MNo VPANIC\0VPANIC\0\0')], false],
])('holdsPanic %s', (_what, messages, isPanic) => {
  expect(holdsPanic(Buffer.concat(messages))).toBe(isPanic);
});

test('the built-in database does not keep its answers in memory', async () => {
  const program = new URL('builtInDatabase.worker.mjs', import.meta.url);
  const resourceLimits = { maxOldGenerationSizeMb: 100 };
  const database = new Worker(program, { workerData: folder, resourceLimits });
  await once(database, 'message');
  for (let answers = 0; answers < 50; answers++) {
    database.postMessage(message('Q', "SELECT repeat('x', 5000000)\0"));
    expect((await once(database, 'message'))[0].length).toBeGreaterThan(5_000_000);
  }
  database.postMessage(message('X', ''));
  await once(database, 'exit');
});

test('the built-in database opens where the shell asks for encrypted connections', async () => {
  vi.stubEnv('PGSSLMODE', 'require');
  const database = new Database({ folder });
  await database.open();
  await database.close();
  vi.unstubAllEnvs();
});
