import type { Cell } from '../entities/Cell';
import type { Grid } from '../entities/Grid';
import { Retriever } from './Retriever';

/** The grid's own cell at the place of the given one. */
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
