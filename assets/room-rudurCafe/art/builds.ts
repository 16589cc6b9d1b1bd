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
import { opening } from '#tools/art/rooms/builds/windows';
import { disc, type Ink, oval, path } from '#tools/art/ui/draw';

const GLASS = { view: 'dusk', width: 216, height: 148 } as const;
const green: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];
const black: Paint = ['#5b5560', '#3a3540', '#26222c'];

/** Rain, with a neon sign across the street. */
const rain = (_: Ink, view: string) =>
  view +
  path(
    Array.from({ length: 46 }, (_, i) => `M${-104 + ((i * 47) % 208)} ${-146 + ((i * 29) % 132)}l-3 12`).join(
      '',
    ),
    { stroke: '#d8ecff', thick: 1.5, opacity: 0.65 },
  ) +
  path('M44 -96h26M44 -84h18', { stroke: '#ff7ab8', thick: 5 }) +
  disc(82, -90, 9, { stroke: '#7ff0e0', thick: 3.4 });

const frame = ({ main }: Kit): Solid[] => [
  block([0, GLASS.height - 3, 3], [GLASS.width + 16, 9, 7], main, 2),
  ...[-1, 1].map((side) => block([side * (GLASS.width / 2 + 3), 0, 3], [9, GLASS.height, 7], main, 2)),
  block([0, -7, 6], [GLASS.width + 30, 8, 14], main, 2),
];

const shopWindow =
  (more: (kit: Kit) => Solid[]): Build =>
  (kit) => [opening(GLASS, rain), ...frame(kit), ...more(kit)];

/** A neon tube along the path `d`. */
const tube = (d: string, colour: string, height: number): Solid =>
  card(
    [0, 0, 5],
    110,
    height,
    () =>
      path(d, { stroke: colour, thick: 11, opacity: 0.28 }) +
      path(d, { stroke: colour, thick: 5.4 }) +
      path(d, { stroke: '#ffffff', thick: 1.8, opacity: 0.9 }),
  );

const neon =
  (d: string): Build =>
  ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [120, 84, 5], trim, 10),
    ...(isOld ? [] : [tube(d, main[1], 84), glow([0, 42, 8], 82, accent[0])]),
  ];

const shelves =
  (things: (y: number, kit: Kit, row: number) => Solid[]): Build =>
  (kit) => [
    ...[0, 50].flatMap((y, row) => [
      block([0, y, 12], [216, 6, 26], kit.main, 1.5),
      ...[-84, 84].map((x) => block([x, y - 12, 8], [5, 12, 16], kit.trim, 1)),
      ...(kit.isOld ? [] : things(y + 6, kit, row)),
    ]),
  ];

const counter =
  (front: (kit: Kit) => Solid[], more: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 0, 0], [236, 88, 56], kit.main, 4),
    ...front(kit),
    block([0, 88, 0], [250, 7, 66], kit.trim, 3),
    ...(kit.isOld ? [] : [...machine(-70), ...more(kit)]),
  ];

/** A coffee machine on the counter. */
function machine(x: number): Solid[] {
  const steel: Paint = ['#eef4f5', '#c3d0d6', '#8a9aa6'];
  return [
    block([x, 95, -6], [64, 10, 36], black, 2),
    block([x, 105, -14], [64, 30, 20], steel, 3),
    block([x, 132, -6], [68, 12, 38], steel, 4),
    ...[-16, 14].flatMap((dx) => [
      drum([x + dx, 122, 6], 5, 10, black),
      drum([x + dx, 105, 6], 5, 8, ['#ffffff', '#f8eedf', '#d8c5ae'], 7),
    ]),
    ball([x - 24, 134, 14], 3, ['#ff9f8a', '#f2705f', '#c2474a']),
  ];
}

