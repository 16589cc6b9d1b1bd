import type { PlantTone } from '#assets/rooms/art/look';
import type { Paint } from '#assets/rooms/art/paints';
import { gull } from '../../people/gull';
import { disc, group, oval, path } from '../../ui/draw';
import { blossom, foliage } from '../shapes/plants';
import { along, type Builds, ball, block, card, drum, glow, type Kit, legs, prop, type Solid } from './kit';

/** A gramophone's horn. Its narrow end is at 0, and it opens to the upper left. */
export const horn = ([light, base, deep]: Paint): string =>
  path('M-4 4Q-20 -12 -48 -10L-12 -58Q-10 -28 5 -5Z', { fill: base }) +
  oval(0, 0, 12, 30, { fill: deep, stroke: light, thick: 4, move: 'translate(-30 -34) rotate(37)' });

const toneOf = ([light, base, deep]: Paint): PlantTone => ({ light, base, deep });
const fresh: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const water: Paint = ['#c9f3f7', '#7fd3e2', '#4ba9c6'];

/** Leaves in a ball, with what blooms in them. */
export const leaves = (
  x: number,
  y: number,
  z: number,
  radius: number,
  paint: Paint,
  blooms: readonly string[] = [],
  seed = 3,
): Solid =>
  card(
    [x, y, z],
    radius * 2,
    radius * 1.8,
    () =>
      foliage(0, -radius * 0.85, radius, toneOf(paint), seed) +
      blooms
        .map((colour, i) =>
          blossom(
            Math.cos(i * 2.4) * radius * 0.62,
            -radius * 0.9 + Math.sin(i * 2.4) * radius * 0.5,
            radius * 0.13,
            colour,
          ),
        )
        .join(''),
  );

/** What grows beside a pond, 66 wide. */
export const cattails = (leaf: Paint): Solid[] =>
  along(9, 66).map((x, i) =>
    card(
      [x, 0, i % 3],
      20,
      120,
      () =>
        path(`M0 0Q${x * 0.2} -50 ${x * 0.5} ${-72 - (i % 3) * 16}`, {
          stroke: leaf[i % 2 ? 1 : 2],
          thick: 5,
        }) +
        (i % 2
          ? path(`M${x * 0.44} ${-66 - (i % 3) * 16}L${x * 0.5} ${-88 - (i % 3) * 16}`, {
              stroke: '#8c5535',
              thick: 9,
            })
          : ''),
    ),
  );

/** A gull, this many centimetres high. It looks to the left if `way` is -1. */
export const standingGull = (at: Solid['at'], height: number, way: -1 | 1 = 1): Solid =>
  card(at, height * 1.6, height, (ink) => {
    const size = height / 118;
    return group({ move: `scale(${way * size} ${size}) translate(-16 -45)` }, gull(ink));
  });

const pickets = (width: number, height: number, { main, accent }: Kit): Solid[] =>
  along(Math.round(width / 15), width).map((x, i) =>
    block([x, 0, 0], [12, height + (i % 2) * 5, 3], i % 4 === 3 ? accent : main, 2),
  );

/** A jar with a belly and a neck. */
const jar = (x: number, z: number, height: number, paint: Paint): Solid[] => [
  drum([x, 0, z], 12, 6, paint, 9),
  ball([x, 3, z], 20, paint, height / 50),
  drum([x, height * 0.76, z], 9, height * 0.24, paint, 13),
];

/** The round basin of a fountain. */
const pool = ({ main, accent, isOld }: Kit, radius: number): Solid[] => [
  drum([0, 0, 0], radius, 24, main),
  drum([0, 23, 0], radius + 4, 6, accent),
  drum([0, 29, 0], radius - 8, 0.6, isOld ? accent : water),
];

const ripple = (x: number, y: number, z: number): Solid =>
  card([x, y, z], 44, 8, () =>
    path('M-20 -2Q-10 -8 0 -3T20 -4', { stroke: '#ffffff', thick: 2.6, opacity: 0.8 }),
  );

