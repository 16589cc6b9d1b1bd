import type { World } from '../../entities/World';
import type { Input } from './Input';

/** Follows a consumed input up with one of its own. */
export class InputProducer {
  produce(_world: World): Input | null {
    return null;
  }
}
