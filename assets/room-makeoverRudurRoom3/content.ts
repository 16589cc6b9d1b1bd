import { designedRoom } from '#assets/rooms/designedRoom';
import { blinking } from '#assets/rooms/makeover';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('makeoverRudurRoom3', design, {
  moving: { Makeup: blinking('makeoverRudurRoom3') },
});
