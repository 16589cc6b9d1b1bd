import { effect, run } from './effects';
import type { Effect, EffectRow } from './makeEffect';

/** Cracks of burning wood at the given seconds. Most are soft. */
const crackle = (times: string): EffectRow[] =>
  times
    .split(' ')
    .map((time, i) => ['thud', Number(time), 0.035, 1 / (1 + ((i * 3) % 4)), 900 + ((i * 390) % 1300)]);

const laugh = (at: number, notes: string): EffectRow[] =>
  notes.split(' ').map((note, i) => ['pop', at + i * 0.13, 0.12, 1 - i * 0.1, note]);

/** A snowball leaves a hand; stronger arms make a deeper sound. */
const throwing = (hz: number) => effect(0.34, ['air', 0, 0.3, 1, hz], ['rustle', 0, 0.08, 0.4, 1500]);

/** The snowball bursts on a coat. */
const bursting = (hz: number) =>
  effect(
    0.42,
    ['thud', 0, 0.12, 1, hz],
    ['rustle', 0.01, 0.26, 0.9, 1700],
    ['rustle', 0.16, 0.24, 0.4, 2300],
  );

/** Sounds of the story, of makeovers and of things in the rooms. */
export const sceneEffects: Readonly<Record<string, Effect>> = {
  surferIslandTurtleEating: effect(
    0.34,
    ...[0, 0.3, 0.6, 1.1, 1.4].flatMap((time): EffectRow[] => [
      ['rustle', time, 0.12, 1, 1300],
      ['pop', time + 0.05, 0.06, 0.4, 260],
    ]),
  ),
  surferIslandSandCastleDestroyed: effect(
    0.42,
    ['rustle', 0, 0.9, 1, 900],
    ['thud', 0.05, 0.16, 0.7, 620],
    ['thud', 0.3, 0.2, 0.9, 540],
    ['rustle', 0.45, 0.8, 0.8, 600],
  ),
  // These three play for as long as the player stays, so they are quiet and don't repeat soon.
  surferIslandFire: {
    ...effect(
      0.2,
      ['rustle', 0, 6.2, 0.7, 500],
      ['rustle', 4.7, 6.2, 0.7, 420],
      ...crackle('0.2 0.55 0.7 1.9 2.05 3.1 4.4 4.5 5.3 6.6 7.9 8 8.2'),
    ),
    loop: 9.4,
  },
  surferIslandFireflies: {
    ...effect(
      0.06,
      ...run('bell', 0.3, 0.4, 0.5, 'e7 a6'),
      ...run('bell', 3.4, 0.3, 0.5, 'g7'),
      ...run('bell', 5.1, 0.25, 0.5, 'd7 e7 a6'),
      ...run('bell', 9, 0.5, 0.5, 'c7 g6'),
    ),
    loop: 11.7,
  },
  fireplace: {
    ...effect(
      0.24,
      ['rustle', 0, 7.2, 0.7, 900],
      ['rustle', 5.5, 7.2, 0.7, 820],
      ...crackle('0.4 1.1 1.2 2.2 3 4.6 4.7 4.85 6.1 7.3 7.4 9 9.9'),
    ),
    loop: 11,
  },
  camelPet: {
    ...effect(0.3, ['rustle', 0, 0.5, 1, 800], ['rustle', 0.7, 0.5, 0.9, 700], ['pop', 0.5, 0.3, 0.4, 120]),
    loop: 1.4,
  },
  tomPainting: effect(
    0.3,
    // He dips the brush in first.
    ['pop', 0, 0.06, 0.3, 260],
    ...[0.4, 0.77, 1.13, 1.5].map((time, i): EffectRow => ['rustle', time, 0.28, 1, 1100 + (i % 2) * 500]),
  ),
  /** Tom is pleased with his picture. */
  tomPaintingEee: effect(0.38, ...run('mallet', 0, 0.09, 0.3, 'g5 c6'), ['bell', 0.2, 0.8, 0.8, 'e6']),
  yachtEnter: effect(
    0.42,
    ['air', 0, 1.4, 0.6, 300],
    ['pad', 0.1, 0.9, 1, 'f3'],
    ['pad', 0.1, 0.9, 0.8, 'c4'],
    ['rustle', 0.3, 1.2, 0.5, 700],
  ),
  yachtOut: effect(
    0.4,
    ['pad', 0, 0.6, 1, 'f3'],
    ['pad', 0.65, 0.7, 1, 'f3'],
    ['air', 0.2, 1.3, 0.6, 320],
    ['rustle', 0.1, 1.4, 0.5, 650],
  ),
  charactersHighFive_clap: effect(0.42, ['rustle', 0, 0.07, 1, 1900], ['thud', 0, 0.05, 0.5, 420]),
  charactersHighFive_laugh: effect(0.34, ...laugh(0, 'a4 g4 a4 f4'), ...laugh(0.09, 'e5 f5 d5 c5')),
  snowballThrow: throwing(900),
  doraviSnowballThrow: throwing(1100),
  rudurSnowballThrow: throwing(800),
  snowballHit1: bursting(200),
  snowballHit2: bursting(230),
  snowballHit3: bursting(175),
  doraviLaughter: effect(0.34, ...laugh(0, 'e5 g5 e5 d5 c5')),
  robinLaughter: effect(0.34, ...laugh(0.05, 'a4 c5 a4 g4')),
  rudurLaughter: effect(0.34, ...laugh(0.1, 'e4 g4 e4 d4')),
  shower: effect(0.34, ['rustle', 0, 0.3, 1, 2400], ['rustle', 0, 1.5, 1, 2200], ['air', 0, 1.5, 0.7, 1500]),
  cottonPad: effect(0.3, ['rustle', 0, 0.22, 1, 1500], ['rustle', 0.26, 0.22, 0.8, 1700]),
  powder: effect(0.3, ...[0, 0.16, 0.32].map((time): EffectRow => ['rustle', time, 0.12, 1, 2300])),
  perfume: effect(0.32, ['air', 0, 0.3, 1, 2600], ['air', 0.36, 0.4, 0.9, 2600]),
  podium: effect(0.45, ...run('mallet', 0, 0.1, 0.4, 'c5 c5 g5'), ['bell', 0.32, 0.9, 1, 'c6']),
  // The window after a series of makeovers: each gets a star if it was finished, otherwise a cross.
  plateAppear: effect(0.4, ['air', 0, 0.2, 0.5, 700], ['mallet', 0.12, 0.3, 1, 'e5']),
  star: effect(0.42, ['bell', 0, 0.7, 1, 'a6'], ['mallet', 0, 0.2, 0.5, 'a5']),
  cross: effect(0.34, ['rustle', 0, 0.12, 1, 1400], ['mallet', 0.08, 0.2, 0.7, 'e4']),
  gems: effect(0.38, ...run('bell', 0, 0.06, 0.5, 'e6 a6 e7')),
};
