import type { Paint } from '#assets/rooms/art/paints';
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
  legs,
  moved,
  prop,
  type Solid,
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { seats } from '#tools/art/rooms/builds/seats';
import { opening } from '#tools/art/rooms/builds/windows';
import { box, disc, oval, path } from '#tools/art/ui/draw';

const green: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const ice: Paint = ['#ffffff', '#e2f3fb', '#a9cbe0'];
const lit: Paint = ['#fffef0', '#fff0b0', '#ffd873'];
/** Size of the dining room's back wall, in centimetres. */
const WIDE = 600;
const HIGH = 212;

/** A wall with a window to the harbour, and a bench below it. */
const hall =
  (cover: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, -6], [WIDE, HIGH, 10], kit.main, 1),
    ...cover(kit),
    ...moved([opening({ view: 'sunset', width: 176, height: 106 })], [0, 76, 6]),
    ...[-1, 1].map((side) => block([side * 92, 72, 8], [9, 114, 6], kit.trim, 1)),
    block([0, 182, 8], [194, 9, 6], kit.trim, 1),
    block([0, 70, 10], [200, 7, 12], kit.trim, 1),
    block([0, 0, 22], [236, 40, 42], kit.trim, 2),
    block([0, 40, 22], [240, 8, 46], kit.accent, 3),
    ...[-1, 1].flatMap((side) => [
      block([side * (WIDE / 2 - 8), 0, 8], [18, HIGH, 18], kit.trim, 2),
      ...(kit.isOld ? [] : [ball([side * 148, 166, 12], 9, lit), glow([side * 148, 172, 16], 48)]),
    ]),
  ];

const platform =
  (top: (kit: Kit) => Solid[]): Build =>
  (kit) => [block([0, 0, 0], [560, 8, 366], kit.accent, 1), ...top(kit)];

/** Posts along the water, with something between them. */
const fence =
  (between: (x: number, kit: Kit) => Solid[], gap = 120): Build =>
  (kit) =>
    along(Math.round(1080 / gap), 1080).flatMap((x) => [
      block([x - gap / 2, 0, 0], [11, 76, 11], kit.main, 2),
      ball([x - gap / 2, 75, 0], 8, kit.accent),
      ...between(x, kit),
    ]);

type Seat = 'chair/wooden' | 'chair/iron' | 'chair/round' | 'pouf/round';
const chairs =
  (
    seat: Seat,
    places: readonly (readonly [x: number, z: number, faces: 'left' | 'right' | 'front'])[],
  ): Build =>
  (kit) =>
    places.flatMap(([x, z, faces]) => moved(seats[seat](kit), [x, 0, z], { faces }));

/** Places of chairs: two at each of two small tables. */
const pairs = [-86, 86].flatMap((x) => [[x - 50, 0, 'right'] as const, [x + 50, 0, 'left'] as const]);
/** Places of chairs: four at a large table. */
const around = [
  [-106, 0, 'right'],
  [106, 0, 'left'],
  [-38, -52, 'front'],
  [38, -52, 'front'],
] as const;

const candle = (x: number, y: number, isOld: boolean): Solid[] =>
  isOld
    ? []
    : [
        drum([x, y, 0], 5, 12, ['#ffffff', '#fff3dc', '#e2c9a0']),
        ball([x, y + 12, 0], 3.4, lit),
        glow([x, y + 16, 6], 26),
      ];

const roundTable = (x: number, { main, trim, accent, isOld }: Kit): Solid[] => [
  drum([x, 0, 0], 18, 5, trim),
  drum([x, 5, 0], 4, 64, trim),
  drum([x, 68, 0], 36, 3, accent),
  drum([x, 71, 0], 36, 5, main),
  ...candle(x, 76, isOld),
];
const barrelTable = (x: number, { main, trim, isOld }: Kit): Solid[] => [
  drum([x, 0, 0], 20, 8, trim, 22),
  drum([x, 8, 0], 23, 5, main),
  drum([x, 13, 0], 23, 40, trim),
  drum([x, 53, 0], 23, 5, main),
  drum([x, 58, 0], 22, 10, trim, 20),
  drum([x, 68, 0], 37, 7, main),
  ...candle(x, 75, isOld),
];
const clothTable = (x: number, { main, trim, accent, isOld }: Kit): Solid[] => [
  drum([x, 0, 0], 35, 70, trim, 33),
  drum([x, 46, 0], 37, 24, main, 35),
  drum([x, 70, 0], 36, 5, main),
  ...(isOld ? [] : [drum([x, 75, 0], 5, 11, accent, 7), prop('sunflower', x, 84, 0, 20)]),
];

