/** Any record, also an empty one. What is in it, only the views of the strategy's key know. */
export type MergeHelp = object;

/** Looks for something to point an idle player to. Strategies wrap each other. */
export class MergeHelpStrategy {
  getHelp(): MergeHelp | null {
    return null;
  }
}
