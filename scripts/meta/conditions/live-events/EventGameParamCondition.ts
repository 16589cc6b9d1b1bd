import type { DI } from '@quorvane/corebits';
import { MetaCondition } from '../MetaCondition';
import { findLiveEvent } from './findLiveEvent';

/** What an event keeps for itself passes a test, or is the very value. */
export class EventGameParamCondition extends MetaCondition {
  constructor(
    private readonly di: Pick<DI, 'getSingleton'>,
    private readonly eventName: string,
    private readonly param: string,
    private readonly expected: unknown,
  ) {
    super();
  }

  override check(): boolean {
    const event = findLiveEvent(this.di, this.eventName);
    if (!event) throw new Error(`Not found event: ${this.eventName}`);
    const value = event.getParam(this.param);
    return typeof this.expected === 'function' ? this.expected(value) : value === this.expected;
  }
}
