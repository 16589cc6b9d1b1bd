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
  heaped,
  type Kit,
  legs,
  moved,
  prop,
  type Solid,
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { box, disc, group, oval, path } from '#tools/art/ui/draw';

const leaf: Paint = ['#b5d99a', '#76ab72', '#48795a'];
const fresh: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const wild: Paint = ['#a8b878', '#778a52', '#50633c'];
const water: Paint = ['#c6f0ee', '#7fd0d6', '#4ba0b8'];
const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];
const paper: Paint = ['#fffdf2', '#fbf0d4', '#dcc79c'];

/** The terrace: half its width, half its depth, and how high its beams lie above the boards. */
const [HALF, DEEP, BEAM] = [188, 66, 166];
const POSTS = [-178, -62, 62, 178];

type Cover = 'tiles' | 'straw';

/** A roof. If it is tiled, its eaves turn up at both ends. */
const roof = (
  y: number,
  z: number,
  wide: number,
  high: number,
  paint: Paint,
  ridge: Paint,
  cover: Cover,
): Solid =>
  card([0, y, z], wide + 30, high + 20, (ink) => {
    const [a, b] = [wide / 2, wide * 0.32];
    const lift = cover === 'tiles' ? 16 : 2;
    const body = `M${-a} ${-lift}Q${-b - 12} ${-high * 0.4} ${-b} ${-high}H${b}Q${b + 12} ${-high * 0.4} ${a} ${-lift}Q${a * 0.7} 3 0 3Q${-a * 0.7} 3 ${-a} ${-lift}Z`;
    const count = Math.round(wide / 17);
    const ribs = along(count, 2)
      .map(
        (t) => `M${t * b} ${-high + 2}Q${t * (b + 12)} ${-high * 0.4} ${t * a} ${-lift * Math.abs(t) ** 3}`,
      )
      .join('');
    return (
      path(body, { fill: ink.down(paint[0], paint[1], paint[2]), stroke: paint[2], thick: 2 }) +
      path(ribs, {
        stroke: paint[2],
        thick: cover === 'tiles' ? 3.4 : 2,
        opacity: cover === 'tiles' ? 0.6 : 0.45,
      }) +
      (cover === 'tiles'
        ? path(`M${-a} ${-lift}Q${-a * 0.7} 3 0 3Q${a * 0.7} 3 ${a} ${-lift}`, {
            stroke: ridge[1],
            thick: 6,
          }) +
          disc(-a, -lift - 1, 6, { fill: ridge[0] }) +
          disc(a, -lift - 1, 6, { fill: ridge[0] })
        : path(`M${-a} ${-lift}Q${-a * 0.7} 3 0 3Q${a * 0.7} 3 ${a} ${-lift}`, {
            stroke: paint[2],
            thick: 11,
          }) +
          path(`M${-a} ${-lift - 3}Q${-a * 0.7} 0 0 0Q${a * 0.7} 0 ${a} ${-lift - 3}`, {
            stroke: paint[0],
            thick: 4,
          })) +
      box(-b - 8, -high - 8, 2 * b + 16, 12, 5, { fill: ink.down(ridge[0], ridge[1]) })
    );
  });

const columns =
  (column: (x: number, kit: Kit) => Solid[]): Build =>
  (kit) =>
    POSTS.flatMap((x) => column(x, kit));

