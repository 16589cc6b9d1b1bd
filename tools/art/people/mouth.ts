import { group, type Ink, oval, path } from '../ui/draw';
import type { Skin } from './colours';
import type { MouthShape } from './moods';
import { darker, leaf, mix } from './strokes';

const TEETH = '#fffaf0';
const TONGUE = '#ff8577';
const THROAT = '#7d1f2a';

interface Paint {
  skin: Skin;
  /** As in `Person`. */
  lips?: string;
}

/** The small shadow below the lip. */
const under = ({ skin }: Paint, y: number, width = 15) =>
  path(leaf(-width, y, 2, y + 7, width + 2, y - 1, 3), { fill: skin.line, opacity: 0.5 });

const corner = ({ skin }: Paint, x: number, y: number, side: -1 | 1) =>
  path(leaf(x - 2 * side, y - 8, x + 7 * side, y - 1, x + 2 * side, y + 7, 2), {
    fill: skin.line,
    opacity: 0.8,
  });

/** A smile or a laugh without corners looks like a hole. */
const corners = (paint: Paint, left: number, leftY: number, right: number, rightY: number) =>
  corner(paint, left, leftY, -1) + corner(paint, right, rightY, 1);

/** Where two closed lips meet. */
function crease({ skin }: Paint, d: string): string {
  const colour = mix(skin.line, '#6d1a1a', 0.45);
  return path(d, { fill: colour, stroke: colour, thick: 3.2 });
}

/**
 * Painted lips without their crease. `sag` is how low the middle of the line between them hangs, `rise` how
 * much higher its right end is than the left one.
 */
const painted = ({ lips }: Paint, width: number, sag: number, rise = 0) =>
  lips
    ? [
        path(
          `M${-width * 0.8} -5C${-width * 0.4} -15 -9 -17 1 -10C10 -17 ${width * 0.42} -16 ${width * 0.82} ${-7 - rise}Q2 ${sag * 2 - 2} ${-width * 0.8} -5Z`,
          { fill: darker(lips, 0.12) },
        ),
        path(
          `M${-width * 0.76} -2Q2 ${sag * 2 + 28} ${width * 0.78} ${-4 - rise}Q2 ${sag * 2} ${-width * 0.76} -2Z`,
          { fill: lips },
        ),
        path(leaf(-9, sag + 8, 2, sag + 12, 12, sag + 7, 3), { fill: '#fff', opacity: 0.45 }),
      ].join('')
    : '';

function open(ink: Ink, { skin, lips }: Paint, d: string, ...inside: string[]): string {
  const edge = lips
    ? path(d, { stroke: darker(lips, 0.25), thick: 2.5 })
    : path(d, { stroke: mix(skin.line, '#6d1a1a', 0.45), thick: 4, opacity: 0.8 });
  return [
    lips ? path(d, { stroke: lips, thick: 13 }) : '',
    path(d, { fill: THROAT }),
    group({ clip: ink.clip(path(d, { fill: '#000' })) }, ...inside),
    edge,
  ].join('');
}

