import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { movingPart } from '#assets/rooms/art/motion';

/** The ribbons at the air conditioner flutter. */
const blowing: AnimationFile = {
  length: 1.4,
  bones: {
    part: {
      scaleY: [
        [0, 1, 'sineInOut'],
        [0.4, 0.86, 'sineInOut'],
        [0.8, 1.06, 'sineInOut'],
        [1.4, 1],
      ],
      angle: [
        [0, -4, 'sineInOut'],
        [0.5, 5, 'sineInOut'],
        [1, -2, 'sineInOut'],
        [1.4, -4],
      ],
    },
  },
};

export const skeletons: Record<string, SkeletonFile> = {
  'scene/moving-breeze': movingPart('breeze', { idle: blowing }),
};
