import type { Paint } from '#assets/rooms/art/paints';
import { handDrum } from '#tools/art/rooms/builds/instruments';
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
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { oval, path } from '#tools/art/ui/draw';

const fresh: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];

/** Stilts beside the trunk, for a floor at a height of 96. */
const stilts = (paint: Paint): Solid[] =>
  [-92, 92].flatMap((x) => [-42, 42].map((z) => drum([x, 0, z], 6, 88, paint)));

/** A door with a window on each side. */
const door = ({ accent, trim, isOld }: Kit, z: number, aside = 54): Solid[] => [
  block([0, 0, z], [54, 92, 3], trim, 14),
  block([0, 0, z + 2], [42, 84, 2], isOld ? accent : ['#6b4a3a', '#4f3328', '#38231c'], 12),
  ...[-1, 1].flatMap((side) => [
    drum([side * aside, 54, z], 13, 3, trim),
    block([side * aside, 46, z], [28, 28, 3], trim, 12),
    block([side * aside, 50, z + 2], [20, 20, 1], isOld ? accent : warm, 9),
  ]),
];

const steps =
  (width: number, tread: (kit: Kit, y: number, z: number, i: number) => Solid[]): Build =>
  (kit) => [
    ...[0, 1, 2, 3, 4, 5].flatMap((i) => tread(kit, i * 16, 66 - i * 22, i)),
    ...[-1, 1].map((side) => drum([side * (width / 2), 0, 72], 3.4, 56, kit.trim)),
  ];

/** A nest of twigs with these in it, side by side. */
const nest =
  (...young: string[]): Build =>
  ({ main, trim, accent, isOld }) => [
    card([0, 0, -6], 70, 24, () => oval(0, -17, 33, 6, { fill: main[2] })),
    ...(isOld
      ? []
      : [
          ...along(young.length, 13 * young.length).map((x, i) => prop(young[i]!, x - 6, 8, i - 3, 20)),
          prop('feather', 24, 12, -4, 24),
        ]),
    card([0, 0, 6], 78, 22, () =>
      Array.from({ length: 15 }, (_, i) => {
        const [half, tilt] = [36 - i * 1.3, ((i * 7) % 5) - 2];
        return path(
          `M${-half} ${i * 0.8 - 17 - tilt}Q${tilt * 3} ${i * 0.9 - 10} ${half} ${i * 0.8 - 17 + tilt}`,
          { stroke: [main, accent, trim][i % 3]![i % 2], thick: 3.4 },
        );
      }).join(''),
    ),
  ];

/** Things that hang by a thread from the leaves. */
const hung =
  (length: number, below: (kit: Kit) => Solid[]): Build =>
  (kit) => [drum([0, -length, 0], 1, length, kit.trim), ...below(kit)];

/** A dream catcher: a web in a frame with this many corners, and feathers below it. */
const catcher = (sides: number): Build =>
  hung(34, ({ main, accent, trim }) => [
    card([0, -98, 0], 66, 66, () => {
      const corners = Array.from({ length: sides }, (_, i) => {
        const turn = (i * 2 * Math.PI) / sides - Math.PI / 2;
        return [Math.round(Math.cos(turn) * 29), Math.round(Math.sin(turn) * 29 - 32)] as const;
      });
      const web = corners.flatMap((from, i) =>
        corners.slice(i + 2).map((to) => `M${from.join(' ')}L${to.join(' ')}`),
      );
      return `<path d="${web.join('')}" stroke="${accent[0]}" stroke-width="1.6" fill="none"/><path d="M${corners.map((at) => at.join(' ')).join('L')}Z" fill="none" stroke="${main[1]}" stroke-width="6" stroke-linejoin="round"/><circle cy="-32" r="5" fill="${trim[1]}"/>`;
    }),
    ...[-18, 0, 18].flatMap((x, i) => [
      drum([x, -114 - (i % 2) * 10, 1], 0.8, 22 + (i % 2) * 6, trim),
      prop('feather', x, -132 - (i % 2) * 10, 2, 34),
    ]),
  ]);

