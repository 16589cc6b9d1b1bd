import type { Paint } from '#assets/rooms/art/paints';
import { path, polygon, round } from '../../ui/draw';
import {
  along,
  type Build,
  type Builds,
  ball,
  block,
  card,
  drum,
  type Kit,
  legs,
  prop,
  type Solid,
} from './kit';

/** The end of a sunbed that leans backwards, with a pillow on it. */
const raisedBack = (main: Paint, trim: Paint, accent: Paint): Solid => ({
  at: [0, 31, -43],
  size: [60, 50, 94],
  draw({ to, scale }) {
    /** A place on it: `up` is 0 at the seat and 1 at its upper end. */
    const on = (x: number, up: number, above = 0) => to(x, 36 + 42 * up + above, 2 - 84 * up);
    const part = (half: number, from: number, end: number, above: number, fill: string, thick: number) =>
      path(
        polygon([on(-half, from, above), on(half, from, above), on(half, end, above), on(-half, end, above)]),
        {
          fill,
          stroke: fill,
          thick: round(thick * scale(0, 50, -40)),
        },
      );
    return [
      ...[-26, 26].map((x) =>
        path(polygon([on(x, 0.7, -8), to(x, 31, -78)]), { stroke: trim[2], thick: 4 * scale(0, 50, -40) }),
      ),
      part(26, 0, 1, -8, main[2], 8),
      part(26, 0, 0.25, 0, main[0], 8),
      part(26, 0.37, 0.62, 0, main[0], 8),
      part(26, 0.74, 1, 0, main[0], 8),
      part(16, 0.72, 0.92, 5, accent[2], 9),
      part(16, 0.74, 0.94, 8, accent[0], 9),
    ].join('');
  },
});

const pillows = ({ accent }: Kit, half: number, y: number): Solid[] =>
  [-1, 1].map((side) => block([side * (half - 24), y, -12], [40, 36, 14], accent, 7));

/** Sofas or armchairs of this width. All seats are about 45 high, so that the same pillows fit on them. */
function sofa(width: number, seats: number): Record<string, Build> {
  const half = width / 2;
  const cushions = seats > 1 ? pillows : (kit: Kit) => [block([0, 46, -14], [38, 32, 13], kit.accent, 7)];
  return {
    round: (kit) => [
      ...legs(width - 20, 70, 12, kit.trim),
      block([0, 10, 0], [width, 24, 88], kit.main, 9),
      block([0, 26, -34], [width - 16, 66, 24], kit.main, 12),
      ...along(seats, width - 44).map((x) => block([x, 32, 8], [(width - 46) / seats, 17, 66], kit.main, 8)),
      ...[-1, 1].map((side) => block([side * (half - 11), 12, 2], [25, 52, 86], kit.main, 12)),
      ...cushions(kit, half - 12, 48),
    ],
    square: (kit) => [
      ...legs(width, 84, 16, kit.trim, 4),
      block([0, 15, 0], [width, 14, 88], kit.trim, 2),
      ...along(seats, width - 24).map((x) => block([x, 28, 4], [(width - 26) / seats, 18, 76], kit.main, 5)),
      ...along(seats, width - 24).map((x) =>
        block([x, 44, -32], [(width - 26) / seats, 42, 18], kit.main, 6),
      ),
      ...[-1, 1].map((side) => block([side * (half - 6), 28, 0], [12, 32, 86], kit.main, 4)),
      ...cushions(kit, half - 8, 46),
    ],
    carved: (kit) => [
      ...legs(width - 10, 80, 18, kit.trim, 7),
      block([0, 17, 0], [width, 9, 84], kit.trim, 3),
      block([0, 25, 4], [width - 18, 20, 72], kit.main, 8),
      block([0, 36, -34], [width - 30, 62, 16], kit.main, 9),
      block([0, 96, -35], [width * 0.62, 12, 17], kit.trim, 6),
      ball([0, 104, -34], 8, kit.accent),
      ...[-1, 1].flatMap((side) => [
        drum([side * (half - 9), 24, 30], 5, 32, kit.trim),
        block([side * (half - 9), 54, 0], [16, 10, 78], kit.trim, 5),
      ]),
      ...cushions(kit, half - 14, 46),
    ],
  };
}

const named = (name: string, builds: Record<string, Build>): Builds =>
  Object.fromEntries(Object.entries(builds).map(([kind, build]) => [`${name}/${kind}`, build]));

