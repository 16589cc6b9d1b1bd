import '../../platform/backend/endWithNpm.mjs';
import { join } from 'node:path';
import { checkPort, checkSystem, holdDatabase, install, makeContent, readPort, root } from './setup.mjs';

checkSystem();
const port = readPort();
const folder = join(root, '.cache', 'backend');
const databaseLock = await holdDatabase(folder);
await checkPort(port);
await install();
await makeContent();

const { tsImport } = await import('tsx/esm/api');
const { startBackend } = await tsImport('../../platform/backend/startBackend.ts', import.meta.url);
databaseLock.close();
const backend = await startBackend({ folder });
process.env.VITE_BACKEND_URL ??= '/api/v1/';
process.env.VITE_CHAMPIONSHIP_URL ??= '/api/championship';

const { createServer } = await import('vite');
const server = await createServer({ server: { port, strictPort: true, proxy: { '/api': backend.address } } });
await server.listen();
console.log(`Hearthmoor (development) is at http://127.0.0.1:${port}/`);
