import { spawnSync } from 'node:child_process';
import { accessSync, constants, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fail } from './setup.mjs';

/** Without windows of its own it takes a third less time. */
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

function installWithApt() {
  if (process.getuid?.() !== 0 || spawnSync('apt-get', ['--version']).status !== 0) return;
  console.log("Installing Chromium from Debian's packages (once)...");
  const options = {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  };
  spawnSync('apt-get', ['update', '-qq'], options);
  spawnSync('apt-get', ['install', '-y', '-qq', SHELL], options);
}

/** Where CHROMIUM says that the browser is, if it says so. */
export function readChromium() {
  const { CHROMIUM } = process.env;
  if (CHROMIUM && !isProgram(CHROMIUM)) fail(`CHROMIUM must be the path of a browser, not "${CHROMIUM}".`);
  return CHROMIUM;
}

/** CHROMIUM names the browser; else the PATH is searched, and Debian's package installed where that is possible. */
export function findChromium() {
  const named = readChromium();
  if (named) return named;
  let found = onPath();
  if (!found) {
    installWithApt();
    found = onPath();
  }
  return found ?? fail('The browser tests need Chromium: install it, or set CHROMIUM to its path.');
}
