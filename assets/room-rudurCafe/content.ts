import { movingFromTask, partsOfWork, together } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('rudurCafe', design, {
  story: together(
    partsOfWork('rudurCafe', design, 'oldCurtains'),
    // In front of everybody who stands.
    movingFromTask('rudurCafe', design, 'steam', 16_900),
  ),
});
