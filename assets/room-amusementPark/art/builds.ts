import type { Paint } from '#assets/rooms/art/paints';
import type { Spot } from '#assets/rooms/art/space';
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
import { box, disc, group, type Ink, oval, path, starPath } from '#tools/art/ui/draw';
import { CABIN_DROP, CABINS, HUB, RADIUS } from './measures';

const bulb: Paint = ['#fffef0', '#fff0b0', '#ffd873'];
const green: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const floss: readonly Paint[] = [
  ['#ffe6f1', '#ffa6cb', '#e56b9f'],
  ['#e6f8ff', '#9fdcf6', '#58a8d2'],
];
const iron: Paint = ['#c3cbe0', '#8c96b8', '#5a638a'];

const light = (x: number, y: number, colour: string, isOld = false): string =>
  (isOld ? '' : disc(x, y, 9, { fill: colour, opacity: 0.34 })) + disc(x, y, 4.4, { fill: colour });

type Spokes = 'star' | 'flower' | 'sun';

const wheelOf = ({ main, trim, accent, isOld }: Kit, spokes: Spokes): string => {
  /** Returns one of `count` places on a circle around the hub. */
  const spot = (i: number, count: number, radius: number): Spot => {
    const angle = (i / count) * 2 * Math.PI;
    return [Math.round(Math.cos(angle) * radius), Math.round(Math.sin(angle) * radius)];
  };
  const arms = Array.from({ length: CABINS }, (_, i) =>
    path(`M0 0L${spot(i, CABINS, RADIUS).join(' ')}`, { stroke: trim[1], thick: 5 }),
  ).join('');
  const inner = {
    star: path(starPath(0, 0, 8, RADIUS * 0.72, RADIUS * 0.34), { stroke: accent[1], thick: 6 }),
    flower: Array.from({ length: 8 }, (_, i) => {
      const [x, y] = spot(i, 8, RADIUS * 0.5);
      return disc(x, y, RADIUS * 0.24, { stroke: accent[1], thick: 6 });
    }).join(''),
    sun: [0.36, 0.62, 0.84]
      .map((share) => disc(0, 0, RADIUS * share, { stroke: accent[1], thick: 5 }))
      .join(''),
  }[spokes];
  return [
    arms,
    inner,
    disc(0, 0, RADIUS, { stroke: main[1], thick: 12 }),
    disc(0, 0, RADIUS - 14, { stroke: main[2], thick: 4 }),
    ...Array.from({ length: 24 }, (_, i) => {
      const [x, y] = spot(i + 0.5, 24, RADIUS);
      return light(x, y, isOld ? main[2] : i % 2 ? accent[0] : bulb[1], isOld);
    }),
    disc(0, 0, 22, { fill: main[1], stroke: trim[0], thick: 5 }),
    path(starPath(0, 0, 5, 14, 6), { fill: accent[0] }),
  ].join('');
};

const stand = ({ trim, main }: Kit): Solid[] => [
  block([0, 0, -6], [230, 16, 60], main, 4),
  card(
    [0, 14, -8],
    200,
    HUB,
    () =>
      path(`M-92 0L0 ${14 - HUB}L92 0M-58 -62H58M-34 -112H34`, { stroke: trim[2], thick: 11 }) +
      path(`M-92 0L0 ${14 - HUB}L92 0`, { stroke: trim[0], thick: 4 }),
  ),
];

/** `lift` is the height of its middle: 0 for the rim that turns. */
const rim =
  (spokes: Spokes, lift = HUB) =>
  (kit: Kit): Solid =>
    card([0, lift, 4], 2 * RADIUS + 30, RADIUS + 16, () => wheelOf(kit, spokes));

const cabinOf = (shape: 'basket' | 'bubble' | 'boat', { main, trim, accent }: Kit, i: number): string => {
  const [paint, other] = i % 2 ? [main, accent] : [accent, main];
  const roof =
    path('M-20 -14Q0 -34 20 -14Z', { fill: other[1] }) + path('M0 -30V-38', { stroke: trim[2], thick: 4 });
  if (shape === 'bubble')
    return (
      path('M0 -28V-36', { stroke: trim[2], thick: 4 }) +
      disc(0, -6, 22, { fill: paint[1] }) +
      disc(0, -10, 15, { fill: '#e4f8ff' }) +
      path('M-21 -2H21', { stroke: other[1], thick: 5 })
    );
  if (shape === 'boat')
    return (
      roof +
      path('M-18 -14V4M18 -14V4', { stroke: trim[1], thick: 3 }) +
      path('M-28 0Q-20 22 0 22Q20 22 28 0Z', { fill: paint[1], stroke: other[0], thick: 3 })
    );
  return (
    roof +
    path('M-17 -14V4M17 -14V4', { stroke: trim[1], thick: 3 }) +
    path('M-21 2H21L15 22H-15Z', { fill: paint[1] }) +
    path('M-20 7H20', { stroke: other[0], thick: 4 })
  );
};

