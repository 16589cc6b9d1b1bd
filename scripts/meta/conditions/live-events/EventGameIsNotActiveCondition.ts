import { Inject } from '@quorvane/corebits';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import { MetaCondition } from '../MetaCondition';

interface Options {
  /** Counts alone when both are given. */
  eventType?: string;
  eventGroup?: string;
  /** Names of events that don't matter. */
  exclude?: readonly string[];
}

/** No event of the type or group runs. */
export class EventGameIsNotActiveCondition extends MetaCondition {
  @Inject('EventGameManager') private readonly eventGameManager!: EventGameManager;

  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { eventType, eventGroup, exclude = [] } = this.options;
    if (!eventType && !eventGroup) throw new Error('Invalid params');
    return !this.eventGameManager.gameEvents.some(
      (event) =>
        event.enabled &&
        event.isActive &&
        !exclude.includes(event.eventName) &&
        (eventType ? event.eventType === eventType : event.eventGroup === eventGroup),
    );
  }
}
