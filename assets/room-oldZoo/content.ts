import { changingParts } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('oldZoo', design, {
  moving: {
    Bowl2: changingParts('oldZoo', design, 'Bowl2', [
      { part: 'leaves', untilTask: 17 },
      { part: 'grain', fromTask: 18 },
    ]),
    Bamboo: changingParts('oldZoo', design, 'Bamboo', [{ part: 'sprouts', fromTask: 24 }]),
  },
});
