import type { Paint } from '#assets/rooms/art/paints';
import { type Bough, tier, twigs } from '#tools/art/rooms/builds/firs';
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
import { disc, path, starPath } from '#tools/art/ui/draw';

const needles: Paint = ['#7fbf7a', '#4f9560', '#2f6a4c'];
const ember: Paint = ['#6b4038', '#452a2c', '#2c1a20'];
const lit: Paint = ['#fff6cf', '#ffdf86', '#f5a94a'];
const snow: Paint = ['#ffffff', '#edf5fb', '#b9d0e4'];

/** A fireplace with its chimney. The flames move, so they are a picture of their own: `flame`. */
const hearth =
  (front: (kit: Kit) => Solid[], onMantel: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 4], [190, 8, 60], kit.trim, 2),
    ...[-66, 66].map((x) => block([x, 8, 0], [46, 100, 40], kit.main, 3)),
    block([0, 84, 0], [178, 26, 40], kit.main, 3),
    block([0, 8, -14], [90, 78, 8], ember, 1),
    ...(kit.isOld
      ? []
      : [-16, 14].map((x, i) =>
          block([x, 8, 4 + i * 6], [44, 11, 11], ['#b57a50', '#8c5535', '#5f3623'], 5),
        )),
    ...front(kit),
    block([0, 110, 4], [200, 9, 54], kit.trim, 3),
    // The chimney, up to the ceiling.
    block([0, 119, -8], [118, 206, 26], kit.main, 3),
    ...(kit.isOld ? [] : onMantel(kit)),
  ];

const stocking = (x: number, paint: Paint): Solid =>
  card(
    [x, 72, 30],
    28,
    40,
    () =>
      path('M-7 -38V-14Q-12 0 4 0H13Q18 -8 7 -14V-38Z', { fill: paint[1] }) +
      path('M-9 -36H9', { stroke: '#ffffff', thick: 8 }),
  );

const fir =
  (bough: Bough): Build =>
  ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 26, 14, accent, 32),
    drum([0, 14, 0], 8, 22, trim),
    ...(isOld
      ? [tier(28, 40, 120, 1, main, bough)]
      : [
          tier(28, 74, 96, 1, main, bough),
          tier(82, 59, 88, 2, main, bough),
          tier(134, 43, 76, 3, main, bough),
          tier(178, 27, 62, 4, main, bough),
        ]),
  ];

/** What decorates the fir: three garlands, what `hang` puts on its twigs, and the `top`. */
const dressing =
  (hang: (x: number, y: number, kit: Kit, index: number) => Solid[], top: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    card([0, 0, 12], 170, 230, () =>
      [
        [50, 62],
        [100, 49],
        [148, 35],
      ]
        .map(([y, r]) =>
          path(`M${-r!} ${-y! - 10}Q0 ${-y! + 14} ${r} ${-y! - 4}`, { stroke: kit.trim[0], thick: 4.4 }),
        )
        .join(''),
    ),
    ...twigs(14, 1.1).flatMap(([x, y], i) => hang(x * 0.84, y * 0.92, kit, i)),
    ...top(kit),
    glow([0, 120, 20], 120, '#ffe9a8'),
  ];

const star = (paint: Paint): Solid =>
  card([0, 228, 16], 44, 42, () =>
    path(starPath(0, -18, 5, 21, 10), { fill: paint[0], stroke: paint[2], thick: 2.4 }),
  );

const wreath =
  (berries: readonly string[], inner: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    // A full circle: 0.5236 is a twelfth of it.
    ...Array.from({ length: 12 }, (_, i) =>
      leaves(
        Math.cos(i * 0.5236) * 30,
        34 + Math.sin(i * 0.5236) * 30,
        4 + i * 0.3,
        13,
        needles,
        i % 2 ? [berries[i % berries.length]!] : [],
        i,
      ),
    ),
    ...inner(kit),
  ];

const parcel = (
  x: number,
  z: number,
  [w, h]: readonly [number, number],
  paint: Paint,
  band: Paint,
): Solid[] => [
  block([x, 0, z], [w, h, 26], paint, 2.5),
  block([x, 0, z + 13.4], [6, h, 0.6], band, 0.3),
  block([x, h * 0.42, z + 13.4], [w, 5, 0.6], band, 0.3),
  prop('ribbon', x, h - 4, z + 6, 18),
];

