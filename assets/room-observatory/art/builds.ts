import type { Paint } from '#assets/rooms/art/paints';
import {
  along,
  type Build,
  type Builds,
  ball,
  block,
  books,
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
import { box, disc, group, type Ink, oval, path, starPath } from '#tools/art/ui/draw';

const green: Paint = ['#a6e07a', '#5fae52', '#377a44'];
const paper: Paint = ['#fffdf2', '#f9eed2', '#d8c39a'];
const bulb: Paint = ['#fffbe0', '#ffe38a', '#f2b53c'];
const glass = '#8fb4f0';

/**
 * The dome from inside, in centimetres: half of its width, its height, and how far its edge rises at both
 * sides, which are nearer to the viewer.
 */
const [WIDE, HIGH, RISE] = [860, 300, 112];
const edge = (up: number): string => `M${-WIDE} ${-RISE - up}Q0 ${RISE - up} ${WIDE} ${-RISE - up}`;
const SLIT = 'M-112 2L-74 -300H74L112 2Q0 10 -112 2Z';
const ribs = (count: number): string =>
  along(count, 2 * WIDE)
    .map((x) => `M${x} ${-RISE * (x / WIDE) ** 2}Q${x * 0.9} -170 ${x * 0.56} ${-HIGH}`)
    .join('');

const star = (x: number, y: number, size: number, fill: string): string =>
  path(starPath(x, y, 4, size, size * 0.32), { fill });
/** The stars of the Big Ladle, a constellation. */
const ladle = [
  [-70, -10],
  [-44, -20],
  [-20, -16],
  [2, -4],
  [8, 18],
  [42, 20],
  [48, -6],
] as const;
const constellation = (x: number, y: number, size: number, colour: string): string => {
  const spots = ladle.map(([dx, dy]) => [x + dx * size, y + dy * size] as const);
  return (
    path(`M${spots.map((spot) => spot.join(' ')).join('L')}L${spots[3]!.join(' ')}`, {
      stroke: colour,
      thick: 1.8 * size,
      opacity: 0.7,
    }) + spots.map(([sx, sy]) => star(sx, sy, 8 * size, colour)).join('')
  );
};

const dome =
  (draw: (kit: Kit, ink: Ink) => string, shutters: (kit: Kit) => string): Build =>
  (kit) => [
    card([0, 0, 6], 2 * WIDE, HIGH, (ink) => {
      const { main, trim } = kit;
      return (
        path(`${edge(0)}V${-HIGH}H${-WIDE}Z`, { fill: ink.down(main[2], main[1], main[0]) }) +
        draw(kit, ink) +
        path(SLIT, { fill: ink.across(main[0], main[1], main[2]), stroke: trim[1], thick: 9 }) +
        shutters(kit) +
        path('M0 4V-300', { stroke: main[2], thick: 4 }) +
        path(edge(-4), { stroke: trim[2], thick: 22 }) +
        path(edge(0), { stroke: trim[1], thick: 14 }) +
        path(edge(4), { stroke: trim[0], thick: 3 })
      );
    }),
  ];

const frame = (kit: Kit, width: number, height: number, draw: (ink: Ink) => string): Solid[] => [
  block([0, 0, 2], [width + 10, height + 10, 4], kit.trim, 2),
  card([0, 5, 5], width, height, draw),
];

const bothLamps =
  (lamp: (kit: Kit) => Solid[]): Build =>
  (kit) =>
    [-1, 1].flatMap((side) =>
      moved([...lamp(kit), ...(kit.isOld ? [] : [glow([0, 24, 20], 78, '#ffd98a')])], [side * 392, 0, 0]),
    );

/** Doors below, two open shelves above. */
const closet =
  (doors: (kit: Kit) => Solid[], top: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, -18], [118, 196, 5], [kit.main[1], kit.main[2], kit.main[2]], 1),
    ...[-58, 58].map((x) => block([x, 0, 0], [7, 196, 42], kit.main, 2)),
    block([0, 0, 0], [112, 90, 40], kit.main, 2),
    ...[90, 140].map((y) => block([0, y, 0], [116, 4, 42], kit.trim, 1)),
    block([0, 192, 0], [126, 8, 48], kit.trim, 2),
    ...doors(kit),
    ...top(kit),
  ];

const twoRows =
  (content: (kit: Kit, row: number) => Solid[]): Build =>
  (kit) =>
    [0, 1].flatMap((row) => moved(content(kit, row), [0, row * 50, 2]));

const platform =
  (side: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    drum([0, 0, 0], 112, 6, kit.trim),
    drum([0, 6, 0], 104, 14, kit.main),
    ...side(kit),
    drum([0, 20, 0], 106, 4, kit.trim),
  ];

/** The telescope points up into the open dome. */
const telescope =
  (mount: (kit: Kit) => Solid[], tube: (kit: Kit, ink: Ink) => string): Build =>
  (kit) => [
    ...mount(kit),
    card([0, 92, 16], 220, 170, (ink) => `<g transform="translate(4 -34) rotate(-58)">${tube(kit, ink)}</g>`),
  ];
