// Decides which two items merge, and where the new one appears.

import {
  type Cell,
  Component,
  type ComponentKey,
  type Entity,
  RemoveOnEmitComponent,
  SimpleMergeStrategy,
} from '@quorvane/tesselix/engine';
import { TutorialTargetComponent } from '../tutorial/TutorialTargetComponent';

/** Keeps a generator from merging once it has given something. */
export class PreventMergeIfUsedComponent extends Component {
  static override readonly KEY: ComponentKey<PreventMergeIfUsedComponent> = 'preventMergeIfUsed';
}

const isUsed = (entity: Entity): boolean =>
  entity.hasEnabledComponent(PreventMergeIfUsedComponent.KEY) &&
  (entity.getEnabledComponent(RemoveOnEmitComponent.KEY)?.currentEmitCount ?? 0) > 0;

/** Lets two items of a kind merge, unless either is a used generator with `PreventMergeIfUsedComponent`. */
export class CustomMergeStrategy extends SimpleMergeStrategy {
  override canMerge(entityA: Entity, entityB: Entity): boolean {
    return super.canMerge(entityA, entityB) && !isUsed(entityA) && !isUsed(entityB);
  }

  /** A is the dragged item. If a tutorial has marked it, the new item appears in its cell. */
  override getMergeCell(cellA: Cell, entityA: Entity, cellB: Cell, entityB: Entity): Cell {
    const isAboutA = entityA.hasEnabledComponent(TutorialTargetComponent.KEY);
    return isAboutA ? cellA : super.getMergeCell(cellA, entityA, cellB, entityB);
  }
}
