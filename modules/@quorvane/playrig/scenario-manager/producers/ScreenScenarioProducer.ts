import { ScenarioProducer } from '../ScenarioProducer';
import { TemporaryChanges } from '../TemporaryChanges';

/** Base class for steps that change the screen. Subclasses note in `_changes` what has to be undone. */
export class ScreenScenarioProducer extends ScenarioProducer {
  protected readonly _changes = new TemporaryChanges();

  override undoAll(): void {
    this._changes.undoAll();
  }
}
