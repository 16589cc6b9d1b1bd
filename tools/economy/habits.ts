const MINUTE = 60;
const HOUR = 60 * MINUTE;

/** When somebody plays, every day. */
export interface Habit {
  /** Seconds after midnight. */
  starts: readonly number[];
  /** Seconds. */
  length: number;
}

/** Returns `count` times of the day in seconds, from 8 o'clock on, with this many hours between them. */
const every = (hours: number, count: number): number[] =>
  Array.from({ length: count }, (_, index) => (8 + hours * index) * HOUR);

export const habits = {
  'an hour at once': { starts: [20 * HOUR], length: HOUR },
  'three times ten minutes': { starts: every(6, 3), length: 10 * MINUTE },
  'ten times three minutes': { starts: every(1.5, 10), length: 3 * MINUTE },
} satisfies Record<string, Habit>;
