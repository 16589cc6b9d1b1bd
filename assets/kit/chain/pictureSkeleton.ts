import { getAsset, type Keys, make, Skeleton, SkeletonData, SpriteFrame } from '@quorvane/stage';

interface Motion {
  /** Seconds. */
  length: number;
  scale?: Keys;
  angle?: Keys;
  opacity?: Keys;
}

/** A picture with a few named motions. */
export function pictureSkeleton(path: string, motions: Readonly<Record<string, Motion>>): Skeleton {
  const frame = `ui/${path}`;
  const frameAt = (address: string) => getAsset(SpriteFrame, `resources/${address}`);
  // Requested here, the picture is loaded together with the prefab.
  frameAt(frame);
  const animations = Object.entries(motions).map(([name, { length, scale, angle, opacity }]) => {
    const bones = { bone: { ...(scale && { scaleX: scale, scaleY: scale }), ...(angle && { angle }) } };
    return [name, { length, bones, slots: opacity ? { slot: { opacity } } : {} }];
  });
  const data = new SkeletonData(
    {
      bones: [{ name: 'bone' }],
      slots: [{ name: 'slot', bone: 'bone', picture: 'picture' }],
      skins: { default: { slot: { picture: { frame } } } },
      animations: Object.fromEntries(animations),
    },
    frameAt,
  );
  return make(Skeleton, { skeletonData: data });
}
