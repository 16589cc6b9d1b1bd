import type { PlantTone } from '#assets/rooms/art/look';
import { box, group, type Ink, oval, path, round } from '../../ui/draw';
import { blossom, foliage, tuft } from './plants';
import { dice, times } from './scatter';

/** A picket fence. The origin is at its left end, on the ground. */
export const fence = (ink: Ink, length: number, height = 96) =>
  [
    ...[0.3, 0.68].map((share) =>
      box(0, round(-height * share) - 6, length, 12, 5, { fill: ink.down('#fff7e8', '#d8c4a8') }),
    ),
    ...times(Math.floor(length / 38), (i) =>
      path(
        `M${i * 38 + 6} 4V${-height + 10}L${i * 38 + 19} ${-height - 6}L${i * 38 + 32} ${-height + 10}V4Z`,
        {
          fill: ink.across('#fffaf0', '#e2d0b6'),
        },
      ),
    ),
  ].join('');

export const cloud = (x: number, y: number, size: number, opacity = 0.9) =>
  group(
    { move: `translate(${x} ${y}) scale(${size})`, opacity },
    oval(0, 0, 120, 30, { fill: '#fff' }),
    oval(-46, -20, 56, 36, { fill: '#fff' }),
    oval(30, -32, 62, 46, { fill: '#fff' }),
    oval(84, -8, 44, 26, { fill: '#fff' }),
  );

/** A row of trees far away. */
export function grove(from: number, to: number, y: number, size: number, tone: PlantTone, seed: number) {
  const { between } = dice(seed);
  const count = Math.ceil((to - from) / (size * 1.15));
  return times(count, (i) =>
    foliage(
      from + i * size * 1.15 + between(-14, 14),
      y - size * between(0.35, 0.8),
      size * between(0.8, 1.15),
      tone,
      seed + i,
    ),
  ).join('');
}

interface Meadow {
  from: number;
  to: number;
  top: number;
  bottom: number;
  seed: number;
  /** Where nothing grows. */
  isBare(x: number, y: number): boolean;
}

/** Tufts of grass, larger towards the viewer, with a flower here and there. */
export function meadow(
  { from, to, top, bottom, seed, isBare }: Meadow,
  count: number,
  blooms: readonly string[],
) {
  const { between, next, one } = dice(seed);
  const greens = ['#8ecb57', '#6fb04a', '#a3d867', '#5f9f45'];
  const spots = times(count, () => ({ x: between(from, to), y: top + next() ** 0.8 * (bottom - top) }))
    .filter(({ x, y }) => !isBare(x, y))
    .sort((a, b) => a.y - b.y);
  return spots
    .map(({ x, y }, i) => {
      const near = (y - top) / (bottom - top);
      const size = 0.5 + near * 0.9;
      if (i % 6 === 0) return blossom(round(x), round(y), round(7 * size), one(blooms));
      return tuft(round(x), round(y), round(22 * size), greens, seed + i, 5);
    })
    .join('');
}

/** The flat stones of a path, two in each row. */
export function flagstones(
  ink: Ink,
  rows: readonly (readonly [left: number, right: number, top: number, bottom: number])[],
) {
  const { between } = dice(77);
  return rows
    .flatMap(([left, right, top, bottom], row) => {
      const cut = left + (right - left) * (row % 2 ? 0.42 : 0.6);
      const gap = 5 + row;
      return [
        [left, cut - gap],
        [cut + gap, right],
      ].map(([a, b]) => {
        const wobble = between(-6, 6);
        return [
          path(
            `M${round(a! + 10)} ${top}H${round(b! - 10)}Q${b} ${top} ${round(b! + 3)} ${round((top + bottom) / 2)}Q${b} ${bottom} ${round(b! - 12)} ${bottom}H${round(a! + 12)}Q${a} ${bottom} ${round(a! - 2 + wobble / 3)} ${round((top + bottom) / 2)}Q${a} ${top} ${round(a! + 10)} ${top}Z`,
            { fill: ink.down('#f6e6cf', '#d9bf9f') },
          ),
          path(`M${round(a! + 14)} ${top + 4}H${round(b! - 14)}`, { stroke: '#fff', thick: 4, opacity: 0.5 }),
        ].join('');
      });
    })
    .join('');
}
