import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { LockSystem } from '../lock-system/LockSystem';
import { TimerSystem } from '../timer-system/TimerSystem';
import { UnlockByTimerComponent } from './UnlockByTimerComponent';

const KEYS = SystemKeys.UnlockByTimerSystem;

/** Opens the locks whose time has come. */
export class UnlockByTimerSystem extends LockSystem {
  static override readonly KEY: SystemKey<UnlockByTimerSystem> = KEYS.KEY;
  static readonly STATE_UNLOCK_BY_TIMER_EXPIRED: StateKey<PlaceRecord[]> = KEYS.STATE_UNLOCK_BY_TIMER_EXPIRED;

  override process(): boolean {
    for (const { grid, cell, entity } of this._world.getRecords(TimerSystem.STATE_TIMER_EXPIRED)) {
      if (!entity.hasEnabledComponent(UnlockByTimerComponent.KEY)) continue;
      entity.removeComponent(UnlockByTimerComponent.KEY);
      this._unlock(grid, cell, entity);
      this._world.pushState(UnlockByTimerSystem.STATE_UNLOCK_BY_TIMER_EXPIRED, { grid, cell, entity });
    }
    return false;
  }
}
