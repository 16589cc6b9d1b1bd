import type { Cell } from '../entities/Cell';
import type { Grid } from '../entities/Grid';
import { Retriever } from './Retriever';

export class AllRetriever extends Retriever {
  override retrieve(grid: Grid): Cell[][] {
    return [grid.cells.flat()];
  }
}
