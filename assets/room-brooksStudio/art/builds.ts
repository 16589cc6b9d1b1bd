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
  withoutShadow,
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { window } from '#tools/art/rooms/builds/windows';
import { disc, group, type Ink, oval, path, round, starPath } from '#tools/art/ui/draw';

const leaf: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const clay: Paint = ['#e0a58a', '#bd7a60', '#8c5244'];
const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];
const chalk: Paint = ['#ffffff', '#f6f1e8', '#d3c8b8'];
const OUTSIDE = { view: 'garden', width: 190, height: 112 } as const;

/**
 * The roof slopes down to the right: the height of its lower edge, and how far it rises and reaches to the
 * left from there. In centimetres.
 */
const ROOF = { foot: 141, rise: 195, run: 215 };

/** A part of the roof between two heights, given as shares of its slope, and two depths. */
const onRoof = (
  low: number,
  high: number,
  back: number,
  front: number,
  draw: (ink: Ink, d: string) => string,
): Solid => ({
  at: [-ROOF.run / 2, ROOF.foot, (back + front) / 2],
  size: [ROOF.run, ROOF.rise, front - back],
  draw({ ink, to }) {
    const corner = (share: number, z: number) =>
      to(-share * ROOF.run, ROOF.foot + share * ROOF.rise, z)
        .map(round)
        .join(' ');
    return draw(
      ink,
      `M${corner(low, back)}L${corner(high, back)}L${corner(high, front)}L${corner(low, front)}Z`,
    );
  },
});

/** A potter's wheel without its disc. */
const wheelTable = ({ main, trim }: Kit): Solid[] => [
  ...legs(76, 54, 46, trim, 7),
  block([0, 44, 0], [82, 9, 60], main, 3),
  drum([0, 53, 0], 5, 8, trim),
];

/** Where the two panes of the skylight begin and end, in centimetres from the back wall. */
const PANES = [
  [60, 150],
  [164, 254],
] as const;

/** A pot made on the wheel: heights and radii from the foot up. */
const thrown = (
  x: number,
  y: number,
  z: number,
  size: number,
  paint: Paint,
  line: readonly (readonly [number, number])[],
): Solid[] =>
  line.slice(1).map(([top, radius], i) => {
    const [from, before] = line[i]!;
    return drum([x, y + from * size, z], before * size, (top - from) * size, paint, radius * size);
  });

const vase = [
  [0, 8],
  [6, 12],
  [20, 17],
  [32, 10],
  [40, 7],
  [46, 11],
] as const;
const jug = [
  [0, 9],
  [16, 13],
  [26, 12],
  [34, 9],
] as const;
const bowl = [
  [0, 7],
  [12, 16],
] as const;

const kiln =
  (body: (kit: Kit) => Solid[], aboveDoor: (kit: Kit) => string = () => ''): Build =>
  (kit) => [
    ...body(kit),
    card(
      [0, 30, 46],
      80,
      70,
      (ink) =>
        path('M-32 0V-32A32 32 0 0 1 32 -32V0Z', {
          fill: kit.isOld ? '#5b5058' : ink.down('#ffcf6e', '#ff8d45', '#c2474a'),
          stroke: kit.accent[1],
          thick: 8,
        }) + aboveDoor(kit),
    ),
    ...(kit.isOld ? [] : [glow([0, 56, 52], 84, '#ffa552')]),
  ];

const workTable =
  (foot: (kit: Kit) => Solid[]): Build =>
  (kit) => [...foot(kit), block([0, 69, 0], [156, 6, 70], kit.main, 2)];

const board =
  (tools: readonly string[], shape: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...shape(kit),
    ...(kit.isOld ? [] : tools.map((name, i) => prop(name, -42 + (i % 4) * 28, i < 4 ? 40 : 6, 6, 27))),
  ];

const hooks =
  (apron: (kit: Kit, i: number) => string): Build =>
  (kit) => [
    block([0, 74, 2], [112, 8, 4], kit.trim, 1.5),
    ...[-36, 0, 36].flatMap((x, i) => [
      ball([x, 71, 5], 3, kit.trim),
      card([x, 2, 6], 40, 70, () => apron(kit, i)),
    ]),
  ];

