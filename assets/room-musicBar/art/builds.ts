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
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { disc, group, type Ink, oval, path, starPath } from '#tools/art/ui/draw';

const black: Paint = ['#5b5560', '#3a3540', '#26222c'];
const amber: Paint = ['#ffe09a', '#f2a53c', '#b8641e'];
const green: Paint = ['#a6e07a', '#5fae52', '#377a44'];
const bulb: Paint = ['#fffbe0', '#ffe38a', '#f2b53c'];

/** Half the width of the stage's opening, and its height, in centimetres. */
const [HALF, HIGH] = [244, 246];
/** The outline of the opening, `out` centimetres larger on each side. */
const archOf = (out: number): string => {
  const [w, h] = [HALF + out, HIGH + out];
  return `M${-w} 0V${-h + 150}Q${-w} ${-h} ${-w + 190} ${-h}H${w - 190}Q${w} ${-h} ${w} ${-h + 150}V0`;
};
const archBulbs: readonly (readonly [number, number])[] = [
  ...[18, 56, 94].flatMap((y) => [[-HALF - 17, y] as const, [HALF + 17, y] as const]),
  ...[
    [-HALF - 10, 140],
    [-HALF + 10, 186],
    [-HALF + 48, 226],
    [-HALF + 98, 252],
    [-HALF + 150, 262],
  ].flatMap(([x, y]) => [[x!, y!] as const, [-x!, y!] as const]),
  ...[-50, 50].map((x) => [x, 263] as const),
];

const cloth =
  (draw: (ink: Ink, kit: Kit) => string): Build =>
  (kit) => [
    card(
      [0, 0, 2],
      2 * HALF,
      HIGH + 10,
      (ink) => path(`${archOf(4)}Z`, { fill: ink.down(...kit.main) }) + draw(ink, kit),
    ),
  ];

/** The colour of tubes that are off. */
const UNLIT = '#8d8a94';

const neon = (d: string, colour: string, width: number, height: number, z = 6): Solid =>
  card(
    [0, 0, z],
    width,
    height,
    () =>
      path(d, { stroke: colour, thick: 13, opacity: 0.3 }) +
      path(d, { stroke: colour, thick: 6 }) +
      path(d, { stroke: '#ffffff', thick: 2, opacity: 0.9 }),
  );
const sign =
  (main: string, more: string, colours: readonly [string, string]): Build =>
  ({ isOld }) => [
    neon(main, isOld ? UNLIT : colours[0], 200, 66),
    neon(more, isOld ? UNLIT : colours[1], 200, 66, 8),
    ...(isOld ? [] : [glow([0, 32, 12], 130, colours[0])]),
  ];

const shelf =
  (board: (kit: Kit, y: number) => Solid[], back: (kit: Kit) => Solid[]): Build =>
  (kit) => [...back(kit), ...[0, 52].flatMap((y) => board(kit, y))];

/** Two rows of goods above the counter. */
const goods =
  (item: (kit: Kit, x: number, y: number, i: number) => Solid[], count = 9): Build =>
  (kit) =>
    [0, 52].flatMap((y, row) => along(count, 168).flatMap((x, i) => item(kit, x, y, i * 2 + row * 3)));

const counter =
  (front: (kit: Kit) => Solid[], top: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [196, 96, 46], kit.main, 4),
    ...front(kit),
    block([0, 96, 3], [214, 7, 60], kit.trim, 3),
    ...(kit.isOld ? [] : moved(top(kit), [0, 103, 6])),
  ];

const stools =
  (stool: (kit: Kit) => Solid[]): Build =>
  (kit) =>
    [-66, 0, 66].flatMap((x) => moved(stool(kit), [x, 0, 0]));

const bothSides = (at: number, make: (side: number) => Solid[]): Solid[] =>
  [-1, 1].flatMap((side) => moved(make(side), [side * at, 0, 0]));

const lamps =
  (lamp: (kit: Kit) => Solid[]): Build =>
  (kit) =>
    bothSides(354, () => [...lamp(kit), ...(kit.isOld ? [] : [glow([0, 22, 20], 74, '#ffd27a')])]);

/** Aunt Philippa with her broom. */
const philippa = (x: number, y: number): Solid =>
  card(
    [x, y, 9],
    44,
    50,
    () =>
      path('M16 -2L10 -44', { stroke: '#a9683a', thick: 3 }) +
      path('M10 -2H23L19 -15H13Z', { fill: '#f5c44e' }) +
      disc(-4, -42, 5, { fill: '#c3d0d6' }) +
      disc(-4, -31, 10, { fill: '#c3d0d6' }) +
      disc(-4, -28, 7.6, { fill: '#f8cfae' }) +
      path('M-18 0Q-16 -20 -4 -20Q8 -20 10 0Z', { fill: '#963a56' }) +
      path('M6 -14L13 -22', { stroke: '#963a56', thick: 5 }) +
      path('M-8 -27Q-4 -22 0 -27', { stroke: '#62233f', thick: 1.6 }),
  );

