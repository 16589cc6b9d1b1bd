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
import { disc, oval, path } from '#tools/art/ui/draw';

/** Width, depth and height of the house's foundation, and the height of its walls. */
const [WIDE, DEEP, BASE, HIGH] = [360, 118, 26, 112] as const;
const FRONT = DEEP / 2;
const green: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];

/** The wall behind the house. `panel` decorates its front, `coping` adds one of the 30 stones on top. */
const wall =
  (
    height: number,
    panel: (kit: Kit) => Solid[],
    coping: (x: number, kit: Kit, i: number) => Solid[],
  ): Build =>
  (kit) => [
    block([0, 0, 0], [1500, height, 18], kit.main, 1),
    ...panel(kit),
    ...along(30, 1500).flatMap((x, i) => coping(x, kit, i)),
  ];

const lanternAt = (x: number, y: number, z: number, { main, trim, isOld }: Kit, size = 1): Solid[] => [
  drum([x, y + 26 * size, z], 1, 12 * size, trim),
  drum([x, y + 22 * size, z], 9 * size, 4 * size, trim),
  drum([x, y + 11 * size, z], 15 * size, 11 * size, main, 9 * size),
  drum([x, y, z], 9 * size, 11 * size, main, 15 * size),
  drum([x, y - 4 * size, z], 8 * size, 4 * size, trim),
  ...(isOld ? [] : [glow([x, y + 12 * size, z + 8], 44 * size)]),
];

const wallLights =
  (make: (x: number, kit: Kit) => Solid[]): Build =>
  (kit) =>
    [-560, -300, 260, 520].flatMap((x) => make(x, kit));

/** A roof with wide eaves that curve up at their ends. */
const curvedRoof = (y: number, width: number, height: number, { main, trim }: Kit): Solid =>
  card([0, y, FRONT + 26], width, height, (ink) => {
    const half = width / 2;
    const edge = `M${-half} -14Q${-half * 0.86} -6 ${-half * 0.74} -10Q0 -2 ${half * 0.74} -10Q${half * 0.86} -6 ${half} -14`;
    const d = `M${-half} -14Q${-half * 0.8} -22 ${-half * 0.62} ${-height * 0.72}Q${-half * 0.56} ${-height} ${-half * 0.5} ${-height}H${half * 0.5}Q${half * 0.56} ${-height} ${half * 0.62} ${-height * 0.72}Q${half * 0.8} -22 ${half} -14Q${half * 0.86} -6 ${half * 0.74} -10Q0 -2 ${-half * 0.74} -10Q${-half * 0.86} -6 ${-half} -14Z`;
    const rows = along(19, width * 0.92).map((x) =>
      path(`M${x * 0.56} ${-height + 3}Q${x * 0.7} ${-height * 0.4} ${x} -12`, {
        stroke: main[2],
        thick: 3.4,
        opacity: 0.75,
      }),
    );
    return [
      path(d, { fill: ink.down(main[0], main[1], main[2]) }),
      ...rows,
      path(edge, { stroke: trim[1], thick: 6 }),
      path(`M${-half * 0.52} ${-height}H${half * 0.52}`, { stroke: trim[1], thick: 9 }),
      ...[-1, 1].map((side) => disc(side * half * 0.53, -height - 3, 7, { fill: trim[0] })),
    ].join('');
  });

const pond = (stone: Paint, middle: Solid[]): Solid[] => [
  ...Array.from({ length: 22 }, (_, i) => {
    const turn = (i / 22) * 2 * Math.PI;
    return ball([Math.cos(turn) * 124, 0, Math.sin(turn) * 76], 12 + (i % 3) * 3, stone, 0.6);
  }),
  ...middle,
];
/** What the ring of stones encloses: mud, sand or water, with `more` drawn on it. */
const basin = (colours: readonly string[], more = ''): Solid =>
  card([0, 0.5, 0], 240, 4, (ink) => oval(0, 2, 120, 50, { fill: ink.down(...colours) }) + more);

