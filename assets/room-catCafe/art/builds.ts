import type { Paint } from '#assets/rooms/art/paints';
import {
  along,
  type Build,
  type Builds,
  ball,
  block,
  card,
  drum,
  type Kit,
  legs,
  moved,
  prop,
  type Solid,
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { opening } from '#tools/art/rooms/builds/windows';
import { disc, type Ink, oval, path } from '#tools/art/ui/draw';

const green: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const PANE = { view: 'street', width: 214, height: 120 } as const;

const paw = (x: number, y: number, size: number, colour: string): string =>
  oval(x, y, 8 * size, 6.4 * size, { fill: colour }) +
  [-9, -3.4, 3.4, 9]
    .map((at, i) => disc(x + at * size, y - (i % 3 ? 11 : 7) * size, 3 * size, { fill: colour }))
    .join('');

const ears = (width: number, up: number, paint: Paint, inner: Paint): string =>
  [-1, 1]
    .map((side) => {
      const x = (side * width) / 2;
      return (
        path(`M${x} ${-up + 8}L${x - side * 3} ${-up - width * 0.3}L${x - side * width * 0.4} ${-up + 2}Z`, {
          fill: paint[1],
          stroke: paint[1],
          thick: 4,
        }) +
        path(
          `M${x - side * 7} ${-up + 2}L${x - side * 8} ${-up - width * 0.16}L${x - side * width * 0.3} ${-up}Z`,
          { fill: inner[0] },
        )
      );
    })
    .join('');

const fish = (x: number, y: number, size: number, fill: string): string =>
  path(
    `M${x - 20 * size} ${y}Q${x - 4 * size} ${y - 15 * size} ${x + 11 * size} ${y - 2 * size}L${x + 21 * size} ${y - 10 * size}V${y + 10 * size}L${x + 11 * size} ${y + 2 * size}Q${x - 4 * size} ${y + 15 * size} ${x - 20 * size} ${y}Z`,
    { fill },
  ) + disc(x - 11 * size, y - 2 * size, 2 * size, { fill: '#3a2440' });

/** A sleeping cat, whose tail is still awake. */
const sleeper = (x: number, y: number, z: number, fur: Paint, size = 1): Solid =>
  card(
    [x, y, z],
    64 * size,
    40 * size,
    (ink) =>
      `<g transform="scale(${size})">${[
        path('M22 -6Q42 2 36 18Q34 24 30 20', { stroke: fur[1], thick: 7 }),
        path('M-26 0Q-32 -24 2 -26Q32 -24 28 0Z', { fill: ink.down(...fur) }),
        path('M-34 -22L-32 -37L-22 -29ZM-10 -22L-8 -36L-18 -30Z', { fill: fur[1], stroke: fur[1], thick: 3 }),
        oval(-21, -17, 15, 13, { fill: ink.down(fur[0], fur[1]) }),
        path('M-29 -18Q-26 -15 -23 -18M-18 -18Q-15 -15 -12 -18', { stroke: '#3a2440', thick: 1.8 }),
        path('M-22 -13L-20 -11L-18 -13Z', { fill: '#ea6690' }),
      ].join('')}</g>`,
  );

/** A cat that looks out, with only its ears and eyes showing. */
const peeking = (x: number, y: number, z: number, fur: string): Solid =>
  card(
    [x, y, z],
    44,
    30,
    () =>
      path('M-16 -8L-15 -28L-4 -16ZM16 -8L15 -28L4 -16Z', { fill: fur, stroke: fur, thick: 3 }) +
      path('M-18 -2Q-18 -20 0 -20Q18 -20 18 -2Q15 5 0 5Q-15 5 -18 -2Z', { fill: fur }) +
      disc(-7, -8, 3, { fill: '#3a2440' }) +
      disc(7, -8, 3, { fill: '#3a2440' }) +
      path('M-2 -4L0 -2L2 -4Z', { fill: '#ea6690' }),
  );

const window =
  (more: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    opening(PANE),
    ...[0, 122].map((y) => block([0, y - 6, 4], [232, 9, 9], kit.main, 2)),
    ...[-1, 1].map((side) => block([side * 111, 0, 4], [9, 120, 7], kit.main, 1.5)),
    ...more(kit),
  ];

const curtains =
  (cloth: (kit: Kit, x: number, i: number, side: number) => Solid[]): Build =>
  (kit) => [
    block([0, 134, 12], [290, 5, 5], kit.trim, 2),
    ...[-1, 1].flatMap((side) => [
      ball([side * 146, 131, 12], 5.4, kit.trim),
      ...along(4, 50).flatMap((x, i) => cloth(kit, side * 116 + x, i, side)),
    ]),
  ];

/** Steps, each one jump from the next. */
const steps =
  (step: (kit: Kit, x: number, y: number, i: number) => Solid[]): Build =>
  (kit) =>
    [
      [-78, 4],
      [-26, 40],
      [30, 12],
      [74, 62],
      [18, 92],
    ].flatMap(([x, y], i) => [
      ...step(kit, x!, y!, i),
      ...(kit.isOld || i !== 3 ? [] : [sleeper(x!, y! + 8, 22, kit.accent, 0.9)]),
    ]);

const shelves =
  (goods: (kit: Kit, y: number, row: number) => Solid[]): Build =>
  (kit) =>
    [0, 46].flatMap((y, row) => [
      block([0, y, 12], [136, 6, 26], kit.main, 1.5),
      ...[-54, 54].map((x) => block([x, y - 11, 8], [5, 12, 15], kit.trim, 1)),
      ...(kit.isOld ? [] : goods(kit, y + 6, row)),
    ]);

const menu =
  (ground: (kit: Kit) => Solid[], writing: (kit: Kit) => string): Build =>
  (kit) => [...ground(kit), card([0, 0, 8], 100, 84, () => writing(kit))];

/** Written lines, two of them crossed out. */
const lines = (colour: string, crossed: string) =>
  path('M-30 -52H10M-30 -40H16M-30 -28H6M-30 -16H14', { stroke: colour, thick: 4 }) +
  path('M-34 -41L20 -39M-34 -27L12 -29', { stroke: crossed, thick: 2.4 });

const counter =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [196, 86, 54], kit.main, 3),
    ...front(kit),
    block([0, 86, 0], [208, 7, 64], kit.trim, 3),
  ];

