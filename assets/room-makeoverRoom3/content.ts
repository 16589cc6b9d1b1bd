import { designedRoom } from '#assets/rooms/designedRoom';
import { blinking } from '#assets/rooms/makeover';
import { DORAVI, design } from './art/design';

export const { room, places, figure } = designedRoom('makeoverRoom3', design, {
  story: () => ({ nodes: [blinking('makeoverRoom3', DORAVI)] }),
});
