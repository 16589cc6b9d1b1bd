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
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { opening } from '#tools/art/rooms/builds/windows';
import { box, disc, glintPath, oval, path } from '#tools/art/ui/draw';

const white: Paint = ['#ffffff', '#f8eedf', '#d8c5ae'];
const iron: Paint = ['#7c7688', '#4c4659', '#2d2838'];
const lamp: Paint = ['#fffef0', '#ffe9a8', '#ffcf6e'];
const fresh: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const carton: Paint = ['#f0cfa0', '#d3a469', '#a1733f'];
const screen: Paint = ['#cfeef0', '#6fb2c6', '#3d7690'];

/** The night outside: rain on the glass, and stars behind it. */
const night = (width: number, height: number, { isArched = false } = {}): Solid =>
  opening(
    { view: 'night', width, height },
    (_, outside) =>
      outside +
      path(
        along(9, width * 0.86)
          .map((x, i) => `M${x} ${-height * (0.3 + ((i * 37) % 50) / 100)}l-4 13`)
          .join(''),
        { stroke: '#d9ecff', thick: 1.6, opacity: 0.6 },
      ) +
      [-0.32, -0.05, 0.28]
        .map((x, i) => path(glintPath(x * width, -height * (0.78 - (i % 2) * 0.12), 6), { fill: '#fff6c4' }))
        .join(''),
    isArched,
  );

const drape = ({ main }: Kit, x: number, from: number, to: number): Solid[] =>
  along(4, 38).map((at, i) =>
    block([x + at, from, 10 + (i % 2) * 2], [10.5, to - from, 5], [main[0], main[i % 2], main[2]], 2.4),
  );

const rod = (kit: Kit, y: number): Solid[] => [
  block([0, y, 13], [216, 5, 5], kit.trim, 2),
  ...[-110, 110].map((x) => ball([x, y - 3, 13], 5.4, kit.trim)),
];

const wardrobe =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...legs(104, 46, 10, kit.trim, 7),
    block([0, 8, 0], [108, 168, 50], kit.main, 2),
    ...front(kit),
    block([0, 176, 0], [116, 8, 56], kit.trim, 3),
  ];

const chest =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...legs(112, 44, 10, kit.trim, 6),
    block([0, 8, 0], [118, 62, 46], kit.main, 2),
    ...front(kit),
    block([0, 70, 0], [126, 6, 52], kit.trim, 2),
  ];

/** The mattress is bare: linen comes later. */
const bed =
  (frame: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...frame(kit),
    block([0, 24, 0], [112, 14, 192], kit.isOld ? kit.accent : white, 5),
    ...along(5, 180).map((z) => block([0, 37.6, z], [106, 0.8, 3], kit.accent, 0.3)),
  ];

const linen =
  (top: (kit: Kit) => Solid[]): Build =>
  (kit) => [...bedding(kit, 114, -8), ...top(kit)];

const bedside =
  (body: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...body(kit),
    ...(kit.isOld
      ? []
      : [
          drum([-9, 50, 0], 7, 3, kit.trim),
          drum([-9, 53, 0], 1.6, 12, kit.trim),
          drum([-9, 63, 0], 12, 14, lamp, 7),
          glow([-9, 68, 6], 46),
          prop('alarm-clock', 11, 50, 8, 15),
        ]),
  ];

const divider =
  (panel: (kit: Kit, x: number, i: number) => Solid[]): Build =>
  (kit) => [
    ...[-62, 62].map((x) => block([x, 0, 0], [7, 158, 8], kit.trim, 2)),
    block([0, 154, 0], [132, 7, 9], kit.trim, 2),
    block([0, 8, 0], [124, 6, 8], kit.trim, 2),
    ...along(6, 118).flatMap((x, i) => panel(kit, x, i)),
  ];

const desk =
  (under: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...under(kit),
    block([0, 70, 0], [144, 6, 64], kit.main, 2),
    block([0, 66, 30], [136, 5, 2], kit.trim, 1),
  ];

/** A photo of Doravi, laughing. */
const photo = (x: number, y: number, size: number): string =>
  box(x - 11 * size, y - 26 * size, 22 * size, 26 * size, 1, { fill: '#d7efc8' }) +
  disc(x, y - 13 * size, 8 * size, { fill: '#b4512a' }) +
  disc(x, y - 12 * size, 5.6 * size, { fill: '#ffdbb4' }) +
  path(`M${x - 3 * size} ${y - 11 * size}q${3 * size} ${4 * size} ${6 * size} 0`, {
    stroke: '#8c2f2f',
    thick: 1.3 * size,
  }) +
  path(`M${x - 9 * size} ${y}Q${x} ${y - 11 * size} ${x + 9 * size} ${y}Z`, { fill: '#2fae9b' });

const scarecrow = (x: number, y: number, size: number): string =>
  box(x - 14 * size, y - 34 * size, 28 * size, 34 * size, 1, { fill: '#ffe6a0' }) +
  path(`M${x} ${y - 2 * size}V${y - 22 * size}M${x - 11 * size} ${y - 14 * size}H${x + 11 * size}`, {
    stroke: '#a9683a',
    thick: 3 * size,
  }) +
  disc(x, y - 22 * size, 5 * size, { fill: '#f5c87c' }) +
  path(`M${x - 8 * size} ${y - 25 * size}H${x + 8 * size}L${x} ${y - 33 * size}Z`, { fill: '#b5573a' });

