import type { World } from '../../entities/World';
import { EmitSystem } from '../emit-system/EmitSystem';
import { TimerComponent } from '../timer-system/TimerComponent';
import { ChargeComponent } from './ChargeComponent';
import { ChargeHandler } from './ChargeHandler';
import { ChargeSystem } from './ChargeSystem';
import { startRestoreTimer } from './startRestoreTimer';

/** Every emission costs a part. */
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
      // While nothing is missing, a timer only counts the idle time of a full charge.
      if (charge.needToRestore <= 0) entity.removeComponent(TimerComponent.KEY);
      charge.currentPartCount -= 1;
      if (!entity.hasEnabledComponent(TimerComponent.KEY)) startRestoreTimer(entity, charge, world.clock);
      if (charge.currentPartCount === 0) {
        world.pushState(ChargeSystem.STATE_CHARGE_SPENT, { grid, cell: emitterCell, entity });
      }
    }
  }
}
