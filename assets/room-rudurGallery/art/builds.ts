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
import { box, disc, group, type Ink, oval, path, starPath } from '#tools/art/ui/draw';

const leaf: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const white: Paint = ['#ffffff', '#f6f3f0', '#d3ccc8'];
const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];

/** Height and width of the upper floor, in centimetres. */
const GALLERY = 209;
const WIDE = 1180;

const STEPS = 11;
const TREAD = 27;
const step = (i: number) => ({ x: i * TREAD, top: ((i + 1) * GALLERY) / STEPS });

const stairs =
  (tread: (x: number, top: number, kit: Kit) => Solid[], rail: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...Array.from({ length: STEPS }, (_, i) => step(i)).flatMap(({ x, top }) => tread(x, top, kit)),
    ...rail(kit),
  ];

/** Runs up along the stairs, above the edge that faces the viewer. */
const handrail = (paint: Paint, thick: number, up: number): Solid =>
  card([(STEPS * TREAD) / 2, 0, 40], STEPS * TREAD, GALLERY + up, () =>
    path(`M${-(STEPS * TREAD) / 2} ${-up - 14}L${(STEPS * TREAD) / 2 - 14} ${-GALLERY - up}`, {
      stroke: paint[1],
      thick,
    }),
  );

const fence =
  (make: (x: number, i: number, kit: Kit) => Solid[], count: number): Build =>
  (kit) => [
    ...along(count, WIDE).flatMap((x, i) => make(x, i, kit)),
    block([0, GALLERY + 62, 30], [WIDE, 6, 6], kit.trim, 2),
  ];

const frame = (
  x: number,
  y: number,
  width: number,
  height: number,
  paint: Paint,
  draw: (ink: Ink) => string,
): Solid[] => [
  block([x, y, 2], [width, height, 4], paint, 1),
  card([x, y + 4, 5], width - 8, height - 8, (ink) => {
    const [w, h] = [width - 8, height - 8];
    return group(
      { clip: ink.clip(`<rect x="${-w / 2}" y="${-h}" width="${w}" height="${h}"/>`) },
      box(-w / 2, -h, w, h, 0, { fill: '#fffaf4' }),
      group({ move: `translate(0 ${-h / 2}) scale(${w / 60} ${h / 50})` }, draw(ink)),
    );
  }),
];

type Motif = (kit: Kit) => string;

