import { Rectangle } from '../../utils/Rectangle';
import { Vector2D } from '../../utils/Vector2D';
import { AbstractBrush, type BrushOptions } from '../AbstractBrush';

export interface RectangleBrushOptions extends BrushOptions {
  width: number;
  height: number;
}

export class RectangleBrush extends AbstractBrush {
  readonly rectangle: Rectangle;

  constructor({ width, height, ...options }: RectangleBrushOptions) {
    super(options);
    this.rectangle = new Rectangle(0, 0, width, height);
  }

  override *pixelsGenerator(): Generator<Vector2D> {
    const { width, height } = this.rectangle;
    const base = this._base;
    for (let y = 0; y < height; y++)
      for (let x = 0; x < width; x++) yield new Vector2D(base.x + x, base.y + y);
  }
}
