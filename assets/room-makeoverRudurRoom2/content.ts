import { designedRoom } from '#assets/rooms/designedRoom';
import { blinking, podium } from '#assets/rooms/makeover';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('makeoverRudurRoom2', design, {
  moving: { Makeup: blinking('makeoverRudurRoom2') },
  story: () => ({ components: podium('makeoverRudurRoom2', design) }),
});
