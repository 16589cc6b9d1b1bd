import type { SkeletonFile } from '@quorvane/stage';
import { djFigure, djPictures } from '#tools/art/people/dj';
import { beams } from '../../rooms/art/partyMotion';

export const pictures = djPictures;
export const skeletons: Record<string, SkeletonFile> = { 'scene/dj': djFigure, 'scene/beams': beams() };
