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
import { counter, cupboard, slopes } from '#tools/art/rooms/builds/kitchen';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { window } from '#tools/art/rooms/builds/windows';
import { disc, oval, path } from '#tools/art/ui/draw';

const outside = { view: 'hills', width: 82, height: 116 } as const;
/** From the middle of the oven to both windows. */
const WINDOWS = [-212, 214] as const;
/** Middle and width of the gap that the lower cupboards leave for the sink. */
const GAP = [[0, 86]] as const;
const black: Paint = ['#5b5560', '#3a3540', '#26222c'];
const ember: Paint = ['#fff0b0', '#ffb04e', '#e2622c'];
const herbs: Paint = ['#b8cf7a', '#86a552', '#5b7a3c'];
const dough: Paint = ['#fff6df', '#f4dfb4', '#d8b983'];
const sponge: Paint = ['#ffdf9e', '#e5a95a', '#b87434'];

/** The same window on both sides of the oven. */
const pair =
  (one: Build): Build =>
  (kit) =>
    WINDOWS.flatMap((x) => moved(one(kit), [x, 0, 0]));

const door =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    card(
      [0, 0, 3],
      130,
      220,
      (ink) =>
        path('M-58 0V-148A58 62 0 0 1 58 -148V0Z', { fill: ink.down(...kit.trim) }) +
        path('M-46 0V-146A46 50 0 0 1 46 -146V0Z', { fill: ink.down(kit.main[0], kit.main[1], kit.main[2]) }),
    ),
    ...front(kit),
    ball([32, 92, 7], 5, kit.accent),
  ];

/** The hood above the oven. Its lower edge is at 0. */
const hood =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 34], [178, 15, 68], kit.trim, 3),
    slopes(kit.main, [15, 168, 63], [93, 72, 27]),
    block([0, 94, 14], [74, 90, 26], kit.main, 2),
    block([0, 92, 14], [82, 7, 30], kit.trim, 2),
    ...front(kit),
  ];

const sink =
  (foot: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...foot(kit),
    block([0, 64, 2], [82, 26, 58], kit.main, 5),
    block([0, 90, 4], [68, 0.8, 42], ['#d9f6f8', '#a5dfe6', '#79c2d0'], 0.3),
    drum([0, 88, -24], 3, 32, kit.accent),
    block([0, 118, -13], [5, 5, 26], kit.accent, 2),
  ];

const table =
  (foot: (kit: Kit) => Solid[]): Build =>
  (kit) => [...foot(kit), block([0, 80, 0], [166, 8, 76], kit.main, 3)];

const dresser =
  (crown: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [140, 78, 48], kit.main, 2),
    ...along(3, 134).flatMap((x) => [
      block([x, 6, 24], [40, 48, 2], [kit.main[0], kit.main[0], kit.main[1]], 2),
      block([x, 58, 24], [40, 15, 2], [kit.main[0], kit.main[0], kit.main[1]], 1.5),
      ball([x, 62, 27], 3, kit.accent),
    ]),
    block([0, 78, 0], [148, 5, 54], kit.trim, 2),
    block([0, 83, -20], [134, 100, 5], [kit.main[1], kit.main[2], kit.main[2]], 1),
    ...[-1, 1].map((side) => block([side * 66, 83, -8], [6, 100, 28], kit.main, 1)),
    ...[116, 150].map((y) => block([0, y, -8], [128, 4, 26], kit.trim, 1)),
    ...crown(kit),
  ];

const rail =
  (bar: (kit: Kit) => Solid[]): Build =>
  (kit) => [...bar(kit), ...along(8, 210).map((x) => ball([x, -3, 12], 3, kit.accent, 1.4))];

const bunches =
  (names: readonly string[]): Build =>
  ({ main, trim, accent, isOld }) => [
    block([0, -34, 0], [220, 6, 6], trim, 2),
    ...[-96, 96].map((x) => drum([x, -30, 0], 1, 30, trim)),
    ...along(8, 200).flatMap((x, i) =>
      isOld
        ? []
        : i % 2
          ? [prop(names[(i >> 1) % names.length]!, x, -78, 4, 42)]
          : [drum([x, -50, 2], 1.6, 18, main), leaves(x, -82, 2, 16, herbs, [accent[0]], i)],
    ),
  ];

const cake = (icing: Paint): Solid[] => [
  drum([0, 0, 0], 34, 3, ['#ffffff', '#f8eedf', '#d8c5ae']),
  drum([0, 3, 0], 27, 15, sponge),
  drum([0, 18, 0], 27.5, 5, icing),
  drum([0, 23, 0], 20, 13, sponge),
  drum([0, 36, 0], 20.5, 5, icing),
];