const cabins =
  (shape: 'basket' | 'bubble' | 'boat'): Build =>
  (kit) => [
    card([0, HUB, 8], 2 * RADIUS + 60, RADIUS + 30, () =>
      Array.from({ length: CABINS }, (_, i) => {
        const angle = (i / CABINS) * 2 * Math.PI;
        return group(
          { move: `translate(${Math.cos(angle) * RADIUS} ${Math.sin(angle) * RADIUS + CABIN_DROP})` },
          cabinOf(shape, kit, i),
        );
      }).join(''),
    ),
  ];

/**
 * The strips of cloth that make up a tent's roof, from its tip to its lower edge. Up to 0.58, `bow` makes the
 * roof's sides hollow; above, they bulge.
 */
const gores = (
  ink: Ink,
  width: number,
  height: number,
  count: number,
  { main, accent }: Kit,
  bow: number,
): string =>
  along(count, 2)
    .map((middle, i) => {
      const [from, to] = [middle - 1 / count, middle + 1 / count];
      const edge = (share: number) => `${share * width * bow} ${-height * 0.42} ${share * width} 0`;
      return path(
        `M0 ${-height}Q${edge(from)}L${to * width} 0Q${to * width * bow} ${-height * 0.42} 0 ${-height}Z`,
        {
          fill: i % 2 ? ink.down(main[1], main[2]) : accent[0],
        },
      );
    })
    .join('');

const bigTop =
  (bow: number, masts: number): Build =>
  (kit) => [
    card([0, 0, 0], 300, 250, (ink) =>
      [
        path('M-132 0L-138 -92H138L132 0Z', { fill: ink.across(kit.accent[0], kit.accent[1]) }),
        ...along(9, 268).map((x, i) =>
          i % 2 ? '' : path(`M${x - 15} 0V-92H${x + 15}V0Z`, { fill: ink.down(kit.main[1], kit.main[2]) }),
        ),
        path('M-34 0Q-30 -60 0 -82Q30 -60 34 0Z', { fill: ink.down('#fff0b0', '#f5a94a') }),
        path('M-34 0Q-30 -60 0 -82Q30 -60 34 0', { stroke: kit.trim[1], thick: 6 }),
        group({ move: 'translate(0 -88)' }, gores(ink, 156, 118, 11, kit, bow)),
        ...along(13, 300).map((x, i) =>
          path(`M${x - 12} -92H${x + 12}V-80Q${x} -66 ${x - 12} -80Z`, {
            fill: i % 2 ? kit.main[1] : kit.trim[0],
          }),
        ),
        ...(masts === 1 ? [0] : [-50, 50]).map(
          (x) =>
            path(`M${x} -190V-238`, { stroke: kit.trim[2], thick: 4 }) +
            path(`M${x} -238L${x + 34} -226L${x} -214Z`, { fill: kit.main[1] }),
        ),
      ].join(''),
    ),
  ];

/** What hangs along a tent's lower edge and along both sides of its roof. */
const tentLights =
  (draw: (x: number, y: number, i: number, kit: Kit) => string): Build =>
  (kit) => [
    card([0, 60, 4], 330, 160, () =>
      [
        ...along(14, 300).map((x, i) => draw(x, -26 + ((i % 2) * 2 - 1) * 3, i, kit)),
        ...[-1, 1].flatMap((side) =>
          [1, 2, 3, 4].map((i) => draw(side * i * 28, -150 + i * i * 6.4 + 10, i, kit)),
        ),
      ].join(''),
    ),
  ];

const stall =
  (roof: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [186, 66, 46], kit.main, 4),
    ...along(8, 182).map((x, i) => block([x, 4, 24], [20, 58, 1.5], i % 2 ? kit.accent : kit.main, 3)),
    block([0, 66, 4], [200, 7, 58], kit.trim, 2),
    block([0, 73, -20], [182, 126, 5], [kit.accent[1], kit.accent[2], kit.accent[2]], 1),
    ...[-90, 90].map((x) => block([x, 73, 16], [7, 126, 7], kit.trim, 1)),
    ...moved(roof(kit), [0, 30, 0]),
  ];

const prizes =
  (...names: readonly string[]): Build =>
  () => [
    ...[0, 1].map((row) => block([0, 32 + row * 44, -10], [170, 4, 18], iron, 1)),
    ...along(5, 160).flatMap((x, i) => [
      prop(names[i % names.length]!, x, 36, 0, 34),
      prop(names[(i + 2) % names.length]!, x, 80, 0, 32),
    ]),
  ];

