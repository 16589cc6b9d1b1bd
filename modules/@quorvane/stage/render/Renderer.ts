import { extensions, Matrix, Ticker, WebGLRenderer } from 'pixi.js';
import 'pixi.js/filters';
import 'pixi.js/graphics';
// The page's policy forbids `eval`.
import 'pixi.js/unsafe-eval';
import { type RenderTexture, setSheetPreparer, viewer } from '../assets';
import { addFrameStep, Phase } from '../frame';
import { takeChanges } from '../nodes';
import { director } from '../scenes';
import { view } from '../view';
import { onFontLoaded } from '../view/canvasMeasurer';
import { type Camera, Label, RichText, setCameraDrawing } from '../widgets';
import { grayBatcher } from './batch/GrayBatcher';
import { Mirror } from './Mirror';
import { NodePipe } from './nodePipe';
import { forgetFonts } from './pictures/TextQuad';
import { renderToTexture } from './renderToTexture';
import { Screen } from './Screen';
import { resendSheets, retryMissingSheets, saveMemory, sendSheets, sheetUploader } from './SheetSource';
import { freeMemory, unloadSheets } from './textureMemory';
import { prepareSheet } from './textures';

export interface RendererOptions {
  /** The colour where nothing is drawn. */
  background?: string;
  /** Loads pictures at half their size, which takes a quarter of the memory. */
  savesMemory?: boolean;
}

extensions.add(NodePipe, grayBatcher, sheetUploader);

/** Milliseconds that a picture nobody sees stays on the graphics card, unless memory runs short before. */
const MAX_IDLE_TIME = 5 * 60_000;

/** Draws the running scene whenever something in it has changed. */
export class Renderer {
  /** Frames that were really drawn; a still scene adds none. */
  drawn = 0;
  private readonly mirror = new Mirror();
  private readonly screen = new Screen(this.mirror.root);
  /** From the world, whose origin is the screen's lower left corner, to pixels from the upper left. */
  private readonly toPixels = new Matrix();
  /** Whether the whole screen has to be redrawn. */
  private isStale = true;

  private constructor(private readonly pixi: WebGLRenderer) {}

  static async start(
    canvas: HTMLCanvasElement,
    { background = '#000', savesMemory }: RendererOptions,
  ): Promise<Renderer> {
    // PixiJS's clock would tick forever. Instead, it advances when something is drawn.
    Ticker.system.autoStart = false;
    Ticker.system.stop();
    if (savesMemory) saveMemory();
    const surface = {
      // Each frame is drawn over the last one, only where something has changed.
      preserveDrawingBuffer: true,
      // On dense screens, edges look smooth without it.
      antialias: view.pixelRatio < 2,
    };
    // Some browsers return a context that is already lost. PixiJS would then try its shaders for ever.
    const context = canvas.getContext('webgl2', { ...surface, alpha: false, stencil: true });
    if (!context?.getParameter(context.MAX_TEXTURE_SIZE)) throw new Error('There is no graphics card');
    const pixi = new WebGLRenderer();
    const { width, height } = view.viewport;
    await pixi.init({
      canvas,
      width,
      height,
      background,
      ...surface,
      skipExtensionImports: true,
      // Players who come back from the board find the room's pictures still loaded.
      gcMaxUnusedTime: MAX_IDLE_TIME,
      // The stage itself finds out what is touched; PixiJS would search the whole tree again.
      eventFeatures: { click: false, move: false, globalMove: false, wheel: false },
    });
    const renderer = new Renderer(pixi);
    renderer.listen(canvas);
    return renderer;
  }

  /** Called in the last phase of every frame. */
  draw(): void {
    if (this.pixi.context.isLost) return;
    const hasChanged = this.mirror.follow(director.scene, takeChanges());
    // Also for an unseen game, because some callers wait for sheets that are already on their way.
    const sheetsNeedDrawing = sendSheets(this.pixi);
    if (!viewer.isWatching) {
      if (hasChanged) this.mirror.root.skip();
      this.isStale = true;
      return;
    }
    if (this.isStale) this.fitCanvas();
    if (sheetsNeedDrawing || this.isStale) this.mirror.root.damage.addAll();
    else if (!hasChanged && !this.screen.needsNextFrame) return;
    this.isStale = false;
    retryMissingSheets();
    Ticker.system.update();
    const { height } = view.viewport;
    this.toPixels.set(view.scaleX, 0, 0, view.scaleY, 0, height);
    this.pixi.render({ container: this.screen, transform: this.toPixels, clear: false });
    if (!this.screen.isSkipped) this.drawn++;
    freeMemory(this.pixi.gc.now);
  }

  private listen(canvas: HTMLCanvasElement): void {
    addFrameStep(Phase.Draw, () => this.draw());
    view.onResize(() => this.resize());
    setCameraDrawing((camera, texture) => this.takePicture(camera, texture));
    setSheetPreparer(prepareSheet);
    const refresh = () => {
      this.isStale = true;
    };
    // Browsers may have emptied the canvas while nobody saw it.
    document.addEventListener('visibilitychange', refresh);
    // If the context is lost while the page is visible, memory has run out.
    const runShort = () => document.visibilityState === 'visible' && saveMemory();
    canvas.addEventListener('webglcontextlost', runShort);
    canvas.addEventListener('webglcontextrestored', () => this.recover());
    onFontLoaded(() => this.rewrite());
  }

  private resize(): void {
    this.mirror.refresh();
    this.isStale = true;
  }

  /** Only called when a whole picture follows: a new size empties the canvas, and fast screens would show that. */
  private fitCanvas(): void {
    const { width, height } = view.viewport;
    this.pixi.resize(Math.round(width), Math.round(height));
  }

  /** PixiJS uploads its textures again by itself. */
  private recover(): void {
    // It still believes some of the lost textures to be bound.
    this.pixi.resetState();
    // Browsers may have emptied the canvases of texts and masks, too. The next frame makes new ones.
    this.mirror.follow(null, []);
    unloadSheets();
    resendSheets();
    this.isStale = true;
  }

  /** Lays out all texts again when a font has loaded: its letters have other widths than the fallback's. */
  private rewrite(): void {
    forgetFonts();
    for (const type of [Label, RichText]) {
      for (const text of director.scene?.getComponentsInChildren<Label | RichText>(type) ?? []) {
        text.fieldChanged('font');
      }
    }
    this.mirror.refresh();
    this.isStale = true;
  }

  /** Draws what a camera sees at this moment, including the changes of this frame. */
  private takePicture({ groups }: Camera, texture: RenderTexture): void {
    if (this.pixi.context.isLost) return;
    const { root, layers } = this.mirror;
    // `draw` won't be told of these changes again.
    this.isStale = this.mirror.follow(director.scene, takeChanges()) || this.isStale;
    layers.withOnly(groups, () => renderToTexture(this.pixi, root, texture));
  }
}
