import type { World } from '../../entities/World';
import type { Options } from '../../models/records';

/** Where a board is kept. */
export class SyncAdapter {
  /** The saved record of each component by the key of its loader. */
  load(): Options | null {
    return null;
  }

  /** True when the board was written. */
  save(_world: World): boolean {
    return false;
  }
}
