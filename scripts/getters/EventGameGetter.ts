import type { DI, Getter } from '@quorvane/corebits';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';

interface Request {
  /** Takes precedence over `group`. */
  eventName?: string;
  group?: string;
  /** If set, finds only running events, or only those that aren't running. */
  isActive?: boolean;
}

interface Options {
  di: Pick<DI, 'create'>;
  request?: Request;
}

/** Finds timed events. */
export class EventGameGetter implements Getter<readonly EventGame[]> {
  constructor(private readonly options: Options) {}

  get(): readonly EventGame[] {
    const { isActive } = this.options.request ?? {};
    const events = this.find();
    return isActive === undefined ? events : events.filter((event) => event.isActive === isActive);
  }

  private find(): readonly EventGame[] {
    const { di, request: { eventName, group } = {} } = this.options;
    const manager = di.create<EventGameManager>('EventGameManager');
    if (!eventName) return group ? manager.getEventsByGroup(group) : [];
    const event = manager.getEventByName(eventName);
    return event ? [event] : [];
  }
}
