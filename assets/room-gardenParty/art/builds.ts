import type { Paint } from '#assets/rooms/art/paints';
import { bale } from '#tools/art/rooms/builds/hay';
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
  withoutShadow,
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { box, disc, type Ink, path } from '#tools/art/ui/draw';

const lit: Paint = ['#fff6cf', '#ffdf86', '#f5a94a'];
const leaf: Paint = ['#6fae7c', '#3f8068', '#28584f'];
/** What is visible through a hole in the dark. */
const night = '#33385e';
const roses = ['#ff9dba', '#ffd9dc', '#ea6690'];

const tallWindow = (ink: Ink, x: number, y: number, width = 34, height = 66): string =>
  [
    path(
      `M${x - width / 2 - 5} ${y}V${y - height + 12}Q${x} ${y - height - 16} ${x + width / 2 + 5} ${y - height + 12}V${y}Z`,
      { fill: '#fff3e4' },
    ),
    path(
      `M${x - width / 2} ${y - 4}V${y - height + 14}Q${x} ${y - height - 8} ${x + width / 2} ${y - height + 14}V${y - 4}Z`,
      {
        fill: ink.down(lit[0], lit[1], lit[2]),
      },
    ),
    path(`M${x} ${y - 4}V${y - height}M${x - width / 2} ${y - height * 0.5}H${x + width / 2}`, {
      stroke: '#fff3e4',
      thick: 3,
    }),
    box(x - width / 2 - 9, y - 3, width + 18, 6, 2, { fill: '#e8c9b4' }),
  ].join('');

const onHouse =
  (xs: readonly number[], y: number, lamp: (x: number, y: number, kit: Kit) => Solid[]): Build =>
  (kit) =>
    xs.flatMap((x) => lamp(x, y, kit));

const screen =
  (draw: (kit: Kit, ink: Ink) => string): Build =>
  (kit) => [
    ...[-52, 0, 52].flatMap((x, i) => [
      block(
        [x, 4, i % 2 ? -8 : 0],
        [50, 132, 5],
        i % 2 ? kit.main : [kit.main[0], kit.main[0], kit.main[1]],
        3,
      ),
      ...[-20, 20].map((dx) => block([x + dx, 0, i % 2 ? -8 : 0], [5, 5, 5], kit.trim, 1)),
    ]),
    block([0, 134, 0], [158, 6, 8], kit.trim, 2),
    withoutShadow(card([0, 8, 6], 150, 126, (ink) => draw(kit, ink))),
  ];

