import { bundles, gameSource, setDefaultFont, system } from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { fetchFirstRoom } from './firstRoom';
import { notice } from './notice';
import { openScreen } from './screens';
import { startStage } from './startStage';

/** Milliseconds to wait for fonts that are still missing when the game has loaded. */
const FONT_TIMEOUT = 10_000;
/** Milliseconds between two tries to draw again. */
const DRAW_INTERVAL = 3000;

async function start(): Promise<void> {
  setDefaultFont(fontFamily);
  // All of this loads while the graphics card is made ready.
  const fonts = loadFonts();
  // The tables are built while the rest is still loading. A failure is reported with that of the game.
  import('#scripts/configs/config').catch(() => {});
  const game = import('./gameModules');
  game.then(window.endWatch, () => {});
  fetchFirstRoom().catch(() => {});
  await startStage();
  const { gameContent } = await game;
  await Promise.race([fonts, new Promise((resolve) => setTimeout(resolve, FONT_TIMEOUT))]);
  bundles.setSource(gameSource({ ...gameContent, startPage: document.title }));
  await openScreen(new URLSearchParams(location.search));
}

/** Some browsers return a context that is already lost. */
function canDraw(): boolean {
  const context = document.createElement('canvas').getContext('webgl2');
  return Boolean(context?.getParameter(context.MAX_TEXTURE_SIZE));
}

function handleFailure(error: unknown): void {
  console.error('The game could not start:', error);
  // The code was cut off on its way.
  if (error instanceof SyntaxError && window.fetchAnew) {
    window.fetchAnew();
    return;
  }
  // Some browsers never request failed code again until the page is reloaded.
  if (/module|preload/i.test(String(error))) {
    const isConnectionLost = true;
    system.restart(isConnectionLost);
    return;
  }
  window.endWatch?.();
  const hasCard = canDraw();
  notice(hasCard ? 'startFailed' : 'noGraphics');
  // Chrome refuses the graphics card for two minutes after it has broken down twice.
  if (!hasCard) setInterval(() => canDraw() && system.restart(), DRAW_INTERVAL);
}

// Not awaited here: a module that is loaded later and imports from this file would wait for it for ever.
start().catch(handleFailure);
