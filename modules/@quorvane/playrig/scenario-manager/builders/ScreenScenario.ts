import { Scenario } from '../Scenario';

/** Begins no further actions once it is called off. */
export class ScreenScenario extends Scenario {
  override cancel(): void {
    this._isOver = true;
  }
}
