/**
 * The K-weighting behind LUFS: highs count a little more, and the lowest tones hardly at all. The numbers are
 * those of the standard, ITU-R BS.1770.
 */
function heard(sound: Float64Array, rate: number): Float64Array {
  const shelf = { hz: 1681.97, q: 0.7072, gain: 10 ** (4 / 20) };
  const floor = { hz: 38.14, q: 0.5003 };
  const k = Math.tan((Math.PI * shelf.hz) / rate);
  const middle = shelf.gain ** 0.4997;
  const whole = 1 + k / shelf.q + k * k;
  const raised = filter(
    sound,
    [
      (shelf.gain + (middle * k) / shelf.q + k * k) / whole,
      (2 * (k * k - shelf.gain)) / whole,
      (shelf.gain - (middle * k) / shelf.q + k * k) / whole,
    ],
    [(2 * (k * k - 1)) / whole, (1 - k / shelf.q + k * k) / whole],
  );
  const f = Math.tan((Math.PI * floor.hz) / rate);
  const all = 1 + f / floor.q + f * f;
  return filter(raised, [1, -2, 1], [(2 * (f * f - 1)) / all, (1 - f / floor.q + f * f) / all]);
}

/** Returns what a phone's small loudspeaker plays of a sound, which is almost nothing below 400 Hz. */
export function simulatePhone(sound: Float64Array, rate: number): Float64Array {
  const k = Math.tan((Math.PI * 400) / rate);
  // The qualities of the two filters that together make a Butterworth filter of the fourth order.
  return [0.5412, 1.3066].reduce((left, q) => {
    const all = 1 + k / q + k * k;
    return filter(left, [1 / all, -2 / all, 1 / all], [(2 * (k * k - 1)) / all, (1 - k / q + k * k) / all]);
  }, sound);
}

function filter(sound: Float64Array, [b0, b1, b2]: [number, number, number], [a1, a2]: [number, number]) {
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  return sound.map((x) => {
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    [x2, x1, y2, y1] = [x1, x, y1, y];
    return y;
  });
}

/** Returns the loudness in LUFS. Pauses count, too, unlike in a meter. */
export function loudness(sound: Float64Array, rate: number): number {
  const energy = heard(sound, rate).reduce((sum, value) => sum + value * value, 0) / sound.length;
  return -0.691 + 10 * Math.log10(energy);
}

/**
 * Returns the strength of the loudest twentieth of a second, so that a short knock isn't underrated. Unlike
 * `loudness`, it is an amplitude.
 */
export function loudestMoment(sound: Float64Array, rate: number): number {
  const window = Math.round(rate / 20);
  const energies = heard(sound, rate).map((value) => value * value);
  let sum = 0;
  let most = 0;
  energies.forEach((energy, i) => {
    sum += energy - (energies[i - window] ?? 0);
    most = Math.max(most, sum);
  });
  return Math.sqrt(most / window);
}
