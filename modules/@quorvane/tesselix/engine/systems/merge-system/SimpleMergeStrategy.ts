import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import { MergeComponent } from './MergeComponent';
import { MergeStrategy } from './MergeStrategy';

/** Two of a kind become the next kind, where the second one stood. */
export class SimpleMergeStrategy extends MergeStrategy {
  override canMerge(entityA: Entity, entityB: Entity): boolean {
    return (
      entityA !== entityB &&
      entityA.type === entityB.type &&
      entityA.hasEnabledComponent(MergeComponent.KEY) &&
      entityB.hasEnabledComponent(MergeComponent.KEY)
    );
  }

  override getMergeCell(_cellA: Cell, _entityA: Entity, cellB: Cell, _entityB: Entity): Cell {
    return cellB;
  }

  override getMergeEntity(entityA: Entity, _entityB: Entity): string {
    return entityA.getEnabledComponent(MergeComponent.KEY)?.entityType ?? '';
  }
}
