import { changingParts } from '../rooms/changingParts';
import { designedRoom } from '../rooms/designedRoom';
import { design } from './art/design';

const water = changingParts('surferTerrace', design, 'Pool', [{ part: 'water', fromTask: 7 }]);

export const { room, places, figure } = designedRoom('surferTerrace', design, { moving: { Pool: water } });
