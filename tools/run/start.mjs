import { join } from 'node:path';
import { checkNode, fail, install, makeContent, root } from './setup.mjs';

checkNode();
install();
makeContent();

const port = Number(process.env.PORT ?? 5173);
if (!Number.isInteger(port) || port < 1 || port > 65535)
  fail(`PORT must be a number from 1 to 65535, not "${process.env.PORT}".`);

const { tsImport } = await import('tsx/esm/api');
const { startBackend } = await tsImport('../../platform/backend/startBackend.ts', import.meta.url);
const backend = await startBackend({ folder: join(root, '.cache', 'backend') });
process.env.VITE_BACKEND_URL ??= backend.url;

const { createServer } = await import('vite');
const server = await createServer({ server: { port, strictPort: true } });
try {
  await server.listen();
} catch (error) {
  fail(
    error.message?.includes('already in use')
      ? `Port ${port} is in use; choose another one: PORT=${port + 1} npm start`
      : `The game could not be started: ${error.message}`,
  );
}
console.log(`Hearthmoor is at http://127.0.0.1:${port}/`);
console.log(`The merge board at once: http://127.0.0.1:${port}/?screen=merge`);
