import { ScenarioProducer } from '../ScenarioProducer';
import { TemporaryChanges } from '../TemporaryChanges';

/** Tracks what its steps have changed on the screen. */
export class ScreenScenarioProducer extends ScenarioProducer {
  protected readonly _changes = new TemporaryChanges();

  override undoAll(): void {
    this._changes.undoAll();
  }
}
