import type { Paint } from '#assets/rooms/art/paints';
import { standingHorse } from '#tools/art/people/horse';
import { straw } from '#tools/art/rooms/builds/hay';
import {
  along,
  type Build,
  type Builds,
  ball,
  block,
  card,
  drum,
  glow,
  type Kit,
  prop,
  type Solid,
  withoutShadow,
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { wheel } from '#tools/art/rooms/builds/vehicles';
import { box, disc, group, type Ink, oval, path, starPath } from '#tools/art/ui/draw';

const leaf: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];

const posts = (count: number, make: (x: number, i: number) => Solid[]): Solid[] =>
  along(count, 1500).flatMap(make);

/** Two posts with bars between them, up to a height of 70 centimetres. */
const hurdle =
  (post: (x: number, kit: Kit) => Solid[], bars: (kit: Kit) => Solid[]): Build =>
  (kit) => [...bars(kit), ...[-62, 62].flatMap((x) => post(x, kit))];

const pole = (y: number, one: Paint, two: Paint): Solid[] =>
  along(6, 118).map((x, i) => block([x, y, 0], [20, 8, 8], i % 2 ? one : two, 2));

const bow = (fill: string, width: number): string =>
  path('M-88 0C-150 -90 -128 -286 0 -290C128 -286 150 -90 88 0', { stroke: fill, thick: width });

/** Stands on its ends, 310 centimetres high. */
const horseshoe = (ink: Ink, main: Paint, nails: string): string =>
  [
    group({ move: 'translate(5 4)' }, bow(main[2], 46)),
    bow(ink.down(main[0], main[1]), 44),
    ...Array.from({ length: 9 }, (_, i) => {
      const angle = Math.PI * (0.98 + (i * 1.04) / 8);
      return disc(Math.round(113 * Math.cos(angle)), Math.round(-150 + 138 * Math.sin(angle)), 7, {
        fill: nails,
      });
    }),
  ].join('');

/** The gate, in the shape of a horseshoe. */
const gate =
  (nails: string): Build =>
  ({ main, trim }) => [
    ...[-88, 88].map((x) => block([x, 0, 0], [62, 16, 44], trim, 3)),
    card([0, 12, 0], 330, 320, (ink) => horseshoe(ink, main, nails)),
  ];

const stable =
  (roof: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [300, 168, 60], kit.main, 2),
    ...along(15, 294).map((x) => block([x, 4, 30.5], [1.6, 160, 1], kit.trim, 0.3)),
    ...[-92, 0, 92].map((x) => card([x, 0, 34], 80, 130, () => halfDoor(kit))),
    block([0, 146, 31], [306, 12, 3], kit.trim, 1),
    ...roof(kit),
  ];

/** A stable door whose upper half is open. */
const halfDoor = (kit: Kit): string =>
  box(-34, -122, 68, 122, 3, { fill: kit.trim[0], stroke: kit.trim[2], thick: 2 }) +
  box(-28, -116, 56, 56, 2, { fill: '#5a3a3c' }) +
  box(-28, -58, 56, 58, 2, { fill: kit.accent[1] }) +
  path('M-24 -4L24 -54M24 -4L-24 -54', { stroke: kit.trim[0], thick: 5 });

/** Makes a seat at each place of the stand: six in each of the three rows. */
const seats = (make: (x: number, row: number, i: number) => Solid[]): Solid[] =>
  [0, 1, 2].flatMap((row) => along(6, 264).flatMap((x, i) => make(x, row, i)));

/** Returns where the bench of a row is. Row 0 is the lowest one. */
const bench = (row: number) => ({ y: 36 + row * 38, z: 40 - row * 36 });

const stand = (kit: Kit): Solid[] => [
  ...[0, 1, 2].flatMap((row) => [
    block([0, 0, bench(row).z], [290, 34 + row * 38, 35], row % 2 ? kit.trim : kit.main, 2),
  ]),
  ...[-144, 144].flatMap((x) => [
    block([x, 0, -46], [9, 250, 9], kit.trim, 2),
    block([x, 0, 60], [8, 70, 8], kit.trim, 2),
  ]),
];