/** An apron with a loop for the neck, a bib, and loose ends on both sides of the waist. */
const apron = (paint: Paint, pocket: Paint, more = ''): string =>
  path('M-8 -52Q-8 -70 0 -70Q8 -70 8 -52', { stroke: paint[2], thick: 2.4 }) +
  path('M-14 -34Q-18 -28 -16 -14M14 -34Q18 -28 16 -14', { stroke: pocket[1], thick: 2.6 }) +
  path('M-9 -54Q0 -50 9 -54Q9 -40 15 -36L16 -2Q0 4 -16 -2L-15 -36Q-9 -40 -9 -54Z', {
    fill: paint[1],
    stroke: paint[2],
    thick: 1.6,
  }) +
  more +
  path('M-14 -34Q0 -31 14 -34', { stroke: pocket[1], thick: 3 }) +
  path('M-9 -24H9V-10Q0 -6 -9 -10Z', { fill: pocket[1], stroke: paint[2], thick: 1.2 });

const plinths = (kit: Kit, things: (x: number, top: number, i: number) => Solid[]): Solid[] =>
  [
    [-46, 44, -10],
    [2, 66, -18],
    [48, 32, 6],
  ].flatMap(([x, high, z], i) => [
    block([x!, 0, z!], [40, high!, 34], i % 2 ? kit.trim : kit.accent, 2),
    // Only for sorting the things with their plinths; they are still drawn at depth 0.
    ...things(x!, high!, i).map((one) => ({ ...one, at: [one.at[0], one.at[1], one.at[2] + z!] as const })),
  ]);

