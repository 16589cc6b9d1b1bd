/** Maps the progress of a motion to the eased progress. Both go from 0 at the start to 1 at the end. */
export type Easing = (t: number) => number;

/** A curve from which easings are made. It may miss 0 and 1 slightly at its ends. */
type Family = (t: number) => number;

/** Keeps both ends exact despite rounding, because positions are saved. */
function exact(curve: Family): Easing {
  return (t) => (t <= 0 ? 0 : t >= 1 ? 1 : curve(t));
}

function out(into: Family): Easing {
  return exact((t) => 1 - into(1 - t));
}

function inOut(into: Family): Easing {
  return exact((t) => (t < 0.5 ? into(2 * t) / 2 : 1 - into(2 - 2 * t) / 2));
}

function outIn(into: Family): Easing {
  return exact((t) => (t < 0.5 ? (1 - into(1 - 2 * t)) / 2 : (1 + into(2 * t - 1)) / 2));
}

const power =
  (rate: number): Family =>
  (t) =>
    t ** rate;

const sine: Family = (t) => 1 - Math.cos((t * Math.PI) / 2);

/**
 * How far `backIn` first goes the other way, and `backOut` beyond the end: 1.7 makes it a tenth of the whole way.
 * `backInOut` does both, half as far.
 */
const OVERSHOOT = 1.7;
const back: Family = (t) => t * t * ((OVERSHOOT + 1) * t - OVERSHOOT);

// At 0, where `outIn` reads it, too, the power alone would be 1/1024.
const expo: Family = (t) => (t <= 0 ? 0 : 2 ** (10 * (t - 1)));

const elastic =
  (period: number): Family =>
  (t) =>
    -(2 ** (10 * (t - 1))) * Math.sin((2 * Math.PI * (1 - t - period / 4)) / period);

/**
 * Four falls, each from a quarter of the previous height. They take 2.75 units of time: 1 for the first fall,
 * then 1, 0.5 and 0.25 for going up and down again.
 */
const bounceFall: Family = (t) => {
  const unit = t * 2.75;
  if (unit < 1) return unit * unit;
  if (unit < 2) return (unit - 1.5) ** 2 + 0.75;
  if (unit < 2.5) return (unit - 2.25) ** 2 + 0.9375;
  return (unit - 2.625) ** 2 + 0.984375;
};

export const easeInRate = (rate: number): Easing => exact(power(rate));
export const easeOutRate = (rate: number): Easing => out(power(rate));
export const elasticIn = (period = 0.3): Easing => exact(elastic(period));
export const elasticOut = (period = 0.3): Easing => out(elastic(period));
export const elasticInOut = (period = 0.3): Easing => inOut(elastic(period));

export const easings = {
  linear: exact((t) => t),
  sineIn: exact(sine),
  sineOut: out(sine),
  sineInOut: inOut(sine),
  backIn: exact(back),
  backOut: out(back),
  backInOut: inOut(back),
  // `easeIn` and `easeOut` are other names for `quadIn` and `quadOut`.
  easeIn: easeInRate(2),
  easeOut: easeOutRate(2),
  quadIn: easeInRate(2),
  quadOut: easeOutRate(2),
  cubicIn: easeInRate(3),
  cubicOut: easeOutRate(3),
  quartIn: easeInRate(4),
  quartOut: easeOutRate(4),
  quintIn: easeInRate(5),
  quintOut: easeOutRate(5),
  easeInExpo: exact(expo),
  easeOutExpo: out(expo),
  easeOutInExpo: outIn(expo),
  elasticIn: elasticIn(),
  elasticOut: elasticOut(),
  elasticInOut: elasticInOut(),
  bounceOut: exact(bounceFall),
} as const satisfies Record<string, Easing>;

export type EasingName = keyof typeof easings;

export function toEasing(easing: EasingName | Easing): Easing {
  if (typeof easing === 'function') return easing;
  const found: Easing | undefined = easings[easing];
  if (!found) throw new Error(`Unknown easing "${easing}"`);
  return found;
}
