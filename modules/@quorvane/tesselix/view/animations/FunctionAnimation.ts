import { reportError } from '@quorvane/stage';
import { Animation } from './Animation';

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
