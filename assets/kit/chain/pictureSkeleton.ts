import type { Keys, Skeleton } from '@quorvane/stage';
import { skeletonOf } from '../skeletonOf';

interface Motion {
  /** Seconds. */
  length: number;
  scale?: Keys;
  angle?: Keys;
  opacity?: Keys;
}

/** A picture with a few named motions. */
export function pictureSkeleton(path: string, motions: Readonly<Record<string, Motion>>): Skeleton {
  const animations = Object.entries(motions).map(([name, { length, scale, angle, opacity }]) => {
    const bones = { bone: { ...(scale && { scaleX: scale, scaleY: scale }), ...(angle && { angle }) } };
    return [name, { length, bones, slots: opacity ? { slot: { opacity } } : {} }];
  });
  return skeletonOf({
    bones: [{ name: 'bone' }],
    slots: [{ name: 'slot', bone: 'bone', picture: 'picture' }],
    skins: { default: { slot: { picture: { frame: `ui/${path}` } } } },
    animations: Object.fromEntries(animations),
  });
}
