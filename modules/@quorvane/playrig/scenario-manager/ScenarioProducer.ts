import type { Action } from '../action-manager';
import { Scenario } from './Scenario';
import type { ScenarioStep } from './ScenarioStep';

/** Turns the steps of one type into playable actions. The base class plays nothing. */
export class ScenarioProducer {
  produce(_step: ScenarioStep): Action {
    return new Scenario();
  }

  /**
   * Undoes what this producer's steps have left for later ones to undo. Called when a scenario has failed,
   * can't be created or is ended early.
   */
  undoAll(): void {}
}
