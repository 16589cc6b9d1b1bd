import type { SkeletonFile } from '@quorvane/stage';
import { beams } from '#assets/rooms/art/partyMotion';
import { djFigure, djPictures } from '#tools/art/people/dj';

export const pictures = djPictures;
export const skeletons: Record<string, SkeletonFile> = {
  'scene/dj': djFigure,
  'scene/turning-beams': beams(),
};
