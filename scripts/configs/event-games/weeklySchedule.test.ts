import { expect, test } from 'vitest';
import { getNearestWeeklyInterval, getPreviousWeeklyInterval } from './weeklySchedule';

const friday = { week: 5, hours: 10 };
const monday = { week: 1, hours: 10 };
const thursday = { week: 4, hours: 10 };
/** A day of March 2025, whose 1st is a Saturday. */
const march = (day: number, hours = 0) => new Date(2025, 2, day, hours);

test('the previous interval starts on the last start day, also before its hour', () => {
  expect(getPreviousWeeklyInterval(friday, monday, march(8))).toEqual({
    start: march(7, 10),
    end: march(10, 10),
  });
  expect(getPreviousWeeklyInterval(friday, monday, march(7, 8)).start).toEqual(march(7, 10));
  expect(getPreviousWeeklyInterval(monday, monday, march(11)).end).toEqual(march(17, 10));
});

test.each([
  ['running', march(7, 12), march(6, 10)],
  ['just over', march(11, 12), march(6, 10)],
  ['soon to come', march(12, 12), march(13, 10)],
])('the nearest interval is the one %s', (_, now, start) => {
  expect(getNearestWeeklyInterval(thursday, monday, now).start).toEqual(start);
});
