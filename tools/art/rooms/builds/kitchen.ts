import type { Paint } from '#assets/rooms/art/paints';
import type { Point } from '#assets/rooms/art/space';
import { path, polygon } from '../../ui/draw';
import { along, type Build, type Builds, ball, block, drum, glow, type Kit, prop, type Solid } from './kit';

/** Height and depth of all counters, so that everything in their row fits. */
const TOP = 88;
const DEEP = 58;
const glassy: Paint = ['#e9fafc', '#bfe4ea', '#8dc0cc'];
const black: Paint = ['#5b5560', '#3a3540', '#26222c'];

const worktop = (x: number, width: number, paint: Paint): Solid =>
  block([x, TOP - 5, 1], [width + 2, 5, DEEP + 4], paint, 1.5);

/** Framed doors with a drawer above each. */
const framedDoors = ({ main, trim }: Kit, x: number, width: number): Solid[] => [
  block([x, 0, -2], [width, 9, DEEP - 6], trim, 1),
  block([x, 8, 0], [width, TOP - 13, DEEP], main, 1),
  ...along(Math.max(1, Math.round(width / 44)), width).flatMap((at, i, all) => {
    const wide = width / all.length;
    return [
      block([x + at, 65, DEEP / 2], [wide - 3, 15, 2], main, 1),
      block([x + at, 12, DEEP / 2], [wide - 3, 50, 2], main, 1.5),
      block([x + at, 18, DEEP / 2 + 1.5], [wide - 14, 38, 1], [main[0], main[0], main[1]], 1.5),
      block([x + at, 71, DEEP / 2 + 2], [12, 3, 2], trim, 1),
      ball([x + at + (i % 2 ? -1 : 1) * (wide / 2 - 6), 46, DEEP / 2 + 2], 2.2, trim),
    ];
  }),
];

/** Open below a thick board, with baskets and pots. */
const openShelves = ({ main, trim, accent, isOld }: Kit, x: number, width: number): Solid[] => [
  block([x, 4, -DEEP / 2 + 3], [width, TOP - 10, 4], [main[1], main[2], main[2]], 0.5),
  // The upright boards: one at each end, and others between them.
  ...along(Math.max(1, Math.round(width / 62)) + 1, width + 62)
    .map((at) => Math.max(-width / 2 + 4, Math.min(width / 2 - 4, at)))
    .map((at) => block([x + at, 0, 0], [8, TOP - 4, DEEP], main, 1.5)),
  block([x, 8, 0], [width - 4, 5, DEEP - 3], trim, 1),
  block([x, 44, 0], [width - 4, 4, DEEP - 3], trim, 1),
  ...(isOld
    ? []
    : along(Math.round(width / 32), width - 20).flatMap((at, i) =>
        i % 3 === 2
          ? [prop('pot-of-food', x + at, 48, 10, 24), prop('basket', x + at, 13, 10, 28)]
          : [
              drum([x + at, 13, 8], 12, 22, i % 2 ? trim : accent, 14),
              drum([x + at, 48, 8], 8, 22, i % 2 ? accent : main, 10),
              drum([x + at, 70, 8], 8, 4, trim),
            ],
      )),
];

/** Wide drawers without handles, and a narrow strip below the board. */
const smooth = ({ main, trim, accent }: Kit, x: number, width: number): Solid[] => [
  block([x, 0, -4], [width, 10, DEEP - 10], [accent[1], accent[2], accent[2]], 0.5),
  block([x, 9, 0], [width, TOP - 14, DEEP], main, 1),
  block([x, TOP - 11, DEEP / 2], [width, 4, 1], trim, 0.5),
  ...along(Math.max(1, Math.round(width / 74)), width).flatMap((at, _, all) =>
    [12, 45].map((y) =>
      block([x + at, y, DEEP / 2], [width / all.length - 2.5, 30, 2], [main[0], main[1], main[1]], 1),
    ),
  ),
];

