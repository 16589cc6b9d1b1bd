import { AdCondition, type AdConditionOptions, type Checkable } from './AdCondition';

/** A condition of the game decides. */
export class MetaAdCondition extends AdCondition<AdConditionOptions & { condition: Checkable }> {
  protected override _check(): boolean {
    return this.options.condition.check();
  }
}
