import { partsOfWork } from '../rooms/changingParts';
import { designedRoom } from '../rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('musicBar', design, {
  // Left behind on the old stage, so they lie on it.
  story: partsOfWork('musicBar', design, 'oldBass', 'oldAmps'),
});
