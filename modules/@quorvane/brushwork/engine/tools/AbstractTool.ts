import type { PlainRecord } from '@quorvane/corebits';
import type { AbstractBrush } from '../brushes/AbstractBrush';
import { ChangedPixel } from '../ChangedPixel';
import type { AbstractCondition } from '../conditions/AbstractCondition';
import type { Painter } from '../Painter';
import type { PixelChangesHandler } from '../pixel-change-handlers/PixelChangesHandler';
import { Vector2D } from '../utils/Vector2D';

export interface ToolOptions {
  /** Which pixels around the target a use reaches. */
  brush?: AbstractBrush;
  /** Which of them it may change. */
  condition?: AbstractCondition;
  /** What else happens for each changed pixel, such as paying for it. */
  pixelChangesHandler?: PixelChangesHandler;
}

export class AbstractTool {
  private brush: AbstractBrush | undefined;
  private readonly condition: AbstractCondition | undefined;
  private readonly pixelChangesHandler: PixelChangesHandler | undefined;
  protected target = new Vector2D();
  /** What the painter's modules and the caller tell the conditions, operands and handlers of this use. */
  private currentContext: PlainRecord = {};

  constructor(
    protected readonly painter: Painter,
    { brush, condition, pixelChangesHandler }: ToolOptions = {},
  ) {
    this.brush = brush;
    this.condition = condition;
    this.pixelChangesHandler = pixelChangesHandler;
  }

  get context(): PlainRecord {
    return this.currentContext;
  }

  setBrush(brush: AbstractBrush): void {
    this.brush = brush;
  }
  setTarget(target: Vector2D): void {
    this.target = target;
  }
  setContext(context: PlainRecord): void {
    this.currentContext = context;
  }

  canHandlePixel(position: Vector2D): boolean {
    if (!this.painter.worldRectangle?.contains(position)) return false;
    return this.condition?.getValue(this, position) ?? true;
  }

  handlePixel(_position: Vector2D): void {
    throw new Error('Not implemented');
  }

  /** The pixels that a tool without a brush reaches. */
  protected _pixelsGenerator(): Iterable<Vector2D> {
    throw new Error('Not implemented');
  }

  /** Checks each pixel only after the previous ones have been changed and paid for. */
  use(): ChangedPixel[] {
    const changes: ChangedPixel[] = [];
    for (const position of this.footprint()) {
      if (!this.canHandlePixel(position)) continue;
      const from = this.painter.getPixelState(position);
      this.handlePixel(position);
      const change = new ChangedPixel(position, from, this.painter.getPixelState(position));
      this.pixelChangesHandler?.handleChanges(this, change);
      changes.push(change);
    }
    return changes;
  }

  check(): boolean {
    for (const position of this.footprint()) if (this.canHandlePixel(position)) return true;
    return false;
  }

  private footprint(): Iterable<Vector2D> {
    if (!this.brush) return this._pixelsGenerator();
    this.brush.setTarget(this.target);
    return this.brush.pixelsGenerator();
  }
}
