import { changingParts, partsOfWork } from '../rooms/changingParts';
import { designedRoom } from '../rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('recordingStudio', design, {
  story: partsOfWork('recordingStudio', design, 'eggBoxes'),
  moving: {
    Carpet: changingParts('recordingStudio', design, 'Carpet', [{ part: 'cables', untilTask: 16 }]),
  },
});
