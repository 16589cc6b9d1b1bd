// Runs before anything is installed: only Node's own modules, and syntax that an old Node can still read.
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import os from 'node:os';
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

const packagesIn = (file) =>
  existsSync(join(root, file)) ? JSON.parse(readFileSync(join(root, file), 'utf8')).packages : {};

/** Whether all that is wanted is there. Other systems have optional packages of their own. */
export function isInstalled(wanted, found) {
  return Object.entries(wanted).every(([path, { version, integrity, optional }]) => {
    if (path === '') return true;
    const there = found[path];
    return there ? there.version === version && there.integrity === integrity : optional === true;
  });
}

/** Installs the packages, unless somebody has done it already. */
export function install() {
  // npm notes there what it has installed.
  if (isInstalled(packagesIn('package-lock.json'), packagesIn('node_modules/.package-lock.json'))) return;
  console.log('Installing packages (once, about a minute)...');
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
  // The lock names each package exactly: those that npm has kept are the right ones.
  if (run(npm, ['ci', '--prefer-offline', '--no-fund', '--no-audit', '--loglevel=error']) !== 0) {
    fail('The packages could not be installed; see the lines above.');
  }
}

const NO_PICTURES = 'The pictures could not be made; see the lines above.';

/** All threads of a process share a pool, which packs the pictures. By itself it has four, however many cores there are. */
const drawingEnv = () => ({ ...process.env, UV_THREADPOOL_SIZE: `${os.availableParallelism()}` });

/** Draws the pictures and sounds whose recipes changed; they are never committed. */
export function makeContent() {
  if (run(bin('tsx'), ['tools/art/build.ts'], { env: drawingEnv() }) !== 0) fail(NO_PICTURES);
}

/** The same beside other work. `firstHour` ends as soon as the game can be played with what is there. */
export function beginContent() {
  const drawing = spawn(process.execPath, ['--import', 'tsx', 'tools/art/build.ts'], {
    cwd: root,
    env: drawingEnv(),
    stdio: ['ignore', 'inherit', 'inherit', 'ipc'],
  });
  // Whoever gives up doesn't leave it behind.
  process.on('exit', () => drawing.kill());
  const all = new Promise((resolve) =>
    drawing.on('close', (code) => (code === 0 ? resolve() : fail(NO_PICTURES))),
  );
  const firstHour = Promise.race([all, new Promise((resolve) => drawing.on('message', resolve))]);
  return { firstHour, all };
}