/** The pictures of everybody who was famous here. */
const stars =
  (frame: (kit: Kit, i: number) => Solid[]): Build =>
  (kit) =>
    (
      [
        [-34, 0, undefined],
        [34, 14, 'microphone'],
        [0, 82, 'saxophone'],
      ] as const
    ).flatMap(([x, y, name], i) => [
      ...moved(frame(kit, i), [x, y, 0]),
      card([x, y + 10, 7], 44, 50, () => disc(0, -24, 19, { fill: kit.accent[0] })),
      name ? prop(name, x, y + 16, 9, 36) : philippa(x, y + 12),
    ]);

const stage =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 52], [660, 34, 108], kit.trim, 2),
    block([0, 34, 54], [676, 6, 116], kit.main, 2),
    ...along(16, 668).map((x) =>
      block([x + 20, 40, 54], [1.6, 0.4, 112], [kit.main[1], kit.main[2], kit.main[2]], 0.1),
    ),
    ...front(kit),
  ];

/** Four folds at each side of the stage; `i` counts them from the outside. */
const curtain =
  (fold: (kit: Kit, x: number, i: number, side: number) => Solid[], over: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...bothSides(HALF - 24, (side) =>
      along(4, 60).flatMap((x, i) => fold(kit, x, side < 0 ? i : 3 - i, side)),
    ),
    ...over(kit),
  ];

const spots =
  (bar: (kit: Kit) => Solid[], spot: (kit: Kit, x: number, i: number) => Solid[]): Build =>
  (kit) => [
    ...bar(kit),
    ...along(5, 290).flatMap((x, i) => [
      ...spot(kit, x, i),
      ...(kit.isOld ? [] : [ball([x, -27, 12], 6.4, bulb, 0.7)]),
    ]),
  ];

const cymbal = (x: number, high: number, trim: Paint): Solid[] => [
  drum([x, 0, -10], 1.8, high, trim),
  drum([x, high, -10], 22, 2, ['#fff0a8', '#f5c44e', '#bd8320']),
];

const sax = (kit: Kit, bell: (ink: Ink) => string): Solid[] => [
  drum([0, 0, 0], 16, 4, kit.trim),
  drum([0, 4, 0], 2, 40, kit.trim),
  card(
    [0, 14, 6],
    60,
    104,
    (ink) =>
      path('M-16 -94L-4 -98L6 -26Q8 -8 20 -12Q28 -16 24 -44', { stroke: kit.main[2], thick: 14 }) +
      path('M-16 -94L-4 -98L6 -26Q8 -8 20 -12Q28 -16 24 -44', { stroke: kit.main[1], thick: 10 }) +
      bell(ink) +
      [-80, -66, -52, -38]
        .map((y, i) => disc(1 + i * 1.6, y, 3.6, { fill: kit.main[0], stroke: kit.main[2], thick: 1 }))
        .join(''),
  ),
];

const bass =
  (body: string, hole: string): Build =>
  ({ main, trim, accent }) => [
    card(
      [0, 0, 4],
      80,
      186,
      (ink) =>
        path('M0 -4V0', { stroke: trim[2], thick: 5 }) +
        path('M0 -96V-170', { stroke: trim[1], thick: 9 }) +
        disc(0, -176, 8, { fill: main[1], stroke: trim[1], thick: 3 }) +
        path(body, { fill: ink.across(...main), stroke: main[2], thick: 3 }) +
        path(hole, { stroke: trim[2], thick: 3.4 }) +
        path('M-12 -38H12', { stroke: accent[0], thick: 5 }) +
        path('M-3 -26V-170M3 -26V-170', { stroke: '#fff6dc', thick: 1 }),
    ),
  ];

const rack =
  (guitar: (paint: Paint, ink: Ink) => string): Build =>
  ({ main, trim, accent }) => [
    block([0, 0, 0], [112, 8, 34], black, 2),
    block([0, 74, -8], [112, 5, 5], black, 2),
    ...[-53, 53].map((x) => block([x, 6, -8], [5, 72, 5], black, 1)),
    ...[main, trim, accent].map((paint, i) =>
      card(
        [(i - 1) * 34, 9, 6 + (i % 2) * 4],
        40,
        108,
        (ink) =>
          path('M0 -40V-92', { stroke: '#7a4a30', thick: 6 }) +
          path('M-5 -92H5L6 -106H-6Z', { fill: '#4a2c20' }) +
          guitar(paint, ink),
      ),
    ),
  ];

const mic = ({ main, trim }: Kit, head: (ink: Ink) => string): Solid[] => [
  drum([0, 0, 0], 17, 4, trim),
  drum([0, 4, 0], 2.2, 106, main),
  card([0, 104, 4], 40, 44, head),
];

/** A cask of staves and hoops. */
const cask = (radius: number, height: number, wood: Paint): Solid[] => {
  const [hoop, narrow] = [height * 0.09, radius * 0.84];
  const half = height / 2 - 2 * hoop;
  return [
    drum([0, 0, 0], narrow, hoop, wood),
    drum([0, hoop, 0], narrow + 1, hoop, black),
    drum([0, 2 * hoop, 0], narrow, half, wood, radius),
    drum([0, height / 2, 0], radius, half, wood, narrow),
    drum([0, height - 2 * hoop, 0], narrow + 1, hoop, black),
    drum([0, height - hoop, 0], narrow, hoop, wood),
  ];
};

