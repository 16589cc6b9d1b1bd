import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, join } from 'node:path';
import { fail, root } from './setup.mjs';

/** Without a user interface of its own, this browser takes a third less time. */
const SHELL = 'chromium-headless-shell';
const names = [SHELL, 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function isProgram(file) {
  try {
    accessSync(file, constants.X_OK);
    return statSync(file).isFile();
  } catch {
    return false;
  }
}

const onPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find(isProgram);

const driver = () => createRequire(import.meta.url)('playwright-core').chromium;

/** Returns the browser that the tests' driver keeps in the home folder, if it has installed one. */
function ofDriver() {
  const file = driver().executablePath();
  // The driver writes this one last. Without it, the browser may be only half unpacked.
  const mark = file.replace(/(.*chromium-\d+).*/, '$1/INSTALLATION_COMPLETE');
  return [file].find((path) => isProgram(path) && existsSync(mark));
}

const canUseApt = () => process.getuid?.() === 0 && spawnSync('apt-get', ['--version']).status === 0;

function installWithApt() {
  if (!canUseApt()) return;
  console.log("Installing Chromium from Debian's packages (once)...");
  const options = {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  };
  spawnSync('apt-get', ['update', '-qq'], options);
  spawnSync('apt-get', ['install', '-y', '-qq', SHELL], options);
}

function installWithDriver() {
  console.log('Fetching Chromium (once)...');
  const runDriver = (...args) =>
    spawnSync(process.execPath, ['node_modules/playwright-core/cli.js', ...args, 'chromium'], {
      cwd: root,
      stdio: ['ignore', 'ignore', 'inherit'],
    });
  // `ofDriver` finds only the complete browser, not the driver's headless shell.
  runDriver('install', '--no-shell');
  // The libraries that it needs. Containers with Ubuntu lack them, and have no package of Chromium.
  if (canUseApt()) runDriver('install-deps');
}

/** Returns the browser's path from CHROMIUM, if it is set. */
export function readChromium() {
  const { CHROMIUM } = process.env;
  if (CHROMIUM && !isProgram(CHROMIUM)) fail(`CHROMIUM must be the path of a browser, not "${CHROMIUM}".`);
  return CHROMIUM;
}

const findOwn = () => onPath() ?? ofDriver();

/**
 * Returns the path of Chromium: the one in the environment variable CHROMIUM, or one that is installed. If
 * there is none, installs it (with apt as root, or by the driver), and ends the program if that fails.
 */
export function findChromium() {
  const found = readChromium() || findOwn();
  if (found) return found;
  installWithApt();
  if (!findOwn()) installWithDriver();
  return findOwn() ?? fail('The browser tests need Chromium: install it, or set CHROMIUM to its path.');
}

/** Ends the program if the browser can't start, for example because system libraries are missing. */
export async function tryChromium(executablePath) {
  try {
    const browser = await driver().launch({ executablePath });
    await browser.close();
  } catch (error) {
    fail(
      `Cannot start Chromium (${executablePath}): ${error.message}\n\n${
        error.message.includes('shared libraries')
          ? 'It needs libraries. On Debian and Ubuntu this installs them: npx playwright-core install-deps chromium'
          : 'Install another one, and set CHROMIUM to its path.'
      }`,
    );
  }
}
