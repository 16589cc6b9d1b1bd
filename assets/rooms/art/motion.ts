import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { DETAIL } from './design';

/** One of the room's `parts` that moves as a whole, at its own place. */
export const movingPart = (
  picture: string,
  animations: Record<string, AnimationFile>,
  blend: 'normal' | 'additive' = 'normal',
): SkeletonFile => ({
  bones: [{ name: 'part', scaleX: 1 / DETAIL.thing, scaleY: 1 / DETAIL.thing }],
  slots: [{ name: 'part', bone: 'part', picture: 'part', blend }],
  skins: { default: { part: { part: { frame: `scene/${picture}` } } } },
  animations,
});

/** Fire: it stretches, leans and never stands still. */
export const flicker: AnimationFile = {
  length: 1.1,
  bones: {
    part: {
      scaleY: [
        [0, 1, 'sineInOut'],
        [0.22, 1.13, 'sineInOut'],
        [0.45, 0.96, 'sineInOut'],
        [0.75, 1.18, 'sineInOut'],
        [1.1, 1],
      ],
      angle: [
        [0, -2, 'sineInOut'],
        [0.4, 3, 'sineInOut'],
        [0.8, -3, 'sineInOut'],
        [1.1, -2],
      ],
    },
  },
};

/** For things that hang in the air or swim: they drift slowly to and fro, up and down. */
export const hover: AnimationFile = {
  length: 5,
  calm: true,
  bones: {
    part: {
      x: [
        [0, 0, 'sineInOut'],
        [1.6, 9, 'sineInOut'],
        [3.4, -8, 'sineInOut'],
        [5, 0],
      ],
      y: [
        [0, 0, 'sineInOut'],
        [2.2, 10, 'sineInOut'],
        [5, 0],
      ],
    },
  },
};
