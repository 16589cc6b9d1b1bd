import { CalendarSeasons } from '../constants/CalendarSeasons';

/** Friday to Monday, every week of the season. */
const weekend = {
  scheduledEventStart: { week: 5, hours: 10 },
  scheduledEventEnd: { week: 1, hours: 10 },
};

export const AutumnBoardGameEventGameConfig = { ...weekend, scheduledForSeason: CalendarSeasons.Autumn };
export const WinterBoardGameEventGameConfig = { ...weekend, scheduledForSeason: CalendarSeasons.Winter };
