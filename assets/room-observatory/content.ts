import { changingParts } from '../rooms/changingParts';
import { designedRoom } from '../rooms/designedRoom';
import { design } from './art/design';

const TAKE_OUT_TRASH = 2;

export const { room, places, figure } = designedRoom('observatory', design, {
  moving: {
    Telescope: changingParts('observatory', design, 'Telescope', [
      { part: 'soupPot', untilTask: TAKE_OUT_TRASH },
    ]),
  },
});
