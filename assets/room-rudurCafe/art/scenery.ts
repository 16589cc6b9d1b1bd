import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { movingPart } from '#assets/rooms/art/motion';

/** The steam of fresh coffee. */
const rising: AnimationFile = {
  length: 2.4,
  bones: {
    part: {
      scaleY: [
        [0, 0.9, 'sineInOut'],
        [1.2, 1.25, 'sineInOut'],
        [2.4, 0.9],
      ],
      angle: [
        [0, -3, 'sineInOut'],
        [0.8, 4, 'sineInOut'],
        [1.6, -4, 'sineInOut'],
        [2.4, -3],
      ],
    },
  },
};

export const skeletons: Record<string, SkeletonFile> = {
  'scene/moving-steam': movingPart('steam', { idle: rising }),
};
