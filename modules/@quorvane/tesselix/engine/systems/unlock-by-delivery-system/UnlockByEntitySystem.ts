// Locks that open when certain entities are delivered.

import { Component } from '../../components/Component';
import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { DragHandler, type DragRecord } from '../drag-system/DragSystem';
import { LockComponent, type LockOptions, LockSystem } from '../lock-system/LockSystem';
import { EntityLockCreator } from '../lock-system/lockCreation';
import { consumeDelivery, type DeliveryRequest, requestDelivery } from './delivery';

export interface EntityToUnlock {
  amount: number;
  /** How many were delivered. */
  currentAmount?: number;
}

export interface UnlockByEntityOptions {
  /** What has to be delivered, by entity type. */
  entitiesToUnlock?: Readonly<Record<string, EntityToUnlock>>;
}

/** The entity's lock opens for a delivery of other entities. */
export class UnlockByEntityComponent extends Component {
  static override readonly KEY: ComponentKey<UnlockByEntityComponent> = ComponentKeys.unlockByEntity;

  readonly entitiesToUnlock: Readonly<Record<string, Required<EntityToUnlock>>>;

  constructor({ entitiesToUnlock = {} }: UnlockByEntityOptions = {}) {
    super();
    this.entitiesToUnlock = Object.fromEntries(
      Object.entries(entitiesToUnlock).map(([type, { amount, currentAmount = 0 }]) => [
        type,
        { amount, currentAmount },
      ]),
    );
  }

  get entitiesToUnlockIds(): string[] {
    return Object.keys(this.entitiesToUnlock);
  }

  get isReadyToUnlock(): boolean {
    return this.entitiesToUnlockIds.every((type) => !this.isWanted(type));
  }

  isWanted(type: string): boolean {
    if (!Object.hasOwn(this.entitiesToUnlock, type)) return false;
    const { amount, currentAmount } = this.entitiesToUnlock[type];
    return currentAmount < amount;
  }

  addEntity(type: string): void {
    if (Object.hasOwn(this.entitiesToUnlock, type)) this.entitiesToUnlock[type].currentAmount++;
  }

  /** Called when the lock opens. Only matters if a game then uses the component for another lock. */
  resetEntitiesToUnlock(): void {
    for (const entry of Object.values(this.entitiesToUnlock)) entry.currentAmount = 0;
  }

  /** Saves everything: a lock that was added during play has no configuration to restore the rest from. */
  override serialize(): Required<UnlockByEntityOptions> {
    const entries = Object.entries(this.entitiesToUnlock);
    return { entitiesToUnlock: Object.fromEntries(entries.map(([type, entry]) => [type, { ...entry }])) };
  }
}

export interface ByEntityLockOptions {
  lock?: LockOptions;
  unlockByEntity?: UnlockByEntityOptions;
}

/** Adds a lock that opens when other entities are delivered. */
export class ByEntityLockCreator extends EntityLockCreator {
  override createLock(entity: Entity, { lock, unlockByEntity }: ByEntityLockOptions = {}): void {
    entity.addComponent(LockComponent.KEY, new LockComponent(lock));
    entity.addComponent(UnlockByEntityComponent.KEY, new UnlockByEntityComponent(unlockByEntity));
  }
}

const KEYS = SystemKeys.UnlockByEntitySystem;

/** Counts delivered entities and opens the lock when all of them are there. */
export class UnlockByEntitySystem extends LockSystem {
  static override readonly KEY: SystemKey<UnlockByEntitySystem> = KEYS.KEY;
  /** Asks this system to deliver a dropped entity to the locked one. */
  static readonly STATE_DO_UNLOCK_BY_ENTITY: StateKey<DeliveryRequest> = KEYS.STATE_DO_UNLOCK_BY_ENTITY;
  /** The entities whose locks have just been opened by deliveries. */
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

export class UnlockByEntityDragHandler extends DragHandler {
  constructor(
    private readonly _world: World,
    private readonly _unlockByEntitySystem: UnlockByEntitySystem,
  ) {
    super();
  }

  override onDrop(record: DragRecord): boolean {
    return requestDelivery(
      this._world,
      record,
      UnlockByEntitySystem.STATE_DO_UNLOCK_BY_ENTITY,
      (dropped, locked) => this._unlockByEntitySystem.canUnlock(dropped, locked),
    );
  }
}
