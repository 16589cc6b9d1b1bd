import type { SkeletonFile } from '@quorvane/stage';
import { jetSkeletons } from '#tools/art/rooms/kit/jet';

const water = jetSkeletons['scene/water']!;

export const skeletons: Record<string, SkeletonFile> = {
  'scene/water': { ...water, animations: { ...water.animations, start: water.animations['appear']! } },
};