/** The crab with the bow tie. He is on the staff, whatever else decorates the counter. */
const gustav = (x: number, y: number, [, tie, knot]: Paint): Solid[] => [
  prop('crab', x, y, 4, 46),
  card(
    [x, y + 3, 8],
    24,
    14,
    () => path('M0 -7L-11 -13V-1ZM0 -7L11 -13V-1Z', { fill: tie }) + disc(0, -7, 3, { fill: knot }),
  ),
];

const plate = (paint: Paint, more: Solid[]): Solid[] => [drum([0, 0, 0], 17, 2.4, paint), ...more];

const sign =
  (draw: (kit: Kit) => string): Build =>
  (kit) => [
    card([0, 0, 64], 230, 60, () => draw(kit)),
    ...(kit.isOld ? [] : [glow([0, 28, 66], 110, '#ffdf9a')]),
  ];

/** The captain's face, with his hat and beard. */
const captain = (hat: string) =>
  path('M-19 -34Q-26 -2 0 2Q26 -2 19 -34Z', { fill: '#ffffff', stroke: '#cfd8e6', thick: 2 }) +
  path('M-15 -36Q-14 -20 0 -20Q14 -20 15 -36Z', { fill: '#f3c19b' }) +
  disc(-6, -31, 2, { fill: '#3a2440' }) +
  disc(6, -31, 2, { fill: '#3a2440' }) +
  path('M-9 -22Q0 -27 9 -22', { stroke: '#ffffff', thick: 5 }) +
  path('M-30 -36Q0 -46 30 -36L20 -40Q18 -58 0 -58Q-18 -58 -20 -40Z', { fill: hat, stroke: hat, thick: 3 });

const lampString =
  (lamp: (x: number, y: number, kit: Kit, index: number) => Solid[]): Build =>
  (kit) => [
    card([0, 180, 0], 940, 90, () =>
      path('M-470 -84Q-235 -6 0 -66Q235 -6 470 -84', { stroke: kit.main[2], thick: 3 }),
    ),
    ...[-395, -315, -235, -155, -75, 75, 155, 235, 315, 395].flatMap((x, i) => {
      // The height of the string at `x`, which is the curve above.
      const t = Math.abs(x) / 470;
      return lamp(x, 180 + 66 * (1 - t) ** 2 + 12 * t * (1 - t) + 84 * t * t, kit, i);
    }),
  ];

