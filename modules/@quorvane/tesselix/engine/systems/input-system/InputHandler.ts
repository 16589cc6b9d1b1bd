import type { World } from '../../entities/World';
import type { Input } from './Input';

export class InputHandler {
  /** Whether the handler takes note of the input, which is enough to run the board's rules. */
  capture(_current: Input, _previous: Input | null, _world: World): boolean {
    return true;
  }

  /** Whether the handler used the input up, so that nobody after it is asked. */
  handle(_current: Input, _previous: Input | null, _world: World): boolean {
    return false;
  }
}
