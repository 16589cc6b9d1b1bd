import type { Paint } from '#assets/rooms/art/paints';
import type { Point, Spot } from '#assets/rooms/art/space';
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
import { mix } from '#tools/art/shapes/pen';
import { box, disc, oval, path, polygon, round } from '#tools/art/ui/draw';
import { front, height, left, MIDDLE, right } from './measures';

const green: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const white: Paint = ['#ffffff', '#f8eedf', '#d8c5ae'];
const warm: Paint = ['#fffbe0', '#ffe9a8', '#f5c860'];
/** The colours of each twin's face, ears and hair. */
const skin = [
  ['#c98a5e', '#a86a42', '#3f2a24'],
  ['#d99a6a', '#b5764a', '#5a3424'],
] as const;

type Shape = readonly [outline: readonly Spot[], fill: string];

const ring = (u: number, v: number, r: number, squash = 1, points = 20): Spot[] =>
  Array.from({ length: points }, (_, i) => {
    const a = (i / points) * 2 * Math.PI;
    return [u + r * Math.cos(a), v + r * squash * Math.sin(a)];
  });
const star = (u: number, v: number, r: number): Spot[] =>
  Array.from({ length: 10 }, (_, i) => {
    const a = (i * Math.PI) / 5 + Math.PI / 2;
    const far = i % 2 ? r * 0.48 : r;
    return [u + far * Math.cos(a), v + far * Math.sin(a)];
  });
const cloud = (u: number, v: number, r: number, fill: string): Shape[] => [
  [ring(u - r * 1.1, v, r * 0.7), fill],
  [ring(u + r * 1.1, v, r * 0.75), fill],
  [ring(u, v + r * 0.3, r), fill],
  [ring(u, v - r * 0.3, r * 1.8, 0.26), fill],
];
/** Like `star`, for a drawing, in which y points down. */
const starPath = (x: number, y: number, r: number) =>
  `M${star(x, y, r)
    .map(([a, b]) => `${round(a)} ${round(2 * y - b)}`)
    .join('L')}Z`;
/** The outline of hills or waves, closed at the floor. */
const rolling = (from: number, to: number, level: number, high: number, long: number): Spot[] => [
  [from, 0],
  ...Array.from({ length: 41 }, (_, i): Spot => {
    const u = from + ((to - from) * i) / 40;
    return [u, level + high * Math.sin((u / long) * 2 * Math.PI)];
  }),
  [to, 0],
];

/**
 * One picture over three walls, which changes from one twin's half to the other's. `side` is 0 for the back
 * wall.
 */
const mural =
  (draw: (kit: Kit, from: number, to: number, side: -1 | 0 | 1) => Shape[]): Build =>
  (kit) => {
    const [mx, , mz] = MIDDLE;
    const { main, trim, accent } = kit;
    const wall = (
      from: number,
      to: number,
      side: -1 | 0 | 1,
      place: (u: number, v: number) => Point,
    ): Solid => ({
      at: side ? [(side < 0 ? left : right) - mx, 0, front / 2 - mz] : [(left + right) / 2 - mx, 0, -mz],
      size: side ? [1, height, front] : [right - left, height, 1],
      draw: ({ ink, to: toPicture }) => {
        const shape = (points: readonly Spot[], fill: string) =>
          path(
            `M${points
              .map(([u, v]) => {
                const [x, y, z] = place(u, v);
                return toPicture(x - mx, y, z - mz)
                  .map((value) => round(value))
                  .join(' ');
              })
              .join('L')}Z`,
            { fill },
          );
        const [a, b] = [main[1], accent[1]];
        const ground = side
          ? side < 0
            ? ink.across(mix(a, main[2], 0.28), a)
            : ink.across(b, mix(b, accent[2], 0.18))
          : ink.across(a, mix(main[0], a, 0.4), mix(main[0], accent[0], 0.5), mix(accent[0], b, 0.4), b);
        const area = (v0: number, v1: number): Spot[] => [
          [from, v0],
          [to, v0],
          [to, v1],
          [from, v1],
        ];
        return [
          shape(area(0, height), ground),
          ...draw(kit, from, to, side).map(([points, fill]) => shape(points, fill)),
          shape(area(0, 13), trim[side ? 1 : 0]),
          shape(area(height - 9, height), trim[side ? 1 : 0]),
        ].join('');
      },
    });
    return [
      wall(left, right, 0, (u, v) => [u, v, 0]),
      wall(0, front, -1, (u, v) => [left, v, u]),
      wall(0, front, 1, (u, v) => [right, v, u]),
    ];
  };

/** The same on both sides, at this distance from the middle of the room. */
const both = (make: (side: -1 | 1) => Solid[], away: number): Solid[] =>
  ([-1, 1] as const).flatMap((side) => moved(make(side), [side * away, 0, 0]));

/** The front is low, so that the parents can look in. */
const crib =
  (ends: (kit: Kit, side: -1 | 1) => Solid[], more: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...along(9, 112).map((x) => drum([x, 40, -30], 2, 52, kit.main)),
    block([0, 90, -30], [124, 7, 7], kit.trim, 3),
    block([0, 26, 0], [122, 18, 62], kit.main, 4),
    ...([-1, 1] as const).flatMap((side) => ends(kit, side)),
    ...more(kit),
  ];

/**
 * Returns 1 for the twin whose head is on the left, -1 for the other, so that nobody stands in front of their
 * heads.
 */
const wayOf = (twin: 0 | 1) => (twin ? -1 : 1);

