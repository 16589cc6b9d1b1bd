import type { Paint } from '#assets/rooms/art/paints';
import { disc, type Ink, path, starPath } from '../../ui/draw';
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
  prop,
  type Solid,
} from './kit';

const cold: Paint = ['#f4f8ff', '#c3cfe4', '#8793b4'];
const black: Paint = ['#5b5560', '#3a3540', '#26222c'];

/** A disco ball, which hangs on a cord of 30 cm. Its mirrors have different colours. */
const mirrors = (radius: number, { main, accent }: Kit): Solid =>
  card([0, -30 - 2 * radius, 4], 2 * radius, 2 * radius, (ink) => {
    const tiles = Array.from({ length: 7 }, (_, row) => {
      const y = -radius + ((row - 3) * radius * 2) / 7.4;
      const half = Math.sqrt(radius * radius - (y + radius) ** 2);
      const columns = Math.max(3, Math.round(half / 4.4));
      return along(columns, 2 * half - 3)
        .map((x, i) =>
          path(`M${x - 3} ${y - 3}h6v6h-6Z`, {
            fill: [main[0], main[1], accent[1], '#ffffff'][(i * 5 + row * 3) % 4]!,
          }),
        )
        .join('');
    });
    return disc(0, -radius, radius, { fill: ink.across(main[0], main[1], main[2]) }) + tiles.join('');
  });

/** Glints of light around a disco ball of this radius. */
const sparks = (radius: number, colour: string): Solid =>
  card([0, -30 - radius, 8], 5 * radius, 5 * radius, () =>
    Array.from({ length: 14 }, (_, i) => {
      const distance = radius * (1.35 + (i % 3) * 0.42);
      const size = 4 + (i % 3) * 2;
      return path(
        starPath(Math.cos(i * 2.4) * distance, Math.sin(i * 2.4) * distance * 0.8, 4, size, size * 0.3),
        {
          fill: i % 2 ? colour : '#ffffff',
        },
      );
    }).join(''),
  );

const record = (x: number, y: number, z: number, paint: Paint): Solid[] => [
  drum([x, y, z], 17, 3, black),
  drum([x, y + 3, z], 6, 1, paint),
];

/** From the middle of the desk to that of a loudspeaker, which stands right beside it. */
const SPEAKER_X = 119.28;

/** The desk of a DJ, with two turntables on it and a loudspeaker on each side. */
const desk =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [190, 82, 46], kit.main, 5),
    ...front(kit),
    block([0, 82, 0], [202, 7, 54], kit.trim, 3),
    ...(kit.isOld
      ? []
      : [
          ...record(-52, 89, 2, kit.accent),
          ...record(52, 89, 2, kit.main),
          block([0, 89, 2], [34, 5, 34], black, 1),
          ...[-8, 0, 8].map((x, i) => ball([x, 94, 10], 2.4, [kit.accent, kit.main, cold][i]!)),
          ...[-SPEAKER_X, SPEAKER_X].flatMap((x) => [
            block([x, 0, -6], [40, 108, 36], black, 4),
            ...[30, 74].map((y) =>
              card(
                [x, y - 15, 14],
                34,
                34,
                () =>
                  disc(0, -15, 14, { fill: '#26222c', stroke: kit.accent[1], thick: 3 }) +
                  disc(0, -15, 5, { fill: kit.accent[0] }),
              ),
            ),
          ]),
        ]),
  ];

/** A drawing on the front of the desk. */
const drawnFront =
  (draw: (kit: Kit, ink: Ink) => string) =>
  (kit: Kit): Solid[] => [card([0, 8, 24], 170, 66, (ink) => draw(kit, ink))];