const fronts = { framed: framedDoors, open: openShelves, smooth };

/** A row of lower cupboards. `gaps` leave room for a stove, each with its middle and width. */
export const counter =
  (kind: keyof typeof fronts, width: number, gaps: readonly (readonly [number, number])[] = []): Build =>
  (kit) => {
    const ends = [-width / 2, ...gaps.flatMap(([x, wide]) => [x - wide / 2, x + wide / 2]), width / 2];
    return ends
      .flatMap((from, i) => (i % 2 === 0 ? [[from, ends[i + 1]!] as const] : []))
      .flatMap(([from, to]) => {
        const [middle, wide] = [(from + to) / 2, to - from];
        return [
          ...fronts[kind](kit, middle, wide),
          worktop(middle, wide, kind === 'open' ? kit.trim : kit.accent),
        ];
      });
  };

const plates = (x: number, y: number, width: number, { main, accent, trim }: Kit): Solid[] =>
  along(Math.round(width / 13), width).map((at, i) =>
    i % 4 === 3
      ? drum([x + at, y, 4], 4, 13, trim, 5)
      : block([x + at, y, 2], [3, 20, 20], i % 2 ? accent : [main[0], main[0], main[1]], 9),
  );

/** What hangs above the counter; its lower edge is at 0. */
export const cupboard = {
  framed:
    (width: number, height = 78): Build =>
    (kit) => [
      block([0, 0, 17], [width, height, 34], kit.main, 1),
      block([0, height, 18], [width + 8, 7, 40], kit.main, 2),
      ...along(Math.round(width / 42), width).flatMap((x, i, all) => {
        const wide = width / all.length;
        const isGlazed = i % 2 === 1 || all.length === 1;
        return [
          block([x, 3, 34], [wide - 3, height - 6, 2], kit.main, 1.5),
          block(
            [x, 10, 35.5],
            [wide - 14, height - 20, 1],
            isGlazed && !kit.isOld ? glassy : [kit.main[0], kit.main[0], kit.main[1]],
            1.5,
          ),
          ...(isGlazed && !kit.isOld ? [prop('teacup-without-handle', x, 14, 37, 17)] : []),
          ball([x + (i % 2 ? -1 : 1) * (wide / 2 - 6), 12, 36], 2.2, kit.trim),
        ];
      }),
    ],
  shelves:
    (width: number, height = 78): Build =>
    (kit) =>
      [0, height / 2].flatMap((y) => [
        block([0, y, 14], [width, 5, 28], kit.main, 1),
        ...[-1, 1].map((side) => block([side * (width / 2 - 12), y - 12, 8], [4, 13, 16], kit.trim, 1)),
        ...(kit.isOld ? [] : plates(0, y + 5, width - 12, kit)),
      ]),
  smooth:
    (width: number, height = 78): Build =>
    (kit) => [
      block([0, 0, 17], [width, height, 34], kit.main, 1),
      ...along(Math.round(width / 64), width).map((x, _, all) =>
        block(
          [x, 3, 34],
          [width / all.length - 2, height - 4, 2],
          [kit.main[0], kit.main[1], kit.main[1]],
          1,
        ),
      ),
      block([0, -2, 20], [width - 8, 3, 20], kit.isOld ? kit.trim : ['#fffbe0', '#ffe89a', '#f2bc55'], 1),
      ...(kit.isOld ? [] : [glow([0, -6, 34], width * 0.42)]),
    ],
};

/**
 * The sides of a hood, which lead the smoke to its flue: height, width and depth of their lower and upper
 * edges. As a box, they would throw a box's shadow.
 */
