import type { Entity } from '../../entities/Entity';
import {
  UnlockByEntityComponent,
  type UnlockByEntityOptions,
} from '../unlock-by-delivery-system/UnlockByEntityComponent';
import { EntityLockCreator } from './EntityLockCreator';
import { LockComponent, type LockOptions } from './LockComponent';

export interface ByEntityLockOptions {
  lock?: LockOptions;
  unlockByEntity?: UnlockByEntityOptions;
}

/** A lock that opens for a delivery of other entities. */
export class ByEntityLockCreator extends EntityLockCreator {
  override createLock(entity: Entity, { lock, unlockByEntity }: ByEntityLockOptions = {}): void {
    entity.addComponent(LockComponent.KEY, new LockComponent(lock));
    entity.addComponent(UnlockByEntityComponent.KEY, new UnlockByEntityComponent(unlockByEntity));
  }
}