/** Drawn around the middle of a canvas of 60 × 50. */
const motifs = {
  lips: ({ main }) =>
    box(-30, -25, 60, 50, 0, { fill: main[0] }) +
    path('M-24 0Q-12 -18 0 -9Q12 -18 24 0Q0 26 -24 0Z', { fill: main[2] }) +
    path('M-22 0Q0 6 22 0', { stroke: '#ffffff', thick: 4 }),
  dots: ({ main, accent }) =>
    box(-30, -25, 60, 50, 0, { fill: accent[0] }) +
    Array.from({ length: 20 }, (_, i) =>
      disc(-24 + (i % 5) * 12, -18 + Math.floor(i / 5) * 12, 2 + ((i * 7) % 4), { fill: main[1] }),
    ).join(''),
  banana: ({ accent }) =>
    box(-30, -25, 60, 50, 0, { fill: accent[1] }) +
    path('M-16 -14Q-10 14 18 10Q10 24 -10 14Q-24 4 -16 -14Z', {
      fill: '#ffe066',
      stroke: '#7a5a20',
      thick: 1.6,
    }),
  circles: ({ main, accent }) =>
    box(-30, -25, 60, 50, 0, { fill: '#2f2638' }) +
    [20, 15, 10, 5].map((r, i) => disc(0, 0, r, { fill: i % 2 ? accent[0] : main[1] })).join(''),
  moon: ({ main }) =>
    box(-30, -25, 60, 50, 0, { fill: '#3a3150' }) +
    disc(6, -6, 13, { fill: main[0] }) +
    path('M-30 25L-12 2L2 25ZM-6 25L14 6L30 25Z', { fill: main[2] }),
  lines: ({ main }) =>
    box(-30, -25, 60, 50, 0, { fill: '#fdf6e6' }) +
    path('M-30 -8H30M-30 12H4M-10 -25V25M14 -25V12', { stroke: '#2f2638', thick: 3 }) +
    box(-8, -6, 20, 16, 0, { fill: main[1] }) +
    box(16, 14, 14, 11, 0, { fill: '#d94f4f' }),
  wave: ({ main, accent }) =>
    box(-30, -25, 60, 50, 0, { fill: accent[0] }) +
    path('M-30 25V4Q-14 -22 6 -10Q-2 2 12 4Q22 4 30 -6V25Z', { fill: main[1] }) +
    path('M-22 10Q-8 -10 4 -8M-16 18Q-2 2 10 10', { stroke: '#ffffff', thick: 2.4 }),
  dancer: ({ main }) =>
    disc(4, -16, 5, { fill: main[1] }) +
    path('M4 -10Q-6 0 -2 10L-18 20M-2 10L14 22M0 -6L-20 -12M4 -6L22 -18', { stroke: main[1], thick: 5.5 }),
  vases: ({ main, accent }) =>
    path('M-18 20Q-28 4 -18 -8V-18H-10V-8Q0 4 -10 20Z', { fill: main[1] }) +
    path('M8 20Q0 10 8 2V-6H18V2Q26 10 18 20Z', { fill: accent[1] }) +
    path('M-30 20H30', { stroke: main[2], thick: 2 }),
} satisfies Record<string, Motif>;

type Painting = readonly [x: number, y: number, width: number, height: number, motif: keyof typeof motifs];

/** Pictures on the wall. Old ones are blank. */
const paintings =
  (list: readonly Painting[]): Build =>
  (kit) =>
    list.flatMap(([x, y, width, height, motif]) =>
      frame(x, y, width, height, kit.trim, () => (kit.isOld ? '' : motifs[motif](kit))),
    );

/** A dog twisted from one long balloon. */
const balloonDog = (x: number, z: number, size: number, paint: Paint): Solid[] =>
  [
    [-24, 0, 9, 1.7],
    [-10, 0, 9, 1.7],
    [20, 0, 9, 1.7],
    [34, 0, 9, 1.7],
    [5, 24, 29, 0.5],
    [-24, 40, 9, 1.5],
    [32, 38, 5, 2],
    [-42, 62, 15, 0.62],
    [-24, 60, 9, 0.9],
    [-28, 74, 6, 1.9],
    [-18, 73, 6, 1.9],
  ].map(([dx, y, radius, squash], i) =>
    ball([x + dx! * size, y! * size, z + (i % 2 ? 5 : -4)], radius! * size, paint, squash),
  );

const showcase =
  (inside: (kit: Kit) => Solid[], foot: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...foot(kit),
    ...(kit.isOld ? [] : inside(kit)),
    card([0, 50, 24], 120, 48, (ink) =>
      box(-58, -48, 116, 48, 2, {
        fill: ink.across('#ffffff/0.35', '#d8f0f6/0.12', '#ffffff/0.3'),
        stroke: '#ffffff',
        thick: 2.6,
      }),
    ),
  ];

const spots =
  (lamp: (x: number, kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, -22, 0], [420, 5, 6], kit.trim, 1),
    ...along(5, 400).flatMap((x) => [...lamp(x, kit), ...(kit.isOld ? [] : [glow([x, -46, 6], 46)])]),
    ...[-180, 180].map((x) => drum([x, -18, 0], 1.2, 18, kit.trim)),
  ];

