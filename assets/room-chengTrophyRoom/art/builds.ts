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
import { disc, group, type Ink, path, starPath } from '#tools/art/ui/draw';

const green: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const red: Paint = ['#ff8a75', '#e0483f', '#a52a2e'];
/** Heights of the cabinet's four shelves, from the lowest up. */
const SHELVES = [10, 58, 106, 154] as const;

const onShelves = (things: readonly (readonly string[])[]): Solid[] =>
  things.flatMap((row, shelf) =>
    along(row.length, 88).map((x, i) => prop(row[i]!, x, SHELVES[shelf]!, 12, 32)),
  );

const vase = (x: number, y: number, main: Paint, trim: Paint): Solid[] => [
  drum([x, y, 8], 7, 12, main, 13),
  drum([x, y + 12, 8], 13, 10, main, 7),
  drum([x, y + 22, 8], 6, 7, trim, 9),
];

const framed =
  (draw: (ink: Ink, kit: Kit) => string): Build =>
  (kit) => [block([0, 0, 2], [140, 56, 4], kit.main, 2), card([0, 6, 6], 128, 44, (ink) => draw(ink, kit))];

const figurine =
  (name: string): Build =>
  ({ main }) => [drum([0, 0, 0], 15, 4, main), prop(name, 0, 4, 4, 46)];

/** A safe. It is open if there is something `inside` to be seen. */
const safe =
  (inside?: Solid[]): Build =>
  ({ main, trim, accent }) => [
    block([0, 0, 0], [92, 112, 74], main, 4),
    ...[-34, 34].map((x) => block([x, 0, 30], [14, 4, 14], trim, 1)),
    ...(inside
      ? [
          block([0, 10, 37], [72, 92, 1], [main[2], main[2], '#1a1420'], 2),
          block([0, 54, 38], [70, 3, 2], accent, 0.5),
          ...inside,
          block([-62, 6, 62], [8, 100, 60], accent, 3),
          drum([-68, 50, 70], 6, 8, trim),
        ]
      : [
          block([0, 6, 38], [80, 100, 4], accent, 3),
          card(
            [0, 34, 42],
            60,
            60,
            () =>
              disc(0, -24, 19, { stroke: trim[1], thick: 6 }) +
              path('M0 -46V-2M-22 -24H22', { stroke: trim[1], thick: 5 }) +
              disc(0, -24, 7, { fill: trim[0] }),
          ),
        ]),
  ];

const table = (width: number, depth: number, height: number, { main, trim, accent }: Kit): Solid[] => [
  ...legs(width - 4, depth - 4, height - 8, main, 8),
  block([0, height - 16, 0], [width - 8, 9, depth - 8], accent, 2),
  block([0, height - 7, 0], [width, 7, depth], main, 2.5),
  ...[-1, 1].map((side) => ball([side * (width / 2 - 6), height - 18, depth / 2], 4, trim)),
];

