import type { Matrix } from '../../utils/Matrix';
import type { Vector2D } from '../../utils/Vector2D';
import { AbstractBrush, type BrushOptions } from '../AbstractBrush';

export interface PatternBrushOptions extends BrushOptions {
  /** The cells that are not 0 belong to the brush. */
  pattern: Matrix<number>;
}

export class PatternBrush extends AbstractBrush {
  private readonly pattern: Matrix<number>;

  constructor({ pattern, anchor = pattern.centerPosition }: PatternBrushOptions) {
    super({ anchor });
    this.pattern = pattern;
  }

  override *pixelsGenerator(): Generator<Vector2D> {
    const base = this._base;
    for (const [item, cell] of this.pattern) if (item !== 0) yield base.add(cell);
  }
}
