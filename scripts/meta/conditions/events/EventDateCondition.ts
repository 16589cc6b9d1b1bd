import type { EventStorage } from '../../modules/events/EventRecord';
import { type Bounds, boundsOf, isWithin, mapBounds, withoutZeros } from '../bounds';
import { isEmpty } from '../isEmpty';
import { MetaCondition } from '../MetaCondition';

const ELAPSED = {
  sinceStarted: 'startedAt',
  sinceEnded: 'endedAt',
  sinceAwaitExtensionStarted: 'awaitExtensionStartedAt',
} as const;
const SCHEDULE = ['startDate', 'endDate'] as const;

type Elapsed = keyof typeof ELAPSED;
type Scheduled = (typeof SCHEDULE)[number];

/** Milliseconds since something has happened, and flags that compare a date of the schedule with now. */
interface Options extends Bounds<Elapsed>, Bounds<Scheduled, boolean> {
  eventName: string;
  eventStorageAdapter: Pick<EventStorage, 'load'>;
  /** A time that is asked for must be stored. */
  strict?: boolean;
}

/** Where an event stands in time. Without `strict`, what has never happened passes. */
export class EventDateCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { eventName, eventStorageAdapter, strict } = this.options;
    const record = eventStorageAdapter.load(eventName);
    if (strict && isEmpty(record)) return false;
    const now = Date.now();
    const holds = (stored: string | null | undefined, bounds: Bounds, value: (time: number) => number) => {
      if (!stored) return !strict || Object.values(bounds).every((bound) => bound === null);
      return isWithin(value(Date.parse(stored)), bounds);
    };
    const elapsed = Object.entries(ELAPSED) as [Elapsed, (typeof ELAPSED)[Elapsed]][];
    return (
      elapsed.every(([name, field]) =>
        holds(record[field], withoutZeros(boundsOf(name, this.options)), (time) => now - time),
      ) &&
      SCHEDULE.every((field) => {
        const bounds = mapBounds(boundsOf(field, this.options), (flag) => (flag ? now : null));
        return holds(record[field], bounds, (time) => time);
      })
    );
  }
}
