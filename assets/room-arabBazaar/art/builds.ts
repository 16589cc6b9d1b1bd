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
  legs,
  moved,
  prop,
  type Solid,
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { mix } from '#tools/art/shapes/pen';
import { disc, type Ink, oval, path, round } from '#tools/art/ui/draw';
import { GATE, STREET } from './measures';

type Side = -1 | 1;
/** Converts a place on a wall to one in the room. */
type Plane = (u: number, v: number) => Point;
type Shape = readonly [outline: readonly Spot[], fill: string];

const vine: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const bougainvillea = ['#f2609a', '#ff8fb8'];
const warm: Paint = ['#fffbe0', '#ffdf8a', '#f0b04a'];
/** The dark inside of a shop. */
const darkness = ({ isOld, main }: Kit) => (isOld ? mix(main[2], '#4a3840', 0.4) : '#43356e');

/** Shapes drawn on a wall, with the wall's perspective. */
function mural(plane: Plane, shapes: readonly Shape[]): Solid {
  const points = shapes.flatMap(([outline]) => outline.map((spot) => plane(...spot)));
  const ends = ([0, 1, 2] as const).map((axis) => {
    const values = points.map((point) => point[axis]);
    return [Math.min(...values), Math.max(...values)] as const;
  });
  const [x, y, z] = ends as [readonly [number, number], readonly [number, number], readonly [number, number]];
  return {
    at: [(x[0] + x[1]) / 2, y[0], (z[0] + z[1]) / 2],
    size: [x[1] - x[0], y[1] - y[0], z[1] - z[0]],
    draw: ({ to }) =>
      shapes
        .map(([outline, fill]) =>
          path(
            `M${outline
              .map((spot) =>
                to(...plane(...spot))
                  .map((value) => round(value))
                  .join(' '),
              )
              .join('L')}Z`,
            { fill },
          ),
        )
        .join(''),
  };
}

type Arch = 'pointed' | 'horseshoe' | 'round';

/** Returns nine points of an arc between two angles in degrees. */
const turn = (from: number, to: number, make: (angle: number) => Spot): Spot[] =>
  Array.from({ length: 9 }, (_, i) => make(((from + ((to - from) * i) / 8) * Math.PI) / 180));

/** The outline of half an opening, in shares of its half width and its height. */
const halves: Record<Arch, readonly Spot[]> = {
  pointed: [[1, 0], ...turn(0, 60, (a) => [1 - 2 * (1 - Math.cos(a)), 0.5 + 0.577 * Math.sin(a)])],
  horseshoe: [[0.74, 0], ...turn(-42, 90, (a) => [Math.cos(a), 0.64 + 0.36 * Math.sin(a)])],
  round: [[1, 0], ...turn(0, 90, (a) => [Math.cos(a), 0.62 + 0.38 * Math.sin(a)])],
};

const arch = (kind: Arch, u: number, v: number, wide: number, high: number): Spot[] => {
  const half = halves[kind].map(([x, y]): Spot => [(x * wide) / 2, v + y * high]);
  return [...half.map(([x, y]): Spot => [u + x, y]), ...half.toReversed().map(([x, y]): Spot => [u - x, y])];
};

const area = (u0: number, v0: number, u1: number, v1: number): Spot[] => [
  [u0, v0],
  [u1, v0],
  [u1, v1],
  [u0, v1],
];
const diamond = (u: number, v: number, r: number): Spot[] => [
  [u - r, v],
  [u, v - r],
  [u + r, v],
  [u, v + r],
];

/** Returns the `x` of a side's long front. */
const sideOf = (side: Side) => (side < 0 ? STREET.left : STREET.right);
/** The plane `out` centimetres in front of a side's long front, from the gate towards the viewer. */
const front =
  (side: Side, out = 1): Plane =>
  (z, v) => [sideOf(side) - side * out, v, z];
/** The plane of the short walls beside the gate. */
const end: Plane = (x, v) => [x, v, 2];

interface Style {
  arch: Arch;
  /** Decorates a wall between two places. `tone` returns a paint's colour in the light that the wall gets. */
  wall(kit: Kit, from: number, to: number, tone: (paint: Paint) => string): Shape[];
  /** Returns what protrudes from both walls of a side. */
  more(kit: Kit, side: Side): Solid[];
}

/** Middles of the shops in a long front, in centimetres from the gate. */
const SHOPS = [95, 215, 335];

/** Both walls on one side of the street: the long front with its shops, and the short one beside the gate. */
const facade =
  (side: Side, { arch: kind, wall, more }: Style): Build =>
  (kit) => {
    const { main, trim, accent } = kit;
    const { long, high } = STREET;
    const [near, far] = [sideOf(side), GATE.x + side * GATE.half];
    const [from, to] = [Math.min(near, far), Math.max(near, far)];
    const lit = (paint: Paint) => (side > 0 ? mix(paint[0], paint[1], 0.45) : mix(paint[1], paint[2], 0.14));
    const straight = (paint: Paint) => mix(paint[0], paint[1], 0.75);
    const shops = SHOPS.flatMap((z): Shape[] => [
      [arch(kind, z, 0, 98, 176), lit(trim)],
      [arch(kind, z, 0, 80, 164), darkness(kit)],
    ]);
    return [
      mural(end, [[area(from, 0, to, high), straight(main)], ...wall(kit, from, to, straight)]),
      mural(front(side), [[area(0, 0, long, high), lit(main)], ...wall(kit, 0, long, lit), ...shops]),
      block([(from + to) / 2, 204, 6], [to - from, 9, 12], trim, 1),
      block([near - side * 7, 204, long / 2], [14, 9, long], trim, 1),
      ...(kit.isOld
        ? []
        : SHOPS.flatMap((z, i) => [
            drum([near - side * 8, 126, z], 1, 34, trim),
            ball([near - side * 8, 106, z], 11, [accent, warm][i % 2]!),
          ])),
      ...more(kit, side),
    ];
  };

