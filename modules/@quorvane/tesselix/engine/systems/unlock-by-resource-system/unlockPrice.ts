// Lowers the price of a lock as time passes or fuel is delivered.

import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import { type StateKey, SystemKeys } from '../../keys';
import type { EntityRecord } from '../../models/records';
import { ChargeComponent } from '../charge-system/ChargeComponent';
import { LockComponent, LockSystemUpdateHandler } from '../lock-system/LockSystem';
import { type TimerComponent, UpdateTimerHandler } from '../timer-system/TimerSystem';
import { UnlockByFuelComponent } from '../unlock-by-delivery-system/UnlockByFuelSystem';
import {
  ReduceUnlockByResourceComponent,
  UnlockByResourceComponent,
  type UnlockResource,
} from './UnlockByResourceSystem';

export interface UpdateUnlockResourceRecord extends EntityRecord {
  updatedResource: UnlockResource;
}

export interface UnlockResourceUpdate extends EntityRecord {
  world: World;
  lockType: string;
  /** The state in which a new price is announced. */
  state: StateKey<UpdateUnlockResourceRecord[]>;
  /** Returns the current price, based on the one in the entity's configuration. */
  getAmount(initialAmount: number): number;
}

/** Updates the price of one lock type. Returns whether it changed. */
export const updateUnlockResource = (update: UnlockResourceUpdate): boolean => {
  const { world, entity, lockType, state, getAmount } = update;
  if (!entity.hasEnabledComponent(ReduceUnlockByResourceComponent.KEY)) return false;
  const component = entity.getEnabledComponent(UnlockByResourceComponent.KEY);
  const initial = component?.getInitialUnlockResource(lockType);
  const current = component?.getUnlockResource(lockType);
  if (!component || !initial || !current) return false;
  const amount = Math.max(getAmount(initial.amount), 0);
  if (amount === current.amount) return false;
  const updatedResource = { type: current.type, amount };
  component.setUnlockResource(lockType, updatedResource);
  world.pushState(state, { entity, updatedResource });
  return true;
};

/** Lowers the price in proportion to the time left. */
export class UpdateUnlockResourceTimerHandler extends UpdateTimerHandler {
  static readonly STATE_UPDATE_UNLOCK_RESOURCE: StateKey<UpdateUnlockResourceRecord[]> =
    SystemKeys.UpdateUnlockResourceTimerHandler.STATE_UPDATE_UNLOCK_RESOURCE;

  override handle(timer: TimerComponent, entity: Entity, world: World): boolean {
    const lock = entity.getEnabledComponent(LockComponent.KEY);
    if (!lock) return false;
    return updateUnlockResource({
      world,
      entity,
      lockType: lock.type,
      state: UpdateUnlockResourceTimerHandler.STATE_UPDATE_UNLOCK_RESOURCE,
      getAmount: (initial) => this._getAmount(initial, timer, entity),
    });
  }

  protected _getAmount(initial: number, { timeLeft, duration }: TimerComponent, _entity: Entity): number {
    return duration > 0 ? Math.ceil((initial * timeLeft) / duration) : 0;
  }
}

const MINUTE = 60_000;

/** The price is the configured amount for every started minute until the last charge part is restored. */
export class UpdateUnlockResourceChargeTimerHandler extends UpdateUnlockResourceTimerHandler {
  protected override _getAmount(initial: number, timer: TimerComponent, entity: Entity): number {
    const charge = entity.getEnabledComponent(ChargeComponent.KEY);
    if (!charge) return super._getAmount(initial, timer, entity);
    const partsAfterThis = charge.needToRestore - 1;
    const wait = partsAfterThis * charge.currentPartRestoreDuration + timer.timeLeft;
    return Math.ceil(Math.ceil(wait / MINUTE) * initial);
  }
}

/** Lowers the price by the share of the fuel that has been delivered. */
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
