import { existsSync } from 'node:fs';
import { setTimeout as pause } from 'node:timers/promises';
import { startBackend } from './startBackend';

const {
  PORT = '8080',
  HOST,
  DATABASE_URL,
  BACKEND_SECRET,
  BACKEND_FOLDER = '.cache/backend',
  PROXIES = '',
  npm_lifecycle_event: npmScript,
} = process.env;

/** PostgreSQL's error code for a missing permission. */
const NOT_ALLOWED = '42501';
/** Milliseconds. Most hosts kill a process that hasn't ended after ten seconds. */
const LONGEST_END = 8000;

// When the disk with the log is full, players can go on playing.
for (const stream of [process.stdout, process.stderr]) stream.on('error', () => {});

const page = existsSync('dist/index.html') ? 'dist' : undefined;
const { address, database, finish } = await startBackend({
  port: Number(PORT),
  host: HOST,
  folder: BACKEND_FOLDER,
  databaseUrl: DATABASE_URL,
  secret: BACKEND_SECRET,
  proxies: PROXIES.split(',')
    .map((proxy) => proxy.trim())
    .filter(Boolean),
  page,
});
const start = `Hearthmoor is at ${address}/${page ? '' : ' without its page, as there is no folder dist'}\n`;
process.stdout.write(start, (error) => {
  // npm writes first, and ends if it can't. It would leave behind a backend that no signal reaches.
  if (error && npmScript) process.exit(1);
});
// A container loses its folders with each update, and all players would begin anew.
if (!DATABASE_URL)
  console.warn(`DATABASE_URL is not set: all players' games are only in the folder ${BACKEND_FOLDER}`);

// A server that is down comes back, but a missing permission would never mend itself.
database.open().catch((error: { code?: string }) => {
  if (error.code !== NOT_ALLOWED) return;
  console.error(
    'The user in DATABASE_URL must own the database and its tables; create it with CREATE DATABASE … OWNER …',
  );
  process.exit(1);
});

// Updates stop the process while people save and pay.
process.on('SIGTERM', async () => {
  await Promise.race([finish(), pause(LONGEST_END)]);
  process.exit();
});