const lamps =
  (lamp: (kit: Kit, x: number, y: number) => Solid[]): Build =>
  (kit) =>
    [
      [-42, -64],
      [0, -92],
      [40, -54],
    ].flatMap(([x, y]) => [
      drum([x!, y!, 0], 0.9, -y!, kit.trim),
      ...lamp(kit, x!, y!),
      ...(kit.isOld ? [] : [glow([x!, y! - 14, 8], 46)]),
    ]);

const garland =
  (pendant: (kit: Kit, x: number, y: number, i: number) => Solid[]): Build =>
  (kit) => [
    card(
      [0, -52, 0],
      620,
      52,
      () =>
        `<path d="M-310 -52Q-155 22 0 -40Q155 22 310 -52" fill="none" stroke="${kit.trim[2]}" stroke-width="2.4"/>`,
    ),
    ...along(14, 560).flatMap((x, i) =>
      pendant(kit, x, -12 - Math.abs(Math.sin((x / 310) * Math.PI)) * 24, i),
    ),
  ];

/** A stand with a seat that hangs from it. */
const seat =
  (draw: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    drum([0, 0, -8], 46, 5, kit.trim),
    drum([-44, 4, -10], 4, 160, kit.trim),
    block([-18, 160, -10], [60, 7, 7], kit.trim, 3),
    drum([4, 128, -6], 1.2, 34, kit.trim),
    ...draw(kit),
  ];

const mask =
  (wide: number, high: number, brow: string): Build =>
  ({ main, accent, trim }) => [
    block([0, 0, 0], [wide, high, 7], main, 3),
    ...[-1, 1].flatMap((side) => [
      block([side * wide * 0.22, high * 0.56, 7], [13, 9, 2], accent, 1),
      block([side * wide * 0.3, high * 0.22, 7], [5, 18, 1], trim, 0.6),
    ]),
    block([0, high * 0.36, 7], [8, 20, 4], trim, 1.6),
    block([0, high * 0.14, 7], [wide * 0.44, 9, 2], accent, 1),
    ...[-1, 0, 1].map((side) => prop(brow, side * wide * 0.34, high - 4, 3, 26)),
  ];

