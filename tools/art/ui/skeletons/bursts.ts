import type { SkeletonFile } from '@quorvane/stage';
import { effect, ring, type Spark } from './effect';

/** A light that grows to the scale `size` and fades. */
const flash = (picture: string, size: number, time: number, more: Partial<Spark> = {}): Spark => ({
  picture: `decorators/${picture}`,
  size: [0.2, size, size * 1.15],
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

const ripple = (size: number, time: number, start = 0): Spark =>
  flash('findEntityGlowAnim', size, time, { start, size: [0.35, size, size], peakAt: 0.9 });

/** Scale of a ripple that is wider than a cell. */
const WIDE = 1.5;

/** The light of a merge, in three sizes: for low, middle and high levels of the new item. */
const merge: SkeletonFile = effect({
  default: [
    flash('mergeGlowAnim', 1.1, 0.45),
    ...ring(5, 185, () => star(0.55, 1.1), 18),
    ...ring(5, 120, () => glint(0.42, 0.8), 54),
  ],
  merge: [
    flash('mergeGlowAnim', 1.3, 0.55),
    ripple(WIDE, 0.5),
    ...ring(6, 190, () => star(0.65, 1.15), 30),
    ...ring(6, 140, () => glint(0.5, 0.9, 0.06)),
  ],
  star: [
    { picture: 'board/rays', size: [0.2, 0.9, 0.75], time: 0.9, turn: 50 },
    flash('mergeGlowAnim', 1.5, 0.7),
    ripple(WIDE * 1.1, 0.6),
    ripple(WIDE * 1.4, 0.6, 0.14),
    ...ring(8, 235, () => star(0.8, 1.5), 18),
    ...ring(8, 165, () => star(0.7, 0.8, 0.05), 40),
    ...ring(8, 130, (i) => glint(0.5, 1, 0.15 + (i % 3) * 0.08)),
  ],
});

/** Dust where something lands, along the lower edge of the item. */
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

/** Marks the items that give what the player is looking for. */
const found: SkeletonFile = effect({
  animation: [
    flash('mergeHintGlowAnim', 1, 1.5, { peakAt: 0.3 }),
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
      peakAt: 0.3,
      easing: 'backOut',
    },
    ...ring(8, 150, () => star(0.5, 0.8, 0.42)),
  ],
});

/** Where new furniture appears: stars all around it, and a glitter on it. */
const furniture: SkeletonFile = effect({
  play: [
    // More light washes the piece out, and several can appear at once.
    flash('mergeHintGlowAnim', 2.2, 0.45, { opacity: 60, light: true, from: [0, 70] }),
    ...Array.from({ length: 12 }, (_, i): Spark => {
      const angle = (i * 30 + 15) * (Math.PI / 180);
      const distance = i % 2 ? 1 : 0.78;
      return {
        ...star(0.75 + (i % 3) * 0.1, i % 2 ? 1.5 : 1, (i % 4) * 0.03),
        from: [Math.cos(angle) * 110, 80 + Math.sin(angle) * 70],
        to: [Math.round(Math.cos(angle) * 300 * distance), Math.round(90 + Math.sin(angle) * 210 * distance)],
      };
    }),
    ...Array.from({ length: 7 }, (_, i): Spark => {
      const [x, y] = [((i * 3) % 7) * 62 - 186, ((i * 5) % 7) * 34 - 20];
      return { ...glint(0.5, 1.3, 0.18 + i * 0.07), from: [x, y], to: [x, y + 10] };
    }),
  ],
});

/** Where a coin or another resource lands on its counter. */
const arrival: SkeletonFile = effect({
  land: [flash('mergeGlowAnim', 0.55, 0.4), ...ring(6, 84, () => star(0.5, 0.62), 30)],
});

export const burstSkeletons = {
  mergeGlowAnim: merge,
  landingAnim: landing,
  findEntityGlowAnim: found,
  timerSkipAnim: timerSkip,
  furnitureAnim: furniture,
  arrivalAnim: arrival,
};