const tiles: Style = {
  arch: 'pointed',
  wall: ({ accent, trim }, from, to, tone) => [
    [area(from, 0, to, 20), tone(accent)],
    [area(from, 318, to, 346), tone(accent)],
    ...along(Math.round((to - from) / 26), to - from).map(
      (u): Shape => [diamond((from + to) / 2 + u, 332, 11), tone(trim)],
    ),
    ...along(Math.round((to - from) / 34), to - from).map(
      (u): Shape => [area((from + to) / 2 + u - 10, 346, (from + to) / 2 + u + 10, 368), tone(accent)],
    ),
  ],
  more: () => [],
};

const stripes: Style = {
  arch: 'horseshoe',
  wall: ({ accent }, from, to, tone) => [
    ...[0, 1, 2, 3, 4, 5].map((i): Shape => [area(from, 26 + i * 58, to, 52 + i * 58), tone(accent)]),
    ...along(Math.round((to - from) / 42), to - from).map(
      (u): Shape => [arch('round', (from + to) / 2 + u, 350, 32, 26), tone(accent)],
    ),
  ],
  more: () => [],
};

/** White lime with protruding beams and bougainvillea. */
const lime: Style = {
  arch: 'round',
  wall: ({ accent }, from, to, tone) => [[area(from, 0, to, 58), tone(accent)]],
  more: ({ trim, isOld }, side) => [
    ...along(9, 420).map((z) => block([sideOf(side) - side * 14, 318, z + 210], [28, 9, 9], trim, 2)),
    ...along(5, 300).map((x) =>
      block([(sideOf(side) + GATE.x + side * GATE.half) / 2 + x, 318, 14], [9, 9, 28], trim, 2),
    ),
    ...(isOld
      ? []
      : [20, 90, 175, 265].map((z, i) =>
          leaves(sideOf(side) - side * 16, 322 - (i % 2) * 18, z, 32, vine, bougainvillea, i + 3),
        )),
  ],
};

/** The three upper windows of a long front, at these distances from the gate. */
const upperWindows =
  (window: (kit: Kit, z: number) => Solid[]): Build =>
  (kit) =>
    [70, 195, 320].flatMap((z) => window(kit, z));

/** Bays that stick out over the street. */
const boxBay = (side: Side): Build =>
  upperWindows(({ main, trim, accent, isOld }, z) => {
    const x = sideOf(side) - side * 22;
    const light = isOld ? accent[2] : '#ffdf94';
    return [
      block([x, 214, z], [42, 8, 90], trim, 2),
      block([x, 222, z], [38, 74, 80], main, 2),
      mural(front(side, 44), [
        ...[-19, 19].flatMap((u): Shape[] => [[arch('pointed', z + u, 228, 32, 62), light]]),
        ...[-29, -19, -9, 9, 19, 29].map((u): Shape => [area(z + u - 1.6, 228, z + u + 1.6, 284), main[1]]),
        ...[242, 258, 272].map((v): Shape => [area(z - 36, v, z + 36, v + 3), main[1]]),
      ]),
      block([x, 296, z], [46, 8, 92], trim, 2),
      drum([x, 304, z], 21, 20, accent, 4),
    ];
  });

const starWindow = (side: Side): Build =>
  upperWindows(({ main, trim, accent, isOld }, z) => {
    const ring = (r: number, points: number, deep = 1): Spot[] =>
      Array.from({ length: points }, (_, i) => {
        const a = (i / points) * 2 * Math.PI;
        const far = i % 2 ? r * deep : r;
        return [z + far * Math.cos(a), 262 + far * Math.sin(a)];
      });
    return [
      mural(front(side, 5), [
        [ring(45, 24), trim[1]],
        [ring(38, 24), isOld ? main[2] : '#ffdf94'],
        [ring(38, 16, 0.5), main[1]],
        [ring(20, 16, 0.6), accent[0]],
      ]),
    ];
  });

const balcony = (side: Side): Build =>
  upperWindows(({ main, trim, isOld }, z) => {
    const x = sideOf(side) - side * 18;
    return [
      mural(front(side, 3), [
        [arch('round', z, 222, 62, 86), trim[1]],
        [arch('round', z, 224, 48, 76), isOld ? main[2] : '#ffe3a6'],
        [area(z - 52, 222, z - 28, 286), main[1]],
        [area(z + 28, 222, z + 52, 286), main[1]],
      ]),
      block([x, 212, z], [34, 9, 100], trim, 2),
      ...along(7, 96).map((u) => drum([x - side * 14, 221, z + u], 2, 22, main)),
      block([x - side * 14, 242, z], [5, 5, 100], main, 1),
      ...(isOld
        ? []
        : [-28, 26].map((u, i) => leaves(x - side * 16, 212, z + u, 17, vine, bougainvillea, i + 7))),
    ];
  });

const outline = (points: readonly Spot[]) =>
  `M${points.map(([x, y]) => `${round(x)} ${round(-y)}`).join('L')}Z`;
const at = (x: number, y: number, body: string) => `<g transform="translate(${x} ${y})">${body}</g>`;
const star = (r: number, fill: string, inner: string) =>
  [0, 45]
    .map((a) => `<path transform="rotate(${a})" d="M${-r} ${-r}H${r}V${r}H${-r}Z" fill="${fill}"/>`)
    .join('') + disc(0, 0, r * 0.62, { fill: inner });

const opening = (kind: Arch): string => outline(arch(kind, 0, 0, 216, 262));

/** A thick wall with an opening, in which the wall's inner side is visible on the left. */
const gate =
  (kind: Arch, high: number, draw: (ink: Ink, kit: Kit) => string, more: (kit: Kit) => Solid[]): Build =>
  (kit) => {
    const wide = 2 * GATE.half;
    return [
      card([0, 0, 8], wide, high, (ink) => {
        const wall = `M${-wide / 2} 0V${-high}H${wide / 2}V0Z`;
        const inner = `${opening(kind)}${outline(arch(kind, 9, 0, 194, 248))}`;
        return `<path fill-rule="evenodd" d="${wall}${opening(kind)}" fill="${ink.down(kit.main[0], kit.main[1])}"/><path fill-rule="evenodd" d="${inner}" fill="${ink.across(kit.main[2], kit.trim[1])}"/>${draw(ink, kit)}`;
      }),
      ...more(kit),
    ];
  };

