import { changingParts } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('surferBedroom', design, {
  // The curtains are a part of the terrace, as it is drawn in front of the doorway.
  moving: {
    Terrace: changingParts('surferBedroom', design, 'Terrace', [{ part: 'curtains', fromTask: 14 }]),
  },
});
