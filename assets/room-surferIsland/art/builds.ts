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
import { disc, oval, path } from '#tools/art/ui/draw';

const fresh: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];
const sand: Paint = ['#fbe2a8', '#ecc67c', '#c39550'];
const black: Paint = ['#5b5560', '#3a3540', '#26222c'];
const embers: Paint = ['#f08a3c', '#d95f2e', '#a53f22'];

/** A crown of palm leaves around its middle. */
const crown = (x: number, y: number, z: number, reach: number, [light, base, deep]: Paint): Solid =>
  card([x, y, z], reach * 2, reach, () =>
    [-172, -140, -104, -72, -38, -6, 18, 162]
      .map((turn, i) => {
        const [a, b] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
        const tip = `${a * reach} ${b * reach * 0.62 + reach * 0.34}`;
        return `<path d="M0 0Q${a * reach * 0.5} ${b * reach * 0.9 - 12} ${tip}Q${a * reach * 0.5} ${b * reach * 0.5 + 16} 0 8Z" fill="${[light, base, deep][i % 3]}"/>`;
      })
      .join(''),
  );

const trunk = (x: number, lean: number, height: number, [light, base, deep]: Paint): Solid =>
  card([x, 0, 0], 40, height, (ink) =>
    [
      `<path d="M-13 0Q${lean * 0.25} ${-height * 0.5} ${lean - 7} ${-height}H${lean + 7}Q${lean * 0.35 + 16} ${-height * 0.5} 13 0Z" fill="${ink.across(light, base, deep)}"/>`,
      ...along(7, height - 30).map((y) => {
        const up = height / 2 + y;
        const mid = lean * (up / height) ** 1.7;
        return `<path d="M${mid - 9} ${-up}q10 6 20 0" fill="none" stroke="${deep}" stroke-width="2.5"/>`;
      }),
    ].join(''),
  );

const posts = (width: number, height: number, paint: Paint): Solid[] =>
  [-1, 1].map((side) => drum([side * width, 0, 0], 4.5, height, paint));

/** Seats around the fire, where the story lets three people sit down. The second one stays free. */
const aroundFire =
  (seat: (kit: Kit) => Solid[]): Build =>
  (kit) =>
    [-144, -50, 31, 112].flatMap((x) => moved(seat(kit), [x, 0, 0]));

const chairs =
  (chair: (kit: Kit) => Solid[]): Build =>
  (kit) =>
    [-1, 1].flatMap((side) => moved(chair(kit), [side * 46, 0, 0]));

/** Returns the height at which the line with the lamps hangs at `x`. */
const line = (x: number): number => 149 + 33 * (x / 190) ** 2;

/** A line with lamps between two poles above the fire. */
const lampString =
  (lamp: (kit: Kit, x: number, y: number) => Solid[]): Build =>
  (kit) => [
    ...[-1, 1].flatMap((side) => [
      drum([side * 190, 0, 0], 4, 186, kit.trim),
      ball([side * 190, 184, 0], 6, kit.main),
    ]),
    card(
      [0, 150, 0],
      380,
      40,
      () => `<path d="M-190 -32Q0 34 190 -32" fill="none" stroke="${kit.trim[2]}" stroke-width="2.4"/>`,
    ),
    ...[-126, -63, 0, 63, 126].flatMap((x) => lamp(kit, x, line(x))),
  ];

