import type { Cell } from '../entities/Cell';
import type { Grid } from '../entities/Grid';

/** Picks cells out of a grid, in groups. */
export class Retriever {
  retrieve(_grid: Grid): Cell[][] {
    return [];
  }
}
