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
import { disc, group, path } from '#tools/art/ui/draw';

/** A storey or an annexe: its middle and height above the ground, then width, height and depth. */
interface Storey {
  x: number;
  y: number;
  z?: number;
  size: readonly [width: number, height: number, depth: number];
  /** The places of the windows, from the middle of the storey. */
  windows: readonly number[];
}

const FIRST: Storey = { x: 0, y: 0, size: [300, 148, 120], windows: [-96, 96] };
const SECOND: Storey = { x: -34, y: 148, z: -18, size: [206, 112, 84], windows: [-66, 0, 66] };
const LEFT: Storey = { x: -224, y: 0, z: -8, size: [150, 112, 100], windows: [] };
const RIGHT: Storey = { x: 238, y: 0, z: -4, size: [178, 122, 108], windows: [-42, 42] };

const water: Paint = ['#c9f3f7', '#7fd3e2', '#4ba9c6'];
const light: Paint = ['#fffbe0', '#ffdf8a', '#f0a24a'];

/** A window, which is small to keep out the heat. */
const opening = (x: number, y: number, z: number, trim: Paint, isPointed: boolean): Solid =>
  card([x, y, z], 40, 56, (ink) => {
    const arch = (half: number, high: number) =>
      isPointed
        ? `M${-half} 0V${-high * 0.55}Q${-half} ${-high * 0.85} 0 ${-high}Q${half} ${-high * 0.85} ${half} ${-high * 0.55}V0Z`
        : `M${-half} 0V${-high + half}A${half} ${half} 0 0 1 ${half} ${-high + half}V0Z`;
    return (
      path(arch(19, 54), { fill: trim[1] }) +
      path(arch(13, 46), { fill: ink.down('#5b4470', '#8a5a72', light[1]) }) +
      path('M0 0V-44M-12 -20H12', { stroke: trim[2], thick: 2.4 })
    );
  });

/** The upper end of a storey in each style. */
const crowns: Record<'clay' | 'white' | 'rose', (storey: Storey, kit: Kit) => Solid[]> = {
  /** Clay with protruding beams, and a rim worn by the wind. */
  clay: ({ x, y, z = 0, size: [width, height, depth] }, { main, trim }) => [
    ...along(Math.round(width / 38), width - 20).map((dx) =>
      block([x + dx, y + height - 28, z + depth / 2 + 6], [9, 9, 14], trim, 2),
    ),
    block([x, y + height, z + depth / 2 - 6], [width + 4, 12, 14], main, 5),
    ...[-1, 1].map((side) =>
      block([x + side * (width / 2 - 8), y + height, z + depth / 2 - 6], [24, 22, 16], main, 8),
    ),
  ],
  white: ({ x, y, z = 0, size: [width, height, depth] }, { main, trim, accent }) => [
    block([x, y + height, z], [width + 10, 8, depth + 8], trim, 2),
    // A dome of five rings.
    ...[0, 1, 2, 3, 4].map((i) => {
      const r = Math.min(width * 0.3, 58);
      return drum(
        [x, y + height + 8 + i * r * 0.19, z],
        r * Math.sqrt(1 - (i * 0.2) ** 2),
        r * 0.2,
        accent,
        r * Math.sqrt(Math.max(0.02, 1 - ((i + 1) * 0.2) ** 2)),
      );
    }),
    ball([x, y + height + 8 + Math.min(width * 0.3, 58) * 0.95, z], 6, trim),
    ...[-1, 1].map((side) =>
      drum([x + side * (width / 2 - 8), y + height + 8, z + depth / 2 - 8], 7, 20, main, 2),
    ),
  ],
  rose: ({ x, y, z = 0, size: [width, height, depth] }, { trim, accent }) => [
    block([x, y + height, z], [width + 8, 7, depth + 6], trim, 2),
    ...along(Math.round(width / 26), width).flatMap((dx, i) => [
      block([x + dx, y + height + 7, z + depth / 2 - 4], [16, 15, 8], i % 2 ? trim : accent, 2),
    ]),
  ],
};

