import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { getPreviousWeeklyInterval, type WeeklySpec } from '#scripts/utils/calendar';
import {
  AutumnBoardGameEventGameConfig,
  WinterBoardGameEventGameConfig,
} from '../event-games/board-game/BoardGameEventGameConfig';
import { type EventName, EventNames } from '../event-games/EventNames';
import { CashDashEventGameConfig } from '../event-games/events/cashDash';
import { PreciseThrowEventGameConfig } from '../event-games/precise-throw/PreciseThrowEventGameConfig';

interface Scheduled {
  scheduledEventStart: WeeklySpec;
  scheduledEventEnd: WeeklySpec;
}

const weekly = (event: Scheduled) => () =>
  getPreviousWeeklyInterval(event.scheduledEventStart, event.scheduledEventEnd).start;

/**
 * These events have one start date for all players, whenever the player's own run began. The boards of spring
 * and summer keep the player's own date, although they are weekly, too.
 */
const sharedStarts: Partial<Record<EventName, () => Date>> = {
  [EventNames.CASH_DASH]: weekly(CashDashEventGameConfig),
  [EventNames.CASH_DASH_BATTLE_PASS]: weekly(CashDashEventGameConfig),
  [EventNames.AUTUMN_BOARD_GAME]: weekly(AutumnBoardGameEventGameConfig),
  [EventNames.AUTUMN_BOARD_GAME_BATTLE_PASS]: weekly(AutumnBoardGameEventGameConfig),
  [EventNames.WINTER_BOARD_GAME]: weekly(WinterBoardGameEventGameConfig),
  [EventNames.WINTER_BOARD_GAME_BATTLE_PASS]: weekly(WinterBoardGameEventGameConfig),
  // Only the player's first run may begin on any day. It is dated by the day of the report.
  [EventNames.PRECISE_THROW]: () => PreciseThrowEventGameConfig.getStartDate(),
};

/** Returns 20250307 for 7 March 2025 in local time, or undefined without a valid date. */
function getDateAsNumber(date?: Date | number | string | null): number | undefined {
  if (!date) return undefined;
  const day = new Date(date);
  const stamp = day.getFullYear() * 10000 + (day.getMonth() + 1) * 100 + day.getDate();
  return Number.isNaN(stamp) ? undefined : stamp;
}

/** Dates the runs of an event, so that reports from different runs can be told apart. */
export class EventGameAnalyticsAdapter {
  /** Returns a number such as 20250307, or undefined if the event has no known start. */
  getStartDateStampForEvent({ eventName, data }: Pick<EventGame, 'eventName' | 'data'>): number | undefined {
    const shared = Object.hasOwn(sharedStarts, eventName) && sharedStarts[eventName as EventName];
    return getDateAsNumber(shared ? shared() : data?.startedAt);
  }
}
