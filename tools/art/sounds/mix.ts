import { type VoiceName, voices } from './voices';

const halfTones: Readonly<Record<string, number>> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };

/** Returns the pitch of a note in hertz. "a4" is 440 Hz, and a "#" or "b" follows the letter. */
export function pitch(note: string): number {
  const [, letter, sign, octave] = /^([a-g])([#b]?)(\d)$/.exec(note) ?? [];
  if (!letter) throw new Error(`unknown note "${note}"`);
  const step = halfTones[letter]! + (sign === '#' ? 1 : sign === 'b' ? -1 : 0);
  return 440 * 2 ** ((step - 9) / 12 + Number(octave) - 4);
}

export interface Stroke {
  voice: VoiceName;
  /** Seconds from the start. */
  at: number;
  hz: number;
  /** Seconds until it has almost died away. */
  length: number;
  /** Factor for its loudness. */
  level: number;
}

/** Mixes the strokes. In a loop, what still rings at the end continues at the start. */
export function play(strokes: readonly Stroke[], seconds: number, rate: number, loops: boolean) {
  const sound = new Float64Array(Math.round(seconds * rate));
  for (const { voice, at, hz, length, level } of strokes) {
    const sample = voices[voice](hz, length, rate);
    const start = Math.round(at * rate);
    // A little longer, as the sound isn't quite silent after `length`.
    const end = Math.ceil(length * 1.4 * rate);
    for (let i = 0; i < end && (loops || start + i < sound.length); i++)
      sound[(start + i) % sound.length]! += level * sample(i / rate);
  }
  return sound;
}

/** Delays of the comb filters in milliseconds, without a common divisor, so that the echoes add no tone. */
const walls = [29.7, 37.1, 41.1, 43.7];
/** Delays of the all-pass filters, which break each echo up into many. */
const corners = [5.1, 1.7];

/** Seconds after which nobody hears an echo any more. */
const LONGEST_ECHO = 1.5;

/** Adds a small furnished room's echo, at the strength `wet`. A loop starts with the echo of its own end. */
export function addReverb(dry: Float64Array, rate: number, { wet, loops }: { wet: number; loops: boolean }) {
  const before = loops ? Math.round(LONGEST_ECHO * rate) : 0;
  const heard = new Float64Array(before + dry.length);
  // A loop is preceded by its own end, several times if it is short.
  for (let end = heard.length; end > 0; end -= dry.length)
    heard.set(dry.subarray(Math.max(0, dry.length - end)), Math.max(0, end - dry.length));
  const echoes = new Float64Array(heard.length);

  for (const wall of walls) {
    const line = new Float64Array(Math.round((wall * rate) / 1000));
    let soft = 0;
    for (let i = 0, place = 0; i < echoes.length; i++) {
      const late = line[place]!;
      soft += 0.45 * (late - soft);
      line[place] = heard[i]! + soft * 0.72;
      echoes[i]! += (wet * late) / walls.length;
      place = place + 1 === line.length ? 0 : place + 1;
    }
  }
  for (const corner of corners) {
    const line = new Float64Array(Math.round((corner * rate) / 1000));
    for (let i = 0, place = 0; i < echoes.length; i++) {
      const late = line[place]!;
      const now = echoes[i]! + 0.5 * late;
      line[place] = now;
      echoes[i] = late - 0.5 * now;
      place = place + 1 === line.length ? 0 : place + 1;
    }
  }
  return dry.map((value, i) => value + echoes[before + i]!);
}

/** Scales the sound so that its loudest moment is at `peak`. */
export function levelled(sound: Float64Array, peak: number) {
  const loudest = sound.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  return sound.map((value) => (value * peak) / loudest);
}
