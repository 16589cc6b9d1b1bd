import type { Effect, EffectRow } from './makeEffect';
import type { VoiceName } from './voices';

/**
 * `peak` is the amplitude of the loudest moment. A row is a voice, its start and length in seconds, its
 * strength, and its pitch as a note or in hertz.
 */
export const effect = (peak: number, ...rows: EffectRow[]): Effect => ({ peak, rows });

/** Notes one after another: the first at `at`, the others `gap` seconds apart. */
export const run = (voice: VoiceName, at: number, gap: number, length: number, notes: string): EffectRow[] =>
  notes.split(' ').map((note, i) => [voice, at + i * gap, length, 1, note]);

/** Two wooden notes and a high bell. Each level starts a step higher on the pentatonic scale. */
const merge = (low: string, high: string, spark: string) =>
  effect(
    0.55,
    ['pop', 0, 0.09, 0.5, low],
    ['mallet', 0, 0.35, 1, low],
    ['mallet', 0.075, 0.45, 0.9, high],
    ['bell', 0.08, 0.55, 0.3, spark],
  );

const coin = (first: string, second: string) =>
  effect(0.4, ['bell', 0, 0.18, 0.7, first], ['bell', 0.07, 0.5, 1, second]);

/** Three strokes of a broom, then two bright notes. */
const sweeping = (first: string, second: string) =>
  effect(
    0.38,
    ['rustle', 0, 0.28, 1, 1200],
    ['rustle', 0.34, 0.28, 0.9, 1500],
    ['rustle', 0.68, 0.32, 1, 1300],
    ['bell', 1, 0.3, 0.4, first],
    ['bell', 1.08, 0.6, 0.5, second],
  );