const storey =
  (style: keyof typeof crowns, part: Storey): Build =>
  (kit) => {
    const {
      x,
      y,
      z = 0,
      size: [width, height, depth],
      windows,
    } = part;
    const front = z + depth / 2;
    const isPointed = style !== 'clay';
    return [
      block([x, y, z], [width, height, depth], kit.main, style === 'clay' ? 5 : 2),
      ...(style === 'rose'
        ? [block([x, y + height * 0.5, front + 0.5], [width - 6, 9, 1.5], kit.accent, 0.5)]
        : []),
      ...(style === 'clay' && y === 0 ? [block([x, y, z], [width + 8, 14, depth + 8], kit.accent, 5)] : []),
      ...windows.map((dx) => opening(x + dx, y + height * 0.36, front + 3, kit.trim, isPointed)),
      ...crowns[style](part, kit),
    ];
  };

const DOOR = [0, 0, 62] as const;

const door =
  (draw: (kit: Kit) => string): Build =>
  (kit) => [
    card([...DOOR], 76, 112, (ink) =>
      [
        path('M-38 0V-70A38 38 0 0 1 38 -70V0Z', { fill: kit.trim[1] }),
        path('M-30 0V-70A30 30 0 0 1 30 -70V0Z', { fill: ink.down(kit.main[0], kit.main[1], kit.main[2]) }),
        draw(kit),
      ].join(''),
    ),
    block([0, 0, 74], [96, 7, 22], kit.trim, 2),
  ];

const balcony =
  (post: (x: number, kit: Kit) => Solid[], extra: (kit: Kit) => Solid[] = () => []): Build =>
  (kit) => [
    block([-34, 150, 46], [224, 6, 30], kit.trim, 2),
    ...along(12, 216).flatMap((x) => post(x - 34, kit)),
    block([-34, 186, 58], [224, 6, 6], kit.main, 2),
    ...extra(kit),
  ];

const stripes = (
  x: number,
  y: number,
  z: number,
  width: number,
  depth: number,
  { main, accent, trim }: Kit,
): Solid[] => [
  ...along(Math.round(width / 16), width).flatMap((dx, i) => [
    block([x + dx, y, z], [16.5, 5, depth], i % 2 ? main : accent, 1),
    block([x + dx, y - 12, z + depth / 2], [16, 15, 2], i % 2 ? main : accent, 5),
  ]),
  block([x, y + 3, z - depth / 2 + 2], [width, 6, 6], trim, 2),
];

/** Where the fountain's pots stand, and their heights. */
const risingPots = [
  [-68, 44],
  [-34, 67],
  [0, 90],
] as const;

/** A rolled carpet that lies with its end towards the viewer. */
const rolled = (x: number, y: number, paint: Paint): Solid[] => [
  block([x, y, 8], [26, 26, 44], paint, 12),
  card(
    [x, y, 31],
    26,
    26,
    () =>
      disc(0, -13, 12, { fill: paint[1], stroke: paint[0], thick: 2 }) +
      path('M0 -13Q3 -17 5 -13Q5 -7 -1 -7Q-8 -8 -7 -15Q-5 -21 2 -21Q10 -19 9 -11', {
        stroke: paint[2],
        thick: 2,
      }),
  ),
];

