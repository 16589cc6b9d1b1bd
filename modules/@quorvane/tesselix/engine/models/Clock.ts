/** Where a board reads the time, in milliseconds since the epoch. */
export interface Clock {
  now(): number;
}

export const deviceClock: Clock = { now: () => Date.now() };
