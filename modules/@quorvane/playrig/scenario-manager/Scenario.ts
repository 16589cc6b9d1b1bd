import { Action } from '../action-manager';

/**
 * Plays its actions one after another, starting after the caller's synchronous code. The first failure ends
 * it, but undoes nothing.
 */
export class Scenario extends Action {
  /** Set by subclasses: no further action starts. */
  protected _isOver = false;

  constructor(protected readonly _actions: readonly Action[] = []) {
    super();
  }

  override async run(): Promise<void> {
    await Promise.resolve();
    for (const action of this._actions) {
      if (this._isOver) return;
      await action.run();
    }
  }

  /**
   * Called when the enclosing scenario has failed or is ended early, or the scene is gone. A plain scenario
   * still runs to its end, since it may have to clean up; one that acts on the screen stops.
   */
  cancel(): void {}
}
