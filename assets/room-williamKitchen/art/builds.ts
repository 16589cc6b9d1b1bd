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
import { counter } from '#tools/art/rooms/builds/kitchen';
import { leaves, standingGull } from '#tools/art/rooms/builds/outdoors';
import { opening } from '#tools/art/rooms/builds/windows';
import { disc, group, oval, path, round } from '#tools/art/ui/draw';

const green: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const black: Paint = ['#5b5560', '#3a3540', '#26222c'];

/** The gap for the stove: its middle and its width. */
const GAP = [[-8, 70]] as const;

/** A pan that hangs by its handle; `inner` is the colour of its inside. */
const pan = (x: number, y: number, r: number, paint: Paint, inner: string, z = 6): Solid =>
  card([x, y, z], 2 * r, 2 * r + 26, () =>
    [
      path(`M0 -${2 * r}V-${2 * r + 22}`, { stroke: paint[2], thick: 6 }),
      disc(0, -r, r, { fill: paint[1] }),
      disc(0, -r, r * 0.76, { fill: inner }),
      path(`M-${r * 0.5} -${r * 1.3}Q-${r * 0.2} -${r * 1.6} ${r * 0.2} -${r * 1.5}`, {
        stroke: '#ffffff',
        thick: 2.4,
        opacity: 0.5,
      }),
    ].join(''),
  );

/** An oven's mouth. All new ovens have it in the same place, as they share one picture of the fire. */
const mouth = (stone: Paint): Solid =>
  card(
    [0, 64, 56],
    84,
    62,
    (ink) =>
      path('M-40 0V-22Q-38 -58 0 -58Q38 -58 40 -22V0Z', { fill: ink.down(stone[0], stone[2]) }) +
      path('M-30 0V-20Q-28 -47 0 -47Q28 -47 30 -20V0Z', { fill: ink.down('#2a1820', '#5a2a24') }),
  );

/** What every new oven stands on, with firewood in it. */
const ovenFoot = ({ main, trim }: Kit): Solid[] => [
  block([0, 0, 0], [142, 60, 104], main, 3),
  block([0, 58, 2], [152, 7, 114], trim, 2),
  card([0, 6, 54], 60, 44, () => path('M-26 0V-18Q-24 -40 0 -40Q24 -40 26 -18V0Z', { fill: '#33202c' })),
  ...[-12, 2, 13].map((x, i) => drum([x, 8 + (i % 2) * 6, 56], 6, 7, ['#d9a878', '#a9744a', '#6f4529'])),
];

/** A barrel of staves between two hoops. */
const barrel = (main: Paint, trim: Paint): Solid[] => [
  drum([0, 0, 0], 24, 8, main, 26),
  drum([0, 8, 0], 27.5, 6, trim),
  drum([0, 14, 0], 27, 30, main, 27),
  drum([0, 44, 0], 27.5, 6, trim),
  drum([0, 50, 0], 26, 9, main, 24),
];

const desk =
  (kind: 'framed' | 'open' | 'smooth'): Build =>
  (kit) => [
    ...counter(kind, 196)(kit),
    block([0, 83, 0], [208, 7, 70], kit.isOld ? kit.trim : kit.accent, 2),
  ];

const shelf = (kit: Kit, y: number): Solid => block([0, y, 9], [74, 5, 18], kit.main, 1);

const clock =
  (draw: (kit: Kit) => string): Build =>
  (kit) => [
    card(
      [0, 0, 5],
      76,
      78,
      () => draw(kit) + path('M0 -36V-54M0 -36L13 -28', { stroke: '#4a3350', thick: 4 }),
    ),
  ];

