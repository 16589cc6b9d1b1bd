import type { Cell } from '../entities/Cell';
import type { Grid } from '../entities/Grid';
import { RelativeRetriever } from './RelativeRetriever';

/** Clockwise from the upper right. Which free cell an item lands in depends on it. */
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

/** The nearest cells that can take an entity, the start cell included. Holes in the board cannot. */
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
    // A set grows while it is walked and takes each cell once, so it is both the queue and the marks.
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
