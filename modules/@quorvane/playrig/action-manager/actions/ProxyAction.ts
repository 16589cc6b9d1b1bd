import type { PlainRecord } from '@quorvane/corebits';
import { Action, type ActionOptions } from '../Action';
import type { ActionManager } from '../ActionManager';

export interface ProxyActionOptions extends ActionOptions {
  actionManager: ActionManager<string>;
  /** The key of the action to run. */
  action: string;
  /** Override the options of the run. */
  actionOptions?: PlainRecord;
}

/** Runs another action with preset options, under a key of its own. The proxy's `caller` isn't passed on. */
export class ProxyAction extends Action {
  private readonly actionManager: ActionManager<string>;
  private readonly action: string;
  private readonly runOptions: PlainRecord;

  constructor({ actionManager, action, caller, actionOptions, ...options }: ProxyActionOptions) {
    super({ caller });
    this.actionManager = actionManager;
    this.action = action;
    this.runOptions = { ...options, ...actionOptions };
  }

  override run(): Promise<void> {
    return this.actionManager.run(this.action, this.runOptions);
  }
}
