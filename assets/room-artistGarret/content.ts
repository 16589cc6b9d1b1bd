import { changingParts } from '../rooms/changingParts';
import { designedRoom } from '../rooms/designedRoom';
import { design } from './art/design';

/** Tom paints during these tasks: each state of his picture replaces the one before. */
const canvas = changingParts('artistGarret', design, 'Easel', [
  { part: 'blank', until: 12 },
  { part: 'begun', from: 12, until: 18 },
  { part: 'continued', from: 18, until: 22 },
  { part: 'finished', from: 22 },
]);

export const { room, places, figure } = designedRoom('artistGarret', design, { moving: { Easel: canvas } });