export const builds: Builds = {
  spots: ({ main, trim }) => [
    block([0, -8, 0], [380, 6, 8], trim, 2),
    ...along(5, 360).flatMap((x) => [
      drum([x, -34, 4], 13, 26, main, 7),
      ball([x, -40, 5], 8, ['#fffef0', '#fff0b0', '#ffd873'], 0.7),
      glow([x, -38, 8], 58),
    ]),
  ],
  redLanterns: ({ main, trim }) =>
    [-130, 0, 130].flatMap((x, i) => [
      drum([x, -20 - (i % 2) * 14, 0], 1, 20 + (i % 2) * 14, trim),
      prop('red-paper-lantern', x, -70 - (i % 2) * 14, 4, 54),
      glow([x, -46 - (i % 2) * 14, 8], 66, main[0]),
    ]),
  porcelainLamps: ({ main, trim }) =>
    [-130, 0, 130].flatMap((x) => [
      drum([x, -46, 0], 26, 30, main, 11),
      drum([x, -40, 0], 26.5, 5, trim, 24),
      ball([x, -52, 2], 8, ['#fffef0', '#fff0b0', '#ffd873']),
      glow([x, -48, 8], 62),
    ]),

  fan: ({ main, trim }) => [
    card(
      [0, 0, 3],
      110,
      70,
      (ink) =>
        path('M0 0L-52 -38A64 64 0 0 1 52 -38Z', {
          fill: ink.down(trim[0], trim[1]),
          stroke: main[1],
          thick: 4,
        }) +
        [-34, -17, 0, 17, 34]
          .map((x) => path(`M0 0L${x} ${-54 + Math.abs(x) * 0.2}`, { stroke: main[2], thick: 2.4 }))
          .join(''),
    ),
  ],
  masks: ({ main, trim }) => [
    block([0, 4, 0], [74, 58, 4], trim, 8),
    prop('performing-arts', 0, 8, 5, 52),
    ball([0, 62, 2], 4, main),
  ],
  scroll: ({ main, trim }) => [
    block([0, 0, 2], [62, 6, 7], trim, 3),
    block([0, 70, 2], [62, 6, 7], trim, 3),
    block([0, 6, 2], [50, 64, 2], main, 0.5),
    card([0, 14, 5], 44, 50, () => path('M0 -44V-6M-16 -28V-6H16V-28', { stroke: trim[2], thick: 5 })),
  ],
  swords: ({ main, trim }) => [
    // The nail behind them.
    drum([0, 30, 0], 1, 1, main),
    prop('crossed-swords', 0, 4, 4, 68),
    ball([0, 34, 6], 6, trim),
  ],
  mountains: framed(
    (ink, { trim }) =>
      path('M-64 0V-44H64V0Z', { fill: ink.down('#fff4cf', '#f2dca0') }) +
      path('M-64 0L-34 -30L-14 -12L14 -38L40 -14L64 -24V0Z', { fill: trim[1] }) +
      disc(40, -32, 6, { fill: '#f2705f' }),
  ),
  dragon: (kit) => [
    ...framed((ink, { trim }) => path('M-64 0V-44H64V0Z', { fill: ink.down(trim[0], trim[1]) }))(kit),
    prop('dragon', 0, 6, 9, 44),
  ],
  wave: framed(
    (ink, { trim }) =>
      path('M-64 0V-44H64V0Z', { fill: ink.down('#fffaf0', '#e8eef2') }) +
      path('M-64 -12Q-40 -52 -14 -26Q-28 -22 -20 -12Q10 -40 34 -20T64 -18V0H-64Z', { fill: trim[1] }) +
      path('M-40 -30q8 -8 18 0', { stroke: '#fff', thick: 4 }),
  ),

  case: ({ main, trim, accent }) => [
    block([0, 0, -16], [122, 206, 5], accent, 1),
    ...[-1, 1].map((side) => block([side * 58, 0, 0], [8, 206, 40], main, 2)),
    ...SHELVES.map((y) => block([0, y - 6, 0], [114, 6, 40], main, 1)),
    block([0, 202, 0], [136, 12, 48], trim, 4),
    block([0, 0, 6], [126, 5, 44], trim, 2),
    ...SHELVES.map((y) => glow([0, y + 26, 2], 52)),
  ],
  vases: ({ main, trim, accent }) =>
    SHELVES.flatMap((y, row) =>
      along(3, 96).flatMap((x, i) => vase(x, y, [main, accent, trim][(i + row) % 3]!, trim)),
    ),
  teaSets: () =>
    onShelves([
      ['teapot', 'amphora'],
      ['nesting-dolls', 'teapot'],
      ['bell', 'crystal-ball', 'bell'],
      ['moon-cake', 'teapot'],
    ]),
  scrolls: ({ main, trim, accent }) =>
    SHELVES.flatMap((y, row) =>
      row % 2
        ? [prop('scroll', -24, y, 10, 32), prop('old-key', 22, y, 10, 30)]
        : along(6, 92).flatMap((x, i) => [
            drum([x, y, 6], 6.4, 30 - (i % 3) * 4, i % 2 ? main : accent),
            drum([x, y + 10, 6], 6.8, 4, trim),
          ]),
    ),
  stand: ({ main, trim }) => [block([0, 0, 0], [78, 9, 56], main, 3), block([0, 9, 0], [64, 5, 46], trim, 2)],
  armour: ({ main, trim, accent }) => [
    ...[-11, 11].map((x) => drum([x, 0, 0], 10, 38, main, 8)),
    ...[0, 1, 2].map((i) => block([0, 34 + i * 13, 2], [60 - i * 6, 13, 34], i % 2 ? accent : main, 3)),
    block([0, 72, 2], [50, 36, 30], main, 7),
    ...[80, 92].map((y) => block([0, y, 18], [40, 3, 2], trim, 1)),
    ...[-1, 1].flatMap((side) => [
      block([side * 34, 82, 2], [24, 24, 32], accent, 7),
      drum([side * 36, 44, 4], 6, 38, main, 8),
    ]),
    drum([0, 108, 2], 17, 20, main, 14),
    drum([0, 104, 2], 25, 7, accent, 18),
    drum([0, 127, 2], 13, 14, red, 3),
    drum([0, 140, 2], 2.5, 12, trim, 1),
    block([0, 112, 17], [20, 9, 2], ['#5b5560', '#3a3540', '#26222c'], 2),
  ],
  console: (kit) => table(112, 40, 78, kit),
  gong: ({ main, trim }) => [
    ...[-28, 28].map((x) => block([x, 0, 0], [6, 66, 8], trim, 1)),
    block([0, 64, 0], [74, 7, 9], trim, 3),
    card([0, 8, 5], 50, 54, (ink) =>
      disc(0, -27, 22, { fill: ink.round(main[0], main[1]), stroke: main[2], thick: 4 }),
    ),
  ],
  /** A lute with four strings on its stand. */
  lute: ({ main, trim }) => [
    block([0, 0, 0], [44, 5, 20], main, 2),
    ...[-11, 11].map((x) => block([x, 5, 2], [4, 13, 10], main, 1)),
    card([0, 7, 6], 44, 82, (ink) =>
      group(
        { move: 'rotate(9)' },
        [-66, -72, -78].map((y) => path(`M-9 ${y + 2}L9 ${y - 2}`, { stroke: main[2], thick: 3 })).join('') +
          path('M-4 -40L-3 -82Q0 -88 3 -82L4 -40Z', { fill: main[1] }) +
          path('M0 0C-22 0 -23 -22 -12 -36Q-6 -44 -4 -54H4Q6 -44 12 -36C23 -22 22 0 0 0Z', {
            fill: ink.across(...trim),
            stroke: main[1],
            thick: 2.4,
          }) +
          [-44, -38, -32].map((y) => path(`M-5 ${y}H5`, { stroke: main[1], thick: 1.6 })).join('') +
          path('M-8 -9H8', { stroke: main[2], thick: 3.4 }) +
          [-2.6, 0, 2.6].map((x) => path(`M${x} -9V-76`, { stroke: '#fff6dc', thick: 0.8 })).join(''),
      ),
    ),
  ],
  bonsai: ({ main, trim }) => [
    block([0, 0, 0], [48, 13, 28], main, 4),
    card([0, 12, 4], 60, 50, () => path('M0 0Q-14 -14 -2 -26Q8 -34 16 -36', { stroke: trim[1], thick: 6 })),
    leaves(-6, 32, 5, 18, green, [], 4),
    leaves(18, 40, 6, 18, green, [], 6),
  ],
  pedestals: ({ main, trim, accent }) =>
    [
      [-70, 58, 6],
      [0, 86, -6],
      [70, 58, 6],
    ].flatMap(([x, high, z]) => [
      block([x!, 0, z!], [56, 8, 44], trim, 2),
      block([x!, 8, z!], [44, high! - 8, 36], main, 3),
      block([x!, 14, z! + 18.5], [30, high! - 22, 1], accent, 2),
      block([x!, high!, z!], [54, 6, 44], trim, 2),
    ]),
  tiger: figurine('tiger'),
  fish: figurine('tropical-fish'),
  swan: figurine('swan'),
  elephant: figurine('elephant'),
  turtle: figurine('turtle'),
  rabbit: figurine('rabbit'),
  jadeDragon: ({ main, trim }) => [
    drum([0, 0, 0], 22, 6, trim),
    ball([0, 4, -2], 16, main, 0.5),
    prop('dragon', 0, 8, 4, 62),
    glow([0, 40, 8], 60, '#b8f0c0'),
  ],
  goldCat: ({ main, trim }) => [
    drum([0, 0, 0], 22, 6, trim),
    prop('cat', 0, 6, 4, 58),
    ball([0, 8, 22], 6, main),
    glow([0, 36, 8], 60),
  ],
  moonVase: ({ main, trim }) => [
    drum([0, 0, 0], 15, 5, trim),
    ball([0, 4, 0], 23, main),
    drum([0, 46, 0], 8, 7, main, 10),
    card([0, 14, 23], 30, 30, () => path('M-10 -8Q0 -24 10 -12T14 -2', { stroke: trim[1], thick: 4 })),
  ],

  desk: (kit) => table(140, 66, 75, kit),
  ink: ({ main, trim, accent }) => [
    block([-14, 0, 6], [62, 1, 36], trim, 0.5),
    card([-14, 1, 14], 50, 20, () => path('M-2 -18V-3M-13 -12V-3H9V-12', { stroke: main[1], thick: 3.4 })),
    drum([34, 0, 0], 9, 20, accent, 10),
    prop('paintbrush', 34, 12, 2, 28),
    block([44, 0, 20], [18, 6, 14], main, 2),
  ],
  abacus: ({ main, trim, accent }) => [
    prop('abacus', -22, 0, 8, 40),
    block([26, 0, 8], [34, 9, 26], main, 1),
    block([28, 9, 8], [32, 7, 24], accent, 1),
    ball([28, 16, 8], 4, trim),
  ],
  loupe: ({ main, trim, accent }) => [
    prop('magnifying-glass-tilted-left', -26, 0, 12, 32),
    drum([24, 0, -4], 12, 5, main),
    card(
      [24, 4, -2],
      50,
      60,
      () =>
        path('M0 0V-30L-18 -46', { stroke: main[1], thick: 5 }) +
        path('M-32 -40L-12 -58L-6 -42Z', { fill: accent[1], stroke: trim[1], thick: 2 }),
    ),
    glow([2, 32, 8], 40),
  ],
  dioramaTable: (kit) => table(150, 92, 66, kit),
  village: ({ main, trim }) => [
    block([0, 0, 0], [136, 7, 78], trim, 2),
    block([0, 7, 0], [128, 4, 70], main, 4),
    ...[0, 1, 2].flatMap((floor) => [
      drum([8, 11 + floor * 15, -12], 15 - floor * 4, 9, trim),
      drum([8, 20 + floor * 15, -12], 25 - floor * 5, 6, red, 10 - floor * 3),
    ]),
    prop('hut', -42, 10, 10, 30),
    prop('deciduous-tree', 46, 10, 8, 34),
    prop('evergreen-tree', -18, 10, 22, 26),
  ],
  battle: ({ main, trim }) => [
    block([0, 0, 0], [136, 7, 78], trim, 2),
    block([0, 7, 0], [128, 4, 70], main, 4),
    prop('mountain', -30, 10, -14, 48),
    ...[-6, 14, 34, 52].map((x, i) => prop('chess-pawn', x, 10, (i % 2) * 18, 26)),
    prop('tent', 40, 10, -18, 32),
  ],
  harbour: ({ main, trim }) => [
    block([0, 0, 0], [136, 7, 78], trim, 2),
    block([0, 7, 0], [128, 3, 70], main, 3),
    prop('sailboat', -30, 9, 4, 44),
    prop('ship', 26, 9, 14, 34),
    prop('mountain', 30, 9, -22, 42),
  ],
  stools: (kit) => [-96, 96].flatMap((x) => moved(seats['stool/round'](kit), [x, 0, 0])),

  /** A treasure map: two islands, and the way to a cross. */
  oldMap: ({ main, trim }) => [
    block([0, 0, 2], [150, 92, 2], trim, 1),
    card([0, 4, 5], 142, 84, () =>
      [
        path(
          'M-68 -2L-70 -28L-66 -52L-70 -82L-30 -80L8 -83L40 -79L70 -82L67 -50L70 -24L67 -1L30 -4L-20 -1Z',
          { fill: main[0] },
        ),
        path('M-58 -62Q-50 -78 -28 -70Q-6 -74 -8 -56Q-2 -42 -20 -38Q-30 -24 -46 -34Q-62 -42 -58 -62Z', {
          fill: main[1],
          stroke: trim[2],
          thick: 2.4,
        }),
        path('M8 -32Q12 -48 30 -44Q54 -50 56 -30Q58 -12 36 -12Q10 -8 8 -32Z', {
          fill: main[1],
          stroke: trim[2],
          thick: 2.4,
        }),
        path('M-42 -54Q-24 -62 -18 -50Q-12 -28 6 -24T28 -30', { stroke: '#8c3f38', thick: 3, dash: '5 6' }),
        path('M34 -36L46 -24M46 -36L34 -24', { stroke: '#a8403a', thick: 4.5 }),
        path(starPath(42, -64, 4, 14, 4), { fill: trim[2] }),
        path('M-54 -14Q-49 -19 -44 -14T-34 -14M-16 -12Q-11 -17 -6 -12', { stroke: trim[1], thick: 2.4 }),
      ].join(''),
    ),
  ],
  oldShelves: ({ main, trim, accent }) => [
    ...[-48, 48].map((x) => block([x, 0, 0], [7, 130, 34], main, 1)),
    ...[14, 60, 106].map((y, i) => block([i * 3, y, 0], [100, 6, 34], trim, 1)),
    block([-18, 20, 4], [40, 30, 26], accent, 2),
    block([20, 66, 4], [34, 24, 24], accent, 2),
  ],
  shutSafe: safe(),
  safeWithRelic: safe([prop('spoon', 0, 10, 42, 42), glow([0, 34, 46], 52), prop('scroll', 0, 58, 42, 30)]),
  safeWithoutRelic: safe([prop('scroll', 0, 58, 42, 30)]),
};
