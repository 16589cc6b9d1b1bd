// Generators spend a part of their charge with every emission.

import type { GridComponent } from '../../components/GridComponent';
import { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { Clock } from '../../models/Clock';
import type { PlaceRecord, ValidationResult } from '../../models/records';
import { EmitSystem } from '../emit-system/EmitSystem';
import { EmitValidator } from '../emit-system/emit-validators/EmitValidator';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import { TimerComponent } from '../timer-system/TimerSystem';
import {
  UpdateUnlockResourceTimerHandler,
  updateUnlockResource,
} from '../unlock-by-resource-system/unlockPrice';
import { ChargeComponent } from './ChargeComponent';

/** Base of the steps of `ChargeSystem`, which react to emissions of the current pass, also refused ones. */
export class ChargeHandler {
  handle(_world: World): void {}
}

export class ChargeSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<ChargeSystem> = SystemKeys.ChargeSystem.KEY;
  /** Generators whose charge has just run out. */
  static readonly STATE_CHARGE_SPENT: StateKey<PlaceRecord[]> = SystemKeys.ChargeSystem.STATE_CHARGE_SPENT;

  constructor(
    private readonly _world: World,
    private readonly _handlers: readonly ChargeHandler[] = [],
  ) {
    super();
  }

  override process(): boolean {
    for (const handler of this._handlers) handler.handle(this._world);
    return false;
  }
}

/** No emission from an empty charge. Parts are spent later, so one is enough for all emissions of a tap. */
export class ChargeEmitValidator extends EmitValidator {
  override validateEmit(emitterEntity: Entity, trigger: string, world?: World): ValidationResult {
    const charge = emitterEntity.getEnabledComponent(ChargeComponent.KEY);
    if (!charge || charge.currentPartCount > 0) return super.validateEmit(emitterEntity, trigger, world);
    return { code: EmitSystem.VALIDATE_ERROR_MAX_EMIT_COUNT, data: { emitterEntity } };
  }
}

/** Replaces any other timer. Does nothing if no parts are missing or if they can't be restored. */
export const startRestoreTimer = (entity: Entity, charge: ChargeComponent, clock: Clock): void => {
  if (!charge.canRestore || charge.needToRestore <= 0) return;
  const timer = new TimerComponent({ duration: charge.currentPartRestoreDuration }, clock);
  entity.addComponent(TimerComponent.KEY, timer);
};

/** Every emission by one of the triggers costs a part. */
export class SpendChargePartOnEmiteChargeHandler extends ChargeHandler {
  constructor(private readonly _triggers: readonly string[]) {
    super();
  }

  override handle(world: World): void {
    for (const { grid, trigger, emitterCell, emitterEntity: entity } of world.getRecords(
      EmitSystem.STATE_EMIT,
    )) {
      const charge = entity.getEnabledComponent(ChargeComponent.KEY);
      if (!charge || charge.currentPartCount <= 0 || !this._triggers.includes(trigger)) continue;
      // While no parts are missing, a timer only measures how long the charge has been full.
      if (charge.needToRestore <= 0) entity.removeComponent(TimerComponent.KEY);
      charge.currentPartCount -= 1;
      if (!entity.hasEnabledComponent(TimerComponent.KEY)) startRestoreTimer(entity, charge, world.clock);
      if (charge.currentPartCount === 0) {
        world.pushState(ChargeSystem.STATE_CHARGE_SPENT, { grid, cell: emitterCell, entity });
      }
    }
  }
}

const TILES: ComponentKey<GridComponent> = ComponentKeys.tiles;

/**
 * Empties the charge of a generator that has reached its limit of emissions with parts left. Otherwise it
 * would stay unlocked but give nothing.
 */
export class ValidateErrorChargeHandler extends ChargeHandler {
  override handle(world: World): void {
    for (const { code, data } of world.getRecords(EmitSystem.STATE_VALIDATE_ERROR)) {
      const emitter = data?.['emitterEntity'];
      if (code !== EmitSystem.VALIDATE_ERROR_MAX_EMIT_COUNT || !(emitter instanceof Entity)) continue;
      const charge = emitter.getEnabledComponent(ChargeComponent.KEY);
      if (charge && charge.currentPartCount > 0) this._empty(emitter, charge, world);
    }
  }

  private _empty(entity: Entity, charge: ChargeComponent, world: World): void {
    charge.currentPartCount = 0;
    // At least one part has to be missing, or no timer would start.
    charge.restored = Math.max(Math.min(charge.restored, charge.restoreLimit - 1), 0);
    startRestoreTimer(entity, charge, world.clock);
    const grid = world.getComponent(TILES)?.grid;
    const cell = grid?.findCell((each) => each.getEntity() === entity);
    if (grid && cell) world.pushState(ChargeSystem.STATE_CHARGE_SPENT, { grid, cell, entity });
  }
}

const MINUTE = 60_000;

/** Sets the price of a generator's missing parts, by the minute, before the lock that needs it is added. */
export class UpdateUnlockResourceOnEmitChargeHandler extends ChargeHandler {
  constructor(private readonly _lockTypes: readonly string[]) {
    super();
  }

  override handle(world: World): void {
    for (const { emitterEntity: entity } of world.getRecords(EmitSystem.STATE_EMIT)) {
      const charge = entity.getEnabledComponent(ChargeComponent.KEY);
      // Parts that are never restored take no time, but that must not make them free.
      if (!charge?.canRestore) continue;
      const minutes = Math.ceil((charge.needToRestore * charge.currentPartRestoreDuration) / MINUTE);
      for (const lockType of this._lockTypes) {
        updateUnlockResource({
          world,
          entity,
          lockType,
          state: UpdateUnlockResourceTimerHandler.STATE_UPDATE_UNLOCK_RESOURCE,
          getAmount: (pricePerMinute) => minutes * pricePerMinute,
        });
      }
    }
  }
}
