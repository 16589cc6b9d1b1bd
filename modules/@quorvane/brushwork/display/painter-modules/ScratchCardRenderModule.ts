import type { Graphics, Mask, Node } from '@quorvane/stage';
import type { ChangedPixel } from '../../engine/ChangedPixel';
import { PainterModule, type PainterModuleOptions } from '../../engine/modules/PainterModule';
import type { Vector2D } from '../../engine/utils/Vector2D';

export interface ScratchCardRenderOptions extends PainterModuleOptions {
  /** The number of circles added before each `fill()`. */
  fillBufferSize?: number;
  /** Uncovers the revealed pixels only. Otherwise, the covered ones beside them seem to be revealed, too. */
  isExact?: boolean;
}

export interface ScratchCardRenderInitOptions {
  mask: Mask;
  /** A node as large as the picture. */
  overlay: Node;
}

/** Wide enough to cover the whole pixel from its corner, where the circle is centred. */
// biome-ignore lint/suspicious/noApproximativeNumericConstant: nobody sees the difference to √2
const RADIUS_IN_PIXELS = 1.414;
/** The same for a circle in the middle of the pixel. It must overlap the next ones, or their edges would show. */
const EXACT_RADIUS_IN_PIXELS = 0.8;

/** Adds a circle to the mask for every revealed pixel. */
export class ScratchCardRenderModule extends PainterModule {
  private readonly fillBufferSize: number;
  private readonly isExact: boolean;
  private surface: Graphics | null = null;
  private pixelWidth = 0;
  private pixelHeight = 0;

  constructor({ fillBufferSize = 1000, isExact = false, ...options }: ScratchCardRenderOptions = {}) {
    super(options);
    this.fillBufferSize = fillBufferSize;
    this.isExact = isExact;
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
    const [inset, radius] = this.isExact ? [0.5, EXACT_RADIUS_IN_PIXELS] : [0, RADIUS_IN_PIXELS];
    this.surface?.circle(
      (x + inset - width / 2) * this.pixelWidth,
      (height / 2 - y - 1 + inset) * this.pixelHeight,
      radius * this.pixelWidth,
    );
  }
}
