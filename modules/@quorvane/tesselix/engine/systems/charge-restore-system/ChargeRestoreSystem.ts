import type { World } from '../../entities/World';
import { type ComponentKey, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import type { ChargeComponent } from '../charge-system/ChargeComponent';
import type { LimitEmitComponent } from '../emit-system/LimitEmitComponent';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';

export interface ChargeRestoreData<StateData = object> extends PlaceRecord {
  charge: ChargeComponent;
  /** Parts to give back: asked for at first, and in the end those that were really missing. */
  restoreCount: number;
  /** What brought the parts back. */
  stateData: StateData;
}

/** Gives generators their parts back. When and how many is said by those who derive from it. */
export class ChargeRestoreSystem<StateData = object> extends PipelineProcessSystem {
  static readonly KEY: SystemKey<ChargeRestoreSystem> = SystemKeys.ChargeRestoreSystem.KEY;
  static readonly STATE_CHARGE_PART_RESTORED: StateKey<PlaceRecord[]> =
    SystemKeys.ChargeRestoreSystem.STATE_CHARGE_PART_RESTORED;

  constructor(
    protected readonly _world: World,
    /** Emission counts that go down again with the parts that come back. */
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
