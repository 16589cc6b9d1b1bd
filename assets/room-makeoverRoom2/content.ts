import { designedRoom } from '#assets/rooms/designedRoom';
import { blinking, podium } from '#assets/rooms/makeover';
import { DORAVI, design } from './art/design';

export const { room, places, figure } = designedRoom('makeoverRoom2', design, {
  story: () => ({
    nodes: [blinking('makeoverRoom2', DORAVI)],
    components: podium('makeoverRoom2', design),
  }),
});
