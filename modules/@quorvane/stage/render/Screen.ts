import { type Renderer as PixiRenderer, RenderContainer, type WebGLRenderer } from 'pixi.js';
import { input } from '../input';
import { view } from '../view';
import { BlurredWorld } from './blur/BlurredWorld';
import type { Piece } from './Damage';
import type { World } from './World';

/** Draws the world over its last picture, and only where that has changed. */
export class Screen extends RenderContainer {
  /** It has left this frame out, since nobody misses it: what moves slowly is followed in every second one. */
  isWaiting = false;
  private readonly blurred: BlurredWorld;

  constructor(private readonly world: World) {
    super({});
    this.blurred = new BlurredWorld(world);
    this.allowChildren = true;
    // As a child it is kept up to date; it is drawn from here only.
    world.includeInBuild = false;
    this.addChild(world);
  }

  /** PixiJS calls it when it knows where everything is. */
  override render(renderer: PixiRenderer): void {
    const pixi = renderer as WebGLRenderer;
    const { gl, gc } = pixi;
    this.world.keepPictures(gc.now);
    // What was kept for this frame can't wait any longer.
    const mayWait = !this.isLate;
    this.isWaiting = mayWait && this.world.damage.isSlight && !input.pressed;
    if (this.isWaiting) return;
    const isSoft = this.hasSoftMask();
    // PixiJS asks everybody below it where he is.
    if (isSoft) this.world.settle();
    const pieces = this.blurred.takeDamage(pixi, mayWait);
    if (!pieces || isSoft) {
      this.paint(pixi);
      return;
    }
    gl.enable(gl.SCISSOR_TEST);
    for (const piece of pieces) {
      limitTo(pixi, piece);
      this.paint(pixi);
    }
    gl.disable(gl.SCISSOR_TEST);
  }

  /** Whether it has kept something for the next frame. */
  get isLate(): boolean {
    return this.isWaiting || this.blurred.isLate;
  }

  override destroy(): void {
    this.blurred.destroy();
    super.destroy();
  }

  private paint(pixi: WebGLRenderer): void {
    pixi.renderTarget.clear(undefined, true, pixi.background.colorRgba);
    this.blurred.paint(pixi);
  }

  /** A soft mask is drawn into a texture of its own, where the limits of the screen mean nothing. */
  private hasSoftMask(): boolean {
    const { instructions, instructionSize } = this.world.renderGroup.instructionSet;
    for (let i = 0; i < instructionSize; i++) if (instructions[i].renderPipeId === 'alphaMask') return true;
    return false;
  }
}

/** Every pixel that the piece touches. */
function limitTo({ gl }: WebGLRenderer, { left, top, right, bottom }: Piece): void {
  const { scaleX, scaleY } = view;
  const x = Math.floor(left * scaleX) - 1;
  const y = Math.floor(-bottom * scaleY) - 1;
  gl.scissor(x, y, Math.ceil(right * scaleX) + 1 - x, Math.ceil(-top * scaleY) + 1 - y);
}
