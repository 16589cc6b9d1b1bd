import type { Entity } from '../../entities/Entity';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { LockComponent } from '../lock-system/LockComponent';
import { LockSystem } from '../lock-system/LockSystem';
import { consumeDelivery, type DeliveryRequest } from './delivery';
import { UnlockByEntityComponent } from './UnlockByEntityComponent';

const KEYS = SystemKeys.UnlockByEntitySystem;

/** Counts delivered entities and opens the lock when all of them are there. */
export class UnlockByEntitySystem extends LockSystem {
  static override readonly KEY: SystemKey<UnlockByEntitySystem> = KEYS.KEY;
  static readonly STATE_DO_UNLOCK_BY_ENTITY: StateKey<DeliveryRequest> = KEYS.STATE_DO_UNLOCK_BY_ENTITY;
  static readonly STATE_UNLOCK_BY_ENTITY: StateKey<PlaceRecord[]> = KEYS.STATE_UNLOCK_BY_ENTITY;

  /** Whether the locked entity still waits for one of the dropped kind. */
  canUnlock(dropped: Entity, locked: Entity): boolean {
    return (
      locked.hasEnabledComponent(LockComponent.KEY) &&
      Boolean(locked.getEnabledComponent(UnlockByEntityComponent.KEY)?.isWanted(dropped.type))
    );
  }

  override process(): boolean {
    const request = this._world.getState(UnlockByEntitySystem.STATE_DO_UNLOCK_BY_ENTITY)?.data;
    if (request && this.canUnlock(request.entity, request.lockedEntity)) this._deliver(request);
    return false;
  }

  private _deliver(request: DeliveryRequest): void {
    const { grid, entity, lockedEntityCell: cell, lockedEntity } = request;
    const component = lockedEntity.getEnabledComponent(UnlockByEntityComponent.KEY);
    if (!component || !consumeDelivery(this._world, request)) return;
    component.addEntity(entity.type);
    if (!component.isReadyToUnlock) return;
    component.resetEntitiesToUnlock();
    lockedEntity.removeComponent(UnlockByEntityComponent.KEY);
    this._unlock(grid, cell, lockedEntity);
    this._world.pushState(UnlockByEntitySystem.STATE_UNLOCK_BY_ENTITY, { grid, cell, entity: lockedEntity });
  }
}