export const builds: Builds = {
  // Two crates full of ice.
  catch: ({ main, trim, accent }) =>
    [-32, 32].flatMap((x, i) => [
      block([x, 0, i * 8], [56, 24, 38], main, 2),
      ...[4, 14].map((y) => block([x, y, i * 8 + 20], [58, 6, 2], trim, 1)),
      block([x, 22, i * 8], [50, 5, 32], accent, 4),
      ...(i ? ['oyster', 'shrimp'] : ['crab', 'fish']).map((name, k) =>
        prop(name, x - 12 + k * 24, 25, i * 8 + k * 3, 28),
      ),
    ]),
  sidingHall: hall(({ main, trim }) =>
    along(9, HIGH - 12)
      .map((y, i) =>
        block([0, HIGH / 2 + y - 10, 0], [WIDE - 6, 19, 2], i % 2 ? main : [main[0], main[1], main[1]], 1),
      )
      .concat(block([0, 0, 2], [WIDE, 46, 3], trim, 1)),
  ),
  brickHall: hall(({ main, accent }) =>
    along(9, HIGH - 8).flatMap((y, row) =>
      along(11, WIDE - 40).flatMap((x, i) =>
        (i * 5 + row * 3) % 4 === 0
          ? [
              block(
                [x + (row % 2) * 20, HIGH / 2 + y - 9, 0],
                [42, 15, 2],
                (i + row) % 3 ? [main[0], main[0], main[1]] : accent,
                1,
              ),
            ]
          : [],
      ),
    ),
  ),
  tiledHall: hall(({ main, trim, accent }) =>
    [0, 24, 48].flatMap((y, row) =>
      along(24, WIDE - 30).map((x, i) =>
        block([x, y, 0], [22.5, 22.5, 2], (i + row) % 2 ? trim : i % 4 ? main : accent, 1),
      ),
    ),
  ),
  planks: platform(({ main, trim }) =>
    along(14, 552).map((x, i) => block([x, 8, 0], [38, 1, 360], i % 3 === 1 ? trim : main, 0.4)),
  ),
  chessTiles: platform(({ main, trim }) =>
    along(9, 552).flatMap((x, i) =>
      along(6, 360).map((z, k) => block([x, 8, z], [60, 1, 59], (i + k) % 2 ? main : trim, 0.4)),
    ),
  ),
  /** The hull of William's old boat, which now serves as a roof. */
  hull: ({ main, trim, accent }) => [
    card([0, 200, 60], 700, 118, (ink) =>
      [
        path('M-338 0Q-326 -78 -196 -104H196Q326 -78 338 0Z', { fill: ink.down(main[0], main[1], main[2]) }),
        path('M-333 -20Q0 -34 333 -20M-318 -48Q0 -62 318 -48M-272 -78Q0 -90 272 -78', {
          stroke: main[2],
          thick: 3,
          opacity: 0.55,
        }),
        path('M-204 -104H204', { stroke: trim[1], thick: 11 }),
        path('M-342 0H342', { stroke: accent[1], thick: 11 }),
        ...[-246, -200, 200, 246].map(
          (x) => disc(x, -44, 15, { fill: accent[1] }) + disc(x, -44, 10, { fill: '#ffeeb0' }),
        ),
      ].join(''),
    ),
    ...[-223, 223].map((x) => glow([x, 244, 62], 60)),
  ],
  fishSign: sign(
    ({ main, trim }) =>
      path('M-104 -28Q-60 -62 60 -50L104 -58V2L60 -8Q-60 6 -104 -28Z', {
        fill: main[0],
        stroke: trim[1],
        thick: 5,
      }) +
      disc(-82, -34, 4, { fill: trim[2] }) +
      captain(trim[1]),
  ),
  boardSign: sign(
    ({ main, trim, accent }) =>
      box(-96, -54, 192, 50, 6, { fill: main[1] }) +
      box(-90, -49, 180, 40, 4, { fill: trim[2] }) +
      disc(-96, -29, 14, { stroke: accent[1], thick: 8 }) +
      disc(96, -29, 14, { stroke: accent[1], thick: 8 }) +
      captain(accent[2]),
  ),
  lemonSign: sign(
    ({ main, trim, accent }) =>
      path('M-110 -28Q-96 -58 -60 -56H60Q96 -58 110 -28Q96 2 60 0H-60Q-96 2 -110 -28Z', {
        fill: accent[1],
        stroke: trim[0],
        thick: 6,
      }) +
      path('M40 -58Q56 -78 84 -66Q70 -50 44 -54Z', { fill: '#7dbb45' }) +
      captain(main[2]),
  ),

  ropeFence: fence((x, { main, trim }) => [
    card(
      [x, 30, 2],
      120,
      40,
      () =>
        path('M-56 -36Q0 -8 56 -36M-56 -12Q0 16 56 -12', { stroke: trim[1], thick: 6 }) +
        path('M-56 -38Q0 -10 56 -38', { stroke: main[0], thick: 1.6 }),
    ),
  ]),
  crossFence: fence((x, { main, trim }) => [
    block([x, 62, 0], [112, 7, 7], trim, 1.5),
    card([x, 6, 2], 112, 56, () => path('M-52 0L52 -54M-52 -54L52 0', { stroke: main[1], thick: 6 })),
  ]),
  flowerFence: fence((x, { main, trim, accent, isOld }) => [
    ...[20, 56].map((y) => block([x, y, 0], [112, 6, 5], trim, 1.5)),
    ...along(6, 108).map((at) => block([x + at, 8, 2], [7, 56, 3], main, 1.5)),
    ...(isOld
      ? []
      : [
          block([x, 54, 8], [70, 14, 12], accent, 2),
          leaves(x, 62, 12, 18, green, ['#fff3c0', '#ffd04e'], 5),
          leaves(x - 24, 62, 12, 14, green, [], 3),
          leaves(x + 24, 62, 12, 14, green, ['#ffd04e'], 2),
        ]),
  ]),

  longTank: ({ main, trim, isOld }) => [
    block([0, 0, 0], [124, 46, 42], main, 2),
    block([0, 46, 0], [130, 6, 46], trim, 1),
    ...tank(118, 66, isOld),
    block([0, 118, 0], [126, 7, 44], main, 2),
  ],
  barrelTank: ({ main, trim, isOld }) => [
    ...[-34, 34].map((x) => drum([x, 0, 0], 26, 50, main)),
    block([0, 50, 0], [130, 7, 44], trim, 1),
    ...tank(112, 60, isOld),
    block([0, 118, 0], [120, 6, 40], trim, 1),
  ],
  roundTank: ({ main, trim, isOld }) => [
    drum([0, 0, 0], 40, 44, main, 34),
    drum([0, 44, 0], 42, 7, trim),
    card(
      [0, 50, 20],
      104,
      92,
      (ink) =>
        disc(0, -46, 46, { fill: ink.down('#d5f6f8', '#7fd3e2', '#3f97bd'), stroke: '#ffffff', thick: 4 }) +
        path('M-30 -74Q-14 -88 6 -86', { stroke: '#ffffff', thick: 5, opacity: 0.8 }),
    ),
    ...(isOld ? [] : [prop('tropical-fish', -10, 76, 22, 30), prop('blowfish', 18, 62, 23, 24)]),
  ],
  plateBoard: (kit) => [
    block([0, 0, 0], [92, 72, 38], kit.main, 2),
    ...[-23, 23].flatMap((x) => [
      block([x, 8, 19], [40, 58, 2], [kit.main[0], kit.main[0], kit.main[1]], 1.5),
      ball([x * 0.3, 36, 21], 2.6, kit.accent),
    ]),
    block([0, 72, 0], [98, 6, 42], kit.trim, 1),
    ...(kit.isOld
      ? []
      : [-28, 0, 28].map((x, i) => block([x, 78, -6], [24, 24, 3], i % 2 ? kit.trim : kit.main, 11))),
  ],
  wineRack: (kit) => [
    block([0, 0, 0], [90, 100, 34], kit.main, 2),
    ...[12, 40, 68].flatMap((y) =>
      along(3, 80).map((x, i) =>
        card(
          [x, y, 19],
          22,
          22,
          () =>
            disc(0, -11, 11, { fill: '#33202c' }) +
            disc(0, -11, 6.4, { fill: i % 2 ? kit.accent[1] : '#7dbb45' }),
        ),
      ),
    ),
    block([0, 100, 0], [96, 6, 38], kit.trim, 1),
    ...(kit.isOld
      ? []
      : [prop('wine-glass', -20, 106, 4, 22), prop('bottle-with-popping-cork', 14, 106, 4, 34)]),
  ],
  lemonCart: (kit) => [
    ...[-34, 34].map((x) =>
      card(
        [x, 0, 18],
        34,
        34,
        () => disc(0, -16, 14, { stroke: kit.trim[1], thick: 5 }) + disc(0, -16, 4, { fill: kit.accent[1] }),
      ),
    ),
    block([0, 26, 0], [96, 34, 34], kit.main, 3),
    ...[-40, 40].map((x) => block([x, 60, 0], [4, 56, 4], kit.trim, 1)),
    ...along(6, 96).map((x, i) => block([x, 112, 4], [16, 14, 40], i % 2 ? kit.accent : kit.trim, 3)),
    ...(kit.isOld ? [] : [-26, 0, 26].map((x) => prop('lemon', x, 58, 10, 24))),
  ],

  roundTables: (kit) => [-86, 86].flatMap((x) => roundTable(x, kit)),
  barrelTables: (kit) => [-86, 86].flatMap((x) => barrelTable(x, kit)),
  clothTables: (kit) => [-86, 86].flatMap((x) => clothTable(x, kit)),
  woodenPairs: chairs('chair/wooden', pairs),
  stoolPairs: chairs('pouf/round', pairs),
  ironPairs: chairs('chair/iron', pairs),
  // With `isOld`, the table has nothing on it: there must be room for the dishes.
  cornerTable: (kit) => roundTable(0, { ...kit, isOld: true }),
  cornerBarrel: (kit) => barrelTable(0, { ...kit, isOld: true }),
  cornerCloth: (kit) => clothTable(0, { ...kit, isOld: true }),
  ironSet: chairs('chair/iron', around),
  woodenSet: chairs('chair/wooden', around),
  roundSet: chairs('chair/round', around),
  longTable: (kit) => [
    ...legs(142, 60, 70, kit.trim, 6),
    block([0, 62, 0], [148, 8, 64], kit.trim, 1),
    block([0, 70, 0], [160, 5, 74], kit.main, 2),
    block([0, 75, 0], [38, 0.8, 75], kit.trim, 0.3),
    ...candle(0, 76, kit.isOld),
    ...(kit.isOld ? [] : [-54, 54].map((x) => prop('fork-and-knife-with-plate', x, 75, 8, 26))),
  ],
  plankTable: (kit) => [
    ...[-52, 52].flatMap((x) => [
      block([x, 0, 0], [9, 66, 54], kit.trim, 1),
      block([x, 60, 0], [10, 7, 66], kit.trim, 1),
    ]),
    block([0, 26, 0], [104, 7, 7], kit.trim, 1),
    ...[-26, 0, 26].map((z) => block([0, 67, z], [164, 8, 25], kit.main, 1.5)),
    ...(kit.isOld
      ? []
      : [prop('basket', -40, 75, 4, 28), prop('bread', -36, 84, 8, 20), prop('lobster', 34, 75, 6, 34)]),
  ],
  ovalTable: (kit) => [
    ...[-46, 46].flatMap((x) => [drum([x, 0, 0], 16, 5, kit.trim), drum([x, 5, 0], 4, 64, kit.trim)]),
    block([0, 69, 0], [164, 7, 76], kit.main, 3),
    ...(kit.isOld
      ? []
      : [
          drum([0, 76, 0], 22, 2, kit.accent),
          ...[-8, 8].map((x) => prop('lemon', x, 78, 0, 20)),
          prop('cup-with-straw', 50, 76, 6, 28),
          prop('cup-with-straw', -50, 76, 6, 28),
        ]),
  ],

  soup: ({ main, trim }) =>
    plate(main, [
      drum([0, 2, 0], 9, 8, trim, 13),
      drum([0, 10, 0], 12, 0.6, ['#ffcf9a', '#f2a45c', '#b9682c']),
    ]),
  oysters: ({ main }) => plate(main, [prop('oyster', -5, 2, 4, 18), prop('lemon', 9, 2, 8, 12)]),
  salad: ({ main }) => plate(main, [prop('green-salad', 0, 2, 4, 24)]),
  burntFish: ({ main }) => plate(main, burnt('fish')),
  burntLobster: ({ main }) => plate(main, burnt('lobster')),
  burntPaella: ({ main }) => plate(main, burnt('shrimp')),

  stripedAwning: ({ main, trim, accent }) => [
    ...[-1, 1].map((side) => drum([side * 104, 0, 0], 3.4, 206, accent)),
    ...along(10, 220).flatMap((x, i) => [
      block([x, 206, 0], [22.4, 22, 74], i % 2 ? trim : main, 2),
      block([x, 190, 36], [22, 20, 3], i % 2 ? trim : main, 8),
    ]),
  ],
  sailAwning: ({ main, trim, accent }) => [
    drum([-104, 0, 0], 4.4, 262, trim),
    drum([104, 0, 0], 4.4, 214, trim),
    card(
      [0, 176, 6],
      230,
      90,
      (ink) =>
        path('M-106 -86Q0 -30 108 -40L100 -2Q0 -8 -100 -14Z', { fill: ink.across(...main) }) +
        path('M-100 -20Q0 -13 100 -8', { stroke: accent[1], thick: 8 }) +
        path('M-60 -62L-56 -18M0 -48L2 -14M56 -42L56 -10', { stroke: main[2], thick: 2 }),
    ),
  ],
  wavyAwning: ({ main, trim, accent }) => [
    ...[-1, 1].map((side) => block([side * 102, 0, 0], [8, 206, 8], accent, 2)),
    ...[0, 1, 2].map((i) =>
      block([0, 204 + i * 11, 0], [226 - i * 34, 12, 78 - i * 18], i % 2 ? accent : main, 5),
    ),
    ...along(8, 216).map((x, i) => ball([x, 188, 38], 13, i % 2 ? trim : main, 0.8)),
  ],
  glassCounter: ({ main, trim, accent }) => [
    block([0, 0, 0], [190, 84, 56], main, 2),
    ...along(7, 184).map((x, i) => block([x, 8, 28], [24, 70, 2], i % 2 ? trim : main, 1)),
    block([0, 74, 29], [192, 5, 3], accent, 1),
    block([0, 84, 0], [200, 9, 64], trim, 2),
  ],
  boatCounter: ({ main, trim, accent }) => [
    card(
      [0, 0, 26],
      214,
      92,
      (ink) =>
        path('M-106 -84H106Q100 -20 66 0H-66Q-100 -20 -106 -84Z', {
          fill: ink.down(main[0], main[1], main[2]),
        }) +
        path('M-103 -58Q0 -48 103 -58M-94 -32Q0 -22 94 -32', { stroke: main[2], thick: 3, opacity: 0.6 }) +
        path('M-105 -72H105', { stroke: accent[0], thick: 8 }),
    ),
    block([0, 84, 0], [214, 9, 62], trim, 2),
    ...[-66, 66].map((x) => block([x, 0, 10], [12, 14, 30], trim, 1)),
  ],
  tiledCounter: ({ main, trim, accent }) => [
    block([0, 0, 0], [190, 84, 56], accent, 2),
    ...[4, 30, 56].flatMap((y, row) =>
      along(7, 186).map((x, i) =>
        block([x, y, 28], [25, 24, 2], (i + row) % 2 ? main : i % 3 ? accent : trim, 2),
      ),
    ),
    block([0, 84, 0], [200, 9, 64], trim, 3),
  ],
  iceBed: ({ main, trim }) => [
    block([0, 0, 0], [104, 9, 46], trim, 2),
    ...along(8, 98).map((x, i) => ball([x, 6, (i % 2) * 10], 9, main, 0.7)),
    prop('fish', -30, 12, 14, 32),
    prop('lobster', 6, 12, 14, 36),
    prop('shrimp', 36, 13, 14, 26),
  ],
  netBed: ({ main, trim }) => [
    block([0, 0, 0], [104, 12, 44], trim, 1),
    card([0, -12, 34], 104, 30, () =>
      path(
        along(10, 100)
          .map((x) => `M${x - 8} -26L${x + 8} -4M${x + 8} -26L${x - 8} -4`)
          .join(''),
        { stroke: main[1], thick: 2.4 },
      ),
    ),
    prop('tropical-fish', -32, 12, 10, 32),
    prop('squid', 2, 12, 12, 34),
    prop('oyster', 34, 12, 12, 26),
  ],
  shellTower: ({ main, trim }) => [
    drum([0, 0, 0], 36, 4, main),
    drum([0, 4, 0], 4, 22, trim),
    drum([0, 26, 0], 26, 4, main),
    drum([0, 30, 0], 3, 18, trim),
    prop('shrimp', -22, 4, 16, 24),
    prop('oyster', 20, 4, 16, 24),
    prop('fish', 0, 30, 12, 28),
  ],
  gustav: ({ main, trim }) => [drum([0, 0, 0], 22, 5, trim), ...gustav(0, 5, main)],
  squid: ({ main, trim }) => [
    block([10, 0, 0], [84, 5, 34], trim, 2),
    ...gustav(-8, 5, main),
    prop('octopus', 32, 5, 2, 36),
  ],
  lemons: ({ main, trim }) => [
    ...gustav(-8, 0, trim),
    drum([32, 0, 0], 9, 10, trim, 20),
    prop('lemon', 24, 10, 4, 22),
    prop('lemon', 42, 10, 5, 22),
    ball([32, 22, 0], 9, main),
    leaves(44, 26, 6, 8, green),
  ],
  iceTub: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 30, 50, main, 36),
    drum([0, 50, 0], 38, 5, trim),
    ...(isOld
      ? []
      : [-18, 0, 18].flatMap((x, i) => [
          ball([x, 53, 4], 11, accent, 0.8),
          drum([x, 60, i % 2 ? -8 : 4], 5, 22, i % 2 ? green : ['#ffdc7a', '#f2b53c', '#c07f22'], 4),
          drum([x, 82, i % 2 ? -8 : 4], 2.4, 9, trim),
        ])),
  ],
  iceChest: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [82, 54, 48], main, 3),
    block([0, 46, 0], [88, 9, 54], trim, 2),
    prop('snowflake', 0, 10, 26, 30),
    ...(isOld
      ? []
      : [
          ...along(6, 76).flatMap((x, i) =>
            [-14, 2].map((z) => block([x, 53, z], [12, 11 + ((i * 5 - z) % 7), 13], accent, 2)),
          ),
          ...[-24, 0, 24].map((x, i) => prop(['fish', 'tropical-fish', 'shrimp'][i]!, x, 60, 12, 26)),
        ]),
  ],
  iceSwan: ({ main, trim, isOld }) => [
    drum([0, 0, 0], 30, 56, main, 26),
    drum([0, 56, 0], 34, 6, trim),
    ...(isOld
      ? []
      : [
          card([0, 62, 6], 84, 76, (ink) => {
            const frozen = { fill: ink.down('#ffffff', ice[1]), stroke: '#6aa9d0', thick: 2 };
            const neck = 'M-25 -62Q-17 -71 -10 -64Q-4 -56 -14 -43Q-25 -30 -18 -16';
            return [
              path(neck, { stroke: '#6aa9d0', thick: 13 }),
              path('M-30 -14Q-30 -28 -12 -26Q14 -18 36 -34Q36 -8 14 0H-12Q-28 -2 -30 -14Z', frozen),
              path(neck, { stroke: '#f2fbff', thick: 9 }),
              path('M-29 -66L-41 -57L-27 -57Z', { fill: '#f08a3a' }),
              disc(-24, -63, 1.6, { fill: '#3a5a78' }),
              path('M-8 -12Q-10 -34 8 -42Q24 -50 42 -48Q38 -40 37 -34Q30 -30 28 -24Q12 -4 -8 -12Z', frozen),
              path('M0 -16Q14 -22 20 -38M10 -13Q24 -22 30 -38', { stroke: '#6aa9d0', thick: 2 }),
            ].join('');
          }),
        ]),
  ],
  lemonTree: ({ main, trim, accent }) => [
    drum([0, 0, 0], 22, 36, main, 28),
    drum([0, 36, 0], 30, 5, trim),
    drum([0, 41, 0], 4, 44, ['#b57a50', '#8c5535', '#5f3623']),
    leaves(0, 78, 4, 42, green, [accent[1], accent[0], accent[1], accent[1]], 4),
  ],

  pole: ({ main, trim }) => [block([0, 0, 0], [10, 268, 10], main, 2), ball([0, 266, 0], 9, trim)],
  bulbString: lampString((x, y, { trim }, i) => [
    ball([x, y - 14 + (i % 2), 2], 8, [lit[0], lit[1], trim[1]]),
    glow([x, y - 6, 6], 36),
  ]),
  lanternString: lampString((x, y, { main, trim, accent }, i) => [
    block([x, y - 30, 2], [17, 26, 17], i % 2 ? trim : accent, 5),
    block([x, y - 5, 2], [19, 4, 19], main, 1),
    glow([x, y - 16, 14], 40),
  ]),
  fishString: lampString((x, y, { main, trim, accent }, i) => [
    card(
      [x, y - 30, 4],
      46,
      30,
      () =>
        path('M-2 -30V-20', { stroke: main[2], thick: 2 }) +
        path('M-20 -14Q-4 -30 12 -16L22 -25V-3L12 -12Q-4 2 -20 -14Z', {
          fill: [trim, accent, main][i % 3]![0],
        }),
    ),
    glow([x, y - 14, 8], 40),
  ]),

  buoys: ({ main, trim, accent }) => [
    block([0, 0, 0], [70, 9, 30], accent, 2),
    prop('ring-buoy', -14, 8, 4, 54),
    drum([24, 8, 6], 13, 12, main, 15),
    drum([24, 20, 6], 15, 10, trim, 10),
    drum([24, 30, 6], 10, 14, main, 4),
  ],
  anchorStand: ({ main, trim, accent }) => [
    block([0, 0, 0], [64, 14, 38], main, 2),
    prop('anchor', 0, 13, 4, 62),
    drum([26, 14, 10], 9, 8, accent),
    ball([-24, 14, 12], 6, trim),
  ],
  diver: ({ main, trim, accent }) => [
    drum([0, 0, 0], 28, 16, trim, 24),
    drum([0, 16, 0], 24, 8, main, 21),
    ball([0, 22, 0], 25, main),
    card(
      [0, 30, 27],
      40,
      36,
      (ink) =>
        disc(0, -17, 14, { fill: ink.down('#c9f3f7', '#4ba9c6'), stroke: main[2], thick: 5 }) +
        path('M0 -31V-3M-14 -17H14', { stroke: accent[1], thick: 2 }),
    ),
  ],

  lighthouse: ({ main, trim, accent }) => [
    ...[0, 1, 2, 3, 4].map((i) => drum([0, i * 34, 0], 28 - i * 3, 34, i % 2 ? trim : main, 25 - i * 3)),
    drum([0, 170, 0], 20, 5, trim),
    drum([0, 175, 0], 11, 20, accent),
    drum([0, 195, 0], 17, 16, trim, 2),
    glow([0, 184, 14], 130, '#fff0b0'),
  ],
  ship: ({ main, trim, accent }) => [
    card([0, -8, -4], 430, 320, (ink) =>
      [
        path('M-60 -64V-300M74 -64V-264M-170 -92L-60 -292L74 -258L190 -84', { stroke: trim[2], thick: 6 }),
        path('M-56 -284Q10 -250 -4 -130Q-24 -118 -56 -122Z', { fill: ink.across(accent[0], accent[1]) }),
        path('M-66 -262Q-138 -190 -150 -122Q-110 -112 -66 -122Z', { fill: ink.across(accent[1], accent[0]) }),
        path('M80 -250Q150 -200 146 -120Q112 -110 80 -120Z', { fill: ink.across(accent[0], accent[2]) }),
        path('M-196 -92Q-60 -66 190 -88Q182 -20 136 0H-136Q-176 -30 -196 -92Z', {
          fill: ink.down(main[0], main[1], main[2]),
        }),
        path('M-192 -84Q-60 -58 188 -80', { stroke: '#f5c44e', thick: 7 }),
        ...[-110, -62, -14, 34, 82, 130].map((x) =>
          disc(x, -42, 9, { fill: '#ffe9a0', stroke: '#f5c44e', thick: 3 }),
        ),
      ].join(''),
    ),
    ...[-90, 10, 110].map((x) => glow([x, 36, 0], 70)),
  ],
  oldPictures: ({ main, trim }) =>
    [-216, -150, 150, 216].map((x, i) => block([x, (i % 2) * 16, 8], [46, 56, 4], i % 2 ? main : trim, 1)),
  oldTables: (kit) => [
    ...roundTable(-86, { ...kit, isOld: true }),
    block([70, 0, 0], [76, 9, 60], kit.main, 2),
    ...[48, 92].map((x) => block([x, 9, 0], [6, 52, 6], kit.trim, 1)),
  ],
  rubble: ({ main, trim, accent }) => [
    ...[-50, -18, 20, 52].map((x, i) =>
      block([x, 0, (i % 2) * 18], [38, 16 + (i % 3) * 8, 30], [main, trim, accent][i % 3]!, 4),
    ),
    ...[-30, 14].map((x, i) => block([x, 20, 4], [34, 14, 24], i ? main : accent, 4)),
  ],
  oldChairs: (kit) =>
    [-50, 10, 66].flatMap((x, i) =>
      moved(seats['chair/wooden'](kit), [x, 0, 0], { faces: i % 2 ? 'left' : 'front' }),
    ),
  bollard: ({ main, trim, accent }) => [
    drum([0, 0, 0], 40, 50, main, 34),
    ...[50, 62, 74].map((y, i) => drum([0, y, 0], 41 - i, 11, i % 2 ? accent : trim)),
    drum([0, 86, 0], 34, 22, main, 46),
  ],

  critic: () => [
    card([0, 0, 0], 90, 108, (ink) =>
      [
        path('M-34 0Q-38 -42 -14 -46H14Q38 -42 34 0Z', { fill: ink.across('#6a6f8c', '#4c5070', '#363a56') }),
        path('M-11 -46L0 -16L11 -46Z', { fill: '#ffffff' }),
        path('M0 -36L-5 -28L0 -12L5 -28Z', { fill: '#963a56' }),
        oval(0, -66, 22, 25, { fill: ink.across('#ffe0c4', '#f3c19b') }),
        path('M-22 -70Q-26 -56 -20 -52M22 -70Q26 -56 20 -52', { stroke: '#9a98a8', thick: 7 }),
        disc(-9, -68, 7, { fill: '#ffffff', stroke: '#3a3540', thick: 2.4 }),
        disc(9, -68, 7, { fill: '#ffffff', stroke: '#3a3540', thick: 2.4 }),
        disc(-8, -67, 2.4, { fill: '#3a3540' }),
        disc(10, -67, 2.4, { fill: '#3a3540' }),
        path('M-2 -68H2M-16 -79L-4 -77M16 -79L4 -77', { stroke: '#3a3540', thick: 2.4 }),
        path('M-13 -53Q-6 -59 0 -55Q6 -59 13 -53', { stroke: '#8a8898', thick: 4.6 }),
        path('M-26 -84H26M-17 -86Q-18 -106 0 -106Q18 -106 17 -86Z', {
          fill: '#3f4361',
          stroke: '#3f4361',
          thick: 5,
        }),
        path('M-16 -90H16', { stroke: '#963a56', thick: 5 }),
      ].join(''),
    ),
  ],
  /** The critic's hand with a fork. */
  fork: () => [
    card(
      [0, 0, 0],
      26,
      34,
      () =>
        path('M0 0V-18M-6 -32V-22Q-6 -18 0 -18Q6 -18 6 -22V-32M0 -32V-18', {
          stroke: '#aebbc6',
          thick: 2.6,
        }) + disc(0, -3, 6, { fill: '#f3c19b' }),
    ),
  ],
};