const sleepingBaby = (kit: Kit, twin: 0 | 1): Solid[] => {
  const [face, shade, hair] = skin[twin];
  const way = wayOf(twin);
  return [
    block([way * -36, 5, -6], [34, 9, 40], white, 4),
    card([way * -34, 12, 12], 34, 34, () =>
      [
        disc(0, -14, 13, { fill: face }),
        path('M-13 -15A13 13 0 0 1 13 -15Q4 -23 -13 -15ZM0 -27Q2 -33 6 -30', { fill: hair }),
        path('M-7 -13Q-4.5 -10.5 -2 -13M3 -13Q5.5 -10.5 8 -13', { stroke: '#3a2440', thick: 1.7 }),
        path('M-2 -6Q0.5 -4 3 -6', { stroke: '#3a2440', thick: 1.5 }),
        oval(-7.5, -8.5, 2.6, 1.7, { fill: '#f08a7a', opacity: 0.7 }),
        oval(8.5, -8.5, 2.6, 1.7, { fill: '#f08a7a', opacity: 0.7 }),
        disc(13, -13, 2.5, { fill: shade }),
      ].join(''),
    ),
    block([way * 16, 4, 2], [78, 15, 56], kit.main, 7),
    block([way * -19, 5, 2], [12, 15, 57], kit.trim, 5),
    prop('flamingo', way * 44, 6, 31, 13),
  ];
};

const bedding =
  (twin: 0 | 1, cloth: (kit: Kit, way: number) => Solid[]): Build =>
  (kit) => [block([0, 0, 0], [112, 7, 56], white, 3), ...sleepingBaby(kit, twin), ...cloth(kit, wayOf(twin))];

const quilts: Record<'stars' | 'stripes' | 'patches', (kit: Kit, way: number) => Solid[]> = {
  stars: ({ accent }, way) => [
    card([way * 18, 8, 32], 70, 12, () =>
      [-24, 0, 22].map((x) => path(starPath(x, -5, 5), { fill: accent[0] })).join(''),
    ),
    ...[-6, 18, 40].map((x, i) => drum([way * x, 19, i % 2 ? 12 : -8], 5, 0.8, accent)),
  ],
  stripes: ({ accent }, way) =>
    [-5, 7, 19, 31, 43].map((x) => ({
      at: [way * x, 19, 2],
      size: [5, 1, 56],
      isDrawing: true,
      // Over the blanket, and down its front.
      draw({ to }) {
        const edge = (side: number): Point[] =>
          [
            [19, -23],
            [19, 24],
            [17, 29],
            [13, 30.5],
            [7, 30.5],
          ].map(([y, z]) => [way * x + side * 2.5, y!, z!]);
        return path(polygon([...edge(-1), ...edge(1).reverse()].map((point) => to(...point))), {
          fill: accent[1],
        });
      },
    })),
  patches: ({ accent, trim }, way) =>
    [-6, 14, 34].flatMap((x, i) =>
      [-14, 12].map((z, k) => block([way * x, 18, z], [17, 1.6, 22], (i + k) % 2 ? accent : trim, 1)),
    ),
};

const mobile =
  (names: readonly string[], top: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...top(kit),
    ...names.flatMap((name, i) => {
      const x = (i - 1) * 27;
      const low = (i % 2) * -12;
      return [drum([x, low + 22, 4], 0.7, 28 - low, kit.trim), prop(name, x, low, 5, 27)];
    }),
  ];
const hoop = ({ main }: Kit): Solid[] => [drum([0, 50, 0], 36, 5, main), drum([0, 55, 0], 1, 64, main)];

const lace = (points: string, fill: string, edge: string) =>
  path(points, { fill, stroke: edge, thick: 3, opacity: 0.9 });

const drapes =
  (cloth: (kit: Kit, side: -1 | 1, i: number, x: number) => Solid[]): Build =>
  (kit) => [
    block([0, 138, 12], [196, 5, 5], kit.trim, 2),
    ...[-1, 1].map((side) => ball([side * 100, 135, 12], 6, kit.trim)),
    ...([-1, 1] as const).flatMap((side) =>
      along(3, 34).flatMap((x, i) => cloth(kit, side, i, side * 82 + x)),
    ),
  ];
/** Returns the left twin's colour or the right one's. */
const paintOf = ({ main, accent }: Kit, side: -1 | 1) => (side < 0 ? main : accent);

const frames =
  (frame: (paint: Paint, kit: Kit) => Solid[], names: readonly [string, string, string, string]): Build =>
  (kit) =>
    both(
      (side) =>
        [-25, 25].flatMap((x, i) => [
          ...moved(frame(paintOf(kit, side), kit), [x, i ? 7 : 0, 0]),
          ...(kit.isOld ? [] : [prop(names[(side < 0 ? 0 : 2) + i]!, x, (i ? 7 : 0) + 9, 7, 25)]),
        ]),
      208,
    );

const swags =
  (bead: (paint: Paint, x: number, y: number, i: number, kit: Kit) => string): Build =>
  (kit) =>
    both(
      (side) => [
        card(
          [0, 0, 6],
          210,
          70,
          () =>
            path('M-100 -56Q0 14 100 -56', { stroke: kit.trim[1], thick: 3 }) +
            along(9, 190)
              .map((x, i) => bead(paintOf(kit, side), x, -21 - 35 * (x / 100) ** 2, i, kit))
              .join(''),
        ),
        // A plate with room for a name.
        block([0, -18, 9], [66, 20, 3], kit.trim, 4),
        card([0, -18, 12], 60, 20, () =>
          path('M-22 -7H22', { stroke: paintOf(kit, side)[1], thick: 3, dash: '7 6' }),
        ),
      ],
      170,
    );

