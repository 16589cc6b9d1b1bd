import type { SkeletonFile } from '@quorvane/stage';
import { hover, movingPart } from '#assets/rooms/art/motion';

export const skeletons: Record<string, SkeletonFile> = { 'scene/swell': movingPart('sea', { idle: hover }) };
