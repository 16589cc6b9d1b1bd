/*
 * Describes a weekly race for points from Monday to Wednesday and the battle pass that goes with
 * it. Both use the same level and points resources, and each names the other, as battlePass and as
 * masterEvent. The race works out its dates at each call; the pass has no dates of its own.
 */
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { getNearestWeeklyInterval, type WeeklySpec } from '#scripts/utils/calendar';
import { ACTIONS } from '../../constants/ActionConstants';
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import type { BaseEventGameConfig } from '../BaseEventGameConfig';
import { EventType } from '../EventType';
import { cashDashLevels } from './battlePassLevels';
import { gifts } from './entry';

/**
 * Days count from 0 for Sunday, as in Date.getDay. The week field of the spec takes such a day,
 * not the number of a week.
 */
const [SUNDAY, MONDAY, WEDNESDAY] = [0, 1, 3];
const at = (week: number, hours = 10): WeeklySpec => ({ week, hours });

const scheduledEventStart = at(MONDAY);
const scheduledEventEnd = at(WEDNESDAY);
const run = () => getNearestWeeklyInterval(scheduledEventStart, scheduledEventEnd);

/**
 * Spread into both configs, so that the pass counts the very points the race gives; separate
 * copies could drift apart.
 */
const progress = {
  levelResourceType: resourcesEnum.cashDashLevel,
  pointsResourceType: resourcesEnum.cashDashPoint,
};

/** A race for points at the beginning of each week. */
export const CashDashEventGameConfig = {
  eventType: EventType.Weekly,
  scheduledEventStart,
  scheduledEventEnd,
  getStartDate: () => run().start,
  getEndDate: () => run().end,
  // Sunday at 10, a day before the race can start on Monday at 10. The end is the same as in run,
  // only the start is moved.
  availableDate: () => getNearestWeeklyInterval(at(SUNDAY), scheduledEventEnd).start,
  /** An hour would not be worth beginning. */
  getCanStartBeforeDate: () => getNearestWeeklyInterval(scheduledEventStart, at(WEDNESDAY, 9)).end,
  ...progress,
  battlePass: EventNames.CASH_DASH_BATTLE_PASS,
  endlessLevelUp: true,
  showTeaserWindowAction: ACTIONS.SHOW_EVENT_TEASER_WINDOW,
} satisfies BaseEventGameConfig;

/** It pays for the levels of the race, and lasts as long. */
export const CashDashBattlePassEventGameConfig = {
  rewards: cashDashLevels,
  safeReward: gifts('ruby-1', 'energy-2'),
  masterEvent: EventNames.CASH_DASH,
  ...progress,
  showPointers: true,
  hidePointersNoBP: true,
  mainWindow: WINDOWS.CASH_DASH_BATTLE_PASS_MAIN,
  infoWindow: WINDOWS.CASH_DASH_BATTLE_PASS_INFO,
  offerWindow: WINDOWS.CASH_DASH_BATTLE_PASS_OFFER,
  showEventWindowAction: ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW,
  showEventOfferAction: ACTIONS.SHOW_CASH_DASH_BATTLE_PASS_OFFER_WINDOW,
  offerCategoryId: 'eventPacks',
  offerId: 'eventmoneydashemeraldticket1',
} satisfies BaseEventGameConfig;

/** Its windows while the championship runs. */
export const CashDashChampionshipBattlePassConfig = {
  ...CashDashBattlePassEventGameConfig,
  mainWindow: WINDOWS.CASH_DASH_BATTLE_PASS_MAIN_CHAMPIONSHIP,
  infoWindow: WINDOWS.CASH_DASH_BATTLE_PASS_INFO_CHAMPIONSHIP,
};
