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
import { leaves, standingGull } from '#tools/art/rooms/builds/outdoors';
import { seats } from '#tools/art/rooms/builds/seats';
import { oval, path } from '#tools/art/ui/draw';

const green: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const [POOL_WIDE, POOL_DEEP] = [360, 150] as const;

/** The same thing twice, on both sides of the middle. */
const pair = (build: Build, distance: number, kit: Kit, options = {}): Solid[] =>
  [-distance, distance].flatMap((x) => moved(build(kit), [x, 0, 0], options));

/** The pool's four edges. */
const rim = (paint: Paint): Solid[] =>
  [-1, 1].flatMap((side) => [
    block([0, 0, (side * (POOL_DEEP + 18)) / 2], [POOL_WIDE + 36, 7, 18], paint, 2),
    block([(side * (POOL_WIDE + 18)) / 2, 0, 0], [18, 7, POOL_DEEP], paint, 2),
  ]);

/** A pool without water, which comes with a later task. `decor` is on its edges. */
const pool =
  (decor: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...rim(kit.main),
    block([0, 0, 0], [POOL_WIDE, 1, POOL_DEEP], kit.accent, 0.5),
    ...along(8, POOL_WIDE).map((x) =>
      block([x, 1, 0], [2, 0.5, POOL_DEEP], [kit.accent[0], kit.accent[0], kit.accent[1]], 0.2),
    ),
    ...decor(kit),
  ];

/** What covers the pool's floor in one colour, and `more` that lies on it or around it. */
const fill =
  (colours: (kit: Kit) => Paint, more: (kit: Kit) => Solid[] = () => []): Build =>
  (kit) => [block([0, 3, 0], [POOL_WIDE, 1, POOL_DEEP], colours(kit), 0.5), ...more(kit)];

const fence =
  (post: (x: number, kit: Kit) => Solid[], rails: (kit: Kit) => Solid[]): Build =>
  (kit) => [...along(26, 1700).flatMap((x) => post(x, kit)), ...rails(kit)];

