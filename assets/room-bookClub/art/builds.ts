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
import { opening } from '#tools/art/rooms/builds/windows';
import { disc, group, type Ink, oval, path, starPath } from '#tools/art/ui/draw';

const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];
const water: Paint = ['#d6f7fa', '#8fdbe8', '#55b3cf'];
const fresh: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const paper: Paint = ['#fffdf4', '#f8edd4', '#dcc7a0'];
const GLASS = { view: 'desert', width: 150, height: 150 } as const;

const star = (x: number, y: number, size: number, fill: string): string =>
  path(starPath(x, y, 5, size, size * 0.45), { fill });

const moon = (x: number, y: number, r: number, fill: string): string =>
  path(
    `M${x + r * 0.44} ${y - r * 0.9}A${r} ${r} 0 1 0 ${x + r * 0.44} ${y + r * 0.9}A${r} ${r} 0 0 1 ${x + r * 0.44} ${y - r * 0.9}Z`,
    { fill },
  );

/** A pointed arch, like all openings of this house. */
const arch = (width: number, height: number): string => {
  const [w, rise] = [width / 2, Math.min(width * 0.62, height * 0.6)];
  return `M${-w} 0V${-height + rise}Q${-w} ${-height + rise * 0.36} ${-w * 0.34} ${-height + rise * 0.2}Q${-w * 0.08} ${-height + rise * 0.1} 0 ${-height}Q${w * 0.08} ${-height + rise * 0.1} ${w * 0.34} ${-height + rise * 0.2}Q${w} ${-height + rise * 0.36} ${w} ${-height + rise}V0`;
};

const frame = (width: number, height: number, paint: Paint, inner: Paint, ink: Ink): string =>
  path(arch(width, height), { stroke: ink.down(...paint), thick: 13 }) +
  path(arch(width - 11, height - 8), { stroke: inner[1], thick: 2.6 });

/** A pointed window. The view outside is cut to the shape of its arch. */
const window =
  (bars: (kit: Kit) => string): Build =>
  (kit) => [
    opening(
      GLASS,
      (ink, outside) =>
        `<g clip-path="${ink.clip(path(`${arch(150, 150)}Z`, { fill: '#fff' }))}">${outside}</g>`,
    ),
    card([0, 0, 4], 166, 160, (ink) => bars(kit) + frame(150, 150, kit.main, kit.trim, ink)),
    block([0, -7, 8], [182, 9, 16], kit.main, 2),
  ];

const curtains =
  (cloth: (kit: Kit, x: number, i: number, side: number) => Solid[]): Build =>
  (kit) => [
    block([0, 160, 12], [222, 6, 6], kit.trim, 2),
    ...[-1, 1].flatMap((side) => [
      ball([side * 113, 157, 12], 6, kit.trim),
      ...along(3, 38).flatMap((x, i) => cloth(kit, side * 90 + x, i, side)),
    ]),
  ];

/** Middles of the three niches. */
const SPOTS = [-66, 0, 66] as const;

const niches =
  (inside: (kit: Kit, i: number) => Solid[]): Build =>
  (kit) =>
    SPOTS.flatMap((x, i) => [
      card([x, 0, 3], 60, 92, (ink) =>
        [
          path(`${arch(48, 84)}Z`, { fill: ink.down(kit.trim[2], kit.trim[1]) }),
          path(arch(48, 84), { stroke: kit.main[1], thick: 6 }),
          path(arch(41, 78), { stroke: kit.accent[0], thick: 1.6 }),
        ].join(''),
      ),
      block([x, -5, 8], [60, 6, 16], kit.main, 2),
      ...(kit.isOld ? [] : inside(kit, i)),
    ]);

const lights =
  (lamp: (kit: Kit, x: number) => Solid[]): Build =>
  (kit) =>
    SPOTS.flatMap((x) => [
      block([x, 22, 4], [8, 8, 8], kit.trim, 2),
      drum([x, 12, 10], 1, 12, kit.trim),
      ...lamp(kit, x),
      glow([x, 2, 14], 46),
    ]);

/** Four columns with five boards each; the distance between boards fits the largest book. */
const CASE = { width: 392, columns: [-144, -48, 48, 144], boards: [8, 48, 88, 128, 168] };

const bookcase =
  (more: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, -16], [CASE.width, 210, 5], kit.accent, 1),
    ...CASE.boards.map((y) => block([0, y - 5, 0], [CASE.width, 5, 34], kit.main, 1)),
    ...[-192, -96, 0, 96, 192].map((x) => block([x, 0, 1], [9, 210, 36], kit.main, 1.5)),
    block([0, 205, 2], [CASE.width + 18, 8, 42], kit.trim, 2),
    block([0, 0, 2], [CASE.width + 10, 5, 40], kit.trim, 1.5),
    ...more(kit),
  ];

const onShelves = (fill: (x: number, y: number, seed: number) => Solid[]): Solid[] =>
  CASE.columns.flatMap((x, column) => CASE.boards.flatMap((y, row) => fill(x, y, 3 + column * 7 + row * 13)));

const basin =
  (body: (kit: Kit) => Solid[]): Build =>
  (kit) => [...body(kit), drum([0, 30, 0], 5, 20, kit.accent), drum([0, 46, 0], 10, 4, kit.accent, 15)];

