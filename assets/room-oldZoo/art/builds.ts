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
import { cattails, leaves } from '#tools/art/rooms/builds/outdoors';
import { disc, oval, path } from '#tools/art/ui/draw';

const fresh: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const deep: Paint = ['#8fc45e', '#4f9a4a', '#2f6b3c'];
const water: Paint = ['#c9f3f7', '#7fd3e2', '#4ba9c6'];
const dark: Paint = ['#5b5040', '#453a34', '#302826'];
const bamboo: Paint = ['#d5e68a', '#a5c556', '#6f9440'];
const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];

/** The square between the enclosures, in centimetres. */
const [WIDE, DEEP] = [620, 330];
/** Paves the square with 11 × 7 stones. */
const square =
  (stone: (x: number, z: number, i: number, k: number, kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [WIDE + 24, 1.4, DEEP + 24], kit.trim, 0.6),
    ...along(11, WIDE).flatMap((x, i) => along(7, DEEP).flatMap((z, k) => stone(x, z, i, k, kit))),
  ];

const bowl =
  (sides: (kit: Kit) => Solid[]): Build =>
  (kit) => [...sides(kit), drum([0, 15, 0], 22, 0.6, kit.isOld ? kit.trim : water)];

/** A swing: its frame, and the seat that hangs in it. */
const swing =
  (seat: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...[-1, 1].flatMap((side) => [
      block([side * 62, 0, 0], [11, 142, 11], kit.main, 4),
      block([side * 62, 0, 0], [11, 8, 56], kit.main, 3),
    ]),
    block([0, 138, 0], [148, 12, 13], kit.main, 5),
    ...[-24, 24].map((x) => drum([x, 40, 0], 1.6, 100, kit.trim)),
    ...seat(kit),
  ];

/** The front of the shop. Its roof and its name are chosen separately. */
const front =
  (wall: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [210, 150, 70], kit.main, 2),
    ...wall(kit),
    block([-52, 0, 35], [60, 124, 3], kit.trim, 14),
    block([-52, 4, 37], [48, 112, 2], kit.accent, 11),
    block([42, 46, 35], [92, 70, 3], kit.trim, 4),
    block([42, 52, 37], [80, 58, 2], kit.isOld ? dark : ['#fff4c8', '#ffdf95', '#eab55c'], 2),
    block([42, 38, 44], [104, 9, 22], kit.trim, 3),
    ...(kit.isOld
      ? []
      : [
          prop('teddy-bear', 18, 54, 40, 30),
          prop('elephant', 46, 54, 40, 32),
          prop('balloon', 72, 58, 40, 34),
        ]),
  ];

/** The same thing twice, on both sides of the middle. */
const pair = (solids: Solid[], distance: number): Solid[] =>
  [-distance, distance].flatMap((x) => moved(solids, [x, 0, 0]));

const booth =
  (roof: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [78, 72, 60], kit.main, 3),
    ...along(5, 76).map((x, i) => block([x, 6, 30], [13, 60, 2], i % 2 ? kit.accent : kit.main, 3)),
    block([0, 70, 8], [90, 7, 80], kit.trim, 2),
    ...[-1, 1].map((side) => block([side * 35, 77, 24], [6, 62, 6], kit.trim, 1)),
    block([0, 77, -26], [74, 62, 5], kit.accent, 1),
    ...(kit.isOld ? [] : [prop('admission-tickets', 0, 77, 34, 30)]),
    ...roof(kit),
  ];

