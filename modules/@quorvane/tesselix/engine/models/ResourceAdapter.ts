import type { Options } from './records';

/**
 * The player's resources as the rules see them; the base class has none. The attributes tell where a change
 * comes from.
 */
export class ResourceAdapter {
  /** Whether the player has any of it. */
  has(_type: number): boolean {
    return false;
  }

  get(_type: number): number {
    return 0;
  }

  /** Returns whether the player has got the amount. */
  add(_type: number, _amount: number, _attributes: Options = {}): boolean {
    return false;
  }

  /** Takes the whole amount and returns true, or takes nothing and returns false. */
  substract(_type: number, _amount: number, _attributes: Options = {}): boolean {
    return false;
  }
}