const invitation = (x: number, y: number, size: number): string =>
  box(x - 14 * size, y - 20 * size, 28 * size, 20 * size, 1, { fill: '#fff8ee' }) +
  [-4, 4]
    .map((at) => disc(x + at * size, y - 12 * size, 4.6 * size, { stroke: '#e8ae38', thick: 2 * size }))
    .join('') +
  path(`M${x - 8 * size} ${y - 4 * size}H${x + 8 * size}`, { stroke: '#cfa9b0', thick: 1.4 * size });

const gallery =
  (frames: (kit: Kit, x: number, i: number) => Solid[]): Build =>
  (kit) => [
    ...[-52, 2, 54].flatMap((x, i) => frames(kit, x, i)),
    card([-52, 12, 8], 44, 50, () => scarecrow(0, -3, 1.15)),
    card([2, 16, 8], 44, 40, () => invitation(0, -5, 1.15)),
    card([54, 12, 8], 44, 50, () => photo(0, -4, 1.4)),
  ];

const sconces =
  (light: (kit: Kit) => Solid[]): Build =>
  (kit) =>
    [-132, 132].flatMap((x) => [
      ...moved(light(kit), [x, 0, 0]),
      ...(kit.isOld ? [] : [glow([x, 22, 14], 66)]),
    ]);

const shelf =
  (board: (kit: Kit) => Solid[], things: (kit: Kit) => Solid[]): Build =>
  (kit) => [...board(kit), ...(kit.isOld ? [] : things(kit))];

const sock = (x: number, y: number, z: number, paint: Paint, turn: number): Solid =>
  card(
    [x, y, z],
    40,
    40,
    () =>
      `<g transform="translate(0 -10) rotate(${turn})">${
        path('M-6 -18H6V2Q7 8 15 9Q20 16 11 18H0Q-6 16 -6 8Z', { fill: paint[1] }) +
        path('M-6 -16H6M-6 -8H6', { stroke: paint[0], thick: 3 })
      }</g>`,
  );

/** The label of Rirov's box promises screws, but there is china in it. */
const screwLabel = card(
  [0, 8, 23],
  44,
  24,
  () =>
    box(-20, -20, 40, 17, 2, { fill: '#fffaf0' }) +
    path('M-14 -11H0M0 -15V-7M4 -14L12 -8M12 -14L4 -8', { stroke: '#4f6a9a', thick: 2.6 }),
);

