import { describe, expect, test } from 'vitest';
import { effects } from './effects';
import { makeEffect } from './makeEffect';
import { makeTune } from './music';
import { sceneEffects } from './sceneEffects';

const loudness = (sound: Float64Array) =>
  Math.sqrt(sound.reduce((sum, value) => sum + value * value, 0) / sound.length);

const all = Object.entries({ ...effects, ...sceneEffects });

test.each(all.filter(([, { loop }]) => !loop))(
  '%s is small, is heard, does not clip and ends in silence',
  (_, row) => {
    const { samples: sound, rate } = makeEffect(row);
    expect(sound.length / rate).toBeLessThan(2);
    expect(Math.max(...sound.map(Math.abs))).toBeCloseTo(row.peak, 2);
    expect(loudness(sound.subarray(0, 4800))).toBeGreaterThan(0.015);
    expect(loudness(sound.subarray(-240))).toBeLessThan(0.002);
  },
);

test.each(all.filter(([, { loop }]) => loop))('%s goes on without a jump', (_, row) => {
  const { samples: sound } = makeEffect(row);
  expect(Math.max(...sound.map(Math.abs))).toBeCloseTo(row.peak, 2);
  expect(Math.abs(sound[0]! - sound.at(-1)!)).toBeLessThan(row.peak / 4);
});

describe('a tune', () => {
  const tune = {
    beatsPerMinute: 120,
    lead: 'bell',
    strings: 'pluck',
    pattern: '. . . . . . . .',
  } as const;

  test('rings on over the seam without a jump', () => {
    const { samples: sound } = makeTune({ ...tune, bars: [['F', '. . . . . . . a5']] });
    const start = sound.subarray(200, 1200);
    expect(loudness(start)).toBeGreaterThan(0.02);
    // No larger than the steps around it.
    const steps = sound.subarray(1, 200).map((value, i) => Math.abs(value - sound[i]!));
    expect(Math.abs(sound[0]! - sound.at(-1)!)).toBeLessThan(1.5 * Math.max(...steps));
  });

  test.each([
    ['a bar that is too short', 'F', 'a5 - -', 'bar 1 has not 8 steps'],
    ['an unknown chord', 'H', '. . . . . . . .', 'no chord "H"'],
    ['an unknown note', 'F', 'h5 . . . . . . .', 'no note "h5"'],
  ])('refuses %s', (_, chord, melody, message) => {
    expect(() => makeTune({ ...tune, bars: [[chord, melody]] })).toThrow(message);
  });
});
