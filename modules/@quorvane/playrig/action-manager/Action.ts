import type { ActionCaller } from './ActionCaller';

/** What an action is made with: the table's entries with those of the run laid over them. */
export interface ActionOptions {
  caller?: ActionCaller | null;
}

/** Something the game does in answer to a decision. It lives for one run. */
export class Action {
  /** Runs the follow-ups that the configuration names. */
  readonly caller: ActionCaller | null;

  constructor({ caller = null }: ActionOptions = {}) {
    this.caller = caller;
  }

  run(): Promise<unknown> {
    return Promise.resolve();
  }
}