const nightLights =
  (light: (paint: Paint, kit: Kit) => Solid[]): Build =>
  (kit) =>
    both((side) => light(paintOf(kit, side), kit), 222);
/** What a night light stands on. */
const bracket = (paint: Paint): Solid[] => [
  block([0, -5, 14], [44, 5, 28], paint, 2),
  block([0, -15, 8], [6, 11, 15], paint, 1),
];

const booties = (x: number, paint: Paint): Solid =>
  card([x, 0, 16], 26, 16, (ink) =>
    [-6, 6]
      .map(
        (dx) =>
          path(`M${dx - 6} 0V-13H${dx + 1}V-7Q${dx + 8} -7 ${dx + 8} 0Z`, {
            fill: ink.down(paint[0], paint[1]),
          }) + path(`M${dx - 6} -12H${dx + 1}`, { stroke: '#ffffff', thick: 3 }),
      )
      .join(''),
  );

const shelfOf =
  (...names: readonly string[]): Build =>
  (kit) =>
    both(
      (side) => [
        ...names.map((name, i) => prop(name, (i - 0.5) * 34 * side - side * 4, 0, 13, 27)),
        booties(side * 36, paintOf(kit, side)),
      ],
      208,
    );

const chair =
  (back: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...[-25, 25].map((x) => block([x, 0, 0], [6, 6, 92], kit.trim, 3)),
    block([0, 8, 0], [58, 26, 54], kit.main, 5),
    block([0, 32, 0], [62, 8, 58], kit.trim, 3),
    block([0, 39, 4], [54, 11, 50], kit.accent, 5),
    ...[-31, 31].flatMap((x) => [
      block([x, 62, 4], [8, 6, 52], kit.trim, 3),
      drum([x, 46, 24], 2.6, 18, kit.trim),
    ]),
    ...back(kit),
  ];

const crescent = (r: number) =>
  `M${round(r * 0.34)} ${round(-r * 0.94)}A${r} ${r} 0 1 0 ${round(r * 0.94)} ${round(r * 0.34)}A${round(r * 0.8)} ${round(r * 0.8)} 0 0 1 ${round(r * 0.34)} ${round(-r * 0.94)}Z`;

const cloudEnd = ({ main, trim }: Kit, side: -1 | 1): Solid[] => [
  block([side * 62, 8, 0], [8, 66, 64], main, 4),
  ...[-20, 0, 20].map((z, i) => ball([side * 62, 60 + (i % 2) * 8, z], 15, main, 0.9)),
  ...[-26, 26].map((z) => ball([side * 62, 0, z], 6, trim)),
];

