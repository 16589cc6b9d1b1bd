import type { DI } from '@quorvane/corebits';
import { MetaCondition } from '../MetaCondition';
import { findLiveEvent } from './findLiveEvent';

/** Whether an event runs. One that is not known, or has never run, doesn't. */
export class EventActiveCondition extends MetaCondition {
  constructor(
    private readonly di: Pick<DI, 'getSingleton'>,
    private readonly eventName: string,
    private readonly isActive = false,
  ) {
    super();
  }

  override check(): boolean {
    return (findLiveEvent(this.di, this.eventName)?.isActive ?? false) === this.isActive;
  }
}
