/** Three whole months each. Spring begins in March. */
export const CalendarSeasons = {
  Winter: 'Winter',
  Spring: 'Spring',
  Summer: 'Summer',
  Autumn: 'Autumn',
} as const;

export type CalendarSeason = keyof typeof CalendarSeasons;
