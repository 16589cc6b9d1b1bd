import type { PlainRecord } from '@quorvane/corebits';
import type { ActionCondition } from '../../condition';
import { Action, type ActionOptions } from '../Action';

export interface ConditionalActionOptions extends ActionOptions {
  condition: ActionCondition;
  /** Runs if the condition is true, instead of the caller's slot. */
  action?: Action | null;
}

/**
 * Checks a condition, but only after the synchronous code that follows the call of `run`, and runs what is
 * configured for the answer.
 */
export class ConditionalAction extends Action {
  static readonly CALLER_TRUE = 'true';
  static readonly CALLER_FALSE = 'false';

  private readonly condition: ActionCondition;
  private readonly action: Action | null;
  private readonly otherOptions: PlainRecord;

  constructor({ caller, condition, action = null, ...options }: ConditionalActionOptions) {
    super({ caller });
    this.condition = condition;
    this.action = action;
    this.otherOptions = options;
  }

  override async run(): Promise<unknown> {
    await Promise.resolve();
    const answer = await this.condition.check(this.otherOptions);
    if (answer && this.action) {
      if (Object.keys(this.otherOptions).length) {
        console.warn('ActionOptions will be ignored when action option passed');
      }
      return this.action.run();
    }
    const slot = answer ? ConditionalAction.CALLER_TRUE : ConditionalAction.CALLER_FALSE;
    return this.caller?.has(slot) ? this.caller.run(slot, this.otherOptions) : undefined;
  }
}
