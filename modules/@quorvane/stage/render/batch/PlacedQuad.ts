import { type Bounds, Matrix } from 'pixi.js';
import type { Matrix as StageMatrix } from '../../geometry';
import { Quad } from './Quad';

/** A rectangle with a place of its own on the node: a bone's picture, a particle. */
export class PlacedQuad extends Quad {
  private readonly place = new Matrix();
  private readonly whole = new Matrix();

  override get transform(): Matrix {
    return this.whole.appendFrom(this.place, this.carrier.relativeGroupTransform);
  }

  /** Takes a matrix with y up. */
  placeAt({ a, b, c, d, tx, ty }: Readonly<StageMatrix>): void {
    this.place.set(a, -b, -c, d, tx, -ty);
  }

  /** Keeps its seat in the batch for later, since a batch of another length has to be built anew. */
  hide(): void {
    this.lay(0, 0, 0, 0);
  }

  override addBounds(bounds: Bounds): void {
    const { minX, minY, maxX, maxY } = this.bounds;
    if (maxX > minX) bounds.addFrame(minX, minY, maxX, maxY, this.place);
  }
}
