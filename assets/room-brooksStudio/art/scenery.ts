import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { movingPart } from '#assets/rooms/art/motion';

/** Soft clay under wet hands: it sways as it turns. */
const turn: AnimationFile = {
  length: 0.8,
  bones: {
    part: {
      scaleX: [
        [0, 1, 'sineInOut'],
        [0.2, 0.94, 'sineInOut'],
        [0.4, 1, 'sineInOut'],
        [0.6, 1.06, 'sineInOut'],
        [0.8, 1],
      ],
      angle: [
        [0, 0, 'sineInOut'],
        [0.2, 1.6, 'sineInOut'],
        [0.6, -1.6, 'sineInOut'],
        [0.8, 0],
      ],
    },
  },
};

export const skeletons: Record<string, SkeletonFile> = { 'scene/turning': movingPart('pot', { idle: turn }) };
