import { Inject } from '@quorvane/corebits';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { timerHelper } from './timerHelper';

const texts: Record<string, string> = {
  timerDays: '{0}d {1}h',
  timerHours: '{0}:{1}:{2}',
  timerMinutes: '{0}:{1}',
  timerMinutesFull: '{0} min {1} s {2}',
  timerSeconds: '{0}',
  timerSecondsFull: '{0} s',
  maxCounter: 'full',
};

beforeEach(() => {
  Inject.setRegistry({ getInject: () => ({ get: (key: string) => texts[key] }) });
  vi.useFakeTimers({ toFake: ['Date'] });
});
afterEach(() => vi.useRealTimers());

const at = (text: string) => new Date(text);
const written = ({ start, end }: { start: Date; end: Date }) =>
  [start, end].map(
    (date) => `${timerHelper.getDateAsNumber(date.getTime())} ${date.toTimeString().slice(0, 8)}`,
  );

test.each([
  [-5, false, '--'],
  [0, true, '--'],
  [59, false, '59'],
  [5, true, '05 s'],
  [61, false, '1:01'],
  // A place without a value stays as it is.
  [61, true, '1 min 01 s {2}'],
  [3600, false, '1:00:00'],
  [90_000, true, '1d 1h'],
])('%i seconds (in full: %s) read "%s"', (seconds, full, text) => {
  expect(timerHelper.format(seconds, full)).toBe(text);
});

test('the countdown of a full counter reads "full"', () => {
  expect([timerHelper.formatCountdown(5, true), timerHelper.formatCountdown(5)]).toEqual(['full', '05']);
});

test('days end at midnight, and the shop changes its offers at ten', () => {
  const refresh = (text: string) => new Date(timerHelper.getShopRefreshDate(at(text).getTime()));
  expect(refresh('2025-03-03T09:59:59')).toEqual(at('2025-03-03T10:00:00'));
  expect(refresh('2025-03-31T10:00:00')).toEqual(at('2025-04-01T10:00:00'));
  expect(timerHelper.getEndOfDay(at('2025-12-31T23:59:00').getTime())).toBe(
    at('2026-01-01T00:00:00').getTime(),
  );
  expect(timerHelper.getEndOfDay(at('2025-03-03T00:00:00').getTime())).toBe(
    at('2025-03-04T00:00:00').getTime(),
  );
});

test('a date is written as a number, and a missing one stays undefined', () => {
  expect([
    timerHelper.getDateAsNumber(at('2025-03-07T12:00:00').getTime()),
    timerHelper.getDateAsNumber(),
  ]).toEqual([20250307, undefined]);
});

// 3 March 2025 is a Monday.
test.each([
  // Minutes and seconds become 0, but the milliseconds stay.
  ['2025-03-03T12:34:56.500', { hourOfDay: 10 }, '2025-03-03T10:00:00.500'],
  ['2025-03-03T12:00:00', { dayOfWeek: 5 }, '2025-03-07T12:00:00'],
  ['2025-03-03T12:00:00', { dayOfWeek: 5, getCloserDay: true }, '2025-02-28T12:00:00'],
  ['2025-03-05T12:00:00', { dayOfWeek: 5, getCloserDay: true }, '2025-03-07T12:00:00'],
  // Weeks begin on Sunday, so this one's has passed.
  ['2025-03-05T12:00:00', { dayOfWeek: 0, hourOfDay: 0, nextIfLate: true }, '2025-03-09T00:00:00'],
])('at %s, the date for %o is %s', (now, options, date) => {
  vi.setSystemTime(at(now));
  expect(timerHelper.getDateByDayOfWeek(options)).toEqual(at(date));
});

const [friday, monday, thursday] = [5, 1, 4].map((week) => ({ week, hours: 10 }));

test.each([
  ['2025-03-08T12:00:00', ['20250307 10:00:00', '20250310 10:00:00']],
  // On the day on which it begins, the interval counts even before its hour.
  ['2025-03-07T08:00:00', ['20250307 10:00:00', '20250310 10:00:00']],
])('at %s the interval from Friday to Monday is %s', (now, interval) => {
  expect(written(timerHelper.getPreviousWeeklyInterval(friday, monday, at(now)))).toEqual(interval);
});

test.each([
  ['a running one', '2025-03-07T12:00:00', ['20250306 10:00:00', '20250310 10:00:00']],
  ['the one that has just ended', '2025-03-11T12:00:00', ['20250306 10:00:00', '20250310 10:00:00']],
  ['the next one, when that is closer', '2025-03-12T12:00:00', ['20250313 10:00:00', '20250317 10:00:00']],
  ['the one that starts today', '2025-03-13T09:00:00', ['20250313 10:00:00', '20250317 10:00:00']],
])('the nearest interval is %s', (_name, now, interval) => {
  expect(written(timerHelper.getNearestWeeklyInterval(thursday, monday, at(now)))).toEqual(interval);
});

test('an interval from a day to the same day lasts a week', () => {
  const { start, end } = timerHelper.getNearestWeeklyInterval(friday, friday, at('2025-03-08T12:00:00'));
  expect([start, end]).toEqual([at('2025-03-07T10:00:00'), at('2025-03-14T10:00:00')]);
});

test.each([
  ['2025-12-31T12:00:00', ['20251220 10:00:00', '20260105 00:00:00']],
  ['2026-01-04T12:00:00', ['20251220 10:00:00', '20260105 00:00:00']],
])('at %s the monthly interval goes over the new year', (now, interval) => {
  vi.setSystemTime(at(now));
  expect(
    written(timerHelper.getNearestMonthlyInterval({ dayOfMonth: 20, hours: 10 }, { dayOfMonth: 5 })),
  ).toEqual(interval);
});

test.each([
  ['2025-01-10T12:00:00', 'Winter', ['20241201 00:00:00', '20250228 23:59:59']],
  ['2024-12-10T12:00:00', 'Winter', ['20241201 00:00:00', '20250228 23:59:59']],
  ['2025-01-10T12:00:00', 'Autumn', ['20250901 00:00:00', '20251130 23:59:59']],
])('at %s, the season %s covers %s', (now, season, interval) => {
  vi.setSystemTime(at(now));
  expect(written(timerHelper.getSeasonalInterval(season))).toEqual(interval);
});
