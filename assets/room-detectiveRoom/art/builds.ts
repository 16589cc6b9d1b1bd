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
  prop,
  type Solid,
  withoutShadow,
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { box, disc, group, oval, path } from '#tools/art/ui/draw';

const green: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const paper: Paint = ['#fffdf4', '#fdf0d2', '#dcc59a'];
const black: Paint = ['#5b5560', '#3a3540', '#26222c'];

/** Curtains or blinds at both sides of the window; `rail` adds what hangs between them. */
const curtains =
  (make: (kit: Kit, side: number) => Solid[], rail: (kit: Kit) => Solid[] = () => []): Build =>
  (kit) => [
    block([0, 136, 11], [284, 6, 6], kit.trim, 2),
    ...rail(kit),
    ...[-1, 1].flatMap((side) => make(kit, side)),
  ];

/**
 * An evidence board: `ground` is the board itself, `thread` an SVG path from picture to picture, with a pin
 * at each of its corners.
 */
const board =
  (
    ground: (kit: Kit) => Solid[],
    pictures: readonly (readonly [x: number, y: number, name: string])[],
    thread: string,
  ): Build =>
  (kit) => [
    ...ground(kit),
    ...(kit.isOld
      ? []
      : [
          ...pictures.flatMap(([x, y, name]) => [
            block([x, y, 5], [24, 26, 1], paper, 0.5),
            prop(name, x, y + 4, 7, 18),
          ]),
          card(
            [0, 0, 10],
            126,
            84,
            () =>
              path(thread, { stroke: kit.accent[1], thick: 2.2 }) +
              [...thread.matchAll(/(-?\d+) (-?\d+)/g)]
                .map(([, x, y]) => disc(Number(x), Number(y), 3, { fill: kit.accent[1] }))
                .join(''),
          ),
        ]),
  ];

/** A closed book, with its pages towards the viewer. */
const lyingBook = ([x, y, z]: Solid['at'], width: number, cover: Paint): Solid[] => [
  block([x, y, z], [width, 1.6, 30], cover, 0.6),
  block([x + 1, y + 1.6, z - 1], [width - 4, 4.4, 28], paper, 0.4),
  block([x, y + 6, z], [width, 1.6, 30], cover, 0.6),
];

/** Heights of the shelves. The things on them are a build of their own, which begins 9 cm up. */
const SHELVES = [6, 50, 94] as const;
const shelf =
  (top: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, -13], [88, 138, 4], [kit.main[1], kit.main[2], kit.main[2]], 0.6),
    ...[-44, 44].map((x) => block([x, 0, 0], [6, 138, 32], kit.main, 1)),
    ...[...SHELVES, 138].map((y) => block([0, y - 3, 0], [92, 5, 34], kit.main, 1)),
    ...top(kit),
  ];

const drawers =
  (count: number, columns: number, top: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [78, 118, 46], kit.main, 2),
    ...Array.from({ length: count }, (_, row) => row).flatMap((row) =>
      along(columns, 74).flatMap((x) => {
        const high = 112 / count;
        return [
          block(
            [x, 4 + row * high, 23],
            [74 / columns - 3, high - 4, 2],
            [kit.main[0], kit.main[0], kit.main[1]],
            1.5,
          ),
          block([x, 4 + row * high + high * 0.55, 25], [Math.min(16, 40 / columns), 4, 2], kit.trim, 1),
        ];
      }),
    ),
    ...top(kit),
  ];

const deskTop = (kit: Kit, width = 172): Solid[] => [
  block([0, 70, 0], [width, 8, 78], kit.main, 2),
  block([0, 78, 0], [width - 40, 0.8, 52], kit.accent, 0.3),
  ...(kit.isOld
    ? []
    : [prop('open-file-folder', -52, 78, 12, 26), prop('magnifying-glass-tilted-left', 62, 78, 14, 22)]),
];

