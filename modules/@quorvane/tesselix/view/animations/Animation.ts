// The animations of a board: their base and the simplest kinds.

import { EventEmitter } from '@quorvane/corebits';
import { reportError } from '@quorvane/stage';

/** Seconds. Nothing on a board takes this long, except what waits for the player. */
const TIMEOUT = 30;

/**
 * An effect that takes time. Other animations wait for it, so every one has to end. A game's own kinds can
 * emit events; those of the engine emit none.
 */
export class Animation extends EventEmitter {
  /** Ends the animation. A field instead of a method, so that it can be passed as a callback. */
  protected readonly _resolve: () => void;
  private readonly _end: Promise<void>;

  constructor() {
    super();
    let resolve = (): void => {};
    this._end = new Promise((done) => {
      resolve = done;
    });
    this._resolve = resolve;
  }

  /** Resolves when the next animation on the same item can start. */
  get wait(): Promise<void> {
    return this._end;
  }

  /** Resolves when nothing of the animation is visible any more. */
  get settled(): Promise<void> {
    return this._end;
  }

  /** Whether it still drives its target. Most kinds can't tell, and return true. */
  get active(): boolean {
    return true;
  }

  /** Whether an `IdleAnimator` may stop it. Only kinds with an option `idle` can refuse. */
  get idle(): boolean {
    return true;
  }

  /** Seconds of play after which it counts as stuck, and nobody waits for it any longer. */
  get timeout(): number {
    return TIMEOUT;
  }

  run(): Promise<void> {
    return this._end;
  }

  /**
   * Lets waiting animations go on. Some kinds also stop what is visible, and return to its beginning if
   * `reset` is true. A `CompositeAnimation` only stops its members if the argument is true.
   */
  stop(_reset?: boolean): Promise<void> {
    this._resolve();
    return this._end;
  }

  /** Lets waiting animations go on, even if something is still visible. */
  skip(): void {
    this._resolve();
  }
}

/** An animation that can stay visible after the next one has started. */
export abstract class LastingAnimation extends Animation {
  protected readonly _settle: () => void;
  private readonly _settled: Promise<void>;

  constructor() {
    super();
    let settle = (): void => {};
    this._settled = new Promise((done) => {
      settle = done;
    });
    this._settle = settle;
  }

  override get settled(): Promise<void> {
    return this._settled;
  }

  /** Resolves both `wait` and `settled`. */
  protected _finish(): Promise<void> {
    this._resolve();
    this._settle();
    return this.wait;
  }
}

/** Over as soon as it runs. */
export class DummyAnimation extends Animation {
  override run(): Promise<void> {
    this._resolve();
    return this.wait;
  }
}

/** Calls a function as part of an animation. Ends when the function's result has resolved. */
export class FunctionAnimation extends Animation {
  /** Set `timeout` (in seconds) if it waits for the player, who may read for as long as they like. */
  constructor(
    private readonly _act: () => unknown,
    private readonly _timeout = 0,
  ) {
    super();
  }

  override get timeout(): number {
    return this._timeout || super.timeout;
  }

  override run(): Promise<void> {
    this._call();
    return this.wait;
  }

  private async _call(): Promise<void> {
    // Lets the caller finish its own step first.
    await null;
    try {
      await this._act();
    } catch (error) {
      reportError(error);
    }
    this._resolve();
  }
}
