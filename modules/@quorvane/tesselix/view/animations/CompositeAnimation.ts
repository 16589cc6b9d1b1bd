// Combines several animations, in a row or all at once.

import { reportError } from '@quorvane/stage';
import { Animation } from './Animation';

/** Runs an animation. An error ends it too, since one broken effect must not hold up the whole board. */
export async function play(animation: Animation): Promise<void> {
  try {
    await animation.run();
  } catch (error) {
    reportError(error);
    animation.skip();
  }
}

/** Several animations as one. */
export abstract class CompositeAnimation extends Animation {
  constructor(protected readonly _animations: Animation[] = []) {
    super();
  }

  /** Has to be called before the animation runs: what is added later never plays. */
  add(animation: Animation): void {
    this._animations.push(animation);
  }

  /** Resolves when all members have settled, whenever the composite itself ends. */
  override get settled(): Promise<void> {
    return Promise.all(this._animations.map((animation) => animation.settled)).then(() => {});
  }

  override get timeout(): number {
    return Math.max(super.timeout, ...this._animations.map((animation) => animation.timeout));
  }

  override stop(withMembers = false): Promise<void> {
    if (withMembers) for (const animation of this._animations) animation.stop();
    return super.stop();
  }
}

/** Plays its animations one after another. */
export class ChainAnimation extends CompositeAnimation {
  override run(): Promise<void> {
    this._playInTurn([...this._animations]);
    return this.wait;
  }

  private async _playInTurn(animations: readonly Animation[]): Promise<void> {
    // Lets the caller finish its own step first.
    await null;
    for (const animation of animations) await play(animation);
    this._resolve();
  }
}

/**
 * Plays its animations all at once. With `resolveAny`, it ends with the first of them: beside a
 * `DummyAnimation`, a long one holds up nothing, but `settled` still waits for it.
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
    // `Promise.race` never resolves for an empty list.
    const end = this.resolveAny && ends.length > 0 ? Promise.race(ends) : Promise.all(ends);
    end.then(this._resolve);
    return this.wait;
  }
}
