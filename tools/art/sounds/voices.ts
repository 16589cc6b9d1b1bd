/**
 * Returns a function that must be called for every sample of a stroke in turn, as most voices go on from the
 * sample before. `t` is the seconds since the stroke began, `hz` its pitch, `length` the seconds that it
 * lasts, `rate` the samples per second.
 */
type Voice = (hz: number, length: number, rate: number) => (t: number) => number;

/** A whole turn, in radians. */
export const turn = 2 * Math.PI;

/** The same noise on every machine, as files would otherwise differ from build to build. */
export function noise(seed = 22222) {
  let state = seed;
  return () => {
    state = (Math.imul(state, 1103515245) + 12345) & 0x7fffffff;
    return state / 0x3fffffff - 1;
  };
}

/** Noise around one pitch; a higher `focus` is nearer to a whistle, a lower one nearer to wind. */
function band(hz: (t: number) => number, focus: number, rate: number) {
  const next = noise();
  let low = 0;
  let middle = 0;
  return (t: number) => {
    const step = 2 * Math.sin((Math.PI * Math.min(hz(t), rate / 7)) / rate);
    low += step * middle;
    middle += step * (next() - low - middle / focus);
    return middle / Math.sqrt(focus);
  };
}

/** A struck body. Each partial has its ratio to the pitch, its strength, and its share of the length. */
const struck =
  (attack: number, partials: readonly (readonly [number, number, number])[]): Voice =>
  (hz, length, rate) => {
    const heard = partials.filter(([ratio]) => ratio * hz < rate * 0.45);
    return (t) => {
      let sum = 0;
      for (const [ratio, strength, share] of heard)
        sum += strength * Math.exp((-5 * t) / (length * share)) * Math.sin(turn * ratio * hz * t);
      return sum * (1 - Math.exp(-t / attack));
    };
  };

/** A wooden bar, with the knock of the mallet in front. */
const mallet: Voice = (hz, length, rate) => {
  const bar = struck(0.0015, [
    [1, 0.8, 1],
    [3.93, 0.16, 0.35],
    [9.4, 0.05, 0.12],
  ])(hz, length, rate);
  const knock = band(() => Math.min(hz * 2.5, 2400), 1.5, rate);
  return (t) => bar(t) + (t < 0.03 ? 0.25 * Math.exp(-t / 0.004) * knock(t) : 0);
};

/** A bubble: the pitch climbs while it bursts. */
const pop: Voice = (hz, length) => {
  let phase = 0;
  let last = 0;
  return (t) => {
    phase += turn * hz * (1 + 0.9 * (t / length)) * (t - last);
    last = t;
    return Math.sin(phase) * (1 - Math.exp(-t / 0.002)) * Math.exp((-5 * t) / length);
  };
};

/** Something soft that lands: the pitch falls. */
const thud: Voice = (hz, length, rate) => {
  let phase = 0;
  let last = 0;
  const skin = band(() => 500, 1, rate);
  return (t) => {
    phase += turn * hz * (0.55 + 0.45 * Math.exp(-t / 0.03)) * (t - last);
    last = t;
    const body = Math.sin(phase) * (1 - Math.exp(-t / 0.003));
    return (body + 0.3 * Math.exp(-t / 0.01) * skin(t)) * Math.exp((-5 * t) / length);
  };
};

/** Air that swells and fades while it rises by an octave. */
const air: Voice = (hz, length, rate) => {
  const wind = band((t) => hz * 2 ** (t / length), 2, rate);
  return (t) => (t < length ? wind(t) * Math.sin((Math.PI * t) / length) ** 2 : 0);
};

/** Paper, leaves, cloth: many small grains. */
const rustle: Voice = (hz, length, rate) => {
  const leaf = band(() => hz, 1.2, rate);
  const chance = noise(777);
  let grain = 0;
  return (t) => {
    if (chance() > 1 - 160 / rate) grain = 0.5 + 0.5 * Math.abs(chance());
    grain *= Math.exp(-1 / (rate * 0.006));
    return t < length ? leaf(t) * grain * Math.sin((Math.PI * t) / length) : 0;
  };
};

/** A held note that swells and fades slowly. */
const pad: Voice = (hz, length) => (t) => {
  const swell = Math.min(1, t / 0.7) * Math.min(1, Math.max(0, (length - t) / 0.9));
  return (
    swell *
    (Math.sin(turn * hz * 0.9985 * t) +
      Math.sin(turn * hz * 1.0015 * t) +
      0.22 * Math.sin(turn * 2 * hz * t)) *
    0.45
  );
};

export const voices = {
  mallet,
  pop,
  thud,
  air,
  rustle,
  pad,
  /** A small metal bar, as in a music box. */
  bell: struck(0.001, [
    [1, 0.7, 1],
    [2.002, 0.2, 0.6],
    [2.76, 0.1, 0.3],
    [5.4, 0.06, 0.12],
  ]),
} satisfies Record<string, Voice>;

export type VoiceName = keyof typeof voices;