export const builds: Builds = {
  /** An island in the shape of a sleeping turtle. */
  turtleRock: ({ main, trim }) => [
    card([0, 0, 0], 430, 120, (ink) =>
      [
        `<path d="M-150 0Q-140 -74 -60 -98Q10 -120 80 -88Q128 -62 138 0Z" fill="${ink.down(...main)}"/>`,
        ...[-92, -46, 4, 54, 96].map(
          (x, i) =>
            `<path d="M${x - 20} ${-38 - (i % 2) * 26}l20 -15l20 13l-4 22l-30 3Z" fill="${main[i % 2 ? 0 : 2]}" opacity="0.55"/>`,
        ),
        `<path d="M130 0Q126 -42 158 -54Q196 -62 200 -34Q202 -10 176 0Z" fill="${ink.down(...trim)}"/><circle cx="180" cy="-38" r="4.4" fill="#33303c"/><path d="M186 -22Q192 -18 199 -24" fill="none" stroke="#33303c" stroke-width="2.6"/>`,
        `<path d="M-148 0Q-186 -8 -184 -24Q-160 -26 -142 -10Z" fill="${trim[1]}"/>`,
        '<path d="M-196 2Q0 -12 212 2Z" fill="#ffffff" opacity="0.8"/>',
      ].join(''),
    ),
    ...[-44, -4, 40].map((x, i) => prop('palm-tree', x, 86 + (i % 2) * 14, 2, 50)),
  ],
  palm: ({ main, trim }) => [
    trunk(0, 46, 250, trim),
    crown(46, 250, 2, 120, main),
    ...[36, 52].map((x) => ball([x, 228, 5], 9, ['#a9744a', '#7d4f30', '#54331f'])),
  ],
  shells: ({ main }) => [
    prop('spiral-shell', -30, 0, 6, 62),
    prop('coral', 30, 0, -8, 84),
    ball([6, 0, 24], 9, main, 0.6),
  ],
  oldHut: ({ main, trim, accent }) => [
    ...along(11, 220).map((x, i) => block([x, 0, 0], [18, 96 + ((i * 37) % 44), 70], i % 3 ? main : trim, 1)),
    block([-30, 0, 36], [48, 92, 3], accent, 1),
    block([20, 120, 8], [170, 10, 90], trim, 2),
    block([-60, 104, 20], [120, 9, 70], accent, 2),
    prop('broken-chain', 60, 40, 40, 26),
    leaves(-106, 0, 40, 34, ['#b4c07a', '#8a9c58', '#637445'], [], 4),
    leaves(108, 0, 40, 28, ['#b4c07a', '#8a9c58', '#637445'], [], 7),
  ],
  campfire: ({ main, trim }) => [
    ...Array.from({ length: 10 }, (_, i) =>
      ball([Math.cos(i * 0.63) * 36, 0, Math.sin(i * 0.63) * 30], 8, trim, 0.8),
    ),
    card([0, 0, 0], 60, 26, () =>
      [-25, 25, 4]
        .map(
          (x, i) =>
            path(`M${x} -4L${-x * 0.5} -19`, { stroke: main[i === 2 ? 1 : 2], thick: 9 }) +
            disc(-x * 0.5, -19, 4.5, { fill: main[0] }),
        )
        .join(''),
    ),
  ],
  flame: () => [prop('fire', 0, 0, 0, 66)],
  sparks: () =>
    Array.from({ length: 16 }, (_, i) =>
      glow([((i * 83) % 560) - 280, ((i * 47) % 200) - 60, 0], 7 + (i % 3) * 3, '#e8ff8a'),
    ),
  /** Footprints in the sand. */
  steps: () =>
    along(9, 400).map((x, i) =>
      card(
        [x, 0, -x * 0.28 + (i % 2) * 12],
        12,
        8,
        () =>
          '<ellipse rx="8" ry="4.4" fill="#b98a50"/><circle cx="7" cy="-4" r="2" fill="#b98a50"/><circle cx="10" cy="-1" r="2" fill="#b98a50"/>',
      ),
    ),
  /** Doravi's first sand castle, which falls down. It has nine towers, and Rirov has sat down on one of them. */
  castle: () => [
    drum([0, 0, 0], 74, 10, sand, 66),
    block([0, 8, -6], [104, 24, 40], sand, 2),
    ...along(4, 96).map((x, i) => drum([x, 8, -10], 10, 50 + (i % 3 ? 18 : 0), sand, 8)),
    ...along(4, 116).map((x) => drum([x, 8, 16], 10, 32, sand, 8)),
    drum([0, 8, 30], 15, 7, sand, 13),
    prop('triangular-flag', -11, 74, 2, 22),
  ],

  plankDeck: ({ main, trim }) => [
    ...[-150, -50, 50, 150].map((x) => drum([x, -6, 78], 6, 24, trim)),
    ...along(13, 330).map((x, i) =>
      block([x, 16, 0], [24.6, 7, 176], i % 3 ? main : [main[0], main[0], main[1]], 0.8),
    ),
    block([0, 12, 89], [334, 9, 4], trim, 1),
  ],
  roundDeck: ({ main, trim }) => [
    ...[-110, 0, 110].map((x) => drum([x, -6, 50], 9, 24, trim)),
    drum([0, 12, 0], 162, 6, trim),
    drum([0, 18, 0], 158, 5, main),
  ],
  stoneDeck: ({ main, trim, accent }) => [
    block([0, 0, 0], [330, 17, 172], main, 4),
    ...along(9, 326).map((x, i) => block([x, 3, 86], [33, 11, 3], i % 2 ? trim : main, 3)),
    ...along(6, 320).flatMap((x, i) =>
      along(3, 164).map((z, k) => block([x, 17, z], [51, 4, 52], (i + k) % 2 ? accent : main, 2)),
    ),
  ],
  bambooWalls: (kit) => [
    ...along(16, 216).map((x, i) =>
      drum([x, 0, 0], 7, 138, i % 2 ? kit.main : [kit.main[0], kit.main[0], kit.main[1]]),
    ),
    ...door(kit, 8),
  ],
  shackWalls: (kit) => [
    ...along(8, 136).map((y, i) =>
      block([0, 68 + y - 8, 0], [220, 17, 60], i % 2 ? kit.main : [kit.main[0], kit.main[0], kit.main[1]], 1),
    ),
    ...door(kit, 31),
  ],
  shellWalls: (kit) => [
    block([0, 0, 0], [220, 136, 60], kit.main, 12),
    ...door(kit, 31),
    ...along(5, 200).map((x) => prop('spiral-shell', x, 118, 32, 14)),
  ],
  /** Four layers of straw with a fringe, from the eaves to the ridge. */
  palmRoof: ({ main }) => [
    card([0, 0, 52], 290, 104, (ink) =>
      [0, 1, 2, 3]
        .map((row) => {
          const [half, y] = [136 - row * 24, -row * 22];
          const blades = along(26 - row * 4, 2 * half);
          const fringe = blades.map((x, i) => `L${x} ${y + (i % 2) * 9}`).join('');
          return (
            path(`M${26 - half} ${y - 38}L${-half} ${y}${fringe}L${half} ${y}L${half - 26} ${y - 38}Z`, {
              fill: ink.down(main[0], main[1]),
              stroke: main[1],
              thick: 2,
            }) +
            path(blades.map((x) => `M${x} ${y + 2}L${x * 0.86} ${y - 20}`).join(''), {
              stroke: main[2],
              thick: 1.6,
              opacity: 0.6,
            })
          );
        })
        .join(''),
    ),
  ],
  waveRoof: ({ main, accent }) => [
    ...along(15, 262).map((x, i) => block([x, 6, 4], [18, 13, 112], i % 2 ? accent : main, 5)),
    block([0, 0, 58], [262, 8, 5], accent, 2),
    prop('water-wave', -60, 18, 30, 52),
    prop('star', 30, 18, 30, 34),
  ],
  domeRoof: ({ main, trim, accent }) => [
    drum([0, 0, 0], 134, 16, trim, 130),
    ...[0, 1, 2, 3].map((i) =>
      drum([0, 16 + i * 15, 0], 126 - i * i * 9, 16, i % 2 ? accent : main, 122 - (i + 1) ** 2 * 8),
    ),
    ball([0, 70, 0], 9, trim),
  ],
  ropeFence: ({ main, trim }) => [
    ...[-1, 1].flatMap((side) => [
      ...[62, 110, 158].map((x) => drum([side * x, 0, 84], 5, 44, main)),
      block([side * 110, 32, 84], [96, 3.4, 3], trim, 1.4),
      block([side * 110, 17, 84], [96, 3.4, 3], trim, 1.4),
    ]),
  ],
  boardFence: ({ main, trim, accent }) =>
    [-1, 1].flatMap((side) => [
      ...along(6, 104).map((x, i) =>
        block([side * 110 + x, 0, 84], [12, 44 + (i % 2) * 8, 4], i % 2 ? trim : main, 6),
      ),
      ...[9, 28].map((y) => block([side * 110, y, 87], [108, 6, 2], accent, 1)),
    ]),
  shellFence: ({ main, trim }) =>
    [-1, 1].flatMap((side) => [
      block([side * 110, 0, 84], [104, 13, 12], main, 4),
      ...along(5, 100).map((x, i) => prop(i % 2 ? 'coral' : 'spiral-shell', side * 110 + x, 12, 86, 25)),
      block([side * 110, 12, 82], [100, 3, 4], trim, 1),
    ]),

  netHammock: ({ main, trim, accent }) => [
    ...posts(96, 112, trim),
    card([0, 34, 2], 190, 60, () =>
      [
        `<path d="M-94 -66Q0 16 94 -66Q60 8 0 12Q-60 8 -94 -66Z" fill="${main[1]}"/>`,
        ...along(7, 130).map(
          (x, i) =>
            `<path d="M${x} ${-18 - Math.abs(x) * 0.32}Q${x} ${-4} ${x * 0.86} ${8 - Math.abs(x) * 0.2}" stroke="${i % 2 ? accent[0] : main[0]}" stroke-width="8" fill="none"/>`,
        ),
      ].join(''),
    ),
    block([-40, 42, 4], [38, 15, 12], accent, 6),
  ],
  swingSeat: ({ main, trim, accent }) => [
    ...posts(80, 150, trim),
    block([0, 146, 0], [186, 8, 8], trim, 3),
    ...[-1, 1].map((side) => drum([side * 46, 46, 0], 1.6, 102, accent)),
    block([0, 36, 0], [112, 9, 44], trim, 3),
    block([0, 44, 0], [104, 12, 40], main, 5),
    ...[-1, 1].map((side) => block([side * 28, 54, -12], [44, 30, 10], accent, 6)),
  ],
  eggSeat: ({ main, trim, accent }) => [
    drum([0, 0, 0], 44, 6, trim),
    drum([-42, 4, -6], 4, 150, trim),
    block([-18, 150, -6], [56, 7, 7], trim, 3),
    card(
      [8, 34, 4],
      90,
      110,
      (ink) =>
        `<path d="M0 -116Q46 -100 44 -46Q40 0 0 0Q-40 0 -44 -46Q-46 -100 0 -116Z" fill="${ink.across(...main)}"/><path d="M0 -98Q32 -86 32 -46Q28 -14 0 -14Q-28 -14 -32 -46Q-32 -86 0 -98Z" fill="${main[2]}"/><rect x="-30" y="-42" width="60" height="30" rx="14" fill="${accent[0]}"/>`,
    ),
  ],
  deckChairs: chairs(({ main, trim, accent }) => [
    ...legs(56, 110, 26, trim, 5),
    ...along(5, 106).map((z, i) => block([0, 25, z], [56, 6, 21], i % 2 ? accent : main, 2)),
    block([0, 28, -52], [56, 46, 8], main, 4),
  ]),
  woodenLoungers: chairs(({ main, trim, accent }) => [
    ...[-1, 1].map((side) => block([side * 25, 0, 0], [6, 22, 116], trim, 2)),
    ...along(7, 112).map((z) => block([0, 21, z], [60, 5, 13], trim, 1)),
    ...[0, 1, 2].map((i) => block([0, 24 + i * 15, -48 - i * 5], [60, 13, 6], trim, 1)),
    block([0, 26, 14], [50, 7, 84], main, 3),
    block([0, 36, -42], [40, 15, 9], accent, 5),
  ]),
  softLoungers: chairs(({ main, trim, accent }) => [
    block([0, 0, 0], [66, 24, 112], main, 11),
    block([0, 16, -40], [64, 46, 28], main, 13),
    block([0, 22, 18], [50, 6, 60], accent, 3),
    ball([18, 24, 36], 7, trim),
  ]),
  logSeats: aroundFire(({ main, trim }) => [
    drum([0, 0, 0], 22, 34, main),
    drum([0, 34, 0], 20, 1, trim),
    drum([0, 35, 0], 12, 0.6, main),
  ]),
  /** Two rubber rings on each other. */
  ringSeats: aroundFire(({ main, accent }) => [
    card([0, 0, 0], 74, 42, () =>
      [-11, -25]
        .map(
          (y) =>
            oval(0, y, 27, 9, { stroke: main[2], thick: 17 }) +
            oval(0, y - 1, 27, 9, { stroke: main[1], thick: 14 }) +
            oval(0, y - 1, 27, 9, { stroke: accent[0], thick: 14, dash: '15 15', cap: 'butt' }),
        )
        .join(''),
    ),
  ]),
  crateSeats: aroundFire(({ main, trim, accent }) => [
    block([0, 0, 0], [48, 33, 36], [trim[2], trim[2], trim[2]], 0.5),
    ...[1, 12, 23].flatMap((y) => [
      block([0, y, 19], [52, 8.6, 2], trim, 0.6),
      ...[-1, 1].map((side) => block([side * 25, y, 0], [2, 8.6, 36], trim, 0.6)),
    ]),
    ...[-1, 1].map((side) => block([side * 23, 0, 21], [6, 33, 2], main, 0.6)),
    block([0, 33, 0], [50, 8, 40], accent, 4),
  ]),

  /** The oars lean on its side. */
  rowBoat: boat(({ main, trim }) => [
    ...[-52, 44].map((x) => block([x, 31, 10], [14, 4, 42], main, 1)),
    card(
      [0, -4, 38],
      200,
      90,
      () =>
        path('M-104 -28H104M-94 -14H92', { stroke: main[2], thick: 2, opacity: 0.6 }) +
        [-46, 34]
          .map(
            (x) =>
              path(`M${x + 34} -78L${x} -20`, { stroke: trim[0], thick: 6 }) +
              path(`M${x + 3} -26L${x - 14} 4`, { stroke: trim[0], thick: 15 }),
          )
          .join(''),
    ),
  ]),
  sailBoat: boat(({ main, trim, accent }) => [
    drum([0, 20, 0], 3.4, 170, trim),
    card(
      [0, 0, 4],
      150,
      186,
      (ink) =>
        path('M7 -180Q66 -122 78 -52H7Z', { fill: ink.across(...main) }) +
        path('M7 -86H72M7 -106H64', { stroke: accent[1], thick: 8, cap: 'butt' }) +
        path('M-7 -164Q-20 -96 -62 -52H-7Z', { fill: ink.across(accent[0], accent[1]) }),
    ),
  ]),
  motorBoat: boat(({ main, trim, accent }) => [
    block([16, 28, 0], [86, 24, 44], main, 9),
    block([44, 46, 0], [8, 24, 40], ['#e9fafc', '#bfe4ea', '#8dc0cc'], 2),
    block([-92, 12, 0], [20, 42, 20], accent, 5),
    block([0, 12, 36], [176, 6, 2], trim, 1),
  ]),
  clayGrill: ({ main, trim, isOld }) => [
    drum([0, 0, 0], 22, 12, trim, 18),
    drum([0, 12, 0], 26, 34, main, 36),
    drum([0, 46, 0], 37, 5, trim),
    drum([0, 51, 0], 32, 0.6, embers),
    block([0, 20, 31], [30, 14, 2], black, 5),
    ...along(7, 62).map((x) => block([x, 53, 0], [2.4, 1.4, 2 * Math.sqrt(32 ** 2 - x ** 2)], black, 0.4)),
    ...(isOld
      ? []
      : [
          block([0, 21, 32], [22, 9, 1], warm, 4),
          prop('lobster', -10, 54, 4, 34),
          prop('ear-of-corn', 16, 54, 8, 26),
          glow([0, 56, 10], 40, '#ffb45a'),
        ]),
  ],
  kettleGrill: ({ main, trim, isOld }) => [
    ...[-1, 1].map((side) => block([side * 20, 0, 6], [4, 48, 4], trim)),
    block([0, 0, -14], [4, 48, 4], trim),
    ball([0, 36, 0], 32, main, 0.7),
    drum([0, 58, 0], 32, 4, trim),
    ...(isOld ? [] : [prop('meat-on-bone', -10, 60, 6, 28), prop('ear-of-corn', 14, 60, 8, 26)]),
  ],
  spitGrill: ({ main, trim, accent, isOld }) => [
    ...[-1, 1].map((side) => block([side * 38, 0, 0], [6, 78, 6], trim, 2)),
    block([0, 66, 0], [100, 4, 4], main, 1.6),
    ...along(5, 56).map((x) => ball([x, 0, 10], 9, accent, 0.8)),
    ...(isOld
      ? []
      : [prop('poultry-leg', -16, 44, 4, 34), prop('pineapple', 16, 42, 4, 34), prop('fire', 0, 4, 8, 30)]),
  ],
  boards: stand((x, { main, trim, accent }, i) => [
    surfboard(x, 138 + i * 6, [main, accent, trim][i]!, path('M0 -8V-116', { stroke: '#fff', thick: 3 })),
  ]),
  paintedBoards: stand((x, { main, trim, accent }, i) => [
    surfboard(
      x,
      144,
      i % 2 ? trim : main,
      path('M-14 -30H14M-15 -46H15', { stroke: accent[1], thick: 8, cap: 'butt' }),
    ),
    prop(['hibiscus', 'star', 'water-wave'][i]!, x, 78, 5, 21),
  ]),
  shortBoards: stand((x, { main, trim, accent }, i) => [
    surfboard(
      x,
      108 + (i % 2) * 12,
      [accent, main, trim][i]!,
      path('M-14 -36L0 -50L14 -36M-14 -52L0 -66L14 -52', { stroke: [main, trim, accent][i]![1], thick: 6 }),
    ),
  ]),
  tallCastle: ({ main, trim, accent }) => [
    drum([0, 0, 0], 62, 10, main, 54),
    block([0, 8, 0], [82, 30, 50], main, 2),
    ...[-40, 40].flatMap((x) => [drum([x, 6, 10], 14, 50, main, 12), drum([x, 56, 10], 15, 20, accent, 1)]),
    drum([0, 34, 0], 17, 46, main, 14),
    drum([0, 80, 0], 18, 26, trim, 1),
    block([0, 8, 25], [18, 20, 1], trim, 6),
    prop('triangular-flag', 5, 100, 2, 24),
  ],
  roundCastle: ({ main, trim, accent }) => [
    ...[0, 1, 2, 3].map((i) => drum([0, i * 20, 0], 60 - i * 14, 21, i % 2 ? trim : main, 55 - i * 14)),
    ...along(6, 96).map((x) => ball([x, 18, 22 - Math.abs(x) * 0.3], 5, accent)),
    prop('spiral-shell', 0, 78, 4, 30),
  ],
  sandTurtle: ({ main, trim, accent }) => [
    card(
      [0, 0, 20],
      112,
      56,
      (ink) =>
        `<path d="M-56 -4Q-54 -52 0 -54Q54 -52 56 -4Q36 12 0 12Q-36 12 -56 -4Z" fill="${ink.down(...main)}"/><path d="M-56 -4Q-36 12 0 12Q36 12 56 -4" fill="none" stroke="${trim[1]}" stroke-width="6" stroke-linecap="round"/>`,
    ),
    ...[-28, 0, 28].map((x, i) => ball([x, 14 + (i % 2) * 14, 24], 9, trim, 0.7)),
    ball([66, 2, 24], 17, accent, 0.9),
    ...[-1, 1].map((side) => ball([side * 44, 0, 36], 12, accent, 0.6)),
    ball([73, 16, 42], 2.6, ['#5b5560', '#3a3540', '#26222c']),
  ],
  paperLanterns: lampString(({ main, accent, isOld }, x, y) => [
    drum([x, y - 12, 1], 1, 12, main),
    ball([x, y - 40, 1], 14, isOld ? main : accent, 1.05),
  ]),
  shellLanterns: lampString(({ accent, isOld, main }, x, y) => [
    drum([x, y - 29, 1], 8, 24, isOld ? main : warm, 13),
    drum([x, y - 5, 1], 13, 5, accent, 4),
  ]),
  bulbs: lampString(({ main, accent, isOld }, x) =>
    [-20, 0, 20].map((dx, i) =>
      ball([x + dx, line(x + dx) - 17, 1], 6.5, isOld ? main : i % 2 ? accent : warm, 1.3),
    ),
  ),

  totem: ({ main, trim, accent }) => [
    drum([0, 0, 0], 26, 8, trim),
    ...[0, 1, 2].flatMap((i) => [
      block([0, 8 + i * 46, 0], [40 - i * 3, 44, 34], i % 2 ? trim : main, 4),
      ...[-1, 1].map((side) => ball([side * 9, 32 + i * 46, 17], 4.6, accent)),
      block([0, 16 + i * 46, 17], [20, 7, 3], accent, 2),
    ]),
    ...[-1, 1].map((side) => block([side * 34, 104, 0], [32, 13, 5], accent, 3)),
    prop('feather', 0, 146, 0, 32),
  ],
  stoneFace: ({ main, accent }) => [
    prop('moai', 0, 0, 0, 150),
    block([0, 0, -4], [70, 12, 40], main, 4),
    prop('hibiscus', 26, 108, 6, 30),
    ball([-34, 0, 26], 8, accent),
  ],
  tiki: ({ main, trim, accent }) => [
    drum([0, 0, 0], 30, 9, trim, 26),
    block([0, 9, 0], [60, 122, 40], main, 12),
    ...[-1, 1].flatMap((side) => [
      block([side * 14, 86, 20], [17, 17, 3], accent, 7),
      ball([side * 14, 90, 23], 4, trim),
    ]),
    block([0, 26, 20], [40, 24, 3], accent, 6),
    ...along(4, 34).map((x) => block([x, 30, 23], [6, 15, 1], trim, 1)),
    ...along(5, 56).map((x, i) => leaves(x, 124, i, 15, fresh, [], i)),
  ],
  bananas: ({ main, isOld }) => [
    ...[-1, 0, 1].map((side) => crown(side * 34, 56 + (side ? 0 : 66), side ? 4 : 0, 66, fresh)),
    drum([0, 0, 0], 8, 120, main, 6),
    ...(isOld ? [] : [prop('banana', 14, 60, 8, 36)]),
  ],
  coconutPalm: ({ trim }) => [
    trunk(0, 26, 190, trim),
    crown(26, 190, 2, 92, fresh),
    ...[20, 34].map((x) => ball([x, 170, 5], 8, ['#a9744a', '#7d4f30', '#54331f'])),
  ],
  hibiscusTree: ({ trim, accent, isOld }) => [
    drum([0, 0, 0], 9, 70, trim, 6),
    leaves(-32, 50, 0, 44, fresh, isOld ? [] : [accent[0], accent[1], accent[1]], 3),
    leaves(34, 56, 2, 42, fresh, isOld ? [] : [accent[1], accent[0], accent[1]], 6),
    leaves(0, 86, 4, 54, fresh, isOld ? [] : [accent[0], accent[1], accent[0], accent[1]], 9),
  ],
  salad: ({ main }) => [drum([0, 0, 0], 17, 13, main, 26), prop('green-salad', 0, 4, 4, 34)],
  melon: ({ main }) => [
    drum([0, 0, 0], 26, 3, main),
    prop('watermelon', -6, 3, 4, 32),
    prop('strawberry', 18, 3, 8, 20),
  ],
  greens: ({ main }) => [
    block([0, 0, 0], [54, 5, 34], main, 2),
    prop('leafy-green', -10, 5, 4, 32),
    prop('carrot', 16, 5, 8, 26),
  ],
};

