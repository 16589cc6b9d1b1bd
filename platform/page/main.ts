import { bundles, director, gameSource, setDefaultFont } from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { openScreen } from './screens';
import { startStage } from './startStage';
import { titleScene } from './titleScene';

async function start(): Promise<void> {
  setDefaultFont(fontFamily);
  const letters = loadFonts();
  // On its way while the title is drawn.
  const game = import('./gameModules');
  await letters;
  await startStage();
  director.runScene(titleScene());
  const { gameModules } = await game;
  bundles.setSource(gameSource({ modules: gameModules }));
  await openScreen(new URLSearchParams(location.search));
}

function showFault(error: unknown): void {
  console.error('The game could not start:', error);
  const notice = document.createElement('p');
  notice.role = 'alert';
  notice.textContent = 'Hearthmoor could not start. Please load the page again.';
  notice.style.cssText =
    'position: fixed; inset: auto 0 10%; text-align: center; color: #fff; font: 18px sans-serif';
  document.body.append(notice);
}

// Not awaited here: a module that is loaded later and imports from this file would wait for it for ever.
start().catch(showFault);
