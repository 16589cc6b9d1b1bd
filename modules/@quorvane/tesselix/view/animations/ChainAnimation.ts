import type { Animation } from './Animation';
import { CompositeAnimation } from './CompositeAnimation';
import { play } from './play';

/** One after the other. */
export class ChainAnimation extends CompositeAnimation {
  override run(): Promise<void> {
    this._playInTurn([...this._animations]);
    return this.wait;
  }

  private async _playInTurn(animations: readonly Animation[]): Promise<void> {
    // Whoever started it finishes its own step first.
    await null;
    for (const animation of animations) await play(animation);
    this._resolve();
  }
}