export const builds: Builds = {
  skylight: ({ main }) =>
    PANES.map(([back, front]) =>
      onRoof(0.16, 0.82, back, front, (ink, d) =>
        path(d, { fill: ink.down('#8fd0f2', '#d9f3fb', '#fff6d6'), stroke: main[1], thick: 8 }),
      ),
    ),
  boards: ({ main, trim }) =>
    PANES.flatMap(([back, front], k) =>
      [0, 1, 2, 3].map((i) =>
        onRoof(
          0.12 + i * 0.19,
          0.28 + i * 0.19,
          back - 4 - ((i + k) % 2) * 8,
          front + 4 + (i % 2) * 6,
          (_, d) => path(d, { fill: (i + k) % 2 ? main[1] : trim[1], stroke: trim[2], thick: 2 }),
        ),
      ),
    ),
  /** A pot taller than a person. */
  giant: ({ main, trim, accent }) => [
    ...thrown(0, 0, 0, 4.1, clay, [
      [0, 7],
      [4, 8],
      [22, 14.5],
      [30, 12],
      [37, 6.5],
      [43, 6],
      [47, 9],
    ]),
    drum([0, 84, 0], 59.5, 16, main, 60),
    drum([0, 62, 0], 53, 5, trim, 54.5),
    drum([0, 104, 0], 59, 5, trim, 57.5),
    card([-30, 84, 53], 100, 16, () =>
      path('M-42 -8q6 -9 12 0t12 0t12 0t12 0t12 0t12 0t12 0', { stroke: accent[0], thick: 4 }),
    ),
    ...[-1, 1].map((side) =>
      card(
        [side * 46, 130, 6],
        50,
        60,
        () =>
          path(`M0 0Q${side * 26} -30 ${-side * 18} -46`, { stroke: clay[2], thick: 12 }) +
          path(`M0 0Q${side * 26} -30 ${-side * 18} -46`, { stroke: clay[0], thick: 5 }),
      ),
    ),
  ],
  barWindow: window.bars(OUTSIDE, 5, 2),
  archWindow: window.arched({ ...OUTSIDE, width: 170, height: 120 }),
  gridWindow: window.bars(OUTSIDE, 8, 4),
  trestle: workTable(({ trim }) =>
    [-54, 54].flatMap((x) =>
      [-24, 24]
        .map((z) => block([x, 0, z], [7, 69, 7], trim, 1))
        .concat(block([x, 24, 0], [5, 6, 48], trim, 1)),
    ),
  ),
  chestTable: workTable(({ main, trim, accent }) => [
    block([0, 4, -4], [144, 65, 56], trim, 2),
    ...along(3, 138).flatMap((x) =>
      [12, 41].flatMap((y) => [
        block([x, y, 24.5], [42, 24, 1.5], accent, 1.5),
        ball([x, y + 9, 26], 3, main),
      ]),
    ),
  ]),
  logTable: workTable(({ trim, accent }) =>
    [-50, 50].flatMap((x) => [drum([x, 0, 0], 21, 69, trim, 17), drum([x, 30, 0], 20.5, 6, accent)]),
  ),
  paints: ({ main, trim, accent }) => [
    prop('artist-palette', -44, 0, 10, 32),
    ...[-10, 8, 26].flatMap((x, i) => [
      drum([x, 0, i * 4], 7, 13, chalk),
      drum([x, 9, i * 4], 7.3, 4, [main, trim, accent][i]!),
    ]),
    drum([52, 0, 0], 9, 18, trim, 11),
    ...[46, 52, 58].map((x, i) => prop('paintbrush', x, 12 + i * 2, 2 + i, 26)),
  ],
  watercolours: ({ main, trim, accent }) => [
    block([-36, 0, 6], [50, 4, 28], trim, 1),
    ...along(4, 44).map((x, i) => block([x - 36, 4, 6], [9, 1.4, 20], [main, accent, warm, leaf][i]!, 0.6)),
    prop('bouquet', 12, 0, -6, 42),
    prop('open-book', 50, 0, 12, 30),
  ],
  inks: ({ main, trim, accent }) => [
    block([-30, 0, 6], [62, 1.4, 40], chalk, 0.4),
    card([-30, 1, 16], 50, 24, () =>
      path('M-18 -4Q-4 -22 16 -16M-2 -16Q4 -6 14 -4', { stroke: '#3a3150', thick: 5 }),
    ),
    ...[22, 40].map((x, i) => drum([x, 0, 8], 7, 11, i ? main : accent, 5)),
    drum([58, 0, -6], 8, 20, trim),
    ...[54, 61].map((x) => prop('paintbrush', x, 14, -4, 28)),
  ],
  boardTools: board(
    [
      'hammer',
      'paintbrush',
      'wrench',
      'scissors',
      'triangular-ruler',
      'crayon',
      'carpentry-saw',
      'screwdriver',
    ],
    ({ main, trim }) => [block([0, 0, 1], [122, 74, 3], main, 2), block([0, 72, 2], [128, 5, 6], trim, 1)],
  ),
  railTools: board(
    [
      'paintbrush',
      'crayon',
      'scissors',
      'screwdriver',
      'hammer',
      'wrench',
      'triangular-ruler',
      'carpentry-saw',
    ],
    ({ main, trim }) =>
      [34, 68].flatMap((y) => [
        block([0, y, 3], [126, 6, 5], main, 2),
        ...along(7, 118).map((x) => ball([x, y - 2, 6], 2.4, trim)),
      ]),
  ),
  boxTools: board(
    [
      'scissors',
      'hammer',
      'crayon',
      'paintbrush',
      'wrench',
      'carpentry-saw',
      'screwdriver',
      'triangular-ruler',
    ],
    ({ main, trim }) => [
      block([0, 0, 0], [122, 74, 3], trim, 2),
      ...along(5, 120).map((x) => block([x + 12, 0, 4], [3, 74, 7], main, 0.6)),
      ...[0, 35, 72].map((y) => block([0, y, 4], [124, 4, 8], main, 1)),
    ],
  ),
  busts: (kit) =>
    plinths(kit, (x, top, i) => [
      drum([x, top, 0], 12, 9, kit.main, 8),
      ball([x, top + 8, 0], 13, kit.main, 1.25),
      card(
        [x, top + 10, 14],
        24,
        30,
        () =>
          path('M-5 -16v.1M5 -16v.1', { stroke: kit.main[2], thick: 3.4 }) +
          path('M-5 -6Q0 -2 5 -6', { stroke: kit.main[2], thick: 2.4 }),
      ),
      i === 1 ? leaves(x, top + 30, 4, 15, leaf, [], 2) : drum([x, top + 34, 0], 12, 6, kit.main, 7),
    ]),
  beasts: (kit) =>
    plinths(kit, (x, top, i) => [
      ball([x, top, 0], 16, kit.main, 0.8),
      ball([x - 9, top + 18, 4], 10, kit.main),
      ...(i === 1 ? [-15, -4] : [-16, -3]).map((dx) =>
        drum([x + dx, top + 34, 4], 3, i === 1 ? 16 : 8, kit.main, 1),
      ),
      card([x - 9, top + 26, 15], 20, 12, () => path('M-4 -2v.1M4 -2v.1', { stroke: '#3a3150', thick: 3.2 })),
      ball([x + 16, top + 10, 0], 5, kit.accent),
    ]),
  rings: (kit) =>
    plinths(kit, (x, top, i) => [
      drum([x, top, 0], 8, 6, kit.accent),
      card([x, top + 5, 2], 50, 56, () =>
        i === 1
          ? disc(0, -23, 18, { stroke: kit.main[1], thick: 9 })
          : path(i ? 'M-12 0Q-22 -26 0 -44Q22 -26 12 0Z' : 'M0 0Q-24 -14 -6 -26Q14 -36 0 -50', {
              stroke: kit.main[1],
              thick: 9,
            }),
      ),
    ]),
  domeOven: kiln(({ main, trim }) => [
    block([0, 0, 0], [124, 26, 88], trim, 3),
    drum([0, 26, 0], 58, 40, main, 54),
    drum([0, 66, 0], 54, 26, main, 34),
    drum([0, 92, 0], 34, 12, main, 14),
    drum([0, 102, -6], 11, 235, trim),
  ]),
  brickOven: kiln(({ main, trim, accent }) => [
    block([0, 0, 0], [122, 112, 84], main, 2),
    ...Array.from({ length: 24 }, (_, i) =>
      block(
        [-50 + (i % 4) * 33 + (Math.floor(i / 4) % 2) * 7, 4 + Math.floor(i / 4) * 18, 42],
        [28, 14, 1.4],
        i % 3 ? trim : accent,
        1.5,
      ),
    ),
    block([0, 112, 0], [132, 9, 92], accent, 2),
    block([0, 121, -14], [46, 216, 40], main, 2),
  ]),
  ironOven: kiln(
    ({ main, trim, accent }) => [
      ...legs(100, 70, 22, trim, 9),
      drum([0, 20, 0], 52, 96, main),
      ...[26, 104].map((y) => drum([0, y, 0], 53.5, 7, accent)),
      drum([0, 116, 0], 55, 9, trim, 30),
      drum([0, 124, 0], 10, 213, trim),
    ],
    ({ trim }) => disc(0, -70, 7, { fill: trim[0] }),
  ),
  stripedAprons: hooks(({ main, accent }, i) =>
    apron(
      i % 2 ? accent : main,
      i % 2 ? main : accent,
      path('M-5 -50V-2M5 -50V-2M-12 -34V-4M12 -34V-4', { stroke: '#ffffff', thick: 2 }),
    ),
  ),
  dottedAprons: hooks(({ main, trim, accent }, i) =>
    apron(
      [main, accent, trim][i]!,
      chalk,
      [-44, -28, -4]
        .flatMap((y) => [-11, 0, 11].map((x) => disc(y < -40 ? x * 0.4 : x, y, 1.9, { fill: '#ffffff' })))
        .join(''),
    ),
  ),
  starAprons: hooks(({ main, accent }, i) =>
    apron(
      i === 1 ? accent : main,
      i === 1 ? main : accent,
      path(starPath(0, -43, 5, 5.5, 2.7), { fill: '#ffffff' }),
    ),
  ),
  clayLamps: ({ main, trim, isOld }) =>
    [-58, 0, 58].flatMap((x, i) => [
      drum([x, -28 - (i % 2) * 20, 0], 1.2, 28 + (i % 2) * 20, trim),
      drum([x, -54 - (i % 2) * 20, 0], 24, 27, main, 8),
      ...(isOld ? [] : [ball([x, -60 - (i % 2) * 20, 0], 8, warm), glow([x, -52 - (i % 2) * 20, 4], 58)]),
    ]),
  jarLamps: ({ main, trim, accent, isOld }) => [
    block([0, -22, 0], [150, 7, 10], trim, 2),
    ...[-54, -18, 18, 54].flatMap((x, i) => [
      drum([x, -38 - (i % 2) * 12, 0], 1, 20 + (i % 2) * 12, trim),
      drum([x, -62 - (i % 2) * 12, 0], 10, 24, isOld ? main : i % 2 ? accent : warm, 8),
      ...(isOld ? [] : [glow([x, -50 - (i % 2) * 12, 4], 44)]),
    ]),
  ],
  paperLamps: ({ main, trim, isOld }) => [
    drum([0, -24, 0], 1.2, 24, trim),
    ...[0, 1, 2, 3].map((i) =>
      drum(
        [0, -72 + i * 12, 0],
        [30, 44, 44, 30][i]!,
        12,
        isOld ? main : i % 2 ? main : warm,
        [44, 47, 30, 14][i]!,
      ),
    ),
    ...(isOld ? [] : [glow([0, -46, 4], 120)]),
  ],
  olive: ({ main, trim }) => [
    ...thrown(0, 0, 0, 1.3, main, jug),
    drum([0, 42, 0], 4, 44, trim),
    leaves(-16, 74, 0, 28, ['#c9d8a8', '#93ad78', '#62805a'], [], 3),
    leaves(16, 82, 4, 30, ['#c9d8a8', '#93ad78', '#62805a'], [], 6),
  ],
  bonsai: ({ main, trim }) => [
    block([0, 0, 0], [58, 22, 38], main, 4),
    card([0, 20, 2], 90, 90, () =>
      path('M-4 0Q-14 -24 4 -38T10 -66M2 -36Q20 -40 30 -50', { stroke: trim[1], thick: 9 }),
    ),
    ...[
      [-14, 60],
      [32, 58],
      [12, 84],
    ].map(([x, y], i) => leaves(x!, y!, 5, 24, leaf, [], i + 3)),
  ],

  wheel: (kit) => [
    ...wheelTable(kit),
    drum([0, 60, 0], 25, 5, ['#eef4f5', '#c3d0d6', '#8a9aa6']),
    block([-66, 0, 10], [32, 34, 32], kit.trim, 4),
    block([-66, 34, 10], [36, 6, 36], kit.main, 3),
  ],
  brokenWheel: (kit) => [
    ...wheelTable(kit),
    // The disc hangs askew, with what is left of the last pot.
    card([4, 58, 10], 70, 54, (ink) =>
      group(
        { move: 'rotate(14)' },
        oval(0, 0, 29, 9, { fill: '#6d757a' }),
        oval(0, -4, 29, 9, { fill: '#a9b3b9' }),
        path('M-13 -4Q-26 -20 -17 -37L-8 -30L-2 -42L6 -31L13 -35Q25 -19 13 -4Q0 1 -13 -4Z', {
          fill: ink.across(...clay),
        }),
        path('M-1 -40L3 -27L-3 -19L2 -10', { stroke: clay[2], thick: 2 }),
      ),
    ),
  ],
  pot: () => [
    ...thrown(0, 0, 0, 0.95, clay, vase),
    card([0, 12, 17], 40, 20, () =>
      path('M-13 -3Q0 3 13 -3M-12 -11Q0 -5 12 -11', { stroke: clay[0], thick: 2.4 }),
    ),
  ],
  clayBlocks: ({ main }) =>
    [
      [-23, 0, 0],
      [24, 0, 6],
      [1, 24, 2],
    ].flatMap(([x, y, z]) => [
      block([x!, y!, z!], [42, 23.6, 32], clay, 1.5),
      // A label with a pot on it.
      block([x!, y! + 2.5, z! + 16.4], [23, 18.5, 0.8], main, 0.3),
      withoutShadow(prop('amphora', x!, y! + 3.5, z! + 18, 16)),
    ]),
  potShelf: ({ main, trim, accent }) => [
    block([0, 0, 8], [124, 5, 20], trim, 1),
    ...[-46, 46].map((x) => block([x, -13, 6], [5, 13, 13], trim, 1)),
    ...thrown(-44, 5, 8, 0.9, main, vase),
    ...thrown(-10, 5, 8, 0.9, clay, jug),
    ...thrown(22, 5, 8, 0.9, accent, bowl),
    ...thrown(50, 5, 8, 0.75, main, vase),
  ],
  splashes: () => [
    card([0, 0, 0], 500, 120, () =>
      [
        [-180, -10, '#4d8fd6'],
        [-40, 22, '#f2b53c'],
        [120, -18, '#ea6690'],
        [190, 30, '#3fa99b'],
      ]
        .map(
          ([x, y, fill]) =>
            oval(x as number, y as number, 38, 11, { fill: fill as string }) +
            oval((x as number) + 44, (y as number) + 9, 9, 4, { fill: fill as string }) +
            oval((x as number) - 42, (y as number) - 8, 7, 3, { fill: fill as string }),
        )
        .join(''),
    ),
  ],
  trash: ({ main, trim }) => [
    prop('wastebasket', -34, 0, 0, 52),
    ball([12, 0, 8], 12, chalk, 0.8),
    ball([34, 0, 0], 10, chalk, 0.8),
    block([62, 0, 0], [36, 24, 30], main, 2),
    block([62, 24, 0], [30, 12, 24], trim, 2),
  ],
  tableMess: () => [
    ...[-46, -20].map((x, i) => drum([x, 0, i * 8], 9, 16, ['#c9b9b0', '#a3928d', '#776869'], 10)),
    card([18, 0, 8], 60, 24, () => path('M-26 0L-20 -14L0 -8L14 -18L28 0Z', { fill: '#e9e0cf' })),
    prop('bucket', 52, 0, 0, 30),
  ],
  oldPictures: ({ main, trim }) => [
    ...[
      [-36, 20, 50, 44],
      [22, 30, 40, 52],
      [58, 0, 34, 30],
    ].flatMap(([x, y, w, h], i) => [
      block([x!, y!, 2], [w!, h!, 4], main, 1),
      block([x!, y! + 5, 5], [w! - 9, h! - 10, 1], i % 2 ? trim : ['#b5a79a', '#94877c', '#6f645c'], 0.6),
    ]),
  ],
  oldEasels: ({ main, trim }) =>
    [-32, 34].flatMap((x, i) => [
      card(
        [x, 0, i * 8],
        80,
        130,
        () =>
          path('M-24 0L0 -124L26 0M-16 -44H18', {
            stroke: trim[1],
            thick: 7,
            move: `rotate(${i ? 7 : -9})`,
          }) + path('M-26 -52H28V-96H-26Z', { fill: main[1], move: `rotate(${i ? 7 : -9})` }),
      ),
    ]),
  easel: ({ main, trim }) => [
    card([0, 0, 0], 110, 180, () =>
      path('M-38 0L-4 -172M38 0L4 -172M0 -160V-20', { stroke: trim[1], thick: 8 }),
    ),
    block([0, 54, 4], [84, 6, 12], trim, 1),
    block([0, 60, 5], [96, 82, 4], main, 1),
  ],
  /** On the easel: a lady at an open door, seen from the front. */
  portrait: ({ main, trim }) => [
    card([0, 62, 8], 92, 78, () => {
      const door = path('M6 0V-70H40V0Z', { fill: warm[1], stroke: trim[1], thick: 5 });
      const dress = path('M-30 0Q-26 -30 -15 -40H-1Q10 -30 14 0Z', { fill: main[1] });
      const face =
        disc(-8, -53, 14, { fill: trim[2] }) +
        disc(-8, -50, 10, { fill: clay[0] }) +
        path('M-12 -52v.1M-4 -52v.1M-11 -46Q-8 -43 -5 -46', { stroke: trim[2], thick: 2.4 });
      return path('M-46 0V-78H46V0Z', { fill: chalk[2] }) + door + dress + face;
    }),
  ],
  machine: ({ main, trim }) => [
    block([0, 0, 0], [70, 46, 44], main, 3),
    drum([-14, 46, 0], 18, 26, trim, 24),
    card(
      [26, 20, 24],
      40,
      40,
      () =>
        disc(0, -14, 14, { stroke: trim[2], thick: 6 }) +
        path('M0 -14L12 -26', { stroke: trim[2], thick: 5 }),
    ),
  ],
  toolHeap: () => [
    prop('toolbox', -24, 0, 0, 42),
    prop('hammer', 14, 0, 12, 32),
    prop('wrench', 40, 0, 6, 30),
  ],
  oldSculpture: ({ main, trim }) => [
    block([0, 0, 0], [56, 26, 46], trim, 3),
    drum([0, 26, 0], 20, 40, main, 14),
    ball([4, 62, 0], 17, main, 1.2),
    card([10, 50, 20], 50, 60, () =>
      path('M-16 0L-4 -22L-14 -40M-4 -22L12 -30', { stroke: '#4a3d42', thick: 3 }),
    ),
  ],
  crate: ({ main, trim }) => [
    block([0, 0, 0], [78, 62, 50], main, 1),
    ...[5, 28, 50].map((y) => block([0, y, 25.5], [78, 8, 1], trim, 0.5)),
    prop('star', 0, 20, 28, 24),
  ],
  brushes: ({ main, trim }) => [
    drum([0, 0, 0], 50, 110, main, 58),
    drum([0, 40, 0], 55, 20, trim, 57),
    ...[
      [-34, -16, '#4d8fd6'],
      [-6, -3, '#f2b53c'],
      [24, 10, '#ea6690'],
    ].map(([x, turn, fill], i) =>
      card(
        [x as number, 92, i * 2 - 4],
        60,
        150,
        () =>
          path('M0 0V-84', { stroke: '#d99a5b', thick: 12, move: `rotate(${turn})` }) +
          path('M-11 -84H11V-104H-11Z', { fill: '#c3d0d6', move: `rotate(${turn})` }) +
          path('M-12 -104Q-18 -130 0 -152Q18 -130 12 -104Z', {
            fill: fill as string,
            move: `rotate(${turn})`,
          }),
      ),
    ),
  ],
};
