// Which two items merge, and where the new one stands.

import {
  type Cell,
  Component,
  type ComponentKey,
  type Entity,
  RemoveOnEmitComponent,
  SimpleMergeStrategy,
} from '@quorvane/tesselix/engine';
import { TutorialTargetComponent } from '../tutorial/TutorialTargetComponent';

/** A generator that has given something does not merge any more. */
export class PreventMergeIfUsedComponent extends Component {
  static override readonly KEY: ComponentKey<PreventMergeIfUsedComponent> = 'preventMergeIfUsed';
}

const isUsed = (entity: Entity): boolean =>
  entity.hasEnabledComponent(PreventMergeIfUsedComponent.KEY) &&
  (entity.getEnabledComponent(RemoveOnEmitComponent.KEY)?.currentEmitCount ?? 0) > 0;

/** Two of a kind merge, unless one is a generator that must be unused for it. */
export class CustomMergeStrategy extends SimpleMergeStrategy {
  override canMerge(entityA: Entity, entityB: Entity): boolean {
    return super.canMerge(entityA, entityB) && !isUsed(entityA) && !isUsed(entityB);
  }

  /** A lesson goes on from the place of the item that it is about, whichever of the two the player drags. */
  override getMergeCell(cellA: Cell, entityA: Entity, cellB: Cell, entityB: Entity): Cell {
    const isAboutA = entityA.hasEnabledComponent(TutorialTargetComponent.KEY);
    return isAboutA ? cellA : super.getMergeCell(cellA, entityA, cellB, entityB);
  }
}