export const seats = {
  ...(named('sofa', sofa(190, 2)) as Record<'sofa/round' | 'sofa/square' | 'sofa/carved', Build>),
  ...(named('armchair', sofa(94, 1)) as Record<
    'armchair/round' | 'armchair/square' | 'armchair/carved',
    Build
  >),
  'chair/wooden': ({ main, trim, accent }) => [
    ...legs(46, 46, 44, trim, 5),
    block([0, 43, 0], [48, 5, 48], main, 2),
    block([0, 48, 2], [42, 5, 40], accent, 2.5),
    ...[-18, 0, 18].map((x) => block([x, 48, -21], [5, 44, 4], trim, 1.5)),
    block([0, 86, -21], [48, 11, 5], main, 2.5),
  ],
  'chair/round': ({ main, trim }) => [
    ...legs(28, 28, 42, trim, 4),
    drum([0, 40, 0], 25, 8, main, 26),
    block([0, 52, -20], [48, 36, 7], main, 7),
  ],
  'chair/iron': ({ main, trim, accent }) => [
    ...legs(44, 42, 44, main, 3.4),
    block([0, 43, 0], [48, 3, 46], main, 1),
    block([0, 46, 1], [44, 7, 42], accent, 3),
    ...[-21, 21].map((x) => block([x, 46, -20], [3.4, 46, 3.4], main, 1)),
    block([0, 60, -20], [36, 26, 5], accent, 4),
    block([0, 90, -20], [48, 5, 5], trim, 2),
  ],
  'stool/round': ({ main, trim }) => [...legs(34, 34, 44, trim, 4), drum([0, 43, 0], 20, 8, main)],
  'pouf/round': ({ main, trim }) => [
    drum([0, 0, 0], 31, 38, main, 29),
    drum([0, 30, 0], 31.5, 4, trim),
    ball([0, 37, 0], 5, trim, 0.5),
  ],
  'pouf/cube': ({ main, trim }) => [
    ...legs(50, 50, 8, trim, 6),
    block([0, 6, 0], [52, 23, 52], [main[1], main[1], main[2]], 4),
    block([0, 27, 0], [55, 13, 55], main, 5),
    ...[-13, 13].flatMap((x) => [-13, 13].map((z) => ball([x, 39, z], 2.8, trim, 0.6))),
  ],
  'pouf/mushroom': ({ main, trim }) => [
    drum([0, 0, 0], 14, 30, trim, 17),
    ball([0, 26, 0], 30, main, 0.42),
    ...[-14, 2, 16].map((x, i) => ball([x, 38 - i * 2, 20], 4, trim, 0.8)),
  ],
  'workChair/swivel': ({ main, trim }) => [
    ...[-1, 1].flatMap((side) => [
      block([side * 15, 3, 0], [30, 4, 5], trim),
      ball([side * 28, 0, 0], 4, trim),
    ]),
    block([0, 3, 10], [5, 4, 28], trim),
    drum([0, 5, 0], 3, 38, trim),
    block([0, 42, 0], [50, 11, 48], main, 5),
    block([0, 46, -21], [10, 20, 5], trim),
    block([0, 58, -21], [46, 46, 9], main, 8),
  ],
  'workChair/star': ({ main, trim, accent }) => [
    drum([0, 0, 0], 22, 4, trim),
    drum([0, 4, 0], 3, 38, trim),
    drum([0, 41, 0], 25, 9, main),
    block([0, 52, -20], [50, 42, 8], accent, 12),
    prop('star', 0, 58, -14, 28),
  ],
  'workChair/wooden': ({ main, trim, accent }) => [
    ...legs(44, 44, 42, trim, 5),
    block([0, 41, 0], [48, 8, 46], accent, 4),
    ...[-1, 1].map((side) => block([side * 21, 44, -20], [5, 52, 5], trim)),
    ...[60, 74, 88].map((y) => block([0, y, -20], [40, 8, 4], main, 2)),
  ],
  'bench/garden': ({ main, trim }) => [
    ...[-1, 1].map((side) => block([side * 62, 0, 0], [7, 60, 46], trim, 3)),
    ...[-14, 0, 14].map((z) => block([0, 42, z], [140, 5, 11], main)),
    ...[56, 70, 84].map((y) => block([0, y, -23], [140, 10, 4], main)),
  ],
  'sunbed/slats': ({ main, trim, accent }) => [
    ...legs(66, 180, 26, trim, 6),
    ...along(8, 176).map((z) => block([0, 25, z], [68, 6, 18], trim)),
    block([0, 31, 46], [58, 5, 88], [main[1], main[2], main[2]], 2),
    ...[76, 47, 18].map((z) => block([0, 34, z], [60, 7, 26], main, 3)),
    raisedBack(main, trim, accent),
  ],
  'sunbed/basket': ({ main, trim, accent }) => [
    drum([0, 0, 0], 78, 26, trim, 84),
    drum([0, 24, 4], 74, 12, main, 76),
    block([0, 30, -66], [120, 66, 16], trim, 14),
    ...[-36, 0, 36].map((x, i) => block([x, 36, -50], [38, 34, 12], i % 2 ? main : accent, 7)),
  ],
  'sunbed/hammock': ({ main, trim, accent }) => [
    ...[-1, 1].flatMap((side) => [
      block([side * 92, 0, 0], [34, 7, 50], trim, 3),
      block([side * 92, 7, 0], [9, 98, 9], trim, 3),
    ]),
    card([0, 20, 2], 200, 90, (ink) =>
      [
        path('M-90 -76L-66 -58M90 -76L66 -58M-90 -76L-70 -44M90 -76L70 -44', {
          stroke: accent[0],
          thick: 2.5,
        }),
        path('M-70 -60Q0 -28 70 -60L72 -44Q0 24 -72 -44Z', { fill: main[2] }),
        path('M-62 -46Q-52 -64 -24 -48L-20 -32Q-40 -24 -58 -34Z', { fill: ink.down(accent[0], accent[1]) }),
        path('M-72 -46Q0 2 72 -46Q60 6 0 8Q-60 6 -72 -46Z', { fill: ink.down(main[0], main[1]) }),
      ].join(''),
    ),
  ],
} satisfies Builds;
