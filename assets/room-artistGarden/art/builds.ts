import { along, type Builds, card, drum, prop } from '#tools/art/rooms/builds/kit';
import { path } from '#tools/art/ui/draw';

export const builds: Builds = {
  /** A pot half out of the picture. */
  lavender: ({ trim }) => [
    drum([0, 0, 0], 34, 40, trim, 46),
    ...along(8, 110).map((x, i) => prop('hyacinth', x, 28 + (i % 3) * 8, 6, 62)),
  ],
  /** A hole in the lawn, and the earth from it. */
  pit: ({ main }) => [
    drum([0, 0, 0], 52, 0.5, main),
    drum([0, 0.5, 3], 45, 0.5, ['#4a3022', '#3b261b', '#2b1a12']),
    card([-52, 0, -26], 90, 30, (ink) =>
      path('M-46 0Q-24 -6 -12 -20Q2 -32 14 -18Q26 -6 46 0Q0 9 -46 0Z', { fill: ink.down(main[0], main[1]) }),
    ),
  ],
};
