import { mkdirSync, rmSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { startBackend } from '#platform/backend/startBackend';
import { buildPage } from '../run/build';
import { EYE, Hand } from './Hand';
import { launchBrowser } from './launchBrowser';

export interface SessionOptions {
  date: string;
  width: number;
  height: number;
}

const FOLDER = '.cache/play';

/** The game, built anew, with its backend and a browser, and a hand that plays it. */
export async function startSession({ date, width, height }: SessionOptions) {
  process.env.VITE_INSPECT = 'yes';
  rmSync(FOLDER, { recursive: true, force: true });
  const folder = join(FOLDER, 'page');
  await buildPage(folder, { build: { rolldownOptions: { input: ['index.html', EYE] } } });
  const backend = await startBackend({ folder: FOLDER, page: folder });
  const browser = await launchBrowser();
  const context = await browser.newContext({ viewport: { width, height }, hasTouch: true });
  const hand = await Hand.at({ address: backend.address, folder }, context, date);
  return {
    hand,
    async shot(name: string): Promise<string> {
      const path = resolve(FOLDER, 'shots', `${name}.png`);
      mkdirSync(join(FOLDER, 'shots'), { recursive: true });
      await hand.photograph(path);
      return path;
    },
    async close(): Promise<void> {
      await browser.close();
      await backend.close();
    },
  };
}
