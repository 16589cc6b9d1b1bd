import { type SystemKey, SystemKeys } from '../../keys';
import { EmitOnMergeSystem } from './EmitOnMergeSystem';
import { EmitWithProbabilityOnMergeComponent } from './emitTriggerComponents';

/** As on every merge, with a table of its own; its validators leave it to chance. */
export class EmitWithProbabilityOnMergeSystem extends EmitOnMergeSystem {
  static override readonly KEY: SystemKey<EmitWithProbabilityOnMergeSystem> =
    SystemKeys.EmitWithProbabilityOnMergeSystem.KEY;

  protected override readonly _trigger = EmitWithProbabilityOnMergeComponent.KEY;
}
