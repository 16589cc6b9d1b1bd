import { bundles, gameSource, setDefaultFont, system } from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { fetchFirstRoom } from './firstRoom';
import { notice } from './notice';
import { openScreen } from './screens';
import { startStage } from './startStage';

async function start(): Promise<void> {
  setDefaultFont(fontFamily);
  // All of it is on its way while the graphics card is made ready.
  const letters = loadFonts();
  // The tables are made up while the rest still comes in. What fails is told with the game.
  import('#scripts/configs/config').catch(() => {});
  const game = import('./gameModules');
  fetchFirstRoom().catch(() => {});
  await startStage();
  const [{ gameContent }] = await Promise.all([game, letters]);
  bundles.setSource(gameSource(gameContent));
  await openScreen(new URLSearchParams(location.search));
}

/** Milliseconds. */
const PAUSE = 2000;

const canDraw = (): boolean => document.createElement('canvas').getContext('webgl2') !== null;

async function deal(error: unknown): Promise<void> {
  console.error('The game could not start:', error);
  if (!/module|preload/i.test(String(error))) {
    notice(canDraw() ? 'startFailed' : 'noGraphics');
    return;
  }
  // Some browsers never ask again for code that has once not come, unless the page begins anew.
  notice('noConnectionYet');
  do await new Promise((resolve) => setTimeout(resolve, PAUSE));
  while (!(await system.isServed()));
  system.restart();
}

// Not awaited here: a module that is loaded later and imports from this file would wait for it for ever.
start().catch(deal);
