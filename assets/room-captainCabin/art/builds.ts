import type { Paint } from '#assets/rooms/art/paints';
import { bedding } from '#tools/art/rooms/builds/beds';
import {
  along,
  type Build,
  type Builds,
  ball,
  block,
  books,
  card,
  drum,
  glow,
  type Kit,
  legs,
  moved,
  prop,
  type Solid,
} from '#tools/art/rooms/builds/kit';
import { opening } from '#tools/art/rooms/builds/windows';
import { disc, group, type Look, path } from '#tools/art/ui/draw';
import { PODIUM, PORTHOLES } from './design';

const { radius } = PORTHOLES;
const [PODIUM_WIDTH, PODIUM_DEPTH] = [800, 110];
/** Room below the glass for the rim of a porthole. */
const RIM = 14;
const violet: Paint = ['#c79bea', '#9a63cc', '#6a3c9a'];
const black: Paint = ['#5b5560', '#3a3540', '#26222c'];

const atPortholes = (make: (x: number) => Solid[]): Solid[] => PORTHOLES.x.flatMap(make);
const betweenPortholes = (make: (x: number) => Solid[]): Solid[] => [-86, 86].flatMap(make);

const portholes =
  (rim: (kit: Kit, x: number) => Solid[]): Build =>
  (kit) =>
    atPortholes((x) => [
      ...moved(
        [
          opening({ view: 'sea', width: radius * 2, height: radius * 2 }, (ink, view) =>
            group({ clip: ink.clip(`<circle cx="0" cy="${-radius}" r="${radius}"/>`) }, view),
          ),
        ],
        [x, 0, 0],
      ),
      card([x, -RIM, 3], radius * 2.6, radius * 2.6, (ink) =>
        disc(0, -radius - RIM, radius + 5, { stroke: ink.down(...kit.main), thick: 13 }),
      ),
      ...rim(kit, x),
    ]);

/** Rivets or knots around the rim of a porthole. */
const around = (x: number, count: number, paint: Paint, size: number): Solid[] =>
  Array.from({ length: count }, (_, i) => {
    const turn = ((i + 0.5) / count) * 2 * Math.PI;
    return ball(
      [x + Math.cos(turn) * (radius + 5), radius - size + Math.sin(turn) * (radius + 5), 6],
      size,
      paint,
    );
  });

/** Heights at which things stand in the `closet`: those of `ShelfItems` in the design. */
const SHELVES = [8, 56, 104] as const;

const railing =
  (post: (x: number, kit: Kit) => Solid[], rail: (x: number, width: number, kit: Kit) => Solid[]): Build =>
  (kit) =>
    [-1, 1].flatMap((side) => [
      ...along(6, 290).flatMap((x) => post(side * 255 + x, kit)),
      ...rail(side * 255, 296, kit),
    ]);

const chair = ({ main, trim, accent }: Kit, x: number): Solid[] => [
  ...moved(legs(42, 42, 42, trim, 5), [x, 0, 0]),
  block([x, 41, 0], [46, 8, 44], accent, 3),
  block([x, 49, -20], [44, 46, 6], main, 8),
];

/** What a trophy stands on. */
const stand = ({ main, trim }: Kit): Solid[] => [
  block([0, 0, 0], [56, 8, 46], trim, 2),
  block([0, 8, 0], [44, 62, 36], main, 3),
  block([0, 70, 0], [56, 6, 46], trim, 2),
];

