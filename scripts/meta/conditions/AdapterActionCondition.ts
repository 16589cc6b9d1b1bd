import { ActionCondition } from '@quorvane/playrig';
import type { MetaCondition } from './MetaCondition';

/** Like `MetaToActionConditionAdapter`, for those who expect to wait. */
export class AdapterActionCondition extends ActionCondition {
  constructor(private readonly condition: MetaCondition) {
    super();
  }

  override async check(): Promise<boolean> {
    return this.condition.check();
  }
}
