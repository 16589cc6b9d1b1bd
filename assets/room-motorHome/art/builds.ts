import type { Paint } from '#assets/rooms/art/paints';
import { handDrum } from '#tools/art/rooms/builds/instruments';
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
  withoutShadow,
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { wheel } from '#tools/art/rooms/builds/vehicles';
import { box, disc, group, type Ink, oval, path, starPath } from '#tools/art/ui/draw';

const leaf: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];
const AXLES = [-255, 245];

// The van seen from its open side, in centimetres from the middle of its foot: the outline with the arches
// over the wheels, and the opening through which the room inside is visible.
const ARCH = 'A46 46 0 0 0';
const BODY = `M-392 -32V-94Q-388 -126 -354 -142L-320 -190Q-308 -206 -282 -206H340Q372 -206 372 -174V-32H291${ARCH} 199 -32H-209${ARCH} -301 -32Z`;
const ROOM = { left: -205, right: 336, floor: 58, top: 182 };
const OPENING = `M${ROOM.left} -${ROOM.floor}H${ROOM.right}V-${ROOM.top - 12}Q${ROOM.right} -${ROOM.top} ${ROOM.right - 12} -${ROOM.top}H${ROOM.left + 12}Q${ROOM.left} -${ROOM.top} ${ROOM.left} -${ROOM.top - 12}Z`;

/** A drawing over the whole van. */
const onVan = (z: number, draw: (ink: Ink) => string): Solid => card([0, 0, z], 790, 214, draw);

const paint =
  (draw: (kit: Kit, ink: Ink) => string): Build =>
  (kit) => [
    onVan(6, (ink) =>
      group(
        {},
        group(
          { clip: ink.clip(`<path d="${BODY}${OPENING}" clip-rule="evenodd"/>`) },
          box(-400, -210, 780, 180, 0, { fill: ink.down(kit.trim[0], kit.trim[1]) }),
          box(-400, -104, 780, 74, 0, { fill: ink.down(kit.main[0], kit.main[1], kit.main[2]) }),
          draw(kit, ink),
        ),
        path(OPENING, { stroke: kit.trim[2], thick: 5 }),
        path('M-342 -132L-310 -184Q-306 -190 -296 -190H-234V-118H-346Z', {
          fill: kit.isOld ? '#a9a796' : ink.down('#e6f8fb', '#8fcde0'),
          stroke: kit.accent[0],
          thick: 6,
        }),
        path('M-222 -38V-194M-346 -104H-222', { stroke: kit.main[2], thick: 2.4, opacity: 0.6 }),
        path('M-246 -96H-228', { stroke: '#eef4f5', thick: 5 }),
        disc(-380, -82, 11, { fill: kit.isOld ? kit.trim[1] : warm[0], stroke: '#c3d0d6', thick: 4 }),
        path('M-402 -34H-372M350 -34H384', { stroke: '#c3d0d6', thick: 12 }),
        box(356, -96, 14, 22, 3, { fill: '#e0555a' }),
      ),
    ),
  ];

const daisy = (x: number, y: number, size: number, petal: string): string =>
  Array.from({ length: 6 }, (_, i) =>
    oval(x, y - size * 0.62, size * 0.3, size * 0.44, { fill: petal, move: `rotate(${i * 60} ${x} ${y})` }),
  ).join('') + disc(x, y, size * 0.28, { fill: '#f5c44e' });

/** The wall behind the opening, and a cupboard that reaches 106 cm above the ground. */
const inside =
  (draw: (kit: Kit) => string): Build =>
  (kit) => [
    onVan(-8, (ink) =>
      group(
        { clip: ink.clip(`<path d="${OPENING}"/>`) },
        box(-210, -190, 560, 140, 0, { fill: ink.down(kit.main[0], kit.main[1]) }),
        draw(kit),
        box(-210, -66, 560, 16, 0, { fill: kit.trim[2] }),
        box(122, -102, 108, 44, 3, { fill: ink.down(kit.trim[0], kit.trim[1]) }),
        box(116, -106, 120, 7, 2, { fill: kit.accent[0] }),
        path('M158 -98V-62M194 -98V-62', { stroke: kit.trim[2], thick: 2 }),
        disc(150, -80, 2.6, { fill: kit.accent[1] }),
        disc(202, -80, 2.6, { fill: kit.accent[1] }),
      ),
    ),
  ];

const PANES = [
  [-128, 92],
  [4, 126],
] as const;