const onionDome = (x: number, y: number, size: number, paint: Paint, tip: Paint): Solid[] => [
  drum([x, y, 4], 30 * size, 12 * size, tip),
  card([x, y + 12 * size, 6], 80 * size, 70 * size, (ink) =>
    path(
      `M${-26 * size} 0C${-52 * size} ${-30 * size} ${-14 * size} ${-44 * size} 0 ${-68 * size}C${14 * size} ${-44 * size} ${52 * size} ${-30 * size} ${26 * size} 0Z`,
      { fill: ink.across(paint[0], paint[1], paint[2]) },
    ),
  ),
  ball([x, y + 76 * size, 6], 5 * size, tip),
];

const door =
  (kind: Arch, draw: (ink: Ink, kit: Kit) => string): Build =>
  (kit) => [
    card([0, 0, 4], 122, 222, () => path(outline(arch(kind, 0, 0, 122, 222)), { fill: kit.trim[1] })),
    card(
      [0, 0, 6],
      100,
      208,
      (ink) =>
        path(outline(arch(kind, 0, 0, 98, 208)), { fill: ink.down(kit.main[0], kit.main[1]) }) +
        draw(ink, kit),
    ),
    block([0, 0, 12], [128, 7, 24], kit.trim, 2),
  ];

/** A lamp on both sides of a door. */
const pairOf =
  (lamp: (kit: Kit) => Solid[]): Build =>
  (kit) =>
    [-88, 88].flatMap((x) => moved(lamp(kit), [x, 0, 0]));

const glass = ({ isOld, accent }: Kit): Paint => (isOld ? accent : warm);

/** A heap of spice in a bowl. */
const heap = (x: number, z: number, bowl: Paint, spice: Paint, size = 1): Solid[] => [
  drum([x, 0, z], 12 * size, 10 * size, bowl, 17 * size),
  drum([x, 10 * size, z], 15.5 * size, 21 * size, spice, 1),
];
const spices: readonly Paint[] = [
  ['#ffd45e', '#f5a623', '#c97812'],
  ['#ff8a5c', '#d9482f', '#9c2a22'],
  ['#d8e07a', '#9aa83a', '#6a7426'],
  ['#ffe9a8', '#f2c84e', '#c4921f'],
  ['#d99a6a', '#9c5a34', '#6b3820'],
  ['#f2a0c4', '#c9568c', '#8f3562'],
];

const stall =
  (base: (kit: Kit) => Solid[]): Build =>
  (kit) => [...base(kit), block([0, 84, 0], [222, 7, 66], kit.trim, 3)];

/** Only in front of the counter, as the awning is drawn over it. */
const posts = ({ trim }: Kit, high: number): Solid[] =>
  [-112, 112].map((x) => drum([x, 0, 30], 3.6, high, trim));

/** Each lamp on its own chain. */
const lamps =
  (lamp: (kit: Kit, x: number, i: number) => Solid[]): Build =>
  (kit) =>
    along(5, 220).flatMap((x, i) => [
      drum([x, 40 - (i % 2) * 10, 0], 0.8, 34 + (i % 2) * 10, kit.trim),
      ...lamp(kit, x, i),
      ...(kit.isOld ? [] : [glow([x, 20 - (i % 2) * 10, 12], 36)]),
    ]);

const jar = (x: number, z: number, r: number, high: number, paint: Paint, band: Paint): Solid[] => [
  drum([x, 0, z], r * 0.55, high * 0.55, paint, r),
  drum([x, high * 0.5, z], r * 0.98, high * 0.08, band),
  drum([x, high * 0.57, z], r, high * 0.3, paint, r * 0.45),
  drum([x, high * 0.87, z], r * 0.5, high * 0.1, band, r * 0.62),
];

const roll = (x: number, z: number, high: number, paint: Paint, band: Paint): Solid[] => [
  drum([x, 0, z], 13, high, paint),
  ...[0.12, 0.8].map((share) => drum([x, high * share, z], 13.6, 6, band)),
  card(
    [x, high - 1, z + 1],
    26,
    12,
    () =>
      oval(0, 0, 8, 2.6, { stroke: band[2], thick: 1.6 }) +
      oval(0, 0, 3.4, 1.1, { stroke: band[2], thick: 1.6 }),
  ),
];

const drapes =
  (cloth: (kit: Kit, ink: Ink, i: number) => string): Build =>
  (kit) => [
    block([0, 96, 0], [178, 4, 4], kit.trim, 1),
    ...along(4, 168).map((x, i) => card([x, 0, 3 + (i % 2)], 44, 98, (ink) => cloth(kit, ink, i))),
  ];

