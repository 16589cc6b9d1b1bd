import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { LockSystem } from '../lock-system/LockSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import { RemoveOnUnlockComponent } from './removeComponents';
import { removeEntity } from './removeEntity';

export class RemoveOnUnlockSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<RemoveOnUnlockSystem> = SystemKeys.RemoveOnUnlockSystem.KEY;
  static readonly STATE_REMOVE_ON_UNLOCK: StateKey<PlaceRecord[]> =
    SystemKeys.RemoveOnUnlockSystem.STATE_REMOVE_ON_UNLOCK;

  constructor(protected readonly _world: World) {
    super();
  }

  override process(): boolean {
    for (const record of this._world.getRecords(LockSystem.STATE_UNLOCK)) {
      if (!this._isUsedUp(record)) continue;
      removeEntity(this._world, RemoveOnUnlockSystem.STATE_REMOVE_ON_UNLOCK, record);
    }
    return false;
  }

  protected _isUsedUp({ entity }: PlaceRecord): boolean {
    return entity.hasEnabledComponent(RemoveOnUnlockComponent.KEY);
  }
}
