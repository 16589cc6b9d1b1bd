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
import { box, disc, group, type Ink, oval, path } from '#tools/art/ui/draw';

const leaf: Paint = ['#b5d99a', '#76ab72', '#48795a'];
const night: Paint = ['#5a4468', '#42304f', '#2c1f38'];
const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];
const ink = '#3a2440';

const star = (x: number, y: number, size: number, fill: string): string =>
  path('M0 -10L2.6 -3.4L10 -3L4.2 1.6L6.2 8.6L0 4.6L-6.2 8.6L-4.2 1.6L-10 -3L-2.6 -3.4Z', {
    fill,
    stroke: fill,
    thick: 1.6,
    move: `translate(${x} ${y}) scale(${size})`,
  });

const crescent = (x: number, y: number, size: number, fill: string): string =>
  path('M5 -13A14 14 0 1 0 5 13A11 11 0 1 1 5 -13Z', {
    fill,
    stroke: fill,
    thick: 2,
    move: `translate(${x} ${y}) scale(${size})`,
  });

const eye = (x: number, y: number, size: number, iris: string): string =>
  group(
    { move: `translate(${x} ${y}) scale(${size})` },
    path('M-20 0Q0 -19 20 0Q0 19 -20 0Z', { fill: '#fffdf2', stroke: ink, thick: 2.4 }),
    disc(0, 0, 8, { fill: iris }),
    disc(0, 0, 3.8, { fill: ink }),
    disc(-2.6, -3, 2, { fill: '#ffffff' }),
  );

/** Coloured glass in rays and rings around the middle, clipped to its outline. */
function glass(pen: Ink, outline: string, high: number, colours: readonly string[], lead: string): string {
  const [cx, cy] = [0, -high / 2];
  const rays = 14;
  const at = (i: number, r: number) => {
    const turn = (i * 2 * Math.PI) / rays;
    return `${(cx + Math.cos(turn) * r).toFixed(1)} ${(cy + Math.sin(turn) * r).toFixed(1)}`;
  };
  const pieces = Array.from({ length: rays }, (_, i) =>
    [0, 1, 2]
      .map((ring) => {
        const [near, far] = [26 + ring * 26, 52 + ring * 32];
        return path(`M${at(i, near)}L${at(i, far)}L${at(i + 1, far)}L${at(i + 1, near)}Z`, {
          fill: colours[(i + ring * 2) % colours.length]!,
          stroke: lead,
          thick: 2.2,
        });
      })
      .join(''),
  ).join('');
  return group({ clip: pen.clip(`<path d="${outline}"/>`) }, pieces);
}

const window =
  (outline: string, high: number, more: (kit: Kit) => string): Build =>
  (kit) => [
    card([0, 0, 4], 176, 190, (pen) => {
      const { main, trim, accent, isOld } = kit;
      const colours = isOld
        ? [accent[1], trim[1], accent[2]]
        : [accent[0], accent[1], trim[0], '#ffe9a8', trim[1], '#8fcdea'];
      return (
        path(outline, { fill: trim[2] }) +
        glass(pen, outline, high, colours, trim[2]) +
        more(kit) +
        path(outline, { stroke: main[2], thick: 13 }) +
        path(outline, { stroke: main[1], thick: 8 }) +
        path(outline, { stroke: main[0], thick: 2.4 })
      );
    }),
    ...(kit.isOld ? [] : [glow([0, 84, 6], 110, '#ffe6b0')]),
  ];

const drapes =
  (fold: (kit: Kit, x: number, i: number, side: number) => Solid[]): Build =>
  (kit) => [
    block([0, 178, 14], [250, 6, 6], kit.trim, 3),
    ...[-1, 1].flatMap((side) => [
      ball([side * 126, 174, 14], 7, kit.trim),
      ...along(4, 46).flatMap((x, i) => fold(kit, side * 98 + x, i, side)),
    ]),
  ];

/** The strings on which things hang from the ceiling: `x` and length. */
const STRINGS = [
  [-302, 26],
  [-196, 20],
  [-130, 34],
  [-64, 18],
  [188, 44],
  [402, 30],
  [444, 58],
] as const;

const strings =
  (make: (kit: Kit, x: number, y: number, i: number) => Solid[]): Build =>
  (kit) =>
    STRINGS.flatMap(([x, long], i) => [drum([x, -long, 0], 0.9, long, kit.trim), ...make(kit, x, -long, i)]);

/** The opening is the same in all styles, so that the kettle and the fire fit. */
const hearth = (kit: Kit, more: Solid[]): Solid[] => [
  block([0, 0, -14], [176, 116, 30], kit.main, 3),
  card(
    [0, 0, 3],
    120,
    96,
    (pen) =>
      path('M-52 0V-56Q-52 -92 0 -92Q52 -92 52 -56V0Z', {
        fill: pen.down('#2c1f38', '#4b3550'),
        stroke: kit.trim[2],
        thick: 7,
      }) + path('M-52 0V-56Q-52 -92 0 -92Q52 -92 52 -56V0', { stroke: kit.trim[1], thick: 4 }),
  ),
  ...[-70, 70].map((x) => block([x, 0, 4], [30, 114, 12], kit.main, 3)),
  ...[-16, 0, 16].map((x, i) =>
    block([x, 2 + (i % 2) * 7, 8], [44, 8, 9], ['#b57a50', '#8c5535', '#5f3623'], 4),
  ),
  block([0, 0, 18], [190, 6, 32], kit.trim, 2),
  block([0, 114, -4], [196, 12, 48], kit.trim, 3),
  ...more,
];

