import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { movingPart } from '#assets/rooms/art/motion';

/** The firework rises, opens and fades. */
const firework: AnimationFile = {
  length: 1.6,
  bones: {
    part: {
      y: [
        [0, -170, 'quadOut'],
        [0.45, 0],
        [1.6, -24],
      ],
      scaleX: [
        [0, 0.06],
        [0.45, 0.08, 'quadOut'],
        [0.9, 1],
        [1.6, 1.12],
      ],
      scaleY: [
        [0, 0.12],
        [0.45, 0.08, 'quadOut'],
        [0.9, 1],
        [1.6, 1.12],
      ],
    },
  },
  slots: {
    part: {
      opacity: [
        [0, 255],
        [1, 255],
        [1.6, 0],
      ],
    },
  },
};

export const skeletons: Record<string, SkeletonFile> = Object.fromEntries(
  ['gold', 'rose', 'blue'].map((name) => [
    `scene/rocket-${name}`,
    movingPart(`burst-${name}`, { firework }, 'additive'),
  ]),
);