export const builds: Builds = {
  podium: ({ main, trim }) => [
    block([0, 0, 0], [PODIUM_WIDTH, PODIUM - 4, PODIUM_DEPTH], main, 2),
    block([0, PODIUM - 5, 0], [PODIUM_WIDTH + 6, 5, PODIUM_DEPTH + 6], trim, 1.5),
    block([0, 0, PODIUM_DEPTH / 2 + 14], [130, 17, 28], main, 2),
  ],
  /** Broken off at the right end, and with a dent like a ship's keel. */
  halfSurfboard: ({ main, trim, accent }) => [
    card(
      [0, 0, 4],
      136,
      40,
      (ink) =>
        path('M-66 -18Q-30 -39 56 -35L48 -26L58 -18L47 -9L55 -1Q-30 4 -66 -18Z', {
          fill: ink.down(...main),
        }) +
        path('M14 -36V-1', { stroke: accent[1], thick: 9 }) +
        path('M-62 -18H46', { stroke: trim[0], thick: 2.4 }) +
        path('M-26 0L-12 -13L0 1Z', { fill: '#5a4038' }),
    ),
  ],
  podiumBrass: ({ main, trim, accent }) => [
    block([0, 0, PODIUM_DEPTH / 2 + 2], [PODIUM_WIDTH, 28, 3], accent, 1),
    ...along(14, PODIUM_WIDTH).map((x) => ball([x, 9, PODIUM_DEPTH / 2 + 6], 5, trim)),
    block([0, 0, PODIUM_DEPTH / 2 + 18], [134, 18, 30], main, 2),
    block([0, 17, PODIUM_DEPTH / 2 + 18], [70, 2, 31], accent, 1),
  ],
  podiumWhite: ({ main, trim, accent }) => [
    block([0, 0, PODIUM_DEPTH / 2 + 2], [PODIUM_WIDTH, 28, 3], main, 1),
    ...along(27, PODIUM_WIDTH).map((x, i) =>
      block([x, 3, PODIUM_DEPTH / 2 + 4], [14, 22, 2], i % 2 ? accent : main, 1),
    ),
    block([0, 0, PODIUM_DEPTH / 2 + 18], [134, 18, 30], trim, 2),
  ],
  podiumRope: ({ main, trim, accent }) => [
    block([0, 0, PODIUM_DEPTH / 2 + 2], [PODIUM_WIDTH, 28, 3], main, 1),
    ...along(9, PODIUM_WIDTH).map((x, i) =>
      card([x, 2, PODIUM_DEPTH / 2 + 5], 90, 26, () =>
        path('M-44 -22Q0 4 44 -22', { stroke: i % 2 ? trim[1] : trim[0], thick: 6 }),
      ),
    ),
    block([0, 0, PODIUM_DEPTH / 2 + 18], [134, 18, 30], accent, 2),
  ],
  ribs: ({ main }) =>
    [-1, 1].flatMap((side) => [
      block([side * 408, 0, 6], [16, 330, 14], main, 2),
      block([side * 392, 300, 6], [50, 16, 14], main, 2),
    ]),
  /** Larger than a porthole, so that the sea can rise and sink behind it. */
  sea: () => [opening({ view: 'sea', width: radius * 3.2, height: radius * 2.9 })],

  brassPortholes: portholes(({ trim }, x) => around(x, 8, trim, 3)),
  ringPortholes: portholes(({ trim }, x) =>
    [45, 135, 225, 315].map((turn) =>
      card([x, -RIM, 4], radius * 2.6, radius * 2.6, () =>
        path(
          `M${Math.cos(((turn - 18) * Math.PI) / 180) * (radius + 5)} ${-radius - RIM + Math.sin(((turn - 18) * Math.PI) / 180) * (radius + 5)}A${radius + 5} ${radius + 5} 0 0 1 ${Math.cos(((turn + 18) * Math.PI) / 180) * (radius + 5)} ${-radius - RIM + Math.sin(((turn + 18) * Math.PI) / 180) * (radius + 5)}`,
          { stroke: trim[1], thick: 14 },
        ),
      ),
    ),
  ),
  ropePortholes: portholes(({ main, trim }, x) =>
    around(x, 22, trim, 2.4).concat(ball([x, -12, 7], 8, main)),
  ),

  velvetCurtains: ({ main, trim }) =>
    atPortholes((x) => [
      drum([x, 112, 6], 2, 1, trim),
      block([x, 110, 6], [136, 5, 5], trim, 2),
      ...[-1, 1].flatMap((side) => [
        ...[0, 1, 2].map((i) =>
          block([x + side * (60 - i * 7), 4, 6], [9, 108, 6], i % 2 ? main : [main[0], main[0], main[1]], 3),
        ),
        block([x + side * 54, 46, 10], [27, 6, 4], trim, 2),
      ]),
    ]),
  stripedBlinds: ({ main, trim }) =>
    atPortholes((x) => [
      block([x, 102, 8], [112, 14, 12], trim, 5),
      ...along(7, 104).map((dx, i) => block([x + dx, 76, 7], [15, 28, 2], i % 2 ? trim : main, 1)),
      block([x, 73, 8], [108, 5, 5], main, 2),
      ball([x, 60, 9], 5, main),
    ]),
  fishingNets: ({ main, trim, accent }) =>
    atPortholes((x) => [
      card([x, 50, 6], 150, 66, () =>
        path(
          [-60, -40, -20, 0, 20, 40, 60]
            .map(
              (dx) =>
                `M${dx} -62L${dx * 0.8 + 10} ${-30 + Math.abs(dx) * -0.3}M${dx} -62L${dx * 0.8 - 10} ${-30 + Math.abs(dx) * -0.3}`,
            )
            .concat('M-66 -62Q0 6 66 -62M-66 -62Q0 -28 66 -62')
            .join(''),
          { stroke: main[1], thick: 2.6 },
        ),
      ),
      block([x, 110, 5], [140, 6, 6], trim, 3),
      prop('spiral-shell', x - 44, 60, 9, 26),
      ball([x + 46, 66, 9], 9, accent),
    ]),

  shipLanterns: ({ main, trim, isOld }) =>
    betweenPortholes((x) => [
      block([x, 34, 6], [5, 18, 8], trim, 1),
      drum([x, 26, 14], 13, 8, main, 3),
      drum([x, 2, 14], 10, 24, isOld ? main : ['#fffbe0', '#ffdf8a', '#f0b04a']),
      drum([x, -4, 14], 12, 7, main),
      ...(isOld ? [] : [glow([x, 14, 18], 66)]),
    ]),
  globeLamps: ({ main, trim }) =>
    betweenPortholes((x) => [
      block([x, 12, 4], [18, 18, 4], trim, 3),
      ball([x, 4, 14], 15, main),
      glow([x, 18, 18], 66),
    ]),
  skullLamps: ({ main, trim }) =>
    betweenPortholes((x) => [
      block([x, -6, 8], [34, 6, 18], main, 2),
      prop('skull', x, 0, 12, 34),
      ...[-12, 12].map((dx) => drum([x + dx, 0, 16], 3, 12, trim)),
      glow([x, 20, 18], 60),
    ]),

  closet: ({ main, trim, accent }) => [
    block([0, 0, -18], [104, 158, 6], accent, 2),
    ...[-1, 1].map((side) => block([side * 50, 0, 0], [7, 158, 42], main, 2)),
    ...[0, 48, 96].map((y) => block([0, y, 0], [98, 7, 42], main, 1.5)),
    block([0, 152, 0], [114, 10, 48], trim, 3),
  ],
  oldBooks: ({ main, trim, accent }) => [
    ...books(11, -42, 40, SHELVES[0], 4, [main, trim, accent]),
    ...books(5, -42, 10, SHELVES[1], 4, [accent, main, trim]),
    prop('globe-showing-europe-africa', 26, SHELVES[1], 10, 34),
    ...books(8, -14, 42, SHELVES[2], 4, [trim, accent, main]),
    prop('hourglass-done', -30, SHELVES[2], 10, 32),
  ],
  shells: ({ main, trim, accent }) => [
    prop('spiral-shell', -24, SHELVES[0], 10, 34),
    prop('crab', 22, SHELVES[0], 10, 32),
    ...books(3, -42, 0, SHELVES[1], 4, [main, accent]),
    prop('tropical-fish', 24, SHELVES[1], 10, 32),
    drum([-24, SHELVES[2], 8], 10, 26, trim, 13),
    prop('sailboat', 18, SHELVES[2], 10, 36),
  ],
  loot: ({ main, trim, accent }) => [
    block([-18, SHELVES[0], 4], [46, 22, 28], accent, 3),
    block([-18, SHELVES[0] + 22, 4], [48, 9, 30], trim, 4),
    prop('crown', 26, SHELVES[0], 10, 28),
    ...along(6, 70).map((x, i) => drum([x, SHELVES[1], 8], 6, 5 + (i % 3) * 5, main)),
    prop('gem-stone', 24, SHELVES[1], 14, 24),
    prop('skull', -20, SHELVES[2], 10, 34),
    prop('bottle-with-popping-cork', 20, SHELVES[2], 8, 36),
  ],
  mapCabinet: ({ main, trim, accent }) => [
    block([0, 0, 0], [110, 94, 44], main, 3),
    ...[8, 29, 50, 71].flatMap((y) => [
      block([0, y, 22], [98, 17, 2], [main[0], main[0], main[1]], 1),
      ...[-26, 26].map((x) => ball([x, y + 6, 25], 2.4, trim)),
    ]),
    block([0, 94, 0], [118, 6, 50], trim, 2),
    drum([-34, 100, 0], 9, 28, accent, 10),
    ...[-38, -32, -27].map((x, i) => drum([x, 122, 0], 2.6, 16 + i * 5, ['#fffaf0', '#f3e2bd', '#cfb488'])),
    prop('globe-showing-asia-australia', 24, 100, 4, 42),
  ],
  barrels: ({ main, trim, accent }) =>
    [
      [-28, 0, 0],
      [30, 0, 4],
      [0, 56, 0],
    ].flatMap(([x, y, z]) => [
      drum([x!, y!, z!], 22, 27, main, 27),
      drum([x!, y! + 27, z!], 27, 27, main, 22),
      ...[8, 40].map((up) => drum([x!, y! + up, z!], 26, 4, trim)),
      ball([x!, y! + 22, z! + 26], 4, accent),
    ]),
  captainTable: ({ main, trim, accent }) => [
    ...[-1, 1].flatMap((side) => [
      block([side * 52, 0, 0], [10, 70, 44], main, 4),
      ball([side * 52, 28, 24], 6, trim),
    ]),
    block([0, 62, 22], [112, 8, 3], trim, 1),
    block([0, 70, 0], [134, 5, 62], main, 2),
    block([0, 75, 0], [104, 0.6, 46], accent, 0.3),
  ],
  roundTable: ({ main, trim, accent }) => [
    drum([0, 0, 0], 28, 6, trim),
    drum([0, 6, 0], 7, 64, trim),
    drum([0, 69, 0], 60, 6, main),
    drum([0, 75, 0], 44, 0.6, accent),
  ],
  chestTable: ({ main, trim, accent }) => [
    block([0, 0, 0], [116, 50, 58], main, 4),
    block([0, 50, 0], [120, 25, 62], main, 5),
    ...[-42, 42].map((x) => block([x, 0, 0], [9, 76, 64], trim, 1)),
    block([0, 40, 31], [18, 20, 3], accent, 3),
  ],
  compass: ({ main, trim, accent }) => [
    block([-22, 0, 4], [52, 1, 34], accent, 0.5),
    prop('compass', -22, 1, 12, 26),
    drum([26, 0, 0], 9, 5, trim),
    drum([26, 5, 0], 3, 14, main),
    prop('candle', 26, 14, 2, 26),
  ],
  breakfast: ({ main, accent }) => [
    drum([-20, 0, 8], 15, 2, main),
    prop('croissant', -20, 2, 10, 20),
    prop('hot-beverage', 12, 0, 12, 20),
    drum([30, 0, -4], 7, 18, accent, 9),
    prop('tulip', 30, 14, -2, 24),
  ],
  treasureMap: ({ main, trim }) => [
    card([-6, 0, 8], 84, 40, (ink) =>
      [
        path('M-40 -4L-34 -34L36 -38L40 -2L12 -7L-14 0Z', {
          fill: ink.down(main[0], main[1]),
          stroke: main[2],
          thick: 2,
        }),
        path('M-26 -12Q-10 -28 6 -18T26 -24', { stroke: trim[1], thick: 3, dash: '4 6' }),
        path('M24 -30L32 -20M32 -30L24 -20', { stroke: '#c2474a', thick: 4 }),
      ].join(''),
    ),
    prop('coin', 40, 0, 10, 20),
  ],
  chairs: (kit) => [...chair(kit, -104), ...chair(kit, 104)],
  kegs: ({ main, trim, accent }) =>
    [-104, 104].flatMap((x) => [
      drum([x, 0, 0], 19, 20, main, 23),
      drum([x, 20, 0], 23, 20, main, 19),
      drum([x, 8, 0], 22, 4, trim),
      drum([x, 29, 0], 22, 4, trim),
      drum([x, 40, 0], 20, 7, accent, 18),
    ]),

  brassRailing: railing(
    (x, { main, trim }) => [drum([x, 0, 0], 3, 46, main), ball([x, 18, 0], 5, trim)],
    (x, width, { main }) => [block([x, 46, 0], [width, 6, 6], main, 3)],
  ),
  whiteRailing: railing(
    (x, { main }) => [block([x, 0, 0], [5, 46, 5], main, 1)],
    (x, width, { main, trim }) => [
      block([x, 46, 0], [width, 7, 8], main, 3),
      block([x, 24, 0], [width, 3, 3], main, 1),
      drum([x, 8, 6], 16, 4, trim),
      prop('ring-buoy', x, 6, 8, 36),
    ],
  ),
  ropeRailing: railing(
    (x, { main }) => [drum([x, 0, 0], 5, 44, main), ball([x, 42, 0], 7, main)],
    (x, width, { trim }) => [14, 32].map((y) => block([x, y, 2], [width, 6, 6], trim, 3)),
  ),
  buoyLamp: ({ main, trim }) => [
    drum([0, -44, 0], 34, 14, main, 40),
    drum([0, -30, 0], 40, 12, trim, 34),
    drum([0, -18, 0], 34, 18, main, 8),
    ball([0, -58, 0], 14, ['#fffef0', '#fff0b0', '#ffd873']),
    glow([0, -46, 20], 110),
  ],

  bunk: (kit) => [
    block([0, 0, 0], [104, 34, 200], kit.trim, 5),
    ...along(3, 180).map((z) => block([52, 8, z], [2, 20, 48], [kit.trim[0], kit.trim[0], kit.trim[1]], 1)),
    ...bedding(kit, 96, 32),
    block([0, 30, -100], [108, 62, 8], kit.trim, 6),
  ],
  pirateBunk: (kit) => [
    ...[-1, 1].flatMap((side) =>
      [-92, 92].map((z) => drum([side * 48, 0, z], 5, z < 0 ? 104 : 62, kit.trim)),
    ),
    block([0, 14, 0], [96, 16, 192], kit.trim, 3),
    ...bedding(kit, 92, 29),
    block([0, 26, -94], [92, 68, 6], kit.trim, 4),
    prop('skull', 0, 74, -86, 36),
  ],
  mountedDolphin: (kit) => [
    ...stand(kit),
    block([0, 76, 0], [84, 48, 5], kit.main, 12),
    prop('dolphin', 0, 78, 8, 62),
  ],
  sailCup: (kit) => [...stand(kit), prop('trophy', -6, 76, 6, 56), prop('sailboat', 20, 76, 12, 28)],
  octopus: (kit) => [
    ...stand(kit),
    drum([0, 76, 0], 27, 4, kit.accent),
    card([0, 79, 8], 76, 66, (ink) => {
      const [light, base, deep] = violet;
      const arms = (look: Look) =>
        [-1, 1].map((side) =>
          path('M8 -22Q26 -16 29 -30Q28 -41 20 -37M8 -18Q18 0 31 -7Q37 -15 28 -18M5 -16Q6 -2 15 -3', {
            ...look,
            move: `scale(${side} 1)`,
          }),
        );
      return [
        ...arms({ stroke: deep, thick: 11 }),
        ...arms({ stroke: base, thick: 8 }),
        path('M-14 -14Q-10 -26 -17 -34Q-24 -62 0 -64Q24 -62 17 -34Q10 -26 14 -14Q0 -6 -14 -14Z', {
          fill: ink.slant(light, base),
          stroke: deep,
          thick: 1.5,
        }),
        ...[-7, 7].flatMap((x) => [
          disc(x, -34, 5.5, { fill: '#ffffff' }),
          disc(x, -33, 3, { fill: '#2c1a38' }),
        ]),
        path('M-5 -23Q0 -19 5 -23', { stroke: deep, thick: 2.2 }),
      ].join('');
    }),
  ],
  bottleShip: (kit) => [
    ...stand(kit),
    card([0, 78, 8], 90, 50, () =>
      path('M-40 -10Q-40 -44 -10 -44H18Q26 -44 28 -34H42V-20H28Q26 -10 18 -10Z', {
        fill: '#e4f6fb',
        stroke: '#9fc8d6',
        thick: 3,
        opacity: 0.9,
      }),
    ),
    prop('sailboat', -8, 90, 10, 28),
    ...[-24, 14].map((x) => block([x, 76, 4], [6, 12, 20], kit.trim, 1)),
  ],
  goldShell: (kit) => [
    ...stand(kit),
    drum([0, 76, 0], 20, 6, kit.accent),
    prop('spiral-shell', 0, 82, 6, 50),
  ],
  parrot: ({ main, trim }) => [
    drum([0, 0, 0], 24, 6, main),
    drum([0, 6, 0], 4, 104, trim),
    block([0, 106, 0], [62, 7, 7], main, 3),
    prop('parrot', -8, 110, 5, 56),
  ],
  shipWheel: ({ main, trim }) => [
    block([0, 0, 0], [40, 12, 34], main, 3),
    block([0, 12, 0], [18, 56, 16], main, 3),
    card([0, 44, 12], 112, 112, (ink) =>
      [
        ...[0, 45, 90, 135].map((turn) =>
          path('M0 -52V52', { stroke: main[1], thick: 8, move: `translate(0 -56) rotate(${turn})` }),
        ),
        disc(0, -56, 34, { stroke: ink.down(...main), thick: 11 }),
        disc(0, -56, 34, { stroke: trim[1], thick: 2.5 }),
        disc(0, -56, 10, { fill: trim[1] }),
      ].join(''),
    ),
  ],
  anchorStand: ({ main, trim }) => [
    block([0, 0, 0], [70, 12, 40], trim, 3),
    prop('anchor', 0, 12, 4, 108),
    drum([0, 8, 10], 16, 9, main),
  ],
  figurehead: ({ main, trim, accent }) => [
    block([0, 0, 0], [54, 14, 44], trim, 3),
    drum([0, 14, 0], 20, 62, accent, 13),
    drum([0, 74, 0], 13, 26, main, 10),
    ball([0, 100, 0], 14, ['#ffe0c2', '#f3c39b', '#d49a70']),
    ball([0, 116, -4], 15, main, 0.7),
    ...[-1, 1].map((side) => block([side * 16, 74, 6], [7, 26, 7], main, 3)),
  ],
  telescope: ({ main, trim, accent }) => [
    ...[-22, 22].map((x) =>
      card([x / 2, 0, 6], 40, 76, () => path(`M${x / 2} 0L${-x / 2} -74`, { stroke: trim[1], thick: 7 })),
    ),
    drum([0, 0, -8], 3.4, 72, trim),
    card([0, 64, 10], 130, 70, (ink) =>
      group(
        { move: 'translate(0 -22) rotate(-24)' },
        `<rect x="-56" y="-11" width="56" height="22" rx="4" fill="${ink.down(...main)}"/>`,
        `<rect x="-4" y="-14" width="46" height="28" rx="4" fill="${ink.down(...accent)}"/>`,
        `<rect x="38" y="-17" width="18" height="34" rx="5" fill="${ink.down(...main)}"/>`,
        `<rect x="-66" y="-7" width="14" height="14" rx="3" fill="${black[1]}"/>`,
      ),
    ),
  ],
};
