import { bundles, director, gameSource, setDefaultFont } from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { openScreen } from './screens';
import { startStage } from './startStage';
import { titleScene } from './titleScene';

setDefaultFont(fontFamily);
await loadFonts();
await startStage();
director.runScene(titleScene());
// The player sees something before all the rest is there.
const { gameModules } = await import('./gameModules');
bundles.setSource(gameSource({ modules: gameModules }));
await openScreen(new URLSearchParams(location.search));
