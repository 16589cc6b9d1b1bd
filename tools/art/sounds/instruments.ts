import { noise, turn } from './voices';

/**
 * Plays one note: its pitch in hertz, and the seconds for which it is held. It may ring on. `rate` is the
 * number of samples per second.
 */
type Play = (hz: number, held: number, rate: number) => Float64Array;

interface Instrument {
  /** Loudness compared with the others, after all have been made equally loud. */
  level: number;
  /** A typical pitch, at which its loudness is measured. */
  home: number;
  play: Play;
}

/** Pitch and strength, and the seconds until 37 % of it are left. */
type Overtone = readonly [hz: number, strength: number, fades: number];

/** Sines that die away. Each value is calculated from the last two, which is faster than `Math.sin`. */
function ring(partials: readonly Overtone[], seconds: number, rate: number): Float64Array {
  const sound = new Float64Array(Math.round(seconds * rate));
  for (const [hz, strength, fades] of partials) {
    // Too high for this sample rate.
    if (hz > rate * 0.45) continue;
    const step = (turn * hz) / rate;
    const shrink = Math.exp(-1 / (fades * rate));
    const turned = 2 * shrink * Math.cos(step);
    let before = 0;
    let now = strength * shrink * Math.sin(step);
    const end = Math.min(sound.length, Math.ceil(7 * fades * rate));
    for (let i = 1; i < end; i++) {
      sound[i]! += now;
      const next = turned * now - shrink * shrink * before;
      before = now;
      now = next;
    }
  }
  return sound;
}

/**
 * Makes a sound swell to 63 % of its strength in `attack` seconds. After `holdTime` seconds, each `release`
 * seconds reduce it to 37 %.
 */
function shape(sound: Float64Array, rate: number, attack: number, holdTime: number, release: number) {
  return sound.map((value, i) => {
    const t = i / rate;
    const end = t > holdTime ? Math.exp((holdTime - t) / release) : 1;
    return value * (1 - Math.exp(-t / attack)) * end;
  });
}

const range = (count: number) => Array.from({ length: count }, (_, i) => i + 1);

/** Noise between two pitches. */
function hiss(low: number, high: number, seconds: number, rate: number): Float64Array {
  const next = noise();
  const share = (hz: number) => 1 - Math.exp((-turn * hz) / rate);
  const [soft, hard] = [share(low), share(Math.min(high, rate * 0.45))];
  let [under, upper, smooth] = [0, 0, 0];
  return new Float64Array(Math.round(seconds * rate)).map(() => {
    upper += hard * (next() - upper);
    smooth += hard * (upper - smooth);
    under += soft * (smooth - under);
    return smooth - under;
  });
}

interface StringSettings {
  /** Where it is plucked, as a share of its length. */
  place: number;
  /** The strength of partial `n` is divided by `n` to this power. */
  dullness: number;
  /** Pitch from which partials have at most half of their strength. */
  bright: number;
  /** Seconds until 37 % of its lowest partial are left, for a note at 220 Hz. */
  fades: number;
  /** The time in which partial `n` fades is divided by 1 + (n - 1) times this number. */
  damping: number;
  /** Seconds until 37 % are left under a finger. */
  release?: number;
  /** Leaves out everything below this pitch, as a small loudspeaker does. */
  above?: number;
}

const string =
  ({ place, dullness, bright, fades, damping, release = 0.14, above = 0 }: StringSettings): Play =>
  (hz, held, rate) => {
    const partials = range(18).map((n): Overtone => {
      const strength =
        Math.abs(Math.sin(Math.PI * n * place)) / n ** dullness / (1 + (n * hz) ** 2 / bright ** 2);
      const heard = 1 / (1 + (above / (n * hz)) ** 6);
      return [n * hz, strength * heard, (fades * (220 / hz) ** 0.45) / (1 + damping * (n - 1))];
    });
    const seconds = Math.min(held + 5 * release, 4);
    const sound = shape(ring(partials, seconds, rate), rate, 0.002, held, release);
    const knock = hiss(Math.max(600, above), 2200, 0.03, rate);
    knock.forEach((value, i) => {
      sound[i]! += 0.5 * value * Math.exp(-i / rate / 0.006);
    });
    return sound;
  };

/**
 * For what rings freely after a stroke, unless `release` damps it. The first value of each partial is its
 * ratio to the note's pitch. At the pitch `middle` partials fade as given, and the larger `shorter` is, the
 * sooner higher notes fade.
 */
