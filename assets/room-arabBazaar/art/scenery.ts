import type { SkeletonFile } from '@quorvane/stage';
import { movingPart } from '#assets/rooms/art/motion';

export const skeletons: Record<string, SkeletonFile> = {
  'scene/settled': movingPart('pigeons', {
    idle: {
      length: 3.2,
      calm: true,
      bones: {
        part: {
          x: [
            [0, 0, 'sineInOut'],
            [1.4, 7, 'sineInOut'],
            [2.2, 7, 'sineInOut'],
            [3.2, 0],
          ],
          y: [
            [0, 0, 'quadOut'],
            [0.2, 5, 'quadIn'],
            [0.4, 0],
            [1.4, 0, 'quadOut'],
            [1.6, 4, 'quadIn'],
            [1.8, 0],
            [3.2, 0],
          ],
        },
      },
    },
  }),
  /** The pigeons fly over the street and home again. They turn around at both ends. */
  'scene/flying': movingPart('flock', {
    idle: {
      length: 12,
      calm: true,
      bones: {
        part: {
          x: [
            [0, 0, 'sineInOut'],
            [5.8, -420, 'sineInOut'],
            [12, 0],
          ],
          y: [
            [0, 0, 'sineInOut'],
            [1.6, -26, 'sineInOut'],
            [3.4, 14, 'sineInOut'],
            [5.8, -18, 'sineInOut'],
            [8.4, 20, 'sineInOut'],
            [10.4, -10, 'sineInOut'],
            [12, 0],
          ],
          scaleX: [
            [0, 1],
            [5.6, 1, 'sineInOut'],
            [6, -1],
            [11.7, -1, 'sineInOut'],
            [12, 1],
          ],
        },
      },
    },
  }),
};
