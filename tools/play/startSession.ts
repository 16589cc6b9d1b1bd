import { mkdirSync, rmSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { startBackend } from '#platform/backend/startBackend';
import { Hand } from './Hand';
import { launchBrowser } from './launchBrowser';
import { buildPlayedPage, PLAYED_PAGE } from './playedPage';

export interface SessionOptions {
  /** The game's time when it starts, like "2026-10-30T12:00". An empty string means the real one. */
  date: string;
  width: number;
  height: number;
}

const FOLDER = '.cache/play';

/**
 * Builds the game for playing by commands, and starts a backend without any players, which stores its data in
 * `place`. A `Hand` can play on the `builtPage`.
 */
export async function prepareGame(place: string) {
  rmSync(place, { recursive: true, force: true });
  // Started first, as its database takes a while.
  const backend = await startBackend({ folder: place, page: PLAYED_PAGE });
  try {
    const folder = await buildPlayedPage();
    return { backend, builtPage: { address: backend.address, folder } };
  } catch (error) {
    await backend.close();
    throw error;
  }
}

/** Builds the game and starts a browser with an empty page, in which `hand.open()` starts the game. */
export async function startSession({ date, width, height }: SessionOptions) {
  const { backend, builtPage } = await prepareGame(FOLDER);
  const browser = await launchBrowser();
  const context = await browser.newContext({ viewport: { width, height }, hasTouch: true });
  const hand = await Hand.at(builtPage, context, { date });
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
