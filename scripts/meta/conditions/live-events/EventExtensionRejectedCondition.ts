import type { DI } from '@quorvane/corebits';
import { MetaCondition } from '../MetaCondition';
import { findLiveEvent } from './findLiveEvent';

/** The player did not want the event to go on. */
export class EventExtensionRejectedCondition extends MetaCondition {
  constructor(
    private readonly di: Pick<DI, 'getSingleton'>,
    private readonly eventName: string,
  ) {
    super();
  }

  override check(): boolean {
    return findLiveEvent(this.di, this.eventName)?.isExtensionRejected ?? false;
  }
}