/** Builds a path that leads away from the viewer, row by row. */
const slabs = (count: number, depth: number, make: (z: number, index: number) => Solid[]): Solid[] =>
  along(count, depth).flatMap(make);

export const outdoors = {
  'fence/pickets': (kit) => [
    ...[22, 56].map((y) => block([0, y, -3], [1180, 6, 3], kit.trim)),
    ...pickets(1180, 74, kit),
  ],
  'fence/hedge': ({ main, trim }) => [
    block([0, 0, 0], [1180, 16, 26], trim, 3),
    ...along(21, 1160).map((x, i) => leaves(x, 8, 2, 42, main, [], i)),
  ],
  'fence/stones': ({ main, accent }) => [
    ...along(20, 1180).flatMap((x, i) =>
      [0, 1, 2].map((row) =>
        block([x + (row % 2) * 24, row * 20, 0], [56, 19, 24], (i * 7 + row * 3) % 5 ? main : accent, 6),
      ),
    ),
    block([0, 60, 0], [1190, 9, 32], accent, 4),
  ],
  'pavilion/wooden': (kit) => [
    drum([0, 0, 0], 116, 14, kit.trim),
    ...[-1, 1].flatMap((side) => [
      block([side * 92, 13, 38], [9, 176, 9], kit.main, 2),
      block([side * 74, 13, -54], [9, 176, 9], kit.main, 2),
      block([side * 84, 44, -8], [5, 6, 88], kit.main),
      ...along(5, 84).map((z) => block([side * 84, 14, z - 8], [4, 32, 4], kit.main)),
    ]),
    block([0, 44, -56], [150, 6, 5], kit.main),
    drum([0, 188, 0], 134, 12, kit.main, 128),
    drum([0, 199, 0], 130, 66, kit.accent, 16),
    ball([0, 262, 0], 12, kit.trim),
  ],
  'pavilion/greenhouse': (kit) => [
    block([0, 0, 0], [220, 26, 130], kit.trim, 3),
    ...along(5, 214).map((x) => block([x, 26, 62], [6, 140, 5], kit.main)),
    card(
      [0, 26, 58],
      214,
      140,
      (ink) =>
        `<rect x="-107" y="-140" width="214" height="140" fill="${ink.down('#d8f5f2', '#9fd9d2')}" opacity="0.75"/>`,
    ),
    ...[-70, -24, 26, 72].map((x, i) =>
      leaves(x, 24, 50, 30, fresh, i % 2 ? kit.accent : [kit.accent[0]], i),
    ),
    ...[0, 1, 2, 3].map((i) =>
      block([0, 164 + i * 13, 0], [230 - i * 50, 14, 140 - i * 20], i % 2 ? kit.accent : kit.main, 4),
    ),
  ],
  'pavilion/tent': (kit) => [
    ...[-1, 1].flatMap((side) => [-50, 50].map((z) => drum([side * 96, 0, z], 3, 176, kit.trim))),
    ...along(10, 200).map((x, i) => block([x, 158, 54], [20, 24, 3], i % 2 ? kit.main : kit.accent, 6)),
    ...[0, 1, 2, 3, 4].map((i) =>
      block([0, 178 + i * 14, 0], [216 - i * 44, 15, 120 - i * 24], i % 2 ? kit.accent : kit.main, 5),
    ),
    ...[-1, 1].map((side) => block([side * 90, 30, -48], [24, 140, 6], kit.main, 5)),
    block([0, 0, -14], [136, 24, 48], kit.trim, 3),
    block([0, 24, -14], [132, 12, 46], kit.accent, 5),
    block([0, 34, -34], [132, 32, 10], kit.accent, 5),
  ],
  'facade/cottage': (kit) => house(kit, 'thatched'),
  'facade/tiled': (kit) => house(kit, 'tiled'),
  'facade/studio': (kit) => house(kit, 'glass'),
  'fountain/bowl': (kit) => pool(kit, 92),
  'fountain/clover': (kit) => [
    ...pool(kit, 88),
    ...[-1, 1].map((side) => drum([side * 78, 0, 30], 30, 34, kit.trim, 34)),
    ...(kit.isOld
      ? []
      : [-1, 1].map((side) => leaves(side * 78, 30, 32, 30, fresh, [kit.accent[0], kit.accent[1]], 4))),
  ],
  'fountain/square': (kit) => [
    block([0, 0, 0], [184, 26, 130], kit.main, 5),
    block([0, 26, 0], [176, 0.6, 122], kit.isOld ? kit.accent : water, 0.2),
    // The rim is higher than the water, or it looks like a table with a glass top.
    ...[-1, 1].flatMap((side) => [
      block([0, 25, side * 63], [192, 11, 12], kit.accent, 3),
      block([side * 90, 25, 0], [12, 11, 114], kit.accent, 3),
    ]),
    ...(kit.isOld ? [] : [ripple(-52, 27, 24), ripple(56, 27, -4)]),
  ],
  // These stand in the basins above, and the tops below stand on them.
  'fountain/column': (kit) => [
    drum([0, 0, 0], 17, 12, kit.trim),
    drum([0, 12, 0], 10, 50, kit.main, 8),
    drum([0, 60, 0], 14, 13, kit.main, 52),
    drum([0, 73, 0], 47, 0.6, kit.isOld ? kit.main : water),
  ],
  'fountain/fish': (kit) => [
    drum([0, 0, 0], 22, 26, kit.trim, 17),
    ball([0, 24, 0], 23, kit.main, 0.9),
    prop('tropical-fish', 0, 30, 12, 56),
  ],
  'fountain/pots': ({ main, accent, isOld }) => [
    ...jar(0, -8, 74, accent),
    ...[-36, 36].flatMap((x) => [
      ...jar(x, 0, 46, main),
      ...(isOld ? [] : [drum([x, 46, 0], 10, 0.6, water)]),
    ]),
  ],
  'fountain/top-ball': (kit) => [
    drum([0, 0, 0], 5, 24, kit.main),
    drum([0, 22, 0], 8, 9, kit.main, 26),
    ball([0, 30, 0], 11, kit.accent),
  ],
  'fountain/top-bird': (kit) => [drum([0, 0, 0], 9, 22, kit.main, 20), prop('dove', 0, 18, 4, 46)],
  'fountain/top-flower': (kit) => [drum([0, 0, 0], 4, 34, kit.main), prop('lotus', 0, 22, 4, 46)],
  'path/slabs': ({ main, accent }) =>
    slabs(8, 340, (z, i) =>
      [-1, 1].map((side) =>
        block(
          [side * (20 + (i % 2) * side * 5), 0, z],
          [i % 2 === (side + 1) / 2 ? 50 : 38, 2, 38],
          (i + side) % 3 ? main : accent,
          1,
        ),
      ),
    ),
  'path/bricks': ({ main, trim }) => [
    block([0, 0, 0], [96, 1.4, 340], trim, 0.5),
    ...slabs(20, 334, (z, i) =>
      along(4, 86).map((x) =>
        block(
          [x + (i % 2 ? 4 : -4), 1, z],
          [20, 1.2, 15],
          (i + Math.round(x)) % 3 ? main : [main[0], main[0], main[1]],
          0.5,
        ),
      ),
    ),
  ],
  'path/boards': ({ main, trim }) => [
    ...[-1, 1].map((side) => block([side * 44, 0, 0], [6, 3, 340], trim)),
    ...slabs(15, 336, (z, i) => [
      block([0, 2, z], [104, 2, 20], i % 3 ? main : [main[0], main[0], main[1]], 1),
    ]),
  ],
  'water/jet': () => [
    drum([0, 0, 0], 3, 40, water, 8),
    ball([0, 34, 0], 10, water, 0.7),
    ...[-1, 1].flatMap((side) =>
      [0, 1, 2, 3].map((i) => ball([side * (11 + i * 8), 34 - i * i * 3.4, 0], 4.5 - i * 0.5, water, 1.3)),
    ),
  ],
  'parasol/round': ({ main, trim, accent }) => [
    drum([0, 0, 0], 22, 8, trim),
    drum([0, 8, 0], 3, 196, trim),
    ...[0, 1, 2, 3].map((i) =>
      drum([0, 166 + i * 9, 0], 96 - i * 24, 10, i % 2 ? accent : main, 74 - i * 23),
    ),
    ball([0, 204, 0], 5, trim),
  ],
  'parasol/square': ({ main, trim, accent }) => [
    block([0, 0, 0], [40, 8, 40], trim),
    block([0, 8, 0], [6, 190, 6], trim),
    ...along(8, 176).map((x, i) => block([x, 160, 74], [22, 16, 3], i % 2 ? accent : main, 5)),
    ...[0, 1, 2].map((i) =>
      block([0, 174 + i * 12, 0], [180 - i * 56, 13, 150 - i * 46], i % 2 ? accent : main, 4),
    ),
  ],
  'parasol/straw': ({ main, trim, accent }) => [
    drum([0, 0, 0], 16, 8, accent),
    drum([0, 8, 0], 4, 190, trim),
    ...[0, 1, 2].map((i) => drum([0, 150 + i * 18, 0], 98 - i * 27, 24, main, 60 - i * 26)),
  ],
  'planter/boxes': ({ main, accent, isOld }) => [
    block([0, 0, 0], [96, 34, 34], main, 4),
    ...[-30, 0, 30].map((x, i) =>
      leaves(x, 26, 4, 25, fresh, isOld ? [] : [accent[0], accent[1], accent[0]], i + 2),
    ),
  ],
  'planter/pots': ({ main, trim, accent, isOld }) =>
    [
      [-30, 24, 0],
      [24, 34, -8],
      [2, 18, 20],
    ].flatMap(([x, h, z], i) => [
      drum([x!, 0, z!], h! * 0.42, h!, i % 2 ? trim : main, h! * 0.62),
      leaves(x!, h! - 6, z! + 2, h! * 0.9, fresh, isOld ? [] : accent, i + 5),
    ]),
  'planter/lavender': ({ main, accent, isOld }) => [
    drum([0, 0, 0], 24, 38, main, 32),
    ...along(7, 60).map((x, i) =>
      prop(isOld ? 'wilted-flower' : 'hyacinth', x, 30 + (i % 2) * 6, 8 - Math.abs(x) * 0.2, 42),
    ),
    drum([0, 24, 0], 29, 6, accent),
  ],
  'tree/round': ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 13, 130, trim, 8),
    ...(isOld
      ? []
      : [
          leaves(-46, 92, 0, 62, main, [], 5),
          leaves(48, 98, 2, 60, main, [], 8),
          leaves(0, 120, 4, 78, main, [...accent, ...accent], 2),
        ]),
  ],
  'statue/woman': ({ main, trim }) => [
    block([0, 0, 0], [46, 40, 46], trim, 3),
    block([0, 40, 0], [54, 6, 54], main),
    drum([0, 46, 0], 19, 62, main, 10),
    ball([0, 100, 0], 14, main, 1.2),
    ball([0, 130, 0], 10, main, 1.2),
    drum([14, 108, 6], 4, 36, main),
    prop('dove', 18, 140, 8, 26),
  ],
  'statue/bust': ({ main, trim, accent }) => [
    block([0, 0, 0], [46, 8, 46], trim, 2),
    block([0, 8, 0], [36, 52, 36], trim, 1),
    block([0, 60, 0], [46, 7, 46], trim, 2),
    card([0, 66, 6], 60, 80, (ink) => {
      const stone = { fill: ink.slant(main[0], main[1], main[2]), stroke: main[2], thick: 1.6 };
      const leaf = 'M0 0Q-7 -5 -3 -13Q5 -9 0 0Z';
      return [
        // Neck and shoulders, which end in a small foot.
        path('M-8 0H8L6 -6Q28 -8 28 -26Q20 -33 8 -34V-44H-8V-34Q-20 -33 -28 -26Q-28 -8 -6 -6Z', stone),
        path('M-20 -30Q-8 -14 14 -9', { stroke: main[2], thick: 2, opacity: 0.7 }),
        ...[-15, 15].map((x) => disc(x, -55, 3.5, stone)),
        path('M-15 -60Q-15 -38 0 -36Q15 -38 15 -60Q14 -77 0 -77Q-14 -77 -15 -60Z', stone),
        path('M-9 -58H-4M4 -58H9M0 -58L-2 -49H1M-4 -44Q0 -42 4 -44', { stroke: main[2], thick: 2.2 }),
        // A wreath of laurel.
        ...[-1, 1].flatMap((side) =>
          [0, 1, 2].map((i) =>
            path(leaf, {
              fill: accent[i % 2],
              stroke: accent[2],
              thick: 1,
              move: `translate(${side * (17 - i * 6)} ${-62 - i * 3}) scale(${side} 1) rotate(${-10 - i * 22})`,
            }),
          ),
        ),
      ].join('');
    }),
  ],
  'statue/palette': ({ main, trim }) => [
    block([0, 0, 0], [54, 28, 44], trim, 3),
    drum([0, 28, 0], 6, 42, main),
    prop('artist-palette', 0, 62, 6, 76),
  ],
  'easel/tripod': ({ main, trim, accent, isOld }) => [
    ...[-1, 1].map((side) => block([side * 22, 0, 6], [5, 150, 5], trim)),
    block([0, 0, -16], [5, 142, 5], trim),
    block([0, 46, 10], [74, 5, 9], main),
    block([0, 51, 10], [66, 70, 3], [accent[0], accent[0], accent[1]], 1),
    ...(isOld ? [] : [prop('sunflower', -6, 58, 13, 48)]),
  ],
  'easel/table': ({ main, trim, accent, isOld }) => [
    ...legs(70, 44, 62, trim),
    block([0, 60, 0], [78, 8, 50], main, 2),
    block([0, 68, -6], [64, 62, 4], [accent[0], accent[0], accent[1]], 1),
    ...(isOld ? [] : [prop('sunrise-over-mountains', 0, 74, -2, 50), prop('artist-palette', 26, 68, 16, 22)]),
  ],
  'easel/studio': ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [70, 8, 56], trim, 3),
    ...[-1, 1].map((side) => block([side * 12, 8, -4], [6, 150, 6], trim)),
    block([0, 40, 2], [62, 6, 12], main),
    block([0, 46, 2], [84, 64, 4], [accent[0], accent[0], accent[1]], 1),
    block([0, 110, 2], [30, 6, 9], main),
    ...(isOld ? [] : [prop('tulip', -18, 52, 6, 46), prop('hibiscus', 18, 52, 6, 42)]),
  ],
  'decor/birdhouse': ({ main, trim, accent }) => [
    block([0, 0, 0], [7, 130, 7], trim),
    block([0, 128, 0], [44, 38, 38], main, 2),
    ...[0, 1, 2].map((i) => block([0, 166 + i * 7, 0], [56 - i * 18, 8, 48], accent, 2)),
    card([0, 140, 20], 16, 16, () => disc(0, -7, 7, { fill: '#5b4a58' })),
    prop('bird', 22, 160, 26, 24),
  ],
  'decor/swing': ({ main, trim, accent }) => [
    ...[-1, 1].flatMap((side) => [
      block([side * 62, 0, 0], [8, 172, 8], trim, 2),
      drum([side * 34, 40, 0], 1.4, 126, accent),
    ]),
    block([0, 166, 0], [140, 9, 10], trim, 3),
    block([0, 36, 0], [80, 6, 34], main, 3),
    block([0, 42, -8], [38, 28, 12], accent, 6),
  ],
  'decor/gramophone': ({ main, trim, accent }) => [
    ...legs(44, 44, 52, trim),
    block([0, 50, 0], [52, 20, 46], main, 2),
    drum([0, 70, 0], 18, 3, accent),
    card(
      [10, 72, 6],
      84,
      70,
      () =>
        path('M4 -2C22 -2 22 -10 14 -18', { stroke: trim[2], thick: 6 }) +
        group({ move: 'translate(13 -17) scale(0.9)' }, horn(trim)),
    ),
  ],
} satisfies Builds;

