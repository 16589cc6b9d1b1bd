import { director, setDefaultFont } from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { startStage } from './startStage';
import { titleScene } from './titleScene';

setDefaultFont(fontFamily);
await loadFonts();
await startStage();
director.runScene(titleScene());
