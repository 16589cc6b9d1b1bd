import type { Paint } from '#assets/rooms/art/paints';
import type { Spot } from '#assets/rooms/art/space';
import { path, polygon } from '../../ui/draw';
import { along, type Builds, block, drum, type Kit, legs, moved, prop, type Solid } from './kit';

/** A box closed with a strip of tape. */
const box = (x: number, y: number, z: number, width: number, { main, trim }: Kit): Solid[] => {
  const [height, depth] = [width * 0.7, width * 0.8];
  return [
    block([x, y, z], [width, height, depth], main, 2),
    block([x, y + height - 9, z + depth / 2], [width * 0.16, 9, 1], trim, 0.5),
    block([x, y + height, z], [width * 0.16, 0.6, depth], trim, 0.3),
  ];
};

/** A crate of slats, with its contents visible between them. */
const crate = ({ main, trim }: Kit): Solid[] => [
  block([0, 1, 0], [62, 26, 38], trim, 1),
  ...[0, 11, 22].map((y) => block([0, y, 21], [68, 8, 3], main, 1)),
  ...[-32, 32].flatMap((x) => [0, 11, 22].map((y) => block([x, y, 0], [3, 8, 42], main, 1))),
];

/** Two frames that lean against each other. The front one has the steps. */
const stepladder = ([light, base, deep]: Paint, [step, , edge]: Paint): Solid => ({
  at: [0, 3, 0],
  size: [64, 123, 66],
  foot: 1,
  draw({ to, scale }) {
    const thick = scale(0, 60, 0);
    /** A place on a frame: `up` is 0 at its foot and 1 at its top. */
    const on = (side: number, up: number, depth: number) =>
      to(side * (29 - 13 * up), 3 + 123 * up, depth * (30 - 25 * up));
    const beam = (from: Spot, end: Spot, stroke: string, wide: number) =>
      path(polygon([from, end]), { stroke, thick: wide * thick });
    return [
      ...[-1, 1].map((side) => beam(on(side, 0, -1), on(side, 1, -1), deep, 4)),
      beam(on(-1, 0.35, -1), on(1, 0.35, -1), deep, 3),
      ...[-1, 1].map((side) => beam(on(side, 0, 1), on(side, 1, 1), side < 0 ? light : base, 5.5)),
      ...[0.18, 0.39, 0.6, 0.81].flatMap((up) => [
        beam(on(-1, up - 0.015, 1), on(1, up - 0.015, 1), edge, 6),
        beam(on(-1, up, 1), on(1, up, 1), step, 5),
      ]),
    ].join('');
  },
});

/** Boxes, crates, paints and a ladder, for places where a room has nothing else yet. */
export const site = {
  'site/boxes': (kit) => [
    ...box(-34, 0, 0, 62, kit),
    ...box(30, 0, 4, 54, kit),
    ...box(-26, 43, -2, 46, kit),
    prop('potted-plant', 32, 38, 4, 40),
  ],
  'site/crates': (kit) => [
    ...moved(crate(kit), [-37, 0, 0]),
    ...along(3, 54).map((x, i) => prop(['tulip', 'sunflower', 'hyacinth'][i]!, x - 37, 22, i, 34)),
    ...moved(crate(kit), [37, 0, 6]),
    // Folded cloths.
    ...[0, 6, 12].map((y, i) =>
      block([37, 24 + y, 6], [52 - 3 * i, 6, 30], i % 2 ? ['#ffffff', '#f6f0e6', '#dccfb8'] : kit.accent, 3),
    ),
  ],
  'site/paints': ({ main, trim, accent }) => [
    block([0, 0, 0], [130, 1, 74], ['#fffdf6', '#f4ecdc', '#dccfb8'], 12),
    ...[main, trim, accent].flatMap((paint, i) => [
      drum([-40 + 34 * i, 1, i === 1 ? 12 : -8], 13, 23, ['#f4f4f6', '#d5d8de', '#a9aebb']),
      drum([-40 + 34 * i, 24, i === 1 ? 12 : -8], 11, 1, paint),
    ]),
    prop('paintbrush', 54, 1, 16, 34),
  ],
  'site/ladder': ({ main, trim, accent }) => [
    ...legs(64, 66, 3, trim, 5),
    stepladder(main, trim),
    block([0, 126, 0], [42, 5, 26], trim, 2),
    drum([0, 131, 0], 11, 18, ['#f4f4f6', '#d5d8de', '#a9aebb']),
    drum([0, 149, 0], 10, 1, accent),
  ],
} satisfies Builds;
