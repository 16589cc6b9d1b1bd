import type { Paint } from '#assets/rooms/art/paints';
import {
  along,
  type Build,
  type Builds,
  ball,
  block,
  books,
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
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { opening } from '#tools/art/rooms/builds/windows';
import { disc, type Ink, path } from '#tools/art/ui/draw';

const green: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const wood: Paint = ['#ffd596', '#eeb05c', '#bd7a34'];
const glass = { view: 'garden', width: 190, height: 96 } as const;

const star = (x: number, y: number, r: number): string =>
  `M${Array.from({ length: 10 }, (_, i) => {
    const a = (i * Math.PI) / 5 - Math.PI / 2;
    const far = i % 2 ? r * 0.48 : r;
    return `${Math.round((x + Math.cos(a) * far) * 10) / 10} ${Math.round((y + Math.sin(a) * far) * 10) / 10}`;
  }).join('L')}Z`;

const face = (y: number, size = 1): string =>
  disc(-8 * size, y, 2.8 * size, { fill: '#3a2440' }) +
  disc(8 * size, y, 2.8 * size, { fill: '#3a2440' }) +
  path(`M${-6 * size} ${y + 7 * size}Q0 ${y + 13 * size} ${6 * size} ${y + 7 * size}`, {
    stroke: '#3a2440',
    thick: 2.4 * size,
  });

/** A window with a post in the middle. */
const sash =
  (more: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    opening(glass),
    block([0, 94, 3], [208, 9, 6], kit.main, 2),
    block([0, -8, 6], [216, 9, 13], kit.main, 2),
    ...[-1, 0, 1].map((side) => block([side * 99, 0, 3], [side ? 9 : 5, 96, 6], kit.main, 1.5)),
    ...more(kit),
  ];

/** The right curtain is longer than the left one, as the dialogs mention. */
const extra = (x: number): number => (x > 0 ? 13 : 0);

const drapes =
  (cloth: (kit: Kit, x: number, i: number) => Solid): Build =>
  (kit) => [
    block([0, 108, 11], [244, 5, 5], kit.trim, 2),
    ...[-1, 1].map((side) => ball([side * 124, 104, 11], 6, kit.accent)),
    ...[-1, 1].flatMap((side) =>
      // The left curtain begins with the other colour.
      along(3, 38).map((x, i) => cloth(kit, side * 102 + x, side < 0 ? i + 1 : i)),
    ),
  ];

/** Each child has a picture; the potato is for latecomers. */
const signs = ['crescent-moon', 'sailboat', 'cat-face', 'potato'] as const;
const lockers =
  (top: (kit: Kit, x: number, i: number) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [190, 12, 40], kit.trim, 1),
    ...along(4, 188).flatMap((x, i) => [
      block([x, 12, 0], [45, 96, 38], i % 2 ? kit.accent : kit.main, 2),
      block(
        [x, 18, 19],
        [37, 82, 2],
        i % 2 ? [kit.accent[0], kit.accent[0], kit.accent[1]] : [kit.main[0], kit.main[0], kit.main[1]],
        3,
      ),
      ...(kit.isOld ? [] : [prop(signs[i]!, x, 62, 24, 24)]),
      ball([x + 13, 46, 22], 2.6, kit.trim),
      ...top(kit, x, i),
    ]),
  ];

const stools =
  (make: (kit: Kit) => Solid[]): Build =>
  (kit) =>
    [
      [-84, 2],
      [84, 2],
      [-34, -44],
      [34, -44],
    ].flatMap(([x, z]) => moved(make(kit), [x!, 0, z!]));

/** Things that hang on strings from a ring. */
const mobile =
  (names: readonly string[], size = 26): Build =>
  ({ main, trim }) => [
    drum([0, -12, 0], 30, 4, main),
    ...names.flatMap((name, i) => {
      const x = (i - (names.length - 1) / 2) * 30;
      const low = -44 - (i % 2) * 16;
      return [drum([x, low + size - 4, 0], 0.7, -12 - low - size + 4, trim), prop(name, x, low, 2, size)];
    }),
  ];

