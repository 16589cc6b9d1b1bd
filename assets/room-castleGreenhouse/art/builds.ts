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
import { disc, path } from '#tools/art/ui/draw';

const fresh: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const deep: Paint = ['#8fc45e', '#4f9a4a', '#2f6b3c'];
const earth: Paint = ['#a97b58', '#7b5338', '#573826'];
const black: Paint = ['#5b5560', '#3a3540', '#26222c'];
const water: Paint = ['#c9f3f7', '#7fd3e2', '#4ba9c6'];

/** In centimetres. The low wall below the glass fills the screen of a phone. */
const WALL_WIDTH = 2100;
const wall =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 8], [WALL_WIDTH, 84, 16], kit.main, 1),
    ...front(kit),
    block([0, 82, 11], [WALL_WIDTH, 8, 26], kit.trim, 2),
  ];

/** A double door to the trees outside. `top` is what is above it. */
const gate =
  (top: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...[-1, 1].map((side) => block([side * 82, 0, 14], [17, 212, 22], kit.main, 3)),
    ...[-1, 1].flatMap((side) => [
      block([side * 38, 0, 10], [70, 205, 5], kit.trim, 2),
      block([side * 38, 84, 13], [54, 112, 1], kit.isOld ? kit.accent : ['#e4fff0', '#a9dfc0', '#7cc09c'], 3),
      block([side * 38, 12, 13], [54, 60, 1], [kit.trim[0], kit.trim[0], kit.trim[1]], 3),
      ball([side * 8, 92, 15], 4, kit.accent),
    ]),
    ...top(kit),
  ];

/** The door is this far in front of the middle. */
const oven =
  (body: (kit: Kit) => Solid[], front = 24): Build =>
  (kit) => [
    ...body(kit),
    // The roof is out of sight, so the pipe leaves through the wall.
    card([0, 290, -18], 50, 50, () =>
      disc(0, 0, 22, { fill: kit.accent[1], stroke: kit.accent[2], thick: 3 }),
    ),
    drum([0, 118, -6], 10, 172, kit.trim),
    ball([0, 280, -6], 10, kit.trim),
    drum([0, 150, -6], 13, 6, kit.accent),
    block([0, 30, front + 1], [34, 34, 3], black, 6),
    block([0, 35, front + 3], [24, 22, 1], kit.isOld ? black : ['#ffe7a0', '#f9a54a', '#d4622f'], 5),
    ...(kit.isOld ? [] : [glow([0, 46, 34], 50, '#ffb45a'), prop('teapot', 0, 116, 16, 30)]),
  ];

/** Shelves as high as a person, full of pots. */
const rack =
  (shelf: (kit: Kit, y: number) => Solid[]): Build =>
  (kit) => [
    ...[-1, 1].flatMap((side) => [-1, 1].map((z) => block([side * 46, 0, z * 14], [5, 150, 5], kit.trim, 1))),
    ...[22, 68, 114].flatMap((y, row) => [
      ...shelf(kit, y),
      ...(kit.isOld
        ? []
        : [-30, 0, 30].flatMap((x, i) => [
            drum([x, y + 4, 2], 8, 12, i % 2 ? kit.accent : kit.main, 10),
            (i + row) % 3
              ? leaves(x, y + 12, 3, 12, (i + row) % 2 ? fresh : deep, i % 2 ? kit.accent : [], i + row)
              : prop(['tulip', 'cactus', 'sunflower'][row]!, x, y + 10, 3, 24),
          ])),
    ]),
  ];

const desk =
  (under: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...legs(142, 56, 72, kit.trim, 8),
    ...under(kit),
    block([0, 70, 0], [150, 6, 62], kit.main, 2),
    block([0, 76, -28], [150, 14, 4], kit.main, 2),
  ];

const bed =
  (box: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...box(kit),
    block([0, 32, 0], [114, 2, 34], earth, 1),
    ...along(6, 108).map((x, i) =>
      kit.isOld
        ? leaves(x, 32, 0, 9, fresh, [], i)
        : prop(['carrot', 'leafy-green', 'tomato'][i % 3]!, x, 28, (i % 2) * 8 - 2, 30),
    ),
  ];

const basin =
  (body: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...body(kit),
    drum([0, 30, 0], 10, 50, kit.trim, 7),
    drum([0, 78, 0], 12, 12, kit.main, 40),
    drum([0, 90, 0], 36, 0.6, kit.isOld ? kit.trim : water),
  ];

