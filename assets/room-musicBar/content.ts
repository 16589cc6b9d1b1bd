import { partsOfWork } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('musicBar', design, {
  // These lie on the old stage. As `fixed` things of the design, they would be behind it.
  story: partsOfWork('musicBar', design, 'oldBass', 'oldAmps'),
});
