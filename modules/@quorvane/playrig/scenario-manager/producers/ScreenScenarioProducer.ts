import { Holdings } from '../Holdings';
import { ScenarioProducer } from '../ScenarioProducer';

/** Remembers what its steps hold of the screen. */
export class ScreenScenarioProducer extends ScenarioProducer {
  protected readonly _holdings = new Holdings();

  override giveBack(): void {
    this._holdings.giveBackAll();
  }
}
