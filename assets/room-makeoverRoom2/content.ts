import { designedRoom } from '#assets/rooms/designedRoom';
import { blinking, podium } from '#assets/rooms/makeover';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('makeoverRoom2', design, {
  moving: { Makeup: blinking('makeoverRoom2') },
  story: () => ({ components: podium('makeoverRoom2', design) }),
});