function door({ trim, accent, isOld }: Kit, z: number): Solid[] {
  return [
    block([-42, 0, z], [50, 108, 3], trim, 2),
    block([-42, 0, z + 2], [40, 102, 2], accent, 2),
    block([48, 48, z], [66, 52, 3], trim, 2),
    block([48, 53, z + 2], [56, 42, 1], isOld ? accent : ['#dff6fb', '#a9dcee', '#7bb9d6'], 1),
    block([48, 53, z + 3], [3, 42, 1], trim, 0.4),
  ];
}

function boat(inside: (kit: Kit) => Solid[]): Build {
  return (kit) => [
    card(
      [0, -4, 34],
      240,
      46,
      (ink) =>
        `<path d="M-122 -42H122Q108 0 74 0H-78Q-112 -4 -122 -42Z" fill="${ink.down(...kit.main)}"/><path d="M-124 -44H124L120 -34H-120Z" fill="${kit.trim[1]}"/>`,
    ),
    block([0, 30, 10], [214, 3, 40], [kit.trim[1], kit.trim[2], kit.trim[2]], 1),
    ...inside(kit),
  ];
}

/** A surfboard with its nose up. */
function surfboard(x: number, height: number, [light, base, deep]: Paint, marks: string): Solid {
  return card(
    [x, 8, 4],
    32,
    height,
    (ink) =>
      path(`M-8 0Q-26 ${-height * 0.5} 0 ${-height}Q26 ${-height * 0.5} 8 0Z`, {
        fill: ink.across(light, base),
        stroke: deep,
        thick: 1.4,
      }) + marks,
  );
}

/** A rack with three surfboards. */
function stand(board: (x: number, kit: Kit, index: number) => Solid[]): Build {
  return (kit) => [
    block([0, 0, 0], [112, 10, 30], kit.trim, 3),
    ...[-1, 1].map((side) => block([side * 52, 0, -8], [6, 92, 6], kit.trim, 2)),
    block([0, 82, -8], [110, 6, 6], kit.trim, 2),
    ...[-34, 0, 34].flatMap((x, i) => board(x, kit, i)),
  ];
}
