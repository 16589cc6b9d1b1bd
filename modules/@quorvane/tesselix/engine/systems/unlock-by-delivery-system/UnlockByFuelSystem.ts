// Locks that open when there is enough fuel.

import { Component } from '../../components/Component';
import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { DragHandler, type DragRecord } from '../drag-system/DragSystem';
import {
  LockComponent,
  LockSystem,
  type LockSystemUpdateHandler,
  type LockTable,
} from '../lock-system/LockSystem';
import { consumeDelivery, type DeliveryRequest, requestDelivery } from './delivery';

/** When dropped on an entity that needs fuel of this type, this entity is used up and provides `amount`. */
export class FuelComponent extends Component {
  static override readonly KEY: ComponentKey<FuelComponent> = ComponentKeys.fuel;

  readonly type: string;
  readonly amount: number;

  constructor({ type = '', amount = 0 }: { type?: string; amount?: number } = {}) {
    super();
    this.type = type;
    this.amount = amount;
  }
}

export interface UnlockByFuelOptions {
  fuelType?: string;
  needFuelToUnlock?: number;
  currentFuelCount?: number;
}

/** The entity's lock opens when it has been given enough fuel. */
export class UnlockByFuelComponent extends Component {
  static override readonly KEY: ComponentKey<UnlockByFuelComponent> = ComponentKeys.unlockByFuel;

  readonly fuelType: string;
  readonly needFuelToUnlock: number;
  private _currentFuelCount: number;

  constructor({ fuelType = '', needFuelToUnlock = 0, currentFuelCount = 0 }: UnlockByFuelOptions = {}) {
    super();
    this.fuelType = fuelType;
    this.needFuelToUnlock = needFuelToUnlock;
    this._currentFuelCount = currentFuelCount;
  }

  get currentFuelCount(): number {
    return this._currentFuelCount;
  }

  /** In whole percent; above 100 if there is more fuel than needed. */
  get progressPercentage(): number {
    return Math.floor((this._currentFuelCount * 100) / this.needFuelToUnlock);
  }

  get isReadyToUnlock(): boolean {
    return this._currentFuelCount >= this.needFuelToUnlock;
  }

  addFuel(amount: number): void {
    this._currentFuelCount += amount;
  }

  override serialize(): { currentFuelCount: number } {
    return { currentFuelCount: this._currentFuelCount };
  }
}

const KEYS = SystemKeys.UnlockByFuelSystem;

/** Adds fuel to entities that need it, and opens the lock when there is enough. */
export class UnlockByFuelSystem extends LockSystem {
  static override readonly KEY: SystemKey<UnlockByFuelSystem> = KEYS.KEY;
  /** Asks this system to add a dropped entity as fuel. */
  static readonly STATE_DO_UNLOCK_BY_FUEL: StateKey<DeliveryRequest> = KEYS.STATE_DO_UNLOCK_BY_FUEL;
  /** The entities whose locks have just been opened by fuel. */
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
    // A lock that was restored from a save may already have been given fuel.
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

export interface UnlockByFuelDragHandlerOptions {
  world: World;
  unlockByFuelSystem: UnlockByFuelSystem;
}

export class UnlockByFuelDragHandler extends DragHandler {
  private readonly _world: World;
  private readonly _unlockByFuelSystem: UnlockByFuelSystem;

  constructor({ world, unlockByFuelSystem }: UnlockByFuelDragHandlerOptions) {
    super();
    this._world = world;
    this._unlockByFuelSystem = unlockByFuelSystem;
  }

  override onDrop(record: DragRecord): boolean {
    return requestDelivery(
      this._world,
      record,
      UnlockByFuelSystem.STATE_DO_UNLOCK_BY_FUEL,
      (dropped, locked) => this._unlockByFuelSystem.canAddFuel(dropped, locked),
    );
  }
}
