import type { SkeletonFile } from '@quorvane/stage';
import { effect, ring, type Spark } from './effect';

const flash = (picture: string, peak: number, time: number, more: Partial<Spark> = {}): Spark => ({
  picture: `decorators/${picture}`,
  size: [0.2, peak, peak * 1.15],
  time,
  ...more,
});

const star = (time: number, size = 1, start = 0): Spark => ({
  picture: 'particles/star',
  size: [0.2, size, 0.2],
  time,
  start,
  turn: 140,
});

const glint = (time: number, size = 0.9, start = 0): Spark => ({
  picture: 'particles/glint',
  size: [0, size, 0],
  time,
  start,
  turn: 60,
});

const puff = (time: number, size = 0.9): Spark => ({
  picture: 'particles/puff',
  size: [0.3, size, size * 1.2],
  time,
  opacity: 220,
});

const ripple = (peak: number, time: number, start = 0): Spark =>
  flash('findEntityGlowAnim', peak, time, { start, size: [0.35, peak, peak], peak: 0.9 });

/** Wider than a cell. */
const RING = 1.5;

/** The light of a merge grows with the level of what comes out. */
const merge: SkeletonFile = effect({
  default: [flash('mergeGlowAnim', 0.95, 0.4), ...ring(6, 130, () => glint(0.45))],
  merge: [
    flash('mergeGlowAnim', 1.15, 0.5),
    ripple(RING, 0.5),
    ...ring(8, 165, (i) => (i % 2 ? glint(0.5) : star(0.6)), 22),
  ],
  star: [
    { picture: 'board/rays', size: [0.2, 0.9, 0.75], time: 0.9, turn: 50 },
    flash('mergeGlowAnim', 1.3, 0.6),
    ripple(RING * 1.1, 0.6),
    ...ring(10, 200, () => star(0.8, 1.2), 18),
    ...ring(8, 130, (i) => glint(0.5, 1, 0.15 + (i % 3) * 0.08)),
  ],
});

/** Dust where something lands. */
const landing: SkeletonFile = effect({
  animation: [
    ...[-1, 1].flatMap((side) =>
      [60, 115].map((x, i) => ({
        ...puff(0.4 + i * 0.08, 0.8 - i * 0.2),
        from: [side * 26, -92] as const,
        to: [side * x, -84 + i * 16] as const,
      })),
    ),
    { ...puff(0.35, 0.7), from: [0, -96] },
  ],
});

const found: SkeletonFile = effect({
  animation: [
    flash('mergeHintGlowAnim', 1, 1.5, { peak: 0.3 }),
    ripple(1.05, 0.7),
    ripple(1.05, 0.7, 0.6),
    ...ring(6, 140, (i) => glint(0.6, 0.8, 0.1 + i * 0.12)),
  ],
});

const timerSkip: SkeletonFile = effect({
  timer: [
    flash('mergeGlowAnim', 0.8, 0.45, { start: 0.4 }),
    {
      picture: 'decorators/timerSkipAnim',
      size: [0.4, 1.7, 1.3],
      time: 0.8,
      to: [0, 34],
      peak: 0.3,
      pace: 'backOut',
    },
    ...ring(8, 150, () => star(0.5, 0.8, 0.42)),
  ],
});

const bubblePop: SkeletonFile = effect({
  pop: [
    { picture: 'decorators/bubble', size: [0.95, 1.2, 1.3], time: 0.14, peak: 0.8 },
    ...ring(
      9,
      165,
      (i) => ({
        picture: 'decorators/bubble-drop',
        size: [0.5, 1 - (i % 3) * 0.2, 0.3],
        time: 0.45,
        start: 0.08,
      }),
      12,
    ),
  ],
});

export const burstSkeletons = {
  mergeGlowAnim: merge,
  landingAnim: landing,
  findEntityGlowAnim: found,
  timerSkipAnim: timerSkip,
  bubblePop,
};