/** Robes hang on the left, bottles stand on the right. */
const closet = (kit: Kit, more: Solid[]): Solid[] => [
  block([0, 0, -20], [148, 200, 4], night, 1),
  ...[-72, -4, 72].map((x) => block([x, 0, 0], [x === -4 ? 5 : 9, 200, 42], kit.main, 1.5)),
  block([0, 0, 0], [152, 14, 44], kit.main, 2),
  block([0, 194, 0], [156, 9, 46], kit.main, 2),
  ...[62, 108, 154].map((y) => block([34, y, 0], [68, 4, 38], kit.trim, 0.6)),
  block([-38, 182, 0], [60, 3, 3], kit.trim, 1),
  ...more,
];

/** Where the bottles stand in the closet, with their labels. */
const BOTTLES = [14, 36, 58];

const robes = (main: Paint, other: Paint, mark: (x: number, y: number, i: number) => string): Solid[] =>
  [-54, -24].map((x, i) =>
    card([x, 64, 8 + i], 44, 124, (pen) => {
      const cloth = i ? other : main;
      return (
        path('M0 -118Q4 -126 8 -118', { stroke: '#d8c5ae', thick: 2 }) +
        path('M-8 -110L-18 -96L-20 -40L-14 -40L-17 0H17L14 -40L20 -40L18 -96L8 -110Z', {
          fill: pen.across(cloth[0], cloth[1], cloth[2]),
        }) +
        path('M0 -108V-2', { stroke: cloth[2], thick: 2.4 }) +
        [
          [-8, -24],
          [8, -46],
          [-8, -70],
          [9, -88],
        ]
          .map(([mx, my], k) => mark(mx!, my!, k))
          .join('')
      );
    }),
  );

const bottles = (paints: readonly Paint[], cork: Paint): Solid[] =>
  BOTTLES.flatMap((x, i) => [
    drum([x, 112, 8], 9, 19, paints[i % paints.length]!),
    drum([x, 131, 8], 9, 5, paints[i % paints.length]!, 4),
    drum([x, 136, 8], 4, 6, cork),
  ]);

const cloth = (kit: Kit, hem: number, more: Solid[], border = kit.main): Solid[] => [
  drum([0, 0, 0], hem + 1, 6, border, hem),
  drum([0, 6, 0], hem, 64, kit.main, 53),
  drum([0, 70, 0], 54, 4, kit.main),
  drum([0, 74, 0], 50, 0.6, kit.main),
  ...more,
];

const crystalBall = (kit: Kit, stand: Solid[]): Solid[] => [
  ...stand,
  card(
    [0, 8, 2],
    44,
    40,
    (pen) =>
      disc(0, -17, 18, { fill: pen.round('#ffffff', kit.trim[0], kit.trim[1]) }) +
      path('M-10 -14Q-4 -24 4 -17Q10 -10 14 -18M-8 -8Q0 -14 8 -6', {
        stroke: '#ffffff',
        thick: 3,
        opacity: 0.75,
      }) +
      oval(-7, -25, 5, 3, { fill: '#ffffff' }),
  ),
  glow([0, 26, 4], 44, kit.trim[0]),
];

const twoSeats = (make: (side: number) => Solid[]): Solid[] =>
  [-1, 1].flatMap((side) => moved(make(side), [side * 50, 0, 0]));

const deck = (kit: Kit, face: (i: number) => string): Solid[] => [
  ...[-12, 6, 24].map((x, i) =>
    card([x, 0, 38], 22, 26, () =>
      group(
        { move: `rotate(${(i - 1) * 12}) skewX(-6)` },
        box(-8, -22, 16, 22, 2, { fill: kit.accent[0], stroke: kit.trim[1], thick: 2 }),
        face(i),
      ),
    ),
  ),
  ...[0, 1, 2].map((i) => block([38, i * 2, 18], [15, 2, 20], i % 2 ? kit.accent : kit.main, 0.6)),
];

