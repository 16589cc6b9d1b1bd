import { rudurHair } from '#assets/rooms/art/hairstyles';
import type { Paint } from '#assets/rooms/art/paints';
import { along, type Builds, ball, block, card, drum, glow, prop } from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { wardrobe } from '#tools/art/rooms/builds/wardrobe';
import { disc, path } from '#tools/art/ui/draw';

const green: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];

export const builds: Builds = {
  ...wardrobe('Rudur', rudurHair),
  /** The edge of the roof, with chimneys and somebody else's cat. */
  parapet: ({ main, trim, accent }) => [
    block([0, 0, 0], [1400, 58, 26], main, 2),
    ...along(26, 1380).map((x, i) =>
      block([x, 8 + (i % 2) * 22, 13.5], [46, 18, 1.5], [main[0], main[0], main[1]], 2),
    ),
    block([0, 58, 2], [1420, 9, 38], trim, 3),
    ...[-420, 330].flatMap((x) => [
      block([x, 60, -18], [74, 120, 50], accent, 3),
      block([x, 178, -18], [86, 12, 60], trim, 2),
      ...[-18, 18].map((dx) => drum([x + dx, 190, -18], 11, 26, accent, 9)),
    ]),
    prop('black-cat', 176, 64, 6, 52),
    ...along(6, 900).map((x, i) => leaves(x + 60, 56, 10, 20, green, i % 2 ? ['#ff8f7a', '#ffdc7a'] : [], i)),
  ],
  paperLamps: ({ main, trim, accent }) => [
    card([0, -90, 0], 620, 90, () => {
      const spots = Array.from(
        { length: 9 },
        (_, i) => [-280 + i * 70, -62 + Math.sin((i / 8) * Math.PI) * 34] as const,
      );
      return (
        path(`M${spots.map(([x, y]) => `${x} ${y}`).join('L')}`, { stroke: trim[2], thick: 2.4 }) +
        spots
          .map(([x, y], i) => {
            const [light, base, deep] = [main, accent, trim][i % 3]!;
            return (
              disc(x, y + 20, 34, { fill: light, opacity: 0.2 }) +
              disc(x, y + 20, 17, { fill: base }) +
              path(
                `M${x - 15} ${y + 14}H${x + 15}M${x - 17} ${y + 21}H${x + 17}M${x - 14} ${y + 28}H${x + 14}`,
                { stroke: light, thick: 2 },
              ) +
              path(`M${x - 6} ${y + 3}H${x + 6}`, { stroke: deep, thick: 3 })
            );
          })
          .join('')
      );
    }),
  ],
  cloth: ({ main, accent }) => [drum([0, 30, 0], 66, 40, main, 58), drum([0, 70, 0], 59, 3, accent)],
  bareTable: ({ main, trim }) => [
    drum([0, 0, 0], 30, 5, trim),
    drum([0, 5, 0], 5, 60, trim),
    drum([0, 64, 0], 56, 6, main),
  ],
  dishes: ({ main }) =>
    [-30, 30].flatMap((x, i) => [
      drum([x, 0, 4], 17, 2, ['#ffffff', '#f8f0e6', '#d8c8b8']),
      drum([x, 2, 4], 10, 1, main),
      prop(i ? 'sushi' : 'dumpling', x, 1, 8, 22),
    ]),
  flowerPot: ({ main, trim }) => [
    drum([0, 0, 0], 8, 13, trim, 11),
    ...[-8, 2, 9].map((x, i) => prop(['sunflower', 'tulip', 'hibiscus'][i]!, x, 8 + (i % 2) * 6, i, 25)),
    ball([0, 8, 0], 5, main),
  ],
  cake: ({ main, accent }) => [
    drum([0, 0, 0], 26, 3, accent),
    drum([0, 3, 0], 22, 15, main),
    drum([0, 18, 0], 22, 4, ['#ffffff', '#fff3ea', '#ecd2c4']),
    ...along(5, 36).flatMap((x) => [
      drum([x, 22, 0], 1.6, 11, accent),
      ball([x, 33, 0], 2.2, ['#fff6cf', '#ffdf86', '#f5a94a'], 1.6),
    ]),
    glow([0, 36, 4], 52),
  ],
  telescope: ({ main, trim }) => [
    ...[-22, 0, 22].map((x) =>
      card([0, 0, x / 6], 70, 100, () => path(`M${x} 0L0 -92`, { stroke: trim[1], thick: 6 })),
    ),
    card(
      [0, 84, 8],
      110,
      60,
      (ink) =>
        path('M-44 6L-48 -8L44 -46L52 -28Z', { fill: ink.down(...main) }) +
        path('M16 -36L22 -16', { stroke: trim[0], thick: 6 }),
    ),
  ],
  herbs: ({ main, trim }) => [
    block([0, 0, 0], [170, 66, 60], main, 5),
    block([0, 62, 0], [178, 9, 66], trim, 3),
    ...[-56, -18, 22, 58].map((x, i) =>
      leaves(
        x,
        58,
        8,
        44 + (i % 2) * 12,
        green,
        i % 2 ? ['#f2705f', '#f2705f', '#ff9f8a'] : ['#ffffff'],
        i + 2,
      ),
    ),
  ],
};
