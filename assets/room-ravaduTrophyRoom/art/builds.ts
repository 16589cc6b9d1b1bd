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
  prop,
  type Solid,
} from '#tools/art/rooms/builds/kit';
import { disc, type Ink, oval, path } from '#tools/art/ui/draw';

const soot: Paint = ['#5b4a52', '#40323c', '#2a2028'];
const gold: Paint = ['#fff0a8', '#f5c44e', '#bd8320'];
const glassy: Paint = ['#f2fbff', '#cfe6f2', '#9fc3d8'];
const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];

/** What surrounds the fire. All facings leave the same opening for it: 96 wide, 84 high. */
const facing =
  (stones: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...[-1, 1].map((side) => block([side * 74, 0, 30], [52, 118, 12], kit.main, 2)),
    block([0, 84, 30], [200, 34, 12], kit.main, 2),
    ...stones(kit),
    block([0, 0, 48], [214, 9, 44], kit.trim, 3),
  ];

const mantel =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 6, 32], [224, 10, 62], kit.main, 3),
    block([0, 0, 28], [208, 7, 46], kit.trim, 2),
    ...front(kit),
  ];

/** A stand for trophies, as high as a table. */
const stand =
  (foot: (kit: Kit) => Solid[]): Build =>
  (kit) => [...foot(kit), block([0, 82, 0], [70, 7, 52], kit.trim, 2)];

const frames =
  (frame: (x: number, i: number, kit: Kit) => Solid[]): Build =>
  (kit) =>
    [-36, 0, 36].flatMap((x, i) => frame(x, i, kit));

const medal = (x: number, y: number, name: string, isOld: boolean): Solid[] =>
  isOld ? [] : [prop(name, x, y, 9, 25)];

const picture =
  (draw: (ink: Ink) => string): Build =>
  ({ main, accent }) => [
    block([0, 0, 2], [92, 70, 5], main, 3),
    block([0, 7, 5], [78, 56, 2], accent, 1),
    card([0, 9, 8], 74, 52, draw),
  ];

/** Four boards: the second and the fourth are full of books, the others have a few and one of `things`. */
const shelf =
  (side: (kit: Kit) => Solid[], things: readonly string[]): Build =>
  (kit) => [
    block([0, 0, -14], [104, 196, 5], [kit.main[1], kit.main[2], kit.main[2]], 1),
    ...side(kit),
    ...[0, 44, 88, 132].flatMap((y, row) => [
      block([0, y, 0], [100, 5, 32], kit.trim, 1),
      ...(kit.isOld && row % 2
        ? []
        : along(row % 2 ? 8 : 5, row % 2 ? 88 : 54).map((x, i) =>
            block(
              [x - (row % 2 ? 0 : 16), y + 5, 2],
              [9.4, 22 + ((i * 7 + row * 5) % 9), 20],
              [kit.main, kit.accent, kit.trim][(i + row) % 3]!,
              0.8,
            ),
          )),
      ...(row % 2 || kit.isOld ? [] : [prop(things[row / 2]!, 28, y + 5, 6, 32)]),
    ]),
    block([0, 176, 0], [112, 9, 38], kit.trim, 3),
  ];

const chandelier =
  (arms: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    drum([0, -50, 0], 1.8, 50, kit.trim),
    ...arms(kit),
    ...(kit.isOld
      ? []
      : [-58, -20, 20, 58].flatMap((x) => [ball([x, -38, 14], 5, warm, 1.5), glow([x, -30, 18], 40)])),
  ];

const face = (hair: string, coat: string, beard = '') =>
  path('M-22 0Q-22 -16 0 -17Q22 -16 22 0Z', { fill: coat }) +
  disc(0, -27, 11, { fill: '#a9714b' }) +
  path('M-12 -28Q-12 -42 0 -42Q12 -42 12 -28Q4 -36 -12 -28Z', { fill: hair }) +
  (beard && path('M-9 -23Q0 -8 9 -23Q0 -19 -9 -23Z', { fill: beard })) +
  disc(-4, -28, 1.5, { fill: '#2a2028' }) +
  disc(4, -28, 1.5, { fill: '#2a2028' });

