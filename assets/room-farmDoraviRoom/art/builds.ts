import type { Paint } from '#assets/rooms/art/paints';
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
  prop,
  type Solid,
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { wheel } from '#tools/art/rooms/builds/vehicles';
import { window } from '#tools/art/rooms/builds/windows';
import { box, disc, group, path, starPath } from '#tools/art/ui/draw';

const leaf: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const cardboard: Paint = ['#e6bd88', '#cd9a62', '#9c6c40'];
const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];

const OUTSIDE = { view: 'hills', width: 132, height: 104 } as const;

const barn: Solid = card([24, 26, 3], 50, 40, () =>
  group(
    {},
    box(25, -42, 10, 42, 4, { fill: '#d8d2cc' }),
    path('M-20 0V-20L-15 -30L0 -38L15 -30L20 -20V0Z', { fill: '#c9705a' }),
    path('M-22 -19L-16 -31L0 -39L16 -31L22 -19', { stroke: '#963a56', thick: 4 }),
    box(-7, -15, 14, 15, 1, { fill: '#7a4b3c', stroke: '#ffffff', thick: 2 }),
  ),
);

/** Puts the barn between a window's view, which is its first solid, and its frame. */
const withBarn =
  (make: Build): Build =>
  (kit) => {
    const [glass, ...frame] = make(kit);
    return [glass!, barn, ...frame];
  };

/** What lies on the bed, an old wagon: mattress, blanket and pillow, with the head on the left. */
const bedding =
  (blanket: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [196, 14, 88], [kit.accent[0], kit.accent[0], kit.accent[1]], 5),
    block([34, 3, 2], [132, 17, 92], kit.main, 7),
    block([-36, 10, 2], [18, 12, 93], kit.trim, 5),
    block([-72, 13, 0], [40, 16, 66], [kit.accent[0], kit.accent[0], kit.accent[1]], 8),
    ...blanket(kit),
  ];

const framedWith = (
  x: number,
  y: number,
  width: number,
  height: number,
  frame: Paint,
  inside: string,
): Solid[] => [
  block([x, y, 2], [width, height, 3], frame, 1.5),
  block([x, y + 4, 4], [width - 8, height - 8, 1], ['#fffaf0', '#f6e6cc', '#dcc6a4'], 0.6),
  prop(inside, x, y + 6, 6, Math.min(width, height) - 11),
];

const carton = (x: number, y: number, z: number, width: number, height: number, isOpen: boolean): Solid[] => [
  block([x, y, z], [width, height, width * 0.8], cardboard, 1.5),
  block(
    [x, y + height * 0.4, z + width * 0.4],
    [width * 0.3, height * 0.28, 1],
    ['#fffaf0', '#f6e6cc', '#dcc6a4'],
    0.6,
  ),
  ...(isOpen
    ? [
        block([x, y + height, z], [width - 5, 0.6, width * 0.8 - 5], ['#8a5f3c', '#7a5132', '#5f3d26'], 0.2),
        ...[-1, 1].map((side) =>
          block([x + side * (width * 0.5 + 7), y + height - 4, z], [16, 3, width * 0.78], cardboard, 1),
        ),
      ]
    : [block([x, y + height, z], [7, 0.6, width * 0.8], ['#fff0c8', '#f0d49a', '#cfa868'], 0.2)]),
];