const sofa =
  (more: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 8, 0], [176, 24, 62], kit.main, 5),
    block([0, 30, 6], [150, 10, 50], kit.accent, 5),
    ...more(kit),
  ];

const seat =
  (back: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...legs(62, 52, 16, kit.trim, 6),
    block([0, 14, 0], [72, 18, 58], kit.main, 5),
    block([0, 31, 4], [56, 10, 48], kit.accent, 5),
    ...back(kit),
  ];

const openBook = (x: number, y: number, z: number, size: number, cover: Paint): Solid =>
  card([x, y, z], 60 * size, 30 * size, () =>
    group(
      { move: `scale(${size})` },
      path('M-30 0L-26 -18Q-12 -24 0 -16Q12 -24 26 -18L30 0Q14 -5 0 1Q-14 -5 -30 0Z', { fill: cover[1] }),
      path('M-26 -3L-23 -19Q-11 -24 0 -16V-2Q-12 -7 -26 -3ZM26 -3L23 -19Q11 -24 0 -16V-2Q12 -7 26 -3Z', {
        fill: paper[0],
      }),
      path('M-19 -15L-5 -13M-20 -10L-5 -8M19 -15L5 -13M20 -10L5 -8', { stroke: '#b59b78', thick: 1.4 }),
    ),
  );

const stack = (x: number, z: number, colours: readonly Paint[], y = 0): Solid[] =>
  colours.flatMap((paint, i) => [
    block([x + ((i * 7) % 5) - 2, y + i * 8, z], [34 - i * 2, 7.4, 25], paint, 1.4),
    block([x + ((i * 7) % 5) - 2, y + i * 8 + 1.6, z + 12.6], [30 - i * 2, 4.2, 1], paper, 0.4),
  ]);

/** Where the five cushions lie, in half a circle. */
const CUSHIONS = [
  [-106, 0, -6],
  [-58, 0, 20],
  [0, 0, 30],
  [58, 0, 20],
  [106, 0, -6],
] as const;

