import { partsOfWork } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('robinRoom', design, {
  story: partsOfWork('robinRoom', design, 'broken'),
});
