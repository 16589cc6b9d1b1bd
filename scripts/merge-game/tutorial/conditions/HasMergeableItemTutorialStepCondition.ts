import {
  DragComponent,
  type MergeSystem,
  TutorialStepCondition,
  type World,
} from '@quorvane/tesselix/engine';
import type { GridRecord } from './GridRecord';

/** Some two items can be merged now. */
export class HasMergeableItemTutorialStepCondition extends TutorialStepCondition {
  private readonly _mergeSystem: MergeSystem;

  constructor({ mergeSystem }: { mergeSystem: MergeSystem }) {
    super();
    this._mergeSystem = mergeSystem;
  }

  override check({ grid }: GridRecord, world: World): boolean {
    const entities = world.getEnabledComponent(grid)?.grid.filterEntities(() => true) ?? [];
    return entities.some((first, index) =>
      entities.slice(index + 1).some((second) => {
        const isDraggable = [first, second].some((entity) => entity.hasEnabledComponent(DragComponent.KEY));
        return first.type === second.type && isDraggable && this._mergeSystem.canMerge(first, second);
      }),
    );
  }
}
