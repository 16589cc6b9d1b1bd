import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { chownSync, existsSync, mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { connect, createServer, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import pg from 'pg';

/** Debian keeps the server's programs off the PATH. */
const DEBIAN_FOLDER = '/usr/lib/postgresql';
/** The server refuses to run as root. */
const NOBODY = 65534;
/** Runs a program until nobody holds its file descriptor 3 any more, even if its starter was killed. */
const UNTIL_RELEASED = '(read line; kill -INT $$) <&3 & exec "$0" "$@" 3<&-';
/** Tests read errors in English, and the machine's own language may be set but not installed. */
const NEW_DATABASE = ['-U', 'postgres', '-A', 'trust', '--locale=C', '--encoding=UTF8'];
const TEST_SETTINGS = ['-c', 'fsync=off', '-c', 'listen_addresses=127.0.0.1'];

function findPrograms(): string | undefined {
  const debian = existsSync(DEBIAN_FOLDER)
    ? readdirSync(DEBIAN_FOLDER).map((version) => join(DEBIAN_FOLDER, version, 'bin'))
    : [];
  const folders = [...debian, ...(process.env['PATH'] ?? '').split(delimiter)];
  return folders.find((folder) => existsSync(join(folder, 'initdb')));
}

/** Starts a PostgreSQL server for one test file. Returns null where the machine has no such program. */
export async function startPostgres() {
  const programs = findPrograms();
  if (!programs) return null;
  const folder = mkdtempSync(join(tmpdir(), 'postgres-'));
  const user = process.getuid?.() === 0 ? { uid: NOBODY, gid: NOBODY } : {};
  if (user.uid) chownSync(folder, user.uid, user.gid);
  const options = { ...user, cwd: folder };
  const made = spawnSync(join(programs, 'initdb'), ['-D', folder, ...NEW_DATABASE], options);
  if (made.status !== 0) throw new Error(`initdb: ${made.stderr}`);

  const port = await freePort();
  const args = ['-D', folder, '-p', String(port), '-k', folder, ...TEST_SETTINGS];
  const server = spawn('sh', ['-c', UNTIL_RELEASED, join(programs, 'postgres'), ...args], {
    ...options,
    stdio: ['ignore', 'ignore', 'ignore', 'pipe'],
  });
  const url = `postgres://postgres@127.0.0.1:${port}/postgres`;
  while (!(await answers(url))) {
    if (server.exitCode !== null) throw new Error('The PostgreSQL server has not started');
    await pause(50);
  }
  return {
    url,
    async close() {
      const isOver = once(server, 'exit');
      server.stdio[3]!.destroy();
      await isOver;
      rmSync(folder, { recursive: true });
    },
  };
}

/** Opens a proxy that can fall silent: nothing gets through any more, and neither end is told. */
export async function openProxy(url: string) {
  const { hostname, port } = new URL(url);
  const ends = new Set<Socket>();
  const silent = new Set<Socket>();
  let isSilent = false;
  /** Part of the statement whose answer gets lost, or '' for none. */
  let lastWords = '';
  const proxy = createServer((near) => {
    const far = connect(Number(port), hostname);
    if (isSilent) silent.add(near);
    near.on('data', (data) => {
      if (silent.has(near)) return;
      far.write(data);
      if (!lastWords || !data.includes(lastWords)) return;
      lastWords = '';
      silent.add(near);
    });
    far.on('data', (data) => {
      if (!silent.has(near)) near.write(data);
    });
    const hangUp = () => {
      if (silent.has(near)) return;
      near.destroy();
      far.destroy();
    };
    for (const end of [near, far]) ends.add(end.on('error', () => {}).on('close', hangUp));
  });
  proxy.listen(0, '127.0.0.1');
  await once(proxy, 'listening');
  const own = new URL(url);
  own.port = String((proxy.address() as { port: number }).port);
  return {
    url: own.href,
    fallSilent() {
      isSilent = true;
      for (const end of ends) silent.add(end);
    },
    /** Lets new connections through again. */
    mend() {
      isSilent = false;
    },
    /** Passes on the next statement with these words, but not its answer. */
    loseAnswerTo(words: string) {
      lastWords = words;
    },
    async close() {
      for (const end of ends) end.destroy();
      proxy.close();
      await once(proxy, 'close');
    },
  };
}

async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as { port: number };
  server.close();
  return port;
}

async function answers(url: string): Promise<boolean> {
  const client = new pg.Client(url);
  const isThere = await client.connect().then(
    () => true,
    () => false,
  );
  await client.end().catch(() => {});
  return isThere;
}
