import { movingFromTask } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

const TRY_WHEEL = 27;

export const { room, places, figure } = designedRoom('brooksStudio', design, {
  // From the task in which the potter's wheel is tried out, it never stops turning. The pot is in `frontLayer1`,
  // and so in front of all people and movable furniture.
  story: movingFromTask('brooksStudio', design, 'pot', 17_000, { skeleton: 'turning', fromTask: TRY_WHEEL }),
});
