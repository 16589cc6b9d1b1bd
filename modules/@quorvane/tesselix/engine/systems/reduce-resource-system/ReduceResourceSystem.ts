import type { World } from '../../entities/World';
import { type StateKey, SystemKeys } from '../../keys';
import type { ResourceAdapter } from '../../models/ResourceAdapter';
import type { CellRecord } from '../../models/records';
import type { ResourceAmount } from '../collect-resource-system/CollectSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';

/** A cost and whose it is. */
export interface ReduceResourceRecord extends CellRecord {
  resource: ResourceAmount;
}

/** Takes from the player what entities cost. Whether there is enough was asked before they acted. */
export class ReduceResourceSystem extends PipelineProcessSystem {
  static readonly STATE_REDUCE_RESOURCE: StateKey<ReduceResourceRecord[]> =
    SystemKeys.ReduceResourceSystem.STATE_REDUCE_RESOURCE;

  constructor(
    protected readonly _world: World,
    private readonly _resourceAdapter: ResourceAdapter,
  ) {
    super();
  }

  override process(): boolean {
    const costs = this._getReduceResources();
    for (const cost of costs) {
      this._resourceAdapter.substract(cost.resource.type, cost.resource.amount);
      this._world.pushState(ReduceResourceSystem.STATE_REDUCE_RESOURCE, cost);
    }
    return costs.length > 0;
  }

  protected _getReduceResources(): ReduceResourceRecord[] {
    return [];
  }
}
