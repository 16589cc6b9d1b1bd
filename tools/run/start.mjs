import { join } from 'node:path';
import { beginContent, checkNode, fail, holdDatabase, install, readPort, root } from './setup.mjs';

checkNode();
const port = readPort();
const { BACKEND_FOLDER = join(root, '.cache', 'backend'), DATABASE_URL } = process.env;
const held = DATABASE_URL ? null : await holdDatabase(BACKEND_FOLDER);
install();
const content = beginContent();
content.all.catch((error) => fail(error.message));
await content.firstHour;

const { tsImport } = await import('tsx/esm/api');
const { addPublic, buildPage } = await tsImport('./build.ts', import.meta.url);
await buildPage();

Object.assign(process.env, { PORT: port, BACKEND_FOLDER });
if (held) held.close();
try {
  await tsImport('../../platform/backend/main.ts', import.meta.url);
} catch (error) {
  fail(
    error.code === 'EADDRINUSE'
      ? `Port ${port} is in use; choose another one: PORT=${port + 1} npm start`
      : `The game could not be started: ${error.message}`,
  );
}
// The rooms that come later are drawn while the first ones are played.
await content.all;
await addPublic();
