import type { DI } from '@quorvane/corebits';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import { MetaCondition } from '../MetaCondition';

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
    const event = this.options.di
      .create<EventGameManager>('EventGameManager')
      .getEventByName(this.options.eventName);
    return event?.getParam('isRewardsReceived') === true;
  }
}
