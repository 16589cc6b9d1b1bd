import type { Cell } from '../entities/Cell';
import type { Grid } from '../entities/Grid';
import { Retriever } from './Retriever';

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
