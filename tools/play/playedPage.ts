import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { InlineConfig } from 'vite';
import { buildCode, buildPage } from '#tools/run/build';
import { makeContent } from '../run/setup.mjs';

/** The game with a social network. `open()` takes this path like any other address. */
export const SOCIAL_PAGE = 'tools/play/social.html';
const TEST_PAGES = 'tests/browser/pages';
/** The folder of the built game. */
export const PLAYED_PAGE = '.cache/played';

function settings(): InlineConfig {
  const pages = readdirSync(TEST_PAGES).filter((name) => name.endsWith('.html'));
  const input = [
    'index.html',
    SOCIAL_PAGE,
    'tools/play/pageCommands.ts',
    ...pages.map((name) => join(TEST_PAGES, name)),
  ];
  // In this mode browsers don't compile all code in advance, as tests open many pages.
  return { mode: 'played', build: { emptyOutDir: true, rolldownOptions: { input } } };
}

/** Builds the game as players get it, and adds `pageCommands.ts`. Returns its folder. */
export async function buildPlayedPage(): Promise<string> {
  await makeContent();
  // Adds `window.game`, and `?screen=…` for players who have come further.
  process.env.VITE_INSPECT = 'yes';
  await buildPage(PLAYED_PAGE, settings());
  return PLAYED_PAGE;
}

/** Builds the code, which takes longest, while the pictures are still being drawn. */
export async function buildPlayedCode(): Promise<void> {
  process.env.VITE_INSPECT = 'yes';
  await buildCode(PLAYED_PAGE, settings());
}
