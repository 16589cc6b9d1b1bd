import { copyOf } from '../utils/values';

/** Stands between the record that the game plays with and the one that is stored. */
export class BaseUserAdapter {
  /** The game doesn't use this. */
  saving = false;

  copy<T>(value: T): T {
    return copyOf(value);
  }
}