export const effects: Readonly<Record<string, Effect>> = {
  // The merge board.
  merge1: merge('c5', 'g5', 'c7'),
  merge2: merge('d5', 'a5', 'd7'),
  merge3: merge('e5', 'c6', 'e7'),
  merge4: merge('g5', 'd6', 'g7'),
  merge5: merge('a5', 'e6', 'a7'),
  merge6: merge('c6', 'g6', 'c8'),
  merge7: effect(0.6, ['mallet', 0, 0.4, 1, 'c6'], ...run('bell', 0.07, 0.06, 0.7, 'e6 g6 c7 e7'), [
    'air',
    0.1,
    0.6,
    0.3,
    3000,
  ]),
  /** Quiet, as it is heard all the time. */
  select: effect(0.2, ['pop', 0, 0.05, 1, 620]),
  drop: effect(0.26, ['thud', 0, 0.1, 1, 680]),
  refuse: effect(0.34, ['thud', 0, 0.12, 1, 640], ['thud', 0.11, 0.16, 0.9, 520]),
  emitEntity: effect(0.4, ['pop', 0, 0.12, 1, 420], ['mallet', 0.02, 0.16, 0.4, 'g4']),
  popFromStorage: effect(0.42, ['pop', 0, 0.1, 0.8, 330], ['pop', 0.07, 0.12, 1, 495]),
  entitySold: effect(
    0.45,
    ['rustle', 0, 0.16, 0.8, 1400],
    ['bell', 0.09, 0.2, 0.7, 'e6'],
    ['bell', 0.16, 0.55, 1, 'a6'],
  ),
  completeTask: effect(
    0.55,
    ...run('mallet', 0, 0.085, 0.5, 'g5 c6 e6'),
    ['bell', 0.26, 0.9, 1, 'g6'],
    ['bell', 0.26, 0.9, 0.4, 'c7'],
  ),
  halloweenCompleteTask: effect(
    0.5,
    ...run('mallet', 0, 0.1, 0.5, 'a4 c5 e5'),
    ['bell', 0.31, 0.9, 0.8, 'a5'],
    ['air', 0.1, 0.7, 0.5, 500],
  ),
  showGreenMark: effect(0.32, ['mallet', 0, 0.2, 0.8, 'e6'], ['mallet', 0.07, 0.3, 1, 'a6']),
  earnMoney: coin('a5', 'e6'),
  earnCrystal: effect(0.4, ...run('bell', 0, 0.05, 0.6, 'e6 a6 e7')),
  earnEnergy: effect(0.42, ['air', 0, 0.25, 0.4, 900], ...run('mallet', 0.03, 0.055, 0.3, 'd5 a5 d6')),
  earnExperience: effect(0.4, ...run('bell', 0, 0.06, 0.45, 'c6 e6 g6')),
  earnHalloweenPoint: effect(0.4, ...run('bell', 0, 0.07, 0.5, 'a5 e6 c6')),
  removeWeb: effect(
    0.4,
    ['rustle', 0, 0.3, 1, 1800],
    ['air', 0.02, 0.28, 0.5, 1500],
    ['pop', 0.2, 0.1, 0.3, 520],
  ),
  timerAccelerate: effect(0.38, ...run('mallet', 0, 0.06, 0.12, 'c6 g5 c6 g5'), [
    'bell',
    0.26,
    0.5,
    0.9,
    'c7',
  ]),
  effectSeparate: effect(
    0.45,
    ['rustle', 0, 0.07, 1, 2300],
    ['rustle', 0.11, 0.07, 1, 2500],
    ['pop', 0.2, 0.1, 0.5, 500],
  ),
  effectDuplicate: effect(
    0.45,
    ['pop', 0, 0.1, 0.7, 440],
    ['bell', 0.04, 0.5, 0.7, 'e6'],
    ['bell', 0.18, 0.6, 0.7, 'e6'],
  ),
  effectAccelerate: effect(
    0.42,
    ['air', 0, 0.45, 0.7, 700],
    ...run('mallet', 0, 0.05, 0.2, 'c5 d5 e5 g5 a5 c6'),
  ),
  accumulate1: effect(0.4, ['mallet', 0, 0.3, 1, 'c5']),
  accumulate2: effect(0.4, ['mallet', 0, 0.3, 1, 'e5']),
  accumulate3: effect(0.45, ['mallet', 0, 0.35, 1, 'g5'], ['bell', 0.05, 0.6, 0.4, 'g6']),
  addFuel: effect(
    0.42,
    ['thud', 0, 0.16, 0.8, 190],
    ['pop', 0.05, 0.1, 0.6, 390],
    ['pop', 0.12, 0.12, 0.7, 510],
  ),
  bombexplode: effect(
    0.5,
    ['thud', 0, 0.4, 0.7, 130],
    ['thud', 0, 0.16, 0.8, 760],
    ['air', 0, 0.35, 0.7, 700],
    ['rustle', 0.02, 0.4, 1, 1000],
  ),
  openChest: effect(
    0.5,
    ['thud', 0, 0.12, 0.7, 210],
    ['rustle', 0.04, 0.14, 0.5, 700],
    ...run('bell', 0.16, 0.06, 0.6, 'c6 e6 g6 c7'),
  ),
  showPack: effect(0.42, ['air', 0, 0.35, 0.7, 600], ['thud', 0.28, 0.15, 0.8, 200]),
  openPack: effect(0.48, ['rustle', 0, 0.28, 1, 1500], ...run('bell', 0.24, 0.07, 0.6, 'c6 e6 g6')),

  // Windows and buttons.
  buttonClick: effect(0.34, ['mallet', 0, 0.09, 1, 'a4'], ['pop', 0, 0.05, 0.4, 700]),
  windowAppear: effect(
    0.32,
    ['air', 0, 0.22, 0.6, 700],
    ['mallet', 0.08, 0.25, 0.7, 'e5'],
    ['mallet', 0.13, 0.3, 0.6, 'a5'],
  ),
  windowClose: effect(
    0.3,
    ['air', 0, 0.18, 0.5, 600],
    ['mallet', 0.03, 0.2, 0.7, 'a5'],
    ['mallet', 0.08, 0.25, 0.6, 'e5'],
  ),
  notificationAppear: effect(0.38, ['mallet', 0, 0.3, 0.8, 'g5'], ['bell', 0.1, 0.6, 0.8, 'd6']),
  textAppear: effect(0.2, ['pop', 0, 0.05, 1, 520]),
  characterAppear: effect(0.34, ['air', 0, 0.25, 0.6, 450], ['pop', 0.14, 0.12, 0.7, 300]),
  purchase: effect(0.5, ['rustle', 0, 0.1, 0.6, 1700], ...run('bell', 0.06, 0.07, 0.6, 'c6 g6'), [
    'bell',
    0.2,
    0.9,
    1,
    'e7',
  ]),
  bucksAccrual: effect(0.4, ...run('bell', 0, 0.055, 0.25, 'c6 e6 c6 e6 g6')),
  screenshot: effect(
    0.4,
    ['thud', 0, 0.05, 0.8, 380],
    ['rustle', 0.03, 0.07, 1, 2000],
    ['thud', 0.1, 0.06, 0.6, 300],
  ),

  // Rooms.
  truck: effect(
    0.4,
    ['thud', 0, 0.12, 0.8, 520],
    ['thud', 0.14, 0.12, 0.9, 550],
    ['thud', 0.28, 0.12, 1, 580],
    ['air', 0.1, 1.2, 0.8, 480],
  ),
  lampBeforeFall: effect(
    0.34,
    ['rustle', 0, 0.12, 0.6, 1500],
    ['mallet', 0.12, 0.16, 0.5, 'd6'],
    ['rustle', 0.3, 0.14, 0.8, 1700],
  ),
  lampFall: effect(0.5, ['thud', 0, 0.22, 1, 120], ...run('bell', 0.04, 0.05, 0.5, 'b6 f6 d7'), [
    'rustle',
    0.06,
    0.4,
    0.6,
    2400,
  ]),
  /** A stroke at each end of the bell's swing. */
  bellRing: effect(
    0.4,
    ['bell', 0, 0.6, 1, 'e6'],
    ['bell', 0.5, 0.6, 0.9, 'c6'],
    ['bell', 1, 0.7, 0.6, 'e6'],
  ),
  bellBreak: effect(
    0.45,
    ['bell', 0, 0.2, 0.8, 'eb6'],
    ['thud', 0.1, 0.16, 0.9, 170],
    ['rustle', 0.12, 0.3, 0.6, 2200],
  ),
  placeFurniture: effect(
    0.48,
    ['thud', 0, 0.2, 0.6, 150],
    ['thud', 0, 0.12, 0.6, 720],
    ['mallet', 0.02, 0.2, 0.8, 'g4'],
    ['bell', 0.12, 0.6, 0.7, 'g6'],
  ),
  furnitureSold: effect(
    0.45,
    ['thud', 0, 0.14, 0.6, 180],
    ['bell', 0.1, 0.2, 0.7, 'a5'],
    ['bell', 0.17, 0.6, 1, 'e6'],
  ),
  broomClean: effect(0.36, ['rustle', 0, 0.3, 1, 1200], ['rustle', 0.34, 0.3, 1, 1400]),
  /** A telephone rings. */
  introFrame3: effect(
    0.35,
    ...run('bell', 0, 0.05, 0.1, 'e6 g6 e6 g6 e6 g6 e6 g6'),
    ...run('bell', 0.8, 0.05, 0.1, 'e6 g6 e6 g6 e6 g6 e6 g6'),
  ),
  /** Graduates throw their caps. */
  introFrame6: effect(0.4, ['air', 0, 0.6, 0.7, 1400], ...run('bell', 0.2, 0.09, 0.8, 'c6 e6 g6 c7')),
  cleaningOffice: sweeping('d6', 'a6'),
  cleaningGarden: effect(
    0.4,
    ['rustle', 0, 0.34, 1, 700],
    ['rustle', 0.4, 0.34, 0.9, 900],
    ['rustle', 0.8, 0.5, 1, 760],
  ),
  cleaningChill: sweeping('c6', 'g6'),
  cleaningFinal: effect(
    0.5,
    ['thud', 0, 0.1, 0.7, 320],
    ['rustle', 0, 0.07, 1, 2600],
    ...run('bell', 0.1, 0.08, 0.7, 'g5 c6 e6 g6'),
  ),
  beautyStarFly: effect(0.34, ['air', 0, 0.5, 0.6, 1200], ...run('bell', 0.05, 0.07, 0.4, 'e6 g6 a6 d7')),
  beautyStarGet: effect(
    0.45,
    ['bell', 0, 0.9, 1, 'g6'],
    ['bell', 0.03, 0.9, 0.6, 'e7'],
    ['mallet', 0, 0.3, 0.6, 'g5'],
  ),
  beautyStarNew: effect(0.5, ...run('bell', 0, 0.09, 0.8, 'g5 c6 e6 g6'), ['air', 0.2, 0.6, 0.3, 2500]),
  jumpSound: effect(0.36, ['pop', 0, 0.18, 1, 390]),
  doorbell: effect(0.42, ['bell', 0, 0.9, 1, 'e6'], ['bell', 0.4, 1.2, 1, 'c6']),
  fireworkSound: effect(
    0.42,
    ['air', 0, 0.45, 0.6, 900],
    ['thud', 0.42, 0.3, 0.7, 160],
    ['rustle', 0.46, 0.5, 0.7, 2100],
  ),

  // Fanfares.
  doraviInfoLevel: effect(0.42, ...run('mallet', 0, 0.1, 0.4, 'c5 e5 g5')),
  doraviWinLevel: effect(
    0.5,
    ...run('mallet', 0, 0.1, 0.5, 'c5 e5 g5 c6'),
    ['bell', 0.42, 1, 0.9, 'e6'],
    ['bell', 0.42, 1, 0.7, 'g6'],
  ),
  levelWinFireworks1: effect(
    0.48,
    ['air', 0, 0.4, 0.4, 900],
    ['rustle', 0.38, 0.6, 0.5, 2000],
    ...run('bell', 0.38, 0.08, 0.9, 'c6 e6 g6 c7'),
  ),

  // The dice board.
  /** They rattle in the hand, and land when the picture shows it. */
  dices: effect(
    0.44,
    ['thud', 0, 0.05, 0.35, 520],
    ['thud', 0.1, 0.05, 0.3, 460],
    ...[0.4, 0.5, 0.68, 0.78, 0.84, 0.94].map(
      (time, i) => ['thud', time, 0.07, 0.9 - i * 0.1, 330 + (i % 3) * 70] as const,
    ),
    ['rustle', 0.4, 0.3, 0.25, 1800],
  ),
  /**
   * The scaffolding goes up, and hammers beat in time with those that are seen. The piece leaps meanwhile and lands
   * after 0.91 s. The thud in its `jump` comes too early for such a leap, so the first blow drowns it.
   */
  building: effect(
    0.4,
    ['thud', 0, 0.12, 0.7, 520],
    ['thud', 0.91, 0.16, 0.7, 560],
    ...[0.28, 0.58, 0.91, 1.18, 1.48].flatMap((time, i) => [
      ['thud', time, 0.09, 1, i % 2 ? 250 : 210] as const,
      ['mallet', time, 0.12, 0.7, i % 2 ? 'e5' : 'c5'] as const,
    ]),
  ),
  rewardCell: effect(0.44, ...run('bell', 0, 0.07, 0.8, 'e6 a6'), ['mallet', 0, 0.3, 0.6, 'a5']),
  moveBack: effect(0.42, ...run('mallet', 0, 0.12, 0.7, 'g5 e5 c5'), ['pop', 0.3, 0.2, 0.6, 180]),
  /** A piece hops. The shop and some windows of events open with it, too. */
  jump: effect(0.36, ['pop', 0, 0.16, 1, 420], ['thud', 0.28, 0.1, 0.5, 560]),
};
