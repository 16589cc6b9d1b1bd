import { Scenario } from '../Scenario';

/** What it has not begun when it is called off stays undone. */
export class ScreenScenario extends Scenario {
  override callOff(): void {
    this._isOver = true;
  }
}