export const builds: Builds = {
  facade: ({ main, trim, accent, isOld }) => [
    block([0, 0, -20], [330, 236, 60], main, 2),
    block([0, 228, -14], [352, 14, 78], trim, 3),
    block([64, 0, 11], [84, 172, 4], accent, 4),
    block([64, 4, 13], [68, 160, 3], isOld ? accent : ['#e6fbff', '#aee3ee', '#7cc4d6'], 2),
    block([64, 4, 15], [4, 160, 2], trim, 1),
    block([-74, 74, 11], [98, 88, 3], accent, 3),
    block([-74, 81, 13], [84, 74, 2], isOld ? accent : ['#e6fbff', '#aee3ee', '#7cc4d6'], 2),
    ...along(9, 330).map((x, i) => block([x, 186, 30], [37, 12, 44], i % 2 ? main : accent, 4)),
    ...(isOld
      ? []
      : along(5, 96).map((x, i) => leaves(x - 74, 66, 18, 15, green, ['#ff9fb8', '#ffffff'], i))),
  ],
  deck: ({ main, trim, accent }) => [
    ...along(9, 130).map((z, i) =>
      block([0, 0, z], [410, 12, 13.6], i % 3 ? main : [main[0], main[0], main[1]], 1.5),
    ),
    block([0, 0, 68], [416, 8, 5], trim, 1.5),
    ...[-196, 196].map((x) => ball([x, 10, 66], 6, accent)),
  ],
  glassFence: fence(
    (x, { main, trim }) => [
      drum([x, 0, 0], 2.4, 52, trim),
      card([x + 32, 6, 0], 58, 42, () => path('M-28 0V-40H28V0Z', { fill: main[0], opacity: 0.45 })),
    ],
    ({ trim }) => [block([0, 51, 0], [1700, 5, 6], trim, 2)],
  ),
  ropeFence: fence(
    (x, { main }) => [drum([x, 0, 0], 5, 52, main), ball([x, 50, 0], 7, main)],
    ({ trim }) => [20, 38].map((y) => block([0, y, 2], [1700, 6, 5], trim, 3)),
  ),
  whiteFence: fence(
    (x, { main }) => [drum([x, 0, 0], 8, 23, main, 5), drum([x, 23, 0], 5, 23, main, 8)],
    ({ main, trim }) => [block([0, 46, 0], [1700, 8, 15], main, 3), block([0, 0, 0], [1700, 5, 16], trim, 2)],
  ),
  flowerArch: ({ main, trim, accent }) => [
    ...[-1, 1].flatMap((side) => [
      drum([side * 62, 0, 0], 5, 158, main),
      ...[0, 1, 2, 3, 4].map((i) =>
        leaves(side * 62, i * 32, 6, 19 + (i % 2) * 5, i % 2 ? accent : green, [accent[0], accent[1]], i),
      ),
    ]),
    card([0, 144, 0], 150, 60, () => path('M-62 0Q0 -62 62 0', { stroke: main[1], thick: 9 })),
    ...[-48, -25, 0, 25, 48].map((x, i) =>
      leaves(
        x,
        154 + 26 * (1 - (x / 62) ** 2),
        6,
        20,
        i % 2 ? green : accent,
        [accent[0], trim[0], accent[1]],
        i + 4,
      ),
    ),
  ],
  driftArch: ({ main, trim, accent }) => [
    ...[-1, 1].map((side) => drum([side * 64, 0, 0], 6, 172, main, 4)),
    block([0, 162, 0], [164, 8, 8], main, 4),
    ...along(9, 150).map((x, i) =>
      block([x, 116 + Math.abs(x) * 0.2, 4], [16, 48 - Math.abs(x) * 0.2, 2], i % 2 ? trim : accent, 3),
    ),
    prop('spiral-shell', -64, 168, 6, 24),
  ],
  lemonTree: ({ main, trim, accent }) => [
    drum([0, 0, 0], 22, 36, main, 28),
    drum([0, 36, 0], 5, 50, trim),
    leaves(0, 74, 4, 46, green, [accent[0], accent[1], accent[0], accent[1], accent[1]], 4),
  ],

  /** With a ladder. */
  roundPool: pool(({ trim }) => [
    ...[-1, 1].map((side) => drum([150 + side * 12, 6, -POOL_DEEP / 2 - 6], 2.6, 46, trim)),
    ...[16, 34].map((y) => block([150, y, -POOL_DEEP / 2 - 6], [24, 4, 4], trim, 1)),
  ]),
  woodPool: pool(({ trim }) =>
    [-1, 1].flatMap((side) =>
      along(16, POOL_WIDE + 30).map((x) =>
        block([x, 7, (side * (POOL_DEEP + 18)) / 2], [2, 0.8, 18], trim, 0.3),
      ),
    ),
  ),
  tiledPool: pool(({ trim }) =>
    [-1, 1].flatMap((side) =>
      along(14, POOL_WIDE + 30).map((x, i) =>
        block([x, 6, (side * (POOL_DEEP + 18)) / 2], [i % 2 ? 20 : 14, 1.6, 14], trim, 1),
      ),
    ),
  ),
  water: fill(
    ({ main }) => main,
    () => [
      card([0, 4, 0], POOL_WIDE, 6, () =>
        [
          path('M-130 -30h46M-40 -18h60M70 -34h40M-90 12h54M30 22h70M110 2h34', {
            stroke: '#ffffff',
            thick: 3.4,
            opacity: 0.75,
          }),
          oval(-110, 34, 34, 7, { fill: '#ffffff', opacity: 0.3 }),
        ].join(''),
      ),
    ],
  ),
  dirtyWater: fill(
    () => ['#9fae6c', '#7f8f52', '#5f6c3c'],
    ({ main }) => [
      ...rim(main),
      ...[-110, -20, 80, 130].map((x, i) =>
        leaves(x, 4, i * 14 - 20, 14, ['#a8b46a', '#7f8f48', '#5f6c38'], [], i),
      ),
    ],
  ),
  emptyBasin: fill(
    ({ trim }) => trim,
    ({ main }) => rim(main),
  ),
  flamingo: ({ main, trim, accent }) => [
    drum([0, 0, 0], 34, 11, main),
    drum([0, 11, 0], 21, 1, accent),
    prop('flamingo', -14, 6, 12, 58),
    ball([22, 8, 0], 8, trim),
  ],
  ring: ({ main, trim }) => [
    ...Array.from({ length: 12 }, (_, i) =>
      ball(
        [Math.cos((i * Math.PI) / 6) * 30, 0, Math.sin((i * Math.PI) / 6) * 22],
        10,
        i % 2 ? main : trim,
        0.8,
      ),
    ),
    prop('cup-with-straw', 4, 4, 4, 26),
  ],
  pineapple: ({ main, trim }) => [
    card([0, 0, 10], 176, 46, (ink) =>
      [
        path('M40 -18Q64 -40 84 -36Q74 -28 66 -24Q82 -24 90 -16Q80 -12 66 -13Q76 -8 80 0Q60 2 40 -14Z', {
          fill: trim[1],
          stroke: trim[2],
          thick: 2,
        }),
        oval(0, -15, 52, 18, { fill: main[2] }),
        oval(0, -19, 52, 18, { fill: ink.down(main[0], main[1]) }),
        path(
          'M-44 -26L-14 -2M-32 -32L8 -2M-12 -36L30 -5M12 -36L44 -13M-44 -13L-12 -36M-30 -5L12 -36M-8 -2L32 -32M14 -2L44 -26',
          {
            stroke: main[2],
            thick: 2.4,
            opacity: 0.7,
          },
        ),
      ].join(''),
    ),
  ],

  surfboards: ({ main, trim, accent }) => [
    block([0, 0, 0], [100, 8, 26], trim, 2),
    ...[main, accent, trim].map((paint, i) =>
      card(
        [-32 + i * 32, 6, 6 + i],
        32,
        140,
        (ink) =>
          path('M-13 0Q-17 -70 0 -132Q17 -70 13 0Z', { fill: ink.down(paint[0], paint[1], paint[2]) }) +
          path('M0 -6V-120', { stroke: '#fff', thick: 3, opacity: 0.7 }),
      ),
    ),
  ],
  anchor: ({ main, trim }) => [
    block([0, 0, 0], [80, 12, 40], main, 3),
    prop('anchor', 0, 12, 4, 104),
    drum([0, 12, 14], 20, 6, trim),
  ],
  bar: ({ main, trim, accent, isOld }) => [
    ...[-1, 1].flatMap((side) => [-24, 24].map((z) => drum([side * 96, 0, z], 4, 186, trim))),
    block([0, 0, 10], [196, 90, 36], main, 3),
    ...along(11, 190).map((x, i) => block([x, 6, 29], [15, 76, 2], i % 2 ? main : accent, 2)),
    block([0, 90, 10], [212, 7, 52], trim, 3),
    ...along(13, 216).map((x, i) => block([x, 178, 0], [17, 10, 84], i % 2 ? main : accent, 3)),
    ...(isOld
      ? []
      : ['tropical-drink', 'coconut', 'cocktail-glass', 'pineapple'].map((name, i) =>
          prop(name, -66 + i * 44, 97, 10, 30),
        )),
  ],
  strawBar: ({ main, trim, accent }) => [
    ...[-1, 1].map((side) => drum([side * 92, 0, 0], 6, 176, trim)),
    block([0, 0, 10], [188, 88, 36], trim, 3),
    ...along(17, 184).map((x, i) => drum([x, 4, 30], 5, 80, i % 3 ? main : [main[0], main[0], main[1]])),
    block([0, 88, 10], [208, 8, 54], trim, 3),
    ...[0, 1, 2].map((i) => block([0, 164 + i * 17, 0], [232 - i * 50, 22, 96 - i * 20], main, 9)),
    prop('tropical-drink', -56, 96, 10, 32),
    prop('coconut', 0, 96, 12, 24),
    prop('watermelon', 56, 96, 10, 30),
    ball([0, 212, 0], 8, accent),
  ],
  stools: (kit) => [-66, 0, 66].flatMap((x) => moved(seats['stool/round'](kit), [x, 0, 0], { size: 1.2 })),
  grill: ({ main, trim, isOld }) => [
    ...[-22, 22].map((x) => drum([x, 0, 0], 3, 62, trim)),
    drum([0, 56, 0], 18, 20, main, 34),
    drum([0, 76, 0], 34, 4, trim),
    ...(isOld
      ? []
      : [
          prop('shrimp', -12, 78, 6, 24),
          prop('meat-on-bone', 14, 78, 4, 26),
          glow([0, 84, 10], 44, '#ffb347'),
        ]),
  ],
  stoneGrill: ({ main, trim }) => [
    block([0, 0, 0], [96, 70, 52], main, 4),
    block([0, 12, 26], [54, 34, 2], ['#5b4450', '#40303c', '#2a2028'], 6),
    prop('fire', 0, 12, 30, 34),
    block([0, 70, 0], [104, 7, 58], trim, 3),
    prop('fish', -14, 77, 6, 30),
    block([30, 77, -12], [28, 84, 24], main, 3),
  ],
  loungers: (kit) => pair(seats['sunbed/slats'], 50, kit, { size: 0.72 }),
  lyingLoungers: (kit) => pair(seats['sunbed/slats'], 110, kit, { faces: 'right', size: 0.6 }),
  drinks: ({ main, trim }) => [
    drum([0, 0, 0], 16, 5, trim),
    drum([0, 5, 0], 4, 40, trim),
    drum([0, 45, 0], 30, 5, main),
    prop('tropical-drink', -8, 50, 4, 28),
    prop('sunglasses', 14, 50, 12, 18),
  ],
  hangingChair: ({ main, trim, accent }) => [
    drum([0, 0, 0], 42, 6, trim),
    card([0, 4, -10], 110, 190, () =>
      path('M0 0Q-62 -60 -46 -140Q-34 -186 6 -180', { stroke: trim[1], thick: 9 }),
    ),
    card(
      [8, 34, 6],
      110,
      130,
      (ink) =>
        path('M0 -122V-146', { stroke: trim[2], thick: 4 }) +
        path('M-44 -52Q-44 -122 0 -122Q44 -122 44 -52Q44 -4 0 -4Q-44 -4 -44 -52Z', {
          fill: ink.down(main[0], main[1], main[2]),
        }) +
        path('M-32 -50Q-32 -106 0 -106Q32 -106 32 -50Q30 -18 0 -18Q-30 -18 -32 -50Z', { fill: main[2] }) +
        path('M-30 -42Q0 -28 30 -42Q28 -18 0 -18Q-28 -18 -30 -42Z', { fill: accent[1] }),
    ),
  ],
  seats: (kit) => pair(seats['armchair/square'], 96, kit, { size: 0.8 }),
  lowTable: ({ main, trim }) => [...legs(70, 50, 42, trim), block([0, 41, 0], [76, 5, 54], main, 2)],

  rubbish: ({ main, trim, accent }) => [
    block([-30, 0, 0], [62, 44, 46], main, 2),
    block([34, 0, 10], [50, 30, 40], trim, 2),
    drum([10, 0, 30], 20, 26, accent, 24),
    prop('fallen-leaf', -24, 42, 10, 26),
    prop('roll-of-paper', 36, 28, 14, 22),
  ],
  clothesDryer: ({ main, trim, accent }) => [
    ...[-70, 70].flatMap((x) => [-18, 18].map((z) => block([x, 0, z], [4, 92, 4], main, 1))),
    ...[-14, 0, 14].map((z) => block([0, 88, z], [150, 3, 3], main, 1)),
    prop('shorts', -44, 46, 8, 44),
    prop('t-shirt', 4, 44, 10, 48),
    prop('socks', 48, 52, 8, 36),
    block([-4, 84, 16], [120, 5, 2], trim, 1),
    ball([70, 92, 18], 4, accent),
  ],
  postWithGull: ({ main, trim, accent }) => [
    drum([0, 0, 0], 20, 96, trim, 18),
    drum([0, 60, 0], 21, 8, accent),
    drum([0, 94, 0], 22, 6, main),
    standingGull([0, 99, 4], 50, -1),
  ],
};
