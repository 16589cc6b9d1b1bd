import { startedByTask } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

const START_FOUNTAIN = 14;

/** All fountains have the same height: the water rises from the top of each. */
const water = startedByTask('bookClub', design, 'Fountain', 'jet', 'water', START_FOUNTAIN);

export const { room, places, figure } = designedRoom('bookClub', design, { moving: { Fountain: water } });