const barrel = (x: number, high: number, width: number, fill: string): string =>
  box(x, -high / 2, width, high, 4, { fill });

const desk =
  (body: (kit: Kit) => Solid[]): Build =>
  (kit) => [...body(kit), block([0, 72, 0], [142, 6, 58], kit.trim, 2)];

const twoSeats =
  (seat: (kit: Kit) => Solid[]): Build =>
  (kit) =>
    [-46, 46].flatMap((x) => moved(seat(kit), [x, 0, 0]));

const blankets =
  (blanket: (kit: Kit, i: number) => Solid[]): Build =>
  (kit) =>
    [-46, 46].flatMap((x, i) => moved(blanket(kit, i), [x, 0, 6]));

const lowTable = ({ main, trim }: Kit, r: number): Solid[] => [
  drum([0, 0, 0], 20, 4, trim),
  drum([0, 4, 0], 5, 37, trim),
  drum([0, 41, 0], r, 5, main),
];

const openBook = (colour: string): Solid =>
  card(
    [0, 0, 4],
    90,
    44,
    () =>
      path('M0 -4Q-20 -16 -42 -8V-38Q-20 -46 0 -34Q20 -46 42 -38V-8Q20 -16 0 -4Z', {
        fill: '#fffdf2',
        stroke: '#a9683a',
        thick: 3,
      }) +
      path('M0 -4V-34', { stroke: '#d8c39a', thick: 2.4 }) +
      constellation(-21, -26, 0.2, colour) +
      disc(21, -26, 7, { stroke: colour, thick: 2 }) +
      disc(21, -26, 2.4, { fill: colour }),
  );

