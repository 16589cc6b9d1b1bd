import type { Cell } from '../../../entities/Cell';
import type { EmitData } from '../../../models/records';
import { type Direction, NeighborRetriever } from '../../../retrievers/NeighborRetriever';
import { EmitTargetStrategy } from './EmitTargetStrategy';

/** Only cells next to the emitter will do. */
export class NeighborEmptyCellEmitTargetStrategy extends EmitTargetStrategy {
  constructor(private readonly _dirs: readonly Direction[] = NeighborRetriever.DIRECTION_4) {
    super();
  }

  override getEmitTarget({ grid, cell }: EmitData): Cell | null {
    const [neighbors] = new NeighborRetriever({ chunk: [cell], dirs: this._dirs }).retrieve(grid);
    return neighbors.find((neighbor) => neighbor.isAvailableForSetEntity) ?? null;
  }
}
