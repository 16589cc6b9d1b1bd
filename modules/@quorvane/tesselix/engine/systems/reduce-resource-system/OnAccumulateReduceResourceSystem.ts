import { type SystemKey, SystemKeys } from '../../keys';
import { AccumulateSystem } from '../accumulate-system/AccumulateSystem';
import { type ReduceResourceRecord, ReduceResourceSystem } from './ReduceResourceSystem';
import { ReduceResourceOnAccumulateComponent } from './ResourceComponent';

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
