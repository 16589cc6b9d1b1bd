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
import { sack } from '#tools/art/rooms/builds/mess';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { disc, path, starPath } from '#tools/art/ui/draw';

const water: Paint = ['#d6f7fa', '#8fdbe8', '#55b3cf'];
const fresh: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const deep: Paint = ['#86c98a', '#4f9d68', '#2f6f52'];
const black: Paint = ['#7b6a7c', '#52445a', '#352b3f'];
const cream: Paint = ['#ffffff', '#fff4e2', '#ead4ba'];
const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];

/** Returns the paint for things at this place: pink on the left, blue on the right. */
const half = ({ main, trim }: Kit, x: number): Paint => (x < 0 ? main : trim);

/** A small square cake with icing that drips. */
const iced = (x: number, y: number, paint: Paint): Solid[] => [
  block([x, y, 0], [21, 17, 22], paint, 2),
  block([x, y + 16, 0], [22, 4, 23], cream, 1.5),
  card([x, y + 10, 12], 22, 8, () =>
    path('M-11 -8H11V-3Q7 2 4 -3Q1 4 -3 -3Q-7 1 -11 -3Z', { fill: cream[1] }),
  ),
];

const heart = (x: number, y: number, size: number, fill: string): string =>
  path('M0 0Q-22 -14 -18 -28Q-12 -38 0 -28Q12 -38 18 -28Q22 -14 0 0Z', {
    fill,
    move: `translate(${x} ${y}) scale(${size})`,
  });

const duck = (x: number, y: number, z: number, size: number, paint: Paint): Solid =>
  card([x, y, z], 50 * size, 44 * size, (ink) =>
    [
      `<g transform="scale(${size})">`,
      path('M-22 -16Q-20 0 2 0Q26 0 24 -24Q16 -16 4 -18Q-14 -22 -22 -16Z', { fill: ink.down(...paint) }),
      disc(-10, -28, 12, { fill: ink.down(paint[0], paint[1]) }),
      path('M-20 -30L-31 -25L-20 -22Z', { fill: '#f58a4a' }),
      disc(-13, -31, 2.2, { fill: '#3a2440' }),
      path('M2 -12Q10 -6 17 -14', { stroke: paint[2], thick: 2.4 }),
      '</g>',
    ].join(''),
  );

const fence =
  (post: (kit: Kit, x: number, i: number) => Solid[]): Build =>
  (kit) => [
    ...[-440, 440].flatMap((x) => [20, 52].map((y) => block([x, y, -3], [880, 7, 3], kit.accent, 1))),
    ...along(58, 1740).flatMap((x, i) => post(kit, x, i)),
  ];

const flowerBed =
  (edge: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...edge(kit),
    ...along(9, 236).map((x, i) =>
      leaves(x, 12, 8 + (i % 2) * 8, 19, deep, [half(kit, x)[0], half(kit, x)[1], '#ffffff'], i),
    ),
  ];

/** Two posts with a cloth between them. */
const banner =
  (cloth: (kit: Kit) => string): Build =>
  (kit) => [
    ...[-92, 92].flatMap((x) => [drum([x, 0, 0], 3.4, 196, kit.accent), ball([x, 194, 0], 7, half(kit, x))]),
    card([0, 118, 4], 190, 74, () => cloth(kit)),
  ];

const pots =
  (pot: (kit: Kit, paint: Paint) => Solid[]): Build =>
  (kit) =>
    [-112, 112].flatMap((x) => {
      const paint = half(kit, x);
      return moved(
        [
          ...pot(kit, paint),
          leaves(0, 32, 4, 27, fresh, [paint[1], paint[0], '#ffffff', paint[1]], x > 0 ? 4 : 7),
        ],
        [x, 0, 8],
      );
    });

/** Two smoke bombs, a pink and a blue one. */
const bombs =
  (bomb: (kit: Kit, paint: Paint) => Solid[]): Build =>
  (kit) =>
    [-162, 162].flatMap((x) => moved(bomb(kit, half(kit, x)), [x, 0, 0]));

/** Two chairs for the guests, and a very small one for the baby. */
const chairs =
  (chair: (kit: Kit, paint: Paint) => Solid[]): Build =>
  (kit) => [
    ...moved(chair(kit, kit.main), [-54, 0, 0]),
    ...moved(chair(kit, kit.trim), [54, 0, 0]),
    ...moved(chair(kit, kit.accent), [0, 0, 26], { size: 0.5 }),
  ];