const struck =
  (partials: readonly Overtone[], { middle = 1, shorter = 0, release = 30 } = {}): Play =>
  (hz, held, rate) => {
    const lasts = (middle / hz) ** shorter;
    const body = partials.map(([ratio, strength, fades]): Overtone => [ratio * hz, strength, fades * lasts]);
    const seconds = Math.min(
      held + 5 * release,
      5 * lasts * Math.max(...partials.map(([, , fades]) => fades)),
    );
    return shape(ring(body, seconds, rate), rate, 0.0015, held, release);
  };

interface BreathSettings {
  /** Seconds until a note has nearly its full strength. */
  attack: number;
  /** Pitch from which partials have at most half of their strength. */
  bright: number;
  /** Seconds until 37 % are left after a note. */
  release?: number;
  /** Depth of the vibrato in long notes, as a share of the pitch. */
  vibrato?: number;
  /** Strength of the breath that is heard beside the tone. */
  breath?: number;
  /** How far each reed is out of tune, and its strength. One reed that is in tune when left out. */
  reeds?: readonly (readonly [cents: number, strength: number])[];
}

/** For instruments that sound as long as a note is held, such as a flute or an accordion. */
const heldTone =
  (partials: readonly (readonly [ratio: number, strength: number])[], settings: BreathSettings): Play =>
  (hz, held, rate) => {
    const { attack, bright, release = 0.06, vibrato = 0, breath = 0, reeds = [[0, 1]] } = settings;
    const sound = new Float64Array(Math.round((held + 5 * release) * rate));
    const heard = partials
      .filter(([ratio]) => ratio * hz < rate * 0.45)
      .map(([ratio, strength]) => [ratio, strength / (1 + ((ratio * hz) / bright) ** 2)] as const);
    for (const [cents, strength] of reeds) {
      let phase = 0;
      const step = (turn * hz * 2 ** (cents / 1200)) / rate;
      for (let i = 0; i < sound.length; i++) {
        const t = i / rate;
        const depth = vibrato && t > 0.3 ? vibrato * Math.min(1, (t - 0.3) * 2) : 0;
        phase += step * (1 + depth * Math.sin(turn * 5.2 * t));
        let sum = 0;
        for (const [ratio, loud] of heard) sum += loud * Math.sin(ratio * phase);
        sound[i]! += strength * sum;
      }
    }
    if (breath)
      hiss(hz, 4 * hz, sound.length / rate, rate).forEach((value, i) => {
        sound[i]! += breath * value;
      });
    return shape(sound, rate, attack / 2, held, release);
  };

const overtones = (count: number, dullness: number) => range(count).map((n) => [n, n ** -dullness] as const);

/** A burst of noise that swells for `attack` seconds. */
const burst =
  (low: number, high: number, attack: number, fades: number): Play =>
  (_, __, rate) =>
    hiss(low, high, attack + 6 * fades, rate).map((value, i) => {
      const t = i / rate;
      return value * (t < attack ? t / attack : Math.exp((attack - t) / fades));
    });

/** A drum's skin or a box, whose pitch falls while it sounds. */
const drum =
  (from: number, to: number, fades: number): Play =>
  (_, __, rate) => {
    let phase = 0;
    return new Float64Array(Math.round(6 * fades * rate)).map((_, i) => {
      const t = i / rate;
      phase += (turn * (to + (from - to) * Math.exp(-t / 0.03))) / rate;
      return Math.sin(phase) * (1 - Math.exp(-t / 0.002)) * Math.exp(-t / fades);
    });
  };

/** Many small bells on one strap, shaken in four strokes. */
const sleigh: Play = (_, __, rate) => {
  const chance = noise(4711);
  const sound = new Float64Array(Math.round(0.5 * rate));
  for (const stroke of range(4)) {
    const bells = range(7).map((): Overtone => {
      const height = Math.abs(chance());
      return [3600 * (8200 / 3600) ** height, 1 - stroke * 0.15, 0.03 + 0.06 * Math.abs(chance())];
    });
    const start = Math.round(0.011 * (stroke - 1) * rate);
    ring(bells, 0.4, rate).forEach((value, i) => {
      sound[start + i]! += value;
    });
  }
  return sound;
};