const teaTable =
  (foot: (kit: Kit) => Solid[], top: 'round' | 'square' = 'round'): Build =>
  (kit) => [
    ...foot(kit),
    top === 'round' ? drum([0, 70, 0], 50, 5, kit.main) : block([0, 70, 0], [96, 5, 72], kit.main, 3),
  ];

const seat =
  (back: (kit: Kit) => Solid[]): Build =>
  (kit) => [...legs(26, 26, 43, kit.trim, 4), drum([0, 42, 0], 23, 6, kit.accent), ...back(kit)];

const pergola =
  (top: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...[-1, 1].flatMap((side) =>
      [-1, 1].map((z) => block([side * 104, 0, z * 34], [9, 214, 9], kit.main, 2)),
    ),
    ...[-1, 1].map((z) => block([0, 208, z * 34], [236, 10, 8], kit.main, 2)),
    ...top(kit),
  ];

const garland = (blooms: readonly string[]): Solid[] =>
  along(13, 1500).flatMap((x, i) => {
    const y = -((i * 37) % 34);
    return [
      leaves(x, y, 4, 44, fresh, blooms, i),
      ...(i % 2 ? [leaves(x + 30, y - 42, 5, 24, deep, blooms.slice(0, 1), i + 5)] : []),
    ];
  });

const hanging =
  (pot: (kit: Kit, x: number, y: number) => Solid[]): Build =>
  (kit) =>
    [-62, 0, 62].flatMap((x, i) => {
      const y = -70 - (i % 2) * 26;
      return [
        drum([x, y + 20, 0], 0.8, -y - 20, kit.trim),
        ...pot(kit, x, y),
        leaves(x, y + 16, 4, 24, fresh, kit.isOld ? [] : [kit.accent[0], kit.accent[1]], i + 2),
      ];
    });

const trees =
  (pot: (kit: Kit) => Solid[], crown: (kit: Kit) => Solid[]): Build =>
  (kit) =>
    [-46, 46].flatMap((x) => moved([...pot(kit), drum([0, 34, 0], 4, 60, earth), ...crown(kit)], [x, 0, 0]));

const slabs = (count: number): { x: number; z: number; size: number }[] =>
  Array.from({ length: count }, (_, i) => ({
    x: -190 + (i * 380) / (count - 1),
    z: Math.sin(i * 1.1) * 22,
    size: 16 + ((i * 7) % 8),
  }));

