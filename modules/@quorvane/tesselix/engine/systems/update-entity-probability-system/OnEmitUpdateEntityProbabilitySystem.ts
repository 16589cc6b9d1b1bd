import { type SystemKey, SystemKeys } from '../../keys';
import { EmitSystem } from '../emit-system/EmitSystem';
import { UpdateEntityProbabilityOnEmitComponent } from './UpdateEntityProbabilityComponent';
import { UpdateEntityProbabilitySystem } from './UpdateEntityProbabilitySystem';

export class OnEmitUpdateEntityProbabilitySystem extends UpdateEntityProbabilitySystem {
  static readonly KEY: SystemKey<OnEmitUpdateEntityProbabilitySystem> =
    SystemKeys.OnEmitUpdateEntityProbabilitySystem.KEY;

  override process(): boolean {
    const emitted = this._world.getRecords(EmitSystem.STATE_EMIT).map(({ newEntity }) => newEntity);
    this._updatePresetEntityProbabilities(emitted, UpdateEntityProbabilityOnEmitComponent.KEY);
    return false;
  }
}
