// When a run of an event begins, and when it is over.

import type { BaseEventGameConfig } from '#scripts/configs/event-games/BaseEventGameConfig';
import type { EventGame } from './EventGame';
import type { EventState, RunDates } from './EventState';

const HOUR = 3_600_000;
/** Stored as null, which `EventState` reads as 1970. A run with such an end is over at once. */
const NO_DATE = new Date(Number.NaN);

/**
 * Sets the schedule of a run. An event without dates of its own takes those of its master; without a master,
 * the stored dates stay.
 */
export function setRunDates(event: EventGame, master: EventGame | null): void {
  const { getStartDate, startDate, getEndDate, endDate } = event.config;
  const start = getStartDate ? (getStartDate() ?? NO_DATE) : (startDate ?? master?.startDate);
  const end = getEndDate ? (getEndDate() ?? NO_DATE) : (endDate ?? master?.endDate);
  if (start) event.startDate = start;
  if (end) event.endDate = end;
}

/**
 * Corrects a run that seems to have begun or ended in the future, because the clock was wrong then and has
 * been put right since. Otherwise the run would last until that day, and others would begin only after it.
 * Bought time moves the start forward, too, and is kept. Returns whether anything has changed.
 */
export function correctRunDates(event: EventGame, master: EventGame | null): boolean {
  const now = new Date();
  const isAhead = (date: Date): boolean => date.getTime() - now.getTime() > HOUR;
  const { uncorrected } = event.data;
  // The clock was wrong when the dates were corrected, so that is undone. Otherwise the run would be over,
  // and the pass that was bought for it lost.
  if (uncorrected && !event.extensionCurrentCount && !isAhead(latestOf(uncorrected))) {
    Object.assign(event.data, datesOf(uncorrected));
    delete event.data.uncorrected;
    return true;
  }
  const found = datesOf(event.data);
  const isEndAhead = isAhead(event.endedAt);
  if (isEndAhead) event.endedAt = now;
  const isStartAhead = !event.extensionCurrentCount && isAhead(event.startedAt);
  if (isStartAhead) {
    const length = event.endDate.getTime() - event.startedAt.getTime();
    event.startedAt = now;
    if (event.isActive) {
      setRunDates(event, master);
      // Today may lie between two runs. Ending this one would take away the pass that was bought for it.
      if (event.endDate <= now && length > 0) event.endDate = new Date(now.getTime() + length);
    } else if (isAhead(event.endDate)) event.endDate = now;
  }
  if (!isEndAhead && !isStartAhead) return false;
  event.data.uncorrected ??= found;
  return true;
}

/** Also copies missing dates, so that they overwrite existing ones. */
const datesOf = ({ startedAt, endedAt, startDate, endDate }: RunDates): RunDates => ({
  startedAt,
  endedAt,
  startDate,
  endDate,
});

const latestOf = ({ startedAt, endedAt }: RunDates): Date =>
  new Date(Math.max(Date.parse(startedAt ?? '') || 0, Date.parse(endedAt ?? '') || 0));

interface Timed extends EventState {
  readonly config: BaseEventGameConfig;
}

/** Returns the start of the day on which the run began, where days start at the given hour. */
function startOfDay(startedAt: Date, hour = 0): number {
  const day = new Date(startedAt);
  // Before that hour it was still the day before.
  if (day.getHours() < hour) day.setDate(day.getDate() - 1);
  return day.setHours(hour, 0, 0, 0);
}

/** Returns when the run is over, by the first rule that applies. */
function findEnd(event: Timed): number | undefined {
  const { isActive, config } = event;
  const { awaitExtensionDuration, maxDuration, durationAfterStarted, restartHour } = config;
  if (event.isAwaitingExtension && awaitExtensionDuration) {
    return event.awaitExtensionStartedAt.getTime() + awaitExtensionDuration;
  }
  if (isActive) {
    const endDate = event.endDate.getTime();
    if (!Number.isNaN(endDate)) return endDate;
    if (maxDuration) return startOfDay(event.startedAt, restartHour) + maxDuration;
    if (durationAfterStarted) return event.startedAt.getTime() + durationAfterStarted;
    if (config.getEndDate) return config.getEndDate()?.getTime();
  }
  if (event.isCompleted && config.countTimeAfterCompletion) {
    return event.startedAt.getTime() + (durationAfterStarted ?? Number.NaN);
  }
  return undefined;
}

const until = (time: number | undefined): number | false =>
  time === undefined || Number.isNaN(time) ? false : Math.max(0, time - Date.now());

export const getTimeLeftForEnd = (event: Timed): number | false => until(findEnd(event));

export const getTimeLeftTillStart = ({ isActive, isEnded, config }: Timed): number | false =>
  !isActive && !isEnded && until(config.startDate?.getTime());
