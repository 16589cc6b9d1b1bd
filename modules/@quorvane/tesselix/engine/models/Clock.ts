/** Where a board reads the time, in milliseconds since the epoch. */
export interface Clock {
  now(): number;
}

export const deviceClock: Clock = { now: () => Date.now() };

/** Returns the start of the next day in the player's time zone; not all days have 24 hours. */
export const getNextMidnight = (now: number): number => new Date(now).setHours(24, 0, 0, 0);
