import type { Paint } from '#assets/rooms/art/paints';
import { bedding } from '#tools/art/rooms/builds/beds';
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
  prop,
  type Solid,
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { opening } from '#tools/art/rooms/builds/windows';
import { disc, path } from '#tools/art/ui/draw';

/** The view through the doorway. */
const DOOR = { view: 'lagoon', width: 250, height: 212 } as const;
const HALF = DOOR.width / 2;
/** The heights of the cabinet's shelves. */
const SHELVES = [8, 54, 100, 146] as const;
const green: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];

const doorway =
  (more: (kit: Kit) => Solid[], { isArched = false } = {}): Build =>
  (kit) => [
    opening(DOOR, undefined, isArched),
    ...(isArched ? [] : [block([0, DOOR.height, 4], [DOOR.width + 24, 12, 8], kit.main, 2)]),
    ...[-1, 1].map((side) =>
      block([side * (HALF + 6), 0, 4], [12, isArched ? DOOR.height - HALF : DOOR.height, 8], kit.main, 2),
    ),
    ...more(kit),
  ];

/** The terrace just outside the door, and what stands on it. */
const outside =
  (things: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    card(
      [0, 0, 4],
      DOOR.width,
      40,
      (ink) =>
        path(`M${-HALF} 0L${-HALF + 30} -34H${HALF - 30}L${HALF} 0Z`, {
          fill: ink.down(kit.main[1], kit.main[0]),
        }) +
        [-80, -40, 0, 40, 80]
          .map((x) => path(`M${x} 0L${x * 0.76} -34`, { stroke: kit.main[2], thick: 1.6 }))
          .join(''),
    ),
    ...things(kit),
  ];

/** What stands in the cabinet: one or two things on each shelf, from the lowest up. */
const shelfOf =
  (rows: readonly (readonly string[])[]): Build =>
  () =>
    rows.flatMap((row, i) =>
      row.map((name, k) => prop(name, row.length > 1 ? -24 + k * 48 : 0, SHELVES[i]!, 12, 32)),
    );

/** A surfboard that stands upright. */
const board = (x: number, y: number, z: number, height: number, { main, trim, accent }: Kit): Solid =>
  card(
    [x, y, z],
    height * 0.32,
    height,
    (ink) =>
      path(
        `M${-height * 0.11} 0Q${-height * 0.16} ${-height * 0.5} 0 ${-height}Q${height * 0.16} ${-height * 0.5} ${height * 0.11} 0Z`,
        {
          fill: ink.across(main[0], main[1], main[2]),
        },
      ) +
      path(`M0 -6V${-height * 0.9}`, { stroke: trim[0], thick: height * 0.022 }) +
      path(`M${-height * 0.12} ${-height * 0.3}H${height * 0.12}`, {
        stroke: accent[1],
        thick: height * 0.05,
      }),
  );

