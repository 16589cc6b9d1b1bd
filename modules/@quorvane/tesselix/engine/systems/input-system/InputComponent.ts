import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { Input } from './Input';
import type { InputHandler } from './InputHandler';

/** What the player did last. It is disabled exactly while somebody holds a lock on the input. */
export class InputComponent extends Component {
  static override readonly KEY: ComponentKey<InputComponent> = ComponentKeys.input;

  currentInput: Input | null = null;
  /** The input before, kept only while nobody consumes. */
  prevInput: Input | null = null;
  /** Who consumed the current input. */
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
