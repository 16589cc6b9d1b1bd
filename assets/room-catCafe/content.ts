import { getAsset, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import { designedRoom } from '#assets/rooms/designedRoom';
import { CatCafeSceneMetaComponent } from '#scripts/meta/components/rooms/CatCafeSceneMetaComponent';
import { design } from './art/design';

/** The toy mouse, which the room's component finds by its name. */
function toy(variant: number) {
  // The old toys don't move.
  if (variant === 0) return { nodes: [] };
  const [x0, y0] = spotOf(design, design.things['Toys']!);
  const [x, y] = spotOf(design, design.parts!['mouse']!);
  const mouse = make(Skeleton, { skeletonData: getAsset(SkeletonData, 'room-catCafe/scene/toy') });
  return { nodes: [node({ name: 'toySpine', x: x - x0, y: y - y0, components: [mouse] })] };
}

export const { room, places, figure } = designedRoom('catCafe', design, {
  moving: { Toys: toy },
  story: () => ({ components: [make(CatCafeSceneMetaComponent)] }),
});
