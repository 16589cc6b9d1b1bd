import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { chmodSync, mkdirSync, mkdtempSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import fastify from 'fastify';
import { afterEach, beforeEach, expect, test } from 'vitest';
import packages from '../../package.json';
import { holdsPanic } from './holdsPanic.mjs';
import { readSecret } from './SignIns';
import { servePage } from './servePage';
import { startBackend } from './startBackend';

let folder: string;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'backend-'));
});
afterEach(() => rmSync(folder, { recursive: true }));

test('the built page is served compressed and kept for long, and nothing beside it is', async () => {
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
  const hash = createHash('sha256').update('play()').digest('base64');
  expect(start.headers).toMatchObject({
    'cache-control': 'no-cache',
    'x-content-type-options': 'nosniff',
    'referrer-policy': 'same-origin',
    'content-security-policy': expect.stringMatching(/^script-src 'self' .*frame-ancestors 'none'$/),
  });
  expect(start.headers['content-security-policy']).toContain(`'sha256-${hash}'`);
  const script = await get('/assets/index-Ab3_x-9z.js');
  expect(script.rawPayload).toEqual(brotliCompressSync('play()'));
  expect(script.headers).toMatchObject({
    'content-encoding': 'br',
    'cache-control': 'public, max-age=31536000, immutable',
  });
  for (const path of ['/secret', '/../secret', '/..%2fsecret', '/%2e%2e%2fsecret', '/..%5csecret']) {
    expect((await get(path)).body).not.toContain('SECRET');
  }
  await app.close();
});

test('half a secret from a full disk is not used, a whole one for ever', () => {
  writeFileSync(join(folder, 'secret'), '');
  const secret = readSecret(folder);
  expect(secret).toHaveLength(32);
  expect(readSecret(folder)).toEqual(secret);
});

test('backends that share a database share a secret, which nobody can guess', async () => {
  const databaseUrl = 'postgres://localhost/none';
  await expect(startBackend({ folder, databaseUrl })).rejects.toThrow('BACKEND_SECRET');
  await expect(startBackend({ folder, databaseUrl, secret: 'short' })).rejects.toThrow('too short');
});

test("the players' records are closed to other users of the machine, and half a request is given up", async () => {
  const records = join(folder, 'database');
  mkdirSync(records);
  chmodSync(records, 0o755);
  const { address, database, close } = await startBackend({ folder, patience: 200, log: () => {} });
  await database.open();
  expect(statSync(records).mode & 0o777).toBe(0o700);

  const { hostname, port } = new URL(address);
  const half = connect(Number(port), hostname);
  half.write('POST /api/v2/users/load HTTP/1.1\r\nHost: x\r\nContent-Length: 100\r\n\r\n[');
  half.resume();
  await once(half, 'close');
  await close();
}, 120_000);

test('the backend starts where no development packages are', () => {
  const [program] = packages.scripts.backend.split(' ');
  expect(packages.dependencies).toHaveProperty(program!);
});

const message = (type: string, text: string) => {
  const length = Buffer.alloc(4);
  length.writeInt32BE(text.length + 4);
  return Buffer.concat([Buffer.from(type), length, Buffer.from(text)]);
};

test.each([
  ['a panic after other messages', [message('D', 'row'), message('E', 'SPANIK\0VPANIC\0C53100\0')], true],
  ['a player of that name', [message('D', '\0VPANIC\0'), message('C', 'SELECT 1\0')], false],
  ['a fault that names him', [message('E', 'SERROR\0VERROR\0MNo VPANIC\0VPANIC\0\0')], false],
])('%s', (_what, messages, isPanic) => {
  expect(holdsPanic(Buffer.concat(messages))).toBe(isPanic);
});
