/** One step of a tutorial. All other keys are for the producer of its `type`. */
export interface ScenarioStep {
  type: string;
  /** Names a preparer that replaces the step before it is produced. */
  prepare?: { type: string; [key: string]: unknown };
  /** Inserts the scenario of this name from the library for `type`. */
  scenario?: string;
  [key: string]: unknown;
}

/** Groups are played one after another, the steps of a group at the same time. */
export type ScenarioDescription = readonly (readonly ScenarioStep[])[];
