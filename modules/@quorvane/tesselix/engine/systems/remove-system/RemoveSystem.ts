import { leaveCells } from '../../entities/leaveCells';
import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { DestroyRecord } from '../../models/records';
import { ExplodeSystem } from '../explode-system/ExplodeSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';

const KEYS = SystemKeys.RemoveSystem;

/** Clears away what exploded. Its state lists everything that any rule took off the board in the pass. */
export class RemoveSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<RemoveSystem> = KEYS.KEY;
  static readonly STATE: StateKey<DestroyRecord[]> = KEYS.STATE;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    for (const { remove, cell, entity } of this._world.getState(ExplodeSystem.STATE)?.data?.flat() ?? []) {
      if (!remove || !entity) continue;
      leaveCells(entity, cell);
      this._world.pushState(RemoveSystem.STATE, { cell, entity });
    }
    return false;
  }
}
