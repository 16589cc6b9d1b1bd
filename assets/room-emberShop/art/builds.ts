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
  moved,
  prop,
  type Solid,
} from '#tools/art/rooms/builds/kit';
import { box, disc, glintPath, oval, path } from '#tools/art/ui/draw';

const gold: Paint = ['#fff0a8', '#f5c44e', '#bd8320'];
const red: Paint = ['#ff7d78', '#e23d50', '#a31f3e'];
const white: Paint = ['#ffffff', '#f8eedf', '#d8c5ae'];
const lamp: Paint = ['#fffef0', '#fff3c4', '#ffdf8e'];
const fresh: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const lavender: Paint = ['#d9c0ff', '#a883e0', '#7450b0'];
const paper: Paint = ['#fff3d6', '#ecd2a0', '#c09a62'];
const screen: Paint = ['#5d7f78', '#3f5f5c', '#2a4443'];

/** An open fan, its hinge at (x, y). */
const fan = (x: number, y: number, radius: number, paint: Paint): string => {
  const tip = (i: number, far = 1): string => {
    const angle = Math.PI * (0.06 + 0.88 * (i / 7));
    return `${x - Math.cos(angle) * radius * far} ${y - Math.sin(angle) * radius * far}`;
  };
  const edge = Array.from({ length: 7 }, (_, i) => `Q${tip(i + 0.5, 1.2)} ${tip(i + 1)}`).join('');
  return (
    path(`M${x} ${y}L${tip(0)}${edge}Z`, { fill: paint[0], stroke: paint[1], thick: radius * 0.05 }) +
    path([1, 2, 3, 4, 5, 6].map((i) => `M${x} ${y}L${tip(i, 0.96)}`).join(''), {
      stroke: paint[1],
      thick: radius * 0.045,
    })
  );
};

const lips = (x: number, y: number, size: number, colour: string): string =>
  path(
    `M${x - 22 * size} ${y}Q${x - 10 * size} ${y - 15 * size} ${x} ${y - 8 * size}Q${x + 10 * size} ${y - 15 * size} ${x + 22 * size} ${y}Q${x} ${y + 20 * size} ${x - 22 * size} ${y}Z`,
    { fill: colour },
  ) +
  path(`M${x - 17 * size} ${y}Q${x} ${y + 5 * size} ${x + 17 * size} ${y}`, {
    stroke: '#ffffff',
    thick: 2 * size,
    opacity: 0.7,
  });

const sprig = (x: number, y: number, size: number, colour: string): string =>
  path(`M${x} ${y + 18 * size}V${y - 16 * size}`, { stroke: colour, thick: 3 * size }) +
  [-8, 2, 12]
    .flatMap((at) =>
      [-1, 1].map((side) =>
        path(
          `M${x} ${y + at * size}Q${x + side * 6 * size} ${y + (at - 14) * size} ${x + side * 16 * size} ${y + (at - 12) * size}Q${x + side * 14 * size} ${y + at * size} ${x} ${y + at * size}Z`,
          { fill: colour },
        ),
      ),
    )
    .join('');

const cone = (x: number, y: number, size: number, cream: string, wafer: string): string =>
  path(`M${x - 11 * size} ${y}H${x + 11 * size}L${x} ${y + 24 * size}Z`, { fill: wafer }) +
  disc(x - 6 * size, y - 4 * size, 8 * size, { fill: cream }) +
  disc(x + 6 * size, y - 4 * size, 8 * size, { fill: cream }) +
  disc(x, y - 12 * size, 8 * size, { fill: cream });

const jar = (x: number, y: number, z: number, paint: Paint, lid: Paint, r = 6): Solid[] => [
  drum([x, y, z], r, r * 1.3, paint),
  drum([x, y + r * 1.3, z], r * 1.06, r * 0.6, lid),
];

const bottle = (x: number, y: number, z: number, paint: Paint, lid: Paint, high = 18): Solid[] => [
  drum([x, y, z], 5, high, paint, 4.6),
  drum([x, y + high, z], 2, 4, lid),
  block([x, y + high * 0.25, z + 5], [6.4, high * 0.4, 0.6], white, 0.5),
];

/**
 * Pearls along the edge of something round. They are a single drawing: far to the side of the picture,
 * separate balls would leave the edge.
 */
const pearls = (y: number, radius: number, count: number, size: number): Solid => ({
  at: [0, y, radius],
  size: [2 * radius, 2 * size, 2],
  isDrawing: true,
  draw({ ink, to, scale }) {
    const [x, middle] = to(0, y, 0);
    const [wide, deep] = [radius * scale(0, y, 0), radius * (to(0, y, 1)[1] - middle)];
    // Radians: nearly the whole front half of the edge.
    return along(count, 2.6)
      .map((angle) =>
        disc(
          Math.round(x + Math.sin(angle) * wide),
          Math.round(middle + Math.cos(angle) * deep),
          size * scale(0, y, 0),
          { fill: ink.down(...white) },
        ),
      )
      .join('');
  },
});

/** A round bottle with a little ball to press. */
const atomiser = (x: number, y: number, z: number, paint: Paint, lid: Paint): Solid[] => [
  ball([x, y, z], 8, paint, 0.95),
  drum([x, y + 14, z], 3, 5, lid),
  ball([x + 9, y + 14, z], 4, lid, 0.8),
];

const decanter = (x: number, y: number, z: number, paint: Paint, lid: Paint): Solid[] => [
  block([x, y, z], [13, 15, 9], paint, 1.6),
  drum([x, y + 15, z], 2.4, 4, lid),
  ball([x, y + 18, z], 4, lid),
];

const flask = (x: number, y: number, z: number, paint: Paint, lid: Paint, i: number): Solid =>
  card(
    [x, y, z],
    18,
    26,
    (ink) =>
      (i % 2
        ? path('M0 0Q-15 -11 -8 -17Q-3 -20 0 -14Q3 -20 8 -17Q15 -11 0 0Z', {
            fill: ink.down(...paint),
            stroke: paint[2],
            thick: 0.8,
          })
        : path('M-8 0L-4 -16H4L8 0Z', { fill: ink.down(...paint), stroke: paint[2], thick: 0.8 })) +
      box(-2.6, -22, 5.2, 7, 1.5, { fill: lid[1] }),
  );

