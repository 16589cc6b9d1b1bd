import { type SystemKey, SystemKeys } from '../../keys';
import type { EmitData } from '../../models/records';
import { MergeSystem } from '../merge-system/MergeSystem';
import { EmitSystem } from './EmitSystem';
import { EmitOnMergeComponent } from './emitTriggerComponents';

/** What a merge has made emits as soon as it is there. */
export class EmitOnMergeSystem extends EmitSystem {
  static override readonly KEY: SystemKey<EmitOnMergeSystem> = SystemKeys.EmitOnMergeSystem.KEY;

  protected readonly _trigger: string = EmitOnMergeComponent.KEY;

  protected override _getEmitData(): EmitData[] {
    const merge = this._world.getState(MergeSystem.STATE_MERGE)?.data;
    if (!merge?.entity.hasEnabledComponent(this._trigger)) return [];
    const { grid, cell, entity } = merge;
    return [{ trigger: this._trigger, grid, cell, entity }];
  }
}
