import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import { TimerSystem } from '../timer-system/TimerSystem';
import { RemoveOnTimerExpiredComponent } from './removeComponents';
import { removeEntity } from './removeEntity';

export class RemoveByTimerExpiredSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<RemoveByTimerExpiredSystem> = SystemKeys.RemoveByTimerExpiredSystem.KEY;
  static readonly STATE_REMOVE_BY_TIMER_EXPIRED: StateKey<PlaceRecord[]> =
    SystemKeys.RemoveByTimerExpiredSystem.STATE_REMOVE_BY_TIMER_EXPIRED;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    for (const record of this._world.getRecords(TimerSystem.STATE_TIMER_EXPIRED)) {
      if (!record.entity.hasEnabledComponent(RemoveOnTimerExpiredComponent.KEY)) continue;
      record.entity.removeComponent(RemoveOnTimerExpiredComponent.KEY);
      removeEntity(this._world, RemoveByTimerExpiredSystem.STATE_REMOVE_BY_TIMER_EXPIRED, record);
    }
    return false;
  }
}