export const builds: Builds = {
  bulbLight: () => [glow([0, -30, 10], 150), glow([0, -18, 12], 70, '#fff6cf')],
  skyBooks: ({ main, trim, accent }) => [
    ...[0, 1, 2, 3, 4].map((i) =>
      block([(i % 2) * 6 - 10, i * 9, 0], [54 - i * 3, 9, 36], [main, accent, trim, main, accent][i]!, 1.5),
    ),
    prop('ringed-planet', -6, 45, 2, 36),
  ],
  wagon: ({ main, trim, accent }) => [
    block([0, 26, -2], [216, 20, 96], main, 3),
    ...[-1, 1].flatMap((side) => [block([side * 106, 26, 0], [8, side < 0 ? 74 : 44, 100], trim, 4)]),
    block([-106, 98, 0], [13, 7, 104], accent, 3),
    block([106, 68, 0], [12, 6, 104], accent, 3),
    block([0, 44, 46], [206, 7, 4], trim, 2),
    ...[-54, 0, 54].map((x) => block([x, 27, 47], [5, 20, 3], trim, 1)),
    wheel([-66, 0, 56], 33, accent, 10, trim),
    wheel([72, 0, 56], 27, accent, 10, trim),
    card([8, 30, 50], 40, 16, () =>
      path('M0 -1C-13 -8 -10 -16 -4 -15Q0 -14 0 -11Q0 -14 4 -15C10 -16 13 -8 0 -1Z', { fill: '#f2705f' }),
    ),
  ],
  patchwork: bedding(({ main, trim, accent }) =>
    along(5, 126)
      .flatMap((x, i) =>
        [0, 1].map((row) =>
          block(
            [34 + x, row * 8 - 2, 49 - row * 0.2],
            [24, 9, 1.5],
            [
              [trim, accent, main],
              [accent, main, trim],
            ][row]![i % 3]!,
            1.5,
          ),
        ),
      )
      .concat(
        along(5, 126).flatMap((x, i) =>
          along(3, 84).map((z, k) =>
            block([34 + x, 20, z], [23, 1, 26], [main, accent, trim][(i + k) % 3]!, 0.4),
          ),
        ),
      ),
  ),
  starry: bedding(({ accent }) => [
    ...[-20, 14, 48, 80].map((x, i) =>
      card([x, 3 + (i % 2) * 3, 50], 16, 14, () => path(starPath(0, -6, 5, 7, 3), { fill: accent[1] })),
    ),
    prop('rocket', 60, 20, 6, 30),
  ]),
  frilled: bedding(({ main, trim, accent }) => [
    ...along(11, 138).map((x) => ball([34 + x, -5, 48], 7, trim, 0.9)),
    ball([-40, 26, 10], 12, main, 0.8),
    prop('ribbon', -70, 24, 26, 20),
    // A button.
    block([34, 20, 0], [1, 0.4, 1], accent),
  ]),
  barWindow: withBarn(window.bars(OUTSIDE, 3, 2)),
  shutterWindow: withBarn(window.shutters(OUTSIDE)),
  archWindow: withBarn(window.arched({ ...OUTSIDE, height: 118 })),
  shadeLamp: ({ main, trim, accent, isOld }) => [
    drum([0, -30, 0], 1.4, 30, trim),
    drum([0, -62, 0], 42, 32, main, 22),
    drum([0, -62, 0], 43, 6, accent, 41),
    ...(isOld ? [] : [ball([0, -74, 0], 10, warm), glow([0, -58, 0], 100)]),
  ],
  planetLamp: ({ main, trim, accent, isOld }) => [
    drum([0, -26, 0], 1.2, 26, trim),
    ball([0, -68, 0], 22, isOld ? main : warm),
    drum([0, -48, 0], 37, 3, accent),
    drum([-52, -38, 0], 0.8, 38, trim),
    ball([-52, -56, 0], 10, main),
    drum([50, -46, 0], 0.8, 46, trim),
    ball([50, -68, 0], 12, accent),
    ...(isOld ? [] : [glow([0, -46, 0], 100)]),
  ],
  toyFarm: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [62, 32, 32], main, 2),
    ...[0, 1, 2].map((i) => block([0, 32 + i * 8, 0], [70 - i * 22, 9, 38], accent, 2)),
    block([0, 0, 17], [18, 22, 1], trim, 1),
    ...(isOld ? [] : [prop('cow', -46, 0, 22, 30), prop('pig', 44, 0, 24, 24), prop('ewe', 8, 0, 34, 24)]),
  ],
  toySpace: ({ main, trim }) => [
    drum([0, 0, 0], 54, 3, main),
    prop('rocket', -28, 3, 0, 54),
    prop('robot', 16, 3, 12, 38),
    prop('ringed-planet', 46, 3, -6, 30),
    ball([-50, 3, 16], 6, trim),
  ],
  toyStage: ({ main, trim, accent }) => [
    block([0, 0, 0], [104, 10, 40], trim, 2),
    ...[-1, 1].map((side) => block([side * 44, 10, -4], [14, 56, 30], main, 4)),
    block([0, 64, -4], [112, 13, 34], accent, 4),
    prop('unicorn', -18, 10, 10, 32),
    prop('swan', 16, 10, 12, 30),
  ],
  bear: ({ accent }) => [prop('teddy-bear', 0, 0, 0, 78), block([0, 30, 8], [20, 6, 2], accent, 2)],
  bearOnMoon: ({ main, accent }) => [
    card([0, 0, 0], 90, 80, (ink) =>
      path('M-34 -70A42 42 0 1 0 38 -28A52 52 0 0 1 -34 -70Z', { fill: ink.down(main[0], main[1], main[2]) }),
    ),
    prop('teddy-bear', 10, 15, 4, 58),
    card([26, 72, 6], 20, 20, () => path(starPath(0, -8, 5, 9, 4), { fill: accent[1] })),
  ],
  bearInBasket: ({ main, trim }) => [
    drum([0, 0, 0], 30, 22, trim, 37),
    drum([0, 19, 0], 39, 6, main),
    prop('teddy-bear', 0, 18, 8, 60),
    prop('ribbon', 0, 40, 12, 18),
  ],
  mirrorFlowers: ({ main, trim, accent }) => [
    card(
      [0, 0, 3],
      62,
      84,
      (ink) =>
        `<ellipse cx="0" cy="-42" rx="29" ry="40" fill="${main[1]}"/><ellipse cx="0" cy="-42" rx="23" ry="34" fill="${ink.down('#eefafd', '#bfe3ee')}"/>` +
        path('M-12 -58L4 -70M-14 -44L12 -64', { stroke: '#ffffff', thick: 4, opacity: 0.8 }),
    ),
    ...[-20, 0, 20].map((x, i) => leaves(x, 0, 5, 9, leaf, [accent[0], trim[0]], i)),
  ],
  mirrorPorthole: ({ main, trim }) => [
    card([0, 0, 3], 80, 80, (ink) =>
      [
        disc(0, -40, 39, { fill: ink.down(...main) }),
        disc(0, -40, 29, { fill: ink.down('#eefafd', '#bfe3ee') }),
        path('M-14 -50L4 -62M-14 -34L14 -54', { stroke: '#ffffff', thick: 4, opacity: 0.8 }),
        ...Array.from({ length: 8 }, (_, i) =>
          disc(
            Math.round(34 * Math.cos((i * Math.PI) / 4)),
            -40 + Math.round(34 * Math.sin((i * Math.PI) / 4)),
            3,
            { fill: trim[0] },
          ),
        ),
      ].join(''),
    ),
  ],
  mirrorCrown: ({ main, trim }) => [
    block([0, 0, 2], [54, 76, 3], main, 8),
    block([0, 6, 4], [42, 62, 1], ['#eefafd', '#d4eef5', '#a8d3e2'], 6),
    card([0, 74, 5], 40, 22, () => path('M-18 0L-22 -18L-9 -9L0 -22L9 -9L22 -18L18 0Z', { fill: trim[1] })),
  ],
  bookBoard: ({ main, trim, accent }) => [
    block([0, 0, 8], [100, 4, 18], main, 1),
    ...[-38, 38].map((x) => block([x, -11, 6], [4, 11, 12], trim, 1)),
    ...books(7, -46, 26, 4, 6, [accent, trim, main]),
    prop('potted-plant', 38, 4, 10, 24),
  ],
  bookHouse: ({ main, trim, accent }) => [
    block([0, 0, 6], [92, 44, 16], main, 2),
    block([0, 4, 15], [84, 36, 1], [main[2], main[2], main[2]], 1),
    ...books(3, -38, 40, 4, 14, [accent, trim, [main[0], main[0], main[1]]]),
    ...[0, 1, 2].map((i) => block([0, 44 + i * 7, 8], [104 - i * 34, 8, 20], trim, 2)),
  ],
  bookSwing: ({ main, trim, accent }) => [
    ...[-44, 44].map((x) => drum([x, 0, 8], 1.4, 72, trim)),
    card([0, 68, 8], 90, 30, () => path('M-44 0L0 -22L44 0', { stroke: trim[1], thick: 3 })),
    ...[0, 36].flatMap((y) => [
      block([0, y, 8], [98, 4, 18], main, 1),
      ...books(y + 5, -38, y ? 10 : 38, y + 4, 6, [accent, trim, main]),
    ]),
    prop('ballet-shoes', 26, 40, 12, 24),
  ],
  photoLine: ({ main, trim, accent }) => [
    card([0, 0, 3], 150, 60, () => path('M-74 -54Q0 -36 74 -54', { stroke: trim[1], thick: 2.4 })),
    ...[-52, -18, 18, 52].flatMap((x, i) => [
      ...framedWith(
        x,
        6 + Math.abs(i - 1.5) * 4,
        30,
        34,
        [accent, main, accent, main][i]!,
        ['dog', 'horse-face', 'chicken', 'sunflower'][i]!,
      ),
    ]),
  ],
  photoStars: ({ main, trim, accent }) => [
    ...framedWith(-40, 0, 40, 50, main, 'full-moon-face'),
    ...framedWith(6, 18, 44, 34, accent, 'rocket'),
    ...framedWith(50, 0, 36, 44, trim, 'horse-face'),
    ...framedWith(6, -12, 30, 28, main, 'star'),
  ],
  photoHeart: ({ main, trim, accent }) =>
    [
      [-24, 34],
      [24, 34],
      [-42, 6],
      [0, 4],
      [42, 6],
      [0, -26],
    ].flatMap(([x, y], i) =>
      framedWith(
        x!,
        y!,
        34,
        29,
        [main, trim, accent][i % 3]!,
        ['rabbit-face', 'dog-face', 'rose', 'red-heart', 'tulip', 'cat-face'][i]!,
      ),
    ),
  dustSheet: ({ accent }) => [
    card(
      [0, 0, 0],
      130,
      120,
      (ink) =>
        path(
          'M-62 0Q-52 -40 -50 -82Q-44 -108 -14 -106Q20 -112 40 -100Q54 -92 52 -64Q56 -30 64 0Q50 -7 38 0Q24 7 10 0Q-6 -7 -20 0Q-36 7 -62 0Z',
          {
            fill: ink.across('#fffaf0', '#e9ddcb', accent[1]),
          },
        ) +
        path('M-32 -84Q-36 -40 -42 -8M4 -90Q2 -46 8 -10M34 -84Q34 -44 42 -10', {
          stroke: '#c9b9a2',
          thick: 3,
          opacity: 0.7,
        }),
    ),
  ],
  tallDustSheet: ({ accent }) => [
    card(
      [0, 0, 0],
      130,
      190,
      (ink) =>
        path(
          'M-60 0Q-54 -90 -52 -160Q-46 -182 0 -180Q46 -182 52 -160Q54 -90 60 0Q44 -8 30 0Q14 8 0 0Q-16 -8 -32 0Q-46 7 -60 0Z',
          {
            fill: ink.across('#fffaf0', '#e9ddcb', accent[1]),
          },
        ) +
        path('M-34 -164Q-36 -80 -42 -8M2 -166Q0 -80 6 -10M34 -164Q34 -80 40 -10', {
          stroke: '#c9b9a2',
          thick: 3,
          opacity: 0.7,
        }),
    ),
  ],
  boxes: () => [
    ...carton(-32, 0, 0, 60, 46, false),
    ...carton(34, 0, 8, 56, 40, false),
    ...carton(-8, 46, 2, 52, 34, false),
  ],
  openBoxes: () => [
    ...carton(-36, 0, 0, 58, 44, true),
    ...carton(38, 0, 8, 54, 38, true),
    prop('trophy', -44, 40, 2, 34),
    prop('rosette', -20, 42, 4, 28),
    prop('books', 38, 34, 10, 30),
  ],
  archiveBoxes: ({ main, trim }) =>
    [
      [-27, 0],
      [27, 0],
      [0, 32],
    ].flatMap(([x, y], i) => [
      block([x!, y!, 0], [50, 24, 40], i % 2 ? trim : main, 2),
      block([x!, y! + 23, 0], [53, 8, 43], i % 2 ? main : trim, 2),
      block([x!, y! + 8, 21], [18, 10, 1], ['#fffaf0', '#f6e6cc', '#dcc6a4'], 0.6),
    ]),
  toyBox: ({ main, trim }) => [
    block([0, 0, 0], [84, 40, 46], main, 3),
    block([0, 40, 0], [88, 9, 50], trim, 3),
    card([0, 12, 24], 30, 22, () => path(starPath(0, -10, 5, 13, 6), { fill: trim[0] })),
  ],
  photoBox: () => carton(0, 0, 0, 54, 36, false),
  openPhotoBox: () => [
    ...carton(0, 0, 0, 54, 36, true),
    ...framedWith(-10, 30, 26, 30, ['#eef4f5', '#c3d0d6', '#8a9aa6'], 'horse-face'),
    ...framedWith(14, 28, 24, 26, ['#fff0a8', '#f5c44e', '#bd8320'], 'dog-face'),
  ],
  brokenShelf: ({ main, trim }) => [
    card([0, 0, 4], 120, 60, () =>
      [
        // It hangs from one of its two brackets.
        ...[-40, 36].map((x) =>
          path(`M${x} -57V-34M${x} -54H${x + 15}L${x} -39`, { stroke: trim[2], thick: 4 }),
        ),
        box(-54, -56, 104, 8, 2, { fill: main[1], stroke: main[2], thick: 1.5, move: 'rotate(27 -42 -50)' }),
      ].join(''),
    ),
  ],
  shelf: ({ main, trim }) => [
    block([0, 0, 8], [112, 5, 18], main, 1),
    ...[-42, 42].map((x) => block([x, -12, 6], [4, 12, 12], trim, 1)),
  ],
  awards: () => [
    prop('trophy', -36, 0, 10, 36),
    prop('1st-place-medal', -4, 0, 10, 30),
    prop('horse-face', 24, 0, 10, 28),
    prop('rosette', 46, 0, 10, 26),
  ],
  picture: ({ main }) => framedWith(0, 0, 52, 46, main, 'chicken'),
  growthChart: ({ main, trim, accent }) => [
    block([0, 0, 2], [17, 150, 3], main, 1),
    ...along(14, 140).map((y, i) => block([i % 3 ? -4 : -2, 75 + y, 4], [i % 3 ? 6 : 11, 1.6, 1], trim, 0.3)),
    ...[62, 94, 121].map((y) => card([9, y, 5], 14, 10, () => path('M0 0L10 -5L10 5Z', { fill: accent[1] }))),
    prop('giraffe', 2, 140, 5, 40),
  ],
  rockingHorse: ({ trim }) => [
    card([0, 0, 0], 150, 20, () => path('M-74 -16Q0 16 74 -16', { stroke: trim[1], thick: 11 })),
    prop('carousel-horse', 0, 6, 4, 150),
  ],
  flowerSill: ({ main, trim, accent }) =>
    [-42, 0, 42].flatMap((x, i) => [
      drum([x, 0, 10], 8, 15, [main, trim, main][i]!, 11),
      leaves(x, 12, 12, 14, leaf, [accent[0], accent[1]], i),
    ]),
  cactusSill: ({ main, trim }) =>
    [-42, 0, 42].flatMap((x, i) => [
      drum([x, 0, 10], 9, 14, [main, trim, main][i]!, 11),
      prop(i === 1 ? 'herb' : 'cactus', x, 11, 12, i === 1 ? 24 : 28),
    ]),
  tulipSill: ({ main, trim }) => [
    block([0, 0, 10], [116, 13, 15], main, 2),
    block([0, 4, 18], [110, 4, 1], trim, 0.5),
    ...along(6, 106).map((x, i) => prop(i % 2 ? 'tulip' : 'hyacinth', x, 8, 12 + (i % 2), 28)),
  ],
  bunting: ({ main, trim, accent }) => [
    card(
      [0, 0, 4],
      150,
      50,
      () =>
        path('M-74 -46Q0 -14 74 -46', { stroke: trim[1], thick: 2.6 }) +
        along(7, 136)
          .map((x, i) => {
            const y = -30 - (x / 74) ** 2 * 15;
            return path(`M${x - 9} ${y}H${x + 9}L${x} ${y + 22}Z`, { fill: [main, accent, trim][i % 3]![1] });
          })
          .join(''),
    ),
  ],
  comet: ({ main, accent }) => [
    card(
      [0, 0, 4],
      130,
      60,
      () =>
        path('M-66 -8Q-20 -14 34 -40L42 -22Q-10 2 -66 -8Z', { fill: main[0], opacity: 0.8 }) +
        path(starPath(44, -32, 5, 21, 10), { fill: accent[1] }) +
        path(starPath(-34, -44, 5, 9, 4), { fill: accent[1] }) +
        path(starPath(4, -56, 5, 7, 3), { fill: accent[0] }),
    ),
  ],
  balletShoes: ({ main, accent }) => [
    ball([0, 52, 3], 4, accent),
    prop('ballet-shoes', 0, 4, 4, 54),
    ...[-52, 52].map((x, i) => prop('butterfly', x, 14 + i * 16, 4, 28)),
    block([0, 50, 2], [30, 3, 2], main, 1),
  ],
};