const FLOOR_WIDTH = 300;
/** A dance floor of 7 × 5 panes. `paintAt` returns the number of a pane's paint; after 3, 0 follows again. */
const floor =
  (paintAt: (column: number, row: number) => number): Build =>
  ({ main, trim, accent, isOld }) => {
    const paints = [main, trim, accent, cold];
    return [
      block([0, 0, 0], [FLOOR_WIDTH + 14, 3, 214], black, 2),
      ...along(5, 206).flatMap((z, row) =>
        along(7, FLOOR_WIDTH).map((x, column) => {
          const paint = paints[paintAt(column, row) % 4]!;
          return block(
            [x, 3, z],
            [FLOOR_WIDTH / 7 - 4, 1.4, 37],
            isOld ? paint : [paint[0], paint[0], paint[1]],
            1.5,
          );
        }),
      ),
    ];
  };

const balloon = (x: number, y: number, z: number, paint: Paint, radius = 17): Solid[] => [
  card([x, y, z], radius * 2, radius * 2.6, (ink) =>
    [
      path(
        `M0 0Q${-radius * 1.5} ${-radius * 1.1} ${-radius} ${-radius * 1.7}A${radius} ${radius} 0 0 1 ${radius} ${-radius * 1.7}Q${radius * 1.5} ${-radius * 1.1} 0 0Z`,
        { fill: ink.across(paint[0], paint[1], paint[2]) },
      ),
      path('M0 -1L-4 5H4Z', { fill: paint[2] }),
      path(
        `M${-radius * 0.5} ${-radius * 1.9}Q${-radius * 0.7} ${-radius * 1.6} ${-radius * 0.6} ${-radius * 1.2}`,
        {
          stroke: '#ffffff',
          thick: 4,
          opacity: 0.7,
        },
      ),
    ].join(''),
  ),
];

const strings = (ends: readonly (readonly [x: number, y: number])[]): Solid =>
  card([0, 0, -4], 120, 170, () =>
    ends
      .map(([x, y]) => path(`M0 -6Q${x * 0.3} ${-y * 0.6} ${x} ${-y}`, { stroke: '#fff3e0', thick: 1.6 }))
      .join(''),
  );

/** Where the balloons of a bunch are tied to their strings. */
const bunch = [
  [-34, 104],
  [0, 118],
  [34, 102],
  [-20, 140],
  [20, 142],
  [0, 164],
] as const;

/** Returns the points of a line that hangs from wall to wall in this many bows. */
const bows = (wide: number, count: number, sag: number, step: number) =>
  Array.from({ length: Math.round(wide / step) + 1 }, (_, i) => {
    const x = -wide / 2 + i * step;
    const part = ((x + wide / 2) / (wide / count)) % 1;
    return [x, sag * 4 * part * (1 - part)] as const;
  });

/** Hangs from the ceiling. `hang` draws what is on the string, every `step` centimetres. */
const garland =
  (step: number, hang: (x: number, y: number, i: number, kit: Kit) => string): Build =>
  (kit) => [
    card([0, -58, 0], 720, 58, () => {
      const places = bows(720, 4, 30, step);
      return (
        path(`M${places.map(([x, y]) => `${x} ${y - 52}`).join('L')}`, { stroke: '#fff3e0', thick: 2.4 }) +
        places.map(([x, y], i) => hang(x, y - 52, i, kit)).join('')
      );
    }),
  ];

const glasses =
  (names: readonly string[]): Build =>
  () =>
    along(names.length, names.length * 27).map((x, i) => prop(names[i]!, x, 0, (i % 2) * 8, 30));

/** A counter, with something on its front and something above it. */
const bar =
  (front: (kit: Kit) => Solid[], over: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [220, 90, 44], kit.main, 5),
    ...front(kit),
    block([0, 90, 2], [236, 7, 56], kit.trim, 3),
    ...over(kit),
  ];

const bottles = (y: number, z: number, { main, trim, accent }: Kit): Solid[] =>
  along(9, 190).flatMap((x, i) => {
    const paint = [accent, main, trim, cold][i % 4]!;
    return [drum([x, y, z], 5.5, 18 + (i % 3) * 4, paint), drum([x, y + 18 + (i % 3) * 4, z], 2.4, 8, paint)];
  });

const stools =
  (seat: (x: number, kit: Kit) => Solid[]): Build =>
  (kit) =>
    [-66, 0, 66].flatMap((x) => seat(x, kit));

