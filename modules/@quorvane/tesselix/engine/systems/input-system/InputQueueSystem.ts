// Inputs that the board creates after one from the player.

import { Component } from '../../components/Component';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import { Input, type InputData } from './Input';
import { InputSystem } from './InputSystem';

/** Inputs that wait to be offered, one in each pass. */
export class InputQueueComponent extends Component {
  static override readonly KEY: ComponentKey<InputQueueComponent> = ComponentKeys.inputQueue;

  readonly queue: Input[] = [];
}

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

/** Base of what creates a further input after one has been consumed. This class creates none. */
export class InputProducer {
  produce(_world: World): Input | null {
    return null;
  }
}

/** Reselects what an action has just changed, as if the player had touched it. */
export class RawInputProducer extends InputProducer {
  constructor(private readonly _states: readonly StateKey[] = []) {
    super();
  }

  /** The first state that is set decides, even if no input can be made from it. */
  override produce(world: World): Input | null {
    const key = this._states.find((each) => world.hasState(each));
    if (key === undefined) return null;
    const found = world.getState(key)?.data;
    const data = (Array.isArray(found) ? found[0] : found) as InputData | null | undefined;
    if (!data?.grid || !data.cell || !data.entity) return null;
    return new Input({ type: Input.TYPE_RAW, data });
  }
}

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
