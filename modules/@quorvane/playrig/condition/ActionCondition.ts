import type { PlainRecord } from '@quorvane/corebits';

/** A check by which actions decide what runs next. The base class always answers no. */
export class ActionCondition {
  check(_options: PlainRecord): boolean | Promise<boolean> {
    return false;
  }
}
