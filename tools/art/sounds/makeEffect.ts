import { addReverb, levelled, pitch, play } from './mix';
import type { Sound } from './mp3';
import type { VoiceName } from './voices';

/** Voice, start and length in seconds, strength, and the pitch as a note or in hertz. */
export type EffectRow = readonly [
  VoiceName,
  at: number,
  length: number,
  level: number,
  note: string | number,
];

export interface Effect {
  /** Amplitude of the loudest moment, at most 1. Sounds that are heard often stay low. */
  peak: number;
  rows: readonly EffectRow[];
  /** Length in seconds of a sound that is repeated. */
  loop?: number;
}

/** Samples per second. */
const rate = 24000;

export function makeEffect({ peak, rows, loop }: Effect): Sound {
  const strokes = rows.map(([voice, at, length, level, note]) => ({
    voice,
    at,
    length,
    level,
    hz: typeof note === 'number' ? note : pitch(note),
  }));
  const loops = loop !== undefined;
  // Strokes ring a little beyond their length.
  const seconds = loop ?? Math.max(...rows.map(([, at, length]) => at + length * 1.2)) + 0.1;
  const dry = play(strokes, seconds, rate, loops);
  const sound = levelled(addReverb(dry, rate, { wet: 0.25, loops }), peak);
  if (loops) return { samples: sound, rate, kilobitsPerSecond: 40 };
  // Falls silent within the last 80 ms.
  const fade = Math.round(rate * 0.08);
  return { samples: sound.map((value, i) => value * Math.min(1, (sound.length - 1 - i) / fade)), rate };
}
