import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { afterAll, beforeAll, expect, test } from 'vitest';
// The types in `scripts.d.ts` only apply to paths with "run/".
import { tellOfContent } from '../run/content.mjs';

let folder: string;
let program: string;

beforeAll(() => {
  folder = mkdtempSync(join(tmpdir(), 'content-'));
  program = join(folder, 'wait.mjs');
  // Messages that were sent before the program started arrive within its first turns.
  writeFileSync(
    program,
    `import { setImmediate as turn } from 'node:timers/promises';
     import { contentOfStarter } from "${new URL('content.mjs', import.meta.url)}";
     if (process.argv[2] === 'late') for (let i = 0; i < 10; i++) await turn();
     const content = contentOfStarter();
     process.send('listening');
     await content.then(() => console.log('there'), ({ message }) => console.log(message));`,
  );
});
afterAll(() => rmSync(folder, { recursive: true }));

const there = (child: ChildProcess) => tellOfContent(child, Promise.resolve());
const none = (child: ChildProcess) => tellOfContent(child, Promise.reject(new Error('No recipe')));
const hangUp = (child: ChildProcess) => child.disconnect();
const NONE = 'The pictures could not be made';

test.each([
  ['they are there before it listens', 'late', there, 'there'],
  ['they are there while it listens', 'soon', there, 'there'],
  ['none will come, which is known before it listens', 'late', none, NONE],
  ['none will come, which is known while it listens', 'soon', none, NONE],
  ['the program that draws them has ended', 'soon', hangUp, NONE],
])('a process that waits for the pictures goes on and ends when %s', async (_, begins, tell, heard) => {
  const child = fork(program, [begins], { execArgv: [], silent: true });
  const output = text(child.stdout!);
  const ended = once(child, 'exit');
  if (begins === 'soon') await once(child, 'message');
  tell(child);
  expect([(await ended)[0], (await output).trim()]).toEqual([0, heard]);
});
