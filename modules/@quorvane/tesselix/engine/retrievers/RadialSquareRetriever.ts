import type { Cell } from '../entities/Cell';
import type { Grid } from '../entities/Grid';
import { RelativeRetriever } from './RelativeRetriever';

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
