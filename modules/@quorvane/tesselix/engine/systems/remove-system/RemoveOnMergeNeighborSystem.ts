import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { MergeSystem } from '../merge-system/MergeSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import { RemoveOnMergeNeighborComponent } from './removeComponents';
import { removeEntity } from './removeEntity';

export class RemoveOnMergeNeighborSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<RemoveOnMergeNeighborSystem> = SystemKeys.RemoveOnMergeNeighborSystem.KEY;
  static readonly STATE_REMOVE_ON_MERGE_NEIGHBOR: StateKey<PlaceRecord[]> =
    SystemKeys.RemoveOnMergeNeighborSystem.STATE_REMOVE_ON_MERGE_NEIGHBOR;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    const merge = this._world.getState(MergeSystem.STATE_MERGE)?.data;
    if (!merge) return false;
    for (const cell of merge.neighbors?.flat() ?? []) {
      for (const entity of cell.getEntitiesByComponentName(RemoveOnMergeNeighborComponent.KEY)) {
        const record = { grid: merge.grid, cell, entity };
        removeEntity(this._world, RemoveOnMergeNeighborSystem.STATE_REMOVE_ON_MERGE_NEIGHBOR, record);
      }
    }
    return this._world.hasState(RemoveOnMergeNeighborSystem.STATE_REMOVE_ON_MERGE_NEIGHBOR);
  }
}
