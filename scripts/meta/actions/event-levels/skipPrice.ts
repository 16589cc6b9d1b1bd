import type { EventGame } from '../../modules/events/EventGame';

const HOUR = 3_600_000;

/** Returns the price of skipping steps of an event. It falls every hour, down to nothing in the last one. */
export function getSkipPrice(
  { config, timeLeftForEnd }: Pick<EventGame, 'config' | 'timeLeftForEnd'>,
  steps = 1,
) {
  const price = (config.levelSkipPrice ?? 0) * steps;
  const hours = Math.floor((config.durationAfterStarted ?? 0) / HOUR);
  return hours === 0 ? price : Math.ceil((price * Math.floor((timeLeftForEnd || 0) / HOUR)) / hours);
}
