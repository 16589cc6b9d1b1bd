import type { BaseEventGameConfig } from '#scripts/configs/event-games/BaseEventGameConfig';
import type { EventState } from './EventState';

interface Timed extends EventState {
  readonly config: BaseEventGameConfig;
}

/** Events whose days begin at an hour of their own: the beginning of the day in which the run has begun. */
function dayOf(startedAt: Date, hour = 0): number {
  const day = new Date(startedAt);
  // Before that hour it was still the day before.
  if (day.getHours() < hour) day.setDate(day.getDate() - 1);
  return day.setHours(hour, 0, 0, 0);
}

/** When the run is over, by the first rule that knows. */
function findEnd(event: Timed): number | undefined {
  const { isActive, config } = event;
  const { awaitExtensionDuration, maxDuration, durationAfterStarted, restartHour } = config;
  if (event.isAwaitingExtension && awaitExtensionDuration) {
    return event.awaitExtensionStartedAt.getTime() + awaitExtensionDuration;
  }
  if (isActive) {
    const endDate = event.endDate.getTime();
    if (!Number.isNaN(endDate)) return endDate;
    if (maxDuration) return dayOf(event.startedAt, restartHour) + maxDuration;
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