const CAROUSEL_RADIUS = 112;
/** Returns how far below its middle the carousel's near edge is drawn, `x` centimetres from the middle. */
const nearEdge = (x: number): number =>
  Math.sqrt(Math.max(0, CAROUSEL_RADIUS * CAROUSEL_RADIUS - x * x)) * 0.26;
const platform = ({ main, trim, accent }: Kit): Solid[] => [
  drum([0, 0, 0], CAROUSEL_RADIUS + 6, 9, trim),
  drum([0, 9, 0], CAROUSEL_RADIUS, 13, main),
  card([0, 14, 0], 2 * CAROUSEL_RADIUS, 30, () =>
    along(13, 2 * CAROUSEL_RADIUS - 12)
      .map((x, i) => light(x, nearEdge(x) + 4, i % 2 ? accent[0] : bulb[1]))
      .join(''),
  ),
];
const ride =
  (...names: readonly string[]): Build =>
  (kit) => [
    ...platform(kit),
    ...along(4, 170).map((x) => drum([x, 22, 40 - Math.abs(x) * 0.3], 2.4, 120, kit.trim)),
    ...along(4, 170).map((x, i) =>
      prop(names[i % names.length]!, x, 34 + (i % 2) * 14, 44 - Math.abs(x) * 0.3, 58),
    ),
  ];

/** One animal of the turning carousel, on its pole. */
const rider =
  (name: string): Build =>
  ({ trim }) => [drum([0, -14, -4], 2.2, 118, trim), prop(name, 0, 0, 0, 58)];

const canopy =
  (bow: number, height: number): Build =>
  (kit) => [
    drum([0, 142, 0], CAROUSEL_RADIUS + 10, 14, kit.trim),
    card([0, 154, 4], 2 * CAROUSEL_RADIUS + 30, height, (ink) =>
      gores(ink, CAROUSEL_RADIUS + 14, height, 9, kit, bow),
    ),
    card([0, 136, 4], 2 * CAROUSEL_RADIUS + 20, 30, () =>
      along(15, 2 * CAROUSEL_RADIUS + 6)
        .map((x, i) =>
          path(`M${x - 8} ${nearEdge(x) * 0.55 - 12}h16v12q-8 12 -16 0Z`, {
            fill: i % 2 ? kit.main[1] : kit.accent[0],
          }),
        )
        .join(''),
    ),
    ball([0, 150 + height, 6], 9, kit.trim),
  ];

/** The column in the middle of the carousel, with three panels on it. */
const panels =
  (draw: (x: number, kit: Kit, i: number) => string): Build =>
  (kit) => [
    drum([0, 20, -6], 34, 122, kit.main),
    card([0, 26, 28], 70, 110, () =>
      [-20, 0, 20]
        .map(
          (x, i) =>
            path(`M${x - 8} 0V-92Q${x} -106 ${x + 8} -92V0Z`, {
              fill: kit.accent[i % 2]!,
              stroke: kit.trim[1],
              thick: 2.4,
            }) + draw(x, kit, i),
        )
        .join(''),
    ),
  ];

/** The width of each bow in which a garland hangs. */
const BOW = 294;
const garland =
  (draw: (x: number, y: number, i: number, kit: Kit) => string): Build =>
  (kit) => [
    card([0, -60, 0], 1180, 70, () => {
      const spots = Array.from(
        { length: 43 },
        (_, i) => [i * 28 - 2 * BOW, -52 + 34 * Math.sin((((i * 28) % BOW) / BOW) * Math.PI)] as const,
      );
      return (
        path(`M${spots.map(([x, y]) => `${x} ${Math.round(y)}`).join('L')}`, {
          stroke: '#3c3a68',
          thick: 2.6,
        }) + spots.map(([x, y], i) => draw(x, y + 7, i, kit)).join('')
      );
    }),
  ];

const truck =
  (roof: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...[-62, 58].flatMap((x) => [
      card(
        [x, 0, 37],
        50,
        50,
        () => disc(0, -21, 20, { fill: '#3a3540' }) + disc(0, -21, 9, { fill: iron[0] }),
      ),
    ]),
    block([0, 18, 0], [210, 44, 70], kit.main, 8),
    block([8, 60, 0], [186, 84, 68], kit.accent, 7),
    block([-92, 56, 0], [30, 52, 62], kit.main, 8),
    card([22, 78, 36], 130, 54, (ink) =>
      box(-58, -50, 116, 48, 5, { fill: ink.down('#fff6cf', '#f5b95c'), stroke: kit.trim[1], thick: 5 }),
    ),
    block([22, 74, 42], [130, 6, 22], kit.trim, 2),
    ...roof(kit),
  ];

