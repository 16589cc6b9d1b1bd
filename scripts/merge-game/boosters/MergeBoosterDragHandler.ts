// Dragging a booster.

import {
  DragHandler,
  type DragRecord,
  type Entity,
  type MergeSystem,
  type World,
} from '@quorvane/tesselix/engine';
import { AnimatedMergeBlackoutDragHandler } from '../drag/dimming';
import { MergeBoosterComponent } from './MergeBoosterComponent';
import { MergeBoosterSystem } from './MergeBoosterSystem';

/** Uses a booster that is dropped on something it can act on. */
export class MergeBoosterDragHandler extends DragHandler {
  constructor(
    private readonly _world: World,
    private readonly _mergeBoosterSystem: MergeBoosterSystem,
  ) {
    super();
  }

  override onDrop({ grid, cell, startCell, entity }: DragRecord): boolean {
    const target = cell?.getEntity();
    if (!target || cell === startCell || !this._mergeBoosterSystem.canMerge(entity, target)) return false;
    this._world.setState(MergeBoosterSystem.STATE_DO_BOOSTER, {
      grid,
      cellA: startCell,
      entityA: entity,
      cellB: cell,
      entityB: target,
    });
    return true;
  }
}

/** Dims what the dragged booster can neither act on nor merge with. */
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
