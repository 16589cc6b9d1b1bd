import { designedRoom } from '#assets/rooms/designedRoom';
import { blinking } from '#assets/rooms/makeover';
import { design, RUDUR } from './art/design';

export const { room, places, figure } = designedRoom('makeoverRudurRoom3', design, {
  story: () => ({ nodes: [blinking('makeoverRudurRoom3', RUDUR)] }),
});
