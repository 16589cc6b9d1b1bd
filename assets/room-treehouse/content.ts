import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('treehouse', design, {
  spawnPoints: { plantA1: [-470, -18], plantA2: [470, -18] },
  // Below the picture's edge, so that those who trim the leaves are seen close up, from the waist up.
  cleaningSpots: [
    [-330, -440],
    [330, -440],
  ],
});