const ropes =
  (post: (x: number, kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...[-84, 0, 84].flatMap((x) => post(x, kit)),
    ...[-42, 42].map((x) =>
      card([x, 26, 3], 90, 30, () => path('M-40 -26Q0 2 40 -26', { stroke: kit.main[1], thick: 6 })),
    ),
  ];

const table =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [...front(kit), block([0, 70, 0], [146, 5, 58], kit.trim, 2)];

export const builds: Builds = {
  balcony: ({ main, trim }) => [
    block([0, GALLERY - 15, 0], [WIDE, 15, 66], main, 1),
    block([0, GALLERY - 15, 33], [WIDE, 5, 2], trim, 0.5),
    ...[-560, -330, 110, 560].map((x) => drum([x, 0, 24], 6, GALLERY - 15, main)),
  ],
  /** The entrance to the gallery. */
  portal: ({ main, trim }) => [
    card([0, 0, 3], 200, 190, (ink) =>
      [
        disc(0, -88, 97, { fill: ink.down(main[0], main[1]) }),
        disc(0, -88, 83, { fill: main[2] }),
        disc(0, -88, 76, { fill: ink.down('#ffb3d1', '#ff6fa5', '#e23f83') }),
        disc(0, -84, 56, { fill: ink.down('#ff8fbb', '#f0528f') }),
        disc(0, -80, 38, { fill: ink.down('#ffd3e4', '#ff9cc3') }),
        disc(0, -76, 20, { fill: '#fff3f8' }),
      ].join(''),
    ),
    block([0, 0, 18], [150, 6, 30], trim, 2),
    glow([0, 90, 10], 120, '#ff8fbb'),
  ],
  dirtyGlass: () => [
    card(
      [0, 0, 4],
      170,
      110,
      (ink) =>
        box(-84, -108, 168, 108, 0, { fill: ink.down('#b5a88c/0.8', '#93866c/0.9') }) +
        path('M-60 -80Q-30 -40 -50 -10M10 -96Q30 -50 6 -14M56 -88Q44 -40 66 -20', {
          stroke: '#d6caae',
          thick: 9,
          opacity: 0.6,
        }),
    ),
  ],
  plainStairs: stairs(
    (x, top, { main, accent }) => [
      block([x, 0, 0], [TREAD + 0.5, top - 4, 76], main, 0.5),
      block([x, top - 4, 0], [TREAD + 1, 4, 80], accent, 1),
    ],
    ({ trim }) => [
      handrail(trim, 6, 62),
      ...[1, 4, 7].map((i) => drum([step(i).x, step(i).top, 37], 2.4, 62, trim)),
    ],
  ),
  floatingStairs: stairs(
    (x, top, { main }) => [block([x, top - 9, 0], [TREAD + 8, 9, 78], main, 2)],
    ({ trim }) => [
      card([(STEPS * TREAD) / 2, 0, -6], 320, GALLERY, () =>
        path(`M${-(STEPS * TREAD) / 2} -4L${(STEPS * TREAD) / 2 - 14} ${-GALLERY + 8}`, {
          stroke: trim[1],
          thick: 13,
        }),
      ),
      handrail(trim, 4, 66),
      ...Array.from({ length: STEPS }, (_, i) => drum([step(i).x, step(i).top, 38], 1.3, 64, trim)),
    ],
  ),
  pianoStairs: stairs(
    (x, top, { main, trim }) => [
      block([x, 0, 0], [TREAD + 0.5, top - 5, 76], main, 0.5),
      block([x, top - 5, 0], [TREAD + 1, 5, 80], white, 1),
      block([x + 6, top, -16], [12, 3, 46], trim, 0.6),
    ],
    ({ accent }) => [handrail(accent, 9, 58), ball([-8, 74, 40], 9, accent)],
  ),
  barFence: fence((x, _, { main }) => [drum([x, GALLERY, 30], 1.5, 62, main)], 60),
  glassFence: fence(
    (x, _, { main, trim }) => [
      card([x, GALLERY + 4, 29], 104, 56, (ink) =>
        box(-50, -56, 100, 56, 3, {
          fill: ink.across(`${main[0]}/0.5`, `${main[1]}/0.22`, `${main[0]}/0.45`),
        }),
      ),
      block([x + 52, GALLERY, 30], [4, 62, 4], trim, 1),
    ],
    11,
  ),
  ringFence: fence(
    (x, _, { main }) => [
      card([x, GALLERY + 4, 30], 54, 56, () => disc(0, -29, 25, { stroke: main[1], thick: 5 })),
    ],
    21,
  ),
  popPictures: paintings([
    [-62, 0, 70, 76, 'lips'],
    [16, 8, 66, 62, 'banana'],
    [80, 0, 44, 70, 'dots'],
  ]),
  nightPictures: paintings([
    [-50, 4, 96, 68, 'moon'],
    [46, 0, 74, 74, 'circles'],
  ]),
  seaPictures: paintings([
    [-70, 0, 52, 74, 'dancer'],
    [4, 6, 80, 62, 'wave'],
    [78, 0, 50, 74, 'vases'],
  ]),
  popRow: paintings([
    [-58, 4, 62, 66, 'dots'],
    [10, 4, 62, 66, 'lips'],
    [78, 4, 62, 66, 'dots'],
  ]),
  nightRow: paintings([
    [-60, 0, 56, 74, 'lines'],
    [18, 10, 86, 54, 'moon'],
  ]),
  seaRow: paintings([
    [-46, 2, 84, 70, 'wave'],
    [50, 2, 84, 70, 'dancer'],
  ]),
  bigLips: paintings([[0, 0, 142, 84, 'lips']]),
  bigLines: paintings([[0, 0, 142, 84, 'lines']]),
  bigWave: paintings([[0, 0, 142, 84, 'wave']]),
  smallPop: paintings(
    [-78, -40, -2, 36, 74].map((x, i) => [
      x,
      (i % 2) * 10,
      32,
      36,
      (['dots', 'banana', 'lips', 'banana', 'dots'] as const)[i]!,
    ]),
  ),
  smallNight: paintings(
    [-66, -22, 22, 66].map((x, i) => [x, 4, 38, 38, (['circles', 'lines', 'circles', 'moon'] as const)[i]!]),
  ),
  smallSea: paintings(
    [-74, -30, 10, 48, 82].map((x, i) => [
      x,
      i % 2 ? 0 : 8,
      i % 2 ? 30 : 40,
      42,
      (['vases', 'dancer', 'wave', 'dancer', 'vases'] as const)[i]!,
    ]),
  ),
  /** Three open umbrellas, one above the other. */
  umbrellas: ({ main, trim, accent }) => [
    card([0, 0, 0], 110, 144, (ink) =>
      [
        [12, -92, 0.76, 10],
        [-12, -52, 0.9, -10],
        [6, -14, 1, 6],
      ]
        .map(([x, y, size, turn], i) => {
          const [light, base, deep] = i % 2 ? accent : main;
          const other = i % 2 ? main : accent;
          return group(
            { move: `translate(${x} ${y}) rotate(${turn}) scale(${size})` },
            path('M0 -40V6Q0 14 -7 14Q-13 14 -13 7', { stroke: trim[1], thick: 4 }) +
              path('M0 -40V-47', { stroke: trim[1], thick: 4 }) +
              path(
                'M-46 -6Q-44 -40 0 -42Q44 -40 46 -6Q34 -16 23 -6Q12 -16 0 -6Q-12 -16 -23 -6Q-34 -16 -46 -6Z',
                {
                  fill: ink.across(light, base, deep),
                },
              ) +
              path('M0 -42Q-22 -34 -23 -6Q-12 -16 0 -6ZM0 -42Q40 -36 46 -6Q34 -16 23 -6Q22 -34 0 -42Z', {
                fill: other[1],
              }),
          );
        })
        .join(''),
    ),
  ],
  /** Three old televisions, which show a test picture. */
  televisions: ({ main, trim, accent }) => [
    ...[
      [0, 0, 56],
      [-8, 40, 46],
      [6, 74, 36],
    ].flatMap(([x, y, width], i) => [
      block([x!, y!, 0], [width!, width! * 0.7, 32], i % 2 ? trim : main, 4),
      card([x! - width! * 0.06, y! + width! * 0.1, 17], width! * 0.7, width! * 0.5, () =>
        group(
          { move: `scale(${width! / 100})` },
          ...['#fffbe0', '#f5c44e', '#3fa99b', '#62ae62', '#ea6690', '#4d8fd6'].map((fill, k) =>
            box(k * 10 - 30, -45, 10.4, 40, 0, { fill }),
          ),
          box(-32, -47, 64, 44, 8, { stroke: '#33303c', thick: 6 }),
        ),
      ),
      ...[0.32, 0.5].map((up) => ball([x! + width! * 0.37, y! + width! * up, 17], width! * 0.05, accent)),
    ]),
    card(
      [6, 98, 0],
      44,
      26,
      () =>
        path('M-15 -22L0 0L15 -22', { stroke: accent[2], thick: 2.6 }) +
        [-15, 15].map((x) => disc(x, -22, 3, { fill: accent[1] })).join(''),
    ),
  ],
  pearls: ({ main, trim, accent }) => [
    drum([0, 0, 0], 3, 108, trim),
    ...Array.from({ length: 15 }, (_, i) => {
      const angle = i * 0.75;
      const place = [Math.cos(angle) * 25, i * 6.6, Math.sin(angle) * 18] as const;
      return ball(place, 11 - i * 0.35, [main, trim, accent][i % 3]!);
    }),
    ball([0, 106, 0], 9, main),
  ],
  balloonDog: ({ main }) => balloonDog(0, 0, 1.1, main),
  lightTubes: ({ main, trim }) => [
    ...[-44, -24, -2, 20, 42].flatMap((x, i) => [
      drum([x, 0, (i % 2) * 10], 3.4, 70 + ((i * 37) % 50), warm),
      drum([x, 0, (i % 2) * 10], 6, 7, trim),
      glow([x, 52, (i % 2) * 10 + 4], 40, main[0]),
    ]),
  ],
  bigHand: ({ main, trim }) => [
    block([0, 0, 0], [34, 50, 24], main, 10),
    block([0, 40, 0], [54, 44, 22], main, 11),
    ...[-20, -6, 8, 21].map((x, i) => block([x, 74, 0], [12, [30, 40, 37, 26][i]!, 16], main, 6)),
    block([-34, 44, 4], [16, 32, 15], main, 7),
    ball([4, 56, 14], 9, trim),
  ],
  jarCase: showcase(
    ({ main, accent }) =>
      [-36, 0, 36].flatMap((x, i) => [
        drum([x, 50, 0], 9, 22 + i * 4, i % 2 ? accent : main, 13),
        ball([x, 73 + i * 4, 0], 6, i % 2 ? main : accent),
      ]),
    ({ main, trim }) => [block([0, 0, 0], [120, 46, 44], trim, 2), block([0, 46, 0], [124, 4, 48], main, 1)],
  ),
  goldCase: showcase(
    () => [prop('crown', -34, 50, 0, 34), prop('gem-stone', 4, 50, 0, 30), prop('amphora', 38, 50, 0, 34)],
    ({ main, trim }) => [...legs(116, 42, 46, trim, 5), block([0, 42, 0], [122, 8, 48], main, 2)],
  ),
  shellCase: showcase(
    () => [
      prop('spiral-shell', -34, 50, 0, 32),
      prop('coral', 4, 50, 0, 34),
      prop('tropical-fish', 40, 54, 0, 28),
    ],
    ({ main, trim }) => [
      ...[-40, 40].map((x) => drum([x, 0, 0], 15, 46, trim, 9)),
      block([0, 44, 0], [124, 6, 48], main, 3),
    ],
  ),
  tinBase: ({ main, trim }) => [
    drum([0, 0, 0], 46, 56, main),
    drum([0, 6, 0], 46.8, 24, trim),
    drum([0, 56, 0], 48, 5, ['#eef4f5', '#c3d0d6', '#8a9aa6']),
    card([0, 10, 48], 60, 20, () => path(starPath(0, -8, 5, 10, 5), { fill: main[1] })),
  ],
  templeBase: ({ main, trim }) => [
    block([0, 0, 0], [104, 9, 74], trim, 1),
    ...[-38, -13, 13, 38].map((x) => drum([x, 9, 18], 7, 42, main)),
    block([0, 9, -14], [80, 42, 20], trim, 1),
    block([0, 51, 0], [106, 10, 76], main, 1),
  ],
  drumBase: ({ main, trim, accent }) => [
    ...[0, 1, 2].map((i) => drum([0, i * 20, 0], 50 - i * 6, 20, [main, trim, accent][i]!)),
    drum([0, 60, 0], 36, 1.4, trim),
  ],
  doughnuts: ({ main, trim, accent }) =>
    [0, 1, 2, 3].flatMap((i) => [
      ball([(i % 2) * 8 - 4, i * 16, 0], 34 - i * 3, ['#f6d6a8', '#e0a868', '#b57a42'], 0.34),
      ball([(i % 2) * 8 - 4, 7 + i * 16, 1], 32 - i * 3, [main, trim, accent][i % 3]!, 0.27),
      ...[-16, -2, 13].map((x, k) =>
        ball([x + (i % 2) * 8 - 4, 14 + i * 16, 22], 2.4, [trim, accent, main][(i + k) % 3]!),
      ),
    ]),
  planet: ({ main, accent }) => [
    drum([0, 0, 0], 9, 6, accent),
    ball([0, 4, 0], 32, main),
    card(
      [0, 36, 34],
      120,
      40,
      () =>
        path('M-54 6Q0 26 54 -16', { stroke: accent[1], thick: 8 }) +
        path('M-54 6Q0 26 54 -16', { stroke: accent[0], thick: 2.6 }),
    ),
  ],
  waves: ({ main, trim }) => [
    ...[-1, 1].flatMap((side) =>
      [0, 1, 2, 3].map((i) => ball([side * (10 + i * 7), i * 15, 0], 16 - i * 1.6, i % 2 ? trim : main, 0.8)),
    ),
    ball([0, 44, 6], 16, main, 0.8),
  ],
  cherries: ({ main, accent }) => [
    ...[-15, 16].map((x) => ball([x, 0, x > 0 ? 4 : 0], 16, main)),
    card(
      [0, 28, 6],
      60,
      50,
      () =>
        path('M-15 0Q-8 -28 12 -40Q18 -22 16 4', { stroke: '#4b8a3a', thick: 4 }) +
        path('M12 -40Q34 -48 38 -32Q24 -24 12 -40Z', { fill: leaf[1] }),
    ),
    ball([-20, 16, 14], 3, accent),
  ],
  goldBird: ({ main, trim }) => [
    drum([0, 0, 0], 8, 8, trim, 5),
    card([0, 6, 2], 90, 70, (ink) =>
      path('M-40 -34Q-14 -40 -4 -22Q4 -54 36 -62Q32 -30 14 -12Q8 2 -8 0Q-16 -14 -24 -22Q-34 -24 -40 -34Z', {
        fill: ink.down(main[0], main[1], main[2]),
      }),
    ),
  ],
  whale: ({ main }) => [drum([0, 0, 0], 6, 5, main), prop('spouting-whale', 0, 3, 2, 58)],
  railSpots: spots((x, { main }) => [drum([x, -46, 4], 12, 24, main, 7)]),
  bulbSpots: spots((x, { main, isOld }) => [
    drum([x, -34, 0], 1, 14, main),
    ball([x, -54, 2], 11, isOld ? main : warm),
  ]),
  ringSpots: spots((x, { main, trim, accent }) => [
    drum([x, -35, 0], 1, 15, trim),
    drum([x, -42, 0], 19, 7, main),
    drum([x, -44, 0], 15, 2, accent),
  ]),
  brassRopes: ropes((x, { trim }) => [
    drum([x, 0, 0], 11, 4, trim),
    drum([x, 4, 0], 2.4, 50, trim),
    ball([x, 52, 0], 5, trim),
  ]),
  blockRopes: ropes((x, { trim, accent }) => [
    block([x, 0, 0], [16, 50, 16], trim, 2),
    block([x, 50, 0], [18, 6, 18], accent, 1),
  ]),
  buoyRopes: ropes((x, { trim, accent }) => [
    drum([x, 0, 0], 13, 22, trim, 8),
    drum([x, 22, 0], 3, 26, accent),
    ball([x, 46, 0], 9, trim),
  ]),
  cubeTable: table(({ main, accent }) => [
    block([0, 0, 0], [136, 70, 50], main, 2),
    ...along(9, 126).flatMap((x, i) => [block([x, 10 + (i % 3) * 19, 25.5], [9, 9, 1], accent, 4)]),
  ]),
  clothTable: table(({ main, accent }) => [
    block([0, 2, 0], [140, 68, 54], main, 4),
    ...along(6, 136).map((x) =>
      card([x, 44, 28], 30, 26, () => path('M-12 -24Q0 6 12 -24Z', { fill: accent[1] })),
    ),
  ]),
  archTable: table(({ main }) => [
    ...[-56, 0, 56].map((x) => block([x, 0, 0], [13, 70, 44], main, 2)),
    ...[-28, 28].map((x) =>
      card([x, 44, 23], 50, 28, () => path('M-24 0Q-22 -24 0 -24Q22 -24 24 0V-28H-24Z', { fill: main[1] })),
    ),
  ]),
  punch: ({ main, trim }) => [
    drum([-36, 0, 0], 9, 6, trim),
    drum([-36, 6, 0], 15, 15, main, 24),
    drum([-36, 21, 0], 22, 0.8, trim),
    ...[-4, 12].map((x) => prop('tropical-drink', x, 0, 6, 24)),
  ],
  bottles: () => [
    prop('bottle-with-popping-cork', -46, 0, 0, 38),
    prop('clinking-glasses', -16, 0, 6, 26),
    prop('cocktail-glass', 8, 0, 6, 24),
  ],
  lemonade: ({ main, trim }) => [
    block([-36, 0, 0], [30, 6, 22], trim, 1),
    drum([-36, 6, 0], 13, 28, main, 15),
    drum([-36, 34, 0], 16, 4, trim),
    ...[-8, 10].map((x) => prop('cup-with-straw', x, 0, 6, 26)),
  ],
  cupcakes: ({ main, trim }) => [
    drum([44, 0, 0], 4, 12, trim),
    drum([44, 12, 0], 24, 2.4, main),
    prop('cupcake', 32, 14, 4, 21),
    prop('doughnut', 55, 14, 4, 18),
    prop('lollipop', 44, 15, -4, 26),
  ],
  canapes: ({ main }) => [
    block([44, 0, 0], [50, 3, 32], main, 1),
    prop('sushi', 30, 3, 4, 18),
    prop('cheese-wedge', 48, 3, 6, 18),
    prop('grapes', 58, 3, -4, 22),
  ],
  seafood: ({ main }) => [
    drum([44, 0, 0], 27, 3, main),
    prop('shrimp', 34, 3, 5, 22),
    prop('lemon', 56, 3, 4, 17),
    prop('fish-cake-with-swirl', 46, 3, -5, 22),
  ],

  trash: ({ main, trim }) => [
    prop('wastebasket', -36, 0, 0, 54),
    block([18, 0, 0], [46, 30, 34], main, 2),
    card([50, 0, 18], 50, 22, () => path('M-20 0L-24 -12L-8 -18L6 -12L20 -16L24 0Z', { fill: trim[0] })),
  ],
  toolHeap: ({ main, trim }) => [
    ...[-26, 26].map((x) =>
      card([x, 0, 0], 20, 130, () => path(`M${x / -5} -128L${x / 5} 0`, { stroke: main[1], thick: 7 })),
    ),
    ...along(5, 110).map((y) => block([0, 58 + y, 3], [44 - y * 0.1, 4, 4], trim, 1)),
    prop('toolbox', 56, 0, 10, 42),
    prop('bucket', -58, 0, 14, 34),
  ],
  rubble: ({ main, trim }) =>
    [
      [-44, 0, 34],
      [-8, 0, 44],
      [34, 0, 30],
      [8, 26, 30],
      [58, 0, 18],
    ].map(([x, y, size], i) =>
      block([x!, y!, (i % 2) * 12], [size!, size! * 0.7, size! * 0.8], i % 2 ? trim : main, 5),
    ),
  crates: ({ main, trim }) =>
    [
      [-34, 0, 62],
      [34, 0, 56],
      [-6, 56, 48],
    ].flatMap(([x, y, size]) => [
      block([x!, y!, 0], [size!, size! * 0.9, 46], main, 1),
      block([x!, y! + 3, 23.5], [size! - 4, 6, 1], trim, 0.4),
      block([x!, y! + size! * 0.9 - 9, 23.5], [size! - 4, 6, 1], trim, 0.4),
      card([x!, y! + size! * 0.24, 25], 20, 24, () =>
        path('M-7 -2V-18M-13 -12L-7 -19L-1 -12M7 -2V-18M1 -12L7 -19L13 -12', { stroke: trim[2], thick: 3 }),
      ),
    ]),
  platform: ({ main, trim }) => [drum([0, 0, 0], 62, 8, trim), drum([0, 8, 0], 58, 5, main)],
  dryPalm: ({ main, trim }) => [
    drum([0, 0, 0], 20, 40, main, 27),
    card([0, 36, 0], 110, 120, () =>
      path('M0 0V-60M0 -56Q-30 -80 -44 -30M0 -58Q30 -84 42 -34M0 -60Q-12 -96 -34 -74M0 -60Q14 -98 34 -76', {
        stroke: trim[1],
        thick: 7,
      }),
    ),
  ],
  freshPalm: ({ main }) => [
    drum([0, 0, 0], 20, 40, main, 27),
    drum([0, 38, 0], 5, 40, ['#b57a50', '#8c5535', '#5f3623']),
    leaves(-26, 66, 2, 34, leaf, [], 3),
    leaves(28, 70, 0, 33, leaf, [], 7),
    leaves(0, 92, 4, 38, leaf, [], 5),
  ],
  /** The ribbon that is cut at the opening. */
  ribbon: ({ main, trim }) => [
    ...[-80, 80].flatMap((x) => [
      drum([x, 0, 0], 10, 4, trim),
      drum([x, 4, 0], 2.6, 66, trim),
      ball([x, 68, 0], 6, trim),
    ]),
    block([0, 52, 0], [160, 9, 1.5], main, 0.6),
    card(
      [0, 40, 3],
      60,
      40,
      () =>
        path('M0 -16L-26 -32V0ZM0 -16L26 -32V0Z', { fill: main[1] }) + oval(0, -16, 7, 8, { fill: main[0] }),
    ),
  ],
  bigDog: ({ main }) => balloonDog(0, 0, 1.7, main),
  /** A cat in one line, on the back of a bill. */
  cat: ({ main }) => [
    card(
      [0, 0, 2],
      50,
      58,
      () =>
        path('M-23 0V-52H23V0Z', { fill: white[0], stroke: white[2], thick: 2 }) +
        path(
          'M16 -10Q22 -22 15 -26M16 -10H-8Q-16 -18 -9 -28Q-15 -34 -12 -45L-5 -39H1L8 -45Q11 -34 5 -28Q14 -22 9 -10',
          {
            stroke: main[2],
            thick: 3,
          },
        ) +
        disc(0, -53, 3, { fill: main[1] }),
    ),
  ],
};