export const builds: Builds = {
  clayFloor: storey('clay', FIRST),
  // The white style would put a dome where the second storey stands.
  whiteFloor: storey('rose', FIRST),
  roseFloor: storey('rose', FIRST),
  clayLeft: storey('clay', LEFT),
  whiteLeft: storey('white', LEFT),
  roseLeft: storey('rose', LEFT),
  clayRight: storey('clay', RIGHT),
  whiteRight: storey('white', RIGHT),
  roseRight: storey('rose', RIGHT),
  claySecond: storey('clay', SECOND),
  whiteSecond: storey('white', SECOND),
  roseSecond: storey('rose', SECOND),

  /** The stairs along the left annexe, up to its roof. */
  stairs: ({ main, trim, accent }) => [
    ...along(7, 146).map((x, i) => block([-224 + x, 0, 62], [21, 14 + i * 15.5, 34], main, 1.5)),
    ...along(7, 146).map((x, i) => block([-224 + x, 14 + i * 15.5, 62], [21, 2, 35], accent, 0.8)),
    ...[0, 3, 6].map((i) => drum([-224 + along(7, 146)[i]!, 14 + i * 15.5, 78], 2.6, 34, trim)),
  ],
  archedDoor: door(({ trim, accent }) =>
    [
      path('M0 0V-100M-30 -66H30', { stroke: trim[2], thick: 3 }),
      ...[-8, 8].map((x) => `<circle cx="${x}" cy="-40" r="3.4" fill="${accent[1]}"/>`),
      ...[-15, 15].map((x) =>
        path(`M${x - 8} -8V-54H${x + 8}V-8Z`, { stroke: trim[2], thick: 1.8, opacity: 0.6 }),
      ),
    ].join(''),
  ),
  studdedDoor: door(({ accent }) =>
    [-20, -7, 7, 20]
      .flatMap((x) =>
        [-14, -32, -50, -68].map((y) => `<circle cx="${x}" cy="${y}" r="2.8" fill="${accent[0]}"/>`),
      )
      .join(''),
  ),
  latticeDoor: door(({ accent }) =>
    path('M-28 -10L28 -50M-28 -40L24 -78M28 -10L-28 -50M28 -40L-24 -78M-28 -66L-10 -80M28 -66L10 -80', {
      stroke: accent[1],
      thick: 3,
    }),
  ),
  woodenBalcony: balcony(
    (x, { main }) => [block([x, 156, 58], [5, 30, 4], main, 1)],
    ({ accent }) =>
      [-110, -34, 42].map((x, i) =>
        leaves(x, 184, 62, 17, ['#b8e06a', '#7dbb45', '#4b8a3a'], [accent[0], accent[1]], i),
      ),
  ),
  whiteBalcony: balcony((x, { main, trim }) => [
    drum([x, 156, 58], 5, 15, main, 3),
    drum([x, 171, 58], 3, 15, trim, 5),
  ]),
  ironBalcony: balcony(
    (x, { main }) => [drum([x, 156, 58], 1.8, 30, main)],
    ({ accent, trim }) => [
      block([-80, 158, 62], [70, 40, 2], accent, 3),
      block([-80, 168, 64], [70, 8, 1], trim, 1),
    ],
  ),
  awning: (kit) => [
    ...[-1, 1].map((side) => drum([side * 62, 0, 104], 2.8, 116, kit.trim)),
    ...stripes(0, 116, 84, 140, 46, kit),
  ],

  slabs: ({ main, trim, accent }) =>
    along(4, 250).flatMap((z, row) =>
      along(11, 880 - Math.abs(row - 1.5) * 40).map((x, i) =>
        block(
          [x + (row % 2) * 12, 0, z],
          [74, 2.4, 56],
          (i * 5 + row * 3) % 8 === 0 ? accent : (i + row) % 3 ? main : [main[0], main[0], trim[0]],
          1.5,
        ),
      ),
    ),
  /** Pots for the fountain, each taller than the one before. The water rises from the last, in the middle. */
  risingPots: ({ main, accent }) =>
    risingPots.flatMap(([x, high], i) => [
      drum([x, 0, 0], 14, high, i > 1 ? accent : main, 22),
      drum([x, high, 0], 17, 0.6, water),
    ]),
  /** Once the fountain runs, the water falls from pot to pot into the basin. */
  potFalls: () =>
    risingPots.map(([x, high], i) => {
      const fall = (d: string) =>
        path(d, { stroke: water[1], thick: 11 }) + path(d, { stroke: water[0], thick: 4 });
      return i
        ? card([x - 18, high - 23, 24], 22, 27, () => fall('M9 -23Q-5 -25 -5 -11V-2'))
        : card([x + 13, 0, 24], 22, 48, () => fall('M0 -46V0'));
    }),
  flowerJars: ({ main, trim, accent }) =>
    [
      [-18, 30, 0],
      [20, 42, -6],
    ].flatMap(([x, h, z], i) => [
      drum([x!, 0, z!], h! * 0.3, h! * 0.6, i ? main : trim, h! * 0.48),
      drum([x!, h! * 0.6, z!], h! * 0.48, h! * 0.4, i ? main : trim, h! * 0.3),
      leaves(
        x!,
        h! - 4,
        z! + 2,
        h! * 0.75,
        ['#b8e06a', '#7dbb45', '#4b8a3a'],
        [accent[0], accent[1], accent[0]],
        i + 3,
      ),
    ]),
  fireBowl: ({ main, trim }) => [
    ...[-11, 11].map((x) => drum([x, 0, 0], 3, 62, trim)),
    drum([0, 58, 0], 13, 16, main, 28),
    prop('fire', 0, 68, 5, 42),
    glow([0, 88, 10], 110),
  ],
  lanternTree: ({ main, trim, accent }) => [
    drum([0, 0, 0], 18, 7, trim),
    drum([0, 7, 0], 4, 128, main),
    block([0, 128, 0], [74, 5, 5], main, 2),
    ...[-32, 0, 32].flatMap((x, i) => [
      drum([x, 98 - (i % 2) * 14, 4], 10, 18, accent, 12),
      drum([x, 116 - (i % 2) * 14, 4], 12, 8, trim, 3),
      glow([x, 106 - (i % 2) * 14, 10], 46),
    ]),
  ],
  potRack: ({ main, trim, accent }) => [
    ...legs(84, 34, 124, main),
    ...[26, 66, 106].flatMap((y, row) => [
      block([0, y, 0], [84, 5, 34], main, 1),
      ...along(3, 74).map((x, i) =>
        drum([x, y + 5, 4], 7 + ((i + row) % 2) * 2, 19, (i + row) % 2 ? trim : accent, 4),
      ),
    ]),
  ],
  clothRack: ({ main, trim, accent }) => [
    ...[-38, 38].map((x) => drum([x, 0, 0], 4, 128, main)),
    block([0, 124, 0], [92, 6, 6], main, 2),
    ...[-26, 0, 26].map((x, i) =>
      block([x, 40 + i * 9, 3], [24, 84 - i * 9, 4], [trim, accent, main][i]!, 4),
    ),
  ],
  /** Rolled carpets in a heap, and one that hangs behind them. */
  carpetRack: ({ main, trim, accent }) => [
    ...[-38, 38].map((x) => drum([x, 0, -18], 4, 118, main)),
    block([0, 114, -18], [92, 6, 6], main, 2),
    block([0, 34, -14], [64, 82, 3], accent, 1),
    card(
      [0, 34, -11],
      64,
      82,
      () =>
        [-62, -36]
          .map((y) => path(`M0 ${y - 11}L16 ${y}L0 ${y + 11}L-16 ${y}Z`, { fill: trim[1] }))
          .join('') + path('M-30 -79H30M-30 -19H30', { stroke: main[0], thick: 4 }),
    ),
    ...rolled(-27, 0, trim),
    ...rolled(0, 0, accent),
    ...rolled(27, 0, main),
    ...rolled(-13.5, 23, main),
    ...rolled(13.5, 23, trim),
  ],
  stall: ({ main, trim, accent }) => [
    ...[-1, 1].flatMap((side) => [-30, 30].map((z) => drum([side * 78, 0, z], 4, 142, trim))),
    block([0, 0, 8], [150, 60, 44], main, 2),
    ...along(9, 144).map((x, i) =>
      block([x, 4, 31], [14, 48, 2], i % 2 ? main : [main[0], main[0], main[1]], 1),
    ),
    block([0, 60, 8], [164, 6, 56], trim, 2),
    block([0, 36, 34], [150, 18, 1.5], accent, 5),
  ],
  stallRoof: (kit) => stripes(0, 0, 6, 176, 92, kit),
  fruit: ({ main }) =>
    [-50, 0, 50].flatMap((x, i) => [
      block([x, 0, 8], [42, 13, 30], main, 2),
      ...[-10, 8].map((dx, k) =>
        prop(
          [
            ['tangerine', 'lemon'],
            ['grapes', 'peach'],
            ['melon', 'red-apple'],
          ][i]![k]!,
          x + dx,
          8,
          14,
          26,
        ),
      ),
    ]),
  teapots: ({ main, trim }) => [
    prop('teapot', -50, 0, 10, 34),
    drum([-12, 0, 4], 9, 26, main, 5),
    ball([-12, 26, 4], 4, trim),
    prop('amphora', 18, 0, 10, 38),
    prop('diya-lamp', 54, 0, 10, 28),
  ],
  spices: ({ main, trim, accent }) =>
    along(5, 140).flatMap((x, i) => [
      drum([x, 0, 6], 13, 11, main, 15),
      drum([x, 11, 6], 13, 15, [trim, accent, ['#c4e67c', '#93cd5e', '#5fa24a'] as Paint][i % 3]!, 1),
    ]),
  roundBed: ({ main, trim, accent }) => [
    drum([0, 0, 0], 88, 9, trim),
    drum([0, 8, 0], 84, 5, main),
    block([54, 12, -22], [46, 12, 30], accent, 6),
  ],

  dune: ({ main }) => [
    card([0, 0, 0], 700, 90, (ink) =>
      path('M-420 20Q-240 -90 -60 -50T330 20Z', { fill: ink.down(main[0], main[1], '#d98f66') }),
    ),
  ],
  ruinedHouse: ({ main, trim, accent }) => [
    block([0, 0, 0], [300, 112, 110], main, 8),
    block([-90, 112, 0], [96, 30, 100], main, 10),
    block([104, 112, 0], [60, 14, 100], main, 7),
    card([20, 0, 57], 70, 92, () => path('M-30 0V-60Q-26 -88 2 -86Q30 -84 30 -54V0Z', { fill: '#5a4250' })),
    card([-96, 46, 57], 44, 40, () => path('M-20 0V-30L-4 -38L18 -30V0Z', { fill: '#5a4250' })),
    ...[-140, 96, 140].map((x, i) => block([x, 0, 70 + i * 6], [44, 20 + i * 5, 30], accent, 8)),
    ...[-20, 30].map((x) => block([x, 108, 10], [9, 40, 9], trim, 2)),
    card([96, 30, 57], 70, 70, () =>
      path('M-20 0L-8 -20L-22 -36L0 -60M-8 -20L14 -30', { stroke: trim[2], thick: 4 }),
    ),
  ],
  well: ({ main, trim }) => [
    drum([0, 0, 0], 56, 46, main, 52),
    drum([0, 46, 0], 42, 0.6, ['#5a4250', '#40303e', '#2c2030']),
    ...[-1, 1].map((side) => block([side * 50, 0, 0], [9, 122, 9], trim, 2)),
    block([0, 118, 0], [130, 9, 12], trim, 2),
    prop('bucket', 14, 74, 6, 30),
    drum([14, 98, 4], 1, 22, trim),
  ],
  oldCounter: ({ main, trim, accent }) => [
    block([0, 0, 0], [150, 50, 46], main, 3),
    ...along(7, 140).map((x, i) => block([x, 2 + (i % 3) * 3, 24], [17, 42, 2], i % 2 ? main : trim, 1)),
    block([6, 50, 2], [160, 6, 54], accent, 2),
    block([-72, 0, -20], [8, 128, 8], trim, 2),
    block([74, 0, -20], [8, 92, 8], trim, 2),
    card([-30, 76, -14], 110, 50, () =>
      path('M-44 -46Q0 -16 56 -34L40 0Q0 -8 -40 -12Z', { fill: accent[1] }),
    ),
  ],
  bigCactus: ({ main, trim, accent }) => [
    drum([0, 0, 0], 44, 50, trim, 56),
    card([0, 46, 4], 150, 190, (ink) =>
      group(
        {},
        path('M0 0V-150M-6 -60H-48V-112M6 -84H46V-138', { stroke: main[2], thick: 46 }),
        path('M0 0V-150M-6 -60H-48V-112M6 -84H46V-138', { stroke: ink.across(main[0], main[1]), thick: 37 }),
      ),
    ),
    prop('hibiscus', 0, 206, 8, 40),
    ball([-48, 168, 8], 10, accent),
  ],
};