export const slopes = (
  [light, base, deep]: Paint,
  [low, wide, far]: Point,
  [high, narrow, near]: Point,
): Solid => ({
  at: [0, low, far / 2],
  size: [wide, high - low, far - 1],
  isDrawing: true,
  draw({ ink, to }) {
    const area = (...corners: Point[]) => polygon(corners.map((corner) => to(...corner)));
    const seam = (side: number) =>
      polygon([to((side * wide) / 2, low, far), to((side * narrow) / 2, high, near)]);
    return [
      ...[-0.5, 0.5].map((side) =>
        path(
          area(
            [side * wide, low, 1],
            [side * wide, low, far],
            [side * narrow, high, near],
            [side * narrow, high, 1],
          ),
          { fill: side < 0 ? light : deep },
        ),
      ),
      path(
        area(
          [-wide / 2, low, far],
          [wide / 2, low, far],
          [narrow / 2, high, near],
          [-narrow / 2, high, near],
        ),
        { fill: ink.across(light, base, base) },
      ),
      path([-0.5, 0.5].map(seam).join(''), { stroke: deep, thick: 1.6, opacity: 0.4 }),
    ].join('');
  },
});

const burners = (y: number): Solid[] =>
  [-14, 14].flatMap((x) => [-13, 13].map((z) => drum([x, y, z], 10, 1.6, black)));

