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
  moved,
  prop,
  type Solid,
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { seats } from '#tools/art/rooms/builds/seats';
import { disc, group, oval, path, round } from '#tools/art/ui/draw';

/** The size of the pool; its length runs away from the viewer. */
const [WIDTH, LENGTH, DEPTH] = [440, 236, 62];
const flame: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];
const green: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const water: Paint = ['#d9f6f8', '#a5dfe6', '#79c2d0'];

/** Where the pillars stand, in centimetres from the middle of the back wall. */
const PILLARS = [-416, -168, 168, 432] as const;
/** Where the niches are: each is between two pillars. */
const NICHES = [-297, 304] as const;

type Corner = readonly [x: number, y: number, z: number];

/** Draws what lies below the floor, which is only visible through the opening. */
const sunk = (
  draw: (area: (...corners: Corner[]) => string, ink: Parameters<Solid['draw']>[0]['ink']) => string,
): Solid => ({
  at: [0, 0, 0],
  size: [WIDTH, 1, LENGTH],
  draw({ ink, to }) {
    const area = (...corners: Corner[]) =>
      `M${corners
        .map((corner) =>
          to(...corner)
            .map(round)
            .join(' '),
        )
        .join('L')}Z`;
    const [x, z] = [WIDTH / 2, LENGTH / 2];
    const opening = area([-x, 0, -z], [x, 0, -z], [x, 0, z], [-x, 0, z]);
    return group({ clip: ink.clip(`<path d="${opening}"/>`) }, draw(area, ink));
  },
});

/** A basin with tiles of any pattern at the bottom, three walls, and a rim. */
const basin =
  (isMain: (column: number, row: number) => boolean, edge: (kit: Kit) => Solid[]): Build =>
  (kit) => {
    const { main, trim, accent } = kit;
    const [x, z] = [WIDTH / 2, LENGTH / 2];
    const [columns, rows] = [16, 9];
    return [
      ...[-1, 1].flatMap((side) => [
        block([0, 0, side * (z + 11)], [WIDTH + 44, 7, 22], trim, 2),
        block([side * (x + 11), 0, 0], [22, 7, LENGTH], trim, 2),
      ]),
      sunk((area, ink) => {
        const tiles = ['', ''];
        for (let i = 0; i < columns; i++)
          for (let k = 0; k < rows; k++) {
            const [u, v] = [-x + (i * WIDTH) / columns, -z + (k * LENGTH) / rows];
            const [w, d] = [WIDTH / columns - 2, LENGTH / rows - 2];
            tiles[isMain(i, k) ? 0 : 1] += area(
              [u, -DEPTH, v],
              [u + w, -DEPTH, v],
              [u + w, -DEPTH, v + d],
              [u, -DEPTH, v + d],
            );
          }
        return (
          path(area([-x, 0, -z], [x, 0, -z], [x, 0, z], [-x, 0, z]), { fill: main[2] }) +
          path(tiles[0]!, { fill: main[1] }) +
          path(tiles[1]!, { fill: accent[1] }) +
          path(area([-x, 0, -z], [x, 0, -z], [x, -DEPTH, -z], [-x, -DEPTH, -z]), {
            fill: ink.down(main[0], main[1]),
          }) +
          path(area([-x, -20, -z], [x, -20, -z], [x, -30, -z], [-x, -30, -z]), { fill: accent[1] }) +
          [-1, 1]
            .map((side) =>
              path(area([side * x, 0, -z], [side * x, 0, z], [side * x, -DEPTH, z], [side * x, -DEPTH, -z]), {
                fill: ink.down(main[1], main[2]),
              }),
            )
            .join('')
        );
      }),
      ...edge(kit),
    ];
  };

/** What fills the basin. `more` draws what swims on it, at thirty places. */
const filled = (colours: readonly string[], more: (x: number, y: number, i: number) => string): Solid => ({
  // Water has no shadow: only what begins lower than 12 cm throws one on the ground.
  at: [0, 12, 0],
  size: [WIDTH, 1, LENGTH],
  draw(pen) {
    const [x, z] = [WIDTH / 2, LENGTH / 2];
    const { ink, to } = pen;
    const corners = (
      [
        [-x, -z],
        [x, -z],
        [x, z],
        [-x, z],
      ] as const
    )
      // The near edge is drawn higher than the far one, as the near rim hides the water below it.
      .map(([u, v]) =>
        to(u, v > 0 ? 5 : -9, v)
          .map(round)
          .join(' '),
      );
    const surface = `M${corners.join('L')}Z`;
    const spots = Array.from({ length: 30 }, (_, i) => {
      const [px, py] = to(
        (((i * 137) % 100) / 100 - 0.5) * (WIDTH - 60),
        -9,
        (((i * 61) % 100) / 100 - 0.5) * (LENGTH - 40),
      );
      return more(round(px), round(py), i);
    });
    return (
      path(surface, { fill: ink.down(...colours), opacity: 0.86 }) +
      group({ clip: ink.clip(`<path d="${surface}"/>`) }, spots.join(''))
    );
  },
});

