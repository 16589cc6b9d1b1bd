import type { Cell } from '../../entities/Cell';
import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { CellRecord } from '../../models/records';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import { TapComponent } from './TapComponent';

/** Turns a tap on a cell into a tap on the entity in it. */
export class TapSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<TapSystem> = SystemKeys.TapSystem.KEY;
  static readonly STATE_DO_TAP: StateKey<{ cell: Cell }> = SystemKeys.TapSystem.STATE_DO_TAP;
  static readonly STATE_TAP: StateKey<CellRecord> = SystemKeys.TapSystem.STATE_TAP;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    const cell = this._world.getState(TapSystem.STATE_DO_TAP)?.data?.cell;
    const entity = cell?.getEntity();
    if (cell && entity?.hasEnabledComponent(TapComponent.KEY)) {
      this._world.setState(TapSystem.STATE_TAP, { cell, entity });
    }
    return false;
  }
}