export const builds: Builds = {
  tiledLeft: facade(-1, tiles),
  tiledRight: facade(1, tiles),
  stripedLeft: facade(-1, stripes),
  stripedRight: facade(1, stripes),
  limeLeft: facade(-1, lime),
  limeRight: facade(1, lime),
  boxesLeft: boxBay(-1),
  boxesRight: boxBay(1),
  starsLeft: starWindow(-1),
  starsRight: starWindow(1),
  balconiesLeft: balcony(-1),
  balconiesRight: balcony(1),

  palaceGate: gate(
    'pointed',
    352,
    (_ink, { trim, accent, main }) =>
      path('M-172 0V-352H-138V-306H138V-352H172V0H138V-306H-138V0Z', { fill: accent[1] }) +
      path('M-172 -352H172V-306H-172Z', { fill: accent[1] }) +
      along(9, 320)
        .map((x) => at(x, -329, star(10, trim[1], main[0])))
        .join('') +
      [-155, 155]
        .flatMap((x) => [-40, -100, -160, -220, -276].map((y) => at(x, y, star(8, trim[1], accent[0]))))
        .join('') +
      path(opening('pointed').replace('Z', ''), { stroke: trim[1], thick: 8 }),
    ({ accent, trim }) => [
      ...onionDome(-128, 352, 0.8, accent, trim),
      ...onionDome(0, 352, 1.25, accent, trim),
      ...onionDome(128, 352, 0.8, accent, trim),
    ],
  ),
  caravanGate: gate(
    'horseshoe',
    330,
    (_ink, { trim, accent, main }) =>
      Array.from({ length: 13 }, (_, i) => {
        const a = -30 + i * 20;
        return `<path transform="translate(0 -168) rotate(${a - 90})" d="M-17 -106L-24 -150H24L17 -106Z" fill="${i % 2 ? accent[0] : trim[1]}"/>`;
      }).join('') + path('M-172 -330H172V-318H-172Z', { fill: main[2] }),
    ({ main, trim, accent }) =>
      [-146, 146].flatMap((x) => [
        block([x, 0, 14], [58, 366, 28], main, 3),
        ...[60, 140, 220, 300].map((y) => block([x, y, 15], [60, 26, 29], accent, 2)),
        ...along(3, 66).map((dx) => block([x + dx, 366, 14], [16, 18, 28], trim, 2)),
      ]),
  ),
  gardenGate: gate(
    'round',
    300,
    (_ink, { trim }) => path(opening('round').replace('Z', ''), { stroke: trim[1], thick: 11 }),
    ({ main, trim, accent, isOld }) => [
      ...[-1, 1].map((side) => block([side * 152, 0, 14], [26, 316, 24], trim, 3)),
      block([0, 300, 14], [372, 18, 30], trim, 3),
      ...along(9, 350).map((x) => block([x, 318, 10], [12, 14, 60], trim, 2)),
      ...(isOld
        ? [block([0, 268, 12], [60, 16, 4], main, 2)]
        : [-150, -92, -30, 36, 96, 152].map((x, i) =>
            leaves(
              x,
              300 + (i % 2) * 14,
              34,
              38,
              vine,
              i % 2 ? [accent[1], accent[0]] : bougainvillea,
              i + 2,
            ),
          )),
    ],
  ),

  starShutters: ({ main, trim, accent, isOld }) => [
    card(
      [0, 0, 3],
      130,
      100,
      (ink) =>
        path(outline(arch('pointed', 0, 0, 84, 100)), { fill: trim[1] }) +
        path(outline(arch('pointed', 0, 4, 68, 88)), {
          fill: isOld ? accent[2] : ink.down('#ffe9a8', '#f5b65a'),
        }),
    ),
    ...[-1, 1].map((side) =>
      card(
        [side * 58, 0, 8],
        40,
        88,
        () =>
          path('M-18 0V-82H18V0Z', { fill: main[1] }) +
          at(0, -60, star(8, accent[1], main[1])) +
          at(0, -24, star(8, accent[1], main[1])),
      ),
    ),
    block([0, -8, 10], [160, 8, 18], trim, 2),
  ],
  roundShutters: ({ main, trim, accent, isOld }) => [
    card(
      [0, 0, 3],
      110,
      96,
      () =>
        path(outline(arch('horseshoe', 0, 0, 100, 96)), { fill: trim[1] }) +
        path(outline(arch('horseshoe', 0, 4, 84, 84)), { fill: isOld ? accent[2] : '#6a4a5e' }),
    ),
    ...along(7, 84).map((x, i) => block([x, 4, 7], [8, 74 - Math.abs(i - 3) ** 2 * 2.4, 3], main, 1)),
    block([0, 34, 9], [96, 6, 3], main, 1),
    ...(isOld ? [] : [-1, 1].map((side) => block([side * 62, -4, 8], [22, 66, 5], accent, 6))),
    block([0, -8, 10], [130, 8, 16], trim, 2),
  ],
  slatShutters: ({ main, trim, accent, isOld }) => [
    card([0, 0, 3], 80, 90, () => path('M-38 0V-88H38V0Z', { fill: isOld ? accent[2] : '#ffe3a6' })),
    ...[-1, 1].flatMap((side) => [
      block([side * 62, 0, 8], [42, 88, 5], main, 2),
      ...along(6, 78).map((y) => block([side * 62, y + 42, 11], [33, 5, 2], [main[0], main[0], main[1]], 1)),
    ]),
    block([0, -10, 14], [180, 12, 22], trim, 2),
    ...(isOld ? [] : along(5, 150).map((x, i) => leaves(x, -2, 20, 15, vine, bougainvillea, i + 1))),
  ],

  studdedDoor: door(
    'pointed',
    (_ink, { accent, main }) =>
      [-1, 1]
        .flatMap((side) => [-40, -76, -112].map((y) => at(side * 24, y, star(9, accent[1], main[0]))))
        .join('') + path('M0 0V-200', { stroke: main[2], thick: 3 }),
  ),
  camelDoor: door(
    'horseshoe',
    (_ink, { accent, main }) =>
      [-24, 0, 24].map((x) => path(`M${x} 0V-130`, { stroke: main[2], thick: 2.6 })).join('') +
      disc(0, -138, 26, { fill: accent[0] }) +
      path(
        'M-17 -126V-138Q-15 -148 -8 -143Q-2 -156 4 -143Q10 -142 13 -150L20 -148M9 -126V-140M-12 -126V-138M5 -126V-138',
        {
          stroke: main[2],
          thick: 4,
        },
      ),
  ),
  gardenDoor: door(
    'round',
    (_ink, { accent, main }) =>
      [-1, 1]
        .map((side) => path(`M${side * 6} -8H${side * 38}V-96H${side * 6}Z`, { fill: main[0] }))
        .join('') +
      [-1, 1]
        .map((side) => path(`M${side * 6} -104H${side * 38}V-140H${side * 6}Z`, { fill: '#ffe3a6' }))
        .join('') +
      disc(-5, -84, 4, { fill: accent[1] }),
  ),

  brassLanterns: pairOf((kit) => [
    block([0, 62, 8], [5, 5, 22], kit.trim),
    drum([0, 0, 18], 4, 10, kit.main, 12),
    drum([0, 10, 18], 12, 26, glass(kit)),
    drum([0, 36, 18], 14, 20, kit.main, 2),
    ...(kit.isOld ? [] : [glow([0, 24, 30], 60)]),
  ]),
  bowlLanterns: pairOf((kit) => [
    block([0, 0, 10], [7, 34, 8], kit.trim, 2),
    drum([0, 30, 16], 6, 13, kit.main, 20),
    ...(kit.isOld ? [] : [prop('fire', 0, 38, 18, 36), glow([0, 54, 26], 66)]),
  ]),
  paperLanterns: pairOf((kit) => [
    block([0, 60, 8], [5, 5, 24], kit.trim),
    ball([0, 14, 18], 19, glass(kit), 1.1),
    drum([0, 10, 18], 8, 6, kit.main),
    drum([0, 54, 18], 8, 5, kit.main),
    ...(kit.isOld ? [] : [glow([0, 34, 32], 60)]),
  ]),

  spiceBowls: ({ main, trim }) =>
    along(5, 164).flatMap((x, i) => heap(x, i % 2 ? 12 : -8, i % 2 ? trim : main, spices[i]!, 1.1)),
  spiceSacks: ({ main, trim }) =>
    along(4, 164).flatMap((x, i) => [
      drum([x, 0, 0], 17, 20, i % 2 ? main : trim, 19),
      drum([x, 19, 0], 20, 5, i % 2 ? trim : main),
      drum([x, 22, 0], 17, 16, spices[i + 1]!, 3),
    ]),
  spiceJars: ({ main, trim }) => [
    block([0, 0, -14], [166, 22, 18], main, 2),
    ...along(6, 160).flatMap((x, i) => [
      drum([x, 22, -14], 10, 19, spices[i]!),
      drum([x, 41, -14], 10.5, 5, trim),
    ]),
    ...along(5, 150).flatMap((x, i) => [
      drum([x, 0, 14], 10, 15, spices[(i + 2) % 6]!),
      drum([x, 15, 14], 10.5, 5, trim),
    ]),
  ],

  silk: drapes(({ main, trim, accent }, ink, i) => {
    const paint = [main, accent, trim, main][i]!;
    return (
      path('M-21 -98H21Q24 -50 19 0Q8 -6 0 0Q-10 -6 -19 0Q-24 -50 -21 -98Z', {
        fill: ink.across(paint[1], paint[0], paint[1], paint[2]),
      }) + path('M-19 -10Q-10 -16 0 -10Q8 -16 19 -10', { stroke: trim[1], thick: 4 })
    );
  }),
  kilims: drapes(({ main, trim, accent }, ink, i) => {
    const [ground, mark] = i % 2 ? [accent, main] : [main, accent];
    return (
      path('M-20 -98H20V-4H-20Z', { fill: ink.down(ground[0], ground[1]) }) +
      [-80, -52, -24]
        .map((y) => path(`M-16 ${y}L0 ${y - 13}L16 ${y}L0 ${y + 13}Z`, { fill: mark[1] }))
        .join('') +
      path('M-18 -4V4M-10 -4V4M-2 -4V4M6 -4V4M14 -4V4', { stroke: trim[1], thick: 2.4 })
    );
  }),
  stripedCloth: drapes(({ main, trim, accent }, ink, i) => {
    const paint = i % 2 ? main : trim;
    return (
      path('M-20 -98H20L22 -8L11 -2L0 -8L-11 -2L-22 -8Z', { fill: ink.down(paint[0], paint[1]) }) +
      [-84, -66, -48, -30].map((y) => path(`M-20 ${y}H21`, { stroke: accent[1], thick: 6 })).join('')
    );
  }),

  standingRolls: ({ main, trim, accent }) => [
    ...roll(-34, -8, 92, main, trim),
    ...roll(-6, -14, 108, accent, trim),
    ...roll(22, -6, 84, trim, main),
    ...roll(-18, 16, 66, trim, accent),
    ...roll(40, 16, 58, main, accent),
  ],
  carpetPile: ({ main, trim, accent, isOld }) => [
    ...[0, 1, 2, 3, 4, 5].map((i) =>
      block([(i % 2) * 4, i * 9, 0], [116 - (i % 3) * 5, 8.6, 70], [main, accent, trim][i % 3]!, 3),
    ),
    ...(isOld ? [] : [prop('cat', 4, 52, 8, 40)]),
  ],
  flyingCarpet: ({ main, trim, accent }) => [
    ...roll(-44, -12, 84, accent, trim),
    ...roll(46, -12, 72, main, trim),
    card(
      [0, 26, 14],
      120,
      40,
      (ink) =>
        path('M-58 -8Q-34 -30 -4 -14T58 -20L50 4Q24 12 0 0T-50 12Z', { fill: ink.down(main[0], main[1]) }) +
        path('M-44 -6Q-28 -20 -4 -7T46 -12L42 -3Q22 4 0 -6T-40 4Z', { fill: accent[1] }) +
        path('M-50 12L-54 20M-42 11L-45 19M-34 8L-36 16M50 4L55 12M42 6L46 14', {
          stroke: trim[1],
          thick: 3,
        }),
    ),
  ],

  tiledCounter: stall(({ main, trim, accent }) => [
    block([0, 0, 0], [210, 84, 56], main, 3),
    block([0, 8, 28], [200, 66, 2], accent, 2),
    card([0, 8, 31], 200, 66, () =>
      along(5, 196)
        .map((x) => at(x, -33, star(15, trim[1], main[0])))
        .join(''),
    ),
  ]),
  chestCounter: stall(({ main, trim, accent }) => [
    ...[-54, 54].flatMap((x) => [
      block([x, 0, 0], [102, 84, 56], main, 4),
      ...[-34, 34].map((dx) => block([x + dx, 0, 28], [9, 84, 3], trim, 1)),
      block([x, 56, 28], [102, 6, 3], trim, 1),
      block([x, 44, 30], [17, 19, 3], accent, 3),
    ]),
    block([0, 72, 30], [150, 22, 3], accent, 6),
  ]),
  cartCounter: stall(({ main, trim, accent }) => [
    block([0, 36, 0], [208, 48, 56], main, 3),
    ...along(9, 200).map((x, i) => block([x, 38, 28], [20, 44, 2], i % 2 ? main : accent, 2)),
    ...[-64, 64].map((x) =>
      card(
        [x, 0, 33],
        76,
        76,
        () =>
          disc(0, -34, 30, { stroke: trim[1], thick: 8 }) +
          path('M0 -62V-6M-28 -34H28M-20 -54L20 -14M20 -54L-20 -14', { stroke: trim[1], thick: 5 }) +
          disc(0, -34, 7, { fill: trim[2] }),
      ),
    ),
  ]),

  scallopedAwning: (kit) => [
    ...posts(kit, 188),
    ...along(9, 252).map((x, i) => {
      const paint = i % 2 ? kit.accent : kit.main;
      return card([x, 170, 42], 29, 58, (ink) =>
        path('M-14 -46H14V-4Q0 12 -14 -4Z', { fill: ink.down(paint[0], paint[1]) }),
      );
    }),
    block([0, 214, 38], [254, 6, 8], kit.trim, 2),
  ],
  tentAwning: (kit) => [
    ...posts(kit, 184),
    card(
      [0, 176, 40],
      270,
      84,
      (ink) =>
        path('M-132 0Q-60 -14 0 -62Q60 -14 132 0Z', { fill: ink.down(kit.main[0], kit.main[1]) }) +
        path('M-82 -2Q-34 -20 0 -62Q-8 -26 -28 -2ZM82 -2Q34 -20 0 -62Q8 -26 28 -2Z', {
          fill: kit.accent[1],
        }) +
        path('M-132 0Q-110 16 -88 0Q-66 16 -44 0Q-22 16 0 0Q22 16 44 0Q66 16 88 0Q110 16 132 0Z', {
          fill: kit.trim[1],
        }),
    ),
    ball([0, 224, 40], 6, kit.trim),
  ],
  reedAwning: (kit) => [
    ...posts(kit, 186),
    ...[-30, 36].map((z) => block([0, 184, z], [262, 7, 7], kit.trim, 2)),
    ...along(17, 252).map((x, i) => block([x, 191, 4], [11, 5, 90], i % 2 ? kit.main : kit.accent, 2)),
    ...(kit.isOld ? [] : [-110, -60, 14, 76, 118].map((x, i) => leaves(x, 186, 50, 24, vine, [], i + 4))),
    ...(kit.isOld ? [] : [-84, -20, 46, 100].map((x) => prop('grapes', x, 156, 52, 32))),
  ],

  brassLamps: lamps((kit, x, i) => [
    drum([x, -8 - (i % 2) * 10, 0], 4, 12, kit.main, 14),
    drum([x, 4 - (i % 2) * 10, 0], 14, 22, kit.isOld ? kit.accent : [warm, kit.accent][i % 2]!),
    drum([x, 26 - (i % 2) * 10, 0], 16, 16, kit.main, 2),
  ]),
  glassLamps: lamps((kit, x, i) => [
    ball([x, -4 - (i % 2) * 10, 0], 17, [kit.main, kit.accent, warm][i % 3]!, 1.15),
    drum([x, 34 - (i % 2) * 10, 0], 7, 6, kit.trim),
    drum([x, -8 - (i % 2) * 10, 0], 3, 6, kit.trim),
  ]),
  starLamps: lamps((kit, x, i) => [
    card([x, -2 - (i % 2) * 10, 2], 44, 44, (ink) => {
      const paint = kit.isOld ? kit.main : [warm, kit.main, kit.accent][i % 3]!;
      return at(0, -20, star(14, paint[1], ink.round('#ffffff', paint[0])));
    }),
  ]),

  stripedJars: ({ main, trim, accent }) => [
    ...jar(-26, -10, 25, 96, main, trim),
    ...jar(26, -14, 21, 76, accent, trim),
    ...jar(6, 18, 16, 46, trim, accent),
  ],
  teaPots: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 44, 30, accent),
    drum([0, 30, 0], 47, 4, trim),
    ...moved(jar(-20, -6, 16, 58, main, trim), [0, 34, 0]),
    ...(isOld ? [] : [prop('teapot', 18, 34, 10, 42)]),
  ],
  stackedPots: ({ main, trim, accent, isOld }) => [
    ...[0, 1, 2, 3].map((i) => drum([-22, i * 21, -6], 19 - i * 2, 21, i % 2 ? accent : main, 26 - i * 3)),
    drum([28, 0, 4], 19, 36, trim, 27),
    ...(isOld ? [] : [leaves(28, 34, 8, 29, vine, ['#ff9a2e', '#ffb04a', '#ff9a2e'], 5)]),
  ],

  baklava: ({ main, trim }) =>
    [-62, 0, 62].flatMap((x, k) => [
      drum([x, 0, 0], 27, 4, trim),
      ...[0, 1, 2, 3].map((i) => drum([x, 4 + i * 9, 0], 24 - i * 6, 9, i % 2 ? main : spices[k ? 4 : 0]!)),
    ]),
  dates: ({ main, accent }) => [
    ...[-60, 60].flatMap((x) => [
      drum([x, 0, 0], 20, 16, main, 28),
      ...along(4, 44).map((dx) => ball([x + dx, 14, 4], 8, spices[4]!, 0.8)),
      ...along(3, 28).map((dx) => ball([x + dx, 25, 4], 8, spices[4]!, 0.8)),
    ]),
    prop('honey-pot', 0, 0, 6, 44),
    ball([0, 44, 4], 4, accent),
  ],
  oranges: ({ main, trim }) =>
    [-54, 44].flatMap((x, k) => [
      block([x, 0, 0], [82, 17, 46], k ? trim : main, 2),
      ...along(4, 74).map((dx) => ball([x + dx, 12, 10], 10.5, k ? spices[5]! : spices[0]!)),
      ...along(3, 54).map((dx) => ball([x + dx, 28, 4], 10.5, k ? spices[1]! : spices[0]!)),
      ball([x, 43, 2], 10.5, k ? spices[5]! : spices[0]!),
    ]),

  /** Cloth from the roofs to the gate, with sunlight in between. */
  sails: ({ main, trim, accent }) => {
    const { left, right, high } = STREET;
    return [
      sail([left, GATE.x - 165], [15, 120], high - 12, [main, trim]),
      sail([GATE.x + 165, right], [15, 120], high - 12, [accent, trim]),
      sail([left, GATE.x - 250], [150, 300], high - 4, [accent, trim]),
      sail([GATE.x + 250, right], [150, 300], high - 4, [main, trim]),
    ];
  },
  sunbeams: () => [
    card([0, 0, 0], 1000, 360, (ink) =>
      [-330, -170, 20, 190, 350]
        .map((x, i) =>
          path(`M${x} -330H${x + 46 + (i % 2) * 22}L${x + 200} 40H${x + 90}Z`, {
            fill: ink.down('#fff3c4/0.5', '#fff3c4/0.05'),
            filter: ink.blur(3),
          }),
        )
        .join(''),
    ),
  ],
  /** The lamp in the gate. It isn't lit if `main` and `accent` are the same paint. */
  greatLamp: ({ main, trim, accent }) => {
    const isLit = accent !== main;
    return [
      drum([0, 0, 0], 3, 16, main, 10),
      drum([0, 16, 0], 14, 22, main, 46),
      drum([0, 38, 0], 50, 6, trim),
      drum([0, 44, 0], 44, 40, isLit ? warm : main, 44),
      ...along(5, 84).map((x) =>
        card([x, 48, 46 - Math.abs(x) * 0.5], 14, 34, () =>
          path(outline(arch('pointed', 0, 0, 12, 32)), { fill: accent[1] }),
        ),
      ),
      drum([0, 84, 0], 50, 6, trim),
      drum([0, 90, 0], 46, 26, main, 12),
      drum([0, 116, 0], 8, 14, trim, 3),
      ...(isLit ? [glow([0, 66, 50], 120)] : []),
    ];
  },
  camel: ({ main, accent }) => [
    prop('camel', 0, 0, 0, 150),
    ...[-26, 24].map((x) => drum([x, 62, 6], 13, 22, x < 0 ? main : accent, 17)),
  ],
  pennants: ({ main, trim, accent }) => [
    card(
      [0, 0, 0],
      330,
      60,
      () =>
        path('M-160 -52Q0 6 160 -52', { stroke: trim[1], thick: 3 }) +
        along(13, 300)
          .map((x, i) => {
            const y = -24 - 28 * (x / 160) ** 2;
            return path(`M${x - 10} ${y}H${x + 10}L${x} ${y + 25}Z`, {
              fill: [main, accent, trim][i % 3]![1],
            });
          })
          .join(''),
    ),
  ],
  dovecote: ({ main, trim, accent }) => [
    block([0, 0, 8], [108, 6, 34], trim, 2),
    block([0, 6, 4], [92, 52, 26], main, 2),
    card([0, 12, 19], 90, 40, () =>
      [-29, 0, 29].map((x) => path(outline(arch('round', x, 2, 18, 28)), { fill: '#43356e' })).join(''),
    ),
    ...[0, 1, 2, 3].map((i) => block([0, 58 + i * 7, 6], [112 - i * 26, 8, 38 - i * 6], accent, 2)),
    prop('dove', -36, 6, 26, 24),
    prop('dove', 22, 86, 8, 26),
    block([44, -14, 14], [18, 4, 16], trim, 1),
  ],
  trellis: ({ trim }) => [
    card([0, 0, 0], 150, 60, () =>
      along(9, 140)
        .map((x) =>
          path(`M${x - 20} 0L${x + 20} -54M${x + 20} 0L${x - 20} -54`, { stroke: trim[1], thick: 3 }),
        )
        .join(''),
    ),
    ...[-66, -24, 20, 64].map((x, i) => leaves(x, 6 + (i % 2) * 14, 6, 25, vine, bougainvillea, i + 4)),
  ],
  rightStall: (kit) => [
    ...[-1, 1].flatMap((side) => [-26, 28].map((z) => drum([side * 92, 0, z], 4, 200, kit.trim))),
    block([0, 0, 0], [176, 82, 52], kit.main, 3),
    ...along(8, 172).map((x, i) => block([x, 4, 26], [19, 74, 3], i % 2 ? kit.main : kit.trim, 2)),
    block([0, 82, 0], [190, 7, 62], kit.trim, 3),
    block([0, 196, -26], [196, 6, 6], kit.trim, 2),
  ],
  /** With posts of its own, as it may come before the stall. */
  rightCover: ({ main, accent, trim }) => [
    ...[-92, 92].map((x) => drum([x, 0, 28], 4, 200, trim)),
    ...along(8, 212).map((x, i) =>
      card([x, 186, 44], 28, 58, (ink) => {
        const paint = i % 2 ? accent : main;
        return path('M-13.6 -36H13.6V-2Q0 12 -13.6 -2Z', { fill: ink.down(paint[0], paint[1]) });
      }),
    ),
    block([0, 220, 40], [214, 6, 8], trim, 2),
  ],
  leftStage: ({ main, trim }) => [
    block([0, 0, 0], [262, 8, 96], main, 2),
    ...along(9, 256).map((x) => block([x, 8, 0], [26, 2, 94], trim, 1)),
  ],
  longTable: ({ main, trim, accent }) => [
    ...legs(196, 62, 66, trim, 7),
    block([0, 64, 0], [206, 7, 70], trim, 3),
    block([0, 70, 0], [140, 2, 72], main, 1),
    card(
      [0, 70, 37],
      140,
      34,
      (ink) =>
        path('M-70 0H70V20L58 30L46 20L34 30L22 20L10 30L0 20L-10 30L-22 20L-34 30L-46 20L-58 30L-70 20Z', {
          fill: ink.down(main[0], main[1]),
        }) +
        along(6, 130)
          .map((x) => at(x, 9, star(4, accent[1], main[0])))
          .join(''),
    ),
  ],
  feast: () => [
    prop('shallow-pan-of-food', -2, 0, 4, 42),
    prop('baguette-bread', -54, 0, 12, 34),
    prop('olive', 36, 0, 18, 24),
    prop('grapes', 66, 0, 2, 36),
    prop('teapot', -82, 0, -6, 36),
    prop('stuffed-flatbread', 88, 0, 16, 26),
  ],

  scribbles: () => [
    card(
      [0, 0, 0],
      190,
      110,
      () =>
        path(
          'M-84 -88V-60M-70 -88V-60M-84 -74H-70M-54 -62Q-48 -78 -42 -62M-56 -70H-44M-18 -86Q-34 -88 -32 -78T-20 -68T-34 -60',
          {
            stroke: '#c2474a',
            thick: 5,
          },
        ) +
        path('M12 -60Q-4 -74 6 -82Q12 -84 14 -76Q18 -84 24 -80Q32 -72 12 -60Z', { fill: '#f2705f' }) +
        path('M-70 -40H-10M-60 -28H20M40 -46L70 -20M70 -46L40 -20', { stroke: '#4d8fd6', thick: 5 }) +
        disc(64, -76, 14, { stroke: '#62ae62', thick: 5 }) +
        path('M58 -74Q64 -66 70 -74', { stroke: '#62ae62', thick: 4 }),
    ),
  ],
  sandHeap: ({ main }) => [
    card([0, 0, 0], 190, 60, (ink) =>
      path('M-94 0Q-50 -14 -24 -42Q0 -62 26 -36Q50 -12 94 0Q0 12 -94 0Z', {
        fill: ink.down(main[0], main[1]),
      }),
    ),
    prop('broom', 40, 6, 8, 80),
  ],
  rubbish: ({ main, trim, accent }) => [
    ball([-34, 0, 0], 25, main, 0.8),
    ball([6, 0, 14], 21, trim, 0.8),
    block([44, 0, 0], [34, 26, 30], accent, 1),
    drum([20, 0, -18], 10, 40, trim),
  ],
  crates: ({ main, trim }) =>
    [
      [-32, 0, 0],
      [34, 0, 6],
      [-4, 50, 0],
    ].flatMap(([x, y, z]) => [
      block([x!, y!, z!], [60, 49, 50], main, 1),
      // Boards with gaps between them, held by a frame and a brace.
      card([x!, y!, z! + 26], 60, 49, () =>
        [
          ...[-32.5, -16.5].map((dy) => path(`M-27 ${dy}H27`, { stroke: main[2], thick: 2.4 })),
          path('M-24 -8L24 -41', { stroke: trim[1], thick: 7, cap: 'butt' }),
          path('M-26.5 -3.5V-45.5H26.5V-3.5Z', { stroke: trim[0], thick: 7 }),
        ].join(''),
      ),
    ]),
  rubble: ({ main, trim }) =>
    Array.from({ length: 12 }, (_, i) =>
      block(
        [((i * 73) % 340) - 170, 0, ((i * 47) % 110) - 55],
        [26 + (i % 3) * 9, 5 + (i % 4) * 3, 24],
        i % 2 ? main : trim,
        2,
      ),
    ),
  orangeBasket: ({ main, trim }) => [
    ...[0, 1, 2, 3, 4].map((i) => drum([0, i * 12, 0], 52 + i * 5, 12, i % 2 ? main : trim, 57 + i * 5)),
    ...along(7, 136).map((x, i) => ball([x, 50 + (i % 2) * 5, 34 - Math.abs(x) * 0.3], 15, spices[0]!)),
    ...along(6, 112).map((x) => ball([x, 62, 8], 15, spices[0]!)),
    ...along(4, 66).map((x) => ball([x, 78, 14], 15, spices[0]!)),
    leaves(24, 98, 22, 13, vine, [], 4),
  ],
  pigeons: () => along(4, 150).map((x, i) => prop('dove', x, 0, i, 32)),
  flock: () => [prop('dove', -40, 14, 0, 30), prop('dove', 0, 30, 0, 26), prop('dove', 34, 6, 0, 34)],
};

