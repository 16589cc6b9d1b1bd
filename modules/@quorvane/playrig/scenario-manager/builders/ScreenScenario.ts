import { Scenario } from '../Scenario';

/** Starts no further action once it is cancelled. */
export class ScreenScenario extends Scenario {
  override cancel(): void {
    this._isOver = true;
  }
}
