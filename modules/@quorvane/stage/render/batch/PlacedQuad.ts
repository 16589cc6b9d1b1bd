import { type Bounds, Matrix } from 'pixi.js';
import type { Matrix as StageMatrix } from '../../geometry';
import { Quad } from './Quad';

/** A rectangle with a place of its own on the node: a bone's picture, a particle. */
export class PlacedQuad extends Quad {
  private readonly place = new Matrix();
  private readonly whole = new Matrix();

  override get transform(): Matrix {
    return this.whole.appendFrom(this.place, this.container.relativeGroupTransform);
  }

  override get outline(): number[] {
    const { a, b, c, d, tx, ty } = this.place;
    const corners = super.outline;
    for (let i = 0; i < corners.length; i += 2) {
      const [x, y] = [corners[i], corners[i + 1]];
      corners[i] = a * x + c * y + tx;
      corners[i + 1] = b * x + d * y + ty;
    }
    return corners;
  }

  /** Takes a matrix with y up. */
  placeAt({ a, b, c, d, tx, ty }: Readonly<StageMatrix>): void {
    this.place.set(a, -b, -c, d, tx, -ty);
  }

  /** Keeps its place in the batch for later, because a batch of another length has to be rebuilt. */
  hide(): void {
    this.lay(0, 0, 0, 0);
  }

  override addBounds(bounds: Bounds): void {
    const { minX, minY, maxX, maxY } = this.bounds;
    if (maxX > minX) bounds.addFrame(minX, minY, maxX, maxY, this.place);
  }
}