/** A shelf whose boards for goods have the same heights in each look: 6 and 50. */
const wallShelf =
  (more: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...more(kit),
    ...[0, 44].flatMap((y) => [
      block([0, y, 13], [158, 6, 26], kit.main, 1.5),
      ...(kit.isOld ? [] : [block([0, y - 1.4, 25], [150, 1.6, 2], lamp, 0.5)]),
    ]),
  ];

const goods =
  (count: number, make: (kit: Kit, x: number, y: number, i: number) => Solid[]): Build =>
  (kit) =>
    [6, 50].flatMap((y, row) => along(count, 144).flatMap((x, i) => make(kit, x, y, i + row)));

/** The heights of the boards for the creams, which are a build of their own, placed on the lowest board. */
const LEVELS = [43, 88, 133];
const display =
  (more: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [112, 40, 40], kit.main, 2),
    block([0, 40, -17], [104, 136, 4], [kit.accent[0], kit.accent[0], kit.accent[1]], 1),
    ...[-1, 1].map((side) => block([side * 54, 38, 0], [5, 138, 38], kit.main, 1)),
    ...LEVELS.map((y) => block([0, y - 4, 0], [104, 4, 38], kit.trim, 1)),
    ...(kit.isOld ? [] : LEVELS.map((y) => glow([0, y + 34, 2], 42))),
    ...more(kit),
  ];

const creams =
  (count: number, make: (kit: Kit, x: number, y: number, i: number) => Solid[]): Build =>
  (kit) =>
    LEVELS.flatMap((y, row) => along(count, 96).flatMap((x, i) => make(kit, x, y - LEVELS[0]!, i + row)));

/** The heights of the corner shelves. The perfumes are also a build of their own, placed on the lowest. */
const STEPS = [24, 66, 108, 150];
const corner =
  (board: (kit: Kit, y: number, i: number) => Solid[], more: (kit: Kit) => Solid[]): Build =>
  (kit) => [...more(kit), ...STEPS.flatMap((y, i) => board(kit, y - 4, i))];

const scents =
  (make: (kit: Kit, x: number, y: number, i: number) => Solid[]): Build =>
  (kit) =>
    STEPS.flatMap((y, row) => [-15, 1, 17].flatMap((x, i) => make(kit, x, y - STEPS[0]!, i + row)));

const lightBoxes =
  (frame: (kit: Kit, i: number) => Solid[], sign: (kit: Kit, i: number) => string): Build =>
  (kit) =>
    [-74, 0, 74].flatMap((x, i) => [
      ...moved(frame(kit, i), [x, 0, 0]),
      card([x, 6, 13], 56, 48, () => sign(kit, i)),
      ...(kit.isOld ? [] : [glow([x, 28, 12], 52)]),
    ]);

const counter =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [138, 80, 50], kit.main, 4),
    ...front(kit),
    block([0, 80, 0], [150, 7, 60], kit.trim, 3),
  ];

const till =
  (top: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [46, 12, 34], kit.trim, 2),
    block([0, 2, 17.4], [38, 8, 1], [kit.trim[0], kit.trim[0], kit.trim[1]], 1),
    ball([0, 4, 18.5], 2, kit.accent),
    block([0, 12, -4], [40, 22, 24], kit.main, 5),
    ...[0, 1, 2].flatMap((row) =>
      along(5, 32).map((x, i) => ball([x, 13 + row * 6, 9 - row], 2.2, (i + row) % 3 ? white : kit.accent)),
    ),
    ...top(kit),
  ];

const doorSign =
  (draw: (kit: Kit) => string): Build =>
  (kit) => [
    block([0, 64, 12], [128, 5, 5], kit.trim, 2),
    ...[-50, 50].flatMap((x) => [drum([x, 50, 12], 1, 15, kit.trim), ball([x * 1.28, 62, 12], 5, kit.trim)]),
    card([0, 0, 14], 124, 62, () => draw(kit)),
    ...(kit.isOld ? [] : [glow([0, 28, 16], 60)]),
  ];

const ribbon = (x: number, y: number, z: number, paint: Paint): Solid =>
  card(
    [x, y, z],
    22,
    14,
    () =>
      path('M0 -4Q-12 -16 -11 -4Q-11 4 0 -4Q11 4 11 -4Q12 -16 0 -4Z', { fill: paint[1] }) +
      disc(0, -4, 2.4, { fill: paint[0] }),
  );

