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
  moved,
  prop,
  type Solid,
  withoutShadow,
} from '#tools/art/rooms/builds/kit';
import { cattails, leaves } from '#tools/art/rooms/builds/outdoors';
import { disc, oval, path } from '#tools/art/ui/draw';

const leaf: Paint = ['#b5d99a', '#76ab72', '#48795a'];
const fresh: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const wild: Paint = ['#a8b878', '#778a52', '#50633c'];
const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];
const water: Paint = ['#d3f3f2', '#8fd3d6', '#58a5b4'];

/** Width of the hedges, which reach from edge to edge of the picture. */
const WIDE = 1500;

/** Where the gazebo's columns stand, from left to right. */
const COLUMNS = [-118, -52, 52, 118];
/** The height above the ground at which the gazebo's roof begins. */
const HIGH = 196;
/** The two inner columns stand further back. */
const depthOf = (x: number) => (Math.abs(x) > 80 ? 0 : -50);

const gazebo =
  (column: (x: number, z: number, kit: Kit) => Solid[], more: (kit: Kit) => Solid[] = () => []): Build =>
  (kit) => [
    drum([0, 0, 0], 146, 9, kit.trim),
    drum([0, 9, 0], 132, 7, kit.main),
    ...COLUMNS.flatMap((x) => column(x, depthOf(x), kit)),
    ...more(kit),
  ];

/** A dome of rings that get narrower towards the top. */
const dome = (paint: Paint, other: Paint, rings: number, high: number): Solid[] =>
  Array.from({ length: rings }, (_, i) => {
    const radius = (k: number) => 138 * Math.sqrt(Math.max(0.004, 1 - (k / rings) ** 2));
    return drum(
      [0, HIGH + 14 + (i * high) / rings, 0],
      radius(i),
      high / rings + 0.5,
      i % 2 ? other : paint,
      radius(i + 1),
    );
  });

const pair = (x: number, make: (x: number) => Solid[]): Solid[] => [-x, x].flatMap(make);

const statue = (kit: Kit, stone: Paint): Solid[] => [
  block([0, 0, 0], [46, 40, 40], kit.trim, 3),
  block([0, 40, 0], [54, 6, 48], stone, 1),
  drum([0, 46, 0], 18, 58, stone, 10),
  ball([0, 98, 0], 14, stone, 1.2),
  ball([0, 128, 0], 10, stone, 1.2),
  drum([-15, 104, 6], 4, 34, stone),
  ball([-16, 138, 6], 9, stone, 0.8),
];

