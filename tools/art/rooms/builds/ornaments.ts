import { path } from '../../ui/draw';
import { along, type Build, type Builds, ball, block, card, drum, type Kit, prop, type Solid } from './kit';

const framed =
  (picture: string): Build =>
  ({ main, accent, isOld }) => [
    block([0, 0, 2], [74, 60, 4], main, 2),
    block([0, 6, 4], [60, 48, 2], accent, 1),
    ...(isOld ? [] : [prop(picture, 0, 9, 7, 42)]),
  ];

/** Small things on a tray or cloth; their names are those of emoji. */
const group =
  (names: readonly string[], height: number): Build =>
  ({ main, accent, isOld }) => [
    drum([0, 0, 0], names.length * height * 0.42, 2, main),
    ...(isOld
      ? [drum([0, 2, 0], height * 0.3, 3, accent)]
      : along(names.length, names.length * height * 0.72).map((x, i) =>
          prop(names[i]!, x, 2, i % 2 ? 4 : -3, height),
        )),
  ];

/** A suit of armour. */
export const knight = ({ main, trim, accent, isOld }: Kit): Solid[] => [
  ...[-9, 9].flatMap((x) => [block([x, 8, 4], [13, 8, 24], main, 3), drum([x, 16, 0], 7, 62, main, 8)]),
  drum([0, 74, 0], 20, 14, accent, 16),
  drum([0, 86, 0], 16, 50, main, 24),
  ...[-1, 1].flatMap((side) => [
    ball([side * 28, 120, 0], 11, main),
    drum([side * 31, 76, 4], 6, 48, main, 7),
  ]),
  ball([0, 136, 0], 14, main, 1.25),
  block([0, 150, 12], [20, 4, 4], trim, 1),
  ...(isOld ? [] : [prop('feather', 4, 162, -2, 34)]),
];

export const ornaments = {
  'painting/sunset': framed('sunrise-over-mountains'),
  'painting/flowers': framed('sunflower'),
  'painting/ship': framed('sailboat'),
  'toys/animals': group(['teddy-bear', 'rabbit', 'elephant'], 36),
  'toys/space': group(['rocket', 'robot', 'alien-monster'], 36),
  'toys/castle': ({ main, trim, accent }) => [
    block([0, 0, 0], [76, 34, 44], main, 2),
    ...[-1, 1].flatMap((side) => [
      drum([side * 38, 0, 8], 13, 52, main),
      drum([side * 38, 52, 8], 17, 24, accent, 1),
    ]),
    drum([0, 34, 0], 12, 30, main),
    drum([0, 64, 0], 16, 22, accent, 1),
    block([0, 0, 22], [18, 22, 2], trim, 5),
    prop('unicorn', 0, 0, 40, 28),
  ],
  'vase/roses': ({ main, isOld }) => [
    drum([0, 0, 0], 11, 26, main, 17),
    drum([0, 26, 0], 17, 12, main, 9),
    ...(isOld ? [] : [-12, 0, 12].map((x, i) => prop('rose', x, 32 + (i % 2) * 8, i, 40))),
  ],
  'vase/tulips': ({ main, accent, isOld }) => [
    drum([0, 0, 0], 9, 42, main, 13),
    drum([0, 18, 0], 11.5, 6, accent),
    ...(isOld ? [] : [-13, 0, 13].map((x, i) => prop('tulip', x, 36 + (i % 2) * 8, i, 38))),
  ],
  'vase/sunflowers': ({ main, accent, isOld }) => [
    ball([0, 0, 0], 19, main, 0.9),
    drum([0, 30, 0], 9, 8, accent, 12),
    ...(isOld ? [] : [-14, 2, 15].map((x, i) => prop('sunflower', x, 32 + (i % 2) * 9, i, 40))),
  ],
  'treat/picnic': group(['basket', 'watermelon', 'sandwich'], 26),
  'treat/cake': group(['shortcake', 'birthday-cake', 'hot-beverage'], 26),
  'treat/fruit': group(['grapes', 'pineapple', 'red-apple'], 26),
  'beach/buoy': group(['ring-buoy', 'spiral-shell'], 42),
  'beach/fishing': group(['fishing-pole', 'fish', 'bucket'], 40),
  'beach/surf': ({ main, accent, trim }) => [
    block([0, 0, 0], [46, 9, 22], trim, 3),
    card(
      [0, 6, 0],
      44,
      150,
      (ink) =>
        path('M-11 0Q-20 -40 -19 -80Q-16 -132 0 -150Q16 -132 19 -80Q20 -40 11 0Z', {
          fill: ink.across(main[0], main[1], main[2]),
        }) + path('M0 -2V-142', { stroke: accent[0], thick: 6 }),
    ),
  ],
  'books/pile': ({ main, trim, accent }) =>
    [0, 1, 2, 3].map((i) =>
      block([(i % 2) * 4, i * 6, 0], [34 - i * 3, 6, 24], [main, trim, accent][i % 3]!, 1),
    ),
  'column/stone': ({ main, trim }) => [
    block([0, 0, 0], [56, 14, 56], trim, 2),
    drum([0, 14, 0], 20, 300, main, 18),
    block([0, 312, 0], [54, 14, 54], trim, 2),
  ],
  'ribbon/red': ({ main, trim }) => [
    ...[-1, 1].flatMap((side) => [
      drum([side * 88, 0, 0], 10, 4, trim),
      drum([side * 88, 4, 0], 3, 78, trim),
      ball([side * 88, 80, 0], 6, trim),
    ]),
    block([0, 62, 0], [176, 11, 2], main, 1),
    prop('ribbon', 0, 48, 4, 40),
  ],
  /** A painting of a rabbit, which hangs on a wall. */
  'easel/gift': ({ main, accent }) => [
    block([0, 0, 0], [62, 50, 4], main, 2),
    card([0, 6, 3], 50, 38, () => `<rect x="-25" y="-38" width="50" height="38" fill="${accent[0]}"/>`),
    prop('rabbit', -8, 8, 5, 26),
    prop('red-heart', 14, 16, 5, 16),
  ],
} satisfies Builds;
