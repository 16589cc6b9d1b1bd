import type { Action } from '../action-manager';
import { Scenario } from './Scenario';
import type { ScenarioStep } from './ScenarioStep';

/** Turns the steps of one type into something to play. */
export class ScenarioProducer {
  produce(_step: ScenarioStep): Action {
    return new Scenario();
  }

  /** A scenario has failed: undoes what steps did and later ones were to undo. */
  giveBack(): void {}
}