function tank(width: number, height: number, isOld: boolean): Solid[] {
  return [
    card(
      [0, 52, 19],
      width,
      height,
      (ink) =>
        box(-width / 2, -height, width, height, 4, { fill: ink.down('#d5f6f8', '#7fd3e2', '#3f97bd') }) +
        path(`M${-width / 2 + 4} -5H${width / 2 - 4}`, { stroke: '#f0d49a', thick: 9 }) +
        path('M-34 -8Q-42 -24 -34 -34M36 -8Q44 -22 34 -40', { stroke: '#4b9a5a', thick: 5 }),
    ),
    ...(isOld
      ? []
      : [
          prop('tropical-fish', -22, 78, 22, 24),
          prop('blowfish', 20, 64, 22, 22),
          prop('fish', 26, 88, 22, 20),
        ]),
  ];
}

/** A burnt dish. */
function burnt(name: string): Solid[] {
  return [
    drum([0, 2.4, 0], 13, 1, ['#5b5560', '#3a3540', '#26222c']),
    prop(name, 0, 3, 4, 27),
    card([0, 24, 6], 30, 34, (ink) =>
      path('M-6 0Q-13 -9 -6 -17T-7 -31M6 -2Q0 -11 7 -18T5 -30', {
        stroke: ink.down('#5b5560/0', '#5b5560/0.75'),
        thick: 4,
      }),
    ),
  ];
}
