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
  unfading,
  withoutShadow,
} from '#tools/art/rooms/builds/kit';
import { knight } from '#tools/art/rooms/builds/ornaments';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { disc, path } from '#tools/art/ui/draw';

const snow: Paint = ['#ffffff', '#f1f7fc', '#c4d9ea'];
const lit: Paint = ['#fff6cf', '#ffe08a', '#f5a94a'];

const merlons = (x: number, y: number, z: number, width: number, paint: Paint): Solid[] =>
  along(Math.round(width / 32), width).flatMap((dx) => [
    block([x + dx, y, z], [17, 15, 16], paint, 2),
    unfading(block([x + dx, y + 14, z], [19, 5, 18], snow, 2)),
  ]);

const stones = (x: number, y: number, z: number, width: number, height: number, paint: Paint): Solid[] =>
  Array.from({ length: Math.round((width * height) / 3400) }, (_, i) =>
    block(
      [x - width / 2 + 18 + ((i * 67) % (width - 36)), y + 14 + ((i * 43) % (height - 30)), z],
      [30, 13, 1.5],
      [paint[0], paint[0], paint[1]],
      2,
    ),
  );

const window = (x: number, y: number, { main, accent, isOld }: Kit, isRound: boolean): Solid =>
  card([x, y, 44], 44, 70, (ink) =>
    isRound
      ? disc(0, -30, 24, { fill: isOld ? accent[2] : ink.round(lit[0], lit[2]), stroke: main[1], thick: 7 }) +
        path('M0 -54V-6M-24 -30H24M-17 -47L17 -13M17 -47L-17 -13', { stroke: main[1], thick: 3 })
      : path('M-16 0V-36Q-14 -56 0 -64Q14 -56 16 -36V0Z', {
          fill: isOld ? accent[2] : ink.down(lit[0], lit[1], lit[2]),
          stroke: main[1],
          thick: 7,
        }) + path('M0 0V-62M-16 -24H16', { stroke: main[1], thick: 3 }),
  );

const windows =
  (isRound: boolean): Build =>
  (kit) =>
    [-190, -118, 118, 190]
      .map((x) => window(x, 78, kit, isRound))
      .concat([-150, 150].map((x) => window(x, 158, kit, isRound)));

const pair = (x: number, make: (x: number) => Solid[]): Solid[] => [-x, x].flatMap(make);
const plinth = (x: number, { main, trim }: Kit): Solid[] => [
  block([x, 0, 0], [52, 44, 46], main, 3),
  block([x, 44, 0], [60, 8, 54], trim, 2),
];

