import type { Graphics, Mask, Node } from '@quorvane/stage';
import type { ChangedPixel } from '../../engine/ChangedPixel';
import { PainterModule, type PainterModuleOptions } from '../../engine/modules/PainterModule';
import type { Vector2D } from '../../engine/utils/Vector2D';

export interface ScratchCardRenderOptions extends PainterModuleOptions {
  /** The number of circles added before each `fill()`. */
  fillBufferSize?: number;
}

export interface ScratchCardRenderInitOptions {
  mask: Mask;
  /** A node as large as the picture. */
  overlay: Node;
}

/** Wide enough to cover the whole pixel from its corner, where the circle is centred. */
// biome-ignore lint/suspicious/noApproximativeNumericConstant: nobody sees the difference to √2
const RADIUS_IN_PIXELS = 1.414;

/** Adds a circle to the mask for every revealed pixel. */
export class ScratchCardRenderModule extends PainterModule {
  private readonly fillBufferSize: number;
  private surface: Graphics | null = null;
  private pixelWidth = 0;
  private pixelHeight = 0;

  constructor({ fillBufferSize = 1000, ...options }: ScratchCardRenderOptions = {}) {
    super(options);
    this.fillBufferSize = fillBufferSize;
  }

  protected override _init(options: object): void {
    const { mask, overlay } = options as ScratchCardRenderInitOptions;
    this.surface = mask.graphics;
    this.pixelWidth = overlay.width / this._world.width;
    this.pixelHeight = overlay.height / this._world.height;
  }

  protected override _beforeHandlingChanges(): boolean {
    return true;
  }

  protected override _handleChanges(changes: readonly ChangedPixel[]): void {
    let pending = 0;
    for (const { position, to } of changes) {
      if (!to.isCorrect) continue;
      this.addCircle(position);
      if (++pending < this.fillBufferSize) continue;
      this.surface?.fill();
      pending = 0;
    }
    if (pending > 0) this.surface?.fill();
  }

  private addCircle({ x, y }: Vector2D): void {
    const { width, height } = this._world;
    this.surface?.circle(
      (x - width / 2) * this.pixelWidth,
      (height / 2 - y - 1) * this.pixelHeight,
      RADIUS_IN_PIXELS * this.pixelWidth,
    );
  }
}
