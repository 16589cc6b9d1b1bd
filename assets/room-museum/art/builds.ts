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
import { opening } from '#tools/art/rooms/builds/windows';
import { box, disc, type Ink, oval, path } from '#tools/art/ui/draw';

const black: Paint = ['#5b5560', '#3a3540', '#26222c'];
const PANE = { view: 'city', width: 92, height: 124 } as const;

const windows =
  (shape: 'arched' | 'square', frame: (kit: Kit, x: number) => Solid[]): Build =>
  (kit) =>
    [-146, 0, 146].flatMap((x) => [
      ...moved([opening(PANE, undefined, shape === 'arched')], [x, 0, 0]),
      ...frame(kit, x),
    ]);

const arch = (x: number, thick: number, paint: Paint, z: number): Solid =>
  card([x, 0, z], 110, 134, (ink) =>
    path('M-46 0V-78A46 46 0 0 1 46 -78V0', { stroke: ink.down(...paint), thick }),
  );

/** Two columns, with the windows between them. */
const columns =
  (shaft: (kit: Kit) => Solid[]): Build =>
  (kit) =>
    [-272, 300].flatMap((x) =>
      moved(
        [
          block([0, 0, 0], [54, 16, 50], kit.trim, 2),
          ...shaft(kit),
          block([0, 268, 0], [58, 18, 50], kit.trim, 3),
        ],
        [x, 0, 0],
      ),
    );

/** A showcase: a foot 64 cm high, about a hundred centimetres of glass, and a lid. */
const showcase =
  (foot: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...foot(kit),
    block([0, 58, 0], [112, 6, 56], kit.trim, 1.5),
    card([0, 64, -24], 104, 96, (ink) =>
      box(-51, -95, 102, 95, 2, { fill: ink.down('#e4f6fb/0.75', '#b4dbe8/0.75') }),
    ),
    ...[-52, 52].flatMap((x) => [
      block([x, 64, 25], [4, 96, 4], kit.trim, 1),
      block([x, 64, -25], [4, 96, 4], kit.trim, 1),
    ]),
    block([0, 159, 0], [112, 6, 56], kit.trim, 1.5),
    card([0, 64, 28], 100, 94, () => path('M-44 -8L-14 -90H2L-28 -8Z', { fill: '#ffffff', opacity: 0.22 })),
  ];

const shelves =
  (make: (kit: Kit, y: number, row: number) => Solid[]): Build =>
  (kit) =>
    [0, 54].flatMap((y, row) => [...make(kit, y, row), ...(kit.isOld ? [] : treasures(y + 6, row))]);

const treasures = (y: number, row: number): Solid[] =>
  (row
    ? ['amphora', 'moai', 'funeral-urn', 'shield']
    : ['hourglass-done', 'scroll', 'amphora', 'nesting-dolls']
  ).map((name, i) => prop(name, (i - 1.5) * 40, y, 12, 32));

const bones =
  (height: number, draw: (bone: (d: string, thick: number) => string, kit: Kit, ink: Ink) => string): Build =>
  (kit) => [
    drum([0, 0, -6], 2.6, height * 0.5, black),
    card([0, 0, 4], 210, height, (ink) =>
      draw(
        (d, thick) =>
          path(d, { stroke: '#8d7a66', thick: thick + 3 }) + path(d, { stroke: kit.main[0], thick }),
        kit,
        ink,
      ),
    ),
  ];

const rope = (x: number, width: number, paint: Paint, low = 30): Solid =>
  card(
    [x, 70 - low, 2],
    width,
    low,
    () =>
      path(`M${-width / 2} -${low - 2}Q0 ${low * 0.5} ${width / 2} -${low - 2}`, {
        stroke: paint[2],
        thick: 8,
      }) +
      path(`M${-width / 2} -${low}Q0 ${low * 0.5 - 2} ${width / 2} -${low}`, { stroke: paint[1], thick: 5 }),
  );

const posts =
  (post: (kit: Kit) => Solid[], between: (kit: Kit, x: number) => Solid[]): Build =>
  (kit) => [
    ...[-96, 0, 96].flatMap((x) => moved(post(kit), [x, 0, 0])),
    ...[-48, 48].flatMap((x) => between(kit, x)),
  ];

