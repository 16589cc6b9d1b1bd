import { type Renderer as PixiRenderer, RenderContainer, type WebGLRenderer } from 'pixi.js';
import { input } from '../input';
import { view } from '../view';
import { BlurredWorld } from './blur/BlurredWorld';
import type { Piece } from './DirtyRegion';
import type { World } from './World';

/** Draws the world over its last picture, and only where it has changed. */
export class Screen extends RenderContainer {
  /** Whether this frame wasn't drawn: slight changes are only drawn in every second one. */
  isSkipped = false;
  private readonly blurred: BlurredWorld;

  constructor(private readonly world: World) {
    super({});
    this.blurred = new BlurredWorld(world);
    this.allowChildren = true;
    // As a child, the world is kept up to date, but it is only drawn from here.
    world.includeInBuild = false;
    this.addChild(world);
  }

  /** Called by PixiJS once all positions are up to date. */
  override render(renderer: PixiRenderer): void {
    const pixi = renderer as WebGLRenderer;
    const { gl, gc } = pixi;
    this.world.keepPictures(gc.now);
    // What was postponed to this frame can't wait any longer.
    const canPostpone = !this.needsNextFrame;
    // What follows a finger must not lag behind.
    this.isSkipped = canPostpone && this.world.damage.isSlight && !input.pressed;
    if (this.isSkipped) return;
    const isSoft = this.hasSoftMask();
    // For a soft mask, PixiJS asks all views below it where they are.
    if (isSoft) this.world.settle();
    const pieces = this.blurred.takeDamage(pixi, canPostpone);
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

  /** Whether something was postponed to the next frame. */
  get needsNextFrame(): boolean {
    return this.isSkipped || this.blurred.needsNextFrame;
  }

  private paint(pixi: WebGLRenderer): void {
    pixi.renderTarget.clear(undefined, true, pixi.background.colorRgba);
    this.blurred.paint(pixi);
  }

  /**
   * Returns whether there is a soft mask, one of type `drawn`. What it masks is first drawn into a texture,
   * where `limitTo` would cut off the wrong parts.
   */
  private hasSoftMask(): boolean {
    const { instructions, instructionSize } = this.world.renderGroup.instructionSet;
    for (let i = 0; i < instructionSize; i++) if (instructions[i].renderPipeId === 'alphaMask') return true;
    return false;
  }
}

/** Limits drawing to the piece, with a pixel more on each side to make up for rounding. */
function limitTo({ gl }: WebGLRenderer, { left, top, right, bottom }: Piece): void {
  const { scaleX, scaleY } = view;
  const x = Math.floor(left * scaleX) - 1;
  const y = Math.floor(-bottom * scaleY) - 1;
  gl.scissor(x, y, Math.ceil(right * scaleX) + 1 - x, Math.ceil(-top * scaleY) + 1 - y);
}
