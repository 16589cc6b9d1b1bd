import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fail } from './setup.mjs';

/** Without windows of its own it takes a third less time. */
const SHELL = 'chromium-headless-shell';
const names = [SHELL, 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function onPath() {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of names) {
      const file = join(folder, name);
      try {
        accessSync(file, constants.X_OK);
        return file;
      } catch {
        // not in this folder
      }
    }
  }
  return undefined;
}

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

/** CHROMIUM names the browser; else the PATH is searched, and Debian's package installed where that is possible. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  let found = onPath();
  if (!found) {
    installWithApt();
    found = onPath();
  }
  return found ?? fail('The browser tests need Chromium: install it, or set CHROMIUM to its path.');
}
