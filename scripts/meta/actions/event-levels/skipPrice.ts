import type { EventGame } from '../../modules/events/EventGame';

const HOUR = 3_600_000;

/** Of the next step of an event. It falls by the hour, so that the last one costs nothing. */
export function getSkipPrice(
  { config, timeLeftForEnd }: Pick<EventGame, 'config' | 'timeLeftForEnd'>,
  steps = 1,
) {
  const price = (config.levelSkipPrice ?? 0) * steps;
  const hours = Math.floor((config.durationAfterStarted ?? 0) / HOUR);
  return hours === 0 ? price : Math.ceil((price * Math.floor((timeLeftForEnd || 0) / HOUR)) / hours);
}