/** The back wall of the terrace, in four panels. */
const walls =
  (panel: (x: number, i: number, kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...[-HALF + 6, HALF - 6].map((x) => block([x, 0, -DEEP + 6], [10, BEAM, 10], kit.trim, 1)),
    ...along(4, 2 * HALF - 24).flatMap((x, i) => panel(x, i, kit)),
    block([0, BEAM - 9, -DEEP + 8], [2 * HALF, 9, 9], kit.trim, 1),
  ];

const beams =
  (more: (kit: Kit) => Solid[]): Build =>
  (kit) => [block([0, BEAM, DEEP], [2 * HALF + 20, 13, 12], kit.main, 2), ...more(kit)];

const chimes =
  (pipes: (kit: Kit, x: number, i: number) => Solid[]): Build =>
  (kit) =>
    [-120, 0, 120].flatMap((at) => [
      drum([at, BEAM - 14, DEEP + 6], 0.8, 14, kit.trim),
      drum([at, BEAM - 18, DEEP + 6], 15, 4, kit.trim, 12),
      ...along(3, 24).flatMap((x, i) => pipes(kit, at + x, i)),
    ]);

const lamp = (x: number, y: number, z: number, size: number, paint: Paint, cap: Paint): Solid[] => [
  drum([x, y + size * 1.9, z], size * 0.5, 4, cap),
  ball([x, y, z], size, paint, 0.95),
  drum([x, y - 3, z], size * 0.5, 4, cap),
  glow([x, y + size, z], size * 2.6, '#ffd27a'),
];

const trunk = (paint: Paint, branches: string, thick = 17): Solid =>
  card([0, 0, 0], 200, 170, (ink) => {
    const fill = ink.across(paint[0], paint[1], paint[2]);
    return (
      path('M-24 0Q-12 -12 -12 -40H10Q12 -12 26 0Z', { fill }) + path(branches, { stroke: paint[1], thick })
    );
  });

/** The ends of the branches, from which everything in the tree hangs. */
const TWIGS = [
  [-74, 104],
  [-34, 84],
  [24, 92],
  [70, 108],
] as const;

const onTwigs =
  (make: (kit: Kit, x: number, y: number, i: number) => Solid[]): Build =>
  (kit) =>
    TWIGS.flatMap(([x, y], i) => [drum([x, y, 34], 0.8, 22, kit.trim), ...make(kit, x, y, i)]);

/** A fish that swims to the left or, with a `flip` of -1, to the right. */
const koi = (x: number, z: number, colour: string, flip = 1): Solid =>
  card([x, 5, z], 44, 20, () =>
    group(
      { move: `scale(${flip} 1)` },
      path('M-20 -5Q-8 -14 8 -7L18 -13Q15 -5 18 1L8 -4Q-8 4 -20 -5Z', { fill: colour }) +
        disc(-4, -6, 3.4, { fill: '#ffffff', opacity: 0.9 }),
    ),
  );

const lily = (x: number, z: number, paint: Paint): Solid[] => [
  drum([x, 5, z], 15, 1, fresh),
  drum([x + 18, 5, z + 8], 10, 1, leaf),
  card([x, 6, z + 2], 26, 20, () =>
    [-56, -28, 0, 28, 56]
      .map((turn) =>
        path('M0 0Q7 -9 0 -18Q-7 -9 0 0Z', { fill: paint[turn % 56 ? 1 : 0], move: `rotate(${turn})` }),
      )
      .join(''),
  ),
];

const flowerBed =
  (border: (kit: Kit) => Solid[], flower: (kit: Kit, x: number, i: number) => Solid[]): Build =>
  (kit) => [
    ...border(kit),
    ...along(7, 196).map((x, i) => leaves(x, 8, -10, 22, kit.trim, [], i)),
    ...along(8, 190).flatMap((x, i) => flower(kit, x, i)),
  ];

const pavilion =
  (post: (x: number, z: number, kit: Kit) => Solid[], more: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    drum([0, 0, 0], 124, 8, kit.trim),
    drum([0, 8, 0], 114, 6, kit.main),
    ...[-104, 104].flatMap((x) => post(x, 14, kit)),
    ...[-62, 62].flatMap((x) => post(x, -66, kit)),
    ...more(kit),
  ];

const seats =
  (seat: (kit: Kit, paint: Paint) => Solid[]): Build =>
  (kit) => [
    ...moved(seat(kit, kit.main), [-70, 0, 6]),
    ...moved(seat(kit, kit.trim), [70, 0, 6]),
    ...moved(seat(kit, kit.main), [-28, 0, 52]),
    ...moved(seat(kit, kit.accent), [28, 0, 52]),
  ];

const cup = (x: number, z: number, paint: Paint): Solid => drum([x, 0, z], 4, 7, paint, 5.5);

const mapleLeaf = (x: number, y: number, size: number, turn: number, fill: string): string =>
  path('M0 8L0 0M0 0L-20 2L-11 -7L-20 -18L-7 -15L0 -32L7 -15L20 -18L11 -7L20 2Z', {
    fill,
    stroke: fill,
    thick: 3,
    move: `translate(${x} ${y}) rotate(${turn}) scale(${size})`,
  });

export const builds: Builds = {
  /** A wall with a round gate that stands open. */
  gardenWall: ({ main, trim, accent }) => {
    const gate = -94;
    const wall = (from: number, to: number): Solid[] => [
      block([(from + to) / 2, 0, 0], [to - from, 108, 14], main, 1),
      block([(from + to) / 2, 0, 1], [to - from, 16, 16], accent, 1),
      block([(from + to) / 2, 108, 1], [to - from, 10, 30], trim, 3),
      ...along(Math.round((to - from) / 24), to - from).map((x) =>
        drum([(from + to) / 2 + x, 107, 16], 7, 8, [trim[0], trim[0], trim[1]]),
      ),
    ];
    return [
      ...wall(-960, gate - 72),
      ...wall(gate + 72, 960),
      card([gate, 0, 9], 210, 190, (ink) => {
        const hole = 'M-34 0Q-62 -22 -62 -66A62 62 0 0 1 62 -66Q62 -22 34 0Z';
        const face = 'M-88 0V-140Q-88 -152 -76 -156Q0 -186 76 -156Q88 -152 88 -140V0Z';
        return (
          `<path d="${face}${hole}" fill-rule="evenodd" fill="${ink.down(main[0], main[1])}"/>` +
          path(hole.replace('Z', ''), { stroke: accent[2], thick: 9 }) +
          path(hole.replace('Z', ''), { stroke: accent[0], thick: 4 }) +
          path('M-98 -140Q-84 -156 -70 -160Q0 -188 70 -160Q84 -156 98 -140', { stroke: trim[2], thick: 16 }) +
          path('M-98 -143Q-84 -159 -70 -163Q0 -191 70 -163Q84 -159 98 -143', { stroke: trim[0], thick: 5 }) +
          path('M-34 0H34L44 8H-44Z', { fill: accent[1] })
        );
      }),
    ];
  },
  maple: ({ main, trim, accent }) => [
    card([0, 0, 0], 200, 260, () =>
      path('M10 0Q-4 -90 6 -170M4 -130Q-30 -170 -62 -190M6 -140Q40 -180 74 -196', {
        stroke: trim[1],
        thick: 15,
      }),
    ),
    leaves(-86, 172, 0, 54, accent, [], 5),
    leaves(92, 176, 0, 56, accent, [], 8),
    leaves(-44, 198, 2, 62, main, [], 3),
    leaves(50, 202, 2, 64, main, [], 6),
    leaves(2, 236, 4, 60, [main[0], main[0], main[1]], [], 2),
  ],
  /** The man who listens behind the wall: only his head can be seen. */
  listener: ({ main, trim }) => [
    card(
      [0, 106, 0],
      70,
      60,
      () =>
        path('M-20 0V-22Q-20 -44 0 -44Q20 -44 20 -22V0Z', { fill: trim[0] }) +
        path('M-22 -16Q-24 -50 0 -50Q24 -50 22 -16Q14 -32 0 -32Q-14 -32 -22 -16Z', { fill: main[2] }) +
        disc(-7, -16, 2.6, { fill: '#3a2440' }) +
        disc(7, -16, 2.6, { fill: '#3a2440' }),
    ),
  ],
  /** What he leaves on the wall when he goes: a card with three dots, and a flower. */
  greeting: ({ main }) => [
    block([0, 118, 0], [22, 16, 2], main, 1),
    card([0, 118, 2], 22, 16, () => [-5, 0, 5].map((x) => disc(x, -8, 1.6, { fill: '#3a2440' })).join('')),
    prop('tulip', 16, 116, 2, 34),
  ],
  bushes: ({ main }) =>
    [-900, -826, -300, 40, 120, 520, 600, 850].map((x, i) =>
      leaves(x, 0, i % 2, 34 + (i % 3) * 7, i % 2 ? main : leaf, [], i),
    ),
  thicket: ({ main, trim }) => [
    ...along(9, 860).map((x, i) => leaves(x, -4, i % 3, 52 + ((i * 7) % 4) * 9, i % 2 ? wild : main, [], i)),
    ...along(7, 820).map((x, i) =>
      card([x, 40, 6], 60, 110, () =>
        path(`M0 0Q${i % 2 ? 14 : -14} -40 ${i % 2 ? 6 : -20} -84M2 -34L24 -62`, {
          stroke: trim[1],
          thick: 5,
        }),
      ),
    ),
  ],
  // A sheet over the old terrace and its three posts.
  sheet: ({ main, trim }) => [
    card([0, 0, 66], 440, 220, (ink) =>
      [
        path(
          'M-198 4Q-192 -60 -186 -84Q-150 -110 -124 -190Q-116 -212 -103 -212Q-90 -212 -82 -176Q-58 -132 -30 -142Q-18 -180 4 -180Q24 -180 36 -136Q64 -112 92 -122Q104 -150 124 -150Q142 -150 156 -104Q184 -84 200 -70Q206 -30 208 4Q180 18 156 5T106 6T56 5T4 7T-46 5T-98 7T-150 5T-198 4Z',
          { fill: ink.down(...main) },
        ),
        path(
          'M-108 -204Q-126 -90 -160 -6M-102 -204Q-92 -90 -98 -4M2 -172Q-8 -80 -34 -6M8 -172Q24 -80 30 -4M122 -142Q112 -60 92 -4M130 -142Q150 -60 158 -4',
          { stroke: main[2], thick: 4, opacity: 0.5 },
        ),
      ].join(''),
    ),
    ...[-172, -56, 72, 184].map((x) => ball([x, 0, 76], 12, trim, 0.7)),
  ],
  oldTerrace: ({ main, trim, accent }) => [
    block([0, 0, 0], [360, 20, 130], trim, 2),
    ...along(13, 350).map((x, i) =>
      i === 4 || i === 9
        ? block([x, 18, 16], [22, 3, 60], accent, 1)
        : block([x, 20, 0], [24, 4, 132], i % 3 ? main : accent, 1),
    ),
    ...[-166, -50, 70].map((x, i) => block([x, 24, -52], [10, 150 - i * 34, 10], main, 1)),
    card(
      [0, 24, 56],
      380,
      200,
      () =>
        path('M-176 -128L-20 -74L-26 -62L-180 -112Z', { fill: main[1], stroke: main[2], thick: 2 }) +
        path('M40 0L132 -96L142 -90L56 0Z', { fill: accent[1], stroke: accent[2], thick: 2 }),
    ),
    leaves(-150, 20, 62, 30, wild, [], 4),
    leaves(150, 10, 60, 36, wild, [], 7),
    leaves(20, 18, 40, 20, wild, [], 2),
  ],
  /** The pit for the pond. */
  hollow: ({ main, trim }) => [
    drum([0, 0, 0], 122, 3, trim),
    drum([0, 3, 0], 108, 0.6, main),
    drum([4, 3.6, 6], 80, 0.4, [main[1], main[2], main[2]]),
  ],
  /** The pavilion while it is being built. */
  frame: ({ main, trim }) => [
    drum([0, 0, 0], 118, 8, trim),
    ...[-104, 104].map((x) => block([x, 8, 14], [10, 166, 10], main, 1)),
    ...[-62, 62].map((x) => block([x, 8, -66], [10, 166, 10], main, 1)),
    block([0, 168, 14], [236, 9, 9], main, 1),
    block([0, 168, -66], [150, 9, 9], main, 1),
    prop('hammer', 10, 8, 30, 30),
  ],
  /** Stepping stones in the lawn. */
  steps: ({ main, trim }) =>
    [-150, -108, -62, -14, 38, 92].flatMap((z, i) => [
      drum([-30 + 34 * Math.sin(i * 1.1), 0, z], 27 + (i % 3) * 3, 1, trim),
      drum([-30 + 34 * Math.sin(i * 1.1), 1, z], 23 + (i % 3) * 3, 2, main),
    ]),
  heap: ({ main, trim, accent }) => [
    heaped(
      card(
        [0, 0, 0],
        190,
        90,
        () =>
          path('M-86 0Q-50 -50 -8 -66Q46 -54 86 0Q0 16 -86 0Z', { fill: main[1] }) +
          Array.from({ length: 34 }, (_, i) =>
            mapleLeaf(
              -74 + ((i * 37) % 150),
              -4 - ((i * 23) % 50) * (1 - Math.abs(-74 + ((i * 37) % 150)) / 100),
              0.5,
              i * 47,
              [main[0], trim[1], accent[1]][i % 3]!,
            ),
          ).join(''),
      ),
    ),
    card(
      [62, 0, 12],
      40,
      130,
      () =>
        path('M0 -16L22 -120', { stroke: '#a9683a', thick: 5 }) +
        path('M-18 0L-2 -18L16 0M-8 0L-2 -18L6 0', { stroke: '#8a9aa6', thick: 3.6 }),
    ),
  ],
  rubbish: ({ main, trim, accent }) => [
    block([-46, 0, 0], [62, 40, 44], main, 2),
    block([-40, 40, 0], [50, 20, 34], trim, 2),
    drum([34, 0, 6], 22, 34, accent, 28),
    drum([78, 0, -8], 12, 58, trim, 14),
    prop('basket', 8, 0, 34, 34),
    leaves(60, 0, 26, 17, wild, [], 3),
  ],
  /** A crane that stands on one leg. */
  crane: ({ main, trim }) => [
    card(
      [0, 0, 0],
      110,
      130,
      (ink) =>
        path('M2 0V-50M2 -30L-12 -36L0 -48', { stroke: '#5a4a58', thick: 3.6 }) +
        path('M-40 -50Q-20 -84 16 -76Q30 -70 20 -56Q-8 -38 -40 -50Z', {
          fill: ink.down(main[0], main[1], main[2]),
        }) +
        path('M-44 -48Q-30 -66 -8 -62Q-20 -46 -44 -48Z', { fill: trim[2] }) +
        path('M14 -68Q34 -84 20 -100Q14 -112 26 -114', { stroke: main[0], thick: 8 }) +
        disc(27, -114, 7.5, { fill: main[0] }) +
        path('M21 -119Q27 -125 33 -118Z', { fill: '#e0483e', stroke: '#e0483e', thick: 2 }) +
        path('M33 -116L52 -110L33 -111Z', { fill: '#e8a23c' }) +
        disc(29, -115, 1.8, { fill: '#3a2440' }),
    ),
  ],
  steam: ({ main }) => [
    card([0, 0, 0], 50, 50, () =>
      path('M-8 0Q-18 -12 -8 -22T-8 -44M8 -4Q-2 -16 8 -26T8 -46', {
        stroke: main[0],
        thick: 4,
        opacity: 0.7,
      }),
    ),
  ],
  mapleInFront: ({ main, trim }) => [
    card(
      [0, 0, 0],
      260,
      240,
      () =>
        path('M30 20Q-20 -90 -104 -128M0 -60Q-10 -120 20 -176M-44 -100Q-90 -90 -120 -60', {
          stroke: '#6d4436',
          thick: 7,
        }) +
        [
          [-108, -126, 1.3, -50],
          [-66, -122, 1.1, 10],
          [-104, -54, 1.1, -110],
          [-84, -82, 1, -140],
          [22, -174, 1.4, 12],
          [-6, -132, 1.2, -40],
          [38, -128, 1.2, 60],
          [-26, -66, 1.3, -100],
          [30, -70, 1.4, 80],
          [-10, -20, 1.4, -70],
        ]
          .map(([x, y, size, turn], i) =>
            mapleLeaf(x!, y!, size!, turn!, [main[1], trim[1], main[0]][i % 3]!),
          )
          .join(''),
    ),
  ],

  deck: ({ main, trim, accent }) => [
    ...POSTS.map((x) => block([x, 0, DEEP - 8], [20, 16, 16], trim, 1)),
    block([0, 12, 0], [2 * HALF + 6, 9, 2 * DEEP + 18], trim, 1),
    ...along(16, 2 * HALF).map((x, i) =>
      block([x, 21, 0], [23, 5, 2 * DEEP + 20], i % 3 ? main : [main[0], main[0], main[1]], 1),
    ),
    ...POSTS.map((x) => block([x, 12, DEEP + 10], [8, 9, 2], accent, 1)),
    block([0, 0, DEEP + 26], [90, 12, 26], main, 1),
  ],
  bambooDeck: ({ main, trim }) => [
    ...along(9, 2 * HALF).map((x, i) => ball([x, 0, DEEP - 2], 17 + (i % 3) * 3, trim, 0.5)),
    ...along(9, 2 * DEEP + 16).map((z, i) =>
      block([0, 17, z], [2 * HALF + 10, 9, 15], i % 2 ? main : [main[0], main[0], main[1]], 4),
    ),
    ball([-20, 0, DEEP + 26], 26, trim, 0.3),
    ball([30, 0, DEEP + 30], 22, trim, 0.3),
  ],
  stoneDeck: ({ main, trim, accent }) => [
    block([0, 0, 0], [2 * HALF + 20, 13, 2 * DEEP + 26], main, 2),
    block([0, 13, 0], [2 * HALF + 4, 13, 2 * DEEP + 14], trim, 2),
    block([0, 26, 0], [2 * HALF - 10, 0.6, 2 * DEEP], ['#dfe8b8', '#cbd79c', '#a3b478'], 0.3),
    ...along(9, 2 * HALF).map((x) => drum([x, 15, DEEP + 7], 6, 8, accent)),
    block([0, 0, DEEP + 26], [100, 13, 26], trim, 2),
  ],
  paperWalls: walls((x, _, { main, trim }) => [
    block([x, 0, -DEEP + 6], [86, BEAM - 9, 4], main, 0.5),
    ...[-40, -13, 13, 40].map((at) => block([x + at, 0, -DEEP + 9], [4, BEAM - 9, 2], trim, 0.4)),
    ...[0, 36, 68, 100, 132].map((y) => block([x, y, -DEEP + 9], [84, y ? 3.4 : 20, 2], trim, 0.4)),
  ]),
  bambooWalls: walls((x, i, { main, trim, accent }) => [
    ...along(8, 88).map((at, k) =>
      drum([x + at, 0, -DEEP + 6], 5.4, i % 3 ? 96 : BEAM - 10, k % 2 ? main : trim),
    ),
    ...[26, 78].map((y) => block([x, y, -DEEP + 12], [90, 5, 3], accent, 2)),
  ]),
  /** A branch in blossom runs over all four panels. */
  paintedWalls: walls((x, i, { main, trim, accent }) => [
    block([x, 0, -DEEP + 6], [88, BEAM - 9, 4], main, 0.5),
    block([x - 44, 0, -DEEP + 9], [5, BEAM - 9, 2], trim, 0.4),
    card(
      [x, 30, -DEEP + 10],
      88,
      116,
      () =>
        path(i % 2 ? 'M-42 -58Q-10 -70 42 -44M0 -62L16 -90' : 'M-42 -44Q0 -20 42 -58M4 -34L-10 -76', {
          stroke: trim[1],
          thick: 5,
        }) +
        [
          [-30, -52],
          [-8, -74],
          [14, -88],
          [28, -50],
          [2, -34],
          [-22, -30],
        ]
          .map(
            ([px, py], k) =>
              disc(px!, py!, 6 + (k % 3) * 1.6, { fill: accent[k % 2] }) +
              disc(px!, py!, 2, { fill: '#fff3c0' }),
          )
          .join(''),
    ),
  ]),

  rocker: ({ main, trim, accent }) =>
    moved(
      [
        card([0, 0, 24], 110, 20, () => path('M-50 -14Q0 10 50 -14', { stroke: trim[1], thick: 7 })),
        card([0, 0, -20], 110, 20, () => path('M-50 -14Q0 10 50 -14', { stroke: trim[2], thick: 7 })),
        ...legs(54, 50, 44, trim, 5),
        block([0, 42, 0], [60, 7, 54], main, 2),
        block([0, 49, 2], [52, 9, 46], accent, 4),
        ...along(5, 52).map((x) => block([x, 48, -24], [5, 62, 4], main, 1)),
        block([0, 106, -24], [62, 14, 6], main, 5),
        ...[-1, 1].map((side) => block([side * 31, 66, 0], [7, 5, 52], trim, 2)),
        block([0, 58, -16], [42, 34, 10], accent, 5),
      ],
      [-4, 0, 6],
    ),
  basketChair: ({ main, trim, accent }) =>
    moved(
      [
        drum([0, 0, 0], 30, 22, trim, 22),
        drum([0, 20, 0], 28, 24, main, 50),
        card(
          [0, 36, -10],
          120,
          90,
          (ink) =>
            path('M-52 0Q-60 -82 0 -84Q60 -82 52 0Z', {
              fill: ink.down(main[0], main[1]),
              stroke: trim[1],
              thick: 6,
            }) +
            path('M-30 -4L-38 -62M-10 -4L-14 -78M10 -4L14 -78M30 -4L38 -62', {
              stroke: trim[1],
              thick: 3,
              opacity: 0.6,
            }),
        ),
        drum([0, 43, 6], 42, 10, accent),
        block([0, 52, -2], [40, 30, 11], ['#fffdf2', '#f3e6c4', '#cdb78c'], 6),
      ],
      [-4, 0, 6],
    ),
  swingChair: ({ main, trim, accent }) =>
    moved(
      [
        ...[-44, 44].map((x) => drum([x, 60, 0], 1.3, BEAM - 62, trim)),
        block([0, 36, 0], [104, 7, 46], main, 3),
        block([0, 43, -20], [104, 46, 6], main, 4),
        ...along(5, 96).map((x) => dot(x, 62, -16, accent)),
        ...[-48, 48].map((x) => block([x, 43, 0], [6, 24, 44], trim, 2)),
        block([0, 43, 2], [88, 9, 38], accent, 4),
        block([-24, 51, -8], [34, 28, 10], trim, 5),
      ],
      [-4, 0, 6],
    ),
  bonsais: ({ main, trim, accent }) =>
    [-122, 122].flatMap((x, i) => [
      ...moved(legs(34, 34, 34, trim, 4), [x, 0, 20]),
      block([x, 33, 20], [40, 4, 40], trim, 1),
      block([x, 37, 20], [40, 13, 26], main, 3),
      card([x, 50, 20], 60, 60, () =>
        path(i ? 'M0 0Q-16 -14 -2 -26Q12 -36 0 -50' : 'M0 0Q16 -14 2 -26Q-12 -36 2 -50', {
          stroke: trim[1],
          thick: 6,
        }),
      ),
      leaves(x - 15, 68, 22, 14, accent, [], 2),
      leaves(x + 15, 74, 22, 15, accent, [], 3),
      leaves(x, 92, 24, 18, accent, [], 4),
    ]),
  bamboos: ({ main, trim, accent }) =>
    [-124, 124].flatMap((x, i) => [
      drum([x, 0, 20], 17, 36, main, 23),
      ...[-9, 0, 9].flatMap((at, k) =>
        [0, 1, 2].map((n) => drum([x + at, 36 + n * (24 + k * 3), 20], 3.2, 23 + k * 3, trim)),
      ),
      ...[-16, 2, 18].map((at, k) => leaves(x + at, 78 + k * 12, 24, 13, accent, [], k + i)),
    ]),
  orchids: ({ main, trim, accent }) =>
    [-124, 124].flatMap((x, i) => [
      drum([x, 0, 20], 15, 40, main, 21),
      drum([x, 14, 20], 18.6, 9, trim),
      card(
        [x, 38, 22],
        70,
        80,
        () =>
          path('M0 0Q-26 -16 -28 -4M0 0Q26 -16 28 -4', { stroke: leaf[1], thick: 8 }) +
          [-1, 1]
            .map(
              (side) =>
                path(`M0 0Q${side * 2} -50 ${side * 26} -62`, { stroke: leaf[2], thick: 3 }) +
                [
                  [4, -34],
                  [12, -52],
                  [26, -62],
                ]
                  .map(
                    ([px, py], k) =>
                      disc(side * px!, py!, 8, { fill: accent[(k + i) % 2] }) +
                      disc(side * px!, py!, 2.6, { fill: '#b43e6c' }),
                  )
                  .join(''),
            )
            .join(''),
      ),
    ]),
  roundColumns: columns((x, { main, trim, accent }) => [
    drum([x, 0, DEEP], 11, 8, accent),
    drum([x, 8, DEEP], 8, BEAM - 8, main),
    drum([x, 14, DEEP], 8.6, 5, trim),
    drum([x, BEAM - 12, DEEP], 8.6, 5, trim),
  ]),
  caneColumns: columns((x, { main, trim, accent }) => [
    ...[-5, 5].flatMap((at, k) => [0, 1, 2, 3].map((n) => drum([x + at, n * 41 + k * 3, DEEP], 5, 40, main))),
    ...[40, 120].map((y) => drum([x, y, DEEP + 1], 11, 6, trim)),
    leaves(x + 6, 122, DEEP + 12, 10, accent, [], Math.abs(x)),
  ]),
  squareColumns: columns((x, { main, trim, accent }) => [
    block([x, 0, DEEP], [20, 22, 18], trim, 2),
    block([x, 22, DEEP], [12, BEAM - 22, 12], main, 1),
    block([x, 78, DEEP], [14, 5, 14], accent, 1),
    block([x, BEAM - 16, DEEP], [34, 9, 12], trim, 3),
    block([x, BEAM - 8, DEEP], [50, 8, 12], trim, 3),
  ]),
  carvedBeams: beams(({ trim, accent }) => [
    ...along(17, 2 * HALF).map((x, i) =>
      block([x, BEAM + 3, DEEP + 7], [12, 7, 2], i % 2 ? trim : accent, 1),
    ),
    ...POSTS.slice(0, -1).map((x, i) =>
      card([(x + POSTS[i + 1]!) / 2, BEAM - 22, DEEP], 116, 24, () =>
        path('M-56 -22V-4Q-44 -6 -38 -16Q-18 -10 0 -14Q18 -10 38 -16Q44 -6 56 -4V-22Z', { fill: accent[1] }),
      ),
    ),
  ]),
  caneBeams: beams(({ trim, accent }) => [
    block([0, BEAM - 16, DEEP], [2 * HALF + 12, 6, 6], trim, 3),
    ...along(24, 2 * HALF).map((x) => drum([x, BEAM - 12, DEEP], 2.6, 14, accent)),
  ]),
  cloudBeams: beams(({ trim, accent }) => [
    ...along(9, 2 * HALF).map((x) =>
      card([x, BEAM - 14, DEEP + 8], 40, 26, () =>
        path('M-18 -12Q-18 -22 -8 -21Q0 -28 8 -21Q18 -22 18 -12Q9 -6 0 -12Q-9 -6 -18 -12Z', {
          fill: trim[0],
          stroke: accent[1],
          thick: 2,
        }),
      ),
    ),
  ]),
  tiledRoof: ({ main, trim, accent }) => [
    block([0, BEAM + 12, 0], [2 * HALF + 10, 6, 2 * DEEP], accent, 1),
    roof(BEAM + 14, DEEP + 8, 2 * HALF + 60, 52, main, trim, 'tiles'),
  ],
  strawRoof: ({ main, trim, accent }) => [
    block([0, BEAM + 12, 0], [2 * HALF + 10, 6, 2 * DEEP], accent, 1),
    roof(BEAM + 16, DEEP + 8, 2 * HALF + 44, 56, main, trim, 'straw'),
    ...along(5, 220).map((x) => block([x, BEAM + 70, DEEP + 9], [7, 14, 3], accent, 1)),
  ],
  doubleRoof: ({ main, trim, accent }) => [
    block([0, BEAM + 12, 0], [2 * HALF + 10, 6, 2 * DEEP], trim, 1),
    roof(BEAM + 14, DEEP + 8, 2 * HALF + 56, 30, main, accent, 'tiles'),
    block([0, BEAM + 44, DEEP + 4], [190, 12, 4], trim, 1),
    roof(BEAM + 54, DEEP + 9, 250, 26, main, accent, 'tiles'),
  ],
  bells: chimes(({ main, accent }, x, i) => [
    drum([x, BEAM - 42 - (i % 2) * 10, DEEP + 6], 2.4, 24 + (i % 2) * 10, i % 2 ? accent : main),
    ...(i === 1 ? [drum([x, BEAM - 66, DEEP + 7], 9, 10, main, 4)] : []),
  ]),
  canes: chimes(({ main, trim, accent }, x, i) => [
    drum([x, BEAM - 50 + i * 7, DEEP + 6], 3.6, 32 - i * 7, i === 1 ? accent : main),
    ...(i === 1 ? [block([x, BEAM - 70, DEEP + 7], [12, 16, 2], trim, 2)] : []),
  ]),
  /** A strip of paper below each bell catches the wind. */
  glassBells: chimes(({ main, trim, accent }, x, i) =>
    i === 1
      ? [
          ball([x, BEAM - 42, DEEP + 6], 13, main, 0.9),
          dot(x, BEAM - 32, DEEP + 20, accent),
          block([x, BEAM - 76, DEEP + 7], [9, 30, 1], trim, 0.5),
          block([x, BEAM - 74, DEEP + 8], [9, 8, 1], accent, 0.5),
        ]
      : [],
  ),

  roundPond: ({ main, trim, accent }) => [
    drum([0, 0, 0], 126, 3, trim),
    drum([0, 3, 0], 116, 1, main),
    drum([0, 4, 0], 108, 0.6, water),
    koi(-44, 40, accent[1]),
    koi(34, 62, '#ffffff', -1),
    koi(58, 14, accent[0]),
    ...lily(-70, -4, ['#ffffff', '#ffd9dc', '#f8aebb']),
  ],
  squarePond: ({ main, trim, accent }) => [
    block([0, 0, 0], [236, 9, 190], main, 2),
    block([0, 9, 0], [212, 0.6, 166], water, 0.2),
    ...[-112, 112].flatMap((x) => [-86, 86].map((z) => block([x, 0, z], [18, 16, 18], trim, 2))),
    ...moved([koi(-40, 50, accent[1]), koi(46, 60, '#e0663e', -1), ...lily(70, 10, accent)], [0, 5, 0]),
  ],
  gourdPond: ({ main, trim, accent }) => [
    drum([-40, 0, 0], 88, 7, main),
    drum([66, 0, 10], 62, 7, main),
    drum([-40, 7, 0], 78, 0.5, trim),
    drum([66, 7, 10], 52, 0.5, trim),
    drum([-40, 7.6, 0], 74, 0.4, water),
    drum([66, 7.6, 10], 48, 0.4, water),
    ...moved([koi(-60, 44, '#f2705f'), koi(64, 36, '#f5c44e', -1), ...lily(-30, 0, accent)], [0, 3, 0]),
  ],
  redBridge: ({ main, trim, accent }) => bridge(main, trim, accent, 'rails'),
  caneBridge: ({ main, trim, accent }) => [
    ...[-88, -30, 30, 88].map((x) => drum([x, 0, 0], 5, 34, trim)),
    ...along(16, 230).map((x, i) => block([x, 30, 0], [13, 6, 50], i % 2 ? main : accent, 3)),
    ...[-108, -36, 36, 108].map((x) => drum([x, 34, 24], 4, 36, main)),
    block([0, 62, 24], [232, 7, 7], main, 3),
    block([0, 46, 24], [224, 4, 4], trim, 2),
  ],
  stoneBridge: ({ main, trim, accent }) => bridge(main, trim, accent, 'stone'),
  mossyStones: ({ main, trim }) =>
    [
      [-112, 40, 20],
      [-84, 82, 15],
      [-40, 104, 22],
      [20, 110, 16],
      [66, 92, 24],
      [106, 56, 18],
    ].flatMap(([x, z, r], i) => [
      ball([x!, 0, z!], r!, main, 0.62),
      ...(i % 2 ? [] : [leaves(x! - 4, r! * 0.8, z! + r!, r! * 0.5, trim, [], i)]),
    ]),
  stackedStones: ({ main, trim, accent }) =>
    [
      [-112, 74],
      [10, 106],
      [112, 74],
    ].flatMap(([x, z], i) =>
      [24, 18, 13, 8].map((r, k) =>
        ball([x!, [0, 16, 29, 39][k]!, z!], r - (i % 2) * 2, [main, trim, accent][(k + i) % 3]!, 0.42),
      ),
    ),
  turtles: ({ main, trim, accent }) =>
    [
      [-98, 80, 1],
      [-14, 108, 0.8],
      [100, 76, 0.9],
    ].flatMap(([x, z, size], i) => [
      ball([x!, 0, z!], 27 * size!, i % 2 ? accent : trim, 0.3),
      ball([x! + 30 * size!, 0, z! - 4], 12 * size!, main, 0.4),
      prop('turtle', x!, 9 * size!, z! + 4, 40 * size!),
    ]),

  pine: ({ main, trim, accent }) => [
    trunk(trim, 'M0 -30Q-26 -60 0 -92Q20 -118 4 -150M-8 -70Q-44 -80 -70 -104M8 -100Q44 -96 72 -116'),
    ...[
      [-78, 104, 40],
      [-34, 110, 30],
      [80, 114, 42],
      [34, 118, 28],
      [4, 152, 46],
      [-22, 168, 28],
    ].flatMap(([x, y, r], i) => [
      card([x!, y!, i], r! * 2.6, r! * 1.1, (ink) =>
        path(
          `M${-r! * 1.15} 0Q${-r! * 1.3} ${-r! * 0.5} ${-r! * 0.6} ${-r! * 0.6}Q0 ${-r! * 1.15} ${r! * 0.6} ${-r! * 0.6}Q${r! * 1.3} ${-r! * 0.5} ${r! * 1.15} 0Q0 ${r! * 0.24} ${-r! * 1.15} 0Z`,
          { fill: ink.down(i % 2 ? accent[0] : main[0], main[1], main[2]) },
        ),
      ),
    ]),
  ],
  plumTree: ({ main, trim, accent }) => [
    trunk(trim, 'M0 -30Q4 -70 -2 -110M0 -70Q-34 -80 -60 -110M0 -80Q36 -90 60 -114', 14),
    leaves(-62, 92, 0, 48, main, [accent[1], accent[1], accent[1]], 5),
    leaves(62, 96, 1, 48, main, [accent[1], accent[1], accent[1]], 8),
    leaves(0, 124, 2, 60, main, [accent[1], accent[0], accent[1], accent[1]], 2),
  ],
  cherryTree: ({ main, trim, accent }) => [
    trunk(trim, 'M0 -30Q20 -64 -2 -96Q-14 -120 0 -140M8 -66Q-34 -82 -72 -98M6 -80Q44 -80 78 -108'),
    leaves(-86, 90, 0, 40, main, [accent[0], accent[0]], 5),
    leaves(88, 94, 0, 42, main, [accent[0], accent[0]], 8),
    leaves(-44, 112, 1, 46, [main[0], main[0], main[1]], [accent[0], main[2]], 3),
    leaves(46, 118, 1, 46, [main[0], main[0], main[1]], [accent[0], main[2]], 6),
    leaves(0, 140, 2, 50, main, [accent[0], accent[0], accent[0]], 2),
    card([0, 0, 30], 200, 16, () =>
      along(15, 190)
        .map((x, i) => oval(x, -3 - ((i * 5) % 9), 4, 2.4, { fill: main[i % 2] }))
        .join(''),
    ),
  ],
  redLanterns: onTwigs(({ main, trim, accent }, x, y, i) => [
    ...lamp(x, y - 24, 34, 12 + (i % 2) * 2, main, trim),
    drum([x, y - 42, 34], 1.6, 14, accent),
  ]),
  /** Ribbons with wishes. */
  wishes: onTwigs(({ main, trim, accent }, x, y, i) => [
    ...[-12, 0, 12].map((at, k) =>
      block(
        [x + at, y - 30 - ((k + i) % 3) * 7, 34],
        [8, 32, 1],
        [main, accent, ['#ff9f8a', '#f2705f', '#c2474a'] as const][(k + i) % 3]!,
        0.5,
      ),
    ),
    block([x, y, 34], [34, 3, 3], trim, 1),
    glow([x, y - 10, 36], 26),
  ]),
  /** Birds of folded paper. */
  cranes: onTwigs(({ main, trim, accent }, x, y, i) =>
    [0, 1].map((k) =>
      card(
        [x + k * 5, y - 14 - k * 26, 34],
        40,
        26,
        () =>
          path('M-16 -2L0 -10L16 -2L4 2L0 8L-4 2Z', { fill: [main[0], trim[0], accent[0]][(i + k) % 3] }) +
          path('M-2 -8L-8 -22L6 -8Z', { fill: [main[2], trim[1], accent[1]][(i + k) % 3] }),
      ),
    ),
  ),

  redPavilion: pavilion(
    (x, z, { main, accent }) => [
      drum([x, 14, z], 7, 150, main),
      drum([x, 20, z], 8, 5, accent),
      drum([x, 150, z], 8, 5, accent),
    ],
    ({ main, trim, accent }) => [
      ...along(7, 118).map((x) => block([x, 14, -66], [4, 38, 4], main, 0.6)),
      block([0, 50, -66], [124, 6, 6], main, 1),
      block([0, 158, 14], [226, 10, 10], main, 1),
      roof(164, 36, 276, 62, trim, accent, 'tiles'),
      ball([0, 228, 36], 10, accent),
      ...lamp(0, 128, 26, 11, ['#ff9f8a', '#f2705f', '#c2474a'], accent),
    ],
  ),
  strawPavilion: pavilion(
    (x, z, { main, accent }) => [
      drum([x, 14, z], 5.5, 150, main),
      drum([x + (x < 0 ? 9 : -9), 14, z], 4.5, 140, main),
      drum([x, 60, z + 1], 10, 5, accent),
    ],
    ({ main, trim, accent }) => [
      ...along(11, 130).map((x) => drum([x, 14, -68], 5, 54, main)),
      block([0, 152, 14], [230, 8, 8], accent, 3),
      roof(156, 36, 262, 76, trim, main, 'straw'),
      ...lamp(0, 122, 26, 11, paper, accent),
    ],
  ),
  /** A pavilion whose back wall shows a full moon behind a branch in blossom. */
  moonPavilion: pavilion(
    (x, z, { main }) => [block([x, 14, z], [13, 150, 13], main, 2)],
    ({ main, trim, accent }) => [
      card(
        [0, 14, -64],
        190,
        150,
        (ink) =>
          disc(0, -66, 66, { fill: ink.down('#fff6cf', '#ffe6a8'), stroke: trim[1], thick: 8 }) +
          path('M-60 -40Q-20 -60 8 -52Q40 -44 54 -70M8 -52L20 -84', { stroke: '#6b4a58', thick: 5 }) +
          [
            [-34, -54],
            [-8, -62],
            [20, -86],
            [36, -54],
            [52, -72],
          ]
            .map(([x, y]) => disc(x!, y!, 7, { fill: '#f8aebb' }))
            .join(''),
      ),
      block([0, 156, 14], [232, 11, 11], main, 2),
      roof(164, 36, 272, 36, trim, accent, 'tiles'),
      roof(198, 38, 150, 32, trim, accent, 'tiles'),
    ],
  ),
  peonies: flowerBed(
    ({ main }) => along(9, 216).map((x, i) => ball([x, 0, 16], 13 + (i % 3) * 2, main, 0.6)),
    ({ accent }, x, i) => [
      card(
        [x, 18 + (i % 2) * 12, 4],
        30,
        30,
        () =>
          disc(0, -11, 11, { fill: accent[i % 2] }) +
          disc(-3, -12, 7, { fill: accent[0] }) +
          disc(1, -10, 3.4, { fill: '#fff3c0' }),
      ),
    ],
  ),
  sunBed: flowerBed(
    ({ main }) => along(14, 216).map((x, i) => drum([x, 0, 18], 7.4, 18 + (i % 2) * 5, main)),
    (_, x, i) => [prop(i % 2 ? 'sunflower' : 'blossom', x, 14 + (i % 2) * 14, 4, 34)],
  ),
  irises: flowerBed(
    ({ main, trim }) => [block([0, 0, 18], [218, 14, 9], main, 2), block([0, 13, 18], [222, 4, 12], trim, 1)],
    (_, x, i) => [prop(i % 2 ? 'hyacinth' : 'tulip', x, 14 + (i % 3) * 6, 4, 40)],
  ),
  stoneLamps: ({ main, trim }) =>
    [-84, 84].flatMap((x) => [
      drum([x, 0, 0], 19, 9, main),
      drum([x, 9, 0], 8, 38, main, 7),
      drum([x, 47, 0], 9, 7, main, 18),
      block([x, 54, 0], [22, 20, 22], warm, 2),
      ...[-11, 11].map((at) => block([x + at, 54, 10], [4, 20, 4], main, 0.5)),
      drum([x, 74, 0], 27, 13, main, 7),
      ball([x, 86, 0], 6, trim),
      glow([x, 64, 12], 46),
    ]),
  caneLamps: ({ main, trim, accent }) =>
    [-84, 84].flatMap((x) => [
      block([x, 0, 0], [34, 8, 30], accent, 2),
      block([x, 8, 0], [28, 74, 24], [warm[0], trim[0], warm[2]], 2),
      card(
        [x, 8, 14],
        40,
        78,
        () =>
          path('M-14 0V-74M14 0V-74M0 0V-74', { stroke: main[2], thick: 4 }) +
          path('M-14 -18H14M-14 -37H14M-14 -56H14', { stroke: main[2], thick: 2.6 }),
      ),
      block([x, 82, 0], [42, 7, 36], accent, 3),
      glow([x, 46, 14], 52),
    ]),
  ballLamps: ({ main, trim, accent }) =>
    [-84, 84].flatMap((x, i) => [
      drum([x, 0, 0], 14, 5, trim),
      drum([x, 5, 0], 2.6, 42, trim),
      ...lamp(x, 48, 0, 19, i ? main : accent, trim),
    ]),
  redPots: ({ main, trim, accent }) =>
    [-22, 22].flatMap((x, i) => [
      drum([x, 0, i * 12], 13, 26 + i * 8, main, 19),
      drum([x, 12, i * 12], 17, 4, trim),
      leaves(x, 24 + i * 8, i * 12 + 3, 21, leaf, [accent[0], accent[0], accent[1]], i + 3),
    ]),
  jars: ({ main, trim }) => [
    ball([-20, 0, 0], 19, main, 0.95),
    drum([-20, 32, 0], 9, 7, trim, 12),
    drum([20, 0, 12], 16, 24, trim, 20),
    ...[-27, -14].map((x, i) => prop('sunflower', x, 32 + i * 8, 4, 34)),
    leaves(20, 20, 16, 19, fresh, ['#f2b53c', '#ffdc7a'], 4),
  ],
  porcelain: ({ main, trim, accent }) =>
    [-22, 22].flatMap((x, i) => [
      drum([x, 0, i * 12], 10, 20, main, 19),
      drum([x, 20, i * 12], 19, 16, main, 12),
      drum([x, 17, i * 12], 19.4, 5, trim),
      leaves(x, 32, i * 12 + 3, 19, leaf, [accent[0], accent[1], accent[0], accent[1]], i + 6),
    ]),
  lowTable: ({ main, trim, accent }) => [
    ...legs(88, 54, 34, trim, 9),
    block([0, 33, 0], [98, 7, 62], main, 2),
    block([0, 35, 31], [92, 3, 1], accent, 0.5),
  ],
  rootTable: ({ main, trim, accent }) => [
    ball([0, 0, 0], 30, trim, 0.55),
    drum([0, 28, 0], 46, 12, accent),
    drum([0, 39, 0], 44, 1, main),
    drum([0, 40, 0], 26, 0.4, accent),
    drum([0, 40.3, 0], 20, 0.4, main),
  ],
  roundTable: ({ main, trim, accent }) => [
    drum([0, 0, 0], 26, 5, trim),
    drum([0, 5, 0], 10, 28, trim, 18),
    drum([0, 33, 0], 50, 7, main),
    drum([0, 35, 0], 50.6, 2.6, accent),
  ],
  squareCushions: seats((_, paint) => [
    block([0, 0, 0], [38, 10, 32], paint, 5),
    ball([0, 8, 0], 2.4, paint),
  ]),
  strawCushions: seats((_, paint) => [
    drum([0, 0, 0], 20, 8, paint),
    drum([0, 8, 0], 14, 0.6, paint),
    drum([0, 8.5, 0], 7, 0.6, paint),
  ]),
  petalCushions: seats((_, paint) => [
    ...[0, 72, 144, 216, 288].map((turn) =>
      ball([12 * Math.cos((turn * Math.PI) / 180), 0, 9 * Math.sin((turn * Math.PI) / 180)], 11, paint, 0.46),
    ),
    ball([0, 5, 0], 6, warm, 0.5),
  ]),
  ironPot: ({ main, trim, accent }) => [
    ball([0, 0, -4], 14, main, 0.8),
    card(
      [0, 12, -4],
      50,
      30,
      () =>
        path('M-12 -6Q0 -30 12 -6', { stroke: accent[1], thick: 3.4 }) +
        path('M12 2L24 -8', { stroke: main[1], thick: 6 }),
    ),
    ball([0, 21, -4], 3, accent),
    ...[-32, 30, 6].map((x, i) => cup(x, i === 2 ? 18 : 4, trim)),
  ],
  clayPot: ({ main, trim, accent }) => [
    drum([0, 0, -4], 15, 18, main, 10),
    card(
      [0, 6, -4],
      60,
      30,
      () =>
        path('M12 -4L28 -14', { stroke: main[1], thick: 6 }) +
        path('M-13 -10H-28', { stroke: trim[1], thick: 5 }),
    ),
    drum([0, 18, -4], 9, 3, trim),
    ...[-33, 30, 4].map((x, i) => cup(x, i === 2 ? 18 : 4, accent)),
  ],
  chinaPot: ({ main, trim, accent }) => [
    ball([0, 0, -4], 14, main, 0.95),
    drum([0, 11, -4], 14.4, 3.4, trim),
    ball([0, 25, -4], 3.4, accent),
    card(
      [0, 6, -6],
      70,
      30,
      () =>
        path('M12 -4Q22 -6 26 -18', { stroke: main[1], thick: 5 }) +
        path('M-13 -2Q-30 -10 -13 -18', { stroke: trim[1], thick: 3.6 }),
    ),
    ...[-32, 31, 6].map((x, i) => cup(x, i === 2 ? 18 : 4, i ? main : accent)),
  ],
};

/** A flat dot that faces the viewer. */
function dot(x: number, y: number, z: number, paint: Paint): Solid {
  return card(
    [x, y, z],
    14,
    14,
    () => disc(0, -6, 6, { fill: paint[1] }) + disc(0, -6, 2.4, { fill: '#fff3c0' }),
  );
}

/** One high arch, of wood with a railing or of stone. */
function bridge(main: Paint, trim: Paint, accent: Paint, kind: 'rails' | 'stone'): Solid[] {
  const rise = (x: number) => 40 * (1 - (x / 118) ** 2);
  return [
    ...along(19, 232).map((x, i) =>
      block([x, rise(x), 0], [13.5, 7, 52], i % 2 ? main : [main[0], main[0], main[1]], 1),
    ),
    card([0, 0, 27], 260, 120, (ink) => {
      const arch = (up: number) => `M-118 ${-up}Q0 ${-80 - up} 118 ${-up}`;
      if (kind === 'stone')
        return (
          path('M-124 0V-22Q0 -112 124 -22V0H92Q0 -74 -92 0Z', {
            fill: ink.down(main[0], main[1], main[2]),
          }) +
          path('M-124 -24Q0 -114 124 -24', { stroke: trim[1], thick: 9 }) +
          path('M-70 -17L-80 -44M-38 -32L-44 -62M0 -37V-68M38 -32L44 -62M70 -17L80 -44', {
            stroke: accent[1],
            thick: 3,
          })
        );
      return (
        path(arch(2), { stroke: trim[1], thick: 9 }) +
        path(arch(22), { stroke: main[1], thick: 4 }) +
        path(arch(38), { stroke: main[1], thick: 7 }) +
        [-116, -62, 0, 62, 116]
          .map((x) => {
            const y = -rise(x);
            return box(x - 4, y - 46, 8, 48, 2, { fill: main[2] }) + disc(x, y - 48, 6, { fill: accent[1] });
          })
          .join('')
      );
    }),
  ];
}
