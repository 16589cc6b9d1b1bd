import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('sheikhRoom', design, {
  // Where the flowers of two tasks appear.
  spawnPoints: { flowersC1: [-118, -64], flowersC2: [118, -64] },
});
