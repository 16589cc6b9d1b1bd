import { changingParts, partsOfWork } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('kindergarten', design, {
  story: partsOfWork('kindergarten', design, 'oldBlinds'),
  moving: {
    Rack: changingParts('kindergarten', design, 'Rack', [{ part: 'books', fromTask: 18 }]),
    Lockers: changingParts('kindergarten', design, 'Lockers', [{ part: 'names', fromTask: 27 }]),
  },
});
