import { awayFrom } from '#assets/rooms/characters';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('artistGirlroom', design, {
  people: { Eve: awayFrom(100, 'artistGirlroom') },
});
