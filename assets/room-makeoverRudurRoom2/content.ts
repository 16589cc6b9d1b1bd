import { designedRoom } from '#assets/rooms/designedRoom';
import { blinking, podium } from '#assets/rooms/makeover';
import { design, RUDUR } from './art/design';

export const { room, places, figure } = designedRoom('makeoverRudurRoom2', design, {
  story: () => ({
    nodes: [blinking('makeoverRudurRoom2', RUDUR)],
    components: podium('makeoverRudurRoom2', design),
  }),
});
