import type { Entity } from '../../entities/Entity';
import { ChargeComponent } from '../charge-system/ChargeComponent';
import type { TimerComponent } from '../timer-system/TimerComponent';
import { UpdateUnlockResourceTimerHandler } from './UpdateUnlockResourceTimerHandler';

const MINUTE = 60_000;

/** The price of a generator is one for each minute until its last missing charge part is back. */
export class UpdateUnlockResourceChargeTimerHandler extends UpdateUnlockResourceTimerHandler {
  protected override _getAmount(initial: number, timer: TimerComponent, entity: Entity): number {
    const charge = entity.getEnabledComponent(ChargeComponent.KEY);
    if (!charge) return super._getAmount(initial, timer, entity);
    const partsAfterThis = charge.needToRestore - 1;
    const wait = partsAfterThis * charge.currentPartRestoreDuration + timer.timeLeft;
    return Math.ceil(Math.ceil(wait / MINUTE) * initial);
  }
}
