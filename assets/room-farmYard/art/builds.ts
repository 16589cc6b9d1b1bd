import type { Paint } from '#assets/rooms/art/paints';
import { bale, straw } from '#tools/art/rooms/builds/hay';
import {
  along,
  type Build,
  type Builds,
  ball,
  block,
  card,
  drum,
  glow,
  heaped,
  type Kit,
  legs,
  moved,
  prop,
  type Solid,
  withoutShadow,
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { seats } from '#tools/art/rooms/builds/seats';
import { tables } from '#tools/art/rooms/builds/tables';
import { wheel } from '#tools/art/rooms/builds/vehicles';
import { box, disc, group, type Ink, oval, path } from '#tools/art/ui/draw';

const wood: Paint = ['#8c6a48', '#6b4c33', '#4c3424'];
const leaf: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];

/** Outlines of the gable, which every roof follows, and of the whole front, which every wall fills. */
const GABLE = 'L-172 -258L0 -326L172 -258L215 -168';
const FRONT = `M-215 0V-168${GABLE}V0Z`;
/** Returns the outline of a roof, which sticks out at both sides. Its lower ends are at `y`. */
const eaves = (y: number): string => `M-232 ${y}${GABLE.replace('L215 -168', `L232 ${y}`)}`;

/** A heap of hay with loose stalks. */
const hay = (width: number, height: number, ink: Ink): string =>
  path(`M${-width / 2} 4Q${-width * 0.4} ${-height} 0 ${-height}T${width / 2} 4Z`, {
    fill: ink.down(straw[0], straw[1]),
  }) +
  Array.from({ length: 22 }, (_, i) => {
    const x = ((i * 37) % 90) / 100 - 0.45;
    const top = height * (1 - 3 * x * x);
    return path(`M${x * width} ${-top * (0.2 + (i % 4) * 0.2)}l${(i % 5) * 4 - 8} -9`, {
      stroke: straw[i % 2 ? 0 : 2],
      thick: 2,
    });
  }).join('');

/** What lies in a trough that is 35 high. */
const fodder: Solid[] = [
  card([0, 35, 2], 100, 26, (ink) => hay(100, 24, ink)),
  prop('ear-of-corn', -22, 38, 8, 22),
  prop('carrot', 16, 37, 9, 22),
];

const barn =
  (draw: (kit: Kit, ink: Ink) => string, more: (kit: Kit) => Solid[] = () => []): Build =>
  (kit) => [
    block([0, 0, 0], [430, 168, 60], kit.main, 1),
    card([0, 0, 32], 430, 326, (ink) =>
      group(
        { clip: ink.clip(`<path d="${FRONT}"/>`) },
        box(-215, -330, 430, 330, 0, { fill: ink.down(kit.main[0], kit.main[1]) }),
        draw(kit, ink),
      ),
    ),
    ...more(kit),
  ];

const loft = (kit: Kit, isRound: boolean): string => {
  const dark = kit.isOld ? kit.trim[2] : '#6b3f3a';
  const shape = isRound ? 'M-34 -196V-238A34 34 0 0 1 34 -238V-196Z' : 'M-36 -196V-262H36V-196Z';
  return (
    path(shape, { fill: dark, stroke: kit.trim[0], thick: 11 }) +
    (kit.isOld ? '' : path('M-30 -198Q-18 -226 0 -214Q18 -232 30 -198Z', { fill: straw[1] }))
  );
};

const roof =
  (thick: number, draw: (kit: Kit, ink: Ink) => string, top: (kit: Kit) => Solid[] = () => []): Build =>
  (kit) => [
    // The end of the ridge beam.
    block([0, 300, 0], [24, 20, 56], kit.main, 2),
    card([0, 0, 38], 480, 350, (ink) =>
      [
        path(eaves(-152), {
          stroke: kit.main[2],
          thick: thick + 7,
        }),
        path(eaves(-156), {
          stroke: ink.down(kit.main[0], kit.main[1]),
          thick,
        }),
        draw(kit, ink),
      ].join(''),
    ),
    ...top(kit),
  ];

const doorway = (kit: Kit, ink: Ink, halfDoor: (side: number) => string): string =>
  box(-78, -146, 156, 146, 3, { fill: kit.trim[1] }) +
  box(-68, -136, 136, 136, 0, { fill: ink.down('#5a3a3c', '#7a4b3c') }) +
  halfDoor(-1) +
  halfDoor(1);

const doors =
  (draw: (kit: Kit, side: number) => string): Build =>
  (kit) => [
    card([0, 0, 44], 170, 150, (ink) => doorway(kit, ink, (side) => draw(kit, side))),
    block([0, 0, 54], [164, 4, 22], kit.trim, 1),
  ];