const chairs =
  (chair: (kit: Kit) => Solid[]): Build =>
  (kit) =>
    [-92, 92].flatMap((x) => moved(chair(kit), [x, 0, 0]));

const table = ({ main, trim }: Kit): Solid[] => [
  drum([0, 0, 0], 26, 5, trim),
  drum([0, 5, 0], 5, 62, trim),
  drum([0, 67, 0], 54, 3, trim),
  drum([0, 70, 0], 53, 5, main),
];
const tea: Solid[] = [prop('hot-beverage', -22, 75, 10, 20), prop('hot-beverage', 24, 75, 8, 20)];

const rope = (x: number, y: number, r: number, high: number): Solid[] =>
  Array.from({ length: Math.round(high / 7) }, (_, i) =>
    drum(
      [x, y + i * 7, 0],
      r,
      6.6,
      i % 2 ? ['#fff0c8', '#f0d6a0', '#c9a468'] : ['#f6dca2', '#dcbc80', '#b08a50'],
    ),
  );

export const builds: Builds = {
  earWindow: window(({ main, trim, accent }) => [
    block([0, 0, 4], [4, 120, 3], main, 0.5),
    card([0, 118, 6], 180, 40, () => ears(150, 4, main, accent)),
    block([0, -10, 14], [200, 6, 22], trim, 2),
  ]),
  paperWindow: window(({ main }) => [
    ...[-54, 0, 54].map((x) => block([x, 0, 4], [3.4, 120, 3], main, 0.5)),
    ...[40, 80].map((y) => block([0, y, 4], [214, 3.4, 3], main, 0.5)),
  ]),
  shipWindow: window(({ trim, accent }) => [
    ...[-36, 36].map((x) => block([x, 0, 4], [4, 120, 3], trim, 0.5)),
    ...[-111, 111].map((x) =>
      card(
        [x, 44, 12],
        34,
        34,
        () =>
          disc(0, -16, 12, { stroke: accent[1], thick: 8 }) +
          path('M-16 -16H-8M8 -16H16M0 -32V-24M0 -8V0', { stroke: '#ffffff', thick: 5 }),
      ),
    ),
  ]),
  tornCurtains: curtains(({ main }, x, i) => [
    block(
      [x, -70 + ((i * 5) % 4) * 9, 12 + (i % 2) * 2],
      [14, 204 - ((i * 5) % 4) * 9, 6],
      [main[0], main[i % 2], main[2]],
      4,
    ),
  ]),
  bannerCurtains: curtains(({ main, accent }, x, i, side) =>
    i % 2
      ? []
      : [
          block([x + side * 6, 6, 13], [24, 126, 3], main, 1),
          card([x + side * 6, 56, 17], 22, 30, () => paw(0, -10, 1, accent[0])),
        ],
  ),
  netCurtains: curtains(({ main, trim, accent }, _x, i, side) =>
    i
      ? []
      : [
          card(
            [side * 118, -50, 14],
            66,
            186,
            () =>
              path(
                along(5, 56)
                  .flatMap((a) =>
                    along(13, 176).map(
                      (b) => `M${a - 6} ${b - 100}L${a + 6} ${b - 86}M${a + 6} ${b - 100}L${a - 6} ${b - 86}`,
                    ),
                  )
                  .join(''),
                { stroke: main[0], thick: 2 },
              ) +
              fish(-8, -60, 0.8, accent[1]) +
              fish(10, -120, 0.7, trim[1]),
          ),
        ],
  ),

  cloudSteps: steps(({ main, trim }, x, y, i) =>
    [-12, 0, 12].map((at) => drum([x + at, y, 16], at ? 13 : 17, 8, i % 2 ? trim : main)),
  ),
  logSteps: steps(({ main, trim, accent }, x, y, i) => [
    block([x, y, 14], [48, 9, 28], main, 4),
    card([x - 18, y, 29], 10, 10, () => disc(0, -4.6, 3.4, { stroke: accent[1], thick: 1.6 })),
    ...(i % 2 ? [leaves(x + 18, y + 5, 18, 9, trim, [], i)] : []),
  ]),
  boatSteps: steps(({ main, trim, accent }, x, y, i) => [
    card(
      [x, y - 10, 16],
      60,
      24,
      (ink) =>
        path('M-28 -19H28Q22 -2 12 0H-12Q-22 -2 -28 -19Z', { fill: ink.down(...(i % 2 ? accent : main)) }) +
        path('M-28 -18H28', { stroke: trim[0], thick: 4 }),
    ),
  ]),
  cupShelves: shelves(({ trim, accent }, y, row) =>
    along(5, 120).flatMap((x, i) => [
      drum([x, y, 12], 7, 13, (i + row) % 2 ? ['#ffffff', '#f8eedf', '#d8c5ae'] : trim, 9),
      ...((i + row) % 3 ? [] : [ball([x, y + 14, 12], 3, accent)]),
    ]),
  ),
  teaShelves: shelves(({ trim, accent }, y, row) =>
    row
      ? [
          prop('teapot', -40, y, 12, 28),
          prop('teacup-without-handle', -4, y, 14, 20),
          prop('teapot', 38, y, 12, 28),
        ]
      : along(5, 120).flatMap((x, i) => [
          drum([x, y, 12], 9, 20, i % 2 ? trim : accent),
          drum([x, y + 20, 12], 9.5, 4, trim),
        ]),
  ),
  canShelves: shelves(({ main, trim, accent }, y, row) =>
    along(5, 120).flatMap((x, i) => [
      drum([x, y, 12], 10, 15, [main, trim, accent][(i + row) % 3]!),
      card([x, y + 3, 23], 18, 11, () => fish(0, -5, 0.4, '#ffffff')),
      ...(row === 0 && i % 2 ? [drum([x, y + 15, 12], 10, 13, trim)] : []),
    ]),
  ),

  pawMenu: menu(
    ({ main, trim }) => [
      block([0, 0, 3], [104, 84, 6], main, 9),
      block([0, 7, 6], [90, 70, 1], trim, 5),
      card([0, 78, 5], 100, 34, () => ears(92, 4, main, trim)),
    ],
    ({ main, accent }) => lines(main[2], accent[2]) + paw(30, -22, 1, main[1]),
  ),
  scrollMenu: menu(
    ({ main, trim }) => [
      block([0, 0, 3], [84, 84, 2], trim, 0.5),
      ...[-4, 82].map((y) => block([0, y, 5], [104, 7, 8], main, 3)),
    ],
    ({ main, accent }) => lines(main[2], accent[1]) + paw(28, -20, 0.9, accent[1]),
  ),
  fishMenu: menu(
    ({ main, trim }) => [
      card([0, 0, 4], 150, 92, () =>
        path('M-66 -42Q-30 -96 34 -56L68 -80V-4L34 -30Q-30 10 -66 -42Z', {
          fill: main[0],
          stroke: trim[1],
          thick: 7,
        }),
      ),
    ],
    ({ trim, accent }) => `<g transform="translate(2 -8)">${lines(trim[2], accent[1])}</g>`,
  ),

  catGrass: ({ main, trim, accent }) => [
    drum([0, 0, 0], 20, 34, main, 26),
    drum([0, 34, 0], 28, 5, trim),
    card(
      [0, 38, 4],
      80,
      80,
      () =>
        path(
          along(11, 44)
            .map((x, i) => `M${x} 0Q${x} -30 ${x * 1.9} ${-50 - ((i * 7) % 5) * 5}`)
            .join(''),
          { stroke: green[1], thick: 5 },
        ) +
        path(
          along(8, 36)
            .map((x, i) => `M${x} 0Q${x} -26 ${x * 1.4} ${-56 - ((i * 5) % 4) * 5}`)
            .join(''),
          { stroke: green[0], thick: 4 },
        ),
    ),
    ball([22, 16, 22], 4, accent),
  ],
  bamboo: ({ main, trim }) => [
    block([0, 0, 0], [46, 34, 34], main, 2),
    ...[-13, 0, 13].flatMap((x, i) =>
      [0, 1, 2, 3].map((k) => drum([x, 34 + k * (26 + i * 3), 0], 4.4, 25 + i * 3, trim)),
    ),
    ...[-18, 2, 18].map((x, i) => leaves(x, 100 + i * 16, 6, 15, green, [], i)),
  ],

  towerTree: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [104, 9, 66], trim, 3),
    ...rope(-30, 9, 7, 84),
    ...rope(32, 9, 7, 140),
    block([-28, 92, 0], [60, 8, 54], main, 4),
    ...rope(-34, 100, 6, 98),
    block([32, 148, 0], [56, 44, 48], main, 5),
    card([32, 152, 26], 34, 36, () => disc(0, -18, 14, { fill: '#5a3a44' })),
    card([32, 190, 22], 60, 26, () => ears(50, 3, main, trim)),
    block([-34, 197, 0], [56, 8, 50], trim, 4),
    ball([-8, 70, 26], 6, accent),
    ...(isOld
      ? []
      : [
          sleeper(-32, 205, 10, ['#ffe0b8', '#f5a95c', '#c97a34']),
          card(
            [32, 158, 28],
            24,
            20,
            () => disc(-5, -12, 3, { fill: '#ffe08a' }) + disc(6, -12, 3, { fill: '#ffe08a' }),
          ),
        ]),
  ],
  realTree: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 46, 10, accent),
    drum([0, 10, 0], 16, 80, main, 11),
    card([0, 84, 2], 130, 110, () =>
      path('M0 0Q-2 -40 -40 -64M-2 -20Q20 -40 44 -44M0 -30Q4 -70 14 -96', { stroke: main[1], thick: 13 }),
    ),
    ...[
      [-36, 60, 26],
      [40, 78, 24],
    ].map(([x, y, r]) => drum([x!, y!, 12], r!, 7, accent)),
    leaves(-42, 142, 6, 34, trim, [], 2),
    leaves(42, 126, 6, 28, trim, [], 3),
    leaves(10, 172, 8, 38, trim, [], 4),
    ...(isOld ? [] : [sleeper(-36, 67, 24, ['#8a8290', '#5e5668', '#3f384a'])]),
  ],
  mast: ({ main, trim, accent, isOld }) => [
    card(
      [0, 0, 22],
      130,
      46,
      (ink) =>
        path('M-60 -40H60Q52 -8 34 0H-34Q-52 -8 -60 -40Z', { fill: ink.down(...trim) }) +
        path('M-60 -38H60', { stroke: '#ffffff', thick: 6 }),
    ),
    drum([0, 36, 0], 6, 196, main),
    ...rope(0, 44, 9, 60),
    block([0, 118, 0], [100, 6, 40], main, 3),
    drum([0, 178, 0], 26, 26, accent, 30),
    drum([0, 204, 0], 31, 4, main),
    card(
      [26, 124, 6],
      60,
      50,
      () =>
        path('M-22 0V-46Q22 -40 34 -6Z', { fill: '#ffffff', stroke: trim[1], thick: 3 }) +
        fish(-2, -16, 0.6, accent[1]),
    ),
    ...(isOld
      ? []
      : [sleeper(-24, 124, 14, ['#ffffff', '#f4ece4', '#cfc2b8']), prop('black-cat', 0, 206, 6, 36)]),
  ],

  catCounter: counter(({ main, trim, accent }) => [
    ...[-64, 0, 64].map((x) => block([x, 10, 27], [54, 66, 2], [trim[0], trim[1], trim[1]], 8)),
    card([0, 16, 30], 190, 60, () => [-64, 0, 64].map((x) => paw(x, -22, 1.7, main[1])).join('')),
    block([0, 80, 28], [196, 5, 3], accent, 1),
  ]),
  teaCounter: counter(({ main, trim, accent }) => [
    ...along(15, 192).map((x, i) => block([x, 4, 27], [10, 78, 3], i % 3 === 1 ? trim : main, 3)),
    ...[20, 62].map((y) => block([0, y, 30], [196, 4, 2], accent, 1)),
  ]),
  boatCounter: counter(({ main, trim, accent }) => [
    ...[6, 26, 46, 66].map((y, i) =>
      block([0, y, 27], [196, 18, 2], i % 2 ? main : [main[0], main[0], main[1]], 2),
    ),
    ...[-62, 0, 62].map((x) =>
      card(
        [x, 24, 31],
        44,
        44,
        () =>
          disc(0, -20, 18, { fill: '#bfe8f2', stroke: trim[1], thick: 5 }) + fish(0, -20, 0.55, accent[1]),
      ),
    ),
  ]),
  pawCake: ({ main, trim, accent }) => [
    drum([0, 0, 0], 7, 10, main),
    drum([0, 10, 0], 25, 3, main),
    drum([0, 13, 0], 20, 14, accent),
    drum([0, 27, 0], 20, 3, main),
    card([0, 28, 6], 30, 26, () => paw(0, -7, 1, trim[1])),
  ],
  moonCakes: ({ main, trim, accent }) => [
    block([0, 0, 0], [54, 4, 30], accent, 1),
    ...[-15, 4, 20].map((x, i) => drum([x, 4, i % 2 ? 6 : -2], 10, 8, i % 2 ? main : trim)),
    prop('dango', 0, 12, 6, 28),
  ],
  salmonCake: ({ main, trim, accent }) => [
    drum([0, 0, 0], 27, 3, accent),
    drum([0, 3, 0], 22, 10, trim),
    drum([0, 13, 0], 21, 4, main),
    card([0, 17, 6], 40, 26, () => fish(0, -10, 0.8, trim[2])),
  ],
  wavingCat: ({ main, trim, accent }) => [
    drum([0, 0, 0], 17, 5, trim),
    card(
      [0, 5, 6],
      46,
      56,
      (ink) =>
        path('M14 -20Q28 -30 22 -48', { stroke: main[1], thick: 9 }) +
        path('M-15 0Q-22 -24 0 -26Q22 -24 15 0Z', { fill: ink.down(...main) }) +
        path('M-15 -42L-15 -56L-5 -49ZM15 -42L15 -56L5 -49Z', { fill: main[1], stroke: main[1], thick: 2 }) +
        oval(0, -36, 17, 14, { fill: main[0] }) +
        path('M-9 -37Q-6 -41 -3 -37M3 -37Q6 -41 9 -37', { stroke: '#3a2440', thick: 2 }) +
        path('M-2 -32L0 -30L2 -32Z', { fill: trim[1] }) +
        path('M-12 -24Q0 -18 12 -24', { stroke: trim[1], thick: 4 }) +
        disc(0, -17, 5, { fill: accent[1] }),
    ),
  ],
  incense: ({ main, trim, accent }) => [
    drum([0, 0, 0], 12, 14, trim, 16),
    prop('tulip', -10, 12, 2, 30),
    drum([10, 12, 4], 1, 24, main),
    card([10, 36, 4], 16, 24, (ink) =>
      path('M0 0Q-6 -8 0 -14T-2 -24', { stroke: ink.down('#ffffff/0', '#ffffff/0.8'), thick: 3 }),
    ),
    ball([18, 0, 10], 5, accent),
  ],
  fishBowl: ({ main, trim }) => [
    card(
      [0, 0, 6],
      46,
      48,
      (ink) =>
        disc(0, -20, 19, { fill: ink.down('#dff5fa', '#9fd9e6', main[1]), stroke: '#ffffff', thick: 3 }) +
        path('M-12 -38H12', { stroke: '#ffffff', thick: 5 }) +
        fish(0, -17, 0.6, trim[1]),
    ),
  ],

  pawBeds: ({ main, trim, accent, isOld }) =>
    [-34, 34].flatMap((x, i) => [
      drum([x, 0, 0], 30, 15, i ? accent : main, 32),
      drum([x, 15, 0], 24, 1, trim),
      ...(isOld || i ? [] : [sleeper(x, 14, 6, ['#ffffff', '#f4ece4', '#cfc2b8'], 0.8)]),
    ]),
  templeBed: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [96, 7, 50], main, 2),
    ...[-40, 40].flatMap((x) => [-18, 18].map((z) => block([x, 7, z], [5, 38, 5], main, 1))),
    block([0, 7, 0], [72, 8, 38], accent, 4),
    block([0, 44, 0], [118, 6, 60], trim, 3),
    block([0, 50, 0], [82, 7, 40], trim, 3),
    ...(isOld ? [] : [sleeper(2, 14, 8, ['#ffe0b8', '#f5a95c', '#c97a34'], 0.84)]),
  ],
  sardineBed: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [104, 22, 54], main, 8),
    block([0, 18, 0], [92, 5, 42], accent, 3),
    card([0, 2, 28], 90, 20, () => fish(0, -9, 0.7, trim[1])),
    card([46, 22, -10], 40, 40, () => path('M0 0Q24 -8 22 -30Q8 -36 2 -22', { stroke: main[1], thick: 6 })),
    ...(isOld ? [] : [sleeper(-8, 21, 8, ['#8a8290', '#5e5668', '#3f384a'], 0.84)]),
  ],
  heartPillows: ({ main, trim, accent }) =>
    [
      [-32, main],
      [2, trim],
      [34, accent],
    ].map(([x, paint], i) =>
      card([x as number, 0, (i % 2) * 12], 40, 34, (ink) =>
        path('M0 0Q-26 -14 -18 -28Q-8 -36 0 -24Q8 -36 18 -28Q26 -14 0 0Z', {
          fill: ink.down(...(paint as Paint)),
        }),
      ),
    ),
  sushiPillows: ({ main, trim, accent }) =>
    [-32, 32].flatMap((x, i) => [
      block([x, 0, 0], [50, 17, 32], main, 8),
      block([x, 15, 0], [52, 10, 32], i ? [trim[0], trim[0], trim[1]] : trim, 5),
      block([x, 0, 0], [11, 26, 34], accent, 3),
    ]),
  fishPillows: ({ main, trim, accent }) =>
    [
      [-34, main, 6],
      [26, trim, 14],
      [-2, accent, -8],
    ].map(([x, paint, z]) =>
      card([x as number, 0, z as number], 60, 34, () => fish(0, -15, 1.25, (paint as Paint)[1])),
    ),
  basket: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 34, 24, main, 40),
    drum([0, 24, 0], 42, 5, trim),
    ...(isOld ? [] : [ball([-14, 18, 6], 15, accent, 0.7), peeking(10, 26, 12, '#8a8290')]),
  ],
  box: ({ main, trim, isOld }) => [
    block([0, 0, 0], [70, 38, 48], main, 1),
    block([0, 14, 24], [20, 10, 1], trim, 0.5),
    block([0, 37.5, 0], [60, 1, 38], ['#7a5a48', '#6a4c40', '#5a4038'], 0.4),
    ...[-1, 1].map((side) => block([side * 44, 34, 0], [22, 4, 46], main, 1)),
    ...(isOld ? [] : [peeking(0, 34, 10, '#f5a95c')]),
  ],
  lifeboat: ({ main, trim, accent, isOld }) => [
    card(
      [0, 0, 18],
      106,
      46,
      (ink) =>
        path('M-50 -36H50Q44 -6 28 0H-28Q-44 -6 -50 -36Z', { fill: ink.down(...main) }) +
        path('M-50 -34H50', { stroke: trim[0], thick: 7 }) +
        path('M-44 -16Q0 -10 44 -16', { stroke: trim[0], thick: 3 }),
    ),
    block([0, 20, 0], [80, 14, 28], accent, 4),
    ...(isOld ? [] : [peeking(-12, 33, 4, '#f5a95c')]),
  ],

  pawRug: ({ main, trim, accent }) => [
    drum([0, 0, 0], 112, 1.5, accent),
    drum([0, 1.5, 0], 106, 0.5, main),
    drum([0, 2, 16], 38, 0.5, trim),
    ...[
      [-54, -18],
      [-20, -44],
      [20, -44],
      [54, -18],
    ].map(([x, z]) => drum([x!, 2, z!], 16, 0.5, trim)),
  ],
  fishRug: ({ main, trim, accent }) => [
    block([0, 0, 0], [236, 1.4, 110], trim, 0.5),
    block([0, 1.4, 0], [224, 0.5, 98], main, 0.2),
    ...[-70, 0, 70].flatMap((x, i) => [
      drum([x, 2, i % 2 ? 14 : -12], 21, 0.5, i % 2 ? trim : accent),
      block([x + 26, 2, i % 2 ? 14 : -12], [16, 0.5, 26], i % 2 ? trim : accent, 0.2),
    ]),
  ],
  earChairs: chairs((kit) => [
    ...legs(38, 38, 42, kit.trim, 4),
    drum([0, 41, 0], 23, 5, kit.main),
    card(
      [0, 46, -18],
      50,
      60,
      (ink) =>
        path('M-21 0V-26Q-20 -40 0 -40Q20 -40 21 -26V0Z', { fill: ink.down(...kit.main) }) +
        ears(38, 36, kit.main, kit.trim),
    ),
  ]),
  bambooChairs: chairs((kit) => [
    ...legs(40, 40, 42, kit.main, 6),
    block([0, 40, 0], [46, 6, 44], kit.trim, 2),
    ...[-18, -6, 6, 18].map((x) => drum([x, 46, -18], 3, 42, kit.main)),
    block([0, 86, -18], [48, 6, 7], kit.trim, 2),
  ]),
  deckChairs: chairs((kit) => [
    card([0, 0, 16], 50, 46, () => path('M-20 0L18 -42M20 0L-18 -42', { stroke: kit.main[2], thick: 5 })),
    block([0, 40, 0], [46, 6, 42], kit.trim, 3),
    ...along(4, 44).map((x, i) => block([x, 46, -18], [11, 44, 4], i % 2 ? kit.trim : kit.main, 2)),
  ]),
  cushions: ({ main, trim }) =>
    [-92, 92].flatMap((x, i) => [
      drum([x, 0, 2], 19, 7, i ? trim : main),
      ball([x, 5, 2], 3, i ? main : trim),
    ]),
  squareCushions: ({ main, trim }) =>
    [-92, 92].map((x, i) => block([x, 0, 2], [38, 8, 36], i ? trim : main, 4)),
  pawTable: (kit) => [
    ...table(kit),
    ...(kit.isOld ? [] : [drum([0, 75, -4], 13, 0.6, kit.accent), ...tea, prop('cupcake', 2, 75, 18, 22)]),
  ],
  trunkTable: (kit) => [
    drum([0, 0, 0], 30, 64, kit.trim, 24),
    drum([0, 64, 0], 55, 9, kit.trim),
    drum([0, 73, 0], 50, 1, kit.main),
    drum([0, 74, 0], 30, 0.5, kit.trim),
    drum([0, 74.5, 0], 26, 0.5, kit.main),
    ...(kit.isOld
      ? []
      : [
          prop('teapot', 0, 75, 0, 32),
          prop('teacup-without-handle', -30, 75, 12, 18),
          prop('teacup-without-handle', 30, 75, 12, 18),
        ]),
  ],
  wheelTable: (kit) => [
    drum([0, 0, 0], 24, 10, kit.main, 27),
    drum([0, 10, 0], 28, 6, kit.trim),
    drum([0, 16, 0], 28, 32, kit.main),
    drum([0, 48, 0], 28, 6, kit.trim),
    drum([0, 54, 0], 27, 14, kit.main, 24),
    drum([0, 68, 0], 55, 7, kit.trim),
    drum([0, 75, 0], 47, 0.6, kit.main),
    ...(kit.isOld ? [] : [...tea, prop('fried-shrimp', 2, 75, 16, 24)]),
  ],

  mice: ({ main, trim, accent }) => [
    ball([-34, 0, 4], 11, main),
    ball([-4, 0, 14], 8, trim),
    ball([26, 0, 0], 13, accent),
    prop('mouse', 4, 0, -6, 30),
  ],
  bells: ({ main, trim, accent }) => [
    prop('bell', -30, 0, 4, 26),
    ball([2, 0, 12], 10, main),
    drum([30, 0, 0], 13, 9, trim),
    ball([30, 9, 0], 6, accent),
    prop('feather', 4, 4, -8, 34),
  ],
  fishToys: ({ main, trim, accent }) => [
    card([-28, 0, 6], 44, 26, () => fish(0, -11, 0.95, main[1])),
    card([14, 0, 14], 40, 24, () => fish(0, -10, 0.8, trim[1])),
    ball([38, 0, -4], 11, accent),
    prop('crab', 0, 0, -10, 26),
  ],
  yarnPile: ({ main, trim, accent }) =>
    [
      [-18, 0, 10, main],
      [18, 0, 6, trim],
      [0, 26, 2, accent],
    ].map(([x, y, z, paint]) => yarnBall(x as number, y as number, z as number, 18, paint as Paint)),
  stoneCat: ({ main, trim }) => [
    block([0, 0, 0], [48, 12, 36], main, 3),
    card(
      [0, 12, 6],
      46,
      70,
      (ink) =>
        path('M-16 0Q-20 -30 -8 -40H8Q20 -30 16 0Z', { fill: ink.down(...main) }) +
        path('M-14 -50L-13 -66L-3 -57ZM14 -50L13 -66L3 -57Z', { fill: main[1] }) +
        disc(0, -47, 15, { fill: ink.down(main[0], main[1]) }) +
        path('M-8 -48Q-5 -45 -2 -48M2 -48Q5 -45 8 -48', { stroke: main[2], thick: 2 }),
    ),
    leaves(-20, 8, 16, 9, trim, [], 2),
    leaves(22, 6, 14, 8, green, [], 3),
  ],
  treasure: ({ main, trim, accent }) => [
    block([0, 0, 0], [64, 28, 40], main, 3),
    ...[-20, 20].map((x) => block([x, 0, 20], [6, 30, 2], trim, 1)),
    block([0, 26, -18], [66, 30, 10], main, 6),
    ...[-18, 0, 18].map((x, i) =>
      card([x, 22, 4 + i], 34, 24, () => fish(0, -9, 0.75, i % 2 ? '#ffffff' : accent[1])),
    ),
  ],
  /** The toy mouse that runs. */
  mouse: ({ main, trim, accent }) => [
    card(
      [0, 0, 0],
      50,
      30,
      (ink) =>
        path('M16 -6Q30 -2 28 -16', { stroke: trim[1], thick: 3 }) +
        path('M-22 -4Q-14 -24 6 -20Q20 -16 18 0H-18Z', { fill: ink.down(...main) }) +
        disc(-4, -20, 6, { fill: main[1], stroke: trim[0], thick: 2 }) +
        disc(-13, -10, 2, { fill: '#3a2440' }) +
        disc(-22, -5, 2.4, { fill: trim[1] }) +
        path('M6 -20V-2', { stroke: accent[1], thick: 3 }),
    ),
  ],

  /** Narrower than its frame, as it never quite closes. */
  door: ({ main, trim, accent }) => [
    block([0, 0, 2], [110, 218, 5], trim, 2),
    block([-4, 0, 6], [90, 206, 5], main, 2),
    card([0, 216, 6], 120, 40, () => ears(100, 3, trim, main)),
    block([-4, 104, 9], [64, 84, 2], ['#dff1f6', '#b4d9e6', '#86b4c8'], 3),
    card([-4, 118, 12], 50, 50, () => paw(0, -16, 1.8, '#ffffff')),
    block([-4, 14, 9], [42, 44, 2], trim, 8),
    block([-4, 18, 11], [32, 34, 2], [main[1], main[2], main[2]], 6),
    ball([30, 92, 11], 4.4, accent),
  ],
  /** Hangs below the ceiling. The `sleepingCats` lie on it. */
  bridge: ({ main, trim, accent }) => [
    ...along(34, 1060).map((x) => block([x, 6 * (x / 530) ** 2, 20], [27, 6, 40], main, 2)),
    card(
      [0, 6, 42],
      1080,
      46,
      () =>
        path('M-530 -36Q0 -18 530 -36', { stroke: trim[2], thick: 5 }) +
        path(
          along(20, 1060)
            .map((x) => `M${x} ${-27 - 8 * (x / 530) ** 2}V0`)
            .join(''),
          { stroke: trim[1], thick: 3 },
        ),
    ),
    ...[-530, -200, 200, 530].map((x) => block([x, 0, 10], [13, 66, 16], trim, 3)),
    ...[-360, 40, 360].map((x, i) =>
      card(
        [x, -34, 42],
        26,
        40,
        () =>
          path('M0 -40V-16', { stroke: trim[1], thick: 2 }) +
          disc(0, -9, 8, { fill: i % 2 ? trim[1] : accent[1] }),
      ),
    ),
  ],
  sleepingCats: ({ main, trim, accent }) => [
    sleeper(-300, 0, 46, trim, 1.2),
    sleeper(120, -2, 46, accent, 1.2),
    sleeper(400, 2, 46, main, 1.2),
  ],
  swordfish: ({ main, trim, accent }) => [
    block([0, 10, 2], [130, 36, 4], main, 6),
    card(
      [0, 14, 6],
      190,
      50,
      () =>
        path('M-92 -18L-40 -22Q0 -44 44 -20L66 -36V2L44 -14Q0 6 -40 -14Z', { fill: trim[1] }) +
        path('M-4 -32L6 -46L18 -30', { fill: accent[1] }) +
        disc(-34, -20, 3, { fill: '#3a2440' }),
    ),
  ],
  rubbish: ({ main, trim, accent }) => [
    ball([-34, 0, 0], 24, main, 0.8),
    ball([4, 0, 14], 20, trim, 0.8),
    block([42, 0, 0], [36, 28, 30], accent, 1),
    drum([16, 0, -18], 9, 26, trim),
    ball([40, 28, 0], 10, main),
  ],
  oldFurniture: (kit) => [
    ...table({ ...kit, isOld: true }),
    ...[-80, 84].flatMap((x) => [
      ...moved(legs(36, 36, 42, kit.trim, 4), [x, 0, 0]),
      block([x, 41, 0], [42, 6, 40], kit.accent, 2),
    ]),
  ],
  oldCounter: ({ main, trim, accent }) => [
    block([0, 0, 0], [190, 82, 52], main, 1),
    ...[-56, 10, 62].map((x, i) => block([x, 8 + i * 4, 26], [48, 60, 2], i % 2 ? trim : accent, 1)),
    block([0, 82, 0], [200, 6, 60], trim, 1),
    drum([40, 88, 0], 12, 18, accent),
  ],
  oldSign: ({ main, trim }) => [
    block([0, 8, 9], [112, 66, 5], main, 2),
    card([0, 14, 13], 90, 50, () => path('M-36 -34H30M-36 -20H12M-36 -8H24', { stroke: trim[2], thick: 5 })),
  ],
  yarn: ({ main, trim }) => [
    yarnBall(0, 0, 0, 62, main),
    card([74, 0, 30], 120, 30, () => path('M-60 -4Q-20 6 0 -8T54 -4', { stroke: trim[2], thick: 6 })),
  ],
};

function yarnBall(x: number, y: number, z: number, r: number, paint: Paint): Solid {
  return card(
    [x, y, z],
    2 * r,
    2 * r,
    (ink: Ink) =>
      disc(0, -r, r, { fill: ink.down(...paint) }) +
      path(
        `M${-r * 0.9} ${-r * 1.2}Q0 ${-r * 2} ${r * 0.9} ${-r * 1.2}M${-r * 0.97} ${-r * 0.9}Q0 ${-r * 1.7} ${r * 0.97} ${-r * 0.9}M${-r * 0.4} ${-r * 0.1}Q${-r * 0.9} ${-r * 0.9} ${-r * 0.2} ${-r * 1.4}M0 ${-r * 0.04}Q${-r * 0.5} ${-r * 0.7} ${r * 0.16} ${-r * 1.4}M${r * 0.4} ${-r * 0.1}Q0 ${-r * 0.6} ${r * 0.5} ${-r * 1.3}`,
        { stroke: paint[2], thick: r * 0.07 },
      ),
  );
}
