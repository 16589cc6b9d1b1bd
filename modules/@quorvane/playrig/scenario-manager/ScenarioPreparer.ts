import type { ScenarioStep } from './ScenarioStep';

export interface ScenarioPreparer {
  /** Returns the step to use in place of the given one. */
  prepare(step: ScenarioStep, context: unknown): ScenarioStep;
}
