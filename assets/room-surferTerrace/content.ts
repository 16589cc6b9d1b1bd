import { changingParts } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

const water = changingParts('surferTerrace', design, 'Pool', [{ part: 'water', fromTask: 7 }]);

export const { room, places, figure } = designedRoom('surferTerrace', design, { moving: { Pool: water } });
