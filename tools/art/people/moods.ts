export type MouthShape =
  'smile' | 'smirk' | 'laugh' | 'grin' | 'sweet' | 'sad' | 'angry' | 'oh' | 'side' | 'roar';

/** What eyes, brows and mouth do. Distances are in units of the drawing, in which y points down. */
export interface Mood {
  /** How far upper and lower lid are open, as shares of `Eyes.height`. */
  lids: readonly [upper: number, lower: number];
  /** Where the pupil is, from the middle of the eye. */
  look: readonly [x: number, y: number];
  /** How far the brows sink. `turn` is how far their inner ends rise. */
  brows: readonly [near: number, far: number];
  turn: readonly [near: number, far: number];
  mouth: MouthShape;
  /** 1 if omitted: the person's usual size. */
  irisSize?: number;
  /** How far the upper lid hangs at its inner and outer end. */
  innerLid?: number;
  outerLid?: number;
  /** Eyes that are shut: one to wink, both to blink. */
  shut?: 'near' | 'both';
  /** The glints in the eyes are hearts. */
  hasHearts?: boolean;
}

/** Moods that the dialogs ask for. */
const spoken = {
  calm: { lids: [0.84, 0.98], look: [5, 0], brows: [0, 0], turn: [0, 0], mouth: 'smile' },
  happy: { lids: [0.92, 0.76], look: [4, -1], brows: [-9, -9], turn: [0, 0], mouth: 'laugh' },
  sad: { lids: [0.8, 1], look: [-1, 7], brows: [-4, -4], turn: [17, 17], mouth: 'sad', outerLid: 9 },
  angry: {
    lids: [0.8, 0.8],
    look: [6, 2],
    brows: [15, 15],
    turn: [-20, -20],
    mouth: 'angry',
    innerLid: 17,
    outerLid: -2,
  },
  surprised: {
    lids: [1.2, 1.12],
    look: [3, 0],
    brows: [-25, -25],
    turn: [4, 4],
    mouth: 'oh',
    irisSize: 0.84,
  },
  thinking: { lids: [0.9, 0.98], look: [9, -10], brows: [6, -18], turn: [-9, 5], mouth: 'side' },
  love: {
    lids: [0.94, 0.84],
    look: [4, 0],
    brows: [-10, -10],
    turn: [15, 15],
    mouth: 'smile',
    irisSize: 1.18,
    hasHearts: true,
  },
  wink: { lids: [0.9, 0.86], look: [5, 0], brows: [7, -13], turn: [0, 0], mouth: 'smirk', shut: 'near' },
} satisfies Record<string, Mood>;

/** How some people look when they are calm, each in his own way. */
const natures = {
  wry: { lids: [0.8, 0.88], look: [9, 1], brows: [2, -13], turn: [-4, 0], mouth: 'smirk' },
  dry: { lids: [0.66, 0.96], look: [8, 0], brows: [3, -9], turn: [0, 2], mouth: 'smirk' },
  innocent: { lids: [0.9, 0.96], look: [-9, -8], brows: [-12, -12], turn: [10, 10], mouth: 'smirk' },
  dreamy: { lids: [0.8, 0.94], look: [9, -9], brows: [-8, -8], turn: [9, 7], mouth: 'smile' },
  warm: { lids: [0.82, 0.8], look: [5, 1], brows: [-3, -3], turn: [4, 4], mouth: 'smile' },
  proud: { lids: [0.7, 0.92], look: [8, 3], brows: [-8, -14], turn: [0, 0], mouth: 'smirk' },
} satisfies Record<string, Mood>;

export type Emotion = keyof typeof spoken;
export type Nature = keyof typeof natures;

export const emotions = Object.keys(spoken) as Emotion[];

/** Returns a person's mood. Some are calm in their own way, or have a laugh of their own. */
export function moodOf({ nature, laugh }: { nature?: Nature; laugh?: MouthShape }, emotion: Emotion): Mood {
  if (emotion === 'calm' && nature) return natures[nature];
  const mood: Mood = spoken[emotion];
  return emotion === 'happy' && laugh ? { ...mood, mouth: laugh } : mood;
}
