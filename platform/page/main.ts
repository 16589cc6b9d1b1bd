import { bundles, gameSource, setDefaultFont, system } from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { fetchFirstRoom } from './firstRoom';
import { notice } from './notice';
import { openScreen } from './screens';
import { startStage } from './startStage';

/** Milliseconds for letters that are still missing when the game is there. */
const PATIENCE = 10_000;

async function start(): Promise<void> {
  setDefaultFont(fontFamily);
  // All of it is on its way while the graphics card is made ready.
  const letters = loadFonts();
  // The tables are made up while the rest still comes in. What fails is told with the game.
  import('#scripts/configs/config').catch(() => {});
  const game = import('./gameModules');
  game.then(window.endWatch, () => {});
  fetchFirstRoom().catch(() => {});
  await startStage();
  const { gameContent } = await game;
  await Promise.race([letters, new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
  bundles.setSource(gameSource(gameContent));
  await openScreen(new URLSearchParams(location.search));
}

const canDraw = (): boolean => document.createElement('canvas').getContext('webgl2') !== null;

function deal(error: unknown): void {
  console.error('The game could not start:', error);
  // It was cut off on its way.
  if (error instanceof SyntaxError && window.fetchAnew) {
    window.fetchAnew();
    return;
  }
  // Some browsers never ask again for code that has once not come, unless the page begins anew.
  if (/module|preload/i.test(String(error))) {
    system.restart(true);
    return;
  }
  window.endWatch?.();
  notice(canDraw() ? 'startFailed' : 'noGraphics');
}

// Not awaited here: a module that is loaded later and imports from this file would wait for it for ever.
start().catch(deal);
