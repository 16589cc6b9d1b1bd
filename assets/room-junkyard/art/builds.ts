import type { Paint } from '#assets/rooms/art/paints';
import type { Spot } from '#assets/rooms/art/space';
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
  withoutShadow,
} from '#tools/art/rooms/builds/kit';
import { sack } from '#tools/art/rooms/builds/mess';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { mix } from '#tools/art/shapes/pen';
import { disc, group, oval, path, polygon, round } from '#tools/art/ui/draw';

const fresh: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const deep: Paint = ['#8fc45e', '#4f9a4a', '#2f6b3c'];
const earth: Paint = ['#a97b58', '#7b5338', '#573826'];
const tyre: Paint = ['#6a6470', '#45404c', '#2c2832'];
const pane: Paint = ['#e6fbff', '#aee3ee', '#7cc4d6'];
const cells: Paint = ['#7fa8ee', '#3f66b8', '#2a457f'];
const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];
const rust: Paint = ['#d99a6a', '#b06a44', '#7d4530'];

const at = (x: number, solids: Solid[], size = 1): Solid[] => moved(solids, [x, 0, 0], { size });

/** The body of a car, seen from the side, 190 long. An open one has no cabin, but room for something else. */
const body = ({ main, trim, accent, isOld }: Kit, kind: 'closed' | 'open' = 'closed'): Solid[] => [
  ...[-1, 1].map((side) =>
    card(
      [side * 56, 0, 42],
      44,
      44,
      () =>
        disc(0, -20, 20, { fill: tyre[1] }) +
        disc(0, -20, 10, { fill: trim[1] }) +
        disc(0, -20, 4, { fill: trim[2] }),
    ),
  ),
  block([0, 16, 0], [190, 34, 76], main, 12),
  ...(kind === 'closed'
    ? [
        block([-6, 46, -2], [112, 40, 68], main, 15),
        ...[-1, 1].map((side) => block([side * 25 - 6, 52, 33], [42, 26, 2], isOld ? tyre : pane, 6)),
      ]
    : []),
  block([0, 28, 39], [176, 5, 2], trim, 1),
  ball([88, 28, 34], 7, isOld ? tyre : warm),
  ball([-90, 28, 34], 6, accent),
];

/** The outline of a car that faces right, from its boot to its bonnet. */
const CAR: readonly Spot[] = [
  [-99, 22],
  [-99, 22],
  [-97, 54],
  [-58, 57],
  [-40, 91],
  [16, 91],
  [44, 57],
  [96, 50],
  [99, 22],
  [99, 22],
];

/** Rounds the corners of a line. */
const rounded = (line: readonly Spot[]): Spot[] =>
  line.slice(1).flatMap(([x, y], i) => {
    const [fromX, fromY] = line[i]!;
    return [0.2, 0.8].map((share): Spot => [fromX + (x - fromX) * share, fromY + (y - fromY) * share]);
  });

/** A cloth that hangs over a car in folds, down to its wheels. */
const carCover = ([light, base, deep]: Paint, trim: Paint): Solid => ({
  at: [0, 0, 0],
  size: [198, 91, 86],
  draw({ ink, to, scale }) {
    const outline = rounded(rounded(CAR));
    const top = outline.slice(1).map(([x, y], i) => {
      const [fromX, fromY] = outline[i]!;
      const slope = (y - fromY) / Math.hypot(x - fromX, y - fromY);
      const fill = mix(light, slope > 0 ? base : deep, Math.abs(slope) * 0.8);
      const corners = [to(fromX, fromY, -43), to(x, y, -43), to(x, y, 43), to(fromX, fromY, 43)];
      return path(polygon(corners), { fill, stroke: fill, thick: 1 });
    });
    const hem = `M99 -22${along(9, 198)
      .map((x) => `Q${-x} -15 ${-x - 11} -22`)
      .join('')}`;
    const folds = [-88, -66, -44, -22, 0, 22, 44, 66, 88].map(
      (x) => `M${round(x * 0.92)} -47Q${x} -36 ${x} -21`,
    );
    const [x, y] = to(0, 0, 43);
    return (
      // From right to left, as the viewer stands to the left of it.
      top.reverse().join('') +
      group(
        { move: `translate(${round(x)} ${round(y)}) scale(${round(scale(0, 0, 43))})` },
        path(hem + polygon(outline.map(([x, y]) => [x, -y])).replace('M', 'L'), {
          fill: ink.down(mix(base, light, 0.3), base, deep),
          stroke: light,
          thick: 1.2,
        }),
        path(folds.join(''), { stroke: deep, thick: 3, opacity: 0.6 }),
        path(hem, { stroke: trim[1], thick: 3 }),
      )
    );
  },
});

