import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';

/** Where a board decides which pairs merge, into what, and where. */
export class MergeStrategy {
  canMerge(_entityA: Entity, _entityB: Entity): boolean {
    throw new Error('Method not implemented');
  }

  getMergeCell(_cellA: Cell, _entityA: Entity, _cellB: Cell, _entityB: Entity): Cell {
    throw new Error('Method not implemented');
  }

  getMergeEntity(_entityA: Entity, _entityB: Entity): string {
    throw new Error('Method not implemented');
  }
}
