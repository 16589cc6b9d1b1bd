import { bundles, director, gameSource, type Modules, setDefaultFont } from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { openScreen } from './screens';
import { startStage } from './startStage';
import { titleScene } from './titleScene';

const modules: Modules = import.meta.glob('./resources/**/*.ts', { base: '../../assets' });

setDefaultFont(fontFamily);
await loadFonts();
await startStage();
director.runScene(titleScene());
bundles.setSource(gameSource({ modules }));
await openScreen(new URLSearchParams(location.search).get('screen'));
