// Runs before anything is installed: only Node's own modules, and syntax that an old Node can still read.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = join(dirname(fileURLToPath(import.meta.url)), '..', '..');

export function fail(message) {
  console.error(message);
  process.exit(1);
}

export function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    fail(`Hearthmoor needs Node.js 20.19 or newer; this is ${process.versions.node}.`);
  }
}

export function readPort() {
  const port = Number(process.env.PORT ?? 5173);
  if (!Number.isInteger(port) || port < 1 || port > 65535)
    fail(`PORT must be a number from 1 to 65535, not "${process.env.PORT}".`);
  return port;
}

export function run(command, args, options = {}) {
  const result = spawnSync(command, args, { cwd: root, stdio: 'inherit', ...options });
  if (result.error) fail(`Could not run ${command}: ${result.error.message}`);
  return result.status ?? 1;
}

/** Path of a command that an installed package brings. */
export function bin(name) {
  return join(root, 'node_modules', '.bin', name);
}

function lockHash() {
  const hash = createHash('sha256');
  hash.update(readFileSync(join(root, 'package-lock.json')));
  hash.update(readFileSync(join(root, 'package.json')));
  for (const name of readdirSync(join(root, 'modules', '@quorvane')).sort()) {
    const file = join(root, 'modules', '@quorvane', name, 'package.json');
    if (existsSync(file)) hash.update(readFileSync(file));
  }
  return `${process.version} ${hash.digest('hex')}`;
}

/** Installs the packages when the lock file changed since the last time. */
export function install() {
  const stamp = join(root, 'node_modules', '.hearthmoor-installed');
  const wanted = lockHash();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  console.log('Installing packages (once, about a minute)...');
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
  if (run(npm, ['ci', '--no-fund', '--no-audit', '--loglevel=error']) !== 0) {
    fail('The packages could not be installed; see the lines above.');
  }
  writeFileSync(stamp, wanted);
}

const NO_PICTURES = 'The pictures could not be made; see the lines above.';

/** Draws the pictures and sounds whose recipes changed; they are never committed. */
export function makeContent() {
  if (run(bin('tsx'), ['tools/art/build.ts']) !== 0) fail(NO_PICTURES);
}

/** The same beside other work. `firstHour` ends as soon as the game can be played with what is there. */
export function beginContent() {
  const drawing = spawn(process.execPath, ['--import', 'tsx', 'tools/art/build.ts'], {
    cwd: root,
    stdio: ['ignore', 'inherit', 'inherit', 'ipc'],
  });
  const all = new Promise((resolve) =>
    drawing.on('close', (code) => (code === 0 ? resolve() : fail(NO_PICTURES))),
  );
  const firstHour = Promise.race([all, new Promise((resolve) => drawing.on('message', resolve))]);
  return { firstHour, all };
}
