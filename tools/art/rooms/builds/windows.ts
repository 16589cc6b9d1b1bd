import type { View } from '#assets/rooms/art/design';
import type { Paint } from '#assets/rooms/art/paints';
import type { Ink } from '../../ui/draw';
import { pane, viewScale } from '../kit/views';
import { along, type Build, block, card, drum, type Solid } from './kit';
import { leaves } from './outdoors';

interface Glass {
  view: View;
  width: number;
  height: number;
}

const green: Paint = ['#b8e06a', '#7dbb45', '#4b8a3a'];

/**
 * The view outside through a hole of this size. `draw` can cut it to a shape or put something in front. Views
 * reach 760 units to each side. `spread` makes the picture large enough for the whole view, as resvg crashes
 * on a group with opacity, clip or filter that lies completely outside of a picture.
 */
export const opening = (
  { view, width, height }: Glass,
  draw: (ink: Ink, outside: string) => string = (_, outside) => outside,
  isArched = false,
): Solid => ({
  ...card([0, 0, 2], width, height, (ink) => draw(ink, pane(ink, view, width, height, isArched))),
  spread: viewScale(width) * 760,
  isFresh: true,
});

const frame = ({ width, height }: Glass, paint: Paint, thick = 7): Solid[] => [
  block([0, height - thick / 2, 3], [width + 2 * thick, thick, 5], paint, 1),
  ...[-1, 1].map((side) => block([(side * (width + thick)) / 2, 0, 3], [thick, height, 5], paint, 1)),
  block([0, -5, 6], [width + 26, 6, 12], paint, 1.5),
];

/** Windows that the player can choose. The room sets their size and the view outside. */
export const window = {
  bars:
    (glass: Glass, columns = 3, rows = 3): Build =>
    ({ main }) => [
      opening(glass),
      // A bar at the left edge of each column except the first, and at the lower edge of each row likewise.
      ...along(columns, glass.width)
        .slice(1)
        .map((x) => block([x - glass.width / columns / 2, 0, 4], [2.6, glass.height, 2], main, 0.5)),
      ...along(rows, glass.height)
        .slice(1)
        .map((y) =>
          block([0, glass.height / 2 + y - glass.height / rows / 2, 4], [glass.width, 2.6, 2], main, 0.5),
        ),
      ...frame(glass, main),
    ],
  /** Shutters at its sides, flowers on its sill. */
  shutters:
    (glass: Glass): Build =>
    ({ main, trim, accent, isOld }) => {
      const { width, height } = glass;
      return [
        opening(glass),
        block([0, 0, 4], [4, height, 2], main, 0.5),
        ...frame(glass, main),
        ...[-1, 1].flatMap((side) => {
          const x = side * (width * 0.72 + 10);
          return [
            block([x, 0, 4], [width * 0.4, height, 4], trim, 1.5),
            ...along(Math.round(height / 12), height - 10).map((y) =>
              block([x, height / 2 + y - 3, 7], [width * 0.4 - 8, 5, 1], [trim[0], trim[0], trim[1]], 0.5),
            ),
          ];
        }),
        block([0, -4, 14], [width, 15, 13], accent, 2),
        ...(isOld
          ? []
          : along(Math.round(width / 20), width - 10).map((x, i) =>
              leaves(x, 6, 16, 12, green, ['#ff8f7a', '#fff3c0'], i),
            )),
      ];
    },
  arched:
    (glass: Glass): Build =>
    ({ main, trim }) => {
      const { width, height } = glass;
      const radius = width / 2;
      const ring = (thick: number, paint: Paint, z: number): Solid =>
        card([0, 0, z], width, height, (ink) => {
          const d = `M${-radius} 0V${-height + radius}A${radius} ${radius} 0 0 1 ${radius} ${-height + radius}V0`;
          return `<path d="${d}" fill="none" stroke="${ink.down(...paint)}" stroke-width="${thick}"/>`;
        });
      return [
        opening(glass, undefined, true),
        ring(13, main, 3),
        ring(4, trim, 4),
        block([0, 0, 4], [4, height - 3, 2], main, 0.5),
        block([0, height - radius - 2, 4], [width, 4, 2], main, 0.5),
        block([0, -5, 6], [width + 26, 6, 12], main, 1.5),
        drum([0, height - 8, 5], 6, 12, trim, 8),
      ];
    },
};