export const builds: Builds = {
  // Soup and sauce on the wall.
  splashes: ({ main, trim }) => [
    card([0, 0, 2], 190, 130, () =>
      (
        [
          [-56, -88, 26, main],
          [8, -58, 19, trim],
          [58, -92, 22, main],
        ] satisfies [number, number, number, Paint][]
      )
        .map(([x, y, r, [, fill]]) =>
          group(
            { opacity: 0.75, move: `translate(${x} ${y}) scale(${r / 20})` },
            oval(0, 0, 20, 16, { fill }),
            ...[-26, 25, 18].map((dx, i) => disc(dx, [-8, -10, 16][i]!, 3 + i, { fill })),
            path('M-11 8V34M1 12V52M11 9V26', { stroke: fill, thick: 6 }),
          ),
        )
        .join(''),
    ),
  ],
  fog: () => [
    card([0, 0, 0], 420, 150, (ink) =>
      [
        [-130, -60, 90, 40],
        [-30, -86, 110, 52],
        [90, -62, 104, 44],
        [-50, -34, 120, 30],
      ]
        .map(([x, y, rx, ry]) =>
          oval(x!, y!, rx!, ry!, { fill: ink.round('#fff/0.85', '#fff/0.6', '#fff/0') }),
        )
        .join(''),
    ),
  ],
  // Rain comes through the ceiling.
  leak: ({ main, trim }) => [
    drum([0, 0, 0], 17, 30, main, 22),
    drum([0, 28, 0], 20, 1, trim),
    ...[62, 118, 182, 250].map((y) =>
      card([0, y, 0], 12, 18, () => path('M0 -18Q9 -5 0 0Q-9 -5 0 -18Z', { fill: trim[1] })),
    ),
  ],
  galleySet: counter('framed', 300, GAP),
  woodenSet: counter('open', 300, GAP),
  steelSet: counter('smooth', 300, GAP),

  barRack: (kit) => [
    shelf(kit, 0),
    shelf(kit, 40),
    ...[-37, 37].map((x) => drum([x, -6, 9], 2, 74, kit.trim)),
  ],
  crateRack: (kit) => [
    block([0, -4, 2], [86, 76, 4], kit.trim, 1),
    shelf(kit, 0),
    shelf(kit, 40),
    ...[-41, 41].map((x) => block([x, -6, 9], [6, 82, 20], kit.main, 1)),
  ],
  netRack: (kit) => [
    shelf(kit, 0),
    shelf(kit, 40),
    card([0, 0, 3], 90, 90, () => path('M-37 0L0 -86L37 0M-37 -40H37', { stroke: kit.trim[1], thick: 4 })),
  ],
  jars: ({ main, trim, accent }) =>
    [0, 40].flatMap((y, row) =>
      along(4, 66).flatMap((x, i) => [
        drum(
          [x, y, 10],
          6.4,
          17,
          [main, accent, ['#ffe08a', '#eaa83a', '#b57020'] as Paint, green][(i + row) % 4]!,
        ),
        drum([x, y + 17, 10], 6.8, 4, trim),
      ]),
    ),
  herbs: ({ main, trim }) =>
    [0, 40].flatMap((y, row) =>
      along(3, 66).flatMap((x, i) => [
        drum([x, y, 10], 7, 12, (i + row) % 2 ? main : trim, 9),
        leaves(x, y + 9, 11, 12, green, [], i + row),
      ]),
    ),
  tins: ({ main, trim, accent }) =>
    [0, 40].flatMap((y, row) =>
      along(3, 66).flatMap((x, i) => [
        block([x, y, 10], [17, 22, 12], [main, trim, accent][(i + row) % 3]!, 2),
        block([x, y + 7, 17], [11, 8, 1], [accent, accent, trim][(i + row) % 3]!, 1),
      ]),
    ),

  panRow: ({ main, trim, accent }) => [
    block([0, 66, 4], [112, 5, 5], accent, 2),
    pan(-38, 14, 17, main, '#fff3c0'),
    pan(0, 4, 21, trim, '#ffdcc0'),
    pan(40, 22, 13, main, '#fff3c0'),
  ],
  panBoard: ({ main, trim, accent }) => [
    block([0, 0, 2], [112, 78, 4], main, 3),
    pan(-30, 10, 20, trim, '#6a5a70'),
    pan(24, 16, 15, accent, '#ffe0c8'),
    pan(46, 34, 8, trim, '#6a5a70'),
  ],
  panFish: ({ main, trim, accent }) => [
    card(
      [0, 46, 3],
      116,
      34,
      () =>
        path('M-52 -14Q-20 -38 26 -16L50 -32V2L26 -12Q-20 12 -52 -14Z', { fill: main[1] }) +
        disc(-34, -17, 3.4, { fill: '#ffffff' }),
    ),
    pan(-30, -2, 14, trim, '#f4fafb'),
    pan(2, -10, 18, accent, '#fff0b8'),
    pan(34, 2, 12, trim, '#f4fafb'),
  ],

  ovenFoot,
  rustyOven: ({ main, trim, accent }) => [
    ...legs(110, 80, 26, trim, 8),
    block([0, 24, 0], [126, 104, 92], main, 4),
    block([0, 40, 47], [84, 52, 3], accent, 3),
    block([0, 100, 47], [84, 6, 4], trim, 2),
    drum([34, 128, -20], 12, 200, trim),
    card([0, 44, 52], 60, 40, () => path('M-24 -40L-6 -22L-14 -10L6 0', { stroke: '#4a3430', thick: 3 })),
  ],
  bellOven: (kit) => [
    ...ovenFoot({ ...kit, main: kit.accent, trim: kit.main }),
    drum([0, 65, -30], 12, 263, kit.trim),
    card([0, 65, 34], 136, 112, (ink) =>
      [
        path('M-66 0Q-70 -92 0 -100Q70 -92 66 0Z', {
          fill: ink.across(kit.main[0], kit.main[1], kit.main[2]),
        }),
        path('M-62 -44Q0 -62 62 -44M-44 -78Q0 -92 44 -78', { stroke: kit.trim[1], thick: 6 }),
        disc(0, -104, 11, { fill: ink.down(...kit.trim) }),
        path('M-46 -24Q-44 -62 -22 -80', { stroke: '#ffffff', thick: 6, opacity: 0.35 }),
      ].join(''),
    ),
    mouth(kit.trim),
  ],
  brickOven: (kit) => [
    ...ovenFoot(kit),
    block([0, 65, -4], [136, 62, 96], kit.main, 6),
    ...[0, 1, 2].map((i) => block([0, 126 + i * 13, -4], [124 - i * 30, 14, 90 - i * 16], kit.main, 4)),
    ...[72, 90, 108].flatMap((y, row) =>
      along(6, 130).map((x, i) => block([x, y, 45], [19, 14, 1.6], (i + row) % 3 ? kit.main : kit.trim, 1)),
    ),
    block([0, 164, -10], [40, 164, 36], kit.main, 2),
    block([0, 126, 48], [126, 8, 16], kit.accent, 2),
    mouth(kit.trim),
    ...(kit.isOld ? [] : [prop('garlic', -44, 134, 48, 18), prop('tomato', 40, 134, 48, 18)]),
  ],
  /** A whale with open jaws, and smoke rising from its back. */
  whaleOven: (kit) => [
    ...ovenFoot({ ...kit, main: kit.trim, trim: kit.accent }),
    drum([0, 65, -30], 10, 263, kit.accent),
    card([0, 65, 34], 150, 112, (ink) =>
      [
        path('M58 -30Q86 -44 84 -84Q96 -66 112 -72Q104 -22 60 -4Z', { fill: kit.main[2] }),
        path('M-70 0Q-78 -96 0 -98Q76 -94 70 0Z', { fill: ink.down(kit.main[0], kit.main[1], kit.main[2]) }),
        ...[-46, 46].map(
          (x) => disc(x, -54, 9, { fill: '#ffffff' }) + disc(x + 1, -53, 5, { fill: '#3a2440' }),
        ),
        path('M-14 -98Q-30 -118 -34 -104M14 -98Q30 -118 34 -104M0 -98V-116', { stroke: '#dff6ff', thick: 6 }),
      ].join(''),
    ),
    mouth(kit.trim),
    card([0, 98, 60], 64, 14, () =>
      path(
        along(6, 52)
          .map((x) => `M${x - 4.2} -9L${x} 2L${x + 4.2} -9Z`)
          .join(''),
        { fill: '#ffffff' },
      ),
    ),
  ],
  flame: () => [
    card(
      [0, 0, 60],
      50,
      44,
      (ink) =>
        path('M-22 0Q-27 -16 -14 -28Q-13 -18 -7 -17Q-8 -34 5 -42Q4 -29 13 -23Q17 -27 15 -32Q27 -15 19 0Z', {
          fill: ink.down('#ffb347', '#ff7a3c'),
        }) + path('M-11 0Q-14 -10 -3 -18Q-3 -10 3 -10Q5 -17 6 -20Q16 -8 10 0Z', { fill: '#ffe58a' }),
    ),
    glow([0, 18, 64], 82, '#ffb347'),
  ],

  galleyDesk: desk('framed'),
  butcherDesk: (kit) => [
    ...legs(188, 62, 84, kit.trim, 13),
    block([0, 18, 0], [178, 5, 52], kit.trim, 1),
    ...(kit.isOld
      ? []
      : [
          prop('bread', -56, 22, 14, 34),
          prop('cheese-wedge', 0, 22, 14, 30),
          prop('basket', 56, 22, 14, 36),
        ]),
    block([0, 62, 0], [184, 16, 60], kit.trim, 2),
    block([0, 77, 0], [206, 14, 72], kit.main, 3),
    ...[-50, 50].map((x) => ball([x, 66, 32], 4, kit.accent)),
  ],
  marketDesk: desk('smooth'),

  soupPot: ({ main, trim, accent }) => [
    drum([0, 0, 0], 30, 40, main, 32),
    drum([0, 38, 0], 34, 4, trim),
    drum([0, 42, 0], 29, 1, ['#ffb27a', '#ef8048', '#b9542c']),
    ...[-1, 1].map((side) => ball([side * 35, 26, 0], 5, accent)),
    block([14, 36, 6], [4, 34, 4], trim, 1.8),
    card([-4, 46, 4], 40, 40, (ink) =>
      [-8, 8]
        .map((x) =>
          path(`M${x} 0Q${x - 8} -12 ${x} -22T${x} -38`, {
            stroke: ink.down('#ffffff/0', '#ffffff/0.8'),
            thick: 5,
          }),
        )
        .join(''),
    ),
  ],
  clayPots: ({ main, trim, accent }) => [
    drum([-22, 0, 0], 16, 22, main, 20),
    ...[-44, 0].map((x) => ball([x, 11, 0], 5, trim)),
    drum([-22, 22, 0], 21, 4, trim, 17),
    ball([-22, 26, 0], 4, accent),
    card([18, 27, 3], 34, 40, () =>
      [-16, 3, 19]
        .map((turn, i) =>
          group(
            { move: `rotate(${turn})` },
            path(`M0 0V${-22 - i * 3}`, { stroke: accent[2], thick: 3 }),
            oval(0, -28 - i * 3, 5, 8, { fill: accent[1], stroke: accent[2], thick: 1 }),
          ),
        )
        .join(''),
    ),
    drum([18, 0, 4], 10, 30, trim, 13),
  ],
  steamer: ({ main, trim, accent }) => [
    drum([0, 0, 0], 26, 16, main),
    ...[0, 1].flatMap((i) => [
      drum([0, 16 + i * 14, 0], 27, 12, trim),
      drum([0, 27 + i * 14, 0], 28, 3, accent),
    ]),
    drum([0, 45, 0], 27, 8, main, 8),
    ball([0, 52, 0], 5, accent),
    ...[-1, 1].map((side) => block([side * 32, 7, 0], [12, 5, 8], accent, 2)),
  ],
  fishPlate: ({ main, trim }) => [
    drum([0, 0, 0], 32, 3, main),
    drum([0, 3, 0], 26, 0.6, trim),
    prop('fish', -4, 3, 4, 36),
    prop('lemon', 26, 2, 14, 18),
    prop('onion', -38, 0, 14, 20),
  ],
  pizzaBoard: ({ main, trim }) => [
    block([0, 0, 0], [68, 3, 42], main, 1.4),
    drum([0, 3, 0], 18, 3, trim),
    prop('pizza', 0, 3, 4, 38),
    prop('tomato', -32, 2, 14, 19),
    prop('cheese-wedge', 32, 2, 12, 22),
  ],
  iceTray: ({ main, trim }) => [
    block([0, 0, 0], [78, 8, 44], trim, 2),
    ...along(6, 70).map((x, i) => ball([x, 5, (i % 2) * 10], 8, main, 0.7)),
    prop('lobster', -18, 8, 12, 36),
    prop('shrimp', 18, 9, 14, 26),
  ],

  anchorBarrel: ({ main, trim, accent }) => [
    ...barrel(main, trim),
    drum([0, 59, 0], 20, 2, accent),
    prop('anchor', 0, 60, 2, 44),
  ],
  wineBarrel: ({ main, trim, accent }) => [
    ...barrel(main, trim),
    prop('wine-glass', 12, 60, 8, 24),
    drum([-8, 60, 0], 7, 24, green, 6),
    drum([-8, 84, 0], 2.6, 12, green),
    block([-8, 68, 7], [9, 10, 1], accent, 1),
  ],
  gullCrate: ({ main, trim, accent }) => [
    ...[2, 18, 34].map((y) => block([0, y, 0], [62, 13, 44], main, 1)),
    ...[-27, 27].map((x) => block([x, 0, 23], [7, 50, 3], trim, 1)),
    ball([-12, 40, 4], 11, accent),
    standingGull([-2, 49, 4], 40),
    prop('fish', 22, 44, 14, 22),
  ],

  shipClock: clock(
    ({ main, trim, accent }) =>
      disc(0, -36, 34, { fill: main[1] }) +
      path(
        [0, 60, 120]
          .map((a) => {
            const [x, y] = [Math.cos((a * Math.PI) / 180) * 38, Math.sin((a * Math.PI) / 180) * 38];
            return `M${x} ${-36 + y}L${-x} ${-36 - y}`;
          })
          .join(''),
        { stroke: trim[1], thick: 7 },
      ) +
      disc(0, -36, 26, { fill: accent[0], stroke: main[2], thick: 3 }),
  ),
  pizzaClock: clock(
    ({ main, trim, accent }) =>
      disc(0, -36, 34, { fill: main[1], stroke: trim[1], thick: 4 }) +
      disc(0, -36, 27, { fill: accent[0] }) +
      [0, 72, 144, 216, 288]
        .map((a) =>
          disc(Math.cos((a * Math.PI) / 180) * 18, -36 + Math.sin((a * Math.PI) / 180) * 18, 5, {
            fill: '#e0563f',
          }),
        )
        .join(''),
  ),
  fishClock: clock(
    ({ main, trim, accent }) =>
      path('M24 -36L48 -58V-14Z', { fill: trim[1] }) +
      oval(-2, -36, 38, 30, { fill: main[1] }) +
      disc(0, -36, 21, { fill: accent[0] }) +
      disc(-28, -44, 3.6, { fill: '#3a2440' }),
  ),

  /** Lamps that hang in the pattern of the Great Bear. */
  bearLamps: ({ main, trim, accent, isOld }) =>
    [
      [-91, 12],
      [-58, 2],
      [-28, 10],
      [4, 18],
      [14, 38],
      [66, 40],
      [78, 14],
    ].flatMap(([x, drop]) => [
      drum([x!, -22 - drop!, 0], 0.8, 22 + drop!, trim),
      ball([x!, -38 - drop!, 0], 9, isOld ? accent : ['#ffffff', '#fff0b0', main[1]]),
      ...(isOld ? [] : [glow([x!, -30 - drop!, 6], 34)]),
    ]),
  onionLamps: ({ main, trim, accent, isOld }) =>
    [-80, 0, 80].flatMap((x, i) => [
      drum([x, -30 - (i % 2) * 16, 0], 1.4, 30 + (i % 2) * 16, trim),
      drum([x, -44 - (i % 2) * 16, 0], 20, 14, main, 4),
      drum([x, -62 - (i % 2) * 16, 0], 8, 18, accent, 20),
      ...(isOld ? [] : [glow([x, -56 - (i % 2) * 16, 10], 62)]),
    ]),
  buoyLamps: ({ main, trim, isOld }) =>
    [-84, 0, 84].flatMap((x, i) => [
      drum([x, -24 - (i % 2) * 14, 0], 1.6, 24 + (i % 2) * 14, trim),
      ball([x, -62 - (i % 2) * 14, 0], 19, main),
      drum([x, -48 - (i % 2) * 14, 0], 19, 6, trim),
      ...(isOld ? [] : [glow([x, -46 - (i % 2) * 14, 12], 58)]),
    ]),

  /** A round window in the shape of a ship's wheel. */
  wheelWindow: ({ main, trim }) => {
    const radius = 50;
    const spokes = Array.from({ length: 8 }, (_, i) => ((i + 0.5) * Math.PI) / 4);
    const ray = (from: number, to: number) =>
      spokes
        .map(
          (a) =>
            `M${Math.cos(a) * from} ${-radius + Math.sin(a) * from}L${Math.cos(a) * to} ${-radius + Math.sin(a) * to}`,
        )
        .join('');
    return [
      opening({ view: 'sea', width: 2 * radius, height: 2 * radius }, (ink, sea) =>
        group({ clip: ink.clip(disc(0, -radius, radius, { fill: '#fff' })) }, sea),
      ),
      card(
        [0, 0, 5],
        150,
        130,
        (ink) =>
          path(ray(radius, radius + 24), { stroke: main[1], thick: 9 }) +
          path(ray(radius + 18, radius + 26), { stroke: trim[1], thick: 11 }) +
          disc(0, -radius, radius + 2, { stroke: ink.down(...main), thick: 13 }) +
          disc(0, -radius, radius - 4, { stroke: trim[1], thick: 3 }) +
          path(ray(8, radius - 4), { stroke: main[1], thick: 4 }) +
          disc(0, -radius, 10, { fill: ink.down(...trim) }),
      ),
    ];
  },
  /** The burnt pan in which William first cooked for a friend, framed. Its hole is like a porthole. */
  firstPan: ({ main, trim }) => [
    block([0, -6, 2], [76, 88, 4], trim, 3),
    block([0, 0, 4], [64, 76, 2], ['#fffaf0', '#fdf0d8', '#e5d0ac'], 1),
    pan(0, 8, 22, main, '#4a4050', 8),
    card([6, 22, 10], 16, 14, () => disc(0, -7, 5.5, { fill: '#fdf0d8' })),
  ],

  dishes: ({ main, trim }) =>
    [-24, 6, 34].flatMap((x, i) =>
      Array.from({ length: 4 + i * 2 }, (_, k) =>
        drum([x + (k % 2) * 3, k * 5, 0], 17 - (k % 3), 4.4, k % 2 ? main : trim),
      ),
    ),
  oldTools: ({ main, trim }) => [
    prop('hammer', -20, 12, -4, 44),
    prop('wrench', 4, 14, -6, 46),
    prop('screwdriver', 18, 14, -2, 34),
    block([0, 0, 6], [78, 26, 26], main, 2),
    block([0, 20, 20], [82, 6, 2], trim, 1),
  ],
  oldPans: ({ main, trim }) => [
    drum([0, 0, 0], 28, 9, black, 32),
    drum([4, 9, 0], 22, 9, main, 27),
    drum([-3, 18, 0], 17, 10, trim, 20),
    block([38, 6, 6], [40, 5, 5], black, 2),
  ],
  rope: ({ main, trim }) => [
    card([0, 0, 0], 140, 110, () => {
      const piece = (d: string, twists: string) =>
        path(d, { stroke: trim[2], thick: 20 }) +
        path(d, { stroke: main[1], thick: 16 }) +
        path(twists, { stroke: trim[1], thick: 3 });
      const coils = [0, 1, 2].map((i) => {
        const y = -26 - i * 19;
        const edge = (turn: number, out: number) =>
          `${round(Math.cos(turn) * (52 + out * 0.6))} ${round(y + Math.sin(turn) * (24 + out))}`;
        return piece(
          `M-52 ${y}a52 24 0 1 0 104 0a52 24 0 1 0 -104 0`,
          along(20, 6.28)
            .map((turn) => `M${edge(turn, -7)}L${edge(turn + 0.3, 7)}`)
            .join(''),
        );
      });
      // The end hangs down over the coils.
      const end = [0, 1, 2, 3].map((i) => `M${26 + i} ${-38 + i * 11}l13 7`).join('');
      return coils.join('') + piece('M14 -42Q32 -48 34 0', end);
    }),
  ],
};