export const builds: Builds = {
  /** The great oven of brick, with a fire in it once it is repaired. */
  oven: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [176, 20, 84], trim, 3),
    block([0, 20, -4], [164, 70, 74], main, 4),
    ...[24, 42, 60].flatMap((y, row) =>
      along(7, 160).map((x, i) =>
        block(
          [x + (row % 2) * 6, y, 33],
          [20, 15, 2],
          (i + row) % 3 ? [main[0], main[0], main[1]] : accent,
          2,
        ),
      ),
    ),
    card(
      [0, 88, 20],
      180,
      90,
      (ink) =>
        path('M-84 0A84 74 0 0 1 84 0Z', { fill: ink.down(main[0], main[1], main[2]) }) +
        path('M-70 -22Q-30 -30 0 -28M-40 -54Q0 -62 40 -52M20 -26Q50 -28 72 -20', {
          stroke: main[2],
          thick: 3,
        }),
    ),
    card(
      [0, 26, 38],
      110,
      96,
      (ink) =>
        path('M-52 0V-44A52 46 0 0 1 52 -44V0Z', { fill: ink.down(...trim) }) +
        path('M-41 0V-42A41 37 0 0 1 41 -42V0Z', {
          fill: isOld ? black[2] : ink.down('#5a2a24', '#c4502c', '#ffb04e'),
        }) +
        (isOld
          ? path('M-24 0L4 -26L30 0Z', { fill: '#5b4a4a' })
          : path(
              'M-30 0Q-36 -22 -18 -36Q-16 -20 -8 -22Q-8 -40 6 -52Q6 -32 16 -26Q20 -34 20 -38Q36 -18 28 0Z',
              {
                fill: ink.down('#fff3b8', '#ffb03c'),
              },
            )),
    ),
    ...(isOld ? [] : [glow([0, 60, 54], 150, '#ffa24a')]),
  ],
  ovenCake: () => [...cake(dough), glow([0, 20, 20], 44, '#ffb45a')],
  /** Stone ribs that meet at the top; the inner ones grow out of the wall. */
  vault: ({ main, trim }) => [
    card([0, 0, 3], 1200, 500, (ink) =>
      [
        [-490, 0],
        [-262, 246],
        [262, 246],
        [490, 0],
      ]
        .map(([x = 0, foot = 0]) => {
          const rib = `M${x} ${-Math.max(foot, 20)}V-262Q${x} -352 ${x * 0.5} -410T0 -520`;
          return (
            path(rib, { stroke: trim[2], thick: 34 }) +
            path(rib, { stroke: main[1], thick: 26 }) +
            path(`M${x - 26} -250H${x + 26}L${x + 15} -222H${x - 15}Z`, {
              fill: ink.down(...main),
              stroke: trim[2],
              thick: 3,
            })
          );
        })
        .join(''),
    ),
    ...[-490, 490].map((x) => block([x, 0, 10], [56, 24, 20], main, 3)),
  ],
  windows: pair(window.bars(outside, 2, 3)),
  shutterWindows: pair(window.shutters({ ...outside, width: 62 })),
  archedWindows: pair(window.arched(outside)),
  plankDoor: door(({ trim, accent }) => [
    ...[40, 120].map((y) => block([-8, y, 5], [72, 9, 2], accent, 2)),
    ...along(4, 84).map((x) => block([x + 10, 4, 5], [1.6, 150, 1], trim, 0.3)),
  ]),
  glassDoor: door(({ trim }) => [
    block([0, 88, 5], [62, 70, 2], ['#e6fbff', '#aee3ee', '#7cc4d6'], 12),
    block([0, 88, 7], [4, 70, 1], trim, 0.5),
    block([0, 16, 5], [62, 50, 2], [trim[0], trim[0], trim[1]], 4),
  ]),
  leafDoor: door(({ trim, accent }) => [
    porthole(0, 130, trim),
    ...[34, 66].map((y) => block([0, y, 5], [70, 8, 2], trim, 3)),
    prop('mushroom', 0, 12, 8, 26),
    ball([-32, 92, 7], 3, accent),
  ]),
  copperHood: hood(({ accent }) => [
    ...along(8, 168).map((x) => ball([x, 4, 70], 3.2, accent)),
    prop('crown', 0, 40, 62, 30),
  ]),
  creamHood: hood(({ accent }) => [
    ...along(9, 176).map((x, i) =>
      block([x, -9, 68], [20, 16, 3], i % 2 ? accent : ['#ffffff', '#f8eedf', '#d8c5ae'], 7),
    ),
    prop('cupcake', 0, 36, 62, 34),
  ]),
  witchHood: hood(({ trim, accent }) => [
    ...along(6, 150).map((x, i) => drum([x, 15, 60], 6, 12 + (i % 3) * 4, i % 2 ? accent : trim, 7)),
    prop('crescent-moon', 0, 40, 62, 34),
  ]),
  soot: () => [
    card([0, 0, 80], 200, 160, (ink) =>
      [-60, -10, 50]
        .map((x, i) =>
          oval(x, -50 - i * 26, 60, 46, { fill: ink.round('#1f1a1e/0.75', '#1f1a1e/0.45', '#1f1a1e/0') }),
        )
        .join(''),
    ),
  ],
  stoneSink: sink(({ trim }) => [-1, 1].map((side) => block([side * 28, 0, 0], [18, 64, 46], trim, 3))),
  creamSink: sink(({ trim, accent }) => [
    block([0, 0, 0], [70, 64, 48], trim, 3),
    ...along(5, 70).map((x, i) => block([x, 6, 25], [15, 56, 3], i % 2 ? accent : trim, 4)),
  ]),
  barrelSink: sink(({ trim, accent }) => [
    drum([0, 0, 0], 26, 66, trim, 29),
    ...[12, 46].map((y) => drum([0, y, 0], 29, 5, accent)),
  ]),
  dishes: ({ main, accent }) => [
    ...[0, 1, 2, 3, 4].map((i) => drum([-14 + (i % 2) * 4, i * 5, 4], 17, 4, i % 2 ? main : accent, 20)),
    prop('cooking', 16, 2, 12, 32),
    prop('fork-and-knife', 0, 20, 4, 24),
  ],
  oakCounter: counter('framed', 344, GAP),
  creamCounter: counter('smooth', 344, GAP),
  openCounter: counter('open', 344, GAP),
  oakCupboard: cupboard.framed(190),
  creamCupboard: (kit) => [
    ...cupboard.smooth(190)(kit),
    ...along(3, 190).map((x) => block([x, 12, 36], [22, 4, 2], kit.trim, 1.5)),
  ],
  openShelves: cupboard.shelves(190),
  castleDresser: dresser(({ trim, accent }) => [
    block([0, 183, -8], [150, 10, 36], trim, 3),
    ball([0, 192, -4], 8, accent),
  ]),
  cakeDresser: dresser(({ main, accent }) => [
    ...along(7, 146).map((x, i) => block([x, 178, 8], [21, 16, 3], i % 2 ? accent : main, 7)),
    block([0, 186, -8], [146, 7, 34], main, 3),
  ]),
  treeDresser: dresser(({ trim, accent }) => [
    block([0, 183, -8], [146, 8, 34], trim, 3),
    ...[-50, 0, 50].map((x, i) => leaves(x, 186, 0, 24, herbs, [accent[0]], i)),
  ]),
  plates: () => [
    ...[120, 154].flatMap((y, row) =>
      along(5, 112).map((x, i) =>
        card(
          [x, y, 0],
          22,
          24,
          () =>
            disc(0, -11, 11, { fill: ['#ffffff', '#cfe9f7', '#ffe0c4'][(i + row) % 3] }) +
            disc(0, -11, 6, { stroke: ['#5a98c4', '#e08a5c', '#c2474a'][(i + row) % 3], thick: 2 }),
        ),
      ),
    ),
    prop('teapot', -30, 83, 6, 26),
    prop('jar', 6, 83, 6, 24),
    prop('honey-pot', 38, 83, 6, 24),
  ],
  thief: () => [prop('raccoon', -34, 83, 14, 46), prop('cookie', -8, 84, 18, 15)],

  copperRail: rail(({ main }) => [block([0, 0, 10], [226, 5, 5], main, 2)]),
  laceRail: rail(({ main, trim }) => [
    block([0, 2, 7], [226, 10, 14], main, 2),
    ...along(14, 226).map((x) => ball([x, -4, 14], 5, trim, 0.7)),
  ]),
  branchRail: rail(({ main }) =>
    [-80, -10, 66].map((x, i) => block([x, (i % 2) * 3, 10], [90, 7, 7], main, 3)),
  ),
  tools: () => [
    ...[-92, -34, 64].map((x, i) =>
      card(
        [x, -46, 14],
        40,
        46,
        (ink) =>
          path('M0 -46V-26', { stroke: '#7b6a7c', thick: 4 }) +
          disc(0, -14, 15 - i * 2, { fill: ink.down('#ffc7a0', '#e08a5c', '#a3522f') }),
      ),
    ),
    prop('spoon', -62, -44, 14, 40),
    prop('kitchen-knife', 0, -42, 14, 38),
    prop('garlic', 34, -38, 14, 30),
    prop('hot-pepper', 94, -40, 14, 34),
  ],
  driedHerbs: bunches(['garlic', 'onion', 'sheaf-of-rice']),
  driedFlowers: bunches(['bouquet', 'rosette', 'hibiscus']),
  magicHerbs: bunches(['brown-mushroom', 'four-leaf-clover', 'hot-pepper']),

  wheelLamp: ({ main, trim, isOld }) => [
    drum([0, -40, 0], 1.6, 40, main),
    drum([0, -50, 0], 66, 8, trim),
    drum([0, -51, 0], 10, 11, main),
    ...along(6, 124).flatMap((x) => {
      const z = 30 - Math.abs(x) * 0.3;
      return [
        drum([x, -42, z], 3.6, 14, ['#fff8e4', '#f9e4bd', '#d9b98a']),
        ...(isOld ? [] : [ball([x, -27, z], 3, ember, 1.8)]),
      ];
    }),
  ],
  cupLamp: ({ main, trim, accent }) =>
    [-60, 0, 60].flatMap((x, i) => [
      drum([x, -44 - (i % 2) * 14, 0], 1, 44 + (i % 2) * 14, trim),
      drum([x, -66 - (i % 2) * 14, 0], 24, 22, i % 2 ? accent : main, 9),
    ]),
  mushroomLamp: ({ main, trim }) =>
    [-54, 0, 54].flatMap((x, i) => [
      drum([x, -36 - (i % 2) * 18, 0], 1, 36 + (i % 2) * 18, trim),
      drum([x, -66 - (i % 2) * 18, 0], 8, 18, ['#fff8e4', '#f9e4bd', '#d9b98a'], 6),
      ball([x, -54 - (i % 2) * 18, 0], 22, main, 0.45),
    ]),
  lampLight: () => [-56, 0, 56].map((x) => glow([x, -52, 20], 84, '#ffe0a0')),
  wallCandles: ({ main, accent, isOld }) =>
    [-1, 1].flatMap((side) => [
      block([side * 112, 0, 6], [8, 30, 8], main, 2),
      drum([side * 112, 22, 16], 11, 4, main),
      drum([side * 112, 26, 16], 5, 18, accent),
      ...(isOld ? [] : [ball([side * 112, 45, 16], 3.4, ember, 1.8), glow([side * 112, 50, 20], 54)]),
    ]),
  copperPots: ({ main, trim }) => [
    block([0, 34, 4], [120, 5, 5], trim, 2),
    ...[-42, 0, 42].flatMap((x, i) => [
      drum([x, 6, 10], 15 - i * 2, 18, main, 16 - i * 2),
      drum([x, 22, 10], 1, 14, trim),
    ]),
  ],
  cakeTins: ({ main, trim, accent }) => [
    block([0, 0, 12], [120, 5, 24], trim, 1),
    ...[-40, 0, 40].flatMap((x, i) => [
      drum([x, 5, 12], 15, 14, i % 2 ? accent : main),
      ball([x, 18, 12], 4, trim),
    ]),
  ],
  potions: ({ trim }) => [
    block([0, 0, 12], [120, 5, 24], trim, 1),
    prop('alembic', -40, 5, 14, 32),
    prop('crystal-ball', 0, 5, 14, 30),
    prop('test-tube', 40, 5, 14, 30),
  ],
  provisions: ({ main, trim }) => [
    ...[0, 1, 2, 3, 4].map((i) => drum([-34, i * 8, 0], 25, 8, i % 2 ? trim : main)),
    prop('baguette-bread', -34, 34, 6, 52),
    prop('cheese-wedge', 26, 0, 12, 40),
  ],
  /** A tied sack, and an open one with flour. */
  flourSacks: ({ main, accent }) => [
    card(
      [-28, 0, 0],
      60,
      72,
      (ink) =>
        path('M-24 0Q-34 -28 -11 -50Q-18 -62 -15 -68Q0 -60 15 -68Q18 -62 11 -50Q34 -28 24 0Q0 5 -24 0Z', {
          fill: ink.across(...dough),
        }) + path('M-11 -50Q0 -46 11 -50', { stroke: accent[1], thick: 5 }),
    ),
    prop('sheaf-of-rice', -28, 8, 1, 28),
    card(
      [26, 0, 12],
      56,
      52,
      (ink) =>
        path('M-21 0Q-29 -18 -22 -38H22Q29 -18 21 0Q0 5 -21 0Z', { fill: ink.across(...dough) }) +
        path('M-21 -38Q0 -64 21 -38Z', { fill: main[0] }) +
        path('M-22 -37Q0 -31 22 -37', { stroke: dough[1], thick: 8 }) +
        path('M-13 -18H13', { stroke: accent[1], thick: 4 }),
    ),
  ],
  cauldron: ({ main, accent }) => [
    ...[-18, 18].map((x) => drum([x, 0, 8], 4, 12, main)),
    ball([0, 4, 0], 36, main, 0.85),
    drum([0, 54, 0], 30, 7, main, 34),
    drum([0, 61, 0], 28, 0.8, accent),
    ...[-10, 6, 14].map((x, i) => ball([x, 60 + i * 4, 4], 6 - i, accent)),
    prop('frog', 44, 0, 12, 26),
  ],
  oakTable: table(({ main, trim }) => [
    ...legs(156, 66, 80, trim, 12),
    block([0, 62, 0], [146, 17, 60], main, 2),
    block([0, 18, 0], [140, 5, 54], trim, 1),
    prop('basket', -36, 23, 10, 36),
  ]),
  creamTable: table(({ main, trim, accent }) => [
    block([0, 0, 0], [150, 80, 62], trim, 4),
    ...along(5, 146).map((x, i) => block([x, 8, 32], [26, 62, 2], i % 2 ? accent : main, 6)),
  ]),
  stumpTable: table(({ trim, accent }) => [
    ...[-48, 48].map((x) => drum([x, 0, 0], 30, 80, trim, 24)),
    prop('brown-mushroom', 0, 0, 20, 34),
    block([0, 40, 0], [44, 8, 30], accent, 2),
  ]),
  dough: () => [
    ball([-10, 0, 4], 22, dough, 0.62),
    prop('egg', 34, 0, 10, 18),
    prop('glass-of-milk', 54, 0, -8, 28),
    drum([-56, 0, 0], 14, 12, ['#ffffff', '#cfe9f7', '#8fb9d0'], 20),
  ],
  rawCake: () => [...cake(dough), prop('strawberry', 52, 0, 8, 20), prop('blueberries', -54, 0, 8, 22)],
  bakedCake: () => [
    ...cake(['#ffd9dc', '#f8aebb', '#d37c92']),
    ...[-14, 0, 14].map((x, i) => prop('strawberry', x, 40, 6 - (i % 2) * 8, 15)),
  ],
  slices: () => [
    ...cake(['#ffd9dc', '#f8aebb', '#d37c92']),
    prop('strawberry', 0, 40, 0, 15),
    ...[-58, 58].map((x) => prop('shortcake', x, 0, 12, 26)),
  ],
  rubbish: ({ main, accent }) => [
    prop('oil-drum', -46, 0, 0, 46),
    block([0, 0, 0], [46, 34, 36], main, 3),
    prop('canned-food', 34, 0, 12, 24),
    prop('bone', 60, 0, 8, 22),
    block([6, 34, 0], [34, 20, 28], accent, 2),
  ],
  ceilingHole: () => [
    card(
      [0, 0, 4],
      150,
      70,
      () =>
        path('M-80 -4L-44 -24L-12 -20L10 -34L36 -22L80 -18L52 -4L14 0L-20 -5Z', {
          fill: '#3a2c34',
          stroke: '#8a766c',
          thick: 5,
        }) + path('M-34 -12L14 -20M-4 -5L44 -14', { stroke: '#6b5442', thick: 5 }),
    ),
  ],
  apples: ({ main, trim, accent }) => [
    drum([0, 0, 0], 34, 40, main, 46),
    ...[8, 24].map((y) => drum([0, y, 0], 38 + y / 5, 6, trim, 40 + y / 5)),
    ...[-28, -8, 14, 32, -18, 4, 24].map((x, i) =>
      ball(
        [x, 32 + (i > 3 ? 12 : 0), (i % 3) * 12 - 8],
        14,
        i % 3 ? accent : ['#c4e67c', '#93cd5e', '#5fa24a'],
      ),
    ),
  ],
};

function porthole(x: number, y: number, paint: Paint): Solid {
  return card(
    [x, y, 6],
    50,
    50,
    (ink) =>
      disc(0, -20, 21, { fill: paint[1] }) + disc(0, -20, 15, { fill: ink.down('#fff6cf', '#ffca6a') }),
  );
}
