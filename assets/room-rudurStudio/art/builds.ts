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
  moved,
  prop,
  type Solid,
  withoutShadow,
} from '#tools/art/rooms/builds/kit';
import { counter, cupboard, kitchen } from '#tools/art/rooms/builds/kitchen';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { window } from '#tools/art/rooms/builds/windows';
import { box, disc, group, oval, path, starPath } from '#tools/art/ui/draw';

const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];
const black: Paint = ['#6d6474', '#453d4e', '#2c2536'];
const leaf: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const OUTSIDE = { view: 'night', width: 152, height: 124 } as const;

const SHIRT = 'M-11 -26L-33 -15L-27 0L-17 -5V28H17V-5L27 0L33 -15L11 -26Q0 -17 -11 -26Z';
const TROUSERS = 'M-15 -30H15L20 32H4L0 -8L-4 32H-20Z';

/** The height of the loft bed's floor, and its width. */
const LOFT = 165;
const WIDE = 330;

/** A glass tube that shines in its colour. */
const neon = (d: string, [light, base]: Paint, isOld: boolean, thick = 7): string =>
  isOld
    ? path(d, { stroke: '#8f8790', thick })
    : path(d, { stroke: base, thick: thick * 3.2, opacity: 0.22 }) +
      path(d, { stroke: base, thick: thick * 1.7, opacity: 0.5 }) +
      path(d, { stroke: light, thick }) +
      path(d, { stroke: '#ffffff', thick: thick * 0.35 });

const sign =
  (d: string, more = ''): Build =>
  ({ main, accent, isOld }) => [
    card([0, 0, 4], 130, 80, () => neon(d, main, isOld) + (more ? neon(more, accent, isOld, 5) : '')),
  ];

const kitchenWith =
  (
    kind: Parameters<typeof counter>[0],
    stove: keyof typeof kitchen,
    fridge: keyof typeof kitchen,
    hanging: keyof typeof cupboard,
  ): Build =>
  (kit) => [
    ...moved(counter(kind, 146, [[-34, 60]])(kit), [34, 0, 0]),
    ...kitchen[stove](kit),
    ...moved(kitchen[fridge](kit), [-74, 0, 0]),
    ...moved(cupboard[hanging](84, 52)(kit), [64, 140, -28]),
  ];

const tripod = (top: number, paint: Paint): Solid[] => [
  card([0, 0, 0], 70, top, () =>
    path(`M0 ${-top}V-30M0 -44L-27 0M0 -44L27 0M0 -44V4`, { stroke: paint[1], thick: 5 }),
  ),
];

const camera = ({ main, trim, accent }: Kit): Solid[] => [
  ...tripod(84, trim),
  block([0, 82, 0], [50, 32, 42], main, 4),
  drum([0, 90, 22], 11, 14, trim),
  card(
    [-6, 84, 27],
    40,
    32,
    () =>
      disc(0, -15, 13, { fill: trim[2], stroke: accent[1], thick: 4 }) +
      disc(-4, -19, 4, { fill: '#d8f0f6' }),
  ),
  block([10, 114, 0], [32, 9, 9], trim, 3),
];

const onStands =
  (head: (kit: Kit) => Solid[], top = 150): Build =>
  (kit) => [...tripod(top, kit.trim), ...head(kit), ...(kit.isOld ? [] : [glow([0, top + 14, 12], 78)])];

const railing =
  (post: (x: number, i: number, kit: Kit) => Solid[], count: number): Build =>
  (kit) => [
    ...along(count, WIDE - 6).flatMap((x, i) => post(x, i, kit)),
    block([0, 32, 48], [WIDE, 5, 5], kit.trim, 2),
  ];

/** Lies across the picture, with the pillow on the right. */
const bedding =
  (more: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [188, 13, 78], [kit.accent[0], kit.accent[0], kit.accent[1]], 5),
    block([-26, 4, 1], [134, 16, 82], kit.main, 7),
    block([46, 12, 1], [16, 9, 83], kit.trim, 4),
    block([74, 12, 0], [32, 17, 58], [kit.accent[0], kit.accent[0], kit.accent[1]], 8),
    ...more(kit),
  ];

const clothes = (y: number, paints: readonly Paint[]): Solid[] =>
  along(7, 84).map((x, i) =>
    block([x, y - 74 - (i % 3) * 9, 0], [9.5, 70 + (i % 3) * 9, 30], paints[i % paints.length]!, 4),
  );