const ripple = (x: number, y: number, i: number) =>
  path(`M${x - 20} ${y}q10 -6 20 0t20 0`, { stroke: '#fff', thick: 2.6, opacity: i % 3 ? 0.35 : 0.7 });

const pillars =
  (shaft: (kit: Kit) => Solid[]): Build =>
  (kit) =>
    PILLARS.flatMap((x) =>
      moved(
        [
          block([0, 0, 14], [54, 18, 28], kit.trim, 2),
          ...shaft(kit),
          block([0, 300, 14], [58, 16, 30], kit.trim, 3),
        ],
        [x, 0, 0],
      ),
    );

const niches =
  (arch: (kit: Kit) => Solid[]): Build =>
  (kit) =>
    NICHES.flatMap((x) => moved([...arch(kit), block([0, -6, 8], [112, 9, 20], kit.trim, 2)], [x, 0, 0]));

const hollow = (d: string, { main, accent }: Kit): Solid =>
  card([0, 0, 3], 110, 170, (ink) =>
    path(d, { fill: ink.down(accent[2], accent[1]), stroke: main[1], thick: 11 }),
  );

const loungers =
  (one: Build): Build =>
  (kit) =>
    [-50, 50].flatMap((x) => moved(one(kit), [x, 0, 0], { size: 0.92 }));

const candles = ({ main, trim, isOld }: Kit, x: number, high: number, z = 0): Solid[] => [
  drum([x, 0, z], 8, 3, trim),
  drum([x, 3, z], 5.5, high, main),
  ...(isOld ? [] : [ball([x, high + 4, z], 3.6, flame, 1.8), glow([x, high + 8, z], 38)]),
];

const tray = ({ main, trim }: Kit, ...things: Solid[]): Solid[] => [
  drum([0, 0, 0], 34, 5, trim, 38),
  drum([0, 5, 0], 34, 1, main),
  ...things,
];

const spout =
  (body: (kit: Kit) => Solid[]): Build =>
  (kit) => [block([0, 0, 0], [120, 16, 40], kit.trim, 4), ...body(kit)];

/** The handrails of the steps into the pool. */
const rails = (paint: Paint): Solid[] =>
  [-1, 1].flatMap((side) => [
    drum([side * 44, 4, -8], 3, 54, paint),
    block([side * 44, 55, 12], [5, 5, 46], paint, 2),
    drum([side * 44, 0, 34], 3, 56, paint),
  ]);

