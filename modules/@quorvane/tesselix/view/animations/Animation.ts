// What takes time on a board, and the plainest kinds of it.

import { EventEmitter } from '@quorvane/corebits';
import { reportError } from '@quorvane/stage';

/** Nothing on a board takes this many seconds, except what waits for the player. */
const PATIENCE = 30;

/** Something that is seen for a while. Others start when it is over, so it always has to end. */
export class Animation extends EventEmitter {
  /** Ends it; stands alone, so that it can be handed on as a callback. */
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

  /** From here on the next one on the same item may start. */
  get wait(): Promise<void> {
    return this._end;
  }

  /** From here on nothing of it is seen any more. */
  get settled(): Promise<void> {
    return this._end;
  }

  /** Whether it still drives its target. */
  get active(): boolean {
    return true;
  }

  /** Whether it only fills pauses, so that whatever else is played may stop it. */
  get idle(): boolean {
    return true;
  }

  /** Seconds of play after which it counts as stuck, and nobody waits for it any longer. */
  get patience(): number {
    return PATIENCE;
  }

  run(): Promise<void> {
    return this._end;
  }

  stop(_reset?: boolean): Promise<void> {
    this._resolve();
    return this._end;
  }

  /** Lets those who wait go on, whatever is still seen. */
  skip(): void {
    this._resolve();
  }
}

/** May be seen longer than anybody has to wait for it. */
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

  /** Over for everybody. */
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

/** A call among animations. It ends when what the function returns has ended. */
export class FunctionAnimation extends Animation {
  /** Give `patience` (seconds) when it waits for the player, who may read for as long as he likes. */
  constructor(
    private readonly _act: () => unknown,
    private readonly _patience = 0,
  ) {
    super();
  }

  override get patience(): number {
    return this._patience || super.patience;
  }

  override run(): Promise<void> {
    this._call();
    return this.wait;
  }

  private async _call(): Promise<void> {
    // Whoever started it finishes its own step first.
    await null;
    try {
      await this._act();
    } catch (error) {
      reportError(error);
    }
    this._resolve();
  }
}