const house =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [270, 158, 84], kit.main, 3),
    ...front(kit),
    block([-74, 0, 42], [66, 128, 3], kit.trim, 4),
    block([-74, 5, 44], [52, 116, 2], kit.isOld ? rust : pane, 3),
    block([44, 44, 42], [130, 80, 3], kit.trim, 4),
    block([44, 51, 44], [116, 66, 2], kit.isOld ? tyre : ['#fff4c8', '#ffdf95', '#eab55c'], 3),
    ...[-1, 1].map((side) => block([44 + side * 20, 51, 46], [4, 66, 1], kit.trim, 0.5)),
    block([44, 36, 50], [140, 9, 20], kit.accent, 3),
  ];

const trees =
  (tree: (kit: Kit, i: number) => Solid[]): Build =>
  (kit) =>
    [-400, 10, 690].flatMap((x, i) => at(x, tree(kit, i), 0.9 + (i % 2) * 0.16));

const posts =
  (lamp: (kit: Kit) => Solid[]): Build =>
  (kit) =>
    [-272, 272].flatMap((x) => at(x, lamp(kit)));

const bins =
  (bin: (kit: Kit, x: number, paint: Paint, sign: string) => Solid[]): Build =>
  (kit) =>
    [-42, 0, 42].flatMap((x, i) =>
      bin(kit, x, [kit.main, kit.accent, kit.trim][i]!, ['glass-of-milk', 'newspaper', 'banana'][i]!),
    );

const cafe =
  (table: Build): Build =>
  (kit) =>
    [-1, 1].flatMap((side) => at(side * 58, table(kit), 0.88));

/** A wheel with teeth, 42 high. */
const cogwheel = (foot: Solid['at'], [light, base, deep]: Paint): Solid =>
  card(foot, 42, 42, () =>
    group(
      { move: 'translate(0 -21)' },
      ...[0, 45, 90, 135].map((turn) =>
        path('M0 -18V18', { stroke: deep, thick: 9, cap: 'butt', move: `rotate(${turn}) scale(1 1.16)` }),
      ),
      disc(0, 0, 15.5, { fill: base, stroke: deep, thick: 2 }),
      disc(0, 0, 9, { stroke: light, thick: 2.4 }),
      disc(0, 0, 4.5, { fill: tyre[2] }),
    ),
  );

const bench =
  (foot: (kit: Kit) => Solid[], back: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...foot(kit),
    ...[-13, 0, 13].map((z) => block([0, 41, z], [132, 5, 11], kit.main, 1.5)),
    ...back(kit),
  ];

const bed =
  (box: (kit: Kit) => Solid[], flowers: readonly string[]): Build =>
  (kit) => [
    ...box(kit),
    ...along(6, 104).map((x, i) =>
      kit.isOld
        ? leaves(x, 14, 0, 10, fresh, [], i)
        : prop(flowers[i % flowers.length]!, x, 14, (i % 2) * 8, 32),
    ),
  ];

/** How far row `i` of a footpath lies to the side, so that the path winds. */
const wave = (i: number): number => Math.sin(i * 0.9) * 10;

/** Where the things on the rope hang, in centimetres from the crane's foot: to the right, and up. */
const HOOK = [164, 196] as const;

