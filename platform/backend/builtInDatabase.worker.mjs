import { createHash } from 'node:crypto';
import { chmodSync, mkdirSync, realpathSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { parentPort, workerData } from 'node:worker_threads';
import { PGlite } from '@electric-sql/pglite';
import { holdsPanic } from './holdsPanic.mjs';

// A thread of its own, as it keeps the processor busy for whole seconds when it starts.

const CLOSE = 'X'.charCodeAt(0);
const PATIENCE = 10_000;

/** Two processes in one folder would destroy it. The system lets go of a socket with its process, unlike a file. */
async function lock(folder) {
  const name = `hearthmoor-${createHash('sha256').update(realpathSync(folder)).digest('hex').slice(0, 16)}`;
  const path = process.platform === 'win32' ? `\\\\.\\pipe\\${name}` : join(tmpdir(), name);
  for (const until = Date.now() + PATIENCE; Date.now() < until; await pause(100)) {
    const server = createServer((socket) => socket.destroy());
    const isOurs = await new Promise((done) => {
      server.once('error', () => done(false)).listen(path, () => done(true));
    });
    if (isOurs) return server;
    const isHeld = await new Promise((done) => {
      const socket = connect(path, () => done(true)).once('error', () => done(false));
      socket.once('connect', () => socket.destroy());
    });
    if (!isHeld) rmSync(path, { force: true });
  }
  throw new Error(`Another process uses the database in ${folder}`);
}

/** What players have stored is nobody else's on this machine. */
const OWNER_ONLY = 0o700;

mkdirSync(workerData, { recursive: true, mode: OWNER_ONLY });
chmodSync(workerData, OWNER_ONLY);
const held = await lock(workerData);
const database = await PGlite.create({ dataDir: workerData });
// A statement is planned once, maybe while its tables were small enough to be read whole.
await database.exec('SET enable_seqscan = off');

let last = Promise.resolve();

async function answer(message) {
  if (message[0] === CLOSE) {
    await database.close();
    held.close();
    parentPort.close();
    return;
  }
  const reply = await database.execProtocolRaw(message);
  parentPort.postMessage(reply);
  // On a full disk, say. A server would end here, too; the next start brings back all that was confirmed.
  if (holdsPanic(reply)) process.exit();
}

parentPort.on('message', (message) => {
  last = last.then(() => answer(message));
});
parentPort.postMessage('open');