export const builds: Builds = {
  /** The tree is older than the greenhouse, which was built around it. */
  oldTree: ({ main }) => [
    drum([0, 0, 0], 38, 34, main, 27),
    drum([0, 34, 0], 27, 230, main, 22),
    ...[-1, 1].flatMap((side) => [
      block([side * 46, 0, 10], [60, 15, 22], main, 7),
      card([0, 200, 4], 200, 120, () =>
        path(`M0 0Q${side * 30} -50 ${side * 120} -84`, { stroke: main[1], thick: 22 }),
      ),
    ]),
    ...[
      [-190, 240, 86],
      [190, 250, 90],
      [-104, 280, 104],
      [108, 284, 104],
      [0, 300, 116],
      [-260, 262, 64],
      [262, 270, 66],
    ].map(([x, y, size], i) => leaves(x!, y!, 8 + i, size!, i % 2 ? fresh : deep, ['#ffb347', '#ff9a3c'], i)),
    prop('owl', 22, 170, 40, 44),
  ],
  brickWall: wall(({ main, accent }) =>
    [4, 24, 44, 64].flatMap((y, row) =>
      along(34, WALL_WIDTH).map((x, i) =>
        block(
          [x + (row % 2) * 28, y, 16],
          [57, 17, 2],
          (i + row) % 4 ? [main[0], main[0], main[1]] : accent,
          1.5,
        ),
      ),
    ),
  ),
  panelWall: wall(({ main, accent }) =>
    along(22, WALL_WIDTH).flatMap((x) => [
      block([x, 12, 16], [78, 58, 2], [main[0], main[0], main[1]], 3),
      block([x, 36, 18], [16, 12, 1], accent, 5),
    ]),
  ),
  plankWall: wall(({ main, accent }) =>
    along(52, WALL_WIDTH).map((x, i) =>
      block([x, 2, 16], [37, 80, 2], i % 5 ? [main[0], main[i % 2], main[1]] : accent, 1.5),
    ),
  ),
  roundGate: gate(({ main, accent }) => [
    card(
      [0, 206, 16],
      190,
      90,
      (ink) =>
        path('M-90 0A90 84 0 0 1 90 0H72A72 66 0 0 0 -72 0Z', { fill: ink.down(...main) }) +
        path('M0 0V-66M0 0L-46 -50M0 0L46 -50', { stroke: main[1], thick: 5 }),
    ),
    ball([0, 284, 18], 9, accent),
  ]),
  crownGate: gate(({ main, accent }) => [
    block([0, 208, 14], [196, 16, 26], main, 4),
    ...along(5, 150).map((x) => drum([x, 224, 14], 11, 40 - Math.abs(x) * 0.2, main, 1)),
    prop('butterfly', 0, 222, 30, 44),
    ball([0, 212, 28], 5, accent),
  ]),
  leafGate: gate(({ main }) => [
    block([0, 208, 14], [190, 13, 24], main, 3),
    ...along(8, 200).map((x, i) =>
      leaves(x, 204 - Math.abs(x) * 0.16, 28, 28, i % 2 ? fresh : deep, ['#ffd873', '#fff'], i),
    ),
  ]),
  ironOven: oven(({ main, trim, accent }) => [
    ...legs(58, 44, 18, trim, 7),
    block([0, 16, 0], [66, 92, 48], main, 8),
    block([0, 106, 0], [74, 9, 54], accent, 3),
  ]),
  tiledOven: oven(({ main, trim, accent }) => [
    block([0, 0, 0], [74, 112, 48], main, 3),
    ...along(3, 68).flatMap((x, i) =>
      [4, 78].map((y, k) => block([x, y, 24], [20, 22, 2], (i + k) % 2 ? accent : trim, 1)),
    ),
    block([0, 110, 0], [82, 7, 54], trim, 3),
  ]),
  potOven: oven(
    ({ main, trim, accent }) => [
      ...legs(56, 50, 18, trim, 8),
      drum([0, 16, 0], 28, 12, main, 38),
      drum([0, 28, 0], 38, 40, main),
      drum([0, 68, 0], 40, 5, accent),
      drum([0, 73, 0], 38, 38, main, 22),
      drum([0, 111, 0], 29, 5, trim),
    ],
    28,
  ),
  seedTrays: ({ main, trim, isOld }) => [
    ...legs(112, 40, 34, trim, 5),
    block([0, 32, 0], [120, 5, 46], trim, 1),
    ...along(3, 116).flatMap((x) => [
      block([x, 37, 0], [35, 10, 36], main, 1.5),
      block([x, 47, 0], [31, 1, 32], earth, 0.5),
      ...(isOld ? [] : [-9, 9].map((at, i) => prop('seedling', x + at, 46, i * 8, 20))),
    ]),
  ],
  seedDomes: ({ main, trim, isOld }) => [
    block([0, 0, 0], [126, 34, 40], trim, 3),
    ...along(3, 118).flatMap((x, i) => [
      drum([x, 34, 0], 16, 5, main),
      ...(isOld ? [] : [prop(i % 2 ? 'herb' : 'seedling', x, 38, 2, 24)]),
      ball([x, 38, 4], 15, ['#ffffff', '#e2f6f0', '#bfe0dc'], 0.18),
    ]),
  ],
  seedCart: ({ main, trim, accent, isOld }) => [
    ...[-1, 1].map((side) => drum([side * 34, 0, 22], 15, 5, trim)),
    block([0, 16, 0], [116, 24, 44], main, 4),
    block([70, 36, 0], [40, 5, 5], trim, 2),
    block([0, 39, 0], [106, 2, 36], earth, 1),
    ...(isOld
      ? []
      : along(5, 100).map((x, i) => prop(i % 2 ? 'seedling' : 'potted-plant', x, 38, i % 2 ? 8 : -4, 26))),
    ball([56, 30, 24], 4, accent),
  ],
  woodRack: rack(({ main }, y) => [block([0, y, 0], [98, 4, 36], main, 1)]),
  ironRack: rack(({ main, accent }, y) => [
    block([0, y, 0], [98, 3, 36], main, 1),
    ...along(6, 92).map((x) => ball([x, y + 1, 19], 3, accent)),
  ]),
  crateRack: rack(({ main }, y) => [
    block([0, y, 0], [98, 5, 36], main, 1),
    block([0, y + 2, 17], [98, 15, 3], main, 1),
  ]),
  woodBed: bed(({ main, trim }) => [
    ...[2, 18].map((y) => block([0, y, 0], [124, 15, 44], main, 2)),
    ...[-1, 1].map((side) => block([side * 60, 0, 22], [8, 36, 4], trim, 1)),
  ]),
  tubBed: bed(({ main, trim, accent }) => [
    drum([-40, 0, 0], 15, 5, trim),
    drum([40, 0, 0], 15, 5, trim),
    block([0, 5, 0], [126, 28, 46], main, 12),
    block([0, 28, 0], [132, 6, 50], accent, 3),
  ]),
  boatBed: bed(({ main, trim }) => [
    block([0, 0, 0], [116, 32, 42], main, 10),
    block([0, 27, 0], [144, 7, 50], trim, 4),
  ]),
  hooks: ({ main, trim }) => [
    block([0, 44, 3], [126, 8, 5], main, 2),
    ...[-50, -18, 14, 48].map((x) => ball([x, 42, 8], 3, trim)),
    prop('axe', -48, 4, 10, 42),
    prop('carpentry-saw', -14, 6, 10, 40),
    prop('bucket', 20, 6, 10, 36),
    prop('gloves', 50, 12, 10, 30),
  ],
  toolBoard: ({ main, trim, accent }) => [
    block([0, 0, 2], [124, 66, 4], main, 3),
    ...along(7, 110).flatMap((x) => [18, 36, 54].map((y) => ball([x, y, 5], 1.6, trim))),
    prop('scissors', -36, 16, 8, 36),
    prop('hammer', 0, 14, 8, 38),
    prop('wrench', 38, 14, 8, 36),
    block([0, 62, 4], [128, 6, 6], accent, 2),
  ],
  basketRack: ({ main, trim }) => [
    block([0, 50, 4], [124, 5, 5], trim, 2),
    ...[-42, 0, 42].flatMap((x, i) => [
      drum([x, 20, 10], 0.8, 32, trim),
      drum([x, 2, 10], 13, 22, main, 17),
      prop(['sheaf-of-rice', 'broom', 'herb'][i]!, x, 14, 13, 38),
    ]),
  ],
  drawerDesk: desk((kit) =>
    along(3, 130).flatMap((x) => [
      block([x, 52, 26], [40, 16, 4], kit.main, 1.5),
      ball([x, 57, 30], 3, kit.accent),
    ]),
  ),
  slatDesk: desk((kit) => along(7, 136).map((x) => block([x, 16, 0], [16, 4, 48], kit.accent, 1))),
  barrelDesk: desk((kit) =>
    [-34, 34].flatMap((x) => [drum([x, 0, 0], 20, 56, kit.main, 20), drum([x, 20, 0], 21.5, 5, kit.accent)]),
  ),
  pottingThings: ({ main }) => [
    ...[0, 1, 2].map((i) => drum([-46, i * 9, 0], 11, 10, main, 13)),
    prop('potted-plant', 0, 0, 4, 34),
    prop('memo', 40, 0, 8, 24),
  ],
  microscope: () => [
    prop('microscope', -40, 0, 2, 40),
    prop('test-tube', -6, 0, 8, 28),
    prop('hibiscus', 38, 0, 4, 32),
  ],
  herbarium: () => [
    prop('open-book', -34, 0, 8, 32),
    prop('magnifying-glass-tilted-left', 6, 0, 12, 24),
    prop('honey-pot', 44, 0, 2, 32),
  ],
  workStool: ({ main, trim, accent }) => [
    drum([0, 0, 0], 16, 4, trim),
    drum([0, 4, 0], 3, 44, trim),
    drum([0, 48, 0], 20, 7, main),
    ball([0, 54, 0], 3, accent),
  ],
  crateSeat: ({ main, trim, accent }) => [
    ...[0, 15, 30].map((y) => block([0, y, 0], [46, 13, 40], main, 1.5)),
    ...[-1, 1].map((side) => block([side * 20, 0, 20], [6, 43, 3], trim, 1)),
    block([0, 43, 0], [42, 7, 36], accent, 3),
    ...[-1, 1].map((side) => block([side * 19, 43, -20], [6, 46, 4], trim, 1)),
    ...[58, 74].map((y) => block([0, y, -17], [46, 12, 3], main, 1.5)),
  ],
  jars: ({ main, accent }) =>
    along(6, 112).map((x, i) => drum([x, 0, 12], 7, 18 + (i % 3) * 5, i % 2 ? accent : main, 8)),
  beeAndJars: () => [
    prop('honeybee', -44, 4, 16, 22),
    prop('jar', -14, 0, 14, 28),
    prop('pear', 14, 0, 14, 22),
    prop('amphora', 44, 0, 14, 32),
  ],
  bookRow: ({ main, trim, accent }) =>
    along(10, 108).map((x, i) =>
      block([x, 0, 12], [9, 20 + ((i * 5) % 9), 16], [main, trim, accent][i % 3]!, 0.8),
    ),
  shelf: ({ main, trim }) => [
    block([0, 0, 14], [132, 5, 28], main, 1),
    ...[-1, 1].map((side) => block([side * 50, -14, 8], [5, 15, 14], trim, 1)),
  ],
  // From the back wall to the fountain.
  pipe: ({ main, trim, accent }) => [
    block([-34, 0, -434], [13, 96, 13], main, 4),
    block([-34, 0, -232], [13, 11, 400], main, 4),
    block([-16, 0, -30], [44, 11, 13], main, 4),
    ...[-340, -230, -120, -36].map((z) => block([-34, 0, z], [18, 14, 18], trim, 4)),
    drum([-34, 11, -170], 4, 12, trim),
    drum([-34, 23, -170], 16, 5, accent),
  ],
  kettle: () => [
    prop('teapot', 0, 0, 4, 36),
    card([4, 38, 0], 30, 40, () =>
      path('M-6 -2Q-14 -12 -6 -20T-6 -36M6 -4Q-2 -14 6 -22T6 -34', {
        stroke: '#ffffff',
        thick: 3.4,
        opacity: 0.8,
      }),
    ),
  ],
  bowlBasin: basin(({ main, accent, isOld }) => [
    drum([0, 0, 0], 66, 22, main, 72),
    drum([0, 21, 0], 75, 7, accent),
    drum([0, 28, 0], 66, 0.6, isOld ? accent : water),
  ]),
  lilyBasin: basin(({ main, accent, isOld }) => [
    ...[0, 60, 120, 180, 240, 300].map((turn) =>
      drum(
        [Math.cos((turn * Math.PI) / 180) * 42, 0, Math.sin((turn * Math.PI) / 180) * 42],
        30,
        24,
        main,
        32,
      ),
    ),
    drum([0, 18, 0], 66, 8, accent),
    drum([0, 26, 0], 60, 0.6, isOld ? accent : water),
  ]),
  barrelBasin: basin(({ main, accent, isOld }) => [
    drum([0, 0, 0], 60, 30, main, 64),
    drum([0, 10, 0], 64, 5, accent, 65),
    drum([0, 29, 0], 58, 0.6, isOld ? accent : water),
  ]),
  jet: () => [
    drum([0, 0, 0], 3, 38, water, 8),
    ball([0, 32, 0], 10, water, 0.7),
    ...[-1, 1].flatMap((side) =>
      [0, 1, 2, 3].map((i) => ball([side * (11 + i * 8), 32 - i * i * 3.4, 0], 4.5 - i * 0.5, water, 1.3)),
    ),
  ],

  ironTable: teaTable(({ trim }) => [drum([0, 0, 0], 26, 4, trim), drum([0, 4, 0], 4, 66, trim, 9)]),
  clothTable: teaTable(({ main, accent }) => [
    drum([0, 4, 0], 42, 66, main, 48),
    card([0, 58, 0], 100, 20, () =>
      along(9, 88)
        .map((x, i) => disc(x, Math.sqrt(47 ** 2 - x ** 2) * 0.5 + (i % 2) * 5, 5, { fill: accent[1] }))
        .join(''),
    ),
  ]),
  trunkTable: teaTable(
    ({ trim, accent }) => [drum([0, 0, 0], 30, 70, trim, 24), ball([18, 0, 26], 9, accent, 0.8)],
    'square',
  ),
  ironSeat: seat(({ main }) => [
    ...along(5, 40).map((x) => drum([x, 46, -19], 1.7, 40 - (x * x) / 50, main)),
    block([0, 82, -19], [42, 5, 4], main, 2.5),
  ]),
  heartSeat: seat(({ main }) => [
    block([0, 50, -20], [46, 42, 6], main, 14),
    prop('red-heart', 0, 60, -14, 18),
  ]),
  wickerSeat: seat(({ main }) => [
    block([0, 46, -18], [52, 34, 9], main, 8),
    ...[-1, 1].map((side) => block([side * 25, 46, 0], [8, 20, 38], main, 4)),
  ]),
  leafPergola: pergola(({ main, accent }) => [
    ...along(7, 220).map((x) => block([x, 218, 0], [7, 7, 96], main, 1)),
    ...along(6, 220).map((x, i) => leaves(x, 200 - (i % 2) * 12, 40, 26, fresh, [accent[0], accent[1]], i)),
  ]),
  tentPergola: pergola(({ main, accent }) => [
    ...along(10, 230).map((x, i) => block([x, 198, 40], [23, 22, 3], i % 2 ? accent : main, 6)),
    ...[0, 1, 2].map((i) =>
      block([0, 220 + i * 13, 0], [236 - i * 70, 14, 84 - i * 24], i % 2 ? main : accent, 5),
    ),
  ]),
  bambooPergola: pergola(({ main, accent }) => [
    ...along(12, 236).map((x, i) => block([x, 218, 0], [16, 6, 100], i % 2 ? main : accent, 3)),
    ...[-70, 0, 70].flatMap((x) => [
      drum([x, 186, 36], 0.8, 24, accent),
      ball([x, 166, 36], 11, ['#fffbe0', '#ffe89a', '#f2bc55']),
      glow([x, 177, 42], 44),
    ]),
  ]),
  roseTea: () => [
    prop('teapot', -14, 0, 4, 28),
    prop('teacup-without-handle', 22, 0, 10, 15),
    prop('bouquet', 8, 0, -18, 30),
  ],
  milkTea: () => [
    prop('glass-of-milk', -16, 0, 6, 22),
    prop('hot-beverage', 18, 0, 10, 18),
    prop('tulip', 4, 0, -18, 32),
  ],
  mateTea: () => [
    prop('mate', -16, 0, 6, 26),
    prop('bubble-tea', 18, 0, 8, 26),
    prop('blossom', 2, 0, -18, 26),
  ],
  cake: () => [prop('shortcake', 2, 0, 24, 20)],
  biscuits: () => [prop('cookie', -4, 0, 24, 15), prop('cupcake', 12, 0, 20, 18)],
  fruits: () => [prop('strawberry', -6, 0, 24, 15), prop('banana', 10, 0, 20, 18)],
  orchid: ({ main, accent, isOld }) => [
    drum([0, 0, 0], 13, 26, main, 18),
    ...(isOld
      ? []
      : [-14, 0, 14].map((x, i) =>
          prop(['hibiscus', 'rosette', 'cherry-blossom'][i]!, x, 34 + (i % 2) * 24, i, 32),
        )),
    drum([0, 20, 0], 1.6, 56, fresh),
    drum([0, 10, 0], 17, 5, accent),
  ],
  bigLeaf: (kit) => [
    drum([0, 0, 0], 16, 30, kit.main, 22),
    leaves(-16, 26, 0, 26, fresh, [], 4),
    leaves(16, 34, 2, 28, deep, [], 7),
    leaves(0, 56, 4, 26, fresh, [], 9),
  ],
  lotusPot: ({ main, accent, isOld }) => [
    drum([0, 0, 0], 15, 28, main, 20),
    ...(isOld ? [] : [prop('four-leaf-clover', -12, 24, 2, 34), prop('lotus', 12, 30, 4, 38)]),
    drum([0, 12, 0], 19, 5, accent),
  ],
  bonsai: ({ main, trim, accent, isOld }) => [
    ...legs(50, 40, 40, trim, 5),
    block([0, 38, 0], [56, 5, 44], trim, 2),
    block([0, 43, 0], [42, 12, 26], main, 3),
    card([0, 54, 2], 60, 50, () => path('M0 0Q-16 -14 -2 -24T14 -42', { stroke: earth[1], thick: 7 })),
    ...(isOld
      ? []
      : [
          leaves(-16, 76, 4, 17, deep, [], 2),
          leaves(16, 88, 5, 20, fresh, [accent[0]], 5),
          leaves(-2, 98, 6, 15, deep, [accent[0]], 8),
        ]),
  ],
  roundStones: ({ main, accent }) =>
    slabs(9).map(({ x, z, size }, i) => drum([x, 0, z], size, 3, i % 3 ? main : accent)),
  leafStones: ({ main, accent }) =>
    slabs(8).flatMap(({ x, z, size }, i) => [
      block([x, 0, z], [size * 1.7, 3, size * 1.3], i % 2 ? main : accent, 1.4),
      block([x, 3, z], [size, 0.4, 2], accent, 0.2),
    ]),
  woodStones: ({ main, accent }) =>
    slabs(9).flatMap(({ x, z, size }) => [
      drum([x, 0, z], size, 4, main),
      drum([x, 4, z], size * 0.72, 0.5, accent),
      drum([x, 4.6, z], size * 0.4, 0.4, main),
    ]),
  greenVines: ({ accent, isOld }) => garland(isOld ? [] : [...accent, ...accent]),
  clayPots: hanging(({ main }, x, y) => [drum([x, y, 0], 11, 18, main, 16)]),
  glassPots: hanging(({ main }, x, y) => [ball([x, y - 6, 0], 16, main, 0.9)]),
  basketPots: hanging(({ main, accent }, x, y) => [
    drum([x, y, 0], 9, 18, main, 19),
    drum([x, y + 12, 0], 18, 4, accent, 19),
  ]),
  orangeTrees: trees(
    ({ main, trim }) => [drum([0, 0, 0], 18, 34, main, 24), drum([0, 28, 0], 24, 6, trim, 25)],
    (kit) => [leaves(0, 82, 4, 36, fresh, kit.isOld ? [] : ['#ffa040', '#ff8a30', '#ffb347', '#ffa040'], 3)],
  ),
  lemonTrees: trees(
    ({ main, trim }) => [
      block([0, 0, 0], [44, 36, 44], main, 3),
      ...[-1, 1].map((side) => ball([side * 18, 36, 18], 4, trim)),
    ],
    (kit) => [
      drum([0, 84, 0], 30, 70, deep, 3),
      ...(kit.isOld ? [] : [prop('lemon', -8, 92, 26, 14), prop('lemon', 9, 108, 20, 14)]),
    ],
  ),
  bananaTrees: trees(
    ({ main, accent }) => [drum([0, 0, 0], 22, 36, main, 22), drum([0, 10, 0], 24, 5, accent, 24)],
    (kit) => (kit.isOld ? [leaves(0, 82, 4, 26, fresh, [], 3)] : [prop('palm-tree', 0, 62, 6, 84)]),
  ),

  ivy: () => [
    ...along(15, 1180).map((x, i) =>
      leaves(x, 60 + ((i * 53) % 150), 8, 34 + ((i * 11) % 26), ['#a8c06a', '#748f48', '#4d6638'], [], i),
    ),
  ],
  brokenPanes: () => [
    card([0, 0, 6], 1100, 260, () =>
      [-470, -210, 40, 300, 500]
        .map((x, i) =>
          path('M0 0L16 -34L6 -62L30 -46L52 -78L50 -40L72 -24L46 -14L54 10L26 0Z', {
            fill: '#2f4a45',
            stroke: '#eafff6',
            thick: 3,
            opacity: 0.75,
            move: `translate(${x} ${-120 - ((i * 47) % 90)}) rotate(${i * 40}) scale(1.1)`,
          }),
        )
        .join(''),
    ),
  ],
  clutter: ({ main, trim, accent }) => [
    ...[-40, -6, 26].map((x, i) => drum([x, 0, i * 7], 12, 18, i % 2 ? accent : main, 16)),
    block([52, 0, 0], [44, 26, 34], trim, 2),
    prop('carpentry-saw', 52, 24, 8, 36),
    prop('wilted-flower', -8, 14, 10, 34),
  ],
  weeds: ({ main }) =>
    [-60, 0, 56].flatMap((x, i) => [
      leaves(x, 0, i * 5, 30, main, [], i),
      prop('fallen-leaf', x + 24, 0, 16, 20),
    ]),
  fern: () => [leaves(-30, 0, 0, 70, deep, [], 3), leaves(40, -6, 4, 62, fresh, ['#ff9fb8', '#fff'], 6)],
};