const tree =
  (spread: readonly (readonly [x: number, y: number, r: number])[]): Build =>
  ({ main, trim, accent }) => [
    card([0, 0, -4], 120, 200, () =>
      path('M-4 0Q-14 -60 2 -110Q6 -140 -30 -170M0 -96Q26 -124 50 -150M-6 -70Q-34 -90 -56 -120', {
        stroke: trim[1],
        thick: 17,
      }),
    ),
    ...spread.map(([x, y, r], i) =>
      leaves(x, y, i % 3, r, i % 3 ? main : accent, [main[0], accent[0]], i + 2),
    ),
  ];

export const builds: Builds = {
  mist: () => [
    card([0, 30, 0], 1500, 160, (ink) =>
      along(6, 1400)
        .map((x, i) =>
          oval(x, -50 - (i % 2) * 44, 260, 40, {
            fill: ink.round('#ffffff/0.7', '#ffffff/0.35', '#ffffff/0'),
          }),
        )
        .join(''),
    ),
  ],
  yard: ({ main, trim, accent }) =>
    along(4, 250).flatMap((z, row) =>
      along(7, 490).map((x, i) =>
        block(
          [x + (row % 2) * 14, 0, z],
          [66, 2.2, 56],
          (i * 5 + row * 3) % 9 === 0 ? accent : (i + row) % 3 ? main : trim,
          4,
        ),
      ),
    ),
  redWall: wall(
    116,
    ({ accent }) => [block([0, 84, 10], [1500, 6, 2], accent, 1)],
    (x, { trim, accent }, i) => [
      block([x, 116, 0], [49, 13, 40], trim, 5),
      ...(i % 2 ? [ball([x, 112, 22], 6, accent)] : []),
    ],
  ),
  bambooWall: wall(
    108,
    ({ main, trim }) =>
      along(70, 1500)
        .map((x, i) =>
          block([x, 0, 10], [18, 104 + (i % 3) * 5, 5], i % 4 ? main : [main[0], main[0], main[1]], 5),
        )
        .concat([30, 82].map((y) => block([0, y, 14], [1500, 7, 4], trim, 2))),
    () => [],
  ),
  moonWall: wall(
    118,
    ({ trim }) =>
      [-430, 395].map((x) =>
        card([x, 24, 11], 84, 84, (ink) =>
          disc(0, -40, 34, { fill: ink.down('#bfe0c8', '#8fc9a0'), stroke: trim[1], thick: 9 }),
        ),
      ),
    (x, { trim }) => [block([x, 118, 0], [49, 12, 38], trim, 6)],
  ),
  wallLanterns: wallLights((x, kit) => lanternAt(x, 58, 24, kit)),
  paperLanterns: wallLights((x, { main, trim, isOld }) => [
    block([x, 52, 22], [26, 38, 22], main, 2),
    ...[-12, 12].map((dx) => block([x + dx, 50, 33], [3, 42, 2], trim, 0.5)),
    block([x, 90, 22], [32, 6, 28], trim, 2),
    ...(isOld ? [] : [glow([x, 70, 34], 54)]),
  ]),
  glassLanterns: wallLights((x, { main, trim, isOld }) => [
    ball([x, 54, 24], 17, main),
    drum([x, 84, 24], 12, 7, trim, 4),
    ...(isOld ? [] : [glow([x, 70, 34], 54)]),
  ]),

  foundation: ({ main, trim, accent }) => [
    block([0, 0, 0], [WIDE, BASE - 5, DEEP], main, 2),
    ...along(10, WIDE).map((x) => block([x, 3, FRONT], [31, 15, 2], [main[0], main[0], main[1]], 2)),
    block([0, BASE - 6, 0], [WIDE + 10, 6, DEEP + 8], trim, 1.5),
    ...[-1, 1].flatMap((side) =>
      along(5, 120).map((x) => drum([side * 116 + x, BASE, FRONT - 2], 2.4, 20, accent)),
    ),
    ...[-1, 1].map((side) => block([side * 116, BASE + 19, FRONT - 2], [126, 5, 5], trim, 2)),
  ],
  stairs: ({ main, trim }) => [
    ...[0, 1, 2].map((i) =>
      block(
        [0, 0, FRONT + 40 - i * 14],
        [92, 8.5 * (i + 1), 15],
        i % 2 ? [main[0], main[0], main[1]] : main,
        1,
      ),
    ),
    ...[-1, 1].map((side) => block([side * 52, 0, FRONT + 24], [12, 24, 46], trim, 4)),
  ],
  facade: ({ main, trim, accent, isOld }) => [
    block([0, BASE, -14], [300, HIGH, 70], main, 1),
    ...along(5, 330).map((x) => drum([x, BASE, FRONT - 12], 7, HIGH, trim)),
    ...[-102, 102].map((x) =>
      card([x, BASE + 26, 23], 96, 62, (ink) =>
        [
          path('M-46 0V-58H46V0Z', { fill: isOld ? accent[2] : ink.down('#fff6cf', accent[0], '#ffd98a') }),
          path('M-46 -29H46M-23 0V-58M0 0V-58M23 0V-58M-23 -14H0M0 -44H23M-46 -44H-23M23 -14H46', {
            stroke: trim[2],
            thick: 3,
          }),
          path('M-46 0V-58H46V0Z', { stroke: trim[1], thick: 6 }),
        ].join(''),
      ),
    ),
    block([0, BASE + HIGH - 8, FRONT - 10], [344, 12, 12], trim, 3),
  ],
  lacquerDoor: ({ main, trim, accent }) => [
    card([0, BASE, 26], 78, 98, (ink) =>
      [
        path('M-38 0V-94H38V0Z', { fill: ink.down(...main), stroke: accent[1], thick: 5 }),
        path('M0 0V-94', { stroke: accent[2], thick: 3 }),
        ...[-27, -15, 15, 27].flatMap((x) =>
          [-20, -40, -60, -80].map((y) => disc(x, y, 2.8, { fill: trim[0] })),
        ),
        ...[-7, 7].map((x) => disc(x, -46, 5, { stroke: trim[1], thick: 2.6 })),
      ].join(''),
    ),
  ],
  slidingDoor: ({ main, trim, accent }) => [
    card([0, BASE, 26], 84, 98, (ink) =>
      [
        path('M-40 0V-94H40V0Z', { fill: ink.down(main[0], main[1]), stroke: trim[1], thick: 5 }),
        path('M0 0V-94M-40 -24H40M-40 -48H40M-40 -72H40M-20 -24V-94M20 -24V-94', {
          stroke: trim[1],
          thick: 2.4,
        }),
        path('M-38 -2H38V-22H-38Z', { fill: accent[1] }),
      ].join(''),
    ),
  ],
  moonDoor: ({ main, trim, accent }) => [
    card([0, BASE, 26], 100, 100, (ink) =>
      [
        disc(0, -46, 47, { fill: trim[1] }),
        disc(0, -46, 40, { fill: ink.down(...main) }),
        path('M0 -6V-86', { stroke: trim[0], thick: 3 }),
        path('M-26 -46Q-14 -62 -4 -46Q-14 -32 -26 -46ZM26 -46Q14 -62 4 -46Q14 -32 26 -46Z', {
          fill: accent[1],
        }),
      ].join(''),
    ),
  ],
  tiledRoof: (kit) => [
    curvedRoof(BASE + HIGH - 2, 440, 92, kit),
    prop('dragon', 0, BASE + HIGH + 84, FRONT + 28, 40),
  ],
  strawRoof: ({ main, trim, accent }) => [
    ...[0, 1, 2, 3, 4].map((i) =>
      block(
        [0, BASE + HIGH + i * 17, 10 - i * 8],
        [420 - i * 44, 24, 140 - i * 18],
        i % 2 ? accent : main,
        11,
      ),
    ),
    ...along(5, 190).map((x) => block([x, BASE + HIGH + 88, -18], [9, 16, 30], trim, 3)),
  ],
  doubleRoof: (kit) => [
    curvedRoof(BASE + HIGH - 2, 440, 58, kit),
    block([0, BASE + HIGH + 52, 0], [180, 34, 60], kit.accent, 1),
    ...along(6, 170).map((x) => block([x, BASE + HIGH + 56, 31], [16, 22, 2], kit.trim, 2)),
    curvedRoof(BASE + HIGH + 82, 270, 52, kit),
  ],
  eaveLanterns: (kit) => [-150, -76, 76, 150].flatMap((x) => lanternAt(x, BASE + 66, FRONT + 34, kit, 0.95)),
  windChimes: ({ main, trim }) =>
    [-150, -76, 76, 150].flatMap((x) => [
      drum([x, BASE + 92, FRONT + 34], 10, 8, trim, 3),
      ...[-6, 0, 6].map((dx, i) => drum([x + dx, BASE + 66 - i * 5, FRONT + 34], 1.8, 26 + i * 5, main)),
      ball([x, BASE + 54, FRONT + 35], 5, trim),
    ]),

  peonies: ({ main, trim, accent }) => [
    drum([0, 0, 0], 18, 34, main, 28),
    drum([0, 30, 0], 30, 5, trim),
    leaves(0, 30, 2, 38, green, [accent[0], accent[1], accent[0], accent[1], accent[0]], 3),
  ],
  bonsai: ({ main, trim, accent }) => [
    ...legs(60, 34, 34, main),
    block([0, 34, 0], [64, 6, 38], main, 2),
    block([0, 40, 0], [48, 13, 28], trim, 4),
    card([0, 52, 4], 80, 70, () => path('M0 0Q-16 -18 -4 -32Q8 -44 22 -46', { stroke: main[1], thick: 8 })),
    leaves(-10, 78, 5, 22, accent, [], 4),
    leaves(22, 90, 6, 24, accent, [], 6),
  ],
  orchids: ({ main, trim, accent }) => [
    drum([0, 0, 0], 17, 40, main, 22),
    drum([0, 16, 0], 21, 6, trim),
    ...[-14, 0, 15].map((x, i) =>
      card([x, 38, 3 + i], 30, 70, () =>
        [
          path(`M0 0Q${x * 0.7} -30 ${x} -56`, { stroke: '#5fa24a', thick: 3 }),
          ...[-56, -44, -33].map((y, k) => disc(x * (1 - k * 0.16), y, 6.4, { fill: accent[k % 2] })),
        ].join(''),
      ),
    ),
  ],
  bamboo: ({ main, trim, accent }) => [
    block([0, 0, 0], [54, 32, 30], main, 3),
    block([0, 28, 0], [58, 6, 34], trim, 2),
    ...along(5, 44).flatMap((x, i) => [
      drum([x, 32, i % 2 ? 4 : -4], 2.8, 70 + (i % 3) * 14, accent),
      leaves(x + 6, 82 + (i % 3) * 12, i % 2 ? 6 : -2, 13, green, [], i),
    ]),
  ],
  lotusPot: ({ main, trim, accent }) => [
    drum([0, 0, 0], 22, 30, main, 34),
    drum([0, 30, 0], 34, 3, trim),
    ...[-14, 12].map((x, i) => prop('lotus', x, 30, 6 + i * 6, 34)),
    ball([0, 30, 18], 6, accent),
  ],

  teaTable: ({ main, trim, accent }) => [
    ...legs(96, 60, 58, main, 8),
    block([0, 50, 0], [98, 10, 62], trim, 2),
    block([0, 58, 0], [108, 6, 70], main, 3),
    prop('teapot', -8, 64, 6, 30),
    ...[-34, 26].map((x) => drum([x, 64, 12], 6, 7, accent, 8)),
  ],
  lowTable: ({ main, trim, accent }) => [
    ...legs(110, 64, 30, trim, 8),
    block([0, 30, 0], [124, 7, 74], main, 3),
    prop('bento-box', -26, 37, 8, 34),
    prop('sake', 26, 37, 6, 30),
    drum([0, 37, -14], 8, 5, accent),
  ],
  stoneTable: ({ main, trim, accent }) => [
    drum([0, 0, 0], 30, 8, trim),
    drum([0, 8, 0], 20, 46, main, 15),
    drum([0, 54, 0], 56, 9, main),
    drum([0, 63, 0], 44, 0.8, accent),
    prop('moon-cake', -18, 64, 12, 24),
    prop('teapot', 16, 64, 4, 28),
  ],
  chairs: ({ main, trim, accent }) =>
    [-92, 92].flatMap((x) => [
      ...moved(legs(42, 42, 42, main, 5), [x, 0, 0]),
      block([x, 41, 0], [46, 7, 46], accent, 3),
      block([x, 48, -20], [44, 46, 5], main, 3),
      drum([x, 62, -16], 11, 2, trim),
    ]),
  cushions: ({ main, trim, accent }) =>
    [-92, 92].flatMap((x) => [
      drum([x, 0, 4], 27, 7, main, 30),
      drum([x, 7, 4], 30, 8, main, 26),
      drum([x, 6, 4], 30.5, 2, trim),
      drum([x, 15, 4], 17, 0.6, accent),
      drum([x, 15.6, 4], 4, 1, trim),
    ]),
  drumStools: ({ main, trim, accent }) =>
    [-92, 92].flatMap((x) => [
      drum([x, 0, 0], 18, 20, main, 25),
      drum([x, 20, 0], 25, 20, main, 18),
      drum([x, 18, 0], 25.5, 5, trim),
      drum([x, 40, 0], 17, 2, accent),
    ]),

  lacquerFence: ({ main, trim }) => [
    ...along(9, 330).flatMap((x) => [block([x, 0, 0], [7, 52, 7], main, 1), ball([x, 52, 0], 5, trim)]),
    ...[18, 42].map((y) => block([0, y, 0], [336, 5, 5], main, 1)),
    ...along(8, 300).map((x) =>
      card([x, 20, 3], 34, 24, () => path('M-14 -3L14 -21M14 -3L-14 -21', { stroke: main[2], thick: 3 })),
    ),
  ],
  bambooFence: ({ main, trim }) => [
    ...along(20, 330).map((x, i) =>
      drum([x, 0, 0], 5, 44 + (i % 2) * 9, i % 3 ? main : [main[0], main[0], main[1]]),
    ),
    ...[14, 34].map((y) => block([0, y, 5], [336, 5, 4], trim, 2)),
  ],
  stoneFence: ({ main, trim }) => [
    ...along(6, 330).flatMap((x) => [
      block([x, 0, 0], [18, 50, 18], main, 3),
      drum([x, 50, 0], 12, 9, trim, 3),
    ]),
    ...along(5, 274).map((x) => block([x, 12, 0], [40, 26, 8], [main[0], main[0], main[1]], 4)),
  ],
  bridge: ({ main, trim, accent }) => [
    ...along(13, 250).map((x) =>
      block([x, 34 * (1 - (x / 140) ** 2), 0], [20.5, 9, 58], Math.round(x) % 2 ? accent : main, 1.5),
    ),
    ...[-26, 26].flatMap((z) =>
      along(7, 240).flatMap((x) => [
        drum([x, 40 * (1 - (x / 145) ** 2), z], 3, 32, trim),
        block([x, 70 - (x / 145) ** 2 * 40, z], [37, 6, 6], main, 2),
      ]),
    ),
  ],
  lion: ({ main, trim, accent }) => [
    block([0, 0, 0], [62, 34, 50], trim, 3),
    block([0, 34, 0], [68, 7, 56], accent, 2),
    drum([0, 41, -14], 21, 36, main, 13),
    ...[-1, 1].flatMap((side) => [
      ball([side * 17, 41, -2], 9, main),
      drum([side * 7, 41, 12], 5, 26, main),
      ball([side * 7, 41, 18], 6, main, 0.6),
    ]),
    prop('lion', 0, 62, 22, 40),
  ],
  stoneLantern: ({ main, accent }) => [
    drum([0, 0, 0], 26, 10, main),
    drum([0, 10, 0], 10, 46, main, 9),
    block([0, 56, 0], [48, 8, 48], main, 3),
    block([0, 64, 0], [32, 26, 32], accent, 2),
    block([0, 68, 16.5], [16, 16, 1], ['#fffbe0', '#ffdf8a', '#f0b04a'], 3),
    ...[0, 1, 2].map((i) => block([0, 90 + i * 7, 0], [64 - i * 20, 8, 64 - i * 20], main, 3)),
    glow([0, 76, 20], 58),
  ],
  swan: ({ main, trim, accent }) => [
    drum([0, 0, 0], 30, 14, trim),
    drum([0, 14, 0], 26, 3, accent),
    prop('swan', 4, 16, 4, 74),
    drum([-16, 14, 8], 3, 40, main),
  ],

  wildMaple: tree([
    [-90, 96, 66],
    [-44, 150, 74],
    [20, 172, 78],
    [86, 132, 72],
    [96, 70, 56],
    [10, 104, 66],
    [-116, 40, 44],
  ]),
  maple: tree([
    [-58, 128, 46],
    [-26, 168, 48],
    [26, 178, 46],
    [60, 142, 44],
  ]),
  branch: ({ main, accent }) =>
    [
      [0, 190, 60],
      [70, 220, 50],
      [-40, 240, 60],
      [30, 270, 60],
    ].map(([x, y, r], i) => leaves(x!, y!, i, r!, i % 2 ? accent : main, [accent[0]], i + 4)),
  /** The table lies on its top, between two old chairs. It has lost a leg, and one chair its back. */
  brokenTable: ({ main, trim, accent }) => [
    block([2, 0, 0], [104, 7, 66], main, 1),
    block([2, 7, 0], [90, 7, 52], accent, 1),
    ...[
      [-36, -20, 42],
      [40, -20, 42],
      [-36, 20, 14],
      [40, 20, 42],
    ].map(([x, z, high]) => block([x!, 7, z!], [9, high!, 9], main, 1.5)),
    ...[-84, 88].flatMap((x, i) => [
      ...moved(legs(38, 38, 26, trim, 5), [x, 0, 0]),
      block([x, 26, 0], [42, 6, 42], accent, 2),
      ...[-16, 16].map((side) => block([x + side, 32, -17], [5, i ? 36 : 12 + side / 2, 5], trim, 1)),
      ...(i ? [46, 60].map((y) => block([x, y, -16], [40, 8, 4], trim, 1.5)) : []),
    ]),
  ],
  plank: ({ main, trim }) => [
    block([0, 14, 14], [280, 7, 34], main, 1.5),
    ...[-110, 110].map((x) => block([x, 0, 14], [18, 14, 40], trim, 3)),
  ],
  dirtyPond: ({ main, trim, accent }) =>
    pond(main, [
      basin(['#7f8a5c', '#5f6c48']),
      ...[-60, 10, 64].map((x, i) => leaves(x, 0, i * 14 - 14, 18, accent, [], i)),
      ball([30, 0, 30], 12, trim, 0.7),
    ]),
  emptyPond: ({ main, trim }) => pond(main, [basin([trim[2], trim[1], trim[0]])]),
  pond: ({ main, trim, accent }) =>
    pond(main, [
      basin(
        [trim[2], trim[1], trim[0]],
        path('M-70 -8h40M10 16h50M-30 28h30M40 -16h30', { stroke: '#fff', thick: 2.6, opacity: 0.7 }),
      ),
      prop('lotus', -66, 0, 20, 34),
      prop('tropical-fish', 34, 0, 34, 26),
      prop('lotus', 76, 0, -10, 26),
      ball([-20, 0, 44], 5, accent, 0.5),
    ]),
};
