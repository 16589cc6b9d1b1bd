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
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { opening } from '#tools/art/rooms/builds/windows';
import { disc, path } from '#tools/art/ui/draw';

/** The wide window over the city, in centimetres. */
const GLASS = { view: 'dusk', width: 520, height: 252 } as const;
const HALF = GLASS.width / 2;
const green: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];

const panes =
  (columns: number, more: (kit: Kit) => Solid[] = () => []): Build =>
  (kit) => [
    opening(GLASS),
    // The bars between the panes: one at the left edge of each pane except the first.
    ...along(columns, GLASS.width)
      .slice(1)
      .map((x) => block([x - HALF / columns, 0, 4], [5, GLASS.height, 3], kit.main, 0.6)),
    ...[-1, 1].map((side) => block([side * (HALF + 4), 0, 4], [9, GLASS.height, 6], kit.main, 1.5)),
    block([0, GLASS.height, 4], [GLASS.width + 18, 9, 6], kit.main, 1.5),
    block([0, -9, 8], [GLASS.width + 24, 10, 16], kit.trim, 2),
    ...more(kit),
  ];

/** A lamp's cord. The lamps' builds begin at the ceiling, where y is 0. */
const cord = (x: number, drop: number, trim: Paint): Solid => drum([x, -drop, 0], 1.1, drop, trim);

