import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { movingPart } from '#assets/rooms/art/motion';

type Key = [time: number, value: number, ease?: 'sineInOut'];
const leaning = (length: number, ...angle: Key[]): AnimationFile => ({ length, bones: { part: { angle } } });

/** While not eating, the critic sways a little. */
const criticIdle = leaning(4, [0, 0, 'sineInOut'], [2, 1.6, 'sineInOut'], [4, 0]);

const lifted = (length: number, ...y: Key[]): AnimationFile => ({ length, bones: { part: { y } } });

export const skeletons: Record<string, SkeletonFile> = {
  'scene/critic-moving': movingPart('critic', {
    criticIdle,
    criticEatingStart: leaning(0.5, [0, 0, 'sineInOut'], [0.5, -3]),
    criticEatingIdle: leaning(1.8, [0, -3, 'sineInOut'], [0.9, -6, 'sineInOut'], [1.8, -3]),
    criticEatingEnd: leaning(0.5, [0, -3, 'sineInOut'], [0.5, 0]),
  }),
  'scene/fork-moving': movingPart('fork', {
    criticIdle: lifted(4, [0, 0]),
    criticEatingStart: lifted(0.5, [0, 0, 'sineInOut'], [0.5, 10]),
    criticEatingIdle: lifted(1.8, [0, 10, 'sineInOut'], [0.9, 42, 'sineInOut'], [1.8, 10]),
    criticEatingEnd: lifted(0.5, [0, 10, 'sineInOut'], [0.5, 0]),
  }),
};
