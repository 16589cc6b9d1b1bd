// Retrievers that select cells by their position.

import type { Cell } from '../entities/Cell';
import type { Grid } from '../entities/Grid';

/** Picks cells out of a grid, in groups. */
export class Retriever {
  retrieve(_grid: Grid): Cell[][] {
    return [];
  }
}

/** A retriever that looks around from a cell. */
export class RelativeRetriever extends Retriever {
  protected readonly _cell: Cell | null;

  constructor({ cell = null }: { cell?: Cell | null } = {}) {
    super();
    this._cell = cell;
  }
}

export class AllRetriever extends Retriever {
  override retrieve(grid: Grid): Cell[][] {
    return [grid.cells.flat()];
  }
}

/** Selects the grid's own cell at the position of the given one. */
export class SingleRetriever extends Retriever {
  private readonly _cell: Cell | null;

  constructor({ cell = null }: { cell?: Cell | null } = {}) {
    super();
    this._cell = cell;
  }

  override retrieve(grid: Grid): Cell[][] {
    if (!this._cell || !grid.isContain(this._cell.row, this._cell.col)) return [];
    return [[grid.getCell(this._cell.row, this._cell.col)]];
  }
}

/** A (row, column) step. */
export type Direction = readonly [number, number];

const DIRECTION_4: readonly Direction[] = [
  [-1, 0],
  [1, 0],
  [0, -1],
  [0, 1],
];

const DIRECTION_8: readonly Direction[] = [...DIRECTION_4, [-1, 1], [1, 1], [1, -1], [-1, -1]];

export interface NeighborOptions {
  chunk?: readonly Cell[];
  dirs?: readonly Direction[];
}

/** The cells next to a chunk, each once. */
export class NeighborRetriever extends Retriever {
  static readonly DIRECTION_4 = DIRECTION_4;
  static readonly DIRECTION_8 = DIRECTION_8;

  private readonly _chunk: readonly Cell[];
  private readonly _dirs: readonly Direction[];

  constructor({ chunk = [], dirs = DIRECTION_4 }: NeighborOptions = {}) {
    super();
    this._chunk = chunk;
    this._dirs = dirs;
  }

  override retrieve(grid: Grid): Cell[][] {
    const neighbors = new Set<Cell>();
    for (const { row, col } of this._chunk) {
      for (const [rowStep, colStep] of this._dirs) {
        if (!grid.isContain(row + rowStep, col + colStep)) continue;
        const neighbor = grid.getCell(row + rowStep, col + colStep);
        if (!this._chunk.includes(neighbor)) neighbors.add(neighbor);
      }
    }
    return [[...neighbors]];
  }
}

const DIAGONALS = [
  [1, 1],
  [1, -1],
  [-1, 1],
  [-1, -1],
] as const;

/** The cells on the four diagonals, one diagonal after the other, nearest first. */
export class DiagonalRetriever extends RelativeRetriever {
  private readonly _size: number;

  constructor({ cell = null, size = 1 }: { cell?: Cell | null; size?: number } = {}) {
    super({ cell });
    this._size = size;
  }

  override retrieve(grid: Grid): Cell[][] {
    const center = this._cell;
    if (!center || !grid.isContain(center.row, center.col)) return [];
    const group: Cell[] = [];
    for (const [rowStep, colStep] of DIAGONALS) {
      for (let distance = 1; distance <= this._size; distance++) {
        const row = center.row + distance * rowStep;
        const col = center.col + distance * colStep;
        if (grid.isContain(row, col)) group.push(grid.getCell(row, col));
      }
    }
    return [group];
  }
}

/** The square around a cell, with the cell in its middle. */
export class RadialSquareRetriever extends RelativeRetriever {
  private readonly _radius: number;

  constructor({ cell = null, radius = 1 }: { cell?: Cell | null; radius?: number } = {}) {
    super({ cell });
    this._radius = radius;
  }

  override retrieve(grid: Grid): Cell[][] {
    const center = this._cell;
    if (!center) return [];
    const square: Cell[] = [];
    for (let row = center.row - this._radius; row <= center.row + this._radius; row++) {
      for (let col = center.col - this._radius; col <= center.col + this._radius; col++) {
        if (grid.isContain(row, col)) square.push(grid.getCell(row, col));
      }
    }
    return [square];
  }
}

/** Clockwise from the upper right. The order decides which free cell an item lands in. */
const AROUND = [
  [-1, 1],
  [0, 1],
  [1, 1],
  [1, 0],
  [1, -1],
  [0, -1],
  [-1, -1],
  [-1, 0],
] as const;

/** Finds the free cells nearest to the start cell, which may be one itself. Holes aren't free. */
export class EmptyCellRetriever extends RelativeRetriever {
  private readonly _limit: number;

  /** A limit of 0 asks for all of them. */
  constructor({ cell = null, limit = 0 }: { cell?: Cell | null; limit?: number } = {}) {
    super({ cell });
    this._limit = limit;
  }

  override retrieve(grid: Grid): Cell[][] {
    const empty: Cell[] = [];
    if (!this._cell && !grid.isContain(0, 0)) return [empty];
    const queue = new Set([this._cell ?? grid.getCell(0, 0)]);
    // A set can grow while it is iterated and holds each cell once, so it is both the queue and the marks.
    for (const cell of queue) {
      if (cell.isAvailableForSetEntity) empty.push(cell);
      if (this._limit > 0 && empty.length >= this._limit) break;
      for (const [rowStep, colStep] of AROUND) {
        const row = cell.row + rowStep;
        const col = cell.col + colStep;
        if (grid.isContain(row, col)) queue.add(grid.getCell(row, col));
      }
    }
    return [empty];
  }
}
