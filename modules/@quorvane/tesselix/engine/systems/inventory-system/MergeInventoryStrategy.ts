import type { World } from '../../entities/World';
import { MergeSystem } from '../merge-system/MergeSystem';
import { type FilledCellRecord, InventoryStrategy } from './InventoryStrategy';

/** An item from the storage merges with its like, as if it had been dragged there on the board. */
export class MergeInventoryStrategy extends InventoryStrategy {
  constructor(
    private readonly _world: World,
    private readonly _mergeSystem: MergeSystem,
  ) {
    super();
  }

  override updateFilledCell({ grid: gridKey, cell, targetEntity, entity }: FilledCellRecord): boolean {
    const grid = this._world.getComponent(gridKey)?.grid;
    if (!grid || !this._mergeSystem.canMerge(targetEntity, entity)) return false;
    this._world.setState(MergeSystem.STATE_DO_MERGE, {
      grid,
      cellA: cell,
      entityA: entity,
      cellB: cell,
      entityB: targetEntity,
    });
    return true;
  }
}
