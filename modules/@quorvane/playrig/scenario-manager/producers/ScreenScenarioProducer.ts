import { Holdings } from '../Holdings';
import { ScenarioProducer } from '../ScenarioProducer';

/** Tracks what its steps have changed on the screen. */
export class ScreenScenarioProducer extends ScenarioProducer {
  protected readonly _holdings = new Holdings();

  override giveBack(): void {
    this._holdings.giveBackAll();
  }
}
