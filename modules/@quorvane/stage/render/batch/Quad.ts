import type { DefaultBatchableQuadElement } from 'pixi.js';
import { Part } from './Part';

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

  get outline(): number[] {
    const { minX, minY, maxX, maxY } = this.bounds;
    return [minX, minY, maxX, minY, maxX, maxY, minX, maxY];
  }
}
