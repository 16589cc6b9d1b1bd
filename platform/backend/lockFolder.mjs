import { createHash, randomBytes } from 'node:crypto';
import { readdirSync, realpathSync, rmSync, statSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';

const TIMEOUT = 10_000;
const MINUTE = 60_000;

/**
 * Locks the folder until the result is closed, as two processes would destroy its data. Unlike a file, a
 * socket is released when its process ends.
 */
export async function lockFolder(folder, timeout = TIMEOUT) {
  const name = `hearthmoor-${createHash('sha256').update(realpathSync(folder)).digest('hex').slice(0, 16)}`;
  const take = process.platform === 'win32' ? takePipe : takeSocket;
  // The random pause keeps two processes that met from meeting again.
  for (const until = Date.now() + timeout; Date.now() < until; await pause(500 * Math.random())) {
    const held = await take(name);
    if (held) return held;
  }
  throw new Error(`The database in ${folder} is in use by another process; stop that one first`);
}

/** Only one process can have a pipe of that name. */
const takePipe = (name) => listen(`\\\\.\\pipe\\${name}`).catch(() => null);

/** Opens its own socket before it looks for others: of two that start together, one sees the other. */
async function takeSocket(name) {
  const own = `${name}-${randomBytes(4).toString('hex')}`;
  const held = await listen(join(tmpdir(), own));
  const all = readdirSync(tmpdir()).filter((one) => one.startsWith(name));
  const others = all.filter((one) => one !== own).map((one) => join(tmpdir(), one));
  // If our own file is missing, others can't see it either.
  const isFree = all.includes(own) && !(await Promise.all(others.map(isHeld))).includes(true);
  if (isFree) return held;
  held.close();
  return null;
}

function listen(path) {
  const server = createServer((socket) => socket.destroy());
  return new Promise((resolve, reject) => {
    server.once('error', reject).listen(path, () => resolve(server));
  });
}

async function isHeld(path) {
  const since = statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? Date.now();
  const failure = await new Promise((done) => {
    const socket = connect(path, () => done(null)).once('error', ({ code }) => done(code));
    socket.once('connect', () => socket.destroy());
  });
  const isUnanswered = failure === 'ECONNREFUSED' || failure === 'ENOENT';
  // A new socket may not answer yet. Its process will look for others later, and find ours.
  if (isUnanswered && Date.now() - since > MINUTE) rmSync(path, { force: true });
  return !isUnanswered;
}
