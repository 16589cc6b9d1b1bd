import type { DragRecord, Entity, MergeSystem, World } from '@quorvane/tesselix/engine';
import { AnimatedMergeBlackoutDragHandler } from '../drag/AnimatedMergeBlackoutDragHandler';
import { MergeBoosterComponent } from './MergeBoosterComponent';
import type { MergeBoosterSystem } from './MergeBoosterSystem';

/** Dims what the dragged booster can't act on. */
export class AnimatedMergeBoosterDragHandler extends AnimatedMergeBlackoutDragHandler {
  constructor(
    world: World,
    private readonly _mergeBoosterSystem: MergeBoosterSystem,
    mergeSystem: MergeSystem,
  ) {
    super(world, mergeSystem);
  }

  override onDragEnter({ entity, grid }: DragRecord): void {
    if (entity.hasEnabledComponent(MergeBoosterComponent.KEY)) this._showBlackout(entity, grid);
  }

  protected override _canActOn(dragged: Entity, other: Entity): boolean {
    return this._mergeBoosterSystem.canMerge(dragged, other);
  }
}
