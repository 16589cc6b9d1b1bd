import type { PlainRecord } from '@quorvane/corebits';
import { Action, type ActionCondition, type ActionOptions } from '@quorvane/playrig';

export interface CompositeConditionalActionOptions extends ActionOptions {
  condition: ActionCondition;
  action: Action;
}

/** Runs another action when its condition says yes. All other options are the condition's. */
export class CompositeConditionalAction extends Action {
  private readonly condition: ActionCondition;
  private readonly action: Action;
  private readonly question: PlainRecord;

  constructor({ condition, action, ...question }: CompositeConditionalActionOptions) {
    super();
    this.condition = condition;
    this.action = action;
    this.question = question;
  }

  override async run(): Promise<void> {
    if (await this.condition.check(this.question)) await this.action.run();
  }
}
