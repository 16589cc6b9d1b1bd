// Tables of rows and columns, and the orders to walk them in.

import { Vector2D } from './Vector2D';

/** A table read as `matrix[row][col]`. */
export type Matrix<Slot> = Slot[][];

/**
 * An order for visiting cells: lines along the first direction, each one step further in the second. If the
 * second is zero, there is only one line.
 */
export class MatrixIterator {
  constructor(
    readonly begin: Vector2D = Vector2D.ZERO,
    readonly dirs: readonly Vector2D[] = [],
  ) {}
}

interface Size {
  rows: number;
  cols: number;
}

interface Place {
  row: number;
  col: number;
}

const { DOWN, UP, RIGHT, LEFT, ZERO } = Vector2D;

/** For each direction: the corner where a walk over all cells begins, and the step to its next line. */
const MOVES = [
  { direction: DOWN, fromEnd: false, next: RIGHT },
  { direction: UP, fromEnd: true, next: RIGHT },
  { direction: RIGHT, fromEnd: false, next: DOWN },
  { direction: LEFT, fromEnd: true, next: DOWN },
];

/**
 * For each direction, a walk along the edge where things enter. One of its steps leads off the grid, which
 * keeps it to that edge.
 */
const DROPS = [
  { direction: DOWN, fromEnd: false, dirs: [UP, RIGHT] },
  { direction: UP, fromEnd: true, dirs: [DOWN, RIGHT] },
  { direction: RIGHT, fromEnd: false, dirs: [DOWN, LEFT] },
  { direction: LEFT, fromEnd: true, dirs: [DOWN, RIGHT] },
];

/** Fails for anything but the four directions, also for a missing one. */
const find = <Line extends { direction: Vector2D }>(lines: readonly Line[], direction: Vector2D): Line => {
  const line = direction && lines.find((each) => each.direction.isEqual(direction));
  if (!line) throw new Error(`Not found Array2DIterator for direction: ${direction}`);
  return line;
};

const corner = (direction: Vector2D, fromEnd: boolean, { rows, cols }: Size): Vector2D => {
  if (!fromEnd) return new Vector2D(0, 0);
  return direction.x === 0 ? new Vector2D(0, rows - 1) : new Vector2D(cols - 1, 0);
};

export class MatrixIteratorFactory {
  static createMoveIterator(direction: Vector2D, grid: Size): MatrixIterator {
    const move = find(MOVES, direction);
    return new MatrixIterator(corner(direction, move.fromEnd, grid), [move.direction, move.next]);
  }

  static createInverseMoveIterator(direction: Vector2D, grid: Size): MatrixIterator {
    // `find` reports a wrong direction as it was given, not inverted.
    return MatrixIteratorFactory.createMoveIterator(find(MOVES, direction).direction.inverse(), grid);
  }

  static createDropIterator(direction: Vector2D, grid: Size): MatrixIterator {
    const drop = find(DROPS, direction);
    return new MatrixIterator(corner(direction, drop.fromEnd, grid), drop.dirs);
  }

  /** Goes from a cell to the edge of the grid. */
  static createCellIterator(direction: Vector2D, { row, col }: Place): MatrixIterator {
    return new MatrixIterator(new Vector2D(col, row), [find(MOVES, direction).direction, ZERO]);
  }
}
