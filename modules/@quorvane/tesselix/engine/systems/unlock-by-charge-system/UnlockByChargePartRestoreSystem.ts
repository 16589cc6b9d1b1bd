import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { ChargeRestoreSystem } from '../charge-restore-system/ChargeRestoreSystem';
import { ChargeComponent } from '../charge-system/ChargeComponent';
import { LockSystem } from '../lock-system/LockSystem';
import { UnlockByChargePartRestoreComponent } from './UnlockByChargePartRestoreComponent';

const KEYS = SystemKeys.UnlockByChargePartRestoreSystem;

/** Opens a spent generator. Restored parts that are not yet of use do not open it. */
export class UnlockByChargePartRestoreSystem extends LockSystem {
  static override readonly KEY: SystemKey<UnlockByChargePartRestoreSystem> = KEYS.KEY;
  static readonly STATE_UNLOCK_BY_CHARGE_PART_RESTORE: StateKey<PlaceRecord[]> =
    KEYS.STATE_UNLOCK_BY_CHARGE_PART_RESTORE;

  override process(): boolean {
    const restored = this._world.getRecords(ChargeRestoreSystem.STATE_CHARGE_PART_RESTORED);
    for (const { grid, cell, entity } of restored) {
      const charge = entity.getEnabledComponent(ChargeComponent.KEY);
      if (!charge || charge.currentPartCount <= 0) continue;
      if (!entity.hasEnabledComponent(UnlockByChargePartRestoreComponent.KEY)) continue;
      entity.removeComponent(UnlockByChargePartRestoreComponent.KEY);
      this._unlock(grid, cell, entity);
      this._world.pushState(UnlockByChargePartRestoreSystem.STATE_UNLOCK_BY_CHARGE_PART_RESTORE, {
        grid,
        cell,
        entity,
      });
    }
    return false;
  }
}
