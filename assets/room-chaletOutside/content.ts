import { changingParts, partsOfWork } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

const logs = changingParts('chaletOutside', design, 'Woodshed', [{ part: 'logs', fromTask: 23 }]);

export const { room, places, figure } = designedRoom('chaletOutside', design, {
  moving: { Woodshed: logs },
  story: partsOfWork('chaletOutside', design, 'roofSnow'),
});
