import type { Bounds, DefaultBatchableQuadElement } from 'pixi.js';
import { CORNER, Part } from './Part';

/** A whole texture on a rectangle: most pictures are one. */
export class Quad extends Part implements DefaultBatchableQuadElement {
  readonly packAsQuad = true;
  readonly attributeSize = 4;
  readonly indexSize = 6;
  /** Around the node's anchor, y down. */
  readonly bounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 };

  lay(x: number, y: number, width: number, height: number): void {
    const { bounds } = this;
    bounds.minX = x;
    bounds.minY = y;
    bounds.maxX = x + width;
    bounds.maxY = y + height;
  }

  writePlace(): void {
    const { a, b, c, d, tx, ty } = this.transform;
    const { minX, minY, maxX, maxY } = this.bounds;
    const numbers = this._batcher.attributeBuffer.float32View;
    const at = this._attributeStart;
    numbers[at] = a * minX + c * minY + tx;
    numbers[at + 1] = d * minY + b * minX + ty;
    numbers[at + CORNER] = a * maxX + c * minY + tx;
    numbers[at + CORNER + 1] = d * minY + b * maxX + ty;
    numbers[at + 2 * CORNER] = a * maxX + c * maxY + tx;
    numbers[at + 2 * CORNER + 1] = d * maxY + b * maxX + ty;
    numbers[at + 3 * CORNER] = a * minX + c * maxY + tx;
    numbers[at + 3 * CORNER + 1] = d * maxY + b * minX + ty;
    this._batcher.dirty = true;
  }

  addBounds(bounds: Bounds): void {
    const { minX, minY, maxX, maxY } = this.bounds;
    bounds.addFrame(minX, minY, maxX, maxY);
  }
}
