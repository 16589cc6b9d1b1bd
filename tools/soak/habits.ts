/** Where one of the first so many rooms begins its story, for somebody of this level. */
interface Arrival {
  level: number;
  rooms: number;
}

/** How somebody plays. */
export interface Habit {
  begins: 'anywhere' | 'anew' | Arrival;
  /** Touches that he has time for. */
  touches: number;
  /** How often he turns to the items when he is at the board. */
  merges: number;
  /** He merges all that merges before he does anything else. Others try what happens. */
  isThorough?: true;
  /** What he touches besides the items, by its path. Others touch everything. */
  only?: RegExp;
  /** From this level on he does. */
  untilLevel?: number;
  /** How often he is killed, as a part of what is usual. */
  kills?: number;
  /** After so many touches he leaves, until he has rested or something begins that comes once a year. */
  leaves?: { after: number; until: 'rested' | 'event' };
}

export const habits = {
  curious: { begins: 'anywhere', touches: 200, merges: 0.5 },
  /**
   * Looks at no customer while there is room on the board. So much happens at each of his touches that nobody could
   * say what a kill should leave.
   */
  merger: {
    begins: 'anew',
    touches: 800,
    merges: 0.97,
    isThorough: true,
    only: /(playMerge|topBlock\/back)$/,
    kills: 0,
    leaves: { after: 25, until: 'rested' },
  },
  /** Serves customers, and puts off decorating. */
  latecomer: {
    begins: { level: 4, rooms: 5 },
    touches: 150,
    merges: 0.7,
    only: /(playMerge|topBlock\/back|leftBlock\/column\/.*)$/,
    untilLevel: 6,
    kills: 0.3,
  },
  /** Comes for the events. */
  guest: {
    begins: { level: 8, rooms: 20 },
    touches: 240,
    merges: 0.5,
    kills: 0.3,
    // Long enough to notice that nothing he touches does anything.
    leaves: { after: 60, until: 'event' },
  },
} satisfies Record<string, Habit>;

/** A seed may begin with the name of a habit: "merger-7". */
export function habitOf(seed: string): Habit {
  const [name = ''] = seed.split('-');
  return Object.hasOwn(habits, name) ? habits[name as keyof typeof habits] : habits.curious;
}