const needleGarland =
  (hang: (x: number, y: number, i: number, kit: Kit) => string): Build =>
  (kit) => {
    // How far the garland hangs down at this place. Its hooks are 240 cm apart.
    const sag = (x: number) => 26 * Math.sin((((x + 360) % 240) / 240) * Math.PI);
    return [
      ...along(40, 720).map((x, i) => leaves(x, -46 - sag(x), i * 0.05, 13, needles, [], i)),
      card([0, -76, 6], 720, 60, () =>
        along(24, 700)
          .map((x, i) => hang(x, -28 + sag(x), i, kit))
          .join(''),
      ),
    ];
  };

export const builds: Builds = {
  /** The hole shows the night outside. */
  brokenWindow: () => [
    card([0, 0, 4], 236, 164, (ink) =>
      [
        path(
          'M-74 -30L-34 -46L-52 -92L-20 -84L-8 -132L22 -96L64 -118L50 -70L88 -58L46 -34L58 -8L8 -24L-22 -4L-30 -30Z',
          { fill: ink.down('#1a2350', '#31406e'), stroke: '#e8f6ff', thick: 3 },
        ),
        path(
          'M-74 -30L-112 -20M-52 -92L-96 -128M-8 -132L-4 -158M64 -118L98 -146M88 -58L116 -50M-22 -4L-30 0M58 -8L80 0',
          {
            stroke: '#f4fbff',
            thick: 2.6,
          },
        ),
        ...Array.from({ length: 16 }, (_, i) =>
          disc(-60 + ((i * 47) % 120), -20 - ((i * 31) % 100), 2.4 + (i % 3), { fill: '#ffffff' }),
        ),
      ].join(''),
    ),
    ...along(9, 230).map((x, i) =>
      card([x, 128 - (i % 3) * 8, 8], 14, 40, () =>
        path('M-6 -38H6L0 0Z', { fill: '#e8f6ff', opacity: 0.9 }),
      ),
    ),
    block([0, -2, 14], [226, 12, 22], snow, 6),
  ],
  drift: () => [
    card(
      [0, 0, 0],
      300,
      70,
      (ink) =>
        path('M-146 5Q-120 -34 -70 -32Q-40 -66 10 -58Q60 -60 80 -30Q130 -26 146 5Q0 18 -146 5Z', {
          fill: ink.down('#ffffff', '#e2eef8', '#b5cfe6'),
        }) + path('M-60 -24Q-30 -50 14 -46', { stroke: '#ffffff', thick: 6 }),
    ),
  ],
  ice: () => [
    card(
      [0, 0, 0],
      260,
      10,
      (ink) =>
        path('M-120 0Q-90 -22 -20 -16T90 -14Q130 0 80 14T-50 18Q-130 20 -120 0Z', {
          fill: ink.down('#e8f8ff/0.95', '#b4dcf2/0.85'),
          stroke: '#ffffff',
          thick: 2.4,
        }) + path('M-60 -4L-20 4M10 -6L50 2', { stroke: '#ffffff', thick: 3 }),
    ),
  ],
  cartons: ({ main, trim }) => [
    block([-34, 0, 0], [66, 50, 50], main, 2),
    block([40, 0, 6], [56, 40, 44], trim, 2),
    block([-28, 50, 0], [52, 36, 40], trim, 2),
    block([-34, 20, 25.4], [66, 5, 0.6], lit, 0.3),
    prop('candy', 40, 38, 10, 26),
    prop('bell', -26, 84, 6, 26),
    prop('socks', 14, 0, 36, 28),
  ],
  catPortrait: ({ main, trim, accent }) => [
    block([0, 0, 2], [70, 78, 5], main, 3),
    block([0, 7, 5], [56, 64, 2], trim, 1),
    prop('cat-face', 0, 12, 8, 44),
    card(
      [0, 44, 12],
      40,
      30,
      () =>
        path('M-15 0Q-6 -24 14 -26L17 -16Q12 -10 15 0Z', { fill: accent[1] }) +
        path('M-17 0H17', { stroke: '#ffffff', thick: 7 }) +
        disc(17, -20, 5, { fill: '#ffffff' }),
    ),
  ],

  brickFire: hearth(
    ({ main, accent }) => [
      ...[12, 30, 48, 66, 84].flatMap((y, row) =>
        [-66, 66].map((x) =>
          block([x + (row % 2 ? 5 : -5), y, 20.5], [30, 14, 1.5], [main[0], main[0], main[1]], 1.5),
        ),
      ),
      ...[-44, -16, 14, 44].map((x, i) => stocking(x, i % 2 ? accent : ['#c4e67c', '#62ae62', '#3c7d50'])),
    ],
    ({ accent }) => [
      prop('candle', -74, 119, 12, 28),
      prop('candle', 74, 119, 12, 28),
      ball([44, 119, 16], 8, accent),
    ],
  ),
  whiteFire: hearth(
    ({ trim, accent }) => [
      ...[-66, 66].flatMap((x) => [10, 56].map((y) => block([x, y, 20.5], [32, 38, 1.2], trim, 3))),
      ...along(9, 170).map((x, i) =>
        card([x, 88, 22], 20, 20, () =>
          path(starPath(0, -9, 6, 8, 3), { fill: i % 2 ? accent[1] : '#ffffff' }),
        ),
      ),
    ],
    ({ accent }) => [
      ...[-78, 78].flatMap((x) => moved([tier(0, 12, 40, 0, accent, 'spiky')], [x, 119, 14])),
      prop('deer', 0, 119, 16, 40),
    ],
  ),
  tiledFire: hearth(
    ({ trim, accent }) => [
      ...[10, 38, 66].flatMap((y, row) =>
        [-66, 66].flatMap((x) =>
          [-11, 11].map((dx, i) => block([x + dx, y, 20.5], [20, 25, 1.2], (row + i) % 2 ? accent : trim, 2)),
        ),
      ),
      ...along(9, 176).map((x, i) => leaves(x, 92, 24 + i * 0.2, 12, needles, ['#ff9a4a'], i)),
    ],
    () => [prop('fox', -70, 119, 14, 38), prop('owl', 72, 119, 14, 36)],
  ),
  softFir: fir('soft'),
  spikyFir: fir('spiky'),
  roundFir: fir('round'),
  redDressing: dressing(
    (x, y, { main, accent }, i) => [ball([x, y, 14], 7, i % 2 ? main : accent)],
    ({ trim }) => [star(trim)],
  ),
  strawDressing: dressing(
    (x, y, { accent }, i) =>
      i % 3
        ? [
            card([x, y, 14], 20, 20, () =>
              path(starPath(0, -9, 6, 9, 3), { fill: '#ffffff', stroke: accent[1], thick: 1.4 }),
            ),
          ]
        : [prop('red-heart', x, y, 15, 16)],
    ({ accent }) => [star(accent)],
  ),
  woodDressing: dressing(
    (x, y, _, i) => [prop(['mushroom', 'chestnut', 'tangerine', 'bird'][i % 4]!, x, y, 15, 19)],
    ({ main }) => [star(main)],
  ),
  parcels: ({ main, trim, accent }) => [
    ...parcel(-46, 0, [40, 34], main, trim),
    ...parcel(0, 12, [34, 26], accent, trim),
    ...parcel(44, -2, [46, 42], trim, main),
  ],
  sackOfGifts: ({ main, trim, accent }) => [
    drum([-28, 0, 0], 30, 34, main, 24),
    drum([-28, 34, 0], 24, 10, main, 28),
    prop('teddy-bear', -34, 36, 6, 36),
    prop('rocket', -14, 38, 2, 32),
    ...parcel(30, 8, [36, 30], accent, trim),
  ],
  train: ({ main, trim, accent }) => [
    prop('locomotive', -46, 0, 10, 44),
    ...[6, 48].flatMap((x, i) => [
      block([x, 8, 8], [34, 20, 22], i ? accent : main, 3),
      ...[-10, 10].map((dx) => drum([x + dx, 0, 20], 5, 8, trim)),
      prop(i ? 'wrapped-gift' : 'teddy-bear', x, 24, 10, 28),
    ]),
  ],
  starLamp: ({ main, trim, isOld }) => [
    drum([0, -24, 0], 1.4, 24, trim),
    card([0, -86, 0], 80, 70, (ink) =>
      path(starPath(0, -32, 8, 37, 19), {
        fill: isOld ? main[1] : ink.round('#fffbe0', main[0], main[1]),
        stroke: trim[1],
        thick: 2.4,
      }),
    ),
    ...(isOld ? [] : [glow([0, -54, 6], 104)]),
  ],
  candleRing: ({ main, trim, accent, isOld }) => [
    drum([0, -40, 0], 1.4, 40, trim),
    ...Array.from({ length: 11 }, (_, i) =>
      leaves(-50 + i * 10, -56 - Math.abs(5 - i) * 0.4, 10 + i * 0.1, 12, needles, [accent[1]], i),
    ),
    ...[-40, -14, 14, 40].flatMap((x) => [
      drum([x, -46, 14], 5, 20, main),
      ...(isOld ? [] : [ball([x, -26, 14], 3.4, lit, 1.8), glow([x, -22, 16], 36)]),
    ]),
  ],
  lanternLamp: ({ main, trim, accent, isOld }) => [
    drum([0, -22, 0], 1.4, 22, trim),
    block([0, -32, 0], [40, 10, 40], main, 3),
    block([0, -76, 0], [34, 44, 34], isOld ? trim : lit, 2),
    ...[-17, 17].map((x) => block([x, -76, 17], [4, 44, 4], main, 1)),
    block([0, -82, 0], [42, 7, 42], main, 2),
    prop('fox', 0, -76, 20, 28),
    ...(isOld ? [] : [glow([0, -54, 10], 100, accent[0])]),
  ],
  hangingLamps: ({ main, trim, isOld }) =>
    [-330, -110, 110, 330].flatMap((x, i) => [
      drum([x, -40 - (i % 2) * 14, 0], 1.2, 40 + (i % 2) * 14, trim),
      drum([x, -64 - (i % 2) * 14, 0], 16, 24, main, 8),
      ball([x, -68 - (i % 2) * 14, 2], 6, isOld ? main : lit),
      ...(isOld ? [] : [glow([x, -64 - (i % 2) * 14, 8], 52)]),
    ]),
  hangingStars: ({ main, trim, isOld }) =>
    [-330, -120, 120, 330].flatMap((x, i) => [
      drum([x, -36 - (i % 2) * 18, 0], 1, 36 + (i % 2) * 18, trim),
      card([x, -66 - (i % 2) * 18, 0], 34, 32, () =>
        path(starPath(0, -15, 5, 17, 8), { fill: isOld ? main[1] : main[0], stroke: trim[1], thick: 2 }),
      ),
      ...(isOld ? [] : [glow([x, -52 - (i % 2) * 18, 6], 46)]),
    ]),
  redWreath: wreath(['#f2705f', '#ff9f8a'], ({ main, trim }) => [
    card(
      [0, 0, 12],
      40,
      30,
      () =>
        path('M0 -14L-19 -26V-3ZM0 -14L19 -26V-3Z', { fill: main[1] }) + disc(0, -14, 5, { fill: trim[1] }),
    ),
  ]),
  heartWreath: wreath(['#ffffff', '#cfeefb'], ({ accent }) => [
    card([0, 18, 12], 40, 34, () =>
      path('M0 0Q-20 -14 -16 -26Q-10 -34 0 -25Q10 -34 16 -26Q20 -14 0 0Z', { fill: accent[1] }),
    ),
  ]),
  deerPlaque: ({ main, trim, accent }) => [
    block([0, 0, 2], [42, 50, 6], trim, 12),
    prop('deer', 0, 8, 10, 50),
    ...[-26, 26].map((x) => ball([x, 46, 10], 6, accent)),
    card([0, 4, 14], 40, 20, () => path('M-16 -14Q0 0 16 -14', { stroke: main[1], thick: 6 })),
  ],
  cookies: ({ main }) => [
    drum([0, 0, 0], 20, 2, main),
    prop('cookie', -8, 2, 4, 20),
    prop('glass-of-milk', 12, 2, 2, 26),
  ],
  snowGlobe: ({ main, accent }) => [
    drum([0, 0, 0], 16, 9, main, 13),
    card(
      [0, 8, 4],
      40,
      38,
      (ink) =>
        disc(0, -18, 18, { fill: ink.round('#ffffff', accent[0], accent[1]) }) +
        path('M-8 -6L0 -28L8 -6Z', { fill: '#4f9560' }) +
        [-10, 4, 11].map((x, i) => disc(x, -14 - i * 5, 1.8, { fill: '#fff' })).join(''),
    ),
  ],
  nutBowl: ({ main }) => [
    drum([0, 0, 0], 12, 10, main, 20),
    ...['chestnut', 'tangerine', 'chestnut'].map((name, i) => prop(name, -11 + i * 11, 8, i, 17)),
  ],
  poinsettia: ({ main, trim, isOld }) => [
    drum([0, 0, 0], 17, 30, trim, 23),
    leaves(0, 24, 0, 34, needles, [], 4),
    ...(isOld
      ? []
      : [
          [-18, 52],
          [16, 46],
          [0, 70],
          [-2, 36],
        ].map(([x, y], i) =>
          card(
            [x!, y!, 8 + i],
            32,
            30,
            () =>
              path(starPath(0, -14, 6, 16, 6), { fill: main[i % 2], stroke: main[2], thick: 1 }) +
              disc(0, -14, 3, { fill: '#ffd35c' }),
          ),
        )),
  ],
  holly: ({ main, trim }) => [
    drum([0, 0, 0], 20, 34, trim),
    ...[24, 52, 76].map((y, i) => leaves(0, y, i, 30 - i * 7, needles, [main[1], main[1], main[0]], i)),
  ],
  birches: ({ main, trim }) => [
    drum([0, 0, 0], 18, 36, trim, 22),
    ...[-8, 4, 12].map((x, i) =>
      drum([x, 34, i * 3 - 3], 2.6, 110 - i * 14, ['#ffffff', '#f4efe6', '#c9beb0']),
    ),
    ...[-12, 8, 16, -2].map((x, i) => ball([x, 92 + i * 13, 8], 6, main)),
  ],
  bulbGarland: needleGarland((x, y, i, { main, trim, accent, isOld }) => {
    const paint = [main, trim, accent][i % 3]!;
    return (
      (isOld ? '' : disc(x, y, 11, { fill: paint[0], opacity: 0.4 })) + disc(x, y, 5, { fill: paint[1] })
    );
  }),
  starGarland: needleGarland((x, y, i, { main, accent }) =>
    path(starPath(x, y, 5, 10, 5), { fill: i % 2 ? main[0] : accent[1] }),
  ),
  fruitGarland: needleGarland((x, y, i, { main, accent }) =>
    i % 2
      ? disc(x, y, 7, { fill: accent[1], stroke: accent[0], thick: 2 })
      : path(`M${x} ${y - 7}l5 7l-5 9l-5 -9Z`, { fill: main[1] }),
  ),
  drumPouf: ({ main, trim, accent }) => [
    drum([0, 0, 0], 28, 36, main),
    ...[0, 32].map((y) => drum([0, y, 0], 29, 6, trim)),
    card([0, 10, 8], 60, 32, () => path('M-26 -28L-13 0L0 -28L13 0L26 -28', { stroke: accent[0], thick: 3 })),
    drum([0, 38, 0], 27, 4, accent, 25),
  ],
  sledPouf: ({ main, trim, accent }) => [
    ...[-18, 18].map((z) => block([0, 0, z], [88, 5, 4], trim, 2)),
    ...[-28, 28].map((x) => block([x, 5, 0], [5, 20, 34], trim, 1)),
    block([0, 25, 0], [84, 6, 44], main, 2),
    block([0, 31, 0], [76, 11, 40], accent, 5),
  ],
  mushroomPouf: ({ main, trim, accent }) => [
    ...legs(30, 30, 6, trim),
    drum([0, 4, 0], 15, 24, trim, 13),
    drum([0, 26, 0], 36, 20, main, 17),
    ...[-18, 4, 20].map((x, i) => ball([x, 30 + (i % 2) * 6, 20], 4.4, accent)),
  ],
  flame: () => [
    card(
      [0, 0, 0],
      70,
      70,
      (ink) =>
        path('M-28 0Q-36 -22 -17 -42Q-17 -27 -8 -25Q-11 -52 8 -66Q6 -46 19 -35Q23 -41 21 -48Q38 -23 25 0Z', {
          fill: ink.down('#ffb347', '#ff7a3c'),
        }) +
        path('M-14 0Q-18 -15 -4 -27Q-4 -15 4 -15Q6 -25 8 -29Q21 -12 13 0Z', {
          fill: ink.down('#fff3b8', '#ffd04e'),
        }),
    ),
    glow([0, 30, 10], 120, '#ffb347'),
  ],
  frontChair: ({ main, accent }) => [
    block([0, 0, 0], [130, 50, 70], main, 12),
    block([0, 44, 26], [130, 90, 24], main, 14),
    block([-10, 96, 20], [70, 40, 30], accent, 8),
  ],
};
