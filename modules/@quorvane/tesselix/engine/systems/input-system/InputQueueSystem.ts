import type { World } from '../../entities/World';
import { type SystemKey, SystemKeys } from '../../keys';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import { InputQueueComponent } from './InputQueueComponent';
import type { InputSystem } from './InputSystem';

export class InputQueueSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<InputQueueSystem> = SystemKeys.InputQueueSystem.KEY;

  constructor(
    private readonly _world: World,
    private readonly _inputSystem: InputSystem,
  ) {
    super();
  }

  override process(): boolean {
    const input = this._world.getEnabledComponent(InputQueueComponent.KEY)?.queue.shift();
    if (input) this._inputSystem.process(input);
    return false;
  }
}