export const builds: Builds = {
  pillars: ({ main }) =>
    [-606, 606].flatMap((x) => [block([x, 0, 10], [56, 20, 30], main, 2), drum([x, 20, 12], 20, 226, main)]),
  sky: ({ main }) => [
    card(
      [0, 0, 0],
      250,
      HIGH,
      (ink) =>
        path(SLIT, { fill: ink.down('#1f2f86', '#4468cc', '#a9d0ff'), stroke: main[1], thick: 9 }) +
        path('M-84 -60Q-20 -150 62 -290L72 -250Q10 -120 -60 -20Z', { fill: '#ffffff', opacity: 0.16 }) +
        [
          [-70, 40],
          [-52, 96],
          [-30, 28],
          [-58, 150],
          [62, 44],
          [78, 84],
          [50, 132],
          [24, 176],
          [-36, 190],
          [-8, 116],
          [84, 22],
        ]
          .map(([x, y], i) => star(x!, -y!, 6 + (i % 3) * 3, '#ffffff'))
          .join(''),
    ),
    glow([0, 60, 6], 220, glass),
  ],
  comet: ({ main }) => [
    card(
      [0, 0, 0],
      250,
      HIGH,
      () =>
        path('M-26 -66Q30 -122 66 -142Q36 -96 -16 -56Z', { fill: main[0], opacity: 0.85 }) +
        path('M-26 -66Q20 -100 46 -112Q18 -80 -18 -58Z', { fill: '#ffffff' }) +
        disc(-24, -60, 11, { fill: '#ffffff' }) +
        disc(-24, -60, 17, { fill: '#ffffff', opacity: 0.35 }),
    ),
    glow([-24, 60, 8], 60, '#ffffff'),
  ],
  soupPot: ({ main, trim }) => [
    drum([0, 0, 0], 17, 20, main, 19),
    drum([0, 20, 0], 20, 3, trim),
    ball([0, 22, 0], 4, main),
    block([0, 12, 0], [50, 4, 6], trim, 2),
  ],
  trash: ({ main, trim, accent }) => [
    block([-30, 0, 0], [54, 36, 40], main, 2),
    ball([16, 0, 10], 20, trim, 0.9),
    drum([42, 0, 14], 8, 20, accent),
    prop('rolled-up-newspaper', -30, 36, 6, 28),
  ],
  papers: ({ main, accent }) =>
    (
      [
        [-60, -10],
        [-24, 20],
        [12, -18],
        [44, 14],
        [76, -12],
      ] as const
    ).flatMap(([x, z], i) => [
      block([x, 0, z], [30, 0.6, 24], main, 0.1),
      ...[-5, 0, 5].map((dz) => block([x, 0.6, z + dz], [i % 2 ? 20 : 14, 0.2, 1.6], accent, 0.05)),
    ]),
  /** The rings of an old model of the sky, with the earth in the middle. */
  rings: ({ main, trim, accent }) => [
    card(
      [0, 0, 0],
      240,
      240,
      () =>
        disc(0, -120, 104, { stroke: main[2], thick: 17 }) +
        disc(0, -120, 104, { stroke: main[1], thick: 12 }) +
        oval(0, -120, 104, 36, { stroke: main[1], thick: 10 }) +
        oval(0, -120, 40, 104, { stroke: main[0], thick: 8 }) +
        path('M-84 -206L84 -34', { stroke: trim[1], thick: 6 }) +
        disc(0, -120, 24, { fill: accent[1], stroke: accent[0], thick: 4 }),
    ),
  ],

  chartDome: dome(
    ({ main, trim, accent }) =>
      path(ribs(11), { stroke: main[2], thick: 13 }) +
      path(ribs(11), { stroke: trim[1], thick: 7 }) +
      path(edge(130), { stroke: trim[1], thick: 5, opacity: 0.8 }) +
      constellation(-300, -120, 1.3, accent[0]) +
      constellation(330, -130, 1.2, accent[0]) +
      [
        [-190, 60],
        [-420, 150],
        [-560, 170],
        [180, 70],
        [470, 150],
        [600, 190],
        [-160, 150],
        [180, 170],
      ]
        .map(([x, y], i) => star(x!, -y!, 11 + (i % 3) * 4, trim[0]))
        .join(''),
    ({ trim }) =>
      [-1, 1]
        .map(
          (side) =>
            path(`M${side * 52} -40L${side * 42} -150`, { stroke: trim[1], thick: 5 }) +
            disc(side * 20, -26, 7, { fill: trim[1] }),
        )
        .join(''),
  ),
  beamDome: dome(
    ({ main, trim, accent }) =>
      path(ribs(25), { stroke: main[2], thick: 4, opacity: 0.6 }) +
      path(ribs(9), { stroke: trim[2], thick: 24 }) +
      path(ribs(9), { stroke: trim[1], thick: 17 }) +
      path(edge(112), { stroke: trim[2], thick: 20 }) +
      path(edge(114), { stroke: trim[1], thick: 13 }) +
      [-420, -250, 250, 420]
        .map(
          (x) =>
            path(`M${x} ${-RISE * (x / WIDE) ** 2 - 100}v40`, { stroke: trim[2], thick: 3 }) +
            oval(x, -RISE * (x / WIDE) ** 2 - 44, 22, 18, { fill: accent[1], stroke: '#c2474a', thick: 4 }),
        )
        .join(''),
    ({ trim }) =>
      path('M-96 -80H96M-84 -180H84', { stroke: trim[1], thick: 10 }) +
      box(-16, -64, 32, 18, 4, { fill: trim[0] }),
  ),
  stationDome: dome(
    ({ main, trim, accent }) => {
      /** Returns where a column and a row of the net meet. The columns lean towards the top of the dome. */
      const knot = (column: number, row: number): string => {
        const x = (column + (row % 2) / 2) * 150;
        return `${Math.round(x * (1 - row * 0.09))} ${Math.round(-RISE * (x / WIDE) ** 2 - row * 84)}`;
      };
      return (
        [0, 1, 2, 3]
          .flatMap((row) =>
            Array.from({ length: 14 }, (_, i) => i - 7).flatMap((column) => {
              const side = column + (row % 2);
              const up = `M${knot(column, row)}L${knot(column + 1, row)}L${knot(side, row + 1)}Z`;
              const down = `M${knot(column + 1, row)}L${knot(side, row + 1)}L${knot(side + 1, row + 1)}Z`;
              return [up, down].map((d, k) =>
                path(d, {
                  // 40 keeps the sum positive.
                  fill: (column + row * 2 + k + 40) % 5 === 0 ? accent[0] : k ? trim[0] : main[0],
                  stroke: main[1],
                  thick: 5,
                }),
              );
            }),
          )
          .join('') + path(edge(12), { stroke: accent[1], thick: 6 })
      );
    },
    ({ accent }) =>
      path('M-96 -60L0 -20L96 -60M-88 -130L0 -90L88 -130', { stroke: accent[0], thick: 6 }) +
      disc(0, -160, 15, { stroke: accent[1], thick: 6 }),
  ),

  moonPicture: (kit) =>
    frame(
      kit,
      66,
      50,
      (ink) =>
        box(-33, -50, 66, 50, 2, { fill: ink.down(kit.main[2], kit.main[1]) }) +
        disc(4, -26, 15, { fill: kit.accent[0] }) +
        disc(10, -30, 13, { fill: kit.main[2] }) +
        star(-18, -34, 7, kit.accent[0]),
    ),
  scrollPicture: ({ main, trim, accent }) => [
    block([0, 4, 3], [52, 58, 2], paper, 0.5),
    ...[0, 60].map((y) => block([0, y, 5], [64, 6, 6], trim, 3)),
    card(
      [0, 8, 5],
      46,
      50,
      () =>
        disc(6, -32, 12, { fill: main[1] }) + path('M-22 -4L-8 -26L2 -14L10 -22L22 -4Z', { fill: accent[1] }),
    ),
  ],
  rocketPicture: (kit) => [
    card([0, 0, 4], 66, 66, () => disc(0, -32, 31, { fill: kit.main[2], stroke: kit.trim[0], thick: 6 })),
    prop('rocket', 0, 12, 7, 42),
  ],
  moonLamps: bothLamps(({ main }) => [
    card(
      [0, 0, 12],
      44,
      50,
      () =>
        path('M6 -46A22 22 0 1 0 20 -10A17 17 0 1 1 6 -46Z', { fill: main[0], stroke: main[2], thick: 2.4 }) +
        star(10, -27, 9, '#fffbe0'),
    ),
  ]),
  paperLamps: bothLamps(({ main, trim, isOld }) => [
    block([0, 50, 9], [6, 5, 22], trim, 1),
    ball([0, 6, 18], 18, isOld ? main : ['#ffc9a0', '#f2705f', '#c2474a'], 1.05),
    drum([0, 0, 18], 7, 6, trim),
    drum([0, 42, 18], 7, 5, trim),
  ]),
  ringLamps: bothLamps(({ main, accent, isOld }) => [
    card(
      [0, 0, 10],
      50,
      50,
      () =>
        disc(0, -24, 20, { stroke: main[2], thick: 10 }) +
        disc(0, -24, 20, { stroke: isOld ? main[1] : '#fffbe0', thick: 6 }) +
        disc(0, -24, 6, { fill: accent[1] }),
    ),
  ]),
  roundMap: ({ main, trim, accent }) => [
    card(
      [0, 0, 4],
      104,
      100,
      (ink) =>
        disc(0, -48, 47, { fill: ink.round(main[1], main[2]), stroke: trim[1], thick: 6 }) +
        disc(0, -48, 30, { stroke: trim[0], thick: 1.6 }) +
        path('M-46 -48H46M0 -94V-2', { stroke: trim[0], thick: 1.2 }) +
        constellation(4, -58, 0.42, accent[0]) +
        constellation(-4, -26, 0.28, accent[0]),
    ),
  ],
  silkMap: ({ main, trim, accent }) => [
    block([0, 4, 3], [104, 82, 2], main, 0.4),
    ...[0, 84].map((y) => block([0, y, 5], [120, 7, 7], trim, 3)),
    card(
      [0, 8, 5],
      100,
      76,
      () => constellation(2, -48, 0.62, accent[0]) + constellation(-8, -18, 0.4, accent[0]),
    ),
    prop('dumpling', 34, 12, 7, 20),
  ],
  lightMap: ({ main, accent, isOld }) => [
    block([0, 0, 3], [116, 84, 5], ['#6a5a94', '#45386c', '#2c2448'], 8),
    card(
      [0, 6, 7],
      108,
      74,
      () => constellation(2, -46, 0.66, accent[0]) + constellation(-4, -18, 0.42, main[0]),
    ),
    ...(isOld ? [] : [glow([0, 44, 10], 84, '#9ff0e4')]),
  ],
  pinnedMaps: ({ main, trim }) =>
    (
      [
        [-34, 0, 52, 44],
        [28, 8, 58, 56],
        [-26, 46, 46, 36],
      ] as const
    ).flatMap(([x, y, w, h], i) => [
      block([x, y, 2 + i], [w, h, 1], paper, 0.3),
      card(
        [x, y, 4 + i],
        w,
        h,
        () => constellation(0, -h / 2, 0.3, main[1]) + disc(0, -h + 4, 2.6, { fill: trim[1] }),
      ),
    ]),
  rolledMaps: ({ main, trim, accent }) => [
    block([0, 0, 12], [118, 6, 26], trim, 1),
    ...along(6, 104).flatMap((x, i) => [
      drum([x, 6, 12], 7.4, 40 + ((i * 7) % 4) * 8, i % 2 ? paper : accent),
      drum([x, 20, 12], 8, 4, main),
    ]),
    block([0, 16, 24], [118, 5, 3], trim, 1),
  ],
  screenMaps: ({ trim, accent, isOld }) => [
    block([0, 0, 4], [124, 70, 7], trim, 7),
    block([0, 6, 8], [112, 58, 1], ['#4a5a94', '#2c3c69', '#1c2650'], 4),
    card(
      [0, 8, 10],
      108,
      54,
      () =>
        [12, 26, 40].map((r) => oval(0, -27, r * 1.25, r * 0.6, { stroke: accent[1], thick: 1.8 })).join('') +
        disc(0, -27, 7, { fill: '#ffe38a' }) +
        disc(-32, -27, 3.6, { fill: accent[0] }) +
        disc(34, -39, 4.4, { fill: '#f8aebb' }),
    ),
    ...(isOld ? [] : [glow([0, 36, 12], 80, '#8fe8ff')]),
  ],

  royalCloset: closet(
    ({ trim, main }) =>
      [-27, 27].flatMap((x) => [
        block([x, 8, 21], [46, 74, 2], [main[0], main[1], main[1]], 3),
        ball([x * 0.3, 46, 25], 3.4, trim),
      ]),
    ({ trim, accent }) => [
      card(
        [0, 198, 10],
        90,
        30,
        () => path('M-40 0Q0 -46 40 0Z', { fill: trim[1] }) + star(0, -12, 11, accent[0]),
      ),
    ],
  ),
  lacquerCloset: closet(
    ({ trim, accent }) => [
      card(
        [0, 10, 23],
        100,
        74,
        () =>
          disc(0, -36, 25, { stroke: accent[1], thick: 7 }) + path('M0 -74V0', { stroke: trim[2], thick: 3 }),
      ),
    ],
    ({ trim, main }) => [
      block([0, 200, 0], [146, 7, 56], main, 3),
      ...[-70, 70].map((x) => ball([x, 202, 8], 7, trim)),
    ],
  ),
  podCloset: closet(
    ({ main, accent }) =>
      [-27, 27].flatMap((x) => [
        block([x, 8, 21], [48, 74, 2], main, 18),
        card([x, 36, 24], 22, 22, () => disc(0, -10, 8, { fill: accent[1], stroke: '#ffffff', thick: 3 })),
      ]),
    ({ accent }) => [prop('satellite-antenna', -20, 200, 6, 46), ball([34, 200, 4], 9, accent)],
  ),
  thickBooks: twoRows(({ main, trim, accent }, row) =>
    books(11 + row, -52, 52, 0, 4, [main, trim, accent, ['#7088b8', '#445b92', '#2c3c69']]),
  ),
  cookBooks: twoRows(({ main, trim, accent }, row) =>
    row
      ? [...books(5, -52, 10, 0, 4, [main, trim, accent]), prop('teapot', 32, 0, 8, 32)]
      : [prop('steaming-bowl', -32, 0, 8, 32), ...books(8, -10, 52, 0, 4, [trim, accent, main])],
  ),
  thinBooks: twoRows(({ main, trim, accent }, row) =>
    along(9, 100).map((x, i) =>
      block([x, 0, 4], [8, 30 - ((i + row) % 3) * 3, 24], [main, trim, accent][(i + row) % 3]!, 3),
    ),
  ),
  bonsai: ({ main, trim, accent }) => [
    ...legs(56, 40, 50, trim, 5),
    block([0, 50, 0], [62, 5, 44], trim, 1),
    block([0, 55, 0], [48, 14, 30], main, 4),
    card([0, 67, 4], 90, 70, () =>
      path('M0 0Q-16 -20 4 -34Q16 -46 -6 -60M4 -34Q20 -36 28 -48', { stroke: '#8c5535', thick: 8 }),
    ),
    leaves(-8, 124, 8, 24, green, [accent[0]], 2),
    leaves(30, 110, 10, 18, green, [], 4),
  ],
  bambooPot: ({ main, accent }) => [
    drum([0, 0, 0], 20, 34, main, 26),
    drum([0, 26, 0], 25.4, 5, accent),
    ...[-12, 2, 14].flatMap((x, i) =>
      [0, 1, 2, 3].map((k) => drum([x, 34 + k * (25 + i * 3), 0], 4, 24 + i * 3, green)),
    ),
    ...[-20, 4, 22].map((x, i) => leaves(x, 106 + i * 18, 6, 16, green, [], i)),
  ],
  glassPlant: ({ main, trim, accent }) => [
    drum([0, 0, 0], 24, 30, trim, 28),
    drum([0, 30, 0], 29, 5, main),
    leaves(0, 62, 0, 22, green, [accent[0]], 3),
    card(
      [0, 34, 6],
      76,
      90,
      () =>
        path('M-30 0V-52Q-30 -84 0 -84Q30 -84 30 -52V0Z', {
          fill: '#dff6ff',
          opacity: 0.34,
          stroke: '#ffffff',
          thick: 3,
        }) + path('M-20 -14V-52Q-20 -66 -12 -72', { stroke: '#ffffff', thick: 4, opacity: 0.8 }),
    ),
  ],

  columnStand: ({ main, trim }) => [
    block([0, 0, 0], [46, 8, 40], trim, 2),
    drum([0, 8, 0], 15, 50, main, 13),
    block([0, 58, 0], [46, 8, 40], trim, 2),
  ],
  stoolStand: ({ main, trim }) => [
    ...legs(50, 42, 58, trim, 6),
    block([0, 24, 0], [42, 4, 34], trim, 1),
    block([0, 58, 0], [56, 8, 46], main, 3),
  ],
  tubeStand: ({ main, trim, accent }) => [
    drum([0, 0, 0], 24, 5, trim),
    drum([0, 5, 0], 8, 26, main, 8),
    drum([0, 31, 0], 12, 5, accent),
    drum([0, 36, 0], 8, 22, main, 8),
    drum([0, 58, 0], 24, 8, trim),
  ],
  starGlobe: ({ main, trim, accent }) => [
    drum([0, 0, 0], 12, 5, trim),
    ball([0, 8, 0], 25, main),
    card(
      [0, 4, 27],
      70,
      62,
      () =>
        disc(0, -29, 29, { stroke: trim[1], thick: 5 }) +
        constellation(2, -30, 0.32, accent[0]) +
        path('M0 -62V-56M0 -2V4', { stroke: trim[1], thick: 6 }),
    ),
  ],
  lanternGlobe: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 15, 5, trim),
    card([0, 5, 0], 70, 66, (ink) =>
      group(
        { move: 'translate(0 -33) rotate(20)' },
        disc(0, 0, 25, { fill: ink.down(...accent) }),
        // Its lines of longitude and latitude.
        path('M0 -25V25M0 -25Q-28 0 0 25M0 -25Q28 0 0 25M-25 0H25M-21 -13Q0 -9 21 -13M-21 13Q0 17 21 13', {
          stroke: main[1],
          thick: 1.6,
          opacity: 0.6,
        }),
        constellation(0, 0, 0.3, '#ffffff'),
        path('M0 -31A31 31 0 0 0 0 31M0 -31V-25M0 31V25', { stroke: trim[1], thick: 5 }),
      ),
    ),
    ...(isOld ? [] : [glow([0, 38, 4], 52, '#ffd27a')]),
  ],
  planetGlobe: ({ main, trim, accent }) => [
    drum([0, 0, 0], 3, 14, trim),
    ball([0, 12, 0], 21, main),
    card([0, 10, 22], 90, 46, () =>
      path('M-20 -30Q-44 -14 -36 -10Q-14 -2 26 -28Q44 -40 34 -44Q28 -44 20 -40', {
        stroke: accent[1],
        thick: 6,
      }),
    ),
    ball([34, 44, 6], 5, accent),
  ],

  brassPlatform: platform(({ accent }) =>
    along(9, 180).map((x) => ball([x, 10, Math.sqrt(104 ** 2 - x ** 2)], 5, accent)),
  ),
  woodPlatform: platform(({ accent }) =>
    along(13, 196).map((x) => block([x, 7, Math.sqrt(104 ** 2 - x ** 2)], [5, 12, 3], accent, 1)),
  ),
  lightPlatform: platform(({ accent, isOld }) => [
    drum([0, 11, 0], 105, 4, accent),
    ...(isOld ? [] : [glow([0, 10, 106], 110, '#9ff0e4')]),
  ]),
  brassTelescope: telescope(
    ({ trim, accent }) => [
      ...[-30, 30].map((x) =>
        card([x / 2, 0, 4], 70, 96, () =>
          path(`M${x * 0.8} 0L${-x * 0.3} -92`, { stroke: trim[1], thick: 9 }),
        ),
      ),
      drum([0, 0, -10], 5, 92, trim),
      drum([0, 84, 0], 13, 14, accent),
    ],
    ({ main, trim, accent }, ink) =>
      barrel(-76, 19, 40, ink.down(...trim)) +
      barrel(-42, 28, 64, ink.down(...main)) +
      barrel(20, 38, 78, ink.down(...main)) +
      barrel(92, 46, 14, ink.down(...accent)) +
      [-42, 18, 54].map((x) => barrel(x, x > 0 ? 42 : 32, 7, main[2])).join('') +
      barrel(-90, 25, 15, main[2]),
  ),
  redTelescope: telescope(
    ({ trim, accent }) => [
      block([0, 0, 0], [70, 12, 50], trim, 2),
      ...[-20, 20].map((x) => block([x, 12, 0], [11, 90, 16], trim, 2)),
      ball([0, 88, 12], 9, accent),
    ],
    ({ main, trim, accent }, ink) =>
      barrel(-86, 24, 30, ink.down(...trim)) +
      path('M-60 -14L96 -26V26L-60 14Z', { fill: ink.down(...main) }) +
      [-50, 4, 60].map((x) => barrel(x, 40 + x * 0.1, 8, accent[1])).join('') +
      barrel(94, 58, 10, trim[1]) +
      path('M26 -8Q36 -18 46 -8T66 -8', { stroke: accent[0], thick: 4 }),
  ),
  whiteTelescope: telescope(
    ({ main, trim, accent }) => [
      drum([0, 0, 0], 30, 10, trim),
      drum([0, 10, 0], 20, 72, main, 13),
      drum([0, 60, 0], 16, 5, accent),
      ball([0, 80, 0], 15, trim),
    ],
    ({ main, trim, accent }, ink) =>
      barrel(-66, 58, 144, ink.down(...main)) +
      barrel(-72, 62, 12, trim[1]) +
      barrel(74, 64, 12, trim[1]) +
      barrel(-10, 58, 12, accent[1]) +
      barrel(-94, 16, 24, trim[2]) +
      barrel(20, 12, 40, accent[0]) +
      box(-30, -44, 54, 12, 5, { fill: trim[1] }),
  ),
  throneSeat: ({ main, trim }) => [
    ...legs(40, 38, 40, trim, 5),
    block([0, 38, 0], [46, 10, 42], main, 4),
    block([0, 46, -17], [46, 48, 8], main, 16),
    ball([0, 94, -17], 5, trim),
  ],
  bambooSeat: ({ main, trim, accent }) => [
    ...legs(44, 40, 44, main, 6),
    block([0, 40, 0], [48, 7, 44], accent, 3),
    ...[-20, -7, 7, 20].map((x) => drum([x, 46, -18], 2.6, 40, main)),
    block([0, 84, -18], [54, 6, 6], trim, 3),
  ],
  eggSeat: ({ main, trim, accent }) => [
    drum([0, 0, 0], 19, 4, trim),
    drum([0, 4, 0], 4, 28, trim),
    ball([0, 28, -2], 27, main, 1.15),
    card([0, 38, 26], 50, 50, () => oval(0, -22, 20, 22, { fill: accent[1] })),
    block([0, 40, 24], [34, 7, 16], accent, 3),
  ],

  lecternAtlas: ({ main, trim }) => [
    block([0, 0, 0], [48, 7, 38], trim, 2),
    drum([0, 7, 0], 7, 66, trim),
    block([0, 72, 0], [72, 5, 40], main, 2),
    ...moved([openBook(main[1])], [0, 76, 8]),
  ],
  lowAtlas: ({ main, trim, accent }) => [
    ...legs(78, 40, 62, trim, 6),
    block([0, 62, 0], [86, 6, 46], main, 2),
    block([-24, 68, 0], [30, 9, 26], accent, 1),
    ...moved([openBook(main[2])], [8, 68, 12]),
  ],
  floatAtlas: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 26, 8, trim),
    drum([0, 8, 0], 18, 44, main, 8),
    drum([0, 52, 0], 15, 5, accent),
    ...moved([openBook(accent[2])], [0, 68, 8]),
    ...(isOld ? [] : [glow([0, 74, 12], 54, '#9ff0e4')]),
  ],
  royalDesk: desk(({ main, trim }) =>
    [-48, 48].flatMap((x) => [
      block([x, 0, 0], [40, 72, 50], main, 2),
      ...[8, 30, 52].flatMap((y) => [
        block([x, y, 26], [33, 17, 2], [main[0], main[1], main[1]], 1),
        ball([x, y + 6, 29], 2.6, trim),
      ]),
    ]),
  ),
  teaDesk: desk(({ main, trim, accent }) => [
    ...legs(136, 54, 72, main, 9),
    block([0, 56, 22], [120, 14, 4], main, 1),
    ...along(5, 112).map((x) => block([x, 59, 25], [15, 8, 1], accent, 0.5)),
    block([0, 14, 0], [120, 5, 40], trim, 1),
  ]),
  controlDesk: desk(({ main, trim, accent }) => [
    block([0, 0, 0], [36, 72, 40], main, 8),
    block([0, 50, 4], [134, 22, 48], main, 9),
    ...along(8, 116).map((x, i) => ball([x, 57, 29], 4, i % 3 ? accent : trim)),
    drum([0, 0, 0], 44, 5, trim),
  ]),
  brassItems: ({ main, trim }) => [
    prop('compass', -34, 0, 10, 26),
    prop('hourglass-done', -6, 0, 4, 32),
    block([22, 0, 8], [22, 5, 16], main, 1),
    block([22, 5, 8], [20, 4, 15], trim, 1),
  ],
  brushItems: ({ main, accent }) => [
    drum([-34, 0, 4], 8, 18, main),
    prop('paintbrush', -34, 8, 4, 28),
    prop('abacus', 0, 0, 6, 32),
    block([26, 0, 10], [22, 4, 16], accent, 1),
  ],
  robotItems: ({ accent }) => [
    prop('robot', -34, 0, 6, 32),
    prop('alarm-clock', -2, 0, 8, 24),
    block([24, 0, 10], [24, 3, 16], accent, 1.4),
  ],
  greenLamp: ({ main, trim, isOld }) => [
    drum([0, 0, 0], 10, 3, trim),
    drum([0, 3, 0], 2, 28, trim),
    block([0, 29, 4], [36, 12, 16], main, 6),
    ...(isOld ? [] : [glow([0, 26, 12], 48, '#ffe9a0')]),
  ],
  paperLamp: ({ main, trim, isOld }) => [
    drum([0, 0, 0], 11, 3, trim),
    drum([0, 3, 0], 2, 14, trim),
    drum([0, 15, 0], 18, 22, isOld ? main : bulb, 9),
    ...(isOld ? [] : [glow([0, 22, 14], 50, '#ffd27a')]),
  ],
  ballLamp: ({ trim, accent, isOld }) => [
    drum([0, 0, 0], 12, 4, trim),
    drum([0, 4, 0], 3, 14, accent),
    ball([0, 16, 0], 13, isOld ? trim : bulb),
    ...(isOld ? [] : [glow([0, 30, 12], 52, '#ffe9a0')]),
  ],

  wingChairs: twoSeats(({ main, trim, accent }) => [
    ...legs(62, 58, 16, trim, 6),
    block([0, 14, 0], [74, 28, 62], main, 7),
    block([0, 38, -24], [74, 66, 16], main, 18),
    ...[-34, 34].map((x) => block([x, 30, 2], [13, 32, 54], main, 6)),
    ball([0, 100, -20], 4, trim),
    block([0, 42, -8], [34, 28, 10], accent, 8),
  ]),
  teaChairs: twoSeats(({ main, trim, accent }) => [
    ...legs(70, 60, 38, trim, 7),
    block([0, 34, 0], [72, 8, 62], trim, 2),
    block([0, 40, 2], [62, 9, 54], accent, 4),
    block([0, 46, -27], [72, 52, 6], main, 2),
    ...[-34, 34].flatMap((x) => [
      block([x, 60, 0], [6, 6, 58], trim, 3),
      block([x, 42, 25], [6, 19, 6], trim, 1),
    ]),
  ]),
  podChairs: twoSeats(({ main, trim, accent }) => [
    drum([0, 0, 0], 26, 5, trim),
    drum([0, 5, 0], 6, 14, trim),
    ball([0, 16, 0], 37, main, 0.62),
    block([0, 40, -22], [70, 56, 14], main, 26),
    block([0, 42, 4], [48, 8, 42], accent, 4),
  ]),
  starBlankets: blankets(({ main, trim }, i) => [
    block([i ? 12 : -10, 0, 4], [34, 7, 46], main, 3),
    block([i ? 12 : -10, -24, 28], [34, 30, 4], main, 2),
    card([i ? 12 : -10, -20, 31], 30, 26, () => star(0, -13, 11, trim[0])),
  ]),
  patchBlankets: blankets(({ main, trim, accent }, i) => [
    ...[0, 1, 2].flatMap((k) => [
      block([-12 + k * 12, 0, 4], [12, 6, 46], [main, trim, accent][(k + i) % 3]!, 1),
      block([-12 + k * 12, -22, 28], [12, 28, 4], [trim, accent, main][(k + i) % 3]!, 1),
    ]),
  ]),
  foilBlankets: blankets(({ main, trim }, i) => [
    block([0, 0, -2], [42, 7, 40], i ? main : trim, 3),
    block([0, 7, -2], [40, 7, 38], i ? trim : main, 3),
    block([0, 14, -2], [38, 6, 36], i ? main : trim, 3),
  ]),
  compassTable: (kit) => [...lowTable(kit, 37), ...moved([drum([0, 0, 0], 26, 0.5, kit.trim)], [0, 46, 0])],
  trayTable: ({ main, trim }) => [
    ...legs(76, 50, 41, trim, 6),
    block([0, 40, 0], [84, 5, 56], main, 1),
    ...[-26, 26].map((z) => block([0, 44, z], [84, 5, 3], trim, 1)),
  ],
  moonTable: (kit) => [
    drum([0, 0, 0], 32, 41, kit.main, 20),
    drum([0, 41, 0], 38, 5, kit.trim),
    drum([12, 46, 6], 8, 0.4, kit.accent),
    drum([-14, 46, -6], 5, 0.4, kit.accent),
  ],
  royalTreats: () => [
    prop('teapot', -16, 0, 2, 30),
    prop('cookie', 14, 0, 12, 20),
    prop('shortcake', 12, 0, -8, 26),
  ],
  soupTreats: () => [
    prop('steaming-bowl', -16, 0, 8, 32),
    prop('dumpling', 18, 0, 14, 24),
    prop('teacup-without-handle', 16, 0, -10, 20),
  ],
  spaceTreats: () => [
    prop('doughnut', -18, 0, 8, 24),
    prop('bubble-tea', 8, 0, 0, 34),
    prop('moon-cake', 24, 0, 14, 20),
  ],
  sunRug: ({ main, trim, accent }) => [
    drum([0, 0, 0], 124, 1.2, accent),
    drum([0, 1.2, 0], 114, 0.4, trim),
    drum([0, 1.6, 0], 106, 0.4, main),
    ...Array.from({ length: 12 }, (_, i) =>
      drum(
        [80 * Math.cos((i * Math.PI) / 6), 2, 80 * Math.sin((i * Math.PI) / 6)],
        i % 3 ? 5 : 10,
        0.3,
        trim,
      ),
    ),
    drum([0, 2, 0], 44, 0.4, trim),
    drum([0, 2.4, 0], 34, 0.4, accent),
  ],
  waveRug: ({ main, trim, accent }) => [
    block([0, 0, 0], [260, 1.2, 124], accent, 0.4),
    block([0, 1.2, 0], [244, 0.4, 110], main, 0.3),
    ...[-40, 0, 40].flatMap((z, row) =>
      along(6, 230).map((x) => drum([x + (row % 2) * 16 - 8, 1.6, z], 15, 0.3, trim)),
    ),
    ...[-40, 0, 40].flatMap((z, row) =>
      along(6, 230).map((x) => drum([x + (row % 2) * 16 - 8, 1.9, z], 9, 0.3, main)),
    ),
  ],
  orbitRug: ({ main, trim, accent }) => [
    ...[122, 112, 88, 80, 54, 46].map((r, i) => drum([0, i * 0.4, 0], r, 0.4, i % 2 ? main : trim)),
    drum([0, 2.6, 0], 20, 0.5, ['#fff0a8', '#f5c44e', '#bd8320']),
    drum([84, 2.6, 20], 10, 0.4, accent),
    drum([-46, 2.6, -24], 8, 0.4, accent),
  ],
};
