import { ActionCondition } from '@quorvane/playrig';
import type { MetaCondition } from './MetaCondition';

/** Lets a condition of the game decide about an action. Nothing is fetched for it. */
export class MetaToActionConditionAdapter extends ActionCondition {
  constructor(private readonly condition: MetaCondition) {
    super();
  }

  override check(): boolean {
    return this.condition.check();
  }
}