export const builds: Builds = {
  /** Morning on the left, evening on the right. */
  dayAndNight: mural(({ trim, isOld }, from, to, side) => {
    const fill = isOld ? trim[1] : '#ffffff';
    const clouds = side
      ? [
          [110, 190, 30],
          [270, 120, 26],
          [330, 230, 34],
        ]
      : [
          [-420, 250, 27],
          [-300, 96, 24],
          [-130, 262, 22],
          [130, 80, 22],
          [250, 262, 26],
          [430, 120, 28],
        ];
    const stars =
      side > 0 ? [40, 90, 150, 210, 260, 320, 380] : side < 0 ? [] : [60, 110, 170, 215, 270, 330, 380, 460];
    return [
      ...(side === 0 ? ([[ring(-360, 150, 44), isOld ? trim[1] : '#ffe9b0']] as Shape[]) : []),
      ...clouds.filter(([u]) => u! > from && u! < to).flatMap(([u, v, r]) => cloud(u!, v!, r!, fill)),
      ...stars.map(
        (u, i): Shape => [star(u, 90 + ((i * 67) % 190), 8 + (i % 3) * 2), isOld ? trim[1] : '#fff3c0'],
      ),
    ];
  }),
  /** Waves along all three walls, with small boats on the back one. */
  surf: mural(({ main, accent, trim }, from, to, side) => [
    [rolling(from, to, 118, 12, 170), mix(side < 0 ? main[1] : accent[1], '#ffffff', 0.35)],
    [rolling(from, to, 84, 11, 150), mix(accent[1], accent[0], 0.3)],
    [rolling(from, to, 50, 10, 130), accent[1]],
    ...(side
      ? []
      : [-340, -60, 250, 420].flatMap((u, i): Shape[] => [
          [
            [
              [u - 22, 124 + (i % 2) * 8],
              [u + 22, 124 + (i % 2) * 8],
              [u + 13, 110 + (i % 2) * 8],
              [u - 13, 110 + (i % 2) * 8],
            ],
            trim[1],
          ],
          [
            [
              [u - 1, 128 + (i % 2) * 8],
              [u - 1, 168 + (i % 2) * 8],
              [u + 20, 128 + (i % 2) * 8],
            ],
            '#ffffff',
          ],
        ])),
  ]),
  hills: mural(({ main, accent, trim }, from, to, side) => [
    [rolling(from, to, 150, 22, 420), mix(accent[0], '#ffffff', 0.25)],
    ...along(side ? 4 : 9, to - from).flatMap((u, i): Shape[] => {
      const x = (from + to) / 2 + u;
      const v = 118 + (i % 3) * 12;
      return [
        [
          [
            [x - 3, v - 10],
            [x + 3, v - 10],
            [x + 3, v + 26],
            [x - 3, v + 26],
          ],
          trim[2],
        ],
        [ring(x, v + 46, 21 + (i % 2) * 6, 1.25), mix(i % 2 ? accent[1] : main[1], accent[2], 0.2)],
      ];
    }),
    [rolling(from, to, 92, 16, 330), accent[1]],
    [rolling(from, to, 52, 12, 250), mix(accent[1], accent[2], 0.35)],
  ]),

  cloudCurtains: drapes((kit, side, i, x) => [
    block([x, -32 + i * 2, 12 + (i % 2) * 2], [13, 168 - i * 2, 6], i % 2 ? kit.trim : paintOf(kit, side), 5),
  ]),
  sailCurtains: drapes((kit, side, i, x) => [
    block([x, 40, 12 + (i % 2) * 2], [13, 96, 7], i % 2 ? white : paintOf(kit, side), 5),
    ...(i === 1 ? [ball([x, 32, 18], 6, kit.trim)] : []),
  ]),
  leafCurtains: drapes((kit, side, i, x) => [
    block([x, -32, 12 + (i % 2) * 2], [13, 168, 6], paintOf(kit, side), 5),
    ...(kit.isOld || i !== 1 ? [] : [20, 62, 104].map((y) => leaves(x, y - 20, 18, 8, green, [], y))),
  ]),
  cloudSill: ({ main, accent, trim }) => [
    block([0, -6, 14], [168, 8, 24], trim, 3),
    prop('sun-with-face', -56, 2, 18, 32),
    prop('full-moon-face', 56, 2, 18, 32),
    ...[-24, 0, 24].map((x, i) =>
      ball([x, 2, 18], 9 + (i % 2) * 4, i === 1 ? white : x < 0 ? main : accent, 0.8),
    ),
  ],
  harbourSill: ({ trim }) => [
    block([0, -6, 14], [168, 8, 24], trim, 3),
    prop('spiral-shell', -56, 2, 18, 28),
    prop('sailboat', 0, 2, 18, 34),
    prop('spiral-shell', 56, 2, 18, 28),
  ],
  gardenSill: ({ trim, isOld }) => [
    block([0, -8, 14], [168, 18, 26], trim, 3),
    ...along(6, 150).map((x, i) =>
      leaves(x, 4, 18, 15, green, isOld ? [] : ['#ffffff', '#ffd45e', '#ff9fb0'], i + 2),
    ),
  ],

  cloudRug: ({ main, trim, accent }) => [
    ...[-104, -54, 0, 54, 104].map((x, i) =>
      drum([x, 0, i % 2 ? 14 : -2], i % 2 ? 58 : 46, 2, x < 0 ? main : accent),
    ),
    drum([0, 2, 0], 38, 0.8, trim),
  ],
  shellRug: ({ main, trim, accent }) => [
    drum([-62, 0, 0], 74, 2, main),
    drum([62, 0, 0], 74, 2.2, accent),
    ...[-62, 62].flatMap((x) => [
      drum([x, 2, 0], 56, 0.8, trim),
      drum([x, 3, 0], 44, 0.6, x < 0 ? main : accent),
    ]),
  ],
  meadowRug: ({ main, trim, accent }) => [
    block([0, 0, 0], [290, 2, 116], accent, 1),
    block([0, 2, 0], [268, 0.6, 98], main, 0.5),
    ...along(7, 240).flatMap((x, i) =>
      [-24, 24].map((z) => drum([x + (z > 0 ? 14 : 0), 2.6, z], 7, 0.6, i % 2 ? trim : accent)),
    ),
  ],
  starGym: ({ main, trim, accent }) => gym(trim, main, accent, ['star', 'crescent-moon', 'cloud']),
  whaleGym: ({ main, trim, accent }) =>
    gym(trim, main, accent, ['spouting-whale', 'tropical-fish', 'octopus']),
  foxGym: ({ main, trim, accent }) => gym(trim, main, accent, ['fox', 'hedgehog', 'owl']),

  cloudCrib: crib(cloudEnd, ({ trim }) => [
    ...along(3, 90).map((x, i) =>
      card([x, 28, 33], 24, 16, () => path(starPath(0, -7, i === 1 ? 7 : 5), { fill: trim[1] })),
    ),
  ]),
  boatCrib: crib(
    ({ trim }, side) => [
      block([side * 60, 26, 0], [7, 48, 62], trim, 3),
      card(
        [side * 66, 30, 12],
        30,
        30,
        () =>
          disc(0, -15, 10, { stroke: '#ffffff', thick: 6 }) +
          disc(0, -15, 10, { stroke: trim[1], thick: 6, dash: '8 8' }),
      ),
    ],
    ({ main, trim }) => [
      card(
        [0, 0, 34],
        150,
        50,
        (ink) =>
          path('M-74 -48H74Q64 -8 46 0H-46Q-64 -8 -74 -48Z', { fill: ink.down(main[0], main[1], main[2]) }) +
          path('M-73 -44H73', { stroke: trim[0], thick: 8 }) +
          path('M-62 -16q8 -8 16 0t16 0t16 0t16 0t16 0t16 0t16 0t12 0', { stroke: '#ffffff', thick: 3.5 }),
      ),
    ],
  ),
  foxCrib: crib(
    ({ main, trim }, side) => [
      block([side * 60, 10, 0], [9, 72, 64], main, 4),
      block([side * 60, 80, -16], [9, 14, 14], main, 3),
      block([side * 60, 80, 16], [9, 14, 14], main, 3),
      card([side * 60, 0, 34], 40, 18, () => path('M-22 -14Q0 10 22 -14', { stroke: trim[1], thick: 7 })),
    ],
    ({ main, accent }) => [
      ...along(7, 112).map((x, i) => block([x, 24, 31], [15, 22, 3], i % 2 ? main : accent, 3)),
      card(
        [0, 22, 36],
        40,
        30,
        () =>
          path('M-15 -12L-14 -28L-4 -20H4L14 -28L15 -12L0 0Z', { fill: '#f2914a' }) +
          path('M-15 -12L0 0L15 -12L4 -10L0 -4L-4 -10Z', { fill: '#ffffff' }) +
          disc(-6, -14, 1.8, { fill: '#3a2440' }) +
          disc(6, -14, 1.8, { fill: '#3a2440' }) +
          disc(0, -1, 2, { fill: '#3a2440' }),
      ),
    ],
  ),
  starBedLeft: bedding(0, quilts.stars),
  starBedRight: bedding(1, quilts.stars),
  stripedBedLeft: bedding(0, quilts.stripes),
  stripedBedRight: bedding(1, quilts.stripes),
  patchedBedLeft: bedding(0, quilts.patches),
  patchedBedRight: bedding(1, quilts.patches),

  tulle: ({ main, trim }) => [
    card([0, 40, 0], 170, 220, (ink) =>
      [-1, 1]
        .map((side) =>
          lace(
            `M0 -206Q${side * 26} -190 ${side * 44} -120Q${side * 60} -60 ${side * 84} 0Q${side * 70} 8 ${side * 58} 0Q${side * 46} 8 ${side * 34} -2Q${side * 34} -70 ${side * 16} -130Q${side * 6} -170 0 -206Z`,
            ink.down('#ffffff', main[0]),
            '#ffffff',
          ),
        )
        .join(''),
    ),
    drum([0, 236, 0], 20, 9, trim, 16),
    ...[-12, 0, 12].map((x) => ball([x, 244, 4], 4, trim)),
  ],
  sailCanopy: ({ main, trim, accent }) => [
    drum([0, 0, 0], 4, 252, trim),
    card(
      [0, 96, 3],
      170,
      160,
      (ink) =>
        path('M-5 -146Q-64 -70 -76 0Q-36 -14 -5 -6Z', { fill: ink.down('#ffffff', main[0]) }) +
        path('M5 -146Q70 -80 72 -10Q36 -20 5 -8Z', { fill: ink.down(main[0], main[1]) }) +
        path('M-46 -58Q-26 -66 -5 -62M-64 -28Q-34 -38 -5 -32', { stroke: accent[1], thick: 5 }),
    ),
    card([0, 240, 4], 40, 24, () => path('M2 -20L32 -11L2 -2Z', { fill: accent[1] })),
  ],
  twigs: ({ main, trim, isOld }) => [
    card(
      [0, 20, 0],
      180,
      240,
      (ink) =>
        path('M-78 0Q-66 -130 8 -226M78 0Q66 -130 -8 -226', { stroke: trim[1], thick: 7 }) +
        lace(
          'M0 -204Q-52 -130 -72 -8L-48 0Q-40 -90 0 -150Q40 -90 48 0L72 -8Q52 -130 0 -204Z',
          ink.down(main[0], main[1]),
          '#ffffff',
        ),
    ),
    ...(isOld
      ? []
      : [-52, -30, 0, 30, 52].map((x, i) =>
          leaves(x, 216 - Math.abs(x) * 1.6, 6, 17, green, ['#ffffff', '#ff9fb0'], i + 2),
        )),
  ],

  starMobile: mobile(['star', 'crescent-moon', 'star'], hoop),
  whaleMobile: mobile(['tropical-fish', 'spouting-whale', 'tropical-fish'], (kit) => [
    block([0, 50, 0], [76, 6, 9], kit.main, 3),
    drum([0, 55, 0], 1, 64, kit.main),
  ]),
  birdMobile: mobile(['bird', 'mushroom', 'butterfly'], (kit) => [
    ...hoop(kit),
    ...(kit.isOld ? [] : [-26, 0, 26].map((x, i) => leaves(x, 46, 30, 9, green, [], i))),
  ]),

  cloudFrames: frames(
    (paint) => [block([0, 0, 2], [44, 44, 4], paint, 11), block([0, 6, 4], [33, 32, 1], white, 7)],
    ['sun', 'rainbow', 'crescent-moon', 'star'],
  ),
  portholes: frames(
    (paint) => [
      card([0, 0, 3], 46, 46, () => disc(0, -22, 19, { fill: '#e6f8fb', stroke: paint[1], thick: 7 })),
    ],
    ['spouting-whale', 'crab', 'octopus', 'turtle'],
  ),
  woodFrames: frames(
    (paint, { trim }) => [
      block([0, 0, 2], [46, 46, 4], trim, 2),
      block([0, 6, 4], [34, 34, 1], [paint[0], paint[0], paint[1]], 1),
    ],
    ['fox', 'rabbit', 'owl', 'hedgehog'],
  ),

  starGarland: swags((paint, x, y, i) => path(starPath(x, y + 6, 11 + (i % 2) * 3), { fill: paint[1] })),
  flagGarland: swags((paint, x, y, i) =>
    path(`M${x - 10} ${y}H${x + 10}L${x} ${y + 24}Z`, { fill: i % 2 ? '#ffffff' : paint[1] }),
  ),
  leafGarland: swags((paint, x, y, i) =>
    path(`M${x} ${y}Q${x - 11} ${y + 10} ${x} ${y + 24}Q${x + 11} ${y + 10} ${x} ${y}Z`, {
      fill: i % 2 ? green[1] : paint[1],
    }),
  ),

  cloudLights: nightLights((paint, { isOld }) => [
    ...(isOld ? [] : [glow([0, 20, 0], 56)]),
    card([0, 0, 20], 84, 56, (ink) =>
      path('M-22 -2A17 17 0 1 1 -20 -36A23 23 0 0 1 20 -36A17 17 0 1 1 22 -2Z', {
        fill: ink.down(paint[0], paint[1]),
        stroke: '#ffffff',
        thick: 3,
      }),
    ),
    ...(isOld ? [] : [glow([0, 24, 22], 28)]),
    card([0, 12, 38], 34, 18, () => asleep(0, -9)),
  ]),
  buoys: nightLights((paint, { trim, isOld }) => [
    ...bracket(trim),
    drum([0, 0, 14], 14, 17, paint, 11),
    drum([0, 17, 14], 11, 17, white, 8),
    drum([0, 34, 14], 8, 8, paint, 7),
    drum([0, 42, 14], 10, 3, trim),
    drum([0, 45, 14], 6, 9, isOld ? trim : warm),
    drum([0, 54, 14], 9, 7, trim, 2),
    ...(isOld ? [] : [glow([0, 49, 26], 36)]),
  ]),
  mushrooms: nightLights((paint, { trim, isOld }) => [
    ...(isOld ? [] : [glow([0, 20, 0], 54)]),
    ...bracket(trim),
    drum([0, 0, 14], 10, 27, isOld ? paint : warm, 8),
    card(
      [0, 22, 20],
      60,
      34,
      (ink) =>
        path('M-28 -2Q-27 -28 0 -30Q27 -28 28 -2Q0 6 -28 -2Z', { fill: ink.down(paint[0], paint[1]) }) +
        [-15, 2, 16].map((x, i) => oval(x, i % 2 ? -20 : -11, 4.5, 3.6, { fill: '#ffffff' })).join(''),
    ),
  ]),

  starShelf: shelfOf('rabbit', 'star'),
  seaShelf: shelfOf('sailboat', 'turtle'),
  woodShelf: shelfOf('hedgehog', 'mushroom'),

  cloudTrain: ({ main, trim, accent }) => [
    ...[-46, 0, 46].flatMap((x, i) => [
      block([x, 9, 0], [40, 20, 26], [main, trim, accent][i]!, 5),
      ...[-11, 11].map((dx) =>
        card([x + dx, 0, 15], 14, 14, () =>
          disc(0, -6.5, 6.5, { fill: '#ffffff', stroke: '#c99a5a', thick: 3 }),
        ),
      ),
    ]),
    drum([-58, 29, 0], 5, 13, trim),
    prop('teddy-bear', 0, 27, 4, 30),
    prop('rabbit', 46, 27, 4, 28),
  ],
  paperBoats: ({ main, accent }) =>
    [-34, 36].flatMap((x, i) => [
      card([x, 0, i * 14], 64, 46, (ink) => {
        const paint = i ? accent : main;
        return (
          path('M-14 -16L0 -42L14 -16Z', { fill: paint[0] }) +
          path('M-32 -18H32L18 0H-18Z', { fill: ink.down(paint[0], paint[1]) })
        );
      }),
      prop('duck', x + (i ? 26 : -22), 0, 30, 25),
    ]),
  stackers: ({ main, trim, accent }) => [
    ...[-34, 34].flatMap((x, k) =>
      [0, 1, 2, 3].map((i) =>
        drum([x, i * 10, 0], 22 - i * 4.5, 9.6, [main, trim, accent, white][(i + k) % 4]!),
      ),
    ),
    ...[-34, 34].map((x) => ball([x, 40, 0], 7, trim)),
    prop('wood', 0, 0, 24, 22),
  ],

  cloudChair: chair(({ main }) => [
    block([0, 46, -26], [58, 52, 11], main, 6),
    ...[-18, 0, 18].map((x, i) => ball([x, 88 + (i % 2) * 6, -26], 17, main, 0.9)),
  ]),
  shellChair: chair(({ main, trim }) => [
    card(
      [0, 46, -24],
      90,
      76,
      (ink) =>
        path('M-22 0Q-48 -44 -30 -58Q-20 -72 0 -70Q20 -72 30 -58Q48 -44 22 0Z', {
          fill: ink.down(main[0], main[1]),
        }) + path('M-12 -4L-24 -54M0 -4V-64M12 -4L24 -54', { stroke: trim[0], thick: 4 }),
    ),
  ]),
  woodChair: chair(({ trim, accent }) => [
    ...along(5, 52).map((x) => block([x, 46, -26], [6, 62, 5], trim, 2)),
    block([0, 104, -26], [64, 11, 8], trim, 4),
    block([0, 54, -19], [40, 34, 10], accent, 7),
  ]),

  cloudBear: bear(
    ({ trim, accent }) =>
      path('M-24 -108Q0 -120 24 -108L14 -146Z', { fill: accent[1] }) +
      path('M-24 -108Q0 -119 24 -108', { stroke: trim[0], thick: 8 }) +
      disc(14, -146, 8, { fill: trim[0] }),
  ),
  sailorBear: bear(
    ({ accent }) =>
      path('M-22 -112Q-34 -132 0 -132Q34 -132 22 -112Z', { fill: '#ffffff' }) +
      path('M-23 -110Q0 -118 23 -110', { stroke: accent[1], thick: 7 }),
  ),
  forestBear: bear(({ accent }) =>
    [-22, -11, 0, 11, 22]
      .map((x, i) =>
        [0, 72, 144, 216, 288]
          .map((a) => {
            const turn = (a * Math.PI) / 180;
            const y = -114 + Math.abs(x) * 0.24;
            return disc(round(x + 5 * Math.cos(turn)), round(y + 5 * Math.sin(turn)), 4, {
              fill: i % 2 ? '#ffffff' : accent[1],
            });
          })
          .concat(disc(x, round(-114 + Math.abs(x) * 0.24), 3, { fill: '#ffd45e' }))
          .join(''),
      )
      .join(''),
  ),

  /** The moon above the window, which both twins see from their cribs. */
  moonLamp: ({ main, trim, isOld }) => [
    card(
      [0, 0, 10],
      110,
      110,
      (ink) =>
        `<g transform="translate(4 -50)">${path(crescent(46), { fill: ink.down(main[0], main[1]), stroke: trim[0], thick: 3 })}${path('M-28 2Q-23 7 -18 2', { stroke: '#8a5a3a', thick: 3 })}${path('M-20 17Q-15 21 -9 19', { stroke: '#8a5a3a', thick: 2.6 })}${disc(-30, 12, 4, { fill: '#f5a08a', opacity: 0.7 })}${path(starPath(22, -6, 11), { fill: main[1] })}</g>`,
    ),
    ...(isOld ? [] : [glow([0, 50, 14], 130)]),
  ],
  darkMoon: ({ main, trim }) => [
    card(
      [0, 0, 10],
      110,
      110,
      (ink) =>
        `<g transform="translate(4 -50)">${path(crescent(46), { fill: ink.down(main[0], main[1]), stroke: trim[0], thick: 3 })}</g>`,
    ),
  ],
  pram: pram([0, 1]),
  emptierPram: pram([1]),
  shelves: ({ main, trim }) =>
    both(
      () => [
        block([0, 0, 12], [112, 6, 26], main, 2),
        ...[-40, 40].map((x) => block([x, -12, 8], [5, 13, 15], trim, 1)),
      ],
      208,
    ),
  loosePlanks: ({ main, trim }) => [
    block([0, 0, 0], [112, 6, 26], main, 2),
    block([8, 6, 4], [112, 6, 26], main, 2),
    prop('hammer', 30, 12, 8, 28),
    ball([-36, 12, 8], 9, trim, 0.6),
  ],
  frame: ({ main, trim }) => [
    ...along(9, 112).map((x) => drum([x, 30, -30], 2, 56, main)),
    block([0, 84, -30], [120, 6, 6], main, 2),
    ...[-1, 1].map((side) => block([side * 60, 0, 0], [6, 70, 60], main, 2)),
    block([0, 26, 0], [118, 8, 58], trim, 2),
  ],
  /** A crib's parts, in a carton that shows what they will become. */
  cartons: ({ main, trim, accent }) => [
    block([0, 0, 0], [118, 50, 50], main, 1),
    block([0, 50, 0], [118, 1, 10], trim, 0.4),
    card([0, 5, 26], 90, 40, () =>
      [
        box(-43, -40, 86, 40, 4, { fill: '#fffaf0' }),
        box(-28, -17, 56, 8, 3, { fill: trim[1] }),
        path(
          'M-30 -5V-34M30 -5V-34M-30 -29H30M-30 -9H30M-20 -29V-9M-10 -29V-9M0 -29V-9M10 -29V-9M20 -29V-9',
          { stroke: accent[1], thick: 3 },
        ),
      ].join(''),
    ),
  ],
  rubbish: ({ main, trim, accent }) => [
    ball([-36, 0, 0], 25, main, 0.8),
    ball([4, 0, 12], 20, trim, 0.8),
    block([42, 0, -4], [38, 30, 32], accent, 1),
    prop('umbrella', 14, 20, 18, 50),
  ],
  cracks: () => [
    card([0, 0, 3], 120, 80, () =>
      path(
        'M-54 -70L-30 -52L-36 -36L-8 -26L-12 -8M-30 -52L-6 -60M30 -74L42 -54L34 -38L54 -22M42 -54L58 -58',
        {
          stroke: '#6b5a5e',
          thick: 5,
        },
      ),
    ),
  ],
  /** A bucket under the hole in the roof. */
  leak: ({ main, trim }) => [
    drum([0, 0, 0], 15, 28, main, 20),
    drum([0, 26, 0], 18, 1, trim),
    ...[60, 120, 190].map((y) =>
      card([0, y, 0], 10, 16, () => path('M0 -14Q7 -4 0 0Q-7 -4 0 -14Z', { fill: trim[1] })),
    ),
  ],
  boards: ({ main, trim }) => [
    card([0, 0, 4], 190, 130, (ink) =>
      [
        [-78, -96, 160, 8],
        [-84, -62, 166, -7],
        [-76, -24, 156, 4],
      ]
        .map(
          ([x, y, wide, lean]) =>
            path(`M${x} ${y}l${wide} ${lean}v20l${-wide!} ${-lean!}Z`, { fill: ink.down(main[0], main[1]) }) +
            disc(x! + 10, y! + 11, 2.5, { fill: trim[2] }) +
            disc(x! + wide! - 10, y! + lean! + 10, 2.5, { fill: trim[2] }),
        )
        .join(''),
    ),
  ],
  mess: ({ main, trim, accent }) => [
    block([-34, 0, 6], [18, 18, 18], main, 2),
    block([-8, 0, -10], [18, 18, 18], accent, 2),
    ball([16, 0, 10], 10, trim),
    prop('rabbit', 38, 0, 4, 26),
    block([4, 0, 24], [16, 16, 16], trim, 2),
  ],
  toyBasket: ({ main, trim, accent }) => [
    ...[0, 1, 2].map((i) => drum([0, i * 9, 0], 26 + i * 2, 9, i % 2 ? trim : main, 28 + i * 2)),
    ball([-12, 24, 8], 11, accent),
    block([10, 20, 12], [16, 16, 16], trim, 2),
    prop('rabbit', 0, 26, 4, 26),
  ],
  /** Knitted by Rirov. One is a little longer. */
  bigShoes: ({ main, trim, accent }) =>
    [-1, 1].map((side) =>
      card([side * 44 - 6, 0, side * -14], 130, 110, (ink) => {
        const paint = side < 0 ? main : accent;
        return (
          path(`M-40 0Q-48 -8 -44 -30V-86H12V-46Q56 -46 ${side < 0 ? 58 : 50} -12Q58 0 44 0Z`, {
            fill: ink.down(paint[0], paint[1]),
          }) +
          path('M-46 -84H14', { stroke: trim[0], thick: 18 }) +
          path('M-38 -24H48M-38 -42H20M-38 -60H10', {
            stroke: paint[2],
            thick: 2.4,
            dash: '7 5',
            opacity: 0.6,
          }) +
          disc(-12, -66, 9, { fill: trim[0] })
        );
      }),
    ),
};

