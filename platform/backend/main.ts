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

const { address } = await startBackend({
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
