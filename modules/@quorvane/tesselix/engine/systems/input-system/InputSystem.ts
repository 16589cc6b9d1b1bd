import { Component } from '../../components/Component';
import type { Cell } from '../../entities/Cell';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import { System } from '../pipeline-system/PipelineSystem';
import { Input } from './Input';

/** The player's last input. While the input is locked, the component is disabled. */
export class InputComponent extends Component {
  static override readonly KEY: ComponentKey<InputComponent> = ComponentKeys.input;

  currentInput: Input | null = null;
  /** The previous input, unless it was consumed. */
  prevInput: Input | null = null;
  /** The handler that consumed the current input. */
  handler: InputHandler | null = null;
  private _locks = 0;

  get isHandled(): boolean {
    return this.handler !== null;
  }

  reset(): void {
    this.currentInput = null;
    this.prevInput = null;
    this.handler = null;
  }

  lock(): void {
    this._setLocks(this._locks + 1);
  }

  unlock(): void {
    this._setLocks(Math.max(this._locks - 1, 0));
  }

  resetLock(): void {
    this._setLocks(0);
  }

  private _setLocks(count: number): void {
    this._locks = count;
    this.enable = count === 0;
  }
}

export class InputHandler {
  /** Whether the handler takes note of the input, which is enough to run the board's rules. */
  capture(_current: Input, _previous: Input | null, _world: World): boolean {
    return true;
  }

  /** Returns whether the handler consumed the input, so that no further handler is asked. */
  handle(_current: Input, _previous: Input | null, _world: World): boolean {
    return false;
  }
}

/** Acts on the second of two raw inputs in a row. */
export class RawInputHandler extends InputHandler {
  override capture(current: Input, _previous: Input | null = null, _world?: World): boolean {
    return current.type === Input.TYPE_RAW;
  }

  override handle(current: Input, previous: Input | null, world: World): boolean {
    if (!this._checkInput(current, previous)) return false;
    this._doHandle(this._getCell(current), previous && this._getCell(previous), world);
    return true;
  }

  protected _getCell(input: Input): Cell | null {
    return input.data.cell ?? null;
  }

  protected _checkInput(current: Input, previous: Input | null): boolean {
    return current.type === Input.TYPE_RAW && previous?.type === Input.TYPE_RAW;
  }

  protected _doHandle(_cell: Cell | null, _previousCell: Cell | null, _world: World): void {}
}

export interface InputState {
  input: InputComponent;
  world: World;
}

/** Offers an input to its handlers in order until one of them consumes it. */
export class InputSystem extends System {
  static readonly KEY: SystemKey<InputSystem> = SystemKeys.InputSystem.KEY;
  static readonly STATE: StateKey<InputState> = SystemKeys.InputSystem.STATE;
  /** A handler has taken note of an input or consumed it. The game uses the result of `process` instead. */
  static readonly EVENT_INPUT = 'input';

  constructor(
    private readonly _world: World,
    private readonly _handlers: readonly InputHandler[] = [new InputHandler()],
  ) {
    super();
  }

  /**
   * Returns whether a handler took note of the input or consumed it; the board's rules must then be run.
   * While the input is locked, only a forced one is accepted.
   */
  process(input: Input, force = false): boolean {
    const component = this._world.getComponent(InputComponent.KEY);
    if (!component || !(component.enable || force)) return false;
    if (component.isHandled) component.reset();
    component.prevInput = component.currentInput;
    component.currentInput = input;
    if (!this._runHandlers(component, input)) return false;
    this._world.setState(InputSystem.STATE, { input: component, world: this._world });
    this.events.emit(InputSystem.EVENT_INPUT);
    return true;
  }

  private _runHandlers(component: InputComponent, input: Input): boolean {
    let isCaptured = false;
    for (const handler of this._handlers) {
      if (handler.capture(input, component.prevInput, this._world)) isCaptured = true;
      if (handler.handle(input, component.prevInput, this._world)) {
        component.handler = handler;
        return true;
      }
    }
    return isCaptured;
  }
}