export const builds: Builds = {
  foldingDoors: doorway(({ main, trim }) =>
    [-1, 1].flatMap((side) => [
      block([side * (HALF + 32), 0, 10], [38, DOOR.height, 5], main, 2),
      ...[20, 82, 144].map((y) => block([side * (HALF + 32), y, 13], [26, 52, 1], trim, 1)),
    ]),
  ),
  archway: doorway(
    ({ main, trim }) => [
      card([0, 0, 4], DOOR.width + 30, DOOR.height + 14, (ink) => {
        const spring = -DOOR.height + HALF;
        const arc = `M${-HALF - 6} ${spring}A${HALF + 6} ${HALF + 6} 0 0 1 ${HALF + 6} ${spring}`;
        return path(arc, { stroke: ink.down(...main), thick: 14 }) + path(arc, { stroke: trim[0], thick: 3 });
      }),
    ],
    { isArched: true },
  ),
  glassWall: doorway(({ main, trim }) => [
    ...[-HALF / 2, 0, HALF / 2].map((x) => block([x, 0, 4], [5, DOOR.height, 3], main, 0.6)),
    block([0, DOOR.height - 54, 4], [DOOR.width, 5, 3], main, 0.6),
    ball([8, 84, 8], 4, trim),
  ]),
  deckOutside: outside(({ trim, accent }) => [
    ...[-84, 84].map((x) => block([x, 20, 5], [3, 34, 2], trim, 0.5)),
    block([0, 52, 5], [190, 4, 2], trim, 0.6),
    ...along(9, 170).map((x) => block([x, 24, 5], [1.6, 28, 1], trim, 0.3)),
    prop('beach-with-umbrella', -56, 10, 8, 48),
    drum([62, 8, 8], 9, 12, accent),
  ]),
  hammockOutside: outside(({ main, trim, accent }) => [
    prop('palm-tree', -88, 6, 6, 96),
    prop('palm-tree', 86, 6, 6, 84),
    card(
      [0, 16, 8],
      150,
      40,
      () =>
        path('M-66 -34Q0 12 66 -34Q0 -2 -66 -34Z', { fill: trim[1] }) +
        path('M-66 -34Q0 12 66 -34', { stroke: accent[1], thick: 4 }),
    ),
    ball([0, 4, 10], 5, main),
  ]),
  poolOutside: outside(({ trim, accent }) => [
    card([10, 6, 6], 140, 24, () =>
      path('M-58 0L-40 -20H46L62 0Z', { fill: accent[1], stroke: trim[0], thick: 4 }),
    ),
    prop('flamingo', 28, 8, 9, 30),
    prop('potted-plant', -92, 4, 8, 40),
  ]),
  curtains: ({ main, trim, accent }) => [
    block([0, DOOR.height + 14, 12], [DOOR.width + 70, 6, 6], trim, 3),
    ...[-1, 1].flatMap((side) => [
      card(
        [side * (HALF - 4), 4, 16],
        66,
        DOOR.height + 12,
        (ink) =>
          path(`M${side * 26} 0Q${-side * 22} -60 ${-side * 20} ${-DOOR.height - 10}H${side * 30}Z`, {
            fill: ink.down(`${main[0]}/0.92`, `${main[1]}/0.8`),
          }) +
          path(`M${side * 16} -4Q${-side * 4} -70 ${-side * 2} ${-DOOR.height - 8}`, {
            stroke: main[2],
            thick: 2,
            opacity: 0.6,
          }),
      ),
      ball([side * (HALF + 8), 78, 20], 6, accent),
    ]),
  ],

  surfboard: (kit) => [board(0, 0, 4, 150, kit)],
  shellWreath: ({ main, trim, accent }) => [
    card([0, 0, 3], 80, 80, () => disc(0, -38, 27, { stroke: trim[1], thick: 10 })),
    ...Array.from({ length: 9 }, (_, i) =>
      ball(
        [Math.cos((i * Math.PI) / 4.5) * 27, 31 + Math.sin((i * Math.PI) / 4.5) * 27, 6],
        7,
        i % 2 ? main : accent,
      ),
    ),
  ],
  moonPicture: ({ main, trim, accent }) => [
    block([0, 0, 2], [74, 84, 4], trim, 2),
    block([0, 6, 4], [62, 72, 2], main, 1),
    card(
      [0, 10, 8],
      50,
      60,
      () =>
        disc(4, -40, 14, { fill: accent[0] }) +
        path('M-24 -10q12 -8 24 0t24 0', { stroke: '#9be0e8', thick: 4 }),
    ),
  ],
  openShelf: ({ main, trim, accent }) => [
    block([0, 0, -15], [112, 196, 4], accent, 1),
    ...[-1, 1].map((side) => block([side * 54, 0, 0], [7, 196, 36], main, 2)),
    ...SHELVES.map((y) => block([0, y - 6, 0], [106, 6, 36], main, 1)),
    block([0, 190, 0], [122, 8, 42], trim, 2),
  ],
  shells: shelfOf([
    ['spiral-shell', 'basket'],
    ['camera', 'spiral-shell'],
    ['tropical-fish', 'sailboat'],
    ['framed-picture', 'coral'],
  ]),
  travels: (kit) => [
    ...shelfOf([['backpack', 'basket'], ['coconut'], ['world-map'], ['pineapple', 'sunglasses']])(kit),
    ...books(5, 8, 44, SHELVES[1], 6, [kit.main]),
  ],
  lights: (kit) => [
    ...shelfOf([
      ['jellyfish', 'crystal-ball'],
      ['octopus', 'gem-stone'],
      ['crescent-moon', 'whale'],
      ['diya-lamp', 'spiral-shell'],
    ])(kit),
    ...SHELVES.map((y) => glow([0, y + 20, 8], 44, '#a8f0e8')),
  ],

  woodenBed: ({ main, trim }) => [
    block([0, 0, 0], [176, 30, 206], main, 4),
    block([0, 0, -100], [184, 96, 9], trim, 4),
    ...along(8, 170).map((x) => block([x, 34, -94], [17, 56, 3], main, 2)),
  ],
  shellBed: ({ main, trim }) => [
    block([0, 0, 0], [184, 30, 206], main, 14),
    card(
      [0, 26, -98],
      200,
      110,
      (ink) =>
        path('M-92 0Q-96 -96 0 -98Q96 -96 92 0Z', { fill: ink.down(...trim) }) +
        path('M0 0V-92M-40 0L-52 -78M40 0L52 -78', { stroke: main[0], thick: 4 }),
    ),
  ],
  boatBed: ({ main, trim }) => [
    block([0, 0, 0], [188, 32, 212], main, 16),
    block([0, 24, 0], [192, 7, 216], trim, 5),
    drum([0, 30, -100], 5, 120, trim),
    card(
      [4, 66, -96],
      100,
      90,
      () => path('M0 -80L56 -8H0Z', { fill: trim[0] }) + path('M-6 -70L-46 -8H-6Z', { fill: main[0] }),
    ),
  ],
  mattress: (kit) => bedding(kit, 164, 0),
  blanket: ({ main, trim, accent }) => [
    block([0, 0, 52], [168, 5, 62], main, 2),
    ...[30, 74].map((z) => block([0, 5, z], [168, 1, 5], trim, 0.4)),
    block([0, 2, -44], [54, 26, 14], accent, 7),
  ],
  canopy: ({ main, trim, accent }) => [
    ...[-1, 1].flatMap((side) => [-98, 98].map((z) => drum([side * 88, 0, z], 3.4, 188, trim))),
    ...[-98, 98].map((z) => block([0, 186, z], [182, 5, 5], trim, 2)),
    ...[-1, 1].flatMap((side) => [
      block([side * 88, 186, 0], [5, 5, 196], trim, 2),
      card([side * 84, 10, -94], 40, 180, (ink) =>
        path(`M${-side * 4} 0Q${-side * 20} -70 ${-side * 22} -176H${side * 6}V0Z`, {
          fill: ink.down(`${main[0]}/0.9`, `${main[1]}/0.75`),
        }),
      ),
    ]),
    card(
      [0, 164, 98],
      180,
      30,
      () =>
        path('M-88 -22Q-58 14 -30 -20Q0 14 30 -20Q58 14 88 -22Z', { fill: main[0], opacity: 0.85 }) +
        path('M-88 -22H88', { stroke: accent[1], thick: 4 }),
    ),
  ],
  bench: ({ main, trim, accent }) => [
    ...legs(140, 40, 30, trim, 7),
    block([0, 30, 0], [146, 15, 46], main, 5),
    block([-40, 44, 0], [44, 8, 34], accent, 3),
  ],
  nightstand: ({ main, trim, accent }) => [
    ...legs(50, 40, 16, trim, 5),
    block([0, 15, 0], [52, 36, 42], main, 2),
    block([0, 21, 21.5], [42, 22, 1.5], accent, 1.5),
    ball([0, 29, 24], 3, trim),
  ],
  candles: ({ main, trim }) => [
    drum([-10, 0, 0], 7, 20, main),
    drum([8, 0, 8], 7, 12, main),
    block([0, 0, 0], [44, 1.6, 30], trim, 0.6),
    glow([-8, 26, 8], 40),
  ],
  conch: ({ main, trim }) => [
    prop('spiral-shell', -8, 0, 6, 32),
    drum([16, 0, 4], 7, 16, main, 9),
    prop('hibiscus', 16, 12, 8, 22),
    ball([20, 0, 18], 3, trim),
  ],
  nightBooks: ({ main, trim }) => [
    block([-6, 0, 0], [34, 6, 26], main, 1),
    block([-4, 6, 0], [30, 6, 24], trim, 1),
    prop('hot-beverage', 14, 0, 16, 16),
    prop('star', -6, 12, 4, 20),
  ],
  wallLamps: ({ main, trim }) =>
    [-100, 100].flatMap((x) => [
      block([x, 0, 4], [9, 24, 5], trim, 2),
      drum([x, 14, 16], 15, 22, main, 9),
      glow([x, 20, 20], 62),
    ]),
  shellLamp: ({ main, trim, accent }) => [
    drum([0, -14, 0], 40, 5, trim),
    ...[0, 1, 2].flatMap((row) =>
      Array.from({ length: 12 - row * 2 }, (_, i) => {
        const turn = (i / (12 - row * 2)) * 2 * Math.PI;
        const r = 38 - row * 10;
        return drum(
          [Math.cos(turn) * r, -42 - row * 12, Math.sin(turn) * r * 0.9],
          4.4,
          24,
          (i + row) % 3 ? main : accent,
          3,
        );
      }),
    ),
    glow([0, -40, 20], 110),
  ],
  gift: ({ main, trim }) => [
    block([0, 0, 0], [62, 46, 50], main, 2),
    block([0, 0, 0], [12, 47, 51], trim, 0.8),
    block([0, 42, 0], [66, 12, 54], main, 2),
    prop('ribbon', 0, 48, 6, 34),
  ],
  tallVase: ({ main, trim, accent }) => [
    drum([0, 0, 0], 17, 44, main, 24),
    drum([0, 44, 0], 24, 24, main, 13),
    drum([0, 30, 0], 24, 5, trim),
    leaves(0, 64, 4, 32, green, [accent[0], accent[1], accent[0], accent[1]], 5),
  ],
  boxes: ({ main, trim, accent }) => [
    block([-30, 0, 0], [66, 50, 50], main, 2),
    block([36, 0, 8], [54, 38, 46], trim, 2),
    block([-16, 50, 0], [52, 36, 42], main, 2),
    block([-30, 0, 26], [10, 50, 1], accent, 0.5),
    prop('teddy-bear', 36, 38, 12, 32),
  ],
  standingBoard: (kit) => [board(0, 0, 0, 250, kit), drum([0, 0, 0], 30, 8, kit.accent)],
};
