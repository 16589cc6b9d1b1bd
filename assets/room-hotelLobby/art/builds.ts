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
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { seats } from '#tools/art/rooms/builds/seats';
import { box, disc, type Ink, oval, path } from '#tools/art/ui/draw';

const fresh: Paint = ['#a6e07a', '#5fae52', '#377a44'];
const bulb: Paint = ['#fffbe0', '#ffe38a', '#f2b53c'];
const [WIDE, HIGH] = [400, 196];

/** A fan of long leaves, the emblem of this house. */
const fan = (x: number, y: number, size: number, fill: string, count = 7): string =>
  Array.from({ length: count }, (_, i) => {
    const turn = -78 + (i * 156) / (count - 1);
    return path(`M0 0Q${-5 * size} ${-22 * size} 0 ${-44 * size}Q${5 * size} ${-22 * size} 0 0Z`, {
      fill,
      move: `translate(${x} ${y}) rotate(${turn})`,
    });
  }).join('');

const palm = (height: number, reach: number, paint: Paint): Solid =>
  card([0, 30, 4], 2 * reach, height, () => {
    const top = -height * 0.62;
    return (
      path(`M0 0Q8 ${top / 2} 0 ${top}`, { stroke: '#8c5535', thick: 9 }) +
      [-168, -140, -112, -84, -56, -28, -4]
        .map((turn, i) =>
          path(
            `M0 0Q${reach * 0.5} ${-reach * 0.36} ${reach * 0.94} ${reach * 0.16}Q${reach * 0.45} ${-reach * 0.04} 0 0Z`,
            {
              fill: paint[i % 2 ? 1 : 2],
              move: `translate(0 ${top}) rotate(${turn})`,
            },
          ),
        )
        .join('')
    );
  });

/** Four strips of cloth at each end of the window; `i` counts them from the outside. */
const curtains =
  (cloth: (kit: Kit, x: number, i: number, side: number) => Solid[], top: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...[-1, 1].flatMap((side) =>
      along(4, 64).flatMap((x, i) => cloth(kit, side * 206 + x, side < 0 ? i : 3 - i, side)),
    ),
    ...top(kit),
  ];

const sill =
  (ornament: (kit: Kit, x: number, i: number) => Solid[], count = 5): Build =>
  (kit) => [
    block([0, -3, 15], [330, 4, 22], kit.trim, 1),
    ...along(count, 300).flatMap((x, i) => ornament(kit, x, i)),
  ];

/** The hands of a clock. They show no particular time. */
const hands = (y: number, r: number, colour: string): string =>
  path(`M0 ${y}L${-r * 0.55} ${y - r * 0.2}M0 ${y}L${r * 0.2} ${y - r * 0.74}`, {
    stroke: colour,
    thick: 4,
  }) + disc(0, y, 3.4, { fill: colour });

/** Places for keys: `x`, `y` and a number for each. */
const hooks = [0, 1, 2].flatMap((row) =>
  along(5, 94).map((x, i) => [x, 6 + (2 - row) * 21, row * 5 + i] as const),
);
const rack =
  (back: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...back(kit),
    ...hooks.map(([x, y]) =>
      block([x, y, 5], [15, 17, 2], [kit.accent[0], kit.accent[1], kit.accent[1]], 1.5),
    ),
    ...hooks.map(([x, y]) => ball([x, y + 14, 7], 1.4, kit.trim)),
  ];
/** The keys on their hooks. Two hooks are empty, and key 7 is the very small one from the dialogs. */
const keys =
  (tag: (kit: Kit, i: number) => string): Build =>
  (kit) =>
    hooks
      .filter(([, , i]) => i % 7 !== 5)
      .map(([x, y, i]) =>
        card([x, y - 4, 9], 15, 17, () =>
          i === 7
            ? path('M0 -13V-6M0 -6H3', { stroke: '#f5c44e', thick: 1.6 }) +
              path('M-3 -16H3L2 -12H-2Z', { fill: '#f5c44e' })
            : disc(0, -13, 2.6, { stroke: kit.main[1], thick: 1.8 }) +
              path('M0 -10V-3M0 -4H3', { stroke: kit.main[1], thick: 2 }) +
              tag(kit, i),
        ),
      );

/** The portrait of the founder, with a crooked moustache. */
const founder = (ink: Ink, { trim, accent }: Kit): string =>
  disc(0, -44, 34, { fill: ink.round(accent[0], trim[1]) }) +
  path('M-30 -6Q-28 -34 0 -34Q28 -34 30 -6Z', { fill: '#3a3540' }) +
  path('M-8 -33L0 -12L8 -33Z', { fill: '#ffffff' }) +
  path('M-6 -28L0 -24L6 -28V-20L0 -24L-6 -20Z', { fill: '#963a56' }) +
  disc(0, -50, 17, { fill: '#f8cfae' }) +
  path('M-18 -50Q-20 -70 0 -70Q20 -70 18 -50Q12 -60 0 -60Q-12 -60 -18 -50Z', { fill: '#c3d0d6' }) +
  disc(0, -72, 6, { fill: '#c3d0d6' }) +
  [-6, 6].map((x) => disc(x, -51, 2, { fill: '#3a2430' })).join('') +
  path('M-14 -38Q-6 -48 0 -42Q8 -46 14 -47Q8 -37 0 -39Q-8 -34 -14 -38Z', { fill: '#523122' });

