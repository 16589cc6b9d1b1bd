import { Container, type Instruction, type InstructionSet, type Renderer } from 'pixi.js';
import type { BlurBehind } from '../../widgets';
import { NODE_PIPE } from '../nodePipe';
import { NO_PARTS, type Picture } from '../pictures/Picture';
import type { LayeredDirtyRegion } from './LayeredDirtyRegion';

/**
 * Marks a blur's place in the drawing order. `BlurredWorld` blurs everything before the first mark; marks
 * themselves aren't drawn.
 */
export class BlurMark implements Instruction {
  readonly renderPipeId = NODE_PIPE;
  readonly canBundle = false;

  constructor(
    private readonly blur: BlurBehind,
    private readonly place: Container,
  ) {}

  /** 0 to 1. */
  get strength(): number {
    return Math.min(1, (this.place.groupColorAlpha >>> 24) / this.blur.fullFrom);
  }
}

/** Adds the mark to the drawing order. */
class BlurPlace extends Container {
  private readonly mark: BlurMark;

  constructor(
    blur: BlurBehind,
    private readonly damage: LayeredDirtyRegion,
  ) {
    super();
    this.mark = new BlurMark(blur, this);
  }

  override collectRenderables(set: InstructionSet, { renderPipes }: Renderer): void {
    // PixiJS clears one of three bits to hide something: below 7, it is hidden.
    if (this.globalDisplayStatus < 7) return;
    renderPipes.batch.break(set);
    set.add(this.mark);
    this.damage.rise();
  }
}

export class BlurPicture implements Picture {
  readonly parts = NO_PARTS;
  readonly drawing: Container;

  constructor(blur: BlurBehind, damage: LayeredDirtyRegion) {
    this.drawing = new BlurPlace(blur, damage);
  }

  update(): void {}

  destroy(): void {
    this.drawing.destroy();
  }
}
