import { Vector2D } from './Vector2D';

/** An order to walk a grid in: from `begin` along the first direction, then a step by the second, and again. */
export class MatrixIterator {
  constructor(
    readonly begin: Vector2D = Vector2D.ZERO,
    readonly dirs: readonly Vector2D[] = [],
  ) {}
}
