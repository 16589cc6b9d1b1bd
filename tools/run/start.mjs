import { checkNode, fail, install, makeContent } from './setup.mjs';

checkNode();
install();
makeContent();

const port = Number(process.env.PORT ?? 5173);
if (!Number.isInteger(port) || port < 1 || port > 65535)
  fail(`PORT must be a number from 1 to 65535, not "${process.env.PORT}".`);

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