/** The front of a low house: walls, door, two windows, a roof that slopes towards the viewer. */
function house(kit: Kit, roof: 'thatched' | 'tiled' | 'glass'): Solid[] {
  const { main, trim, accent, isOld } = kit;
  const pane: Paint = isOld ? accent : ['#dff6fb', '#a9dcee', '#7bb9d6'];
  const window = (x: number, width: number): Solid[] => [
    block([x, 68, 21], [width + 16, 98, 3], trim, 2),
    block([x, 76, 23], [width, 82, 2], pane, 1),
    block([x, 76, 25], [4, 82, 1], trim, 0.4),
    block([x, 116, 25], [width, 4, 1], trim, 0.4),
    ...(roof === 'glass'
      ? []
      : [-1, 1].map((side) => block([x + side * (width / 2 + 22), 70, 22], [25, 92, 3], accent, 1.5))),
    block([x, 52, 28], [width + 10, 16, 14], trim, 2),
    ...(isOld
      ? []
      : along(4, width).map((at, i) => leaves(x + at, 60, 31, 15, fresh, [accent[0], accent[1]], i))),
  ];
  const roofs: Record<typeof roof, Solid[]> = {
    thatched: [0, 1, 2, 3, 4].map((i) =>
      block([0, 208 + i * 20, 12 - i * 8], [560 - i * 34, 26, 70], accent, 11),
    ),
    tiled: [0, 1, 2, 3, 4, 5].flatMap((row) =>
      along(18 - row, 548 - row * 30).map((x) =>
        block(
          [x, 208 + row * 15, 16 - row * 7],
          [29, 18, 50],
          row % 2 ? accent : [accent[0], accent[1], accent[1]],
          5,
        ),
      ),
    ),
    glass: [
      ...[0, 1, 2, 3].map((i) =>
        block(
          [0, 208 + i * 24, 10 - i * 8],
          [540 - i * 20, 25, 54],
          i % 2 ? pane : [pane[0], pane[0], pane[1]],
          2,
        ),
      ),
      ...along(8, 520).map((x) => block([x, 208, 38], [5, 96, 3], trim)),
    ],
  };
  return [
    block([0, 0, 0], [520, 212, 40], main, 2),
    ...(roof === 'tiled'
      ? [0, 1, 2, 3, 4, 5, 6, 7].map((i) =>
          block(
            [((i * 137) % 460) - 230, 20 + ((i * 53) % 170), 20],
            [30, 11, 1],
            [main[0], main[0], main[1]],
            1,
          ),
        )
      : []),
    ...(roof === 'thatched'
      ? [-254, -90, 90, 254]
          .map((x) => block([x, 0, 21], [11, 210, 3], trim))
          .concat(block([0, 196, 21], [520, 11, 3], trim))
      : []),
    block([0, 0, 0], [532, 24, 46], trim, 3),
    block([0, 0, 23], [86, 176, 4], trim, 4),
    block([0, 4, 26], [70, 164, 3], accent, 3),
    block([0, 96, 28], [42, 52, 2], isOld ? trim : ['#fff6cf', '#ffe39a', '#ecb55c'], 3),
    ball([25, 78, 30], 4, trim),
    ...window(-160, roof === 'glass' ? 150 : 84),
    ...window(160, roof === 'glass' ? 150 : 84),
    ...roofs[roof],
    ...(isOld ? [] : [glow([0, 122, 36], 60)]),
  ];
}
