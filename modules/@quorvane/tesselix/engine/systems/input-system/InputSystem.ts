import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import { System } from '../pipeline-system/System';
import type { Input } from './Input';
import { InputComponent } from './InputComponent';
import { InputHandler } from './InputHandler';

export interface InputState {
  input: InputComponent;
  world: World;
}

/** Offers an input to its handlers in order until one of them consumes it. */
export class InputSystem extends System {
  static readonly KEY: SystemKey<InputSystem> = SystemKeys.InputSystem.KEY;
  static readonly STATE: StateKey<InputState> = SystemKeys.InputSystem.STATE;
  static readonly EVENT_INPUT = 'input';

  constructor(
    private readonly _world: World,
    private readonly _handlers: readonly InputHandler[] = [new InputHandler()],
  ) {
    super();
  }

  /**
   * True when a handler took note, and then the board's rules are to be run. Only a forced input gets through
   * a lock; the others are dropped.
   */
  process(input: Input, force = false): boolean {
    const component = this._world.getComponent(InputComponent.KEY);
    if (!component || !(component.enable || force)) return false;
    if (component.isHandled) component.reset();
    component.prevInput = component.currentInput;
    component.currentInput = input;
    if (!this._offer(component, input)) return false;
    this._world.setState(InputSystem.STATE, { input: component, world: this._world });
    this.events.emit(InputSystem.EVENT_INPUT);
    return true;
  }

  private _offer(component: InputComponent, input: Input): boolean {
    let noted = false;
    for (const handler of this._handlers) {
      if (handler.capture(input, component.prevInput, this._world)) noted = true;
      if (handler.handle(input, component.prevInput, this._world)) {
        component.handler = handler;
        return true;
      }
    }
    return noted;
  }
}
