import { chmodSync, mkdirSync } from 'node:fs';
import { parentPort, workerData } from 'node:worker_threads';
import { PGlite } from '@electric-sql/pglite';
import { holdsPanic } from './holdsPanic.mjs';
import { lockFolder } from './lockFolder.mjs';

// Runs in a thread of its own, as the database keeps the processor busy for whole seconds when it starts.

/** The type of the message with which a PostgreSQL client ends its connection. */
const CLOSE = 'X'.charCodeAt(0);

/** Nobody else on this machine may read what players have stored. */
const OWNER_ONLY = 0o700;

mkdirSync(workerData, { recursive: true, mode: OWNER_ONLY });
chmodSync(workerData, OWNER_ONLY);
const lock = await lockFolder(workerData);
const database = await PGlite.create({ dataDir: workerData });
// A statement is planned once, maybe while its tables were small enough to be read whole.
await database.exec('SET enable_seqscan = off');

let latest = Promise.resolve();

async function answer(message) {
  if (message[0] === CLOSE) {
    await database.close();
    lock.close();
    parentPort.close();
    return;
  }
  // Streamed, because the database would otherwise keep all answers it has ever given.
  // Each part is only valid during the call, so it is copied.
  const parts = [];
  await database.execProtocolRawStream(message, { onRawData: (part) => parts.push(part.slice()) });
  const reply = Buffer.concat(parts);
  parentPort.postMessage(reply);
  // A PostgreSQL server also stops after a panic, for example on a full disk. This ends only the thread. The
  // next start restores all confirmed data.
  if (holdsPanic(reply)) process.exit();
}

parentPort.on('message', (message) => {
  latest = latest.then(() => answer(message));
});
parentPort.postMessage('open');
