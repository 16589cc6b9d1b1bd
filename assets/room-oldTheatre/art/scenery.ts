import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { movingPart } from '#assets/rooms/art/motion';
import { box, type Picture, picture } from '#tools/art/ui/draw';

const swinging: AnimationFile = {
  length: 3,
  bones: {
    part: {
      angle: [
        [0, -6, 'sineInOut'],
        [1.5, 6, 'sineInOut'],
        [3, -6],
      ],
    },
  },
};

/** Diego falls from above the stage, head first, as far as his rope reaches. */
const falling: AnimationFile = {
  length: 1.4,
  bones: {
    part: {
      y: [
        [0, 330, 'bounceOut'],
        [1.1, 0],
      ],
      angle: [
        [0, 24, 'sineInOut'],
        [0.7, -16, 'sineInOut'],
        [1.4, -6],
      ],
    },
  },
};

export const skeletons: Record<string, SkeletonFile> = {
  'scene/falling-diego': movingPart('diego', { theaterStart: falling, theaterIdle: swinging }),
};

export const pictures = (): Record<string, Picture> => ({
  // Covers the whole room while the lights are out.
  'scene/dark': picture(64, 36, () => box(0, 0, 64, 36, 0, { fill: '#0c0818', opacity: 0.82 })),
});
