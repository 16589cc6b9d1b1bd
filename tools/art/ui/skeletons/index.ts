import type { SkeletonFile } from '@quorvane/stage';
import { burstSkeletons } from './bursts';
import { puppetSkeletons } from './puppets';

/** Moving things of the board, by their name under `ui/skeletons/`. */
export const uiSkeletons: Readonly<Record<string, SkeletonFile>> = { ...burstSkeletons, ...puppetSkeletons };
