// The player pays for what happens on the board.

import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { ResourceAdapter } from '../../models/ResourceAdapter';
import type { CellRecord } from '../../models/records';
import { AccumulateSystem } from '../accumulate-system/AccumulateSystem';
import type { ResourceAmount } from '../collect-resource-system/CollectSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import { getEmitCosts, ReduceResourceOnAccumulateComponent } from './ResourceComponent';

/** A cost and the entity that causes it. */
export interface ReduceResourceRecord extends CellRecord {
  resource: ResourceAmount;
}

/**
 * Takes from the player the costs that a subclass finds. Validators have already checked that there is
 * enough.
 */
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

/** Every emission is paid for separately. */
export class ReduceResourceByTriggerSystem extends ReduceResourceSystem {
  static readonly KEY: SystemKey<ReduceResourceByTriggerSystem> =
    SystemKeys.ReduceResourceByTriggerSystem.KEY;

  protected override _getReduceResources(): ReduceResourceRecord[] {
    return getEmitCosts(this._world);
  }
}

/** Filling an accumulator costs something, emptying it does not. */
export class OnAccumulateReduceResourceSystem extends ReduceResourceSystem {
  static readonly KEY: SystemKey<OnAccumulateReduceResourceSystem> =
    SystemKeys.OnAccumulateReduceResourceSystem.KEY;

  protected override _getReduceResources(): ReduceResourceRecord[] {
    return this._world.getRecords(AccumulateSystem.STATE_ACCUMULATE).flatMap(({ entity, cell }) => {
      const resource = entity.getEnabledComponent(ReduceResourceOnAccumulateComponent.KEY);
      return resource ? [{ resource, entity, cell }] : [];
    });
  }
}
