import { existsSync } from 'node:fs';
import { startBackend } from './startBackend';

const {
  PORT = '8080',
  HOST,
  DATABASE_URL,
  BACKEND_SECRET,
  BACKEND_FOLDER = '.cache/backend',
  PROXIES = '',
} = process.env;

/** PostgreSQL's error code for a missing permission. */
const NOT_ALLOWED = '42501';

const { address, database } = await startBackend({
  port: Number(PORT),
  host: HOST,
  folder: BACKEND_FOLDER,
  databaseUrl: DATABASE_URL,
  secret: BACKEND_SECRET,
  proxies: PROXIES.split(',')
    .map((proxy) => proxy.trim())
    .filter(Boolean),
  page: existsSync('dist/index.html') ? 'dist' : undefined,
});
console.log(`Hearthmoor is at ${address}/`);

// A server that is down comes back, but a missing permission would never mend itself.
database.open().catch((error: { code?: string }) => {
  if (error.code !== NOT_ALLOWED) return;
  console.error('The user in DATABASE_URL must own the database; create it with CREATE DATABASE … OWNER …');
  process.exit(1);
});
