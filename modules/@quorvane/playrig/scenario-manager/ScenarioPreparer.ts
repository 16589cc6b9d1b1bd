import type { ScenarioStep } from './ScenarioStep';

/** Adapts steps to the situation in which a scenario is created. The game's tutorials don't use this yet. */
export interface ScenarioPreparer {
  /** Returns the step to use in place of the given one. `context` is what `createScenario` was given. */
  prepare(step: ScenarioStep, context: unknown): ScenarioStep;
}
