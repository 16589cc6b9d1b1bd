import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import type { EventRecord } from '../modules/events/EventState';
import {
  EventDateCondition,
  EventGameDailyCondition,
  EventRestartCondition,
  RestartableEventEndCondition,
} from './eventDates';
import {
  EventExtensionLimitMetCondition,
  EventGameCondition,
  EventSequenceActiveCondition,
  EventStartCountCondition,
} from './eventRecords';
import { LevelRewardReceivedCondition } from './eventRewards';

const HOUR = 3_600_000;
const NOON = new Date(2025, 5, 10, 12);
const ago = (time: number): string => new Date(NOON.getTime() - time).toISOString();
const at = (day: number, hour: number, minute = 0): Date => new Date(2025, 5, day, hour, minute);

const stored = (...records: EventRecord[]) => ({
  eventName: '0',
  eventStorageAdapter: { load: (name: string) => records[Number(name)] ?? {} },
});

beforeEach(() => void vi.useFakeTimers({ now: NOON }));
afterEach(() => void vi.useRealTimers());

test.each<[string, object, EventRecord, boolean]>([
  ['an event that never ran does not count as inactive', { isActive: false }, {}, false],
  ['an event that has ended counts as inactive', { isActive: false }, { active: false }, true],
  ['strictly, an event that never ran does not even fit without requirements', { strict: true }, {}, false],
  ['an event that never ran fits if nothing is required', {}, {}, true],
  [
    'before the first offer, purchases do not matter',
    { lastShownOffer: '', boughtAnyOffers: true },
    { params: {} },
    true,
  ],
  [
    'without stored params, purchases do not matter either',
    { lastShownOffer: '', boughtAnyOffers: true },
    { active: true },
    true,
  ],
  ['another offer was shown last', { lastShownOffer: 'a' }, { params: { lastShownOffer: 'b' } }, false],
  [
    'the expected offer was shown last, but not bought',
    { lastShownOffer: 'a', boughtAnyOffers: true },
    { params: { lastShownOffer: 'a' } },
    false,
  ],
])('%s', (_name, options, record, expected) => {
  expect(new EventGameCondition({ ...stored(record), ...options }).check()).toBe(expected);
});

test.each<[string, object, EventRecord, boolean]>([
  ['a date that is not stored passes', { sinceStartedgte: HOUR }, {}, true],
  ['strictly, a date that is not stored fails', { sinceStartedgte: HOUR, strict: true }, {}, false],
  ['59 minutes are not an hour', { sinceStartedgte: HOUR }, { startedAt: ago(HOUR - 60_000) }, false],
  ['an hour is at least an hour', { sinceStartedgte: HOUR }, { startedAt: ago(HOUR) }, true],
  ['an hour is not more than an hour', { sinceStartedgt: HOUR }, { startedAt: ago(HOUR) }, false],
  ['a bound of 0 has no effect', { sinceEndedlt: 0 }, { endedAt: ago(HOUR) }, true],
  ['strictly, other dates may be missing', { strict: true, endDatelt: true }, { endDate: ago(1) }, true],
  ['strictly, another date is no help', { strict: true, endDatelt: true }, { startDate: ago(1) }, false],
  ['an end date that is just now has not passed', { endDatelt: true }, { endDate: ago(0) }, false],
  ['a start date is still to come', { startDategt: true }, { startDate: ago(-1) }, true],
  ['a date that can’t be read fails', { startDategt: true }, { startDate: 'soon' }, false],
])('%s', (_name, options, record, expected) => {
  expect(new EventDateCondition({ ...stored(record), ...options }).check()).toBe(expected);
});

test('a restart is possible between its exact dates, for players who ended the event in time', () => {
  const check = (endedAt: string | undefined, from: string, to: string) => {
    const { eventStorageAdapter } = stored({ endedAt });
    return new EventRestartCondition('0', new Date(ago(HOUR)), from, to, eventStorageAdapter).check();
  };
  expect([
    check(ago(HOUR), ago(0), ago(-1)),
    check(ago(HOUR), ago(1), ago(0)),
    check(ago(HOUR), ago(-1), ago(-2)),
    check(ago(HOUR - 1), ago(0), ago(0)),
    check(undefined, ago(0), ago(0)),
  ]).toEqual([true, true, false, false, false]);
});

