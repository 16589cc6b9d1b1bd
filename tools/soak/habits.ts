/** The player has this level, and begins the story of one of the first `rooms` rooms. */
interface Arrival {
  level: number;
  rooms: number;
}

/** How somebody plays. */
export interface Habit {
  /**
   * `anew`: as a new player. `anywhere`: as a new player, or in any furnished room, with none, half or all of
   * its tasks done.
   */
  begins: 'anywhere' | 'anew' | Arrival;
  /** Touches that the player has time for. */
  touches: number;
  /** How often the player turns to the items when he is at the board, from 0 to 1. */
  merges: number;
  /** Merges everything he can before he does anything else. Other players just try things. */
  isThorough?: true;
  /** Paths of what the player touches besides items and whatever is in his way. By default everything. */
  only?: RegExp;
  /** From this level on the player touches everything, too. */
  untilLevel?: number;
  /** How often the game is killed, as a share of the usual rate. */
  kills?: number;
  /** How often the player locks the phone in the midst of something, from 0 to 1. */
  locks?: number;
  /** After this many touches the player leaves, until he has rested or a yearly event begins. */
  leaves?: { after: number; until: 'rested' | 'event' };
}

export const habits = {
  curious: { begins: 'anywhere', touches: 200, merges: 0.5 },
  /**
   * Ignores customers while there is room on the board. So much happens at each touch that nobody could say
   * what should be left after a kill.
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
    // Long enough to notice when no touch has any effect.
    leaves: { after: 60, until: 'event' },
  },
  /** Never closes the game, but locks the phone, often until an event is over. */
  interrupted: { begins: { level: 12, rooms: 40 }, touches: 240, merges: 0.35, kills: 0, locks: 0.2 },
} satisfies Record<string, Habit>;

/** Returns the habit that a seed begins with, such as "merger-7". */
export function habitOf(seed: string): Habit {
  const [name = ''] = seed.split('-');
  return Object.hasOwn(habits, name) ? habits[name as keyof typeof habits] : habits.curious;
}
