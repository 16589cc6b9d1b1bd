import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { FuelComponent } from '../lock-system/FuelComponent';
import { LockComponent, type LockTable } from '../lock-system/LockComponent';
import { LockSystem } from '../lock-system/LockSystem';
import type { LockSystemUpdateHandler } from '../lock-system/LockSystemUpdateHandler';
import { consumeDelivery, type DeliveryRequest } from './delivery';
import { UnlockByFuelComponent } from './UnlockByFuelComponent';

const KEYS = SystemKeys.UnlockByFuelSystem;

/** Fills up what waits for fuel and opens the lock when there is enough. */
export class UnlockByFuelSystem extends LockSystem {
  static override readonly KEY: SystemKey<UnlockByFuelSystem> = KEYS.KEY;
  static readonly STATE_DO_UNLOCK_BY_FUEL: StateKey<DeliveryRequest> = KEYS.STATE_DO_UNLOCK_BY_FUEL;
  static readonly STATE_UNLOCK_BY_FUEL: StateKey<PlaceRecord[]> = KEYS.STATE_UNLOCK_BY_FUEL;

  constructor(
    world: World,
    locks?: LockTable,
    private readonly _updateHandlers: readonly LockSystemUpdateHandler[] = [],
  ) {
    super(world, locks);
  }

  /** Whether the dropped entity is fuel of the kind that the locked one still needs. */
  canAddFuel(dropped: Entity, locked: Entity): boolean {
    const fuel = dropped.getEnabledComponent(FuelComponent.KEY);
    const need = locked.getEnabledComponent(UnlockByFuelComponent.KEY);
    if (!fuel || !need || !locked.hasEnabledComponent(LockComponent.KEY)) return false;
    return fuel.type === need.fuelType && !need.isReadyToUnlock;
  }

  override process(): boolean {
    for (const { entity } of this._world.getRecords(LockSystem.STATE_LOCK)) this._update(entity);
    const request = this._world.getState(UnlockByFuelSystem.STATE_DO_UNLOCK_BY_FUEL)?.data;
    if (request && this.canAddFuel(request.entity, request.lockedEntity)) this._deliver(request);
    return false;
  }

  private _deliver(request: DeliveryRequest): void {
    const { grid, entity, lockedEntityCell: cell, lockedEntity } = request;
    const fuel = entity.getEnabledComponent(FuelComponent.KEY);
    const need = lockedEntity.getEnabledComponent(UnlockByFuelComponent.KEY);
    if (!fuel || !need || !consumeDelivery(this._world, request)) return;
    need.addFuel(fuel.amount);
    this._update(lockedEntity);
    if (!need.isReadyToUnlock) return;
    lockedEntity.removeComponent(UnlockByFuelComponent.KEY);
    this._unlock(grid, cell, lockedEntity);
    this._world.pushState(UnlockByFuelSystem.STATE_UNLOCK_BY_FUEL, { grid, cell, entity: lockedEntity });
  }

  private _update(entity: Entity): void {
    for (const handler of this._updateHandlers) handler.handle(entity, this._world);
  }
}
