import * as stage from '@quorvane/stage';
import type { Renderer } from '@quorvane/stage/render';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { startStage } from '#platform/page/startStage';
import { gallery } from './gallery';

declare global {
  interface Window {
    stage: typeof stage;
    renderer: Renderer;
    /** Set once a scene is running. */
    isReady?: boolean;
  }
}

stage.setDefaultFont(fontFamily);
await loadFonts();
const isGallery = location.search === '?gallery';
Object.assign(window, { stage, renderer: await startStage() });
stage.director.runScene(isGallery ? gallery() : new stage.Scene('Empty'));
window.isReady = true;
