import type { World } from '../../entities/World';
import { type SystemKey, SystemKeys } from '../../keys';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import { TapSystem } from '../tap-system/TapSystem';
import { requestSelection } from './requestSelection';

export class SelectEntityProbabilityOnTapSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<SelectEntityProbabilityOnTapSystem> =
    SystemKeys.SelectEntityProbabilityOnTapSystem.KEY;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    return requestSelection(this._world, this._world.getState(TapSystem.STATE_TAP)?.data);
  }
}
