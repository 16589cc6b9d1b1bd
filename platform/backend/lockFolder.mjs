import { createHash, randomBytes } from 'node:crypto';
import { readdirSync, realpathSync, statSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';

const TIMEOUT = 10_000;
const MINUTE = 60_000;
/** Bytes of a socket's path. Systems cut off what is longer, or refuse it. */
const MAX_PATH = 100;

/**
 * Locks the folder until the result is closed, as two processes would destroy its data. Unlike a file, a
 * socket is released when its process ends.
 */
export async function lockFolder(folder, timeout = TIMEOUT) {
  const path = realpathSync(folder);
  // Another container may know the folder by another path.
  const { dev, ino } = statSync(path, { bigint: true });
  const name = nameOf(`${dev} ${ino}`);
  const take = process.platform === 'win32' ? takePipe : takeSocket;
  // The random pause keeps two processes that met from meeting again.
  for (const until = Date.now() + timeout; Date.now() < until; await pause(500 * Math.random())) {
    const held = await take(name, dirname(path), nameOf(path));
    if (held) return held;
  }
  throw new Error(`The database in ${folder} is in use by another process; stop that one first`);
}

const nameOf = (text) => `hearthmoor-${createHash('sha256').update(text).digest('hex').slice(0, 16)}`;

/** Only one process can have a pipe of that name. */
const takePipe = (name) => listen(`\\\\.\\pipe\\${name}`).catch(() => null);

/**
 * Opens its own socket before it looks for others: of two that start together, one sees the other. It is beside
 * the folder if it can be, as each container has its own folder for temporary files. A game that has run since
 * before the last update may hold a socket with the former name.
 */
async function takeSocket(name, beside, formerName) {
  const own = `${name}-${randomBytes(4).toString('hex')}`;
  const place = Buffer.byteLength(join(beside, own)) > MAX_PATH ? tmpdir() : beside;
  // Not every disk holds sockets, and a full one takes no more.
  const held = await listen(join(place, own)).catch(() => listen(join(tmpdir(), own)));
  const found = [beside, tmpdir()].flatMap((folder) => findSockets(folder, name));
  const others = found.filter((path) => !path.endsWith(own)).concat(findSockets(tmpdir(), formerName));
  // If our own file is missing, others can't see it either.
  const isSeen = found.some((path) => path.endsWith(own));
  const isFree = isSeen && !(await Promise.all(others.map(isHeld))).includes(true);
  if (isFree) return held;
  held.close();
  return null;
}

function findSockets(folder, name) {
  try {
    const files = readdirSync(folder).filter((file) => file.startsWith(name));
    return files.map((file) => join(folder, file));
  } catch {
    // Only its owner may list it.
    return [];
  }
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
  // It can't be removed where its disk has become read-only.
  if (isUnanswered && Date.now() - since > MINUTE) await rm(path, { force: true }).catch(() => {});
  return !isUnanswered;
}
