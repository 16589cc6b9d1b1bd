import { changingParts } from '../rooms/changingParts';
import { designedRoom } from '../rooms/designedRoom';
import { design } from './art/design';

/** Things that were left on the stage: they lie on it, not behind it. */
const leftOnStage = changingParts('musicBar', design, 'StageFloor', [
  { part: 'oldBass', untilTask: 11 },
  { part: 'oldAmps', untilTask: 12 },
]);

export const { room, places, figure } = designedRoom('musicBar', design, {
  moving: { StageFloor: leftOnStage },
});
