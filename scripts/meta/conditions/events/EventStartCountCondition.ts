import type { EventStorage } from '../../modules/events/EventRecord';
import { type Bounds, isWithin } from '../bounds';
import { MetaCondition } from '../MetaCondition';

interface Options extends Bounds {
  eventName: string;
  eventStorageAdapter: Pick<EventStorage, 'load'>;
}

/** How often an event has begun. */
export class EventStartCountCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { eventName, eventStorageAdapter } = this.options;
    const { eventStartCount, ended } = eventStorageAdapter.load(eventName);
    // Old records don't count.
    return isWithin(eventStartCount || (ended ? 1 : 0), this.options);
  }
}
