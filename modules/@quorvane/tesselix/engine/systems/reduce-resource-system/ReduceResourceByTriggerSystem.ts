import { type SystemKey, SystemKeys } from '../../keys';
import { getEmitCosts } from './getEmitCosts';
import { type ReduceResourceRecord, ReduceResourceSystem } from './ReduceResourceSystem';

/** Every emission is paid for by itself. */
export class ReduceResourceByTriggerSystem extends ReduceResourceSystem {
  static readonly KEY: SystemKey<ReduceResourceByTriggerSystem> =
    SystemKeys.ReduceResourceByTriggerSystem.KEY;

  protected override _getReduceResources(): ReduceResourceRecord[] {
    return getEmitCosts(this._world);
  }
}
