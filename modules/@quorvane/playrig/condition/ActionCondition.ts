import type { PlainRecord } from '@quorvane/corebits';

/** A question whose answer decides what runs. The base says no. */
export class ActionCondition {
  check(_options: PlainRecord): boolean | Promise<boolean> {
    return false;
  }
}
