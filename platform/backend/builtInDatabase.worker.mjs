import { chmodSync, mkdirSync } from 'node:fs';
import { parentPort, workerData } from 'node:worker_threads';
import { PGlite } from '@electric-sql/pglite';
import { holdsPanic } from './holdsPanic.mjs';
import { lockFolder } from './lockFolder.mjs';

// A thread of its own, as it keeps the processor busy for whole seconds when it starts.

const CLOSE = 'X'.charCodeAt(0);

/** What players have stored is nobody else's on this machine. */
const OWNER_ONLY = 0o700;

mkdirSync(workerData, { recursive: true, mode: OWNER_ONLY });
chmodSync(workerData, OWNER_ONLY);
const held = await lockFolder(workerData);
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
  // Unless they are streamed, the database remembers all answers it has ever given.
  const parts = [];
  await database.execProtocolRawStream(message, { onRawData: (part) => parts.push(part.slice()) });
  const reply = Buffer.concat(parts);
  parentPort.postMessage(reply);
  // On a full disk, say. A server would end here, too; the next start brings back all that was confirmed.
  if (holdsPanic(reply)) process.exit();
}

parentPort.on('message', (message) => {
  last = last.then(() => answer(message));
});
parentPort.postMessage('open');
