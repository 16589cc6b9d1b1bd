// When an event has begun and ended, and when it may come again.

import type { EventStorage } from '../modules/events/EventState';
import { type Bounds, boundsOf, isWithin, mapBounds, withoutZeros } from './bounds';
import { isEmpty } from './eventRecords';
import { ConditionWithOptions, MetaCondition } from './MetaCondition';

const ELAPSED = {
  sinceStarted: 'startedAt',
  sinceEnded: 'endedAt',
  sinceAwaitExtensionStarted: 'awaitExtensionStartedAt',
} as const;
const SCHEDULE = ['startDate', 'endDate'] as const;

type Elapsed = keyof typeof ELAPSED;
type Scheduled = (typeof SCHEDULE)[number];

/** `sinceStartedgte: HOUR`: it began an hour ago or earlier. `endDatelt: true`: its end date has passed. */
interface EventDateOptions extends Bounds<Elapsed>, Bounds<Scheduled, boolean> {
  eventName: string;
  eventStorageAdapter: Pick<EventStorage, 'load'>;
  /** If true, the condition doesn't hold when a date that is asked for isn't stored. */
  strict?: boolean;
}

/** Compares an event's stored dates with now. Without `strict`, dates that aren't stored pass. */
export class EventDateCondition extends ConditionWithOptions<EventDateOptions> {
  override check(): boolean {
    const { eventName, eventStorageAdapter, strict } = this.options;
    const record = eventStorageAdapter.load(eventName);
    if (strict && isEmpty(record)) return false;
    const now = Date.now();
    const isMet = (stored: string | null | undefined, bounds: Bounds, value: (time: number) => number) => {
      if (!stored) return !strict || Object.values(bounds).every((bound) => bound === null);
      return isWithin(value(Date.parse(stored)), bounds);
    };
    const elapsed = Object.entries(ELAPSED) as [Elapsed, (typeof ELAPSED)[Elapsed]][];
    return (
      elapsed.every(([name, field]) =>
        isMet(record[field], withoutZeros(boundsOf(name, this.options)), (time) => now - time),
      ) &&
      SCHEDULE.every((field) => {
        const bounds = mapBounds(boundsOf(field, this.options), (flag) => (flag ? now : null));
        return isMet(record[field], bounds, (time) => time);
      })
    );
  }
}

type Clock = readonly [hour: number, minute: number];

interface EventGameDailyOptions {
  eventName: string;
  eventStorageAdapter: Pick<EventStorage, 'load'>;
  /** In the player's own time; it may reach into the next day. */
  availabilityInterval: readonly [from: Clock, to: Clock];
}

const DAY = 86_400_000;

const today = ([hour, minute]: Clock): number => new Date().setHours(hour, minute, 0, 0);

/** Holds in a daily time window until the event has started in it. */
export class EventGameDailyCondition extends ConditionWithOptions<EventGameDailyOptions> {
  constructor(options: EventGameDailyOptions) {
    super(options);
    if (options.availabilityInterval?.length !== 2) {
      throw new Error(`Expected a start and an end in the availabilityInterval of "${options.eventName}"`);
    }
  }

  override check(): boolean {
    const { eventName, eventStorageAdapter } = this.options;
    const now = Date.now();
    const [from, to] = this.windowAround(now);
    if (now < from || now >= to) return false;
    const { startedAt } = eventStorageAdapter.load(eventName);
    return !startedAt || Date.parse(startedAt) < from;
  }

  /** A window that spans midnight began yesterday or ends tomorrow. */
  private windowAround(now: number): [from: number, to: number] {
    const [from, to] = this.options.availabilityInterval.map(today);
    if (from < to) return [from, to];
    return now < from ? [from - DAY, to] : [from, to + DAY];
  }
}

interface RestartableEventEndOptions {
  eventName: string;
  /** Milliseconds. */
  maxDuration: number;
  /** The hour, in the player's own time, at which the event's day begins. */
  startingHour: number;
  eventStorageAdapter: Pick<EventStorage, 'load'>;
}

/** The run is over, counted from the beginning of the day on which it started; or there was none yet. */
export class RestartableEventEndCondition extends ConditionWithOptions<RestartableEventEndOptions> {
  override check(): boolean {
    const { eventName, maxDuration, startingHour, eventStorageAdapter } = this.options;
    const { startedAt } = eventStorageAdapter.load(eventName);
    if (!startedAt) return true;
    const day = new Date(startedAt);
    if (day.getHours() < startingHour) day.setDate(day.getDate() - 1);
    return Date.now() > day.setHours(startingHour, 0, 0, 0) + maxDuration;
  }
}

type Time = Date | string | null | undefined;

/** An event that ended before a certain date may run again for a certain time. Not used yet. */
export class EventRestartCondition extends MetaCondition {
  constructor(
    private readonly eventName: string,
    private readonly endedBefore: Time,
    private readonly availableAfter: Time,
    private readonly availableBefore: Time,
    private readonly eventStorageAdapter: Pick<EventStorage, 'load'>,
  ) {
    super();
  }

  override check(): boolean {
    const { endedBefore, availableAfter, availableBefore } = this;
    if (!endedBefore || !availableAfter || !availableBefore) return false;
    const { endedAt } = this.eventStorageAdapter.load(this.eventName);
    if (!endedAt) return false;
    const [ended, limit, from, to] = [endedAt, endedBefore, availableAfter, availableBefore].map((time) =>
      new Date(time).getTime(),
    );
    const now = Date.now();
    return ended <= limit && from <= now && now <= to;
  }
}
