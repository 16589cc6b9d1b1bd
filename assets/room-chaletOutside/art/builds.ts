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
  prop,
  type Solid,
  unfading,
  withoutShadow,
} from '#tools/art/rooms/builds/kit';
import { disc, oval, path } from '#tools/art/ui/draw';

/** The house in centimetres: its width and depth, and the heights of the deck, the walls and the gable. */
const [WIDE, DEEP, DECK, HIGH, GABLE] = [330, 110, 20, 118, 112] as const;
const FRONT = DEEP / 2;
const lit: Paint = ['#fff6cf', '#ffe08a', '#f5a94a'];
const snow: Paint = ['#ffffff', '#f1f7fc', '#c4d9ea'];

/** The front of the house, with a cladding of its own. */
const facade =
  (clad: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, DECK, -6], [WIDE, HIGH, DEEP - 12], kit.main, 1),
    card(
      [0, DECK + HIGH - 1, FRONT - 14],
      WIDE,
      GABLE,
      (ink) =>
        path(`M${-WIDE / 2} 0L0 ${-GABLE}L${WIDE / 2} 0Z`, { fill: ink.down(kit.main[0], kit.main[1]) }) +
        disc(0, -GABLE * 0.36, 17, {
          fill: kit.isOld ? kit.accent[2] : lit[1],
          stroke: kit.trim[1],
          thick: 6,
        }) +
        path(`M0 ${-GABLE * 0.36 - 15}v30M-15 ${-GABLE * 0.36}h30`, { stroke: kit.trim[1], thick: 3 }),
    ),
    ...clad(kit),
  ];

const pane = (x: number, width: number, { main, accent, isOld }: Kit): Solid[] => [
  block([x, DECK + 38, FRONT - 10], [width + 12, 60, 3], main, 2),
  block([x, DECK + 44, FRONT - 8], [width, 48, 2], isOld ? accent : lit, 1),
  block([x, DECK + 44, FRONT - 6], [3.4, 48, 1], main, 0.5),
  block([x, DECK + 66, FRONT - 6], [width, 3.4, 1], main, 0.5),
  ...(isOld ? [] : [glow([x, DECK + 66, FRONT], 52, '#ffd98a')]),
];

const lamp = (x: number, y: number, z: number, { main, trim, isOld }: Kit): Solid[] => [
  drum([x, y + 24, z], 8, 7, trim, 2),
  block([x, y, z], [14, 24, 14], main, 2),
  block([x, y + 4, z + 7.5], [9, 16, 1], isOld ? trim : lit, 2),
  ...(isOld ? [] : [glow([x, y + 12, z + 8], 46)]),
];

const log = (x: number, y: number, z: number, radius: number, { main, trim }: Kit): Solid =>
  card(
    [x, y, z],
    radius * 2,
    radius * 2,
    () =>
      disc(0, -radius, radius, { fill: main[0], stroke: trim[1], thick: 2.6 }) +
      disc(0, -radius, radius * 0.45, { stroke: main[2], thick: 1.6 }),
  );

const drift = (width: number, height: number): string =>
  `M${-width / 2} 4Q${-width * 0.36} ${-height} ${-width * 0.16} ${-height * 0.6}T${width * 0.16} ${-height * 0.8}T${width / 2} 4Q0 22 ${-width / 2} 4Z`;

/** Height of the highest drift of the `drifts`. */
const SNOW_TOP = 118;

/** Only the part in front of the neck, as the head is drawn already. */
const scarf = (paint: Paint): Solid =>
  card([0, 112, 4], 60, 20, (ink) =>
    path('M-27 -10Q0 10 27 -10Q30 -4 27 1Q0 20 -27 1Q-30 -4 -27 -10Z', { fill: ink.across(...paint) }),
  );

