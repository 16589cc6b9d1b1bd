// Locks that are put on entities during play.

import { Component } from '../../components/Component';
import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { EmitData, Options, PlaceRecord } from '../../models/records';
import { ActivationEntitySystem } from '../activation-entity-system/ActivationEntitySystem';
import { LimitEmitComponent, type LimitEmitOptions } from '../emit-system/EmitComponent';
import { LockSystem, type LockTable } from './LockSystem';

/** Subclasses put a new lock on an entity, together with what the lock waits for. */
export class EntityLockCreator {
  createLock(_entity: Entity, _options: object = {}): void {}
}

/** `type` names the creator; the rest is for the creator to read. */
export interface LockCreatorOptions extends Options {
  type: string;
}

export class EntityLockFactory {
  constructor(private readonly _creators: Readonly<Record<string, EntityLockCreator>> = {}) {}

  createLock(entity: Entity, options: LockCreatorOptions): void {
    const { type } = options;
    if (!Object.hasOwn(this._creators, type)) throw new Error(`Not found EntityLockCreator: ${type}`);
    this._creators[type].createLock(entity, options);
  }
}

/** For rules that put new locks on entities and enforce them in the same pass. */
abstract class LockAddingSystem extends LockSystem {
  constructor(
    world: World,
    private readonly _lockFactory: EntityLockFactory,
    locks?: LockTable,
  ) {
    super(world, locks);
  }

  protected _addLock({ grid, cell, entity }: PlaceRecord, lock: LockCreatorOptions): void {
    this._lockFactory.createLock(entity, lock);
    this._lock(grid, cell, entity);
  }
}

/** Limits how often the entity can emit, and describes the lock that it gets then. */
abstract class LockingLimitComponent extends LimitEmitComponent {
  readonly lockCreator: LockCreatorOptions;

  constructor({
    lockCreator = { type: '' },
    ...limit
  }: LimitEmitOptions & { lockCreator?: LockCreatorOptions } = {}) {
    super(limit);
    this.lockCreator = lockCreator;
  }
}

/** The entity is locked as soon as it is activated, like a chest that takes time to open. */
export class LockOnActivateComponent extends Component {
  static override readonly KEY: ComponentKey<LockOnActivateComponent> = ComponentKeys.lockOnActivate;

  readonly lockCreator: LockCreatorOptions;

  constructor({ lockCreator = { type: '' } }: { lockCreator?: LockCreatorOptions } = {}) {
    super();
    this.lockCreator = lockCreator;
  }
}

export class LockOnActivateSystem extends LockAddingSystem {
  static override readonly KEY: SystemKey<LockOnActivateSystem> = SystemKeys.LockOnActivateSystem.KEY;

  override process(): boolean {
    const activation = this._world.getState(ActivationEntitySystem.STATE_ACTIVATION)?.data;
    const component = activation?.entity.getEnabledComponent(LockOnActivateComponent.KEY);
    if (activation && component) this._addLock(activation, component.lockCreator);
    return false;
  }
}

/**
 * The entity is locked when its charge is spent. If it has emitted `maxEmitCount` times but has charge left,
 * the next try to emit is refused, and the rest of the charge is lost.
 */
export class LockOnChargeSpendComponent extends LockingLimitComponent {
  static override readonly KEY: ComponentKey<LockOnChargeSpendComponent> = ComponentKeys.lockOnChargeSpend;
}

const STATE_CHARGE_SPENT: StateKey<PlaceRecord[]> = SystemKeys.ChargeSystem.STATE_CHARGE_SPENT;

export class LockOnChargeSpendSystem extends LockAddingSystem {
  static override readonly KEY: SystemKey<LockOnChargeSpendSystem> = SystemKeys.LockOnChargeSpendSystem.KEY;

  override process(): boolean {
    for (const { grid, cell, entity } of this._world.getRecords(STATE_CHARGE_SPENT)) {
      const component = entity.getEnabledComponent(LockOnChargeSpendComponent.KEY);
      if (!component) continue;
      this._addLock({ grid, cell, entity }, component.lockCreator);
    }
    return false;
  }
}

/** The entity is locked once it has emitted `maxEmitCount` times. Then the count starts again. */
export class LockOnEmitComponent extends LockingLimitComponent {
  static override readonly KEY: ComponentKey<LockOnEmitComponent> = ComponentKeys.lockOnEmit;
}

const STATE_PROCESS_EMIT_DATA: StateKey<EmitData[]> = SystemKeys.EmitSystem.STATE_PROCESS_EMIT_DATA;

export class LockOnEmitSystem extends LockAddingSystem {
  static override readonly KEY: SystemKey<LockOnEmitSystem> = SystemKeys.LockOnEmitSystem.KEY;

  override process(): boolean {
    for (const { grid, cell, entity } of this._world.getRecords(STATE_PROCESS_EMIT_DATA)) {
      const limit = entity.getEnabledComponent(LockOnEmitComponent.KEY);
      if (!limit?.isReached) continue;
      limit.currentEmitCount = 0;
      this._addLock({ grid, cell, entity }, limit.lockCreator);
    }
    return false;
  }
}
