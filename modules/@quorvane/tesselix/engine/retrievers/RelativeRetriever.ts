import type { Cell } from '../entities/Cell';
import { Retriever } from './Retriever';

/** A retriever that looks around from a cell. */
export class RelativeRetriever extends Retriever {
  protected readonly _cell: Cell | null;

  constructor({ cell = null }: { cell?: Cell | null } = {}) {
    super();
    this._cell = cell;
  }
}