export const builds: Builds = {
  logFacade: facade(({ main, trim }) =>
    along(7, HIGH).map((y, i) =>
      block(
        [0, DECK + HIGH / 2 + y - 8, FRONT - 11],
        [WIDE + 14, 15, 4],
        i % 2 ? [main[0], main[0], trim[0]] : main,
        6,
      ),
    ),
  ),
  darkFacade: facade(({ main, trim }) =>
    along(22, WIDE).map((x, i) => block([x, DECK, FRONT - 11], [14, HIGH, 2], i % 4 ? main : trim, 0.6)),
  ),
  paintedFacade: facade(({ trim, accent }) => [
    ...[-WIDE / 2 + 5, -62, 62, WIDE / 2 - 5].map((x) => block([x, DECK, FRONT - 11], [9, HIGH, 3], trim, 1)),
    block([0, DECK + HIGH - 10, FRONT - 10], [WIDE, 10, 3], trim, 1),
    ...along(9, 300).map((x) => ball([x, DECK + HIGH - 8, FRONT - 6], 3.4, accent)),
  ]),
  shutterWindows: (kit) =>
    [-108, 108].flatMap((x) => [
      ...pane(x, 52, kit),
      ...[-1, 1].map((side) => block([x + side * 43, DECK + 38, FRONT - 8], [19, 60, 3], kit.trim, 1)),
      ...(kit.isOld
        ? []
        : [
            prop('red-heart', x - 43, DECK + 58, FRONT - 4, 11),
            prop('red-heart', x + 43, DECK + 58, FRONT - 4, 11),
          ]),
    ]),
  wideWindows: (kit) => [-106, 106].flatMap((x) => pane(x, 88, kit)),
  flowerWindows: (kit) =>
    [-108, 108].flatMap((x) => [
      ...pane(x, 56, kit),
      block([x, DECK + 28, FRONT], [74, 13, 12], kit.trim, 3),
      ...(kit.isOld ? [] : [-20, 0, 20].map((dx) => prop('tulip', x + dx, DECK + 34, FRONT + 4, 22))),
    ]),
  door: ({ main, trim, accent, isOld }) => [
    block([0, DECK, FRONT - 10], [66, 104, 4], trim, 2),
    block([0, DECK + 2, FRONT - 7], [54, 97, 3], main, 2),
    block([0, DECK + 58, FRONT - 5], [32, 30, 1.5], isOld ? trim : lit, 2),
    block([0, DECK + 73, FRONT - 4], [32, 2.6, 1], trim, 0.4),
    ball([19, DECK + 44, FRONT - 2], 3.4, accent),
    ...(isOld ? [] : [prop('pine-decoration', 0, DECK + 76, FRONT, 22)]),
  ],
  shingleRoof: ({ main, trim, accent }) => [
    card([0, DECK + HIGH - 14, FRONT + 8], 460, GABLE + 40, (ink) =>
      [
        path(`M-222 8L0 ${-GABLE - 34}L222 8L196 20L0 ${-GABLE - 4}L-196 20Z`, {
          fill: ink.down(main[0], main[1], main[2]),
        }),
        path(`M-218 10L0 ${-GABLE - 30}L218 10`, { stroke: main[0], thick: 4 }),
        path(`M-194 20L0 ${-GABLE - 2}L194 20`, { stroke: trim[1], thick: 6 }),
        ...[-150, -100, -50, 50, 100, 150].map((x) =>
          disc(x, -GABLE - 8 + Math.abs(x) * 0.71 + 8, 4.6, { fill: accent[1] }),
        ),
      ].join(''),
    ),
  ],
  veranda: ({ main, trim }) => [
    ...along(9, 92).map((z, i) =>
      block([0, 0, FRONT + z + 30], [372, DECK - 3, 10.4], i % 3 ? main : [main[0], main[0], main[1]], 1),
    ),
    ...[-176, 176].map((x) => block([x, 0, FRONT + 72], [10, 116, 10], trim, 2)),
    block([0, 114, FRONT + 72], [372, 9, 10], trim, 2),
    block([0, 0, FRONT + 90], [84, 9, 24], trim, 2),
  ],
  railing: ({ main, trim }) =>
    [-1, 1].flatMap((side) => [
      ...along(7, 120).map((x, i) =>
        block([side * 112 + x, DECK, FRONT + 72], [i % 2 ? 5 : 9, 30, 4], i % 2 ? main : trim, 1),
      ),
      block([side * 112, DECK + 30, FRONT + 72], [130, 6, 8], main, 2),
    ]),
  verandaLamps: (kit) =>
    [-120, -42, 42, 120].flatMap((x) => [
      drum([x, 100, FRONT + 72], 0.8, 16, kit.trim),
      ...lamp(x, 72, FRONT + 72, kit),
    ]),
  pathLamps: (kit) =>
    [-92, 92].flatMap((x) =>
      [-60, 60].flatMap((z) => [drum([x, 0, z], 3, 40, kit.trim), ...lamp(x, 40, z, kit)]),
    ),
  iceLamps: ({ main, isOld }) =>
    [-92, 92].flatMap((x) =>
      [-60, 60].flatMap((z) => [
        ball([x, 0, z], 15, main),
        ball([x, 20, z], 9, main),
        ...(isOld ? [] : [glow([x, 16, z + 8], 48)]),
      ]),
    ),
  chimney: ({ main, trim }) => [
    block([96, 150, -20], [40, 110, 34], main, 2),
    block([96, 258, -20], [50, 10, 44], trim, 2),
    card([96, 268, -10], 60, 60, () =>
      [0, 1, 2]
        .map((i) => disc(i * 9, -10 - i * 16, 9 + i * 4, { fill: '#ffffff', opacity: 0.6 - i * 0.14 }))
        .join(''),
    ),
  ],
  mailbox: ({ main, trim, accent }) => [
    block([0, 0, 0], [8, 66, 8], trim, 1),
    block([0, 66, 0], [42, 26, 30], main, 9),
    unfading(block([0, 90, 0], [36, 6, 26], snow, 3)),
    block([23, 74, 0], [3, 20, 4], accent, 1),
    prop('envelope', 0, 68, 16, 20),
  ],
  fir: ({ main, trim, accent }) => [
    drum([0, 0, 0], 10, 28, trim),
    ...[0, 1, 2, 3].flatMap((i) => [
      drum([0, 24 + i * 42, 0], 66 - i * 14, 52, main, 6),
      ...along(4 - Math.min(i, 2), 96 - i * 22).map((x, k) =>
        ball([x, 28 + i * 42, 10], 6, k % 2 ? accent : ['#fff0a8', '#f5c44e', '#bd8320']),
      ),
      drum([0, 62 + i * 42, 0], 24 - i * 4, 13, snow, 6),
    ]),
    prop('star', 0, 196, 6, 36),
  ],
  snowyFir: ({ main, trim }) => [
    drum([0, 0, 0], 16, 30, trim),
    ...[0, 1, 2].flatMap((i) => [
      drum([0, 26 + i * 70, 0], 110 - i * 26, 84, main, 10),
      drum([0, 86 + i * 70, 0], 44 - i * 8, 26, snow, 10),
    ]),
  ],
  shed: ({ main, trim, accent }) => [
    block([0, 0, -24], [168, 108, 5], trim, 1),
    ...[-80, 80].map((x) => block([x, 0, 0], [10, 112, 52], main, 2)),
    block([0, 0, 0], [160, 8, 50], main, 1),
    ...[0, 1, 2].map((i) =>
      block([0, 106 + i * 12, -i * 8 + 4], [198 - i * 18, 13, 74 - i * 12], i % 2 ? accent : main, 4),
    ),
    block([0, 140, -8], [156, 10, 44], snow, 4),
  ],
  logs: (kit) =>
    [0, 1, 2, 3].flatMap((row) =>
      along(7 - (row % 2), 140 - (row % 2) * 20).map((x) => log(x, 8 + row * 20, 24 - row, 10.4, kit)),
    ),
  logPile: (kit) =>
    [0, 1, 2].flatMap((row) =>
      along(5 - row, (5 - row) * 25).map((x) => log(x, row * 21, 16 - row * 3, 12.4, kit)),
    ),
  choppingBlock: ({ main, trim }) => [
    drum([0, 0, 0], 27, 36, trim, 25),
    drum([0, 36, 0], 24, 1.4, main),
    prop('axe', 4, 34, 4, 52),
    ...[-46, 44].map((x, i) => log(x, 0, 14 + i * 6, 11, { main, trim, accent: main, isOld: false })),
  ],
  stump: ({ main, trim }) => [
    drum([0, 0, 0], 45, 11, main, 37),
    drum([0, 11, 0], 37, 19, main, 32),
    card([0, 12, 37], 70, 20, () =>
      path('M-25 -18L-27 -3M-13 -12L-14 4M1 -16V0M14 -11L15 5M25 -19L27 -4', { stroke: main[2], thick: 2 }),
    ),
    // The rings of the tree are thin discs, one on the other.
    ...[31, 25, 23, 16, 14, 7, 5].map((r, i) => drum([0, 30 + i * 0.2, 0], r, 0.2, i % 2 ? main : trim)),
  ],
  trash: ({ main, trim, accent }) => [
    block([-34, 0, 0], [58, 42, 44], main, 2),
    block([-30, 42, -2], [40, 24, 32], trim, 2),
    drum([24, 0, 8], 20, 40, trim, 23),
    prop('broken-chain', 22, 38, 10, 24),
    prop('hiking-boot', 62, 0, 12, 36),
    block([-34, 66, -2], [44, 6, 34], snow, 3),
    ball([2, 0, 26], 12, accent, 0.7),
  ],
  note: ({ main, trim }) => [
    block([0, 0, 0], [7, 60, 7], trim, 1),
    card(
      [0, 40, 6],
      50,
      44,
      () =>
        path('M-20 0L-17 -38H19L22 -3Z', { fill: main[0], stroke: main[2], thick: 2 }) +
        path('M-10 -28H10M-10 -20H12M-9 -12H4', { stroke: trim[1], thick: 2.6 }),
    ),
  ],
  drifts: () => [
    withoutShadow(
      card([0, 0, 0], 1260, SNOW_TOP, (ink) =>
        [-470, -190, 160, 450]
          .map((x, i) =>
            path(drift(420 + (i % 2) * 80, SNOW_TOP - (i % 3) * 24), {
              fill: ink.down('#ffffff', '#e4eff8', '#c9ddec'),
              move: `translate(${x} ${i * 7})`,
            }),
          )
          .join(''),
      ),
    ),
  ],
  smallDrift: () => [
    withoutShadow(
      card([0, 0, 0], 330, 90, (ink) =>
        path(drift(320, 84), { fill: ink.down('#ffffff', '#e4eff8', '#c9ddec') }),
      ),
    ),
  ],
  roofSnow: () => [
    card([0, DECK + HIGH - 14, FRONT + 12], 470, GABLE + 60, (ink) =>
      path(
        `M-226 12L0 ${-GABLE - 48}L226 12Q206 26 190 10Q150 10 128 -22Q80 -34 66 -66Q20 -78 0 -${GABLE + 2}Q-24 -78 -66 -66Q-84 -30 -128 -22Q-150 12 -190 10Q-208 28 -226 12Z`,
        {
          fill: ink.down('#ffffff', '#e9f2fa', '#cfe0ee'),
        },
      ),
    ),
  ],
  snowballs: ({ main }) => [ball([0, 0, 0], 40, main, 0.9), ball([58, 0, 18], 22, main, 0.9)],
  snowman: ({ main }) => [
    ball([0, 0, 0], 46, main, 0.9),
    ball([0, 68, 2], 34, main, 0.9),
    ball([0, 118, 4], 25, main, 0.95),
    card(
      [0, 122, 30],
      44,
      40,
      () =>
        disc(-9, -28, 3.6, { fill: '#3a3040' }) +
        disc(9, -28, 3.6, { fill: '#3a3040' }) +
        path('M0 -22L20 -17L0 -14Z', { fill: '#f2893c' }) +
        path('M-9 -8Q0 -1 9 -8', { stroke: '#3a3040', thick: 3 }),
    ),
  ],
  topHat: ({ main, trim, accent }) => [
    drum([0, 158, 4], 27, 4, main),
    drum([0, 162, 4], 18, 26, main, 19),
    drum([0, 163, 4], 19, 6, trim),
    scarf(accent),
    block([2, 82, 30], [12, 34, 5], accent, 3),
    prop('broom', -58, 30, 14, 92),
  ],
  skier: ({ main, trim, accent }) => [
    drum([0, 154, 4], 23, 14, main, 16),
    ball([0, 166, 4], 7, accent),
    block([0, 144, 30], [38, 12, 4], trim, 5),
    scarf(main),
    prop('skis', -62, 6, 16, 110),
  ],
  bobbleHat: ({ main, trim, accent }) => [
    drum([0, 152, 4], 25, 8, trim),
    drum([0, 160, 4], 22, 20, main, 8),
    ball([0, 176, 4], 10, accent),
    scarf(accent),
    block([-18, 84, 30], [12, 32, 5], accent, 3),
    prop('sled', 66, 0, 24, 52),
  ],
  stoneFire: ({ main, trim }) => [
    ...Array.from({ length: 11 }, (_, i) =>
      ball([Math.cos((i * Math.PI) / 5.5) * 48, 0, Math.sin((i * Math.PI) / 5.5) * 34], 13, main, 0.7),
    ),
    card([0, 0, 0], 70, 14, () => oval(0, -3, 36, 8, { fill: '#4a3a44' })),
    block([-6, 4, 4], [60, 9, 9], trim, 4),
    prop('fire', 0, 8, 8, 54),
    glow([0, 32, 14], 130, '#ffb347'),
  ],
  ironFire: ({ main, trim }) => [
    ...[-24, 24].map((x) => drum([x, 0, 0], 3, 24, trim)),
    drum([0, 20, 0], 24, 20, main, 46),
    prop('fire', 0, 34, 8, 52),
    glow([0, 56, 14], 130, '#ffb347'),
  ],
};
