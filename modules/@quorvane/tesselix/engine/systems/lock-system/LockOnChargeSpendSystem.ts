import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import type { EntityLockFactory } from './EntityLockFactory';
import type { LockTable } from './LockComponent';
import { LockOnChargeSpendComponent } from './LockOnChargeSpendComponent';
import { LockSystem } from './LockSystem';

const STATE_CHARGE_SPENT: StateKey<PlaceRecord[]> = SystemKeys.ChargeSystem.STATE_CHARGE_SPENT;

export class LockOnChargeSpendSystem extends LockSystem {
  static override readonly KEY: SystemKey<LockOnChargeSpendSystem> = SystemKeys.LockOnChargeSpendSystem.KEY;

  constructor(
    world: World,
    private readonly _lockFactory: EntityLockFactory,
    locks?: LockTable,
  ) {
    super(world, locks);
  }

  override process(): boolean {
    for (const { grid, cell, entity } of this._world.getRecords(STATE_CHARGE_SPENT)) {
      const component = entity.getEnabledComponent(LockOnChargeSpendComponent.KEY);
      if (!component) continue;
      this._lockFactory.createLock(entity, component.lockCreator);
      this._lock(grid, cell, entity);
    }
    return false;
  }
}