export const builds: Builds = {
  loft: ({ main, trim }) => [
    block([0, LOFT - 14, 0], [WIDE, 14, 110], main, 1),
    block([0, LOFT - 16, 54], [WIDE, 6, 3], trim, 1),
    ...[-WIDE / 2 + 8, WIDE / 2 - 8].map((x) => block([x, 0, 46], [11, LOFT - 14, 11], main, 1)),
    card([-WIDE / 2 + 34, LOFT - 50, 50], 50, 40, () =>
      path('M-20 0L18 36', { stroke: main[1], thick: 7, move: 'scale(1 -1)' }),
    ),
  ],
  bedFrame: ({ main, trim }) => [
    block([0, 0, 0], [198, 16, 84], main, 2),
    ...[-90, 90].map((x) => block([x, -16, 34], [8, 16, 8], trim, 1)),
    block([98, 0, 0], [8, 48, 88], trim, 4),
    block([-98, 0, 0], [7, 26, 88], trim, 4),
  ],
  reel: ({ main, trim, accent, isOld }) => [
    card([0, 0, 4], 150, 150, (ink) =>
      [
        disc(0, -74, 73, { fill: ink.down(trim[0], trim[1], trim[2]) }),
        disc(0, -74, 60, { fill: ink.down(accent[0], accent[1]) }),
        ...[0, 1, 2, 3, 4].map((i) => {
          const angle = ((i * 72 - 90) * Math.PI) / 180;
          return disc(Math.round(34 * Math.cos(angle)), Math.round(-74 + 34 * Math.sin(angle)), 15.5, {
            fill: '#4a4256',
          });
        }),
        disc(0, -74, 9, { fill: '#4a4256' }),
        neon('M-68 -74A68 68 0 0 1 68 -74A68 68 0 0 1 -68 -74', main, isOld, 5),
      ].join(''),
    ),
    glow([0, 74, 8], 120, main[0]),
  ],
  film: ({ trim }) => [
    card([0, 0, 2], 470, 70, () => {
      const d = 'M-232 -50Q-130 -74 -40 -40T150 -40Q200 -44 232 -16';
      return (
        path(d, { stroke: trim[2], thick: 34, cap: 'butt' }) +
        path(d, { stroke: '#fff6e6', thick: 29, cap: 'butt', dash: '4 6' }) +
        path(d, { stroke: trim[2], thick: 23, cap: 'butt' }) +
        path(d, { stroke: '#d3b3dc', thick: 19, cap: 'butt', dash: '26 4' })
      );
    }),
  ],
  loftWindow: window.bars(OUTSIDE, 4, 3),
  roundWindow: window.arched({ ...OUTSIDE, height: 132 }),
  twoPaneWindow: window.bars(OUTSIDE, 2, 1),
  blinds: ({ main, trim }) => [
    ...along(10, 122).map((y) => block([0, 64 + y, 8], [166, 4.5, 6], main, 1)),
    ...[-60, 60].map((x) => drum([x, 2, 11], 0.8, 126, trim)),
    block([0, 126, 8], [174, 9, 9], trim, 2),
  ],
  pipeRack: ({ main, trim, accent, isOld }) => [
    ...[-46, 46].flatMap((x) => [drum([x, 0, 0], 2.6, 144, trim), block([x, 0, 0], [6, 5, 44], trim, 2)]),
    block([0, 142, 0], [98, 5, 5], trim, 2),
    ...(isOld ? [] : clothes(142, [main, accent, black])),
  ],
  starRack: ({ main, trim, accent, isOld }) => [
    block([0, 0, -12], [104, 146, 6], main, 6),
    ...[-48, 48].flatMap((x) => along(5, 120).map((y) => ball([x, 72 + y, -7], 4.5, isOld ? trim : warm))),
    block([0, 134, 0], [90, 5, 5], trim, 2),
    ...(isOld ? [] : clothes(134, [accent, trim, main])),
    block([0, 0, 4], [104, 9, 36], trim, 2),
  ],
  suitRack: ({ main, trim, accent, isOld }) => [
    ...[-48, 48].map((x) => block([x, 0, 0], [6, 146, 36], main, 2)),
    block([0, 144, 0], [104, 7, 40], main, 2),
    ...(isOld
      ? []
      : [-26, 20].flatMap((x, i) => [
          block([x, 34, 0], [36, 62, 20], i ? accent : trim, 8),
          ball([x, 96, 2], 15, ['#e9fafc', '#bfe4ea', '#8dc0cc'], 1),
          block([x, 66, 11], [16, 12, 2], i ? trim : accent, 2),
        ])),
  ],
  slimKitchen: kitchenWith('smooth', 'stove/glass', 'fridge/double', 'smooth'),
  dinerKitchen: kitchenWith('framed', 'stove/range', 'fridge/round', 'framed'),
  shipKitchen: kitchenWith('smooth', 'stove/tiled', 'fridge/round', 'shelves'),
  softbox: onStands(({ main, isOld }) => [
    block([0, 136, 0], [66, 54, 22], main, 4),
    block([0, 141, 11], [57, 44, 2], isOld ? main : ['#ffffff', '#fff8e4', '#f3dcb4'], 3),
  ]),
  filmLamp: onStands(({ main, trim, isOld }) => [
    drum([0, 144, 0], 22, 38, main, 22),
    ball([0, 144, 6], 19, isOld ? main : warm),
    ...[-1, 1].map((side) => block([side * 31, 142, 12], [14, 42, 3], trim, 2)),
  ]),
  ringLight: onStands(({ main, isOld }) => [
    card(
      [0, 142, 4],
      80,
      80,
      () =>
        disc(0, -32, 30, { stroke: main[2], thick: 15 }) +
        disc(0, -32, 30, { stroke: isOld ? main[1] : '#fffdf2', thick: 9 }),
    ),
  ]),
  pipeLadder: ({ main, trim }) => [
    ...[-20, 20].map((x) => drum([x, 0, 0], 2.8, LOFT + 40, main)),
    ...along(8, LOFT).map((y) => block([0, LOFT / 2 + y, 2], [40, 4.5, 5], trim, 2)),
  ],
  clapLadder: ({ main, trim }) => [
    ...[-22, 22].map((x) => block([x, 0, 0], [6, LOFT + 34, 6], main, 1)),
    ...along(7, LOFT).flatMap((y) => [
      block([0, LOFT / 2 + y, 3], [42, 10, 8], trim, 1),
      card([0, LOFT / 2 + y, 8], 40, 10, () =>
        path('M-18 0l8 -10M-4 0l8 -10M10 0l8 -10', { stroke: main[2], thick: 5 }),
      ),
    ]),
  ],
  shipLadder: ({ main, trim, accent }) => [
    ...[-22, 22].map((x) => block([x, 0, 0], [5, LOFT + 26, 9], main, 2)),
    ...along(9, LOFT).flatMap((y) => [
      block([0, LOFT / 2 + y, 3], [40, 5, 12], trim, 2),
      ball([0, LOFT / 2 + y, 9], 2, accent),
    ]),
  ],
  wireFence: railing((x, _, { main }) => [drum([x, 0, 48], 1.5, 32, main)], 24),
  velvetFence: railing(
    (x, _, { main, accent }) => [
      drum([x, 0, 48], 3.4, 34, main),
      card([x + 20, 6, 49], 50, 30, () => path('M-18 -20Q0 6 18 -20', { stroke: accent[1], thick: 7 })),
    ],
    8,
  ),
  panelFence: railing(
    (x, i, { main, accent }) => [
      block([x, 0, 48], [38, 38, 4], main, 5),
      ball([x, 13, 51], 6, i % 2 ? accent : warm),
    ],
    8,
  ),
  stripedBed: bedding(({ accent, trim }) =>
    along(4, 120).map((x, i) => block([x - 26, 3, 42], [9, 17, 1], i % 2 ? accent : trim, 2)),
  ),
  starBed: bedding(({ trim }) =>
    [-70, -38, -6].map((x) =>
      card([x, 5, 44], 20, 16, () => path(starPath(0, -7, 5, 8, 4), { fill: trim[1] })),
    ),
  ),
  robotBed: bedding(() => [prop('robot', 20, 18, 14, 34)]),
  popcorn: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [46, 46, 34], main, 3),
    ...[-15, 0, 15].map((x) => block([x, 3, 17.5], [7, 40, 1], accent, 0.5)),
    card([0, 46, 15], 50, 44, (ink) =>
      box(-22, -42, 44, 42, 2, { fill: ink.down('#e9fafc/0.7', '#bfe4ea/0.5'), stroke: trim[1], thick: 4 }),
    ),
    ...(isOld
      ? []
      : along(4, 36).flatMap((x, i) => [
          ball([x, 48, 12], 7, ['#fffdf2', '#fff0c0', '#e6c878']),
          ball([x + 4, 56 + (i % 2) * 3, 13], 5, ['#fffdf2', '#fff0c0', '#e6c878']),
        ])),
    block([0, 88, 0], [52, 9, 38], accent, 4),
  ],
  goldStatue: ({ main, trim }) => [
    drum([0, 0, 0], 20, 16, trim, 17),
    drum([0, 16, 0], 7, 34, main, 12),
    drum([0, 50, 0], 12, 28, main, 17),
    ball([0, 78, 0], 9, main, 1.2),
    card([0, 62, 16], 40, 30, () =>
      path(starPath(0, -14, 5, 13, 6), { fill: main[0], stroke: main[2], thick: 2 }),
    ),
  ],
  lavaRocket: ({ main, trim, accent }) => [
    drum([0, 0, 0], 18, 22, trim, 11),
    drum([0, 22, 0], 13, 34, accent, 17),
    drum([0, 56, 0], 17, 34, accent, 7),
    ball([2, 34, 14], 6, main),
    ball([-4, 58, 14], 8, main),
    drum([0, 90, 0], 9, 15, trim, 1),
    glow([0, 56, 10], 54, main[0]),
  ],
  modernCamera: (kit) => [...camera(kit), ball([20, 106, 22], 2.6, ['#ff9f8a', '#f2505f', '#c2273a'])],
  reelCamera: ({ main, trim, accent }) => [
    ...tripod(80, trim),
    block([0, 78, 0], [54, 36, 30], main, 3),
    ...[-14, 17].map((x, i) =>
      card(
        [x, 112, 4],
        44,
        40,
        () =>
          disc(0, -16, 18 - i * 2, { fill: accent[1], stroke: main[2], thick: 4 }) +
          [0, 120, 240].map((a) => disc(0, -25, 3.6, { fill: main[2], move: `rotate(${a} 0 -16)` })).join(''),
      ),
    ),
    card(
      [0, 82, 17],
      34,
      30,
      () =>
        disc(0, -14, 12, { fill: trim[2], stroke: accent[0], thick: 3.4 }) +
        disc(-3, -18, 3.4, { fill: '#d8f0f6' }),
    ),
  ],
  droneCamera: ({ main, trim, accent }) => [
    drum([0, 0, 0], 24, 5, trim),
    glow([0, 24, 0], 40, accent[0]),
    ball([0, 74, 0], 21, main, 0.8),
    ...[-34, 34].flatMap((x) => [
      block([x * 0.7, 92, 0], [34, 4, 5], trim, 2),
      drum([x, 96, 0], 19, 2, accent),
    ]),
    card(
      [0, 78, 21],
      30,
      30,
      () =>
        disc(0, -12, 10, { fill: trim[2], stroke: accent[1], thick: 3 }) +
        disc(-3, -15, 3, { fill: '#ffffff' }),
    ),
  ],
  bookShelf: ({ main, trim, accent }) => [
    block([0, 0, 8], [104, 4, 18], main, 1),
    ...books(9, -48, 22, 4, 6, [accent, trim, main]),
    prop('clapper-board', 36, 4, 10, 26),
  ],
  bookReels: ({ main, trim, accent }) => [
    block([0, 0, 8], [104, 4, 18], main, 1),
    ...books(4, -18, 46, 4, 6, [trim, accent]),
    ...[0, 1, 2].map((i) => drum([-35, 4 + i * 7, 8], 13, 5, i % 2 ? accent : trim)),
  ],
  bookPlanets: ({ main, trim, accent }) => [
    block([0, 0, 8], [104, 4, 18], main, 2),
    ...[-50, 50].map((x) => block([x, 0, 8], [4, 30, 18], main, 2)),
    ...books(12, -46, 10, 4, 6, [accent, trim]),
    prop('ringed-planet', 29, 4, 10, 26),
  ],
  playSign: sign('M-50 -68H50V-8H-50Z', 'M-12 -54V-22L16 -38Z'),
  starSign: sign(starPath(0, -38, 5, 37, 16), 'M-58 -38H-46M46 -38H58'),
  saucerSign: sign(
    'M-56 -30Q0 -58 56 -30Q0 -8 -56 -30ZM-26 -42Q-22 -70 0 -70Q22 -70 26 -42',
    'M-26 -12L-36 4M0 -8V8M26 -12L36 4',
  ),
  // On the worktop, with places seen from the middle of the kitchen's base.
  cups: () => [
    prop('hot-beverage', 34, 88, 12, 20),
    prop('potted-plant', 62, 88, 6, 28),
    prop('bagel', 88, 88, 14, 16),
  ],
  shakes: () => [
    prop('cherries', 36, 88, 12, 19),
    prop('cup-with-straw', 60, 88, 8, 27),
    prop('hamburger', 86, 88, 12, 20),
  ],
  tins: ({ main, accent }) => [
    ...[36, 52].map((x, i) => drum([x, 88, 10], 7, 17 + i * 5, i ? main : accent)),
    prop('alien', 72, 88, 10, 22),
    prop('cookie', 92, 88, 14, 15),
  ],
  pottedTree: ({ main, trim }) => [
    drum([0, 0, 0], 18, 34, main, 23),
    drum([0, 12, 0], 21, 5, trim),
    drum([0, 32, 0], 3.4, 50, ['#b57a50', '#8c5535', '#5f3623']),
    leaves(0, 66, 4, 38, leaf, [], 5),
    leaves(-20, 52, 2, 24, leaf, [], 3),
  ],

  pizza: ({ main }) => [
    ...[0, 1, 2].map((i) => block([i * 5 - 30, i * 6, 0], [50, 6, 46], main, 1)),
    prop('pizza', -26, 18, 8, 26),
    prop('cup-with-straw', 20, 0, 8, 32),
    prop('wastebasket', 56, 0, -4, 46),
  ],
  clothesHeap: ({ main, trim, accent }) =>
    (
      [
        [-30, 0, -24, SHIRT, main],
        [24, 2, -64, TROUSERS, trim],
        [-2, 12, 16, SHIRT, accent],
      ] as const
    ).map(([x, z, turn, shape, [light, base, deep]]) =>
      withoutShadow(
        card([x, 0, z], 60, 34, (ink) =>
          group(
            { move: `translate(0 -16) scale(0.9 0.6) rotate(${turn})` },
            path(shape, { fill: deep, stroke: deep, thick: 2, move: 'translate(0 5)' }),
            path(shape, { fill: ink.down(light, base), stroke: deep, thick: 1.4 }),
          ),
        ),
      ),
    ),
  dishes: () => [
    ...[0, 1, 2, 3].map((i) => drum([i % 2 ? 2 : -2, i * 4, 0], 15, 3, ['#ffffff', '#f1ebe2', '#c9bba8'])),
    prop('bowl-with-spoon', 4, 15, 2, 21),
    prop('pot-of-food', 36, 0, 4, 28),
  ],
  grease: () => [
    card([0, 0, 0], 60, 40, () =>
      [
        [-12, -10, 14, 8],
        [10, -20, 12, 7],
        [6, -6, 16, 6],
      ]
        .map(([x, y, rx, ry]) => oval(x!, y!, rx!, ry!, { fill: '#6b5442', opacity: 0.75 }))
        .join(''),
    ),
  ],
  bookHeap: ({ main, trim, accent }) =>
    Array.from({ length: 9 }, (_, i) =>
      block(
        [(i % 3) * 42 - 42 + (i % 2) * 4, Math.floor(i / 3) * 7, (i % 3) * 6],
        [36, 7, 26],
        [main, trim, accent][i % 3]!,
        1,
      ),
    ),
  dustyCamera: (kit) => [...camera(kit), prop('spider-web', 17, 86, 30, 34)],
  directorChair: ({ main, trim }) => [
    card([0, 0, 0], 130, 190, (ink) =>
      [
        path('M-48 0L48 -74M48 0L-48 -74', { stroke: trim[1], thick: 10 }),
        path('M-54 -76V-176M54 -76V-176', { stroke: trim[1], thick: 10 }),
        box(-60, -88, 120, 15, 5, { fill: ink.down(main[0], main[2]) }),
        box(-58, -176, 116, 46, 5, { fill: ink.down(main[0], main[1], main[2]) }),
        path(starPath(0, -153, 5, 17, 8), { fill: '#ffffff' }),
        path('M-70 -106H-44M44 -106H70', { stroke: trim[0], thick: 9 }),
      ].join(''),
    ),
  ],
};