/** Each draws a mouth with its centre at 0/0. `width` is half the width of a smile; an "oh" ignores it. */
const shapes: Readonly<Record<MouthShape, (ink: Ink, paint: Paint, width: number) => string>> = {
  smile: (_, paint, w) =>
    painted(paint, w, 8) +
    crease(paint, `M${-w} -12Q2 28 ${w} -14Q4 15 ${-w} -12Z`) +
    corners(paint, -w, -12, w, -14) +
    under(paint, paint.lips ? 33 : 27),
  smirk: (_, paint, w) =>
    painted(paint, w * 0.94, 6, 10) +
    crease(paint, `M${-w * 0.85} 1Q8 17 ${w} -19Q8 6 ${-w * 0.85} 1Z`) +
    corner(paint, w, -19, 1) +
    under(paint, paint.lips ? 30 : 23),
  side: (_, paint, w) =>
    painted(paint, w * 0.56, 1, 3) +
    crease(paint, `M${-w * 0.4} 4Q12 2 ${w * 0.7} -8Q14 -4 ${-w * 0.4} 4Z`) +
    corner(paint, w * 0.74, -8, 1) +
    under(paint, paint.lips ? 26 : 20, 11),
  sad: (_, paint, w) =>
    painted(paint, w * 0.74, -3) +
    crease(paint, `M${-w * 0.72} 12Q0 -14 ${w * 0.74} 9Q2 -4 ${-w * 0.72} 12Z`) +
    under(paint, paint.lips ? 25 : 20, 13) +
    path('M-9 36Q2 31 13 35', { stroke: paint.skin.line, thick: 3, opacity: 0.45 }),
  laugh(ink, paint, width) {
    const w = width * 1.08;
    return (
      open(
        ink,
        paint,
        `M${-w} -17Q2 10 ${w} -20C${w * 1.06} 22 ${w * 0.66} 46 2 46C${-w * 0.7} 46 ${-w * 1.06} 24 ${-w} -17Z`,
        path(`M${-w - 4} -26H${w + 4}V-9Q2 21 ${-w - 4} -6Z`, { fill: TEETH }),
        oval(6, 46, w * 0.62, 20, { fill: TONGUE }),
        path(leaf(5, 28, 7, 36, 6, 44, 2), { fill: '#d95a55' }),
      ) +
      corners(paint, -w - 2, -15, w + 2, -19) +
      under(paint, 55, 12)
    );
  },
  grin(ink, paint, w) {
    const d = `M${-w} -12Q2 8 ${w} -18Q${w * 0.92} 10 ${w * 0.4} 20Q2 28 ${-w * 0.45} 20Q${-w * 0.95} 12 ${-w} -12Z`;
    const teeth = path(`M${-w * 0.95} 4Q2 20 ${w * 0.95} -2`, { stroke: '#e5cdbb', thick: 2.5 });
    return (
      open(ink, paint, d, path(d, { fill: TEETH }), teeth) +
      corners(paint, -w - 2, -13, w + 2, -19) +
      under(paint, 35, 12)
    );
  },
  sweet: (ink, paint, w) =>
    open(
      ink,
      paint,
      `M${-w * 0.72} -8Q2 9 ${w * 0.74} -11Q${w * 0.6} 24 2 25Q${-w * 0.6} 24 ${-w * 0.72} -8Z`,
      path(`M${-w} -22H${w}V-8Q2 12 ${-w} -5Z`, { fill: TEETH }),
      oval(4, 27, w * 0.42, 12, { fill: TONGUE }),
    ) +
    corners(paint, -w * 0.76, -9, w * 0.78, -12) +
    under(paint, 35, 11),
  angry(ink, paint, w) {
    const d = `M${-w * 0.74} 14Q${-w * 0.7} -8 0 -9Q${w * 0.7} -10 ${w * 0.78} 9Q${w * 0.74} 20 ${w * 0.5} 18Q0 10 ${-w * 0.5} 21Q${-w * 0.72} 24 ${-w * 0.74} 14Z`;
    const gaps = `M${-w} 9Q0 0 ${w} 5M${-w * 0.34} -10V22M2 -10V20M${w * 0.38} -10V20`;
    return (
      open(ink, paint, d, path(d, { fill: TEETH }), path(gaps, { stroke: '#dcc3b2', thick: 2.5 })) +
      under(paint, 32, 12)
    );
  },
  oh: (ink, paint) =>
    open(
      ink,
      paint,
      'M0 -14C17 -15 23 2 21 17C19 33 -13 34 -17 19C-21 2 -15 -13 0 -14Z',
      path('M-22 -20H24V-5Q2 2 -22 -4Z', { fill: TEETH }),
      oval(3, 32, 14, 12, { fill: TONGUE }),
    ) + under(paint, 42, 11),
  roar: (ink, paint, w) =>
    open(
      ink,
      paint,
      `M${-w} -18Q0 -32 ${w} -22C${w * 1.12} 18 ${w * 0.66} 52 0 52C${-w * 0.7} 52 ${-w * 1.08} 20 ${-w} -18Z`,
      path(`M${-w - 4} -36H${w + 4}V-12Q2 -6 ${-w - 4} -8Z`, { fill: TEETH }),
      path(`M${-w} 56V42Q0 36 ${w} 42V56Z`, { fill: '#f3e2d2' }),
      oval(4, 40, w * 0.6, 20, { fill: TONGUE }),
    ) + under(paint, 62, 12),
};

export const mouth = (ink: Ink, shape: MouthShape, width: number, skin: Skin, lips?: string): string =>
  shapes[shape](ink, { skin, lips }, width);
