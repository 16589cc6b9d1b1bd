import type { EventGame } from './EventGame';

const HOUR = 3_600_000;
const NEVER = new Date(Number.NaN);

/** Where an event has no dates of its own, its run follows that of its master. */
export function setRunDates(event: EventGame, master: EventGame | null): void {
  const { getStartDate, startDate, getEndDate, endDate } = event.config;
  const start = getStartDate ? (getStartDate() ?? NEVER) : (startDate ?? master?.startDate);
  const end = getEndDate ? (getEndDate() ?? NEVER) : (endDate ?? master?.endDate);
  if (start) event.startDate = start;
  if (end) event.endDate = end;
}

/**
 * A run that has begun in the future was begun by a clock that has been put right since. Left alone it would last
 * until that day and keep other events from beginning. Bought time moves the start forward too, and stays.
 */
export function correctClock(event: EventGame, master: EventGame | null): boolean {
  const now = new Date();
  const isAhead = (date: Date): boolean => date.getTime() - now.getTime() > HOUR;
  const isEndAhead = isAhead(event.endedAt);
  if (isEndAhead) event.endedAt = now;
  const isStartAhead = Boolean(event.isActive) && !event.extensionCurrentCount && isAhead(event.startedAt);
  if (isStartAhead) {
    event.startedAt = now;
    setRunDates(event, master);
  }
  return isEndAhead || isStartAhead;
}
