import {
  getAsset,
  make,
  type Node,
  node,
  Skeleton,
  SkeletonData,
  Sprite,
  SpriteFrame,
} from '@quorvane/stage';
import { SpineEntityViewComponent } from '#scripts/merge-game/presentation/items/effects';

/** A picture of the dice boards by its short address, such as "autumn/island". */
export const boardPicture = (path: string): Sprite =>
  make(Sprite, { spriteFrame: getAsset(SpriteFrame, `resources/board-game/${path}`) });

/** Without a skeleton, the node waits to be given one. */
export function spineView(name: string, skeleton?: string): Node {
  const skeletonData = skeleton ? getAsset(SkeletonData, `resources/board-game/spines/${skeleton}`) : null;
  const _spine = make(Skeleton, { skeletonData });
  return node({ name, components: [_spine, make(SpineEntityViewComponent, { _spine })] });
}
