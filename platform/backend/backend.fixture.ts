import { spawn } from 'node:child_process';
import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { vi } from 'vitest';
import type { Authorization } from '#scripts/auth-service/Authorization';
import packages from '../../package.json';
import { Database } from './Database';
import { SignIns } from './SignIns';
import { startBackend } from './startBackend';

const PROCESSES = 2;
const SECRET = 'known to all processes of a test';

/**
 * Starts a backend for tests, with the built-in database. If there is the address of a PostgreSQL server, two
 * processes share that, and each use of `url` leads to the other one.
 */
export async function testBackend(databaseUrl?: string) {
  const folder = mkdtempSync(join(tmpdir(), 'backend-'));
  const lines: string[] = [];
  const log = (line: string) => void lines.push(line);
  const start = (secret = SECRET) =>
    databaseUrl ? onServer(databaseUrl, folder, log, secret) : builtIn(folder, log, secret);
  let running = await start();
  let turn = 0;
  return {
    /** Lines of the backend's log. */
    lines,
    /** Value for `backendUrl`. It is the address of the next process each time. */
    get url(): string {
      return running.urls[turn++ % running.urls.length]!;
    },
    get database(): Database {
      return running.database;
    },
    async restart(secret?: string): Promise<void> {
      await running.close();
      running = await start(secret);
    },
    async close(): Promise<void> {
      await running.close();
      rmSync(folder, { recursive: true });
    },
  };
}

export type TestBackend = Awaited<ReturnType<typeof testBackend>>;

type Log = (line: string) => void;

async function builtIn(folder: string, log: Log, secret: string) {
  const { url, database, close } = await startBackend({ folder, secret, log });
  // Opened here, so that no test has to wait for it.
  await database.open();
  return { urls: [url], database, close };
}

async function onServer(databaseUrl: string, folder: string, log: Log, secret: string) {
  const start = () => startProcess(databaseUrl, log, secret);
  const processes = await Promise.all(Array.from({ length: PROCESSES }, start));
  const database = new Database({ url: databaseUrl, folder });
  return {
    urls: processes.map(({ url }) => url),
    database,
    async close() {
      await Promise.all([database.close(), ...processes.map(({ end }) => end())]);
    },
  };
}

/** Starts a backend as `npm run backend` does. It ends with the tests, even if they are killed. */
export function spawnBackend(databaseUrl: string, errors: 'inherit' | 'pipe' = 'inherit', secret = SECRET) {
  const env = { ...process.env, DATABASE_URL: databaseUrl, PORT: '0', BACKEND_SECRET: secret };
  const [, ...args] = packages.scripts.backend.split(' ');
  return spawn(process.execPath, args, { env, stdio: ['ignore', 'pipe', errors] });
}

async function startProcess(databaseUrl: string, log: Log, secret: string) {
  const child = spawnBackend(databaseUrl, 'inherit', secret);
  const output = createInterface(child.stdout!).on('line', log);
  const [line] = (await once(output, 'line')) as [string];
  return {
    url: `${/http:[^ ]*/.exec(line)![0]}api/v1/`,
    async end() {
      const isOver = once(child, 'exit');
      child.kill();
      await isOver;
    },
  };
}

/** Returns a token with the same content, as if it had been issued that many days ago. */
export async function aged(token: string, days: number): Promise<string> {
  const signIns = new SignIns(new TextEncoder().encode(SECRET), { name: '' });
  const { signIn } = (await signIns.read(token))!;
  vi.setSystemTime(Date.now() - days * 24 * 60 * 60 * 1000);
  const old = await signIns.issue(signIn);
  vi.useRealTimers();
  return old;
}

/** Returns an account that nobody has had before, as a server's database outlives the tests. */
export const newAccount = (type = 'device'): Authorization => ({ type, userId: randomUUID() });
