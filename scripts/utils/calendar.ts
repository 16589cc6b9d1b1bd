import { CalendarSeasons } from '#scripts/configs/constants/CalendarSeasons';

export interface Interval {
  start: Date;
  end: Date;
}

interface TimeOfDay {
  hours?: number;
  minutes?: number;
  seconds?: number;
}

export interface WeeklySpec extends TimeOfDay {
  /** The weekday, from 0 for Sunday to 6 for Saturday, as everywhere here. */
  week: number;
}

export interface MonthlySpec extends TimeOfDay {
  dayOfMonth: number;
}

export interface DayOfWeekOptions {
  date?: Date | number;
  dayOfWeek?: number;
  /** Whether to use the nearest such day instead of the one in the week from Sunday to Saturday. */
  getCloserDay?: boolean;
  hourOfDay?: number;
  minuteOfDay?: number;
  /** Whether the hour and minute are in UTC. The weekday is always a local one. */
  isUTC?: boolean;
  /** Whether to add a week if the result has already passed. */
  nextIfLate?: boolean;
}

const WEEK = 7;

/** Days from one weekday forward to another: 0 to 6. */
const ahead = (from: number, to: number): number => (((to - from) % WEEK) + WEEK) % WEEK;

/**
 * Returns the given time on the day that comes so many days after `date`. Built from the calendar, so that
 * days of 23 and 25 hours don't shift anything.
 */
function dayAt(date: Date, days: number, { hours = 0, minutes = 0, seconds = 0 }: TimeOfDay): Date {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days, hours, minutes, seconds);
}

/** Returns `date`, or else now, moved to the given weekday and time of day. */
export function getDateByDayOfWeek(options: DayOfWeekOptions = {}): Date {
  const { dayOfWeek, getCloserDay, hourOfDay, minuteOfDay, isUTC, nextIfLate } = options;
  const date = new Date(options.date ?? Date.now());
  if (dayOfWeek !== undefined) {
    const back = date.getDay() - dayOfWeek;
    const nearest = [back, back - WEEK, back + WEEK].sort((a, b) => Math.abs(a) - Math.abs(b))[0];
    date.setDate(date.getDate() - (getCloserDay ? nearest : back));
  }
  if (hourOfDay !== undefined || minuteOfDay !== undefined) {
    if (isUTC) date.setUTCHours(hourOfDay ?? 0, minuteOfDay ?? 0, 0);
    else date.setHours(hourOfDay ?? 0, minuteOfDay ?? 0, 0);
  }
  if (nextIfLate && date.getTime() < Date.now()) date.setDate(date.getDate() + WEEK);
  return date;
}

/** Days from start to end, or a whole week if both are on the same day and the end isn't later. */
function lengthInDays(start: WeeklySpec, end: WeeklySpec, at: Date): number {
  const days = ahead(start.week, end.week);
  return days === 0 && dayAt(at, 0, start) >= dayAt(at, 0, end) ? WEEK : days;
}

/** Returns the interval that begins so many days after `at`, or before it if `days` is negative. */
function weeklyInterval(start: WeeklySpec, end: WeeklySpec, at: Date, days: number): Interval {
  return { start: dayAt(at, days, start), end: dayAt(at, days + lengthInDays(start, end, at), end) };
}

/**
 * Returns the interval that begins on the latest start weekday up to today, even if its hour is still to
 * come.
 */
export function getPreviousWeeklyInterval(
  start: WeeklySpec,
  end: WeeklySpec,
  at: Date | number = Date.now(),
): Interval {
  const date = new Date(at);
  return weeklyInterval(start, end, date, -ahead(start.week, date.getDay()));
}

/** Returns the current interval, or else the closer one of the previous and the next. */
export function getNearestWeeklyInterval(
  start: WeeklySpec,
  end: WeeklySpec,
  at: Date | number = Date.now(),
): Interval {
  const date = new Date(at);
  const forward = ahead(date.getDay(), start.week);
  const next = weeklyInterval(start, end, date, forward);
  const previous = weeklyInterval(start, end, date, forward - WEEK);
  // The first is negative if `next` began today, the second while `previous` is still running.
  const [untilNext, sincePrevious] = [
    next.start.getTime() - Number(date),
    Number(date) - previous.end.getTime(),
  ];
  return untilNext <= sincePrevious ? next : previous;
}

/**
 * Returns the current interval, or else the next. It begins in one month and ends in the following one. On
 * the day of its end, the next one counts already. The seconds of both times are ignored.
 */
export function getNearestMonthlyInterval(start: MonthlySpec, end: MonthlySpec): Interval {
  const today = new Date();
  const startMonth = today.getMonth() - (today.getDate() >= end.dayOfMonth ? 0 : 1);
  const dayOf = (month: number, { dayOfMonth, hours = 0, minutes = 0 }: MonthlySpec): Date =>
    new Date(today.getFullYear(), month, dayOfMonth, hours, minutes);
  return { start: dayOf(startMonth, start), end: dayOf(startMonth + 1, end) };
}

const [february, march, june, september, december] = [1, 2, 5, 8, 11];

const firstMonths: Record<string, number> = {
  [CalendarSeasons.Spring]: march,
  [CalendarSeasons.Summer]: june,
  [CalendarSeasons.Autumn]: september,
  [CalendarSeasons.Winter]: december,
};

/** Returns the same time on the next day, even when the clocks change. */
export function dayAfter(date: Date): Date {
  const next = new Date(date);
  next.setDate(next.getDate() + 1);
  return next;
}

/**
 * Returns the season's first and last moment. Winter spans two years: until the end of February, it is the
 * one that has already begun. It ends on 28 February, even in leap years.
 */
export function getSeasonalInterval(season: string, year = new Date().getFullYear()): Interval {
  const month = firstMonths[season];
  if (season !== CalendarSeasons.Winter) {
    return { start: new Date(year, month, 1), end: new Date(year, month + 3, 0, 23, 59, 59) };
  }
  const firstYear = new Date().getMonth() <= february ? year - 1 : year;
  return {
    start: new Date(firstYear, december, 1),
    end: new Date(firstYear + 1, february, 28, 23, 59, 59),
  };
}
