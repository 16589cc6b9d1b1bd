import { partsOfWork } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('observatory', design, {
  story: partsOfWork('observatory', design, 'soupPot'),
});
