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
  unfading,
} from '#tools/art/rooms/builds/kit';
import { horn } from '#tools/art/rooms/builds/outdoors';
import { seats } from '#tools/art/rooms/builds/seats';
import { disc, group, type Ink, oval, path } from '#tools/art/ui/draw';

const soot: Paint = ['#5b4a52', '#40323c', '#2a2028'];

/** All hearths are 84 wide inside: one fire fits them. */
const hearth =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [170, 118, 44], kit.main, 2),
    block([0, 118, -6], [104, 190, 32], kit.main, 2),
    block([0, 114, 4], [194, 12, 58], kit.trim, 3),
    block([0, 8, 22.5], [84, 78, 1], soot, 8),
    block([0, 0, 32], [190, 8, 34], kit.trim, 2),
    ...[-16, 14].map((x) => block([x, 10, 26], [40, 9, 9], ['#b57a50', '#8c5535', '#5f3623'], 4)),
    ...front(kit),
    ...(kit.isOld
      ? []
      : [
          prop('candle', -70, 126, 8, 28),
          prop('mantelpiece-clock', 0, 126, 8, 34),
          prop('candle', 70, 126, 8, 28),
        ]),
  ];

const portrait =
  (draw: (ink: Ink, kit: Kit) => string): Build =>
  (kit) => [
    block([0, 0, 2], [62, 76, 5], kit.main, 3),
    block([0, 7, 5], [48, 62, 2], kit.accent, 1),
    card([0, 9, 8], 46, 58, (ink) => draw(ink, kit)),
  ];

const face = (hair: string, coat: string) =>
  path('M-20 0Q-20 -18 0 -18Q20 -18 20 0Z', { fill: coat }) +
  disc(0, -29, 12, { fill: '#f0c29c' }) +
  path('M-13 -28Q-14 -46 0 -45Q14 -46 13 -28Q6 -38 -13 -28Z', { fill: hair }) +
  disc(-4, -29, 1.6, { fill: '#3a2440' }) +
  disc(4, -29, 1.6, { fill: '#3a2440' });

/** The inside of a painted cupboard, with the door at its `far` end wide open. */
const openDoors =
  (far: 1 | -1): Build =>
  ({ main, trim }) => [
    block([0, 53, 25], [100, 104, 1.5], ['#6a5650', '#4c3c3a', '#382c2c'], 1),
    block([0, 104, 26.5], [98, 4, 1], trim, 0.5),
    block([far * 50, 52, 52], [3, 106, 50], main, 1),
    ball([far * 47, 105, 70], 2.4, trim),
  ];

