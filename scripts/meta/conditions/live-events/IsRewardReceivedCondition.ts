import type { DI } from '@quorvane/corebits';
import { MetaCondition } from '../MetaCondition';
import { createEventManager } from '../neighbours';

interface Options {
  di: Pick<DI, 'create'>;
  eventName: string;
}

/** The event has paid what it pays once. */
export class IsRewardReceivedCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const event = createEventManager(this.options.di).getEventByName(this.options.eventName);
    return event?.getParam('isRewardsReceived') === true;
  }
}
