import { beginContent, checkNode, fail, install, readPort } from './setup.mjs';

checkNode();
install();
const content = beginContent();
await content.firstHour;

const port = readPort();
const { tsImport } = await import('tsx/esm/api');
const { addPublic, buildPage } = await tsImport('./build.ts', import.meta.url);
await buildPage();

process.env.PORT = String(port);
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