function asleep(x: number, y: number): string {
  return path(
    `M${x - 12} ${y}Q${x - 8} ${y + 4} ${x - 4} ${y}M${x + 4} ${y}Q${x + 8} ${y + 4} ${x + 12} ${y}M${x - 3} ${y + 8}Q${x} ${y + 10} ${x + 3} ${y + 8}`,
    { stroke: '#6a4a5a', thick: 2.2 },
  );
}

function gym(frame: Paint, mainSide: Paint, otherSide: Paint, toys: readonly string[]): Solid[] {
  return [
    block([-42, 0, 0], [84, 4, 66], mainSide, 2),
    block([42, 0, 0], [84, 4, 66], otherSide, 2),
    card([0, 2, -6], 160, 62, () => path('M-70 0Q-60 -54 0 -54Q60 -54 70 0', { stroke: frame[1], thick: 6 })),
    ...toys.flatMap((toy, i) => {
      const x = (i - 1) * 34;
      return [drum([x, 34, -4], 0.6, i === 1 ? 20 : 16, frame), prop(toy, x, 14, -3, 22)];
    }),
  ];
}

/** The twins' teddy bear; `hat` draws what he wears. */
function bear(hat: (kit: Kit) => string): Build {
  return (kit) => [
    card([0, 0, 0], 110, 160, (ink) => {
      const { main, trim, accent } = kit;
      const fur = ink.down(main[0], main[1]);
      return [
        ...[-1, 1].flatMap((side) => [
          disc(side * 21, -108, 11, { fill: fur }),
          disc(side * 21, -107, 6, { fill: trim[1] }),
          oval(side * 35, -50, 11, 21, { fill: main[1] }),
        ]),
        oval(0, -36, 35, 35, { fill: fur }),
        oval(0, -32, 21, 22, { fill: trim[0] }),
        ...[-1, 1].flatMap((side) => [
          oval(side * 27, -13, 16, 14, { fill: main[1] }),
          oval(side * 27, -12, 9, 8, { fill: trim[0] }),
        ]),
        oval(0, -88, 31, 27, { fill: fur }),
        oval(0, -80, 13, 10, { fill: trim[0] }),
        oval(0, -85, 5, 3.6, { fill: '#3a2440' }),
        disc(-13, -92, 3.2, { fill: '#3a2440' }),
        disc(13, -92, 3.2, { fill: '#3a2440' }),
        path('M-5 -77Q0 -73 5 -77', { stroke: '#3a2440', thick: 2 }),
        path('M0 -60L-16 -68V-52ZM0 -60L16 -68V-52Z', { fill: accent[1], stroke: accent[1], thick: 3 }),
        hat(kit),
      ].join('');
    }),
  ];
}

