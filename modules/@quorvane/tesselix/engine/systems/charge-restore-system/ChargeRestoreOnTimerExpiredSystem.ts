import type { Entity } from '../../entities/Entity';
import { type SystemKey, SystemKeys } from '../../keys';
import { ChargeComponent } from '../charge-system/ChargeComponent';
import { TimerComponent } from '../timer-system/TimerComponent';
import { type TimerExpiredRecord, TimerSystem } from '../timer-system/TimerSystem';
import { type ChargeRestoreData, ChargeRestoreSystem } from './ChargeRestoreSystem';

export interface ExpiredTimer {
  timer: TimerComponent;
  /** Milliseconds that went by beyond the restored parts; the next timer is shorter by them. */
  timeLeft: number;
}

/**
 * Parts come back with time, many at once after a long absence. A generator that is then left alone goes back
 * to its shorter durations, one for each time in which it could have been filled again.
 */
export class ChargeRestoreOnTimerExpiredSystem extends ChargeRestoreSystem<ExpiredTimer> {
  static override readonly KEY: SystemKey<ChargeRestoreOnTimerExpiredSystem> =
    SystemKeys.ChargeRestoreOnTimerExpiredSystem.KEY;

  /** How many charge numbers the generator goes back for the time since the timer's start. */
  getChargesRestoredCount(charge: ChargeComponent, timer: TimerComponent, usedTime = 0): number {
    let rest = this._world.clock.now() - timer.startTime - usedTime;
    let steps = 0;
    for (let number = charge.currentChargeNumber; number > 0; number--) {
      rest -= charge.partRestoreDurations[number] * charge.maxPartCount;
      if (rest < 0) break;
      steps++;
    }
    return steps;
  }

  addTimer(entity: Entity, duration: number): void {
    entity.addComponent(TimerComponent.KEY, new TimerComponent({ duration }, this._world.clock));
  }

  protected override _getRestoreData(): ChargeRestoreData<ExpiredTimer>[] {
    return this._world.getRecords(TimerSystem.STATE_TIMER_EXPIRED).flatMap((expired) => {
      const charge = expired.entity.getEnabledComponent(ChargeComponent.KEY);
      return charge?.canRestore ? [this._measure(expired, charge)] : [];
    });
  }

  protected override _postProcess(data: ChargeRestoreData<ExpiredTimer>): void {
    const { charge, entity, stateData } = data;
    if (charge.needToRestore > 0 && charge.currentPartRestoreDuration > 0) {
      this.addTimer(entity, Math.max(charge.currentPartRestoreDuration - stateData.timeLeft, 0));
    } else if (charge.isFull && charge.currentChargeNumber > 0) {
      this._stepBack(data);
    }
  }

  private _measure({ grid, cell, entity, timer }: TimerExpiredRecord, charge: ChargeComponent) {
    const duration = charge.currentPartRestoreDuration;
    const elapsed = this._world.clock.now() + timer.skipDuration - timer.startTime;
    const restoreCount = duration > 0 ? Math.max(Math.floor(elapsed / duration), 1) : charge.needToRestore;
    const timeLeft = Math.max(elapsed - restoreCount * duration, 0);
    return { grid, cell, entity, charge, restoreCount, stateData: { timer, timeLeft } };
  }

  private _stepBack({ charge, entity, restoreCount, stateData }: ChargeRestoreData<ExpiredTimer>): void {
    const usedTime = charge.currentPartRestoreDuration * restoreCount;
    const steps = this.getChargesRestoredCount(charge, stateData.timer, usedTime);
    charge.totalRestored = Math.max(charge.totalRestored - charge.maxPartCount * steps, 0);
    if (charge.currentChargeNumber > 0 && charge.currentPartRestoreDuration > 0) {
      this.addTimer(entity, charge.currentPartRestoreDuration * charge.maxPartCount);
    }
  }
}
