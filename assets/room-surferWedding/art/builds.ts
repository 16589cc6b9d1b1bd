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
  legs,
  prop,
  type Solid,
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { disc, oval, path } from '#tools/art/ui/draw';

const green: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const black: Paint = ['#5b5560', '#3a3540', '#26222c'];

const plates =
  (names: readonly string[]): Build =>
  ({ main }) =>
    along(names.length, 74).flatMap((x, i) => [drum([x, 0, 4], 13, 2, main), prop(names[i]!, x, 2, 8, 28)]);

/** Things along three strings, each of which hangs between two posts. */
const between = (make: (x: number, y: number, i: number) => Solid[]): Solid[] =>
  [-1, 0, 1].flatMap((bow) =>
    along(9, 330).flatMap((x, i) => make(bow * 330 + x, 196 - 46 * (1 - (x / 165) ** 2), i)),
  );

/** The three strings, which begin `below` centimetres under the tips of the posts. */
const strings = (below: number, paint: Paint): Solid[] =>
  [-1, 0, 1].map((bow) =>
    card([bow * 330, 150 - below, 2], 330, 50, () =>
      path('M-165 -46Q0 46 165 -46', { stroke: paint[2], thick: 2 }),
    ),
  );

export const builds: Builds = {
  slices: ({ main }) =>
    [-54, 26].flatMap((x, i) => [
      drum([x, 0, 14 + i * 8], 15, 2, main),
      prop('shortcake', x, 1, 16 + i * 8, 26),
    ]),
  // Where the guests have eaten.
  leftovers: ({ main, trim, accent }) => [
    ...[-70, -4, 66].flatMap((x, i) => [
      drum([x, 0, (i % 2) * 30 - 10], 17, 2, main),
      drum([x, 2, (i % 2) * 30 - 10], 10, 1, i % 2 ? trim : accent),
    ]),
    prop('wine-glass', -38, 0, 16, 34),
    prop('party-popper', 34, 0, -6, 34),
    prop('cupcake', 92, 0, 16, 24),
  ],
  stage: ({ main, trim, accent }) => [
    ...along(7, 116).map((z, i) =>
      block([0, 0, z], [330, 12, 16], i % 3 ? main : [main[0], main[0], main[1]], 1.5),
    ),
    block([0, 0, 60], [336, 8, 5], trim, 1.5),
    block([0, 12, 0], [90, 1.4, 112], accent, 0.5),
  ],
  roseArch: ({ main, trim, accent }) => [
    ...[-1, 1].flatMap((side) => [
      drum([side * 80, 0, 0], 5, 190, trim),
      card([side * 72, 6, 3], 50, 184, (ink) =>
        path(
          `M${side * 12} 0Q${-side * 20} -90 ${side * 12} -182H${-side * 22}Q${-side * 30} -80 ${-side * 8} 0Z`,
          { fill: ink.down(`${main[0]}/0.95`, `${main[1]}/0.75`) },
        ),
      ),
    ]),
    block([0, 186, 0], [176, 7, 8], trim, 3),
    card([0, 160, 4], 170, 36, () => path('M-80 -32Q-40 12 0 -30Q40 12 80 -32Z', { fill: main[0] })),
    ...along(8, 164).map((x, i) =>
      leaves(x, 180 + (i % 2) * 6, 6, 17, green, [accent[0], accent[1], accent[0], '#ffffff'], i),
    ),
  ],
  shellArch: ({ main, trim, accent }) => [
    card(
      [0, 0, 0],
      200,
      210,
      (ink) =>
        path('M-82 0V-110A82 82 0 0 1 82 -110V0', { stroke: ink.down(...main), thick: 17 }) +
        path('M-82 0V-110A82 82 0 0 1 82 -110V0', { stroke: trim[1], thick: 3 }),
    ),
    ...[-82, -66, -36, 0, 36, 66, 82].map((x, i) =>
      prop(
        i % 2 ? 'spiral-shell' : 'coral',
        x,
        96 + 82 * Math.sqrt(Math.max(0, 1 - (x / 86) ** 2)) - 10,
        6,
        30,
      ),
    ),
    ...[-1, 1].map((side) => leaves(side * 82, 0, 8, 26, green, [accent[0], trim[0], accent[1]], 3)),
  ],
  sunArch: ({ main, trim, accent }) => [
    ...[-1, 1].map((side) => drum([side * 78, 0, 0], 6, 150, trim, 4)),
    card(
      [0, 90, 3],
      210,
      130,
      (ink) =>
        disc(0, -60, 46, { stroke: ink.down(...accent), thick: 12 }) +
        Array.from({ length: 12 }, (_, i) =>
          path('M0 -64V-84', { stroke: main[1], thick: 7, move: `translate(0 -60) rotate(${i * 30})` }),
        ).join(''),
    ),
    ...[-78, 78].flatMap((x, i) => [
      leaves(x, 130, 6, 24, green, [main[0], accent[0], main[1]], i),
      leaves(x, 4, 6, 20, green, [accent[0]], i + 2),
    ]),
  ],
  ringStand: ({ main, trim }) => [
    drum([0, 0, 0], 14, 4, trim),
    drum([0, 4, 0], 5, 44, main),
    drum([0, 48, 0], 16, 5, main),
    prop('ring', 0, 52, 4, 20),
  ],
  petals: ({ main, trim, accent }) => [
    block([0, 0, 0], [96, 1.4, 120], main, 0.6),
    ...Array.from({ length: 30 }, (_, i) =>
      drum([-40 + ((i * 50) % 81), 1.4, -54 + i * 3.7], 3.4, 0.1, i % 3 ? trim : accent),
    ),
  ],
  welcome: ({ main, trim, accent }) => [
    drum([0, 0, 0], 52, 2, trim),
    drum([0, 2, 0], 46, 1, main),
    card([0, 3.4, 0], 40, 4, () =>
      path('M0 10Q-26 -4 -14 -12Q-4 -16 0 -6Q4 -16 14 -12Q26 -4 0 10Z', { fill: accent[0] }),
    ),
  ],
  danceFloor: ({ main, trim, accent }) =>
    along(3, 96).flatMap((z, row) =>
      along(5, 190).map((x, i) =>
        block([x, 0, z], [37, 3, 31], (i + row) % 2 ? main : (i * row) % 3 ? trim : accent, 1),
      ),
    ),
  bench: ({ main, trim, accent }) => [
    ...[-58, 58].map((x) => block([x, 0, 0], [7, 42, 38], trim, 2)),
    block([0, 41, 0], [142, 6, 40], main, 2),
    block([0, 46, -19], [142, 38, 4], main, 4),
    ...[-46, 0, 46].map((x) => block([x, 47, 2], [38, 6, 32], accent, 3)),
    prop('bouquet', 74, 44, 8, 34),
  ],
  lights: ({ main, trim, accent }) => [
    ...[-495, -165, 165, 495].flatMap((x) => [drum([x, 0, 0], 4, 200, trim), ball([x, 198, 0], 7, main)]),
    ...strings(0, trim),
    ...between((x, y, i) => [
      ball([x, y - 10, 4], 6, i % 2 ? accent : ['#fffef0', '#fff0b0', '#ffd873']),
      ...(i % 2 ? [] : [glow([x, y - 4, 8], 32)]),
    ]),
  ],
  pennants: ({ main, trim, accent }) => [
    ...strings(24, trim),
    ...between((x, y, i) => [
      card([x, y - 52, 6], 32, 30, () => path('M-14 -28H14L0 0Z', { fill: i % 2 ? main[1] : accent[1] })),
    ]),
  ],
  lanterns: ({ main, trim, isOld }) =>
    [-34, 34].flatMap((z, row) =>
      [-80, 80].flatMap((x, i) => {
        const height = 30 + ((i + row) % 2) * 9;
        return [
          block([x, 0, z], [24, 5, 24], trim, 1.5),
          block([x, 5, z], [19, height, 19], isOld ? main : ['#fffbe0', '#ffdf8a', '#f0b04a'], 2),
          ...[-9, 9].map((dx) => block([x + dx, 4, z + 10], [2.6, height + 2, 2], main, 0.5)),
          drum([x, height + 5, z], 17, 9, main, 4),
          ...(isOld ? [] : [glow([x, 22, z + 12], 52)]),
        ];
      }),
    ),
  flowerColumn: ({ main, trim, accent }) => [
    drum([0, 0, 0], 20, 7, trim),
    drum([0, 7, 0], 13, 66, main, 11),
    drum([0, 73, 0], 19, 6, trim),
    leaves(0, 74, 4, 34, green, [accent[0], accent[1], '#ffffff', accent[0], accent[1]], 4),
  ],
  balloons: ({ main, trim, accent }) => [
    drum([0, 0, 0], 12, 9, trim),
    ...[
      [-26, 118, main],
      [24, 130, accent],
      [0, 156, trim],
      [-34, 168, accent],
      [32, 176, main],
      [2, 200, accent],
    ].flatMap(([x, y, paint]) => [
      card([0, 8, 2], 80, 180, () =>
        path(`M0 0Q${(x as number) * 0.2} -60 ${x} ${-(y as number) + 8}`, {
          stroke: '#ffffff',
          thick: 1.6,
          opacity: 0.7,
        }),
      ),
      ball([x as number, y as number, 6], 21, paint as Paint, 1.15),
    ]),
  ],
  screen: ({ main, trim, accent }) =>
    [-56, 0, 56].flatMap((x, i) => [
      block([x, 0, i === 1 ? -8 : 4], [52, 150, 5], trim, 3),
      block([x, 8, i === 1 ? -4 : 8], [42, 134, 2], main, 2),
      prop(i === 1 ? 'hibiscus' : 'bouquet', x, 50, i === 1 ? 0 : 12, 40),
      ball([x, 150, i === 1 ? -8 : 4], 5, accent),
    ]),
  longTable: ({ main, trim }) => [
    block([0, 0, 0], [168, 70, 62], main, 3),
    ...along(7, 168).map((x, i) =>
      block([x, 6, 31.5], [20, 60, 1.5], i % 2 ? main : [main[0], main[0], main[1]], 6),
    ),
    block([0, 68, 0], [176, 6, 70], main, 2),
    block([0, 58, 34], [176, 10, 1.5], trim, 4),
  ],
  oysters: plates(['oyster', 'shrimp']),
  sushi: plates(['sushi', 'lobster']),
  burgers: plates(['hamburger', 'taco']),
  champagne: plates(['clinking-glasses', 'bottle-with-popping-cork']),
  cocktails: plates(['cocktail-glass', 'tropical-drink']),
  coconuts: plates(['coconut', 'cup-with-straw']),
  cakeStand: ({ main, trim }) => [
    drum([0, 0, 0], 18, 3, trim, 15),
    drum([0, 3, 0], 13, 6, trim, 5),
    drum([0, 9, 0], 5, 4, trim, 9),
    drum([0, 13, 0], 26, 3, trim, 31),
    drum([0, 16, 0], 31, 2, main),
    // The wedding cake covers them when it comes.
    ...[-13, 0, 13].map((x) => prop('cupcake', x, 18, x ? -4 : 6, 19)),
  ],
  cake: ({ main, trim, accent }) => [
    ...[0, 1, 2].flatMap((i) => [
      drum([0, i * 20, 0], 25 - i * 7, 19, main),
      drum([0, i * 20, 0], 26 - i * 7, 4, trim),
      ...[-1, 1].map((side) => ball([side * (15 - i * 5), i * 20 + 12, 19 - i * 5], 3.4, accent)),
    ]),
    prop('two-hearts', 0, 59, 4, 22),
  ],
  gifts: ({ main, trim }) => [
    block([-8, 0, 0], [36, 24, 28], main, 2),
    block([-8, 0, 0], [7, 25, 29], trim, 0.5),
    block([12, 0, 12], [22, 15, 20], trim, 2),
    prop('ribbon', -8, 23, 4, 20),
  ],
  /** Two pallets as a table. */
  pallets: ({ main, trim }) => [
    ...[0, 17].flatMap((y) => [
      ...along(3, 108).map((x) => block([x, y, 0], [13, 11, 50], trim, 1)),
      ...along(4, 52).map((z) => block([0, y + 11, z], [86, 6, 10.5], main, 1)),
    ]),
    prop('pineapple', -16, 34, 6, 32),
    prop('tropical-drink', 18, 34, 8, 28),
  ],
  floorPillows: ({ main, trim, accent }) =>
    [-92, 92].flatMap((x, i) => [
      block([x, 0, 0], [62, 15, 56], i ? trim : main, 7),
      block([x, 13, -4], [48, 12, 42], accent, 6),
    ]),

  overgrowth: ({ main, trim }) =>
    [-80, -30, 30, 84].flatMap((x, i) => [
      leaves(x, 0, i * 6, 46 + (i % 2) * 14, main, [], i),
      drum([x, 0, -4], 3, 30, trim),
    ]),
  boulders: ({ main, trim }) => [
    ball([-44, 0, 0], 44, main, 0.72),
    ball([34, 0, 10], 34, trim, 0.7),
    ball([0, 0, 34], 22, main, 0.7),
  ],
  /** The palm has broken off on the left, and its leaves lie on the right. */
  fallenPalm: ({ main, trim }) => [
    heaped(
      card([0, 0, 0], 280, 70, (ink) => {
        const leaf = (turn: number, long: number, paint: string) =>
          path(
            `M0 0Q${long * 0.4} -26 ${long} 4L${long * 0.8} 1L${long * 0.76} 9L${long * 0.58} 1L${long * 0.5} 8L${long * 0.36} 0L${long * 0.26} 6Z`,
            {
              fill: paint,
              move: `translate(84 -24) rotate(${turn})`,
            },
          );
        return [
          leaf(-128, 62, trim[2]),
          leaf(-62, 72, trim[2]),
          leaf(-96, 66, trim[1]),
          path('M-120 0C-60 10 20 -2 88 -14V-34C20 -24 -50 -20 -116 -38Z', { fill: ink.down(...main) }),
          [-92, -64, -36, -8, 20, 46, 68]
            .map((x) => path(`M${x} ${-29 - x * 0.02}q8 12 1 ${24 - x * 0.1}`, { stroke: main[2], thick: 3 }))
            .join(''),
          oval(-118, -19, 9, 19, { fill: '#e8c79a', stroke: main[2], thick: 2 }),
          oval(-118, -19, 4, 9, { stroke: main[1], thick: 2 }),
          leaf(-28, 80, trim[1]),
          leaf(4, 84, trim[0]),
          leaf(150, 60, trim[1]),
          disc(84, -16, 9, { fill: main[2] }),
          disc(96, -26, 9, { fill: main[1] }),
        ].join('');
      }),
    ),
  ],
  ashes: ({ main, trim }) => [
    ...Array.from({ length: 9 }, (_, i) =>
      ball([Math.cos((i * Math.PI) / 4.5) * 44, 0, Math.sin((i * Math.PI) / 4.5) * 32], 11, main, 0.7),
    ),
    drum([0, 0, 0], 34, 3, trim),
    block([-6, 3, 0], [52, 9, 9], trim, 3),
    block([8, 9, 4], [9, 9, 44], black, 3),
  ],
  djDesk: ({ main, trim, accent }) => [
    ...legs(116, 46, 66, main),
    block([0, 30, 22], [116, 40, 3], trim, 3),
    block([0, 66, 0], [128, 8, 54], main, 3),
    ...[-32, 32].flatMap((x) => [drum([x, 74, 0], 18, 3, black), drum([x, 77, 0], 6, 1, accent)]),
    block([0, 74, 0], [22, 4, 30], accent, 1),
    ...[-92, 92].flatMap((x) => [
      block([x, 0, 0], [40, 92, 36], black, 3),
      ball([x, 10, 18], 13, main, 1),
      ball([x, 50, 18], 10, main, 1),
    ]),
    prop('headphone', 0, 78, 12, 28),
  ],
  burst: ({ main }) => [
    card([0, 0, 0], 150, 150, () =>
      Array.from({ length: 16 }, (_, i) =>
        path('M0 -14V-50M0 -58V-62', { stroke: main[i % 2], thick: 4.6, move: `rotate(${i * 22.5})` }),
      ).join(''),
    ),
  ],
  tallPalm: ({ main }) => [drum([0, 0, 0], 60, 9, main), prop('palm-tree', 0, 4, 4, 330)],
};
