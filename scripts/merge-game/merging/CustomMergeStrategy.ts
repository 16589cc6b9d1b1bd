import { type Entity, RemoveOnEmitComponent, SimpleMergeStrategy } from '@quorvane/tesselix/engine';
import { PreventMergeIfUsedComponent } from './PreventMergeIfUsedComponent';

const isUsed = (entity: Entity): boolean =>
  entity.hasEnabledComponent(PreventMergeIfUsedComponent.KEY) &&
  (entity.getEnabledComponent(RemoveOnEmitComponent.KEY)?.currentEmitCount ?? 0) > 0;

/** Two of a kind merge, unless one is a generator that must be unused for it. */
export class CustomMergeStrategy extends SimpleMergeStrategy {
  override canMerge(entityA: Entity, entityB: Entity): boolean {
    return super.canMerge(entityA, entityB) && !isUsed(entityA) && !isUsed(entityB);
  }
}
