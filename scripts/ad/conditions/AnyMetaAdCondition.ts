import { AdCondition, type AdConditionOptions, type Checkable } from './AdCondition';

export interface GroupOptions extends AdConditionOptions {
  conditions: readonly Checkable[] | Record<string, Checkable>;
}

/** One of its members is enough. */
export class AnyMetaAdCondition extends AdCondition<GroupOptions> {
  protected override _check(main: string, data?: unknown): boolean {
    return Object.values(this.options.conditions).some((condition) => condition.check(main, data));
  }
}
