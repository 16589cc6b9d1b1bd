import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { EmitSystem } from '../emit-system/EmitSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import { RemoveOnEmitComponent } from './removeComponents';
import { removeEntity } from './removeEntity';

export class RemoveOnEmitSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<RemoveOnEmitSystem> = SystemKeys.RemoveOnEmitSystem.KEY;
  static readonly STATE_REMOVE_ON_EMIT: StateKey<PlaceRecord[]> =
    SystemKeys.RemoveOnEmitSystem.STATE_REMOVE_ON_EMIT;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    for (const record of this._world.getRecords(EmitSystem.STATE_PROCESS_EMIT_DATA)) {
      if (!record.cell || !record.entity?.getEnabledComponent(RemoveOnEmitComponent.KEY)?.isReached) continue;
      removeEntity(this._world, RemoveOnEmitSystem.STATE_REMOVE_ON_EMIT, record);
    }
    return this._world.hasState(RemoveOnEmitSystem.STATE_REMOVE_ON_EMIT);
  }
}
