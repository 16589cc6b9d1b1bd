import { DragHandler, type DragRecord, type World } from '@quorvane/tesselix/engine';
import { MergeBoosterSystem } from './MergeBoosterSystem';

/** A booster dropped on something that it can act on is used. */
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
