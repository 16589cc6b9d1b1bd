import type { EventStorage } from '../../modules/events/EventRecord';
import { MetaCondition } from '../MetaCondition';

interface Options {
  eventName: string;
  /** Milliseconds. */
  maxDuration: number;
  /** Of the player's own time: when the event's day begins. */
  startingHour: number;
  eventStorageAdapter: Pick<EventStorage, 'load'>;
}

/** The run is over, counted from the beginning of the day in which it has begun. */
export class RestartableEventEndCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { eventName, maxDuration, startingHour, eventStorageAdapter } = this.options;
    const { startedAt } = eventStorageAdapter.load(eventName);
    if (!startedAt) return true;
    const day = new Date(startedAt);
    if (day.getHours() < startingHour) day.setDate(day.getDate() - 1);
    return Date.now() > day.setHours(startingHour, 0, 0, 0) + maxDuration;
  }
}
