import type { GridComponent } from '../../components/GridComponent';
import { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys } from '../../keys';
import { EmitSystem } from '../emit-system/EmitSystem';
import { ChargeComponent } from './ChargeComponent';
import { ChargeHandler } from './ChargeHandler';
import { ChargeSystem } from './ChargeSystem';
import { startRestoreTimer } from './startRestoreTimer';

const TILES: ComponentKey<GridComponent> = ComponentKeys.tiles;

/** A generator that reached its limit with parts to spare would stay open and do nothing: it counts as spent. */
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
    charge.restored = Math.max(Math.min(charge.restored, charge.restoreLimit - 1), 0);
    startRestoreTimer(entity, charge, world.clock);
    const grid = world.getComponent(TILES)?.grid;
    const cell = grid?.findCell((each) => each.getEntity() === entity);
    if (grid && cell) world.pushState(ChargeSystem.STATE_CHARGE_SPENT, { grid, cell, entity });
  }
}
