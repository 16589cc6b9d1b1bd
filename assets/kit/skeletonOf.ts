import { getAsset, make, Skeleton, SkeletonData, type SkeletonFile, SpriteFrame } from '@quorvane/stage';

const frameAt = (path: string): SpriteFrame | null => getAsset(SpriteFrame, `resources/${path}`);

/**
 * A skeleton that is written in code. Its pictures are looked up now, so that they are loaded together with the
 * prefab.
 */
export function skeletonOf(file: SkeletonFile, defaultAnimation = ''): Skeleton {
  for (const skin of Object.values(file.skins ?? {}))
    for (const slot of Object.values(skin))
      for (const [name, { frame = name }] of Object.entries(slot)) frameAt(frame);
  return make(Skeleton, { skeletonData: new SkeletonData(file, frameAt), defaultAnimation });
}
