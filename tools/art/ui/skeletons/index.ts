import type { SkeletonFile } from '@quorvane/stage';
import { burstSkeletons } from './bursts';
import { loaderCat } from './loaderCat';
import { puppetSkeletons } from './puppets';

/** Moving things of board and windows, by their name under `ui/skeletons/`. */
export const uiSkeletons: Readonly<Record<string, SkeletonFile>> = {
  ...burstSkeletons,
  ...puppetSkeletons,
  loaderCat,
};