/** A pram for two; `twins` are those who lie in it. */
function pram(twins: readonly (0 | 1)[]): Build {
  return (kit) => [
    ...[-40, 40].map((x) =>
      card(
        [x, 0, 22],
        34,
        34,
        () =>
          disc(0, -15, 13, { stroke: kit.trim[1], thick: 5 }) +
          path('M0 -26V-4M-11 -15H11', { stroke: kit.trim[1], thick: 2.6 }),
      ),
    ),
    block([0, 28, 0], [122, 32, 44], kit.main, 10),
    block([0, 56, 0], [128, 6, 48], white, 3),
    ...([0, 1] as const).flatMap((twin) => {
      const [face, , hair] = skin[twin];
      const x = twin ? 30 : -30;
      const paint = twin ? kit.accent : kit.main;
      const hood: Solid[] = [
        card([x, 60, -2], 62, 50, (ink) =>
          path('M-27 0Q-29 -42 0 -42Q29 -42 27 0Z', { fill: ink.down(paint[0], paint[1]) }),
        ),
      ];
      if (!twins.includes(twin)) return hood;
      return [
        ...hood,
        card(
          [x, 58, 18],
          40,
          30,
          () =>
            disc(0, -12, 12, { fill: face }) +
            path('M-11 -15Q-9 -26 1 -25Q11 -24 11 -15Q4 -21 -11 -15Z', { fill: hair }) +
            path('M-6 -11Q-4 -9 -2 -11M3 -11Q5 -9 7 -11', { stroke: '#3a2440', thick: 1.7 }),
        ),
      ];
    }),
  ];
}