export const builds: Builds = {
  towers: ({ main, trim, accent }) => [
    block([0, 0, -10], [1380, 118, 40], main, 2),
    ...stones(0, 0, 10.5, 1360, 116, main),
    ...merlons(0, 118, -4, 1370, main),
    ...pair(330, (x) => [
      drum([x, 0, 0], 58, 214, main, 54),
      drum([x, 212, 0], 66, 16, trim),
      drum([x, 228, 0], 62, 88, accent, 3),
      unfading(drum([x, 286, 0], 20, 20, snow, 2)),
      drum([x, 310, 0], 2, 44, trim),
      card([x + 18, 326, 2], 50, 28, () => path('M-16 -24L24 -14L-16 -4Z', { fill: accent[1] })),
      card([x, 120, 58], 26, 50, () =>
        path('M-8 0V-30Q0 -44 8 -30V0Z', { fill: lit[1], stroke: trim[1], thick: 4 }),
      ),
    ]),
  ],
  keep: ({ main, trim, accent }) => [
    block([0, 0, 10], [470, 240, 60], main, 2),
    ...stones(0, 0, 41, 460, 236, main),
    block([0, 236, 12], [488, 12, 68], trim, 2),
    ...merlons(0, 248, 34, 476, main),
    // The entrance, visible even before there is a gate.
    card([0, 0, 43], 110, 140, (ink) =>
      path('M-50 0V-82A50 50 0 0 1 50 -82V0Z', {
        fill: ink.down('#3d3340', '#57495a'),
        stroke: trim[2],
        thick: 6,
      }),
    ),
    ...pair(62, (x) => [
      block([x * 1.2, 120, 42], [30, 104, 2], accent, 1),
      card([x * 1.2, 118, 44], 34, 20, () => path('M-15 0L0 16L15 0Z', { fill: accent[1] })),
      prop('fleur-de-lis', x * 1.2, 158, 46, 24),
    ]),
    // A step that hides the feet of the old gate and the old statues, which are behind a new keep.
    block([0, 0, 68], [470, 4, 56], main, 2),
  ],
  pointedWindows: windows(false),
  roseWindows: windows(true),
  gate: ({ main, trim, accent }) => [
    card([0, 0, 46], 130, 150, (ink) =>
      [
        path('M-60 0V-82A60 60 0 0 1 60 -82V0Z', { fill: trim[1] }),
        path('M-48 0V-82A48 48 0 0 1 48 -82V0Z', { fill: ink.down(...main) }),
        path('M0 0V-130', { stroke: trim[2], thick: 4 }),
        ...[-24, -62, -98].map((y) => path(`M-46 ${y}H46`, { stroke: accent[1], thick: 5 })),
        ...[-9, 9].map((x) => disc(x, -50, 5.4, { stroke: accent[0], thick: 3 })),
      ].join(''),
    ),
    block([0, 0, 58], [150, 8, 30], trim, 2),
  ],
  torches: ({ main, isOld }) =>
    [-76, 76, -268, 268].flatMap((x) => [
      block([x, 86, 46], [6, 30, 6], main, 1),
      drum([x, 112, 48], 6, 10, main, 11),
      ...(isOld ? [] : [prop('fire', x, 118, 50, 32), glow([x, 134, 54], 76)]),
    ]),
  crystals: ({ main, trim }) =>
    [-76, 76, -268, 268].flatMap((x) => [
      drum([x, 96, 50], 9, 22, main, 13),
      drum([x, 118, 50], 13, 20, main, 1),
      drum([x, 90, 50], 8, 7, trim),
      glow([x, 114, 56], 70, '#cfeefb'),
    ]),
  lions: (kit) => pair(126, (x) => [...plinth(x, kit), prop('lion', x, 52, 4, 58)]),
  swans: (kit) => pair(126, (x) => [...plinth(x, kit), prop('swan', x, 52, 4, 58)]),
  knights: (kit) =>
    pair(126, (x) => [
      ...plinth(x, kit),
      // Only the bust, as a whole suit of armour would be too small to recognise.
      ...moved(
        knight(kit).filter(({ at: [, y] }) => y > 80),
        [x, -8, 0],
        { size: 0.7 },
      ),
    ]),
  cobbles: ({ main, trim }) =>
    along(7, 250).flatMap((z, row) =>
      along(5, 210).map((x, i) =>
        block([x + (row % 2) * 12, 0, z], [38, 2.4, 32], (i * 3 + row) % 4 ? main : trim, 8),
      ),
    ),
  platform: ({ main, trim, accent }) => [
    drum([0, 0, 0], 70, 9, main),
    drum([0, 9, 0], 56, 10, accent),
    drum([0, 18, 0], 50, 2, trim),
  ],
  dragon: ({ main, trim }) => [
    block([0, 0, 0], [58, 30, 46], main, 3),
    block([0, 30, 0], [66, 6, 52], trim, 2),
    prop('dragon', 0, 34, 4, 96),
  ],
  iceUnicorn: ({ main, trim }) => [
    block([0, 0, 0], [58, 30, 46], trim, 3),
    block([0, 30, 0], [66, 6, 52], main, 2),
    prop('unicorn', 0, 34, 4, 92),
    glow([0, 76, 10], 84, '#cfeefb'),
  ],
  fir: ({ main, trim, accent }) => [
    drum([0, 0, 0], 12, 26, trim),
    ...[0, 1, 2].flatMap((i) => [
      drum([0, 24 + i * 48, 0], 62 - i * 14, 62, main, 6),
      unfading(drum([0, 68 + i * 48, 0], 26 - i * 5, 18, snow, 6)),
      ball([18 - i * 12, 32 + i * 48, 48 - i * 12], 6, accent),
    ]),
  ],
  iceBush: ({ main, trim }) => [
    drum([0, 0, 0], 22, 28, trim, 28),
    leaves(0, 22, 4, 38, main, ['#ffffff', '#ffffff', '#ffffff'], 4),
  ],
  mailbox: ({ main, trim, accent }) => [
    block([0, 0, 0], [9, 66, 9], trim, 1),
    block([0, 66, 0], [44, 28, 32], main, 3),
    ...[0, 1].map((i) => block([0, 94 + i * 7, 0], [54 - i * 18, 8, 40], accent, 2)),
    prop('envelope', 0, 70, 17, 20),
  ],
  belfry: ({ main, trim }) => [
    ...[-34, 34].map((x) => block([x, 0, 0], [11, 172, 11], main, 2)),
    block([0, 164, 0], [92, 11, 14], main, 2),
    ...[0, 1].map((i) => block([0, 175 + i * 10, 0], [108 - i * 34, 11, 40], trim, 3)),
    block([0, 194, 0], [64, 8, 34], snow, 4),
    drum([14, 44, 8], 1.4, 62, ['#fff0c8', '#f6dca2', '#d9b273']),
  ],
  /** Low enough to leave the belfry behind it visible. */
  fruitTree: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 10, 90, trim, 6),
    ...(isOld ? [] : [leaves(0, 66, 4, 56, main, [...accent, ...accent], 2)]),
  ],
  bell: ({ main, trim }) => [
    drum([0, 46, 0], 5, 12, trim),
    drum([0, 6, 0], 25, 42, main, 12),
    drum([0, 0, 0], 28, 8, trim, 26),
    ball([0, -10, 0], 6, trim),
  ],
  snowbank: () => [
    withoutShadow(
      card(
        [0, 0, 0],
        230,
        100,
        (ink) =>
          path('M-112 4Q-92 -54 -52 -50Q-34 -92 14 -82Q56 -80 64 -44Q102 -40 112 4Q0 20 -112 4Z', {
            fill: ink.down('#ffffff', '#e6f0f8', '#c4d9ea'),
          }) + path('M-50 -40Q-30 -72 10 -70', { stroke: '#ffffff', thick: 7 }),
      ),
    ),
  ],
  ice: ({ main }) => [
    block([-32, 0, 0], [54, 62, 46], main, 5),
    block([34, 0, 8], [50, 42, 44], main, 5),
    block([0, 42, 6], [44, 40, 38], [main[0], main[0], main[1]], 5),
  ],
  skis: () => [prop('skis', 0, 0, 0, 96)],
  sled: () => [prop('sled', 0, 0, 0, 64)],
};
