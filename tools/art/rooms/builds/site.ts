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
  'site/ladder': ({ main, accent }) => [
    ...legs(56, 60, 128, main, 5),
    ...[26, 54, 82, 108].map((y) => block([0, y, 26], [50, 4, 8], main, 1)),
    block([0, 128, 0], [60, 5, 62], main, 2),
    drum([0, 133, 0], 14, 22, accent, 16),
  ],
} satisfies Builds;
