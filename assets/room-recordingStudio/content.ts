import { changingParts, partsOfWork } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('recordingStudio', design, {
  story: partsOfWork('recordingStudio', design, 'eggBoxes'),
  moving: {
    Carpet: changingParts('recordingStudio', design, 'Carpet', [{ part: 'cables', untilTask: 16 }]),
  },
});