const table = ({ main, trim }: Kit): Solid[] => [
  drum([0, 0, 0], 22, 4, trim),
  drum([0, 4, 0], 4, 58, trim),
  drum([0, 60, 0], 46, 6, main),
];

/** A table with these props on it. */
const served =
  (...names: readonly string[]): Build =>
  (kit) => [
    ...table(kit),
    drum([0, 54, 0], 47, 8, kit.accent, 46),
    ...(kit.isOld
      ? []
      : names.map((name, i) =>
          prop(name, [-26, 24, 2, -14, 14][i]!, 66, [4, 2, 20, -16, -18][i]!, i === 1 ? 38 : 28),
        )),
  ];

/** A neon sign whose tube follows the path `d`. */
const sign =
  (d: string, size = 100): Build =>
  ({ main, trim, isOld }) => [
    block([0, 0, 0], [size + 16, size * 0.78, 5], trim, 12),
    card([0, 4, 5], size, size * 0.7, () =>
      [
        path(d, { stroke: main[1], thick: 12, opacity: 0.3 }),
        path(d, { stroke: main[1], thick: 5.6 }),
        path(d, { stroke: '#ffffff', thick: 1.9, opacity: 0.9 }),
      ].join(''),
    ),
    ...(isOld ? [] : [glow([0, size * 0.38, 10], size * 0.9, main[0])]),
  ];

