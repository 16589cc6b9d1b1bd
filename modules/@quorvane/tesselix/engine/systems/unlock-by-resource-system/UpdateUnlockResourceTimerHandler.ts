import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import { type StateKey, SystemKeys } from '../../keys';
import { LockComponent } from '../lock-system/LockComponent';
import type { TimerComponent } from '../timer-system/TimerComponent';
import { UpdateTimerHandler } from '../timer-system/UpdateTimerHandler';
import { type UpdateUnlockResourceRecord, updateUnlockResource } from './updateUnlockResource';

/** The shorter the wait that is left, the cheaper it is to end it. */
export class UpdateUnlockResourceTimerHandler extends UpdateTimerHandler {
  static readonly STATE_UPDATE_UNLOCK_RESOURCE: StateKey<UpdateUnlockResourceRecord[]> =
    SystemKeys.UpdateUnlockResourceTimerHandler.STATE_UPDATE_UNLOCK_RESOURCE;

  override handle(timer: TimerComponent, entity: Entity, world: World): boolean {
    const lock = entity.getEnabledComponent(LockComponent.KEY);
    if (!lock) return false;
    return updateUnlockResource({
      world,
      entity,
      lockType: lock.type,
      state: UpdateUnlockResourceTimerHandler.STATE_UPDATE_UNLOCK_RESOURCE,
      getAmount: (initial) => this._getAmount(initial, timer, entity),
    });
  }

  protected _getAmount(initial: number, { timeLeft, duration }: TimerComponent, _entity: Entity): number {
    return duration > 0 ? Math.ceil((initial * timeLeft) / duration) : 0;
  }
}
