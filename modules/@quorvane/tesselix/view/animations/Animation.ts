import { EventEmitter } from '@quorvane/corebits';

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