export const builds: Builds = {
  blackWindows: panes(6, ({ main }) => [block([0, 172, 4], [GLASS.width, 4, 3], main, 0.6)]),
  softWindows: panes(3),
  copperWindows: panes(5, ({ main }) => [
    ...along(5, GLASS.width).map((x) =>
      card([x, 166, 5], 104, 80, () => path('M-50 0A50 50 0 0 1 50 0', { stroke: main[1], thick: 5 })),
    ),
  ]),
  silkCurtains: ({ main, trim, accent }) => [
    block([0, GLASS.height + 8, 12], [GLASS.width + 90, 6, 6], trim, 3),
    ...[-1, 1].flatMap((side) => [
      ...[0, 1, 2, 3].map((i) =>
        block(
          [side * (HALF + 26 - i * 13), -20, 12],
          [15, GLASS.height + 28, 8],
          i % 2 ? main : [main[0], main[0], main[1]],
          5,
        ),
      ),
      block([side * (HALF + 8), 92, 18], [52, 8, 5], accent, 3),
    ]),
  ],
  sheerCurtains: ({ main, trim }) => [
    block([0, GLASS.height + 8, 12], [GLASS.width + 90, 6, 6], trim, 3),
    ...[-1, 1].map((side) =>
      card(
        [side * (HALF - 30), -18, 14],
        150,
        GLASS.height + 26,
        (ink) =>
          path(`M-70 0V${-GLASS.height - 24}H70V0Q40 -12 20 0Q0 -12 -20 0Q-44 -12 -70 0Z`, {
            fill: ink.down(`${main[0]}/0.9`, `${main[1]}/0.55`),
          }) +
          [-40, -10, 24, 50]
            .map((x) => path(`M${x} -6V${-GLASS.height - 20}`, { stroke: main[2], thick: 2, opacity: 0.4 }))
            .join(''),
      ),
    ),
  ],
  jadeDisc: ({ main, trim }) => [
    card(
      [0, 0, 4],
      90,
      90,
      (ink) =>
        disc(0, -42, 28, { stroke: ink.down(...main), thick: 26 }) +
        disc(0, -42, 42, { stroke: trim[1], thick: 3 }) +
        disc(0, -42, 15, { stroke: trim[1], thick: 2.4 }),
    ),
  ],
  branch: ({ main, trim, accent }) => [
    block([0, 0, 2], [64, 92, 3], main, 1),
    card(
      [0, 8, 5],
      56,
      80,
      () =>
        path('M-20 -4Q-2 -30 -8 -48Q-2 -66 18 -74M-6 -36Q10 -40 20 -52', { stroke: trim[1], thick: 3.4 }) +
        [
          [-8, -50],
          [18, -74],
          [20, -52],
          [2, -64],
          [-2, -26],
        ]
          .map(([x, y]) => disc(x!, y!, 4.6, { fill: accent[1] }))
          .join(''),
    ),
  ],
  moons: ({ main, trim }) =>
    [-30, 0, 30].map((x, i) =>
      card([x, 10 + (i % 2) * 22, 4], 30, 30, (ink) =>
        disc(0, -14, 12, { fill: ink.down(...(i % 2 ? trim : main)) }),
      ),
    ),
  slidingDoor: ({ main, trim, accent }) => [
    block([0, 0, 3], [112, 216, 5], trim, 2),
    block([0, 0, 6], [96, 208, 3], main, 2),
    ...[28, 88, 148].map((y) => block([0, y, 8], [72, 48, 1], trim, 2)),
    ball([36, 96, 12], 5, accent),
  ],
  redLamp: ({ main, trim }) => [
    cord(0, 36, trim),
    drum([0, -40, 0], 20, 6, trim),
    drum([0, -64, 0], 48, 24, main, 26),
    drum([0, -92, 0], 26, 28, main, 48),
    drum([0, -97, 0], 18, 6, trim),
    glow([0, -66, 30], 130, '#ff9a7a'),
  ],
  paperMoons: ({ main, trim }) =>
    [-84, 0, 76].flatMap((x, i) => [
      cord(x, 20 + i * 12, trim),
      ball([x, -66 - i * 12, 0], 24 + (i % 2) * 6, main),
      glow([x, -42 - i * 12, 24], 74),
    ]),
  copperBells: ({ main, trim }) =>
    [-90, -30, 30, 90].flatMap((x, i) => [
      cord(x, 18 + (i % 2) * 20, trim),
      drum([x, -50 - (i % 2) * 20, 0], 20, 32, main, 5),
      ball([x, -56 - (i % 2) * 20, 2], 7, ['#fffef0', '#fff0b0', '#ffd873']),
      glow([x, -50 - (i % 2) * 20, 10], 54),
    ]),
  bar: ({ main, trim, accent }) => [
    block([0, 0, 0], [148, 94, 46], main, 4),
    ...along(6, 140).map((x) => block([x, 10, 24], [17, 72, 2], trim, 2)),
    block([0, 94, 0], [160, 6, 56], accent, 2),
    ...['sake', 'cocktail-glass', 'bottle-with-popping-cork'].map((name, i) =>
      prop(name, -44 + i * 42, 100, 4, 34),
    ),
  ],
  zither: ({ main, trim, accent }) => [
    ...[-56, 56].map((x) => block([x, 0, 0], [9, 52, 30], main, 3)),
    block([0, 50, 0], [172, 10, 36], main, 4),
    ...[-12, -7, -2, 3, 8, 13].map((z) => block([0, 60, z], [160, 0.8, 0.8], trim, 0.2)),
    ...along(8, 130).map((x, i) => block([x, 60, (i - 4) * 2.6], [2, 6, 6], accent, 0.5)),
    prop('musical-notes', 52, 72, 8, 26),
  ],
  horse: ({ main, trim, accent }) => [
    block([0, 0, 0], [60, 46, 44], main, 3),
    block([0, 46, 0], [66, 6, 50], accent, 2),
    block([0, 12, 22.5], [36, 22, 1], trim, 1),
    prop('horse', 0, 50, 4, 58),
  ],
  pebbles: ({ main, trim }) => [
    drum([0, 0, 0], 30, 8, trim),
    ball([0, 6, 0], 27, main, 0.62),
    ball([3, 38, 0], 20, [main[0], main[1], main[1]], 0.62),
    ball([-2, 61, 0], 13, main, 0.7),
    ball([1, 78, 0], 7, trim, 0.8),
  ],
  heron: ({ main, trim }) => [
    drum([0, 0, 0], 30, 10, main),
    card(
      [0, 10, 4],
      60,
      124,
      (ink) =>
        path('M-4 0V-46M6 0V-46', { stroke: trim[2], thick: 3 }) +
        path('M-24 -40Q-10 -74 14 -66Q22 -52 6 -42ZM8 -62Q24 -84 8 -100Q4 -112 16 -112L34 -104', {
          fill: ink.down(...trim),
          stroke: trim[1],
          thick: 5,
        }),
    ),
  ],
  bonsai: ({ main, trim, accent }) => [
    block([0, 0, 0], [52, 54, 40], main, 3),
    block([0, 54, 0], [58, 14, 38], accent, 4),
    card([0, 66, 4], 80, 80, () =>
      path('M0 0Q-20 -22 -4 -40Q14 -54 28 -56M-6 -34Q-20 -48 -30 -48', { stroke: '#8c5535', thick: 8 }),
    ),
    leaves(-28, 104, 5, 22, trim, [], 4),
    leaves(28, 112, 6, 24, green, [], 6),
    leaves(2, 126, 4, 22, trim, [], 2),
  ],
  cube: ({ main, trim, accent }) => [
    ...legs(52, 46, 8, accent, 4),
    block([0, 7, 0], [54, 39, 48], main, 1),
    block([0, 45, 0], [56, 4, 50], trim, 1),
    // Two drawers.
    ...[9, 27].flatMap((y) => [
      block([0, y, 24], [48, 16, 2], [main[0], main[0], main[1]], 1),
      block([0, y + 7, 26], [16, 3, 3], accent, 1),
    ]),
  ],
  fishBowl: ({ main, trim }) => [
    card([0, 0, 4], 50, 46, (ink) =>
      path('M-12 -40H12Q24 -32 22 -18Q18 0 0 0Q-18 0 -22 -18Q-24 -32 -12 -40Z', {
        fill: ink.down(`${main[0]}/0.5`, `${main[1]}/0.85`),
        stroke: '#ffffff',
        thick: 2.6,
      }),
    ),
    prop('tropical-fish', 0, 8, 5, 20),
    ball([-8, 2, 6], 3, trim),
  ],
  stones: ({ main, trim }) => [
    drum([0, 0, 0], 19, 4, trim),
    ball([0, 4, 0], 13, main, 0.5),
    ball([2, 17, 0], 8, trim, 0.6),
    prop('candle', 0, 24, 2, 22),
  ],
  lowTable: ({ main, trim, accent }) => [
    ...[-1, 1].map((side) => block([side * 58, 0, 0], [10, 32, 52], trim, 2)),
    block([0, 31, 0], [150, 7, 62], main, 2.5),
    block([0, 27, 30], [128, 4, 2], accent, 1),
  ],
  /** The board game: five stones on the board. */
  go: ({ main, trim, accent }) => [
    block([0, 0, 0], [42, 7, 34], main, 1),
    ...[
      [-10, -6, 0],
      [2, 4, 1],
      [10, -8, 0],
      [-6, 9, 1],
      [13, 9, 0],
    ].map(([x, z, white]) => ball([x!, 6, z!], 3, white ? accent : trim, 0.5)),
  ],
  candles: ({ main, trim }) =>
    [-12, 2, 16]
      .flatMap((x, i) => [drum([x, 0, i * 5], 5, 18 - i * 4, main), ball([x, 18 - i * 4, i * 5], 2.4, trim)])
      .concat(glow([0, 22, 8], 40)),
  tea: ({ main, trim }) => [
    block([0, 0, 0], [50, 3, 30], trim, 1),
    drum([-6, 3, -2], 8, 11, main, 7),
    ball([-6, 13, -2], 4, trim),
    block([4, 8, -2], [8, 3, 3], main, 1),
    ...[10, 18].map((x, i) => drum([x, 3, 8 - i * 12], 3.6, 5, main, 4.6)),
  ],
  boxes: ({ main, trim, accent }) => [
    block([-36, 0, 0], [70, 56, 52], main, 2),
    block([36, 0, 8], [58, 42, 48], trim, 2),
    block([-12, 56, 0], [54, 36, 44], main, 2),
    block([-36, 0, 27], [10, 56, 1], accent, 0.5),
  ],
};
