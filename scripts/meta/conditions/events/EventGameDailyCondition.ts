import type { EventStorage } from '../../modules/events/EventRecord';
import { MetaCondition } from '../MetaCondition';

type Clock = readonly [hour: number, minute: number];

interface Options {
  eventName: string;
  eventStorageAdapter: Pick<EventStorage, 'load'>;
  /** In the player's own time; it may reach into the next day. */
  availabilityInterval: readonly [from: Clock, to: Clock];
}

const DAY = 86_400_000;

const today = ([hour, minute]: Clock): number => new Date().setHours(hour, minute, 0, 0);

/** Once in a daily window. */
export class EventGameDailyCondition extends MetaCondition {
  private readonly options: Options;

  constructor(options: Options) {
    super();
    if (options.availabilityInterval?.length !== 2) {
      throw new Error(`The daily window of "${options.eventName}" needs two ends`);
    }
    this.options = options;
  }

  override check(): boolean {
    const { eventName, eventStorageAdapter } = this.options;
    const now = Date.now();
    const [from, to] = this.windowAround(now);
    if (now < from || now >= to) return false;
    const { startedAt } = eventStorageAdapter.load(eventName);
    return !startedAt || Date.parse(startedAt) < from;
  }

  /** Over midnight it has begun yesterday or ends tomorrow. */
  private windowAround(now: number): [from: number, to: number] {
    const [from, to] = this.options.availabilityInterval.map(today);
    if (from < to) return [from, to];
    return now < from ? [from - DAY, to] : [from, to + DAY];
  }
}
