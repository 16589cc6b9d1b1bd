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
import { opening, window } from '#tools/art/rooms/builds/windows';
import { box, disc, group, oval, path } from '#tools/art/ui/draw';

const black: Paint = ['#6b6472', '#464050', '#2c2734'];
const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];
const PANE = { view: 'city', width: 272, height: 176 } as const;
const [dark, cream] = ['#3a2440', '#fffdf2'];

const pair = (gap: number, make: (side: number) => Solid[]): Solid[] =>
  [-1, 1].flatMap((side) => moved(make(side), [(side * gap) / 2, 0, 0]));

/** A bar with three plates at each end, seen from the side. */
const barbell = (long: number, size: number, plates: readonly string[], bar: string): string =>
  box(-long / 2, -3 * size, long, 6 * size, 3 * size, { fill: bar }) +
  [-1, 1]
    .flatMap((side) =>
      [
        [0.36, 34],
        [0.415, 27],
        [0.46, 18],
      ].map(([at, high], i) =>
        box(side * long * at! - 7 * size, -high! * size, 14 * size, 2 * high! * size, 5 * size, {
          fill: plates[i % plates.length]!,
        }),
      ),
    )
    .join('');

const dumbbell = (x: number, y: number, z: number, size: number, paint: Paint, bar = '#8a9aa6'): Solid =>
  card(
    [x, y, z],
    30 * size,
    16 * size,
    (ink) =>
      box(-9 * size, -10 * size, 18 * size, 5 * size, 2, { fill: bar }) +
      [-1, 1]
        .map((side) =>
          box(side * 10 * size - 5 * size, -15 * size, 10 * size, 15 * size, 3 * size, {
            fill: ink.down(...paint),
          }),
        )
        .join(''),
  );

const kettle = (x: number, y: number, z: number, size: number, paint: Paint, band: string): Solid =>
  card([x, y, z], 40 * size, 50 * size, (ink) =>
    group(
      { move: `scale(${size})` },
      path('M-10 -26Q-14 -44 0 -44Q14 -44 10 -26', { stroke: paint[2], thick: 6 }),
      path('M-12 0Q-20 -8 -18 -18Q-14 -31 0 -31Q14 -31 18 -18Q20 -8 12 0Z', { fill: ink.across(...paint) }),
      disc(0, -15, 8, { fill: band }),
    ),
  );

const treadmill = ({ main, trim, accent }: Kit, side: number): Solid[] => [
  block([0, 0, 6], [66, 13, 128], main, 4),
  block([0, 13, 8], [46, 1.5, 116], black, 0.5),
  ...[-30, 30].map((x) => block([x, 13, 8], [6, 3, 120], accent, 1)),
  ...[-28, 28].map((x) => block([x, 13, -44], [7, 96, 8], trim, 2)),
  ...[-28, 28].map((x) => block([x, 88, -24], [6, 6, 46], main, 2)),
  block([0, 104, -44], [70, 32, 10], main, 5),
  block([0, 110, -38], [46, 20, 2], ['#c9f7ff', '#7fdcec', '#4ba6c2'], 2),
  card([0, 112, -36], 40, 16, () =>
    path(side < 0 ? 'M-16 -4L-6 -4L-2 -13L4 0L8 -8L16 -8' : 'M-16 -3L-4 -7L4 -5L16 -14', {
      stroke: '#ffffff',
      thick: 2.6,
    }),
  ),
];

const bike =
  (draw: (kit: Kit, side: number) => string, high = 120): Build =>
  (kit) => [
    ...pair(96, (side) => [
      block([0, 0, side * 8], [78, 5, 30], kit.trim, 2),
      card([0, 4, side * 8], 100, high, () => draw(kit, side)),
    ]),
  ];

const counter =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [224, 97, 48], kit.main, 4),
    ...front(kit),
    block([0, 97, 0], [238, 7, 60], kit.trim, 3),
  ];

/** Draws the gym's two mottos: lightning in the colour `fast`, and a snail in the colour `slow`. */
const mottos = (fast: string, slow: string): string =>
  path('M-84 -44H-60M-78 -34H-62M-84 -24H-60', { stroke: fast, thick: 4.4 }) +
  path('M-52 -20L-34 -50H-20L-30 -38H-14L-40 -14L-32 -30H-46Z', { fill: fast, stroke: fast, thick: 2 }) +
  path('M2 -8V-56', { stroke: slow, thick: 2.4, opacity: 0.6 }) +
  path('M20 -16H76Q84 -16 82 -26L78 -34', { stroke: slow, thick: 7 }) +
  disc(46, -32, 15, { fill: slow }) +
  path('M46 -32Q52 -32 51 -38Q46 -44 40 -38Q36 -28 46 -24Q58 -24 57 -36', { stroke: cream, thick: 3 });

const table = ({ main }: Kit, foot: Solid[]): Solid[] => [...foot, block([0, 70, 0], [112, 6, 62], main, 3)];

const cloth =
  (hem: (kit: Kit, x: number, i: number) => Solid[], fruit: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 75, 0], [118, 3, 68], kit.main, 1),
    ...along(8, 118).flatMap((x, i) => hem(kit, x, i)),
    ...moved(fruit(kit), [0, 78, 0]),
  ];