const table =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [...front(kit), block([0, 68, 0], [184, 6, 62], kit.main, 3)];

const cups = (names: readonly string[]): Solid[] =>
  names.map((name, i) => prop(name, (i - 1) * 15, 0, (i % 2) * 12, 27));

const ring = (x: number, z: number, r: number, paint: Paint, other: Paint): Solid[] => [
  ...along(14, 360).map((turn, i) =>
    ball(
      [x + Math.cos((turn * Math.PI) / 180) * r, 0, z + Math.sin((turn * Math.PI) / 180) * r],
      r * 0.36,
      i % 4 < 2 ? paint : other,
      0.8,
    ),
  ),
];

/** The circles that make up the cloud-shaped pool: x, z and radius. */
const PUFFS = [
  [-88, 0, 56],
  [-34, -20, 62],
  [32, -20, 66],
  [90, 2, 56],
  [36, 22, 62],
  [-30, 22, 64],
] as const;

const arc = (count: number, make: (x: number, y: number, i: number) => Solid[]): Solid[] =>
  Array.from({ length: count }, (_, i) => {
    const a = Math.PI - (i / (count - 1)) * Math.PI;
    return make(Math.cos(a) * 84, 118 + Math.sin(a) * 84, i);
  }).flat();

export const builds: Builds = {
  /** A single tree whose trunk forks. */
  tree: ({ main, trim, accent }) => [
    card([0, 0, 0], 130, 240, (ink) =>
      [
        path(
          'M-24 0Q-10 -60 -20 -110Q-30 -160 -80 -200L-66 -214Q-22 -182 0 -150Q22 -182 66 -214L80 -200Q30 -160 20 -110Q10 -60 24 0Z',
          {
            fill: ink.across(...accent),
          },
        ),
        heart(0, -70, 0.8, '#ffe9c0'),
      ].join(''),
    ),
    ...(
      [
        [-86, 196, 92, main],
        [88, 196, 92, trim],
        [-146, 178, 62, main],
        [148, 178, 62, trim],
        [-44, 246, 76, main],
        [46, 246, 76, trim],
      ] as const
    ).map(([x, y, r, paint], i) =>
      leaves(
        x,
        y,
        6 + i,
        r,
        [paint[0], paint[1], paint[2]],
        ['#ffffff', paint[0], '#fff3c0', '#ffffff', paint[0]],
        3 + i,
      ),
    ),
  ],
  hydrangeas: ({ main, trim }) => [
    leaves(-34, 0, 0, 74, deep, [], 3),
    ...[
      [-78, 62, main],
      [-28, 92, trim],
      [26, 60, main],
      [-44, 34, trim],
    ].map(([x, y, paint]) =>
      leaves(x as number, y as number, 20, 27, paint as Paint, ['#ffffff', (paint as Paint)[0]], x as number),
    ),
  ],

  cloudFence: fence((kit, x, i) => [
    block([x, 0, 0], [24, 58 + (i % 2) * 8, 3], half(kit, x), 6),
    ball([x, 50 + (i % 2) * 8, 1], 12, half(kit, x)),
  ]),
  crayonFence: fence((kit, x, i) => [
    block([x, 0, 0], [22, 56 + (i % 3) * 7, 4], i % 5 === 2 ? kit.accent : half(kit, x), 2),
    drum([x, 56 + (i % 3) * 7, 0], 11, 17, i % 5 === 2 ? kit.accent : half(kit, x), 2),
  ]),
  harbourFence: fence((kit, x, i) =>
    i % 4 === 0
      ? [drum([x, 0, 2], 10, 76, kit.accent), drum([x, 76, 2], 12, 7, half(kit, x))]
      : [block([x, 6, 0], [26, 54, 3], half(kit, x), 1.5), block([x, 30, 2], [26, 9, 1], kit.accent, 0.5)],
  ),
  roundSlabs: (kit) =>
    along(13, 900).flatMap((x, i) => [
      drum([x, 0, (i % 2) * 34 - 18], 33, 2, i % 3 === 1 ? kit.accent : half(kit, x)),
    ]),
  playMat: (kit) =>
    along(14, 890).flatMap((x, i) =>
      [-34, 30].map((z, k) =>
        block(
          [x, 0, z],
          [61, 2, 62],
          (i + k) % 4 === 1 ? kit.accent : (i + k) % 2 ? half(kit, x) : half(kit, -x),
          3,
        ),
      ),
    ),
  jetty: ({ main, trim, accent }) => [
    ...along(30, 900).map((x) => block([x, 0, 0], [28, 3, 104], main, 1.5)),
    ...[-44, 44].map((z) => block([0, 3, z], [900, 1, 5], z < 0 ? trim : accent, 0.5)),
  ],

  cloudShrubs: (kit) =>
    [-96, -34, 30, 90].map((x, i) =>
      leaves(x, 0, 6 + i, 42 - (i % 2) * 8, fresh, kit.isOld ? [] : [kit.main[1], '#ffffff', kit.main[0]], i),
    ),
  ballShrubs: (kit) =>
    [-88, -4, 80].flatMap((x, i) => [
      drum([x, 0, 4], 4, 60, ['#b57a50', '#8c5535', '#5f3623']),
      drum([x, 0, 4], 18, 24, kit.isOld ? kit.main : i % 2 ? kit.trim : kit.main, 21),
      leaves(x, 52, 8, 32, deep, kit.isOld ? [] : [kit.accent[1], kit.accent[0]], i),
    ]),
  /** Shrubs cut in the shape of ducks. */
  duckShrubs: (kit) => [
    ...[-80, 4, 84].flatMap((x, i) => [
      leaves(x, 0, 6 + i, 36, fresh, [], i),
      ...(kit.isOld ? [] : [duck(x, 42, 20 + i, 1.15 - i * 0.15, fresh)]),
    ]),
  ],
  cloudBed: flowerBed(({ accent }) => along(10, 262).map((x) => ball([x, 0, 26], 14, accent, 0.8))),
  blockBed: flowerBed((kit) =>
    along(9, 262).map((x, i) => block([x, 0, 28], [28, 20, 12], i % 3 === 1 ? kit.accent : half(kit, x), 2)),
  ),
  boatBed: flowerBed(({ main, trim, accent }) => [
    block([0, 0, 14], [250, 16, 40], main, 8),
    block([0, 13, 14], [276, 7, 46], accent, 3),
    ...[-90, -30, 30, 90].map((x) => ball([x, 3, 35], 5, trim)),
  ]),

  cloudPool: ({ main, trim, accent }) => [
    ...PUFFS.map(([x, z, r]) => drum([x, 0, z], r, 8, x < 0 ? trim : accent)),
    ...PUFFS.map(([x, z, r]) => drum([x, 8, z], r - 4, 0.6, main)),
    ...PUFFS.map(([x, z, r]) => drum([x, 8.8, z], r - 14, 0.4, [water[1], water[1], water[1]])),
    ...[-60, 10, 64].map((x, i) => block([x, 9.4, i * 14 - 20], [34, 0.3, 3], water, 1)),
  ],
  striped: (kit) => [
    ...along(10, 290).flatMap((x, i) =>
      [-68, 68].map((z) => block([x, 0, z], [29, 9, 20], i % 2 ? kit.accent : half(kit, x), 2)),
    ),
    ...[-142, 142].flatMap((x) =>
      along(4, 116).map((z, i) => block([x, 0, z], [20, 9, 29], i % 2 ? kit.accent : half(kit, x), 2)),
    ),
    block([0, 1, 0], [264, 5, 116], [water[1], water[1], water[2]], 1),
    ...[-80, -10, 70].map((x, i) => block([x, 6.2, i * 26 - 26], [40, 0.3, 3], water, 1)),
  ],
  harbourPool: ({ main, trim, accent }) => [
    ...along(12, 296).flatMap((x) => [-68, 68].map((z) => block([x, 0, z], [23, 8, 24], main, 1.5))),
    ...[-140, 140].flatMap((x) => along(5, 112).map((z) => block([x, 0, z], [24, 8, 21], main, 1.5))),
    block([0, 1, 0], [258, 4, 112], [water[1], water[1], water[2]], 1),
    ...[-70, 0, 80].map((x, i) => block([x, 5.2, i * 26 - 26], [40, 0.3, 3], water, 1)),
    ...[-142, 142].flatMap((x) =>
      [-70, 70].flatMap((z) => [drum([x, 8, z], 7, 18, x < 0 ? trim : accent), drum([x, 26, z], 9, 4, main)]),
    ),
  ],
  whale: ({ main, trim, accent }) => [
    card([0, 0, 0], 90, 70, (ink) =>
      [
        path(
          'M-40 -16Q-38 -44 -4 -44Q24 -42 30 -20L40 -36L30 -44L46 -46L56 -42L48 -32Q46 0 14 0H-18Q-40 0 -40 -16Z',
          {
            fill: ink.down(...main),
          },
        ),
        path('M-38 -12Q-16 -4 10 -10Q2 0 -18 0Q-36 0 -38 -12Z', { fill: accent[0] }),
        disc(-24, -24, 3, { fill: '#3a2440' }),
        disc(-16, -16, 4, { fill: trim[1], opacity: 0.8 }),
        path('M-8 -46Q-10 -60 -22 -60M-8 -46Q-6 -62 6 -60', { stroke: water[1], thick: 4 }),
      ].join(''),
    ),
  ],
  balls: ({ main, trim, accent }) => [
    ball([-30, 0, 0], 17, main),
    ball([4, 0, 16], 14, trim),
    ball([30, 0, -8], 16, accent),
  ],
  ducks: ({ main, trim, accent }) => [
    duck(-20, 0, 0, 1.1, main),
    duck(24, 0, 12, 0.7, main),
    duck(50, 0, 18, 0.5, trim),
    duck(-54, 0, 20, 0.5, accent),
  ],
  unicornRing: ({ main, trim, accent }) => [
    ...ring(0, 0, 28, trim, accent),
    card([-26, 8, 10], 40, 60, () =>
      [
        path('M6 0Q-8 -16 2 -34', { stroke: main[0], thick: 15 }),
        path('M4 -36L-16 -28', { stroke: main[0], thick: 13 }),
        path('M2 -42L-4 -62L10 -44Z', { fill: '#f5c44e' }),
        path('M12 -40Q18 -22 12 -4', { stroke: trim[1], thick: 6 }),
        disc(-4, -35, 2.2, { fill: '#3a2440' }),
      ].join(''),
    ),
  ],
  stripedRing: ({ main, trim, accent }) => [
    ...ring(0, 0, 30, main, accent),
    ...ring(0, 0, 30, trim, accent).filter(({ at }) => at[0] > 0),
  ],
  flamingoRing: ({ main, trim }) => [
    ...ring(0, 0, 28, main, [main[0], main[0], main[1]]),
    card([-24, 8, 10], 40, 60, () =>
      [
        path('M6 0Q-14 -20 2 -36Q10 -48 -2 -52', { stroke: main[1], thick: 9 }),
        path('M-4 -56L-18 -46L-6 -46Z', { fill: '#3a2440' }),
        disc(-2, -52, 7, { fill: main[1] }),
        disc(-4, -54, 2, { fill: trim[0] }),
      ].join(''),
    ),
  ],

  cloudBanner: banner(({ main, trim, accent }) =>
    [
      ...[-62, -24, 24, 62].map((x) => disc(x, -34, 27, { fill: accent[0] })),
      path('M-80 -34H80V-12H-80Z', { fill: accent[0], stroke: accent[0], thick: 10 }),
      ...[-54, -20].map((x) => heart(x, -14, 0.9, main[1])),
      ...[20, 54].map((x) => heart(x, -14, 0.9, trim[1])),
    ].join(''),
  ),
  blockBanner: banner(({ main, trim, accent }) =>
    [-64, -22, 22, 64]
      .map(
        (x, i) =>
          path(`M${x - 19} -58H${x + 19}V-16H${x - 19}Z`, {
            fill: x < 0 ? main[1] : trim[1],
            stroke: accent[1],
            thick: 5,
          }) + path(starPath(x, -36, 5, i % 2 ? 13 : 15, 7), { fill: '#ffffff' }),
      )
      .concat(path('M-92 -66Q0 -52 92 -66', { stroke: accent[2], thick: 2.6 }))
      .join(''),
  ),
  sailBanner: banner(({ main, trim, accent }) =>
    [
      path('M-88 -64H0V-4Q-44 6 -88 -4Z', { fill: main[1] }),
      path('M0 -64H88V-4Q44 6 0 -4Z', { fill: trim[1] }),
      path('M-30 -18Q0 -6 30 -18L20 -8H-20Z', { fill: accent[0], stroke: accent[0], thick: 4 }),
      path('M-2 -22V-54L-24 -22ZM4 -22V-48L22 -22Z', { fill: accent[0] }),
    ].join(''),
  ),
  balloonArch: (kit) => [
    ...[-84, 84].flatMap((x) =>
      [0, 24, 48, 72, 96].map((y, i) =>
        ball([x + (i % 2) * 8 - 4, y, i % 2], 16 + (i % 3) * 3, i % 3 === 1 ? kit.accent : half(kit, x)),
      ),
    ),
    ...arc(13, (x, y, i) => [
      ball([x, y - 16, i % 2], 17 + (i % 3) * 4, i % 4 === 2 ? kit.accent : half(kit, x)),
    ]),
  ],
  rainbowArch: ({ main, trim, accent }) => [
    ...[-88, 88].map((x) => block([x, 0, 0], [44, 22, 40], x < 0 ? main : trim, 3)),
    card([0, 20, 2], 210, 200, () =>
      [
        [88, main[1]],
        [76, '#ffb27a'],
        [64, accent[1]],
        [52, '#7dbb45'],
      ]
        .map(([r, colour]) =>
          path(`M-${r} 0V-92A${r} ${r} 0 0 1 ${r} -92V0`, { stroke: String(colour), thick: 12.6 }),
        )
        .concat(path('M-100 0V-92A100 100 0 0 1 100 -92V0', { stroke: trim[1], thick: 12.6 }))
        .join(''),
    ),
  ],
  shellArch: ({ main, trim, accent }) => [
    block([0, 114, 5], [164, 6, 6], accent, 2),
    ...[-86, 86].flatMap((x) => [
      drum([x, 0, 0], 9, 128, accent),
      ...[12, 44, 76, 108].map((y) => drum([x, y, 0], 9.6, 12, x < 0 ? main : trim)),
    ]),
    ...arc(11, (x, y, i) => [drum([x, y - 12, 0], 8, 16, i % 2 ? accent : x < 0 ? main : trim, 14)]),
    ...[-40, 0, 40].map((x) => duck(x, 120, 6, 0.7, warm)),
  ],
  cloudPots: pots(({ accent }) => [
    ball([-9, 0, 0], 15, accent),
    ball([10, 0, 0], 15, accent),
    ball([0, 8, 4], 17, accent),
  ]),
  drumPots: pots(({ accent }, paint) => [
    drum([0, 0, 0], 20, 5, accent),
    drum([0, 5, 0], 19, 24, paint),
    drum([0, 29, 0], 20, 5, accent),
  ]),
  bucketPots: pots(({ accent }, paint) => [
    drum([0, 0, 0], 14, 18, paint, 17),
    drum([0, 18, 0], 18, 5, accent),
    drum([0, 23, 0], 17, 11, paint, 20),
  ]),
  cloudBombs: bombs(({ accent }, paint) => [
    ball([-11, 0, 0], 12, accent),
    ball([12, 0, 0], 12, accent),
    drum([0, 4, 0], 9, 26, paint, 11),
    card([0, 8, 14], 20, 20, () => heart(0, -3, 0.42, '#ffffff')),
  ]),
  cannons: bombs(({ accent }, paint) => [
    ...[-13, 13].map((x) => drum([x, 0, 4], 9, 5, accent)),
    drum([0, 5, 0], 11, 30, paint, 15),
    drum([0, 34, 0], 16, 4, accent),
    card([0, 12, 16], 20, 20, () => path(starPath(0, -8, 5, 8, 4), { fill: '#ffffff' })),
  ]),
  barrels: bombs(({ accent }, paint) => [
    drum([0, 0, 0], 13, 12, accent, 16),
    drum([0, 12, 0], 17, 6, paint),
    drum([0, 18, 0], 16, 12, accent, 13),
    drum([0, 30, 0], 10, 3, paint),
  ]),
  smoke: ({ main, trim }) => [
    card([0, 0, 0], 320, 270, (ink) =>
      [
        [0, -40, 46],
        [-34, -86, 60],
        [36, -92, 62],
        [-72, -146, 70],
        [70, -150, 72],
        [0, -150, 78],
        [-40, -200, 62],
        [44, -202, 60],
      ]
        .map(([x, y, r], i) =>
          disc(x!, y!, r!, {
            fill: ink.round(`${i % 2 ? trim[0] : trim[1]}/0.95`, `${main[0]}/0.8`, `${main[1]}/0`),
          }),
        )
        .join(''),
    ),
  ],

  clothTable: table(({ main, trim, accent }) => [
    block([0, 2, 0], [176, 66, 56], main, 4),
    ...along(9, 174).map((x, i) => ball([x, 48, 29], 10, i < 4 ? trim : i > 4 ? accent : main, 0.9)),
  ]),
  blockTable: table(({ main, trim, accent }) =>
    [-62, 62].flatMap((x) => [
      block([x, 0, 0], [44, 34, 44], x < 0 ? trim : accent, 3),
      block([x, 34, 0], [44, 34, 44], x < 0 ? accent : trim, 3),
      card([x, 6, 23], 30, 26, () => path(starPath(0, -11, 5, 12, 6), { fill: main[0] })),
    ]),
  ),
  boatTable: table(({ main, trim, accent }) => [
    block([0, 0, 0], [146, 34, 50], trim, 14),
    block([0, 28, 0], [172, 38, 58], main, 8),
    ...[-56, 0, 56].map((x) => ball([x, 40, 29], 8, accent)),
    block([0, 34, 30], [172, 4, 1], trim, 0.5),
  ]),
  cloudChairs: chairs(({ accent }, paint) => [
    ...legs(42, 40, 42, accent, 4),
    block([0, 42, 0], [46, 8, 42], paint, 4),
    card([0, 47, -19], 60, 48, (ink) =>
      path('M-20 0Q-32 -1 -30 -14Q-28 -25 -18 -25Q-16 -44 2 -44Q18 -44 20 -28Q31 -27 30 -13Q30 -1 20 0Z', {
        fill: ink.down(paint[0], paint[1]),
        stroke: paint[1],
        thick: 1.6,
      }),
    ),
  ]),
  toyChairs: chairs(({ accent }, paint) => [
    ...legs(44, 42, 42, accent, 8),
    block([0, 42, 0], [48, 9, 44], paint, 2),
    block([0, 51, -19], [48, 38, 7], paint, 3),
    card([0, 58, -14], 26, 26, () => path(starPath(0, -12, 5, 12, 6), { fill: '#ffffff' })),
  ]),
  deckChairs: chairs(({ accent }, paint) => [
    ...legs(46, 44, 38, accent, 5),
    ...along(4, 42).map((x, i) =>
      block([x, 38, 0], [10, 5, 42], i % 2 ? ['#ffffff', '#f8eedf', '#d8c5ae'] : paint, 1),
    ),
    ...along(4, 42).map((x, i) =>
      block([x, 43, -20], [10, 44, 4], i % 2 ? ['#ffffff', '#f8eedf', '#d8c5ae'] : paint, 1),
    ),
    block([0, 86, -20], [50, 5, 6], accent, 2),
  ]),
  cloudSofa: ({ main, trim, accent }) => [
    ...[-62, -22, 22, 62].map((x, i) => ball([x, 34 + (i % 3 ? 10 : 0), -20], 27, main)),
    block([0, 4, 4], [168, 34, 56], main, 16),
    ...[-82, 82].map((x) => ball([x, 14, 10], 22, main)),
    block([-40, 36, 8], [36, 28, 14], trim, 9),
    block([40, 36, 8], [36, 28, 14], accent, 9),
  ],
  /** The engine comes first, followed by the cushions. */
  trainSofa: ({ main, trim, accent }) => [
    ...[-62, -20, 24, 66].map((x) => drum([x, 0, 22], 12, 6, main)),
    block([14, 10, 0], [142, 22, 56], trim, 4),
    block([14, 32, -22], [142, 42, 11], accent, 8),
    block([14, 32, 4], [134, 10, 44], [accent[0], accent[0], accent[1]], 4),
    block([-72, 10, 0], [38, 44, 56], accent, 5),
    drum([-76, 54, 4], 7, 22, trim, 11),
    card([-72, 18, 29], 34, 30, () => path(starPath(0, -14, 5, 13, 6), { fill: main[0] })),
    ...[-14, 46].map((x) => block([x, 42, 2], [34, 26, 12], x < 0 ? trim : main, 7)),
  ],
  boatSofa: ({ main, trim, accent }) => [
    block([0, 0, 0], [150, 24, 60], trim, 12),
    block([0, 18, 0], [176, 16, 68], main, 7),
    block([0, 34, -26], [164, 44, 10], accent, 8),
    block([0, 32, 6], [150, 10, 48], [accent[0], accent[0], accent[1]], 4),
    ...[-48, 48].map((x) => block([x, 40, 4], [34, 26, 12], x < 0 ? trim : main, 7)),
    drum([84, 30, -20], 2.4, 120, main),
    card([70, 90, -18], 60, 56, () => path('M12 0V-54L-26 0Z', { fill: trim[1] })),
  ],

  cloudCake: ({ main, trim, accent }) => [
    drum([0, 0, 0], 26, 3, accent),
    drum([0, 3, 0], 21, 16, main),
    drum([0, 19, 0], 15, 15, trim),
    ...[-14, 0, 14].map((x) => ball([x, 15, 14 - Math.abs(x) * 0.3], 6, accent)),
    ...[-6, 6].map((x) => card([x, 34, 4], 14, 14, () => heart(0, 0, 0.36, x < 0 ? main[1] : trim[1]))),
  ],
  blockCake: ({ main, trim, accent }) => [
    drum([0, 0, 0], 27, 3, accent),
    ...iced(-11, 3, main),
    ...iced(11, 3, trim),
    ...iced(0, 23, accent),
    prop('candle', 0, 43, 2, 24),
  ],
  duckCake: ({ main, trim, accent }) => [
    drum([0, 0, 0], 27, 3, accent),
    drum([0, 3, 0], 22, 13, main),
    drum([0, 16, 0], 22, 6, accent),
    drum([0, 22, 0], 18, 12, trim),
    duck(0, 33, 4, 0.6, warm),
  ],
  shakes: () => cups(['cup-with-straw', 'glass-of-milk', 'bubble-tea']),
  juices: () => cups(['beverage-box', 'tropical-drink', 'beverage-box']),
  coconuts: () => cups(['coconut', 'tropical-drink', 'coconut']),
  candyfloss: ({ main, trim, accent }) =>
    [-16, 4, 22].flatMap((x, i) => [
      drum([x, 0, (i % 2) * 10], 2, 18, accent, 4),
      ball([x, 14, (i % 2) * 10], 10, i % 2 ? trim : main),
    ]),
  cupcakes: ({ main, trim, accent }) =>
    [-17, 2, 21].flatMap((x, i) => [
      drum([x, 0, (i % 2) * 12], 7, 9, accent, 9),
      ball([x, 8, (i % 2) * 12], 9, i % 2 ? trim : main, 0.8),
      ball([x, 21, (i % 2) * 12], 2.6, accent),
    ]),
  popcorn: ({ main, trim }) => [
    prop('popcorn', -14, 0, 4, 34),
    drum([16, 0, 4], 13, 6, main, 15),
    ...[-7, 2, 9].map((x, i) => ball([16 + x, 5, 8 - i * 3], 6, i % 2 ? trim : warm)),
  ],

  shed: ({ main, trim, accent }) => [
    block([0, 0, 0], [150, 128, 90], main, 2),
    ...along(8, 146).map((x, i) => block([x, 2, 45], [16, 124 - (i % 3) * 8, 2], i % 2 ? trim : main, 1)),
    block([-26, 0, 47], [46, 94, 3], accent, 1),
    card(
      [40, 54, 48],
      50,
      44,
      () =>
        path('M-20 0H20V-36H-20Z', { fill: '#4a4450' }) +
        path('M-20 -36L6 -18L-6 0M20 -30L6 -18', { stroke: '#cfc5bb', thick: 2 }),
    ),
    ...[0, 1, 2].map((i) =>
      block([4, 126 + i * 13, 0], [176 - i * 46, 14, 106 - i * 26], i % 2 ? main : trim, 2),
    ),
  ],
  oldPool: ({ main, trim, accent }) => [
    ...along(9, 270).flatMap((x, i) =>
      [-64, 64].map((z) => block([x, 0, z], [28, 6 + (i % 3) * 3, 20], i % 2 ? main : trim, 4)),
    ),
    ...[-134, 134].map((x) => block([x, 0, 0], [20, 8, 108], main, 4)),
    block([0, 0, 0], [246, 2, 108], [accent[1], accent[2], accent[2]], 1),
    ...[-70, 20, 84].map((x, i) => leaves(x, 2, i * 20 - 16, 13, accent, [], i)),
  ],
  pit: ({ main, trim }) => [
    drum([0, 0, 0], 146, 2, main),
    drum([0, 2, 0], 128, 0.5, trim),
    drum([0, 2.5, 0], 104, 0.5, [trim[2], trim[2], trim[2]]),
    ...(
      [
        [-164, 26, -10],
        [-186, 17, 8],
        [166, 24, -20],
        [190, 18, 2],
      ] as const
    ).map(([x, radius, z]) => ball([x, -0.4 * radius, z], radius, main, 0.8)),
  ],
  rubbish: ({ main, trim }) => [
    sack([-40, 0, 0], black),
    ...moved([sack([0, 0, 0], black)], [0, 0, 10], { size: 0.8 }),
    block([42, 0, 0], [40, 26, 34], main, 2),
    drum([78, 0, 10], 12, 5, trim),
    prop('wilted-flower', 42, 24, 4, 34),
  ],
  junk: ({ main, trim, accent }) => [
    drum([-34, 0, 0], 24, 12, black),
    drum([-34, 12, 0], 24, 12, black),
    block([20, 0, 0], [62, 40, 40], main, 2),
    block([20, 40, 0], [70, 5, 46], trim, 2),
    prop('bicycle', 14, 42, 8, 50),
    drum([66, 0, 12], 10, 28, accent, 12),
  ],
  litter: ({ main }) =>
    [-380, -250, -120, 30, 150, 300, 400].map((x, i) =>
      i % 2
        ? card([x, 0, (i % 3) * 20], 26, 24, () =>
            path('M-10 -2L-12 -14L-3 -21L9 -18L11 -5L2 1Z', { fill: main[0], stroke: main[2], thick: 1.4 }),
          )
        : prop(i % 4 ? 'beverage-box' : 'fallen-leaf', x, 0, (i % 3) * 20, 26),
    ),
  dryGrass: ({ main }) =>
    along(9, 860).map((x, i) =>
      card([x, 0, ((i * 37) % 80) - 30], 40, 20, () =>
        path('M-14 0L-18 -14M-6 0L-6 -18M2 0L6 -16M10 0L18 -11', { stroke: main[2], thick: 2.6 }),
      ),
    ),
  daisies: ({ main }) =>
    along(11, 900).map((x, i) =>
      card([x, 0, ((i * 37) % 90) - 34], 30, 16, () =>
        [-8, 8]
          .map(
            (at, k) =>
              disc(at, -6 - k * 3, 4.6, { fill: main[0] }) + disc(at, -6 - k * 3, 1.9, { fill: '#ffc64a' }),
          )
          .join(''),
      ),
    ),
  cradle: ({ main, trim, accent }) => [
    card([0, 0, 0], 60, 30, () => path('M-58 -20Q0 12 58 -20', { stroke: main[2], thick: 8 })),
    card(
      [0, 12, 6],
      130,
      50,
      (ink) =>
        path('M-60 -36Q-46 0 -20 0H20Q46 0 60 -36Q0 -22 -60 -36Z', { fill: ink.down(...main) }) +
        path('M-60 -36Q0 -22 60 -36', { stroke: trim[0], thick: 5 }) +
        path('M-50 -20Q0 -6 50 -20', { stroke: main[2], thick: 2 }) +
        heart(0, -3, 0.4, accent[1]),
    ),
    block([0, 36, 0], [74, 12, 20], ['#ffffff', '#f2fbff', '#cfe8f2'], 6),
    drum([-40, 34, -2], 2, 52, main),
    card([-26, 50, -1], 40, 36, () => path('M-12 0V-34L18 0Z', { fill: accent[0] })),
  ],
  ladder: ({ main, trim }) => [
    card([0, 0, 0], 50, 74, () =>
      [
        path('M-13 12V-44Q-13 -56 -22 -56M13 12V-44Q13 -56 22 -56', { stroke: main[2], thick: 6 }),
        path('M-13 12V-44Q-13 -56 -22 -56M13 12V-44Q13 -56 22 -56', { stroke: main[0], thick: 3.4 }),
        path('M-13 4H13M-13 -10H13M-13 -24H13', { stroke: trim[1], thick: 6 }),
      ].join(''),
    ),
  ],
  /** Bulbs on a cord across the whole garden, which is tied to the tree. */
  lights: ({ main, trim }) => [
    card([0, -62, 0], 1360, 70, () =>
      path('M-680 -72Q-360 20 -40 -44Q320 20 680 -72', { stroke: trim[1], thick: 2.4 }),
    ),
    // The bulbs follow the two curves of the cord, which meet at x = -40.
    ...along(23, 1300).flatMap((x) => {
      const t = x < -40 ? (x + 680) / 640 : (x + 40) / 720;
      const [from, to] = x < -40 ? [-72, -44] : [-44, -72];
      const y = -62 - ((1 - t) ** 2 * from + 40 * t * (1 - t) + t ** 2 * to);
      return [ball([x, y - 12, 2], 6, warm), glow([x, y - 6, 4], 34, main[0])];
    }),
  ],
};
