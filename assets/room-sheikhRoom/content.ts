import { awayFrom } from '#assets/rooms/characters';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

const away = awayFrom(113, 'sheikhRoom');

export const { room, places, figure } = designedRoom('sheikhRoom', design, {
  people: { Sheikh: away, Karima: away },
  // Where the flowers of two tasks appear.
  spawnPoints: { flowersC1: [-118, -64], flowersC2: [118, -64] },
});
