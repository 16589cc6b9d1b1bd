import type { SkeletonFile } from '@quorvane/stage';
import { movingPart } from './motion';

/** The beams of the disco ball. They seem to turn, as they are mirrored half of the time, and fade in between. */
export const beams = (): SkeletonFile =>
  movingPart(
    'beams',
    {
      idle: {
        length: 2.4,
        bones: {
          part: {
            scaleX: [
              [0, 0.7, 'sineInOut'],
              [0.6, 1.15, 'sineInOut'],
              [1.2, -0.7, 'sineInOut'],
              [1.8, -1.15, 'sineInOut'],
              [2.4, 0.7],
            ],
          },
        },
        slots: {
          part: {
            opacity: [
              [0, 210, 'sineInOut'],
              [0.6, 110, 'sineInOut'],
              [0.95, 0, 'sineInOut'],
              [1.2, 210, 'sineInOut'],
              [1.8, 110, 'sineInOut'],
              [2.15, 0, 'sineInOut'],
              [2.4, 210],
            ],
          },
        },
      },
    },
    'additive',
  );
