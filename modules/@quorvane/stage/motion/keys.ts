import { type Easing, type EasingName, toEasing } from './easings';

/**
 * How a value gets to that of the next key: with an easing, by a jump at that key (`step`), or along a Bézier
 * curve with these two handles.
 */
export type Curve = EasingName | 'step' | readonly [x1: number, y1: number, x2: number, y2: number];

/** `[seconds, value, curve to the next key]`; linear without a curve. */
export type Key<V = number> = readonly [time: number, value: V, curve?: Curve];

/** The keys of a value over time, in order. The value is constant before the first and after the last. */
export type Keys<V = number> = readonly Key<V>[];

const STEP: Easing = (t) => (t < 1 ? 0 : 1);

function toCurve(curve: Curve = 'linear'): Easing {
  if (curve === 'step') return STEP;
  return typeof curve === 'string' ? toEasing(curve) : handles(...curve);
}

/** The curve from (0, 0) to (1, 1) that leaves towards the first handle and arrives from the second. */
function handles(x1: number, y1: number, x2: number, y2: number): Easing {
  const bezier = (s: number, a: number, b: number): number =>
    3 * (1 - s) * (1 - s) * s * a + 3 * (1 - s) * s * s * b + s * s * s;
  return (t) => {
    if (t <= 0) return 0;
    if (t >= 1) return 1;
    let low = 0;
    let high = 1;
    // Twenty steps of a binary search are more precise than any screen.
    for (let i = 0; i < 20; i++) {
      const middle = (low + high) / 2;
      if (bezier(middle, x1, x2) < t) low = middle;
      else high = middle;
    }
    return bezier((low + high) / 2, y1, y2);
  };
}

/** Keys made ready to be read many times. */
export class Timeline<V = number> {
  private readonly curves: readonly Easing[];
  /** The last key that was used. Time mostly advances a little, so the search starts here. */
  private at = 0;

  constructor(
    private readonly keys: Keys<V>,
    private readonly mix: (from: V, to: V, share: number) => V,
  ) {
    if (keys.length === 0) throw new Error('A value over time needs at least one key');
    keys.forEach(([time], i) => {
      if (i > 0 && time < keys[i - 1][0])
        throw new Error(`Expected keys in order of time: ${time} s comes after a later one`);
    });
    this.curves = keys.map((key) => toCurve(key[2]));
  }

  valueAt(time: number): V {
    const { keys } = this;
    if (keys[this.at][0] > time) this.at = 0;
    while (this.at + 1 < keys.length && keys[this.at + 1][0] <= time) this.at++;
    const from = keys[this.at];
    const to = keys[this.at + 1];
    if (!to || time <= from[0]) return from[1];
    const share = this.curves[this.at]((time - from[0]) / (to[0] - from[0]));
    return this.mix(from[1], to[1], share);
  }

  /**
   * Returns whether the value stays the same from one time to the other. Between two keys with different
   * values it counts as changing all the time, even if it only jumps at the second key.
   */
  isConstant(from: number, to: number): boolean {
    const { keys } = this;
    let last = keys[this.at][0] > from ? 0 : this.at;
    while (last + 1 < keys.length && keys[last + 1][0] <= from) last++;
    const [, value] = keys[last];
    while (last + 1 < keys.length && keys[last][0] < to) if (keys[++last][1] !== value) return false;
    return true;
  }
}

export const mixNumbers = (from: number, to: number, share: number): number => from + (to - from) * share;

/** For values that can't be mixed, such as pictures. */
export const hold = <V>(from: V, to: V, share: number): V => (share < 1 ? from : to);
