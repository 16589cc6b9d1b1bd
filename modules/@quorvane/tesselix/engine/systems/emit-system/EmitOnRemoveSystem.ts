import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { DestroyRecord, EmitData } from '../../models/records';
import { EmitSystem } from './EmitSystem';
import { EmitOnRemoveComponent } from './emitTriggerComponents';

const STATE_REMOVE: StateKey<DestroyRecord[]> = SystemKeys.RemoveSystem.STATE;

/** Whoever left the board in this pass may leave something behind, as a rule in the very cell. */
export class EmitOnRemoveSystem extends EmitSystem {
  static override readonly KEY: SystemKey<EmitOnRemoveSystem> = SystemKeys.EmitOnRemoveSystem.KEY;

  protected override _getEmitData(): EmitData[] {
    const trigger = EmitOnRemoveComponent.KEY;
    return this._world.getRecords(STATE_REMOVE).flatMap(({ grid, cell, entity }) => {
      return grid && cell && entity.hasEnabledComponent(trigger) ? [{ trigger, grid, cell, entity }] : [];
    });
  }
}