export const party = {
  'disco/ball': (kit) => [
    drum([0, -32, 0], 1.4, 32, kit.trim),
    mirrors(31, kit),
    ...(kit.isOld ? [] : [sparks(31, kit.accent[0]), glow([0, -62, 10], 110, kit.main[0])]),
  ],
  'disco/planet': (kit) => [
    drum([0, -32, 0], 1.4, 32, kit.trim),
    mirrors(26, kit),
    card([0, -66, 9], 110, 44, () =>
      path('M-26 -30Q-60 -10 -46 -4Q0 6 44 -32Q52 -44 26 -38', { stroke: kit.trim[1], thick: 7 }),
    ),
    ...(kit.isOld ? [] : [sparks(26, kit.trim[0]), glow([0, -56, 10], 100, kit.accent[0])]),
  ],
  'disco/star': (kit) => [
    drum([0, -30, 0], 1.4, 30, kit.trim),
    card([0, -100, 4], 84, 76, (ink) =>
      [
        path(starPath(0, -36, 5, 38, 19), { fill: ink.down(...kit.main), stroke: kit.trim[1], thick: 4 }),
        path('M0 -74L0 -36L36 -48M0 -36L22 -6M0 -36L-22 -6M0 -36L-36 -48', {
          stroke: '#ffffff',
          thick: 2.4,
          opacity: 0.7,
        }),
      ].join(''),
    ),
    ...(kit.isOld ? [] : [sparks(34, kit.accent[0]), glow([0, -64, 10], 110, kit.main[0])]),
  ],
  'dj/waves': desk(
    drawnFront(({ trim, accent }) =>
      along(17, 160)
        .map((x, i) =>
          path(`M${x} -30v${-8 - ((i * 29) % 24)}M${x} -30v${8 + ((i * 29) % 20)}`, {
            stroke: i % 2 ? accent[0] : trim[0],
            thick: 6,
          }),
        )
        .join(''),
    ),
  ),
  'dj/star': desk(
    drawnFront(({ trim, accent }) =>
      [-56, 0, 56]
        .map((x, i) =>
          path(starPath(x, -32, 5, i === 1 ? 28 : 18, i === 1 ? 13 : 8), {
            fill: i === 1 ? trim[0] : accent[1],
          }),
        )
        .join(''),
    ),
  ),
  'dj/bamboo': desk(({ trim, accent }) => [
    ...along(13, 184).map((x, i) => drum([x, 2, 25], 6, 76, i % 2 ? trim : [trim[0], trim[0], trim[1]])),
    prop('pineapple', 0, 22, 36, 44),
    block([0, 70, 30], [190, 6, 3], accent, 1),
  ]),
  'danceFloor/checks': floor((column, row) => column + row),
  'danceFloor/rings': floor((column, row) => Math.round(Math.hypot(column - 3, (row - 2) * 1.2))),
  'danceFloor/rainbow': floor((column) => column),
  'balloons/bunch': ({ main, trim, accent }) => [
    strings(bunch),
    ...bunch.flatMap(([x, y], i) => balloon(x, y, i, [main, trim, accent][i % 3]!)),
    block([0, 0, 0], [16, 8, 14], accent, 2),
  ],
  'balloons/hearts': ({ main, trim, accent }) => [
    strings(bunch),
    ...bunch.map(([x, y], i) =>
      card([x, y, i], 38, 38, (ink) => {
        const [light, base, deep] = [main, accent, trim][i % 3]!;
        return path('M0 0Q-22 -14 -18 -28Q-12 -38 0 -28Q12 -38 18 -28Q22 -14 0 0Z', {
          fill: ink.across(light, base, deep),
        });
      }),
    ),
    block([0, 0, 0], [16, 8, 14], accent, 2),
  ],
  'balloons/column': ({ main, trim, accent }) => [
    drum([0, 0, 0], 22, 5, trim),
    ...Array.from({ length: 7 }, (_, i) =>
      [-11, 11].map((x, k) => ball([x, 5 + i * 20, k * 4], 14, [main, trim, accent][(i + k) % 3]!)),
    ).flat(),
    card([0, 144, 6], 60, 56, (ink) =>
      path(starPath(0, -26, 5, 28, 13), { fill: ink.down(...accent), stroke: '#ffffff', thick: 2 }),
    ),
  ],
  'garland/flags': garland(30, (x, y, i, { main, trim, accent }) =>
    path(`M${x - 12} ${y}h24l-12 24Z`, { fill: [main, trim, accent][i % 3]![1] }),
  ),
  'garland/bulbs': garland(24, (x, y, i, { main, trim, accent, isOld }) => {
    const paint = [main, accent, trim][i % 3]!;
    return (
      (isOld ? '' : disc(x, y + 9, 15, { fill: paint[0], opacity: 0.35 })) +
      disc(x, y + 9, 7, { fill: paint[0] })
    );
  }),
  'garland/paper': garland(36, (x, y, i, { main, trim, accent }) => {
    const [light, base, deep] = [main, accent, trim][i % 3]!;
    return [13, 9, 4].map((radius, k) => disc(x, y + 13, radius, { fill: [deep, base, light][k]! })).join('');
  }),
  'cocktails/tropical': glasses(['tropical-drink', 'coconut', 'cocktail-glass', 'tropical-drink']),
  'cocktails/neon': glasses(['cocktail-glass', 'wine-glass', 'cocktail-glass', 'clinking-glasses']),
  'cocktails/milk': glasses(['cup-with-straw', 'bubble-tea', 'glass-of-milk', 'cup-with-straw']),
  'cake/tiers': (kit) => [
    ...table(kit),
    ...[0, 1, 2].flatMap((i) => [
      drum([0, 66 + i * 19, 0], 34 - i * 9, 18, i % 2 ? kit.trim : kit.accent),
      ...along(7 - i * 2, 60 - i * 18).map((x) =>
        ball([x, 80 + i * 19, Math.sqrt(Math.max(0, (34 - i * 9) ** 2 - x * x))], 4, cold),
      ),
    ]),
    ...(kit.isOld ? [] : [prop('candle', 0, 122, 2, 26), glow([0, 140, 4], 40)]),
  ],
  'cake/doughnuts': (kit) => [
    ...table(kit),
    ...[0, 1, 2].flatMap((row) =>
      along(4 - row, (4 - row) * 21).map((x) => prop('doughnut', x, 66 + row * 19, 6 - row, 26)),
    ),
    prop('candle', 0, 120, 4, 22),
  ],
  'cake/record': (kit) => [
    ...table(kit),
    drum([0, 66, 0], 36, 16, kit.accent),
    drum([0, 82, 0], 34, 4, black),
    drum([0, 86, 0], 12, 2, kit.trim),
    prop('musical-notes', 0, 88, 4, 34),
  ],
  'food/burgers': served('hamburger', 'french-fries', 'hot-dog', 'popcorn', 'pizza'),
  'food/fruit': served('watermelon', 'pineapple', 'grapes', 'coconut', 'mango'),
  'food/sweets': served('candy', 'ice-cream', 'lollipop', 'cupcake', 'cookie'),
  'bar/tiki': bar(
    ({ main, trim }) => along(15, 214).map((x, i) => drum([x, 3, 23], 6.6, 84, i % 2 ? main : trim)),
    (kit) => [
      ...[-104, 104].map((x) => drum([x, 97, -14], 4, 92, kit.trim)),
      ...along(13, 250).map((x, i) =>
        block([x, 176 + (i % 2) * 4, 22], [18, 28, 3], i % 2 ? kit.main : kit.trim, 6),
      ),
      block([0, 194, 0], [256, 14, 60], kit.main, 6),
      block([0, 207, -4], [210, 12, 44], kit.trim, 6),
      prop('hibiscus', -96, 186, 34, 34),
      prop('parrot', 92, 214, 4, 46),
    ],
  ),
  'bar/neon': bar(
    ({ accent, isOld }) => [
      ...[16, 44, 72].map((y, i) => block([0, y, 23], [212, 6, 2], i % 2 ? cold : accent, 2)),
      ...(isOld ? [] : [glow([0, 44, 30], 120, accent[0])]),
    ],
    (kit) => [
      block([0, 97, -24], [220, 96, 6], kit.trim, 4),
      ...[112, 152].flatMap((y) => [
        block([0, y, -14], [206, 4, 16], kit.accent, 1),
        ...(kit.isOld ? [] : bottles(y + 4, -14, kit)),
      ]),
    ],
  ),
  'bar/striped': bar(
    ({ main, trim }) => along(11, 220).map((x, i) => block([x, 3, 23], [20, 84, 2], i % 2 ? main : trim, 1)),
    (kit) => [
      ...[-106, 106].map((x) => block([x, 97, -4], [7, 92, 7], kit.trim, 1)),
      ...along(11, 246).map((x, i) => block([x, 170, 28], [22, 22, 3], i % 2 ? kit.main : kit.accent, 8)),
      ...along(11, 246).map((x, i) => block([x, 190, 2], [22.4, 14, 54], i % 2 ? kit.main : kit.accent, 2)),
      ball([0, 203, 2], 12, kit.trim),
    ],
  ),
  'barStools/round': stools((x, { main, trim, accent }) => [
    drum([x, 0, 0], 16, 4, trim),
    drum([x, 4, 0], 3, 58, trim),
    drum([x, 24, 0], 12, 2.4, accent),
    drum([x, 60, 0], 18, 10, main),
  ]),
  'barStools/backed': stools((x, { main, trim }) => [
    ...[-11, 11].flatMap((dx) => [-10, 10].map((z) => block([x + dx, 0, z], [3.6, 60, 3.6], trim, 0.5))),
    block([x, 58, 0], [34, 8, 30], main, 4),
    block([x, 66, 14], [34, 26, 5], main, 5),
  ]),
  'barStools/barrels': stools((x, { main, trim, accent }) => [
    drum([x, 0, 0], 15, 27, main, 19),
    drum([x, 27, 0], 19, 27, main, 15),
    ...[10, 40].map((y) => drum([x, y, 0], 18.6, 4, trim)),
    drum([x, 54, 0], 16, 7, accent),
  ]),
  'neon/note': sign('M-20 -16A9 7 0 1 0 -8 -18V-58L24 -64V-24A9 7 0 1 0 24 -22'),
  'neon/heart': sign('M0 -8Q-40 -32 -32 -52Q-20 -70 0 -50Q20 -70 32 -52Q40 -32 0 -8Z'),
  'neon/flamingo': sign(
    'M2 -4V-26Q-28 -24 -26 -40Q-12 -48 4 -36Q22 -24 20 -48Q18 -66 2 -60L-6 -52M10 -26V-4',
  ),
} satisfies Builds;