export const builds: Builds = {
  /** A crane that once lifted wrecks. */
  crane: ({ main, trim, accent }) => [
    block([0, 0, 0], [104, 22, 70], trim, 5),
    ...[-30, 30].map((x) => drum([x, 0, 30], 20, 12, tyre)),
    block([0, 20, 0], [84, 62, 56], main, 8),
    block([12, 40, 28], [44, 32, 2], pane, 5),
    card(
      [0, 78, 4],
      380,
      330,
      () =>
        path('M-14 0L-8 -280M18 0L10 -280', { stroke: main[1], thick: 8 }) +
        Array.from({ length: 9 }, (_, i) =>
          path(
            `M${-13 + i * 0.6} ${-i * 31}L${17 - i * 0.8} ${-i * 31 - 30}M${17 - i * 0.8} ${-i * 31}L${-13 + i * 0.6} ${-i * 31 - 30}`,
            {
              stroke: main[2],
              thick: 4,
            },
          ),
        ).join('') +
        path('M-70 -264L176 -286M-70 -280L176 -292', { stroke: main[1], thick: 8 }) +
        Array.from({ length: 8 }, (_, i) =>
          path(`M${-60 + i * 29} -266L${-46 + i * 29} -284`, { stroke: main[2], thick: 4 }),
        ).join('') +
        path(`M${HOOK[0]} -286V-${HOOK[1] - 26}`, { stroke: trim[2], thick: 4 }),
    ),
    block([-64, 328, 0], [44, 34, 34], trim, 4),
    ball([0, 362, 6], 9, accent),
  ],
  hangingWreck: (kit) => [
    ...moved([drum([0, 70, 0], 40, 14, tyre), ...body({ ...kit, isOld: true })], [...HOOK, 0], {
      size: 0.62,
    }),
  ],
  hangingGarden: () => [
    ...moved(
      [
        drum([0, 8, 0], 40, 44, ['#ffc7a0', '#e08a5c', '#a3522f'], 56),
        drum([0, 46, 0], 60, 9, ['#ffd596', '#eeb05c', '#bd7a34']),
        leaves(-34, 40, 20, 40, fresh, ['#ff9fb8', '#fff'], 2),
        leaves(36, 40, 22, 40, deep, ['#ffd873', '#ff8a70'], 5),
        leaves(0, 54, 24, 42, fresh, ['#ff8a70', '#fff', '#ffd873'], 8),
        leaves(-44, -4, 26, 22, deep, ['#fff'], 3),
        leaves(48, -12, 26, 24, fresh, ['#ff9fb8'], 4),
      ],
      [HOOK[0], HOOK[1] - 10, 0],
      { size: 0.8 },
    ),
  ],
  heap: ({ main, trim, accent }) => [
    ...[
      [-70, 0, 60, 34],
      [0, 0, 76, 46],
      [72, 0, 58, 30],
      [-34, 34, 60, 30],
      [36, 42, 54, 28],
      [2, 68, 48, 24],
    ].map(([x = 0, y = 0, wide = 0, high = 0], i) =>
      block([x, y, (i % 3) * 8], [wide, high, 44], [main, trim, accent][i % 3]!, 5),
    ),
    prop('wheel', -62, 30, 34, 40),
    prop('gear', 58, 26, 36, 34),
    prop('nut-and-bolt', 2, 2, 40, 28),
    prop('television', 16, 90, 14, 40),
  ],
  tyres: ({ main, accent }) => [
    ...[0, 13, 26].map((y, i) => drum([-28 + (i % 2) * 4, y, 0], 27, 12, i % 2 ? main : tyre)),
    ...[0, 13].map((y) => drum([34, y, 12], 25, 12, tyre)),
    prop('fuel-pump', 74, 0, 4, 60),
    block([-2, 40, 4], [30, 18, 20], accent, 3),
  ],
  sofa: ({ main, trim }) => [
    block([0, 4, 0], [128, 30, 60], main, 8),
    block([0, 26, -24], [120, 44, 18], main, 9),
    ...[-1, 1].map((side) => block([side * 58, 6, 0], [20, 42, 60], main, 8)),
    card([20, 40, 36], 30, 30, () => path('M0 0q6 -18 -4 -14t6 -12t-2 10', { stroke: trim[1], thick: 4 })),
    prop('cat', -24, 32, 30, 40),
  ],
  bags: ({ main, accent }) => [
    ...[-36, 2, 38].map((x, i) => sack([x, 0, i * 6], i % 2 ? accent : main)),
    prop('canned-food', 66, 0, 18, 24),
    prop('banana', -64, 0, 20, 22),
  ],
  weeds: () =>
    [-130, -70, -10, 66, 128].map((x, i) =>
      leaves(
        x,
        0,
        (i % 2) * 20,
        24 + (i % 3) * 7,
        ['#a8b86a', '#7a8f48', '#52663a'],
        i % 2 ? ['#f2d87a'] : [],
        i,
      ),
    ),
  ruts: () => [
    withoutShadow(
      card([0, 1, 0], 800, 200, () =>
        [-260, -60, 150, 300]
          .map(
            (x, i) =>
              oval(x, ((i * 53) % 110) - 50, 92, 20, { fill: '#8a6a4c', opacity: 0.5 }) +
              oval(x + 8, ((i * 53) % 110) - 52, 58, 10, { fill: '#a9c4c8', opacity: 0.7 }),
          )
          .join(''),
      ),
    ),
  ],
  tin: ({ main, trim }) => [
    ...along(36, 1900).map((x, i) => block([x, 0, 0], [51, 84 - ((i * 7) % 18), 5], i % 3 ? main : trim, 2)),
    ...along(9, 1880).map((x) => block([x, 0, 5], [9, 96, 7], trim, 2)),
  ],
  graffiti: () => [
    card([0, 16, 10], 1300, 60, () =>
      [-500, -170, 240, 560]
        .map((x, i) =>
          path('M0 0q10 -40 26 -14t30 -20t22 24t34 -16', {
            stroke: ['#5b4a5c', '#7a3a34', '#3f4f4a', '#6b5a2c'][i],
            thick: 8,
            opacity: 0.75,
            move: `translate(${x} -8)`,
          }),
        )
        .join(''),
    ),
  ],
  pickets: (kit) => [
    ...[22, 50].map((y) => block([0, y, -3], [1900, 6, 3], kit.trim)),
    ...along(94, 1900).map((x, i) =>
      block([x, 0, 0], [15, 66 + (i % 2) * 7, 4], i % 6 === 5 ? kit.accent : kit.main, 3),
    ),
  ],
  solar: () =>
    [-66, 66].flatMap((x) => [
      block([x, 0, 20], [112, 5, 60], ['#eef4f5', '#c3d0d6', '#8a9aa6'], 1),
      ...along(4, 104).flatMap((at) =>
        [0, 1].map((i) => block([x + at, 5 + i, 8 + i * 26], [23, 2, 23], cells, 0.6)),
      ),
      card(
        [x, 4, 52],
        110,
        40,
        (ink) =>
          path('M-52 0L-46 -34H46L52 0Z', {
            fill: ink.down(cells[0], cells[1]),
            stroke: '#eef4f5',
            thick: 4,
          }) + path('M0 0V-34M-26 0L-23 -34M26 0L23 -34M-49 -17H49', { stroke: '#dfeaf2', thick: 2 }),
      ),
    ]),

  gravel: ({ main, accent, trim }) => [
    ...along(17, 420).flatMap((z, i) =>
      [-1, 0, 1].map((side) => drum([side * 40 + wave(i) * 2, 0, z], 24, 2, (i + side) % 3 ? main : accent)),
    ),
    ...along(12, 420).flatMap((z, i) =>
      [-1, 1].map((side) => ball([side * 76 + wave(i) * 2, 0, z], 9, trim, 0.7)),
    ),
  ],
  rainbow: ({ main, accent, trim }) =>
    along(14, 420).map((z, i) =>
      block(
        [wave(i) * 2, 0, z],
        [150, 2, 27],
        [main, accent, trim, ['#ffdc7a', '#f2b53c', '#c07f22'] as const][i % 4]!,
        0.6,
      ),
    ),
  sleepers: ({ main, accent, trim }) => [
    ...along(14, 420).map((z, i) => block([wave(i), 0, z], [150, 4, 19], i % 3 ? main : accent, 1.5)),
    ...[-1, 1].map((side) => block([side * 42, 4, 0], [6, 3, 420], trim, 1)),
  ],
  birches: trees(({ main, trim, isOld }, i) => [
    drum([0, 0, 0], 9, 150, trim, 6),
    ...[30, 70, 108].map((y) => block([2, y, 8], [9, 4, 2], tyre, 1)),
    ...(isOld
      ? []
      : [
          leaves(-26, 116, 2, 44, main, [], i),
          leaves(28, 126, 3, 42, fresh, [], i + 3),
          leaves(0, 160, 4, 46, main, [], i + 6),
        ]),
  ]),
  appleTrees: trees(({ main, trim, accent, isOld }, i) => [
    drum([0, 0, 0], 12, 100, trim, 8),
    ...(isOld ? [] : [leaves(0, 84, 3, 72, main, [accent[1], accent[1], accent[0], accent[1]], i)]),
  ]),
  poplars: trees(({ main, trim, isOld }, i) => [
    drum([0, 0, 0], 8, 60, trim, 6),
    ...(isOld
      ? []
      : [0, 1, 2, 3].map((k) => leaves(0, 44 + k * 36, k, 44 - k * 7, k % 2 ? main : deep, [], i + k))),
  ]),
  containerHouse: house(({ main }) =>
    along(22, 268).map((x, i) =>
      block([x, 2, 42], [7, 152, 2], i % 2 ? main : [main[0], main[0], main[1]], 1.5),
    ),
  ),
  paintedHouse: house(({ main, accent, trim }) =>
    along(9, 268).flatMap((x, i) =>
      [0, 1, 2, 3, 4].map((k) =>
        block([x, k * 31, 42], [29, 30, 1.5], [main, accent, trim][(i + k * 2) % 3]!, 1),
      ),
    ),
  ),
  plankHouse: house(({ main, accent }) =>
    along(10, 154).map((y, i) => block([0, y + 77 - 7, 42], [266, 14, 2], i % 4 ? main : accent, 2)),
  ),
  greenRoof: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [300, 16, 108], trim, 3),
    ...along(11, 290).map((x, i) =>
      leaves(x, 10, 46, 17, isOld || i % 2 ? main : fresh, isOld ? [] : [accent[0]], i),
    ),
    block([0, 16, 0], [286, 5, 98], main, 2),
  ],
  waveRoof: ({ main, trim, accent }) => [
    ...along(15, 300).map((x, i) => block([x, (i % 2) * 5, 0], [21, 20, 112], i % 2 ? main : accent, 8)),
    block([0, -5, 54], [306, 8, 5], trim, 2),
  ],
  copperRoof: ({ main, trim, accent }) => [
    ...[0, 1, 2].map((i) =>
      block([0, i * 13, -i * 8], [306 - i * 34, 14, 112 - i * 18], i % 2 ? accent : main, 3),
    ),
    drum([112, 30, -10], 9, 42, trim),
    ball([112, 70, -10], 13, accent, 0.6),
  ],
  leafSign: ({ main, trim, accent }) => [
    block([0, 0, 0], [150, 40, 6], trim, 12),
    block([0, 5, 4], [138, 30, 2], main, 9),
    prop('recycling-symbol', -44, 4, 8, 30),
    prop('hot-beverage', 0, 5, 8, 28),
    prop('seedling', 42, 5, 8, 28),
    ball([0, 38, 4], 5, accent),
  ],
  neonSign: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [150, 46, 6], trim, 4),
    ...along(9, 140).flatMap((x) => [5, 38].map((y) => ball([x, y, 5], 3.6, isOld ? trim : warm))),
    prop('wrench', -40, 8, 8, 30),
    prop('red-heart', 0, 9, 8, 28),
    prop('bicycle', 42, 6, 8, 34),
    block([0, 46, 0], [40, 6, 6], main),
    block([0, 50, 0], [14, 6, 6], accent),
  ],
  gearSign: ({ main, trim, accent }) => [
    ...[-46, 0, 46].map((x, i) =>
      card(
        [x, 0, i % 2 ? 5 : 3],
        60,
        60,
        () =>
          Array.from({ length: 8 }, (_, k) =>
            path('M-6 -20H6V-29H-6Z', {
              fill: [main, accent, main][i]![1],
              move: `translate(0 -28) rotate(${k * 45})`,
            }),
          ).join('') +
          disc(0, -28, 22, { fill: [main, accent, main][i]![1] }) +
          disc(0, -28, 13, { fill: trim[0] }),
      ),
    ),
    prop('herb', 0, 14, 8, 26),
  ],
  spoolTables: cafe(({ main, trim, accent }) => [
    drum([0, 0, 0], 22, 6, trim),
    drum([0, 6, 0], 12, 44, main),
    drum([0, 50, 0], 34, 6, trim),
    prop('hot-beverage', 0, 56, 4, 18),
    ...[-42, 42].map((x) => drum([x, 0, 18], 12, 30, accent, 14)),
  ]),
  drumTables: cafe(({ main, trim, accent }) => [
    drum([0, 0, 0], 20, 56, main),
    ...[14, 36].map((y) => drum([0, y, 0], 21, 4, trim)),
    drum([0, 56, 0], 31, 4, accent),
    prop('tropical-drink', 0, 60, 4, 22),
    ...[-40, 40].map((x) => drum([x, 0, 18], 13, 28, accent)),
  ]),
  wheelTables: cafe(({ main, trim, accent }) => [
    ...legs(40, 40, 50, trim, 5),
    drum([0, 50, 0], 34, 7, main),
    drum([0, 57, 0], 25, 0.6, accent),
    drum([0, 57, 0], 6, 3, trim),
    prop('teapot', 6, 58, 6, 20),
    ...[-42, 42].map((x) => drum([x, 0, 16], 14, 26, tyre)),
  ]),

  flowerCar: (kit) => [
    ...body(kit, 'open'),
    block([0, 48, 0], [168, 4, 60], earth, 4),
    ...along(7, 150).map((x, i) =>
      leaves(x, 42, (i % 2) * 10, 24, i % 2 ? fresh : deep, ['#ff8a9f', '#fff', '#ffd873'].slice(i % 2), i),
    ),
  ],
  sofaCar: (kit) => [
    ...body(kit, 'open'),
    block([-16, 48, 4], [128, 18, 54], kit.accent, 8),
    block([-16, 60, -22], [124, 42, 16], kit.accent, 9),
    ...[-50, 20].map((x) => block([x, 64, -8], [32, 28, 12], kit.trim, 7)),
  ],
  pondCar: (kit) => [
    ...body(kit, 'open'),
    block([0, 46, 0], [160, 26, 62], ['#d8f7f8', '#9fe0e6', '#5cb3c8'], 5),
    ...[-44, 2, 46].map((x, i) => prop(i % 2 ? 'tropical-fish' : 'fish', x, 46, 34, 24)),
    ...[-60, 56].map((x, i) => leaves(x, 66, 12, 18, fresh, ['#ffb0c4'], i)),
  ],
  smallElectric: (kit) => [...body(kit), prop('electric-plug', 108, 0, 20, 40)],
  beetle: (kit) => [
    ...body({ ...kit, main: kit.accent }),
    ball([0, 72, -4], 30, kit.main, 0.4),
    prop('kite', -30, 86, 0, 40),
  ],
  steamCar: (kit) => [
    ...body(kit),
    drum([78, 46, -10], 8, 40, kit.trim, 12),
    ...[0, 1, 2].map((i) =>
      ball([86 + i * 9, 88 + i * 17, -10], 8 + i * 4, ['#ffffff', '#eef2f2', '#cfd8d8']),
    ),
    ...[-40, 0, 34].map((x) => ball([x, 86, 6], 5, kit.accent)),
  ],
  robot: ({ main, trim, accent, isOld }) => [
    ...[-14, 14].map((x) => drum([x, 0, 0], 9, 30, trim, 7)),
    block([0, 28, 0], [58, 50, 36], main, 5),
    dial(0, 40, accent),
    block([0, 82, 0], [44, 34, 32], accent, 7),
    ...[-10, 10].map((x) => ball([x, 94, 16], 6, isOld ? trim : warm)),
    ...[-1, 1].flatMap((side) => [drum([side * 38, 40, 0], 6, 34, trim), ball([side * 38, 32, 0], 8, main)]),
    drum([0, 116, 0], 1.6, 20, trim),
    ball([0, 134, 0], 5, main),
  ],
  bottleTree: ({ main, trim, accent }) => [
    drum([0, 0, 0], 20, 6, trim),
    drum([0, 6, 0], 4, 120, trim),
    ...[34, 62, 90, 118].flatMap((y, i) =>
      [-1, 1].map((side) => drum([side * (34 - i * 6), y, 4], 6, 22, (i + side) % 2 ? main : accent, 3)),
    ),
    ...[34, 62, 90, 118].map((y, i) => block([0, y, 0], [70 - i * 12, 3, 3], trim, 1)),
  ],
  clockOwl: ({ main, trim, accent }) => [
    drum([0, 0, 0], 26, 12, trim),
    ball([0, 10, 0], 32, main, 1.1),
    ball([0, 66, 0], 26, main, 0.9),
    ...[-11, 11].flatMap((x) => [ball([x, 80, 20], 11, accent), ball([x, 86, 30], 5, tyre)]),
    block([0, 74, 30], [8, 10, 6], trim, 2),
    ...[-1, 1].map((side) => drum([side * 17, 104, 0], 8, 18, main, 0.6)),
    ...[26, 42].map((y) => drum([0, y, 24], 9, 3, accent)),
  ],
  gearFlower: ({ main, trim, accent }) => [
    drum([0, 0, 0], 18, 8, trim),
    drum([0, 8, 0], 3, 100, trim),
    card(
      [0, 74, 6],
      90,
      90,
      () =>
        Array.from({ length: 9 }, (_, i) =>
          oval(0, -34, 9, 15, {
            fill: i % 2 ? main[1] : main[0],
            move: `translate(0 -40) rotate(${i * 40})`,
          }),
        ).join('') +
        disc(0, -40, 17, { fill: accent[1] }) +
        disc(0, -40, 8, { fill: accent[2] }),
    ),
    ...[-1, 1].map((side) => ball([side * 14, 36, 2], 12, trim, 0.4)),
  ],
  canHorse: ({ main, trim, accent }) => [
    ...[-26, 26].flatMap((x) => [-8, 8].map((z) => drum([x, 0, z], 5, 38, trim))),
    block([0, 36, 0], [80, 32, 32], main, 13),
    drum([34, 56, 0], 11, 36, main, 9),
    block([48, 84, 0], [38, 20, 18], accent, 7),
    ...[66, 78, 90].map((y) => ball([24, y, 0], 6, trim)),
    block([-44, 46, 0], [16, 26, 8], trim, 4),
  ],
  pipeHeart: ({ main, trim, accent }) => [
    block([0, 0, 0], [62, 12, 40], trim, 3),
    card(
      [0, 10, 4],
      110,
      110,
      () =>
        path('M0 -6Q-58 -46 -44 -80Q-22 -106 0 -74Q22 -106 44 -80Q58 -46 0 -6Z', {
          stroke: main[1],
          thick: 14,
        }) +
        path('M0 -12Q-48 -48 -38 -76', { stroke: main[0], thick: 4 }) +
        path('M0 -72V-46', { stroke: trim[1], thick: 2.6 }),
    ),
    ball([0, 38, 4], 11, accent),
  ],
  roundBins: bins((_, x, paint, sign) => [
    drum([x, 0, 0], 16, 56, paint, 19),
    ball([x, 50, 0], 19, paint, 0.6),
    // Shifted to the right: the bins stand far to the left, where perspective moves nearer parts outwards.
    prop(sign, x + 20, 20, 22, 22),
  ]),
  monsterBins: bins((_, x, paint) => [
    block([x, 0, 0], [36, 64, 34], paint, 7),
    ...[-7, 7].flatMap((at) => [
      ball([x + 7 + at, 46, 18], 6, ['#ffffff', '#fffaf0', '#e0d4c4']),
      ball([x + 12 + at, 49, 24], 2.6, tyre),
    ]),
    block([x + 7, 26, 18], [24, 12, 2], tyre, 5),
    ...[-7, 7].map((at) => block([x + 8 + at, 34, 19], [5, 5, 1], ['#ffffff', '#fffaf0', '#e0d4c4'], 0.5)),
  ]),
  crateBins: bins(({ trim }, x, paint, sign) => [
    ...[0, 15, 30].map((y) => block([x, y, 0], [36, 13, 34], paint, 2)),
    block([x, 45, 0], [40, 6, 38], trim, 2),
    prop(sign, x, 14, 20, 22),
  ]),
  woodBench: bench(
    ({ trim }) => [-52, 52].map((x) => block([x, 0, 0], [10, 42, 40], trim, 3)),
    ({ main }) => [56, 70].map((y) => block([0, y, -21], [132, 10, 4], main, 1.5)),
  ),
  tyreBench: bench(
    () => [-46, 46].flatMap((x) => [0, 13, 26].map((y) => drum([x, y, 0], 20, 13, tyre))),
    ({ accent }) => [-44, 0, 44].map((x) => block([x, 46, -12], [40, 30, 12], accent, 8)),
  ),
  gearBench: bench(
    ({ trim }) => [-46, 46].flatMap((x) => [-14, 14].map((z) => cogwheel([x, 0, z], trim))),
    ({ main, accent }) => [block([0, 52, -21], [126, 30, 5], main, 12), ball([0, 60, -16], 8, accent)],
  ),
  /** Under a tarpaulin, with a brick instead of a wheel. */
  coveredCar: ({ main, trim }) => [
    card(
      [-56, 0, 42],
      44,
      44,
      () => disc(0, -20, 20, { fill: tyre[1] }) + disc(0, -20, 11, { fill: trim[2] }),
    ),
    block([56, 0, 30], [34, 16, 20], rust, 2),
    carCover(main, trim),
  ],
  solarLamps: posts(({ main, trim, isOld }) => [
    drum([0, 0, 0], 11, 8, trim, 8),
    drum([0, 8, 0], 3.4, 130, main),
    block([0, 138, 0], [44, 4, 30], cells, 1),
    drum([0, 118, 0], 9, 16, isOld ? trim : warm, 12),
    ...(isOld ? [] : [glow([0, 126, 10], 60)]),
  ]),
  bikeLamps: posts(({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 12, 7, trim),
    drum([0, 7, 0], 3.4, 116, main),
    card(
      [0, 96, 4],
      60,
      60,
      () =>
        disc(0, -26, 22, { stroke: accent[1], thick: 5 }) +
        path('M0 -4V-48M-22 -26H22M-15 -11L15 -41M15 -11L-15 -41', { stroke: trim[0], thick: 2 }),
    ),
    ball([0, 112, 8], 9, isOld ? trim : warm),
    ...(isOld ? [] : [glow([0, 122, 12], 62)]),
  ]),
  teapotLamps: posts(({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 12, 8, trim, 7),
    drum([0, 8, 0], 3.6, 118, trim),
    ball([0, 120, 0], 17, isOld ? main : warm, 0.8),
    drum([0, 146, 0], 13, 10, main, 4),
    block([20, 128, 0], [16, 5, 5], accent, 2),
    ...(isOld ? [] : [glow([0, 134, 10], 62)]),
  ]),
  pinwheels: ({ main, trim, accent }) =>
    [-30, 4, 36].flatMap((x, i) => [
      drum([x, 0, i * 5], 1.6, 44 + (i % 2) * 18, trim),
      card(
        [x, 32 + (i % 2) * 18, i * 5 + 3],
        44,
        44,
        () =>
          [0, 90, 180, 270]
            .map((turn, k) =>
              path('M0 0Q4 -18 18 -18Q14 -2 0 0Z', {
                fill: [main[1], accent[1]][k % 2],
                move: `translate(0 -14) rotate(${turn})`,
              }),
            )
            .join('') + disc(0, -14, 3, { fill: '#fff' }),
      ),
    ]),
  flamingos: ({ trim }) => [
    drum([0, 0, 0], 40, 3, trim),
    prop('flamingo', -20, 2, 4, 62),
    prop('flamingo', 20, 2, 8, 52),
  ],
  telescope: ({ main, trim, accent }) => [
    ...[-16, 16].map((x) =>
      card([0, 0, x / 4], 50, 70, () => path(`M${x} 0L0 -58`, { stroke: trim[1], thick: 5 })),
    ),
    drum([0, 0, -8], 2.6, 58, trim),
    block([4, 56, 0], [66, 15, 15], main, 5),
    block([36, 54, 0], [10, 19, 19], accent, 4),
  ],
  hedge: ({ accent, isOld }) =>
    [-44, 0, 44].map((x, i) =>
      leaves(x, 0, i % 2 ? 6 : 0, 28, i % 2 ? fresh : deep, isOld ? [] : [accent[0]], i),
    ),
  tyrePots: ({ main, accent, isOld }) =>
    [-40, 0, 40].flatMap((x, i) => [
      drum([x, 0, 0], 19, 17, i % 2 ? accent : main, 20),
      leaves(x, 13, 2, 20, fresh, isOld ? [] : ['#fff', '#ffd873'], i),
    ]),
  tubBushes: ({ main, trim }) => [
    block([0, 0, 0], [104, 22, 34], main, 8),
    block([0, 18, 0], [110, 5, 38], trim, 2),
    ...[-32, 0, 32].map((x, i) => leaves(x, 18, 2, 23, i % 2 ? fresh : deep, [], i)),
  ],
  tulipBed: bed(
    ({ main }) =>
      along(9, 116)
        .map((x) => ball([x, 0, 12], 8, main, 0.8))
        .concat(block([0, 0, 0], [112, 10, 22], earth, 4)),
    ['tulip', 'hyacinth'],
  ),
  bootBed: bed(
    ({ main, trim }) => [block([0, 0, 0], [116, 18, 26], main, 7), block([0, 5, 14], [104, 4, 1], trim, 1)],
    ['sunflower', 'hibiscus'],
  ),
  canBed: bed(
    ({ main, accent }) =>
      along(6, 104).map((x, i) => drum([x, 0, (i % 2) * 8], 8, 17, i % 2 ? main : accent)),
    ['rose', 'blossom'],
  ),

  ribbon: ({ main, trim }) => [
    ...[-1, 1].flatMap((side) => [
      drum([side * 104, 0, 0], 11, 5, trim),
      drum([side * 104, 5, 0], 3.4, 74, trim),
      ball([side * 104, 78, 0], 7, trim),
    ]),
    block([0, 58, 0], [208, 13, 2], main, 1),
    prop('ribbon', 0, 44, 4, 44),
  ],
  cutRibbon: ({ main, trim }) => [
    ...[-1, 1].flatMap((side) => [
      drum([side * 104, 0, 0], 11, 5, trim),
      drum([side * 104, 5, 0], 3.4, 74, trim),
      ball([side * 104, 78, 0], 7, trim),
      card([side * 102, 12, 4], 60, 70, () =>
        path(
          `M0 -58Q${-side * 26} -46 ${-side * 20} -22T${-side * 34} 0L${-side * 20} 0Q${-side * 6} -16 ${-side * 8} -26T0 -46Z`,
          { fill: main[1] },
        ),
      ),
    ]),
  ],
  scissors: () => [prop('scissors', 0, 0, 0, 62)],
  barrel: ({ main, trim }) => [
    drum([0, 0, 0], 40, 80, main),
    ...[18, 50].map((y) => drum([0, y, 0], 41, 7, trim)),
    leaves(0, 74, 10, 56, fresh, ['#ffd873', '#fff', '#ff9fb8'], 4),
  ],
};

/** A dial on a robot's chest. */
function dial(x: number, y: number, paint: Paint): Solid {
  return card(
    [x, y, 19],
    34,
    34,
    () =>
      disc(0, -14, 14, { fill: '#fffaf0', stroke: paint[2], thick: 3 }) +
      path('M0 -14L7 -21', { stroke: '#c2474a', thick: 3 }),
  );
}