export const builds: Builds = {
  // On both sides of the chimney.
  sconces: ({ main, trim, isOld }) =>
    [-86, 90].flatMap((x) => [
      block([x, 0, 1], [12, 32, 2], trim, 3),
      drum([x, 16, 8], 3, 12, trim),
      drum([x, 27, 8], 16, 24, isOld ? trim : main, 10),
      ...(isOld ? [prop('spider-web', x + 6, 6, 16, 36)] : [glow([x, 36, 12], 76)]),
    ]),
  /** A huge stone fireplace, with antlers on its chimney. */
  hearth: ({ main, trim, accent }) => [
    block([0, 0, 12], [200, 118, 24], main, 2),
    block([0, 118, 10], [146, 230, 20], main, 2),
    ...[0, 1, 2, 3, 4, 5].flatMap((row) =>
      along(4, 136).map((x, i) =>
        block(
          [x + (row % 2) * 5, 126 + row * 34, 20],
          [31, 30, 3],
          (i + row * 2) % 5 ? [main[0], main[0], main[1]] : trim,
          7,
        ),
      ),
    ),
    block([0, 2, 24.5], [98, 84, 1], soot, 8),
    card(
      [0, 196, 26],
      190,
      130,
      (ink) =>
        path('M-10 -4Q0 6 10 -4L14 -36Q0 -46 -14 -36Z', { fill: ink.down(...accent) }) +
        disc(0, -22, 34, { stroke: trim[2], thick: 5 }) +
        path(
          'M-8 -38Q-38 -46 -58 -92M-36 -58L-66 -62M-48 -74L-42 -100M8 -38Q38 -46 58 -92M36 -58L66 -62M48 -74L42 -100',
          {
            stroke: '#7a4a2e',
            thick: 9,
          },
        ),
    ),
  ],
  chimneySoot: () => [
    card([0, 70, 40], 200, 160, (ink) =>
      [-40, 10, 44]
        .map((x, i) =>
          oval(x, -34 - i * 30, 52, 46, { fill: ink.round('#1f1a1e/0.7', '#1f1a1e/0.4', '#1f1a1e/0') }),
        )
        .join(''),
    ),
  ],
  /** They lie higher than the slab before the fire, which would cover them. */
  ashes: () => [
    card([0, 14, 36], 84, 26, (ink) =>
      [
        path('M-42 0Q-38 -10 -22 -11Q-12 -20 2 -19T22 -12Q38 -11 42 0Q0 7 -42 0Z', {
          fill: ink.down('#cfc8c6', '#8a8286'),
        }),
        ...[-16, 0, 12].map((x, i) => oval(x, -11 - (i % 2) * 4, 4, 1.6, { fill: soot[0] })),
        // Charred logs.
        path('M-30 -5L4 -15M8 -3L32 -12', { stroke: soot[1], thick: 9, cap: 'butt' }),
        path('M-24 -9L-4 -15M14 -8L26 -12', { stroke: soot[0], thick: 2 }),
        ...[-30, 8].map((x) => oval(x, x < 0 ? -5 : -3, 3, 4.6, { fill: '#a58a78' })),
      ].join(''),
    ),
  ],
  grate: () => [
    ...along(7, 78).map((x) => drum([x, 8, 48], 1.8, 24, gold)),
    block([0, 30, 48], [84, 4, 4], gold, 1.5),
    ...[-1, 1].map((side) => ball([side * 42, 32, 48], 5, gold)),
    ...[-18, 16].map((x) => block([x, 9, 38], [44, 10, 10], ['#b57a50', '#8c5535', '#5f3623'], 4)),
  ],
  flame: () => [
    card(
      [0, 0, 0],
      80,
      70,
      (ink) =>
        path('M-30 0Q-38 -22 -18 -42Q-18 -26 -9 -24Q-11 -52 9 -66Q7 -44 20 -34Q25 -40 22 -46Q40 -22 28 0Z', {
          fill: ink.down('#ffb347', '#ff7a3c'),
        }) +
        path('M-14 0Q-18 -14 -4 -26Q-4 -14 4 -14Q6 -24 8 -28Q21 -12 13 0Z', {
          fill: ink.down('#fff3b8', '#ffd04e'),
        }),
    ),
    glow([0, 30, 12], 150, '#ffb347'),
  ],
  letter: () => [prop('love-letter', 0, 0, 0, 34)],
  oldTrophy: ({ main, trim }) => [
    drum([0, 0, 0], 22, 34, trim, 18),
    drum([0, 34, 0], 5, 20, main),
    ball([0, 52, 0], 17, main, 0.9),
    drum([0, 64, 0], 17, 20, main, 21),
    card([0, 54, -1], 80, 36, () =>
      path('M-18 -26Q-42 -32 -36 -14Q-30 0 -14 -4M18 -26Q42 -32 36 -14Q30 0 14 -4', {
        stroke: main[1],
        thick: 5,
      }),
    ),
    prop('spider-web', 16, 32, 16, 24),
  ],
  bigCup: () => [
    block([0, 0, 0], [34, 10, 28], ['#b57a50', '#8c5535', '#5f3623'], 2),
    prop('trophy', 0, 9, 4, 76),
    glow([0, 46, -10], 60),
  ],
  football: () => [
    block([0, 0, 0], [38, 9, 30], ['#b57a50', '#8c5535', '#5f3623'], 2),
    prop('american-football', 0, 8, 4, 46),
    prop('1st-place-medal', 18, 8, 14, 30),
    glow([0, 36, -10], 54),
  ],
  conch: ({ main, trim }) => [
    drum([0, 0, 0], 17, 8, trim),
    drum([0, 8, 0], 9, 76, main, 11),
    drum([0, 84, 0], 18, 5, trim),
    prop('spiral-shell', 0, 112, 2, 40),
    prop('trophy', 0, 88, 6, 44),
    glow([0, 112, -8], 50),
  ],
  fadedPicture: picture(
    () =>
      path('M-36 0V-50H36V0Z', { fill: '#b9a58c' }) +
      path('M-30 -6L-8 -30L6 -16L22 -38L32 -6Z', { fill: '#8a7864' }),
  ),
  portraits: ({ main, trim }) =>
    [-44, 44].flatMap((x, i) => [
      block([x, i * 8, 2], [70, 78, 5], main, 3),
      block([x, i * 8 + 7, 5], [56, 64, 2], i ? trim : ['#fff8e4', '#f9e4bd', '#d9b98a'], 1),
      card([x, i * 8 + 8, 8], 56, 60, () =>
        i ? face('#f4efe8', '#3c7d50', '#f4efe8') : face('#2a2028', '#8c5535', '#2a2028'),
      ),
    ]),
  landscape: ({ main }) => [
    block([0, 0, 2], [96, 74, 5], main, 3),
    card(
      [0, 7, 8],
      84,
      60,
      (ink) =>
        path('M-42 0V-60H42V0Z', { fill: ink.down('#8fd0ef', '#ffe9c8') }) +
        path('M-42 -14Q-20 -44 -4 -22Q18 -54 42 -18V0H-42Z', { fill: '#7fb08a' }) +
        disc(22, -46, 7, { fill: '#fffbe0' }) +
        path('M-42 -8Q0 -22 42 -6V0H-42Z', { fill: '#5f9a62' }),
    ),
  ],
  rug: ({ main, trim, accent }) => [
    block([0, 0, 0], [300, 1.6, 132], trim, 0.7),
    block([0, 1.6, 0], [284, 0.6, 116], main, 0.2),
    ...along(5, 250).map((x, i) => drum([x, 2.2, 0], 19, 0.5, i % 2 ? trim : accent)),
    ...[-1, 1].flatMap((side) =>
      along(22, 124).map((z) => block([side * 155, 0, z], [12, 1, 2.4], accent, 0.3)),
    ),
  ],
  oldRugs: ({ main, trim, accent }) => [
    block([-70, 0, 10], [190, 1.6, 100], main, 0.6),
    block([-70, 1.6, 10], [160, 0.6, 72], accent, 0.2),
    block([90, 0, -20], [150, 3, 84], trim, 0.6),
    drum([168, 0, -20], 9, 12, trim),
  ],

  stoneFacing: facing(({ main, accent }) =>
    [8, 34, 60, 90].flatMap((y, row) =>
      (row === 3 ? [-74, -37, 0, 37, 74] : [-74, 74]).map((x, i) =>
        block(
          [x, y, 37],
          [row === 3 ? 33 : 46 - (row % 2) * 8, 22, 3],
          (i + row) % 3 ? [main[0], main[0], main[1]] : accent,
          6,
        ),
      ),
    ),
  ),
  tileFacing: facing(({ trim, accent }) =>
    [2, 30, 58, 87].flatMap((y, row) =>
      (row === 3 ? along(7, 198) : [-87, -61, 61, 87]).map((x, i) =>
        block([x, y, 37], [25, 26, 2], (i + row) % 2 ? accent : trim, 1.5),
      ),
    ),
  ),
  archFacing: facing(({ main, accent }) => [
    card(
      [0, 0, 38],
      200,
      118,
      (ink) =>
        path('M-52 0V-44Q-70 -62 -34 -78Q-8 -84 0 -104Q8 -84 34 -78Q70 -62 52 -44V0', {
          stroke: ink.down(...accent),
          thick: 10,
        }) +
        [-80, 80]
          .map((x) =>
            [-20, -50, -80]
              .map((y) => disc(x, y, 8, { fill: accent[0] }) + disc(x, y, 4, { fill: main[2] }))
              .join(''),
          )
          .join(''),
    ),
  ]),
  beamMantel: mantel(({ main, accent }) => [
    ...[-80, 80].map((x) => block([x, -16, 30], [20, 20, 40], main, 4)),
    ...along(5, 190).map((x) => ball([x, 8, 64], 3.4, accent)),
  ]),
  whiteMantel: mantel(({ main, accent }) => [
    block([0, -10, 30], [196, 12, 36], main, 3),
    ...along(12, 200).map((x) => block([x, -1, 54], [9, 7, 4], accent, 1)),
  ]),
  ballMantel: mantel(({ main, accent }) =>
    along(9, 204).map((x, i) => ball([x, -8, 54], 11, i % 2 ? accent : main, 0.8)),
  ),
  hunterDecor: () => [
    prop('mantelpiece-clock', 0, 0, 30, 40),
    prop('candle', -78, 0, 30, 32),
    prop('candle', 78, 0, 30, 32),
    prop('duck', -40, 0, 34, 30),
    prop('evergreen-tree', 42, 0, 30, 34),
  ],
  northDecor: () => [
    prop('compass', 0, 0, 30, 32),
    prop('ship', -54, 0, 30, 44),
    prop('polar-bear', 46, 0, 30, 36),
    prop('snow-capped-mountain', 84, 0, 28, 28),
  ],
  eastDecor: () => [
    prop('amphora', -76, 0, 30, 42),
    prop('camel', -30, 0, 32, 40),
    prop('diya-lamp', 12, 0, 32, 30),
    prop('hourglass-done', 46, 0, 30, 32),
    prop('amphora', 80, 0, 30, 42),
  ],
  cabinetStand: stand(({ main, trim, accent }) => [
    block([0, 0, 0], [62, 82, 46], main, 2),
    block([0, 10, 23], [48, 62, 2], [main[0], main[0], main[1]], 3),
    ball([16, 42, 26], 3.4, accent),
    block([0, 0, 0], [68, 8, 50], trim, 2),
  ]),
  pillarStand: stand(({ main, trim, accent }) => [
    drum([0, 0, 0], 27, 10, trim),
    drum([0, 10, 0], 17, 66, main, 15),
    ...[22, 60].map((y) => drum([0, y, 0], 19, 5, accent)),
    drum([0, 74, 0], 18, 8, trim, 26),
  ]),
  jarStand: stand(({ main, trim, accent }) => [
    ...legs(58, 44, 82, trim, 7),
    drum([0, 24, 0], 18, 30, main, 24),
    drum([0, 54, 0], 24, 16, main, 12),
    drum([0, 38, 0], 23, 5, accent, 24),
  ]),
  medalFrames: frames((x, i, { main, accent, isOld }) => [
    block([x, (i % 2) * 8, 2], [31, 42, 4], main, 2),
    block([x, (i % 2) * 8 + 5, 4], [22, 32, 2], accent, 1),
    ...medal(x, (i % 2) * 8 + 8, ['1st-place-medal', 'sports-medal', '2nd-place-medal'][i]!, isOld),
  ]),
  roundFrames: frames((x, i, { main, accent, isOld }) => [
    card(
      [x, (i % 2) * 14, 3],
      36,
      36,
      (ink) => disc(0, -17, 17, { fill: ink.down(...main) }) + disc(0, -17, 12, { fill: accent[0] }),
    ),
    ...medal(x, (i % 2) * 14 + 5, ['rosette', 'military-medal', '1st-place-medal'][i]!, isOld),
  ]),
  pennants: frames((x, i, { main, trim, accent, isOld }) => [
    block([x, 42, 3], [32, 4, 4], trim, 1),
    card([x, 0, 4], 32, 44, () =>
      path('M-14 -43H14V-14L0 -2L-14 -14Z', {
        fill: [main, accent, main][i]![1],
        stroke: trim[1],
        thick: 2.5,
      }),
    ),
    ...medal(x, 14, ['star', 'sports-medal', 'star'][i]!, isOld),
  ]),
  lodgeShelf: shelf(
    ({ main }) => [-1, 1].map((side) => block([side * 50, 0, 0], [7, 180, 34], main, 2)),
    ['duck', 'globe-showing-americas'],
  ),
  northShelf: shelf(
    ({ main, trim }) =>
      [-1, 1].flatMap((side) => [drum([side * 50, 0, 8], 4, 180, main), ball([side * 50, 184, 8], 6, trim)]),
    ['snowflake', 'sailboat'],
  ),
  eastShelf: shelf(
    ({ main, accent }) => [
      ...[-1, 1].map((side) => block([side * 50, 0, 0], [8, 180, 34], main, 2)),
      card([0, 184, 10], 112, 36, () =>
        path('M-54 0Q-50 -20 -16 -20Q-4 -22 0 -34Q4 -22 16 -20Q50 -20 54 0Z', { fill: accent[1] }),
      ),
    ],
    ['amphora', 'crystal-ball'],
  ),
  antlerLamp: chandelier(({ main, trim }) => [
    drum([0, -58, 0], 9, 14, trim),
    card([0, -62, 8], 150, 50, () =>
      path('M0 -10Q-38 0 -62 -34M-28 -8L-38 -30M0 -10Q38 0 62 -34M28 -8L38 -30M0 -10L-14 -34M0 -10L14 -34', {
        stroke: main[1],
        thick: 7,
      }),
    ),
  ]),
  shipLamp: chandelier(({ main, trim }) => [
    card(
      [0, -60, 6],
      150,
      50,
      () =>
        disc(0, -18, 22, { stroke: main[1], thick: 7 }) +
        path('M-64 -18H64M0 -40V4', { stroke: main[1], thick: 5 }),
    ),
    ball([0, -50, 10], 7, trim),
    ...[-58, -20, 20, 58].map((x) => drum([x, -45, 14], 3, 8, trim)),
  ]),
  roundLamp: chandelier(({ main, trim, accent }) => [
    drum([0, -54, 0], 74, 6, main),
    ...[-58, -20, 20, 58].map((x) => drum([x, -48, 14], 5, 14, accent, 9)),
    ball([0, -52, 0], 9, trim),
  ]),
  rose: () => [drum([7, 0, 8], 5, 16, glassy, 7), prop('rose', 7, 10, 10, 34)],
  leatherChair: ({ main, trim, accent }) => [
    ...[-1, 1].flatMap((side) => [-28, 28].map((z) => drum([side * 32, 0, z], 4, 14, trim))),
    block([0, 12, 0], [84, 26, 78], main, 9),
    block([0, 34, -30], [78, 74, 18], main, 14),
    ...[-1, 1].map((side) => block([side * 38, 30, 2], [17, 30, 74], main, 8)),
    ...[-20, 0, 20].flatMap((x) => [62, 84].map((y) => ball([x, y, -20], 2.6, accent))),
  ],
  globeTable: ({ main, trim, isOld }) => [
    ...legs(40, 40, 36, trim, 5),
    drum([0, 34, 0], 36, 5, trim),
    ...(isOld ? [ball([-17, 38, 0], 17, main, 0.9)] : [prop('globe-showing-europe-africa', -17, 38, 2, 40)]),
  ],
  firewoodBasket: ({ main, trim }) => [
    drum([0, 0, 0], 30, 54, trim, 36),
    drum([0, 50, 0], 38, 6, main),
    // Logs, with their cut ends towards the viewer.
    ...[
      [-24, 48],
      [0, 50],
      [24, 48],
      [-12, 70],
      [12, 70],
      [0, 91],
    ].map(([x, y], i) =>
      card(
        [x!, y!, 6 - i],
        24,
        24,
        () =>
          disc(0, -12, 11.5, { fill: '#f3cf9c', stroke: '#7a4a30', thick: 3 }) +
          [7, 3].map((radius) => disc(0.6, -12, radius, { stroke: '#c98f58', thick: 1.2 })).join(''),
      ),
    ),
  ],
};
