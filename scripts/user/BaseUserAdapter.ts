import { copyOf } from '#scripts/utils/values';

/** Base of the adapter that passes the player's record between the game and the user manager. */
export class BaseUserAdapter {
  /** For adapters that note here whether a save is in progress. The only one so far doesn't. */
  saving = false;

  copy<T>(value: T): T {
    return copyOf(value);
  }
}
