import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('treehouse', design, {
  spawnPoints: { plantA1: [-470, -18], plantA2: [470, -18] },
  // Among the bushes on both sides, which fade while Doravi trims the second ones.
  cleaningSpots: [
    [385, -175],
    [-365, -185],
  ],
  dirtInterval: 1500,
});