export const builds: Builds = {
  awningWindow: shopWindow(({ main, trim, accent }) => [
    ...along(9, 236).map((x, i) => block([x, GLASS.height - 16, 14], [27, 26, 12], i % 2 ? trim : main, 6)),
    ...[-60, 60].map((x) => block([x, 0, 4], [4, GLASS.height, 2], main, 0.5)),
    drum([0, GLASS.height + 6, 8], 4, 9, accent),
  ]),
  steelWindow: shopWindow(({ main }) => [
    // Bars between the five panes.
    ...along(5, GLASS.width)
      .slice(1)
      .map((x) => block([x - 21, 0, 4], [3, GLASS.height, 2], main, 0.4)),
    ...[50, 100].map((y) => block([0, y, 4], [GLASS.width, 3, 2], main, 0.4)),
  ]),
  gardenWindow: shopWindow(({ main, accent, isOld }) => [
    block([0, 0, 4], [4, GLASS.height, 2], main, 0.5),
    ...(isOld
      ? []
      : along(7, 220).map((x, i) =>
          leaves(x, GLASS.height - 20 - (i % 2) * 10, 12, 20, green, [accent[0], accent[1]], i),
        )),
  ]),
  oldCurtains: ({ main, trim, accent }) => [
    block([0, 168, 12], [264, 7, 6], accent, 2),
    ...along(13, 250).map((x, i) =>
      block([x, (i % 3) * 5, 10], [20.5, 168 - (i % 3) * 5, 9], i % 2 ? main : trim, 4),
    ),
  ],

  windowBar: ({ main, trim, accent, isOld }) => [
    ...[-88, 0, 88].map((x) => drum([x, 0, 0], 4, 92, trim)),
    block([0, 90, 0], [214, 7, 38], main, 2),
    ...(isOld
      ? []
      : [
          prop('hot-beverage', -56, 97, 8, 18),
          prop('tulip', 4, 97, 2, 28),
          prop('open-book', 60, 97, 8, 22),
        ]),
    block([0, 84, 19], [206, 5, 2], accent, 1),
  ],
  stools: ({ main, trim, accent }) =>
    [-64, 0, 64].flatMap((x) => [
      drum([x, 0, 0], 16, 4, trim),
      drum([x, 4, 0], 3, 58, trim),
      drum([x, 24, 0], 12, 2.4, accent),
      drum([x, 60, 0], 18, 9, main),
    ]),
  plates: ({ main, trim, accent }) =>
    [
      [-24, 20, 20],
      [22, 34, 23],
      [-8, 62, 17],
    ].map(([x, y, r], i) =>
      card(
        [x!, y! - r!, 3 + i],
        r! * 2,
        r! * 2,
        () =>
          disc(0, -r!, r!, { fill: trim[1], stroke: i % 2 ? main[1] : accent[1], thick: 3.4 }) +
          disc(0, -r!, r! * 0.5, { fill: [main, accent, main][i]![0] }),
      ),
    ),
  beanPicture: ({ main, trim, accent }) => [
    block([0, 0, 2], [84, 76, 4], trim, 2),
    block([0, 7, 5], [70, 62, 2], main, 2),
    card(
      [0, 14, 8],
      50,
      48,
      () =>
        path('M0 -44Q22 -40 18 -20Q14 -2 0 0Q-20 -4 -18 -24Q-14 -42 0 -44Z', { fill: accent[2] }) +
        path('M4 -42Q-8 -24 2 -2', { stroke: main[1], thick: 3 }),
    ),
  ],
  neonCup: neon(
    'M-28 -56H20V-34Q18 -14 -4 -14Q-28 -14 -28 -36ZM20 -50H32Q38 -34 20 -30M-14 -66Q-20 -70 -14 -76M2 -66Q-4 -70 2 -76',
  ),
  neonBean: neon('M0 -72Q34 -66 28 -38Q20 -12 0 -10Q-32 -16 -28 -42Q-20 -70 0 -72ZM6 -70Q-12 -42 4 -12'),
  neonSun: neon(
    'M-18 -42A18 18 0 1 1 18 -42A18 18 0 1 1 -18 -42M0 -70V-76M0 -14V-8M30 -42H36M-30 -42H-36M21 -63L26 -68M-21 -63L-26 -68M21 -21L26 -16M-21 -21L-26 -16',
  ),

  cupShelves: shelves((y, { trim, accent }, row) =>
    along(7, 190).flatMap((x, i) => [
      drum(
        [x, y, 14],
        7,
        12 + ((i + row) % 2) * 4,
        (i + row) % 3 ? ['#ffffff', '#f8eedf', '#d8c5ae'] : trim,
        9,
      ),
      ...(i === 3 ? [ball([x, y + 16, 14], 4, accent)] : []),
    ]),
  ),
  jarShelves: shelves((y, { trim, accent }, row) =>
    along(6, 190).flatMap((x, i) => [
      drum(
        [x, y, 14],
        10,
        24,
        (i + row) % 2 ? ['#a97a58', '#7b5038', '#523122'] : ['#e9d3b0', '#cfae80', '#a5825a'],
      ),
      drum([x, y + 24, 14], 10.5, 6, i % 2 ? trim : accent),
    ]),
  ),
  plantShelves: shelves((y, { main, accent }, row) =>
    along(5, 190).flatMap((x, i) =>
      (i + row) % 2
        ? [drum([x, y, 14], 9, 18, accent, 12)]
        : [drum([x, y, 14], 8, 12, main, 11), leaves(x, y + 8, 16, 17, green, [], i)],
    ),
  ),
  roundCounter: counter(
    ({ main, trim, accent }) => [
      ...along(9, 230).map((x, i) => block([x, 6, 29], [25, 74, 4], i % 2 ? trim : main, 9)),
      block([0, 0, 30], [240, 7, 4], accent, 2),
    ],
    () => [
      card([46, 95, 6], 96, 48, (ink) =>
        path('M-44 0V-28Q-44 -42 -30 -42H30Q44 -42 44 -28V0Z', {
          fill: ink.down('#f2fbff/0.7', '#cfe6f2/0.5'),
          stroke: '#ffffff',
          thick: 3,
        }),
      ),
      ...[18, 46, 74].map((x, i) => prop(['cupcake', 'doughnut', 'shortcake'][i]!, x, 97, 4, 26)),
    ],
  ),
  woodCounter: counter(
    ({ main, accent }) => [
      ...along(14, 230).map((x, i) =>
        block([x, 4, 29], [15, 80, 2], i % 3 ? main : [main[0], main[0], main[1]], 1),
      ),
      ...[14, 70].map((y) => block([0, y, 31], [232, 5, 2], accent, 1)),
    ],
    ({ accent }) => [
      drum([30, 95, 0], 12, 28, accent, 12),
      prop('croissant', 68, 96, 8, 28),
      prop('pretzel', 96, 96, 4, 26),
    ],
  ),
  tiledCounter: counter(
    ({ main, trim, accent }) =>
      [8, 34, 60].flatMap((y, row) =>
        along(9, 232).map((x, i) =>
          block([x, y, 29], [24, 24, 2], (i + row) % 2 ? main : i % 4 ? trim : accent, 2),
        ),
      ),
    () => [prop('lemon', 22, 96, 8, 22), prop('pancakes', 58, 96, 8, 32), prop('honey-pot', 94, 96, 2, 30)],
  ),
  cakePicture: ({ main, trim }) => [
    block([0, 0, 2], [66, 78, 4], main, 3),
    block([0, 7, 4], [52, 64, 2], trim, 1),
    prop('shortcake', 0, 16, 8, 42),
  ],
  clock: ({ main, trim, accent }) => [
    card(
      [0, 0, 4],
      80,
      80,
      (ink) =>
        disc(0, -38, 35, { fill: accent[0], stroke: ink.down(...main), thick: 8 }) +
        path('M0 -38V-60M0 -38L16 -30', { stroke: trim[2], thick: 4 }),
    ),
  ],
  kite: ({ main, trim, accent }) => [
    card(
      [0, 0, 4],
      90,
      90,
      () =>
        path('M-12 -84L22 -56L-12 -20L-38 -56Z', { fill: main[1] }) +
        path('M-12 -84V-20M-38 -56H22', { stroke: trim[1], thick: 3 }) +
        path('M-12 -20Q10 -12 -2 -2T26 4', { stroke: accent[1], thick: 3 }),
    ),
  ],
  records: ({ main, trim, accent }) =>
    [
      [-18, 8],
      [20, 40],
    ].map(([x, y], i) =>
      card(
        [x!, y!, 3 + i],
        50,
        50,
        () => disc(0, -24, 23, { fill: main[2] }) + disc(0, -24, 9, { fill: i ? trim[1] : accent[1] }),
      ),
    ),
  cupMascot: ({ main, trim, accent }) => [
    drum([0, 0, 0], 26, 6, accent),
    drum([0, 6, 0], 20, 62, main, 29),
    card(
      [0, 24, 30],
      40,
      30,
      () =>
        disc(-9, -18, 3.6, { fill: '#3a2440' }) +
        disc(9, -18, 3.6, { fill: '#3a2440' }) +
        path('M-7 -8Q0 0 7 -8', { stroke: '#3a2440', thick: 3 }) +
        oval(-16, -10, 4, 2.6, { fill: trim[0] }) +
        oval(16, -10, 4, 2.6, { fill: trim[0] }),
    ),
    drum([0, 68, 0], 31, 5, trim),
    ...[-12, 8, 0].map((x, i) =>
      ball([x, 70 + i * 9, 0], 15 - i * 3, ['#ffffff', '#fff3e0', '#ead2b4'], 0.8),
    ),
    prop('strawberry', 2, 98, 4, 22),
  ],
  catMascot: ({ trim, accent }) => [
    drum([0, 0, 0], 26, 12, trim),
    drum([0, 12, 0], 22, 4, accent),
    prop('black-cat', 0, 14, 4, 78),
  ],
  bearMascot: ({ main, trim, accent }) => [
    drum([0, 0, 0], 26, 8, trim),
    prop('teddy-bear', 0, 8, 4, 84),
    block([0, 22, 22], [22, 14, 3], accent, 3),
    ball([16, 16, 24], 6, main),
  ],
  cupLamps: ({ main, trim, accent, isOld }) =>
    [-74, 0, 74].flatMap((x, i) => [
      drum([x, -26 - (i % 2) * 16, 0], 1.4, 26 + (i % 2) * 16, trim),
      drum([x, -52 - (i % 2) * 16, 0], 23, 26, i % 2 ? accent : main, 12),
      ball([x, -58 - (i % 2) * 16, 2], 8, ['#fffef0', '#fff0b0', '#ffd873']),
      ...(isOld ? [] : [glow([x, -54 - (i % 2) * 16, 10], 62)]),
    ]),
  smallTable: ({ main, trim, accent }) => [
    drum([0, 0, 0], 19, 5, trim),
    drum([0, 5, 0], 4, 42, trim),
    drum([0, 46, 0], 32, 6, main),
    drum([0, 44, 0], 33, 3, accent),
  ],
  cupcakes: ({ main }) => [
    drum([0, 0, 0], 22, 2, main),
    prop('cupcake', -8, 2, 4, 24),
    prop('hot-beverage', 14, 2, 10, 18),
  ],
  newspaper: ({ main }) => [
    block([-4, 0, 0], [36, 2, 24], main, 0.5),
    prop('newspaper', -4, 1, 4, 28),
    prop('hot-beverage', 18, 0, 10, 18),
  ],
  lemonade: ({ main }) => [
    drum([0, 0, 0], 20, 2, main),
    prop('cup-with-straw', -6, 2, 4, 30),
    prop('lemon', 14, 2, 10, 16),
  ],
  chairs: ({ main, trim, accent }) =>
    [-84, 84].flatMap((x) => [
      ...moved(legs(40, 40, 42, trim, 4), [x, 0, 0]),
      drum([x, 41, 0], 23, 7, main),
      card(
        [x, 48, -18],
        48,
        46,
        () =>
          path('M-20 0V-28Q-18 -42 0 -42Q18 -42 20 -28V0', { stroke: trim[1], thick: 5 }) +
          disc(0, -24, 9, { fill: accent[1] }),
      ),
    ]),
  cafeTable: ({ main, trim, accent }) => [
    drum([0, 0, 0], 28, 5, trim),
    drum([0, 5, 0], 5, 62, trim),
    drum([0, 66, 0], 52, 6, main),
    drum([0, 63, 0], 53, 4, accent),
  ],
  strawberryCake: ({ main }) => [
    drum([0, 0, 0], 7, 10, main),
    drum([0, 10, 0], 24, 3, main),
    prop('birthday-cake', 0, 13, 4, 34),
    ...[-36, 34].map((x) => prop('hot-beverage', x, 0, 12, 18)),
  ],
  espresso: ({ trim }) => [
    drum([0, 0, -4], 9, 22, trim, 6),
    ball([0, 22, -4], 3.4, trim),
    ...[-28, 24].map((x) => prop('hot-beverage', x, 0, 10, 20)),
    prop('cookie', 2, 0, 20, 14),
  ],
  breakfast: ({ main, trim }) => [
    drum([-14, 0, 6], 18, 2, main),
    prop('waffle', -14, 2, 8, 26),
    drum([22, 0, -4], 7, 16, trim, 9),
    prop('sunflower', 22, 12, -2, 28),
    prop('hot-beverage', 28, 0, 16, 16),
  ],
  steam: () => [
    // Above the coffee machine.
    card([-64, 0, 0], 60, 90, (ink) =>
      [-18, 0, 18]
        .map((x, i) =>
          path(`M${x} 0Q${x - 12} -22 ${x} -42T${x + 4} -${74 + i * 6}`, {
            stroke: ink.down('#ffffff/0', '#ffffff/0.8', '#ffffff/0.3'),
            thick: 8,
          }),
        )
        .join(''),
    ),
  ],
  umbrellas: ({ main, trim, accent }) => [
    drum([0, 0, 0], 44, 92, main, 50),
    ...[
      [-16, trim],
      [16, accent],
    ].flatMap(([x, paint], i) => [
      drum([x as number, 60, i * 4], 15, 74, paint as Paint, 4),
      card([x as number, 128, i * 4], 30, 44, () =>
        path('M0 0V-26Q0 -38 10 -38Q18 -38 18 -28', { stroke: (paint as Paint)[2], thick: 6 }),
      ),
    ]),
  ],
};
