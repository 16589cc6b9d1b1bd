import { Vector2D } from '../utils/Vector2D';

export interface BrushOptions {
  /** The brush's pixel that is placed on the target: by default the upper left one, or a pattern's middle. */
  anchor?: Vector2D;
}

export class AbstractBrush {
  private anchor: Vector2D;
  private target: Vector2D | null = null;

  constructor({ anchor = new Vector2D() }: BrushOptions = {}) {
    this.anchor = anchor;
  }

  setAnchor(anchor: Vector2D): void {
    this.anchor = anchor;
  }

  setTarget(target: Vector2D): void {
    this.target = target;
  }

  /** Where the brush's pixel (0, 0) lies. */
  protected get _base(): Vector2D {
    return (this.target ?? new Vector2D()).sub(this.anchor);
  }

  /** The pixels that the brush covers. */
  pixelsGenerator(): Iterable<Vector2D> {
    throw new Error('Not implemented');
  }
}
