import { changingParts } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

/** Tom paints during these tasks: each state of his picture replaces the one before. */
const canvas = changingParts('artistGarret', design, 'Easel', [
  { part: 'blank', untilTask: 12 },
  { part: 'begun', fromTask: 12, untilTask: 18 },
  { part: 'continued', fromTask: 18, untilTask: 22 },
  { part: 'finished', fromTask: 22 },
]);

export const { room, places, figure } = designedRoom('artistGarret', design, { moving: { Easel: canvas } });