const machine = ({ main, trim, accent }: Kit, roundness: number): Solid[] => [
  block([0, 0, 0], [46, 12, 34], main, roundness),
  block([0, 12, -6], [44, 12, 20], main, roundness),
  drum([-27, 18, -6], 4, 5, trim),
  drum([27, 18, -6], 4, 5, trim),
  block([0, 20, -8], [50, 6, 8], black, 3),
  block([0, 22, -10], [30, 24, 1], paper, 0.4),
  ...[0, 1].flatMap((row) =>
    along(6, 36).map((x) => ball([x + row * 2, 11 - row * 2, 9 + row * 6], 2.6, row ? accent : trim)),
  ),
];

export const builds: Builds = {
  blinds: curtains(
    ({ main }, side) => [
      block([side * 134, -14, 12], [22, 150, 8], main, 5),
      block([side * 122, 10, 13], [14, 126, 7], [main[0], main[0], main[1]], 4),
    ],
    ({ accent }) => along(4, 36).map((y) => block([0, 117 + y, 9], [236, 6, 3], accent, 1)),
  ),
  velvet: curtains(({ main, trim }, side) => [
    ...along(4, 52).map((x, i) =>
      block(
        [side * 116 + x, i % 2 ? -60 : -56, 11 + (i % 2) * 3],
        [15, 192, 8],
        i % 2 ? main : [main[0], main[0], main[1]],
        5,
      ),
    ),
    block([side * 116, 26, 18], [58, 7, 4], trim, 2),
    block([side * 66, 116, 16], [76, 24, 5], main, 9),
  ]),
  /** Cloth with dots, tied back at both sides. */
  dotted: curtains(({ main, trim, accent }, side) => [
    card([side * 120, -20, 15], 62, 156, (ink) =>
      group(
        { move: `scale(${-side} 1)` },
        path('M-30 -156H30Q28 -92 -8 -60Q4 -34 4 0H-30Z', { fill: ink.across(...main) }),
        path('M-14 -154Q-14 -96 -22 -60Q-18 -30 -18 0M6 -154Q4 -96 -15 -60Q-8 -30 -7 0', {
          stroke: main[2],
          thick: 2.4,
          opacity: 0.6,
        }),
        // Dashes without a length are dots.
        path('M-22 -138H17M-22 -90H-3M-15 -12H-14', { stroke: trim[0], thick: 9.2, dash: '0 19' }),
        path('M-13 -114H7M-24 -34H-4', { stroke: accent[1], thick: 9.2, dash: '0 19' }),
        path('M-31 -62L-7 -57', { stroke: accent[1], thick: 8 }),
      ),
    ),
  ]),
  rags: ({ main, trim }) =>
    along(11, 264).map((x, i) =>
      block([x, (i % 4) * 9, 14], [25, 134 - (i % 4) * 9, 6], i % 2 ? main : trim, 4),
    ),
  boards: ({ main, trim }) =>
    [6, 44, 86].map((y, i) => block([(i - 1) * 8, y, 9], [262, 22, 4], i % 2 ? trim : main, 1)),
  neonEye: ({ main, trim }) => [
    card([0, 0, 4], 170, 86, () => {
      const lids = 'M-78 -42Q0 -104 78 -42Q0 20 -78 -42Z';
      return [
        path(lids, { stroke: main[0], thick: 13, opacity: 0.35 }),
        path(lids, { stroke: main[0], thick: 6 }),
        path(lids, { stroke: '#ffffff', thick: 2, opacity: 0.9 }),
        disc(0, -42, 22, { stroke: trim[1], thick: 12, opacity: 0.35 }),
        disc(0, -42, 22, { stroke: trim[0], thick: 5.4 }),
        disc(0, -42, 7, { fill: trim[0] }),
      ].join('');
    }),
    glow([0, 42, 4], 120, '#a8f0b0'),
  ],
  door: ({ main, trim, accent }) => [
    block([0, 0, 2], [104, 214, 5], [main[1], main[2], main[2]], 2),
    block([0, 0, 5], [88, 205, 5], main, 2),
    block([0, 98, 8], [66, 92, 2], accent, 1),
    card(
      [0, 104, 11],
      60,
      80,
      () =>
        path('M-24 -40Q0 -62 24 -40Q0 -18 -24 -40Z', { stroke: main[2], thick: 4 }) +
        disc(0, -40, 7, { fill: main[2] }),
    ),
    block([0, 16, 8], [64, 40, 2], [main[0], main[0], main[1]], 1),
    block([0, 72, 9], [40, 11, 3], trim, 1.5),
    ball([34, 84, 11], 4.4, trim),
  ],

  corkBoard: board(
    ({ main, trim }) => [block([0, 0, 2], [132, 92, 4], trim, 2), block([0, 5, 4], [122, 82, 1], main, 0.5)],
    [
      [-42, 48, 'bust-in-silhouette'],
      [4, 52, 'umbrella'],
      [44, 42, 'house'],
      [-28, 12, 'key'],
      [24, 10, 'croissant'],
    ],
    'M-42 -70L4 -76L44 -64L24 -34L-28 -36L4 -76',
  ),
  portraits: board(
    ({ main, trim }) => [
      ...[
        [-42, 44],
        [2, 50],
        [44, 40],
        [-26, 4],
        [22, 4],
      ].map(([x, y]) => block([x!, y!, 2], [34, 38, 4], trim, 3)),
      block([0, -4, 1], [130, 4, 2], main, 1),
    ],
    [
      [-42, 50, 'bust-in-silhouette'],
      [2, 56, 'top-hat'],
      [44, 46, 'wine-glass'],
      [-26, 10, 'old-key'],
      [22, 10, 'candle'],
    ],
    'M-42 -72L2 -78L44 -68L22 -30L-26 -30Z',
  ),
  glassBoard: board(
    ({ main, trim }) => [
      block([0, 0, 2], [136, 92, 4], main, 5),
      block([0, 5, 4], [126, 82, 1], [trim[0], trim[0], trim[1]], 3),
    ],
    [
      [-44, 46, 'automobile'],
      [0, 50, 'telephone'],
      [42, 46, 'money-bag'],
      [-22, 10, 'footprints'],
      [24, 10, 'doughnut'],
    ],
    'M-44 -70L0 -74L42 -70L24 -34L-22 -34L-44 -70',
  ),
  oldBoard: ({ main, trim, accent }) => [
    block([0, 0, 7], [134, 92, 4], trim, 2),
    ...along(5, 110).flatMap((x, i) =>
      [16, 52].map((y, k) =>
        block([x, y + ((i + k) % 2) * 5, 9], [17, 21, 1], (i + k) % 3 ? main : paper, 0.5),
      ),
    ),
    card([0, 0, 13], 126, 90, () =>
      path('M-46 -70L-20 -34L4 -72L26 -36L48 -68M-46 -30L26 -36', { stroke: accent[1], thick: 2 }),
    ),
  ],

  townMap: ({ main, trim, accent }) => mapSheets([main, trim, accent], 3),
  oldMap: ({ main, trim, accent }) => [
    ...mapSheets([main, trim, accent], 2),
    ...[-86, 86].map((x) => drum([x, -4, 6], 5, 84, trim)),
  ],
  filmMap: ({ main, trim, accent }) => mapSheets([main, trim, accent], 4),

  caseShelf: shelf(({ main, trim }) => [
    block([0, 138, 1], [98, 8, 38], main, 2),
    block([0, 146, 12], [34, 8, 3], trim, 1),
  ]),
  archShelf: shelf(({ main, trim, accent }) => [
    card(
      [0, 138, 8],
      100,
      34,
      (ink) =>
        path('M-46 0Q-44 -28 0 -30Q44 -28 46 0Z', {
          fill: ink.down(main[0], main[1]),
          stroke: trim[1],
          thick: 4,
        }) + disc(0, -13, 7, { fill: accent[1] }),
    ),
    block([0, -2, 2], [96, 8, 38], trim, 2),
  ]),
  tubeShelf: shelf(({ trim, accent }) => [
    ...[-44, 44].map((x) => drum([x, 0, 18], 4, 150, trim)),
    ...[-44, 44].map((x) => ball([x, 150, 18], 6, accent)),
  ]),
  caseFiles: ({ main, trim, accent }) =>
    SHELVES.flatMap((y, row) => [
      ...along(8, 78).map((x, i) => block([x, y - 8, 2], [8.6, 30, 22], (i + row) % 4 ? main : accent, 0.8)),
      ...along(8, 78).map((x) => block([x, y + 6, 13.5], [4.6, 7, 1], trim, 0.4)),
    ]),
  ledgers: ({ main, trim, accent }) =>
    SHELVES.flatMap((y, row) => [
      ...books(row + 3, -40, row % 2 ? 14 : 40, y - 8, 2, [main, accent, main, trim]),
      ...(row % 2 ? [prop('skull', 27, y - 8, 6, 24)] : []),
    ]),
  folders: ({ main, trim, accent }) =>
    SHELVES.flatMap((y, row) =>
      row === 1
        ? [block([-18, y - 8, 4], [38, 26, 22], trim, 3), block([22, y - 8, 4], [34, 26, 22], accent, 3)]
        : along(10, 78).map((x, i) =>
            block([x, y - 8, 2], [6.6, 24 + (i % 3) * 4, 20], [main, trim, accent][i % 3]!, 0.6),
          ),
    ),

  coatStand: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 20, 5, main),
    drum([0, 5, 0], 3, 168, main),
    ...[-14, 14].map((x) =>
      card([x, 150, 3], 20, 20, () =>
        path(x < 0 ? 'M8 0Q-8 -2 -6 -14' : 'M-8 0Q8 -2 6 -14', { stroke: main[1], thick: 4 }),
      ),
    ),
    ...(isOld
      ? []
      : [
          card(
            [-4, 62, 5],
            46,
            100,
            (ink) =>
              path('M-10 -98H12L20 -4Q0 4 -18 -4Z', { fill: ink.across(...trim) }) +
              path('M0 -98V0M-15 -44H17', { stroke: trim[2], thick: 3 }),
          ),
          card(
            [2, 168, 6],
            46,
            26,
            () =>
              oval(0, -5, 21, 5, { fill: accent[2] }) +
              path('M-12 -5Q-12 -21 0 -20Q12 -21 12 -5Z', { fill: accent[1] }) +
              path('M-12 -7H12', { stroke: '#26222c', thick: 4 }),
          ),
        ]),
  ],
  antlerStand: ({ main, trim, accent, isOld }) => [
    ...[-12, 12].map((x) => block([x, 0, 0], [7, 8, 30], main, 2)),
    drum([0, 6, 0], 4, 150, main),
    card([0, 146, 4], 64, 44, () =>
      path('M0 0Q-24 -6 -26 -34M-20 -12L-32 -18M0 0Q24 -6 26 -34M20 -12L32 -18', {
        stroke: trim[1],
        thick: 5,
      }),
    ),
    ...(isOld
      ? []
      : [
          card([10, 50, 6], 40, 100, (ink) =>
            path('M-8 -96Q10 -100 14 -92L18 -6L-14 -2Z', { fill: ink.across(...accent) }),
          ),
          prop('umbrella', -16, 4, 10, 56),
        ]),
  ],
  ballStand: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 18, 4, main),
    drum([0, 4, 0], 2.6, 150, main),
    card([0, 0, 1], 40, 170, () =>
      path('M0 -84V-98M0 -104L-18 -118M0 -120L18 -134M0 -142L-14 -156M0 -150L12 -172', {
        stroke: main[1],
        thick: 3.4,
      }),
    ),
    ...[
      [-18, 112],
      [18, 128],
      [-14, 150],
      [12, 166],
      [0, 92],
    ].map(([x, y], i) => ball([x!, y!, 3], 6, i % 2 ? trim : accent)),
    ...(isOld ? [] : [prop('coat', 12, 74, 6, 58), prop('scarf', -16, 82, 7, 34)]),
  ],
  drawers: drawers(4, 1, ({ accent }) => [block([0, 118, 0], [82, 4, 50], accent, 1)]),
  cardIndex: drawers(6, 3, ({ trim }) => [block([0, 118, 0], [86, 4, 52], trim, 2)]),
  rollDrawers: drawers(3, 1, ({ trim, accent }) => [
    block([0, 118, 0], [80, 4, 48], trim, 2),
    ...[-30, 30].map((x) => ball([x, -4, 22], 6, accent)),
  ]),
  cartons: ({ main, trim }) => [
    block([-6, 0, 0], [60, 28, 40], main, 1),
    block([-6, 12, 20], [20, 9, 1], trim, 0.5),
    block([4, 28, 0], [48, 24, 36], main, 1),
    block([4, 38, 18], [16, 8, 1], trim, 0.5),
  ],
  suitcases: ({ main, trim }) => [
    block([0, 0, 0], [70, 22, 42], main, 4),
    block([0, 9, 21], [70, 4, 1.4], trim, 0.6),
    block([2, 22, 0], [54, 18, 36], [trim[1], main[2], main[2]], 4),
    block([2, 38, 10], [14, 6, 4], trim, 2),
  ],
  hatBoxes: ({ main, trim }) => [
    drum([-4, 0, 0], 32, 24, main),
    drum([-4, 24, 0], 33, 5, trim),
    drum([2, 29, 0], 24, 20, trim),
    drum([2, 49, 0], 25, 5, main),
    prop('ribbon', 2, 50, 8, 20),
  ],
  fern: ({ main, trim, accent }) => [
    ...legs(34, 34, 34, accent, 4),
    drum([0, 32, 0], 20, 4, accent),
    drum([0, 36, 0], 13, 20, trim, 17),
    leaves(0, 52, 4, 26, main, [], 5),
    leaves(-14, 48, 8, 14, green, [], 2),
    leaves(15, 48, 8, 14, green, [], 3),
  ],
  bonsai: ({ main, trim }) => [
    block([0, 0, 0], [50, 42, 34], main, 2),
    block([0, 42, 0], [56, 4, 38], trim, 1),
    block([0, 46, 0], [34, 9, 22], black, 3),
    card([0, 54, 2], 50, 40, () => path('M-4 0Q-14 -14 0 -22T10 -38', { stroke: '#8c5535', thick: 6 })),
    leaves(10, 80, 6, 17, green, [], 2),
    leaves(-13, 70, 7, 12, green, [], 4),
  ],
  cactus: ({ main, trim, accent }) => [
    drum([0, 0, 0], 16, 26, main, 22),
    drum([0, 26, 0], 23, 4, trim),
    prop('cactus', 0, 28, 4, 60),
    ball([18, 30, 10], 4, accent),
  ],
  /** Its head lies where no armchair hides it. */
  tigerRug: ({ main, trim, accent }) => [
    withoutShadow(
      card([0, 1, 6], 240, 74, (ink) =>
        group(
          { move: 'scale(-1 1)' },
          path('M-84 -58Q-30 -44 50 -56L96 -66L84 -46V-16L98 6L50 -6Q-30 -16 -84 0L-60 -28Z', {
            fill: ink.down(main[0], main[1]),
            stroke: accent[1],
            thick: 4,
          }),
          path('M-50 -44L-42 -18M-22 -46L-16 -14M8 -48L12 -12M36 -50L40 -12', { stroke: trim[1], thick: 6 }),
          disc(81, -44, 6, { fill: main[1] }),
          disc(105, -44, 6, { fill: main[1] }),
          disc(93, -31, 16, { fill: main[1] }),
          path('M93 -46V-40M86 -45L88 -40M100 -45L98 -40', { stroke: trim[1], thick: 3 }),
          disc(87, -33, 2.4, { fill: '#26222c' }),
          disc(99, -33, 2.4, { fill: '#26222c' }),
          oval(93, -25, 4, 2.6, { fill: trim[1] }),
        ),
      ),
    ),
  ],
  swirlRug: ({ main, trim, accent }) => [
    drum([0, 0, 0], 104, 1.6, accent),
    drum([-8, 1.6, 2], 86, 0.5, main),
    drum([-14, 2.2, 4], 62, 0.5, trim),
    drum([-18, 2.8, 6], 40, 0.5, accent),
    drum([-20, 3.4, 7], 20, 0.5, main),
  ],
  wingChair: ({ main, trim, accent }) => [
    ...legs(60, 56, 16, trim, 6),
    block([0, 16, 0], [72, 28, 62], main, 6),
    block([0, 40, -24], [74, 78, 18], main, 9),
    ...[-1, 1].flatMap((side) => [
      block([side * 36, 22, 2], [16, 42, 60], main, 7),
      block([side * 38, 66, -12], [12, 44, 26], main, 6),
    ]),
    ...[-18, 0, 18].map((x) => ball([x, 84, -14], 2.6, accent)),
  ],
  swivelChair: ({ main, trim, accent }) => [
    drum([0, 0, 0], 28, 4, trim),
    drum([0, 4, 0], 4, 24, trim),
    block([0, 24, 0], [76, 18, 60], main, 9),
    block([0, 34, -24], [76, 78, 14], main, 7),
    block([0, 46, -12], [54, 50, 12], accent, 6),
    block([0, 40, 6], [54, 11, 46], accent, 5),
    ...[-33, 33].map((x) => block([x, 36, 6], [12, 26, 48], main, 6)),
  ],
  partnerDesk: (kit) => [
    ...[-1, 1].flatMap((side) => [
      block([side * 58, 0, 0], [46, 70, 66], kit.main, 2),
      ...[6, 28, 50].flatMap((y) => [
        block([side * 58, y, 33], [39, 18, 2], [kit.main[0], kit.main[0], kit.main[1]], 1),
        ball([side * 58, y + 8, 36], 2.6, kit.trim),
      ]),
    ]),
    block([0, 34, -20], [72, 36, 5], kit.main, 1),
    ...deskTop(kit),
  ],
  clawDesk: (kit) => [
    ...[-70, 70].flatMap((x) =>
      [-26, 26].flatMap((z) => [ball([x, 0, z], 8, kit.trim), drum([x, 13, z], 5, 40, kit.main, 9)]),
    ),
    block([0, 50, 0], [164, 21, 70], kit.main, 3),
    ...[-50, 0, 50].flatMap((x) => [
      block([x, 53, 35], [44, 14, 2], [kit.main[0], kit.main[0], kit.main[1]], 2),
      ball([x, 58, 38], 3, kit.trim),
    ]),
    ...deskTop(kit, 176),
  ],
  trestleDesk: (kit) => [
    card([-62, 0, 10], 40, 74, () => path('M-14 0L0 -70L14 0', { stroke: kit.trim[2], thick: 6 })),
    block([48, 0, 0], [62, 70, 62], kit.accent, 7),
    ...[8, 38].map((y) => block([48, y, 31], [52, 26, 2], [kit.accent[0], kit.accent[0], kit.accent[1]], 4)),
    ...deskTop(kit, 182),
  ],
  oldDesk: (kit) => [
    ...legs(150, 60, 64, kit.trim, 8),
    block([0, 62, 0], [162, 8, 72], kit.main, 1),
    block([30, 70, 6], [40, 22, 34], kit.accent, 1),
    block([-40, 70, 0], [34, 6, 26], paper, 1),
  ],
  typewriter: (kit) => machine(kit, 3),
  oldTypewriter: (kit) => [
    ...machine(kit, 1),
    ...[-14, 14].map((x) => block([x, 0, 18], [5, 14, 3], kit.trim, 1)),
  ],
  roundTypewriter: (kit) => machine(kit, 7),
  bankLamp: ({ main, trim, isOld }) => [
    ...[-44, 44].map((x) => drum([x, -34, 0], 1.2, 34, trim)),
    block([0, -38, 0], [112, 5, 12], trim, 2),
    block([0, -56, 0], [128, 20, 34], main, 9),
    ...(isOld
      ? []
      : [
          block([0, -59, 0], [104, 4, 20], ['#fffef0', '#fff0b0', '#ffd873'], 2),
          glow([0, -62, 10], 130, '#fff0a8'),
        ]),
  ],
  discLamp: ({ main, trim, accent, isOld }) => [
    drum([0, -26, 0], 1.4, 26, trim),
    drum([0, -34, 0], 22, 8, trim, 14),
    drum([0, -43, 0], 44, 8, main, 26),
    drum([0, -52, 0], 30, 8, accent, 42),
    ...(isOld ? [] : [glow([0, -52, 12], 110)]),
  ],
  bareBulb: ({ trim }) => [
    drum([0, -40, 0], 1, 40, trim),
    ball([0, -56, 0], 8, ['#e8e0d0', '#c9bda8', '#9a8c78']),
  ],
  globe: ({ main, trim, accent }) => [
    ...legs(46, 46, 34, accent, 5),
    drum([0, 33, 0], 30, 6, accent),
    card(
      [0, 34, 8],
      70,
      70,
      (ink) =>
        disc(0, -28, 26, { fill: ink.down('#bfe8ee', '#6fb7c9', '#3d7f9c') }) +
        path('M-18 -40Q-4 -48 2 -36Q-2 -26 -12 -28ZM4 -22Q16 -30 20 -20Q14 -8 6 -10Z', { fill: main[1] }) +
        path('M-20 -10A30 30 0 1 1 20 -10', { stroke: trim[1], thick: 4 }),
    ),
  ],
  phonograph: ({ main, trim, accent }) => [
    block([0, 0, 0], [58, 36, 46], trim, 3),
    block([0, 8, 23], [44, 20, 2], accent, 3),
    drum([0, 36, 0], 20, 3, black),
    card(
      [10, 38, 4],
      70,
      62,
      (ink) =>
        path('M-16 0Q-18 -22 -4 -26L22 -50Q28 -34 20 -14L0 -18Q-10 -14 -10 0Z', {
          fill: ink.across(main[0], main[1], main[2]),
        }) + oval(21, -32, 8, 20, { fill: main[2] }),
    ),
  ],
  projector: ({ main, trim, accent }) => [
    ...legs(50, 36, 42, accent, 4),
    block([0, 41, 0], [60, 5, 40], accent, 1),
    block([0, 46, 0], [44, 26, 26], main, 4),
    drum([26, 52, 6], 8, 12, black),
    ...[-16, 14].map((x, i) =>
      card(
        [x, 70, 6 + i],
        34,
        34,
        () =>
          disc(0, -15, 14, { fill: trim[1], stroke: main[2], thick: 3 }) +
          [0, 120, 240]
            .map((degrees) =>
              disc(Math.cos(degrees / 57.3) * 7, -15 + Math.sin(degrees / 57.3) * 7, 3, { fill: main[2] }),
            )
            .join(''),
      ),
    ),
  ],
  safe: ({ main, trim, accent }) => [
    ...[-24, 24].map((x) => block([x, 0, 6], [12, 7, 34], black, 1)),
    block([0, 6, 0], [76, 66, 54], main, 4),
    block([0, 12, 27], [64, 54, 3], [main[0], main[0], main[1]], 4),
    card(
      [-8, 22, 32],
      36,
      36,
      () =>
        disc(0, -17, 15, { fill: trim[1], stroke: trim[2], thick: 3 }) +
        path('M0 -17V-30M0 -17L11 -10M0 -17L-11 -10', { stroke: main[2], thick: 4 }),
    ),
    block([22, 30, 31], [6, 18, 4], trim, 2),
    prop('potted-plant', 16, 72, 4, 24),
    block([-14, 72, 2], [30, 7, 20], accent, 1),
  ],
  chessTable: ({ main, trim, accent }) => [
    drum([0, 0, 0], 24, 5, trim),
    drum([0, 5, 0], 5, 44, main),
    block([0, 48, 0], [70, 6, 50], main, 2),
    ...along(6, 54).flatMap((x, i) =>
      along(4, 36).map((z, k) => block([x, 54, z], [9, 0.8, 9], (i + k) % 2 ? accent : paper, 0.2)),
    ),
    ...[-20, 2, 20].map((x, i) => prop('chess-pawn', x, 54, i * 5, 16)),
  ],
  television: ({ main, trim, accent }) => [
    ...[-24, 24].map((x) =>
      card([x, 0, 8], 20, 24, () =>
        path(x < 0 ? 'M6 -22L-4 0' : 'M-6 -22L4 0', { stroke: accent[2], thick: 5 }),
      ),
    ),
    block([0, 20, 0], [82, 54, 42], main, 10),
    block([-8, 28, 20], [50, 38, 4], ['#cfeef0', '#7fb9c4', '#4a7f8e'], 8),
    prop('detective', -8, 30, 26, 32),
    ...[36, 50].map((y) => ball([29, y, 22], 4, trim)),
    card([0, 74, 0], 60, 30, () => path('M0 0L-20 -26M0 0L20 -26', { stroke: trim[2], thick: 3 })),
  ],

  boxTower: ({ main, trim, accent }) =>
    [0, 1, 2, 3, 4].flatMap((row) =>
      [-48, 2, 50]
        .slice(0, row > 3 ? 1 : row > 2 ? 2 : 3)
        .map((x, i) =>
          block([x + (row % 2) * 7, row * 36, 0], [46, 35, 42], [main, trim, accent][(i + row) % 3]!, 1),
        ),
    ),
  bookPile: ({ main, trim, accent }) =>
    [0, 1, 2, 3, 4, 5].flatMap((i) => [
      ...lyingBook([-14 + (i % 3) * 4, i * 8, 0], 44, [main, trim, accent][i % 3]!),
      ...(i < 4 ? lyingBook([30 - (i % 2) * 5, i * 8, 10], 36, [accent, main, trim][i % 3]!) : []),
    ]),
  crossword: ({ main, trim, accent }) => [
    block([0, 0, 2], [62, 66, 4], trim, 2),
    block([0, 5, 4], [52, 56, 1], main, 0.4),
    card(
      [0, 9, 7],
      46,
      46,
      () =>
        [0, 1, 2, 3, 4]
          .flatMap((x) =>
            [0, 1, 2, 3, 4].map((y) =>
              box(-22 + x * 9, -45 + y * 9, 8, 8, 0.6, {
                fill: (x * 3 + y * 2) % 5 === 0 ? '#3a3540' : '#f4ead2',
              }),
            ),
          )
          .join('') + path('M-21 -23L-16 -18L-8 -29M2 -23H20', { stroke: accent[1], thick: 2.6 }),
    ),
  ],
  hat: ({ main, trim, accent }) => [
    drum([0, 0, 0], 46, 70, ['#a97a58', '#7b5038', '#523122']),
    drum([0, 70, 0], 76, 7, main),
    drum([0, 77, 0], 46, 14, trim, 45),
    drum([0, 91, 0], 45, 36, main, 36),
    drum([0, 127, 0], 20, 1, accent),
  ],
};

