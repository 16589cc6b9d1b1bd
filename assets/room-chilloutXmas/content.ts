import { getAsset, make, type Node, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

/** A new fireplace burns at once. */
function fire(): { nodes: Node[] } {
  const [x0, y0] = spotOf(design, design.things['Fireplace']!);
  const [x, y] = spotOf(design, design.parts!['flame']!);
  const skeletonData = getAsset(SkeletonData, 'room-chilloutXmas/scene/fire');
  const flames = make(Skeleton, { skeletonData, defaultAnimation: 'idle' });
  return { nodes: [node({ name: 'fire', x: x - x0, y: y - y0, components: [flames] })] };
}

export const { room, places, figure } = designedRoom('chilloutXmas', design, {
  // Rudur is there while the room is being decorated, but not afterwards.
  people: { Rudur: { isRoomOwner: false } },
  moving: { Fireplace: fire },
});