export const builds: Builds = {
  /** The house of the rich lady, with all its windows lit. */
  manor: () => [
    card([0, 0, 0], 900, 360, (ink) =>
      [
        path('M-440 0V-196H440V0Z', { fill: ink.across('#f6b79c', '#e79a90', '#b56f86') }),
        path('M-456 -190L-400 -262H400L456 -190Z', { fill: ink.down('#7a5580', '#5a4172') }),
        path('M-120 0V-214L0 -300L120 -214V0Z', { fill: ink.across('#fbc8aa', '#eda596', '#c17e8e') }),
        path('M-136 -208L0 -310L136 -208', { stroke: '#fff3e4', thick: 13 }),
        ...along(30, 880).map((x) => box(x - 3, -20, 6, 20, 1, { fill: '#fff3e4', opacity: 0.5 })),
        path('M-446 -98H446M-446 -192H446', { stroke: '#fff3e4', thick: 7 }),
        ...[-390, -310, -230, -160, 160, 230, 310, 390].flatMap((x) => [
          tallWindow(ink, x, -22),
          tallWindow(ink, x, -116, 30, 58),
        ]),
        ...[-70, 70].map((x) => tallWindow(ink, x, -116, 30, 58)),
        tallWindow(ink, 0, -116, 44, 66),
        disc(0, -236, 18, { fill: '#fff3e4' }),
        disc(0, -236, 13, { fill: lit[1] }),
        path('M-42 0V-68Q0 -108 42 -68V0Z', { fill: '#fff3e4' }),
        path('M-33 0V-64Q0 -96 33 -64V0Z', { fill: ink.down(lit[0], lit[2]) }),
        path('M0 0V-82', { stroke: '#b5745a', thick: 5 }),
      ].join(''),
    ),
    ...[-54, 54].map((x) => drum([x, 0, 14], 8, 96, ['#ffffff', '#fff3e4', '#d8b8b4'])),
    block([0, 94, 12], [150, 9, 30], ['#ffffff', '#fff3e4', '#d8b8b4'], 2),
    ...[0, 1].map((i) =>
      block([0, 0, 24 + i * 16], [150 + i * 24, 8 - i * 4, 18], ['#fff8ec', '#f0dcc8', '#c9a89c'], 1),
    ),
    ...along(12, 860)
      .filter((x) => Math.abs(x) > 90)
      .map((x, i) => leaves(x, 0, 20, 26, leaf, roses, i)),
  ],
  /** A branch of the old lime tree: the disco ball and the garlands hang from it. */
  bough: () => [
    card(
      [0, 0, 0],
      1100,
      80,
      () =>
        path('M-560 -70Q-300 -20 -60 -38T420 -66', { stroke: '#5a3c4c', thick: 20 }) +
        path('M-560 -75Q-300 -26 -60 -43T400 -68', { stroke: '#7a5560', thick: 6 }),
    ),
    ...along(11, 1080).map((x, i) => leaves(x, 104, -8, 66, leaf, [], i + 4)),
    ...along(19, 1080).map((x, i) =>
      leaves(x, 26 + ((i * 17) % 30), 4 + i * 0.4, 38 + ((i * 13) % 20), leaf, [], i),
    ),
  ],
  roseLamps: onHouse([-275, -115, 115, 275], 74, (x, y, { main, trim, isOld }) => [
    block([x, y + 34, 18], [4, 8, 18], trim, 1),
    drum([x, y + 12, 26], 9, 20, isOld ? main : lit, 13),
    drum([x, y + 32, 26], 15, 7, main, 4),
    ...(isOld ? [] : [glow([x, y + 20, 30], 60)]),
  ]),
  paperMoons: onHouse([-350, -190, 190, 350], 70, (x, y, { main, trim, accent, isOld }) => [
    drum([x, y + 46, 24], 0.9, 76, trim),
    ball([x, y + 10, 24], 19, isOld ? main : accent),
    drum([x, y + 26, 24], 20, 3, main),
    ...(isOld ? [] : [glow([x, y + 28, 30], 66, accent[0])]),
  ]),
  torches: onHouse([-275, -115, 115, 275], 0, (x, y, { main, trim, isOld }) => [
    drum([x, y, 60], 4, 92, trim),
    drum([x, y + 90, 60], 7, 14, main, 13),
    ...(isOld ? [] : [prop('fire', x, y + 98, 62, 34), glow([x, y + 112, 64], 70, '#ffb45a')]),
  ]),
  roseBar: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [220, 88, 44], main, 4),
    ...along(9, 216).map((x) =>
      card([x, 4, 23], 24, 80, () =>
        path('M-12 -80L12 -52L-12 -24L8 0M12 -80L-12 -52L12 -24L-8 0', { stroke: trim[1], thick: 3 }),
      ),
    ),
    block([0, 88, 2], [236, 7, 56], trim, 3),
    ...[-108, 108].map((x) => drum([x, 95, -12], 4, 96, trim)),
    ...along(10, 250).map((x, i) =>
      leaves(
        x,
        168 + Math.cos(x / 80) * 24,
        -8 + i * 0.4,
        23,
        leaf,
        isOld ? [] : [accent[0], accent[1], accent[0]],
        i,
      ),
    ),
  ],
  cartBar: ({ main, trim, accent }) => [
    ...[-70, 70].map((x) =>
      card(
        [x, 0, 26],
        56,
        56,
        () =>
          disc(0, -27, 24, { stroke: trim[1], thick: 6 }) +
          path('M0 -51V-3M-24 -27H24M-17 -44L17 -10M17 -44L-17 -10', { stroke: trim[1], thick: 3 }) +
          disc(0, -27, 5, { fill: accent[1] }),
      ),
    ),
    block([0, 28, 0], [216, 58, 44], main, 5),
    ...along(9, 210).map((x, i) => block([x, 32, 23], [19, 48, 1.5], i % 2 ? accent : main, 6)),
    block([0, 86, 2], [232, 7, 54], trim, 3),
    drum([0, 93, -10], 3.6, 66, trim),
    ...[0, 1, 2].map((i) =>
      drum([0, 156 + i * 13, -10], 128 - i * 38, 14, i % 2 ? accent : main, 92 - i * 40),
    ),
  ],
  maskScreen: screen(({ trim, accent }) =>
    [-50, 0, 50]
      .map(
        (x, i) =>
          path(
            `M${x - 17} -76Q${x} -88 ${x + 17} -76Q${x + 15} -54 ${x + 5} -60Q${x} -66 ${x - 5} -60Q${x - 15} -54 ${x - 17} -76Z`,
            {
              fill: i % 2 ? trim[1] : accent[1],
            },
          ) + [-7, 7].map((dx) => disc(x + dx, -70, 3.4, { fill: '#3a2440' })).join(''),
      )
      .join(''),
  ),
  roseScreen: screen(({ trim, accent }) =>
    Array.from({ length: 17 }, (_, i) => {
      const [x, y] = [-64 + ((i * 53) % 128), -14 - ((i * 37) % 100)];
      return disc(x, y, 7, { fill: i % 2 ? accent[1] : trim[1] }) + disc(x, y, 3, { fill: accent[0] });
    }).join(''),
  ),
  /** A screen with holes for two faces. */
  photoScreen: screen(({ trim, accent }, ink) =>
    [
      // A king with a beard and a princess with long hair.
      path('M-62 -2L-50 -52Q-32 -64 -14 -52L-4 -2Z', { fill: ink.down('#e8697d', '#b9435f') }),
      path('M-38 -58H-26V-2H-38Z', { fill: accent[0] }),
      path('M-52 -80Q-52 -46 -32 -44Q-12 -46 -12 -80Z', { fill: '#a8693a' }),
      disc(-32, -78, 15, { fill: night }),
      path('M-50 -88L-52 -112L-42 -101L-32 -116L-22 -101L-12 -112L-14 -88Q-32 -98 -50 -88Z', {
        fill: '#f5c44e',
      }),
      path('M12 -34Q8 -94 34 -96Q60 -94 56 -34Z', { fill: '#f2b84e' }),
      path('M4 -2L24 -50H44L64 -2Z', { fill: ink.down(trim[0], trim[1]) }),
      disc(34, -70, 15, { fill: night }),
      path('M22 -88L34 -118L46 -88Q34 -94 22 -88Z', { fill: '#b98be0' }),
    ].join(''),
  ),
  hay: ({ main, accent }) =>
    [-42, 42].flatMap((x, i) => [
      bale([x, 0, i * 8], [72, 40, 42], main),
      block([x, 40, i * 8], [62, 7, 38], accent, 3),
    ]),
  velvet: ({ main, trim, accent }) =>
    [-40, 40].flatMap((x) => [
      ...[-20, 20].map((dx) => drum([x + dx, 0, 8], 3, 14, trim)),
      drum([x, 13, 0], 32, 26, main),
      drum([x, 38, 0], 32, 6, accent, 28),
      ball([x, 43, 0], 4, trim),
    ]),
  mushrooms: ({ main, trim, accent }) =>
    [-40, 40].flatMap((x, i) => [
      drum([x, 0, i * 6], 14, 28, trim, 11),
      drum([x, 26, i * 6], 34, 18, main, 16),
      ...[-14, 6, 18].map((dx, k) => ball([x + dx, 30 + (k % 2) * 5, 18 + i * 6], 4, accent)),
    ]),
  fireflies: () => [
    card([0, 0, 0], 900, 260, (ink) =>
      Array.from({ length: 34 }, (_, i) => {
        const [x, y] = [-440 + ((i * 137) % 880), -20 - ((i * 61) % 230)];
        return (
          disc(x, y, 9, { fill: ink.round('#fff3a8/0.8', '#ffe27a/0.2', '#ffe27a/0') }) +
          disc(x, y, 1.8, { fill: '#fffbe0' })
        );
      }).join(''),
    ),
  ],
  roseBush: () => [
    leaves(0, 0, 0, 74, leaf, roses, 3),
    leaves(64, 0, 10, 52, leaf, [...roses, ...roses], 5),
    leaves(-50, 0, 12, 46, leaf, roses, 8),
  ],
  beams: ({ main, trim, accent }) => [
    card([0, 0, 0], 900, 360, (ink) =>
      [main, trim, accent, main]
        .map(([light], i) =>
          path(`M0 -330L${-370 + i * 200} 0H${-230 + i * 200}Z`, {
            fill: ink.down(`${light}/0.6`, `${light}/0.05`),
          }),
        )
        .join(''),
    ),
  ],
};
