import type { EventGame } from '../../modules/events/EventGame';

const HOUR = 3_600_000;

/**
 * Returns the price of levels that the player buys to skip them. If the event has a duration of an hour or
 * more, the price falls every hour, down to nothing in the last one.
 */
export function getSkipPrice(
  { config, timeLeftForEnd }: Pick<EventGame, 'config' | 'timeLeftForEnd'>,
  levels = 1,
) {
  const price = (config.levelSkipPrice ?? 0) * levels;
  const hours = Math.floor((config.durationAfterStarted ?? 0) / HOUR);
  return hours === 0 ? price : Math.ceil((price * Math.floor((timeLeftForEnd || 0) / HOUR)) / hours);
}
