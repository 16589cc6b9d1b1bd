import { make, node } from '@quorvane/stage';
import { placeOn } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { skeletonAt } from '#assets/rooms/pieces';
import { CatCafeSceneMetaComponent } from '#scripts/meta/components/rooms/CatCafeSceneMetaComponent';
import { design } from './art/design';

/** The toy mouse, which the room's component finds by its name. */
function toy(variant: number) {
  // The old toys don't move.
  if (variant === 0) return { nodes: [] };
  const mouse = skeletonAt('room-catCafe/scene/toy');
  return { nodes: [node({ name: 'toySpine', ...placeOn(design, 'Toys', 'mouse'), components: [mouse] })] };
}

export const { room, places, figure } = designedRoom('catCafe', design, {
  moving: { Toys: toy },
  story: () => ({ components: [make(CatCafeSceneMetaComponent)] }),
});
