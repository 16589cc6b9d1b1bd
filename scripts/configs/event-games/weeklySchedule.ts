/** A moment that comes back every week, in the device's own time. */
export interface WeeklyTime {
  /** Sunday is 0. */
  week: number;
  hours?: number;
  minutes?: number;
  seconds?: number;
}

export interface Interval {
  start: Date;
  end: Date;
}

/** Keeps remainders of negative numbers from 0 to 6. */
const mod7 = (days: number) => ((days % 7) + 7) % 7;

function moved(date: Date, days: number, { hours = 0, minutes = 0, seconds = 0 }: WeeklyTime): Date {
  const result = new Date(date);
  // The day first: a clock change on the way must not shift the hour.
  result.setDate(result.getDate() + days);
  result.setHours(hours, minutes, seconds, 0);
  return result;
}

/** The interval that starts the given number of days from the date. */
function intervalFrom(date: Date, days: number, start: WeeklyTime, end: WeeklyTime): Interval {
  const sameDay = moved(date, 0, start) < moved(date, 0, end);
  const length = mod7(end.week - start.week) || (sameDay ? 0 : 7);
  return { start: moved(date, days, start), end: moved(date, days + length, end) };
}

/** Starts on the last start weekday up to today, even when its hour is still to come. */
export function getPreviousWeeklyInterval(
  start: WeeklyTime,
  end: WeeklyTime,
  now: Date | number = Date.now(),
) {
  const date = new Date(now);
  return intervalFrom(date, -mod7(date.getDay() - start.week), start, end);
}

/** The running interval, or between two the nearer one. */
export function getNearestWeeklyInterval(
  start: WeeklyTime,
  end: WeeklyTime,
  now: Date | number = Date.now(),
) {
  const date = new Date(now);
  const back = mod7(date.getDay() - start.week) || 7;
  const previous = intervalFrom(date, -back, start, end);
  const next = intervalFrom(date, mod7(start.week - date.getDay()), start, end);
  return next.start.getTime() - date.getTime() <= date.getTime() - previous.end.getTime() ? next : previous;
}

/** 20250307 for 7 March 2025 in local time; nothing without a date. */
export function getDateAsNumber(date?: Date | number | string | null): number | undefined {
  if (!date) return undefined;
  const day = new Date(date);
  const stamp = day.getFullYear() * 10000 + (day.getMonth() + 1) * 100 + day.getDate();
  return Number.isNaN(stamp) ? undefined : stamp;
}
