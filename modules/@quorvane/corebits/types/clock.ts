/** Tells the time in milliseconds since 1970, so that timers can be tried with a clock moved by hand. */
export interface Clock {
  now(): number;
}

export const systemClock: Clock = { now: () => Date.now() };
