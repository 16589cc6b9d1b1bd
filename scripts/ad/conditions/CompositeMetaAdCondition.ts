import { AdCondition } from './AdCondition';
import type { GroupOptions } from './AnyMetaAdCondition';

/** All of its members must agree. */
export class CompositeMetaAdCondition extends AdCondition<GroupOptions> {
  protected override _check(main: string, data?: unknown): boolean {
    return Object.values(this.options.conditions).every((condition) => condition.check(main, data));
  }
}
