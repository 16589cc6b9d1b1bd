import type { SkeletonFile } from '@quorvane/stage';
import { movingPart } from '#assets/rooms/art/motion';

/** The toy mouse jumps to and fro, as if a cat played with it. */
export const skeletons: Record<string, SkeletonFile> = {
  'scene/toy': movingPart('mouse', {
    playStart: {
      length: 1.8,
      bones: {
        part: {
          x: [
            [0, 0, 'sineInOut'],
            [0.4, -26, 'sineInOut'],
            [0.9, 20, 'sineInOut'],
            [1.3, -10, 'sineInOut'],
            [1.8, 0],
          ],
          y: [
            [0, 0, 'sineInOut'],
            [0.2, 12, 'sineInOut'],
            [0.4, 0, 'sineInOut'],
            [0.65, 16, 'sineInOut'],
            [0.9, 0],
          ],
          angle: [
            [0, 0, 'sineInOut'],
            [0.4, 10, 'sineInOut'],
            [0.9, -12, 'sineInOut'],
            [1.8, 0],
          ],
        },
      },
    },
  }),
};
