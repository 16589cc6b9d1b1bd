import type { ActionCaller } from './ActionCaller';

/** An action's constructor options: those in the table, overridden by those of the run. */
export interface ActionOptions {
  caller?: ActionCaller | null;
}

/** Something the game does on request, such as opening a window. Each instance runs once. */
export class Action<Options extends ActionOptions = ActionOptions> {
  /** Runs the follow-up actions named in the configuration. */
  readonly caller: ActionCaller | null;

  constructor(protected readonly options: Options = {} as Options) {
    this.caller = options.caller ?? null;
  }

  run(): Promise<unknown> {
    return Promise.resolve();
  }
}