export const builds: Builds = {
  roseWindow: () => [
    card([0, 0, 4], 230, 230, (ink) => {
      const petals = Array.from({ length: 12 }, (_, i) =>
        path('M0 -34Q24 -62 0 -98Q-24 -62 0 -34Z', {
          fill: ['#8fe3d4', '#ffd97a', '#ff9fb2', '#8fc9f2'][i % 4],
          stroke: '#fff6df',
          thick: 5,
          move: `translate(0 -112) rotate(${i * 30})`,
        }),
      );
      return (
        disc(0, -112, 112, { fill: ink.down('#fff1cf', '#e3b878') }) +
        disc(0, -112, 100, { fill: ink.round('#d9fff4', '#5fc4bd') }) +
        petals.join('') +
        disc(0, -112, 29, { fill: ink.round('#fffbe0', '#ffd67a'), stroke: '#fff6df', thick: 5 })
      );
    }),
    glow([0, 112, 20], 250, '#d8fff0'),
  ],
  marblePool: basin(
    (i, k) => (i + k) % 4 !== 0,
    () => [],
  ),
  mosaicPool: basin(
    (i, k) => Math.max(Math.abs(i - 7.5) / 1.7, Math.abs(k - 4)) % 2 > 0.9,
    ({ main }) => along(18, WIDTH).map((x) => block([x, 7, LENGTH / 2 + 11], [12, 1, 12], main, 0.4)),
  ),
  shellPool: basin(
    (i, k) => Math.sin(i * 1.3) + Math.cos(k * 1.5 + i) > -0.3,
    () => [-1, 1].flatMap((side) => [prop('spiral-shell', side * (WIDTH / 2 + 8), 7, LENGTH / 2 + 10, 34)]),
  ),
  dirtyWater: () => [
    filled(['#8fa07a', '#71865f', '#5f7350'], (x, y, i) =>
      i % 3 ? oval(x, y, 26, 7, { fill: '#a8b98a', opacity: 0.5 }) : ripple(x, y, i),
    ),
  ],
  water: () => [filled(['#7fe3dc', '#3fbcc4', '#2c9db4'], ripple)],
  petals: () => [
    filled(['#ffffff/0', '#ffffff/0'], (x, y, i) =>
      path('M0 0Q7 -9 15 0Q7 7 0 0Z', {
        fill: ['#ff6f92', '#f2446f', '#ffb0c4'][i % 3],
        move: `translate(${x} ${y}) rotate(${i * 47}) scale(1.25)`,
      }),
    ),
  ],
  foam: () => [
    card([0, 0, 0], 300, 70, () =>
      Array.from({ length: 34 }, (_, i) =>
        disc(((i * 89) % 280) - 140, -12 - ((i * 37) % 26), 9 + ((i * 13) % 12), {
          fill: i % 3 ? '#ffffff' : '#dff6fb',
          opacity: 0.95,
        }),
      ).join(''),
    ),
  ],
  planks: ({ main, accent }) =>
    [-120, -30, 90].flatMap((x, i) => [
      block([x, 6, (i - 1) * 16], [30, 7, LENGTH + 70], i % 2 ? accent : main, 1.5),
      block([x + 20, 13, (i - 1) * 40], [190, 7, 24], i % 2 ? main : accent, 1.5),
    ]),
  stubs: (kit) =>
    [-180, -110, 20, 64, 170].flatMap((x, i) => candles({ ...kit, isOld: true }, x, 8 + ((i * 7) % 18))),

  roundPillars: pillars(({ main, accent }) => [
    drum([0, 18, 14], 18, 282, main, 16),
    drum([0, 26, 14], 20, 7, accent),
    drum([0, 286, 14], 20, 10, accent, 25),
  ]),
  twistedPillars: pillars(({ main, accent }) =>
    Array.from({ length: 12 }, (_, i) =>
      drum([i % 2 ? 2 : -2, 18 + i * 23.5, 14], 17, 23.5, i % 2 ? accent : main, 18),
    ),
  ),
  coralPillars: pillars(({ main, accent }) => [
    ...[-9, 9].map((x) => drum([x, 18, 12], 9, 282, main, 7)),
    ...[60, 130, 200, 262].map((y, i) => ball([i % 2 ? 10 : -10, y, 24], 9, accent, 0.9)),
  ]),
  archNiches: niches((kit) => [
    hollow('M-46 0V-104A46 46 0 0 1 46 -104V0Z', kit),
    block([0, 150, 8], [20, 20, 8], kit.trim, 3),
  ]),
  onionNiches: niches((kit) => [
    hollow('M-38 0V-66Q-62 -108 -18 -130Q-4 -138 0 -158Q4 -138 18 -130Q62 -108 38 -66V0Z', kit),
  ]),
  shellNiches: niches((kit) => [
    hollow('M-46 0V-96A46 46 0 0 1 46 -96V0Z', kit),
    card([0, 92, 6], 96, 62, (ink) =>
      [-60, -36, -12, 12, 36, 60]
        .map((turn) =>
          path('M0 0L-9 -42Q0 -54 9 -42Z', {
            fill: ink.down(kit.trim[0], kit.trim[1]),
            stroke: kit.main[2],
            thick: 1.5,
            move: `rotate(${turn})`,
          }),
        )
        .join(''),
    ),
  ]),
  web: () => [prop('spider-web', 0, 40, 12, 92), prop('spider', 26, 14, 14, 26)],
  muse: ({ main, trim, accent }) => [
    drum([0, 0, 0], 15, 10, trim),
    drum([0, 10, 0], 14, 38, main, 8),
    ball([0, 44, 0], 11, main, 1.1),
    ball([0, 66, 0], 8, main, 1.2),
    ball([0, 80, 0], 7, accent, 0.6),
    ...[-1, 1].map((side) => drum([side * 13, 46, 2], 3, 26, main)),
  ],
  oilLamp: ({ main, trim }) => [
    drum([0, 0, 0], 16, 6, trim),
    ball([0, 6, 0], 22, main, 0.7),
    drum([0, 34, 0], 6, 26, main, 3),
    block([28, 20, 0], [30, 7, 8], main, 3),
    ball([0, 58, 0], 7, trim, 1.3),
    glow([42, 34, 8], 34),
  ],
  mermaid: ({ trim }) => [drum([0, 0, 0], 20, 12, trim, 16), prop('woman-merpeople', 0, 10, 4, 86)],
  lilies: ({ main, accent }) => [
    drum([0, 0, 0], 13, 26, main, 19),
    ...[-18, 0, 18].map((x, i) => prop('lotus', x, 22 + (i % 2) * 18, i, 36)),
    drum([0, 10, 0], 17, 5, accent),
  ],
  hibiscus: ({ main, accent }) => [
    ball([0, 0, 0], 19, main, 0.9),
    drum([0, 30, 0], 8, 8, accent, 12),
    ...[-15, 2, 17].map((x, i) => prop('hibiscus', x, 32 + (i % 2) * 16, i, 36)),
  ],
  seaweed: ({ main }) => [
    drum([0, 0, 0], 16, 24, main, 20),
    prop('coral', 0, 18, 2, 66),
    prop('spiral-shell', 18, 0, 16, 22),
  ],

  marbleSink: ({ main, trim, accent }) => [
    drum([0, 0, 0], 13, 66, accent, 10),
    drum([0, 64, 0], 16, 20, main, 40),
    drum([0, 84, 0], 34, 0.8, water),
    drum([0, 84, -24], 2.6, 24, trim),
    block([0, 106, -14], [4, 4, 24], trim, 2),
  ],
  copperSink: ({ main, trim, accent }) => [
    block([0, 0, 0], [92, 74, 46], accent, 3),
    ...along(4, 84).flatMap((x, i) =>
      [6, 28, 50].map((y, k) => block([x, y, 23], [19, 19, 2], (i + k) % 2 ? main : trim, 1)),
    ),
    drum([0, 74, 0], 22, 12, main, 32),
    drum([0, 86, 0], 27, 0.8, water),
    drum([0, 80, -24], 2.6, 28, main),
  ],
  shellSink: ({ main, trim, accent }) => [
    ball([0, 0, 0], 18, accent, 1.7),
    ...along(7, 84).map((x) => block([x, 66 + Math.abs(x) * 0.26, 6], [13, 20, 44], main, 6)),
    drum([0, 88, 4], 30, 0.8, water),
    drum([0, 84, -20], 2.6, 26, trim),
    ball([0, 108, -20], 6, trim),
  ],
  ovalMirror: ({ main, isOld }) => [
    card(
      [0, 0, 4],
      80,
      104,
      (ink) =>
        oval(0, -52, 38, 50, { fill: ink.down(...main) }) +
        oval(0, -52, 30, 42, { fill: isOld ? main[2] : ink.down('#f2fbff', '#a9cfdd') }) +
        path('M-12 -28L8 -80H16L-4 -28Z', { fill: '#fff', opacity: 0.5 }),
    ),
  ],
  starMirror: ({ main, isOld }) => [
    card(
      [0, 0, 4],
      110,
      110,
      (ink) =>
        Array.from({ length: 12 }, (_, i) =>
          path('M-9 -30L0 -54L9 -30Z', {
            fill: ink.down(...main),
            move: `translate(0 -54) rotate(${i * 30})`,
          }),
        ).join('') +
        disc(0, -54, 35, { fill: main[1] }) +
        disc(0, -54, 28, { fill: isOld ? main[2] : ink.down('#f2fbff', '#a9cfdd') }),
    ),
  ],
  waveMirror: ({ main, trim, isOld }) => [
    card(
      [0, 0, 4],
      90,
      108,
      (ink) =>
        path(
          'M-34 0Q-46 -14 -36 -28Q-46 -42 -36 -56Q-46 -70 -34 -84Q-20 -106 0 -104Q20 -106 34 -84Q46 -70 36 -56Q46 -42 36 -28Q46 -14 34 0Z',
          {
            fill: ink.down(...main),
          },
        ) +
        path('M-24 -10V-78Q0 -106 24 -78V-10Z', { fill: isOld ? trim[2] : ink.down('#f2fbff', '#a9cfdd') }),
    ),
  ],
  torches: ({ main, trim, isOld }) =>
    PILLARS.flatMap((x) => [
      block([x, 0, 36], [7, 24, 8], trim, 2),
      drum([x, 20, 42], 6, 15, main, 13),
      ...(isOld ? [] : [prop('fire', x, 31, 44, 32), glow([x, 48, 50], 78, '#ffc46a')]),
    ]),
  lanterns: ({ main, trim, accent, isOld }) =>
    PILLARS.flatMap((x) => [
      block([x, 52, 38], [5, 5, 26], trim, 1),
      drum([x, 6, 46], 9, 30, isOld ? main : accent, 14),
      drum([x, 36, 46], 16, 14, main, 2),
      drum([x, 0, 46], 4, 7, main, 10),
      ...(isOld ? [] : [glow([x, 24, 56], 66)]),
    ]),
  pearls: ({ main, trim, isOld }) =>
    PILLARS.flatMap((x) => [
      drum([x, 0, 42], 8, 9, trim, 22),
      ball([x, 8, 42], 14, isOld ? trim : main),
      ...(isOld ? [] : [glow([x, 22, 50], 66, '#fff0f6')]),
    ]),
  towels: ({ main, trim, accent }) => [
    ...[-1, 1].map((side) => drum([side * 36, 0, 0], 3, 112, trim)),
    ...[58, 104].map((y) => block([0, y, 0], [76, 4, 4], trim, 1.5)),
    block([-14, 62, 3], [32, 46, 6], main, 3),
    block([18, 22, 3], [34, 40, 6], accent, 3),
  ],
  towelLadder: ({ main, trim, accent }) => [
    ...[-1, 1].map((side) => block([side * 30, 0, 0], [6, 140, 6], trim, 2)),
    ...[26, 60, 94, 126].map((y) => block([0, y, 0], [62, 5, 5], trim, 2)),
    block([-2, 62, 4], [44, 36, 6], main, 3),
    block([4, 98, 4], [38, 32, 6], accent, 3),
  ],
  towelArch: ({ main, trim, accent }) => [
    ...[-1, 1].map((side) => drum([side * 38, 0, 0], 3, 70, trim)),
    card([0, 70, 0], 82, 42, () => path('M-38 0A38 38 0 0 1 38 0Z', { stroke: trim[1], thick: 6 })),
    ...[main, accent].flatMap((paint, i) => [
      block([i * 34 - 17, 22 - i * 6, 4], [29, 50 + i * 6, 6], paint, 3),
      block([i * 34 - 17, 29 - i * 6, 7.4], [29, 5, 1], trim, 0.5),
    ]),
    prop('spiral-shell', 0, 76, 2, 25),
  ],
  // Small enough for players to see the rug behind them.
  marbleLoungers: loungers((kit) => moved(seats['sunbed/slats'](kit), [0, 0, 9], { size: 0.88 })),
  divans: loungers(({ main, trim, accent }) => [
    block([0, 0, 0], [78, 22, 170], trim, 4),
    block([0, 21, 0], [74, 14, 164], main, 6),
    drum([0, 34, -62], 12, 12, accent),
    ...[-22, 22].map((x) => block([x, 34, -64], [34, 28, 14], accent, 7)),
  ]),
  shellLoungers: loungers(({ main, trim, accent }) => [
    block([0, 0, 6], [72, 24, 140], trim, 12),
    block([0, 22, 8], [66, 12, 134], main, 6),
    ...along(5, 74).map((x) => block([x, 24, -66], [16, 42 - Math.abs(x) * 0.5, 12], accent, 7)),
  ]),
  cloth: ({ main, accent }) => [
    drum([0, 0, 0], 29, 1.4, main),
    card([0, 0, 0], 64, 30, () =>
      along(9, 56)
        .map((x, i) =>
          path(`M${x} ${Math.sqrt(29 ** 2 - x ** 2) * 0.57}v${10 + (i % 2) * 3}`, {
            stroke: (i % 2 ? accent : main)[1],
            thick: 6,
          }),
        )
        .join(''),
    ),
    prop('soap', -10, 1, 6, 16),
    prop('lotion-bottle', 12, 1, 2, 24),
  ],
  steps: ({ main, trim }) => [
    ...[0, 1, 2].map((i) =>
      block([0, 6 - i * 3, i * 22], [92, 5, 22], i % 2 ? [main[0], main[0], main[1]] : main, 2),
    ),
    ...rails(trim),
  ],
  roundSteps: ({ main, trim, accent }) => [
    ...[0, 1, 2].map((i) => drum([0, 6 - i * 3, i * 23 - 8], 38, 3, i % 2 ? accent : main)),
    ...rails(trim),
  ],
  slide: ({ main, trim, accent }) => [
    ...[0, 1, 2, 3].map((i) =>
      block([0, 0, i * 17 - 14], [54, 10 + (3 - i) * 14, 18], i % 2 ? accent : main, 5),
    ),
    ...[-1, 1].map((side) => ball([side * 30, 52, -14], 9, trim)),
    ...[-1, 1].map((side) => drum([side * 30, 4, -14], 5, 52, trim)),
  ],
  lion: spout(({ main, trim, accent }) => [
    block([0, 14, -4], [84, 84, 18], main, 10),
    prop('lion', 0, 24, 14, 64),
    drum([0, 14, 24], 15, 12, accent, 26),
    ball([0, 96, -4], 9, trim),
  ]),
  /** Two jugs that pour water into a bowl. */
  amphoras: spout(({ main, accent }) => [
    ...[-1, 1].flatMap((side) => [
      block([side * 46, 16, 0], [26, 34, 28], main, 3),
      card([side * 46, 50, 2], 60, 46, (ink) =>
        group(
          { move: `scale(${-side} 1)` },
          path('M27 -13Q36 -10 35 30', { stroke: water[0], thick: 9 }),
          path('M29 -10Q34 -6 34 28', { stroke: water[2], thick: 2.4 }),
          group(
            { move: 'translate(-22 -20) rotate(98)' },
            path('M-6 -40Q-20 -42 -14 -26M6 -40Q20 -42 14 -26', { stroke: main[2], thick: 4 }),
            path('M-6 -46Q-6 -38 -14 -30Q-20 -16 -7 0H7Q20 -16 14 -30Q6 -38 6 -46Z', {
              fill: ink.across(...accent),
            }),
            path('M-16 -22H16', { stroke: main[0], thick: 4 }),
            path('M-8 -47H8', { stroke: main[1], thick: 5 }),
          ),
        ),
      ),
    ]),
    drum([0, 16, 8], 12, 12, main, 28),
    drum([0, 28, 8], 25, 0.8, water),
  ]),
  dolphins: spout(({ main, trim }) => [
    drum([0, 14, 0], 20, 22, main, 34),
    drum([0, 36, 0], 30, 0.8, water),
    prop('dolphin', -22, 32, 6, 62),
    prop('dolphin', 30, 30, 2, 50),
    ball([0, 34, 14], 7, trim),
  ]),
  rowOfCandles: (kit) =>
    [-190, -150, -118, 20, 118, 156, 190].flatMap((x, i) =>
      candles(kit, x, 12 + ((i * 11) % 22), (i % 2) * 8),
    ),
  floatingLights: ({ main, accent, isOld }) =>
    [-170, -90, 10, 100, 180].flatMap((x, i) => [
      drum([x, 0, (i % 2) * -14], 12, 5, main, 18),
      ...(isOld
        ? []
        : [prop(i % 2 ? 'diya-lamp' : 'lotus', x, 5, (i % 2) * -14 + 4, 30), glow([x, 20, 10], 44)]),
      block([x, 0, -10], [3, 3, 3], accent),
    ]),
  shellLights: (kit) => [
    ...[-186, -96, 100, 186].flatMap((x, i) => [
      prop('spiral-shell', x, 0, 4, 34),
      ...candles(kit, x + 28, 14 + (i % 2) * 10),
    ]),
  ],
  fruit: (kit) =>
    tray(kit, prop('grapes', -14, 6, 4, 28), prop('pineapple', 8, 6, -8, 42), prop('peach', 20, 6, 12, 20)),
  sweets: (kit) =>
    tray(kit, prop('teapot', -12, 6, 0, 32), prop('cookie', 16, 6, 10, 18), prop('melon', 14, 6, -8, 26)),
  coconuts: (kit) => tray(kit, prop('coconut', -16, 6, 6, 26), prop('tropical-drink', 12, 6, 0, 40)),
  floweringBush: ({ main }) => [
    drum([0, 0, 0], 20, 34, main, 27),
    leaves(0, 26, 0, 40, green, ['#fff', '#ffd0dc'], 4),
  ],
};
