import type { World } from '../../entities/World';
import { type SystemKey, SystemKeys } from '../../keys';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';

/** Stands last in every pipeline, so that a state lives for one pass. */
export class CleanStateSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<CleanStateSystem> = SystemKeys.CleanStateSystem.KEY;

  constructor(private readonly _world: World) {
    super();
  }

  clean(): void {
    this._world.resetState();
  }

  override process(): boolean {
    this.clean();
    return false;
  }

  override postProcess(): void {
    this.clean();
  }
}
