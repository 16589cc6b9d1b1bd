import { movingFromTask } from '../rooms/changingParts';
import { designedRoom } from '../rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('rudurCafe', design, {
  // In front of everybody who stands.
  story: movingFromTask('rudurCafe', design, 'steam', 16_900),
});
