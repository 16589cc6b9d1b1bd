import type { Cell } from '../../../entities/Cell';
import type { EmitData } from '../../../models/records';
import { EmptyCellRetriever } from '../../../retrievers/EmptyCellRetriever';
import { EmitTargetStrategy } from './EmitTargetStrategy';

/** The nearest empty cell, however far. */
export class EmptyCellEmitTargetStrategy extends EmitTargetStrategy {
  override getEmitTarget({ grid, cell }: EmitData): Cell | null {
    return new EmptyCellRetriever({ cell, limit: 1 }).retrieve(grid)[0]?.[0] ?? null;
  }
}