/** The same on both sides, with room to walk through between them. */
const pair =
  (make: (kit: Kit, side: number) => Solid[]): Build =>
  (kit) =>
    bothSides(66, (side) => make(kit, side));

const chairs =
  (chair: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...moved(chair(kit), [-126, 0, 0], { faces: 'right' }),
    ...moved(chair(kit), [126, 0, 0], { faces: 'left' }),
  ];

export const builds: Builds = {
  /** The whole stage looks like a jukebox. */
  arch: ({ main, trim, accent }) => [
    card(
      [0, 0, 0],
      2 * HALF + 90,
      HIGH + 50,
      () =>
        path(archOf(20), { stroke: main[2], thick: 46 }) +
        path(archOf(20), { stroke: main[1], thick: 40 }) +
        path(archOf(34), { stroke: accent[1], thick: 8 }) +
        path(archOf(34), { stroke: accent[0], thick: 3 }) +
        path(archOf(4), { stroke: trim[1], thick: 7 }) +
        path(archOf(4), { stroke: trim[0], thick: 2.4 }) +
        archBulbs.map(([x, y]) => disc(x, -y, 6, { fill: '#d8c5ae', stroke: main[2], thick: 2 })).join(''),
    ),
    card(
      [0, HIGH - 6, 4],
      120,
      62,
      () =>
        disc(0, -29, 29, { fill: '#26222c' }) +
        disc(0, -29, 22, { stroke: '#6a6272', thick: 1.4 }) +
        disc(0, -29, 16, { stroke: '#6a6272', thick: 1.4 }) +
        disc(0, -29, 11, { fill: accent[1] }) +
        disc(0, -29, 2.4, { fill: '#fff3dc' }),
    ),
  ],
  /** Lights up with the first song. */
  lit: ({ main }) => [
    card(
      [0, 0, 0],
      2 * HALF + 70,
      HIGH + 40,
      (ink) =>
        [-116, -58, 0, 58, 116]
          .map((x, i) =>
            path(`M${x - 6} -196L${x * 0.9 - 52 + i * 2} -4H${x * 0.9 + 52 - i * 2}L${x + 6} -196Z`, {
              fill: ink.down(`${main[0]}/0.5`, `${main[0]}/0.06`),
            }),
          )
          .join('') +
        archBulbs
          .map(
            ([x, y]) =>
              disc(x, -y, 11, { fill: '#ffe38a', opacity: 0.4 }) + disc(x, -y, 6.6, { fill: '#fffbe0' }),
          )
          .join(''),
    ),
    ...[-HALF, HALF].map((x) => glow([x, 80, 6], 120, '#ffd27a')),
    glow([0, 190, 6], 150, '#ffd27a'),
  ],
  door: ({ main, trim, accent }) => [
    block([0, 0, 2], [100, 210, 5], trim, 3),
    block([0, 0, 5], [86, 202, 3], main, 2),
    card(
      [0, 112, 8],
      56,
      56,
      () =>
        disc(0, -28, 25, { fill: accent[0], stroke: trim[1], thick: 6 }) +
        path('M0 -52V-4M-24 -28H24', { stroke: trim[1], thick: 3 }),
    ),
    block([0, 24, 7], [60, 58, 1.4], [main[0], main[1], main[1]], 3),
    ball([34, 96, 10], 4, trim),
  ],
  lyingBass: ({ main, trim }) => [
    card(
      [0, 0, 0],
      180,
      60,
      (ink) =>
        path(
          'M-70 -2Q-86 -26 -66 -46Q-46 -54 -34 -42Q-22 -34 -10 -44Q14 -50 18 -24Q14 0 -10 -4Q-24 -12 -36 -4Q-50 2 -70 -2Z',
          { fill: ink.down(...main) },
        ) +
        path('M16 -24L84 -30', { stroke: trim[1], thick: 8 }) +
        disc(86, -30, 7, { fill: main[1] }),
    ),
  ],
  oldAmps: ({ main, trim }) => [
    block([-30, 0, 0], [70, 62, 36], main, 3),
    block([36, 0, 6], [54, 44, 34], trim, 3),
    block([-26, 62, 0], [56, 34, 30], trim, 3),
    ...[
      [-30, 12],
      [-26, 68],
    ].map(([x, y]) =>
      card(
        [x!, y!, 20],
        36,
        36,
        () => disc(0, -16, 14, { fill: '#4e4038' }) + disc(0, -16, 5, { fill: '#8f7860' }),
      ),
    ),
    prop('broom', 74, 0, 10, 92),
  ],
  rubbish: ({ main, trim }) => [
    block([-40, 0, 0], [62, 40, 46], main, 2),
    ball([22, 0, 8], 24, trim, 0.9),
    ball([52, 0, 16], 17, main, 0.9),
    prop('scroll', -40, 40, 6, 32),
  ],
  /** A chair with a hat on its back. */
  hatChair: ({ main, trim, accent }) => [
    block([0, 0, 0], [150, 150, 18], main, 40),
    block([0, 12, 10], [122, 124, 3], [main[0], main[1], main[1]], 34),
    card(
      [40, 122, 20],
      130,
      80,
      (ink) =>
        oval(0, -14, 60, 14, { fill: ink.down(...accent) }) +
        path('M-30 -16Q-34 -58 0 -58Q34 -58 30 -16Z', { fill: ink.down(...accent) }) +
        path('M-31 -24H31', { stroke: trim[1], thick: 8 }) +
        path('M26 -30Q40 -84 66 -66Q52 -40 26 -30Z', { fill: trim[0] }),
    ),
  ],

  moonCloth: cloth(
    (_, { trim, accent }) =>
      disc(0, -118, 74, { fill: trim[0], opacity: 0.25 }) +
      disc(0, -118, 58, { fill: trim[0] }) +
      disc(-18, -132, 9, { fill: trim[1], opacity: 0.4 }) +
      disc(16, -100, 12, { fill: trim[1], opacity: 0.4 }) +
      [
        [-190, 70],
        [-150, 140],
        [-110, 196],
        [-80, 60],
        [100, 200],
        [130, 90],
        [170, 150],
        [204, 60],
      ]
        .map(([x, y], i) => path(starPath(x!, -y!, 4, 9 + (i % 3) * 3, 3), { fill: accent[0] }))
        .join('') +
      path(
        'M-240 0V-34H-204V-60H-168V-30H-130V-74H-96V-40H-60V-24H50V-52H90V-30H124V-80H160V-44H200V-62H240V0Z',
        { fill: '#1c2650' },
      ),
  ),
  canyonCloth: cloth(
    (ink, { trim }) =>
      path(`${archOf(4)}Z`, { fill: ink.down('#f7a24e', '#ffe0a0') }) +
      disc(40, -84, 50, { fill: '#fff3c0' }) +
      path('M-248 0V-92H-200L-186 -142H-120L-104 -70L-60 -56L-30 -30H60L96 -66L112 -120H176L190 -80H248V0Z', {
        fill: ink.down('#d8704c', '#a8483a'),
      }) +
      path('M-8 0V-70M-8 -30H-28V-50M-8 -22H14V-44', { stroke: '#4f7d44', thick: 13 }) +
      path('M-248 0V-16Q0 -34 248 -16V0Z', { fill: trim[1] }),
  ),
  palmCloth: cloth(
    (ink, { accent }) =>
      path(`${archOf(4)}Z`, { fill: ink.down('#7fdcd8', '#fff0c8') }) +
      disc(-20, -70, 62, { fill: accent[0] }) +
      path('M-248 0V-60H248V0Z', { fill: ink.down('#4fc4cc', '#2f93a8') }) +
      path('M-50 -46H20M-36 -32H4', { stroke: '#ffffff', thick: 4, opacity: 0.7 }) +
      [-170, 168]
        .map(
          (x, k) =>
            path(`M${x} 0Q${x + 14} -70 ${x + (k ? -24 : 24)} -140`, { stroke: '#8c5535', thick: 12 }) +
            [-170, -140, -100, -60, -20, 10]
              .map((turn) =>
                path('M0 0Q34 -26 72 10Q36 -2 0 0Z', {
                  fill: '#2f8a64',
                  move: `translate(${x + (k ? -24 : 24)} -140) rotate(${turn})`,
                }),
              )
              .join(''),
        )
        .join('') +
      path('M-248 0V-14Q0 -30 248 -14V0Z', { fill: '#f6dca2' }),
  ),

  mirrorShelf: shelf(
    ({ trim }, y) => [block([0, y, 13], [190, 4, 24], trim, 1)],
    ({ main, trim }) => [
      card([0, -6, 2], 196, 112, (ink) =>
        path('M-94 0V-76Q-94 -108 0 -110Q94 -108 94 -76V0Z', {
          fill: ink.down('#bfe0f2', main[0]),
          stroke: trim[1],
          thick: 6,
        }),
      ),
    ],
  ),
  woodenShelf: shelf(
    ({ trim }, y) => [block([0, y, 13], [196, 6, 26], trim, 1)],
    ({ main, trim }) => [
      block([0, -6, 2], [188, 112, 3], [main[1], main[2], main[2]], 1),
      ...[-94, 94].map((x) => block([x, -10, 12], [9, 122, 24], trim, 2)),
    ],
  ),
  boatShelf: shelf(
    ({ trim }, y) => [block([0, y, 13], [178, 5, 24], trim, 2)],
    ({ main, trim }) => [
      card([0, -12, 2], 210, 124, (ink) =>
        path('M-90 0Q-112 -70 -80 -122H80Q112 -70 90 0Z', {
          fill: ink.down(...main),
          stroke: trim[1],
          thick: 7,
        }),
      ),
    ],
  ),
  decanters: goods((_, x, y, i) => [
    drum(
      [x, y, 13],
      i % 3 ? 6 : 7.4,
      20 + (i % 3) * 5,
      i % 4 === 1 ? ['#b8e0f0', '#6aa6d0', '#3d6ca0'] : amber,
    ),
    drum([x, y + 20 + (i % 3) * 5, 13], 2.4, 8, amber),
    ball([x, y + 27 + (i % 3) * 5, 13], 3, ['#fff0a8', '#f5c44e', '#bd8320']),
  ]),
  jugs: goods(
    ({ trim }, x, y, i) =>
      i % 3
        ? [
            drum([x, y, 13], 9, 16, i % 2 ? amber : ['#e8a184', '#b8644a', '#8a4038'], 9),
            drum([x, y + 16, 13], 9, 8, i % 2 ? amber : ['#e8a184', '#b8644a', '#8a4038'], 3),
            drum([x, y + 24, 13], 3, 6, trim),
          ]
        : [drum([x, y, 13], 10, 26, trim), ...[5, 19].map((up) => drum([x, y + up, 13], 10.6, 3, black))],
    7,
  ),
  coconuts: goods(
    ({ accent, trim }, x, y, i) =>
      i % 3 === 0
        ? [prop('coconut', x, y, 14, 28)]
        : i % 3 === 1
          ? [drum([x, y, 13], 6, 26, i % 2 ? accent : green), drum([x, y + 26, 13], 2.4, 9, trim)]
          : [prop('tropical-drink', x, y, 14, 32)],
    7,
  ),
  trebleNeon: sign(
    'M-92 -20H-44M44 -20H92M-92 -32H-50M50 -32H92',
    'M-2 -2Q-14 -4 -8 -12M0 -4V-54Q14 -60 10 -44L-12 -28Q-18 -12 0 -12Q16 -14 10 -26Q0 -32 -4 -22',
    ['#6fb8ff', '#ffc85a'],
  ),
  bootNeon: sign(
    'M-20 -58H10V-28L34 -16V-4H-16V-28Z',
    `${starPath(-66, -28, 5, 17, 8)}${starPath(72, -28, 5, 17, 8)}`,
    ['#ffb05a', '#ff8a7a'],
  ),
  birdNeon: sign(
    'M-8 -10Q-34 -14 -30 -38Q-22 -60 0 -48Q8 -60 22 -46L34 -42L20 -36Q24 -12 -8 -10ZM-4 -10V0M6 -12V0',
    'M-90 -18Q-78 -34 -66 -18T-44 -18M44 -18Q56 -34 68 -18T90 -18',
    ['#ff8aa0', '#6ff0dc'],
  ),

  fanLamps: lamps(({ main, trim }) => [
    block([0, 0, 5], [12, 14, 8], trim, 2),
    card(
      [0, 8, 12],
      56,
      44,
      (ink) =>
        path('M0 0L-26 -26Q0 -50 26 -26Z', {
          fill: ink.down('#fff6d0', main[1]),
          stroke: main[2],
          thick: 2.4,
        }) + path('M0 0L-10 -34M0 0L10 -34M0 0V-38', { stroke: main[2], thick: 1.8 }),
    ),
  ]),
  lanternLamps: lamps(({ main, trim, isOld }) => [
    block([0, 48, 10], [7, 6, 24], trim, 1),
    drum([0, 6, 18], 12, 4, main),
    drum([0, 10, 18], 10, 24, isOld ? trim : bulb),
    drum([0, 34, 18], 14, 12, main, 3),
  ]),
  shellLamps: lamps(({ main }) => [
    card(
      [0, 0, 12],
      60,
      48,
      () =>
        path('M-8 0H8L28 -26Q22 -46 0 -46Q-22 -46 -28 -26Z', { fill: main[0], stroke: main[2], thick: 3 }) +
        path('M-4 -4L-16 -38M0 -4V-42M4 -4L16 -38', { stroke: main[1], thick: 3 }),
    ),
  ]),
  framedStars: stars(({ main, trim }) => [
    block([0, 0, 2], [60, 72, 4], main, 3),
    block([0, 6, 4], [48, 60, 1.6], trim, 1),
  ]),
  wantedStars: stars(({ main, trim }, i) => [
    block([0, 0, 2], [56, 72, 1.6], trim, 0.4),
    block([0, 64, 3], [30, 4, 1], main, 0.4),
    ball([i % 2 ? 2 : -2, 70, 4], 3, main),
  ]),
  paintedStars: stars(({ main, trim }) => [
    card([0, 0, 4], 70, 76, () => oval(0, -36, 32, 36, { fill: trim[1], stroke: main[0], thick: 5 })),
  ]),

  decoStage: stage(({ accent }) =>
    along(11, 640).map((x) =>
      card(
        [x, 2, 107],
        54,
        30,
        () =>
          path('M-24 0A24 24 0 0 1 24 0Z', { fill: accent[1] }) +
          path('M0 0L-15 -18M0 0V-24M0 0L15 -18', { stroke: accent[2], thick: 2 }),
      ),
    ),
  ),
  crateStage: stage(({ accent, trim }) =>
    along(8, 656).flatMap((x, i) => [
      block([x, 2, 107], [76, 30, 2], i % 2 ? accent : trim, 1),
      block([x, 14, 109], [76, 4, 1], accent, 0.4),
    ]),
  ),
  bambooStage: stage(({ main, accent }) => [
    ...along(34, 656).map((x, i) => block([x, 1, 107], [15, 32, 5], i % 5 ? main : accent, 5)),
  ]),
  velvetCurtain: curtain(
    ({ main }, x, i) => [
      block([x, 0, 4 + (i % 2) * 3], [18, 216 - i * 3, 8], [main[0], main[i % 2], main[2]], 6),
    ],
    ({ main, trim }) => [
      ...bothSides(HALF - 24, () => [block([0, 74, 14], [68, 8, 6], trim, 3)]),
      ...along(8, 400).map((x, i) =>
        card([x, 196, 12], 62, 46, (ink) =>
          path('M-30 -44H30V-22Q0 8 -30 -22Z', {
            fill: ink.down(main[i % 2]!, main[2]),
            stroke: trim[1],
            thick: 3,
          }),
        ),
      ),
    ],
  ),
  ropeCurtain: curtain(
    ({ main, accent }, x, i) => [block([x, i * 16, 4], [17, 214 - i * 18, 6], i % 2 ? accent : main, 3)],
    ({ trim }) => [
      block([0, 214, 10], [420, 9, 9], trim, 4),
      ...along(9, 380).map((x) => drum([x, 206, 10], 7, 22, trim)),
    ],
  ),
  beadCurtain: curtain(
    ({ main, trim, accent }, x, i) =>
      along(10 - i, 200 - i * 18).map((y, k) =>
        ball([x, 110 + i * 9 + y, 6], 6.4, [main, trim, accent][(k + i) % 3]!),
      ),
    ({ trim }) => [
      block([0, 216, 8], [420, 5, 5], trim, 2),
      ...along(9, 400).map((x, i) => leaves(x, 212, 12, 17, green, ['#ff8f7a', '#fff3c0'], i)),
    ],
  ),
  canLights: spots(
    ({ trim }) => [block([0, 0, 8], [320, 6, 6], trim, 2)],
    ({ main }, x) => [drum([x, -24, 10], 13, 24, main, 8)],
  ),
  wheelLights: spots(
    ({ main }) => [
      card(
        [0, -10, 6],
        320,
        34,
        () =>
          oval(0, -14, 154, 12, { stroke: main[1], thick: 8 }) +
          path('M-150 -14H150', { stroke: main[2], thick: 4 }),
      ),
    ],
    ({ trim }, x) => [drum([x, -18, 10], 1.4, 16, trim), drum([x, -24, 10], 12, 8, trim, 5)],
  ),
  floatLights: spots(
    ({ trim }) => [block([0, 2, 8], [330, 3, 3], trim, 1)],
    ({ main, accent }, x, i) => [ball([x, -30, 8], 15, i % 2 ? accent : main)],
  ),

  jazzDrums: ({ main, trim, accent }) => [
    card(
      [0, 0, 18],
      64,
      66,
      () =>
        disc(0, -31, 30, { fill: accent[0], stroke: main[1], thick: 7 }) +
        path(starPath(0, -31, 5, 15, 7), { fill: trim[1] }),
    ),
    drum([-36, 30, 0], 17, 20, main),
    drum([-36, 50, 0], 18, 3, accent),
    drum([36, 30, 0], 17, 20, main),
    drum([36, 50, 0], 18, 3, accent),
    ...[-36, 36].map((x) => drum([x, 0, 0], 2, 30, trim)),
    ...cymbal(-56, 92, trim),
    ...cymbal(56, 100, trim),
  ],
  bongos: ({ main, trim, accent }) => [
    ...(
      [
        [-44, 20, 58],
        [0, 24, 74],
        [42, 20, 52],
      ] as const
    ).flatMap(([x, r, h], i) => handDrum([x, 0, i % 2 ? -4 : 6], r + 1, h + 5, i % 2 ? trim : main, accent)),
    ...cymbal(66, 98, trim),
  ],
  steelDrums: ({ main, trim, accent }) =>
    [-42, 42].flatMap((x, i) => [
      ...[-16, 16].map((dx) => drum([x + dx, 0, 0], 2, 50, trim)),
      drum([x, 46, 0], 30, 26, i ? main : accent),
      drum([x, 72, 0], 32, 4, trim),
      ...[-12, 10].map((dx) => drum([x + dx, 76, dx], 8, 1, accent)),
    ]),
  goldSax: (kit) =>
    sax(kit, (ink) => path('M14 -46Q24 -58 40 -52L30 -30H18Z', { fill: ink.down(...kit.main) })),
  woodSax: (kit) =>
    sax(kit, (ink) => disc(27, -48, 13, { fill: ink.down(...kit.accent), stroke: kit.main[2], thick: 3 })),
  mintSax: (kit) =>
    sax(kit, () =>
      path('M16 -40Q10 -58 26 -62Q42 -58 34 -40Z', { fill: kit.accent[1], stroke: kit.main[2], thick: 2 }),
    ),
  roundBass: bass(
    'M0 -100Q26 -100 24 -76Q18 -64 26 -52Q42 -6 0 -6Q-42 -6 -26 -52Q-18 -64 -24 -76Q-26 -100 0 -100Z',
    'M-15 -60Q-22 -46 -14 -34M15 -60Q22 -46 14 -34',
  ),
  crateBass: bass('M-30 -84H30V-6H-30Z', 'M-18 -70H18M-16 -20H16'),
  slimBass: bass(
    'M-4 -104Q16 -98 14 -70Q10 -52 22 -32Q28 -6 0 -6Q-28 -6 -22 -32Q-10 -52 -16 -74Q-18 -92 -4 -104Z',
    'M-8 -56V-44M8 -56V-44',
  ),
  electricGuitars: rack(
    (paint, ink) =>
      path('M-14 -50L-3 -42H6L15 -54Q17 -34 13 -26Q18 0 2 0Q-18 2 -14 -24Q-17 -36 -14 -50Z', {
        fill: ink.down(...paint),
      }) + path('M-8 -22H8M-8 -14H8', { stroke: '#ffffff', thick: 2.6 }),
  ),
  banjos: rack(
    (paint) =>
      disc(0, -20, 18, { fill: '#fff3dc', stroke: paint[1], thick: 7 }) +
      path('M-8 -14H8', { stroke: paint[2], thick: 3 }),
  ),
  ukuleles: rack(
    (paint, ink) =>
      path('M0 -48Q13 -48 11 -36Q9 -30 14 -22Q17 0 0 0Q-17 0 -14 -22Q-9 -30 -11 -36Q-13 -48 0 -48Z', {
        fill: ink.down(...paint),
      }) + disc(0, -28, 5, { fill: '#3a2430' }),
  ),
  roundMic: (kit) =>
    mic(
      kit,
      (ink) =>
        path('M-13 -6V-28Q-13 -42 0 -42Q13 -42 13 -28V-6Q0 4 -13 -6Z', {
          fill: ink.down(...kit.main),
          stroke: kit.main[2],
          thick: 2,
        }) +
        path('M-12 -30H12M-12 -23H12M0 -40V-18', { stroke: kit.main[2], thick: 2 }) +
        path('M-13 -14H13', { stroke: kit.trim[1], thick: 5 }),
    ),
  ribbedMic: (kit) =>
    mic(kit, (ink) =>
      group(
        { move: 'rotate(-14)' },
        path('M-14 -8V-28Q-14 -42 0 -42Q14 -42 14 -28V-8Q14 -1 7 -1H-7Q-14 -1 -14 -8Z', {
          fill: ink.down(...kit.accent),
          stroke: kit.trim[2],
          thick: 2.4,
        }),
        path('M-7.5 -35V-25M0 -38V-25M7.5 -35V-25M-7.5 -13V-7M0 -13V-7M7.5 -13V-7', {
          stroke: kit.trim[2],
          thick: 3.4,
        }),
        path('M-14 -19H14', { stroke: kit.main[1], thick: 5, cap: 'butt' }),
      ),
    ),
  handMic: (kit) =>
    mic(kit, (ink) =>
      group(
        { move: 'rotate(-32)' },
        path('M-4 14L-8 -16H8L4 14Z', { fill: ink.across(...kit.accent) }),
        disc(0, -26, 12, { fill: ink.slant('#eef4f5', '#a9b8c2', '#6f808d') }),
        path('M-10 -31H10M-11.5 -25H11.5M-5 -36V-17M0 -37V-17M5 -36V-17', {
          stroke: '#5d6c78',
          thick: 1,
          opacity: 0.7,
        }),
        path('M-9 -16H9', { stroke: kit.trim[0], thick: 4.4 }),
      ),
    ),

  fanBar: counter(
    ({ trim }) =>
      [-62, 0, 62].map((x) =>
        card(
          [x, 14, 25],
          62,
          72,
          () =>
            path('M0 0L-28 -50Q0 -80 28 -50Z', { fill: trim[1] }) +
            path('M0 0L-13 -62M0 0V-66M0 0L13 -62', { stroke: trim[2], thick: 2.6 }),
        ),
      ),
    () => [
      prop('cocktail-glass', -70, 0, 8, 30),
      prop('tropical-drink', -44, 0, 12, 30),
      drum([58, 0, 0], 9, 26, ['#eef4f5', '#c3d0d6', '#8a9aa6'], 7),
    ],
  ),
  barrelBar: counter(
    ({ trim }) =>
      [-66, 0, 66].flatMap((x) => [
        card(
          [x, 6, 26],
          66,
          82,
          (ink) =>
            path('M-26 0Q-36 -40 -26 -80H26Q36 -40 26 0Z', { fill: ink.across(...trim) }) +
            path('M-29 -18H29M-29 -62H29', { stroke: '#4a3a3a', thick: 5 }),
        ),
      ]),
    ({ trim }) => [
      prop('beer-mug', -66, 0, 10, 28),
      prop('lemon', -36, 0, 12, 20),
      drum([56, 0, 0], 15, 30, trim),
    ],
  ),
  thatchBar: counter(
    ({ trim, accent }) => [
      ...along(13, 190).map((x, i) => block([x, 2, 25], [13, 84, 5], i % 4 === 1 ? accent : trim, 5)),
      card([0, 70, 32], 214, 34, () =>
        path(
          along(22, 204)
            .map((x, i) => `M${x - 6} -32L${x} ${-2 - (i % 3) * 5}L${x + 6} -32Z`)
            .join(''),
          { fill: '#e0b660' },
        ),
      ),
    ],
    () => [
      prop('pineapple', -68, 0, 8, 40),
      prop('coconut', -32, 0, 12, 24),
      prop('tropical-drink', 54, 0, 10, 32),
    ],
  ),
  roundStools: stools(({ main, trim }) => [
    drum([0, 0, 0], 17, 4, trim),
    drum([0, 4, 0], 3, 60, trim),
    drum([0, 62, 0], 20, 10, main),
  ]),
  saddleStools: stools(({ main, trim }) => [
    ...legs(34, 34, 62, trim, 5),
    block([0, 24, 0], [30, 4, 30], trim, 1),
    block([0, 61, 0], [42, 10, 32], main, 5),
    block([0, 66, -14], [34, 12, 7], main, 4),
  ]),
  drumStools: stools(({ main, trim }) => handDrum([0, 0, 0], 21, 69, main, trim)),
  recordTable: ({ trim, accent }) => [
    drum([0, 0, 0], 20, 4, trim),
    drum([0, 4, 0], 4, 42, trim),
    drum([0, 45, 0], 42, 5, black),
    drum([0, 50, 0], 12, 0.6, accent),
  ],
  caskTable: ({ trim }) => [...cask(29, 45, trim), drum([0, 45, 0], 36, 5, trim)],
  surfTable: ({ main, trim, accent }) => [
    ...legs(80, 34, 45, trim, 5),
    block([0, 45, 0], [112, 5, 44], accent, 2.4),
    block([0, 49.6, 0], [100, 0.6, 9], main, 0.2),
  ],
  roundCloth: ({ main, trim }) => [
    drum([0, 0, 0], 34, 1.4, main),
    drum([0, 1.4, 0], 28, 0.5, trim),
    drum([0, 1.9, 0], 25, 0.5, main),
    prop('candle', -8, 2, 2, 28),
    prop('cookie', 16, 2, 8, 16),
  ],
  checkCloth: ({ main, accent }) => [
    ...along(4, 52).flatMap((x, i) =>
      along(4, 52).map((z, k) => block([x, 0, z], [13, 1.2, 13], (i + k) % 2 ? main : accent, 0.1)),
    ),
    prop('pie', 0, 1, 4, 26),
  ],
  leafCloth: ({ trim }) => [
    block([0, 0, 0], [84, 1, 32], green, 0.4),
    block([0, 1, 0], [84, 0.5, 4], trim, 0.2),
    prop('hibiscus', -20, 1, 6, 24),
    prop('watermelon', 18, 1, 6, 24),
  ],
  footTables: pair(({ main, trim }) => [
    drum([0, 0, 0], 20, 4, trim),
    drum([0, 4, 0], 4, 62, trim),
    drum([0, 66, 0], 36, 6, main),
  ]),
  barrelTables: pair(({ trim }) => [...cask(27, 66, trim), drum([0, 66, 0], 35, 6, trim)]),
  drumTables: pair(({ main, trim }) => handDrum([0, 0, 0], 35, 72, main, trim)),
  roundLinen: pair(({ main, trim }) => [
    drum([0, -14, 0], 39, 15, main, 37),
    drum([0, -18, 0], 39.4, 4, trim),
    prop('candle', 0, 1, 2, 28),
  ]),
  squareLinen: pair(({ main, trim }) => [
    block([0, 0, 0], [50, 1.4, 50], main, 0.3),
    block([0, 1.4, 0], [50, 0.4, 9], trim, 0.2),
    block([0, 1.5, 0], [9, 0.5, 50], trim, 0.2),
    prop('sunflower', 0, 2, 2, 32),
  ]),
  petalLinen: pair(({ main, trim }) => [
    ...[0, 1, 2, 3, 4, 5].map((i) =>
      drum(
        [19 * Math.cos((i * Math.PI) / 3), 0, 19 * Math.sin((i * Math.PI) / 3)],
        14,
        1.2,
        i % 2 ? main : trim,
      ),
    ),
    prop('tropical-drink', 0, 1.4, 2, 32),
  ]),
  clubChairs: chairs(({ main, trim }) => [
    ...legs(44, 42, 40, trim, 4),
    block([0, 36, 0], [48, 11, 46], main, 5),
    block([0, 46, -19], [48, 46, 9], main, 14),
  ]),
  ranchChairs: chairs(({ main, trim, accent }) => [
    ...legs(44, 42, 42, main, 6),
    block([0, 41, 0], [48, 6, 46], accent, 2),
    ...[-20, 20].map((x) => block([x, 44, -19], [6, 52, 6], trim, 1)),
    ...[58, 78].map((y) => block([0, y, -19], [42, 9, 4], main, 1)),
  ]),
  wickerChairs: chairs(({ main, trim, accent }) => [
    ...legs(50, 46, 38, trim, 6),
    drum([0, 34, 0], 27, 5, trim),
    drum([0, 39, 0], 26, 6, accent),
    block([0, 34, -23], [56, 6, 5], trim, 2),
    ...along(5, 54).map((x) => block([x, 38, -23], [5, 58 - x * x * 0.02, 4], main, 2)),
    ...[52, 70, 86].map((y) => block([0, y, -22], [54, 5, 6], trim, 2)),
  ]),
};
