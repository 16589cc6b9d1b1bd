import { chromium } from 'playwright-core';
import { createServer } from 'vite';
import { PAGE_TIMEOUT } from '#tools/play/launchBrowser';
import { findChromium } from '../run/chromium.mjs';
import type { Suite } from './suite';
import { drawing } from './suites/drawing';
import { merging } from './suites/merging';
import { playing } from './suites/playing';
import { saving } from './suites/saving';
import { staying } from './suites/staying';

const SUITES: readonly Suite[] = [drawing, merging, playing, saving, staying];

const asJson = process.argv.includes('--json');
const isBrief = process.argv.includes('--brief');
/** `npm run bench -- playing` runs one suite. `--brief` runs all at once, each only for a moment. */
const named = SUITES.filter(({ name }) => process.argv.includes(name));
const chosen = named.length ? named : SUITES;
// Keeps the game's own log out of the results. An exception still ends the suite.
const silent = () => {};
Object.assign(console, { log: silent, info: silent, debug: silent, warn: silent, error: silent });

const server = await createServer({
  // Isolated pages get a finer clock.
  server: {
    port: 0,
    hmr: false,
    headers: { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' },
  },
  logLevel: 'error',
});
await server.listen();
const address = server.resolvedUrls!.local[0];
const browser = await chromium.launch({
  executablePath: findChromium(),
  args: ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
});

async function open(path: string) {
  const page = await browser.newPage();
  page.setDefaultTimeout(PAGE_TIMEOUT);
  page.on('pageerror', (error) => process.stderr.write(`${error}\n`));
  await page.goto(new URL(path, address).href);
  await page.waitForFunction(() => 'measure' in window);
  return page;
}

const figures: Record<string, number> = {};
const note = async (suite: Suite) => Object.assign(figures, await suite.run({ isBrief, browser, open }));
try {
  // Suites that run side by side slow each other down, which only matters for the figures.
  if (isBrief) await Promise.all(chosen.map(note));
  else for (const suite of chosen) await note(suite);
} finally {
  await browser.close();
  await server.close();
}

for (const name in figures) figures[name] = Number(figures[name].toPrecision(3));
const lines = Object.entries(figures).map(([name, value]) => `${name.padEnd(20)} ${value}`);
// Ends the process, as the games played here are still waiting for their next events.
process.stdout.write(`${asJson ? JSON.stringify(figures) : lines.join('\n')}\n`, () => process.exit());
