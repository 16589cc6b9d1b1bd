import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { movingPart } from '#assets/rooms/art/motion';

/** Swings from one angle to the next. */
const swing = (...angles: readonly [seconds: number, degrees: number][]): AnimationFile => ({
  length: angles.at(-1)![0],
  bones: { part: { angle: angles.map(([at, angle]) => [at, angle, 'sineInOut']) } },
});

export const skeletons: Record<string, SkeletonFile> = {
  // After it breaks, the bell hangs by one hook.
  'scene/old-bell': movingPart('cracked', {
    oldBroke: swing([0, 0], [0.3, 26], [0.6, -30], [0.9, 52], [1.3, 30], [1.7, 42]),
    oldIdle: swing([0, 42], [1.6, 38], [3.2, 42]),
  }),
  'scene/new-bell': movingPart('ringing', {
    new: swing([0, 0], [0.5, 24], [1, -24], [1.5, 18], [2, -12], [2.5, 6], [2.9, 0]),
  }),
};