const lit: Paint = ['#fffef0', '#fff0b0', '#ffd873'];

export const builds: Builds = {
  archWindows: windows('arched', ({ main, trim, accent }, x) => [
    arch(x, 13, main, 3),
    arch(x, 4, accent, 4),
    block([x, 0, 4], [4, 120, 2], trim, 0.5),
    block([x, 70, 4], [88, 4, 2], trim, 0.5),
    block([x, -8, 7], [116, 9, 14], main, 2),
  ]),
  latticeWindows: windows('arched', ({ main, trim, accent }, x) => [
    arch(x, 15, trim, 3),
    arch(x, 5, main, 4),
    card(
      [x, 0, 6],
      90,
      120,
      () =>
        path(`${[-30, -10, 10, 30].map((a) => `M${a} 0V-76`).join('')}M-42 -20H42M-42 -48H42M-42 -76H42`, {
          stroke: main[1],
          thick: 2.6,
        }) + disc(0, -100, 9, { stroke: main[1], thick: 3 }),
    ),
    block([x, -8, 7], [114, 9, 14], main, 2),
    ball([x, 122, 7], 8, accent),
  ]),
  bandWindows: windows('square', ({ main, trim, accent }, x) => [
    block([x, 122, 4], [106, 8, 6], main, 1),
    block([x, -7, 5], [106, 8, 8], main, 1),
    ...[-50, 50].map((at) => block([x + at, 0, 4], [7, 124, 6], main, 1)),
    block([x + 16, 0, 4], [4, 124, 2], trim, 0.5),
    block([x + 30, 40, 5], [20, 20, 1], accent, 10),
  ]),

  grooved: columns(({ main, accent }) => [
    drum([0, 16, 0], 22, 234, main, 18),
    ...[-12, -4, 4, 12].map((x) =>
      card([x, 20, 21], 4, 226, () => path('M0 0V-224', { stroke: main[2], thick: 2.4, opacity: 0.55 })),
    ),
    drum([0, 250, 0], 20, 18, accent, 27),
  ]),
  golden: columns(({ main, trim, accent }) => [
    drum([0, 16, 0], 24, 20, trim, 18),
    drum([0, 36, 0], 17, 196, main),
    ...[84, 136, 188].map((y) => drum([0, y, 0], 18.4, 8, trim)),
    drum([0, 232, 0], 18, 36, accent, 28),
  ]),
  discs: columns(({ main, trim }) =>
    Array.from({ length: 9 }, (_, i) =>
      drum([0, 16 + i * 28, 0], i % 2 ? 15 : 20, 28, i % 3 === 1 ? trim : main),
    ),
  ),

  stoneShelf: shelves(({ main, accent }, y) => [
    block([0, y, 12], [176, 7, 26], main, 1),
    ...[-70, 70].map((x) => block([x, y - 14, 8], [9, 15, 16], accent, 3)),
  ]),
  domeShelf: shelves(({ main, trim }, y, row) => [
    block([0, y, 12], [176 - row * 20, 6, 26], main, 2),
    ...(row
      ? []
      : along(4, 166).map((x) =>
          card([x, 4, 4], 42, 46, () =>
            path('M-18 0V-24Q-18 -40 0 -46Q18 -40 18 -24V0Z', { fill: trim[2], stroke: main[1], thick: 3 }),
          ),
        )),
  ]),
  boxShelf: shelves(({ main, trim }, y, row) =>
    along(4, 166).map((x, i) =>
      block([x, y + (i % 2 ? 3 : 0), 10], [38, 5, 26], (i + row) % 2 ? trim : main, 1),
    ),
  ),

  steps: ({ main, trim, accent }) => [
    block([0, 0, 0], [206, 12, 112], trim, 2),
    block([0, 12, 0], [188, 18, 98], main, 2),
    block([0, 19, 49], [52, 7, 1.4], accent, 1),
  ],
  cushionStage: ({ main, trim, accent }) => [
    block([0, 0, 0], [200, 22, 108], main, 7),
    block([0, 22, 0], [196, 8, 104], trim, 3),
    ...[-92, 92].map((x) => ball([x, 4, 50], 9, accent)),
  ],
  disc: ({ main, trim }) => [drum([0, 0, 0], 100, 14, trim), drum([0, 14, 0], 92, 16, main)],

  /** The skeleton of a lizard, which smiles. */
  lizard: bones(196, (bone, { trim }) =>
    [
      bone('M-98 -64Q-62 -62 -34 -86Q-6 -110 22 -112Q42 -116 46 -146', 9),
      bone('M-16 -92Q-22 -60 2 -52M0 -104Q-6 -66 16 -56M14 -110Q12 -74 28 -64', 5),
      bone('M-28 -86Q-2 -64 -18 -40L-32 -16L-12 -2', 9),
      bone('M-18 -84Q22 -64 8 -38L-2 -14L20 -2', 9),
      bone('M34 -104L52 -90L60 -98M38 -100L50 -80L60 -82', 4.4),
      path(
        'M34 -148Q34 -180 62 -180L98 -168Q106 -160 98 -152L60 -146L94 -140Q92 -128 66 -130Q40 -132 34 -148Z',
        { fill: '#fff8e4', stroke: '#8d7a66', thick: 2.4 },
      ),
      path('M66 -148l4 7l4 -7l4 7l4 -7l4 7l4 -8', { stroke: '#8d7a66', thick: 2 }),
      disc(56, -164, 6, { fill: '#4a3c44' }),
      disc(88, -162, 2, { fill: '#4a3c44' }),
      path(
        along(8, 64)
          .map((x) => `M${x - 62} ${-70 - Math.max(0, x + 12) * 0.5}v-9`)
          .join(''),
        { stroke: trim[1], thick: 3 },
      ),
    ].join(''),
  ),
  mammoth: bones(190, (bone) =>
    [
      bone('M-80 -104Q-60 -142 -10 -140Q26 -140 42 -150', 10),
      bone('M-84 -104Q-96 -90 -92 -66', 4),
      bone(
        'M-66 -120Q-76 -80 -56 -60M-46 -132Q-58 -82 -38 -56M-24 -136Q-36 -84 -16 -54M-2 -136Q-12 -84 6 -56M18 -136Q14 -90 26 -66',
        5,
      ),
      bone('M-74 -108L-80 -56L-76 -4M-56 -112L-54 -56L-56 -4M24 -130L16 -62L18 -4M36 -130L40 -62L36 -4', 9),
      path('M34 -130Q26 -176 56 -180Q84 -176 78 -140Q76 -112 66 -104Q56 -110 52 -126Z', {
        fill: '#ffffff',
        stroke: '#8d7a66',
        thick: 2.4,
      }),
      disc(58, -150, 7, { fill: '#4a3c44' }),
      bone('M66 -112Q76 -60 102 -86Q106 -96 100 -108', 7),
      bone('M60 -110Q58 -50 92 -58', 7),
    ].join(''),
  ),
  /** An exhibit made of things that people have brought. */
  foundAgain: ({ main, trim, accent }) => [
    ...[-44, 34].flatMap((x, i) => [-10, 12].map((z) => block([x, 0, z], [9, 62, 9], i ? trim : accent, 2))),
    block([-4, 60, 0], [108, 50, 42], main, 5),
    ...[-30, 22].map((x) => block([x, 60, 21], [8, 50, 2], trim, 1)),
    block([-4, 82, 22], [18, 12, 3], trim, 2),
    ...[0, 1, 2, 3, 4].map((i) =>
      block([44 + i * 2, 108 + i * 8, 0], [30 - i, 8, 24], [accent, trim, main][i % 3]!, 1),
    ),
    prop('teapot', 56, 146, 6, 44),
    card(
      [54, 158, 12],
      30,
      20,
      () =>
        disc(-4, -8, 5, { fill: '#ffffff' }) +
        disc(8, -8, 5, { fill: '#ffffff' }) +
        disc(-3, -8, 2.4, { fill: '#3a2440' }) +
        disc(9, -8, 2.4, { fill: '#3a2440' }),
    ),
    prop('umbrella', -64, 84, 6, 50),
    prop('alarm-clock', -24, 110, 6, 32),
    prop('high-heeled-shoe', 10, 108, 6, 28),
    prop('crown', 56, 182, 10, 20),
  ],

  stoneCase: showcase(({ main, accent }) => [
    block([0, 0, 0], [110, 10, 54], main, 2),
    block([0, 10, 0], [94, 48, 42], main, 2),
    ...[-32, 0, 32].map((x) => block([x, 14, 21], [26, 40, 2], [main[0], main[0], main[1]], 2)),
    drum([0, 46, 24], 4, 4, accent),
  ]),
  goldenCase: showcase(({ main, trim }) => [
    ...[-44, 44].flatMap((x) => [-18, 18].map((z) => drum([x, 0, z], 4, 40, trim, 7))),
    block([0, 40, 0], [108, 18, 54], main, 3),
    ...along(6, 100).map((x) => ball([x, 36, 27], 4, trim)),
  ]),
  whiteCase: showcase(({ main, trim }) => [
    block([0, 0, 0], [90, 8, 40], black, 1),
    block([0, 8, 0], [108, 50, 54], main, 2),
    block([0, 8, 27], [108, 7, 1.4], trim, 0.6),
  ]),
  roundCase: showcase(({ main, trim }) => [drum([0, 0, 0], 44, 7, trim), drum([0, 7, 0], 34, 51, main, 48)]),
  antiques: ({ main, trim }) => [
    block([-28, 0, 4], [28, 10, 24], main, 2),
    block([28, 0, 4], [28, 22, 24], main, 2),
    prop('amphora', -28, 10, 6, 38),
    comb(0, trim),
    prop('funeral-urn', 28, 22, 6, 34),
  ],
  crown: ({ main, trim }) => [
    drum([0, 0, 2], 20, 20, main, 16),
    block([0, 20, 2], [40, 9, 30], trim, 4),
    prop('crown', 0, 28, 6, 40),
    prop('ring', -34, 0, 10, 20),
    prop('gem-stone', 34, 0, 10, 22),
  ],
  gloves: ({ main, trim }) => [
    block([-24, 0, 2], [34, 26, 28], main, 3),
    prop('gloves', -24, 26, 6, 32),
    drum([26, 0, 2], 17, 12, trim),
    prop('alarm-clock', 26, 12, 6, 30),
  ],
  slipper: ({ main, trim }) => [
    block([0, 0, 2], [64, 16, 30], main, 4),
    block([0, 16, 2], [58, 7, 28], trim, 3),
    prop('flat-shoe', 0, 18, 6, 42),
    prop('old-key', 38, 0, 12, 22),
  ],
  falcon: ({ main, trim }) => [
    drum([0, 0, 2], 16, 34, main, 12),
    drum([0, 34, 2], 16, 4, trim),
    prop('eagle', 0, 36, 6, 42),
    prop('ring', -34, 0, 10, 22),
    prop('teapot', 34, 0, 10, 26),
  ],
  ladle: ({ main, trim }) => [
    block([0, 0, 2], [70, 10, 30], trim, 2),
    prop('spoon', -20, 10, 6, 44),
    prop('bowl-with-spoon', 16, 10, 8, 34),
    ball([38, 0, 14], 6, main),
  ],
  spots: ({ main }) => [
    block([0, 0, 8], [90, 5, 6], main, 1),
    ...[-32, 0, 32].flatMap((x) => [
      drum([x, 5, 8], 8, 12, main, 5),
      drum([x, 2, 8], 7, 3, lit),
      glow([x, -26, 20], 34),
    ]),
  ],
  lantern: ({ main, trim }) => [
    drum([0, 0, 0], 15, 6, main),
    drum([0, 6, 0], 12, 18, lit, 15),
    ...[-10, 0, 10].map((x) =>
      card([x, 6, 15], 3, 18, () => path('M0 0V-18', { stroke: trim[1], thick: 2.4 })),
    ),
    drum([0, 24, 0], 17, 14, main, 2),
    glow([0, 12, 20], 70),
    glow([0, -40, 20], 50),
  ],
  lightBar: ({ main, trim }) => [
    block([0, 0, 10], [104, 7, 12], main, 3),
    block([0, -2, 12], [94, 3, 9], lit, 1),
    ball([0, 7, 10], 5, trim),
    glow([0, -30, 20], 62),
  ],
  halo: ({ main, trim }) => [
    drum([0, 0, 0], 44, 6, main),
    drum([0, 6, 0], 34, 4, lit),
    drum([0, 10, 0], 24, 8, trim, 10),
    glow([0, -30, 22], 60),
  ],
  brassLabel: ({ main, trim }) => label(main, trim, 'M-17 -13H17M-17 -7H9'),
  scrollLabel: ({ main, trim }) => [
    ...label(main, trim, 'M-15 -13Q-6 -18 0 -13T15 -13M-15 -7H12'),
    ...[-24, 24].map((x) => drum([x, -2, 31], 3, 24, main)),
  ],
  cardLabel: ({ main, trim }) => [...label(main, trim, 'M-17 -14H2M-17 -9H17M-17 -5H11')],
  bubbleLabel: ({ main, trim }) => [
    card(
      [0, 0, 32],
      60,
      30,
      () =>
        path('M-26 -14Q-26 -26 0 -26Q26 -26 26 -14Q26 -4 4 -4L-6 4L-6 -4Q-26 -4 -26 -14Z', {
          fill: main[0],
          stroke: trim[1],
          thick: 2.4,
        }) + path('M-14 -17H14M-14 -11H7', { stroke: trim[2], thick: 2.2 }),
    ),
  ],

  runner: ({ main, trim, accent }) => [
    block([0, 0, 0], [280, 1.4, 66], trim, 0.5),
    block([0, 1.4, 0], [280, 0.5, 54], main, 0.2),
    ...along(7, 268).map((x) => drum([x, 2, 0], 9, 0.4, accent)),
  ],
  orientRunner: ({ main, trim, accent }) => [
    block([0, 0, 0], [286, 1.4, 72], trim, 0.5),
    block([0, 1.4, 0], [272, 0.5, 60], main, 0.2),
    ...along(5, 260).flatMap((x, i) => [
      drum([x, 2, 0], 20, 0.4, i % 2 ? accent : trim),
      drum([x, 2.5, 0], 10, 0.4, main),
    ]),
    ...along(20, 280).flatMap((x) => [block([x, 0, 40], [3, 1, 9], trim, 0.3)]),
  ],
  /** Footsteps on the floor that show the way round. */
  footsteps: ({ main, trim, accent }) => [
    block([0, 0, 0], [280, 1.2, 62], main, 0.4),
    ...along(8, 264).flatMap((x, i) => [
      drum([x, 1.3, i % 2 ? 13 : -13], 9, 0.5, i % 2 ? trim : accent),
      drum([x + 10, 1.3, i % 2 ? 13 : -13], 6, 0.5, i % 2 ? trim : accent),
    ]),
  ],
  velvetRopes: posts(
    ({ main }) => [drum([0, 0, 0], 13, 5, main), drum([0, 5, 0], 3.4, 64, main), ball([0, 66, 0], 7, main)],
    ({ trim }, x) => [rope(x, 92, trim)],
  ),
  tasselRopes: posts(
    ({ main, trim }) => [
      drum([0, 0, 0], 14, 12, trim, 8),
      drum([0, 12, 0], 4, 52, main),
      drum([0, 64, 0], 8, 14, main, 1),
    ],
    ({ accent, trim }, x) => [rope(x, 92, trim, 24), drum([x, 32, 4], 5, 12, accent, 2)],
  ),
  beltRopes: posts(
    ({ main, trim }) => [
      drum([0, 0, 0], 15, 4, main),
      drum([0, 4, 0], 4, 62, main),
      drum([0, 62, 0], 6, 9, trim),
    ],
    ({ trim, accent }, x) => [
      block([x, 54, 0], [90, 8, 2], trim, 0.6),
      block([x, 57, 1.4], [90, 2, 1], accent, 0.3),
    ],
  ),
  stoneBench: ({ main, trim, accent }) => [
    ...[-52, 52].map((x) => drum([x, 0, 0], 17, 34, trim, 13)),
    block([0, 34, 0], [156, 11, 46], main, 4),
    block([0, 45, 0], [140, 5, 38], accent, 2),
  ],
  divan: ({ main, trim, accent }) => [
    ...[-60, 60].flatMap((x) => [-14, 14].map((z) => ball([x, 0, z], 7, trim))),
    block([0, 13, 0], [150, 28, 50], main, 7),
    ...[-66, 66].map((x) => block([x, 38, 0], [22, 20, 46], accent, 9)),
    block([0, 12, 25], [140, 5, 2], trim, 1),
  ],
  waveBench: ({ main, trim, accent }) => [
    ...[-50, 0, 50].map((x, i) => drum([x, 0, i % 2 ? 8 : -6], 20, 34, i % 2 ? accent : trim, 24)),
    ...[-50, 0, 50].map((x, i) => drum([x, 34, i % 2 ? 8 : -6], 34, 11, main)),
  ],

  /** The skeleton of a whale, which hangs below the roof. */
  whale: ({ main, trim }) => [
    ...[-92, 96].map((x) => drum([x, -34, 0], 0.9, 34, black)),
    card([0, -92, 0], 420, 84, () => {
      const bone = (d: string, thick: number) =>
        path(d, { stroke: '#7f8c98', thick: thick + 3 }) + path(d, { stroke: main[0], thick });
      return [
        bone('M-96 -50Q0 -72 96 -52Q146 -44 186 -62', 9),
        bone('M186 -62Q204 -84 200 -66M186 -62Q210 -56 206 -42', 7),
        ...Array.from({ length: 9 }, (_, i) =>
          bone(
            `M${-74 + i * 19} ${-56 - (i < 5 ? i : 8 - i) * 1.6}Q${-84 + i * 19} -24 ${-66 + i * 19} ${-14 - Math.abs(i - 3) * 3}`,
            4.4,
          ),
        ),
        path('M-90 -62Q-128 -84 -200 -48Q-206 -42 -198 -38Q-140 -46 -92 -36Z', {
          fill: main[0],
          stroke: '#7f8c98',
          thick: 3,
        }),
        path('M-92 -34Q-140 -38 -194 -28Q-150 -12 -96 -22Z', { fill: trim[0], stroke: '#7f8c98', thick: 3 }),
        disc(-112, -54, 6, { fill: '#4a4c5c' }),
        bone('M-52 -26Q-60 -6 -34 0', 6),
      ].join('');
    }),
  ],
  crack: ({ main }) => [
    card([0, 0, 2], 70, 90, () =>
      path('M-8 -88L8 -62L-12 -44L10 -22L-6 0M8 -62L24 -56M-12 -44L-28 -36', { stroke: main[2], thick: 4 }),
    ),
  ],
  oldLamps: ({ main, trim }) =>
    [-50, 40].flatMap((x, i) => [
      drum([x, -26 - i * 12, 0], 1.2, 26 + i * 12, trim),
      drum([x, -44 - i * 12, 0], 18, 18, main, 6),
    ]),
  oldRopes: posts(
    ({ main }) => [drum([0, 0, 0], 12, 4, main), drum([0, 4, 0], 3, 56, main)],
    ({ trim }, x) => (x < 0 ? [rope(x, 92, trim, 46)] : []),
  ),
  signpost: ({ main, trim, accent }) => [
    drum([0, 0, 0], 16, 5, trim),
    block([0, 5, 0], [7, 132, 7], main, 1),
    ...[
      [-1, 112],
      [1, 88],
    ].map(([side, y]) =>
      card(
        [0, y!, 6],
        110,
        22,
        () =>
          path(`M${side! * -8} -20H${side! * 40}L${side! * 52} -10L${side! * 40} 0H${side! * -8}Z`, {
            fill: accent[0],
            stroke: main[2],
            thick: 2.6,
          }) + path(`M${side! * 4} -10H${side! * 34}`, { stroke: main[2], thick: 3 }),
      ),
    ),
  ],
  scaffolding: ({ main, trim, accent }) => [
    ...[-72, 0, 72].flatMap((x) => [drum([x, 0, 20], 3.4, 168, main), drum([x, 0, -20], 3.4, 168, main)]),
    ...[54, 112].map((y) => block([0, y, 0], [168, 5, 46], trim, 1)),
    card([0, 4, 22], 150, 110, () => path('M-70 0L0 -104M70 0L0 -104', { stroke: main[2], thick: 4 })),
    prop('bucket', -30, 59, 8, 30),
    block([34, 117, 0], [44, 30, 30], accent, 2),
  ],
  crates: ({ main, trim, accent }) => [
    block([-14, 0, 0], [72, 54, 54], main, 1),
    ...[4, 24, 44].map((y) => block([-14, y, 27], [72, 6, 2], trim, 0.6)),
    block([42, 0, 12], [40, 36, 40], trim, 1),
    block([-8, 54, 0], [50, 36, 40], accent, 1),
    prop('package', 42, 36, 14, 26),
  ],
  elephant: ({ main, trim, accent }) => [
    drum([0, 0, 0], 17, 34, accent, 14),
    drum([0, 34, 0], 19, 5, trim),
    card(
      [0, 39, 4],
      52,
      42,
      (ink) =>
        path(
          'M-22 0V-18Q-22 -34 0 -34Q8 -40 18 -34Q26 -28 24 -12Q26 -4 20 -4Q18 -10 18 -18L12 -12V0H4V-10H-10V0Z',
          { fill: ink.down(...main), stroke: main[2], thick: 1.6 },
        ) +
        oval(8, -24, 6, 8, { fill: main[2] }) +
        disc(17, -28, 1.8, { fill: '#3a2440' }) +
        path('M-16 -33H2V-20H-16Z', { fill: accent[1], stroke: trim[1], thick: 2 }),
    ),
    glow([0, 58, 8], 42, '#ffffff'),
  ],
  guestBook: ({ main, trim, accent }) => [
    drum([0, 0, 0], 15, 5, main),
    drum([0, 5, 0], 4, 58, main),
    block([0, 62, 0], [48, 6, 34], trim, 2),
    block([0, 68, 2], [42, 3, 28], accent, 1),
    prop('feather', 14, 70, 8, 26),
    prop('ticket', -12, 70, 12, 16),
  ],
  vase: ({ main, trim, accent }) => [
    card(
      [0, 0, 0],
      150,
      190,
      (ink) =>
        path('M-36 0Q-80 -60 -66 -106Q-54 -136 -34 -146L-40 -176H40L34 -146Q54 -136 66 -106Q80 -60 36 0Z', {
          fill: ink.across(...main),
        }) +
        path('M-70 -92H70M-69 -76H69', { stroke: trim[1], thick: 5 }) +
        path('M-66 -84L-54 -78L-42 -88L-30 -78L-18 -88L-6 -78L6 -88L18 -78L30 -88L42 -78L54 -88L66 -80', {
          stroke: accent[1],
          thick: 4,
        }) +
        path('M-40 -176H40', { stroke: trim[1], thick: 9 }),
    ),
  ],
};

/** A comb with a broken tooth. */
function comb(x: number, paint: Paint): Solid {
  return card(
    [x, 0, 8],
    26,
    30,
    () =>
      path('M-11 -28H11V-18H-11Z', { fill: paint[1] }) +
      path('M-9 -18V-4M-5 -18V-4M-1 -18V-4M3 -18V-12M9 -18V-4', { stroke: paint[1], thick: 2.4 }),
  );
}

function label(ground: Paint, ink: Paint, lines: string): Solid[] {
  return [
    block([0, 0, 30], [48, 20, 2], ground, 1),
    card([0, 0, 33], 44, 20, () => path(lines, { stroke: ink[2], thick: 2.2 })),
  ];
}
