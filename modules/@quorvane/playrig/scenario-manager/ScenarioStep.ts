/** One thing that a tutorial does. Every key but these is for the producer of the type. */
export interface ScenarioStep {
  type: string;
  /** Has the step replaced before it is produced. */
  prepare?: { type: string; [key: string]: unknown };
  /** Inserts the scenario of this name from the library of the type. */
  scenario?: string;
  [key: string]: unknown;
}

/** Groups are played one after another, the steps of a group at the same time. */
export type ScenarioDescription = readonly (readonly ScenarioStep[])[];
