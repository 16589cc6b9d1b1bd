import type { RoomKey } from '../currentRoom';

/** What a character does next while the room is cleaned. Scales are relative to its size in the room. */
export interface CleaningStep {
  /**
   * The index of a cleaning spot, the character's own place in the room (`start`), or where it stood before
   * the cleaning (`before`). If omitted, it stays where it is.
   */
  at?: number | 'start' | 'before';
  /** Added to its depth order, also for the steps that follow. */
  z?: number;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  /** Seconds for which the character is invisible at first; 0 hides it for a single frame. */
  popsIn?: number;
  /** Seconds before the animation, or the length of a step that has none. */
  waits?: number;
  /** An animation, played once. */
  plays?: string;
  /** The character becomes invisible. The step takes so many seconds. */
  leaves?: number;
}

interface CleaningScene {
  robin: readonly CleaningStep[];
  doravi: readonly CleaningStep[];
  /**
   * Item uids of residents who stay and watch. If given, the others come back at the end: all who were there
   * before the cleaning.
   */
  onlookers?: readonly string[];
  /** Ends with approval instead of a high five. */
  endsWithApproval?: true;
}

const sweep1 = (step: CleaningStep): CleaningStep => ({ plays: 'sweep1', ...step });
const sweep2 = (step: CleaningStep): CleaningStep => ({ plays: 'sweep2', ...step });
/** The animations with the shears draw Doravi at two fifths of her size, and this makes up for it. */
const TRIM_SCALE = 2.5;
const clean = (step: CleaningStep): CleaningStep => ({ plays: 'clean', popsIn: 0.3, ...step });
/** The character is in its own place again, but invisible: the high five draws both. */
const home: CleaningStep = { at: 'start', scale: 1, leaves: 0 };
const homeWithPause: CleaningStep = { ...home, leaves: 0.1 };

const sheikhScene: CleaningScene = {
  robin: [
    sweep1({ at: 0, z: 5, scale: 1.1, popsIn: 0.3 }),
    sweep2({ at: 1, z: 5, scale: 1, popsIn: 0.3 }),
    { leaves: 0 },
  ],
  doravi: [clean({ at: 2, scaleX: -1.1, scaleY: 1.1 }), { at: 'start', leaves: 0 }],
};
const approval: CleaningScene = { robin: [], doravi: [], endsWithApproval: true };

/** In rooms that aren't listed, Robin and Doravi only stand there during the cleaning. */
export const cleaningScenes: Partial<Record<RoomKey, CleaningScene>> = {
  officeFrontYard: {
    robin: [sweep1({ at: 0, scale: 1.1 }), sweep2({ at: 0, scale: 1.1 }), homeWithPause],
    doravi: [{ at: 1, scale: 0.6, plays: 'clean' }, homeWithPause],
  },
  officeStudio: {
    robin: [
      sweep1({ at: 1, scale: 0.9 }),
      sweep1({ at: 2, scaleX: -0.85, scaleY: 0.85 }),
      sweep2({ at: 3, scale: 1.2 }),
      homeWithPause,
    ],
    doravi: [clean({ at: 0, scaleX: -1, scaleY: 1 }), home],
  },
  richladyGarden: {
    robin: [
      sweep1({ at: 'start', scale: 1, popsIn: 0.3 }),
      sweep1({ popsIn: 0 }),
      sweep2({ popsIn: 0 }),
      { leaves: 0 },
    ],
    doravi: [
      { at: 1, z: 1, scaleX: -TRIM_SCALE, scaleY: TRIM_SCALE, popsIn: 1.05, plays: 'trim2' },
      { at: 0, scaleX: TRIM_SCALE, popsIn: 0, plays: 'trim1' },
      { ...home, leaves: 0.2 },
    ],
  },
  officeChillout: {
    robin: [
      sweep1({ at: 0, scale: 0.9 }),
      sweep1({ at: 1, z: -2, scaleX: -0.9 }),
      sweep2({ at: 2, z: 2, scale: 1.15 }),
      homeWithPause,
    ],
    doravi: [clean({ at: 3, scale: 1.1 }), home],
  },
  richladyBathroom: {
    robin: [
      sweep1({ at: 1, scale: 0.6 }),
      sweep1({ at: 2, scaleX: -0.7, scaleY: 0.7 }),
      sweep2({ at: 3, scale: 1.2 }),
      homeWithPause,
    ],
    doravi: [clean({ at: 0, scaleX: -0.83, scaleY: 0.83 }), { ...home, scale: 0.9 }],
  },
  artistGirlroom: {
    robin: [
      sweep1({ at: 1, scale: 0.9 }),
      sweep1({ at: 2, scaleX: -0.9, scaleY: 0.9 }),
      sweep2({ at: 3, scale: 1.1 }),
      homeWithPause,
    ],
    doravi: [clean({ at: 0, scale: 1.05 }), home],
  },
  // Doravi only watches until Robin is done.
  richladyKitchen: { robin: [sweep2({ at: 0, scale: 1 }), homeWithPause], doravi: [] },
  sheikhGarden: sheikhScene,
  sheikhRoom: sheikhScene,
  artistGarret: {
    robin: [
      sweep1({ at: 0, z: 5, scale: 1.1, popsIn: 0.3 }),
      sweep2({ at: 1, z: 5, scale: 1.1, popsIn: 0.3 }),
      { leaves: 0 },
    ],
    doravi: [clean({ at: 2, scale: 1 }), { at: 'start', leaves: 0 }],
  },
  desertHouse: {
    onlookers: ['Character_Camel'],
    robin: [
      sweep1({ at: 0, z: 5, scale: 1.1, waits: 0.3 }),
      sweep2({ at: 1, z: 5, scale: 1.1 }),
      { at: 'before', leaves: 0 },
    ],
    doravi: [{ waits: 5.5 }, { at: 'before', leaves: 0 }],
  },
  rudurCafe: {
    onlookers: ['Character_Robin', 'Character_Doravi'],
    robin: [sweep2({}), { leaves: 0.1 }],
    doravi: [],
  },
  treehouse: {
    robin: [{ leaves: 0 }],
    doravi: [
      { at: 0, z: 10, scale: TRIM_SCALE, popsIn: 0.9, plays: 'trim' },
      { at: 1, scaleX: -TRIM_SCALE, popsIn: 0.2, plays: 'trim' },
      { at: 'before', leaves: 0.2 },
    ],
    endsWithApproval: true,
  },
  chaletInside: { robin: [sweep2({})], doravi: [], endsWithApproval: true },
  christmasCourtyard: approval,
  captainCabin: approval,
};

/** How large the high five is drawn; `HIGH_FIVE_SCALE` in all other rooms. */
export const highFiveScales: Partial<Record<RoomKey, number>> = {
  officeFrontYard: 0.64,
  officeChillout: 0.68,
  richladyBathroom: 0.8,
  artistGirlroom: 0.73,
  richladyKitchen: 0.73,
  artistGarret: 0.73,
  desertHouse: 0.53,
  rudurCafe: 0.7,
};
export const HIGH_FIVE_SCALE = 0.63;