const tractorBody = (kit: Kit): Solid[] => [
  block([34, 44, 0], [96, 44, 46], kit.main, 7),
  block([-38, 34, 0], [70, 34, 52], kit.main, 6),
  ...[0, 1, 2].map((i) => block([58 - i * 14, 56, 24], [6, 20, 1.5], kit.trim, 1)),
  ball([84, 56, 12], 7, ['#fffbe0', '#ffe89a', '#f2bc55']),
  drum([46, 86, -8], 3.4, 38, kit.trim),
  drum([46, 122, -8], 4.6, 6, kit.accent),
];

/** Drawn as an old one, because the new one has something on it: here the player chooses the treats. */
const farmTable = (kit: Kit) => tables['table/round']({ ...kit, isOld: true });

const twoSeats =
  (kind: keyof typeof seats): Build =>
  (kit) =>
    [-1, 1].flatMap((side) =>
      moved(seats[kind]!(kit), [side * 74, 0, 0], { faces: side < 0 ? 'right' : 'left' }),
    );

const alongFence = (count: number, make: (x: number, i: number) => Solid[]): Solid[] =>
  along(count, 840).flatMap(make);

const henhouse =
  (top: (kit: Kit) => Solid[], bird: string): Build =>
  (kit) => [
    ...legs(120, 70, 26, kit.trim, 7),
    block([0, 24, 0], [130, 66, 78], kit.main, 3),
    ...along(7, 126).map((x) => block([x, 27, 39], [2, 60, 1], kit.trim, 0.4)),
    card([-26, 34, 42], 40, 48, () =>
      path('M-17 0V-24A17 17 0 0 1 17 -24V0Z', { fill: '#5a3a3c', stroke: kit.accent[0], thick: 6 }),
    ),
    block([34, 44, 40], [38, 28, 2], kit.isOld ? kit.trim : ['#fff6cf', '#ffe39a', '#ecb55c'], 2),
    block([34, 56, 42], [38, 3, 1], kit.accent, 0.4),
    ...[0, 1, 2, 3].map((i) => block([-26, 18 - i * 6, 50 + i * 10], [28, 3, 9], kit.accent, 1)),
    ...top(kit),
    ...(kit.isOld ? [] : [prop(bird, -26, 36, 48, 34)]),
  ];

const oldPost = (x: number, lean: number, trim: Paint): Solid =>
  card([x, 0, 0], 30, 84, () =>
    path('M-5 0L-6 -74L0 -80L6 -74L5 0Z', { fill: trim[1], move: `rotate(${lean})` }),
  );

const grassBlades = (width: number, height: number, fill: string, seed: number): string =>
  Array.from({ length: Math.round(width / 5) }, (_, i) => {
    const x = -width / 2 + i * 5;
    const tall = height * (0.55 + ((i * 37 + seed * 13) % 45) / 100);
    const foot = `${x} ${(i * 7 + seed) % 9}`;
    return path(
      `M${foot}Q${x + ((i * 7) % 9) - 9} ${-tall * 0.5} ${x + ((i * 11) % 17) - 8} ${-tall}Q${x + 8} ${-tall * 0.4} ${foot}Z`,
      {
        fill,
      },
    );
  }).join('');

