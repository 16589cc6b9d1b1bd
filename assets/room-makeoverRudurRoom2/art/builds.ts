import { rudurHair } from '#assets/rooms/art/hairstyles';
import type { Paint } from '#assets/rooms/art/paints';
import { along, type Builds, ball, block, card, glow, heaped, prop } from '#tools/art/rooms/builds/kit';
import { wardrobe } from '#tools/art/rooms/builds/wardrobe';
import { oval, path, starPath } from '#tools/art/ui/draw';

const denim: Paint = ['#8fb4e0', '#5580b8', '#34568a'];

export const builds: Builds = {
  ...wardrobe('Rudur', rudurHair),
  /** Two stars of neon tubes, one inside the other. */
  neonStar: ({ main, trim }) => [
    card([0, 0, 4], 150, 140, () =>
      [
        [main[1], 66],
        [trim[1], 44],
      ]
        .map(([colour, size]) => {
          const d = starPath(0, -68, 5, size as number, (size as number) * 0.46);
          return (
            path(d, { stroke: colour as string, thick: 16, opacity: 0.25 }) +
            path(d, { stroke: colour as string, thick: 7 }) +
            path(d, { stroke: '#ffffff', thick: 2.2 })
          );
        })
        .join(''),
    ),
    glow([0, 68, 8], 130, main[0]),
  ],
  jeans: ({ trim, accent }) => [
    block([0, 0, -16], [170, 6, 40], trim, 2),
    ...[0, 44, 88, 132].map((y) => block([0, y, 0], [170, 5, 40], trim, 1)),
    ...[-82, 82].map((x) => block([x, 0, 0], [6, 170, 40], trim, 1)),
    ...[5, 49, 93].flatMap((y, row) =>
      [-52, 0, 52].flatMap((x, i) =>
        [0, 1, 2].map((k) =>
          block(
            [x, y + k * 9, 2],
            [44, 8.6, 32],
            (i + k + row) % 4 === 3 ? accent : k % 2 ? denim : [denim[0], denim[0], denim[1]],
            3,
          ),
        ),
      ),
    ),
    prop('radio', -40, 137, 6, 48),
    prop('roller-skate', 40, 137, 6, 44),
  ],
  skateboard: ({ main, trim, accent }) => [
    block([0, 10, 0], [40, 150, 7], main, 6),
    card([0, 20, 5], 34, 130, () => path('M4 -112L-12 -62H2L-6 -14L14 -72H0Z', { fill: accent[0] })),
    ...[34, 126].flatMap((y) => [-14, 14].map((x) => ball([x, y, 6], 6, trim))),
  ],
  /** With its back to the left, and a dent to sit in. */
  beanbag: ({ main, trim }) => [
    heaped(
      card(
        [0, 0, 0],
        128,
        112,
        (ink) =>
          path(
            'M-56 -4C-78 -40 -62 -104 -30 -106C-4 -106 -4 -74 12 -62C44 -68 78 -36 58 -4C36 16 -34 16 -56 -4Z',
            {
              fill: ink.down(...main),
            },
          ) +
          oval(16, -46, 40, 15, { fill: main[2], opacity: 0.45 }) +
          path('M-30 -104Q-58 -60 -38 5M-24 -50Q-20 -20 -6 10M54 -42Q48 -16 40 5', {
            stroke: main[2],
            thick: 3,
            opacity: 0.6,
          }) +
          path('M-44 -84Q-38 -96 -28 -97', { stroke: '#fff', thick: 6, opacity: 0.5 }),
      ),
    ),
    block([-4, 44, 8], [34, 32, 12], trim, 6),
    prop('headphone', 34, 36, 10, 34),
  ],
  amp: ({ main, trim, accent }) => [
    block([0, 0, 0], [130, 120, 70], main, 8),
    block([0, 14, 36], [108, 78, 3], trim, 4),
    ...along(5, 96).map((x) => ball([x, 100, 37], 5, accent)),
    prop('guitar', 74, 0, 44, 170),
  ],
};
