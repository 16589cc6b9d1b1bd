import { node } from '@quorvane/stage';
import { placeOn } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { skeletonAt } from '#assets/rooms/pieces';
import { design } from './art/design';

/** A new fireplace burns at once. */
function fire() {
  const flames = skeletonAt('room-chilloutXmas/scene/fire', 'idle');
  return { nodes: [node({ name: 'fire', ...placeOn(design, 'Fireplace', 'flame'), components: [flames] })] };
}

export const { room, places, figure } = designedRoom('chilloutXmas', design, {
  // Rudur is there while the room is being decorated, but not afterwards.
  people: { Rudur: { isRoomOwner: false } },
  moving: { Fireplace: fire },
});