/** Dust and scratches of an old record. */
const crackle: Play = (_, held, rate) => {
  const chance = noise(99);
  const sound = hiss(900, 4000, held, rate).map((value) => value * 0.04);
  for (let at = 0; at < sound.length; at += Math.round((0.03 + 0.2 * Math.abs(chance())) * rate)) {
    const loud = chance() ** 3;
    for (let i = 0; i < 12 && at + i < sound.length; i++) sound[at + i]! += loud * (-0.6) ** i;
  }
  return sound;
};

const tone = (home: number, play: Play, level = 1): Instrument => ({ level, home, play });
/** Beats get a higher level, as short sounds seem softer to the ear. */
const beat = (play: Play): Instrument => ({ level: 3, home: 440, play });

const guitar: StringSettings = { place: 0.21, dullness: 1.05, bright: 2400, fades: 1.25, damping: 0.32 };

export const instruments = {
  guitar: tone(330, string(guitar)),
  harp: tone(
    440,
    string({ place: 0.42, dullness: 1.35, bright: 2800, fades: 1.6, damping: 0.45, release: 0.6 }),
  ),
  ukulele: tone(440, string({ place: 0.28, dullness: 1, bright: 3000, fades: 0.62, damping: 0.3 })),
  pizzicato: tone(440, string({ place: 0.3, dullness: 1.25, bright: 1700, fades: 0.27, damping: 0.5 })),
  /** A guitar on a record of a hundred years ago. */
  gramophone: tone(660, string({ ...guitar, fades: 0.5, above: 500 })),
  /** Its lowest partial, an octave below the note, can't be heard on a phone's loudspeaker. */
  bass: tone(
    175,
    struck(
      [
        [0.5, 0.38, 0.8],
        [1, 1, 0.62],
        [2, 0.42, 0.34],
        [3, 0.16, 0.2],
      ],
      { release: 0.08 },
    ),
  ),
  marimba: tone(
    440,
    struck(
      [
        [1, 0.9, 0.34],
        [4, 0.13, 0.08],
        [9.3, 0.04, 0.02],
      ],
      { middle: 330, shorter: 0.55 },
    ),
  ),
  celesta: tone(
    660,
    struck(
      [
        [1, 0.8, 0.62],
        [2, 0.12, 0.34],
        [4, 0.1, 0.11],
      ],
      { middle: 523, shorter: 0.4 },
    ),
  ),
  /** The comb of a music box. */
  bell: tone(
    660,
    struck(
      [
        [1, 0.7, 0.55],
        [2.002, 0.2, 0.33],
        [2.76, 0.08, 0.16],
        [5.4, 0.05, 0.06],
      ],
      { middle: 523, shorter: 0.4 },
    ),
  ),
  clarinet: tone(
    440,
    heldTone(
      [
        [1, 1],
        [3, 0.5],
        [5, 0.28],
        [7, 0.15],
      ],
      { attack: 0.022, bright: 2100, vibrato: 0.003 },
    ),
  ),
  flute: tone(
    660,
    heldTone(
      [
        [1, 1],
        [2, 0.26],
        [3, 0.1],
      ],
      { attack: 0.028, bright: 4000, vibrato: 0.003, breath: 0.12 },
    ),
  ),
  accordion: tone(
    440,
    heldTone(overtones(12, 1), {
      attack: 0.03,
      bright: 1700,
      reeds: [
        [0, 1],
        [9, 0.25],
      ],
    }),
  ),
  pad: tone(
    330,
    heldTone(overtones(8, 1.3), {
      attack: 0.35,
      bright: 800,
      release: 0.25,
      reeds: [
        [-5, 1],
        [0, 1],
        [6, 1],
      ],
    }),
    1 / 3,
  ),
  shaker: beat(burst(4000, 9000, 0.018, 0.022)),
  brush: beat(burst(2000, 6000, 0.09, 0.06)),
  tap: beat(burst(1500, 6500, 0.001, 0.035)),
  clap: beat(burst(900, 3200, 0.012, 0.045)),
  thud: beat(drum(235, 165, 0.07)),
  kick: beat(drum(240, 80, 0.11)),
  tick: beat((hz, _, rate) => drum(hz, hz, 0.014)(hz, 0, rate)),
  sleigh: beat(sleigh),
  crackle: beat(crackle),
} satisfies Record<string, Instrument>;

export type InstrumentName = keyof typeof instruments;
