// Locks that open when a part of the charge is back.

import { Component } from '../../components/Component';
import type { Entity } from '../../entities/Entity';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { ChargeRestoreSystem } from '../charge-restore-system/ChargeRestoreSystem';
import { ChargeComponent } from '../charge-system/ChargeComponent';
import { LockComponent, type LockOptions, LockSystem } from '../lock-system/LockSystem';
import { EntityLockCreator } from '../lock-system/lockCreation';

/** The entity's lock opens when a part of its charge is back. Added during play, so it is saved. */
export class UnlockByChargePartRestoreComponent extends Component {
  static override readonly KEY: ComponentKey<UnlockByChargePartRestoreComponent> =
    ComponentKeys.unlockByChargePartRestore;

  override serialize(): object {
    return {};
  }
}

/** Adds a lock that opens when a part of the entity's charge has been restored. */
export class ChargeSpendLockCreator extends EntityLockCreator {
  override createLock(entity: Entity, { lock }: { lock?: LockOptions } = {}): void {
    entity.addComponent(LockComponent.KEY, new LockComponent(lock));
    entity.addComponent(UnlockByChargePartRestoreComponent.KEY, new UnlockByChargePartRestoreComponent());
  }
}

const KEYS = SystemKeys.UnlockByChargePartRestoreSystem;

/** Unlocks a spent generator. Restored parts that can't be used yet don't unlock it. */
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
