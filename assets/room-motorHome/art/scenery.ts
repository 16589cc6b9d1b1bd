import type { SkeletonFile } from '@quorvane/stage';
import { flicker, movingPart } from '#assets/rooms/art/motion';

export const skeletons: Record<string, SkeletonFile> = {
  'scene/fire': movingPart('flame', { idle: flicker }),
};