export const builds: Builds = {
  /** Cut from yew, with white flowers for the eyes of its tail. */
  peacock: ({ main, trim }) => [
    ...Array.from({ length: 13 }, (_, i) => {
      const angle = Math.PI * (0.04 + (i * 0.92) / 12);
      return leaves(
        Math.round(150 * Math.cos(angle)),
        Math.round(106 + 142 * Math.sin(angle)),
        i % 2,
        44,
        main,
        [],
        i + 2,
      );
    }),
    ...Array.from({ length: 9 }, (_, i) => {
      const angle = Math.PI * (0.08 + (i * 0.84) / 8);
      return leaves(
        Math.round(96 * Math.cos(angle)),
        Math.round(112 + 86 * Math.sin(angle)),
        3,
        44,
        main,
        [],
        i + 5,
      );
    }),
    ...Array.from({ length: 13 }, (_, i) => {
      const angle = Math.PI * (0.04 + (i * 0.92) / 12);
      return card(
        [Math.round(146 * Math.cos(angle)), Math.round(136 + 142 * Math.sin(angle)), 8],
        30,
        30,
        () =>
          disc(0, 0, 13, { fill: '#ffffff' }) +
          disc(0, 0, 8, { fill: trim[0] }) +
          disc(0, 0, 3.6, { fill: trim[1] }),
      );
    }),
    leaves(0, 60, 10, 62, main, [], 4),
    leaves(0, 130, 12, 30, main, [], 9),
    leaves(0, 168, 14, 25, main, [], 6),
    card(
      [0, 196, 18],
      50,
      40,
      () =>
        path('M-4 0L-22 8L-4 12Z', { fill: '#f5c44e' }) +
        disc(8, -4, 4.4, { fill: '#3a2e40' }) +
        path('M2 -22L-6 -40M8 -24L8 -44M14 -22L22 -40', { stroke: '#76ab72', thick: 3.4 }),
    ),
  ],
  pond: ({ main, trim }) => [
    drum([0, 0, 0], 124, 9, main),
    drum([0, 9, 0], 128, 5, trim),
    drum([0, 14, 0], 114, 0.5, ['#a9a392', '#8d8778', '#6d685c']),
  ],
  murk: () => [
    drum([0, 14.5, 0], 114, 0.6, ['#a3ab6c', '#7d8850', '#5c663c']),
    ...[-60, 10, 62].map((x, i) => leaves(x, 12, 30 - i * 24, 18, wild, [], i)),
  ],
  clear: () => [
    drum([0, 14.5, 0], 114, 0.6, water),
    card([0, 16, 60], 200, 20, () =>
      path('M-70 -4H-30M10 4H64M-20 -16H20', { stroke: '#ffffff', thick: 3, opacity: 0.8 }),
    ),
  ],
  fish: () => [
    prop('tropical-fish', -90, 12, -4, 30),
    prop('fish', 32, 12, 98, 28),
    prop('frog', 98, 14, -6, 26),
  ],
  roseHedge: (kit) => [
    ...along(25, WIDE).map((x, i) => leaves(x, 4, 0, 46, leaf, [], i)),
    ...along(25, WIDE).map((x, i) =>
      leaves(
        x + 20,
        44,
        2,
        38,
        leaf,
        kit.isOld || i % 2 ? [] : [kit.accent[0], kit.accent[0], kit.accent[1]],
        i + 3,
      ),
    ),
  ],
  boxHedge: (kit) => [
    block([0, 0, 0], [WIDE, 84, 40], fresh, 9),
    ...along(11, WIDE).flatMap((x) => [drum([x, 0, 22], 16, 26, kit.main, 21), ball([x, 78, 4], 27, fresh)]),
  ],
  ironHedge: (kit) => [
    ...along(22, WIDE).map((x, i) => leaves(x, 6, -6, 48, leaf, [], i)),
    ...along(54, WIDE).flatMap((x) => [drum([x, 0, 6], 2, 92, kit.main), ball([x, 90, 6], 4, kit.trim)]),
    ...[18, 78].map((y) => block([0, y, 6], [WIDE, 4, 4], kit.main, 1)),
    ...along(12, WIDE).map((x, i) =>
      leaves(x, 56, 9, 22, leaf, kit.isOld ? [] : [kit.accent[0], kit.accent[1], kit.accent[0]], i),
    ),
  ],
  reeds: ({ main }) => [drum([0, 0, 0], 26, 12, main, 30), ...moved(cattails(leaf), [0, 10, 0])],
  springFlowers: ({ main }) => [
    drum([0, 0, 0], 24, 22, main, 32),
    ...along(5, 62).map((x, i) => prop(i % 2 ? 'hyacinth' : 'tulip', x, 18 + (i % 2) * 10, i, 52)),
    leaves(0, 8, 6, 25, leaf, [], 3),
  ],
  papyrus: ({ main, trim }) => [
    drum([0, 0, 0], 22, 30, main, 30),
    drum([0, 12, 0], 28, 4, trim),
    ...along(5, 56).map((x, i) =>
      card(
        [x * 0.4, 28, i],
        70,
        130,
        () =>
          path(`M0 0Q${x * 0.3} -40 ${x} ${-78 - (i % 2) * 18}`, { stroke: leaf[2], thick: 4 }) +
          [-50, -25, 0, 25, 50]
            .map((turn) =>
              path('M0 0Q4 -14 0 -26Q-4 -14 0 0Z', {
                fill: leaf[0],
                move: `translate(${x} ${-78 - (i % 2) * 18}) rotate(${turn})`,
              }),
            )
            .join(''),
      ),
    ),
  ],
  lilies: ({ main }) =>
    [
      [-78, 44],
      [-28, 84],
      [84, 46],
    ].flatMap(([x, z]) => [
      drum([x!, 16, z!], 19, 1, leaf),
      drum([x! + 24, 16, z! - 12], 13, 1, fresh),
      card([x!, 17, z! + 2], 30, 24, () =>
        [-50, -25, 0, 25, 50]
          .map((turn) =>
            path('M0 0Q8 -10 0 -20Q-8 -10 0 0Z', { fill: main[turn % 50 ? 1 : 0], move: `rotate(${turn})` }),
          )
          .join(''),
      ),
    ]),
  lotus: () =>
    [
      [-76, 46],
      [-14, 90],
      [84, 46],
    ].flatMap(([x, z], i) => [drum([x!, 16, z!], 20, 1, fresh), prop('lotus', x!, 15, z! + 3, 32 - i * 3)]),
  floating: ({ main, accent }) =>
    [
      [-74, 46],
      [-20, 90],
      [84, 46],
    ].flatMap(([x, z], i) => [
      drum([x!, 15, z!], 17, 6, main, 20),
      leaves(x!, 17, z! + 2, 15, leaf, [accent[0], accent[1], accent[0]], i),
      glow([x!, 30, z! + 5], 30),
    ]),
  tiers: ({ main, trim }) => [
    drum([0, 0, 0], 26, 18, trim, 18),
    drum([0, 18, 0], 10, 34, main, 9),
    drum([0, 50, 0], 14, 12, main, 54),
    drum([0, 62, 0], 49, 0.6, water),
    drum([0, 62, 0], 8, 32, main, 7),
    drum([0, 92, 0], 9, 10, main, 29),
    drum([0, 102, 0], 25, 0.6, water),
    drum([0, 102, 0], 5, 14, trim, 3),
  ],
  amphora: ({ main, trim, accent }) => [
    block([0, 0, 0], [52, 26, 44], trim, 3),
    drum([0, 26, 0], 13, 44, main, 33),
    drum([0, 70, 0], 33, 28, main, 15),
    drum([0, 98, 0], 12, 14, main, 19),
    drum([0, 66, 0], 33.5, 7, accent),
    drum([0, 112, 0], 16, 0.6, water),
    ...[-1, 1].map((side) =>
      card([side * 27, 80, 4], 30, 40, () =>
        path(`M0 0Q${side * 16} -20 ${-side * 8} -28`, { stroke: main[2], thick: 6 }),
      ),
    ),
  ],
  swans: ({ main, trim }) => [
    drum([0, 0, 0], 30, 14, trim, 22),
    ...[-1, 1].map((side) =>
      card(
        [side * 24, 12, side * 3],
        70,
        90,
        (ink) =>
          path(
            'M-22 0Q-32 -26 -6 -30Q14 -34 12 -56Q10 -74 22 -76Q34 -76 32 -62L42 -56L30 -54Q30 -30 24 -14Q16 2 -22 0Z',
            { fill: ink.down(main[0], main[1], main[2]), move: `scale(${side} 1)` },
          ) + disc(side * 25, -66, 2.4, { fill: '#3a2e40' }),
      ),
    ),
    drum([0, 14, 0], 5, 94, trim, 4),
    drum([0, 106, 0], 7, 8, main, 17),
  ],
  roseArch: ({ main, accent, isOld }) => [
    ...pair(52, (x) => [block([x, 0, 0], [7, 170, 30], main, 2)]),
    ...along(6, 160).map((y) => block([0, 84 + y, -13], [100, 3, 3], main, 0.6)),
    card([0, 166, 2], 130, 60, () => path('M-53 0Q-50 -44 0 -46Q50 -44 53 0', { stroke: main[1], thick: 8 })),
    ...(isOld
      ? []
      : [
          [-52, 20],
          [-54, 70],
          [-50, 120],
          [-30, 172],
          [4, 184],
          [36, 170],
          [52, 122],
          [54, 60],
        ].map(([x, y], i) => leaves(x!, y!, 17, 23, leaf, [accent[0], accent[0], accent[1]], i))),
  ],
  vine: ({ main, trim, isOld }) => [
    ...pair(54, (x) => [block([x, 0, 0], [9, 190, 9], main, 1)]),
    ...along(5, 120).map((x) => block([x, 190, 4], [7, 8, 60], trim, 1)),
    block([0, 184, 0], [134, 8, 9], main, 1),
    ...(isOld
      ? []
      : [-44, -8, 30].flatMap((x, i) => [
          leaves(x, 178, 10, 27, fresh, [], i),
          prop('grapes', x + 8, 142, 14, 36),
        ])),
  ],
  fan: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 22, 24, trim, 27),
    card(
      [0, 20, 0],
      150,
      170,
      () =>
        [-36, -18, 0, 18, 36]
          .map((turn) => path('M0 0V-150', { stroke: main[1], thick: 5, move: `rotate(${turn})` }))
          .join('') +
        [60, 100, 136]
          .map((r) =>
            path(`M${-r * 0.6} ${-r * 0.8}Q0 ${-r * 1.14} ${r * 0.6} ${-r * 0.8}`, {
              stroke: main[1],
              thick: 4,
            }),
          )
          .join(''),
    ),
    ...(isOld
      ? []
      : [
          [-44, 92],
          [0, 120],
          [44, 92],
          [-24, 52],
          [24, 56],
        ].map(([x, y], i) => leaves(x!, y!, 6, 22, leaf, [accent[0], accent[1], accent[0]], i))),
  ],
  marbleHouse: gazebo((x, z, { main, trim }) => [
    block([x, 16, z], [26, 9, 26], trim, 1),
    drum([x, 25, z], 9, HIGH - 36, main, 7.5),
    block([x, HIGH - 11, z], [26, 11, 26], trim, 2),
  ]),
  woodHouse: gazebo(
    (x, z, { main, trim }) => [
      block([x, 16, z], [13, HIGH - 16, 13], main, 2),
      block([x, HIGH - 34, z + 8], [36, 9, 6], trim, 2),
    ],
    ({ main, trim }) =>
      pair(85, (x) => [
        block([x, 54, -24], [66, 6, 6], main, 1),
        ...along(5, 60).map((dx) => block([x + dx, 16, -24], [5, 40, 5], trim, 1)),
      ]),
  ),
  ironHouse: gazebo(
    (x, z, { main, trim }) => [
      drum([x, 16, z], 3.6, HIGH - 16, main),
      ball([x, 96, z], 7, trim),
      card([x, HIGH - 44, z + 4], 60, 50, () =>
        path('M0 -4Q-24 -10 -26 -44M0 -4Q24 -10 26 -44', { stroke: main[1], thick: 4 }),
      ),
    ],
    ({ main }) => [
      card(
        [0, 20, -54],
        96,
        150,
        () =>
          [-40, -20, 0, 20, 40].map((x) => path(`M${x} 0V-60`, { stroke: main[1], thick: 3 })).join('') +
          path('M-46 -60H46', { stroke: main[1], thick: 5 }),
      ),
    ],
  ),
  marbleDome: ({ main, trim, accent }) => [
    drum([0, HIGH, 0], 148, 14, trim),
    ...dome(main, main, 7, 88),
    drum([0, HIGH + 100, 0], 13, 12, accent, 9),
    ball([0, HIGH + 111, 0], 12, accent),
  ],
  tiledRoof: ({ main, trim, accent }) => [
    drum([0, HIGH, 0], 142, 10, trim),
    ...[0, 1, 2, 3, 4].map((i) =>
      drum([0, HIGH + 8 + i * 17, 0], 160 - i * 31, 18, i % 2 ? accent : main, 134 - i * 31),
    ),
    prop('rooster', 0, HIGH + 88, 4, 34),
  ],
  glassRoof: ({ main, trim, accent }) => [
    drum([0, HIGH, 0], 146, 9, main),
    ...dome([accent[0], accent[0], accent[1]], accent, 6, 92),
    card([0, HIGH + 12, 0], 280, 100, () =>
      [-124, -68, 0, 68, 124]
        .map((x) =>
          path(`M${x} ${18 - Math.abs(x) * 0.1}C${x} -50 ${x * 0.6} -92 0 -92`, {
            stroke: main[1],
            thick: 4,
          }),
        )
        .join(''),
    ),
    ball([0, HIGH + 104, 0], 10, trim),
  ],
  drapes: ({ main, accent }) => [
    ...pair(100, (x) => [
      card(
        [x, 16, 12],
        60,
        180,
        (ink) =>
          path('M-20 -178H22Q18 -110 -4 -84Q6 -40 10 0H-18Q-14 -50 -14 -84Q-22 -120 -20 -178Z', {
            fill: ink.across(main[0], main[1], main[0]),
            move: `scale(${x < 0 ? 1 : -1} 1)`,
          }) + path('M-13 -84H-1', { stroke: accent[1], thick: 7, move: `scale(${x < 0 ? 1 : -1} 1)` }),
      ),
    ]),
    ...along(7, 230).map((x, i) =>
      leaves(x, HIGH - 26 + Math.abs(x) * 0.06, 16, 17, leaf, [accent[0], accent[0]], i),
    ),
  ],
  paperLamps: ({ main, accent, trim }) =>
    along(5, 220).flatMap((x, i) => [
      drum([x, HIGH - 28 - (i % 2) * 18, 14], 0.8, 30, trim),
      ball([x, HIGH - 56 - (i % 2) * 18, 14], 15, i % 2 ? accent : main, 0.95),
      glow([x, HIGH - 42 - (i % 2) * 18, 20], 42),
    ]),
  birdcages: ({ main, accent }) =>
    [-76, 0, 76].flatMap((x, i) => [
      drum([x, HIGH - 24 - (i % 2) * 14, 14], 1, 26, main),
      card([x, HIGH - 74 - (i % 2) * 14, 16], 44, 56, () =>
        path('M-17 0V-30Q-17 -50 0 -50Q17 -50 17 -30V0ZM-8 0V-46M0 0V-50M8 0V-46', {
          stroke: main[1],
          thick: 2.6,
        }),
      ),
      prop(i % 2 ? 'bird' : 'dove', x, HIGH - 74 - (i % 2) * 14, 17, 25),
      card([x, HIGH - 80 - (i % 2) * 14, 16], 40, 10, () =>
        path('M-19 0H19', { stroke: accent[1], thick: 6 }),
      ),
    ]),
  cypresses: (kit) =>
    [-46, 46].flatMap((x, i) => [
      drum([x, 0, i * 4], 9, 26, kit.trim),
      card(
        [x, 18, i * 4],
        80,
        280,
        (ink) =>
          path('M0 -268Q36 -150 30 -40Q26 0 0 0Q-26 0 -30 -40Q-36 -150 0 -268Z', {
            fill: ink.across(...leaf),
          }) +
          path('M-10 -60Q-14 -130 -4 -190M10 -40Q14 -100 8 -150', {
            stroke: leaf[0],
            thick: 4,
            opacity: 0.6,
          }),
      ),
    ]),
  spirals: (kit) => [
    drum([0, 0, 0], 30, 38, kit.main, 38),
    drum([0, 38, 0], 6, 150, kit.trim),
    ...[0, 1, 2, 3, 4].map((i) => ball([(i % 2 ? 1 : -1) * 8, 46 + i * 36, 0], 46 - i * 7, fresh, 0.5)),
    ball([0, 220, 0], 14, kit.isOld ? kit.main : kit.accent),
  ],
  roseTree: (kit) => [
    drum([0, 0, 0], 28, 30, kit.main, 34),
    drum([0, 28, 0], 6, 100, kit.trim),
    leaves(-30, 100, 0, 44, leaf, kit.isOld ? [] : [kit.accent[0], kit.accent[1]], 3),
    leaves(34, 106, 0, 42, leaf, kit.isOld ? [] : [kit.accent[0], kit.accent[1]], 8),
    leaves(
      0,
      134,
      4,
      56,
      leaf,
      kit.isOld ? [] : [kit.accent[0], kit.accent[0], kit.accent[1], kit.accent[0]],
      5,
    ),
  ],
  roseBushes: ({ accent }) =>
    pair(150, (x) => [
      leaves(x - 24, 0, 0, 30, leaf, [accent[0], accent[0]], 3),
      leaves(x + 22, 0, 8, 34, leaf, [accent[0], accent[1], accent[0]], 7),
    ]),
  lavenderTubs: ({ main }) =>
    pair(150, (x) => [
      drum([x, 0, 0], 24, 22, main, 31),
      ...along(6, 56).map((dx, i) => prop('hyacinth', x + dx, 16 + (i % 2) * 5, 6, 38)),
    ]),
  balls: ({ main, accent }) =>
    pair(150, (x) => [
      block([x, 0, 0], [44, 22, 40], main, 3),
      leaves(x, 18, 0, 30, fresh, [accent[0], accent[1], accent[0]], 4),
    ]),
  postLamps: ({ main, accent, isOld }) => [
    drum([0, 0, 0], 14, 14, main, 8),
    drum([0, 14, 0], 4, 140, main),
    ball([0, 152, 0], 19, isOld ? main : warm),
    leaves(0, 30, 6, 17, leaf, [accent[0]], 2),
    ...(isOld ? [] : [glow([0, 170, 6], 84)]),
  ],

  oldPiano: ({ main, trim }) => [
    block([0, 8, -8], [146, 104, 44], main, 2),
    block([0, 56, 22], [146, 8, 26], trim, 2),
    ...along(9, 126)
      .filter((_, i) => i !== 3 && i !== 6)
      .map((x) => block([x, 64, 24], [12, 3, 16], ['#e9e0cf', '#cfc3ad', '#a89a82'], 0.5)),
    leaves(-54, 96, 20, 32, wild, [], 4),
    leaves(40, 104, 18, 26, wild, [], 6),
    leaves(62, 0, 30, 26, wild, [], 2),
  ],
  notes: () => [
    prop('musical-notes', -40, 0, 0, 34),
    prop('musical-note', 20, 24, 0, 26),
    prop('musical-note', 62, 4, 0, 22),
  ],
  thicket: ({ trim }) => [
    leaves(-52, 0, 0, 44, wild, [], 2),
    leaves(6, 8, 4, 54, wild, [], 5),
    leaves(60, 0, 6, 40, wild, [], 8),
    card([0, 30, 12], 160, 60, () => path('M-70 0Q-30 -60 10 -30T76 -34', { stroke: trim[1], thick: 5 })),
  ],
  ivy: () => [
    ...[
      [-118, 20],
      [-112, 70],
      [-120, 118],
      [118, 40],
      [114, 100],
      [-60, 196],
      [10, 204],
      [80, 200],
      [-116, 168],
    ].map(([x, y], i) => leaves(x!, y!, 20, 30, wild, [], i)),
  ],
  moss: () => [
    withoutShadow(
      card([0, 0, 0], 240, 40, () =>
        [
          [-70, -6, 44, 10],
          [20, 4, 56, 12],
          [84, -12, 30, 8],
        ]
          .map(([x, y, rx, ry]) => oval(x!, y!, rx!, ry!, { fill: '#778a52', opacity: 0.75 }))
          .join(''),
      ),
    ),
  ],
  algae: () => [leaves(-14, 34, 12, 24, wild, [], 2), leaves(18, 66, 10, 20, wild, [], 5)],
  dirtyStatue: (kit) => [
    ...statue(kit, ['#b9bda6', '#93997c', '#6d7358']),
    leaves(12, 40, 16, 18, wild, [], 3),
  ],
  statue: (kit) => [...statue(kit, kit.main), prop('rose', -16, 142, 12, 22)],
  rosesInFront: ({ main }) => [
    leaves(0, 0, 0, 78, leaf, [main[0], main[0], main[1], main[0], '#ffffff'], 3),
    leaves(80, -10, 6, 56, leaf, [main[0], main[1], '#ffffff', main[0]], 6),
  ],
};