export const builds: Builds = {
  trunk: ({ main }) => [
    card([0, 0, 0], 250, 430, (ink) => {
      const [light, base, deep] = main;
      return `<path d="M-150 6Q-88 -30 -82 -130Q-78 -250 -100 -330L-210 -430H-130L-60 -372L-30 -440H50L62 -372L150 -440H236L104 -318Q80 -240 84 -130Q92 -28 158 6Q96 -8 62 6Q20 -10 -18 6Q-70 -10 -150 6Z" fill="${ink.across(light, base, deep)}"/>${[-46, -10, 34].map((x, i) => `<path d="M${x} -14Q${x - 14} -140 ${x + (i - 1) * 18} -330" fill="none" stroke="${deep}" stroke-width="5" opacity="0.45"/>`).join('')}<ellipse cx="6" cy="-64" rx="27" ry="38" fill="#3f2a26"/><ellipse cx="6" cy="-60" rx="19" ry="30" fill="#5c3c30"/>`;
    }),
    prop('chipmunk', 8, 26, 3, 44),
  ],
  canopy: ({ main }) => [
    ...along(11, 1330).map((x, i) => leaves(x, 64, -30, 98, [main[1], main[2], main[2]], [], i + 5)),
    ...along(15, 1330).map((x, i) =>
      leaves(
        x,
        -34 - (i % 3) * 16 - Math.abs(x) * 0.05,
        i % 2,
        84,
        i % 2 ? main : [main[1], main[1], main[2]],
        [],
        i + 2,
      ),
    ),
  ],
  branch: ({ main }) => [
    card(
      [0, -20, 0],
      240,
      40,
      (ink) => `<path d="M120 -34Q20 -12 -118 -30Q-60 -6 20 0Q90 2 122 -4Z" fill="${ink.down(...main)}"/>`,
    ),
    leaves(-112, -24, 2, 26, fresh, [], 5),
  ],
  rope: ({ main, trim }) => [
    drum([0, 0, 0], 5, 300, main),
    ...[60, 130, 200].map((y) => ball([0, y, 0], 9, trim)),
    prop('bell', 0, 20, 8, 44),
  ],

  plankPlatform: ({ main, trim }) => [
    ...stilts(trim),
    ...along(10, 226).map((x, i) =>
      block([x, 88, 0], [21.6, 8, 124], i % 3 ? main : [main[0], main[0], main[1]], 1),
    ),
  ],
  roundPlatform: ({ main, trim, accent }) => [
    ...stilts(trim),
    drum([0, 84, 0], 112, 5, accent),
    drum([0, 89, 0], 116, 7, main),
  ],
  logPlatform: ({ main, trim }) => [
    ...stilts(trim),
    ...along(8, 116).map((z) => block([0, 84, z], [230, 12, 13.4], main, 5)),
    ...[-104, 104].map((x) => block([x, 94, 0], [8, 4, 122], trim, 1.4)),
  ],
  boardSteps: steps(64, ({ main, trim }, y, z) => [
    block([0, y, z], [64, 7, 24], main, 1.5),
    block([0, 0, z - 8], [50, y + 1, 4], trim, 1),
  ]),
  logSteps: steps(70, ({ main, accent }, y, z) => [
    drum([0, 0, z], 27, y + 8, main),
    drum([0, y + 8, z], 22, 0.8, accent),
  ]),
  boxSteps: steps(66, ({ main, accent }, y, z, i) => [
    block([0, 0, z], [62, y + 8, 23], i % 2 ? main : accent, 2),
  ]),
  leafHouse: (kit) => [
    ...along(9, 170).map((x, i) =>
      block([x, 0, 0], [18, 104, 74], i % 2 ? kit.main : [kit.main[0], kit.main[0], kit.main[1]], 1),
    ),
    ...door(kit, 38),
    // Four rows of large leaves, from the eaves to the ridge.
    card([0, 96, 46], 230, 90, () =>
      [0, 1, 2, 3]
        .flatMap((row) =>
          along(9 - row, 206 - row * 34).map((x, i) => {
            const y = -row * 17;
            return (
              path(
                `M${x} ${y + 12}Q${x - 24} ${y - 8} ${x * 0.88} ${y - 32}Q${x + 24} ${y - 8} ${x} ${y + 12}Z`,
                {
                  fill: kit.accent[(i + row) % 2],
                  stroke: kit.accent[2],
                  thick: 2,
                },
              ) + path(`M${x} ${y + 8}L${x * 0.92} ${y - 18}`, { stroke: kit.accent[2], thick: 2 })
            );
          }),
        )
        .join(''),
    ),
  ],
  mushroomHouse: (kit) => [
    drum([0, 0, 0], 72, 104, kit.main, 64),
    ...door(kit, 16, 46),
    ...[0, 1, 2, 3].map((i) =>
      drum([0, 96 + i * 17, 0], 112 - i * i * 9, 18, kit.accent, 108 - (i + 1) ** 2 * 8),
    ),
    ...[-62, -14, 44].map((x, i) => ball([x, 108 + (i % 2) * 18, 76 - Math.abs(x) * 0.4], 10, kit.trim, 0.8)),
  ],
  birdHouse: (kit) => [
    block([0, 0, 0], [160, 108, 74], kit.main, 2),
    ...door(kit, 38),
    ...[0, 1, 2, 3, 4].map((i) =>
      block([0, 106 + i * 15, 4], [196 - i * 38, 16, 96], i % 2 ? kit.trim : kit.accent, 3),
    ),
    drum([0, 128, 52], 11, 3, kit.trim),
    ...(kit.isOld ? [] : [prop('blackbird', 58, 132, 52, 30)]),
  ],
  // Each curtain fits the door of the house in the same style.
  beadCurtain: ({ main, accent, trim }) => [
    ...along(6, 40).flatMap((x, i) =>
      along(13, 72).map((y, k) => ball([x, 44 + y, 42], 3, (i + k) % 2 ? main : accent)),
    ),
    block([0, 84, 42], [52, 4, 4], trim, 2),
  ],
  clothCurtain: ({ main, accent, trim }) => [
    ...[-1, 1].flatMap((side) =>
      along(3, 22).map((x, i) => block([side * 17 + x, 2, 20 + i], [8, 84, 3], i % 2 ? main : accent, 1.4)),
    ),
    block([0, 84, 23], [60, 5, 4], trim, 2),
  ],
  stripeCurtain: ({ main, accent, trim }) => [
    ...along(6, 54).map((x, i) =>
      block([x, 48 + (i % 2) * 5, 42], [9.4, 38 - (i % 2) * 5, 3], i % 2 ? main : accent, 2.4),
    ),
    block([0, 84, 44], [62, 5, 4], trim, 2),
  ],
  twigNest: nest('egg', 'egg', 'egg'),
  featherNest: nest('hatching-chick'),
  woolNest: nest('egg'),
  treasures: () => [-26, 0, 26].map((x, i) => prop(['amphora', 'coconut', 'drum'][i]!, x, 0, i, 27)),
  potions: () =>
    [-26, 0, 26].map((x, i) => prop(['crystal-ball', 'mushroom', 'lotion-bottle'][i]!, x, 0, i, 27)),
  books: () => [-26, 0, 26].map((x, i) => prop(['books', 'telescope', 'feather'][i]!, x, 0, i, 27)),
  /** A rack 104 high, with room on top. */
  rack: ({ main, trim, accent }) => [
    ...[-1, 1].map((side) => block([side * 46, 0, 0], [7, 100, 32], trim, 2)),
    ...[8, 52, 98].map((y) => block([0, y, 0], [100, 6, 36], main, 2)),
    ...[-24, 20].flatMap((x, i) => [
      drum([x, 14, 4], 13, 26, i ? accent : trim, 15),
      drum([x + 6, 58, 4], 11, 24, i ? trim : accent, 9),
    ]),
  ],
  crateRack: ({ main, trim, accent }) => [
    ...[-26, 26].flatMap((x) =>
      [0, 52].map((y) => block([x, y, -14], [50, 50, 4], [trim[1], trim[2], trim[2]], 1)),
    ),
    ...[-51, 0, 51].map((x) => block([x, 0, 0], [4, 104, 34], main, 1)),
    ...[0, 50, 100].map((y) => block([0, y, 0], [104, 4, 36], main, 1)),
    ...[-26, 26].map((x, i) => block([x, i * 50 + 4, 4], [36, 26, 24], accent, 5)),
  ],
  trunkRack: ({ main, trim, accent }) => [
    drum([0, 0, 0], 44, 98, main, 40),
    drum([0, 98, 0], 46, 6, trim),
    ...[18, 58].map((y) => block([0, y, 36], [46, 28, 8], accent, 10)),
  ],
  roundCatcher: catcher(12),
  starCatcher: catcher(5),
  hexCatcher: catcher(6),
  lanterns: lamps(({ main, accent, isOld }, x, y) => [
    drum([x, y - 28, 0], 9, 24, isOld ? main : warm),
    drum([x, y - 4, 0], 12, 6, accent, 5),
    drum([x, y - 31, 0], 11, 4, accent),
  ]),
  blossoms: lamps(({ main, accent, isOld }, x, y) => [
    drum([x, y - 24, 0], 20, 24, main, 6),
    ball([x, y - 34, 4], 7, isOld ? accent : warm),
  ]),
  cages: lamps(({ main, accent, isOld }, x, y) => [
    ball([x, y - 34, 0], 15, isOld ? main : accent, 1.1),
    drum([x, y - 34, 0], 9, 4, main),
  ]),
  flags: garland(({ main, accent, trim }, x, y, i) => [
    block([x, y - 26, 0], [22, 24, 1], [main, accent, trim][i % 3]!, 0.4),
  ]),
  flowers: garland((_, x, y, i) => [prop(['hibiscus', 'white-flower', 'blossom'][i % 3]!, x, y - 22, 1, 26)]),
  feathers: garland(({ main, accent }, x, y, i) =>
    i % 2 ? [prop('feather', x, y - 36, 1, 34)] : [ball([x, y - 14, 0], 7, i % 4 ? main : accent)],
  ),
  eggChair: seat(({ main, accent }) => [
    card(
      [4, 26, 4],
      92,
      110,
      (ink) =>
        `<path d="M0 -106Q46 -92 44 -44Q40 0 0 0Q-40 0 -44 -44Q-46 -92 0 -106Z" fill="${ink.across(...main)}"/><path d="M0 -90Q32 -78 32 -42Q28 -12 0 -12Q-28 -12 -32 -42Q-32 -78 0 -90Z" fill="${main[2]}"/><rect x="-30" y="-40" width="60" height="28" rx="13" fill="${accent[1]}"/>`,
    ),
  ]),
  moonChair: seat(({ main, accent }) => [
    card(
      [4, 24, 4],
      100,
      110,
      (ink) => `<path d="M14 -104A54 54 0 1 0 44 -20A42 42 0 1 1 14 -104Z" fill="${ink.down(...main)}"/>`,
    ),
    block([4, 34, 8], [52, 15, 12], accent, 6),
  ]),
  basketChair: seat(({ main, accent }) => [
    ...[-26, 34].map((x) => drum([x, 50, 0], 1.2, 80, accent)),
    drum([4, 28, 0], 28, 26, main, 42),
    drum([4, 50, 0], 38, 6, accent),
  ]),
  drums: ({ main, trim, accent }) =>
    [-34, 4, 38].flatMap((x, i) => handDrum([x, 0, i * 6], 18, 51 - i * 7, i % 2 ? accent : main, trim)),
  guitar: ({ main, trim }) => [
    block([0, 0, 0], [62, 8, 40], main, 3),
    block([0, 8, -14], [8, 70, 6], trim, 2),
    prop('guitar', 2, 8, 4, 92),
  ],
  chimes: ({ main, trim, accent }) => [
    ...[-1, 1].map((side) => block([side * 44, 0, 0], [7, 112, 7], trim, 2)),
    block([0, 110, 0], [104, 8, 8], main, 3),
    ...along(6, 74).map((x, i) => drum([x, 30 + i * 8, 2], 4, 78 - i * 8, i % 2 ? accent : main)),
  ],
  tribalMask: mask(52, 74, 'feather'),
  leafMask: mask(60, 62, 'leafy-green'),
  flowerMask: mask(48, 70, 'hibiscus'),
  owlTotem: ({ main, trim, accent }) => [
    drum([0, 0, 0], 30, 9, trim),
    ...[0, 1, 2].flatMap((i) => [
      drum([0, 9 + i * 42, 0], 24 - i * 2, 41, i % 2 ? accent : main),
      ...[-1, 1].map((side) => ball([side * 9, 30 + i * 42, 20], 6, trim)),
    ]),
    prop('owl', 0, 132, 4, 50),
  ],
  crystalTotem: ({ main, trim, accent }) => [
    drum([0, 0, 0], 30, 30, trim, 22),
    ...[0, 1, 2].map((i) => ball([0, 28 + i * 36, 0], 24 - i * 4, i % 2 ? accent : main, 0.85)),
    prop('gem-stone', 0, 126, 4, 44),
    glow([0, 148, 8], 50, '#ffd0ff'),
  ],
  birdTotem: ({ main, trim, accent }) => [
    block([0, 0, 0], [50, 10, 40], trim, 2),
    ...[0, 1, 2].map((i) => block([0, 10 + i * 42, 0], [42 - i * 4, 41, 32], [main, accent, trim][i]!, 5)),
    ...[-1, 1].map((side) => block([side * 42, 98, 0], [46, 15, 5], accent, 4)),
    prop('parrot', 0, 134, 4, 48),
  ],
};