/** Beyond the upper edge of the picture. */
const ABOVE = 570;
type Range = readonly [number, number];

/** A sail that rises towards the viewer, so that its stripes can be seen, and sags between its corners. */
function sail([from, to]: Range, [far, near]: Range, high: number, paints: readonly Paint[]): Solid {
  const stripes = 7;
  const low = (share: number) => high - 56 * share * (1 - share);
  const corner = (share: number): [Point, Point] => [
    [from + (to - from) * share, low(share), far],
    [from + (to - from) * share, ABOVE, near],
  ];
  return {
    at: [(from + to) / 2, high - 22, (far + near) / 2],
    size: [to - from, ABOVE - high + 22, near - far],
    draw: (pen) => {
      const spot = (point: Point) =>
        pen
          .to(...point)
          .map((value) => round(value))
          .join(' ');
      return Array.from({ length: stripes }, (_, i) => {
        const [a, b, c] = [i / stripes, (i + 0.5) / stripes, (i + 1) / stripes].map(corner) as [
          [Point, Point],
          [Point, Point],
          [Point, Point],
        ];
        const [light, base, deep] = paints[i % paints.length]!;
        return path(`M${[a[1], a[0], b[0], c[0], c[1]].map(spot).join('L')}Z`, {
          fill: pen.ink.down(mix(base, deep, 0.25), mix(base, light, 0.5)),
        });
      }).join('');
    },
  };
}
