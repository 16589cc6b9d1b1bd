import type { Cell } from '../entities/Cell';
import type { Grid } from '../entities/Grid';
import { RelativeRetriever } from './RelativeRetriever';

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
