import type { Entity } from '../../entities/Entity';
import { UnlockByChargePartRestoreComponent } from '../unlock-by-charge-system/UnlockByChargePartRestoreComponent';
import { EntityLockCreator } from './EntityLockCreator';
import { LockComponent, type LockOptions } from './LockComponent';

/** A lock that opens when a part of the entity's charge is back. */
export class ChargeSpendLockCreator extends EntityLockCreator {
  override createLock(entity: Entity, { lock }: { lock?: LockOptions } = {}): void {
    entity.addComponent(LockComponent.KEY, new LockComponent(lock));
    entity.addComponent(UnlockByChargePartRestoreComponent.KEY, new UnlockByChargePartRestoreComponent());
  }
}
