/*
 * Builds the records of six battle passes: four seasonal ones, one at the turn of the month and
 * one for the new year. Settings are layered by spreads, common into climb and climb into the
 * passes with points of their own, so a key written after a spread wins. The seasonal dates are
 * computed once, when the module loads, while the mid-season getters work theirs out at each call.
 * The two schedules interlock: the seasonal dates lie between the 8th and the 26th, the mid-season
 * pass runs from the 28th to the 6th.
 */
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { getNearestMonthlyInterval } from '#scripts/utils/calendar';
import { ACTIONS } from '../../constants/ActionConstants';
import { seasonPassOffers } from '../../constants/seasonPassOffers';
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import { rooms } from '../../meta/rooms';
import { mostRecentHour } from '../schedules/mostRecentHour';
import { threeWindows } from '../schedules/threeWindows';
import { midSeasonLevels, newYearLevels, seasonLevels } from './battlePassLevels';
import { battlePassTasks } from './battlePassTasks';
import { crystals, type EventGameRecord, type EventRecords, energy, gifts, quietRooms } from './entry';
import { startedAt } from './stored';

/**
 * Reaches each pass here, directly or through climb. The new year pass turns both pointer flags
 * off again, which works only because it names them after the spread.
 */
const common: EventGameRecord = {
  offerCategoryId: 'eventPacks',
  showEventWindowAction: ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW,
  showPointers: true,
  hidePointersNoBP: true,
};

/**
 * The new year pass does without this layer, so it gets neither the level gate of 5 nor the start
 * of the daily tasks.
 */
const climb: EventGameRecord = {
  ...common,
  availableFromUserLevel: 5,
  requiredUserLevel: 5,
  endlessLevelUp: true,
  lastChanceAvailableLevel: 10,
  safeReward: gifts(crystals(5), energy(20)),
  // A function, so that the date follows the clock instead of staying as it was at load.
  getDailyTasksStartDate: () => mostRecentHour(10),
};

type Season = 'Spring' | 'Summer' | 'Autumn' | 'Winter';

/** Once in each month of the season, between two of the passes that run over the turn of a month. */
function seasonPass(season: Season, firstMonth: number): EventGameRecord {
  // Resource names carry the season in lower case, window names in upper case: Spring gives
  // springPassLevel and SPRING_BATTLE_PASS_MAIN. The string methods return plain string, so the
  // cast is what lets the compiler check the built keys.
  const [name, key] = [season.toLowerCase(), season.toUpperCase()] as [Lowercase<Season>, Uppercase<Season>];
  const today = new Date();
  // Until its end, the winter that has begun is meant.
  const year = today.getFullYear() - (season === 'Winter' && today.getMonth() < 2 ? 1 : 0);
  // Months count from 0, and Date carries an overflow into the next year. In January 2026 the
  // winter pass has year 2025 and firstMonth 11, so day(1, 8) asks for month 12 of 2025 and gets 8
  // January 2026, 10:00 local time.
  const day = (month: number, date: number) => new Date(year, firstMonth + month, date, 10);
  return {
    ...climb,
    ...threeWindows([0, 1, 2].map((month) => [day(month, 8), day(month, 24), day(month, 26)])),
    levelResourceType: resourcesEnum[`${name}PassLevel`],
    pointsResourceType: resourcesEnum[`${name}PassPoint`],
    rewards: seasonLevels,
    ...battlePassTasks(`${name}PassPoint`),
    offerId: `event${name}passgoldticketnewbie`,
    extraOfferId: `event${name}passgoldticketpro`,
    showEventOfferAction: seasonPassOffers[season],
    eventOfferWindowUnavailableInRooms: quietRooms,
    mainWindow: WINDOWS[`${key}_BATTLE_PASS_MAIN`],
    infoWindow: WINDOWS[`${key}_BATTLE_PASS_INFO`],
    offerWindow: WINDOWS[`${key}_BATTLE_PASS_OFFER`],
  };
}

const scheduledEventStart = { dayOfMonth: 28, hours: 10 };
/**
 * Smaller than the start day because the interval crosses into the next month, as from 28 January
 * to 6 February.
 */
const scheduledEventEnd = { dayOfMonth: 6, hours: 10 };
/**
 * Bounds only the start of a run: whoever begins at the last moment, on the 5th at 10, still has a
 * day until the end.
 */
const scheduledEventStartEnd = { dayOfMonth: 5, hours: 10 };
const monthly = () => getNearestMonthlyInterval(scheduledEventStart, scheduledEventEnd);

const { SPRING_BATTLE_PASS, SUMMER_BATTLE_PASS, AUTUMN_BATTLE_PASS, WINTER_BATTLE_PASS } = EventNames;

/**
 * The first months are zero-based: 2 is March, 5 June, 8 September and 11 December.
 */
export const battlePasses: EventRecords = {
  [SPRING_BATTLE_PASS]: seasonPass('Spring', 2),
  [SUMMER_BATTLE_PASS]: seasonPass('Summer', 5),
  [AUTUMN_BATTLE_PASS]: seasonPass('Autumn', 8),
  [WINTER_BATTLE_PASS]: seasonPass('Winter', 11),
  [EventNames.MID_SEASON_BATTLE_PASS]: {
    ...climb,
    scheduledEventStart,
    scheduledEventEnd,
    scheduledEventStartEnd,
    getStartDate: () => monthly().start,
    getEndDate: () => monthly().end,
    getCanStartBeforeDate: () => getNearestMonthlyInterval(scheduledEventStart, scheduledEventStartEnd).end,
    levelResourceType: resourcesEnum.midSeasonPassLevel,
    pointsResourceType: resourcesEnum.midSeasonPassPoint,
    rewards: midSeasonLevels,
    ...battlePassTasks('midSeasonPassPoint'),
    offerId: 'eventmiddlepassgoldticketnewbie',
    extraOfferId: 'eventmiddlepassgoldticketpro',
    showEventOfferAction: ACTIONS.SHOW_MID_SEASON_BATTLE_PASS_OFFER_WINDOW,
    eventOfferWindowUnavailableInRooms: [rooms.christmasCourtyard, rooms.chilloutXmas],
    mainWindow: WINDOWS.MID_SEASON_BATTLE_PASS_MAIN,
    infoWindow: WINDOWS.MID_SEASON_BATTLE_PASS_INFO,
    offerWindow: WINDOWS.MID_SEASON_BATTLE_PASS_OFFER,
  },
  // It climbs with the new year event, which has the points and the dates.
  [EventNames.NEW_YEAR_BATTLE_PASS]: {
    ...common,
    showPointers: false,
    hidePointersNoBP: false,
    endlessLevelUp: true,
    masterEvent: EventNames.NEW_YEAR,
    getStartedAt: startedAt(EventNames.NEW_YEAR_BATTLE_PASS),
    rewards: newYearLevels,
    safeReward: gifts('ny-giftbox-1', 'ny-giftbox-2'),
    offerId: 'eventnewyearpassgoldticketnewbie',
    showEventOfferAction: ACTIONS.SHOW_NEW_YEAR_BATTLE_PASS_OFFER_WINDOW,
    mainWindow: WINDOWS.NEW_YEAR_BATTLE_PASS_MAIN,
    infoWindow: WINDOWS.NEW_YEAR_BATTLE_PASS_INFO,
    offerWindow: WINDOWS.NEW_YEAR_BATTLE_PASS_OFFER,
  },
};