export const builds: Builds = {
  stoneHearth: hearth(({ main, accent }) => [
    ...[-62, 62].flatMap((x) =>
      [10, 44, 78].map((y, i) =>
        block([x, y, 22], [34 - (i % 2) * 6, 28, 4], [main[0], main[0], main[1]], 6),
      ),
    ),
    block([0, 92, 23], [96, 15, 4], accent, 5),
  ]),
  brickHearth: hearth(({ main, accent }) => [
    ...[4, 22, 40, 58, 76, 94].flatMap((y, row) =>
      [-64, 64].map((x) =>
        block([x + (row % 2 ? 4 : -4), y, 22], [30, 14, 3], [main[0], main[0], main[1]], 1.5),
      ),
    ),
    ...along(7, 84).map((x) => block([x, 90 - Math.abs(x) * 0.12, 23], [10, 18, 3], accent, 1.5)),
  ]),
  tiledHearth: hearth(({ trim, accent }) =>
    [8, 38, 68]
      .flatMap((y, row) =>
        [-64, 64].map((x, i) => block([x, y, 22], [28, 27, 3], (row + i) % 2 ? accent : trim, 2)),
      )
      .concat(block([0, 92, 23], [92, 12, 3], accent, 3)),
  ),
  flame: () => [
    card(
      [0, 0, 26],
      70,
      70,
      (ink) =>
        path('M-26 0Q-34 -22 -16 -40Q-16 -26 -8 -24Q-10 -50 8 -64Q6 -44 18 -34Q22 -40 20 -46Q36 -22 24 0Z', {
          fill: ink.down('#ffb347', '#ff7a3c'),
        }) +
        path('M-13 0Q-17 -14 -4 -26Q-4 -14 4 -14Q6 -24 8 -28Q20 -12 12 0Z', {
          fill: ink.down('#fff3b8', '#ffd04e'),
        }),
    ),
    glow([0, 30, 40], 130, '#ffb347'),
  ],
  notes: ({ main }) => [
    card(
      [0, 0, 0],
      90,
      80,
      () =>
        path('M-30 -14V-46L-8 -52V-20M16 -30V-64L30 -58', { stroke: main[1], thick: 5 }) +
        oval(-35, -13, 8, 6, { fill: main[1] }) +
        oval(-13, -19, 8, 6, { fill: main[1] }) +
        oval(11, -29, 8, 6, { fill: main[1] }),
    ),
  ],
  key: () => [prop('old-key', 0, 0, 0, 34), glow([0, 16, 6], 44)],
  leftDoors: openDoors(1),
  rightDoors: openDoors(-1),
  sled: () => [prop('sled', 0, 0, 0, 74)],
  skis: ({ main, trim }) =>
    [-26, -12, 8, 20].flatMap((x, i) => [
      block([x, 0, 0], [9, i < 2 ? 150 : 124, 3], i < 2 ? main : trim, 4),
      block([x, 52, 2], [10, 18, 4], ['#fffdf6', '#f4ecdc', '#dccfb8'], 2),
    ]),
  breakfasts: ({ main, trim }) => [
    ...[-44, -2, 42].flatMap((x, i) => [drum([x, 0, i * 5], 15, 2, main), drum([x, 2, i * 5], 9, 1.4, trim)]),
    ...[0, 1, 2].map((i) => drum([-44, 3 + i * 3, 0], 13 - i, 2.6, main)),
    prop('teacup-without-handle', -20, 0, 12, 20),
    prop('bread', 4, 3, 8, 22),
    prop('cheese-wedge', 44, 3, 14, 18),
    prop('newspaper', 22, 0, -10, 30),
  ],
  record: ({ main, trim, accent }) => [
    card(
      [0, 0, 0],
      48,
      46,
      () =>
        disc(10, -22, 20, { fill: '#3a3040' }) +
        disc(10, -22, 6, { fill: accent[1] }) +
        path('M-22 0L-24 -40L12 -42L14 -1Z', { fill: main[1], stroke: trim[2], thick: 2 }) +
        disc(-5, -21, 10, { fill: trim[0] }),
    ),
  ],
  /** The horn has come off, and lies on the floor. */
  brokenGramophone: ({ main, trim }) => [
    ...legs(44, 44, 52, trim),
    block([0, 50, 0], [52, 20, 46], main, 2),
    heaped(card([54, 0, 14], 76, 62, () => group({ move: 'translate(24 -4) rotate(-16)' }, horn(trim)))),
    prop('screwdriver', -4, 68, 10, 24),
  ],
  /** Its rim hides the closed lid of the old chest. */
  openLid: ({ main, trim }) => [
    block([0, 30, 0], [97, 16, 55], main, 3),
    block([0, 46, 0], [86, 0.5, 44], soot, 3),
    block([0, 46, -25], [97, 50, 10], main, 6),
    block([0, 52, -19.5], [83, 36, 1], trim, 3),
    unfading(ball([0, 42, 4], 12, ['#fff3b0', '#ffb84a', '#e0702e'], 0.8)),
  ],
  stoneInSock: () => [
    prop('socks', -8, 0, 0, 34),
    prop('scroll', 28, 0, 6, 32),
    glow([-8, 14, 6], 40, '#ffb347'),
  ],

  snowshoes: ({ main, trim }) =>
    [-16, 16].map((x, i) =>
      card(
        [x, 0, 3 + i],
        40,
        92,
        () =>
          oval(0, -54, 14, 34, { stroke: main[1], thick: 5 }) +
          path('M0 -88V-4M-12 -60L12 -44M12 -60L-12 -44M-12 -74H12M-12 -36H12', {
            stroke: trim[1],
            thick: 2,
          }),
      ),
    ),
  antlers: ({ main, trim, accent }) => [
    card(
      [0, 0, 3],
      120,
      90,
      (ink) =>
        path('M-16 -4Q0 8 16 -4V-38H-16Z', { fill: ink.down(...trim) }) +
        path(
          'M-6 -36Q-30 -44 -38 -78M-26 -52L-48 -58M-33 -64L-24 -80M6 -36Q30 -44 38 -78M26 -52L48 -58M33 -64L24 -80',
          { stroke: main[1], thick: 6 },
        ) +
        path('M-12 -22H12', { stroke: accent[1], thick: 5 }),
    ),
  ],
  mountain: ({ main, trim, accent }) => [
    block([0, 0, 2], [96, 66, 4], main, 2),
    card(
      [0, 7, 5],
      82,
      52,
      (ink) =>
        path('M-40 0V-50H40V0Z', { fill: ink.down(accent[0], accent[1]) }) +
        path('M-40 0L-12 -40L6 -16L20 -30L40 0Z', { fill: trim[1] }) +
        path('M-12 -40L-20 -28L-11 -30L-5 -26Z', { fill: '#fff' }),
    ),
  ],
  paintedChest: ({ main, trim, accent }) => [
    block([0, 0, 0], [92, 36, 50], main, 3),
    block([0, 36, 0], [96, 16, 54], main, 6),
    ...[-24, 24].flatMap((x) => [ball([x, 12, 26], 7, accent), ball([x, 15, 32], 3, trim)]),
    block([0, 30, 27], [12, 16, 3], trim, 2),
  ],
  sledLamp: ({ main, trim, isOld }) => [
    ...[-14, 14].map((z) => block([0, -28, z], [130, 6, 5], main, 2)),
    ...along(5, 110).map((x) => block([x, -25, 0], [9, 5, 38], trim, 1)),
    ...(isOld
      ? []
      : along(5, 110).flatMap((x) => [
          drum([x, -20, 0], 4, 16, ['#ffffff', '#f8eedf', '#d8c5ae']),
          glow([x, 2, 6], 32),
        ])),
    ...[-50, 50].map((x) => drum([x, -24, 0], 1.2, 24, trim)),
  ],
  antlerLamp: ({ main, trim, isOld }) => [
    drum([0, -34, 0], 10, 34, trim),
    card([0, -46, 6], 170, 60, () =>
      path(
        'M0 -10Q-44 0 -72 -40M-34 -10L-42 -34M0 -10Q44 0 72 -40M34 -10L42 -34M0 -10Q-10 -24 -8 -40M0 -10Q10 -24 8 -40',
        { stroke: main[1], thick: 8 },
      ),
    ),
    ...(isOld
      ? []
      : [-72, -42, 42, 72].flatMap((x) => [
          ball([x, -10, 8], 6, ['#fffef0', '#fff0b0', '#ffd873']),
          glow([x, -4, 10], 40),
        ])),
  ],
  /** A cow's hide. */
  fur: ({ main, trim }) => [
    card([0, 1, 0], 236, 60, (ink) => {
      const hide =
        'M-110 22Q-92 20 -84 6Q-82 -8 -96 -20L-80 -30Q-58 -18 -34 -26Q0 -34 40 -26Q58 -18 76 -30L92 -20Q82 -10 86 -4Q104 -8 116 0Q110 12 90 12Q88 22 106 30L88 40Q60 26 34 34Q-4 42 -46 32Q-66 24 -94 36Z';
      return (
        path(hide, { fill: main[0], stroke: main[1], thick: 4 }) +
        group(
          { clip: ink.clip(`<path d="${hide}"/>`) },
          oval(-52, -14, 26, 12, { fill: trim[1] }),
          oval(-6, 18, 32, 12, { fill: trim[1] }),
          oval(34, -16, 22, 9, { fill: trim[1] }),
          oval(78, 12, 18, 12, { fill: trim[1] }),
          oval(-78, 22, 16, 8, { fill: trim[1] }),
        )
      );
    }),
  ],
  chairs: (kit) => [-96, 96].flatMap((x) => moved(seats['chair/wooden'](kit), [x, 0, 0])),
  bench: ({ main, trim, accent }) => [
    ...legs(150, 40, 30, trim, 8),
    block([0, 30, 0], [156, 13, 46], main, 5),
    block([46, 42, 0], [42, 9, 36], accent, 3),
  ],

  oddThings: ({ main, trim, accent }) => [
    drum([-40, 0, 0], 18, 34, main, 24),
    prop('crystal-ball', 6, 0, 10, 36),
    prop('top-hat', 48, 0, 4, 34),
    block([-8, 0, -18], [50, 44, 20], trim, 3),
    ball([-40, 34, 0], 14, accent),
  ],
  bookPiles: ({ main, trim, accent }) =>
    [-30, 30].flatMap((x, k) =>
      [0, 1, 2, 3, 4]
        .slice(k)
        .map((i) =>
          block(
            [x + (i % 2) * 5, i * 8, k * 10],
            [42 - i * 3, 8, 30],
            [main, trim, accent][(i + k) % 3]!,
            1.5,
          ),
        ),
    ),
  oldMan: portrait(
    (_, { accent }) =>
      face('#e8e2dc', accent[2]) + path('M-9 -24Q0 -6 9 -24Q0 -20 -9 -24Z', { fill: '#f4efe8' }),
  ),
  lady: portrait(
    (_, { accent }) =>
      face('#5b3423', accent[2]) +
      disc(0, -46, 6, { fill: '#5b3423' }) +
      disc(0, -12, 3, { fill: '#f5c44e' }),
  ),
  camera: ({ trim }) => [
    ...[-18, 18].map((x) =>
      card([0, 0, x / 4], 60, 80, () => path(`M${x} 0L0 -76`, { stroke: trim[1], thick: 5 })),
    ),
    drum([0, 0, -8], 2.6, 76, trim),
    prop('camera-with-flash', 0, 72, 6, 46),
  ],
  /** A mannequin, which looks like a person in the dark. */
  monster: ({ main, trim, accent }) => [
    drum([0, 0, 0], 22, 8, trim),
    drum([0, 8, 0], 4, 52, trim),
    drum([0, 56, 0], 24, 52, main, 32),
    drum([0, 106, 0], 32, 14, main, 8),
    ball([0, 118, 0], 15, accent, 1.2),
    drum([0, 148, 0], 30, 4, trim),
    drum([0, 152, 0], 17, 24, trim, 18),
    ...[-1, 1].map((side) => block([side * 34, 56, 4], [12, 56, 12], main, 5)),
  ],
};