const saddle = (ink: Ink, main: Paint, trim: Paint): string =>
  path('M-44 0Q-46 -34 -36 -58H40Q50 -30 46 0Q0 12 -44 0Z', { fill: main[1], stroke: trim[1], thick: 5 }) +
  path('M-30 -50Q-34 -72 -22 -74Q0 -54 28 -74Q42 -78 40 -52Q30 -22 4 -20Q-22 -22 -30 -50Z', {
    fill: ink.down('#b57a50', '#7a4529'),
    stroke: '#5f3623',
    thick: 3,
  }) +
  path('M2 -24V14', { stroke: '#5f3623', thick: 4 }) +
  disc(2, 20, 8, { stroke: '#c3d0d6', thick: 4 });

/** A saddle and a horse's other gear, on what `support` draws. */
const tack =
  (support: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...support(kit),
    card([0, 66, 12], 100, 90, (ink) => saddle(ink, kit.main, kit.accent)),
    drum([46, 40, 14], 1.4, 34, kit.trim),
    card([46, 12, 15], 30, 40, () => disc(0, -18, 14, { stroke: kit.accent[1], thick: 5 })),
  ];

const juryTable =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, -4], [150, 70, 50], kit.main, 3),
    block([0, 70, -2], [162, 5, 64], kit.trim, 2),
    ...front(kit),
  ];

/** The ground on which the horses compete. */
const ring =
  (draw: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [700, 1.2, 290], kit.trim, 0.5),
    block([0, 1.2, 0], [678, 0.6, 272], kit.main, 0.3),
    ...draw(kit),
  ];

/** Decorations on a cord that hangs from hooks 500 cm apart. `piece` is only called for odd `i`. */
const garland =
  (piece: (x: number, y: number, i: number, kit: Kit) => string): Build =>
  (kit) => [
    card([0, 0, 0], 1500, 130, () => {
      const fall = (x: number) => -104 + 76 * (1 - (((x + 2250) % 500) / 250 - 1) ** 2);
      const line = Array.from({ length: 61 }, (_, i) => -750 + i * 25);
      return (
        path(`M${line.map((x) => `${x} ${Math.round(fall(x))}`).join('L')}`, {
          stroke: kit.trim[1],
          thick: 3.5,
        }) + line.map((x, i) => (i % 2 ? piece(x, Math.round(fall(x)), i, kit) : '')).join('')
      );
    }),
  ];

const tones = ({ main, trim, accent }: Kit): readonly Paint[] => [main, accent, trim];

