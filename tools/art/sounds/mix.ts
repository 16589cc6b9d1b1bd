import { type VoiceName, voices } from './voices';

const halfTones: Readonly<Record<string, number>> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };

/** "a4" is 440 Hz; "#" and "b" stand behind the letter. */
export function pitch(note: string): number {
  const [, letter, sign, octave] = /^([a-g])([#b]?)(\d)$/.exec(note) ?? [];
  if (!letter) throw new Error(`no note "${note}"`);
  const step = halfTones[letter]! + (sign === '#' ? 1 : sign === 'b' ? -1 : 0);
  return 440 * 2 ** ((step - 9) / 12 + Number(octave) - 4);
}

export interface Stroke {
  voice: VoiceName;
  /** Seconds from the start. */
  at: number;
  hz: number;
  /** Seconds until it has died away. */
  length: number;
  level: number;
}

/** What rings on at the end of a loop goes on at its start. */
export function play(strokes: readonly Stroke[], seconds: number, rate: number, loops = false) {
  const sound = new Float64Array(Math.round(seconds * rate));
  for (const { voice, at, hz, length, level } of strokes) {
    const sample = voices[voice](hz, length, rate);
    const start = Math.round(at * rate);
    const end = Math.ceil(length * 1.4 * rate);
    for (let i = 0; i < end && (loops || start + i < sound.length); i++)
      sound[(start + i) % sound.length]! += level * sample(i / rate);
  }
  return sound;
}

/** Delays in milliseconds without a common divisor, so that no tone of its own is heard. */
const walls = [29.7, 37.1, 41.1, 43.7];

/** A small furnished room. A loop is heard twice and its second time kept, when the room already rings. */
export function inRoom(dry: Float64Array, rate: number, wet: number, loops = false) {
  const sound = Float64Array.from(dry);
  for (const wall of walls) {
    const echo = new Float64Array(Math.round((wall * rate) / 1000));
    let soft = 0;
    for (let i = loops ? -dry.length : 0; i < dry.length; i++) {
      const place = (i + dry.length) % echo.length;
      const heard = echo[place]!;
      soft += 0.45 * (heard - soft);
      echo[place] = dry[(i + dry.length) % dry.length]! + soft * 0.72;
      if (i >= 0) sound[i]! += (wet * heard) / walls.length;
    }
  }
  return sound;
}

/** Brings the loudest moment to `peak`. */
export function levelled(sound: Float64Array, peak: number) {
  const loudest = sound.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  return sound.map((value) => (value * peak) / loudest);
}