const awning =
  (shape: 'bow' | 'point' | 'flat'): Build =>
  ({ main, trim, accent }) => [
    ...along(9, 146).map((x, i) =>
      card([22 + x, 116, 62], 20, 40, () => {
        const end = { bow: 'Q0 12 -8 0', point: 'L0 10L-8 0', flat: 'L-8 0' }[shape];
        return path(`M-8 -30H8V0${end}Z`, { fill: i % 2 ? accent[0] : main[1] });
      }),
    ),
    ...[-72, 72].map((x) => block([22 + x, 78, 58], [3, 44, 3], trim, 0.5)),
  ];

/** A board of a signpost. It points to the right if `side` is 1. */
const arrow = (y: number, side: 1 | -1, paint: Paint, icon: string): Solid[] => [
  card([0, y, 6], 110, 28, () =>
    path(`M${-38 * side} -25H${30 * side}L${46 * side} -12L${30 * side} 0H${-38 * side}Z`, {
      fill: paint[1],
    }),
  ),
  prop(icon, -6 * side, y + 1, 8, 23),
];

export const builds: Builds = {
  /** The roller coaster behind the whole fair, with three cars on it. */
  coaster: () => [
    card([0, 0, 0], 1500, 360, () => {
      const track = (x: number) =>
        -70 - 120 * Math.sin((x + 760) / 150) ** 2 - 50 * Math.cos((x + 200) / 260);
      const xs = Array.from({ length: 76 }, (_, i) => -750 + i * 20);
      const line = (lift: number) => `M${xs.map((x) => `${x} ${Math.round(track(x) + lift)}`).join('L')}`;
      return [
        ...xs
          .filter((_, i) => i % 3 === 0)
          .map((x) => path(`M${x} 0V${Math.round(track(x))}`, { stroke: '#6a4f92', thick: 4 })),
        ...xs
          .filter((_, i) => i % 6 === 0)
          .map((x) =>
            path(`M${x} 0L${x + 60} ${Math.round(track(x + 60))}M${x + 60} 0L${x} ${Math.round(track(x))}`, {
              stroke: '#5f4788',
              thick: 2.4,
            }),
          ),
        path(line(0), { stroke: '#f7a7b4', thick: 8 }),
        path(line(10), { stroke: '#8a5aa4', thick: 4 }),
        ...xs
          .filter((_, i) => i % 2 === 0)
          .map((x, i) => light(x, track(x) - 7, i % 2 ? '#ffe38a' : '#ffffff')),
        ...[0, 1, 2].map((i) =>
          box(-186 + i * 30, track(-176 + i * 30) - 26, 25, 18, 5, {
            fill: ['#f2705f', '#ffd35c', '#5fc4c0'][i]!,
          }),
        ),
      ].join('');
    }),
  ],
  starWheel: (kit) => [...stand(kit), rim('star')(kit)],
  flowerWheel: (kit) => [...stand(kit), rim('flower')(kit)],
  sunWheel: (kit) => [...stand(kit), rim('sun')(kit)],
  // The turning wheel is put together from the stand, a rim and single cabins: see `content.ts`.
  wheelStand: stand,
  starRim: (kit) => [rim('star', 0)(kit)],
  flowerRim: (kit) => [rim('flower', 0)(kit)],
  sunRim: (kit) => [rim('sun', 0)(kit)],
  baskets: cabins('basket'),
  bubbles: cabins('bubble'),
  boats: cabins('boat'),
  oneBasket: (kit) => [card([0, 0, 0], 60, 40, () => cabinOf('basket', kit, 1))],
  oneBubble: (kit) => [card([0, 0, 0], 60, 40, () => cabinOf('bubble', kit, 1))],
  oneBoat: (kit) => [card([0, 0, 0], 60, 40, () => cabinOf('boat', kit, 1))],
  pointedTop: bigTop(0.36, 1),
  roundTop: bigTop(0.86, 2),
  wavyTop: bigTop(0.56, 2),
  tentBulbs: tentLights((x, y, i, { accent, isOld }) => light(x, y, i % 2 ? accent[0] : bulb[1], isOld)),
  tentStars: tentLights((x, y, i, { main, accent }) =>
    path(starPath(x, y, 5, 11, 5), { fill: i % 2 ? main[0] : accent[0] }),
  ),
  tentFlags: tentLights((x, y, i, { main, accent }) =>
    path(`M${x - 9} ${y}h18l-9 17Z`, { fill: i % 2 ? main[1] : accent[1] }),
  ),
  stripedStall: stall(({ main, trim, accent }) => [
    ...along(9, 208).map((x, i) => block([x, 158, 34], [23, 22, 3], i % 2 ? main : accent, 8)),
    block([0, 172, 8], [208, 12, 62], main, 3),
    block([0, 184, 0], [120, 34, 8], trim, 8),
    card([0, 190, 6], 110, 26, () =>
      [-36, -12, 12, 36]
        .map((x) => disc(x, -11, 8, { fill: '#ffffff' }) + disc(x, -11, 4.6, { fill: '#f2705f' }))
        .join(''),
    ),
  ]),
  starStall: stall(({ main, trim, accent }) => [
    ...[0, 1, 2].map((i) =>
      block([0, 169 + i * 13, 4], [204 - i * 44, 14, 60 - i * 14], i % 2 ? accent : main, 4),
    ),
    card([0, 196, 20], 80, 66, () =>
      path(starPath(0, -30, 5, 32, 15), { fill: trim[0], stroke: accent[1], thick: 3 }),
    ),
    glow([0, 228, 22], 60),
  ]),
  shellStall: stall(({ main, accent }) => [
    card([0, 166, 24], 220, 70, (ink) =>
      gores(ink, 106, 64, 9, { main, trim: main, accent, isOld: false }, 1),
    ),
    ball([0, 226, 26], 9, accent),
  ]),
  bears: prizes('teddy-bear', 'rabbit', 'panda', 'fox'),
  rockets: prizes('rocket', 'robot', 'alien-monster', 'unicorn'),
  fishes: prizes('tropical-fish', 'octopus', 'dolphin', 'penguin'),
  targets: ({ main, accent }) =>
    along(4, 150).map((x, i) =>
      card(
        [x, 10 + (i % 2) * 8, 4],
        30,
        30,
        () =>
          disc(0, -14, 13, { fill: '#ffffff' }) +
          disc(0, -14, 9, { fill: main[1] }) +
          disc(0, -14, 4, { fill: accent[0] }),
      ),
    ),
  ducks: () => along(5, 150).map((x, i) => prop('duck', x, 8 + (i % 2) * 5, 4, 25)),
  balloons: ({ main, accent, trim }) =>
    along(5, 150).map((x, i) => {
      const paint = [main, accent, trim][i % 3]!;
      return card([x, 0, 4], 26, 42, (ink) =>
        [
          path('M0 -12Q-4 -9 0 -6T0 0', { stroke: '#ffffff', thick: 1.8 }),
          path('M0 -17L-4 -11H4Z', { fill: paint[2] }),
          path('M0 -14Q-12 -21 -12 -29A12 12 0 0 1 12 -29Q12 -21 0 -14Z', { fill: ink.down(...paint) }),
          oval(-5, -32, 3, 4.4, { fill: '#ffffff', opacity: 0.6 }),
        ].join(''),
      );
    }),

  horses: ride('carousel-horse', 'unicorn'),
  swans: ride('swan', 'flamingo'),
  fish: ride('dolphin', 'tropical-fish'),
  // The turning carousel is put together from the platform and single animals.
  ridePlatform: platform,
  oneHorse: rider('carousel-horse'),
  oneUnicorn: rider('unicorn'),
  oneSwan: rider('swan'),
  oneFlamingo: rider('flamingo'),
  oneDolphin: rider('dolphin'),
  oneFish: rider('tropical-fish'),
  pointedRoof: canopy(0.38, 82),
  domeRoof: canopy(0.96, 76),
  wavyRoof: canopy(0.64, 66),
  mirrorPanels: panels((x) => path(`M${x - 4} -20L${x + 3} -74`, { stroke: '#ffffff', thick: 3 })),
  starPanels: panels((x, { main }, i) =>
    [-26, -50, -74].map((y) => path(starPath(x, y, 5, 6, 2.6), { fill: main[(i + 1) % 2]! })).join(''),
  ),
  wavePanels: panels((x, { main }) =>
    [-20, -38, -56, -74]
      .map((y) => path(`M${x - 7} ${y}q4 -6 7 0t7 0`, { stroke: main[1], thick: 2.6 }))
      .join(''),
  ),

  bulbs: garland((x, y, i, { main, accent }) => light(x, y, [bulb[1], main[0], accent[0]][i % 3]!)),
  lanterns: garland((x, y, i, { main, accent }) =>
    i % 2
      ? light(x, y, bulb[1])
      : disc(x, y + 8, 20, { fill: accent[0], opacity: 0.22 }) +
        disc(x, y + 8, 11, { fill: i % 4 ? main[1] : accent[1] }) +
        path(`M${x - 10} ${y + 8}h20`, { stroke: '#ffffff', thick: 1.6, opacity: 0.7 }),
  ),
  pennants: garland((x, y, i, { main, trim, accent }) =>
    i % 2
      ? light(x, y, bulb[1])
      : path(`M${x - 11} ${y - 4}h22l-11 24Z`, { fill: [main, accent, trim][((i / 2) % 3) | 0]![1] }),
  ),

  popcornTruck: truck(({ trim }) => [
    prop('popcorn', 40, 142, 10, 72),
    block([-30, 142, 0], [60, 12, 30], trim, 3),
  ]),
  iceTruck: truck(({ trim }) => [
    prop('soft-ice-cream', 40, 140, 10, 78),
    block([-30, 142, 0], [60, 12, 30], trim, 3),
  ]),
  hotDogTruck: truck(({ trim }) => [
    prop('hot-dog', 40, 140, 10, 70),
    block([-30, 142, 0], [60, 12, 30], trim, 3),
  ]),
  bowAwning: awning('bow'),
  pointAwning: awning('point'),
  flatAwning: awning('flat'),
  snacks: () => [
    prop('popcorn', -16, 80, 52, 26),
    prop('hot-dog', 22, 80, 52, 24),
    prop('cup-with-straw', 58, 80, 52, 26),
  ],
  cones: () => [
    prop('ice-cream', -16, 80, 52, 26),
    prop('shaved-ice', 22, 80, 52, 26),
    prop('lollipop', 58, 80, 52, 26),
  ],
  chips: () => [
    prop('french-fries', -16, 80, 52, 26),
    prop('lemon', 22, 80, 52, 22),
    prop('tropical-drink', 58, 80, 52, 26),
  ],

  standTables: ({ main, trim }) =>
    [-56, 56].flatMap((x) => [
      drum([x, 0, 0], 18, 4, trim),
      drum([x, 4, 0], 4, 66, trim),
      drum([x, 68, 0], 34, 6, main),
    ]),
  barrelTables: ({ main, trim }) =>
    [-56, 56].flatMap((x) => [
      drum([x, 0, 0], 22, 34, main, 27),
      drum([x, 34, 0], 27, 34, main, 22),
      ...[14, 50].map((y) => drum([x, y, 0], 26, 4, trim)),
      drum([x, 68, 0], 32, 5, trim),
    ]),
  sailTables: ({ main, trim, accent }) =>
    [-56, 56].flatMap((x) => [
      ...[-24, 24].map((dx) => block([x + dx, 0, 0], [5, 66, 34], trim, 1)),
      block([x, 66, 0], [68, 6, 46], main, 3),
      block([x, 60, 23], [60, 10, 2], accent, 4),
    ]),
  stools: ({ main, trim }) =>
    [-104, 0, 104].flatMap((x, i) => [
      drum([x, 0, 22], 12, 3, trim),
      drum([x, 3, 22], 3, 40, trim),
      drum([x, 42, 22], 15, 7, i % 2 ? trim : main),
    ]),
  crates: ({ main, trim }) =>
    [-104, 0, 104].flatMap((x) => [
      block([x, 0, 24], [34, 36, 32], main, 2),
      block([x, 36, 24], [36, 7, 34], trim, 3),
    ]),
  folding: ({ main, trim }) =>
    [-104, 0, 104].flatMap((x) => [
      card([x, 0, 20], 40, 50, () => path('M-14 0L12 -42M12 0L-14 -42', { stroke: trim[1], thick: 4 })),
      block([x, 40, 22], [34, 6, 28], main, 2),
      ...[-12, 12].map((dx) => block([x + dx, 42, 9], [3, 30, 3], trim, 1)),
      block([x, 62, 10], [34, 16, 4], main, 2),
    ]),
  candyFloss: ({ accent }) =>
    [-56, 56].flatMap((x, i) => [
      drum([x, 0, 0], 9, 5, accent),
      card([x, 4, 2], 36, 46, (ink) => {
        const [light, base, deep] = floss[i]!;
        return [
          path('M-7 -22H7L1 0H-1Z', { fill: '#ffffff', stroke: accent[2], thick: 0.8 }),
          path(
            'M-12 -19Q-21 -21 -17 -29Q-20 -38 -10 -40Q-5 -48 3 -44Q13 -46 14 -37Q21 -32 16 -25Q16 -17 7 -18Q-3 -13 -12 -19Z',
            { fill: ink.slant(light, base, deep) },
          ),
          path('M-11 -25Q0 -19 11 -26M-12 -33Q2 -26 12 -34M-5 -40Q2 -36 8 -40', { stroke: light, thick: 2 }),
        ].join('');
      }),
    ]),
  windmills: ({ main, accent }) =>
    [-56, 56].flatMap((x) => [
      drum([x, 0, 0], 7, 12, accent),
      card(
        [x, 10, 2],
        40,
        40,
        () =>
          path('M0 0V-20', { stroke: accent[2], thick: 3 }) +
          [0, 90, 180, 270]
            .map((turn) =>
              path('M0 0Q14 -2 12 -14Q2 -12 0 0Z', {
                fill: turn % 180 ? main[1] : accent[1],
                move: `translate(0 -22) rotate(${turn})`,
              }),
            )
            .join(''),
      ),
    ]),
  lemonAndShell: () => [-56, 56].flatMap((x, i) => [prop(i ? 'spiral-shell' : 'lemon', x, 0, 4, 26)]),

  lampPosts: ({ main, trim, accent, isOld }) =>
    [-182, 182].flatMap((x) => [
      drum([x, 0, 0], 12, 10, trim),
      drum([x, 10, 0], 3.4, 140, trim),
      ball([x, 146, 0], 15, isOld ? main : bulb),
      drum([x, 172, 0], 17, 8, accent, 3),
      ...(isOld ? [] : [glow([x, 160, 4], 70)]),
    ]),
  candyCanes: ({ main, accent, isOld }) =>
    [-182, 182].flatMap((x) => [
      card(
        [x, 0, 0],
        60,
        180,
        () =>
          path('M0 0V-140Q0 -170 22 -170Q42 -168 42 -146', { stroke: accent[0], thick: 12 }) +
          path('M0 0V-140Q0 -170 22 -170Q42 -168 42 -146', { stroke: main[1], thick: 12, dash: '9 14' }),
      ),
      ball([x + 42, 118, 4], 13, isOld ? main : bulb),
      ...(isOld ? [] : [glow([x + 42, 130, 6], 66)]),
    ]),
  anchorLamps: ({ main, trim, isOld }) =>
    [-182, 182].flatMap((x) => [
      block([x, 0, 0], [14, 140, 14], trim, 2),
      block([x + 14, 132, 0], [40, 7, 7], trim, 1),
      drum([x + 28, 98, 0], 11, 28, isOld ? main : bulb),
      drum([x + 28, 126, 0], 14, 7, main, 5),
      ...(isOld ? [] : [glow([x + 28, 112, 4], 64)]),
    ]),
  clown: ({ main, trim, accent }) => [
    drum([0, 0, 0], 34, 24, main, 28),
    prop('clown-face', 0, 24, 4, 60),
    ball([44, 0, 12], 14, accent),
    ball([-42, 0, 16], 11, trim),
  ],
  fortune: ({ main, trim }) => [
    block([0, 0, 0], [70, 60, 46], main, 4),
    block([0, 60, 0], [78, 8, 52], trim, 3),
    prop('crystal-ball', 0, 66, 6, 44),
    glow([0, 90, 10], 46, '#d8b8ff'),
  ],
  pirate: ({ main, trim }) => [
    drum([0, 0, 0], 30, 30, main, 34),
    drum([0, 14, 0], 34, 5, trim),
    prop('parrot', 0, 30, 4, 64),
    prop('coin', 34, 0, 18, 24),
  ],
  tubs: ({ main, accent, isOld }) =>
    [-62, 0, 62].flatMap((x, i) => [
      drum([x, 0, 0], 20, 22, i % 2 ? accent : main, 26),
      leaves(x, 16, 4, 28, green, isOld ? [] : [accent[0], main[0], '#ffffff'], i),
    ]),
  roundBed: ({ main, accent, isOld }) => [
    drum([0, 0, 0], 66, 12, accent),
    ...[-24, 4, 32].flatMap((z, row) =>
      along(5 - (row % 2), 96 - Math.abs(z - 4) * 0.8).map((x, i) =>
        leaves(x, 10, z, 17, green, isOld ? [] : [main[0], main[1], main[0]], i + row),
      ),
    ),
  ],
  boatBed: ({ main, trim, accent, isOld }) => [
    ...[-34, 34].map((x) => block([x, 0, 14], [10, 18, 26], trim, 2)),
    card([0, 13, 20], 200, 40, (ink) =>
      path('M-92 -34Q0 -20 92 -34Q76 0 50 0H-50Q-76 0 -92 -34Z', {
        fill: ink.down(...main),
        stroke: trim[0],
        thick: 4,
      }),
    ),
    ...along(6, 140).map((x, i) => leaves(x, 35, 4, 22, green, isOld ? [] : [accent[0], '#ffffff'], i)),
  ],
  arrows: ({ main, trim, accent }) => [
    drum([0, 0, 0], 12, 6, trim),
    drum([0, 6, 0], 4, 176, trim),
    ...arrow(92, 1, main, 'ferris-wheel'),
    ...arrow(122, -1, accent, 'circus-tent'),
    ...arrow(152, 1, trim, 'carousel-horse'),
  ],
  bigHand: ({ main, trim }) => [
    drum([0, 0, 0], 14, 7, trim),
    drum([0, 7, 0], 4, 100, trim),
    block([0, 104, 0], [86, 66, 6], main, 9),
    prop('rightwards-hand', 0, 110, 6, 52),
    ...along(5, 80).map((x) => ball([x, 164, 4], 4, bulb)),
  ],
  wheelSign: ({ main, trim, accent }) => [
    drum([0, 0, 0], 12, 6, trim),
    drum([0, 6, 0], 4, 128, trim),
    ...arrow(66, -1, main, 'circus-tent'),
    ...arrow(96, 1, accent, 'hot-dog'),
    card(
      [0, 126, 4],
      60,
      56,
      () =>
        disc(0, -28, 20, { stroke: main[1], thick: 6 }) +
        path('M0 -54V-2M-26 -28H26M-18 -46L18 -10M18 -46L-18 -10', { stroke: trim[0], thick: 3 }) +
        disc(0, -28, 6, { fill: accent[1] }),
    ),
  ],

  motor: ({ main, trim }) => [
    block([0, 0, 0], [70, 44, 50], main, 5),
    drum([24, 44, 0], 8, 26, trim),
    card([-8, 36, 10], 90, 70, (ink) =>
      [0, 1, 2]
        .map((i) =>
          disc(28 + i * 8, -30 - i * 15, 12 + i * 5, { fill: ink.round('#6a6274/0.7', '#6a6274/0') }),
        )
        .join(''),
    ),
    prop('gear', -22, 0, 30, 40),
  ],
  trash: () => [
    prop('soft-ice-cream', -30, 0, 8, 20),
    prop('newspaper', 4, 0, 4, 30),
    prop('canned-food', 34, 0, 12, 22),
    prop('banana', -6, 0, 22, 20),
  ],
  weeds: () =>
    [-70, -30, 14, 58].map((x, i) =>
      leaves(x, 0, i * 3, 24 + (i % 2) * 14, ['#a8c06a', '#748f48', '#4d6638'], ['#ffe27a'], i),
    ),
  oldTent: ({ main, trim }) => [
    card(
      [0, 0, 0],
      280,
      180,
      (ink) =>
        path('M-130 0Q-96 -54 -70 -110Q-30 -96 -10 -132Q24 -80 70 -92Q96 -40 130 0Z', {
          fill: ink.down(...main),
        }) +
        path('M-90 0Q-60 -50 -50 -98M-20 0Q-12 -70 -8 -124M50 0Q52 -50 64 -90', {
          stroke: trim[1],
          thick: 8,
        }) +
        path('M20 0L34 -40L52 0Z', { fill: '#4a3e48' }),
    ),
  ],
  stones: () =>
    [-60, -16, 30, 66].map((x, i) =>
      ball([x, -4, i * 5], 13 + (i % 2) * 8, ['#ece5dc', '#cfc5bb', '#9c9093'], 0.7),
    ),
  poles: ({ trim }) => [
    ...[-130, -50, 50, 130].map((x) => drum([x, 0, 0], 5, Math.abs(x) > 100 ? 92 : 190, trim)),
    card([0, 90, 0], 280, 100, () => path('M-130 0L-50 -98H50L130 0', { stroke: '#d9b273', thick: 3 })),
  ],
  sadHorses: ({ main }) => [
    drum([0, 0, 0], 46, 3, main),
    prop('carousel-horse', -20, 2, 4, 50),
    prop('carousel-horse', 26, 2, 12, 46),
    leaves(0, 0, 20, 18, ['#a8c06a', '#748f48', '#4d6638'], [], 2),
  ],
  barrier: ({ main, trim }) => [
    ...[-70, 0, 70].map((x) => drum([x, 0, 0], 9, 100, main, 7)),
    ...[-70, 0, 70].map((x) => ball([x, 98, 0], 13, trim)),
    card([0, 52, 8], 240, 50, () =>
      path('M-110 -40Q-70 -6 -34 -38Q0 -6 36 -38Q70 -6 110 -40', { stroke: main[0], thick: 13 }),
    ),
  ],
  burst: ({ main, accent }) => [
    card([0, -90, 0], 190, 180, () =>
      Array.from({ length: 18 }, (_, i) => {
        const a = (i / 18) * 2 * Math.PI;
        const far = i % 2 ? 84 : 60;
        return (
          path(
            `M${Math.cos(a) * 18} ${-90 + Math.sin(a) * 18}L${Math.cos(a) * far} ${-90 + Math.sin(a) * far}`,
            { stroke: i % 2 ? main[0] : accent[0], thick: 4.4 },
          ) + disc(Math.cos(a) * far, -90 + Math.sin(a) * far, 4.6, { fill: '#ffffff' })
        );
      }).join(''),
    ),
  ],
};