export const builds: Builds = {
  horse: () => [card([0, 0, 0], 300, 320, (ink) => group({ move: 'scale(0.662)' }, standingHorse(ink)))],
  horseshoe: gate('#fff6d8'),
  rustyHorseshoe: (kit) => [
    ...gate('#7b6a55')(kit),
    leaves(-92, 8, 30, 34, ['#a8c06a', '#748f48', '#4d6638'], [], 3),
  ],
  railFence: ({ main, trim }) => [
    ...[30, 60].map((y) => block([0, y, -2], [1500, 9, 4], main, 2)),
    ...posts(13, (x) => [block([x, 0, 3], [12, 84, 9], main, 3), ball([x, 82, 3], 8, trim)]),
  ],
  crossFence: ({ main, trim }) => [
    block([0, 72, 0], [1500, 8, 7], main, 2),
    ...posts(11, (x) => [
      withoutShadow(
        card([x, 0, 0], 140, 76, () => path('M-62 -4L62 -72M62 -4L-62 -72', { stroke: main[1], thick: 8 })),
      ),
      block([x + 68, 0, 4], [12, 86, 9], trim, 3),
    ]),
  ],
  ropeFence: ({ main, trim, accent }) => [
    ...posts(12, (x) => [
      drum([x, 0, 4], 6, 74, main, 5),
      ball([x, 72, 4], 9, accent),
      card([x + 62, 20, 2], 130, 60, () =>
        path('M-62 -46Q0 -22 62 -46M-62 -26Q0 -2 62 -26', { stroke: trim[1], thick: 7 }),
      ),
    ]),
  ],
  stripedHurdle: hurdle(
    (x, { main, trim }) => [
      block([x, 0, 0], [11, 92, 11], trim, 2),
      block([x, 0, 0], [26, 6, 50], trim, 2),
      ball([x, 90, 0], 7, main),
    ],
    ({ main, accent }) => [...pole(62, main, accent), ...pole(40, accent, main), ...pole(18, main, accent)],
  ),
  hedgeHurdle: hurdle(
    (x, { trim, accent }) => [
      block([x, 0, 0], [12, 84, 12], trim, 2),
      block([x, 84, 0], [18, 5, 18], accent, 2),
    ],
    ({ main, accent, isOld }) => [
      block([0, 0, 0], [116, 24, 28], main, 3),
      ...along(5, 108).map((x, i) => leaves(x, 18, 6, 18, leaf, isOld ? [] : [accent[0], accent[1]], i)),
      block([0, 62, 0], [118, 8, 8], main, 3),
    ],
  ),
  wallHurdle: hurdle(
    (x, { trim, accent }) => [
      block([x, 0, 0], [24, 70, 26], trim, 3),
      block([x, 70, 0], [30, 7, 32], accent, 2),
      drum([x, 77, 0], 7, 12, accent, 3),
    ],
    ({ main, accent }) => [
      ...[0, 1, 2].flatMap((row) =>
        along(5, 110).map((x, i) => block([x, row * 15, 0], [21, 14, 18], (i + row) % 3 ? main : accent, 2)),
      ),
      ...pole(58, main, accent),
    ],
  ),
  starHurdle: hurdle(
    (x, { trim, accent }) => [
      block([x, 0, 0], [10, 96, 10], trim, 2),
      card([x, 74, 7], 46, 46, () =>
        path(starPath(0, -20, 5, 22, 10), { fill: accent[1], stroke: accent[2], thick: 2 }),
      ),
    ],
    ({ main, accent, trim }) => [
      ...pole(60, main, trim),
      block([0, 20, 0], [112, 26, 6], main, 3),
      ...along(4, 104).map((x) => ball([x, 26, 5], 6, accent)),
    ],
  ),
  whiteStable: stable(({ accent, trim }) => [
    ...[0, 1, 2, 3].map((i) => block([0, 166 + i * 15, 6 - i * 8], [330 - i * 26, 17, 84], accent, 3)),
    block([0, 222, -10], [46, 34, 36], trim, 2),
    ...[0, 1].map((i) => block([0, 256 + i * 9, -10], [60 - i * 28, 10, 46], accent, 2)),
  ]),
  woodStable: stable(({ accent, trim }) => [
    ...[0, 1, 2, 3, 4].map((i) => block([0, 164 + i * 16, 8 - i * 7], [336 - i * 14, 22, 84], accent, 10)),
    ...[-60, 60].flatMap((x) => [
      block([x, 186, 36], [48, 34, 20], trim, 2),
      drum([x, 192, 47], 9, 20, warm),
    ]),
  ]),
  tentStable: stable(({ main, trim, accent }) => [
    ...along(12, 318).map((x, i) => block([x, 150, 42], [26, 24, 4], i % 2 ? main : accent, 8)),
    ...[0, 1, 2, 3].map((i) =>
      block([0, 172 + i * 16, 6], [320 - i * 70, 18, 80 - i * 12], i % 2 ? main : accent, 5),
    ),
    drum([0, 236, 6], 2.4, 40, trim),
    card([18, 256, 8], 46, 24, () => path('M-16 -22L26 -12L-16 -2Z', { fill: accent[1] })),
  ]),
  flagLamps: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 14, 10, trim),
    drum([0, 10, 0], 4, 270, main),
    block([0, 268, 0], [70, 6, 6], main, 2),
    ...[-28, 0, 28].flatMap((x) => [drum([x, 250, 4], 10, 18, isOld ? trim : warm, 7)]),
    card([30, 170, 2], 64, 80, () => path('M-26 -78H26V-12L0 -24L-26 -12Z', { fill: accent[1] })),
    ...(isOld ? [] : [glow([0, 254, 10], 84)]),
  ],
  jarLamps: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 16, 20, trim, 12),
    block([0, 18, 0], [10, 246, 10], main, 3),
    ...[-1, 1].flatMap((side) => [
      block([side * 26, 252, 0], [52, 7, 7], main, 3),
      drum([side * 44, 236, 0], 1.2, 16, trim),
      drum([side * 44, 206, 0], 11, 30, isOld ? trim : warm, 9),
      drum([side * 44, 236, 0], 12, 6, accent),
      ...(isOld ? [] : [glow([side * 44, 222, 0], 58)]),
    ]),
  ],
  moonLamps: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 18, 8, trim, 9),
    drum([0, 8, 0], 4, 222, main),
    ball([0, 230, 0], 24, isOld ? trim : warm),
    drum([0, 226, 0], 16, 7, accent),
    card(
      [0, 180, 4],
      70,
      30,
      () =>
        path('M0 -14L-32 -28V-2ZM0 -14L32 -28V-2Z', { fill: accent[1] }) +
        disc(0, -14, 6, { fill: accent[0] }),
    ),
    ...(isOld ? [] : [glow([0, 252, 10], 92)]),
  ],
  saddleStand: tack(({ trim }) => [
    ...[-24, 24].flatMap((x) => [
      block([x, 0, 7], [6, 80, 6], trim, 1),
      block([x, 0, -14], [6, 80, 6], trim, 1),
    ]),
    block([0, 76, 0], [70, 10, 22], trim, 4),
  ]),
  saddleBarrel: tack(({ trim, accent }) => [
    drum([0, 0, 0], 26, 40, trim, 31),
    drum([0, 40, 0], 31, 38, trim, 26),
    ...[12, 62].map((y) => drum([0, y, 0], 30.5, 5, accent)),
  ]),
  saddleTrunk: tack(({ main, trim, accent }) => [
    block([0, 0, 0], [92, 44, 46], trim, 3),
    block([0, 44, 0], [94, 16, 48], trim, 6),
    ...[-30, 30].flatMap((x) => [
      block([x, 2, 24.5], [6, 58.5, 1], accent, 0.5),
      block([x, 60, 0], [6, 1, 50], accent, 0.5),
    ]),
    block([0, 60, 0], [50, 10, 24], main, 4),
  ]),
  cushions: (kit) =>
    seats((x, row, i) => [
      block([x, bench(row).y - 1, bench(row).z], [36, 8, 28], tones(kit)[(i + row) % 2]!, 3),
      block([x, bench(row).y + 6, bench(row).z - 12], [36, 18, 6], tones(kit)[(i + row) % 2]!, 3),
    ]),
  hayBales: (kit) =>
    seats((x, row, i) =>
      i % 2
        ? []
        : [
            block([x + 22, bench(row).y - 2, bench(row).z], [78, 20, 28], straw, 5),
            block([x + 22, bench(row).y + 18, bench(row).z], [64, 4, 26], tones(kit)[(i / 2 + row) % 3]!, 2),
          ],
    ),
  chairs: (kit) =>
    seats((x, row, i) => {
      const { y, z } = bench(row);
      const paint = tones(kit)[(i + row) % 2]!;
      return [
        block([x, y, z - 12], [34, 34, 5], paint, 8),
        ...[-12, 12].map((side) => block([x + side, y - 2, z + 6], [4, 9, 4], kit.trim, 1)),
        block([x, y + 6, z + 2], [36, 6, 26], paint, 3),
      ];
    }),
  tribune: stand,
  tribuneRoof: ({ main, trim }) => [
    ...along(11, 316).map((x, i) => block([x, 226, 46], [28, 24, 4], i % 2 ? main : trim, 8)),
    ...[0, 1, 2].map((i) =>
      block([0, 248 + i * 13, 0], [326 - i * 44, 15, 100 - i * 20], i % 2 ? trim : main, 4),
    ),
    ...[-130, 130].map((x) =>
      card(
        [x + 16, 282, 4],
        50,
        50,
        () =>
          path('M-16 0V-44', { stroke: trim[1], thick: 3.5 }) +
          path('M-15 -44L22 -34L-15 -24Z', { fill: main[1] }),
      ),
    ),
  ],
  sandRing: ring(({ accent }) => along(8, 640).map((x) => block([x, 1.8, 0], [3, 0.4, 264], accent, 0.1))),
  checkRing: ring(({ accent }) =>
    along(9, 664).flatMap((x, i) =>
      along(4, 264).flatMap((z, k) => ((i + k) % 2 ? [block([x, 1.8, z], [73, 0.4, 65], accent, 0.1)] : [])),
    ),
  ),
  roseRing: ring(({ accent, trim }) => [
    drum([0, 1.8, 0], 124, 0.4, accent),
    drum([0, 2.2, 0], 108, 0.4, trim),
    drum([0, 2.6, 0], 84, 0.4, accent),
    ...along(6, 620)
      .filter((x) => Math.abs(x) > 160)
      .map((x) => drum([x, 1.8, 0], 42, 0.4, accent)),
  ]),
  podium: ({ main, trim }) => [
    ...(
      [
        // The second, first and third place, each with its number.
        [-58, 30, 'M-6 -13Q-5 -18 0 -18Q7 -18 6 -12Q5 -8 -6 0H7'],
        [0, 46, 'M-5 -14L1 -18V0'],
        [58, 20, 'M-6 -17H6L0 -11Q8 -10 6 -4Q2 2 -7 -2'],
      ] as const
    ).flatMap(([x, high, digit]) => [
      block([x, 0, 0], [57, high, 52], main, 2),
      block([x, high - 3, 0], [59, 5, 55], trim, 2),
      card([x, high * 0.28, 28], 20, 20, () => path(digit, { stroke: trim[1], thick: 4 })),
    ]),
  ],
  goldCups: () => [
    prop('trophy', 0, 26, 0, 54),
    prop('2nd-place-medal', -58, 10, 0, 36),
    prop('3rd-place-medal', 58, 0, 0, 36),
  ],
  horseCups: ({ main, trim }) =>
    [
      [0, 26, 1],
      [-58, 10, 0.78],
      [58, 0, 0.78],
    ].flatMap(([x, y, size]) => [
      block([x!, y!, 0], [44 * size!, 12, 22], trim, 2),
      card([x!, y! + 14, 2], 48, 52, (ink) =>
        group({ move: `scale(${size! * 0.165})` }, horseshoe(ink, main, trim[2])),
      ),
    ]),
  rosettes: ({ main, accent, trim }) =>
    [
      [0, 26, 1],
      [-58, 10, 0.8],
      [58, 0, 0.8],
    ].flatMap(([x, y, size], i) => [
      card([x!, y!, 2], 50, 64, () =>
        group(
          { move: `scale(${size})` },
          path('M-8 -26L-16 0L-4 -8L0 0L4 -8L16 0L8 -26Z', { fill: [main, accent, trim][i]![2] }),
          path(starPath(0, -40, 12, 24, 19), { fill: [main, accent, trim][i]![1] }),
          disc(0, -40, 12, { fill: '#fff8e4' }),
          path(starPath(0, -40, 5, 8, 4), { fill: '#f5c44e' }),
        ),
      ),
    ]),
  drapedTable: juryTable(({ accent, trim }) => [
    ...along(7, 146).map((x) =>
      card([x, 46, 24], 30, 24, () => path('M-12 -20Q0 8 12 -20Z', { fill: accent[1] })),
    ),
    card([0, 8, 24], 40, 36, () =>
      path('M-10 0C-18 -10 -15 -30 0 -31C15 -30 18 -10 10 0', { stroke: trim[1], thick: 6 }),
    ),
  ]),
  plankTable: juryTable(({ trim, accent }) => [
    ...[16, 40].map((y) => block([0, y, 22], [148, 4, 2], trim, 1)),
    ...[-50, 0, 50].map((x) =>
      card([x, 14, 25], 30, 40, () => path(starPath(0, -18, 5, 15, 7), { fill: accent[1] })),
    ),
  ]),
  flowerTable: juryTable(({ main, accent }) => [
    ...along(8, 150).map((x, i) => leaves(x, 54, 25, 13, leaf, [accent[0], main[1], accent[1]], i)),
    prop('ribbon', 0, 14, 26, 36),
  ]),
  bells: ({ main, trim }) => [
    prop('bellhop-bell', -48, 0, 6, 24),
    prop('glass-of-milk', 0, 0, 8, 20),
    drum([48, 0, 0], 8, 20, main, 10),
    prop('bouquet', 48, 14, 2, 30),
    block([-20, 0, 10], [18, 1.5, 12], trim, 0.4),
  ],
  apples: ({ main }) => [
    drum([-44, 0, 4], 19, 9, main, 23),
    ...[-54, -44, -33].map((x, i) => prop('red-apple', x, 6 + (i % 2) * 5, 8, 17)),
    prop('carrot', 6, 0, 8, 26),
    prop('honey-pot', 48, 0, 4, 28),
  ],
  sweets: ({ main, trim }) => [
    drum([-40, 0, 4], 5, 10, trim),
    drum([-40, 10, 4], 22, 3, main),
    prop('cupcake', -40, 12, 8, 24),
    prop('teapot', 10, 0, 6, 26),
    prop('teacup-without-handle', 48, 0, 8, 18),
  ],
  scores: ({ main, trim }) =>
    [-48, 0, 48].flatMap((x, i) => [
      drum([x, 0, 16], 1.6, 18, trim),
      card(
        [x, 16, 18],
        34,
        30,
        () =>
          disc(0, -14, 15, { fill: '#fffaf0', stroke: main[1], thick: 4 }) +
          path(
            i === 1 ? 'M-6 -20V-8M0 -14a4 6 0 1 0 8 0a4 6 0 1 0 -8 0' : 'M4 -12a5 5 0 1 1 0 -4Q5 -6 -2 -5',
            { stroke: main[2], thick: 3 },
          ),
      ),
    ]),
  juryHats: ({ main, accent }) =>
    [-48, 0, 48].flatMap((x) => [
      drum([x, 0, 16], 20, 3, main),
      drum([x, 3, 16], 12, 17, main, 11),
      drum([x, 4, 16], 12.5, 5, accent),
    ]),
  scoreHearts: ({ trim }) =>
    [-48, 0, 48].flatMap((x, i) => [
      drum([x, 0, 16], 1.6, 16, trim),
      prop(i === 1 ? 'heart-with-ribbon' : 'red-heart', x, 13, 18, 28),
    ]),
  jury: () => [prop('owl', -48, 0, 0, 62), prop('goat', 0, 0, 0, 62), prop('dog-face', 48, 0, 0, 54)],
  shieldLogo: ({ main, trim, accent }) => [
    card(
      [0, 0, 4],
      120,
      110,
      (ink) =>
        path('M-46 -100H46V-50Q44 -14 0 0Q-44 -14 -46 -50Z', {
          fill: ink.down(main[0], main[1]),
          stroke: trim[1],
          thick: 8,
        }) + path('M-18 -22C-30 -42 -26 -80 0 -81C26 -80 30 -42 18 -22', { stroke: accent[1], thick: 11 }),
    ),
    ...[-32, 32].map((x) => drum([x, 100, 0], 1.6, 52, main)),
  ],
  boardLogo: ({ main, trim, accent }) => [
    block([0, 14, 0], [124, 66, 7], main, 4),
    block([0, 20, 4], [112, 54, 2], [main[0], main[0], main[1]], 3),
    prop('horse-face', 0, 22, 8, 50),
    ...[-44, 44].map((x) =>
      card([x, 34, 7], 24, 24, () => path(starPath(0, -12, 5, 11, 5), { fill: accent[1] })),
    ),
    ...[-44, 44].map((x) => drum([x, 78, 0], 1.6, 70, trim)),
  ],
  wreathLogo: ({ main, trim, accent }) => [
    ...Array.from({ length: 11 }, (_, i) => {
      const angle = (i / 11) * 2 * Math.PI;
      return leaves(
        Math.round(44 * Math.cos(angle)),
        38 + Math.round(40 * Math.sin(angle)),
        i % 2,
        16,
        leaf,
        [main[1], trim[0]],
        i,
      );
    }),
    prop('horse', 0, 26, 6, 56),
    drum([0, 78, -3], 1.6, 80, accent),
    card(
      [0, -4, 8],
      70,
      30,
      () =>
        path('M0 -16L-32 -30V-2ZM0 -16L32 -30V-2Z', { fill: accent[1] }) +
        disc(0, -16, 7, { fill: accent[0] }),
    ),
  ],
  bunting: garland((x, y, i, kit) =>
    path(`M${x - 17} ${y}H${x + 17}L${x} ${y + 40}Z`, { fill: tones(kit)[((i - 1) / 2) % 3]![1] }),
  ),
  pompoms: garland(
    (x, y, i, kit) =>
      disc(x, y + 13, i % 4 === 1 ? 17 : 12, { fill: tones(kit)[((i - 1) / 2) % 3]![1] }) +
      oval(x - 4, y + 7, 5, 3, { fill: '#ffffff', opacity: 0.5 }),
  ),
  ribbons: garland((x, y, i, kit) =>
    path(
      `M${x - 7} ${y}Q${x - 20} ${y + 26} ${x - 6} ${y + 56}M${x + 5} ${y}Q${x - 6} ${y + 20} ${x + 8} ${y + 42}`,
      {
        stroke: tones(kit)[((i - 1) / 2) % 3]![1],
        thick: 9,
      },
    ),
  ),

  junk: ({ main, trim }) => [
    wheel([-58, 0, 20], 28, main),
    wheel([-16, 0, 30], 24, trim),
    card([46, 0, 10], 130, 70, () => path('M-60 -6L50 -44M-44 -52L60 -8', { stroke: main[1], thick: 10 })),
  ],
  stump: ({ main, trim }) => [
    drum([0, 0, 0], 34, 32, main, 27),
    drum([0, 32, 0], 20, 0.6, trim),
    leaves(30, 0, 24, 18, ['#a8c06a', '#748f48', '#4d6638']),
  ],
  bareEarth: ({ main }) => [
    withoutShadow(
      card([0, 0, 0], 700, 110, () =>
        [
          [-210, -10, 110, 24],
          [60, 20, 150, 30],
          [260, -34, 80, 16],
        ]
          .map(([x, y, rx, ry]) => oval(x!, y!, rx!, ry!, { fill: main[1], opacity: 0.75 }))
          .join(''),
      ),
    ),
  ],
  mownLawn: () => [
    ...along(6, 1100).map((x) => block([x, 0, 0], [92, 0.5, 420], ['#c9ea86', '#a5da6c', '#8cc65c'], 0.1)),
  ],
  oldFence: ({ main, trim }) => [
    ...posts(11, (x, i) => [
      card([x, 0, 0], 40, 90, () =>
        path('M-6 0L-7 -72L6 -78L6 0Z', {
          fill: trim[1],
          move: `rotate(${[5, -8, 12, -3, 9, -14, 3][i % 7]})`,
        }),
      ),
      ...(i % 3
        ? [
            card([x + 60, 0, 3], 150, 70, () =>
              path(`M-66 ${i % 2 ? -56 : -36}L66 ${i % 2 ? -24 : -58}`, { stroke: main[1], thick: 9 }),
            ),
          ]
        : []),
    ]),
  ],
  /** Signs above the horse's head that it is angry. */
  anger: () => [prop('anger-symbol', 0, 0, 0, 40), prop('dashing-away', -46, -34, 0, 34)],
  saddle: ({ main, accent }) => [card([0, 0, 0], 100, 100, (ink) => saddle(ink, main, accent))],
  /** Bows in the horse's mane. */
  braid: ({ main }) => [
    ...[
      [-58, 174],
      [-45, 157],
      [-29, 142],
    ].map(([x, y]) =>
      card(
        [x!, y!, 0],
        24,
        20,
        () =>
          path('M0 -9L-10 -16V-2ZM0 -9L10 -16V-2Z', { fill: main[1] }) + disc(0, -9, 3.4, { fill: main[0] }),
      ),
    ),
  ],
  grassFront: ({ main }) => [
    card([0, 0, 0], 300, 130, () =>
      Array.from({ length: 34 }, (_, i) => {
        const x = -140 + i * 8.4;
        const tall = 60 + ((i * 37) % 60);
        return path(
          `M${x - 5} 6Q${x + ((i * 7) % 12) - 8} ${-tall * 0.6} ${x + ((i * 11) % 26) - 12} ${-tall}Q${x + 6} ${-tall * 0.5} ${x + 6} 6Z`,
          { fill: i % 3 ? '#5fa24a' : main[1] },
        );
      }).join(''),
    ),
    prop('blossom', -64, 62, 4, 40),
    prop('blossom', 10, 84, 4, 34),
    prop('blossom', 70, 50, 4, 38),
  ],
  pottedTree: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [48, 40, 44], main, 3),
    block([0, 36, 0], [54, 7, 50], trim, 2),
    drum([0, 42, 0], 4, 46, ['#b57a50', '#8c5535', '#5f3623']),
    leaves(0, 78, 4, 40, leaf, isOld ? [] : [accent[0], accent[1]], 6),
  ],
};
