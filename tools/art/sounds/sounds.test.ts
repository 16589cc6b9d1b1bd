import { describe, expect, test } from 'vitest';
import { effectNames, tuneNames } from '#scripts/configs/general/sounds';
import { soundSets } from '.';
import { effects } from './effects';
import { instruments } from './instruments';
import { loudestMoment, loudness, simulatePhone } from './loudness';
import { makeEffect } from './makeEffect';
import { makeTune, tuneLength } from './music';
import { sceneEffects } from './sceneEffects';
import { readScore } from './score';
import { scores } from './scores';

/** Returns the root mean square of the samples. */
const strengthOf = (sound: Float64Array) =>
  Math.sqrt(sound.reduce((sum, value) => sum + value * value, 0) / sound.length);

const all = Object.entries({ ...effects, ...sceneEffects });

test('all sounds that the game plays are made, and no others', () => {
  const made = Object.keys(soundSets[0]!.sounds!).filter((path) => path.startsWith('sounds/mp3/'));
  const asked = [...effectNames, ...tuneNames].map((name) => `sounds/mp3/${name}`);
  expect(made.sort()).toEqual(asked.sort());
});

test.each(all.filter(([, { loop }]) => !loop))(
  '%s is heard at once, reaches its peak and falls silent within 2 seconds',
  (_, row) => {
    const { samples: sound, rate } = makeEffect(row);
    expect(sound.length / rate).toBeLessThan(2);
    expect(Math.max(...sound.map(Math.abs))).toBeCloseTo(row.peak, 2);
    expect(strengthOf(sound.subarray(0, 0.2 * rate))).toBeGreaterThan(0.015);
    expect(strengthOf(sound.subarray(-0.01 * rate))).toBeLessThan(0.002);
  },
);

test('no effect loses more than 6 dB on the small loudspeaker of a phone', () => {
  const lost = all.map(([name, row]) => {
    const { samples, rate } = makeEffect(row);
    const share = loudestMoment(simulatePhone(samples, rate), rate) / loudestMoment(samples, rate);
    return { name, decibels: -20 * Math.log10(share) };
  });
  expect(lost.filter(({ decibels }) => decibels > 6)).toEqual([]);
});

test.each(all.filter(([, { loop }]) => loop))('%s reaches its peak and repeats without a jump', (_, row) => {
  const { samples: sound } = makeEffect(row);
  expect(Math.max(...sound.map(Math.abs))).toBeCloseTo(row.peak, 2);
  expect(Math.abs(sound[0]! - sound.at(-1)!)).toBeLessThan(row.peak / 4);
});

/** These tunes may be shorter, as they never play for long. */
const short = ['chaletInsideGramophone', 'gardenPartyFun', 'officePartyFun'];
/** Instruments that play a beat instead of notes. */
const beats = ['shaker', 'brush', 'tap', 'clap', 'thud', 'kick', 'tick', 'sleigh', 'crackle'];

test.each(Object.entries(scores))(
  '%s is long enough and has a melody, a second voice, an accompaniment and a beat',
  (name, text) => {
    const score = readScore(text);
    expect(tuneLength(score)).toBeGreaterThan(short.includes(name) ? 25 : 60);
    const parts = score.sections.flatMap((section) => section.parts);
    const voices = new Set(parts.map(({ voice }) => voice));
    expect([...voices]).toEqual(expect.arrayContaining(['lead', 'second', 'hand']));
    expect(parts.some(({ instrument }) => beats.includes(instrument))).toBe(true);
  },
);

describe('a tune', () => {
  const tune = (chords: string, lead: string) => `
    tempo: 120
    metre: 4/4
    form: A
    chord F: f3 a3 c4
    [A]
    chords: ${chords}
    lead marimba 1: ${lead}`;

  test('is as loud as all the others, and rings on over the seam without a jump', () => {
    const { samples: sound, rate } = makeTune(tune('F', '. . . . . . . a5'));
    expect(loudness(sound, rate)).toBeCloseTo(-24, 1);
    expect(strengthOf(sound.subarray(200, 1200))).toBeGreaterThan(0.01);
    // The step from the end to the start is no larger than those around it.
    const steps = sound.subarray(1, 200).map((value, i) => Math.abs(value - sound[i]!));
    expect(Math.abs(sound[0]! - sound.at(-1)!)).toBeLessThan(1.5 * Math.max(...steps));
  });

  test('can repeat a section with one line replaced and another muted', () => {
    const text = `${tune('F | F', 'a5 - - - | %')}
      tap thud 0.1: x . x .
      [B = A]
      lead flute 1: c5 - - - - - - -
      tap:`.replace('form: A', 'form: A B');
    const played = readScore(text).sections.map(({ parts }) => parts.map(({ instrument }) => instrument));
    expect(played).toEqual([['marimba', 'thud'], ['flute']]);
  });

  test.each([
    ['three signs in four beats', 'F', 'a5 - -', 'has 3 signs, which do not divide it evenly: "a5 - -"'],
    ['an unknown chord', 'H', '. . . . . . . .', 'unknown chord "H"'],
    ['an unknown note', 'F', 'h5 . . . . . . .', 'unknown note "h5"'],
  ])('must not have %s', (_, chord, melody, message) => {
    expect(() => makeTune(tune(chord, melody))).toThrow(message);
  });
});

test('instruments that play notes are in tune', () => {
  const rate = 24000;
  const melodic = Object.entries(instruments).filter(([name]) => !beats.includes(name));
  for (const [name, { play }] of melodic) {
    const sound = play(440, 0.5, rate).subarray(1200, 10800);
    const strength = (hz: number) => {
      const turn = (2 * Math.PI * hz) / rate;
      const [re, im] = [Math.cos, Math.sin].map((wave) =>
        sound.reduce((sum, value, i) => sum + value * wave(turn * i), 0),
      );
      return Math.hypot(re!, im!);
    };
    // Half a tone away there is hardly anything left.
    for (const wrong of [415.3, 466.2]) expect(strength(wrong), name).toBeLessThan(strength(440) / 4);
  }
});
