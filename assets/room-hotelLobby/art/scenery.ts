import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { movingPart } from '#assets/rooms/art/motion';
import { type Picture, path, picture } from '#tools/art/ui/draw';

/** Birds cross the window in 20 seconds, and stay out of sight for the next 6. */
const crossing: AnimationFile = {
  length: 26,
  bones: {
    part: {
      x: [
        [0, 200],
        [20, -200],
        [26, -200],
      ],
      y: [
        [0, 0, 'sineInOut'],
        [5, 14, 'sineInOut'],
        [10, -4, 'sineInOut'],
        [15, 12, 'sineInOut'],
        [20, 0],
      ],
    },
  },
};

export const skeletons: Record<string, SkeletonFile> = {
  'scene/flock': movingPart('birds', { animation: crossing }),
};

/** Afternoon light that reaches over the armchairs to the desk. */
export const pictures = (): Record<string, Picture> => ({
  'scene/sun': picture(320, 180, () =>
    ['M66 40H88L178 152H126Z', 'M92 40H114L236 152H186Z', 'M118 40H140L292 152H244Z']
      .map((d) => path(d, { fill: '#fff1b8', opacity: 0.17 }))
      .join(''),
  ),
});