const panes =
  (shape: (width: number) => string, bars: (width: number) => string): Build =>
  (kit) =>
    PANES.map(([x, width]) =>
      card([x, 122, -4], width, 50, (ink) =>
        group(
          {},
          path(shape(width), {
            fill: ink.down('#b48ac0', '#f39aa6', '#ffd59a'),
            stroke: kit.main[1],
            thick: 7,
          }),
          path(`M${-width * 0.3} -6L${-width * 0.12} -40M${-width * 0.16} -6L0 -40`, {
            stroke: '#ffffff',
            thick: 4,
            opacity: 0.35,
          }),
          path(bars(width), { stroke: kit.main[0], thick: 4 }),
        ),
      ),
    );

const drapes =
  (draw: (width: number, kit: Kit) => string): Build =>
  (kit) =>
    PANES.map(([x, width]) => card([x, 118, -2], width + 24, 56, () => draw(width, kit)));

const rods =
  (end: (x: number, kit: Kit) => string): Build =>
  (kit) =>
    PANES.map(([x, width]) =>
      card(
        [x, 170, -1],
        width + 40,
        14,
        () =>
          path(`M${-width / 2 - 13} -5H${width / 2 + 13}`, { stroke: kit.main[1], thick: 4.5 }) +
          end(-width / 2 - 14, kit) +
          end(width / 2 + 14, kit),
      ),
    );

const sofa =
  (more: (kit: Kit) => Solid[], round: number): Build =>
  (kit) => [
    block([-20, 58, 0], [212, 14, 6], kit.trim, 2),
    ...along(2, 204).map((x) => block([x - 20, 71, 0], [100, 17, 6], kit.main, round)),
    ...along(2, 204).map((x) => block([x - 20, 88, -4], [100, 28, 4], kit.main, round)),
    ...more(kit),
  ];

const bulbs =
  (bulb: (x: number, y: number, i: number, kit: Kit) => string): Build =>
  (kit) => [
    onVan(20, () => {
      const levelAt = (x: number) => Math.round(-196 + Math.sin(((x + 290) * Math.PI) / 150) ** 2 * 17);
      const line = Array.from({ length: 66 }, (_, i) => -290 + i * 10);
      return (
        path(`M${line.map((x) => `${x} ${levelAt(x)}`).join('L')}`, { stroke: kit.trim[1], thick: 2.6 }) +
        along(13, 650)
          .map((x, i) => bulb(x + 35, levelAt(x + 35), i, kit))
          .join('')
      );
    }),
    ...(kit.isOld ? [] : [-210, -60, 90, 240].map((x) => glow([x, 186, 26], 86))),
  ];

const facingSeats =
  (seat: (kit: Kit) => Solid[]): Build =>
  (kit) =>
    [-1, 1].flatMap((side) => moved(seat(kit), [side * 122, 0, 0], { faces: side < 0 ? 'right' : 'left' }));

const surfboard =
  (draw: (kit: Kit) => string): Build =>
  (kit) => [
    ...[-170, -30].map((x) => block([x, 205, 0], [8, 9, 8], kit.trim, 2)),
    card([-100, 212, 8], 250, 30, (ink) =>
      group(
        {},
        path('M-124 -8Q-100 -22 0 -21Q96 -20 124 -10Q96 0 0 0Q-100 0 -124 -8Z', {
          fill: ink.down(kit.main[0], kit.main[1], kit.main[2]),
        }),
        draw(kit),
      ),
    ),
  ];

const pine = (x: number, height: number, tones: Paint): Solid[] => [
  drum([x, 0, 0], 15, height * 0.4, ['#a8745a', '#7a4b3c', '#53302c'], 10),
  ...[0, 1, 2, 3].map((i) =>
    card([x, height * (0.2 + i * 0.19), 4 + i], height * 0.56, height * 0.4, (ink) => {
      const half = height * (0.27 - i * 0.05);
      return path(
        `M0 ${-height * 0.34}L${half} ${height * 0.02}L${half * 0.55} ${-height * 0.02}L${half * 0.2} ${height * 0.03}L${-half * 0.25} ${-height * 0.02}L${-half * 0.6} ${height * 0.03}L${-half} ${height * 0.01}Z`,
        { fill: ink.down(tones[0], tones[1], tones[2]) },
      );
    }),
  ),
];

