import type { Paint } from '#assets/rooms/art/paints';
import { box, disc, group, oval, path, round } from '../../ui/draw';
import { along, type Builds, ball, block, card, drum, type Kit, type Solid } from './kit';

/**
 * One of two curtains for a window that is 150 wide and 120 high, with its sill at 0. `side` is -1 for the
 * left one, `from` the height of its lower edge.
 */
const drape = ({ main }: Kit, side: number, width: number, from: number): Solid[] =>
  along(4, width).map((x, i) =>
    block(
      [side * 92 + x, from, 5 + (i % 2) * 2],
      [width / 4 + 1, 138 - from, 5],
      [main[0], main[i % 2], main[2]],
      2.2,
    ),
  );

const rod = ({ trim }: Kit): Solid[] => [
  block([0, 134, 9], [226, 4.5, 4], trim, 2),
  ...[-1, 1].map((side) => ball([side * 115, 131, 9], 5, trim)),
];

/** A cushion with pleats around a button. */
const roundPillow = (x: number, paint: Paint, button: Paint): Solid =>
  card([x, 0, 0], 42, 34, (ink) =>
    [
      oval(0, -16.5, 21, 16, { fill: ink.down(...paint), stroke: paint[2], thick: 1 }),
      oval(0, -18, 16, 11.5, { fill: paint[0], opacity: 0.35 }),
      group(
        { move: 'translate(0 -19) scale(1 0.7)' },
        ...[20, 65, 110, 155, 200, 245, 290, 335].map((turn) =>
          path('M3 0Q8 3 14 0', { stroke: paint[2], thick: 1.8, opacity: 0.7, move: `rotate(${turn})` }),
        ),
        disc(0, 0, 3.6, { fill: button[1], stroke: paint[2], thick: 1 }),
      ),
    ].join(''),
  );

/** A long round pillow with a seam and a button at each end. */
const roll = (x: number, paint: Paint, trim: Paint): Solid => ({
  ...block([x, 0, 0], [54, 20, 20], paint),
  draw({ ink, to, scale }) {
    const [[left, from], [right, until]] = [to(x - 27, 10, 0), to(x + 27, 10, 0)];
    const unit = scale(x, 10, 0);
    const half = Math.hypot(right - left, until - from) / unit / 2;
    const turn = (Math.atan((until - from) / (right - left)) * 180) / Math.PI;
    return group(
      {
        move: `translate(${round((left + right) / 2)} ${round((from + until) / 2)}) rotate(${round(turn)}) scale(${round(unit)})`,
      },
      box(round(-half), -10, round(2 * half), 20, 10, { fill: ink.down(...paint) }),
      ...[-1, 1].map((side) => {
        const [seam, end] = [round(side * half * 0.5), round(side * half)];
        return (
          path(`M${seam} -9Q${round(side * half * 0.75)} 0 ${seam} 9`, { stroke: trim[1], thick: 2.4 }) +
          disc(end, 0, 3.4, { fill: trim[1] })
        );
      }),
    );
  },
});

export const textiles = {
  'curtains/long': (kit) => [
    ...drape(kit, -1, 46, -44),
    ...drape(kit, 1, 46, -44),
    ...rod(kit),
    ...[-1, 1].map((side) => block([side * 92, 24, 11], [48, 5, 3], kit.accent, 2)),
  ],
  'curtains/short': (kit) => [
    ...drape(kit, -1, 40, -6),
    ...drape(kit, 1, 40, -6),
    ...along(9, 208).map((x, i) =>
      block([x, 112 + (i % 2) * 4, 12], [25, 26, 3], i % 2 ? kit.accent : kit.main, 4),
    ),
    ...rod(kit),
  ],
  'curtains/blind': (kit) => [
    ...Array.from({ length: 7 }, (_, i) =>
      block([0, 40 + i * 13.5, 8], [164, 12, 3], i % 2 ? kit.accent : kit.main, 1.5),
    ),
    block([0, 134, 8], [172, 9, 7], kit.trim, 2),
    block([60, 33, 10], [1, 8, 1], kit.trim, 0.3),
    ball([60, 26, 10], 4, kit.trim),
  ],
  'carpet/round': ({ main, accent, trim }) => [
    drum([0, 0, 0], 100, 1.5, trim),
    drum([0, 1.5, 0], 92, 0.6, main),
    drum([0, 2, 0], 62, 0.5, accent),
    drum([0, 2.5, 0], 50, 0.5, main),
  ],
  'carpet/framed': ({ main, accent, trim }) => [
    block([0, 0, 0], [230, 1.6, 130], trim, 0.7),
    block([0, 1.6, 0], [216, 0.6, 116], main, 0.2),
    block([0, 2.2, 0], [188, 0.5, 90], accent, 0.2),
    block([0, 2.7, 0], [178, 0.5, 80], main, 0.2),
    drum([0, 3.2, 0], 26, 0.4, accent),
  ],
  'carpet/striped': ({ main, accent, trim }) => [
    block([0, 0, 0], [224, 1.4, 124], trim, 0.6),
    ...along(7, 216).map((x, i) => block([x, 1.5, 0], [30, 0.6, 118], i % 2 ? accent : main, 0.2)),
  ],
  'carpet/patches': ({ main, accent, trim }) => [
    block([0, 0, 0], [216, 1.4, 136], trim, 0.6),
    ...along(5, 208).flatMap((x, i) =>
      along(3, 126).map((z, k) => block([x, 1.5, z], [38, 0.6, 38], [main, accent, trim][(i + k) % 3]!, 0.2)),
    ),
  ],
  'carpet/star': ({ main, accent }) => [
    card([0, 1, 0], 220, 60, (ink) => {
      const points = Array.from(
        { length: 10 },
        (_, i) =>
          `${Math.round(Math.cos((i * Math.PI) / 5 - Math.PI / 2) * (i % 2 ? 54 : 108))} ${Math.round(Math.sin((i * Math.PI) / 5 - Math.PI / 2) * (i % 2 ? 22 : 44))}`,
      );
      return path(`M${points.join('L')}Z`, { fill: ink.down(main[0], main[1]), stroke: accent[1], thick: 7 });
    }),
  ],
  'pillows/three': ({ main, accent, trim }) =>
    [-46, 0, 46].map((x, i) => block([x, 0, i % 2 ? 4 : 0], [40, 36, 13], [main, accent, trim][i]!, 7)),
  'pillows/round': ({ main, accent }) => [roundPillow(-44, accent, main), roundPillow(44, main, accent)],
  'pillows/rolls': ({ main, accent }) => [-48, 48].map((x) => roll(x, main, accent)),
} satisfies Builds;