export const builds: Builds = {
  /** The old stove, with soup for two. */
  stove: ({ accent }) => [
    drum([0, 0, 0], 42, 5, ['#d9a184', '#b46a52', '#8a4a40']),
    ...[-20, 20].map((x) => block([x, 5, 8], [6, 14, 6], iron, 2)),
    drum([0, 18, 0], 31, 58, iron, 35),
    drum([0, 76, 0], 39, 6, iron),
    drum([0, 82, -16], 10, 250, iron),
    ...[120, 190].map((y) => drum([0, y, -16], 12, 6, accent)),
    card(
      [0, 26, 36],
      44,
      44,
      (ink) =>
        box(-20, -40, 40, 38, 9, { fill: '#2d2030', stroke: accent[1], thick: 3 }) +
        path('M-13 -4Q-17 -22 -5 -32Q-5 -24 1 -26Q4 -32 2 -37Q17 -26 13 -4Z', {
          fill: ink.down('#ffd35c', '#ff8a3c', '#e8503a'),
        }) +
        path('M-5 -4Q-8 -14 1 -20Q9 -12 5 -4Z', { fill: '#fff0a8' }),
    ),
    glow([0, 46, 44], 96, '#ffae5c'),
    drum([8, 82, 10], 17, 17, ['#ff9a86', '#e25c4c', '#a8383c']),
    drum([8, 99, 10], 18, 3, white),
    ball([8, 101, 10], 3.4, iron),
    card([8, 102, 12], 40, 44, () =>
      path('M-7 -4Q-13 -14 -6 -22T-7 -38M7 -4Q1 -14 8 -22T7 -36', {
        stroke: '#ffffff',
        thick: 3,
        opacity: 0.55,
      }),
    ),
  ],
  bucket: ({ main, trim }) => [
    drum([0, 0, 0], 14, 27, main, 19),
    drum([0, 25, 0], 20, 3, trim),
    drum([0, 27.6, 0], 16, 0.6, ['#d8f4fa', '#92d3e4', '#5faac4']),
    card([0, 26, 20], 44, 24, () => path('M-19 0Q0 22 19 0', { stroke: trim[2], thick: 2.6 })),
  ],
  /** The box that nobody may look into. */
  box: () => [
    block([0, 0, 0], [58, 38, 42], carton, 1),
    block([0, 38, 0], [60, 2, 44], [carton[0], carton[0], carton[1]], 0.5),
    block([0, 0, 0.4], [9, 40.4, 44.4], ['#fff3d6', '#ead0a0', '#c8a468'], 0.4),
    screwLabel,
  ],
  openBox: ({ main, trim }) => [
    block([0, 0, 0], [58, 38, 42], carton, 1),
    block([0, 37, 0], [52, 1.6, 36], [carton[2], carton[2], carton[2]], 0.5),
    ...[-1, 1].map((side) => block([side * 38, 30, 0], [20, 3, 40], [carton[0], carton[0], carton[1]], 1)),
    card([0, 36, 6], 56, 26, () =>
      path('M-24 2L-20 -14L-10 -6L-4 -20L6 -8L14 -18L24 2Z', { fill: main[0], stroke: main[2], thick: 1.6 }),
    ),
    drum([2, 40, 2], 7, 12, trim, 12),
    screwLabel,
  ],
  // Where the desk will stand.
  chalkDesk: ({ main }) => [
    card(
      [0, 0, 1],
      170,
      130,
      () =>
        path('M-72 0V-74M72 0V-74M-82 -74H82V-84H-82ZM-34 -74V-50H34V-74', { stroke: main[0], thick: 4 }) +
        path('M-82 -100H82M-82 -106V-94M82 -106V-94M-40 -104V-96M0 -104V-96M40 -104V-96', {
          stroke: main[0],
          thick: 3,
        }),
    ),
    prop('triangular-ruler', 34, 0, 10, 44),
  ],
  /** A hole in the window, with a board nailed across it. */
  broken: () => [
    card(
      [0, 0, 8],
      170,
      124,
      () =>
        path('M-20 -58L-52 -96L-14 -80L6 -112L10 -74L54 -88L26 -56L60 -26L10 -40L-8 -12L-18 -42L-58 -34Z', {
          fill: '#1f2748',
          stroke: '#e6f3fb',
          thick: 2.4,
        }) +
        path('M-74 -22L70 -108', { stroke: '#8f7860', thick: 15 }) +
        path('M-74 -25L70 -111', { stroke: '#b5a084', thick: 4 }),
    ),
  ],
  mattress: ({ main, trim, accent }) => [
    block([0, 0, 0], [112, 18, 192], main, 6),
    ...along(6, 180).map((z) => block([0, 17.6, z], [108, 0.8, 9], trim, 0.3)),
    block([6, 18, -66], [66, 12, 36], accent, 6),
    block([-8, 18, 40], [104, 7, 78], trim, 3),
  ],
  /** What Rirov owns before the room is done up. */
  mess: ({ main, trim, accent }) => [
    block([-30, 0, 0], [54, 36, 44], carton, 1),
    block([-26, 36, 0], [46, 28, 38], ['#dcb98a', '#b98d58', '#8a6338'], 1),
    block([34, 0, 10], [56, 7, 52], white, 1),
    block([36, 7, 10], [54, 7, 50], ['#ffd9b0', '#f0a868', '#c07a40'], 1),
    sock(-34, 60, 26, main, 20),
    sock(40, 14, 30, trim, -60),
    sock(-64, 0, 30, accent, 80),
    prop('headphone', 34, 14, 6, 26),
  ],
  laundry: ({ main, trim, accent }) => [
    ball([0, 0, 0], 34, main, 0.42),
    ball([28, 0, 8], 24, accent, 0.42),
    ball([-28, 0, 10], 22, ['#e8e0da', '#c4b8b4', '#948890'], 0.42),
    sock(-16, 16, 22, trim, 30),
    sock(18, 20, 22, white, -40),
    sock(60, 0, 20, main, 85),
    sock(-64, 0, 26, trim, -80),
  ],
  /** A basket of odd socks. */
  socks: ({ main, trim, accent }) => [
    card(
      [0, 0, 0],
      130,
      120,
      (ink) =>
        [
          [-34, -70, main],
          [-8, -82, accent],
          [22, -72, trim],
          [42, -64, main],
        ]
          .map(([x, y, paint]) => {
            const [light, base, deep] = paint as Paint;
            return (
              path(`M${Number(x) - 9} ${Number(y) + 34}V${y}H${Number(x) + 9}V${Number(y) + 34}Z`, {
                fill: base,
              }) +
              path(`M${Number(x) - 9} ${Number(y) + 5}H${Number(x) + 9}`, { stroke: light, thick: 6 }) +
              path(`M${Number(x) - 9} ${Number(y) + 17}H${Number(x) + 9}`, { stroke: deep, thick: 3 })
            );
          })
          .join('') +
        path('M-58 -50H58L48 0H-48Z', { fill: ink.down('#f0c88c', '#c98f50') }) +
        path('M-54 -34H54M-52 -18H52M-36 -48L-30 -2M-12 -48L-10 -2M12 -48L10 -2M36 -48L30 -2', {
          stroke: '#a9703a',
          thick: 3,
        }) +
        path('M-60 -50H60', { stroke: '#e0a868', thick: 9 }) +
        path('M26 -52H42V-26Q44 -14 58 -12Q66 -4 54 0H36Q26 -2 26 -16Z', { fill: accent[1] }) +
        path('M26 -46H42', { stroke: accent[0], thick: 6 }),
    ),
  ],

  pineWindow: ({ main, trim }) => [
    night(172, 118),
    ...[-28, 28].map((x) => block([x, 0, 4], [4, 118, 3], main, 0.5)),
    block([0, 62, 4], [172, 4, 3], main, 0.5),
    ...[-90, 90].map((x) => block([x, -4, 5], [9, 128, 7], main, 1.5)),
    block([0, 116, 5], [190, 9, 7], main, 1.5),
    block([0, -8, 10], [204, 8, 18], trim, 2),
  ],
  loftWindow: ({ main, trim, accent }) => [
    night(150, 128, { isArched: true }),
    card(
      [0, 0, 4],
      176,
      140,
      () =>
        path('M-75 0V-53A75 75 0 0 1 75 -53V0M0 0V-126M-73 -50H73', { stroke: main[1], thick: 5 }) +
        path('M-78 0V-53A78 78 0 0 1 78 -53V0', { stroke: trim[1], thick: 9 }),
    ),
    block([0, -8, 10], [184, 9, 18], trim, 2),
    block([0, 0, 12], [96, 12, 12], accent, 2),
    ...along(5, 86).map((x, i) => leaves(x, 10, 14, 11, fresh, ['#ff8f7a'], i)),
  ],
  hatchWindow: ({ main, trim, accent }) => [
    night(160, 118),
    ...[-80, 80].map((x) => block([x, -4, 5], [13, 126, 9], main, 5)),
    ...[-7, 112].map((y) => block([0, y, 5], [172, 13, 9], main, 5)),
    block([0, 0, 4], [5, 116, 3], main, 0.5),
    ...[-80, 80].flatMap((x) => [0, 38, 76, 112].map((y) => ball([x, y, 11], 2.6, trim))),
    block([0, 122, 8], [56, 9, 6], accent, 2),
  ],
  denimCurtains: (kit) => [
    ...drape(kit, -86, -26, 136),
    ...drape(kit, 86, -26, 136),
    ...[-86, 86].map((x) => block([x, 30, 17], [42, 5, 3], kit.accent, 2)),
    ...[-86, 86].map((x) => block([x, 92, 17], [19, 20, 1], kit.accent, 2)),
    ...rod(kit, 134),
  ],
  plaidCurtains: (kit) => [
    ...drape(kit, -86, 4, 136),
    ...drape(kit, 86, 4, 136),
    ...[20, 50, 80, 110].flatMap((y) => [-86, 86].map((x) => block([x, y, 16], [42, 5, 2], kit.accent, 0.5))),
    ...along(9, 206).map((x, i) =>
      block([x, 110 + (i % 2) * 3, 18], [24, 27, 3], i % 2 ? kit.main : kit.accent, 4),
    ),
    ...rod(kit, 134),
  ],
  rollCurtains: (kit) => [
    block([0, 90, 12], [182, 42, 3], kit.main, 1),
    ...[-62, -20, 24, 66].map((x, i) =>
      card([x, 94 + (i % 2) * 14, 15], 20, 20, () => path(glintPath(0, -9, 9), { fill: kit.accent[0] })),
    ),
    block([0, 87, 13], [184, 5, 5], kit.trim, 2),
    drum([0, 70, 14], 1, 18, kit.trim),
    ball([0, 63, 14], 4, kit.accent),
    block([0, 130, 12], [194, 10, 10], kit.trim, 4),
  ],

  tinLamps: sconces(({ main, trim, isOld }) => [
    block([0, 16, 3], [12, 26, 5], trim, 2),
    drum([0, 20, 12], 15, 13, main, 6),
    ball([0, 14, 12], 6, isOld ? main : lamp),
  ]),
  stableLamps: sconces(({ main, trim, isOld }) => [
    drum([0, 0, 10], 10, 5, main),
    drum([0, 5, 10], 8, 20, isOld ? main : lamp),
    drum([0, 25, 10], 11, 7, main, 4),
    card([0, 30, 11], 20, 16, () => path('M-8 0Q0 -18 8 0', { stroke: trim[1], thick: 2.4 })),
  ]),
  moonLamps: sconces(({ main, accent, isOld }) => [
    card(
      [0, 0, 8],
      44,
      46,
      () =>
        path('M6 -40A19 19 0 1 0 17 -10A16 16 0 0 1 6 -40Z', {
          fill: isOld ? main[1] : lamp[1],
          stroke: main[1],
          thick: 2.4,
        }) + path(glintPath(13, -30, 7), { fill: accent[1] }),
    ),
  ]),

  plankWardrobe: wardrobe(({ main, trim, accent }) => [
    ...along(8, 102).map((x) => block([x, 12, 25], [11.6, 160, 2], [main[0], main[1], main[1]], 1)),
    ...[-26, 26].map((x) => block([x, 36, 27], [46, 9, 2], trim, 1)),
    ...[-26, 26].map((x) => block([x, 140, 27], [46, 9, 2], trim, 1)),
    ...[-6, 6].map((x) => block([x, 84, 28], [4, 20, 3], accent, 1)),
  ]),
  paintedWardrobe: wardrobe(({ main, trim, accent }) => [
    ...[-27, 27].flatMap((x) => [
      block([x, 12, 25], [50, 158, 2], main, 2),
      block([x, 66, 26.5], [36, 94, 1], accent, 2),
      block([x, 20, 26.5], [36, 38, 1], accent, 2),
      ball([x * 0.2, 86, 28], 3, trim),
      card([x, 86, 28], 40, 60, () =>
        path('M-3 0V-8H-17L-8 -23H-13L0 -50L13 -23H8L17 -8H3V0Z', { fill: fresh[2] }),
      ),
    ]),
  ]),
  lockerWardrobe: wardrobe(({ main, trim, accent }) =>
    along(3, 106).flatMap((x, i) => [
      block([x, 11, 25], [33, 162, 3], i === 1 ? accent : main, 4),
      ...[136, 144, 152].map((y) => block([x, y, 28], [19, 3, 1], trim, 1)),
      block([x + 10, 82, 28], [4, 16, 3], trim, 1.5),
      ...(i === 1 ? [prop('rocket', x - 3, 96, 30, 28)] : []),
    ]),
  ),

  plankChest: chest(({ main, trim, accent }) =>
    [12, 41].flatMap((y) =>
      [-29, 29].flatMap((x) => [
        block([x, y, 23], [55, 26, 2], [main[0], main[0], main[1]], 1.5),
        block([x, y + 14, 25], [18, 4, 2], accent, 1),
        ball([x, y + 5, 25], 0.6, trim),
      ]),
    ),
  ),
  heartChest: chest(({ main, trim, accent }) =>
    [-29, 29].flatMap((x) => [
      block([x, 12, 23], [54, 54, 2], main, 1.5),
      block([x, 18, 24.5], [42, 42, 1], accent, 2),
      card([x, 26, 27], 26, 26, () =>
        path('M0 -2Q-16 -14 -9 -22Q-3 -25 0 -18Q3 -25 9 -22Q16 -14 0 -2Z', { fill: trim[1] }),
      ),
    ]),
  ),
  trunkChest: chest(({ main, trim, accent }) => [
    ...[-46, 0, 46].map((x) => block([x, 8, 23], [11, 62, 3], accent, 1)),
    block([0, 40, 23], [118, 6, 3], trim, 1),
    block([0, 34, 26], [17, 17, 2], trim, 2),
    ...[-54, 54].flatMap((x) => [12, 60].map((y) => ball([x, y, 24], 3, trim))),
    ball([0, 40, 28], 2.4, main),
  ]),
  /** Cookbooks: the red one at the end of the row is "Soup for Two". */
  soupBooks: ({ main, trim, accent }) => [
    ...books(5, -50, 4, 0, 0, [main, accent, trim]),
    block([16, 0, 4], [7, 27, 19], ['#ff9a86', '#e25c4c', '#a8383c'], 1),
    prop('steaming-bowl', 39, 0, 6, 27),
  ],
  radio: ({ main, trim, accent, isOld }) => [
    block([-20, 0, 0], [52, 32, 20], main, 6),
    block([-28, 6, 10], [28, 20, 1.5], accent, 3),
    ball([-2, 16, 11], 4, trim),
    ball([-2, 5, 11], 3, trim),
    card([-4, 31, 0], 30, 30, () => path('M0 0L14 -26', { stroke: trim[1], thick: 2 })),
    ...(isOld ? [] : [...books(9, 14, 50, 0, 0, [trim, accent, ['#ff9a86', '#e25c4c', '#a8383c']])]),
  ],
  models: ({ main, trim, accent }) => [
    prop('robot', -34, 0, 6, 34),
    drum([6, 0, 2], 11, 3, trim),
    drum([6, 3, 2], 2, 10, trim),
    ball([6, 12, 2], 12, main),
    card([6, 14, 16], 44, 20, () => oval(0, -9, 20, 5, { stroke: accent[1], thick: 3 })),
    block([40, 0, 2], [8, 28, 18], ['#ff9a86', '#e25c4c', '#a8383c'], 1),
    block([49, 0, 2], [7, 24, 18], accent, 1),
  ],

  pineBed: bed(({ main, trim }) => [
    ...legs(118, 198, 16, main, 9),
    block([0, 12, 0], [122, 14, 202], main, 3),
    ...[22, 44, 66].map((y) => block([0, y, -101], [124, 19, 6], y === 44 ? trim : main, 2)),
    ...[-58, 58].map((x) => block([x, 0, -101], [9, 94, 9], main, 3)),
    block([0, 12, 101], [124, 26, 6], main, 3),
  ]),
  logBed: bed(({ main, trim, accent }) => [
    ...[-58, 58].flatMap((x) => [
      drum([x, 0, -99], 7, 100, main),
      drum([x, 0, 99], 7, 46, main),
      drum([x, 100, -99], 8, 4, trim),
    ]),
    block([0, 10, 0], [118, 15, 196], main, 6),
    ...[30, 50, 70].map((y) => block([0, y, -99], [112, 14, 10], main, 6)),
    block([0, 22, 99], [112, 14, 10], main, 6),
    card([0, 50, -92], 40, 34, () =>
      path('M0 -3Q-20 -17 -11 -27Q-4 -30 0 -22Q4 -30 11 -27Q20 -17 0 -3Z', { fill: accent[1] }),
    ),
  ]),
  capsuleBed: bed(({ main, trim, accent }) => [
    block([0, 0, 0], [124, 26, 206], main, 12),
    block([0, 12, 0], [127, 5, 208], accent, 2),
    block([0, 20, -98], [126, 74, 14], main, 16),
    block([0, 34, -90], [92, 42, 3], trim, 12),
    ...[-36, 0, 36].map((x) => drum([x, 6, 102], 8, 12, trim)),
  ]),
  denimLinen: linen(({ main, trim, accent }) =>
    along(4, 104).flatMap((x, i) =>
      along(4, 122).map((z, k) =>
        block([x, 13, z + 28], [24, 0.8, 28], [main, accent, trim][(i + k * 2) % 3]!, 0.4),
      ),
    ),
  ),
  plaidLinen: linen(({ trim, accent }) => [
    ...along(4, 104).map((x) => block([x, 13, 28], [7, 0.8, 132], accent, 0.4)),
    ...along(5, 124).map((z) => block([0, 13.6, z + 28], [112, 0.6, 6], trim, 0.3)),
  ]),
  starLinen: linen(({ accent }) =>
    along(3, 92).flatMap((x, i) =>
      along(3, 110).map((z, k) =>
        card([x + (k % 2) * 8, 13.4, z + 28 + i * 4], 16, 10, () =>
          path(glintPath(0, -3, 8), { fill: accent[0] }),
        ),
      ),
    ),
  ),
  stoolTable: bedside(({ main, trim }) => [
    ...legs(38, 34, 44, trim, 5),
    block([0, 44, 0], [46, 6, 40], main, 2),
    block([0, 16, 0], [38, 4, 32], main, 1),
    block([2, 20, 2], [26, 7, 20], ['#ff9a86', '#e25c4c', '#a8383c'], 1),
  ]),
  stumpTable: bedside(({ main, trim }) => [
    drum([0, 0, 0], 24, 48, main, 21),
    drum([0, 48, 0], 20, 1.6, trim),
    drum([0, 49.6, 0], 12, 0.4, main),
  ]),
  drumTable: bedside(({ main, trim, accent }) => [
    drum([0, 0, 0], 22, 50, main),
    ...[8, 24, 40].map((y) => drum([0, y, 0], 22.5, 3, trim)),
    block([0, 28, 22], [14, 8, 2], accent, 1),
  ]),

  planes: ({ main, trim, accent }) =>
    [
      [-34, -42, 1],
      [36, -62, 0.8],
    ].flatMap(([x, y, size], i) => [
      drum([x!, y! + 14, 0], 0.6, -y! - 14, white),
      card(
        [x!, y!, 4],
        76,
        44,
        () =>
          `<g transform="scale(${size}) rotate(${i ? 10 : -8})">${
            path('M-32 -14Q0 -26 32 -16L28 -8Q0 -2 -30 -8Z', { fill: main[1] }) +
            path('M-8 -18L-16 -36H-4L10 -18ZM-6 -8L-16 8H-4L10 -8Z', { fill: accent[1] }) +
            path('M26 -16L36 -32H42L34 -10Z', { fill: trim[1] }) +
            path('M-34 -24V0', { stroke: trim[2], thick: 3 })
          }</g>`,
      ),
    ]),
  leafMobile: ({ main, trim, accent }) => [
    drum([0, -26, 0], 0.8, 26, trim),
    card(
      [0, -80, 2],
      100,
      60,
      () =>
        path('M-42 -50H42', { stroke: trim[1], thick: 6 }) +
        [-34, -12, 10, 32]
          .map(
            (x, i) =>
              path(`M${x} -50V${-36 + (i % 2) * 9}`, { stroke: '#fff3d6', thick: 1.2 }) +
              path(`M${x} ${-36 + (i % 2) * 9}q-10 12 0 24q10 -12 0 -24Z`, {
                fill: [main, accent][i % 2]![1],
              }),
          )
          .join(''),
    ),
  ],
  planets: ({ main, trim, accent, isOld }) => [
    ...[
      [-34, -34, 11],
      [0, -66, 18],
      [36, -40, 9],
    ].flatMap(([x, y, r], i) => [
      drum([x!, y! + r!, 0], 0.6, -y! - r!, white),
      ball([x!, y!, 0], r!, [main, accent, trim][i]!),
    ]),
    card([0, -66, 20], 70, 40, () => oval(0, -18, 31, 7, { stroke: trim[1], thick: 4 })),
    ...(isOld ? [] : [glow([0, -48, 10], 60)]),
  ],

  jeansCushions: ({ main, trim, accent }) =>
    [-30, 26].flatMap((x, i) => [
      block([x, 0, i * 8], [50, 17, 46], i ? main : accent, 7),
      block([x, 16.6, i * 8], [17, 0.9, 17], trim, 0.4),
      ...(i ? [block([x - 2, 17, 6], [46, 15, 42], accent, 7)] : []),
    ]),
  logCushions: ({ main, trim }) =>
    [-28, 28].flatMap((x, i) => [
      drum([x, 0, i * 8], 28, 18, main),
      drum([x, 18, i * 8], 24, 0.8, trim),
      drum([x, 18.8, i * 8], 15, 0.5, main),
      drum([x, 19.3, i * 8], 7, 0.4, trim),
    ]),
  starCushions: ({ main, trim, accent }) =>
    [-31, 31].flatMap((x, i) => [
      drum([x, 0, i * 10], 26, 11, i ? accent : main, 31),
      drum([x, 13.6, i * 10], 31, 11, i ? accent : main, 25),
      drum([x, 11.4, i * 10], 32, 2, trim),
      card([x, 25, i * 10 + 2], 30, 14, () => path(glintPath(0, 0, 11), { fill: trim[0] })),
    ]),

  slatDivider: divider(({ main }, x) => [block([x, 14, 0], [9, 140, 5], main, 1.5)]),
  plantDivider: divider(({ main, accent, isOld }, x, i) => [
    ...(i % 3
      ? []
      : [
          block([x + 18, 54 + i * 12, 0], [56, 5, 18], main, 1),
          block([x + 18, 59 + i * 12, 2], [34, 10, 12], accent, 2),
        ]),
    ...(isOld || i % 3 ? [] : [leaves(x + 18, 78 + i * 12, 6, 15, fresh, [], i)]),
    block([x, 14, -3], [3, 140, 2], main, 0.5),
  ]),
  canvasDivider: divider(({ main, accent }, x, i) => [
    block([x, 14, 0], [19, 140, 3], i % 2 ? main : accent, 0.6),
    ...(i % 2
      ? [card([x, 60 + i * 10, 3], 16, 16, () => path(glintPath(0, -8, 8), { fill: accent[0] }))]
      : []),
  ]),

  trestleDesk: desk(({ trim, accent }) => [
    ...[-50, 50].flatMap((x) => [-20, 20].map((z) => block([x, 0, z], [6, 70, 6], trim, 1))),
    ...[-50, 50].map((x) => block([x, 30, 0], [5, 6, 42], trim, 1)),
    block([50, 36, 2], [34, 22, 34], accent, 2),
  ]),
  benchDesk: desk(({ main, trim, accent }) => [
    ...[-56, 56].map((x) => block([x, 0, 0], [16, 70, 52], main, 3)),
    block([0, 48, 4], [98, 20, 48], trim, 1.5),
    ...[-25, 25].flatMap((x) => [block([x, 51, 29], [42, 14, 1], accent, 1), ball([x, 55, 30], 2.4, main)]),
  ]),
  wingDesk: desk(({ trim, accent }) => [
    ...[-54, 54].map((x) => drum([x, 0, 0], 20, 6, trim, 6)),
    ...[-54, 54].map((x) => drum([x, 6, 0], 5, 64, trim)),
    block([30, 48, 6], [54, 18, 42], accent, 5),
    block([30, 55, 28], [16, 4, 2], trim, 1),
  ]),
  laptop: ({ main, trim }) => [
    block([0, 0, 8], [42, 2.4, 28], main, 1),
    block([0, 2, -7], [42, 29, 2.4], main, 1.5),
    block([0, 5, -5], [37, 23, 0.8], screen, 0.5),
    card([0, 8, -3], 26, 18, () => path('M-9 -3H7M-9 -8H10M-9 -13H3', { stroke: '#ffffff', thick: 2 })),
    block([0, 2.4, 8], [34, 0.8, 16], trim, 0.4),
  ],
  oldComputer: ({ main, trim }) => [
    block([0, 0, 0], [44, 9, 32], main, 2),
    block([0, 9, -2], [38, 32, 28], main, 5),
    block([0, 14, 12], [30, 21, 1], ['#486a58', '#29483a', '#1a3026'], 3),
    card([0, 17, 14], 24, 16, () => path('M-9 -3H5M-9 -8H9M-9 -13H0', { stroke: '#9ff0a8', thick: 2 })),
    block([0, 0, 24], [42, 4, 13], trim, 1),
  ],
  bigScreen: ({ main, trim, accent }) => [
    drum([0, 0, 0], 13, 3, trim),
    drum([0, 3, 0], 3, 12, trim),
    block([0, 12, 0], [66, 34, 4], main, 3),
    block([0, 15, 2.4], [59, 28, 1], ['#5b70b0', '#31437e', '#1e2a56'], 1.5),
    prop('rocket', 8, 17, 5, 22),
    card(
      [-12, 18, 5],
      26,
      22,
      () => path(glintPath(-4, -14, 5), { fill: '#fff0a8' }) + path(glintPath(4, -5, 4), { fill: '#ffffff' }),
    ),
    block([0, 0, 20], [44, 3, 12], accent, 1),
  ],
  photoAndPencils: ({ main, trim, accent }) => [
    block([-14, 0, 0], [30, 36, 4], main, 2),
    card([-14, 2, 4], 30, 36, () => photo(0, -2, 1.12)),
    drum([16, 0, 4], 6, 12, accent),
    card([16, 11, 5], 20, 24, () => path('M-3 0L-5 -14M2 0L5 -16M0 0V-11', { stroke: trim[1], thick: 2.6 })),
  ],
  photoAndMug: ({ main, trim, accent }) => [
    card(
      [-12, 0, 2],
      44,
      48,
      () => oval(0, -21, 18, 21, { fill: main[1], stroke: trim[1], thick: 3 }) + photo(0, -9, 0.94),
    ),
    drum([18, 0, 6], 7, 13, accent),
    card([18, 13, 7], 14, 16, () =>
      path('M-2 -1Q-6 -6 -1 -10M4 -1Q0 -6 5 -10', { stroke: '#ffffff', thick: 2, opacity: 0.6 }),
    ),
  ],
  photoAndSatellite: ({ main, trim, accent }) => [
    drum([-12, 0, 0], 12, 4, trim),
    card(
      [-12, 4, 2],
      46,
      46,
      () => disc(0, -20, 20, { fill: main[1], stroke: accent[1], thick: 3 }) + photo(0, -8, 0.92),
    ),
    prop('satellite', 19, 0, 4, 25),
  ],

  cupLamp: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 18, 4, trim),
    drum([0, 4, 0], 2.4, 124, trim),
    block([-12, 124, 0], [28, 4, 4], trim, 1.5),
    drum([-24, 106, 0], 18, 19, main, 7),
    ball([-24, 98, 0], 7, isOld ? accent : lamp),
    ...(isOld ? [] : [glow([-24, 102, 6], 96)]),
  ],
  branchLamp: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 20, 6, trim, 15),
    card([0, 5, 0], 60, 130, () =>
      path('M0 0Q-8 -40 2 -74T-2 -118M0 -60Q16 -66 20 -84M1 -88Q-14 -94 -16 -108', {
        stroke: main[1],
        thick: 6,
      }),
    ),
    drum([-2, 116, 2], 23, 26, accent, 13),
    ...(isOld ? [] : [glow([0, 124, 10], 96)]),
  ],
  orbitLamp: ({ main, trim, accent, isOld }) => [
    ...[-16, 0, 16].map((x, i) =>
      card([x * 0.5, 0, i === 1 ? 10 : 0], 40, 96, () =>
        path(`M${x * 0.5} 0L${-x * 0.4} -94`, { stroke: trim[1], thick: 4 }),
      ),
    ),
    ball([0, 90, 2], 22, isOld ? main : lamp),
    card([0, 94, 26], 80, 44, () => path('M-32 -12Q0 4 32 -26', { stroke: accent[1], thick: 5 })),
    ...(isOld ? [] : [glow([0, 112, 10], 100)]),
  ],

  pineShelf: shelf(
    ({ main, accent }) => [
      block([0, 0, 11], [104, 5, 22], main, 1),
      ...[-42, 42].map((x) => block([x, -14, 7], [4, 15, 12], accent, 1)),
    ],
    ({ main, trim, accent }) => [
      ...books(3, -46, 0, 5, 10, [accent, trim, main]),
      prop('toolbox', 14, 5, 12, 23),
      prop('potted-plant', 39, 5, 12, 27),
    ],
  ),
  ropeShelf: shelf(
    ({ main, trim }) => [
      block([0, 0, 11], [104, 7, 24], main, 3),
      ...[-44, 44].map((x) =>
        card([x, 4, 18], 20, 44, () => path(`M0 0L${-x * 0.36} -40`, { stroke: trim[0], thick: 3 })),
      ),
    ],
    ({ trim, accent }) => [...books(7, -34, 4, 7, 10, [accent, trim]), prop('honey-pot', 22, 7, 12, 22)],
  ),
  wingShelf: shelf(
    ({ main, trim }) => [
      card([0, -12, 6], 118, 26, () =>
        path('M-56 -14Q0 -22 56 -14Q40 0 0 0Q-40 0 -56 -14Z', { fill: main[1] }),
      ),
      block([0, 0, 11], [108, 5, 22], trim, 2),
    ],
    ({ main, accent }) => [
      prop('telescope', -30, 5, 12, 28),
      ...books(6, -8, 26, 5, 10, [accent, main]),
      prop('flying-saucer', 38, 5, 12, 24),
    ],
  ),

  clipPictures: gallery(({ main, accent }, x, i) => [
    ...(i
      ? []
      : [card([0, 48, 4], 170, 30, () => path('M-80 -12Q0 6 80 -12', { stroke: main[1], thick: 2.6 }))]),
    block([x, i === 1 ? 12 : 8, 3], [i === 1 ? 42 : 40, i === 1 ? 36 : 48, 2], white, 1),
    block([x, i === 1 ? 44 : 53, 6], [4, 10, 3], accent, 1),
  ]),
  woodPictures: gallery(({ main, trim }, x, i) => [
    block([x, i === 1 ? 8 : 4, 3], [i === 1 ? 48 : 46, i === 1 ? 42 : 56, 4], main, 1.5),
    block([x, i === 1 ? 13 : 9, 5.6], [i === 1 ? 38 : 36, i === 1 ? 32 : 46, 1], trim, 0.5),
  ]),
  portholePictures: gallery(({ main, trim }, x) => [
    card([x, 0, 4], 64, 66, () => disc(0, -31, 30, { fill: main[1] }) + disc(0, -31, 25, { fill: trim[0] })),
  ]),
};