/** Eve's drawing. Rirov is too long for the paper, and continues around the corner. */
const family = (at: readonly [number, number, number], ink: Paint): Solid =>
  card(
    at,
    56,
    54,
    () =>
      path('M-18 0V-20M-6 0V-16M12 0V-40Q12 -50 22 -50H28', { stroke: ink[1], thick: 5 }) +
      disc(-18, -26, 6, { fill: '#f3c19b' }) +
      disc(-6, -21, 5, { fill: '#f3c19b' }) +
      disc(-16, -46, 6, { fill: '#ffd04e' }),
  );

const rocker = ({ main, trim }: Kit, head: Solid[]): Solid[] => [
  ...[-14, 14].map((z) =>
    card([0, 0, z], 92, 20, () => path('M-44 -12Q0 12 44 -12', { stroke: trim[1], thick: 7 })),
  ),
  ...[-20, 20].flatMap((x) => [-10, 10].map((z) => block([x, 6, z], [6, 26, 6], main, 2))),
  block([0, 30, 0], [60, 24, 28], main, 10),
  block([-2, 53, 0], [24, 5, 30], trim, 2),
  ...head,
];

export const builds: Builds = {
  sunWindow: sash(({ trim, accent, isOld }) => [
    card(
      [0, 102, 4],
      120,
      34,
      (ink) =>
        path('M-46 0A46 40 0 0 1 46 0Z', { fill: ink.down(...accent) }) +
        path('M-54 -12L-66 -18M-38 -32L-46 -42M0 -44V-56M38 -32L46 -42M54 -12L66 -18', {
          stroke: accent[1],
          thick: 6,
        }),
    ),
    ...(isOld
      ? []
      : along(6, 190).map((x, i) =>
          leaves(x, -2, 14, 12, [trim[0], trim[1], trim[2]], ['#fff3c0', '#ff9f8a'], i),
        )),
  ]),
  tentWindow: sash(({ main, trim, accent }) => [
    ...along(8, 208).map((x, i) => block([x, 84, 10], [26, 24, 3], i % 2 ? trim : main, 8)),
    block([0, 103, 9], [214, 6, 8], accent, 2),
  ]),
  moonWindow: sash(({ trim, accent }) => [
    block([0, 46, 4], [192, 4, 3], trim, 1),
    ...[-99, 99].map((x) => card([x, 100, 8], 30, 30, () => path(star(0, -14, 14), { fill: accent[1] }))),
  ]),
  leafCurtains: drapes(({ main, trim }, x, i) =>
    block([x, -8 - extra(x), 12 + (i % 2) * 2], [14, 116 + extra(x), 6], i % 2 ? trim : main, 4),
  ),
  tentCurtains: drapes(({ main, accent }, x, i) =>
    block([x, 30 - extra(x), 12 + (i % 2) * 2], [14, 78 + extra(x), 7], i % 2 ? accent : main, 5),
  ),
  cloudCurtains: drapes(({ main, accent }, x, i) =>
    block(
      [x, -26 - extra(x), 12 + (i % 2) * 2],
      [14, 134 + extra(x), 6],
      i % 2 ? accent : [main[0], main[0], main[1]],
      5,
    ),
  ),

  drawings: ({ main, trim, accent }) =>
    [
      [-52, 4, 'house'],
      [0, 12, 'sun-with-face'],
      [50, 0, 'birthday-cake'],
    ].flatMap(([x, y, name], i) => [
      block([x as number, y as number, 2], [44, 50, 2], i % 2 ? [accent[0], accent[0], accent[1]] : main, 1),
      prop(name as string, x as number, (y as number) + 8, 5, 32),
      ball([x as number, (y as number) + 46, 4], 3, trim),
    ]),
  masks: ({ accent }) =>
    [
      [-52, 4, 'lion'],
      [0, 16, 'clown-face'],
      [50, 2, 'elephant'],
    ].flatMap(([x, y, name]) => [
      card([x as number, (y as number) - 4, 2], 52, 52, () => path(star(0, -24, 30), { fill: accent[0] })),
      prop(name as string, x as number, y as number, 5, 38),
    ]),
  planets: ({ main }) => [
    prop('ringed-planet', -48, 4, 4, 46),
    prop('full-moon-face', 8, 14, 4, 38),
    prop('rocket', 54, 0, 4, 38),
    card([0, -2, 3], 150, 66, () =>
      path(
        [
          [-78, -52],
          [-20, -12],
          [34, -62],
          [76, -50],
          [26, -6],
        ]
          .map(([x, y]) => star(x!, y!, 7))
          .join(''),
        { fill: main[0] },
      ),
    ),
  ],

  cottage: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [136, 92, 84], main, 2),
    ...along(8, 130).map((x, i) =>
      block([x, 4, 42], [15.5, 86, 2], i % 2 ? main : [main[0], main[0], main[1]], 1),
    ),
    card(
      [0, 0, 46],
      44,
      66,
      (ink) =>
        path('M-20 0V-42Q-20 -62 0 -62Q20 -62 20 -42V0Z', {
          fill: ink.down(accent[1], accent[2]),
          stroke: accent[0],
          thick: 4,
        }) + disc(11, -28, 3, { fill: '#ffe08a' }),
    ),
    ...[-46, 46].flatMap((x) => [
      block([x, 36, 43], [26, 28, 3], isOld ? accent : ['#fff6c8', '#ffe38e', '#eab54c'], 2),
      block([x, 30, 46], [30, 8, 8], accent, 2),
      ...(isOld ? [] : [leaves(x, 35, 50, 10, green, ['#ff8f7a', '#fff3c0'], 3)]),
    ]),
    ...[0, 1, 2, 3].map((i) =>
      block([0, 90 + i * 14, 0], [158 - i * 38, 15, 100], i % 2 ? trim : [trim[0], trim[1], trim[1]], 4),
    ),
    block([38, 104, -14], [16, 52, 16], accent, 2),
  ],
  circusTent: ({ main, trim, accent, isOld }) => [
    ...along(8, 140).map((x, i) => block([x, 0, 0], [18, 88, 80], i % 2 ? trim : main, 3)),
    card(
      [0, 0, 44],
      54,
      76,
      (ink) =>
        path('M-24 0Q-18 -40 0 -70Q18 -40 24 0Z', { fill: ink.down('#6a3a4a', '#33202c') }) +
        path('M-26 0Q-20 -40 0 -72Q20 -40 26 0', { stroke: accent[1], thick: 5 }),
    ),
    ...along(8, 164).map((x, i) => block([x, 78, 44], [20.5, 20, 4], i % 2 ? main : trim, 8)),
    card(
      [0, 88, 40],
      176,
      76,
      (ink) =>
        path('M-84 0Q-30 -24 0 -70Q30 -24 84 0Z', { fill: ink.down(main[0], main[1]) }) +
        path('M-54 0Q-22 -24 0 -70Q-10 -24 -18 0ZM54 0Q22 -24 0 -70Q10 -24 18 0Z', { fill: trim[0] }),
    ),
    ...(isOld
      ? []
      : [
          card([0, 158, 40], 40, 30, () =>
            path('M0 0V-28L26 -20L0 -12', { fill: accent[1], stroke: accent[2], thick: 3 }),
          ),
        ]),
  ],
  rocket: ({ main, trim, accent, isOld }) => [
    ...[-1, 1].map((side) =>
      card([side * 56, 0, 4], 60, 84, (ink) =>
        path(`M${side * -14} -80Q${side * 26} -50 ${side * 24} 0L${side * -14} -14Z`, {
          fill: ink.down(trim[0], trim[2]),
        }),
      ),
    ),
    drum([0, 8, 0], 50, 60, main, 56),
    drum([0, 68, 0], 56, 40, main, 46),
    drum([0, 106, 0], 47, 5, trim),
    drum([0, 111, 0], 45, 30, trim, 22),
    drum([0, 141, 0], 22, 20, trim, 3),
    drum([0, 0, 0], 38, 8, accent),
    card([0, 8, 56], 46, 62, (ink) =>
      path('M-20 0V-38Q-20 -58 0 -58Q20 -58 20 -38V0Z', {
        fill: ink.down('#5b4a8a', '#33285a'),
        stroke: accent[1],
        thick: 5,
      }),
    ),
    card([0, 76, 54], 30, 30, (ink) =>
      disc(0, -13, 12, { fill: ink.down('#d5f6f8', '#7fd3e2'), stroke: accent[1], thick: 5 }),
    ),
    ...(isOld ? [] : [glow([0, 88, 60], 34)]),
  ],

  lockers: lockers(({ trim }, x) => [block([x, 108, 0], [47, 7, 42], trim, 2)]),
  wagonLockers: lockers(({ accent, main }, x, i) => [
    drum([x, 108, 0], 23, 16, i % 2 ? main : accent, 5),
    ball([x, 123, 0], 4, accent),
  ]),
  roundLockers: lockers(({ main, accent }, x, i) => [ball([x, 98, 0], 22, i % 2 ? accent : main, 0.7)]),
  names: ({ main, trim }) =>
    along(4, 188).flatMap((x, i) => [
      block([x, 90, 24], [31, 11, 1], main, 2),
      card([x, 92, 26], 28, 8, () =>
        path(`M-11 -3q3 -5 5 0t5 0t5 0t${4 + (i % 2) * 2} 0`, { stroke: trim[2], thick: 2 }),
      ),
    ]),

  lowShelf: (kit) => shelf(kit, () => []),
  stepShelf: (kit) =>
    shelf(kit, ({ trim }) =>
      [-32, 0, 32].map((x, i) => block([x, 78, 0], [30, 5 + i * 3, 32], i % 2 ? trim : kit.accent, 1.5)),
    ),
  houseShelf: (kit) =>
    shelf(kit, ({ trim, accent }) => [
      card(
        [0, 74, -12],
        112,
        62,
        () =>
          path('M-52 0L0 -56L52 0Z', { fill: trim[0], stroke: trim[1], thick: 7 }) +
          path(star(0, -24, 11), { fill: accent[1] }),
      ),
    ]),
  thickBooks: ({ main, trim, accent }) => books(7, -44, 44, 0, 2, [main, trim, accent]),
  farmToys: () => [prop('cow', -32, 0, 4, 32), prop('rooster', 2, 0, 8, 26), prop('tractor', 34, 0, 4, 32)],
  circusToys: () => [
    prop('elephant', -32, 2, 4, 32),
    prop('circus-tent', 2, 4, 2, 34),
    prop('top-hat', 34, 3, 4, 24),
  ],
  spaceToys: () => [
    prop('robot', -32, 0, 6, 28),
    prop('flying-saucer', 2, 0, 8, 28),
    prop('alien-monster', 34, 0, 4, 28),
  ],

  meadowMat: ({ main, accent }) => [
    block([0, 0, 0], [190, 3, 92], main, 1),
    card([0, 3, 6], 180, 40, () => path('M-84 -4Q-40 -26 0 -10T84 -24', { stroke: accent[1], thick: 9 })),
    prop('tractor', -56, 3, 6, 32),
    prop('ewe', 0, 3, -16, 26),
    prop('tulip', 52, 3, 0, 26),
    prop('pig', 26, 3, 24, 24),
  ],
  ringMat: ({ main, trim, accent }) => [
    drum([0, 0, 0], 78, 5, main),
    drum([0, 5, 0], 66, 1, trim),
    // The mat lies on the left of the room, where the perspective would move nearer balls out of the ring to
    // the left. `0.28 * z` moves them back.
    ...Array.from({ length: 10 }, (_, i) => {
      const [x, z] = [Math.cos((i * Math.PI) / 5) * 72, Math.sin((i * Math.PI) / 5) * 72];
      return withoutShadow(ball([x + 0.28 * z, 4, z], 5, i % 2 ? accent : trim));
    }),
    prop('horse', -30, 7, 0, 34),
    prop('soccer-ball', 24, 7, 18, 22),
    prop('trumpet', 40, 7, -16, 24),
  ],
  moonMat: ({ main, trim, accent }) => [
    block([0, 0, 0], [186, 3, 96], main, 1),
    ...[-64, -20, 34, 72].map((x, i) =>
      drum([x, 3, i % 2 ? 22 : -20], 9 + (i % 3) * 4, 0.6, i % 2 ? trim : accent),
    ),
    prop('rocket', -40, 3, 4, 36),
    prop('star', 12, 3, 16, 26),
    prop('ringed-planet', 56, 3, -6, 30),
  ],

  mushrooms: stools(({ main, trim }) => [
    drum([0, 0, 0], 10, 22, trim, 8),
    ball([0, 17, 0], 18, main, 0.62),
    ball([-6, 33, 9], 3, trim),
    ball([7, 31, 10], 2.6, trim),
  ]),
  drumStools: stools(({ main, trim, accent }) => [
    drum([0, 0, 0], 17, 4, trim),
    drum([0, 4, 0], 16, 22, main),
    drum([0, 26, 0], 17, 4, trim),
    drum([0, 30, 0], 15, 2, accent),
  ]),
  starStools: stools(({ main, trim, accent }) => [
    ...legs(24, 24, 26, trim, 4),
    drum([0, 25, 0], 17, 7, main),
    drum([0, 32, 0], 8, 1, accent),
  ]),
  leafTable: ({ main, trim, accent }) => [
    ...legs(104, 46, 44, trim, 7),
    block([0, 44, 0], [124, 7, 62], main, 3),
    block([0, 44.2, 0], [10, 7.2, 60], accent, 1),
  ],
  ringTable: ({ main, trim, accent }) => [
    drum([0, 0, 0], 30, 6, accent),
    drum([0, 6, 0], 10, 36, trim),
    drum([0, 42, 0], 58, 4, trim),
    drum([0, 46, 0], 57, 4, main),
  ],
  cloudTable: ({ main, trim }) => [
    ...[-40, 40].map((x) => drum([x, 0, 0], 6, 44, trim)),
    ...[-38, 0, 38].map((x, i) => drum([x, 43, i % 2 ? 0 : 4], i % 2 ? 38 : 28, 7, main)),
  ],
  craft: ({ main, trim, accent }) => [
    ...[-42, -10, 24].map((x, i) =>
      block([x, 0, i % 2 ? 8 : -4], [26, 1.4, 20], [main, trim, accent][i]!, 0.4),
    ),
    prop('scissors', -28, 1, 12, 22),
    prop('crayon', 8, 1, 16, 20),
    drum([42, 0, 0], 7, 18, trim),
    ...[-3, 1, 5].map((x, i) =>
      block([42 + x, 16, 0], [2.4, 12 + i * 2, 2.4], [main, accent, trim][i]!, 0.6),
    ),
  ],
  paints: ({ main, trim, accent }) => [
    prop('artist-palette', -26, 0, 8, 30),
    ...[8, 24, 40].map((x, i) => drum([x, 0, i % 2 ? 8 : -4], 7, 13, [main, trim, accent][i]!)),
  ],
  blocks: ({ main, trim, accent }) => [
    ...[-36, -14, 8].map((x, i) => block([x, 0, 4], [18, 18, 18], [main, trim, accent][i]!, 2)),
    ...[-25, -3].map((x, i) => block([x, 18, 4], [18, 18, 18], [accent, main][i]!, 2)),
    block([-14, 36, 4], [18, 18, 18], trim, 2),
    prop('puzzle-piece', 38, 0, 10, 22),
  ],

  easel: ({ main, trim, accent, isOld }) => [
    ...[-22, 22].map((x) => block([x, 0, 6], [5, 118, 5], main, 1)),
    block([0, 0, -18], [5, 110, 5], main, 1),
    block([0, 44, 9], [62, 60, 3], trim, 1),
    block([0, 40, 12], [66, 5, 9], main, 1),
    ...(isOld ? [] : [family([0, 46, 14], accent)]),
  ],
  familyDrawing: ({ main, trim, accent }) => [
    block([0, 0, 2], [62, 60, 2], main, 1),
    family([0, 3, 5], accent),
    ball([0, 57, 4], 3, trim),
  ],
  blackboard: ({ main, trim, accent, isOld }) => [
    ...legs(58, 30, 46, trim, 5),
    block([0, 42, 0], [72, 62, 5], trim, 2),
    block([0, 47, 3], [62, 52, 2], main, 1),
    block([0, 40, 8], [66, 4, 10], accent, 1),
    ...(isOld
      ? []
      : [
          card([0, 48, 6], 58, 48, () =>
            path('M-22 -8V-24L-12 -34L-2 -24V-8ZM10 -10L16 -34L22 -10M12 -18H20', {
              stroke: '#fff8e0',
              thick: 3,
            }),
          ),
        ]),
  ],
  telescope: ({ main, trim, accent }) => [
    ...[-18, 18].map((x) =>
      card([0, 0, 4], 60, 70, () => path(`M0 -66L${x} 0`, { stroke: trim[2], thick: 5 })),
    ),
    card(
      [0, 62, 8],
      80,
      60,
      (ink) =>
        path('M-24 -2L20 -40L34 -24L-14 12Z', { fill: ink.down(main[0], main[1], main[2]) }) +
        path('M14 -42L38 -18', { stroke: accent[1], thick: 7 }) +
        path('M-26 -4L-14 12', { stroke: accent[1], thick: 6 }),
    ),
  ],

  rockingHorse: (kit) =>
    rocker(kit, [
      card(
        [32, 40, 4],
        50,
        56,
        (ink) =>
          path('M-18 0Q-16 -34 -2 -46L4 -54L8 -44Q24 -36 24 -26Q18 -20 8 -24Q4 -10 8 0Z', {
            fill: ink.down(...kit.main),
          }) +
          path('M-18 -4Q-18 -34 -4 -48', { stroke: kit.trim[1], thick: 8 }) +
          disc(8, -35, 2.6, { fill: '#3a2440' }),
      ),
      card([-32, 28, 2], 24, 30, () => path('M8 -22Q-10 -20 -8 0', { stroke: kit.trim[1], thick: 8 })),
    ]),
  rockingLion: (kit) =>
    rocker(kit, [
      card(
        [30, 40, 4],
        60,
        56,
        () => disc(0, -22, 25, { fill: kit.trim[1] }) + disc(0, -22, 17, { fill: kit.main[1] }) + face(-25),
      ),
      card(
        [-34, 30, 2],
        24,
        34,
        () =>
          path('M8 -14Q-12 -14 -8 -28', { stroke: kit.main[2], thick: 5 }) +
          disc(-8, -30, 5, { fill: kit.trim[1] }),
      ),
    ]),
  rockingMoon: ({ main, trim, accent }) => [
    card(
      [0, 0, 4],
      110,
      92,
      (ink) =>
        path('M-48 -78Q-56 -8 6 -2Q48 -2 54 -44Q28 -18 0 -34Q-26 -50 -18 -86Q-38 -90 -48 -78Z', {
          fill: ink.down(...main),
        }) +
        disc(-30, -54, 3, { fill: '#3a2440' }) +
        path('M-24 -42Q-18 -38 -14 -42', { stroke: '#3a2440', thick: 2.6 }),
    ),
    block([14, 28, 8], [30, 7, 26], trim, 3),
    card([52, 36, 6], 26, 26, () => path(star(0, -12, 12), { fill: accent[1] })),
  ],
  sunflowers: ({ main, trim, isOld }) => [
    drum([0, 0, 0], 20, 28, main, 26),
    drum([0, 28, 0], 28, 5, trim),
    ...(isOld
      ? [leaves(0, 30, 4, 18, green)]
      : [prop('sunflower', -14, 30, 4, 74), prop('sunflower', 16, 30, 8, 58)]),
  ],
  /** A duck to pull along. Of its three wheels, two are visible. */
  duck: ({ main, trim }) => [
    block([0, 8, 0], [54, 6, 26], trim, 2),
    ...[-18, 18].map((x) =>
      card(
        [x, 0, 15],
        18,
        18,
        () =>
          disc(0, -8, 8, { fill: main[1], stroke: main[2], thick: 2 }) +
          disc(0, -8, 2.6, { fill: '#ffffff' }),
      ),
    ),
    card(
      [0, 13, 4],
      62,
      54,
      (ink) =>
        path(
          'M-28 -16Q-22 0 2 0Q26 0 26 -16Q24 -26 14 -26Q24 -34 18 -44Q8 -54 -2 -46Q-10 -38 -4 -26Q-16 -22 -28 -16Z',
          { fill: ink.down('#fff0a8', '#ffd24a', '#e0a020') },
        ) +
        path('M20 -40L34 -36L20 -32Z', { fill: '#f2705f' }) +
        disc(10, -40, 2.6, { fill: '#3a2440' }) +
        path('M-12 -14Q0 -6 10 -16', { stroke: '#e0a020', thick: 3 }),
    ),
    card(
      [40, 8, 8],
      40,
      20,
      () => path('M-12 0Q4 8 12 -6', { stroke: '#ffffff', thick: 2.4 }) + disc(14, -8, 4, { fill: main[1] }),
    ),
  ],
  bear: ({ main, trim }) => [
    drum([0, 0, 0], 26, 7, main),
    drum([0, 7, 0], 24, 1, trim),
    prop('teddy-bear', 0, 7, 4, 58),
  ],
  dragon: ({ main, trim }) => [
    drum([0, 0, 0], 28, 9, main),
    ball([-16, 6, 12], 6, trim),
    prop('sauropod', 0, 8, 4, 56),
  ],

  sunLamp: ({ main, trim, isOld }) => [
    drum([0, -24, 0], 1.4, 24, trim),
    card(
      [0, -74, 0],
      74,
      66,
      (ink) =>
        path(
          Array.from(
            { length: 12 },
            (_, i) => `M0 -30L${Math.cos((i * Math.PI) / 6) * 34} ${-30 + Math.sin((i * Math.PI) / 6) * 34}`,
          ).join(''),
          { stroke: main[1], thick: 7 },
        ) +
        disc(0, -30, 24, { fill: ink.down(...main) }) +
        face(-33),
    ),
    ...(isOld ? [] : [glow([0, -46, 8], 96)]),
  ],
  beeMobile: mobile(['honeybee', 'butterfly', 'lady-beetle', 'tulip']),
  acrobats: mobile(['balloon', 'clown-face', 'top-hat', 'star']),
  starMobile: mobile(['star', 'crescent-moon', 'ringed-planet', 'glowing-star']),

  /** A giraffe for measuring how tall the children are. */
  giraffe: ({ main, trim, accent }) => [
    block([0, 0, 0], [50, 10, 26], trim, 3),
    card([0, 8, 6], 100, 250, (ink: Ink) =>
      [
        path('M-14 0L-10 -186Q-10 -200 4 -200H12Q20 -196 17 -180L18 0Z', { fill: ink.across(...main) }),
        path('M-8 -184Q-16 -232 6 -232Q22 -232 38 -212Q44 -200 30 -194Q10 -190 -8 -184Z', {
          fill: ink.down(main[0], main[1]),
        }),
        path('M-2 -230L-6 -250M10 -230L12 -250', { stroke: main[2], thick: 4 }),
        disc(-6, -251, 4.4, { fill: trim[2] }),
        disc(12, -251, 4.4, { fill: trim[2] }),
        path('M-10 -222Q-28 -230 -26 -214Q-18 -208 -8 -212Z', { fill: main[1] }),
        disc(12, -216, 3.6, { fill: '#3a2440' }),
        path('M24 -200Q32 -198 36 -204', { stroke: '#3a2440', thick: 2.6 }),
        ...[20, 52, 84, 116, 148, 176].map((y, i) => disc(i % 2 ? 8 : -4, -y, 7.5, { fill: trim[1] })),
        path([40, 70, 100, 130, 160].map((y) => `M19 -${y}H32`).join(''), { stroke: accent[0], thick: 4 }),
        path([55, 85, 115, 145].map((y) => `M19 -${y}H26`).join(''), { stroke: accent[0], thick: 3 }),
      ].join(''),
    ),
  ],
  ball: ({ main, trim, accent }) => [
    card(
      [0, 0, 0],
      116,
      116,
      (ink) =>
        disc(0, -56, 56, { fill: ink.down(...trim) }) +
        path('M0 -112Q-62 -104 -55 -46Q-30 -84 0 -112ZM0 -112Q66 -100 54 -38Q40 -86 0 -112Z', {
          fill: main[1],
        }) +
        path('M-44 -22Q0 -52 46 -24Q22 4 0 0Q-26 2 -44 -22Z', { fill: accent[1] }) +
        disc(0, -112, 9, { fill: trim[2] }),
    ),
  ],

  oldBlinds: ({ main, trim }) =>
    Array.from({ length: 8 }, (_, i) =>
      block([i % 3, i * 13 + (i % 2), 13], [222, 11, 3], i % 3 ? main : trim, 1),
    ),
  cracks: ({ main }) => [
    card(
      [0, 0, 2],
      130,
      70,
      () =>
        path('M-60 -50L-34 -36L-40 -18L-10 -8M20 -62L30 -40L14 -26L34 -6M-34 -36L-16 -44', {
          stroke: main[2],
          thick: 4,
        }) + path('M40 -56L66 -50L60 -30L42 -34Z', { fill: main[1] }),
    ),
  ],
  oldTable: (kit) => [
    block([0, 8, 0], [120, 7, 58], kit.main, 1),
    ...[-48, 40].map((x) => block([x, 14, 12], [6, 40, 6], kit.trim, 1)),
    block([60, 0, 30], [34, 30, 28], kit.accent, 2),
  ],
  oldToys: ({ main, trim, accent }) => [
    ...[-50, -22, 14].map((x, i) => block([x, 0, (i % 2) * 16], [20, 20, 20], [main, trim, accent][i]!, 2)),
    ball([44, 0, 4], 15, trim),
    drum([-4, 0, -22], 12, 16, main, 9),
  ],
  boxes: ({ main, trim }) => [
    block([-24, 0, 0], [62, 46, 50], main, 1),
    block([34, 0, 6], [48, 36, 44], trim, 1),
    block([-16, 46, 0], [46, 34, 40], trim, 1),
    block([-16, 60, 20], [46, 5, 1], main, 0.4),
  ],
  rubble: ({ main, trim, accent }) =>
    [-34, -6, 26].map((x, i) =>
      block([x, 0, (i % 2) * 14], [30, 14 + i * 5, 26], [main, trim, accent][i]!, 4),
    ),
};

function shelf(kit: Kit, top: (kit: Kit) => Solid[]): Solid[] {
  const { main, trim, accent, isOld } = kit;
  return [
    block([0, 0, -14], [106, 78, 4], [main[1], main[2], main[2]], 0.6),
    ...[-52, 0, 52].map((x) => block([x, 0, 0], [5, 78, 34], main, 1)),
    ...[2, 40, 78].map((y) => block([0, y, 0], [108, 5, 36], y === 78 ? trim : main, 1.5)),
    ...(isOld
      ? []
      : [-26, 26].flatMap((x, i) => [
          block([x, 45, 4], [38, 24, 24], i ? accent : wood, 3),
          block([x, 56, 17], [12, 4, 1], trim, 1),
        ])),
    ...top(kit),
  ];
}
