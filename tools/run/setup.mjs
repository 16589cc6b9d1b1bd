// Runs before anything is installed, so it uses only Node's own modules and syntax that an old Node can read.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { createServer } from 'node:net';
import os from 'node:os';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { memory } from './capacity.mjs';

export const root = join(dirname(fileURLToPath(import.meta.url)), '..', '..');

export function fail(message) {
  console.error(message);
  process.exit(1);
}

/** Returns whether Vite runs on this version of Node.js. `engines` in package.json says the same. */
export function isNodeFit(version) {
  const [major, minor] = version.split('.').map(Number);
  return major > 22 || (major === 22 && minor >= 12) || (major === 20 && minor >= 19);
}

/** Ends the program where the game can't be built. */
export function checkSystem() {
  const { node } = process.versions;
  if (!isNodeFit(node))
    fail(`Hearthmoor needs Node.js 20.19 or a later 20.x, or 22.12 or later; this is ${node}.`);
  // Vite takes it for the end of a file's name.
  if (root.includes('#')) fail(`Hearthmoor can't be built in a folder with "#" in its path: ${root}`);
}

export function readPort() {
  const port = Number(process.env.PORT ?? 5173);
  if (!Number.isInteger(port) || port < 1 || port > 65535)
    fail(`PORT must be a number from 1 to 65535, not "${process.env.PORT}".`);
  return port;
}

/** Ends the program if the game couldn't listen there: now, and not after minutes of building. */
export async function checkPort(port, host = '127.0.0.1') {
  const server = createServer().listen(port, host);
  try {
    await once(server, 'listening');
  } catch ({ code, message }) {
    const other = (next) => `choose another one: PORT=${next} npm run ${process.env.npm_lifecycle_event}`;
    if (code === 'EADDRINUSE') fail(`Port ${port} is in use; ${other(port + 1)}`);
    // Windows reserves ports by the hundred, other systems the first thousand.
    if (code === 'EACCES') fail(`The system reserves port ${port}; ${other(port + 1000)}`);
    fail(`The game could not be started: ${message}`);
  }
  server.close();
}

/** Keeps other games out of the backend's folder until the result is closed. Then the backend locks it. */
export async function holdDatabase(folder) {
  const database = join(folder, 'database');
  mkdirSync(database, { recursive: true });
  const { lockFolder } = await import('../../platform/backend/lockFolder.mjs');
  // Time enough for a game that is just ending.
  return lockFolder(database, 2000).catch((error) => fail(error.message));
}

/** Installed commands, as scripts for Node.js. Windows can't start the links that npm makes. */
export const commands = {
  biome: join(root, 'node_modules/@biomejs/biome/bin/biome'),
  tsc: join(root, 'node_modules/typescript/bin/tsc'),
  vitest: join(root, 'node_modules/vitest/vitest.mjs'),
};

const packagesIn = (file) =>
  existsSync(join(root, file)) ? JSON.parse(readFileSync(join(root, file), 'utf8')).packages : {};

/** Alpine and a few others have no glibc, and need packages of their own. */
function findLibc() {
  // Otherwise the report looks up the names of all connected machines.
  process.report.excludeNetwork = true;
  return process.report.getReport().header.glibcVersionRuntime ? 'glibc' : 'musl';
}

const thisSystem = () => ({ os: process.platform, cpu: process.arch, libc: findLibc() });

/**
 * Returns whether everything that the lock file wants is installed. Optional packages may belong to other
 * systems. The folder may, too: somebody has copied it, or shares it with a container or with Windows.
 */
export function isInstalled(wanted, found, system = thisSystem()) {
  const isForSystem = ({ os, cpu, libc = [system.libc] }) =>
    os?.includes(system.os) && cpu?.includes(system.cpu) && libc.includes(system.libc);
  return Object.entries(wanted).every(([path, entry]) => {
    if (path === '') return true;
    const there = found[path];
    if (!there) return entry.optional === true && !isForSystem(entry);
    return there.version === entry.version && there.integrity === entry.integrity;
  });
}

const ENDING = ['SIGINT', 'SIGTERM', 'SIGHUP'];

/** Installs the packages, unless somebody has done it already. */
export async function install() {
  // npm records in the second file what it has installed.
  const isDone = (system) =>
    isInstalled(packagesIn('package-lock.json'), packagesIn('node_modules/.package-lock.json'), system);
  if (isDone()) return;
  console.log('Installing packages (once, about a minute)...');
  // Building needs the packages for development, which npm leaves out where NODE_ENV is "production", and
  // the optional ones.
  const command = 'npm ci --include=dev --include=optional --no-fund --no-audit --loglevel=error';
  // Somebody's own setting would refuse packages of the last days, though the lock file has their checksums.
  const env = { ...process.env, npm_config_min_release_age: '0' };
  // On Windows only a shell can start it. Elsewhere npm replaces the shell, so that `kill` reaches it.
  const exec = process.platform === 'win32' ? '' : 'exec ';
  const npm = spawn(exec + command, { cwd: root, env, stdio: 'inherit', shell: true });
  // After Ctrl+C npm would go on for a while, and then remove what the next call has installed.
  const end = (signal) => {
    npm.kill('SIGKILL');
    process.kill(process.pid, signal);
  };
  for (const signal of ENDING) process.once(signal, end);
  const code = await new Promise((resolve) => npm.on('close', resolve));
  for (const signal of ENDING) process.off(signal, end);
  if (code !== 0) fail('The packages could not be installed; see the lines above.');
  // npm doesn't fail if it could write only parts of the files, but then it records nothing. An optional package
  // may be refused by a company's registry. Whatever needs it will say so.
  if (!isDone({})) fail('The packages could not be installed completely. Is the disk full?');
}

/** Gigabytes that it takes to build the page while pictures are drawn. */
const MEMORY_FOR_BOTH = 6;
const NO_PICTURES = 'The pictures could not be made; see the lines above.';
/** Linux kills the largest program when the memory is full. */
const KILLED = 'The pictures could not be made, probably for lack of memory; see README.md.';

/** Draws the pictures and sounds whose recipes changed; they are never committed. */
export const makeContent = () => beginContent().all.catch((error) => fail(error.message));

/**
 * Does the same in the background. `firstHour` resolves as soon as the game can be played with what is there.
 * Both promises fail with the drawing's error output.
 */
export function beginContent() {
  const drawing = spawn(process.execPath, ['--import', 'tsx', 'tools/art/build.ts'], {
    cwd: root,
    env: {
      ...process.env,
      // All threads of a process share a pool, in which the pictures are compressed. By default it has four threads,
      // however many cores there are.
      UV_THREADPOOL_SIZE: `${os.availableParallelism()}`,
      // Milliseconds for which the renderer keeps memory for its next picture. By default it returns it after 10, and
      // getting it again takes time. After a second, a build would need half a gigabyte more.
      MIMALLOC_PURGE_DELAY: '100',
    },
    stdio: ['ignore', 'inherit', 'pipe', 'ipc'],
  });
  const faults = [];
  drawing.stderr.on('data', (part) => faults.push(part));
  const all = new Promise((resolve, reject) =>
    drawing.on('close', (code, signal) => {
      const fault = signal === 'SIGKILL' ? KILLED : NO_PICTURES;
      if (code === 0) resolve();
      else reject(new Error(`${Buffer.concat(faults)}${fault}`));
    }),
  );
  const begun = new Promise((resolve) => drawing.on('message', resolve));
  // With little memory, nothing else can be built before the end.
  const firstHour = memory < MEMORY_FOR_BOTH ? all : Promise.race([all, begun]);
  return { firstHour, all };
}
