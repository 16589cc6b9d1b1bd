import { fork } from 'node:child_process';
import { type EventEmitter, once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { Socket } from 'node:net';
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

/** Starts a process that holds the folder until it is killed. */
async function holdElsewhere() {
  const program = join(folder, 'hold.mjs');
  const lock = new URL('lockFolder.mjs', import.meta.url);
  writeFileSync(
    program,
    `import { lockFolder } from '${lock}';
     await lockFolder(${JSON.stringify(folder)});
     process.send('held');`,
  );
  const holder = fork(program, { execArgv: [] });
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
