import type { Instruction, InstructionPipe, InstructionSet, WebGLRenderer } from 'pixi.js';
import { view } from '../../view';
import type { Piece } from '../DirtyRegion';
import type { World } from '../World';
import { BlurMark } from './BlurPicture';
import { BlurredBackground, SPREAD } from './BlurredBackground';

/**
 * Share of the screen. Changes in a smaller area below a full blur are only drawn in every second frame,
 * which nobody notices.
 */
const MINOR_AREA = 0.25;

/** Draws the world. What lies below a blur comes from a blurred picture. */
export class BlurredWorld {
  private readonly soft = new BlurredBackground();
  /** The number of steps in the drawing order that lie below a blur. */
  private blurred = 0;
  /** How strong the blur is, from 0 to 1. */
  private strength = 0;
  /** Whether the next frame has to be drawn even if nothing changes until then. */
  needsNextFrame = false;

  constructor(private readonly world: World) {}

  /**
   * Updates the blurred picture and returns where the screen is out of date; null means everywhere. With
   * `canPostpone`, small changes below a blur are left to the next frame.
   */
  takeDamage(pixi: WebGLRenderer, canPostpone: boolean): readonly Piece[] | null {
    const { soft } = this;
    const { damage } = this.world;
    this.findBlur();
    this.needsNextFrame = canPostpone && this.isMinor();
    if (this.needsNextFrame) return damage.above.take();
    const changed = damage.below.take();
    if (this.strength === 0) soft.leave();
    else if (!soft.update(pixi, changed, () => this.run(pixi, 0, this.blurred))) this.strength = 0;
    damage.above.addPieces(changed, this.strength > 0 ? SPREAD : 0);
    return damage.above.take();
  }

  paint(pixi: WebGLRenderer): void {
    const { worldTransform, worldColorAlpha } = this.world.renderGroup;
    pixi.globalUniforms.push({ worldTransformMatrix: worldTransform, worldColor: worldColorAlpha });
    if (this.strength < 1) this.run(pixi, 0, this.blurred);
    if (this.strength > 0) this.soft.show(pixi, this.strength);
    this.run(pixi, this.blurred, this.order.instructionSize);
    pixi.globalUniforms.pop();
  }

  private get order(): InstructionSet {
    return this.world.renderGroup.instructionSet;
  }

  private isMinor(): boolean {
    const { below } = this.world.damage;
    const { width, height } = view.visibleSize;
    const isSmall = !below.isWhole && below.area > 0 && below.area < MINOR_AREA * width * height;
    return this.strength === 1 && isSmall && !this.soft.isStale;
  }

  private findBlur(): void {
    const { instructions, instructionSize } = this.order;
    this.blurred = 0;
    this.strength = 0;
    for (let i = 0; i < instructionSize; i++) {
      const step: Instruction = instructions[i];
      // A blur above a soft mask is left out: PixiJS would look for the mask at its place on the screen, not
      // in the small picture.
      if (step.renderPipeId === 'alphaMask' && this.blurred === 0) return;
      if (!(step instanceof BlurMark)) continue;
      this.blurred ||= i;
      this.strength = Math.max(this.strength, step.strength);
    }
  }

  private run({ renderPipes }: WebGLRenderer, from: number, to: number): void {
    const { instructions } = this.order;
    const pipes = renderPipes as unknown as Record<string, InstructionPipe<Instruction>>;
    for (let i = from; i < to; i++) pipes[instructions[i].renderPipeId].execute?.(instructions[i]);
  }
}
