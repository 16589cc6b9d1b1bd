import { along, type Builds, ball, block, drum, glow, prop } from './kit';

const warm = ['#fffbe0', '#ffe89a', '#f2bc55'] as const;

/** Chandeliers hang from the ceiling, which is at 0, so they lie below it. */
export const lights = {
  'floorLamp/shade': ({ main, trim, isOld }) => [
    drum([0, 0, 0], 17, 4, trim),
    drum([0, 4, 0], 2, 124, trim),
    drum([0, 122, 0], 26, 32, main, 17),
    ...(isOld ? [] : [glow([0, 132, 0], 78)]),
  ],
  'floorLamp/globe': ({ main, trim, isOld }) => [
    drum([0, 0, 0], 16, 5, trim),
    drum([0, 5, 0], 2.4, 128, trim),
    ball([0, 128, 0], 18, isOld ? main : warm),
    ...(isOld ? [] : [glow([0, 145, 0], 80)]),
  ],
  'floorLamp/lighthouse': ({ main, trim, accent, isOld }) => [
    ...[0, 1, 2, 3, 4].map((i) =>
      drum([0, i * 24, 0], 24 - i * 2.4, 24, i % 2 ? accent : main, 21.6 - i * 2.4),
    ),
    drum([0, 120, 0], 18, 4, trim),
    drum([0, 124, 0], 9, 16, isOld ? main : warm),
    drum([0, 140, 0], 15, 13, main, 2),
    ...(isOld ? [] : [glow([0, 132, 0], 74)]),
  ],
  'lantern/street': ({ main, isOld }) => [
    drum([0, 0, 0], 12, 12, main, 7),
    drum([0, 12, 0], 3.4, 150, main),
    drum([0, 160, 0], 8, 26, isOld ? main : warm, 13),
    drum([0, 186, 0], 17, 11, main, 3),
    ball([0, 196, 0], 4, main),
    ...(isOld ? [] : [glow([0, 174, 0], 70)]),
  ],
  'lantern/paper': ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 10, 6, trim),
    drum([0, 6, 0], 2.4, 128, trim),
    block([14, 130, 0], [34, 4, 4], trim),
    ball([26, 92, 0], 17, isOld ? main : accent, 1.1),
    drum([26, 90, 0], 7, 4, trim),
    drum([26, 127, 0], 7, 4, trim),
    ...(isOld ? [] : [glow([26, 110, 0], 66)]),
  ],
  'lantern/jars': ({ main, accent, isOld }) => [
    block([0, 0, 0], [9, 120, 9], main),
    block([0, 112, 0], [78, 6, 6], main),
    ...[-30, 30].flatMap((x, i) => [
      drum([x, 100, 0], 0.8, 12, main),
      drum([x, 76, 0], 9, 24, isOld ? main : i ? accent : warm),
      ...(isOld ? [] : [glow([x, 88, 0], 42)]),
    ]),
  ],
  'chandelier/ring': ({ main, trim, isOld }) => [
    drum([0, -46, 0], 1.2, 46, trim),
    drum([0, -54, 0], 46, 8, main),
    ...along(5, 84).flatMap((x) => [ball([x, -47, Math.abs(x) < 10 ? 34 : 22], 7, isOld ? main : warm)]),
    ...(isOld ? [] : [glow([0, -46, 10], 110)]),
  ],
  'chandelier/clouds': ({ main, accent, isOld }) => [
    drum([0, -40, 0], 1.2, 40, accent),
    ...[
      [-28, -62, 15],
      [0, -66, 21],
      [28, -61, 16],
      [12, -48, 15],
      [-13, -50, 14],
    ].map(([x, y, r]) => ball([x!, y!, 0], r!, main, 0.8)),
    prop('star', -16, -86, 6, 20),
    prop('star', 22, -92, 6, 16),
    ...(isOld ? [] : [glow([0, -52, 0], 90)]),
  ],
  'chandelier/balloon': ({ main, trim, accent, isOld }) => [
    drum([0, -18, 0], 1, 18, trim),
    ball([0, -76, 0], 30, main),
    drum([0, -57, 0], 30.5, 7, accent),
    ...[-9, 9].map((x) => drum([x, -92, 4], 0.8, 24, trim)),
    drum([0, -106, 0], 10, 14, trim, 13),
    ...(isOld ? [] : [glow([0, -50, 0], 90)]),
  ],
  'chandelier/candles': ({ main, accent, isOld }) => [
    drum([0, -70, 0], 1.8, 70, main),
    ...[0, 1].flatMap((tier) => [
      drum([0, -84 + tier * 34, 0], 72 - tier * 30, 5, main),
      ...along(7 - tier * 3, 138 - tier * 62).flatMap((x) => [
        drum([x, -79 + tier * 34, 26 - Math.abs(x) * 0.2], 2.6, 13, accent),
        ...(isOld ? [] : [ball([x, -66 + tier * 34, 26 - Math.abs(x) * 0.2], 3, warm, 1.7)]),
      ]),
    ]),
    ...(isOld ? [] : [glow([0, -50, 20], 130)]),
  ],
  'chandelier/iron': ({ main, accent, isOld }) => [
    drum([0, -60, 0], 1.8, 60, main),
    block([0, -70, 0], [136, 9, 9], main),
    block([0, -70, 0], [9, 9, 96], main),
    ...along(4, 150).flatMap((x) => [
      drum([x, -61, 0], 6, 3, main),
      drum([x, -58, 0], 3.4, 17, accent),
      ...(isOld ? [] : [ball([x, -41, 0], 3.4, warm, 1.7), glow([x, -36, 0], 34)]),
    ]),
  ],
  'candelabrum/three': ({ main, accent, isOld }) => [
    drum([0, 0, 0], 17, 5, main, 12),
    drum([0, 5, 0], 3, 118, main),
    block([0, 112, 0], [62, 5, 5], main),
    ...[-28, 0, 28].flatMap((x) => [
      drum([x, 116, 0], 6, 4, main),
      drum([x, 120, 0], 3, 20, accent),
      ...(isOld ? [] : [ball([x, 140, 0], 3.4, warm, 1.7), glow([x, 144, 0], 36)]),
    ]),
  ],
  'candelabrum/tree': ({ main, accent, isOld }) => [
    drum([0, 0, 0], 20, 6, main, 8),
    drum([0, 6, 0], 4, 140, main, 2.5),
    ...[60, 92, 124].flatMap((y, i) => [
      block([0, y, 0], [74 - i * 16, 4, 4], main),
      ...[-1, 1].flatMap((side) => [
        drum([side * (35 - i * 8), y + 4, 0], 2.8, 14, accent),
        ...(isOld ? [] : [ball([side * (35 - i * 8), y + 18, 0], 3, warm, 1.7)]),
      ]),
    ]),
    ...(isOld ? [] : [glow([0, 110, 0], 78)]),
  ],
  'candelabrum/bowl': ({ main, trim, isOld }) => [
    ...[-16, 16].map((x) => block([x, 0, 0], [5, 96, 5], main)),
    block([0, 0, -14], [5, 96, 5], main),
    drum([0, 88, 0], 15, 19, main, 27),
    ...(isOld
      ? [drum([0, 106, 0], 22, 3, trim)]
      : [prop('fire', 0, 98, 4, 46), glow([0, 118, 0], 82, '#ffb45a')]),
  ],
} satisfies Builds;
