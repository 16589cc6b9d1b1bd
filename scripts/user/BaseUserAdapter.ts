import { copyOf } from '../utils/values';

/** Stands between the record that the game plays with and the one that is stored. */
export class BaseUserAdapter {
  /** Nothing sets or reads this. */
  saving = false;

  copy<T>(value: T): T {
    return copyOf(value);
  }
}
