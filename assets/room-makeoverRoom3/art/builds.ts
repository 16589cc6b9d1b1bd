import { doraviHair } from '#assets/rooms/art/hairstyles';
import { along, type Builds, ball, block, card, drum, glow, prop } from '#tools/art/rooms/builds/kit';
import { wardrobe } from '#tools/art/rooms/builds/wardrobe';
import { opening } from '#tools/art/rooms/builds/windows';
import { disc, path } from '#tools/art/ui/draw';

const GLASS = { view: 'night', width: 420, height: 176 } as const;

export const builds: Builds = {
  ...wardrobe('Doravi', doraviHair),
  /** The view over the whole town. */
  panorama: ({ main, trim }) => [
    opening(GLASS),
    // Bars at the left edge of each pane but the first.
    ...along(4, GLASS.width)
      .slice(1)
      .map((x) => block([x - GLASS.width / 8, 0, 4], [6, GLASS.height, 4], main, 1)),
    ...[0, GLASS.height].map((y) => block([0, y - 4, 5], [GLASS.width + 18, 9, 10], trim, 2)),
    ...[-1, 1].map((side) => block([side * (GLASS.width / 2 + 4), 0, 5], [9, GLASS.height, 8], trim, 2)),
    ...[-1, 1].flatMap((side) =>
      [0, 1, 2].map((i) =>
        block(
          [side * (GLASS.width / 2 + 24 - i * 15), -10, 12],
          [17, GLASS.height + 14, 9],
          i % 2 ? main : trim,
          5,
        ),
      ),
    ),
  ],
  gift: ({ main, trim }) => [
    block([0, 0, 0], [30, 24, 26], main, 3),
    block([0, 0, 13.4], [6, 24, 0.6], trim, 0.3),
    prop('ribbon', 0, 20, 6, 22),
  ],
  tapeMeasure: ({ main, accent }) => [
    drum([0, 0, 0], 15, 11, accent),
    drum([0, 11, 0], 6, 2, main),
    card(
      [0, 0, 16],
      80,
      20,
      () =>
        path('M-14 -5Q14 -16 34 -5T64 -6', { stroke: main[1], thick: 7 }) +
        along(9, 60)
          .map((x) => path(`M${x + 26} -12v5`, { stroke: '#5a3015', thick: 1.4 }))
          .join(''),
    ),
    prop('red-heart', -22, 4, 6, 18),
  ],
  garland: ({ main, trim }) => [
    card([0, -70, 0], 520, 70, () => {
      const spots = Array.from(
        { length: 27 },
        (_, i) => [-260 + i * 20, -52 + Math.sin(((i % 9) / 9) * Math.PI) * 26] as const,
      );
      return (
        path(`M${spots.map(([x, y]) => `${x} ${y}`).join('L')}`, { stroke: trim[2], thick: 2 }) +
        spots
          .map(
            ([x, y], i) =>
              disc(x, y + 6, 13, { fill: main[0], opacity: 0.3 }) +
              disc(x, y + 6, 5, { fill: i % 2 ? main[0] : trim[0] }),
          )
          .join('')
      );
    }),
  ],
  violin: ({ trim }) => [
    drum([0, 0, 0], 24, 6, trim),
    drum([0, 6, 0], 3, 30, trim),
    prop('violin', 0, 30, 4, 96),
  ],
  bouquet: ({ main }) => [
    drum([0, 0, 0], 6, 18, main, 9),
    ...[-8, 0, 8].map((x, i) => prop('rose', x, 12 + (i % 2) * 5, i, 28)),
  ],
  palm: ({ main, trim }) => [
    drum([0, 0, 0], 34, 66, trim, 44),
    card([0, 60, 0], 260, 200, () =>
      [-150, -110, -78, -48, -12, 20]
        .map((angle, i) =>
          path('M0 0Q60 -34 130 -6Q70 -8 0 0Z', { fill: main[i % 3]!, move: `rotate(${angle})` }),
        )
        .join(''),
    ),
    ball([0, 60, 6], 12, main),
    glow([0, 20, 20], 60, '#ffcf8a'),
  ],
};
