import { node } from '@quorvane/stage';
import { placeOn } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { skeletonAt } from '#assets/rooms/pieces';
import { design } from './art/design';

/** Every oven has its mouth in the same place. */
function fire(variant: number) {
  // No fire burns in the old oven.
  if (variant === 0) return { nodes: [] };
  const flame = skeletonAt('room-williamKitchen/scene/fire', 'idle');
  return { nodes: [node({ name: 'fire', ...placeOn(design, 'PizzaOven', 'flame'), components: [flame] })] };
}

export const { room, places, figure } = designedRoom('williamKitchen', design, {
  moving: { PizzaOven: fire },
});
