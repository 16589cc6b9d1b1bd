import { movingFromTask } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('fitnessRoom', design, {
  // The breeze is in front of what is on the wall, and behind everybody who stands.
  story: movingFromTask('fitnessRoom', design, 'breeze', 9300),
});