/** Sheets that only together show the town; a line in pencil goes from door to door. */
function mapSheets([ground, frame, ink]: readonly [Paint, Paint, Paint], sheets: number): Solid[] {
  const wide = 168 / sheets;
  return [
    ...along(sheets, 172).flatMap((x, i) => [
      block([x, (i % 2) * 2, 2], [wide, 78, 3], frame, 1),
      block([x, 4 + (i % 2) * 2, 4], [wide - 7, 70, 1], ground, 0.4),
    ]),
    card(
      [0, 6, 7],
      160,
      68,
      () =>
        path('M-76 -20Q-40 -34 -10 -18T76 -26', { stroke: '#7fc4d8', thick: 7, opacity: 0.8 }) +
        path(
          [
            [-62, -46],
            [-30, -54],
            [8, -48],
            [44, -54],
            [62, -10],
            [-24, -6],
            [24, -6],
          ]
            .map(([x, y]) => `M${x! - 6} ${y}v-7l6 -5l6 5v7z`)
            .join(''),
          { fill: ink[1] },
        ) +
        path('M-62 -44L-30 -50L8 -44L24 -8L62 -8L66 -40', { stroke: '#5a4550', thick: 2 }) +
        path('M61 -45L71 -35M71 -45L61 -35', { stroke: '#e0463f', thick: 3.6 }),
    ),
  ];
}
