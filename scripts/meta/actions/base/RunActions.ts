import { Action, type ActionId, type ActionManager, type ActionOptions } from '@quorvane/playrig';

export interface RunActionsOptions extends ActionOptions {
  actionManager: Pick<ActionManager, 'run'>;
  actions: readonly { key: ActionId; args?: object }[];
}

/** Runs a list of actions, one after another. */
export class RunActions extends Action {
  private readonly options: RunActionsOptions;

  constructor(options: RunActionsOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    const { actionManager, actions } = this.options;
    for (const { key, args = {} } of actions) await actionManager.run(key, args);
  }
}
