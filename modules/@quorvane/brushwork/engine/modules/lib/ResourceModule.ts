import type { ChangedPixel } from '../../ChangedPixel';
import { InteractionEvent } from '../InteractionEvent';
import { PainterModule } from '../PainterModule';
import type { StateModule } from './StateModule';

/**
 * Watches the points that tools spend. The option `imports` must name `resource`, `pixelPrice` and
 * `interaction`.
 */
export class ResourceModule extends PainterModule {
  /** The points aren't enough for another pixel. Carries one of the reasons below. */
  static readonly EVENT_OUT_OF_RESOURCE = 'outOfResource';
  /** A gesture has begun where the tool can't change anything. */
  static readonly OUT_OF_RESOURCE_ON_START = 'outOfResourceOnStart';
  /** The tool has just changed pixels. */
  static readonly OUT_OF_RESOURCE_ON_MOVE = 'outOfResourceOnMove';
  /** A gesture has ended. */
  static readonly OUT_OF_RESOURCE_ON_END = 'outOfResourceOnEnd';

  private pointsAtLastReport: number | null = null;

  getResource(): number {
    return this._getModule<StateModule>('resource').getValue() as number;
  }

  setResource(points: number): void {
    void this._getModule<StateModule>('resource').setValue(points);
    this.pointsAtLastReport = this.getResource();
    void this._emitChange();
  }

  getPixelPrice(): number {
    return this._getModule<StateModule>('pixelPrice').getValue() as number;
  }

  setPixelPrice(price: number): void {
    void this._getModule<StateModule>('pixelPrice').setValue(price);
  }

  /** Whether there are enough points for one more pixel. */
  hasResource(): boolean {
    return this.getResource() >= this.getPixelPrice();
  }

  checkResourceChanges(): void {
    const points = this.getResource();
    if (points === this.pointsAtLastReport) return;
    this.pointsAtLastReport = points;
    void this._emitChange();
  }

  protected override _init(): void {
    const interaction = this._getModule('interaction');
    interaction.on(InteractionEvent.CANT_USE_TOOL, () =>
      this.checkOutOfResource(ResourceModule.OUT_OF_RESOURCE_ON_START),
    );
    interaction.on(InteractionEvent.GESTURE_END, () =>
      this.checkOutOfResource(ResourceModule.OUT_OF_RESOURCE_ON_END),
    );
  }

  protected override _beforeHandlingChanges(): boolean {
    return true;
  }

  protected override _handleChanges(changes: readonly ChangedPixel[], isStart: boolean): void {
    // At the start, every pixel is reported as changed, although no tool was used.
    if (isStart || changes.length === 0) return;
    this.checkResourceChanges();
    this.checkOutOfResource(ResourceModule.OUT_OF_RESOURCE_ON_MOVE);
  }

  private checkOutOfResource(reason: string): void {
    if (!this.hasResource()) void this.emit(ResourceModule.EVENT_OUT_OF_RESOURCE, reason);
  }
}