test('a sequence goes on from the end of its first event to that of its last, and while any is active', () => {
  const check = (...records: EventRecord[]) =>
    new EventSequenceActiveCondition({ ...stored(...records), eventNames: ['0', '1', '2'] }).check();
  const ended = { ended: true };
  expect([
    check(),
    check(ended),
    check(ended, ended, ended),
    check(ended, { ended: true, active: true }, ended),
  ]).toEqual([false, true, false, true]);
});

test('starts, extensions and paid levels are counted, also in old records', () => {
  const starts = (record: EventRecord, bounds: object) =>
    new EventStartCountCondition({ ...stored(record), ...bounds }).check();
  expect([
    starts({ eventStartCount: 2 }, { gt: 1 }),
    // An old record, without a count: the event has begun at least once.
    starts({ ended: true }, { gte: 1 }),
    starts({}, { lt: 1 }),
  ]).toEqual([true, true, true]);
  const extended = (record: EventRecord) =>
    new EventExtensionLimitMetCondition({ ...stored(record), extensionCountLimit: 2 }).check();
  expect([
    extended({ extensionCurrentCount: 2 }),
    extended({ extensionCurrentCount: 1 }),
    extended({}),
  ]).toEqual([true, false, false]);
  const paid = (levels: object) => {
    const userStorage = { getEventGameData: () => ({ params: { levelUpRewardReceived: levels } }) as never };
    return new LevelRewardReceivedCondition({ eventName: 'e', maxLevel: 3, userStorage }).check();
  };
  // Only the levels below the given one count.
  expect([paid({ 1: true, 2: true }), paid({ 2: true, 3: true })]).toEqual([true, false]);
});

describe('once a day', () => {
  test.each<[Date, Date | null, boolean]>([
    [at(10, 0, 30), null, true],
    [at(10, 0, 30), at(9, 4, 59), true],
    [at(10, 0, 30), at(9, 5), false],
    [at(10, 1), null, false],
    [at(10, 3), null, false],
    [at(10, 5), at(10, 4, 59), true],
    [at(10, 23), at(10, 5), false],
  ])('between 5:00 and 1:00, at %s, after a start at %s: %s', (now, startedAt, expected) => {
    vi.setSystemTime(now);
    const options = stored({ startedAt: startedAt?.toISOString() });
    const condition = new EventGameDailyCondition({
      ...options,
      availabilityInterval: [
        [5, 0],
        [1, 0],
      ],
    });
    expect(condition.check()).toBe(expected);
  });

  test('an interval that ends when it starts lasts the whole day, and a missing one is an error', () => {
    vi.setSystemTime(at(10, 0));
    const condition = new EventGameDailyCondition({
      ...stored({ startedAt: at(9, 23, 59).toISOString() }),
      availabilityInterval: [
        [0, 0],
        [0, 0],
      ],
    });
    expect(condition.check()).toBe(true);
    expect(() => new EventGameDailyCondition(stored() as never)).toThrow('a start and an end');
  });

  test.each([
    [at(10, 4), at(10, 5), false],
    [at(10, 4), new Date(at(10, 5).getTime() + 1), true],
    [at(10, 6), at(11, 5), false],
    [at(10, 6), new Date(at(11, 5).getTime() + 1), true],
  ])('a run of one day that began at %s is over at %s: %s', (startedAt, now, expected) => {
    vi.setSystemTime(now);
    const options = {
      ...stored({ startedAt: startedAt.toISOString() }),
      startingHour: 5,
      maxDuration: 24 * HOUR,
    };
    expect(new RestartableEventEndCondition(options).check()).toBe(expected);
    // An event that never ran counts as over.
    expect(new RestartableEventEndCondition({ ...options, ...stored() }).check()).toBe(true);
  });
});