export const builds: Builds = {
  arch: ({ main, trim, accent }) => [
    card([0, 0, 2], 276, 300, (ink) =>
      [
        path(`${arch(226, 284)}Z`, { fill: ink.down(accent[2], accent[1], accent[0]) }),
        ...[
          [-66, -196],
          [62, -210],
          [-30, -238],
          [84, -150],
          [-88, -132],
          [26, -250],
        ].map(([x, y], i) => star(x!, y!, 5 + (i % 3) * 2, trim[0])),
        path(arch(226, 284), { stroke: ink.down(...main), thick: 24 }),
        path(arch(246, 296), { stroke: trim[1], thick: 4 }),
        path(arch(204, 271), { stroke: trim[1], thick: 4 }),
        star(0, -286, 15, trim[1]),
      ].join(''),
    ),
    block([0, 0, 14], [172, 58, 26], main, 3),
    block([0, 58, 14], [188, 8, 32], trim, 2),
    openBook(0, 18, 30, 0.9, accent),
  ],
  /** The last page of the Sheikh's book, which he has hidden, is in its trunk. */
  elephant: ({ main, trim, accent }) => [
    card([8, 0, 24], 220, 214, (ink) => {
      const skin = ink.down(main[0], main[1], main[2]);
      const far = ink.down(main[1], main[2]);
      const tower = ['#4d8fd6', '#f2705f', '#9bdcc2', '#87539b', '#ffdc7a', '#3fa99b'];
      return [
        path('M-36 -50V-4H-14V-50ZM40 -50V-4H60V-50Z', { fill: far, stroke: far, thick: 4 }),
        path('M64 -92Q80 -84 74 -56', { stroke: main[2], thick: 5 }),
        oval(10, -78, 62, 42, { fill: skin }),
        path('M-30 -56V0H-4V-50ZM26 -52V0H52V-60Z', { fill: skin, stroke: skin, thick: 4 }),
        ...[-25, -17, -9, 31, 39, 47].map((x) => oval(x, -2, 4, 3.4, { fill: accent[0] })),
        path('M-72 -88Q-90 -60 -78 -36Q-70 -22 -86 -26', { stroke: main[1], thick: 17 }),
        path('M-82 -70H-68M-86 -58H-72M-86 -46H-73', { stroke: main[2], thick: 2 }),
        disc(-52, -96, 33, { fill: skin }),
        path('M-66 -76Q-70 -58 -58 -52Q-62 -64 -56 -76Z', { fill: accent[0] }),
        path('M-42 -122Q-6 -130 -8 -92Q-10 -62 -36 -70Q-52 -96 -42 -122Z', {
          fill: skin,
          stroke: main[2],
          thick: 3,
        }),
        path('M-34 -112Q-16 -114 -18 -92Q-20 -76 -32 -80Q-40 -96 -34 -112Z', {
          fill: trim[0],
          opacity: 0.75,
        }),
        disc(-66, -100, 4, { fill: '#3a2440' }),
        disc(-67.4, -101.4, 1.3, { fill: '#ffffff' }),
        path('M-78 -120Q-62 -140 -42 -126L-46 -114Q-62 -124 -74 -112Z', { fill: trim[1] }),
        disc(-62, -124, 4, { fill: '#8fcdea' }),
        path('M0 -121Q26 -124 48 -108L46 -56Q22 -46 -2 -54Z', { fill: ink.down(trim[0], trim[1], trim[2]) }),
        path('M0 -60Q22 -52 46 -62M2 -112Q26 -114 46 -100', { stroke: accent[0], thick: 4 }),
        ...[4, 14, 24, 34, 43].map((x, i) => disc(x, -50 - (i % 2), 3.4, { fill: '#f5c44e' })),
        star(24, -84, 13, accent[0]),
        ...tower.map((fill, i) => {
          const x = 22 + ((i * 11) % 9) - 4;
          const [w, y] = [56 - i * 4, -120 - i * 13];
          return (
            path(`M${x - w / 2} ${y}H${x + w / 2}V${y - 11}H${x - w / 2}Z`, {
              fill,
              stroke: fill,
              thick: 2,
            }) +
            path(`M${x - w / 2 + 5} ${y - 3}H${x + w / 2}M${x - w / 2 + 5} ${y - 8}H${x + w / 2}`, {
              stroke: '#fffdf4',
              thick: 2,
            })
          );
        }),
        path('M-100 -16L-80 -20L-76 -44L-97 -41Z', { fill: '#fffdf4', stroke: '#dcc7a0', thick: 1.4 }),
        path('M-94 -35L-81 -37M-95 -29L-82 -31M-96 -23L-88 -24', { stroke: '#b59b78', thick: 1.6 }),
      ].join('');
    }),
  ],

  moonWindow: window(
    ({ main }) => path('M0 0V-146M-72 -56H72', { stroke: main[1], thick: 4 }) + moon(2, -104, 17, main[1]),
  ),
  roseWindow: window(
    ({ main, trim }) =>
      path('M-25 0V-78M25 0V-78M-72 -78H72', { stroke: main[1], thick: 4.4 }) +
      [0, 60, 120, 180, 240, 300]
        .map((turn) => {
          const a = (turn * Math.PI) / 180;
          return disc(Math.cos(a) * 15, -104 + Math.sin(a) * 15, 8, { fill: trim[0], opacity: 0.85 });
        })
        .join('') +
      disc(0, -104, 8, { fill: main[0] }),
  ),
  latticeWindow: window(({ main }) =>
    [-60, -36, -12, 12, 36, 60]
      .map((x) => path(`M${x} 0V${-126 + Math.abs(x) * 0.7}`, { stroke: main[1], thick: 2.6 }))
      .concat([-24, -48, -72].map((y) => path(`M-72 ${y}H72`, { stroke: main[1], thick: 2.6 })))
      .join(''),
  ),
  starCurtains: curtains(({ main, accent }, x, i, side) => [
    block([x, -60, 13 + (i % 2) * 2], [15, 216, 5], main, 4),
    ...(i === 1
      ? [6, 60, 112].map((y) => card([x + side, y, 20], 12, 12, () => star(0, -6, 6, accent[0])))
      : []),
  ]),
  swagCurtains: curtains(({ main, trim, accent }, x, i, side) => [
    block([x + side * (i - 1) * 2, -30 - i * 6, 13 + (i % 2) * 2], [15, 190 + i * 6, 5], main, 5),
    ...(i === 1 ? [block([x, 40, 20], [44, 7, 4], trim, 2), ball([x, 22, 22], 6, accent, 1.4)] : []),
  ]),
  beadCurtains: curtains(({ main, accent }, x, i) =>
    along(10, 186).map((y, k) => ball([x, 66 + y, 14], 5.4, (i + k) % 3 ? main : accent, 1)),
  ),

  moonNiches: niches((_, i) => [
    prop(['crystal-ball', 'amphora', 'crescent-moon'][i]!, SPOTS[i]!, 2, 12, 38),
  ]),
  onionNiches: niches((_, i) => [prop(['bouquet', 'teapot', 'peacock'][i]!, SPOTS[i]!, 2, 12, 40)]),
  woodNiches: niches((_, i) => [prop(['potted-plant', 'scroll', 'parrot'][i]!, SPOTS[i]!, 2, 12, 40)]),
  starLights: lights(({ main }, x) => [
    card([x, -8, 12], 30, 30, () => star(0, -11, 14, main[2]) + star(0, -11, 11, '#fff0a8')),
  ]),
  glassLights: lights(({ main, accent }, x) => [
    ball([x, -10, 12], 10, x ? main : accent, 1.1),
    drum([x, 10, 12], 6, 4, warm),
  ]),
  paperLights: lights(({ main, trim }, x) => [
    drum([x, -10, 12], 8, 20, main, 11),
    ...[-12, 9].map((y) => drum([x, y, 12], 10, 3, trim)),
  ]),

  starCase: bookcase(({ trim }) => [
    ...CASE.columns.map((x) => card([x, 213, 10], 40, 18, () => star(0, -8, 10, trim[1]))),
    ...[-192, 0, 192].map((x) => ball([x, 212, 6], 8, trim)),
  ]),
  archCase: bookcase(({ main, trim }) =>
    CASE.columns.map((x) =>
      card(
        [x, 168, 20],
        96,
        42,
        () =>
          path('M-44 -38H44V-2Q40 -30 0 -34Q-40 -30 -44 -2Z', { fill: main[1] }) +
          path('M-44 -2Q-40 -30 0 -34Q40 -30 44 -2', { stroke: trim[1], thick: 3 }),
      ),
    ),
  ),
  woodCase: bookcase(({ trim, isOld }) => [
    ...(isOld
      ? [
          block([-60, 30, 12], [110, 5, 20], trim, 1),
          ...books(5, -176, -120, 48, 4, [trim]),
          ...books(9, 60, 90, 8, 4, [trim]),
        ]
      : [
          drum([-72, 0, 26], 2.4, 196, trim),
          drum([-40, 0, 26], 2.4, 196, trim),
          ...along(9, 180).map((y) => block([-56, 96 + y, 26], [32, 4, 4], trim, 1)),
        ]),
  ]),
  books: ({ main, trim, accent }) =>
    onShelves((x, y, seed) => books(seed, x - 42, x + 42, y, 2, [main, trim, accent, water, paper, fresh])),
  /** Books sorted by colour, from the cold ones at the bottom to the warm ones at the top. */
  rainbow: ({ main, trim, accent }) =>
    CASE.boards.flatMap((y, row) => {
      const paint = [main, fresh, accent, ['#ffb27a', '#f58a4a', '#c25a2c'] as const, trim][row]!;
      return CASE.columns.flatMap((x, i) =>
        books(5 + row * 11 + i * 3, x - 42, x + 42, y, 2, [paint, [paint[0], paint[0], paint[1]]]),
      );
    }),
  scrolls: ({ main, trim, accent }) =>
    onShelves((x, y, seed) =>
      seed % 3 === 1
        ? [-28, 0, 28].flatMap((at, i) => [
            drum([x + at, y, 4], 6, 26, main),
            drum([x + at, y + 10, 4], 6.6, 5, i % 2 ? trim : accent),
          ])
        : books(seed, x - 42, x + 42, y, 2, [trim, accent, main, ['#ffdc7a', '#f2b53c', '#c07f22']]),
    ),
  moonThings: ({ main, accent }) => [
    prop('telescope', -130, 0, 4, 46),
    card([-30, 0, 4], 50, 50, () => moon(0, -24, 22, main[1])),
    drum([56, 0, 4], 10, 26, accent, 16),
    prop('ringed-planet', 140, 0, 4, 44),
  ],
  palaceThings: ({ main, trim }) => [
    prop('peacock', -130, 0, 4, 52),
    drum([-34, 0, 4], 9, 30, main, 15),
    drum([-34, 30, 4], 6, 5, trim, 9),
    prop('castle', 50, 0, 4, 48),
    prop('amphora', 144, 0, 4, 46),
  ],
  caravan: ({ trim }) => [
    ...[-136, -70, -4].map((x, i) => prop(i === 1 ? 'two-hump-camel' : 'camel', x, 0, 4, 50 - i * 3)),
    prop('palm-tree', 74, 0, 2, 54),
    leaves(142, 0, 4, 16, trim, [], 4),
  ],

  moonPlant: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 17, 34, main, 25),
    drum([0, 30, 0], 27, 5, trim),
    drum([0, 34, 0], 3, 50, fresh),
    ...(isOld
      ? [leaves(0, 70, 4, 20, fresh, [], 4)]
      : [
          leaves(
            0,
            62,
            4,
            34,
            ['#8fc8a8', '#4f9a86', '#2f6a6a'],
            [accent[0], '#ffffff', accent[0], '#fff'],
            4,
          ),
        ]),
  ],
  rosePlant: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [44, 38, 44], main, 3),
    block([0, 34, 0], [50, 6, 50], trim, 2),
    ...(isOld
      ? []
      : [0, 1, 2].map((i) =>
          leaves(0, 38 + i * 30, 4 + i, 30 - i * 6, fresh, [accent[1], accent[0], accent[1]], i),
        )),
  ],
  figPlant: ({ main, trim }) => [
    drum([0, 0, 0], 20, 14, main, 25),
    drum([0, 14, 0], 26, 5, trim),
    drum([0, 19, 0], 25, 15, main, 21),
    card(
      [0, 34, 3],
      90,
      110,
      () =>
        path('M0 0Q-4 -40 0 -96M0 -34Q-18 -46 -26 -66M0 -46Q18 -56 26 -78', {
          stroke: '#8c5535',
          thick: 4,
        }) +
        [
          [-26, -68],
          [26, -80],
          [0, -98],
          [-12, -44],
          [14, -54],
          [-20, -92],
        ]
          .map(([x, y], i) =>
            path('M0 0Q-18 -8 -12 -24Q0 -32 12 -24Q18 -8 0 0Z', {
              fill: i % 2 ? '#62ae62' : '#3c8d5a',
              move: `translate(${x} ${y! + 12}) rotate(${(i - 2.5) * 22})`,
            }),
          )
          .join(''),
    ),
  ],
  skyGlobe: ({ main, trim }) => [
    drum([0, 0, 0], 20, 5, trim),
    drum([0, 5, 0], 3, 34, trim),
    ball([0, 38, 0], 27, main),
    card(
      [0, 38, 28],
      70,
      60,
      () =>
        disc(0, -27, 31, { stroke: trim[1], thick: 4 }) +
        [
          [-10, -36],
          [8, -24],
          [-6, -14],
          [14, -40],
        ]
          .map(([x, y]) => star(x!, y!, 4.6, trim[0]))
          .join(''),
    ),
  ],
  earthGlobe: ({ trim, main, accent }) => [
    ...legs(44, 40, 36, trim, 5),
    ball([0, 32, 0], 28, main),
    card([0, 32, 28], 60, 56, () =>
      path(
        'M-16 -44Q-4 -50 0 -40Q-6 -30 -14 -32ZM4 -32Q18 -38 20 -24Q14 -8 6 -12ZM-18 -22Q-8 -24 -8 -14L-14 -10Z',
        {
          fill: accent[1],
        },
      ),
    ),
    drum([0, 50, 0], 31, 4, trim),
  ],
  ringGlobe: ({ main, trim, accent }) => [
    drum([0, 0, 0], 18, 30, trim, 8),
    card([0, 30, 4], 80, 76, () =>
      [
        disc(0, -36, 32, { stroke: main[1], thick: 5 }),
        oval(0, -36, 14, 32, { stroke: main[2], thick: 4 }),
        oval(0, -36, 32, 12, { stroke: main[0], thick: 4 }),
        path('M-30 -60L30 -12', { stroke: main[2], thick: 3 }),
        disc(0, -36, 10, { fill: accent[1] }),
      ].join(''),
    ),
  ],
  moonLamp: ({ main, trim }) => [
    drum([0, 0, 0], 18, 5, trim),
    drum([0, 5, 0], 2.4, 150, main),
    card([0, 130, 4], 70, 66, () => moon(2, -32, 28, '#fff0a8')),
    glow([0, 160, 8], 84),
  ],
  tulipLamp: ({ main, accent }) => [
    drum([0, 0, 0], 20, 5, main, 8),
    drum([0, 5, 0], 2.4, 126, main),
    ...[-22, 0, 22].flatMap((x, i) => [
      block([x / 2, 124, 0], [Math.abs(x) + 3, 3, 3], main, 1),
      drum([x, 126 + (i % 2) * 18, 0], 6, 22, accent, 13),
    ]),
    glow([0, 148, 8], 80),
  ],
  lanternLamp: ({ main, trim, accent }) => [
    drum([0, 0, 0], 17, 6, trim),
    drum([0, 6, 0], 3, 150, trim),
    block([-16, 152, 0], [36, 4, 4], trim, 1),
    drum([-30, 112, 0], 12, 6, trim),
    drum([-30, 118, 0], 10, 22, warm, 12),
    drum([-30, 140, 0], 14, 12, main, 2),
    ball([-30, 108, 0], 4, accent),
    glow([-30, 128, 8], 70),
  ],

  starFountain: basin(({ main, trim }) => [
    drum([0, 0, 0], 62, 24, main, 66),
    drum([0, 23, 0], 69, 6, trim),
    drum([0, 29, 0], 60, 0.6, water),
    ...[-44, -15, 15, 44].map((x) =>
      card([x, 4, 66 - Math.abs(x) * 0.45], 18, 18, () => star(0, -8, 8, trim[0])),
    ),
  ]),
  lotusFountain: basin(({ main, trim }) => [
    drum([0, 0, 0], 46, 8, trim),
    drum([0, 8, 0], 46, 18, main, 62),
    ...[0, 30, 60, 90, 120, 150, 180, 210, 240, 270, 300, 330].map((turn, i) =>
      ball(
        [Math.cos((turn * Math.PI) / 180) * 58, 12, Math.sin((turn * Math.PI) / 180) * 58],
        13,
        i % 2 ? main : trim,
        0.85,
      ),
    ),
    drum([0, 26, 0], 56, 4, water),
  ]),
  bookFountain: basin(({ main, trim, accent }) => [
    block([0, 0, 0], [136, 10, 116], trim, 2),
    block([0, 10, 0], [126, 14, 106], main, 2),
    block([0, 12, 53], [118, 9, 1.6], paper, 0.5),
    block([0, 24, 0], [134, 6, 114], accent, 2),
    block([0, 29.4, 0], [114, 0.8, 94], water, 1),
  ]),
  jet: ({ main }) => [
    drum([0, 0, 0], 3, 34, main, 7),
    ball([0, 28, 0], 9, main, 0.7),
    ...[-1, 1].flatMap((side) =>
      [0, 1, 2, 3, 4].map((i) => ball([side * (10 + i * 8), 29 - i * i * 2.9, 0], 4.8 - i * 0.5, main, 1.3)),
    ),
  ],

  moonSofa: sofa(({ main, trim, accent }) => [
    card(
      [0, 30, -26],
      190,
      70,
      (ink) =>
        path('M-86 0V-24Q-70 -60 0 -62Q70 -60 86 -24V0Z', {
          fill: ink.down(...main),
          stroke: trim[1],
          thick: 5,
        }) + [-44, 0, 44].map((x) => star(x, -28 - (x ? 0 : 8), 8, accent[0])).join(''),
    ),
    ...[-84, 84].map((x) => drum([x, 6, 4], 11, 42, main)),
    ...[-84, 84].map((x) => ball([x, 46, 4], 12, trim, 0.6)),
  ]),
  palaceSofa: sofa(({ main, trim, accent }) => [
    ...[-56, 0, 56].map((x) => block([x, 26, -25], [58, 56 + (x ? 0 : 14), 12], main, 16)),
    ...[-84, 84].map((x) => block([x, 8, 2], [18, 44, 62], trim, 9)),
    ...[-84, 84].map((x) => ball([x, 20, 33], 7, accent)),
  ]),
  woodSofa: sofa(({ main, trim }) => [
    block([0, 30, -28], [184, 8, 6], trim, 2),
    ...along(13, 170).map((x) => block([x, 36, -28], [5, 36, 4], trim, 1)),
    block([0, 70, -28], [188, 8, 7], trim, 3),
    ...[-88, 88].flatMap((x) => [
      block([x, 0, 26], [8, 54, 8], trim, 2),
      block([x, 50, 0], [11, 6, 62], trim, 2),
    ]),
    ...[-64, 64].map((x) => drum([x, 40, -4], 10, 12, main)),
  ]),
  starBlanket: ({ main, trim }) => [
    block([-48, -4, 8], [44, 6, 52], main, 2),
    block([-48, -26, 34], [44, 26, 3], main, 1.5),
    card([-48, -24, 37], 40, 24, () => star(-9, -12, 7, trim[0]) + star(9, -8, 5, trim[0])),
    block([40, -2, 6], [50, 10, 34], trim, 4),
  ],
  fringeBlanket: ({ main, trim }) => [
    block([30, -4, 8], [70, 6, 52], main, 2),
    block([30, -20, 34], [70, 20, 3], main, 1.5),
    ...along(9, 68).map((x) => block([30 + x, -28, 35], [3, 9, 2], trim, 0.8)),
    block([30, -14, 36], [70, 4, 1], trim, 0.4),
  ],
  patchBlanket: ({ main, trim, accent }) =>
    [-24, 0, 24].flatMap((x, i) =>
      [0, 1, 2].map((k) => {
        const paint = [main, trim, accent][(i + k) % 3]!;
        return k < 2
          ? block([-34 + x, -3, -6 + k * 24], [23, 5, 23], paint, 1)
          : block([-34 + x, -24, 34], [23, 24, 3], paint, 1);
      }),
    ),
  moonCarpet: ({ main, trim, accent }) => [
    drum([0, 0, 0], 176, 1, trim),
    drum([0, 1, 0], 168, 0.5, main),
    drum([0, 1.5, 0], 132, 0.4, accent),
    drum([0, 1.9, 0], 127, 0.4, main),
    ...along(12, 360).map((turn) =>
      drum([Math.cos((turn * Math.PI) / 180) * 150, 2, Math.sin((turn * Math.PI) / 180) * 150], 7, 0.4, trim),
    ),
  ],
  palaceCarpet: ({ main, trim, accent }) => [
    block([0, 0, 0], [390, 1.2, 190], trim, 1),
    block([0, 1.2, 0], [374, 0.6, 176], main, 1),
    block([0, 1.8, 0], [330, 0.5, 136], accent, 14),
    block([0, 2.3, 0], [314, 0.5, 122], main, 14),
    ...[-110, 0, 110].map((x) => drum([x, 2.8, 0], x ? 26 : 42, 0.4, trim)),
    ...[-110, 0, 110].map((x) => drum([x, 3.2, 0], x ? 18 : 32, 0.4, accent)),
  ],
  gardenCarpet: ({ main, trim, accent }) => [
    ...along(24, 380).map((x) => block([x, 0, 0], [5, 0.8, 206], trim, 0.4)),
    block([0, 0.8, 0], [384, 1, 184], accent, 1),
    ...along(4, 360).flatMap((x, i) =>
      along(2, 164).map((z, k) => block([x, 1.8, z], [82, 0.6, 74], (i + k) % 2 ? main : trim, 10)),
    ),
  ],
  roundCushions: ({ main, trim, accent }) =>
    CUSHIONS.flatMap((at, i) => [
      drum(at, 22, 12, [main, trim, accent][i % 3]!, 20),
      ball([at[0], 11, at[2]], 3, main),
    ]),
  squareCushions: ({ main, trim, accent }) =>
    CUSHIONS.flatMap((at, i) => [
      block(at, [42, 14, 36], [main, trim, accent][i % 3]!, 6),
      ...[-19, 19].map((side) => ball([at[0] + side, 2, at[2] + 17], 3.4, accent)),
    ]),
  rollCushions: ({ main, trim, accent }) =>
    CUSHIONS.flatMap((at, i) => [
      block(at, [44, 9, 38], [main, trim, accent][i % 3]!, 4),
      block([at[0], 9, at[2] - 9], [42, 13, 14], [trim, accent, main][i % 3]!, 7),
    ]),

  moonChair: seat(({ main, trim, accent }) => [
    card(
      [0, 30, -24],
      96,
      96,
      (ink) =>
        disc(0, -42, 40, { fill: ink.down(...main), stroke: trim[1], thick: 5 }) +
        moon(-3, -46, 19, accent[0]),
    ),
    ...[-35, 35].map((x) => block([x, 24, 4], [11, 24, 54], main, 5)),
  ]),
  palaceChair: seat(({ main, trim, accent }) => [
    card(
      [0, 26, -24],
      84,
      104,
      (ink) =>
        path(`${arch(66, 92)}Z`, { fill: ink.down(...main), stroke: trim[1], thick: 7 }) +
        [-16, 0, 16].flatMap((x) => [-30, -50].map((y) => disc(x, y, 2.6, { fill: accent[1] }))).join(''),
    ),
    ...[-35, 35].map((x) => block([x, 30, 4], [9, 20, 54], trim, 4)),
  ]),
  woodChair: seat(({ main, trim }) => [
    block([0, 30, -26], [70, 66, 8], trim, 5),
    block([0, 36, -21], [56, 52, 7], main, 7),
    ...[-34, 34].flatMap((x) => [
      block([x, 30, 24], [6, 22, 6], trim, 1),
      block([x, 50, 0], [10, 6, 58], trim, 2),
    ]),
    ...[-32, 32].map((x) => ball([x, 95, -26], 6, trim)),
  ]),
  starTable: ({ main, trim }) => [
    drum([0, 0, 0], 22, 5, trim, 8),
    drum([0, 5, 0], 4, 40, trim),
    drum([0, 45, 0], 34, 5, main),
    openBook(-4, 50, 8, 0.8, trim),
    drum([20, 50, -8], 5, 9, trim),
    prop('feather', 24, 56, -8, 26),
  ],
  lotusTable: ({ main, trim, accent }) => [
    drum([0, 0, 0], 14, 45, main, 9),
    ...[0, 60, 120, 180, 240, 300].map((turn) =>
      ball([Math.cos((turn * Math.PI) / 180) * 16, 32, Math.sin((turn * Math.PI) / 180) * 16], 9, trim, 0.9),
    ),
    drum([0, 45, 0], 35, 5, main),
    openBook(-4, 50, 8, 0.8, trim),
    drum([20, 50, -8], 5, 9, accent),
    prop('feather', 24, 56, -8, 26),
  ],
  chestTable: ({ main, trim, accent }) => [
    block([0, 0, 0], [60, 48, 46], main, 3),
    ...[8, 28].flatMap((y) => [block([0, y, 23], [48, 14, 2], accent, 1), ball([0, y + 4, 25], 3, trim)]),
    openBook(-6, 48, 8, 0.8, accent),
    drum([20, 48, -8], 5, 9, trim),
    prop('feather', 24, 54, -8, 26),
  ],
  trayTable: ({ main, trim }) => [
    ...[-22, 22].flatMap((x) => [
      block([x, 0, 10], [5, 38, 5], trim, 1),
      block([x, 0, -10], [5, 38, 5], trim, 1),
    ]),
    drum([0, 36, 0], 46, 4, main, 50),
    drum([0, 40, 0], 43, 0.8, [main[0], main[0], main[1]]),
  ],
  tiledTable: ({ main, trim, accent }) => [
    ...[-30, 30].map((x) =>
      card([x, 0, 26], 40, 36, () => path(`${arch(30, 30)}`, { stroke: trim[1], thick: 5 })),
    ),
    block([0, 4, 0], [92, 34, 50], main, 3),
    block([0, 38, 0], [102, 4, 60], trim, 2),
    ...along(5, 96).flatMap((x, i) =>
      along(3, 54).map((z, k) => block([x, 41.6, z], [17, 0.6, 16], (i + k) % 2 ? accent : main, 1)),
    ),
  ],
  bookTable: ({ main, trim, accent }) => [
    ...[-24, 24].flatMap((x, i) => stack(x, 0, [trim, accent, i ? fresh : water, trim])),
    block([0, 34, 0], [106, 7, 58], main, 3),
  ],
  figs: ({ main, trim }) => [
    drum([-12, 0, 4], 22, 4, main, 27),
    ...[-26, -14, -2, -20, -8].map((x, i) => ball([x, 3 + (i > 2 ? 9 : 0), 8 - (i % 2) * 8], 7, trim, 1.1)),
    prop('teapot', 28, 0, 4, 28),
  ],
  sweets: ({ main, trim }) => [
    drum([-12, 0, 4], 9, 12, main, 5),
    drum([-12, 12, 4], 26, 3, main),
    ...[-28, -14, 0].map((x, i) => prop(['cupcake', 'doughnut', 'cookie'][i]!, x, 14, 8, 17)),
    ball([28, 0, 4], 10, trim),
    prop('hot-beverage', 28, 0, 12, 20),
  ],
  mintTea: ({ trim }) => [
    prop('teacup-without-handle', -28, 0, 12, 18),
    prop('teapot', -4, 0, 2, 34),
    prop('grapes', 28, 0, 8, 28),
    leaves(-32, 12, 14, 5, trim, [], 3),
  ],

  hole: ({ main, trim }) => [
    card([0, 0, 0], 230, 90, () =>
      [
        path('M-100 -30L-70 -54L-22 -50L14 -64L62 -52L104 -34L88 -8L40 2L0 -6L-52 4L-92 -8Z', {
          fill: main[2],
        }),
        path('M-86 -28L-62 -46L-20 -43L14 -55L56 -45L88 -31L76 -12L38 -5L0 -12L-50 -3L-80 -12Z', {
          fill: '#33283a',
        }),
        path('M-60 -32H-16V-14M50 -34H14V-10', { stroke: trim[1], thick: 8 }),
        path('M-60 -34H-16M50 -36H14', { stroke: trim[0], thick: 2.4 }),
      ].join(''),
    ),
  ],
  /** Crumpled pages from the hole in the floor. */
  paper: () =>
    [
      [-60, 0],
      [-34, 12],
      [-8, 4],
      [20, 14],
      [46, 2],
      [-20, -8],
      [12, -10],
      [70, 16],
    ].map(([x, z], i) =>
      card([x!, (i % 3) * 8, z!], 36, 32, () =>
        i % 2
          ? // A written page with a bent corner.
            group(
              { move: `rotate(${i * 17 - 60} 0 -14)` },
              path('M-13 0L-11 -30L7 -29L14 -21L12 1Z', { fill: paper[0], stroke: paper[2], thick: 1.4 }),
              path('M7 -29L6 -21L14 -21Z', { fill: paper[2] }),
              path('M-7 -23H2M-7 -17H8M-8 -11H8M-8 -5H4', { stroke: '#8a7ba0', thick: 1.6 }),
            )
          : // A crumpled one.
            path('M-15 -5L-17 -15L-10 -25L1 -24L7 -28L16 -18L14 -8L17 -2L4 1L-5 -1Z', { fill: paper[1] }) +
            path('M-10 -25L1 -24L-3 -13L-17 -15ZM7 -28L16 -18L4 -16Z', { fill: paper[0] }) +
            path('M-3 -13L4 -16L14 -8L3 -6ZM-15 -5L-3 -13L-5 -1Z', { fill: paper[2] }),
      ),
    ),
  rubble: ({ main, trim }) =>
    [
      [-44, 0, 34],
      [-8, 14, 44],
      [34, 2, 36],
      [62, 18, 24],
      [8, -12, 30],
    ].map(([x, z, size], i) => block([x!, 0, z!], [size!, size! * 0.6, size! * 0.8], i % 2 ? trim : main, 4)),
  litter: ({ main, trim, accent }) => [
    ...stack(-40, 0, [main, trim, accent]),
    block([20, 0, 10], [54, 5, 38], trim, 1),
    prop('spider-web', 40, 0, 4, 46),
    prop('candle', -4, 0, 22, 34),
    ...stack(62, 16, [accent, main]),
  ],
  boards: ({ main, trim }) =>
    [-26, -6, 16].map((x, i) =>
      card([x, 0, i * 6], 40, 150, () =>
        path(`M-9 0H9V-${118 + i * 12}L-6 -${126 + i * 10}Z`, {
          fill: i % 2 ? trim[1] : main[1],
          stroke: main[2],
          thick: 2,
          move: `rotate(${8 - i * 7})`,
        }),
      ),
    ),
  ink: ({ main }) => [
    card([0, 0, 3], 120, 60, () =>
      [
        path(
          'M-40 -34Q-46 -56 -20 -52Q-6 -64 10 -52Q40 -58 42 -36Q52 -18 24 -20L22 -4Q18 4 15 -4L12 -20Q-8 -14 -12 -18L-14 2Q-18 10 -21 2L-22 -20Q-40 -18 -40 -34Z',
          {
            fill: main[2],
          },
        ),
        disc(54, -44, 5, { fill: main[2] }),
        disc(-54, -26, 4, { fill: main[2] }),
      ].join(''),
    ),
  ],
  desk: ({ main, trim, accent }) => [
    ...[-44, 44].flatMap((x) => [
      block([x, 0, 0], [38, 66, 50], main, 2),
      ...[10, 36].flatMap((y) => [block([x, y, 25], [30, 20, 2], trim, 1), ball([x, y + 7, 27], 3, accent)]),
    ]),
    block([0, 66, 0], [138, 7, 60], trim, 2),
    openBook(-18, 73, 8, 1, accent),
    prop('feather', 30, 78, 0, 34),
    drum([30, 73, 0], 7, 10, ['#7088b8', '#445b92', '#2c3c69']),
    ...[-50, 48].map((x) => block([x, 73, 12], [22, 2, 16], paper, 0.5)),
  ],
  bookGarland: ({ main, trim, accent }) => [
    card([0, 0, 34], 260, 40, () => path('M-124 -26Q0 20 124 -26', { stroke: trim[1], thick: 2.6 })),
    ...along(7, 236).map((x, i) => openBook(x, -16 + (x * x) / 640, 36, 0.52, [main, trim, accent][i % 3]!)),
  ],
  bouquet: ({ main, trim }) => [
    drum([0, 0, 0], 12, 26, main, 16),
    drum([0, 10, 0], 15, 5, trim),
    prop('bouquet', 0, 20, 4, 48),
  ],
  pile: ({ main, trim, accent }) => [
    ...moved(stack(0, 0, [main, trim, accent, main]), [0, 0, 0], { size: 2.3 }),
    openBook(0, 74, 14, 1.5, trim),
  ],
};
