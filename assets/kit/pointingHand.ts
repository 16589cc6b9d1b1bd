import {
  getAsset,
  make,
  type Node,
  type NodeFields,
  node,
  Skeleton,
  SkeletonData,
  SpriteFrame,
} from '@quorvane/stage';

/** A hand that shows where to touch. Its animations are `tap`, and `stat` while it is moved. */
export function pointingHand(fields: NodeFields): Node {
  return node({ ...fields, components: [make(Skeleton, { skeletonData: handData() })] });
}

function handData(): SkeletonData | null {
  const hand = getAsset(SkeletonData, 'resources/ui/skeletons/hand');
  if (!hand) return null;
  const { tap, hold } = hand.file.animations;
  const frameAt = (path: string) => getAsset(SpriteFrame, `resources/${path}`);
  // The code of the lessons calls the animation `hold` "stat".
  return new SkeletonData({ ...hand.file, animations: { tap: tap!, stat: hold! } }, frameAt);
}
