import type { Paint } from '#assets/rooms/art/paints';
import { along, type Builds, ball, block, card, drum, glow, legs, prop } from '#tools/art/rooms/builds/kit';
import { CASE } from './design';

const glass: Paint = ['#f2fbff', '#cfe6f2', '#9fc0d6'];
const carton: Paint = ['#f0cf9c', '#d9ab6e', '#a87a44'];
/** The digits 1, 2 and 3 on the podium. */
const digits = [
  'M-4 -16L3 -20V0',
  'M-6 -16Q0 -24 6 -17Q7 -11 -7 0H8',
  'M-6 -20H6L-1 -12Q9 -11 6 -3Q1 3 -7 -2',
];

export const builds: Builds = {
  /** Cups appear on its shelves when they are won. */
  case: ({ main, trim, accent }) => [
    block([0, 0, 0], [CASE.width + 26, 60, 54], main, 3),
    ...along(4, CASE.width + 10).flatMap((x) => [
      block([x, 9, 27], [62, 42, 2], [main[0], main[0], main[1]], 2),
      ball([x + 22, 27, 30], 2.6, trim),
    ]),
    block([0, 58, 0], [CASE.width + 32, 7, 58], trim, 2),
    block([0, 64, -20], [CASE.width, 164, 6], accent, 2),
    ...[-1, 1].map((side) => block([(side * (CASE.width + 10)) / 2, 64, 0], [14, 164, 46], main, 3)),
    // The lowest row of cups stands on the cupboard, the others on glass.
    ...CASE.shelves.slice(1).map((y) => block([0, y - 5, 0], [CASE.width, 4, 40], glass, 0.6)),
    block([0, 224, 0], [CASE.width + 34, 14, 56], trim, 3),
    drum([0, 236, 0], 26, 10, main, 18),
    prop('star', 0, 238, 10, 40),
    ...CASE.shelves.map((y) => glow([0, y + 36, 4], 120, '#ffe9b0')),
  ],
  /** Rirov's egg cup, on the middle shelf of the case, between the places of the second and third cup. */
  eggCup: ({ main, trim }) => [
    drum([0, CASE.shelves[1], 8], 8, 3, main, 5),
    drum([0, CASE.shelves[1] + 3, 8], 3, 6, main),
    drum([0, CASE.shelves[1] + 9, 8], 6, 11, main, 10),
    drum([0, CASE.shelves[1] + 18, 8], 10, 3, trim),
  ],
  /** Shelves to the left and right of the case, for what the studio is proud of. */
  shelves: ({ main, trim, accent }) =>
    [-1, 1].flatMap((side) => [
      ...[0, 46].flatMap((y) => [
        block([side * 235, y, 14], [104, 6, 28], main, 1.5),
        ...[-36, 36].map((x) => block([side * 235 + x, y - 12, 8], [5, 12, 14], trim, 1)),
      ]),
      prop(side < 0 ? 'sports-medal' : '1st-place-medal', side * 235 - 30, 6, 16, 30),
      prop('framed-picture', side * 235 + 4, 6, 12, 34),
      block([side * 235 + 36, 6, 14], [14, 24, 14], accent, 2),
      prop(side < 0 ? 'rosette' : 'military-medal', side * 235 + 26, 52, 16, 30),
      prop(side < 0 ? 'hammer-and-wrench' : 'paintbrush', side * 235 - 20, 52, 14, 30),
    ]),
  /** A small model of the first house that the studio finished. */
  model: ({ main, trim, accent }) => [
    ...legs(92, 56, 60, main, 7),
    block([0, 58, 0], [104, 8, 64], main, 2),
    block([0, 66, 0], [92, 4, 54], accent, 2),
    prop('house-with-garden', 0, 68, 4, 54),
    block([0, 50, 33], [34, 10, 1], trim, 1),
  ],
  podium: ({ main, trim, accent }) =>
    [
      [0, 64, 1],
      [-58, 44, 2],
      [58, 30, 3],
    ].flatMap(([x, high, place]) => [
      block([x!, 0, 0], [58, high!, 60], main, 2),
      block([x!, high!, 0], [62, 6, 64], accent, 2),
      card(
        [x!, high! / 2 - 10, 32],
        20,
        22,
        () =>
          `<path d="${digits[place! - 1]}" fill="none" stroke="${trim[1]}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>`,
      ),
    ]),
  guestBook: ({ main, trim, accent }) => [
    drum([0, 0, 0], 24, 6, trim),
    drum([0, 6, 0], 6, 72, main, 9),
    block([0, 76, 0], [70, 6, 50], main, 3),
    block([0, 82, 0], [58, 2, 42], accent, 1),
    prop('open-book', 0, 82, 8, 40),
    prop('fountain-pen', 26, 84, 14, 22),
  ],
  /** The spotlights shine on the case. */
  spots: ({ main, trim }) => [
    block([0, -8, 0], [420, 7, 9], main, 2),
    ...along(5, 400).flatMap((x) => [
      drum([x, -16, 0], 3, 9, main),
      drum([x, -40, 4], 15, 24, trim, 8),
      ball([x, -46, 5], 9, ['#fffef0', '#fff0b0', '#ffd873'], 0.7),
      glow([x, -44, 8], 64),
    ]),
  ],
  steps: ({ main, trim, accent }) => [
    ...[0, 1, 2].flatMap((i) => [
      block([0, i * 24, 26 - i * 26], [86, 24, 26], main, 2),
      block([0, i * 24 + 23, 26 - i * 26], [42, 2, 27], accent, 1),
    ]),
    ...[-1, 1].flatMap((side) => [
      drum([side * 42, 24, 32], 2.6, 56, trim),
      drum([side * 42, 72, -24], 2.6, 62, trim),
      ball([side * 42, 80, 32], 5, trim),
      ball([side * 42, 134, -24], 5, trim),
    ]),
  ],
  boxes: ({ accent }) => [
    block([-34, 0, 0], [74, 58, 58], carton, 2),
    block([-34, 0, 30], [12, 58, 1], [accent[0], accent[1], accent[2]], 0.5),
    block([40, 0, 10], [58, 44, 52], carton, 2),
    block([-20, 58, -4], [56, 40, 46], carton, 2),
    prop('teddy-bear', 42, 44, 14, 36),
  ],
};
