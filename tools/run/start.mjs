import '../../platform/backend/endWithNpm.mjs';
import { networkInterfaces } from 'node:os';
import { join } from 'node:path';
import {
  beginContent,
  checkPort,
  checkSystem,
  fail,
  holdDatabase,
  install,
  readPort,
  root,
} from './setup.mjs';

/** This machine's addresses in its networks. */
const findAddresses = () =>
  Object.values(networkInterfaces())
    .flat()
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => address);

checkSystem();
const port = readPort();
const { BACKEND_FOLDER = join(root, '.cache', 'backend'), BACKEND_SECRET, DATABASE_URL, HOST } = process.env;
const databaseLock = DATABASE_URL ? null : await holdDatabase(BACKEND_FOLDER);
await checkPort(port, HOST);
await install();
const content = beginContent();
content.all.catch((error) => fail(error.message));
await content.firstHour;

const { tsImport } = await import('tsx/esm/api');
const { addPublic, buildPage } = await tsImport('./build.ts', import.meta.url);
const { startBackend } = await tsImport('../../platform/backend/startBackend.ts', import.meta.url);

// From here on, the backend itself locks its folder.
if (databaseLock) databaseLock.close();
try {
  const { address, database } = await startBackend({
    port,
    host: HOST,
    folder: BACKEND_FOLDER,
    databaseUrl: DATABASE_URL,
    secret: BACKEND_SECRET,
    page: 'dist',
    pageBuilt: buildPage(),
  });
  // A player who opens the address at once finds his record. If the database is silent, he plays without it.
  await database.query('SELECT 1').catch(() => {});
  // Begins a new line, as the last one still counts the pictures of later rooms.
  console.log(`\nHearthmoor is at ${address}/`);
  if (HOST === '0.0.0.0')
    for (const own of findAddresses()) console.log(`On phones in the same network: http://${own}:${port}/`);
} catch ({ message }) {
  fail(`The game could not be started: ${message}`);
}
// The rooms that come later are drawn while the first ones are played.
await content.all;
await addPublic();
