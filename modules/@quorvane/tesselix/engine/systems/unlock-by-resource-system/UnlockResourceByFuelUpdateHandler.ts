import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import { type StateKey, SystemKeys } from '../../keys';
import { LockComponent } from '../lock-system/LockComponent';
import { LockSystemUpdateHandler } from '../lock-system/LockSystemUpdateHandler';
import { UnlockByFuelComponent } from '../unlock-by-delivery-system/UnlockByFuelComponent';
import { type UpdateUnlockResourceRecord, updateUnlockResource } from './updateUnlockResource';

/** Fuel that was delivered already comes off the price. */
export class UnlockResourceByFuelUpdateHandler extends LockSystemUpdateHandler {
  static readonly STATE_UPDATE_UNLOCK_RESOURCE: StateKey<UpdateUnlockResourceRecord[]> =
    SystemKeys.UnlockResourceByFuelUpdateHandler.STATE_UPDATE_UNLOCK_RESOURCE;

  override handle(entity: Entity, world: World): boolean {
    const lock = entity.getEnabledComponent(LockComponent.KEY);
    const fuel = entity.getEnabledComponent(UnlockByFuelComponent.KEY);
    if (!lock || !fuel) return false;
    return updateUnlockResource({
      world,
      entity,
      lockType: lock.type,
      state: UnlockResourceByFuelUpdateHandler.STATE_UPDATE_UNLOCK_RESOURCE,
      getAmount: (initial) => initial - Math.ceil((initial * fuel.progressPercentage) / 100),
    });
  }
}
