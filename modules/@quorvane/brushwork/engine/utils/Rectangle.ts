import type { Vector2D } from './Vector2D';

export class Rectangle {
  constructor(
    readonly left: number,
    readonly top: number,
    readonly width: number,
    readonly height: number,
  ) {}

  get right(): number {
    return this.left + this.width;
  }

  get bottom(): number {
    return this.top + this.height;
  }

  /** The right and bottom edges are excluded, so that a contained pixel exists in a store of that size. */
  contains({ x, y }: Vector2D): boolean {
    return x >= this.left && x < this.right && y >= this.top && y < this.bottom;
  }
}
