import type { World } from '../../entities/World';
import { type SystemKey, SystemKeys } from '../../keys';
import { ActivationEntitySystem } from '../activation-entity-system/ActivationEntitySystem';
import type { EntityLockFactory } from './EntityLockFactory';
import type { LockTable } from './LockComponent';
import { LockOnActivateComponent } from './LockOnActivateComponent';
import { LockSystem } from './LockSystem';

export class LockOnActivateSystem extends LockSystem {
  static override readonly KEY: SystemKey<LockOnActivateSystem> = SystemKeys.LockOnActivateSystem.KEY;

  constructor(
    world: World,
    private readonly _lockFactory: EntityLockFactory,
    locks?: LockTable,
  ) {
    super(world, locks);
  }

  override process(): boolean {
    const activation = this._world.getState(ActivationEntitySystem.STATE_ACTIVATION)?.data;
    if (!activation?.cell || !activation.entity) return false;
    const { grid, cell, entity } = activation;
    const component = entity.getEnabledComponent(LockOnActivateComponent.KEY);
    if (!component) return false;
    this._lockFactory.createLock(entity, component.lockCreator);
    this._lock(grid, cell, entity);
    return false;
  }
}