export const builds: Builds = {
  pines: ({ main }) => [...pine(-70, 330, main), ...pine(50, 420, main)],
  wheels: ({ main }) => AXLES.map((x) => wheel([x, 0, -2], 37, main)),
  whiteWalls: ({ main, trim }) =>
    AXLES.flatMap((x) => [
      wheel([x, 0, -2], 37, trim),
      wheel([x, 11, -1], 26, main, 0, trim),
      ball([x, 31, 0], 5, trim),
    ]),
  flowerWheels: ({ main }) =>
    AXLES.flatMap((x) => [
      wheel([x, 0, -2], 37, ['#fffaf0', '#f6e6cc', '#dcc6a4']),
      card([x, 37, 0], 40, 40, () => daisy(0, 0, 22, main[1])),
    ]),
  spokeWheels: ({ main, trim }) => AXLES.map((x) => wheel([x, 0, -2], 37, main, 8, trim)),
  wrench: () =>
    AXLES.map((x) =>
      card([x, 37, 2], 60, 60, () => path('M-24 -14L24 14M-12 22L12 -22', { stroke: '#c3d0d6', thick: 7 })),
    ),
  /** New wheels shine, and Rirov has put a brick behind each. */
  shine: ({ main }) =>
    AXLES.flatMap((x) => [
      card([x + 15, 54, 2], 30, 30, () => path(starPath(0, 0, 4, 15, 4), { fill: '#ffffff' })),
      block([x + 46, 0, 4], [26, 14, 14], main, 1),
    ]),
  jack: ({ main, trim }) => [
    ...[-75, 65].flatMap((x) => [
      block([x, 0, 10], [54, 7, 30], trim, 1),
      card([x, 6, 16], 50, 30, () => path('M-20 0L18 -24M20 0L-18 -24', { stroke: main[1], thick: 6 })),
      block([x, 28, 10], [30, 5, 26], trim, 1),
    ]),
  ],
  blocks: ({ main, trim }) =>
    AXLES.flatMap((x) => [
      block([x, 0, -4], [52, 14, 20], main, 1),
      block([x, 14, -4], [44, 14, 18], trim, 1),
    ]),
  flowerPaint: paint(
    ({ accent, main }) =>
      box(-400, -110, 780, 9, 0, { fill: accent[1] }) +
      [
        [-276, -70, 24],
        [-160, -46, 18],
        [-60, -44, 15],
        [40, -46, 19],
        [140, -44, 15],
        [354, -140, 17],
      ]
        .map(([x, y, size]) => daisy(x!, y!, size!, '#ffffff'))
        .join('') +
      daisy(354, -186, 12, main[1]),
  ),
  wavePaint: paint(
    ({ main, accent }) =>
      path(
        `M-400 -104${Array.from({ length: 20 }, (_, i) => `q20 ${i % 2 ? 18 : -18} 40 0`).join('')}V-84H-400Z`,
        { fill: main[1] },
      ) +
      path('M-400 -198H380', { stroke: accent[1], thick: 7 }) +
      path('M-400 -40H380', { stroke: accent[1], thick: 6 }) +
      path(starPath(-286, -72, 5, 19, 8), { fill: accent[1] }),
  ),
  sunPaint: paint(
    ({ accent, main }) =>
      disc(-286, -72, 21, { fill: accent[1] }) +
      Array.from({ length: 10 }, (_, i) =>
        path('M-286 -98V-108', { stroke: accent[1], thick: 5, move: `rotate(${i * 36} -286 -72)` }),
      ).join('') +
      Array.from({ length: 15 }, (_, i) =>
        path(`M${-192 + i * 38} -38l14 -18l14 18Z`, { fill: i % 2 ? accent[1] : main[0] }),
      ).join('') +
      path('M-400 -112H380', { stroke: accent[1], thick: 5 }),
  ),
  woodInside: inside(({ main }) =>
    along(6, 120)
      .map((y) => path(`M-210 ${y - 120}H350`, { stroke: main[2], thick: 2 }))
      .join(''),
  ),
  stripedInside: inside(
    ({ main, accent }) =>
      along(14, 560)
        .map((x) => box(x + 70 - 9, -190, 18, 140, 0, { fill: accent[0], opacity: 0.55 }))
        .join('') + path('M-210 -118H350', { stroke: main[2], thick: 3 }),
  ),
  starInside: inside(({ accent }) =>
    Array.from({ length: 44 }, (_, i) =>
      path(
        starPath(
          -196 + (i % 15) * 38 + (Math.floor(i / 15) % 2) * 19,
          -172 + Math.floor(i / 15) * 34,
          4,
          8,
          3,
        ),
        { fill: accent[0] },
      ),
    ).join(''),
  ),
  buttonSofa: sofa(({ accent }) => along(8, 200).map((x) => ball([x - 20, 99, 1], 2.6, accent)), 4),
  softSofa: sofa(
    ({ main }) => [-1, 1].map((side) => block([side * 104 - 20, 70, 2], [15, 34, 8], main, 7)),
    8,
  ),
  boxSofa: sofa(({ accent }) => along(4, 200).map((x) => block([x - 20, 60, 4], [42, 9, 1], accent, 1)), 2),
  daisyPillows: ({ main, accent }) =>
    [-92, -52, 12, 52].flatMap((x, i) => [
      block([x, 88, 5], [34, 28, 5], i % 2 ? accent : main, 5),
      card([x, 102, 9], 24, 24, () => daisy(0, 0, 11, i % 2 ? '#ffffff' : accent[0])),
    ]),
  seaPillows: ({ main, accent }) => [
    ...[-92, 52].flatMap((x) => [
      block([x, 88, 5], [38, 27, 5], main, 5),
      ...[93, 101, 109].map((y) => block([x, y, 9], [37, 3.4, 1], accent, 0.5)),
    ]),
    prop('ring-buoy', 10, 87, 8, 32),
    prop('whale', -50, 87, 8, 28),
  ],
  sunPillows: ({ main, trim, accent }) =>
    (
      [
        [-94, main, trim],
        [-48, trim, main],
        [8, accent, trim],
        [54, trim, main],
      ] as const
    ).map(([x, cloth, sun], i) =>
      card([x, 87, 7], 42, 36, (ink) =>
        group(
          { move: `rotate(${i % 2 ? 5 : -5})` },
          // Its corners stick out, as those of a full cushion do.
          path('M-19 1Q0 -3 19 1Q14 -16 19 -33Q0 -29 -19 -33Q-14 -16 -19 1Z', {
            fill: ink.down(...cloth),
            stroke: cloth[2],
            thick: 1.4,
          }),
          path(starPath(0, -16, 10, 11, 7), { fill: sun[0] }),
          disc(0, -16, 4, { fill: cloth[1] }),
        ),
      ),
    ),
  foldRack: ({ main, trim }) => [
    ...[-46, 46].flatMap((x) => [
      block([x, 0, 16], [5, 104, 5], trim, 1),
      block([x, 0, -16], [5, 104, 5], trim, 1),
    ]),
    ...[0, 16, -16].map((z) => block([0, 102, z], [100, 3, 3], main, 1)),
  ],
  umbrellaRack: ({ main, trim }) => [
    drum([0, 0, 0], 18, 6, trim),
    drum([0, 6, 0], 3, 100, trim),
    card([0, 82, 4], 110, 34, () =>
      path('M-52 -26L0 -4L52 -26M-34 -19L34 -19M-52 -26H52', { stroke: main[1], thick: 3.4 }),
    ),
  ],
  ropeRack: ({ main, trim }) => [
    ...[-50, 50].flatMap((x) => [drum([x, 0, 0], 5, 112, trim, 4), ball([x, 110, 0], 7, main)]),
    ...[104, 92].map((y) =>
      card([0, y, 2], 100, 20, () => path('M-48 0Q0 9 48 0', { stroke: main[1], thick: 2.6 })),
    ),
  ],
  basket: ({ main, trim }) => [
    drum([0, 0, 0], 24, 26, main, 30),
    drum([0, 24, 0], 32, 5, trim),
    prop('t-shirt', -12, 20, 6, 34),
    prop('socks', 14, 22, 10, 26),
  ],
  laundry: () => [
    prop('t-shirt', -30, 72, 20, 40),
    prop('shorts', 6, 72, 20, 34),
    prop('socks', 36, 74, 20, 32),
  ],
  roundPanes: panes(
    (width) =>
      `M${-width / 2 + 18} 0Q${-width / 2} 0 ${-width / 2} -22Q${-width / 2} -44 ${-width / 2 + 18} -44H${width / 2 - 18}Q${width / 2} -44 ${width / 2} -22Q${width / 2} 0 ${width / 2 - 18} 0Z`,
    () => 'M0 -2V-42',
  ),
  squarePanes: panes(
    (width) => `M${-width / 2} 0V-44H${width / 2}V0Z`,
    (width) => `M${-width / 6} -2V-42M${width / 6} -2V-42`,
  ),
  archPanes: panes(
    (width) => `M${-width / 2} 0V-20Q${-width / 2} -46 0 -46Q${width / 2} -46 ${width / 2} -20V0Z`,
    (width) => `M0 -2V-44M${-width / 2} -18H${width / 2}`,
  ),
  swags: drapes((width, { main, accent }) =>
    [-1, 1]
      .map(
        (side) =>
          path(
            `M${side * (width / 2 + 8)} -54H${side * (width / 2 - 24)}Q${side * (width / 2 - 20)} -28 ${side * (width / 2 - 4)} -20V2H${side * (width / 2 + 8)}Z`,
            { fill: main[1] },
          ) +
          path(`M${side * (width / 2 + 9)} -20H${side * (width / 2 - 5)}`, { stroke: accent[1], thick: 5 }),
      )
      .join(''),
  ),
  cafeCurtains: drapes((width, { main, accent }) =>
    Array.from({ length: Math.round(width / 13) }, (_, i) =>
      box(-width / 2 + i * 13, -24, 12.4, 26, 4, { fill: i % 2 ? accent[0] : main[1] }),
    ).join(''),
  ),
  beadCurtains: drapes((width, { main, accent, trim }) =>
    Array.from({ length: Math.round(width / 11) }, (_, i) => {
      const x = -width / 2 + i * 11 + 5;
      const long = 16 + Math.abs(x) * 0.5;
      return Array.from({ length: Math.round(long / 7) }, (_, k) =>
        disc(x, -50 + k * 7, 2.8, { fill: [main, accent, trim][(i + k) % 3]![1] }),
      ).join('');
    }).join(''),
  ),
  ballRods: rods((x, { trim }) => disc(x, -5, 5.5, { fill: trim[1] })),
  oarRods: rods((x, { trim }) => oval(x, -5, 10, 5, { fill: trim[1] })),
  starRods: rods((x, { trim }) => path(starPath(x, -5, 5, 9, 4), { fill: trim[1] })),
  portholeDoor: ({ main, trim, accent }) => [
    block([290, 58, 0], [70, 116, 4], main, 4),
    card([290, 116, 4], 52, 50, (ink) =>
      disc(0, -24, 20, { fill: ink.down('#d89ab8', '#ffc79a'), stroke: trim[0], thick: 5 }),
    ),
    ball([266, 104, 4], 3.4, accent),
  ],
  shutterDoor: ({ main, trim, accent }) => [
    block([290, 58, 0], [70, 116, 4], main, 2),
    ...along(9, 100).map((y) => block([290, 114 + y, 3], [54, 6, 1], trim, 0.6)),
    ball([262, 110, 5], 3.4, accent),
  ],
  archDoor: ({ main, trim, accent }) => [
    card(
      [290, 58, 2],
      74,
      118,
      (ink) =>
        path('M-35 0V-82Q-35 -118 0 -118Q35 -118 35 -82V0Z', {
          fill: ink.down(main[0], main[1]),
          stroke: trim[1],
          thick: 5,
        }) +
        path('M0 -50C-17 -61 -13 -76 -4 -74Q0 -73 0 -69Q0 -73 4 -74C13 -76 17 -61 0 -50Z', {
          fill: accent[1],
        }),
    ),
    ball([264, 104, 4], 3.4, accent),
  ],
  records: ({ main, trim }) => [
    block([176, 128, 0], [104, 4, 6], trim, 1),
    ...[144, 170].map((x, i) =>
      card(
        [x, 132, 3],
        34,
        34,
        () => disc(0, -15, 14, { fill: '#3a3150' }) + disc(0, -15, 5, { fill: i ? trim[1] : main[1] }),
      ),
    ),
    prop('radio', 204, 132, 4, 27),
  ],
  postcards: ({ main, accent }) =>
    [
      [142, 150, 'desert-island'],
      [178, 144, 'sailboat'],
      [212, 150, 'sunrise-over-mountains'],
      [160, 120, 'beach-with-umbrella'],
      [196, 116, 'fish'],
    ].flatMap(([x, y, name], i) => [
      block([x as number, y as number, 0], [31, 25, 2], i % 2 ? main : accent, 1),
      prop(name as string, x as number, (y as number) + 2, 3, 21),
    ]),
  dreamcatcher: ({ main, trim, accent }) => [
    card([178, 112, 2], 80, 64, () =>
      [
        disc(0, -42, 20, { stroke: main[1], thick: 4 }),
        path('M0 -62V-22M-17 -52L17 -32M17 -52L-17 -32', { stroke: trim[0], thick: 1.4 }) +
          disc(0, -42, 10, { stroke: trim[0], thick: 1.4 }),
        ...[-13, 0, 13].map(
          (x, i) =>
            path(`M${x} ${x ? -26 : -22}V${x ? -12 : -8}`, { stroke: trim[1], thick: 1.6 }) +
            oval(x, x ? -6 : -2, 3.6, 8, { fill: i % 2 ? main[1] : accent[1] }),
        ),
      ].join(''),
    ),
  ],
  kettle: ({ main }) => [
    prop('teapot', 148, 106, 2, 22),
    drum([180, 106, 2], 6, 9, main, 7),
    prop('potted-plant', 206, 106, 2, 22),
  ],
  bread: () => [
    prop('bread', 146, 106, 2, 20),
    prop('tropical-drink', 176, 106, 2, 22),
    prop('lemon', 204, 106, 2, 15),
  ],
  candles: ({ main, accent }) => [
    ...[144, 160, 176].flatMap((x, i) => [
      drum([x, 106, 2], 5, 9 + i * 4, i % 2 ? accent : main),
      ball([x, 115 + i * 4, 3], 2.4, warm, 1.7),
    ]),
    prop('honey-pot', 206, 106, 2, 21),
  ],
  macrame: ({ main, trim, accent }) =>
    [-184, 98].flatMap((x) => [
      card([x, 150, 2], 30, 34, () => path('M0 -32L-10 0M0 -32L10 0', { stroke: trim[1], thick: 2 })),
      drum([x, 140, 2], 7, 12, main, 10),
      leaves(x, 148, 5, 14, leaf, [accent[0]], 4),
      leaves(x - 7, 130, 6, 8, leaf, [], 2),
    ]),
  shells: ({ main }) =>
    [-184, 98].flatMap((x) => [
      drum([x, 160, 2], 0.8, 22, main),
      ball([x, 138, 2], 12, main, 0.9),
      prop('cactus', x, 152, 6, 22),
    ]),
  cans: ({ main, accent }) =>
    [-184, 98].flatMap((x, i) => [
      drum([x, 158, 2], 0.8, 24, accent),
      drum([x, 138, 2], 9, 20, i ? accent : main),
      ...[-7, 0, 7].map((dx, k) => prop(k % 2 ? 'tulip' : 'blossom', x + dx, 152, 4 + k, 17)),
    ]),
  campStool: facingSeats(({ main, trim }) => [
    ...legs(48, 46, 42, trim, 4),
    block([0, 41, 0], [50, 7, 48], main, 3),
    block([0, 52, -23], [50, 38, 5], main, 5),
    ...[-24, 24].map((x) => block([x, 40, -23], [4, 52, 4], trim, 1)),
  ]),
  deckChairs: facingSeats(({ main, trim, accent }) => [
    ...[-25, 25].flatMap((x) => [
      block([x, 0, 18], [4, 40, 4], trim, 1),
      block([x, 0, -26], [4, 92, 4], trim, 1),
    ]),
    ...along(5, 50).map((x, i) => block([x, 34, -2], [10, 5, 44], i % 2 ? main : accent, 1)),
    ...along(5, 50).map((x, i) => block([x, 38, -26], [10, 50, 4], i % 2 ? main : accent, 1)),
  ]),
  wickerChairs: facingSeats(({ main, trim, accent }) => [
    ...legs(50, 48, 32, trim, 5),
    block([0, 30, 0], [56, 6, 52], trim, 2),
    block([0, 36, 3], [48, 9, 44], main, 4),
    ...along(5, 54).map((x) => block([x, 34, -25], [6, 56 - x * x * 0.018, 4], trim, 2)),
    block([0, 44, -20], [38, 30, 8], accent, 4),
    ...[-26, 26].map((x) => block([x, 50, -2], [6, 5, 46], trim, 2)),
    ...[-26, 26].map((x) => block([x, 34, 18], [5, 17, 5], trim, 1)),
  ]),
  logTable: ({ main, trim, isOld }) => [
    drum([0, 0, 0], 24, 46, main, 22),
    drum([0, 46, 0], 25, 2, trim),
    ...(isOld ? [] : [prop('hot-beverage', -9, 48, 4, 17), prop('cookie', 10, 48, 4, 14)]),
  ],
  crateTable: ({ main, trim }) => [
    ...[0, 16, 32].map((y) => block([0, y, 0], [54, 13, 42], main, 1)),
    block([0, 46, 0], [60, 3, 46], trim, 1),
    prop('coconut', -12, 49, 2, 20),
    prop('tropical-drink', 13, 49, 6, 22),
  ],
  trayTable: ({ main, trim, accent }) => [
    ...[-16, 16].flatMap((x) => [
      block([x, 0, 8], [4, 40, 4], trim, 1),
      block([x, 0, -8], [4, 40, 4], trim, 1),
    ]),
    drum([0, 40, 0], 30, 4, main),
    drum([0, 44, 0], 26, 0.6, accent),
    prop('teapot', -8, 44, 2, 22),
    prop('teacup-without-handle', 14, 44, 8, 14),
  ],
  roundBulbs: bulbs((x, y, i, { main, accent }) =>
    disc(x, y + 8, 7.5, { fill: [warm[1], main[1], accent[1]][i % 3]! }),
  ),
  paperLamps: bulbs(
    (x, y, i, { main, accent }) =>
      oval(x, y + 11, 10, 9, { fill: i % 2 ? main[0] : accent[0] }) +
      path(`M${x - 9} ${y + 11}H${x + 9}`, { stroke: warm[2], thick: 1.4 }),
  ),
  starLamps: bulbs((x, y, i, { main }) =>
    path(starPath(x, y + 11, 5, 12, 5), { fill: i % 2 ? main[1] : warm[1] }),
  ),
  daisyBoard: surfboard(
    ({ accent }) =>
      daisy(-60, -11, 10, accent[0]) + daisy(0, -11, 12, accent[0]) + daisy(58, -11, 10, accent[0]),
  ),
  stripedBoard: surfboard(
    ({ accent, trim }) =>
      path('M-122 -10H122', { stroke: accent[1], thick: 4 }) +
      path('M50 -20L40 -1M62 -19L52 -1', { stroke: trim[1], thick: 5 }),
  ),
  sunBoard: surfboard(
    ({ accent, trim }) =>
      disc(0, -10, 8, { fill: accent[1] }) +
      [-70, -46, 46, 70].map((x) => path(`M${x} -16l8 6l-8 6l-8 -6Z`, { fill: trim[1] })).join(''),
  ),
  signpost: ({ main, trim, accent }) => [
    block([0, 0, 0], [9, 146, 9], trim, 2),
    ...[
      [112, 1, main],
      [88, -1, accent],
      [64, 1, main],
    ].map(([y, side, tone]) =>
      card([0, y as number, 6], 100, 22, () =>
        path('M-26 0V-18H36L46 -9L36 0Z', { fill: (tone as Paint)[1], move: `scale(${side} 1)` }),
      ),
    ),
    prop('bird', 0, 142, 4, 26),
  ],
  anchorDecor: ({ main, trim }) => [
    block([0, 0, 0], [44, 16, 34], trim, 3),
    card(
      [0, 14, 4],
      90,
      120,
      () =>
        path(
          'M0 -14V-92M-22 -76H22M-40 -40Q-36 -8 0 -6Q36 -8 40 -40M-48 -34L-40 -46L-28 -36M48 -34L40 -46L28 -36',
          { stroke: main[1], thick: 10 },
        ) + disc(0, -102, 10, { stroke: main[1], thick: 7 }),
    ),
  ],
  pinwheel: ({ main, trim, accent }) => [
    drum([0, 0, 0], 3.4, 112, trim),
    card(
      [0, 112, 5],
      90,
      90,
      () =>
        Array.from({ length: 8 }, (_, i) =>
          path('M0 0Q-18 -20 0 -42Z', { fill: [main, accent][i % 2]![1], move: `rotate(${i * 45})` }),
        ).join('') + disc(0, 0, 6, { fill: trim[0] }),
    ),
  ],
  guitar: ({ trim }) => [block([0, 0, -4], [42, 8, 30], trim, 2), prop('guitar', 0, 4, 4, 96)],
  handDrums: ({ main, trim, accent }) =>
    [-24, 24].flatMap((x, i) => handDrum([x, 0, i * 10], 22, 50 - i * 8, i ? accent : main, trim)),
  accordion: ({ main, trim, accent }) => [
    block([0, 0, 0], [66, 22, 40], trim, 3),
    ...[-27, 27].map((x) => block([x, 22, 0], [18, 44, 26], main, 3)),
    ...along(7, 38).map((x, i) => block([x, 25, 0], [5, 38, 22], i % 2 ? accent : main, 1)),
    ...[30, 38, 46, 54].map((y) => ball([-28, y, 14], 2.6, accent)),
  ],

  branches: ({ main, trim }) => [
    withoutShadow(
      card([0, 0, 0], 260, 90, () =>
        path('M-120 -8Q-40 -30 110 -14M-60 -18L-90 -62M-10 -24L10 -74M50 -20L92 -58', {
          stroke: trim[1],
          thick: 10,
        }),
      ),
    ),
    ...[-88, 12, 92].map((x, i) => leaves(x, 48, 4, 24, main, [], i + 2)),
  ],
  ashes: ({ main }) => [
    ...Array.from({ length: 7 }, (_, i) =>
      ball([Math.cos(i * 0.9) * 40, 0, Math.sin(i * 0.9) * 30], 10, main, 0.7),
    ),
    drum([0, 0, 0], 30, 3, ['#6d6268', '#4d434b', '#352d35']),
    card([0, 2, 6], 80, 30, () => path('M-28 0L20 -16M26 -2L-14 -18', { stroke: '#4d3a38', thick: 9 })),
  ],
  hearth: ({ main }) => [
    ...Array.from({ length: 9 }, (_, i) =>
      ball([Math.cos(i * 0.7) * 46, 0, Math.sin(i * 0.7) * 34], 11, main, 0.75),
    ),
    drum([0, 0, 0], 36, 3, ['#8a6f5c', '#6d5446', '#4d3a32']),
    card(
      [0, 4, 10],
      90,
      40,
      () =>
        path('M-34 0L22 -20M34 0L-22 -20M0 2V-26', { stroke: '#8c5535', thick: 11 }) +
        path('M-34 0L22 -20', { stroke: '#b57a50', thick: 4 }),
    ),
  ],
  flame: () => [
    card(
      [0, 0, 16],
      90,
      100,
      (ink) =>
        path('M-32 0Q-42 -30 -18 -58Q-16 -36 -8 -34Q-12 -72 12 -94Q8 -62 24 -48Q28 -56 26 -66Q46 -30 30 0Z', {
          fill: ink.down('#ffb347', '#ff7a3c'),
        }) +
        path('M-16 0Q-22 -20 -5 -38Q-4 -20 5 -20Q8 -34 10 -42Q26 -18 15 0Z', {
          fill: ink.down('#fff3b8', '#ffd04e'),
        }),
    ),
    glow([0, 40, 20], 150, '#ffa552'),
  ],
  oldDryer: ({ main, trim }) => [
    ...[-40, 40].map((x) =>
      card([x, 0, 0], 60, 100, () => path(`M-18 0L12 -92M20 0L-10 -92`, { stroke: trim[1], thick: 5 })),
    ),
    card([0, 80, 4], 110, 30, () => path('M-50 -14L48 0M-44 -22Q0 4 50 -12', { stroke: main[1], thick: 3 })),
  ],
  dustHeap: () => [
    card(
      [0, 0, 0],
      150,
      26,
      () =>
        path('M-70 0Q-40 -20 -10 -14Q20 -26 68 0Z', { fill: '#a8957a' }) +
        path('M-40 -8h.1M-6 -10h.1M30 -8h.1', { stroke: '#6b5442', thick: 5 }),
    ),
    prop('broom', 52, 0, 4, 56),
  ],
  clutter: ({ main, trim }) => [
    block([0, 0, 0], [46, 26, 4], main, 1),
    block([6, 26, 0], [34, 20, 4], trim, 1),
    prop('backpack', -34, 0, 4, 34),
    prop('yarn', 34, 0, 4, 18),
  ],
  hatch: ({ main }) => [
    block([170, 204, 0], [64, 6, 6], main, 1),
    card([170, 208, 4], 66, 26, (ink) =>
      path('M-30 0L-24 -20H26L30 0Z', { fill: ink.down('#e6f8fb', '#8fcde0'), stroke: main[0], thick: 4 }),
    ),
  ],
  iceBox: ({ main, trim }) => [
    block([0, 0, 0], [64, 34, 40], main, 4),
    block([0, 34, 0], [67, 9, 43], trim, 4),
    card([0, 10, 22], 30, 20, () => path('M0 0V-18M-8 -4L8 -14M-8 -14L8 -4', { stroke: trim[0], thick: 3 })),
  ],
  fullIceBox: ({ main, trim }) => [
    block([0, 0, 0], [64, 34, 40], main, 4),
    block([0, 33, 0], [56, 2, 34], ['#ffffff', '#e1f5fb', '#a9d9ea'], 1),
    block([0, 26, -23], [67, 31, 6], trim, 4),
    prop('cup-with-straw', -17, 27, 6, 25),
    prop('watermelon', 2, 29, 8, 21),
    prop('ice-cream', 20, 28, 6, 24),
  ],
  ladderAndSteps: ({ main }) => [
    ...[350, 374].map((x) => block([x, 40, 10], [4, 176, 4], main, 1)),
    ...along(8, 160).map((y) => block([362, 124 + y, 11], [24, 4, 4], main, 1)),
    ...[0, 1].map((i) => block([56, 12 + i * 18, 22 - i * 8], [92, 5, 14], main, 1)),
  ],
  mushrooms: ({ main, trim }) =>
    [
      [-40, 60, 34],
      [24, 92, 46],
      [76, 46, 26],
    ].flatMap(([x, high, wide], i) => [
      drum([x!, 0, i * 4], wide! * 0.34, high!, trim, wide! * 0.26),
      ball([x!, high! - 6, i * 4], wide!, main, 0.62),
      ...[-0.5, 0.1, 0.55].map((k, j) =>
        ball([x! + wide! * k, high! + 6 + (j % 2) * 9, i * 4 + wide! * 0.9], wide! * 0.13, trim, 0.8),
      ),
    ]),
};
