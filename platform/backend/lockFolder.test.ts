import { fork } from 'node:child_process';
import { createHash } from 'node:crypto';
import { type EventEmitter, once } from 'node:events';
import { mkdirSync, mkdtempSync, realpathSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { lockFolder } from './lockFolder.mjs';

let folder: string;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'lock-'));
});
afterEach(() => {
  vi.restoreAllMocks();
  rmSync(folder, { recursive: true });
});

/** Starts a process that holds the folder until it is killed. As in a container, it has a `/tmp` of its own. */
async function holdElsewhere() {
  const program = join(folder, 'hold.mjs');
  const lock = new URL('lockFolder.mjs', import.meta.url);
  writeFileSync(
    program,
    `import { lockFolder } from "${lock}";
     await lockFolder(${JSON.stringify(folder)});
     process.send('held');`,
  );
  const holder = fork(program, { execArgv: [], env: { ...process.env, TMPDIR: folder } });
  await once(holder, 'message');
  return async () => {
    holder.kill('SIGKILL');
    await once(holder, 'exit');
  };
}

/** Delays the error events of refused connections, each by the next of `delays`, in milliseconds. */
function slowDown(delays: number[]): void {
  const sockets: EventEmitter = Socket.prototype;
  const { emit } = sockets;
  vi.spyOn(sockets, 'emit').mockImplementation(function (this: Socket, event, ...news) {
    const tell = () => emit.call(this, event, ...news);
    const delay = event === 'error' && delays.shift();
    return delay ? Boolean(setTimeout(tell, delay)) : tell();
  });
}

test('a folder stays locked until the process that locked it ends, even if it is killed', async () => {
  const kill = await holdElsewhere();
  await expect(lockFolder(folder, 100)).rejects.toThrow('in use by another process');
  await kill();
  (await lockFolder(folder)).close();
  // Closing a lock releases the folder, too.
  (await lockFolder(folder)).close();
});

test('after a crash, only one of two simultaneous attempts gets the folder, even if one is slow', async () => {
  const kill = await holdElsewhere();
  await kill();
  slowDown([10, 400]);
  const starts = await Promise.allSettled([lockFolder(folder, 3000), lockFolder(folder, 3000)]);
  const held = starts.flatMap((start) => (start.status === 'fulfilled' ? [start.value] : []));
  for (const one of held) one.close();
  expect(held).toHaveLength(1);
});

test('a folder can be locked although its name has more bytes than letters', async () => {
  // Below it, a socket's path would be a few bytes too long.
  const database = join(folder, 'ж'.repeat(28), 'database');
  mkdirSync(database, { recursive: true });
  (await lockFolder(database, 100)).close();
});

test('a game that has run since before the last update keeps its folder', async () => {
  // Its lock was named after the folder's path.
  const name = createHash('sha256').update(realpathSync(folder)).digest('hex').slice(0, 16);
  const former = createServer().listen(join(tmpdir(), `hearthmoor-${name}-0`));
  await once(former, 'listening');
  await expect(lockFolder(folder, 100)).rejects.toThrow('in use by another process');
  former.close();
});
