import { along, type Builds, drum, prop } from '#tools/art/rooms/builds/kit';

export const builds: Builds = {
  /** A pot half out of the picture. */
  lavender: ({ trim }) => [
    drum([0, 0, 0], 34, 40, trim, 46),
    ...along(8, 110).map((x, i) => prop('hyacinth', x, 28 + (i % 3) * 8, 6, 62)),
  ],
};
