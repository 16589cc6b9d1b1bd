import { changingParts } from '../rooms/changingParts';
import { designedRoom } from '../rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('surferBedroom', design, {
  // In front of the doorway, which has the same place.
  moving: {
    Terrace: changingParts('surferBedroom', design, 'Terrace', [{ part: 'curtains', fromTask: 14 }]),
  },
});
