import type { Animation } from './Animation';
import { CompositeAnimation } from './CompositeAnimation';
import { play } from './play';

/**
 * All at once. With `resolveAny` it ends with the first of them: beside a `DummyAnimation` a long one
 * holds up nobody, and is still waited for by those who need it settled.
 */
export class GroupAnimation extends CompositeAnimation {
  constructor(
    animations: Animation[] = [],
    readonly resolveAny = false,
  ) {
    super(animations);
  }

  override run(): Promise<void> {
    const ends = this._animations.map(play);
    // The first of none would never come.
    const end = this.resolveAny && ends.length > 0 ? Promise.race(ends) : Promise.all(ends);
    end.then(this._resolve);
    return this.wait;
  }
}
