const MINUTE = 60;
const HOUR = 60 * MINUTE;

/** When somebody plays, day after day. */
export interface Habit {
  name: string;
  /** Seconds after midnight. */
  starts: readonly number[];
  /** Seconds. */
  length: number;
}

const every = (hours: number, count: number, first: number): number[] =>
  Array.from({ length: count }, (_, index) => (first + hours * index) * HOUR);

export const habits = {
  hour: { name: 'an hour at once', starts: [20 * HOUR], length: HOUR },
  middle: { name: 'three times ten minutes', starts: every(6, 3, 8), length: 10 * MINUTE },
  often: { name: 'ten times three minutes', starts: every(1.5, 10, 8), length: 3 * MINUTE },
} satisfies Record<string, Habit>;