const desk =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [206, 96, 50], kit.main, 4),
    ...front(kit),
    block([0, 96, 2], [222, 8, 64], kit.trim, 3),
  ];

const pair =
  (kind: 'armchair/round' | 'armchair/carved'): Build =>
  (kit) =>
    [-54, 54].flatMap((x) => moved(seats[kind]!(kit), [x, 0, 0]));

const cart =
  (frame: (kit: Kit) => Solid[], load: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...[-38, 38].flatMap((x) => [-16, 16].map((z) => ball([x, 0, z], 6, ['#5b5560', '#3a3540', '#26222c']))),
    block([0, 12, 0], [104, 7, 50], kit.main, 3),
    ...frame(kit),
    ...(kit.isOld ? [] : load(kit)),
  ];

const suitcase = (
  x: number,
  y: number,
  z: number,
  [w, h, d]: readonly [number, number, number],
  paint: Paint,
  trim: Paint,
): Solid[] => [
  block([x, y, z], [w, h, d], paint, 4),
  ...[-0.28, 0.28].map((at) => block([x + at * w, y, z + d / 2], [5, h, 1.6], trim, 0.6)),
  block([x, y + h, z], [w * 0.3, 5, 5], trim, 2),
];

const trolley =
  (frame: (kit: Kit) => Solid[], top: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...[-32, 32].flatMap((x) => [-15, 15].map((z) => ball([x, 0, z], 5, ['#5b5560', '#3a3540', '#26222c']))),
    ...[14, 66].map((y) => block([0, y, 0], [82, 5, 46], kit.main, 2)),
    ...frame(kit),
    ...moved(top(kit), [0, 71, 0]),
  ];

const pile =
  (cover: (kit: Kit) => string): Build =>
  (kit) => [
    block([2, 0, 0], [30, 2, 22], kit.trim, 0.3),
    block([-2, 2, 1], [30, 2, 22], kit.accent, 0.3),
    block([0, 4, 0], [30, 2, 22], kit.main, 0.3),
    card([0, 4, 12], 30, 18, () => cover(kit)),
  ];

/** A bell that rings when its knob is pressed. */
const deskBell = (paint: Paint): Solid[] => [ball([0, 1, 0], 10, paint, 0.8), ball([0, 16, 0], 2.6, paint)];

