import { getNearestWeeklyInterval, type WeeklySpec } from '#scripts/utils/calendar';

const DAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const;

export const weekday = (day: (typeof DAYS)[number], hours = 10): WeeklySpec => ({
  week: DAYS.indexOf(day),
  hours,
});

/** No run begins after `lastStart`, as too little time would be left. */
type Week = Readonly<Record<'announced' | 'start' | 'lastStart' | 'end', WeeklySpec>>;

/** Returns dates on the same days of each week. */
export const everyWeek = ({ announced, start, lastStart, end }: Week) => ({
  scheduledEventStart: start,
  scheduledEventEnd: end,
  availableDate: () => getNearestWeeklyInterval(announced, end).start,
  getStartDate: () => getNearestWeeklyInterval(start, end).start,
  getEndDate: () => getNearestWeeklyInterval(start, end).end,
  getCanStartBeforeDate: () => getNearestWeeklyInterval(start, lastStart).end,
});