export const builds: Builds = {
  plankWalls: barn(
    (kit) =>
      along(20, 430)
        .map((x) => path(`M${x} 0V-330`, { stroke: kit.main[2], thick: 1.6, opacity: 0.6 }))
        .join('') +
      path('M-215 -168H215M-209 0V-168M209 0V-168', { stroke: kit.trim[0], thick: 12 }) +
      path(
        'M-200 -8L-96 -158M-96 -8L-200 -158M200 -8L96 -158M96 -8L200 -158M-200 -8H-96M96 -8H200M-90 0V-164M90 0V-164',
        {
          stroke: kit.trim[0],
          thick: 8,
        },
      ) +
      loft(kit, false),
  ),
  stoneWalls: barn(
    (kit, ink) =>
      Array.from({ length: 78 }, (_, i) => {
        const row = Math.floor(i / 13);
        return box(-214 + (i % 13) * 34 + (row % 2) * 14 - 8, -28 - row * 28, 30, 24, 7, {
          fill: (i * 5 + row) % 4 ? kit.trim[0] : kit.trim[1],
        });
      }).join('') +
      path('M-215 -168H215M0 -168V-330M-120 -168V-290M120 -168V-290M-120 -168L0 -300L120 -168', {
        stroke: kit.accent[1],
        thick: 11,
      }) +
      box(-190, -110, 60, 46, 4, { fill: ink.down('#fff6cf', '#ffd98a'), stroke: kit.accent[1], thick: 8 }) +
      loft(kit, true),
  ),
  logWalls: barn(
    (kit) =>
      along(15, 326)
        .map((y) => path(`M-215 ${y - 163}H215`, { stroke: kit.main[2], thick: 3, opacity: 0.7 }))
        .join('') +
      path('M-215 -168H215', { stroke: kit.accent[1], thick: 14 }) +
      along(9, 400)
        .map((x) => disc(x, -168, 4.5, { fill: kit.trim[0] }))
        .join('') +
      path('M-176 -60V-106A26 26 0 0 1 -124 -106V-60Z', {
        fill: '#fff0b8',
        stroke: kit.trim[0],
        thick: 9,
      }) +
      path('M-150 -60V-130M-176 -92H-124', { stroke: kit.trim[0], thick: 4 }) +
      loft(kit, true),
    (kit) =>
      kit.isOld
        ? []
        : [-168, -150, -132].map((x, i) => leaves(x, 42, 40, 13, leaf, ['#ff8f7a', '#fff3c0'], i)),
  ),
  shingles: roof(
    30,
    (kit) =>
      path(eaves(-156), {
        stroke: kit.main[2],
        thick: 26,
        dash: '2.5 15',
        opacity: 0.8,
      }),
    (kit) => [
      block([0, 332, 20], [44, 34, 36], kit.accent, 2),
      block([0, 340, 39], [24, 18, 2], kit.main, 1),
      ...[0, 1, 2].map((i) => block([0, 366 + i * 7, 20], [56 - i * 18, 8, 44], kit.main, 2)),
    ],
  ),
  thatch: roof(
    52,
    (kit) =>
      path(eaves(-156), {
        stroke: kit.main[2],
        thick: 46,
        dash: '1.6 7',
        opacity: 0.45,
      }) + path('M-40 -346Q0 -372 40 -346', { stroke: kit.accent[1], thick: 14 }),
  ),
  tin: roof(
    26,
    (kit) =>
      path(eaves(-156), {
        stroke: kit.accent[0],
        thick: 7,
      }) + [-1, 1].map((side) => disc(side * 232, -152, 12, { fill: kit.accent[1] })).join(''),
    (kit) => [drum([0, 330, 20], 13, 26, kit.main), ball([0, 354, 20], 20, kit.accent, 0.8)],
  ),
  crossDoors: doors((kit, side) =>
    group(
      { move: `translate(${side * 101} 0)` },
      box(-34, -138, 68, 136, 2, { fill: kit.main[1], stroke: kit.trim[0], thick: 8 }),
      path('M-30 -6L30 -132M30 -6L-30 -132M-32 -69H32', { stroke: kit.trim[0], thick: 7 }),
    ),
  ),
  heartDoors: doors((kit, side) =>
    group(
      { move: `translate(${side * 35} 0)` },
      box(-33, -136, 65, 136, 2, { fill: kit.main[1], stroke: kit.main[2], thick: 3 }),
      path('M-11 -136V0M11 -136V0', { stroke: kit.main[2], thick: 1.8 }),
      path('M-32 -30H32M-32 -112H32', { stroke: kit.trim[0], thick: 9 }),
      path('M0 -58C-24 -74 -18 -92 -6 -90Q0 -88 0 -82Q0 -88 6 -90C18 -92 24 -74 0 -58Z', {
        fill: kit.accent[0],
      }),
    ),
  ),
  dutchDoors: doors((kit, side) =>
    group(
      { move: `translate(${side * 35} 0)` },
      box(-33, -66, 65, 66, 2, { fill: kit.main[1], stroke: kit.main[2], thick: 3 }),
      path('M-28 -8L28 -58M28 -8L-28 -58', { stroke: kit.trim[0], thick: 6 }),
      box(side < 0 ? -62 : 30, -136, 32, 66, 2, { fill: kit.main[0], stroke: kit.main[2], thick: 3 }),
      path('M-33 -66H32', { stroke: kit.trim[0], thick: 8 }),
    ),
  ),
  classicTractor: (kit) => [
    ...tractorBody(kit),
    ...[-1, 1].map((side) => block([-44, 66, side * 20], [4, 76, 4], kit.trim)),
    block([-40, 140, 0], [76, 7, 64], kit.accent, 3),
    block([-52, 66, 0], [26, 24, 30], kit.trim, 5),
    wheel([-42, 0, 34], 40, kit.accent, 6),
    wheel([62, 0, 30], 25, kit.accent, 5),
  ],
  cabinTractor: (kit) => [
    ...tractorBody(kit),
    block([-38, 66, 0], [66, 66, 50], kit.main, 4),
    block([-38, 78, 25], [50, 44, 2], ['#e3f8fb', '#a9dcee', '#7bb9d6'], 3),
    block([-38, 130, 0], [80, 9, 62], kit.accent, 4),
    block([-86, 18, 0], [30, 10, 40], kit.trim, 2),
    wheel([-42, 0, 34], 40, kit.trim, 0),
    wheel([62, 0, 30], 25, kit.trim, 0),
  ],
  steamTractor: (kit) => [
    drum([70, 60, 0], 23, 30, kit.trim, 23),
    block([26, 46, 0], [112, 42, 44], kit.main, 12),
    ...[-10, 24].flatMap((x) => [
      block([x, 50, 22], [6, 34, 1], kit.accent, 0.5),
      block([x, 88, 0], [6, 1, 34], kit.accent, 0.5),
    ]),
    block([-46, 36, 0], [56, 44, 56], kit.main, 4),
    drum([70, 88, 0], 8, 46, kit.trim, 12),
    drum([70, 132, 0], 15, 6, kit.accent),
    ...[-1, 1].flatMap((side) => [-68, -24].map((x) => block([x, 78, side * 24], [4, 58, 4], kit.trim))),
    block([-46, 134, 0], [76, 8, 68], kit.accent, 4),
    wheel([-46, 0, 34], 42, kit.accent, 10, kit.trim),
    wheel([58, 0, 30], 26, kit.accent, 8, kit.trim),
  ],
  patchedScarecrow: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [8, 150, 8], trim, 2),
    block([0, 106, 0], [126, 7, 7], trim, 2),
    drum([0, 62, 0], 28, 52, main, 21),
    ...[-1, 1].map((side) => block([side * 36, 99, 0], [42, 18, 16], main, 5)),
    block([-8, 74, 24], [15, 15, 2], accent, 1),
    ball([0, 118, 0], 19, ['#ffeccb', '#f2cf94', '#c59a58'], 1.05),
    card(
      [0, 128, 20],
      30,
      20,
      () =>
        path('M-8 -14v.1M8 -14v.1', { stroke: '#5a3a3c', thick: 6 }) +
        path('M-9 -4Q0 4 9 -4', { stroke: '#5a3a3c', thick: 3 }),
    ),
    drum([0, 148, 0], 33, 4, straw),
    drum([0, 152, 0], 19, 22, straw, 11),
    drum([0, 152, 0], 19.6, 6, accent, 18),
    ...[-60, 60].map((x) => ball([x, 98, 2], 9, straw)),
    ...(isOld ? [] : [prop('bird', 54, 112, 6, 25)]),
  ],
  pumpkinScarecrow: ({ main, trim, accent }) => [
    block([0, 0, 0], [8, 130, 8], trim, 2),
    block([0, 100, 0], [130, 7, 7], trim, 2),
    block([0, 48, 0], [52, 64, 22], main, 8),
    ...[-1, 1].map((side) => block([side * 42, 94, 0], [46, 18, 16], main, 5)),
    ...[62, 78, 94].map((y) => ball([0, y, 12], 3, accent)),
    prop('jack-o-lantern', 0, 110, 8, 52),
    drum([0, 156, 6], 24, 4, trim),
    drum([0, 160, 6], 15, 26, trim, 14),
    drum([0, 160, 6], 15.6, 6, accent),
  ],
  ladyScarecrow: ({ main, trim, accent }) => [
    block([0, 0, 0], [8, 60, 8], trim, 2),
    block([0, 106, 0], [122, 7, 7], trim, 2),
    drum([0, 30, 0], 46, 50, main, 22),
    drum([0, 30, 0], 47.5, 8, accent, 44),
    drum([0, 80, 0], 17, 34, main, 20),
    ...[-1, 1].map((side) => ball([side * 30, 98, 0], 12, accent, 0.9)),
    ball([0, 116, 0], 18, ['#ffeccb', '#f2cf94', '#c59a58'], 1.05),
    card(
      [0, 126, 20],
      30,
      20,
      () =>
        path('M-8 -13v.1M8 -13v.1', { stroke: '#5a3a3c', thick: 6 }) +
        oval(0, -2, 4.5, 3, { fill: '#e0607a' }),
    ),
    ...[-1, 1].map((side) => drum([side * 21, 106, 4], 4, 32, straw)),
    drum([0, 144, 0], 38, 4, accent),
    ball([0, 146, 0], 19, accent, 0.8),
    prop('sunflower', 16, 144, 18, 22),
  ],
  railFence: ({ main, trim }) => [
    ...[26, 54, 80].map((y) => block([0, y, -2], [840, 8, 4], main, 2)),
    ...alongFence(8, (x) => [
      block([x, 0, 3], [12, 98, 9], trim, 3),
      block([x, 96, 3], [17, 5, 14], main, 2),
    ]),
  ],
  pointedFence: ({ main, trim, accent }) => [
    ...[20, 62].map((y) => block([0, y, -3], [840, 7, 3], trim)),
    ...alongFence(42, (x, i) => [
      block([x, 0, 0], [15, 76 + Math.abs(3 - (i % 6)) * 5, 3], i % 6 === 3 ? accent : main, 4),
    ]),
  ],
  wattleFence: ({ main, trim, accent }) => [
    ...Array.from({ length: 7 }, (_, row) => row).flatMap((row) =>
      alongFence(14, (x, i) => [block([x, 6 + row * 11, (i + row) % 2 ? 3 : -3], [61, 10, 5], main, 4)]),
    ),
    ...alongFence(15, (x) => [drum([x, 0, 0], 4, 96, trim, 3)]),
    ...[-300, -60, 250].flatMap((x, i) => [
      drum([x, 76, 6], 11, 20, accent, 14),
      prop(['sunflower', 'tulip', 'hibiscus'][i]!, x, 90, 8, 34),
    ]),
  ],
  plainHouse: henhouse(
    ({ accent }) => [0, 1, 2].map((i) => block([0, 90 + i * 13, 0], [146 - i * 48, 14, 92], accent, 2)),
    'chicken',
  ),
  wagonHouse: henhouse(
    ({ main, accent, trim }) => [
      ...[0, 1, 2].map((i) =>
        block([0, 89 + i * 10, 0], [144 - i * i * 18, 11, 90], i === 2 ? main : accent, 5),
      ),
      wheel([-48, 0, 44], 17, accent, 6, trim),
      wheel([48, 0, 44], 17, accent, 6, trim),
    ],
    'rooster',
  ),
  towerHouse: henhouse(
    ({ main, accent, trim }) => [
      block([0, 90, 0], [142, 8, 88], accent, 3),
      block([30, 97, 0], [52, 36, 50], main, 3),
      ...[0, 1, 2].map((i) => block([30, 133 + i * 9, 0], [66 - i * 22, 10, 60], accent, 2)),
      ball([30, 108, 26], 7, trim),
      ...[-54, -34, -14].map((x, i) => leaves(x, 92, 20, 15, leaf, ['#ff8f7a'], i)),
    ],
    'hatching-chick',
  ),
  woodTrough: ({ main, trim, isOld }) => [
    ...[-38, 38].map((x) =>
      card([x, 0, 15], 32, 34, () => path('M-13 0L13 -32M13 0L-13 -32', { stroke: trim[1], thick: 6 })),
    ),
    block([0, 15, 0], [112, 20, 36], main, 1),
    block([0, 24, 18], [112, 1.4, 1], trim, 0.5),
    block([0, 35, 0], [102, 0.6, 27], wood, 0.3),
    ...(isOld ? [] : fodder),
  ],
  bathTrough: ({ main, trim, accent, isOld }) => [
    ...[-30, 30].map((x) => ball([x, 0, 14], 8, accent)),
    block([0, 8, 0], [62, 24, 30], main, 8),
    withoutShadow(
      card([0, 9, 16], 114, 28, (ink) =>
        path('M-55 -27H55Q52 -2 30 0H-30Q-52 -2 -55 -27Z', { fill: ink.down(...main) }),
      ),
    ),
    block([0, 32, 0], [114, 4, 38], accent, 2),
    block([0, 36, 0], [102, 0.6, 28], trim, 0.3),
    prop(':faucet', -50, 34, 4, 24),
    ...(isOld ? [] : fodder),
  ],
  barrowTrough: ({ main, trim, accent, isOld }) => [
    ...[-66, -58].map((x, i) => block([x - 2, 22 + i * 2, 14 - i * 28], [50, 5, 5], trim, 2)),
    block([4, 14, 0], [84, 24, 42], main, 5),
    block([4, 37, 0], [78, isOld ? 1 : 6, 36], isOld ? trim : straw, 3),
    wheel([40, 0, 24], 15, accent, 5),
    block([-30, 0, 18], [5, 16, 5], trim),
  ],
  stepLadder: ({ main, trim }) => [
    ...[-1, 1].flatMap((side) => [
      block([side * 24, 0, 12], [6, 164, 6], main, 1),
      block([side * 24, 0, -26], [5, 156, 5], trim, 1),
    ]),
    ...along(6, 156).map((y) => block([0, 76 + y, 14], [46, 5, 10], trim, 1)),
    block([0, 162, -4], [60, 6, 40], main, 2),
  ],
  orchardLadder: ({ main, trim }) => [
    card([0, 0, 0], 80, 200, () =>
      [
        path('M-32 0L-8 -196M32 0L8 -196', { stroke: main[1], thick: 8 }),
        ...along(8, 176).map((y) => {
          const half = 30 - ((y + 92) / 176) * 20;
          return path(`M${-half} ${-y - 98}H${half}`, { stroke: trim[0], thick: 6 });
        }),
      ].join(''),
    ),
  ],
  boxSteps: ({ main, trim, accent }) => [
    ...[0, 1, 2, 3].map((i) => block([0, 0, 30 - i * 20], [62, 28 + i * 28, 20], i % 2 ? main : accent, 2)),
    ...[-1, 1].flatMap((side) => [
      block([side * 34, 0, -34], [6, 164, 6], trim, 2),
      block([side * 34, 0, 36], [6, 84, 6], trim, 2),
    ]),
    block([0, 158, -34], [76, 7, 8], trim, 2),
  ],
  roundTable: farmTable,
  barrelTable: ({ main, trim, accent }) => [
    drum([0, 0, 0], 30, 36, main, 36),
    drum([0, 36, 0], 36, 34, main, 30),
    ...[10, 32, 56].map((y, i) => drum([0, y, 0], [33.5, 37, 34][i]!, 5, accent)),
    drum([0, 70, 0], 46, 5, trim),
  ],
  spoolTable: ({ main, trim }) => [
    drum([0, 0, 0], 44, 8, main),
    drum([0, 8, 0], 20, 60, trim),
    drum([0, 67, 0], 50, 8, main),
    drum([0, 75, 0], 9, 0.6, trim),
  ],
  woodenChairs: twoSeats('chair/wooden'),
  baleChairs: ({ accent }) =>
    [-74, 74].flatMap((x) => [
      bale([x, 0, 0], [58, 40, 50], accent),
      block([x, 41, 0], [50, 6, 44], accent, 3),
    ]),
  ironChairs: twoSeats('chair/iron'),
  pie: ({ main }) => [
    drum([0, 0, 0], 21, 3, main),
    prop('pie', -4, 2, 2, 27),
    prop('glass-of-milk', 25, 0, 6, 21),
    prop('red-apple', -27, 0, 8, 13),
  ],
  corn: ({ main }) => [
    drum([0, 0, 0], 23, 3, main),
    prop('ear-of-corn', -10, 2, 2, 27),
    prop('bread', 15, 2, 0, 24),
    prop('cheese-wedge', 4, 2, 14, 17),
  ],
  honey: ({ main }) => [
    drum([0, 0, 0], 22, 3, main),
    prop('honey-pot', -13, 2, 2, 27),
    prop('pancakes', 13, 2, 4, 25),
    prop('honeybee', 10, 30, 8, 14),
  ],

  silo: ({ main, trim, accent }) => [
    drum([0, 0, 0], 62, 14, trim),
    ...along(5, 290).flatMap((y) => [
      drum([0, 130 + y, 0], 56, 54, main),
      drum([0, 184 + y, 0], 57.5, 4, trim),
    ]),
    // A dome of four rings.
    ...[0, 1, 2, 3].map((i) =>
      drum([0, 304 + i * 14, 0], 60 * Math.cos(i * 0.39), 14, accent, 60 * Math.cos((i + 1) * 0.385)),
    ),
  ],
  vane: ({ main, trim }) => [
    drum([0, 0, 0], 2, 40, trim),
    card([0, 24, 2], 70, 20, () =>
      path('M-36 0H36M36 0L26 -7M36 0L26 7M-36 -6V6', { stroke: trim[1], thick: 4 }),
    ),
    drum([0, 36, 0], 5, 4, main),
    prop('rooster', 0, 36, 3, 40),
  ],
  appleTree: ({ main, trim }) => [
    drum([0, 0, 0], 18, 130, trim, 11),
    leaves(-60, 96, 0, 72, main, [], 5),
    leaves(60, 104, 2, 70, main, [], 8),
    leaves(0, 138, 4, 92, main, [], 2),
  ],
  apples: () =>
    [
      [-84, 128],
      [-48, 176],
      [-10, 150],
      [22, 214],
      [52, 158],
      [88, 136],
      [-30, 232],
      [0, 188],
    ].map(([x, y]) => prop('red-apple', x!, y!, 12, 27)),
  appleBasket: () => [
    prop('basket', 0, 0, 0, 50),
    ...[-13, 0, 13].map((x, i) => prop('red-apple', x, 17 + (i % 2) * 5, 3, 19)),
  ],
  road: ({ main, trim }) => [
    withoutShadow(
      card(
        [0, 0, 0],
        300,
        300,
        (ink) =>
          path('M-52 -98Q-70 -30 -140 40Q-190 120 -150 200H190Q150 110 70 40Q30 -30 48 -98Z', {
            fill: ink.down(main[0], main[1]),
          }) +
          path('M-20 -92Q-34 -20 -84 50Q-120 120 -90 196M22 -92Q18 -20 50 50Q110 120 130 196', {
            stroke: trim[0],
            thick: 9,
            opacity: 0.5,
          }),
      ),
    ),
  ],
  weeds: ({ main, trim }) => [
    withoutShadow(
      card([0, 0, 0], 150, 50, () => grassBlades(150, 46, trim[1], 2) + grassBlades(140, 32, main[1], 5)),
    ),
  ],
  tallGrass: ({ main, trim }) => [
    withoutShadow(
      card(
        [0, 0, 0],
        230,
        84,
        () =>
          grassBlades(230, 84, trim[1], 1) +
          grassBlades(226, 60, main[1], 4) +
          grassBlades(220, 36, main[0], 7),
      ),
    ),
  ],
  puddles: () => [
    withoutShadow(
      card([0, 0, 0], 200, 40, () =>
        [
          [-60, -4, 46, 12],
          [40, 6, 60, 15],
        ]
          .map(
            ([x, y, rx, ry]) =>
              oval(x!, y!, rx! + 7, ry! + 4, { fill: '#a37f55' }) +
              oval(x!, y!, rx!, ry!, { fill: '#a9cfd8' }) +
              oval(x! - rx! * 0.3, y! - 3, rx! * 0.4, 3, { fill: '#e6f7fa' }),
          )
          .join(''),
      ),
    ),
  ],
  trash: ({ main, trim }) => [
    block([-46, 0, 0], [50, 40, 40], main, 2),
    block([-40, 40, 0], [34, 26, 30], trim, 2),
    drum([22, 0, 10], 20, 46, trim, 22),
    wheel([64, 0, 26], 24, trim),
    prop('broken-chain', 6, 0, 30, 22),
  ],
  barnJunk: ({ main, trim }) => [
    block([-34, 0, 0], [56, 46, 40], main, 2),
    block([-28, 46, 0], [44, 34, 34], trim, 2),
    block([34, 0, 0], [50, 60, 34], trim, 3),
    prop('bucket', 38, 58, 4, 34),
    drum([0, 0, 24], 15, 28, main, 17),
  ],
  haystack: () => [
    heaped(
      card(
        [0, 0, 0],
        190,
        120,
        (ink) =>
          path('M-94 0Q-92 -46 -58 -74Q-30 -116 4 -112Q42 -108 62 -72Q94 -40 94 0Q0 16 -94 0Z', {
            fill: ink.down(straw[0], straw[1], straw[2]),
          }) +
          Array.from({ length: 34 }, (_, i) =>
            path(`M${-76 + ((i * 47) % 150)} ${-8 - ((i * 29) % 74)}l${(i % 5) * 4 - 8} -15`, {
              stroke: i % 2 ? straw[0] : straw[2],
              thick: 2.4,
              opacity: 0.7,
            }),
          ).join(''),
      ),
    ),
    prop('axe', 40, 60, 6, 44),
  ],
  bales: ({ accent }) =>
    [
      [-42, 0],
      [42, 0],
      [0, 50],
    ].map(([x, y]) => bale([x!, y!, 0], [80, 50, 50], accent)),
  oldScarecrow: ({ main, trim, accent }) => [
    card([0, 0, 0], 130, 150, () =>
      group(
        { move: 'rotate(11)' },
        path('M0 0V-140M-56 -92L56 -104', { stroke: trim[1], thick: 8 }),
        path(
          'M-22 -100L-50 -78L-46 -96L-30 -112H30L52 -104L44 -84L24 -96L30 -40L12 -50L0 -36L-14 -52L-28 -38Z',
          {
            fill: main[1],
          },
        ),
        disc(0, -128, 17, { fill: accent[1] }),
        path('M-9 -134l6 6M-3 -134l-6 6M5 -134l6 6M11 -134l-6 6M-8 -118H8', { stroke: trim[2], thick: 3 }),
      ),
    ),
  ],
  oldFence: ({ main, trim }) => [
    ...along(9, 820).map((x, i) => oldPost(x, [4, -9, 14, -3, 7, -16, 2, 10, -6][i]!, trim)),
    ...[-330, -70, 190].map((x, i) =>
      card([x, 0, 3], 200, 70, () =>
        path(`M-96 ${i % 2 ? -60 : -44}L96 ${i % 2 ? -22 : -58}`, { stroke: main[1], thick: 9 }),
      ),
    ),
  ],
  plough: ({ main, trim }) => [
    wheel([-40, 0, 14], 22, main, 6, trim),
    block([0, 30, 0], [110, 8, 10], main, 2),
    ...[0, 26, 52].map((x) =>
      card([x, 0, 8], 30, 40, () => path('M0 -36Q14 -14 -12 0Q-2 -16 -6 -36Z', { fill: trim[1] })),
    ),
    block([-70, 34, 0], [50, 6, 6], trim, 2),
  ],
  toolRack: ({ main, trim }) => [
    ...[-30, 30].map((x) => block([x, -6, 0], [5, 66, 3], main, 1)),
    block([0, 48, 1], [80, 9, 4], main, 1),
    block([0, 0, 1], [80, 7, 4], main, 1),
    ...[-26, 0, 26].map((x) => ball([x, 46, 5], 3, trim)),
  ],
  tools: () => [
    prop('axe', -26, 6, 6, 46),
    prop('hammer', 0, 12, 6, 38),
    prop('carpentry-saw', 27, 10, 6, 40),
  ],
  // Where the tools lie until they have a rack.
  toolBench: ({ main, trim }) => [
    ...[-40, 40].map((x) => block([x, 0, 0], [8, 30, 30], trim, 1)),
    block([0, 30, 0], [110, 6, 36], main, 2),
    prop('axe', -34, 34, 6, 46),
    prop('hammer', 0, 35, 10, 36),
    prop('carpentry-saw', 34, 34, 6, 42),
  ],
  sparkles: () => [prop('sparkles', -14, 66, 12, 26), prop('sparkles', 40, 62, 12, 22)],
  // The rungs are crooked and far apart, as if every second one had fallen out.
  oldLadder: ({ main, trim }) => [
    card([0, 0, 0], 100, 290, () =>
      [
        ...[30, 78, 126, 174, 222, 262].map((y, i) =>
          path(`M${-28 + y * 0.12} ${-y}L${24 + y * 0.08} ${-y - (i % 2 ? 8 : 1)}`, {
            stroke: trim[1],
            thick: 8,
          }),
        ),
        path('M-28 0L6 -286M24 0L46 -280', { stroke: main[1], thick: 10 }),
      ].join(''),
    ),
  ],
  siloLadder: ({ main }) => [
    ...[-13, 13].map((x) => block([x, 60, 0], [4, 250, 4], main, 1)),
    ...along(13, 244).map((y) => block([0, 184 + y, 1], [26, 4, 4], main, 1)),
  ],
  sacks: ({ main, trim, accent }) =>
    [-28, 26].flatMap((x, i) => [
      drum([x, 0, i * 12], 23, 40, main, 19),
      drum([x, 40, i * 12], 13, 5, trim),
      drum([x, 44, i * 12], 11, 10, main, 17),
      card([x, 14, i * 12 + 24], 20, 20, () => disc(0, -9, 8, { fill: accent[1] })),
    ]),
  chicks: () => [
    prop('rooster', -34, 0, 0, 46),
    prop('hatching-chick', 6, 0, 12, 24),
    prop('front-facing-baby-chick', 32, 0, 4, 22),
  ],
  grain: () => [
    withoutShadow(
      card([0, 0, 0], 120, 24, () =>
        Array.from({ length: 40 }, (_, i) =>
          oval(-56 + ((i * 41) % 112), -((i * 17) % 20), 3.4, 2, { fill: i % 2 ? straw[1] : straw[2] }),
        ).join(''),
      ),
    ),
  ],
  sunflowers: () =>
    [-40, 0, 36].flatMap((x, i) => [
      drum([x, 0, i * 3], 3.4, 70 + (i % 2) * 30, leaf),
      leaves(x + 10, 20, i * 3 + 2, 20, leaf, [], i),
      prop('sunflower', x, 56 + (i % 2) * 30, i * 3 + 5, 62),
    ]),
  postLamp: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [10, 150, 10], main, 2),
    block([14, 140, 0], [44, 8, 8], main, 2),
    drum([30, 116, 0], 1.4, 24, trim),
    drum([30, 92, 0], 11, 24, isOld ? trim : ['#fffbe0', '#ffe89a', '#f2bc55'], 9),
    drum([30, 116, 0], 14, 7, accent, 5),
    drum([30, 88, 0], 13, 5, accent),
    ...(isOld ? [] : [glow([30, 106, 0], 70)]),
  ],
};
