import { along, type Builds, block } from '#tools/art/rooms/builds/kit';

export const builds: Builds = {
  bunting: ({ main, trim, accent }) => [
    block([0, -14, 0], [280, 1.5, 1], trim),
    ...along(9, 270).map((x, i) =>
      block([x, -34 - (4 - Math.abs(i - 4)) * 1.5, 0], [20, 20, 1], [main, accent, trim][i % 3]!, 4),
    ),
  ],
};
