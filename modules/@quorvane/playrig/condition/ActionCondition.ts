import type { PlainRecord } from '@quorvane/corebits';

/** Decides which action runs next. The base class always answers no. */
export class ActionCondition {
  check(_options: PlainRecord): boolean | Promise<boolean> {
    return false;
  }
}