export const kitchen = {
  'stove/range': ({ main, trim, accent, isOld }) => [
    block([0, 0, -2], [62, 8, DEEP - 8], black, 1),
    block([0, 7, 0], [66, TOP - 9, DEEP], main, 2),
    block([0, TOP - 4, 0], [68, 5, DEEP + 4], black, 1.5),
    ...burners(TOP + 1),
    block([0, 70, DEEP / 2], [62, 12, 3], trim, 1),
    ...along(4, 54).map((x) => ball([x, 73, DEEP / 2 + 3], 3, accent)),
    block([0, 14, DEEP / 2], [58, 50, 3], main, 2),
    block([0, 24, DEEP / 2 + 3], [38, 24, 1], isOld ? black : ['#ffe7a0', '#f9a54a', '#d4622f'], 3),
    block([0, 56, DEEP / 2 + 3], [50, 4, 4], trim, 1.8),
    ...(isOld ? [] : [prop('pot-of-food', -14, TOP + 3, 2, 26), glow([0, 36, DEEP / 2 + 6], 34, '#ffb45a')]),
  ],
  'stove/tiled': ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [68, TOP, DEEP], main, 2),
    ...along(4, 64).flatMap((x, i) =>
      [2, 18, 34, 50, 66].map((y, k) =>
        block([x, y, DEEP / 2], [14.5, 14.5, 1.5], (i + k) % 2 ? accent : [main[0], main[0], main[1]], 1),
      ),
    ),
    block([0, TOP - 2, 0], [74, 6, DEEP + 6], black, 1.5),
    ...burners(TOP + 4),
    block([0, 20, DEEP / 2 + 1], [42, 42, 3], black, 5),
    block([0, 27, DEEP / 2 + 4], [26, 24, 1], isOld ? black : ['#ffe7a0', '#f9a54a', '#d4622f'], 6),
    ball([15, 37, DEEP / 2 + 4], 3, trim),
    ...(isOld ? [] : [prop('teapot', 12, TOP + 5, 4, 26), glow([0, 40, DEEP / 2 + 8], 38, '#ffb45a')]),
  ],
  'stove/glass': ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [66, TOP - 4, DEEP], main, 1.5),
    block([0, TOP - 4, 0], [68, 5, DEEP + 4], black, 1.5),
    ...[-14, 14].map((x) =>
      drum([x, TOP + 1, 4], 10, 0.6, isOld ? black : ['#ff9a80', '#f0604c', '#b83b35']),
    ),
    block([0, 12, DEEP / 2], [60, 52, 3], black, 3),
    block([0, 20, DEEP / 2 + 3], [48, 32, 1], isOld ? black : ['#ffe7a0', '#f9b45a', '#d4722f'], 3),
    block([0, 57, DEEP / 2 + 4], [54, 3.5, 4], trim, 1.6),
    block([0, 69, DEEP / 2], [60, 10, 2], accent, 1),
    ...(isOld ? [] : [prop('cooking', 12, TOP + 1, 4, 22)]),
  ],
  'hood/dome': ({ main, trim }) => [
    block([0, 0, 24], [76, 8, 48], trim, 2),
    drum([0, 8, 22], 36, 42, main, 13),
    drum([0, 50, 22], 13, 110, main),
    drum([0, 48, 22], 15, 5, trim),
  ],
  'hood/mantel': ({ main, trim, accent }) => [
    block([0, 0, 26], [84, 12, 52], trim, 2),
    slopes(main, [12, 78, 46], [72, 40, 27]),
    block([0, 72, 14], [40, 88, 26], main, 1),
    block([0, 70, 14], [46, 6, 30], accent, 2),
    ...along(4, 74).map((x, i) => prop(i % 2 ? 'amphora' : 'garlic', x, 12, 50, 15)),
  ],
  'hood/box': ({ main, trim }) => [
    block([0, 0, 24], [72, 7, 48], trim, 1),
    block([0, 7, 22], [68, 24, 42], main, 1),
    block([0, 31, 16], [28, 129, 26], main, 1),
    block([0, 2, 49], [50, 2, 1], ['#fffbe0', '#ffe89a', '#f2bc55'], 0.5),
  ],
  'fridge/round': ({ main, trim, isOld }) => [
    ...[-24, 24].map((x) => drum([x, 0, 14], 4, 8, trim)),
    block([0, 7, 0], [74, 168, 62], main, 13),
    block([0, 62, 29], [52, 2.5, 4], [main[2], main[2], main[2]], 0.5),
    block([26, 76, 32], [4, 34, 4], trim, 2),
    block([26, 30, 32], [4, 22, 4], trim, 2),
    block([-14, 148, 31], [24, 6, 2], trim, 2),
    ...(isOld ? [] : [prop('red-heart', -16, 118, 34, 9), prop('memo', -12, 96, 34, 18)]),
  ],
  'fridge/wooden': ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [82, 180, 60], main, 2),
    block([0, 178, 0], [92, 8, 68], main, 3),
    ...[12, 94].flatMap((y) => [
      block([0, y, 30], [70, y > 50 ? 76 : 74, 3], main, 2),
      block([0, y + 10, 32], [50, 54, 1.5], [main[0], main[0], main[1]], 2),
      ...[-1, 1].map((side) => block([side * 32, y + 34, 33], [10, 5, 2], trim, 1)),
    ]),
    ...(isOld ? [] : [prop('pear', -20, 186, 4, 20), prop('bread', 10, 186, 2, 26)]),
    block([0, 120, 33], [20, 12, 1.5], accent, 2),
  ],
  'fridge/double': ({ main, trim, accent, isOld }) => [
    block([0, 0, -2], [84, 8, 50], black, 1),
    block([0, 7, 0], [88, 178, 60], main, 2),
    ...[-1, 1].flatMap((side) => [
      block([side * 22, 60, 30], [42, 122, 3], main, 2),
      block([side * 5, 80, 33], [3.5, 70, 4], trim, 1.6),
    ]),
    block([0, 10, 30], [86, 47, 3], main, 2),
    block([0, 46, 33], [70, 3.5, 4], trim, 1.6),
    block([-23, 118, 32], [20, 28, 1.5], accent, 2),
    ...(isOld ? [] : [block([-23, 132, 33.5], [14, 9, 0.6], glassy, 1)]),
  ],
  /** Sinks stand on a counter, so what is below 0 lies in front of its doors. */
  'sink/belfast': ({ main, trim }) => [
    block([0, -24, 5], [64, 26, 54], main, 4),
    block([0, 1.5, 5], [54, 0.8, 42], [main[1], main[2], main[2]], 0.3),
    drum([0, 1, -18], 2.4, 26, trim),
    block([0, 25, -9], [4, 4, 20], trim, 1.8),
    ...[-9, 9].map((x) => drum([x, 1, -18], 2.6, 9, trim)),
  ],
  'sink/copper': ({ main, trim }) => [
    drum([0, -1, 2], 27, 3.5, main),
    drum([0, 2.2, 2], 22, 0.5, [main[2], main[2], main[2]]),
    drum([0, 0, -24], 2.4, 34, trim),
    block([0, 32, -14], [4, 4, 22], trim, 1.8),
    drum([0, 25, -4], 2, 8, trim),
    prop('soap', 34, 0, 6, 13),
  ],
  'sink/double': ({ main, trim, accent }) => [
    block([0, -0.5, 0], [78, 3, 44], main, 1),
    ...[-18, 18].map((x) => block([x, 2.5, 0], [32, 0.5, 34], [main[1], main[2], main[2]], 0.2)),
    drum([0, 2, -18], 2.2, 40, trim),
    block([0, 41, -10], [3.6, 3.6, 18], trim, 1.6),
    drum([0, 28, -2], 3, 13, accent),
  ],
  'coffeeMaker/machine': ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [44, 6, 34], trim, 2),
    block([0, 6, -9], [44, 28, 16], main, 3),
    block([0, 30, 0], [46, 13, 34], main, 3),
    drum([-10, 22, 8], 3.4, 8, trim),
    drum([10, 22, 8], 3.4, 8, trim),
    ball([0, 34, 17], 3, accent),
    ...(isOld ? [] : [prop('hot-beverage', -10, 6, 8, 13), prop('teacup-without-handle', 8, 43, 0, 10)]),
  ],
  'coffeeMaker/moka': ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 13, 16, main, 10),
    drum([0, 16, 0], 10, 3, trim),
    drum([0, 19, 0], 10, 17, main, 14),
    drum([0, 36, 0], 14, 5, main, 3),
    ball([0, 40, 0], 3, accent),
    block([17, 20, 0], [5, 15, 4], accent, 2),
    ...(isOld ? [] : [prop('hot-beverage', -25, 0, 8, 15)]),
  ],
  'coffeeMaker/siphon': ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 15, 4, trim),
    drum([-13, 4, 0], 1.8, 42, trim),
    ball([0, 8, 0], 11, isOld ? main : accent, 0.9),
    drum([0, 26, 0], 8, 19, isOld ? main : glassy, 10),
    drum([0, 27, 0], 7.5, 10, main, 8.5),
    ...(isOld ? [] : [prop('hot-beverage', 24, 0, 8, 14)]),
  ],
  'utensils/jar': ({ main, trim, accent }) => [
    drum([0, 0, 0], 9, 20, main, 10),
    ...[-6, 0, 6].map((x, i) => block([x, 16, 0], [2.4, 22 + i * 3, 2.4], trim, 1)),
    ...[-6, 0, 6].map((x, i) => ball([x, 36 + i * 3, 0], 4.4, i % 2 ? accent : trim, 1.2)),
  ],
  'utensils/knives': ({ main, trim, accent }) => [
    block([0, 0, 0], [26, 24, 14], main, 2),
    ...along(4, 22).map((x, i) => block([x, 23, 0], [3.6, 12 + (i % 2) * 4, 4], i % 2 ? trim : accent, 1.4)),
    block([26, 0, -4], [22, 34, 3], trim, 3),
  ],
  'utensils/mixer': ({ main, trim, accent }) => [
    block([0, 0, 0], [38, 6, 24], main, 3),
    block([13, 5, 0], [12, 26, 16], main, 4),
    block([-1, 28, 0], [44, 15, 18], main, 7),
    drum([-9, 6, 0], 9, 17, trim, 14),
    ball([22, 32, 0], 3.4, accent),
  ],
} satisfies Builds;