export const builds: Builds = {
  /** A hand with its lines, as palm readers use it. */
  palm: ({ main, trim, accent }) => [
    card([0, 0, 4], 150, 160, (pen) => {
      const hand =
        'M-24 -8Q-34 -26 -38 -46L-54 -70Q-60 -82 -50 -84Q-42 -84 -30 -66L-34 -112Q-34 -122 -26 -122Q-18 -122 -17 -112L-12 -82L-10 -128Q-9 -138 0 -138Q9 -138 10 -128L12 -82L18 -118Q20 -126 28 -125Q35 -123 34 -114L29 -74L36 -94Q40 -102 47 -99Q53 -95 50 -86L36 -34Q32 -16 24 -8Z';
      return (
        oval(0, -76, 70, 77, { fill: pen.down(main[1], main[2]), stroke: trim[2], thick: 8 }) +
        oval(0, -76, 70, 77, { stroke: trim[1], thick: 4 }) +
        path(hand, { fill: pen.down('#ffe6f2', accent[0], accent[1]), stroke: '#fff6fb', thick: 4 }) +
        path('M-22 -62Q0 -74 24 -62M-20 -24Q-18 -40 -2 -44M4 -20Q18 -28 22 -42', {
          stroke: accent[2],
          thick: 2.6,
        }) +
        eye(0, -46, 0.92, '#62ae62') +
        [
          [-52, -112, 0.7],
          [52, -122, 0.6],
          [-50, -36, 0.6],
          [52, -32, 0.7],
        ]
          .map(([x, y, size]) => star(x!, y!, size!, trim[0]))
          .join('')
      );
    }),
    glow([0, 76, 8], 110, '#f0b4ff'),
  ],
  /** A chimney with a hole, through which somebody looks out. */
  chimney: ({ main, trim, accent }) => [
    block([0, 0, 10], [124, 210, 20], main, 2),
    ...[14, 50, 86, 122, 158].flatMap((y, row) =>
      [-38, 0, 38].map((x) =>
        block([x + (row % 2 ? -6 : 6), y, 20], [34, 14, 1], [main[0], main[0], main[1]], 2),
      ),
    ),
    card(
      [0, 44, 24],
      96,
      106,
      (pen) =>
        oval(0, -50, 39, 48, { fill: pen.down('#7a5a78', '#523a58'), stroke: trim[2], thick: 12 }) +
        oval(0, -50, 39, 48, { stroke: trim[1], thick: 7 }) +
        path('M-26 -14Q-24 -34 0 -34Q24 -34 26 -14Q14 -3 0 -3Q-14 -3 -26 -14Z', { fill: accent[1] }) +
        path('M-17 -56Q-17 -80 0 -80Q17 -80 17 -56Q17 -34 0 -34Q-17 -34 -17 -56Z', { fill: '#edb98a' }) +
        path('M-20 -62Q-22 -86 0 -87Q22 -86 20 -62Q10 -74 0 -73Q-10 -74 -20 -62Z', { fill: trim[0] }) +
        oval(-7, -57, 5.6, 4.4, { fill: '#ffffff' }) +
        oval(7, -57, 5.6, 4.4, { fill: '#ffffff' }) +
        disc(-9, -56, 2.8, { fill: ink }) +
        disc(5, -56, 2.8, { fill: ink }) +
        path('M-13 -46Q-6 -51 0 -47Q6 -51 13 -46Q6 -43 0 -45Q-6 -43 -13 -46Z', { fill: '#6b3f22' }),
    ),
  ],
  soot: () => [
    card(
      [0, 0, 26],
      150,
      100,
      (pen) =>
        oval(0, -20, 70, 56, { fill: pen.round('#1c141f/0.85', '#1c141f/0.5', '#1c141f/0') }) +
        oval(-22, -54, 34, 34, { fill: pen.round('#1c141f/0.6', '#1c141f/0') }),
    ),
  ],
  honey: () => [prop('honey-pot', 0, 0, 24, 30)],
  webs: () => [
    prop('spider-web', -40, 20, 6, 74),
    prop('spider-web', 60, 50, 6, 50),
    prop('spider', -8, 4, 8, 20),
  ],
  oldCurtains: ({ main, trim }) => [
    card([0, 0, 14], 250, 190, () => path('M-122 -172L116 -186', { stroke: trim[2], thick: 7 })),
    ...along(9, 190).map((x, i) =>
      block(
        [x - 12, -46 + ((i * 7) % 5) * 13, 12 + (i % 2) * 2],
        [22, 218 - ((i * 7) % 5) * 13, 5],
        i % 2 ? main : trim,
        5,
      ),
    ),
  ],
  boards: ({ main, trim }) => [
    card(
      [0, -74, 0],
      150,
      76,
      () =>
        path('M-60 -74L-30 -52L-8 -66L18 -46L46 -62L66 -74Z', { fill: ink }) +
        path('M-38 -74L-28 -16L-16 -18L-22 -74Z', { fill: main[1], stroke: main[2], thick: 2 }) +
        path('M20 -74L34 -6L48 -10L38 -74Z', { fill: trim[1], stroke: trim[2], thick: 2 }),
    ),
  ],
  /** A hole in the wall, with a mattress and a blanket inside. */
  hole: ({ main, trim, accent }) => [
    card(
      [0, 0, 0],
      150,
      70,
      () =>
        path('M-64 -8L-44 -32L-8 -26L20 -38L60 -22L54 2L16 14L-20 6L-46 14Z', { fill: trim[2] }) +
        path('M-30 -4Q0 -18 34 -8L26 6L-14 2Z', { fill: accent[1] }) +
        path('M-24 -6L-16 1M-6 -11L2 3M12 -12L20 5', { stroke: accent[0], thick: 3 }) +
        path('M-72 -14L-30 -22M-60 8L-34 -4M70 -26L34 -16M66 4L40 -4', { stroke: main[1], thick: 8 }),
    ),
  ],
  trapdoor: ({ main, trim }) => [
    block([0, 0, 0], [96, 1.4, 84], [main[1], main[2], main[2]], 0.5),
    ...along(4, 84).map((x) => block([x, 1.4, 0], [19, 1, 74], main, 0.4)),
    drum([26, 2.4, 20], 8, 0.8, trim),
    drum([26, 3.2, 20], 5, 0.3, main),
  ],
  oldRug: ({ main, trim }) => [
    drum([0, 0, 0], 92, 1, trim),
    drum([0, 1, 0], 80, 0.5, main),
    drum([0, 1.5, 0], 46, 0.4, trim),
    drum([0, 1.9, 0], 38, 0.4, main),
  ],
  oldCards: ({ main, trim }) =>
    [
      [-96, 4, 20],
      [-66, 30, -30],
      [-20, -6, 60],
      [30, 28, 12],
      [72, 0, -50],
      [108, 22, 34],
    ].map(([x, z, turn], i) =>
      card([x!, 1, z!], 34, 26, () =>
        group(
          { move: `scale(1 0.62) rotate(${turn})` },
          box(-9, -13, 18, 26, 2.4, { fill: main[1], stroke: trim[2], thick: 1.6 }),
          i % 2 ? star(0, 0, 0.6, trim[1]) : crescent(0, 0, 0.46, trim[1]),
        ),
      ),
    ),
  /** Old props, and a table below which somebody's shoes can be seen. */
  oldProps: ({ main, trim, accent }) => [
    drum([0, 40, 0], 54, 34, main, 48),
    drum([0, 74, 0], 50, 4, trim),
    ...[-16, 18].map((x) => prop('running-shoe', x, 0, 20, 26)),
    prop('top-hat', -16, 76, 4, 44),
    prop('magic-wand', 26, 76, 6, 34),
    block([104, 0, -4], [66, 96, 42], accent, 2),
    card([104, 12, 18], 60, 70, () => star(0, -44, 2, main[0]) + star(-16, -14, 1, main[0])),
  ],
  boxes: ({ main, trim, accent }) => [
    block([-26, 0, 0], [72, 54, 50], main, 2),
    block([44, 0, 8], [56, 40, 44], accent, 2),
    block([-18, 54, 0], [58, 40, 42], trim, 2),
    prop('crystal-ball', 44, 40, 8, 36),
    prop('scroll', -16, 94, 4, 34),
  ],
  catStatue: ({ main, trim, accent }) => [
    block([0, 0, 0], [62, 26, 50], trim, 3),
    block([0, 26, 0], [54, 5, 44], main, 1),
    card(
      [0, 30, 6],
      80,
      130,
      (pen) =>
        path('M24 -4Q42 -6 36 -26Q32 -36 38 -44', { stroke: main[1], thick: 7 }) +
        path('M-24 0Q-26 -38 -12 -66Q-17 -84 -14 -106L-4 -94H8L18 -106Q20 -84 16 -66Q28 -38 26 0Z', {
          fill: pen.across(main[0], main[1], main[2]),
        }) +
        path('M-12 -66Q2 -58 16 -66', { stroke: trim[1], thick: 7 }) +
        disc(2, -57, 5, { fill: accent[0] }) +
        path('M-9 -83Q-4 -88 0 -82Q-5 -79 -9 -83ZM5 -82Q9 -88 14 -83Q9 -79 5 -82Z', {
          fill: accent[0],
          stroke: accent[0],
          thick: 1.6,
        }) +
        path('M-6 0V-26M8 0V-26', { stroke: main[2], thick: 3 }) +
        star(2, -38, 0.6, trim[0]),
    ),
  ],
  table: ({ main, trim }) => [
    drum([0, 0, 0], 30, 7, trim, 16),
    drum([0, 7, 0], 8, 58, trim, 12),
    drum([0, 65, 0], 52, 7, main),
    drum([0, 72, 0], 46, 0.6, trim),
    drum([0, 72.6, 0], 42, 0.5, main),
  ],
  /** Fills the space above the ceiling, which only a tablet shows. */
  canopy: ({ main, trim }) => [
    card([0, 0, 0], 1540, 120, (pen) =>
      along(11, 1540)
        .map(
          (x) =>
            path(`M${x - 71} -120H${x + 71}V-16Q${x} 14 ${x - 71} -16Z`, {
              fill: pen.down(main[2], main[1], main[0]),
              stroke: main[2],
              thick: 2,
            }) +
            path(`M${x - 71} -16Q${x} 14 ${x + 71} -16`, { stroke: trim[1], thick: 6 }) +
            disc(x - 70, -15, 7, { fill: trim[0] }),
        )
        .join(''),
    ),
  ],
  curtain: ({ main, trim }) => [
    card(
      [0, 0, 0],
      110,
      320,
      (pen) =>
        path('M-50 10V-350H46Q40 -220 14 -150Q4 -120 20 -60Q34 -20 36 10Z', {
          fill: pen.across(main[1], main[0], main[1], main[2]),
        }) +
        path('M-20 -350Q-14 -210 -22 -150Q-28 -80 -16 10M12 -350Q10 -220 -4 -150Q-10 -80 10 10', {
          stroke: main[2],
          thick: 5,
          opacity: 0.6,
        }) +
        path('M-50 -144Q-10 -132 14 -146', { stroke: trim[1], thick: 12 }) +
        path('M-8 -140L-4 -100', { stroke: trim[0], thick: 5 }) +
        path('M-11 -102H3L7 -70H-13Z', { fill: trim[1] }),
    ),
  ],

  sunGlass: window(
    'M-70 0V-100A70 70 0 0 1 70 -100V0Z',
    170,
    ({ accent, trim }) =>
      [0, 45, 90, 135, 180, 225, 270, 315]
        .map((turn) =>
          path('M-7 -24L0 -44L7 -24Z', {
            fill: accent[0],
            stroke: trim[2],
            thick: 1.6,
            move: `translate(0 -85) rotate(${turn})`,
          }),
        )
        .join('') +
      disc(0, -85, 26, { fill: accent[1], stroke: trim[2], thick: 2.4 }) +
      path('M-12 -88Q-8 -93 -4 -88M4 -88Q8 -93 12 -88M-8 -78Q0 -71 8 -78', { stroke: trim[2], thick: 2.6 }),
  ),
  toadstoolGlass: window(
    'M76 -84A76 76 0 1 1 -76 -84A76 76 0 1 1 76 -84Z',
    168,
    ({ accent, trim }) =>
      path('M-10 -46Q-12 -70 -9 -84H9Q12 -70 10 -46Z', { fill: '#fff3dc', stroke: trim[2], thick: 2.4 }) +
      path('M-38 -80Q-34 -122 0 -122Q34 -122 38 -80Q0 -68 -38 -80Z', {
        fill: accent[1],
        stroke: trim[2],
        thick: 2.4,
      }) +
      [
        [-18, -92, 6],
        [4, -106, 7],
        [20, -88, 5],
      ]
        .map(([x, y, r]) => disc(x!, y!, r!, { fill: '#ffffff' }))
        .join(''),
  ),
  moonGlass: window(
    'M-66 0V-84Q-60 -140 0 -180Q60 -140 66 -84V0Z',
    176,
    ({ accent }) =>
      disc(0, -88, 32, { fill: '#33406e' }) +
      crescent(-2, -88, 1.7, '#fff6d8') +
      star(12, -92, 0.8, '#ffffff') +
      star(0, -146, 0.8, accent[0]),
  ),
  velvet: drapes(({ main, trim, accent }, x, i, side) => [
    block([x, -50, 12 + (i % 2) * 2], [13, 226, 6], [main[0], main[i % 2], main[2]], 4),
    ...(i === 1
      ? [block([side * 98, 44, 20], [54, 8, 4], trim, 3), drum([side * 78, 22, 20], 5, 20, accent, 2)]
      : []),
  ]),
  vines: drapes(({ main, accent }, x, i, side) =>
    i % 2
      ? []
      : [
          block([x, -10, 13], [4, 186, 1], [main[2], main[2], main[2]], 0.4),
          ...[0, 1, 2, 3, 4].map((k) =>
            leaves(
              x + side * (k % 2 ? 5 : -3),
              140 - k * 40,
              14 + k * 0.2,
              18,
              main,
              (k + i) % 3 ? [] : [accent[0], accent[1]],
              k + i,
            ),
          ),
        ],
  ),
  veils: drapes(({ main, trim, accent }, x, i, side) => [
    card(
      [x, -40 + i * 12, 13],
      18,
      216,
      (pen) =>
        box(-8, -214 + i * 12, 16, 214 - i * 12, 5, {
          fill: pen.down(`${accent[0]}/0.95`, `${main[0]}/0.85`, `${main[1]}/0.9`),
        }) + [0, 1, 2].map((k) => star(0, -30 - k * 62, 0.46, trim[0])).join(''),
    ),
    ...(i === 0
      ? [card([side * 98, 150, 20], 60, 34, () => path('M-28 -26Q0 4 28 -26', { stroke: main[1], thick: 9 }))]
      : []),
  ]),
  stars: strings(({ main, accent }, x, y, i) => [
    card([x, y - 26, 0], 40, 36, () =>
      i % 2 ? crescent(0, -14, 1, main[1]) : star(0, -14, 1.5, i % 3 ? main[1] : accent[1]),
    ),
    glow([x, y - 14, 3], 26, '#ffe49a'),
  ]),
  herbs: strings(({ main, trim, accent }, x, y, i) => [
    card(
      [x, y - 44, 0],
      44,
      50,
      () =>
        [-28, -12, 4, 20]
          .map((turn, k) =>
            path('M0 0Q9 22 0 42Q-9 22 0 0Z', {
              fill: k % 2 ? main[1] : i % 2 ? accent[1] : main[0],
              move: `translate(0 -44) rotate(${turn})`,
            }),
          )
          .join('') + box(-6, -48, 12, 7, 2, { fill: trim[0] }),
    ),
  ]),
  crystals: strings(({ main, trim, accent }, x, y, i) => [
    card([x, y - 40, 0], 30, 44, (pen) => {
      const paint = [main, trim, accent][i % 3]!;
      return (
        path('M0 -42L11 -28L0 0L-11 -28Z', {
          fill: pen.across('#ffffff', paint[0], paint[1]),
          stroke: paint[2],
          thick: 1.6,
        }) + path('M-11 -28H11M0 -42V0', { stroke: '#ffffff', thick: 1.6, opacity: 0.8 })
      );
    }),
    ball([x, y - 4, 0], 4, main),
    glow([x, y - 22, 3], 24, '#dff4ff'),
  ]),
  goldHearth: (kit) =>
    hearth(kit, [
      card(
        [0, 92, 12],
        170,
        30,
        () =>
          star(0, -10, 1.3, kit.trim[0]) + [-68, 68].map((x) => crescent(x, 40, 0.9, kit.trim[0])).join(''),
      ),
      ...[-84, 84].flatMap((x) => [drum([x, 6, 12], 6, 106, kit.trim), ball([x, 126, 2], 9, kit.trim)]),
      ...(kit.isOld ? [] : [prop('candle', -58, 126, 6, 28), prop('candle', 62, 126, 6, 22)]),
    ]),
  stoneHearth: (kit) =>
    hearth(kit, [
      ...[4, 32, 60, 88].flatMap((y, row) =>
        [-72, 72].map((x, i) =>
          ball(
            [x + (row % 2 ? 4 : -4), y, 9],
            17,
            (row + i) % 2 ? kit.main : [kit.main[0], kit.main[0], kit.main[1]],
            0.75,
          ),
        ),
      ),
      ...(kit.isOld
        ? []
        : [
            leaves(-78, 118, 16, 19, kit.accent, [], 3),
            leaves(-50, 120, 16, 13, leaf, ['#ff9f8a'], 5),
            prop('mushroom', 62, 126, 6, 30),
          ]),
    ]),
  moonHearth: (kit) =>
    hearth(kit, [
      card(
        [0, 0, 14],
        190,
        116,
        () =>
          path('M-80 0V-50Q-76 -112 0 -112Q76 -112 80 -50V0', { stroke: kit.trim[1], thick: 6 }) +
          [-70, -44, 0, 44, 70]
            .map((x, i) =>
              disc(x, [-76, -97, -103, -97, -76][i]!, 7, { fill: i % 2 ? kit.accent[0] : '#ffffff' }),
            )
            .join(''),
      ),
      ...(kit.isOld
        ? []
        : [-66, -44].map((x, i) =>
            card([x, 126, 4], 20, 40, () =>
              path(`M-7 0L-8 ${-18 - i * 8}L0 ${-30 - i * 8}L8 ${-18 - i * 8}L7 0Z`, {
                fill: kit.accent[i],
                stroke: kit.accent[2],
                thick: 1.6,
              }),
            ),
          )),
    ]),
  crownedCloset: (kit) =>
    closet(kit, [
      card(
        [0, 202, 10],
        160,
        50,
        () =>
          path('M-76 0Q-70 -18 -40 -16Q-26 -44 0 -44Q26 -44 40 -16Q70 -18 76 0Z', {
            fill: kit.main[1],
            stroke: kit.trim[1],
            thick: 5,
          }) + crescent(0, -20, 0.9, kit.trim[0]),
      ),
      ...[-72, 72].map((x) => drum([x, 14, 22], 5, 180, kit.trim)),
    ]),
  treeCloset: (kit) =>
    closet(kit, [
      ...[-74, 74].map((x) =>
        card(
          [x, 0, 23],
          50,
          210,
          (pen) =>
            path(`M-13 0Q-6 -60 -11 -110Q-15 -170 -8 -206H12Q6 -150 11 -100Q14 -50 20 0Z`, {
              fill: pen.across(kit.main[0], kit.main[1], kit.main[2]),
              move: `scale(${x < 0 ? -1 : 1} 1)`,
            }) + disc(0, -96, 5, { fill: kit.trim[2] }),
        ),
      ),
      ...along(5, 168).map((x, i) => leaves(x, 188 + (i % 2) * 10, 24, 28, kit.accent, [], i + 2)),
      prop('owl', 44, 222, 28, 34),
    ]),
  pointedCloset: (kit) =>
    closet(kit, [
      card(
        [0, 202, 10],
        170,
        64,
        () =>
          path('M-78 0L-52 -34L-28 -10L0 -58L28 -10L52 -34L78 0Z', {
            fill: kit.main[1],
            stroke: kit.trim[1],
            thick: 5,
          }) +
          disc(0, -22, 8, { fill: kit.accent[0] }) +
          star(-52, -12, 0.7, kit.trim[0]) +
          star(52, -12, 0.7, kit.trim[0]),
      ),
      ...[-72, 72].map((x) => block([x, 0, 22], [5, 200, 3], kit.trim, 1)),
    ]),
  starRobe: ({ main, trim, accent }) => [
    ...robes(main, accent, (x, y, i) => star(x, y, 0.44 + (i % 2) * 0.1, trim[0])),
    ...bottles([accent, trim, ['#9fd688', '#62ae62', '#3c7d50']], trim),
    prop('crown', 24, 158, 8, 28),
    prop('open-book', 34, 66, 8, 32),
  ],
  leafRobe: ({ main, trim, accent }) => [
    ...robes(main, trim, (x, y) =>
      path('M0 0Q5 -6 0 -13Q-5 -6 0 0Z', { fill: accent[0], move: `translate(${x} ${y}) rotate(24)` }),
    ),
    ...bottles([accent, main, trim], ['#f0c088', '#d99a5b', '#a9683a']),
    prop('potted-plant', 22, 158, 8, 30),
    prop('herb', 48, 158, 8, 24),
    prop('mushroom', 22, 66, 8, 30),
    prop('frog', 50, 66, 8, 26),
  ],
  moonRobe: ({ main, trim, accent }) => [
    ...robes(main, trim, (x, y, i) =>
      i % 2 ? disc(x, y, 3, { fill: accent[0] }) : crescent(x, y, 0.36, accent[0]),
    ),
    ...bottles([trim, accent, main], ['#eef4f5', '#c3d0d6', '#8a9aa6']),
    prop('gem-stone', 22, 158, 8, 26),
    prop('full-moon-face', 50, 158, 8, 28),
    prop('telescope', 34, 66, 8, 34),
  ],
  labels: ({ main }) =>
    BOTTLES.map((x, i) =>
      card(
        [x, 113, 19],
        15,
        14,
        () =>
          box(-6.5, -13, 13, 11, 1.6, { fill: main[0], stroke: '#bd8320', thick: 1 }) +
          [
            path('M0 -4Q-7 -8 -3 -11Q0 -11 0 -9Q0 -11 3 -11Q7 -8 0 -4Z', { fill: '#ea6690' }),
            star(0, -7.6, 0.34, '#f2b53c'),
            path('M-4 -9H4M-4 -6H2', { stroke: ink, thick: 1.4 }),
          ][i],
      ),
    ),
  sunCarpet: ({ main, trim, accent }) => [
    ...Array.from({ length: 16 }, (_, i) => {
      const turn = (i * Math.PI) / 8;
      return drum([88 * Math.cos(turn), 0, 88 * Math.sin(turn)], 15, 1, i % 2 ? trim : accent);
    }),
    drum([0, 1, 0], 90, 1, trim),
    drum([0, 2, 0], 83, 0.5, main),
    drum([0, 2.5, 0], 62, 0.4, accent),
    drum([0, 2.9, 0], 57, 0.4, main),
  ],
  leafCarpet: ({ main, trim, accent }) => [
    ...Array.from({ length: 10 }, (_, i) => {
      const turn = (i * Math.PI) / 5;
      return drum(
        [70 * Math.cos(turn), (i % 2) * 0.6, 70 * Math.sin(turn)],
        32,
        1.4,
        [main, trim, accent][i % 3]!,
      );
    }),
    drum([0, 2, 0], 74, 0.8, main),
    drum([0, 2.8, 0], 60, 0.4, trim),
  ],
  moonCarpet: ({ main, trim, accent }) => [
    drum([0, 0, 0], 100, 1.4, trim),
    drum([0, 1.4, 0], 94, 0.5, main),
    drum([0, 1.9, 0], 78, 0.5, accent),
    drum([18, 2.4, -10], 66, 0.5, main),
    ...[
      [44, 44],
      [66, 6],
      [10, 60],
    ].map(([x, z]) => drum([x!, 3, z!], 6, 0.4, accent)),
  ],
  peacockChair: ({ main, trim, accent }) => [
    drum([0, 0, 0], 32, 42, main, 38),
    drum([0, 42, 4], 37, 9, accent),
    card(
      [0, 40, -22],
      150,
      120,
      (pen) =>
        path('M-30 0Q-84 -40 -60 -84Q-38 -116 0 -116Q38 -116 60 -84Q84 -40 30 0Z', {
          fill: pen.down(main[0], main[1]),
          stroke: main[2],
          thick: 5,
        }) +
        [-72, -48, -24, 0, 24, 48, 72]
          .map((turn) => {
            const a = ((turn - 90) * Math.PI) / 180;
            const [x, y] = [Math.cos(a) * 64, -34 + Math.sin(a) * 66];
            return (
              path(`M0 -10L${x} ${y}`, { stroke: main[2], thick: 2.6 }) +
              disc(x, y, 9, { fill: trim[1] }) +
              disc(x, y, 4.6, { fill: accent[0] })
            );
          })
          .join(''),
    ),
  ],
  antlerChair: ({ main, trim, accent }) => [
    block([0, 0, 0], [74, 42, 60], trim, 6),
    block([0, 42, 2], [68, 10, 54], accent, 5),
    block([0, 46, -26], [76, 74, 12], main, 10),
    ...[-40, 40].map((x) => block([x, 40, 0], [14, 26, 58], main, 6)),
    card(
      [0, 114, -24],
      150,
      64,
      () =>
        [-1, 1]
          .map((side) =>
            path('M14 4Q20 -20 44 -26Q58 -32 58 -54M36 -24Q34 -40 42 -52M50 -34L70 -40', {
              stroke: '#fbe9c8',
              thick: 8,
              move: `scale(${side} 1)`,
            }),
          )
          .join('') + disc(0, -6, 13, { fill: main[1], stroke: main[2], thick: 3 }),
    ),
    leaves(0, 58, -12, 20, leaf, ['#ff9f8a', '#fff3c0'], 3),
  ],
  crescentChair: ({ main, trim, accent }) => [
    drum([0, 0, 0], 28, 8, trim),
    drum([0, 8, 0], 8, 32, trim, 20),
    drum([0, 40, 2], 38, 11, accent),
    card(
      [0, 30, -22],
      150,
      130,
      (pen) =>
        path('M14 -126A62 62 0 1 0 62 -30A54 54 0 1 1 14 -126Z', {
          fill: pen.down(main[0], main[1], main[2]),
          stroke: trim[0],
          thick: 3,
        }) +
        path('M15 -124V-104', { stroke: trim[0], thick: 1.6 }) +
        star(15, -96, 1.1, '#ffe08a') +
        path('M-42 -62Q-36 -66 -32 -60', { stroke: ink, thick: 2.8 }),
    ),
  ],
  starCloth: (kit) =>
    cloth(
      kit,
      62,
      [
        card([0, 4, 56], 130, 72, () =>
          [
            [-42, -22, 0.8],
            [-18, -44, 0.7],
            [8, -20, 1.1],
            [34, -42, 0.8],
            [48, -16, 0.6],
          ]
            .map(([x, y, size], i) =>
              i % 2 ? crescent(x!, y!, size! * 0.7, kit.trim[0]) : star(x!, y!, size!, kit.trim[0]),
            )
            .join(''),
        ),
      ],
      kit.trim,
    ),
  patchCloth: (kit) =>
    cloth(kit, 56, [
      card([0, 4, 56], 120, 74, () =>
        [
          [-34, -36, 0],
          [-8, -22, 1],
          [20, -44, 2],
          [30, -14, 0],
        ]
          .map(([x, y, tone]) =>
            box(x! - 11, y! - 11, 22, 20, 4, {
              fill: [kit.accent[0], '#f2d08a', leaf[1]][tone!],
              stroke: '#fff8e4',
              thick: 1.8,
            }),
          )
          .join(''),
      ),
      ...along(9, 104).map((x) => ball([x, 66, 50 - Math.abs(x) * 0.5], 4, kit.accent)),
    ]),
  layeredCloth: (kit) => [
    drum([0, 2, 0], 64, 30, kit.trim, 58),
    drum([0, 26, 0], 62, 26, kit.accent, 56),
    drum([0, 48, 0], 60, 24, kit.main, 53),
    drum([0, 72, 0], 54, 2.6, kit.main),
    ...along(7, 104).map((x) => ball([x, 42, 58 - Math.abs(x) * 0.5], 4, ['#eef4f5', '#c3d0d6', '#8a9aa6'])),
  ],
  lamp: ({ main, accent }) => [
    prop('diya-lamp', -34, 0, 8, 26),
    drum([30, 0, -22], 5, 3, main),
    drum([30, 3, -22], 2, 13, main),
    prop('rose', 30, 8, -20, 28),
    ball([-12, 0, 30], 3, accent),
  ],
  skull: () => [
    prop('skull', -34, 0, 6, 26),
    prop('mushroom', 32, 0, -20, 26),
    prop('feather', -20, 4, -22, 30),
  ],
  sandglass: ({ trim }) => [
    prop('hourglass-not-done', -34, 0, 4, 30),
    prop('gem-stone', 32, 0, -20, 22),
    ball([-14, 0, 30], 4, trim),
  ],
  pawBall: (kit) => crystalBall(kit, [drum([0, 0, 0], 14, 4, kit.main), drum([0, 4, 0], 9, 8, kit.main, 14)]),
  rootBall: (kit) =>
    crystalBall(kit, [
      drum([0, 0, 0], 17, 6, kit.main, 10),
      card([0, 0, 4], 50, 24, () =>
        path('M-18 0Q-18 -10 -12 -16M18 0Q18 -10 12 -16M0 0V-10', { stroke: kit.main[1], thick: 5 }),
      ),
    ]),
  cloudBall: (kit) =>
    crystalBall(
      kit,
      [-12, 0, 12].map((x) => ball([x, 0, x ? 2 : 6], 9, kit.main, 0.7)),
    ),
  mist: ({ main }) => [
    card(
      [0, -22, 0],
      60,
      44,
      (pen) =>
        disc(0, -22, 21, { fill: pen.round(`${main[0]}/0.9`, `${main[1]}/0.5`, `${main[1]}/0`) }) +
        path('M-11 -20Q-6 -32 3 -24Q10 -16 14 -26', { stroke: '#ffffff', thick: 2.6, opacity: 0.7 }),
    ),
  ],
  /** What the crystal ball shows: two babies, of whom one is asleep and one is shouting. */
  vision: () => [
    card(
      [0, 0, 6],
      36,
      26,
      () =>
        [-7, 7]
          .map(
            (x) =>
              disc(x, -12, 6.6, { fill: '#ffdbb4', stroke: '#a9683a', thick: 1 }) +
              path(`M${x - 2} -18Q${x} -23 ${x + 3} -19`, { stroke: '#6b3f22', thick: 2 }),
          )
          .join('') +
        path('M-11 -12.6Q-9.6 -11 -8.4 -12.6M-5.4 -12.6Q-4.2 -11 -3 -12.6M-8 -8.6H-6', {
          stroke: ink,
          thick: 1.2,
        }) +
        disc(4.6, -13.4, 1.1, { fill: ink }) +
        disc(9.4, -13.4, 1.1, { fill: ink }) +
        oval(7, -9.2, 2.2, 2.6, { fill: '#c2474a' }),
    ),
  ],
  candles: ({ main, trim }) =>
    [-44, 44].flatMap((x) => [
      drum([x, 0, -8], 6, 3, trim),
      drum([x, 3, -8], 3.2, 22, main),
      ball([x, 25, -8], 2.6, warm, 1.8),
      glow([x, 30, -6], 34),
    ]),
  cups: ({ main, trim }) =>
    [-44, -30].flatMap((x, i) => [
      drum([x, 0, 24 + i * 10], 6, 1, trim),
      drum([x, 1, 24 + i * 10], 3.4, 7, main, 5),
    ]),
  cards: (kit) =>
    deck(kit, (i) => (i % 2 ? crescent(0, -11, 0.42, kit.main[1]) : star(0, -11, 0.56, kit.main[1]))),
  runes: (kit) =>
    deck(kit, (i) =>
      path(['M0 -18V-4M0 -16L5 -12L0 -8', 'M-4 -17L4 -5M4 -17L-4 -5', 'M-4 -4V-17L4 -9V-18'][i]!, {
        stroke: kit.trim[1],
        thick: 2.4,
      }),
    ),
  /** The phases of the moon: it is full on the middle card, and partly covered on the others. */
  moonCards: (kit) =>
    deck(
      kit,
      (i) =>
        disc(0, -11, 5.6, { fill: kit.main[1] }) +
        disc([3, 0, -3][i]!, -11, i === 1 ? 0.1 : 5, { fill: kit.accent[0] }),
    ),
  tasselPoufs: ({ main, trim, accent }) =>
    twoSeats((side) => [
      drum([0, 0, 0], 25, 18, side < 0 ? main : accent, 29),
      drum([0, 18, 0], 29, 16, side < 0 ? main : accent, 23),
      drum([0, 16, 0], 29.6, 3.4, trim),
      ball([0, 32, 0], 4, trim),
      ...[-22, 0, 22].map((x) => drum([x, 6, 27 - Math.abs(x) * 0.4], 2.8, 10, trim, 1)),
    ]),
  toadstools: ({ main, trim, accent }) =>
    twoSeats((side) => [
      drum([0, 0, 0], 15, 24, trim, 11),
      drum([0, 22, 0], 29, 9, main, 26),
      drum([0, 31, 0], 26, 7, main, 12),
      ...[
        [-14, 32, 14],
        [9, 34, 12],
        [0, 37, -4],
      ].map(([x, y, z]) => ball([x! * side, y!, z!], 4, accent, 0.5)),
    ]),
  moonStools: ({ main, trim, accent }) =>
    twoSeats((side) => [
      ...[-14, 14].map((x) => drum([x, 0, 6], 3, 28, trim, 2)),
      drum([0, 0, -12], 3, 28, trim, 2),
      drum([0, 27, 0], 27, 9, main),
      drum([0, 36, 0], 22, 0.6, accent),
      drum([7 * side, 36.6, -3], 18, 0.6, main),
    ]),
  flame: () => [
    card(
      [0, 0, 0],
      70,
      60,
      (pen) =>
        path('M-24 0Q-34 -18 -20 -32Q-16 -22 -11 -24Q-14 -44 4 -56Q2 -40 13 -32Q18 -38 18 -42Q32 -22 23 0Z', {
          fill: pen.down('#c9ff9a', '#5fd67a', '#2f9e6a'),
        }) + path('M-12 0Q-16 -12 -5 -21Q-3 -14 3 -28Q15 -12 11 0Z', { fill: '#f4ffc8' }),
    ),
    glow([0, 24, 2], 60, '#8dffa0'),
  ],
  /** The pot hangs from its handle. */
  pot: ({ main, trim }) => [
    card(
      [0, -46, 0],
      60,
      56,
      (pen) =>
        path('M-18 -28Q0 -56 18 -28', { stroke: trim[1], thick: 3 }) +
        path('M-20 -27Q-28 -6 -12 0H12Q28 -6 20 -27Z', { fill: pen.across(main[0], main[1], main[2]) }) +
        oval(0, -27, 21, 5, { fill: main[2], stroke: trim[1], thick: 2.4 }) +
        oval(0, -26.6, 17, 3.2, { fill: '#a8f0b8' }) +
        star(0, -13, 0.6, trim[0]),
    ),
  ],
  steam: ({ main }) => [
    card(
      [0, -14, 0],
      60,
      70,
      () =>
        path('M-10 0Q-20 -14 -10 -28T-12 -54M8 -4Q-2 -18 8 -32T8 -60', {
          stroke: main[0],
          thick: 4.4,
          opacity: 0.75,
        }) +
        disc(-2, -10, 4, { fill: main[0], opacity: 0.9 }) +
        disc(12, -20, 3, { fill: main[0], opacity: 0.9 }) +
        star(-14, -40, 0.5, '#fff3a8') +
        star(14, -52, 0.6, '#fff3a8'),
    ),
  ],
};