export const builds: Builds = {
  /** A lipstick of two and a half metres. */
  lipstick: () => [
    drum([0, 0, 0], 46, 8, white),
    drum([0, 8, 0], 35, 74, ['#5d3a58', '#3b2340', '#22132a']),
    drum([0, 82, 0], 36, 7, gold),
    drum([0, 89, 0], 29, 58, gold),
    card(
      [0, 142, 4],
      60,
      130,
      (ink) =>
        path('M-24 0V-66Q-20 -112 16 -122Q25 -122 25 -108V0Q0 8 -24 0Z', { fill: ink.across(...red) }) +
        path('M-24 -66Q-20 -112 16 -122Q25 -122 25 -108Q16 -72 -24 -66Z', { fill: '#ff9a90' }) +
        path('M-13 -54V-12', { stroke: '#ffffff', thick: 6, opacity: 0.45 }),
    ),
    card([0, 22, 36], 50, 50, () => fan(0, -10, 21, gold)),
  ],
  door: ({ main, trim, accent }) => [
    block([0, 0, 2], [106, 212, 5], trim, 3),
    block([0, 0, 5], [90, 203, 5], main, 3),
    card(
      [0, 62, 9],
      70,
      130,
      (ink) =>
        path('M-33 0V-90Q-33 -124 0 -124Q33 -124 33 -90V0Z', {
          fill: ink.down('#fff4d8', '#bfe6f0'),
          stroke: accent[1],
          thick: 4,
        }) + path('M-20 -20L10 -96M-4 -12L22 -78', { stroke: '#ffffff', thick: 6, opacity: 0.7 }),
    ),
    card([0, 14, 9], 50, 40, () => fan(0, -4, 26, accent)),
    ball([36, 84, 10], 4.6, accent),
    // The bell above the door.
    block([34, 208, 12], [26, 3, 3], accent, 1),
    drum([44, 192, 13], 10, 14, accent, 4),
    ball([44, 188, 13], 3, accent),
  ],
  /** The word "HELP" on the window, written in lipstick. */
  help: () => [
    card([0, 0, 6], 120, 60, () =>
      path(
        'M-52 -46V-10M-34 -46V-10M-52 -28H-34M-4 -45H-20V-10H-4M-20 -28H-7M10 -46V-10H25M38 -10V-46Q56 -46 56 -36Q56 -26 38 -26',
        { stroke: '#e23d50', thick: 7 },
      ),
    ),
  ],
  /** A heart with lips on the window, from when the shop opens. */
  opened: ({ main, accent }) => [
    card(
      [0, 0, 6],
      120,
      70,
      () =>
        path('M0 -4Q-50 -34 -30 -58Q-12 -70 0 -48Q12 -70 30 -58Q50 -34 0 -4Z', {
          stroke: main[1],
          thick: 7,
        }) + lips(0, -32, 0.9, accent[1]),
    ),
  ],
  crates: ({ main, trim, accent }) => [
    block([-34, 0, 0], [60, 44, 44], main, 1.5),
    block([30, 0, 6], [54, 36, 44], trim, 1.5),
    block([-28, 44, 0], [48, 34, 40], accent, 1.5),
    ...[8, 26].map((y) => block([-34, y, 23], [60, 7, 2], trim, 1)),
    prop('spider-web', 32, 36, 4, 36),
  ],
  crack: () => [
    card(
      [0, 0, 3],
      120,
      100,
      () =>
        path('M-12 -78L-18 -90L-10 -98M40 -44L50 -34L47 -24L57 -12M-38 -34L-50 -28L-48 -16L-56 -8', {
          stroke: '#5f6a5c',
          thick: 2.4,
        }) +
        // Plaster around the hole, and five rows of bricks in it.
        path(
          'M-20 -80L4 -86L30 -78L36 -60L48 -50L42 -32L26 -26L22 -10L-6 -6L-28 -12L-30 -26L-46 -36L-38 -56Z',
          {
            fill: '#ded3bd',
            stroke: '#f2ead8',
            thick: 3,
          },
        ) +
        [
          [-18, -78, 20],
          [5, -78, 22],
          [-31, -65, 24],
          [-4, -65, 26],
          [25, -65, 8],
          [-38, -52, 16],
          [-19, -52, 26],
          [10, -52, 30],
          [-30, -39, 22],
          [-5, -39, 26],
          [24, -39, 14],
          [-23, -26, 20],
          [0, -26, 20],
        ]
          .map(([x, y, wide], i) => box(x!, y!, wide!, 10, 1.5, { fill: i % 3 ? '#c2745a' : '#a85d48' }))
          .join(''),
    ),
  ],
  tubes: ({ main, trim }) =>
    [-50, 50].flatMap((x, i) => [
      drum([x - 20, -12 - i * 10, 0], 1, 12 + i * 10, trim),
      drum([x + 20, -24, 0], 1, 24, trim),
      card([x, -32, 0], 80, 24, () =>
        path(i ? 'M-34 -10L34 -4' : 'M-34 -6L34 -14', { stroke: main[0], thick: 9 }),
      ),
    ]),
  bag: ({ main, trim, accent }) => [
    card(
      [0, 0, 0],
      110,
      130,
      (ink) =>
        path('M-30 -84L-36 -108L-16 -94L-6 -116L8 -96L26 -112L30 -84Z', { fill: accent[0] }) +
        path('M-40 -84L-22 -104L-8 -88L12 -108L24 -90L40 -100L42 -80Z', { fill: '#ffffff' }) +
        path('M-50 0L-45 -84H47L52 0Z', { fill: ink.down(...main) }) +
        path('M-50 0L-45 -84H-28L-34 0Z', { fill: main[2], opacity: 0.4 }) +
        path('M-20 -78Q-20 -116 4 -116Q28 -116 28 -78', { stroke: trim[1], thick: 5 }) +
        fan(6, -14, 32, trim) +
        lips(6, -32, 0.7, red[1]),
    ),
  ],

  fanShelf: wallShelf(({ main, trim, accent }) => [
    card([0, 48, 3], 180, 70, () => fan(0, 0, 56, accent)),
    block([0, 0, 2], [150, 52, 3], [accent[0], accent[0], accent[1]], 3),
    ...[-1, 1].map((side) => block([side * 80, -8, 13], [6, 70, 28], trim, 3)),
    // The fan's hinge.
    ball([0, 46, 6], 1, main),
  ]),
  chestShelf: wallShelf(({ main, trim, accent }) => [
    block([0, -18, 2], [160, 96, 4], [main[1], main[2], main[2]], 2),
    block([0, 78, 12], [172, 7, 30], main, 2),
    ...along(5, 152).flatMap((x) => [
      block([x, -19, 13], [28, 17, 24], main, 1.5),
      block([x, -16, 25.5], [23, 11, 1], accent, 1),
      ball([x, -13, 27], 2, trim),
    ]),
  ]),
  hoopShelf: wallShelf(({ trim, accent }) => [
    card([0, -30, 2], 170, 134, () =>
      [-44, 44].map((x) => disc(x, -66, 47, { fill: accent[0], stroke: trim[1], thick: 8 })).join(''),
    ),
  ]),
  fanSoaps: goods(7, ({ main, trim, accent }, x, y, i) => [
    i % 3 === 2
      ? ball([x, y, 14], 7, accent)
      : card([x, y, 14], 22, 18, () => fan(0, 0, 12, [main, trim, accent][i % 3]!)),
  ]),
  barSoaps: goods(4, ({ main }, x, y, i) =>
    i % 2
      ? [prop('soap', x, y, 13, 32)]
      : [main, paper].flatMap((paint, level) => [
          block([x, y + level * 13, 13], [32, 12.6, 18], paint, 4),
          block([x, y + level * 13 + 5, 22.5], [18, 3, 0.6], [paint[2], paint[2], paint[2]], 1),
        ]),
  ),
  macaronSoaps: goods(6, ({ main, trim, accent }, x, y, i) =>
    [0, 1, i % 2].flatMap((level) => [
      ball([x, y + level * 12, 13], 10, [main, trim, accent][(i + level) % 3]!, 0.55),
      drum([x, y + level * 12 + 4, 13], 9, 2.6, white),
    ]),
  ),

  pearlLights: lightBoxes(
    ({ main, trim }) => [
      card(
        [0, 0, 3],
        64,
        64,
        (ink) =>
          disc(0, -30, 30, { fill: trim[1] }) +
          disc(0, -30, 25, { fill: ink.round(lamp[0], main[0], main[1]) }),
      ),
    ],
    ({ accent }, i) =>
      i === 1
        ? lips(0, -25, 0.8, accent[1])
        : i
          ? fan(0, -14, 17, accent)
          : path(glintPath(0, -24, 20), { fill: accent[1] }),
  ),
  lanternLights: lightBoxes(
    ({ main, trim }) => [
      block([0, 0, 6], [56, 62, 10], trim, 2),
      block([0, 6, 11], [44, 50, 2], [lamp[0], lamp[1], main[0]], 1),
      block([0, 62, 6], [40, 6, 12], trim, 2),
    ],
    ({ accent }, i) =>
      i === 1
        ? path('M-15 -34H15L10 -10H-10ZM-10 -6H10', { fill: accent[1], stroke: accent[1], thick: 4 }) +
          path('M2 -32L14 -48', { stroke: accent[2], thick: 6 })
        : sprig(0, -24, 0.9, accent[i ? 2 : 1]),
  ),
  coneLights: lightBoxes(
    ({ main, trim }, i) => [
      card([0, 0, 3], 66, 66, () =>
        path(
          i === 1
            ? 'M0 -2Q-44 -30 -26 -54Q-10 -66 0 -48Q10 -66 26 -54Q44 -30 0 -2Z'
            : 'M-28 -30a28 28 0 1 0 56 0a28 28 0 1 0 -56 0Z',
          {
            fill: i === 1 ? main[0] : lamp[0],
            stroke: trim[1],
            thick: 6,
          },
        ),
      ),
    ],
    ({ main, accent }, i) =>
      i === 1 ? lips(0, -27, 0.6, accent[1]) : cone(0, -25, 0.9, i ? main[1] : accent[1], '#e9ae62'),
  ),

  fanDisplay: display(({ main, trim, accent }) => [
    card([0, 172, 6], 130, 70, () => fan(0, 0, 52, accent)),
    ...along(3, 104).map((x) => card([x, 6, 22], 34, 32, () => fan(0, -4, 17, trim))),
    block([0, 34, 1], [116, 5, 42], trim, 1.5),
    ball([0, 170, 14], 6, main),
  ]),
  drawerDisplay: display(({ main, trim, accent }) => [
    ...[4, 21].flatMap((y) =>
      along(4, 108).flatMap((x) => [
        block([x, y, 21], [24, 14, 2], [main[0], main[0], main[1]], 1),
        ball([x, y + 4, 23], 2, trim),
      ]),
    ),
    block([0, 176, 0], [122, 8, 46], main, 2),
    block([0, 184, 0], [70, 14, 30], main, 5),
    card([0, 183, 18], 40, 22, () => sprig(0, -8, 0.45, accent[1])),
  ]),
  coneDisplay: display(({ main, trim, accent }) => [
    ...along(7, 110).map((x, i) => block([x, 0, 21], [15.6, 38, 2], i % 2 ? white : accent, 1)),
    ...along(6, 124).map((x, i) => drum([x, 168, 14], 10.4, 13, i % 2 ? white : accent, 10.4)),
    ball([0, 178, 0], 24, main, 0.9),
    ball([-24, 176, 0], 19, trim, 0.9),
    ball([24, 176, 0], 19, accent, 0.9),
    ball([4, 216, 6], 6, red),
  ]),
  pearlCreams: creams(6, ({ main, trim, accent }, x, y, i) =>
    i % 3 ? jar(x, y, 6, i % 2 ? white : main, trim) : jar(x, y, 6, accent, trim, 7.4),
  ),
  brownCreams: creams(6, ({ main, trim, accent }, x, y, i) =>
    i % 4 === 3
      ? jar(x, y, 6, accent, trim, 7)
      : bottle(x, y, 6, i % 2 ? main : ['#c98a4e', '#96592c', '#623514'], trim, 16 + (i % 3) * 4),
  ),
  swirlCreams: creams(5, ({ main, trim, accent }, x, y, i) => {
    const paint = [main, trim, accent][i % 3]!;
    return [
      drum([x, y, 6], 6, 9, white, 8),
      ball([x, y + 8, 6], 8, paint, 0.5),
      ball([x, y + 14, 6], 5.4, paint, 0.6),
      ball([x, y + 19, 6], 2.8, paint),
    ];
  }),

  coralCorner: corner(
    ({ main, trim }, y, i) => [
      drum([i % 2 ? 3 : -3, y, 2], 29 - i * 2, 4, main),
      drum([i % 2 ? 3 : -3, y - 2, 2], 27 - i * 2, 2, trim),
    ],
    ({ accent }) => [
      card([0, 0, -14], 90, 190, () =>
        path(
          'M0 0V-176M0 -40Q-24 -50 -34 -84M0 -70Q26 -78 34 -112M0 -112Q-22 -122 -26 -156M0 -140Q18 -148 20 -182M-24 -62L-38 -66M24 -92L38 -94',
          {
            stroke: accent[1],
            thick: 9,
          },
        ),
      ),
      drum([0, 0, -10], 22, 6, accent),
    ],
  ),
  ladderCorner: corner(
    ({ main }, y) => [block([0, y, 0], [58, 4, 34], main, 1)],
    ({ trim }) =>
      [-1, 1].flatMap((side) => [
        block([side * 30, 0, 14], [5, 172, 5], trim, 1),
        block([side * 30, 0, -14], [5, 188, 5], trim, 1),
      ]),
  ),
  cubeCorner: corner(
    ({ main, trim, accent }, y, i) => {
      const paint = [main, trim, accent, main][i]!;
      return [
        block([(i % 2) * 6 - 3, y, 0], [60, 4, 36], paint, 1),
        block([(i % 2) * 6 - 3, y + 4, -16], [58, 36, 3], [paint[0], paint[0], paint[1]], 1),
        ...[-1, 1].map((side) => block([(i % 2) * 6 - 3 + side * 28, y + 4, 0], [4, 36, 34], paint, 1)),
      ];
    },
    ({ main }) => [drum([0, 0, 0], 20, 20, main, 26), block([3, 186, 0], [60, 4, 36], main, 1)],
  ),
  atomisers: scents(({ main, trim, accent }, x, y, i) =>
    atomiser(x, y, 8, [main, accent, white][i % 3]!, trim),
  ),
  decanters: scents(({ main, trim, accent }, x, y, i) =>
    decanter(x, y, 8, [main, accent, paper][i % 3]!, trim),
  ),
  flasks: scents(({ main, trim, accent }, x, y, i) => [
    flask(x, y, 12, [main, trim, accent][i % 3]!, gold, i),
  ]),

  ringTowels: ({ main, trim, accent }) =>
    [0, 62].flatMap((y, i) => [
      ball([0, y + 50, 4], 4, trim),
      card([0, y, 8], 44, 54, () => disc(0, -34, 16, { stroke: trim[1], thick: 4 })),
      block([0, y - 12, 10], [25, 36, 5], i ? accent : main, 2),
      block([0, y - 6, 13], [25, 4, 1], white, 0.5),
    ]),
  ladderTowels: ({ main, trim, accent }) => [
    ...[-21, 21].map((x) => block([x, -30, 6], [4, 142, 4], trim, 1)),
    ...[0, 34, 68, 102].flatMap((y, i) => [
      block([0, y, 6], [44, 3, 3], trim, 1),
      block([i % 2 ? 5 : -4, y - 22, 9], [26, 25, 4], i % 2 ? accent : main, 1.5),
    ]),
  ],
  rolledTowels: ({ main, trim, accent }) => [
    block([0, -10, 3], [48, 118, 5], white, 8),
    ...[0, 1, 2, 3].flatMap((row) => [
      block([0, -6 + row * 27, 12], [46, 3, 18], trim, 1),
      ...[-11, 11].map((x, i) =>
        card([x, -3 + row * 27, 22], 22, 22, () => {
          const paint = [main, accent, trim][(row + i) % 3]!;
          return (
            disc(0, -10, 10, { fill: paint[1] }) +
            path('M5 -10Q4 -16 -2 -15Q-7 -12 -4 -7Q0 -4 3 -8', { stroke: paint[0], thick: 2.4 })
          );
        }),
      ),
    ]),
  ],

  fanMirror: ({ main, trim, accent, isOld }) => [
    card(
      [0, 0, 3],
      120,
      130,
      (ink) =>
        fan(0, -20, 84, accent) +
        disc(0, -46, 42, { fill: trim[1] }) +
        disc(0, -46, 36, { fill: ink.down('#f4fdff', '#b4dce8') }) +
        path('M-20 -34L8 -70M-6 -28L18 -58', { stroke: '#ffffff', thick: 6, opacity: 0.8 }),
    ),
    ...(isOld ? [] : [ball([-46, 8, 8], 6, lamp), ball([46, 8, 8], 6, lamp), glow([0, 50, 10], 60)]),
    ball([0, 2, 8], 6, main),
  ],
  ovalMirror: ({ main, trim, accent, isOld }) => [
    card(
      [0, 0, 3],
      120,
      124,
      (ink) =>
        oval(0, -58, 42, 56, { fill: main[1], stroke: main[2], thick: 3 }) +
        oval(0, -58, 33, 47, { fill: ink.down('#eef8f2', '#a8cfc8'), stroke: trim[1], thick: 4 }) +
        path('M-16 -40L8 -86M-2 -34L16 -66', { stroke: '#ffffff', thick: 6, opacity: 0.7 }) +
        sprig(0, -112, 0.6, accent[1]),
    ),
    ...[-56, 56].flatMap((x) => [
      block([x, 36, 6], [5, 26, 6], trim, 2),
      drum([x, 60, 8], 6, 14, isOld ? main : lamp, 9),
      ...(isOld ? [] : [glow([x, 68, 10], 38)]),
    ]),
  ],
  flowerMirror: ({ main, trim, isOld }) => [
    card(
      [0, 0, 3],
      124,
      124,
      (ink) =>
        Array.from({ length: 8 }, (_, i) =>
          disc(Math.cos((i * Math.PI) / 4) * 38, -58 + Math.sin((i * Math.PI) / 4) * 38, 19, {
            fill: (i % 2 ? trim : main)[1],
          }),
        ).join('') +
        disc(0, -58, 38, { fill: ink.down('#f8f8ff', '#c2cdf0'), stroke: '#ffffff', thick: 5 }) +
        path('M-18 -44L10 -84M-4 -38L18 -70', { stroke: '#ffffff', thick: 6, opacity: 0.8 }),
    ),
    ...(isOld ? [] : [glow([0, 58, 10], 74)]),
  ],

  fanSink: ({ main, trim, accent }) => [
    drum([0, 0, 0], 22, 8, main, 17),
    drum([0, 8, 0], 12, 52, main, 16),
    drum([0, 58, 0], 20, 22, accent, 44),
    drum([0, 80, 0], 46, 4, main),
    drum([0, 84, 0], 34, 0.6, ['#d8f8fa', '#9fe0ea', '#6fc0d0']),
    drum([0, 84, -34], 3, 24, trim),
    block([0, 106, -26], [5, 5, 20], trim, 2),
    card([0, 56, 42], 50, 30, () => fan(0, -2, 22, [white[0], accent[1], accent[2]])),
  ],
  copperSink: ({ main, trim, accent }) => [
    ...legs(88, 48, 12, main, 7),
    block([0, 10, 0], [92, 58, 50], main, 2),
    ...[-22, 22].flatMap((x) => [
      block([x, 14, 25], [40, 48, 2], accent, 2),
      ball([x * 0.3, 38, 28], 2.6, trim),
    ]),
    block([0, 68, 0], [98, 5, 56], white, 1.5),
    drum([0, 73, 4], 20, 11, trim, 30),
    drum([0, 84, 4], 24, 0.6, ['#d8f8fa', '#9fe0ea', '#6fc0d0']),
    drum([0, 73, -22], 3, 34, trim),
    block([0, 104, -12], [5, 5, 22], trim, 2),
  ],
  tubSink: ({ main, trim, accent }) => [
    ...along(7, 76).map((x, i) =>
      block([x, 0, 18 - Math.abs(x) * 0.2], [11, 74, 10], i % 2 ? white : accent, 2),
    ),
    block([0, 0, -4], [78, 74, 36], main, 4),
    block([0, 74, 0], [94, 10, 56], main, 5),
    drum([0, 84, 4], 27, 0.8, ['#d8f8fa', '#9fe0ea', '#6fc0d0']),
    drum([0, 84, -20], 4, 22, trim),
    ball([0, 102, -20], 9, trim),
    block([0, 102, -10], [6, 6, 20], trim, 3),
  ],
  // Bottles, soap and the like at the edges of the sink, in three styles.
  fanToilette: ({ main, trim, accent }) => [
    ...bottle(-32, 0, 8, main, trim, 17),
    ball([31, 0, 10], 8, accent, 0.7),
    card([31, 9, 14], 20, 14, () => fan(0, 0, 9, white)),
  ],
  jugToilette: ({ main, trim, accent }) => [
    drum([-36, 0, 6], 9, 17, main, 6),
    drum([-36, 17, 6], 5, 6, trim, 8),
    ...[0, 1, 2].map((i) => block([36, i * 6, 8], [18, 5.4, 12], i % 2 ? paper : accent, 1)),
  ],
  chickToilette: ({ main, trim }) => [
    prop('baby-chick', -32, 0, 14, 22),
    ...bottle(34, 0, 6, main, trim, 20),
  ],

  hatBoxes: ({ main, trim, accent }) => [
    drum([0, 0, 0], 32, 24, main),
    drum([0, 21, 0], 33.5, 6, trim),
    drum([-2, 27, 0], 23, 17, accent),
    drum([-2, 42, 0], 24.5, 5, white),
    ribbon(-2, 47, 10, trim),
    drum([44, 0, 12], 15, 16, white),
    drum([44, 14, 12], 16, 4, accent),
    ribbon(44, 18, 18, trim),
  ],
  parcels: ({ main, trim, accent }) => [
    block([-12, 0, 0], [58, 26, 40], paper, 1),
    block([-12, 0, 0.6], [7, 26.6, 41], accent, 0.3),
    block([-16, 26, 0], [42, 18, 32], main, 1),
    block([-16, 26, 0.6], [6, 18.6, 33], trim, 0.3),
    ribbon(-16, 45, 10, trim),
    block([38, 0, 8], [32, 18, 28], accent, 1),
    ribbon(38, 18, 16, paper),
  ],
  bags: ({ main, trim, accent }) =>
    [main, trim, accent].flatMap((paint, i) => [
      block([-38 + i * 38, 0, (i % 2) * 12], [32, 38 + (i % 2) * 6, 20], paint, 1),
      card([-38 + i * 38, 36 + (i % 2) * 6, (i % 2) * 12 + 11], 24, 20, () =>
        path('M-8 0Q0 -22 8 0', { stroke: paint[2], thick: 2.4 }),
      ),
      card([-38 + i * 38, 10, (i % 2) * 12 + 12], 26, 24, () => lips(0, -10, 0.46, '#ffffff')),
    ]),

  wovenBaskets: ({ main, trim, accent }) =>
    [-34, 34].flatMap((x, k) => [
      drum([x, 0, k * 8], 22, 24, main, 29),
      drum([x, 22, k * 8], 30, 4, trim),
      ...[-15, 0, 15].map((at, i) =>
        ball([x + at, 23, k * 8 + (i % 2) * 9], 9.5, [accent, white, trim][(i + k) % 3]!),
      ),
    ]),
  trug: ({ main, trim }) => [
    block([0, 0, 0], [104, 22, 46], main, 2),
    block([0, 16, 23], [106, 5, 2], trim, 1),
    card([0, 16, 8], 110, 60, () =>
      along(13, 92)
        .map(
          (x, i) =>
            path(`M${x} 0L${x * 1.16} -26`, { stroke: fresh[2], thick: 2.4 }) +
            path(`M${x * 1.16} -24L${x * 1.24} ${-44 - (i % 3) * 5}`, { stroke: lavender[i % 2], thick: 6 }),
        )
        .join(''),
    ),
    card([0, 18, 22], 110, 50, () => path('M-50 0Q0 -76 50 0', { stroke: trim[1], thick: 5 })),
  ],
  cart: ({ main, trim, accent }) => [
    ...[-34, 34].map((x) =>
      card([x, 0, 22], 24, 24, () => disc(0, -11, 9, { fill: white[0], stroke: trim[1], thick: 4 })),
    ),
    block([0, 15, 0], [96, 22, 44], main, 5),
    ...along(6, 90).map((x, i) => ball([x, 32, (i % 2) * 12], 10, [accent, trim, white][i % 3]!)),
    card([58, 20, 2], 40, 46, () => path('M-14 0L8 -36H18', { stroke: trim[1], thick: 5 })),
  ],

  fanCounter: counter(({ trim, accent }) => [
    ...along(3, 130).map((x) => card([x + 5, 14, 27], 44, 44, () => fan(0, -4, 24, accent))),
    block([0, 4, 26], [134, 5, 2], trim, 1),
    block([0, 70, 26], [134, 5, 2], trim, 1),
  ]),
  drawerCounter: counter(({ main, trim, accent }) =>
    [6, 30, 54].flatMap((y, row) =>
      along(5, 132).flatMap((x, i) => [
        block([x, y, 26], [23, 20, 2], (i + row) % 4 ? [main[0], main[0], main[1]] : accent, 1.5),
        ball([x, y + 7, 28], 2.3, trim),
      ]),
    ),
  ),
  stripedCounter: counter(({ accent, trim }) => [
    ...along(9, 134).map((x, i) => block([x, 2, 26], [15, 62, 2], i % 2 ? white : accent, 1)),
    ...along(9, 146).map((x, i) => drum([x, 62, 27], 8.4, 17, i % 2 ? white : trim)),
  ]),
  roundTill: till(({ main, trim, accent }) => [
    block([0, 34, -8], [40, 15, 14], main, 5),
    block([0, 37, -0.8], [31, 9, 1], screen, 1),
    card([0, 39, 0.6], 26, 8, () =>
      path('M-11 0V-5M-5 0V-5H0V0ZM5 0V-5H10V0Z', { stroke: lamp[1], thick: 1.5 }),
    ),
    card([0, 48, -6], 30, 16, () => fan(0, 0, 11, accent)),
    ball([0, 47, -4], 2.4, trim),
  ]),
  brassTill: till(({ main, trim }) => [
    block([0, 34, -8], [44, 16, 16], main, 2),
    block([0, 37, 0.6], [32, 9, 1], paper, 0.5),
    block([0, 50, -8], [30, 6, 12], trim, 2),
    block([25, 14, 0], [4, 4, 14], trim, 1),
    ball([25, 14, 10], 4, red),
  ]),
  sweetTill: till(({ main, trim, accent }) => [
    drum([0, 34, -6], 2, 8, trim),
    block([0, 41, -6], [34, 16, 8], accent, 4),
    card([0, 43, 0], 26, 14, () =>
      path('M0 -1Q-11 -8 -6 -12Q-2 -14 0 -10Q2 -14 6 -12Q11 -8 0 -1Z', { fill: main[0] }),
    ),
  ]),

  pearlTable: ({ main, trim, accent }) => [
    drum([0, 0, 0], 32, 6, trim, 26),
    drum([0, 6, 0], 9, 60, main, 14),
    drum([0, 64, 0], 58, 5, trim),
    drum([0, 69, 0], 56, 5, accent),
    pearls(65, 59, 11, 3.6),
  ],
  jarTable: ({ main, trim, accent }) => [
    ...legs(112, 54, 66, main, 8),
    block([0, 48, 0], [110, 18, 50], main, 2),
    ...along(3, 106).flatMap((x) => [
      block([x, 51, 25], [31, 12, 2], accent, 1),
      ball([x, 54, 27], 2.2, trim),
    ]),
    block([0, 66, 0], [122, 8, 62], main, 3),
    block([0, 10, 0], [104, 4, 44], main, 1),
    ...[-30, 0, 30].flatMap((x, i) => jar(x, 14, 4, i % 2 ? paper : accent, trim, 10)),
  ],
  wagon: ({ main, trim, accent }) => [
    ...[-38, 38].map((x) =>
      card(
        [x, 0, 26],
        44,
        44,
        () =>
          disc(0, -20, 17, { stroke: trim[1], thick: 5 }) +
          path('M-16 -20H16M0 -36V-4', { stroke: trim[1], thick: 3 }),
      ),
    ),
    block([0, 24, 0], [108, 42, 48], main, 5),
    ...along(7, 104).map((x, i) => drum([x, 52, 25], 7.4, 15, i % 2 ? white : accent)),
    block([0, 66, 0], [118, 8, 58], white, 4),
  ],
  herbVase: ({ main, trim }) => [
    drum([0, 0, 0], 14, 26, trim, 10),
    drum([0, 24, 0], 9, 6, main, 12),
    card([0, 28, 0], 70, 60, () =>
      [-30, -17, -6, 6, 17, 30]
        .map(
          (x, i) =>
            path(`M0 0Q${x * 0.4} -20 ${x} ${-36 - (i % 3) * 8}`, { stroke: fresh[2], thick: 2.4 }) +
            sprig(x, -38 - (i % 3) * 8, 0.6, i % 2 ? fresh[1] : lavender[1]),
        )
        .join(''),
    ),
  ],
  flowerVase: ({ main, trim, accent }) => [
    drum([0, 0, 0], 13, 24, white),
    drum([0, 8, 0], 13.4, 7, trim),
    card([0, 22, 0], 70, 66, () =>
      [
        [-22, -34],
        [0, -50],
        [22, -34],
        [-10, -26],
        [12, -22],
      ]
        .map(([x, y], i) => {
          const paint = [main, accent, trim][i % 3]!;
          return (
            path(`M${x! * 0.3} 0L${x} ${y}`, { stroke: fresh[1], thick: 3 }) +
            [0, 72, 144, 216, 288]
              .map((degrees) =>
                disc(x! + Math.cos(degrees / 57.3) * 7, y! + Math.sin(degrees / 57.3) * 7, 6, {
                  fill: paint[1],
                }),
              )
              .join('') +
            disc(x!, y!, 5, { fill: '#fff3c4' })
          );
        })
        .join(''),
    ),
  ],

  oysterTable: ({ main, trim, accent }) => [
    drum([0, 0, 0], 52, 10, trim, 48),
    drum([0, 10, 0], 40, 22, main, 56),
    drum([0, 32, 0], 60, 8, accent, 64),
    drum([0, 40, 0], 62, 4, main),
    pearls(36, 64, 9, 4.4),
  ],
  chestTable: ({ main, trim, accent }) => [
    block([0, 0, 0], [130, 38, 66], main, 3),
    ...[-56, 56].map((x) => block([x, 0, 1], [9, 39, 68], trim, 1)),
    card(
      [0, 12, 35],
      60,
      24,
      () => box(-27, -20, 54, 26, 4, { fill: paper[0] }) + sprig(0, -7, 0.6, accent[1]),
    ),
    block([0, 38, 0], [138, 6, 74], accent, 2),
  ],
  macaronTable: ({ main, trim }) => [
    drum([0, 0, 0], 58, 16, main, 62),
    drum([0, 15, 0], 56, 11, trim),
    drum([0, 25, 0], 63, 13, main, 60),
    drum([0, 38, 0], 55, 6, main, 44),
  ],
  pearlCandles: ({ main, trim, accent }) =>
    [-30, -11, 10, 30].flatMap((x, i) => [
      drum([x, 0, (i % 2) * 12], 8, 3, trim),
      ball([x, 2, (i % 2) * 12], 8, [white, accent, main][i % 3]!),
      ball([x, 18, (i % 2) * 12], 2.6, lamp, 1.9),
      glow([x, 22, (i % 2) * 12], 30),
    ]),
  tinCandles: ({ main, trim, accent }) =>
    [-34, -12, 12, 34].flatMap((x, i) => [
      drum([x, 0, (i % 2) * 14], 9, 14, i % 2 ? trim : main),
      drum([x, 14, (i % 2) * 14], 7.6, 0.8, accent),
      ball([x, 15, (i % 2) * 14], 2.6, lamp, 1.9),
      glow([x, 19, (i % 2) * 14], 30),
    ]),
  coneCandles: ({ main, trim, accent }) =>
    [-26, 0, 26].flatMap((x, i) => [
      drum([x, 0, 4], 4, 13, ['#ffd596', '#eeb05c', '#bd7a34'], 9),
      ball([x, 12, 4], 10, [main, trim, accent][i]!, 0.8),
      ball([x, 27, 4], 2.6, lamp, 1.9),
      glow([x, 31, 4], 30),
    ]),

  lipsSign: doorSign(({ main, accent }) => fan(0, -2, 46, accent) + lips(0, -24, 1.1, main[1])),
  mortarSign: doorSign(
    ({ main, trim, accent }) =>
      oval(0, -26, 58, 25, { fill: main[1], stroke: trim[1], thick: 4 }) +
      path('M-16 -34H16L11 -12H-11Z', { fill: accent[1] }) +
      path('M3 -32L15 -46', { stroke: accent[1], thick: 6 }) +
      sprig(-36, -27, 0.6, accent[1]) +
      sprig(36, -27, 0.6, accent[1]),
  ),
  scoopSign: doorSign(
    ({ main, accent }) =>
      path(
        'M-56 -26Q-56 -48 -34 -46Q-20 -58 0 -50Q20 -58 34 -46Q56 -48 56 -26Q56 -4 30 -8Q0 2 -30 -8Q-56 -4 -56 -26Z',
        {
          fill: '#ffffff',
          stroke: main[1],
          thick: 4,
        },
      ) +
      cone(-30, -31, 0.8, accent[1], '#e9ae62') +
      lips(6, -28, 0.62, red[1]) +
      cone(38, -31, 0.8, main[1], '#e9ae62'),
  ),

  featherLamp: ({ main, trim, accent, isOld }) => [
    drum([0, -26, 0], 1.4, 26, trim),
    card([0, -92, 0], 170, 76, () =>
      along(13, 150)
        .map((x, i) =>
          path(`M0 -64Q${x * 0.9} -70 ${x} ${-20 + Math.abs(x) * 0.2}Q${x * 0.5} -26 0 -60Z`, {
            fill: [white[0], accent[0], main[0]][i % 3],
            stroke: accent[1],
            thick: 1,
          }),
        )
        .join(''),
    ),
    ...along(5, 70).map((x, i) => ball([x, -92 + (i % 2) * 5, 14], 6, isOld ? main : lamp)),
    ...(isOld ? [] : [glow([0, -70, 16], 110)]),
  ],
  herbBeam: ({ main, trim, accent }) => [
    ...[-84, 84].map((x) => drum([x, -20, 0], 1.2, 20, trim)),
    block([0, -27, 0], [200, 7, 7], main, 2),
    ...along(7, 184).map((x, i) =>
      card(
        [x, -78, 4],
        34,
        54,
        () =>
          [-9, -3, 3, 9]
            .map(
              (at) =>
                path(`M0 -48L${at} -22`, { stroke: fresh[2], thick: 2 }) +
                path(`M${at} -24L${at * 1.5} ${-2 - (i % 2) * 6}`, {
                  stroke: [lavender[1], fresh[1], accent[1]][i % 3],
                  thick: 6,
                }),
            )
            .join('') + path('M-5 -40H5', { stroke: paper[0], thick: 4 }),
      ),
    ),
  ],
  pompoms: ({ main, trim, accent }) =>
    [
      [-72, -62, 19],
      [-32, -84, 24],
      [14, -58, 20],
      [52, -88, 25],
      [88, -56, 16],
    ].flatMap(([x, y, r], i) => [
      drum([x!, y! + r!, 0], 0.8, -y! - r!, white),
      ball([x!, y!, 0], r!, [main, trim, accent][i % 3]!),
      card([x!, y!, r! + 1], 2 * r!, 2 * r!, () =>
        path(
          `M0 ${-r! * 1.9}V${-r! * 0.1}M${-r! * 0.6} ${-r! * 1.7}Q${-r! * 1.1} ${-r!} ${-r! * 0.6} ${-r! * 0.3}M${r! * 0.6} ${-r! * 1.7}Q${r! * 1.1} ${-r!} ${r! * 0.6} ${-r! * 0.3}`,
          { stroke: '#ffffff', thick: 1.6, opacity: 0.6 },
        ),
      ),
    ]),
};
