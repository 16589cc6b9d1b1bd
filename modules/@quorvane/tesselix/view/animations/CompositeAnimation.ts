// Several animations as one: in a row or all at once.

import { reportError } from '@quorvane/stage';
import { Animation } from './Animation';

/** Runs it. A fault ends it too, since one broken effect must not hold up a whole board. */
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

  /** Comes too late once it runs. */
  add(animation: Animation): void {
    this._animations.push(animation);
  }

  /** When all members have settled; its own end doesn't count. */
  override get settled(): Promise<void> {
    return Promise.all(this._animations.map((animation) => animation.settled)).then(() => {});
  }

  override get patience(): number {
    return Math.max(super.patience, ...this._animations.map((animation) => animation.patience));
  }

  override stop(withMembers = false): Promise<void> {
    if (withMembers) for (const animation of this._animations) animation.stop();
    return super.stop();
  }
}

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