export const builds: Builds = {
  /** Hills, the whole town, and at the very back one red lamp. */
  view: () => [
    card([0, 0, 0], WIDE, HIGH, (ink) =>
      [
        box(-200, -196, 400, 196, 0, { fill: ink.down('#5fbdf0', '#bfe8f8', '#fff0cf') }),
        disc(118, -142, 17, { fill: '#fff8d8' }),
        disc(118, -142, 32, { fill: '#fff8d8', opacity: 0.3 }),
        ...[
          [-120, -160, 1],
          [20, -172, 0.8],
        ].map(
          ([x, y, s]) =>
            oval(x!, y!, 34 * s!, 9 * s!, { fill: '#ffffff', opacity: 0.9 }) +
            oval(x! - 8, y! - 7, 17 * s!, 9 * s!, { fill: '#ffffff', opacity: 0.9 }),
        ),
        path('M-200 -80Q-160 -134 -110 -112Q-70 -146 -20 -104Q20 -92 40 -80V-66H-200Z', { fill: '#8fc3b4' }),
        path('M40 -72Q90 -112 140 -98Q180 -116 200 -104V-66H40Z', { fill: '#7db8a4' }),
        path('M-200 -72Q-150 -96 -92 -84T20 -68V-60H-200Z', { fill: '#6fae7c' }),
        ...along(12, 190).map(
          (x, i) =>
            box(x - 102, -78 - ((i * 5) % 4) * 5, 13, 20 + ((i * 5) % 4) * 5, 1, {
              fill: ['#fff3dc', '#f8cfae', '#ffd9a0', '#e8a184'][i % 4]!,
            }) +
            path(
              `M${x - 104} ${-77 - ((i * 5) % 4) * 5}L${x - 95.5} ${-86 - ((i * 5) % 4) * 5}L${x - 87} ${-77 - ((i * 5) % 4) * 5}Z`,
              { fill: '#c9705a' },
            ),
        ),
        disc(-18, -80, 2.4, { fill: '#f2404a' }),
        disc(-18, -80, 6, { fill: '#f2404a', opacity: 0.35 }),
        box(-200, -62, 400, 62, 0, { fill: ink.down('#3fa9cf', '#57c3d6', '#8fe0dc') }),
        ...Array.from({ length: 22 }, (_, i) =>
          path(`M${-190 + ((i * 83) % 360)} ${-54 + ((i * 17) % 48)}h${12 + (i % 3) * 7}`, {
            stroke: '#ffffff',
            thick: 1.8,
            opacity: 0.55,
          }),
        ),
      ].join(''),
    ),
  ],
  window: ({ main, trim, accent }) => [
    ...[-66, 66].map((x) => block([x, 0, 3], [6, HIGH, 4], main, 1)),
    block([0, 136, 3], [WIDE, 5, 4], main, 1),
    ...[-66, 66, -200, 200].map((x) => block([x, 132, 6], [10, 10, 3], trim, 2)),
    ...[-1, 1].map((side) => block([side * 205, -6, 4], [12, HIGH + 18, 9], main, 2)),
    block([0, HIGH, 4], [WIDE + 34, 13, 12], main, 3),
    block([0, HIGH + 13, 4], [WIDE + 10, 4, 8], trim, 1),
    block([0, -12, 10], [WIDE + 40, 12, 22], accent, 3),
  ],
  yacht: ({ main, trim }) => [
    card(
      [0, 0, 0],
      62,
      62,
      () =>
        path('M-28 -12H28L20 0H-20Z', { fill: main[0] }) +
        path('M-26 -10H26', { stroke: trim[1], thick: 2.6 }) +
        path('M0 -13V-58', { stroke: '#8c5535', thick: 2 }) +
        path('M3 -56L25 -16H3Z', { fill: '#ffffff' }) +
        path('M-3 -50L-20 -16H-3Z', { fill: trim[0] }),
    ),
  ],
  birds: () => [
    card([0, 0, 0], 90, 34, () =>
      [
        [-30, -14],
        [0, -26],
        [14, -8],
        [36, -18],
      ]
        .map(([x, y]) =>
          path(`M${x! - 9} ${y! - 3}Q${x! - 4} ${y! - 8} ${x} ${y}Q${x! + 4} ${y! - 8} ${x! + 9} ${y! - 3}`, {
            stroke: '#4a5a74',
            thick: 2.2,
          }),
        )
        .join(''),
    ),
  ],
  lift: ({ main, trim, accent }) => [
    block([0, 0, 2], [146, 226, 8], main, 5),
    block([0, 0, 7], [116, 200, 2], accent, 2),
    card(
      [0, 0, 10],
      112,
      198,
      (ink) =>
        box(-52, -194, 104, 194, 2, { fill: ink.down('#ffe9b0', '#f0b060') }) +
        box(-40, -150, 80, 100, 3, { fill: '#fff6dc', opacity: 0.6 }) +
        along(12, 104)
          .map((x) => path(`M${x} 0V-194`, { stroke: main[2], thick: 2.6 }))
          .join('') +
        [-4, -66, -128, -190].map((y) => path(`M-52 ${y}H52`, { stroke: main[1], thick: 5 })).join('') +
        [-26, 26].map((x) => fan(x, -70, 0.56, main[0]) + fan(x, -132, 0.56, main[0])).join('') +
        path('M0 0V-194', { stroke: main[2], thick: 7 }) +
        path('M-5 -96V-76M5 -96V-76', { stroke: '#fff6dc', thick: 3 }),
    ),
    card(
      [0, 206, 12],
      120,
      62,
      () =>
        path('M-50 0A50 50 0 0 1 50 0Z', { fill: '#fff8e4', stroke: main[1], thick: 7 }) +
        [-64, -32, 0, 32, 64]
          .map((turn) => path('M0 -40V-34', { stroke: trim[2], thick: 4, move: `rotate(${turn})` }))
          .join('') +
        path('M0 0L18 -32', { stroke: '#c2474a', thick: 4 }) +
        disc(0, -2, 6, { fill: main[2] }),
    ),
    ...[-1, 1].map((side) => drum([side * 70, 0, 10], 6, 220, trim)),
    glow([0, 90, 14], 110, '#ffd98a'),
  ],
  sheetChair: ({ main }) => [
    card(
      [0, 0, 0],
      110,
      124,
      (ink) =>
        path(
          'M-50 0Q-56 -40 -44 -56Q-40 -118 0 -120Q40 -118 44 -56Q56 -40 50 0Q38 -8 26 0Q12 -8 0 0Q-12 -8 -26 0Q-38 -8 -50 0Z',
          { fill: ink.across(...main) },
        ) +
        path('M-28 -60Q0 -50 28 -60M-30 -56Q-36 -30 -28 -8M28 -56Q36 -30 26 -8', {
          stroke: main[2],
          thick: 3,
        }),
    ),
  ],
  oldCase: ({ main, trim, accent }) => [
    ...suitcase(0, 0, 0, [74, 48, 26], main, trim),
    card(
      [-14, 12, 15],
      24,
      22,
      () =>
        box(-10, -18, 20, 16, 2, { fill: accent[0] }) +
        path('M-6 -13H6M-6 -8H3', { stroke: '#8c3a34', thick: 2 }),
    ),
    ball([52, 0, 10], 15, trim, 0.9),
    prop('newspaper', -56, 0, 10, 30),
  ],
  trunk: ({ main, trim, accent }) => [
    ...suitcase(0, 0, 0, [170, 110, 60], main, trim),
    card(
      [0, 20, 32],
      150,
      80,
      () =>
        disc(-52, -46, 17, { fill: accent[0] }) +
        fan(-52, -36, 0.6, accent[2]) +
        box(30, -70, 42, 28, 3, { fill: '#fff3dc' }) +
        path('M36 -50L50 -62L64 -50Z', { fill: '#5a98c4' }),
    ),
    prop('top-hat', 36, 112, 4, 62),
  ],
  leftovers: ({ main, trim }) => [
    prop('hot-beverage', -20, 0, 6, 20),
    block([8, 0, 0], [30, 5, 22], main, 1),
    ball([28, 0, 10], 7, trim),
    prop('fallen-leaf', -4, 0, 16, 18),
  ],
  /** Slightly above the ground, where they throw no shadows. */
  crumbs: ({ main, trim }) =>
    Array.from({ length: 34 }, (_, i) => {
      const at = i * 2.4;
      const far = 22 + ((i * 37) % 70);
      return drum(
        [Math.cos(at) * far * 1.3, 12.2, Math.sin(at) * far * 0.62],
        1.6 + (i % 3) * 1.3,
        0.8,
        i % 2 ? main : trim,
      );
    }),

  palmCurtains: curtains(
    ({ main, trim }, x, i) => [
      block([x, -64, 16 + (i % 2) * 2], [17, 268, 6], [main[0], main[i % 2], main[2]], 5),
      ...(i === 1 ? [block([x + 8, 34, 24], [66, 7, 3], trim, 2)] : []),
    ],
    ({ main, trim }) => [
      block([0, 204, 22], [480, 16, 14], trim, 4),
      card([0, 176, 30], 470, 34, () =>
        along(11, 450)
          .map((x) =>
            path(`M${x - 21} -32H${x + 21}L${x} 0Z`, { fill: main[1], stroke: trim[1], thick: 2.4 }),
          )
          .join(''),
      ),
    ],
  ),
  duchessCurtains: curtains(
    ({ main, accent }, x, i) => [
      block([x, -64 + i * 14, 16 + (i % 2) * 2], [17, 268 - i * 14, 6], i % 2 ? accent : main, 5),
    ],
    ({ main, trim }) => [
      block([0, 206, 20], [470, 9, 9], trim, 4),
      ...along(5, 440).map((x, i) =>
        card(
          [x, 160, 28],
          96,
          50,
          (ink) =>
            path('M-46 -48H46Q40 -6 0 0Q-40 -6 -46 -48Z', { fill: ink.down(main[0], main[i % 2 ? 2 : 1]) }) +
            path('M-38 -34Q0 0 38 -34M-42 -42Q0 -18 42 -42', { stroke: main[2], thick: 2 }),
        ),
      ),
    ],
  ),
  sailCurtains: curtains(
    ({ accent, trim }, _x, i, side) =>
      i
        ? []
        : [
            card(
              [side * 196, -20, 18],
              90,
              226,
              () =>
                path(side < 0 ? 'M-42 -224H40Q10 -110 -34 0L-42 -4Z' : 'M42 -224H-40Q-10 -110 34 0L42 -4Z', {
                  fill: '#ffffff',
                  stroke: trim[1],
                  thick: 3,
                }) +
                path(side < 0 ? 'M-42 -170H24M-42 -110H2' : 'M42 -170H-24M42 -110H-2', {
                  stroke: accent[0],
                  thick: 9,
                }),
            ),
          ],
    ({ trim }) => [
      drum([-238, 204, 20], 7, 8, trim),
      drum([238, 204, 20], 7, 8, trim),
      block([0, 204, 20], [470, 7, 7], trim, 3),
    ],
  ),
  orchidSill: sill(({ main, trim, accent }, x, i) => [
    drum([x, 1, 16], 10, 15, i % 2 ? main : trim, 12),
    leaves(x, 18, 18, 11, fresh, ['#ffffff', accent[1]], i),
  ]),
  porcelainSill: sill(({ main, accent }, x, i) =>
    i % 2
      ? [prop('teapot', x, 1, 18, 28)]
      : [
          drum([x, 1, 16], 8, 14, accent, 11),
          drum([x, 15, 16], 11, 9, accent, 5),
          ball([x, 22, 16], 5, main),
        ],
  ),
  shellSill: sill(({ accent }, x, i) =>
    i % 3 === 1
      ? [prop('sailboat', x, 1, 18, 36)]
      : i % 3
        ? [prop('coral', x, 1, 18, 26)]
        : [prop('spiral-shell', x, 1, 18, 22), ball([x + 17, 1, 18], 4, accent)],
  ),

  sunClock: ({ main, trim, accent }) => [
    card(
      [0, 0, 6],
      84,
      84,
      () =>
        Array.from({ length: 12 }, (_, i) =>
          path('M-6 -24L0 -40L6 -24Z', { fill: main[i % 2], move: `translate(0 -42) rotate(${i * 30})` }),
        ).join('') +
        disc(0, -42, 26, { fill: accent[0], stroke: trim[1], thick: 5 }) +
        hands(-42, 24, '#3a2430'),
    ),
  ],
  cuckooClock: ({ main, trim, accent }) => [
    block([0, 8, 8], [54, 54, 14], main, 2),
    card([0, 56, 17], 84, 34, () => path('M-38 0L0 -30L38 0L30 5L0 -18L-30 5Z', { fill: trim[1] })),
    card(
      [0, 12, 17],
      50,
      46,
      () => disc(0, -22, 19, { fill: accent[0], stroke: trim[1], thick: 4 }) + hands(-22, 18, '#3a2430'),
    ),
    ...[-12, 12].map((x) => drum([x, -14 - Math.abs(x + 12) * 0.5, 10], 3, 14, trim)),
  ],
  wheelClock: ({ main, trim, accent }) => [
    card(
      [0, 0, 6],
      84,
      84,
      () =>
        Array.from({ length: 8 }, (_, i) =>
          path('M0 -26V-40', { stroke: main[2], thick: 7, move: `translate(0 -42) rotate(${i * 45})` }),
        ).join('') +
        disc(0, -42, 28, { fill: accent[0], stroke: main[1], thick: 9 }) +
        hands(-42, 24, trim[2]),
    ),
  ],
  archRack: rack(({ main, trim }) => [
    card(
      [0, -2, 2],
      120,
      106,
      () =>
        path('M-56 0V-66Q-56 -102 0 -102Q56 -102 56 -66V0Z', { fill: main[1], stroke: trim[1], thick: 6 }) +
        fan(0, -72, 0.55, trim[0]),
    ),
  ]),
  houseRack: rack(({ main, trim }) => [
    block([0, -2, 2], [112, 74, 4], main, 2),
    card(
      [0, 68, 6],
      136,
      40,
      () => path('M-64 0L0 -34L64 0Z', { fill: trim[1] }) + disc(0, -11, 6, { fill: '#fff3c0' }),
    ),
  ]),
  boardRack: rack(({ main, trim }) => [
    card([0, -10, 2], 136, 92, () =>
      path('M-60 -44Q-58 -86 0 -86Q58 -86 60 -44Q58 0 0 0Q-58 0 -60 -44Z', {
        fill: main[1],
        stroke: trim[1],
        thick: 6,
      }),
    ),
  ]),
  tasselKeys: keys(({ trim }) =>
    path('M-5 -10V-5L-7 0H-3L-5 -5', { fill: trim[1], stroke: trim[1], thick: 1.4 }),
  ),
  heartKeys: keys(({ trim, accent }, i) =>
    path('M-4 0L-8 -5Q-7 -9 -4 -6Q-1 -9 0 -5Z', { fill: i % 2 ? trim[1] : accent[1] }),
  ),
  floatKeys: keys(({ trim, accent }, i) => disc(-4, -3, 3.6, { fill: i % 2 ? trim[1] : accent[2] })),
  ovalFounder: (kit) => [
    card(
      [0, 0, 4],
      92,
      100,
      (ink) =>
        oval(0, -48, 41, 48, { fill: kit.trim[2], stroke: kit.main[1], thick: 8 }) +
        `<g transform="translate(0 -6) scale(0.92)">${founder(ink, kit)}</g>` +
        disc(0, -96, 6, { fill: kit.main[0] }),
    ),
  ],
  carvedFounder: (kit) => [
    block([0, 0, 2], [86, 100, 5], kit.main, 3),
    block([0, 8, 5], [70, 84, 1], kit.trim, 1),
    card([0, 8, 7], 70, 84, (ink) => founder(ink, kit)),
    ...[-40, 40].flatMap((x) => [2, 94].map((y) => ball([x, y, 7], 5, kit.main))),
  ],
  plainFounder: (kit) => [
    block([0, 4, 2], [78, 92, 4], kit.main, 1),
    block([0, 9, 4], [70, 82, 1], kit.accent, 0.5),
    card([0, 9, 6], 70, 82, (ink) => founder(ink, kit)),
    card([0, 96, 4], 50, 20, () => path('M-20 0L0 -16L20 0', { stroke: kit.main[2], thick: 2 })),
  ],

  brassPalm: ({ trim, accent }) => [
    drum([0, 0, 0], 20, 32, trim, 27),
    drum([0, 26, 0], 28, 7, accent),
    palm(200, 72, fresh),
  ],
  fanPalm: ({ main, trim }) => [
    ...legs(44, 44, 14, trim, 5),
    block([0, 12, 0], [48, 34, 44], main, 3),
    card([0, 44, 6], 150, 150, () =>
      [-50, -24, 0, 24, 50]
        .map(
          (x, i) =>
            path(`M0 0Q${x * 0.4} -50 ${x} ${-80 - (i % 2) * 24}`, { stroke: '#5f8f4a', thick: 4 }) +
            fan(x, -78 - (i % 2) * 24, 0.8, fresh[i % 2 ? 0 : 1]),
        )
        .join(''),
    ),
  ],
  basketPalm: ({ trim, accent }) => [
    drum([0, 0, 0], 22, 18, trim, 27),
    drum([0, 18, 0], 27, 5, accent),
    drum([0, 23, 0], 27, 14, trim, 24),
    palm(180, 64, ['#b8e06a', '#7dbb45', '#4b8a3a']),
  ],
  clubPair: pair('armchair/round'),
  buttonPair: pair('armchair/carved'),
  wickerPair: ({ main, trim, accent }) =>
    [-54, 54].flatMap((x) =>
      moved(
        [
          drum([0, 0, 0], 30, 38, trim, 36),
          card(
            [0, 36, -18],
            104,
            100,
            () =>
              path('M-36 0Q-62 -92 0 -96Q62 -92 36 0Z', { fill: trim[1], stroke: trim[2], thick: 4 }) +
              along(7, 74)
                .map((dx) => path(`M${dx * 0.7} 0L${dx * 1.1} -84`, { stroke: trim[2], thick: 2 }))
                .join(''),
          ),
          drum([0, 38, 0], 33, 9, main),
          block([0, 46, -8], [36, 28, 10], accent, 7),
        ],
        [x, 0, 0],
      ),
    ),
  marbleTable: ({ main, trim, accent }) => [
    drum([0, 0, 0], 26, 5, trim),
    drum([0, 5, 0], 7, 36, trim),
    block([0, 41, 0], [116, 5, 58], accent, 2),
    block([0, 38, 0], [108, 3, 52], main, 1),
  ],
  carvedTable: ({ trim, accent }) => [
    ...legs(108, 52, 41, trim, 8),
    block([0, 30, 24], [96, 10, 3], accent, 3),
    block([0, 41, 0], [118, 5, 58], trim, 3),
  ],
  driftTable: ({ trim }) => [
    ...[-34, 0, 34].map((x, i) => drum([x, 0, i % 2 ? 8 : -8], 13, 41, trim, 10)),
    block([0, 41, 0], [116, 5, 56], trim, 2.4),
    block([0, 46, 0], [100, 0.5, 12], ['#bff0f0', '#7fd6dc', '#4fa6b8'], 0.2),
  ],
  tallVase: ({ main, trim, accent }) => [
    drum([0, 0, 0], 7, 26, trim, 11),
    leaves(0, 46, 2, 16, fresh, [accent[0], '#ffffff'], 4),
    card([0, 26, 6], 50, 44, () => fan(0, 0, 0.9, main[1], 5)),
  ],
  roseVase: ({ main }) => [
    drum([0, 0, 0], 11, 12, main, 13),
    drum([0, 12, 0], 13, 8, main, 7),
    leaves(0, 34, 4, 18, fresh, ['#ea6690', '#ffd9dc'], 6),
  ],
  glassVase: ({ main }) => [
    ball([0, 0, 0], 13, main),
    prop('hibiscus', -7, 20, 5, 26),
    prop('tulip', 9, 20, 3, 32),
  ],
  palmLamp: ({ main, trim, isOld }) => [
    drum([0, 0, 0], 11, 4, trim),
    drum([0, 4, 0], 3, 30, trim),
    drum([0, 32, 0], 22, 20, main, 11),
    ...(isOld ? [] : [glow([0, 36, 14], 66, '#ffe0a0')]),
  ],
  fringeLamp: ({ main, trim, accent, isOld }) => [
    ball([0, 0, 0], 9, accent),
    drum([0, 16, 0], 3, 14, trim),
    drum([0, 30, 0], 20, 22, main, 8),
    drum([0, 26, 0], 20, 4, trim),
    ...(isOld ? [] : [glow([0, 36, 14], 66, '#ffd0c0')]),
  ],
  coralLamp: ({ main, trim, isOld }) => [
    card([0, 0, 0], 40, 36, () => path('M0 0V-32M0 -10L-11 -24M0 -16L11 -28', { stroke: trim[1], thick: 5 })),
    ball([0, 30, 0], 14, isOld ? main : bulb),
    ...(isOld ? [] : [glow([0, 44, 14], 66, '#ffe9b0')]),
  ],
  travelPile: pile(({ main }) => fan(0, -4, 0.26, main[0], 5)),
  gossipPile: pile(({ accent }) => disc(0, -8, 4, { fill: accent[0] })),
  surfPile: pile(({ accent }) => path('M-8 -6Q-4 -12 0 -6T8 -6', { stroke: accent[0], thick: 2.4 })),
  urnVases: ({ main, accent }) =>
    [-18, 18].flatMap((x, i) =>
      moved(
        [
          drum([0, 0, 0], 10, 6, main),
          drum([0, 6, 0], 7, 34, main, 15),
          drum([0, 40, 0], 15, 14, main, 9),
          drum([0, 54, 0], 12, 4, accent),
          card([0, 56, 4], 60, 74, () => fan(0, 0, 1.3 + i * 0.24, fresh[i % 2 ? 1 : 2], 5)),
        ],
        [x, 0, i * 10 - 5],
      ),
    ),
  porcelainVases: ({ main, trim, accent }) =>
    [-18, 18].flatMap((x, i) =>
      moved(
        [
          ball([0, 0, 0], 17, main, 1.1),
          drum([0, 34, 0], 7, 16, main, 9),
          card(
            [0, 6, 18],
            24,
            24,
            () => disc(0, -11, 6, { stroke: trim[1], thick: 3 }) + disc(0, -11, 2, { fill: trim[1] }),
          ),
          leaves(0, 66, 4, 17, fresh, [trim[1], accent[0]], i + 2),
        ],
        [x, 0, i * 10 - 5],
      ),
    ),
  bottleVases: ({ main, trim, accent }) =>
    [-18, 18].flatMap((x, i) =>
      moved(
        [
          drum([0, 0, 0], 14, 42 + i * 14, i ? accent : main, 14),
          drum([0, 42 + i * 14, 0], 14, 12, i ? accent : main, 5),
          drum([0, 54 + i * 14, 0], 5, 10, trim),
          card(
            [0, 62 + i * 14, 2],
            60,
            60,
            () =>
              path('M0 0L-12 -50M0 0L4 -56M0 0L16 -44', { stroke: '#d9b273', thick: 3 }) +
              [
                [-12, -50],
                [4, -56],
                [16, -44],
              ]
                .map(([a, b]) => oval(a!, b!, 4, 9, { fill: '#f6dca2' }))
                .join(''),
          ),
        ],
        [x, 0, i * 10 - 5],
      ),
    ),

  brassCart: cart(
    ({ trim }) => [
      ...[-46, 46].map((x) => drum([x, 18, 0], 3, 104, trim)),
      card(
        [0, 118, 0],
        104,
        40,
        () =>
          path('M-46 0Q-44 -34 0 -34Q44 -34 46 0', { stroke: trim[1], thick: 6 }) +
          disc(0, -34, 5, { fill: trim[0] }),
      ),
    ],
    ({ main, trim }) => [
      ...suitcase(-14, 19, 0, [60, 42, 24], ['#c9705a', '#a84e44', '#7a3434'], trim),
      ...suitcase(-12, 66, 0, [46, 28, 22], main, trim),
      drum([30, 19, 6], 13, 20, ['#fff8e4', '#f9e4bd', '#d9b98a']),
    ],
  ),
  woodCart: cart(
    ({ trim }) => [
      ...[-48, 48].map((x) => block([x, 18, 0], [6, 74, 40], trim, 2)),
      block([0, 88, 0], [104, 6, 42], trim, 2),
    ],
    ({ main, trim, accent }) => [
      ...suitcase(0, 19, 0, [76, 44, 26], accent, trim),
      drum([-20, 94, 0], 19, 22, main),
      drum([-20, 116, 0], 20.4, 4, accent),
      prop('womans-hat', 26, 94, 4, 30),
    ],
  ),
  beachCart: cart(
    ({ trim }) => [
      ...[-46, 46].map((x) => drum([x, 18, -16], 3, 62, trim)),
      block([0, 78, -16], [100, 6, 6], trim, 3),
    ],
    ({ main, trim, accent }) => [
      block([30, 19, -6], [26, 128, 7], accent, 13),
      block([30, 40, -2], [26, 9, 1], ['#ffffff', '#ffffff', '#dddddd'], 0.4),
      ...suitcase(-14, 19, 6, [54, 38, 22], main, trim),
      prop('backpack', -14, 62, 8, 34),
    ],
  ),
  palmDesk: desk(({ trim }) => [
    card([0, 12, 27], 200, 80, () =>
      [-52, 0, 52].map((x) => fan(x, -6, 1.1, trim[1], 9) + disc(x, -6, 6, { fill: trim[0] })).join(''),
    ),
    block([0, 4, 26], [206, 6, 3], trim, 1),
  ]),
  swanDesk: desk(({ trim, accent }) => [
    ...[-68, 0, 68].map((x) => block([x, 12, 26], [56, 72, 2], accent, 14)),
    ...[-68, 0, 68].map((x) => prop('swan', x, 24, 30, 46)),
    ...[-102, 102].map((x) => drum([x, 0, 22], 8, 96, trim)),
  ]),
  boatDesk: desk(({ trim, accent }) => [
    ...[6, 28, 50, 72].map((y, i) =>
      block([0, y, 26], [206, 19, 3], i === 2 ? accent : ['#ffffff', '#f8f4ec', '#d4cdc2'], 2),
    ),
    ...[-70, 70].map((x) =>
      card([x, 30, 30], 44, 44, () => disc(0, -20, 17, { fill: '#bfe8f8', stroke: trim[1], thick: 6 })),
    ),
  ]),
  brassBell: ({ main, trim }) => [drum([0, 0, 0], 12, 4, trim), ...deskBell(main)],
  towerBell: ({ main, trim }) => [
    block([0, 0, 0], [24, 4, 16], trim, 1),
    ...[-10, 10].map((x) => block([x, 4, 0], [3, 26, 4], trim, 1)),
    block([0, 29, 0], [26, 3, 6], trim, 1),
    drum([0, 11, 0], 8, 14, main, 4),
  ],
  /** A bell before an open shell. */
  shellBell: ({ main, trim, accent }) => [
    card(
      [0, 2, -4],
      40,
      32,
      () =>
        path('M-8 0Q-23 -12 -17 -20Q-14 -28 -8 -26Q0 -33 8 -26Q14 -28 17 -20Q23 -12 8 0Z', {
          fill: main[1],
        }) + path('M-4 0L-13 -22M0 0V-27M4 0L13 -22', { stroke: main[0], thick: 2 }),
    ),
    drum([0, 0, 0], 13, 4, trim),
    ...deskBell(accent),
  ],
  bookDecor: ({ main, trim, accent }) => [
    block([-12, 0, 4], [40, 4, 26], main, 1),
    block([-12, 4, 4], [36, 2, 23], accent, 0.5),
    prop('fountain-pen', 16, 0, 12, 22),
    drum([32, 0, 0], 8, 14, trim, 10),
    leaves(32, 22, 2, 13, fresh, ['#ffffff'], 2),
  ],
  bustDecor: ({ main, trim, accent }) => [
    block([0, 0, 0], [22, 6, 18], trim, 1),
    drum([0, 6, 0], 10, 10, accent, 5),
    ball([0, 16, 0], 9, accent),
    prop('crown', 0, 31, 4, 14),
    ...[-30, 30].map((x) => drum([x, 0, 4], 7, 10, main, 8)),
  ],
  shipDecor: ({ trim }) => [
    block([0, 0, 0], [50, 4, 20], trim, 1),
    prop('sailboat', 0, 3, 6, 40),
    prop('crab', 38, 0, 8, 18),
  ],
  brassTrolley: trolley(
    ({ trim }) => [-37, 37].flatMap((x) => [-19, 19].map((z) => drum([x, 6, z], 2.4, 76, trim))),
    () => [
      prop('bottle-with-popping-cork', -22, 0, 0, 42),
      prop('clinking-glasses', 12, 0, 10, 30),
      prop('cocktail-glass', 28, 0, -6, 28),
    ],
  ),
  teaTrolley: trolley(
    ({ trim }) => [-38, 38].map((x) => block([x, 10, 0], [5, 66, 44], trim, 3)),
    () => [
      prop('teapot', -20, 0, 4, 34),
      prop('shortcake', 10, 0, 12, 24),
      prop('wine-glass', 28, 0, -4, 32),
    ],
  ),
  iceTrolley: trolley(
    ({ trim, accent }) => [
      ...[-37, 37].map((x) => drum([x, 6, 0], 3, 70, trim)),
      drum([-18, 19, 0], 15, 22, accent),
      drum([18, 19, 0], 15, 22, trim),
    ],
    () => [
      prop('tropical-drink', -24, 0, 8, 36),
      prop('pineapple', 0, 0, -6, 42),
      prop('coconut', 24, 0, 10, 26),
    ],
  ),
  palmRug: ({ main, trim, accent }) => [
    block([0, 0, 0], [270, 1.2, 120], trim, 0.4),
    block([0, 1.2, 0], [258, 0.4, 108], main, 0.3),
    drum([0, 1.6, 0], 44, 0.4, trim),
    drum([0, 2, 0], 38, 0.4, accent),
    ...[-96, 96].flatMap((x) =>
      [-26, 0, 26].map((z) => drum([x + (z ? 0 : Math.sign(x) * 14), 1.6, z], 12, 0.4, accent)),
    ),
  ],
  roseRug: ({ main, trim, accent }) => [
    drum([0, 0, 0], 116, 1.2, main),
    drum([0, 1.2, 0], 104, 0.4, trim),
    ...Array.from({ length: 10 }, (_, i) =>
      drum([72 * Math.cos((i * Math.PI) / 5), 1.6, 72 * Math.sin((i * Math.PI) / 5)], 17, 0.4, accent),
    ),
    ...Array.from({ length: 10 }, (_, i) =>
      drum([72 * Math.cos((i * Math.PI) / 5), 2, 72 * Math.sin((i * Math.PI) / 5)], 8, 0.4, main),
    ),
    drum([0, 1.6, 0], 30, 0.5, main),
  ],
  waveRug: ({ main, trim, accent }) => [
    ...[-44, -15, 15, 44].map((z, i) =>
      block([i % 2 ? 12 : -12, i * 0.2, z], [256, 1.2, 32], i % 2 ? trim : main, 9),
    ),
    ...[-70, 0, 70].map((x) => drum([x, 2, 0], 12, 0.4, accent)),
  ],
};
