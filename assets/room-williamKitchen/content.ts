import { getAsset, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

/** Every oven has its mouth in the same place. */
function fire(variant: number) {
  // No fire burns in the old oven.
  if (variant === 0) return { nodes: [] };
  const [x0, y0] = spotOf(design, design.things['PizzaOven']!);
  const [x, y] = spotOf(design, design.parts!['flame']!);
  const skeletonData = getAsset(SkeletonData, 'room-williamKitchen/scene/fire');
  const flame = make(Skeleton, { skeletonData, defaultAnimation: 'idle' });
  return { nodes: [node({ name: 'fire', x: x - x0, y: y - y0, components: [flame] })] };
}

export const { room, places, figure } = designedRoom('williamKitchen', design, {
  moving: { PizzaOven: fire },
});
