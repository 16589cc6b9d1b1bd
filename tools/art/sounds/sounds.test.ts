import { describe, expect, test } from 'vitest';
import { effectNames, tuneNames } from '#scripts/configs/general/sounds';
import { soundSets } from '.';
import { effects } from './effects';
import { instruments } from './instruments';
import { loudness as inLufs, loudestMoment, simulatePhone } from './loudness';
import { makeEffect } from './makeEffect';
import { makeTune, tuneLength } from './music';
import { sceneEffects } from './sceneEffects';
import { readScore } from './score';
import { scores } from './scores';

const loudness = (sound: Float64Array) =>
  Math.sqrt(sound.reduce((sum, value) => sum + value * value, 0) / sound.length);

const all = Object.entries({ ...effects, ...sceneEffects });

test('what the game asks for is made, and nothing else', () => {
  const made = Object.keys(soundSets[0]!.sounds!).filter((path) => path.startsWith('sounds/mp3/'));
  const asked = [...effectNames, ...tuneNames].map((name) => `sounds/mp3/${name}`);
  expect(made.sort()).toEqual(asked.sort());
});

test.each(all.filter(([, { loop }]) => !loop))(
  '%s is short, audible, does not clip and ends in silence',
  (_, row) => {
    const { samples: sound, rate } = makeEffect(row);
    expect(sound.length / rate).toBeLessThan(2);
    expect(Math.max(...sound.map(Math.abs))).toBeCloseTo(row.peak, 2);
    expect(loudness(sound.subarray(0, 4800))).toBeGreaterThan(0.015);
    expect(loudness(sound.subarray(-240))).toBeLessThan(0.002);
  },
);

test('every effect is heard on the small loudspeaker of a phone', () => {
  const lost = all.map(([name, row]) => {
    const { samples, rate } = makeEffect(row);
    const share = loudestMoment(simulatePhone(samples, rate), rate) / loudestMoment(samples, rate);
    return { name, decibels: -20 * Math.log10(share) };
  });
  expect(lost.filter(({ decibels }) => decibels > 6)).toEqual([]);
});

test.each(all.filter(([, { loop }]) => loop))('%s goes on without a jump', (_, row) => {
  const { samples: sound } = makeEffect(row);
  expect(Math.max(...sound.map(Math.abs))).toBeCloseTo(row.peak, 2);
  expect(Math.abs(sound[0]! - sound.at(-1)!)).toBeLessThan(row.peak / 4);
});

/** These tunes may be short: people who dance don't listen for long, and neither does a ghost. */
const short = ['chaletInsideGramophone', 'gardenPartyFun', 'officePartyFun'];
const beats = ['shaker', 'brush', 'tap', 'clap', 'thud', 'kick', 'tick', 'sleigh', 'crackle'];

test.each(Object.entries(scores))(
  '%s has a melody, a second voice, a middle part and a beat',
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
    expect(inLufs(sound, rate)).toBeCloseTo(-24, 1);
    expect(loudness(sound.subarray(200, 1200))).toBeGreaterThan(0.01);
    // The step from the end to the start is no larger than those around it.
    const steps = sound.subarray(1, 200).map((value, i) => Math.abs(value - sound[i]!));
    expect(Math.abs(sound[0]! - sound.at(-1)!)).toBeLessThan(1.5 * Math.max(...steps));
  });

  test('takes over a section, replaces a line and silences another', () => {
    const text = `${tune('F | F', 'a5 - - - | %')}
      tap thud 0.1: x . x .
      [B = A]
      lead flute 1: c5 - - - - - - -
      tap:`.replace('form: A', 'form: A B');
    const told = readScore(text).sections.map(({ parts }) => parts.map(({ instrument }) => instrument));
    expect(told).toEqual([['marimba', 'thud'], ['flute']]);
  });

  test.each([
    ['a bar that is too short', 'F', 'a5 - -', 'has 3 signs, which do not divide it evenly: "a5 - -"'],
    ['an unknown chord', 'H', '. . . . . . . .', 'unknown chord "H"'],
    ['an unknown note', 'F', 'h5 . . . . . . .', 'unknown note "h5"'],
  ])('refuses %s', (_, chord, melody, message) => {
    expect(() => makeTune(tune(chord, melody))).toThrow(message);
  });
});

test('instruments are in tune', () => {
  const rate = 24000;
  const beatless = Object.entries(instruments).filter(([name]) => !beats.includes(name));
  for (const [name, { play }] of beatless) {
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
