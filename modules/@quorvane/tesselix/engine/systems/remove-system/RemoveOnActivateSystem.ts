import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { ActivationEntitySystem } from '../activation-entity-system/ActivationEntitySystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import { RemoveOnActivateComponent } from './removeComponents';
import { removeEntity } from './removeEntity';

export class RemoveOnActivateSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<RemoveOnActivateSystem> = SystemKeys.RemoveOnActivateSystem.KEY;
  static readonly STATE_REMOVE_ON_ACTIVATE: StateKey<PlaceRecord[]> =
    SystemKeys.RemoveOnActivateSystem.STATE_REMOVE_ON_ACTIVATE;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    const activation = this._world.getState(ActivationEntitySystem.STATE_ACTIVATION)?.data;
    if (activation?.cell && activation.entity?.hasEnabledComponent(RemoveOnActivateComponent.KEY)) {
      removeEntity(this._world, RemoveOnActivateSystem.STATE_REMOVE_ON_ACTIVATE, activation);
    }
    return false;
  }
}
