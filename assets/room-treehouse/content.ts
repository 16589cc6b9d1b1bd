import { designedRoom } from '../rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('treehouse', design, {
  spawnPoints: { plantA1: [-470, -18], plantA2: [470, -18] },
  // Whoever trims the leaves there is seen from close by, and only from the waist up.
  cleaningSpots: [
    [-330, -440],
    [330, -440],
  ],
});