const bowl = (paint: Paint, fruits: readonly string[]): Solid[] => [
  drum([0, 0, 0], 12, 12, paint, 27),
  ...along(fruits.length, 46).map((x, i) => prop(fruits[i]!, x, 9 + (i % 2) * 6, 4 - (i % 2) * 3, 26)),
];

const lamps =
  (make: (kit: Kit, i: number) => Solid[]): Build =>
  (kit) =>
    [-212, 212].flatMap((x, i) => moved(make(kit, i), [x, 0, 0], { size: 1.22 }));

const glints = (width: number, high: number): string =>
  path(
    `M${-width * 0.3} ${-high * 0.5}L${width * 0.1} ${-high * 0.86}M${-width * 0.3} ${-high * 0.32}L${width * 0.26} ${-high * 0.8}`,
    {
      stroke: '#ffffff',
      thick: 6,
      opacity: 0.6,
    },
  );

export const builds: Builds = {
  platform: ({ main, trim, accent }) => [
    block([0, 0, 0], [1234, 52, 148], main, 1),
    block([0, 50, 0], [1234, 6, 150], [main[0], main[0], main[1]], 1),
    ...along(46, 1234).map((x, i) => block([x, 46, 75], [27, 10, 2], i % 2 ? trim : accent, 0.3)),
    ...along(9, 1180).map((x) => block([x, 6, 75], [4, 36, 1], [main[1], main[2], main[2]], 0.3)),
  ],
  steps: ({ main, trim }) =>
    [0, 1, 2, 3].flatMap((i) => [
      block([0, 0, 30 - i * 17], [128, 13 + i * 13, 17], main, 1),
      block([0, 11 + i * 13, 38 - i * 17], [128, 3, 2], trim, 0.4),
    ]),
  /** A huge barbell that hangs from the ceiling. */
  barbell: ({ main, trim, accent }) => [
    block([0, -12, 0], [560, 12, 16], ['#ffdc7a', '#f2b53c', '#c07f22'], 1),
    ...[-62, 62].flatMap((x) => [
      block([x, -22, 0], [34, 12, 22], main, 3),
      card([x, -46, 2], 20, 26, () =>
        [0, 1, 2]
          .map((i) => oval(0, -4 - i * 9, i % 2 ? 2.4 : 4.4, 5.6, { stroke: accent[2], thick: 3 }))
          .join(''),
      ),
    ]),
    card([0, -90, 6], 400, 84, (ink) =>
      group(
        { move: 'translate(0 -42)' },
        barbell(
          346,
          1.15,
          [ink.across(trim[0], trim[1], trim[2]), ink.across(main[0], main[1], main[2])],
          ink.down(accent[0], accent[1], accent[2]),
        ),
      ),
    ),
    prop('bird', 20, -46, 12, 30),
  ],
  /** Carries the roof. Only a tablet's screen shows it. */
  girder: ({ main, trim }) => [
    card(
      [0, 0, 0],
      1600,
      106,
      (ink) =>
        box(-800, -106, 1600, 106, 0, { fill: ink.down(main[1], main[2]) }) +
        box(-800, -14, 1600, 14, 0, { fill: main[0] }) +
        along(15, 1600)
          .map(
            (x) =>
              path(`M${x - 46} -20L${x} -100L${x + 46} -20`, { stroke: main[0], thick: 7 }) +
              disc(x, -7, 4, { fill: trim[1] }),
          )
          .join(''),
    ),
  ],
  pipes: ({ main, trim }) => [
    ...[-22, 0, 22].map((x, i) => drum([x, 0, 8], 7, 240, i === 1 ? trim : main)),
    ...[60, 190].map((y) => block([0, y, 14], [66, 7, 5], trim, 1)),
    card(
      [0, 120, 18],
      40,
      40,
      () =>
        disc(0, -17, 14, { stroke: '#c2474a', thick: 5 }) +
        path('M-12 -17H12M0 -29V-5', { stroke: '#c2474a', thick: 4 }),
    ),
  ],
  cracks: ({ main, trim }) => [
    card(
      [0, 0, 2],
      170,
      100,
      () =>
        path('M-60 -30L-40 -74L-6 -84L34 -70L58 -34L30 -8L-22 -4Z', { fill: trim[2] }) +
        [0, 1, 2, 3, 4]
          .flatMap((row) =>
            along(4 - Math.abs(row - 2) * 0.8, 92 - Math.abs(row - 2) * 22).map((x, i) =>
              box(x - 10 + (row % 2) * 7, -76 + row * 14, 21, 11, 1.5, { fill: main[(i + row) % 2] }),
            ),
          )
          .join('') +
        path('M58 -34L84 -22M-40 -74L-62 -92M30 -8L46 10', { stroke: trim[2], thick: 3.4 }),
    ),
  ],
  door: ({ main, trim }) => [
    block([0, 0, 3], [104, 212, 5], trim, 2),
    block([0, 0, 6], [88, 203, 4], main, 2),
    ...[24, 112].map((y) => block([0, y, 9], [64, 70, 1.5], [main[0], main[0], main[1]], 2)),
    ball([34, 96, 11], 5, trim),
    card(
      [0, 60, 13],
      130,
      100,
      () =>
        path('M-56 -72L56 -20M-56 -20L56 -72', { stroke: '#a9683a', thick: 14 }) +
        path('M-56 -74L56 -22M-56 -22L56 -74', { stroke: '#d99a5b', thick: 7 }),
    ),
  ],
  /** The old club's secret behind the door: a sign that says "Training with Cake", and a cake. */
  openDoor: ({ main, trim }) => [
    block([0, 0, 3], [104, 212, 5], trim, 2),
    card(
      [0, 0, 8],
      90,
      204,
      (ink) =>
        box(-44, -203, 88, 203, 2, { fill: ink.down('#7a4a58', '#ffd79a') }) +
        path('M-44 0L-26 -30H26L44 0Z', { fill: '#e8a977' }) +
        box(-32, -66, 64, 5, 2, { fill: '#fff3dc' }) +
        path('M-24 -62L-28 -28M24 -62L28 -28', { stroke: '#fff3dc', thick: 4 }) +
        disc(0, -90, 40, { fill: ink.round('#fff2b8/0.9', '#ffe49a/0.3', '#ffe49a/0') }) +
        path('M-20 -203V-190M20 -203V-190', { stroke: dark, thick: 2 }),
    ),
    prop('birthday-cake', 0, 64, 10, 46),
    block([-49, 0, 22], [6, 203, 36], main, 1),
    block([0, 168, 10], [70, 24, 3], main, 3),
    prop('shortcake', -19, 170, 13, 20),
    card([10, 168, 13], 40, 24, () => path('M-12 -16H16M-12 -9H8', { stroke: trim[1], thick: 3.4 })),
  ],
  brokenAir: ({ main, trim }) => [
    block([0, 0, 12], [128, 34, 22], main, 5),
    block([0, 5, 24], [106, 7, 1], trim, 1),
    card([20, -34, 25], 60, 50, () =>
      path('M-10 -40Q-26 -20 -12 -4M6 -40Q20 -26 14 -12', { stroke: '#5a4a58', thick: 3 }),
    ),
  ],
  air: ({ main, trim, accent }) => [
    block([0, 0, 12], [132, 36, 24], main, 7),
    ...[5, 11].map((y) => block([0, y, 25], [108, 3, 1], trim, 1)),
    ball([50, 22, 25], 3, accent),
  ],
  breeze: ({ main, trim, accent }) => [
    card([0, -40, 26], 130, 50, () =>
      [-48, -24, 0, 24, 48]
        .map((x, i) =>
          path(`M${x} -46Q${x + 9} -36 ${x + 3} -26T${x + 12} -6`, {
            stroke: [main[1], trim[1], accent[1]][i % 3],
            thick: 5,
          }),
        )
        .join(''),
    ),
  ],
  socket: ({ main, trim }) => [
    block([0, 0, 3], [22, 22, 5], main, 4),
    card(
      [0, 0, 7],
      60,
      60,
      () =>
        disc(-4, -11, 2, { fill: trim[2] }) +
        disc(4, -11, 2, { fill: trim[2] }) +
        path('M0 -8Q2 16 20 12T44 20', { stroke: trim[1], thick: 3 }),
    ),
  ],
  oldMachines: ({ main, trim, accent }) => [
    ...[-50, 50].flatMap((x) => [block([x, 0, 0], [9, 170, 9], trim, 1)]),
    block([0, 162, 0], [116, 9, 12], trim, 1),
    ...[0, 1, 2, 3, 4].map((i) => block([0, 8 + i * 12, 0], [52, 10, 26], i % 2 ? main : accent, 2)),
    card([0, 66, 4], 110, 100, () => path('M0 0V-92M-2 -92Q40 -70 52 -30', { stroke: dark, thick: 2.4 })),
    block([-112, 0, 10], [70, 12, 90], main, 2),
    card([-112, 12, -20], 80, 110, () =>
      path('M-26 0L-34 -84L16 -96M24 0L10 -60', { stroke: trim[1], thick: 8 }),
    ),
    block([104, 0, 16], [76, 36, 40], accent, 6),
    prop('spider-web', 34, 118, 10, 46),
  ],
  oldMats: ({ main, trim, accent }) => [
    block([-46, 0, 0], [74, 4, 104], main, 1),
    block([42, 2, 6], [70, 4, 96], trim, 1),
    drum([-44, 4, 46], 10, 8, accent),
    card([40, 6, 40], 60, 30, () => path('M-26 0L-12 -8L0 0L14 -9L26 0', { stroke: accent[2], thick: 4 })),
  ],
  weights: ({ main, trim, accent }) => [
    ...[-70, -24, 22, 68].map((x, i) => dumbbell(x, 0, 10 + (i % 2) * 10, 1.5, i % 2 ? main : trim)),
    ...[-44, 4, 50].map((x, i) => dumbbell(x, 21, 4, 1.5, i % 2 ? accent : main)),
    ...[-20, 26].map((x) => dumbbell(x, 42, 0, 1.5, trim)),
    dumbbell(4, 63, 0, 1.6, main),
  ],
  rubbish: ({ main, trim, accent }) => [
    block([-24, 0, 0], [60, 40, 40], main, 2),
    block([-18, 40, 0], [42, 24, 30], trim, 2),
    prop('running-shoe', 38, 0, 14, 34),
    drum([32, 0, -12], 17, 36, accent, 21),
    prop('socks', 32, 30, -10, 28),
  ],
  rolls: ({ main, trim }) =>
    [-46, 0, 46].flatMap((x) => [
      card(
        [x, 0, 30],
        40,
        40,
        () =>
          disc(0, -16, 16, { fill: main[1] }) +
          path('M0 -16Q6 -16 5 -21Q0 -26 -6 -21Q-10 -12 0 -7Q12 -7 12 -20', { stroke: trim[1], thick: 2.6 }),
      ),
      block([x, 0, -10], [30, 30, 76], main, 13),
    ]),
  kettlebell: ({ main }) => [kettle(0, 0, 0, 2.7, main, main[2])],

  factoryLamps: lamps(({ main, trim }) => [
    drum([0, -30, 0], 1.6, 30, main),
    drum([0, -50, 0], 27, 20, trim, 8),
    drum([0, -53, 0], 28, 4, main),
    ball([0, -60, 0], 8, warm),
    glow([0, -56, 0], 62),
  ]),
  basketLamps: lamps(({ main, trim }, i) => [
    drum([0, -24, 0], 1.4, 24, trim),
    drum([0, -46, 0], 23 + (i % 2) * 5, 22, main, 10),
    drum([0, -58, 0], 16, 12, main, 23 + (i % 2) * 5),
    glow([0, -44, 8], 64),
  ]),
  neonLamps: lamps(({ main, trim }, i) => [
    drum([0, -26, 0], 1.4, 26, trim),
    card([0, -66, 0], 60, 44, () => {
      const colour = i ? trim : main;
      const shape = i % 2 ? 'M0 -40L24 -4H-24Z' : 'M0 -42L20 -22L0 -2L-20 -22Z';
      return path(shape, { stroke: colour[1], thick: 9 }) + path(shape, { stroke: '#ffffff', thick: 3 });
    }),
    glow([0, -46, 4], 56, (i ? trim : main)[0]),
  ]),
  steelWindow: (kit) => [...window.bars(PANE, 6, 4)(kit), block([0, -12, 10], [300, 8, 20], kit.trim, 2)],
  hutWindow: ({ main, trim, accent, isOld }) => [
    opening(PANE),
    ...[-1, 0, 1].map((at) => block([at * 136, 0, 4], [at ? 12 : 6, PANE.height, 7], main, 2)),
    ...[-6, PANE.height - 6].map((y) => block([0, y, 5], [292, 12, 9], main, 2)),
    ...along(11, 290).map((x, i) => block([x, PANE.height - 22, 20], [27, 34, 6], i % 2 ? trim : main, 7)),
    ...(isOld ? [] : [prop('potted-plant', -104, 4, 16, 44), prop('spiral-shell', 96, 4, 16, 26)]),
    block([0, -8, 16], [270, 7, 24], accent, 2),
  ],
  neonWindow: ({ main, trim, accent }) => [
    opening(PANE),
    ...[-1, 1].map((side) => block([side * 140, 0, 4], [10, PANE.height, 7], main, 3)),
    ...[-8, PANE.height - 4].map((y) => block([0, y, 5], [292, 12, 9], main, 3)),
    card(
      [0, 0, 9],
      280,
      180,
      () =>
        path('M-46 0L0 -176L46 0M-136 -60L-46 0M136 -60L46 0', { stroke: main[1], thick: 7 }) +
        path('M-130 -8V-168H130V-8Z', { stroke: trim[1], thick: 8 }) +
        path('M-130 -8V-168H130V-8Z', { stroke: '#ffffff', thick: 2.6 }) +
        path('M-118 -20V-156H118V-20Z', { stroke: accent[1], thick: 4 }),
    ),
  ],
  tallMirrors: ({ main, trim }) =>
    [-50, 0, 50].flatMap((x) => [
      block([x, 0, 3], [48, 186, 4], main, 1),
      card(
        [x, 4, 6],
        42,
        178,
        (ink) =>
          box(-20, -178, 40, 178, 2, { fill: ink.down('#eafcff', '#a9d6e2', '#cfeef2') }) + glints(40, 178),
      ),
      block([x, 182, 6], [48, 6, 4], trim, 1),
    ]),
  boardMirrors: ({ main, trim, accent }) =>
    [-50, 0, 50].flatMap((x, i) => [
      card([x, 0, 5], 50, 200, (ink) => {
        const board = 'M-12 0Q-24 -60 -22 -110Q-18 -170 0 -192Q18 -170 22 -110Q24 -60 12 0Z';
        return (
          path(board, {
            fill: ink.down('#eafcff', '#a9d6e2', '#cfeef2'),
            stroke: [main, trim, accent][i]![1],
            thick: 8,
          }) + glints(40, 180)
        );
      }),
    ]),
  bulbMirror: ({ main, trim, accent }) => [
    card([0, 0, 5], 170, 190, (ink) => {
      const frame = 'M0 -184Q76 -184 76 -100V-20Q76 -6 60 -6H-60Q-76 -6 -76 -20V-100Q-76 -184 0 -184Z';
      return (
        path(frame, { fill: ink.down('#eafcff', '#b7d6ea', '#dfe6fa'), stroke: main[1], thick: 14 }) +
        glints(130, 180) +
        [
          [-76, -30],
          [-76, -70],
          [-72, -114],
          [-52, -156],
          [0, -184],
          [52, -156],
          [72, -114],
          [76, -70],
          [76, -30],
        ]
          .map(([x, y], i) => disc(x!, y!, 6, { fill: i % 2 ? trim[0] : accent[0] }))
          .join('')
      );
    }),
  ],
  armLogo: ({ main, trim, accent }) => [
    block([0, 0, 3], [128, 78, 5], main, 8),
    block([0, 72, 6], [100, 4, 2], trim, 1),
    prop('flexed-biceps', -4, 10, 9, 54),
    card([0, 0, 8], 120, 74, () =>
      group({ move: 'translate(0 -12)' }, barbell(112, 0.5, [trim[1], accent[0]], accent[1])),
    ),
  ],
  waveLogo: ({ main, trim, accent }) => [
    card(
      [0, 0, 5],
      140,
      84,
      (ink) =>
        oval(0, -40, 64, 39, { fill: trim[1], stroke: trim[2], thick: 4 }) +
        path('M-52 -28Q-34 -70 8 -66Q40 -60 30 -40Q22 -28 12 -38Q14 -20 52 -26Q34 -6 0 -6Q-36 -6 -52 -28Z', {
          fill: ink.down(...main),
        }) +
        path('M-40 -26Q-22 -58 8 -56', { stroke: accent[0], thick: 4 }),
    ),
  ],
  heartLogo: ({ main, trim, accent }) => [
    card([0, 0, 5], 140, 90, () => {
      const heart = 'M0 -6Q-62 -40 -44 -70Q-22 -92 0 -62Q22 -92 44 -70Q62 -40 0 -6Z';
      return (
        path(heart, { fill: main[1], stroke: trim[1], thick: 8 }) +
        path(heart, { stroke: '#ffffff', thick: 2.4 }) +
        path('M-62 -42H-20L-10 -58L4 -24L14 -42H62', { stroke: accent[1], thick: 5 })
      );
    }),
  ],
  race: ({ main, trim, accent }) => [
    block([0, 0, 3], [190, 66, 4], main, 4),
    card([0, 2, 7], 184, 62, () => mottos(trim[1], accent[1])),
  ],
  signpost: ({ main, trim, accent }) => [
    card(
      [0, 0, 5],
      200,
      74,
      () =>
        path('M-92 -70H56L84 -54L56 -38H-92Z', { fill: main[1], stroke: main[2], thick: 3 }) +
        path('M92 -32H-56L-84 -17L-56 -2H92Z', { fill: main[0], stroke: main[2], thick: 3 }) +
        path('M-70 -54H-20M-60 -46H-30M-64 -62H-34', { stroke: trim[1], thick: 4 }) +
        path('M0 -46L14 -64H26L18 -54H30L8 -42Z', { fill: trim[1] }) +
        path('M0 -8H40Q48 -8 46 -18', { stroke: accent[1], thick: 6 }) +
        disc(20, -17, 9, { fill: accent[1] }) +
        path('M20 -17Q24 -18 22 -22Q16 -22 16 -16', { stroke: cream, thick: 2.4 }),
    ),
  ],
  neonRace: ({ main, trim, accent }) => [
    block([0, 0, 3], [190, 66, 4], main, 14),
    card(
      [0, 0, 6],
      190,
      66,
      () => box(-90, -61, 180, 56, 12, { stroke: trim[0], thick: 3 }) + mottos(accent[1], trim[1]),
    ),
    glow([0, 30, 6], 90, '#ff9dba'),
  ],

  treadmills: (kit) => pair(100, (side) => treadmill(kit, side)),
  woodenTreadmills: (kit) => {
    const { main, trim, accent } = kit;
    return pair(100, (side) => [
      ...along(9, 128).map((z, i) =>
        block(
          [0, 4 + Math.abs(i - 4) ** 2 * 0.8, z + 6],
          [50, 5, 13],
          i % 2 ? main : [main[0], main[0], main[1]],
          1,
        ),
      ),
      ...[-30, 30].flatMap((x) => [
        block([x, 0, 6], [9, 18, 130], trim, 4),
        block([x, 16, -44], [7, 92, 8], trim, 2),
      ]),
      block([0, 106, -44], [72, 9, 12], main, 4),
      // A snail sits on the left one.
      side < 0 ? prop('snail', 0, 114, -42, 32) : block([0, 115, -44], [30, 16, 5], accent, 2),
      ...[-30, 30].map((x) => block([x, 84, -24], [6, 6, 46], accent, 3)),
    ]);
  },
  discoTreadmills: (kit) =>
    pair(100, (side) => [
      ...treadmill(kit, side),
      drum([0, 134, -44], 3, 14, kit.trim),
      prop(side < 0 ? 'star' : 'red-heart', 0, 142, -42, 28),
    ]),
  spinBikes: bike(
    ({ main, trim, accent }) =>
      disc(24, -26, 25, { fill: accent[1], stroke: trim[1], thick: 5 }) +
      disc(24, -26, 10, { fill: main[1] }) +
      path('M24 -26L-4 -56L-26 0M-4 -56L-14 -84M24 -26L30 -88M-8 -66L27 -66', { stroke: main[1], thick: 9 }) +
      path('M-30 -88H0', { stroke: trim[1], thick: 11 }) +
      path('M30 -88L18 -104H42', { stroke: trim[1], thick: 6 }) +
      disc(-6, -24, 7, { fill: trim[1] }) +
      path('M-6 -24L6 -10', { stroke: trim[1], thick: 4 }),
  ),
  /** Beach bicycles on stands. */
  cruisers: bike(
    ({ main, trim, accent }, side) =>
      [-26, 28]
        .map((x) => disc(x, -22, 19, { stroke: trim[2], thick: 6 }) + disc(x, -22, 4, { fill: trim[1] }))
        .join('') +
      path('M-26 -22Q-10 -64 20 -62L28 -22M-26 -22L2 -24L20 -62M2 -24L-12 -62', {
        stroke: side < 0 ? main[1] : accent[1],
        thick: 7,
      }) +
      path('M-26 -68H2', { stroke: trim[1], thick: 10 }) +
      path('M20 -62L18 -86Q8 -94 -2 -86', { stroke: trim[2], thick: 5 }) +
      path('M22 -78H46L42 -56H26Z', { fill: trim[0], stroke: trim[1], thick: 3 }) +
      disc(30, -82, 6, { fill: accent[0] }) +
      disc(40, -82, 6, { fill: '#ffffff' }),
  ),
  highWheels: bike(
    ({ main, trim, accent }) =>
      disc(12, -42, 38, { stroke: main[1], thick: 6 }) +
      path('M12 -80V-4M-26 -42H50M-15 -69L39 -15M-15 -15L39 -69', { stroke: trim[1], thick: 2 }) +
      disc(-38, -12, 10, { stroke: main[1], thick: 5 }) +
      path('M12 -42V-92Q-30 -92 -38 -12', { stroke: accent[1], thick: 6 }) +
      path('M-16 -96H6', { stroke: main[2], thick: 9 }) +
      path('M12 -92L24 -106M14 -108H34', { stroke: trim[2], thick: 5 }) +
      disc(12, -42, 6, { fill: accent[1] }),
  ),
  mats: ({ main, trim, accent }) =>
    [-52, 0, 52].flatMap((x, i) => [
      block([x, 0, 0], [46, 2.4, 108], i === 1 ? trim : main, 1),
      block([x, 2.4, 42], [30, 0.4, 4], accent, 0.2),
      block([x, 2.4, -42], [30, 0.4, 4], accent, 0.2),
    ]),
  towels: ({ main, trim, accent }) =>
    [-52, 0, 52].flatMap((x, i) =>
      along(7, 108).map((z, k) =>
        block([x, 0, z], [46, 2, 16], k % 2 ? trim : [main, accent, main][i]!, 0.5),
      ),
    ),
  petals: ({ main, trim, accent }) => [
    ...[0, 60, 120, 180, 240, 300].map((turn, i) =>
      drum(
        [48 * Math.cos((turn * Math.PI) / 180), 0, 36 * Math.sin((turn * Math.PI) / 180)],
        27,
        1.6,
        i % 2 ? main : accent,
      ),
    ),
    drum([0, 1.6, 0], 25, 1.6, trim),
  ],
  rack: ({ main, trim, accent }) => [
    ...[-50, 50].flatMap((x) => [
      block([x, 0, -8], [7, 60, 8], main, 1),
      block([x, 0, 6], [7, 5, 42], main, 1),
    ]),
    ...[16, 44].flatMap((y, row) => [
      block([0, y, 10 - row * 12], [108, 5, 22], trim, 1),
      ...[-34, 0, 34].map((x, i) =>
        dumbbell(x, y + 5, 16 - row * 12, 1.1 - row * 0.12, (i + row) % 2 ? accent : main),
      ),
    ]),
  ],
  melons: ({ main, trim, accent }) => [
    ...[0, 1, 2].map((i) =>
      block([0, i * 11, 18], [104, 9, 4], i % 2 ? main : [main[0], main[0], main[1]], 1),
    ),
    block([0, 0, 0], [100, 28, 32], trim, 1),
    prop('watermelon', -28, 25, 8, 36),
    prop('melon', 26, 25, 8, 34),
    kettle(0, 28, 14, 0.8, accent, cream),
  ],
  candies: ({ main, trim, accent }) => [
    ...[0, 1, 2].map((i) => block([0, i * 19, 14 - i * 13], [108 - i * 8, 19, 18], i % 2 ? trim : main, 2)),
    ...[-34, 0, 34].flatMap((x, i) =>
      [0, 1, 2].map((row) =>
        dumbbell(
          x,
          19 + row * 19,
          16 - row * 13,
          0.95,
          [accent, ['#ffdc7a', '#f2b53c', '#c07f22'] as const, ['#86dccb', '#3fa99b', '#287a78'] as const][
            (i + row) % 3
          ]!,
          '#ffffff',
        ),
      ),
    ),
  ],
  ballTower: ({ main, trim, accent }) => [
    ...[-26, 26].flatMap((x) => [-18, 18].map((z) => block([x, 0, z], [4, 146, 4], main, 1))),
    ...[4, 52, 100].flatMap((y, i) => [
      block([0, y, 0], [54, 3, 40], main, 1),
      ball([0, y + 3, 0], 21, [trim, accent, ['#b9c4cc', '#8a9aa6', '#5c6a76'] as const][i]!),
    ]),
    block([0, 146, 0], [58, 4, 42], main, 1),
  ],
  ballNet: ({ main, trim, accent }) => [
    drum([0, 0, -10], 22, 7, main),
    drum([0, 7, -10], 4, 150, main),
    block([0, 152, -2], [12, 7, 34], main, 2),
    ...[
      [-15, 30, 18],
      [16, 34, 19],
      [0, 62, 20],
      [2, 98, 15],
    ].map(([x, y, r], i) =>
      ball([x!, y!, 8], r!, [trim, accent, ['#fff0c8', '#f6dca2', '#d9b273'] as const, trim][i]!),
    ),
    // Shifted to the left: the balls lie far to the right in the room, where nearer parts appear further right.
    card([-15, 24, 30], 90, 130, () =>
      path(
        'M0 -126Q-34 -70 -36 -30Q-30 2 0 4Q30 2 36 -30Q34 -70 0 -126M-35 -40L20 2M-30 -70L34 -22M-18 -98L34 -56M35 -40L-20 2M30 -70L-34 -22M18 -98L-34 -56',
        {
          stroke: '#fff8e4',
          thick: 2.4,
          opacity: 0.9,
        },
      ),
    ),
  ],
  ballTotem: ({ main, trim, accent }) => [
    drum([0, 0, 0], 27, 8, accent),
    ball([0, 6, 0], 29, main),
    drum([0, 60, 0], 16, 5, trim),
    ball([0, 63, 0], 23, trim),
    drum([0, 105, 0], 12, 5, main),
    ball([0, 108, 0], 17, accent),
    prop('star', 0, 138, 2, 28),
  ],
  steelBar: counter(({ main, trim, accent }) => [
    ...along(6, 216).map((x) => block([x, 8, 24], [30, 80, 2], [main[0], main[1], main[1]], 2)),
    block([0, 88, 26], [220, 5, 3], accent, 1),
    block([0, 14, 32], [220, 5, 5], trim, 2),
    card([0, 26, 27], 80, 50, () =>
      group({ move: 'translate(0 -24)' }, barbell(76, 0.66, [accent[1], trim[0]], trim[1])),
    ),
  ]),
  boatBar: counter(({ main, trim, accent }) => [
    card(
      [0, 0, 27],
      240,
      100,
      (ink) =>
        path('M-118 -94H118Q110 -24 76 0H-76Q-110 -24 -118 -94Z', { fill: ink.down(...main) }) +
        path('M-114 -66H114M-106 -38H106', { stroke: main[2], thick: 3, opacity: 0.6 }) +
        path('M-117 -88H117', { stroke: accent[0], thick: 9 }) +
        disc(0, -44, 19, { fill: '#bfe8f2', stroke: trim[1], thick: 8 }),
    ),
  ]),
  /** Half a slice of orange on the front of the bar. */
  juicyBar: counter(({ trim, accent }) => [
    card(
      [0, 4, 27],
      220,
      92,
      () =>
        path('M-84 -88A84 84 0 0 0 84 -88Z', { fill: accent[1] }) +
        path('M-74 -88A74 74 0 0 0 74 -88Z', { fill: trim[0] }) +
        [0, 1, 2, 3, 4]
          .map((i) => {
            const turn = (k: number) => (Math.PI * (i + k)) / 5;
            const at = (k: number, r: number) =>
              `${(Math.cos(turn(k)) * r).toFixed(1)} ${(-86 + Math.sin(turn(k)) * r).toFixed(1)}`;
            return path(`M${at(0.5, 10)}L${at(0.1, 64)}L${at(0.5, 69)}L${at(0.9, 64)}Z`, {
              fill: accent[0],
              stroke: accent[1],
              thick: 4,
            });
          })
          .join(''),
    ),
  ]),
  blender: ({ main, trim, accent }) => [
    drum([0, 0, 0], 13, 12, main, 10),
    drum([0, 12, 0], 9, 28, accent, 14),
    drum([0, 40, 0], 14.5, 5, main),
    card([0, 14, 15], 20, 24, () => path('M-6 -4V-20', { stroke: '#ffffff', thick: 3, opacity: 0.7 })),
    ball([9, 3, 12], 2.4, trim),
    prop('leafy-green', 26, 0, 6, 26),
  ],
  press: ({ main, trim, accent }) => [
    block([0, 0, 0], [34, 5, 28], main, 2),
    ...[-13, 13].map((x) => block([x, 5, -6], [4, 44, 4], trim, 1)),
    block([0, 46, -6], [34, 5, 8], trim, 2),
    drum([0, 20, -4], 12, 10, accent, 14),
    drum([0, 5, 4], 6, 11, ['#ffffff', '#eef6f8', '#b9d0e4'], 7),
    card(
      [0, 46, 0],
      60,
      24,
      () => path('M0 0L28 -14', { stroke: trim[1], thick: 5 }) + disc(30, -15, 5, { fill: main[1] }),
    ),
    prop('tangerine', 28, 0, 8, 22),
  ],
  fountainMixer: ({ main, trim, accent }) => [
    drum([0, 0, 0], 17, 7, trim),
    drum([0, 7, 0], 14, 30, accent, 17),
    drum([0, 37, 0], 18, 4, main),
    ball([0, 40, 0], 12, trim, 0.6),
    prop('strawberry', 0, 50, 2, 20),
    block([0, 10, 16], [5, 6, 8], main, 1),
  ],
  greens: ({ main, trim, accent }) =>
    [-34, -11, 12, 35].flatMap((x, i) => [
      drum([x, 0, i % 2 ? 6 : -2], 6.4, 24, [main, accent, trim, main][i]!, 8.4),
      block([x + 3, 22, i % 2 ? 6 : -2], [2, 14, 2], trim, 0.5),
      ...(i === 1
        ? [card([x, 4, 15], 16, 16, () => disc(-3, -9, 2, { fill: cream }) + disc(3, -9, 2, { fill: cream }))]
        : []),
    ]),
  coconuts: ({ main, trim, accent }) =>
    [-32, 0, 32].flatMap((x, i) => [
      ball([x, 0, 0], 12, main, 0.9),
      drum([x, 19, 0], 8.4, 2.4, ['#ffffff', '#fff8e4', '#e8d8b8']),
      card(
        [x, 20, 1],
        30,
        30,
        () =>
          path('M2 0L8 -18', { stroke: [trim, accent, trim][i]![1], thick: 3 }) +
          path('M-12 -8Q-4 -20 6 -8Z', { fill: [accent, trim, accent][i]![1] }),
      ),
    ]),
  shakes: ({ main, trim, accent }) =>
    [-33, 0, 33].flatMap((x, i) => [
      drum([x, 0, 0], 5, 3, trim),
      drum([x, 3, 0], 5.5, 24, [main, trim, accent][i]!, 9.5),
      ball([x, 25, 0], 9, ['#ffffff', '#fff4ee', '#e8d0d0'], 0.7),
      ball([x, 36, 0], 3.4, accent),
      block([x + 6, 26, 0], [2, 16, 2], trim, 0.5),
    ]),
  /** A table made from a weight. */
  wheelTable: (kit) =>
    table(kit, [
      drum([0, 0, 0], 32, 9, kit.trim),
      drum([0, 9, 0], 25, 8, kit.accent),
      drum([0, 17, 0], 5, 53, kit.main),
      drum([0, 62, 0], 18, 8, kit.trim),
    ]),
  surfTable: (kit) => [
    ...legs(76, 40, 68, kit.trim, 6),
    card([0, 62, 32], 150, 16, () => path('M-70 -6Q0 6 70 -6', { stroke: kit.accent[1], thick: 5 })),
    block([0, 68, 0], [138, 7, 50], kit.main, 3.4),
    block([0, 75, 0], [124, 0.5, 6], kit.accent, 0.2),
  ],
  drumTable: (kit) =>
    table(kit, [
      drum([0, 0, 0], 40, 70, kit.trim),
      drum([0, 8, 0], 41, 6, kit.accent),
      drum([0, 56, 0], 41, 6, kit.accent),
    ]),
  runnerCloth: cloth(
    ({ main, trim, accent }, x, i) => [
      block([x, 58, 34], [15, 19, 2], i % 2 ? trim : main, 0.5),
      block([x, 56, 34.6], [15, 3, 2], accent, 0.3),
    ],
    ({ trim }) => bowl(trim, ['red-apple', 'grapes', 'green-apple']),
  ),
  leafCloth: cloth(
    ({ main, trim }, x, i) => [
      block([x, 50 + (i % 2) * 8, 34], [15.5, 27 - (i % 2) * 8, 2], i % 2 ? trim : main, 5),
    ],
    ({ accent }) => bowl(accent, ['banana', 'pineapple', 'mango']),
  ),
  frillCloth: cloth(
    ({ main, trim }, x, i) => [
      block([x, 38, 34], [15.5, 40, 3], i % 2 ? main : [main[0], main[0], main[1]], 3),
      ball([x, 33, 35], 5, trim),
    ],
    ({ accent }) => bowl(accent, ['strawberry', 'peach', 'cherries']),
  ),
};
