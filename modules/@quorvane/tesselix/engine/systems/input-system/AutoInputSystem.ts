import type { World } from '../../entities/World';
import { type SystemKey, SystemKeys } from '../../keys';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import type { InputProducer } from './InputProducer';
import { InputQueueComponent } from './InputQueueComponent';
import { InputSystem } from './InputSystem';

/** After a consumed input, lets each producer queue an input for the next pass. */
export class AutoInputSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<AutoInputSystem> = SystemKeys.AutoInputSystem.KEY;

  constructor(
    private readonly _world: World,
    private readonly _producers: readonly InputProducer[] = [],
  ) {
    super();
  }

  override process(): boolean {
    const queue = this._world.getEnabledComponent(InputQueueComponent.KEY)?.queue;
    if (!queue || !this._world.getState(InputSystem.STATE)?.data.input.isHandled) return false;
    const inputs = this._producers.flatMap((producer) => producer.produce(this._world) ?? []);
    queue.push(...inputs);
    return inputs.length > 0;
  }
}
