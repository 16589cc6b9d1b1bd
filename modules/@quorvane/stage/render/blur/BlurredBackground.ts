import { Matrix, RenderTexture as Target, type WebGLRenderer } from 'pixi.js';
import { view } from '../../view';
import { Piece } from '../DirtyRegion';
import { BlurPass } from './BlurPass';

/** The width of the small picture's pixels, in design units: several of a phone's pixels. */
const PIXEL_WIDTH = 5.5;
/** Design units by which the blur spreads a change: a small pixel each for rounding and the two passes. */
export const SPREAD = 3 * PIXEL_WIDTH;

/** What lies below a blur: drawn small, softened, and shown large. */
export class BlurredBackground {
  private readonly sharp = createTarget();
  private readonly soft = createTarget();
  private readonly softening = new BlurPass(this.sharp.source, 0.5, false);
  private readonly enlarging = new BlurPass(this.soft.source, 0.5, true);
  /** From the world, whose origin is the screen's lower left corner, to the small picture's pixels. */
  private readonly toPixels = new Matrix();
  /** Whether it has to be redrawn completely before it is shown. */
  isStale = true;
  private isSupported: boolean | null = null;

  /** Stops keeping the picture up to date. */
  leave(): void {
    this.isStale = true;
  }

  /**
   * Redraws what has changed; null means everything. `paint` draws what lies below the blur. Returns false
   * if this device can't draw into textures.
   */
  update(pixi: WebGLRenderer, pieces: readonly Piece[] | null, paint: () => void): boolean {
    if (this.isSupported === false) return false;
    this.fit();
    const isWhole = this.isStale || !pieces;
    if (!isWhole && pieces.length === 0) return true;
    const { renderTarget, globalUniforms, gl } = pixi;
    renderTarget.push({ target: this.sharp, clear: false });
    this.isSupported ??= gl.checkFramebufferStatus(gl.FRAMEBUFFER) === gl.FRAMEBUFFER_COMPLETE;
    if (this.isSupported) {
      globalUniforms.push({ worldTransformMatrix: this.toPixels, worldColor: 0xffffffff });
      if (!isWhole) this.limitTo(pixi, pieces);
      renderTarget.clear(undefined, true, [0, 0, 0, 0]);
      paint();
      renderTarget.bind({ target: this.soft, clear: true, clearColor: pixi.background.colorRgba });
      this.softening.draw(pixi, 1);
      gl.disable(gl.SCISSOR_TEST);
    }
    renderTarget.pop();
    if (this.isSupported) globalUniforms.pop();
    this.isStale = !this.isSupported;
    return this.isSupported;
  }

  /** Draws it over the whole screen. */
  show(pixi: WebGLRenderer, strength: number): void {
    this.enlarging.draw(pixi, strength);
  }

  private fit(): void {
    const { width, height } = view.visibleSize;
    // An odd number, so that where two halves of a room meet, both cover the column in the middle.
    const columns = Math.ceil(width / PIXEL_WIDTH) | 1;
    const rows = Math.ceil(height / PIXEL_WIDTH);
    this.toPixels.set(columns / width, 0, 0, rows / height, 0, rows);
    if (columns === this.sharp.width && rows === this.sharp.height) return;
    for (const target of [this.sharp, this.soft]) target.resize(columns, rows);
    this.isStale = true;
  }

  /** Sets one limit for all pieces: at this size, drawing too much costs less than drawing twice. */
  private limitTo({ gl }: WebGLRenderer, pieces: readonly Piece[]): void {
    const { a, d, ty } = this.toPixels;
    const all = new Piece(pieces[0]!.left, pieces[0]!.top, pieces[0]!.right, pieces[0]!.bottom);
    for (const { left, top, right, bottom } of pieces) all.grow(left, top, right, bottom);
    // One pixel makes up for rounding, the other one for the softening, which carries everything further.
    const x = Math.floor(all.left * a) - 2;
    const y = Math.floor(all.top * d + ty) - 2;
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(x, y, Math.ceil(all.right * a) + 2 - x, Math.ceil(all.bottom * d + ty) + 2 - y);
  }
}

function createTarget(): Target {
  return Target.create({ width: 1, height: 1, autoGarbageCollect: false });
}
