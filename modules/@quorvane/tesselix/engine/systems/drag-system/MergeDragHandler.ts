import type { World } from '../../entities/World';
import { MergeSystem } from '../merge-system/MergeSystem';
import { DragHandler, type DragRecord } from './DragHandler';

/** A drop onto something that merges with the dragged entity asks for the merge. */
export class MergeDragHandler extends DragHandler {
  constructor(
    protected readonly _world: World,
    protected readonly _mergeSystem: MergeSystem,
  ) {
    super();
  }

  override onDrop({ grid, cell, startCell, entity }: DragRecord): boolean {
    const occupant = cell?.getEntity();
    if (!entity || !occupant || cell === startCell) return false;
    if (!this._mergeSystem.canMerge(entity, occupant)) return false;
    this._world.setState(MergeSystem.STATE_DO_MERGE, {
      grid,
      cellA: startCell,
      entityA: entity,
      cellB: cell,
      entityB: occupant,
    });
    return true;
  }
}
