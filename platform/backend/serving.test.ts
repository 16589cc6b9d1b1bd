import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import fastify from 'fastify';
import { afterEach, beforeEach, expect, test } from 'vitest';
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
  writeFileSync(join(page, 'index.html'), 'start');
  writeFileSync(join(page, 'assets/index-Ab3_x-9z.js'), 'play()');
  writeFileSync(join(page, 'assets/index-Ab3_x-9z.js.br'), brotliCompressSync('play()'));
  const app = fastify();
  await servePage(app, page);
  const get = (url: string) => app.inject({ url, headers: { 'accept-encoding': 'br' } });

  const start = await get('/');
  expect([start.body, start.headers['cache-control']]).toEqual(['start', 'no-cache']);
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
