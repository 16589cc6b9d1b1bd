import { disc, path } from '../../ui/draw';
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
  'pillows/round': ({ main, accent }) =>
    [-44, 44].flatMap((x, i) => [
      ball([x, 0, 0], 19, i ? main : accent, 0.9),
      card([x, 17, 0], 8, 8, () => disc(0, 0, 3.4, { fill: (i ? accent : main)[1] })),
    ]),
  'pillows/rolls': ({ main, accent }) =>
    [-48, 48].flatMap((x) => [
      ...[-14, 14].map((dx) => block([x + dx, 0, 0], [20, 20, 20], main, 6)),
      block([x, 0, 0], [8, 20, 20], accent, 3),
    ]),
} satisfies Builds;