export const builds: Builds = {
  /** A cage like a palace, with a dome above the trees. */
  aviary: ({ main, trim, accent }) => [
    drum([0, 0, 0], 150, 16, trim),
    drum([0, 16, 0], 142, 1, accent),
    card(
      [0, 16, -40],
      320,
      330,
      (ink) =>
        path('M-138 0V-170Q-134 -292 0 -304Q134 -292 138 -170V0Z', {
          fill: ink.down('#ffffff/0.5', '#d8f6d8/0.2'),
        }) +
        [-138, -108, -66, -22, 22, 66, 108, 138]
          .map((x) =>
            path(`M${x} 0V-170Q${x * 0.96} -284 0 -304`, {
              stroke: main[Math.abs(x) > 100 ? 1 : 0],
              thick: 6,
            }),
          )
          .join('') +
        path('M-138 -84H138M-138 -170H138', { stroke: main[1], thick: 8 }) +
        path('M-138 -170Q0 -144 138 -170', { stroke: main[2], thick: 5 }),
    ),
    drum([0, 316, -40], 16, 14, trim, 8),
    ball([0, 328, -40], 13, main),
    prop('parrot', 0, 342, -36, 50),
    ...[-1, 1].map((side) => block([side * 140, 14, 0], [16, 168, 16], trim, 4)),
  ],
  den: ({ main, trim, accent }) => [
    block([0, 0, 0], [250, 62, 74], main, 22),
    block([-12, 52, -10], [190, 58, 60], trim, 22),
    block([14, 100, -16], [112, 42, 50], main, 18),
    ...[
      [-70, 84, 30],
      [78, 70, 32],
      [20, 118, 36],
    ].map(([x = 0, y = 0, wide = 0]) => block([x, y, 38], [wide, 4, 2], accent, 1.5)),
    card([4, 0, 40], 120, 100, (ink) =>
      path('M-56 0Q-62 -84 0 -88Q60 -84 54 0Z', {
        fill: ink.down(dark[2], dark[1]),
        stroke: accent[2],
        thick: 6,
      }),
    ),
    leaves(-110, 84, 6, 26, deep, [], 4),
    leaves(112, 76, 8, 28, fresh, ['#ff9f8a'], 7),
  ],
  mess: ({ main, accent }) => [
    ...[-60, -14, 40].map((x, i) => leaves(x, 0, i * 6, 20 + i * 4, main, [], i)),
    prop('bone', 12, 0, 18, 26),
    block([-34, 0, 20], [40, 8, 14], accent, 2),
  ],
  basin: ({ main, trim }) => [drum([0, 0, 0], 100, 8, main), drum([0, 8, 0], 86, 0.6, trim)],
  murk: () => [drum([0, 12, 0], 86, 0.5, ['#8fa07a', '#71865f', '#5f7350'])],
  slime: () => [
    card([0, 12, 0], 170, 50, () =>
      [-56, -20, 24, 60]
        .map((x, i) => oval(x, ((i * 17) % 30) - 12, 20, 8, { fill: '#6f8a4a', opacity: 0.8 }))
        .join(''),
    ),
  ],
  clearWater: () => [
    drum([0, 12, 0], 86, 0.5, water),
    card([0, 13, 0], 170, 40, () =>
      [-46, 4, 48]
        .map((x, i) =>
          path(`M${x - 14} ${i * 9 - 9}q7 -5 14 0t14 0`, { stroke: '#fff', thick: 3, opacity: 0.8 }),
        )
        .join(''),
    ),
  ],
  tiger: () => [prop('tiger', 0, 0, 0, 118)],
  reeds: () =>
    [-34, 8, 42]
      .flatMap((x, i) => moved(cattails(deep), [x, 0, (i % 2) * 8], { size: 0.7 - (i % 2) * 0.16 }))
      .concat(leaves(40, 0, 20, 18, deep, [], 3)),
  dish: ({ main, trim }) => [drum([0, 0, 0], 20, 8, main, 25), drum([0, 8, 0], 21, 0.6, trim)],
  meat: () => [prop('meat-on-bone', -4, 6, 6, 34), prop('cut-of-meat', 14, 6, 10, 24)],
  webs: () => [
    prop('spider-web', -70, 60, 0, 70),
    prop('spider-web', 60, 110, 0, 56),
    prop('feather', 20, 0, 20, 26),
  ],
  peacocks: () => [
    ...[-1, 1].flatMap((side) => [
      block([side * 92, 112, 0], [74, 6, 7], ['#d99a5b', '#a9683a', '#7b4a2a'], 3),
      prop('peacock', side * 92, 116, 6, 84),
    ]),
  ],
  oldFountain: ({ main, trim }) => [
    drum([0, 0, 0], 62, 24, main, 66),
    drum([0, 24, 0], 60, 0.6, trim),
    drum([0, 24, 0], 10, 36, main, 7),
    ball([10, 58, 0], 12, main, 0.8),
  ],
  moss: () =>
    [-44, 0, 46].map((x, i) =>
      leaves(x, 8 + i * 4, 50 - i * 8, 18, ['#a8c06a', '#748f48', '#4d6638'], [], i),
    ),
  elephantFountain: ({ main, trim, accent }) => [
    drum([0, 0, 0], 66, 24, main, 70),
    drum([0, 22, 0], 73, 6, trim),
    drum([0, 28, 0], 64, 0.6, water),
    drum([0, 26, 0], 20, 18, accent, 15),
    prop('elephant', 0, 42, 2, 62),
    ...[-1, 1].flatMap((side) =>
      [0, 1, 2, 3, 4].map((i) => ball([side * (18 + i * 9), 92 - i * i * 3.6, 6], 5 - i * 0.4, water, 1.3)),
    ),
  ],
  brokenFence: ({ main, trim }) => [
    ...along(9, 260).map((x, i) => block([x, 0, 0], [11, i % 3 === 1 ? 20 : 46, 7], main, 3)),
    block([-70, 26, 4], [104, 6, 4], trim, 2),
    block([70, 8, 10], [120, 6, 6], trim, 2),
  ],
  fence: ({ main, trim }) => [
    ...along(11, 270).map((x, i) => block([x, 0, 0], [12, 46 + (i % 2) * 6, 7], main, 4)),
    ...[14, 34].map((y) => block([0, y, 5], [272, 6, 4], trim, 2)),
  ],
  panda: () => [
    card(
      [0, 0, 0],
      90,
      110,
      () =>
        oval(0, -34, 34, 36, { fill: '#fffaf2' }) +
        oval(-26, -10, 15, 11, { fill: '#3a3340' }) +
        oval(26, -10, 15, 11, { fill: '#3a3340' }) +
        path('M-32 -52Q-42 -30 -18 -26Q-12 -40 -20 -56Z', { fill: '#3a3340' }) +
        path('M32 -52Q42 -30 18 -26Q12 -40 20 -56Z', { fill: '#3a3340' }) +
        disc(-24, -102, 10, { fill: '#3a3340' }) +
        disc(24, -102, 10, { fill: '#3a3340' }) +
        oval(0, -80, 32, 28, { fill: '#fffdf8' }) +
        oval(-13, -82, 9, 11, { fill: '#3a3340' }) +
        oval(13, -82, 9, 11, { fill: '#3a3340' }) +
        disc(-12, -84, 3.2, { fill: '#fff' }) +
        disc(12, -84, 3.2, { fill: '#fff' }) +
        oval(0, -70, 5, 3.6, { fill: '#3a3340' }) +
        path('M-7 -64Q0 -57 7 -64', { stroke: '#3a3340', thick: 2.4 }) +
        path('M-20 -30L30 -52', { stroke: '#8fb84a', thick: 6 }) +
        path('M30 -52Q40 -66 46 -56Q40 -46 30 -52Z', { fill: '#7dbb45' }),
    ),
  ],
  sprouts: () =>
    [-26, 4, 30]
      .map((x, i) => leaves(x, 96 - i * 12, 14, 20, fresh, ['#ffffff'], i))
      .concat(prop('droplet', -4, 40, 26, 20)),
  /** Flags and balloons for the day on which the zoo opens. */
  opening: ({ main, accent }) => [
    card([0, 0, -1], 1120, 70, () => path('M-560 -67Q0 53 560 -67', { stroke: '#ffffff', thick: 3 })),
    ...along(15, 940).map((x, i) =>
      card([x, 0, 0], 50, 60, () =>
        path('M-24 -44H24L0 0Z', {
          fill: [main[1], accent[1], '#ffffff'][i % 3],
          // Follows the line, which sags in the middle.
          move: `translate(0 ${37 - (x * x) / 5200})`,
        }),
      ),
    ),
    ...[-300, 300].flatMap((x) => [prop('balloon', x, -96, 6, 72), prop('balloon', x + 36, -74, 8, 62)]),
  ],
  tickets: () => [prop('admission-tickets', 0, 0, 0, 34)],
  perch: ({ main }) => [
    drum([0, 0, 0], 12, 150, main, 9),
    block([10, 146, 0], [90, 10, 10], main, 4),
    prop('parrot', 14, 150, 4, 88),
    leaves(-30, 0, 10, 54, deep, [], 3),
    leaves(44, -10, 14, 46, fresh, ['#ff9f8a', '#ffd873'], 5),
  ],

  sandSlabs: square((x, z, i, k, { main, accent }) => [
    block(
      [x + (k % 2) * 6, 1.4, z],
      [50, 1, 43],
      (i * 3 + k * 5) % 7 ? ((i + k) % 3 ? main : [main[0], main[0], main[1]]) : accent,
      2,
    ),
  ]),
  circusTiles: square((x, z, i, k, { main, accent }) => [
    block([x, 1.4, z], [55, 1, 46], (i + k) % 2 ? main : accent, 0.4),
  ]),
  deckTiles: square((x, z, i, k, { main, accent }) =>
    (i + k) % 2
      ? along(4, 54).map((at) => block([x + at, 1.4, z], [12, 1, 45], main, 0.6))
      : along(3, 46).map((at) => block([x, 1.4, z + at], [54, 1, 14], accent, 0.6)),
  ),
  stoneBowl: bowl(({ main, accent }) => [drum([0, 0, 0], 22, 15, main, 27), drum([0, 11, 0], 28, 4, accent)]),
  dottedBowl: bowl(({ main, accent }) => [
    drum([0, 0, 0], 28, 15, main, 24),
    ...[-14, 0, 14].map((x) => ball([x, 5, 26 - Math.abs(x) * 0.3], 3.4, accent)),
  ]),
  /** A hollowed piece of a trunk. */
  logBowl: bowl(({ main, trim }) => [drum([0, 0, 0], 29, 14, main, 27), drum([0, 13.6, 0], 27, 1.4, trim)]),
  deadLeaves: () => [
    leaves(-8, 14, 4, 11, ['#b0a060', '#857a42', '#5f5730'], [], 2),
    prop('fallen-leaf', 10, 12, 8, 18),
  ],
  grain: () => [
    ball([0, 10, 0], 17, ['#ffe9a0', '#f0c050', '#c08a2c'], 0.5),
    prop('ear-of-corn', 12, 14, 8, 24),
  ],
  fig: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 22, 20, trim, 13),
    drum([0, 20, 0], 13, 92, trim, 9),
    ...(isOld
      ? []
      : [
          leaves(-38, 92, 0, 44, main, [], 5),
          leaves(38, 98, 2, 42, main, [], 8),
          leaves(0, 122, 4, 52, main, [accent[0], accent[1], accent[0]], 2),
        ]),
  ],
  blossomTree: ({ main, trim, accent, isOld }) => [
    card([0, 0, 0], 80, 120, () =>
      path('M0 0Q-10 -50 4 -80T-26 -116M4 -80Q20 -96 34 -110', { stroke: trim[1], thick: 15 }),
    ),
    ...(isOld
      ? []
      : [-40, 0, 42].map((x, i) =>
          leaves(x, 96 + (i % 2) * 26, i * 2, 38, i % 2 ? accent : main, ['#ffffff', '#fff3c0'], i),
        )),
  ],
  palm: ({ trim, isOld }) => [
    drum([0, 0, 0], 15, 8, trim),
    ...(isOld ? [drum([0, 8, 0], 7, 110, trim)] : [prop('palm-tree', 0, 2, 2, 186)]),
  ],
  bambooGrove: ({ main, trim, isOld }) => [
    drum([0, 0, 0], 34, 14, trim, 38),
    ...[-22, -8, 8, 22].flatMap((x, i) =>
      [0, 1, 2, 3].map((k) => drum([x, 14 + k * 30, (i % 2) * 8], 4.6, 29, bamboo)),
    ),
    ...(isOld
      ? []
      : [-26, 0, 26].map((x, i) => leaves(x, 112 + (i % 2) * 22, 8, 22, i % 2 ? main : fresh, [], i))),
  ],
  bambooBox: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [88, 28, 36], main, 4),
    ...along(5, 84).map((x, i) => block([x, 4, 18], [13, 20, 2], i % 2 ? accent : trim, 3)),
    ...along(6, 74).map((x, i) => drum([x, 28, 0], 3.6, 84 + (i % 3) * 16, bamboo)),
    ...(isOld ? [] : along(4, 80).map((x, i) => leaves(x, 92 + (i % 2) * 16, 6, 19, fresh, [], i))),
  ],
  bambooGate: ({ accent, isOld }) => [
    ...[-36, 36].flatMap((x) => [drum([x, 0, 0], 7, 130, bamboo), drum([x, 0, 0], 13, 12, accent)]),
    block([0, 120, 0], [108, 9, 9], bamboo, 4),
    ...[-18, 0, 18].map((x, i) => drum([x, 0, -6], 4, 100 - i * 8, bamboo)),
    ...(isOld ? [] : [leaves(-14, 82, 6, 24, fresh, [], 2), leaves(16, 94, 8, 22, deep, [], 4)]),
  ],
  tireSwing: swing(({ accent }) => [
    card(
      [0, 14, 4],
      60,
      60,
      () =>
        disc(0, -26, 21, { stroke: accent[2], thick: 13 }) +
        disc(0, -26, 24, { stroke: accent[0], thick: 2 }),
    ),
  ]),
  starSwing: swing(({ accent }) => [block([0, 32, 0], [62, 9, 30], accent, 4), prop('star', 0, 142, 10, 34)]),
  basketSwing: swing(({ accent, trim }) => [
    ball([0, 20, 0], 34, accent, 0.45),
    block([0, 44, 0], [60, 5, 28], trim, 2),
  ]),
  logTower: ({ main, trim, accent }) => [
    ...legs(84, 60, 92, trim, 10),
    ...[30, 88].map((y, i) => block([0, y, 0], [96 - i * 12, 8, 68], main, 3)),
    ...[10, 26, 42, 58, 74].map((y) => block([0, y, 36], [34, 5, 5], accent, 2)),
    drum([20, 96, 0], 4, 50, trim),
    block([34, 128, 0], [30, 18, 2], accent, 2),
  ],
  castleTower: ({ main, trim, accent }) => [
    ...[-1, 1].flatMap((side) => [
      drum([side * 34, 0, 0], 17, 84, side < 0 ? main : accent),
      drum([side * 34, 84, 0], 22, 34, trim, 1),
    ]),
    block([0, 44, 0], [58, 10, 30], accent, 4),
    prop('playground-slide', 0, 0, 22, 60),
  ],
  ropePyramid: ({ main, trim, accent }) => [
    card([0, 0, 0], 120, 140, () =>
      path('M-56 0L0 -132L56 0M-28 0L0 -132L28 0M-44 -30H44M-32 -60H32M-20 -90H20', {
        stroke: trim[1],
        thick: 5,
      }),
    ),
    drum([0, 0, -4], 5, 140, main),
    ball([0, 136, 0], 11, accent),
  ],
  stoneFront: front(({ main, accent }) =>
    [6, 40, 74, 108].flatMap((y, row) =>
      along(6, 200).map((x, i) =>
        block(
          [x + (row % 2) * 8, y, 35],
          [28, 26, 1.5],
          (i + row) % 4 ? [main[0], main[0], main[1]] : accent,
          4,
        ),
      ),
    ),
  ),
  stripeFront: front(({ main, accent }) =>
    along(10, 208).map((x, i) => block([x, 0, 35], [20, 148, 1.5], i % 2 ? accent : main, 0.6)),
  ),
  bambooFront: front(({ main }) =>
    along(17, 208).map((x, i) =>
      block([x, 0, 35], [11.4, 148, 2], i % 2 ? main : [main[0], main[0], main[1]], 4),
    ),
  ),
  tiledRoof: ({ main, accent }) =>
    [0, 1, 2, 3].flatMap((row) =>
      along(9 - row, 236 - row * 26).map((x, i) =>
        block([x, row * 14, 12 - row * 9], [25, 17, 84 - row * 12], (i + row) % 2 ? main : accent, 5),
      ),
    ),
  tentRoof: ({ main, accent, trim }) => [
    ...along(11, 236).map((x, i) => block([x, -10, 48], [21, 22, 3], i % 2 ? main : accent, 7)),
    ...[0, 1, 2, 3].map((i) =>
      block([0, 8 + i * 15, 0], [232 - i * 58, 16, 90 - i * 20], i % 2 ? accent : main, 5),
    ),
    drum([0, 66, 0], 2, 34, trim),
    block([14, 84, 0], [26, 15, 2], accent, 1),
  ],
  strawRoof: ({ main, accent }) => [
    ...[0, 1, 2, 3].map((i) =>
      block(
        [0, i * 15, 6 - i * 5],
        [246 - i * 40, 24, 100 - i * 18],
        i % 2 ? main : [main[0], main[0], main[1]],
        10,
      ),
    ),
    block([0, 62, -8], [136, 9, 20], accent, 4),
  ],
  lionSign: ({ main, trim, accent }) => [
    block([0, 0, 0], [112, 44, 6], trim, 6),
    block([0, 5, 3], [100, 34, 3], main, 4),
    prop('lion', -28, 6, 8, 32),
    ...[4, 22, 40].map((x) => prop('paw-prints', x, 12, 8, 20)),
    ball([0, 42, 2], 5, accent),
  ],
  giraffeSign: ({ main, trim, accent, isOld }) => [
    card([0, 0, 2], 120, 64, (ink) =>
      path('M-54 -8Q-60 -54 0 -58Q60 -54 54 -8Q0 4 -54 -8Z', {
        fill: ink.down(...main),
        stroke: trim[1],
        thick: 6,
      }),
    ),
    prop('giraffe', 0, 6, 8, 44),
    ...(isOld ? [] : along(6, 92).map((x) => ball([x, 46 - Math.abs(x) * 0.2, 8], 4, accent))),
  ],
  leafSign: ({ main, trim, accent }) => [
    block([0, 4, 0], [118, 34, 6], main, 14),
    prop('monkey', -22, 6, 6, 36),
    prop('banana', 20, 10, 6, 26),
    leaves(-58, 2, 6, 18, fresh, [accent[0]], 2),
    leaves(58, 4, 6, 16, deep, [trim[0]], 5),
  ],
  plushTable: ({ main, trim, accent }) => [
    ...legs(90, 40, 46, trim, 6),
    block([0, 44, 0], [98, 6, 48], main, 2),
    prop('teddy-bear', -28, 50, 4, 34),
    prop('monkey-face', 2, 50, 8, 28),
    prop('rabbit-face', 30, 50, 4, 30),
    block([0, 24, 24], [90, 20, 2], accent, 4),
  ],
  balloonCart: ({ main, trim, accent }) => [
    ...[-1, 1].map((side) =>
      card(
        [side * 30, 0, 23],
        32,
        32,
        () => disc(0, -15, 13, { stroke: trim[1], thick: 5 }) + disc(0, -15, 5, { fill: trim[2] }),
      ),
    ),
    block([0, 14, 0], [88, 34, 42], main, 6),
    block([0, 46, 0], [94, 5, 48], accent, 2),
    prop('popcorn', -24, 50, 8, 30),
    prop('lollipop', 4, 50, 8, 30),
    prop('balloon', 32, 56, 0, 62),
  ],
  maskStand: ({ main, trim, accent }) => [
    ...[-1, 1].map((side) => drum([side * 42, 0, 0], 4, 92, trim)),
    ...[30, 86].map((y) => block([0, y, 0], [94, 6, 10], main, 3)),
    prop('tiger-face', -24, 40, 6, 34),
    prop('panda', 16, 40, 6, 34),
    prop('womans-hat', 0, 90, 4, 32),
    block([0, 0, 0], [80, 20, 30], accent, 4),
  ],
  floodLights: ({ main, trim, isOld }) =>
    pair(
      [
        drum([0, 0, 0], 10, 6, trim),
        drum([0, 6, 0], 3.4, 124, main),
        block([0, 126, 6], [34, 22, 16], main, 6),
        ...(isOld ? [] : [ball([0, 128, 14], 9, warm), glow([0, 138, 20], 62)]),
      ],
      218,
    ),
  bulbPosts: ({ main, trim, accent, isOld }) =>
    pair(
      [
        drum([0, 0, 0], 12, 8, trim, 8),
        ...[0, 1, 2, 3, 4].map((i) => drum([0, 8 + i * 24, 0], 4, 24, i % 2 ? accent : main)),
        ball([0, 128, 0], 15, isOld ? trim : warm),
        ...(isOld ? [] : [glow([0, 143, 8], 62)]),
      ],
      218,
    ),
  torches: ({ main, trim, isOld }) =>
    pair(
      [
        drum([0, 0, 0], 5, 116, bamboo),
        drum([0, 112, 0], 8, 16, main, 14),
        drum([0, 0, 0], 12, 8, trim, 8),
        ...(isOld ? [] : [prop('fire', 0, 122, 4, 38), glow([0, 140, 8], 62, '#ffb45a')]),
      ],
      218,
    ),
  roundBushes: ({ accent, isOld }) =>
    [-196, -144, 144, 196].map((x, i) =>
      leaves(x, 0, i % 2 ? 6 : 0, 30, i % 2 ? fresh : deep, isOld ? [] : [accent[0], accent[1]], i),
    ),
  animalBushes: ({ accent, isOld }) =>
    [-172, 172].flatMap((x, i) => [
      leaves(x, 0, 0, 34, fresh, isOld ? [] : [accent[0]], i),
      leaves(x - Math.sign(x) * 26, 34, 2, 20, fresh, [], i + 4),
      ...[14, 38].map((at) => leaves(x - Math.sign(x) * at, 64, 1, 10, fresh, [], i)),
      ...(isOld
        ? []
        : [
            ...[18, 34].map((at) => ball([x - Math.sign(x) * at, 50, 6], 3, dark)),
            ball([x - Math.sign(x) * 26, 42, 6], 3.4, accent),
          ]),
    ]),
  tropicalBushes: ({ trim, accent, isOld }) =>
    [-190, -140, 140, 190].flatMap((x, i) => [
      drum([x, 0, 0], 16, 22, trim, 21),
      ...(isOld || i % 2 === 0
        ? [leaves(x, 22, 0, 24, fresh, isOld ? [] : [accent[0], accent[1]], i)]
        : [prop('hibiscus', x, 14, 4, 50)]),
    ]),
  domeBooth: booth(({ main, trim }) => [
    drum([0, 138, 0], 52, 10, trim),
    drum([0, 148, 0], 48, 34, main, 10),
    ball([0, 180, 0], 8, trim),
  ]),
  tentBooth: booth(({ main, accent }) => [
    ...along(6, 98).map((x, i) => block([x, 128, 38], [16, 18, 3], i % 2 ? main : accent, 6)),
    ...[0, 1, 2].map((i) =>
      block([0, 138 + i * 15, 0], [98 - i * 34, 16, 78 - i * 26], i % 2 ? accent : main, 5),
    ),
  ]),
  strawBooth: booth(({ accent }) =>
    [0, 1, 2].map((i) => drum([0, 130 + i * 18, 0], 62 - i * 19, 24, accent, 40 - i * 18)),
  ),
};
