// Restores the charge that generators have spent.

import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import { type ComponentKey, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { ChargeComponent } from '../charge-system/ChargeComponent';
import type { LimitEmitComponent } from '../emit-system/EmitComponent';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import { TimerComponent, type TimerExpiredRecord, TimerSystem } from '../timer-system/TimerSystem';
import { UnlockByResourceSystem } from '../unlock-by-resource-system/UnlockByResourceSystem';

export interface ChargeRestoreData<StateData = object> extends PlaceRecord {
  charge: ChargeComponent;
  /** The number of parts to restore: at first what was requested, in the end what was really missing. */
  restoreCount: number;
  /** Data of the state that caused the restore. */
  stateData: StateData;
}

/** Restores parts of generators' charges. Subclasses decide when and how many. */
export class ChargeRestoreSystem<StateData = object> extends PipelineProcessSystem {
  static readonly KEY: SystemKey<ChargeRestoreSystem> = SystemKeys.ChargeRestoreSystem.KEY;
  static readonly STATE_CHARGE_PART_RESTORED: StateKey<PlaceRecord[]> =
    SystemKeys.ChargeRestoreSystem.STATE_CHARGE_PART_RESTORED;

  constructor(
    protected readonly _world: World,
    /** Emission limits whose counts go down again as parts are restored. */
    private readonly _limits: readonly ComponentKey<LimitEmitComponent>[] = [],
  ) {
    super();
  }

  override process(): boolean {
    const restoreData = this._getRestoreData();
    if (restoreData.length === 0) return false;
    this._processRestoreData(restoreData);
    return this._world.getRecords(ChargeRestoreSystem.STATE_CHARGE_PART_RESTORED).length > 0;
  }

  protected _getRestoreData(): ChargeRestoreData<StateData>[] {
    return [];
  }

  /** Called for each record after its parts have been restored, even if none were missing. */
  protected _postProcess(_data: ChargeRestoreData<StateData>): void {}

  protected _processRestoreData(restoreData: readonly ChargeRestoreData<StateData>[]): void {
    for (const data of restoreData) {
      const { grid, cell, entity, charge } = data;
      const restoreCount = Math.max(Math.min(data.restoreCount, charge.needToRestore), 0);
      if (restoreCount > 0) {
        this._restore(data, restoreCount);
        this._world.pushState(ChargeRestoreSystem.STATE_CHARGE_PART_RESTORED, { grid, cell, entity });
      }
      this._postProcess({ ...data, restoreCount });
    }
  }

  private _restore({ charge, entity }: ChargeRestoreData<StateData>, count: number): void {
    charge.restored += count;
    charge.totalRestored += count;
    if (charge.restored >= charge.restoreLimit) {
      charge.currentPartCount += charge.restored;
      charge.restored = 0;
      for (const key of this._limits) {
        const limit = entity.getEnabledComponent(key);
        if (limit) limit.currentEmitCount = charge.maxPartCount - charge.currentPartCount;
      }
    }
    if (charge.totalRestored >= charge.maxPartCount * charge.partRestoreDurations.length) {
      charge.totalRestored = 0;
    }
  }
}

export interface ExpiredTimer {
  timer: TimerComponent;
  /** Milliseconds that have passed beyond the restored parts; they shorten the next timer. */
  timeLeft: number;
}

/**
 * Restores parts over time, several at once after a long absence. While a generator then stays full, it goes
 * back to shorter durations, one for each time it could have been filled again.
 */
export class ChargeRestoreOnTimerExpiredSystem extends ChargeRestoreSystem<ExpiredTimer> {
  static override readonly KEY: SystemKey<ChargeRestoreOnTimerExpiredSystem> =
    SystemKeys.ChargeRestoreOnTimerExpiredSystem.KEY;

  /**
   * How many charge numbers the generator goes back for the time since the timer's start, less `usedTime` for
   * the parts restored since then.
   */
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
      return charge?.canRestore ? [this._toRestoreData(expired, charge)] : [];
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

  private _toRestoreData({ grid, cell, entity, timer }: TimerExpiredRecord, charge: ChargeComponent) {
    const duration = charge.currentPartRestoreDuration;
    // A timer shorter than the part continues one that was begun earlier.
    const begun = Math.max(duration - timer.duration, 0);
    const elapsed = begun + this._world.clock.now() + timer.skipDuration - timer.startTime;
    const restoreCount = duration > 0 ? Math.max(Math.floor(elapsed / duration), 1) : charge.needToRestore;
    const timeLeft = Math.max(elapsed - restoreCount * duration, 0);
    return { grid, cell, entity, charge, restoreCount, stateData: { timer, timeLeft } };
  }

  private _stepBack({ charge, entity, restoreCount, stateData }: ChargeRestoreData<ExpiredTimer>): void {
    // Counts all parts at the current duration, even those that were restored at the previous one.
    const usedTime = charge.currentPartRestoreDuration * restoreCount;
    const steps = this.getChargesRestoredCount(charge, stateData.timer, usedTime);
    charge.totalRestored = Math.max(charge.totalRestored - charge.maxPartCount * steps, 0);
    if (charge.currentChargeNumber > 0 && charge.currentPartRestoreDuration > 0) {
      this.addTimer(entity, charge.currentPartRestoreDuration * charge.maxPartCount);
    }
  }
}

/** Restores all parts of a spent generator at once when the player pays to unlock it. */
export class ChargeRestoreOnUnlockByResourceSystem extends ChargeRestoreSystem<PlaceRecord> {
  static override readonly KEY: SystemKey<ChargeRestoreOnUnlockByResourceSystem> =
    SystemKeys.ChargeRestoreOnUnlockByResourceSystem.KEY;

  protected override _getRestoreData(): ChargeRestoreData<PlaceRecord>[] {
    return this._world.getRecords(UnlockByResourceSystem.STATE_UNLOCK_BY_RESOURCE).flatMap((unlock) => {
      const charge = unlock.entity.getEnabledComponent(ChargeComponent.KEY);
      if (!charge) return [];
      const restoreCount = charge.maxPartCount - charge.restored;
      return [{ ...unlock, charge, restoreCount, stateData: unlock }];
    });
  }
}
