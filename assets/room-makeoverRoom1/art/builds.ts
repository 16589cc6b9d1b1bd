import { doraviHair } from '#assets/rooms/art/hairstyles';
import type { Paint } from '#assets/rooms/art/paints';
import { along, type Builds, ball, block, card, drum, glow, prop } from '#tools/art/rooms/builds/kit';
import { wardrobe } from '#tools/art/rooms/builds/wardrobe';
import { box, disc, oval, path } from '#tools/art/ui/draw';

const water: Paint = ['#e8fbff', '#a9dfee', '#6fb4cf'];
const brass: Paint = ['#fff0a8', '#f5c44e', '#bd8320'];

export const builds: Builds = {
  ...wardrobe('Doravi', doraviHair),
  /** Large enough for two, with a lion's feet. */
  tub: ({ main, trim, accent }) => [
    ...[-64, 64].map((x) => ball([x, 0, 14], 11, brass)),
    block([0, 12, 0], [196, 56, 66], main, 26),
    block([0, 62, 0], [208, 10, 74], trim, 5),
    ...along(9, 180).map((x, i) =>
      ball([x, 66 + (i % 3) * 5, (i % 2) * 14], 15 + (i % 3) * 3, ['#ffffff', '#fff7f4', '#f2d9d6'], 0.8),
    ),
    prop('duck', 44, 84, 16, 34),
    drum([-96, 60, -20], 3, 44, brass),
    block([-80, 100, -20], [34, 6, 6], brass, 2),
    block([0, 22, 34], [120, 6, 2], accent, 2),
  ],
  shower: ({ main, trim }) => [
    block([0, 0, 0], [150, 14, 96], main, 4),
    ...[-70, 70].map((x) => block([x, 14, 40], [6, 216, 6], brass, 1)),
    block([0, 226, 40], [146, 6, 6], brass, 1),
    card(
      [0, 14, 42],
      136,
      212,
      (ink) =>
        box(-67, -212, 134, 212, 4, { fill: ink.down('#f4fdff/0.55', '#cdeaf2/0.35') }) +
        path('M-50 -20L-6 -200M-30 -20L14 -200', { stroke: '#ffffff', thick: 7, opacity: 0.5 }),
    ),
    drum([0, 190, -10], 22, 7, brass, 12),
    drum([0, 196, -10], 3, 30, trim),
    ...along(5, 34).map((x) => drum([x, 70, -4], 0.9, 118, water)),
  ],
  vanity: ({ main, trim, accent }) => [
    ...[-58, 58].map((x) => block([x, 0, 0], [9, 78, 40], trim, 2)),
    block([0, 46, 0], [132, 32, 46], main, 4),
    ...[-32, 32].map((x) => ball([x, 58, 24], 4, brass)),
    block([0, 78, 0], [144, 7, 54], trim, 3),
    drum([0, 84, 2], 16, 12, ['#ffffff', '#fff8f2', '#e5cfc6'], 30),
    ...['lotion-bottle', 'lipstick', 'soap', 'nail-polish'].map((name, i) =>
      prop(name, [-58, -42, 46, 60][i]!, 85, 10, 26),
    ),
    card([0, 112, -16], 110, 116, (ink) =>
      [
        oval(0, -56, 50, 56, { fill: accent[1] }),
        oval(0, -56, 43, 49, { fill: ink.down('#f4fdff', '#c9e6ee') }),
        path('M-26 -30L6 -94M-12 -24L18 -84', { stroke: '#ffffff', thick: 6, opacity: 0.8 }),
      ].join(''),
    ),
    ...[-58, 58].flatMap((x) => [
      ball([x, 158, -12], 9, ['#fffef0', '#fff0b0', '#ffd873']),
      glow([x, 166, -8], 52),
    ]),
  ],
  towels: ({ main, trim, accent }) => [
    ...[0, 1, 2].map((i) => block([0, i * 13, 0], [70, 12, 40], [main, trim, accent][i]!, 5)),
    prop('bouquet', 0, 38, 4, 44),
  ],
  steam: () => [
    card([0, 0, 0], 640, 230, (ink) =>
      [
        [-250, -70, 120],
        [-90, -150, 100],
        [120, -90, 130],
        [260, -160, 110],
        [10, -30, 140],
      ]
        .map(([x, y, r]) =>
          oval(x!, y!, r!, r! * 0.5, { fill: ink.round('#ffffff/0.5', '#ffffff/0.22', '#ffffff/0') }),
        )
        .join(''),
    ),
  ],
  orchid: ({ main, trim }) => [
    drum([0, 0, 0], 26, 60, trim, 34),
    card(
      [0, 56, 0],
      120,
      170,
      () =>
        path('M0 0Q-10 -80 40 -140M0 0Q20 -60 -40 -110', { stroke: '#5fa24a', thick: 6 }) +
        [
          [40, -140],
          [30, -112],
          [18, -86],
          [-40, -110],
          [-28, -88],
          [-16, -66],
        ]
          .map(
            ([x, y], i) =>
              [0, 1, 2, 3, 4]
                .map((k) =>
                  disc(x! + Math.cos(k * 1.257) * 10, y! + Math.sin(k * 1.257) * 10, 9, {
                    fill: main[i % 2],
                  }),
                )
                .join('') + disc(x!, y!, 5, { fill: '#ffe27a' }),
          )
          .join('') +
        path('M0 0Q-50 -20 -56 6Q-20 14 0 0Q50 -20 56 6Q20 14 0 0Z', { fill: '#5fa24a' }),
    ),
  ],
  brush: () => [prop('paintbrush', 0, 0, 0, 60)],
  pad: () => [drum([0, 0, 0], 17, 7, ['#ffffff', '#fff8f2', '#dccfc8'])],
  perfume: ({ main }) => [
    block([0, 0, 0], [24, 30, 14], main, 5),
    drum([0, 30, 0], 5, 10, brass),
    card([-34, 18, 0], 60, 40, (ink) =>
      [0, 1, 2]
        .map((i) =>
          disc(-i * 15, -20 + (i % 2) * 8, 9 + i * 3, { fill: ink.round('#fff0f6/0.9', '#ffc4dc/0.2') }),
        )
        .join(''),
    ),
  ],
  powder: () => [prop('sparkles', 0, 0, 0, 54)],
};
