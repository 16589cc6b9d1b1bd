import { awayFrom } from '#assets/rooms/characters';
import { designedRoom } from '#assets/rooms/designedRoom';
import { stateTask } from '#scripts/legacy/components/meta/items/characterItemMetaComponent';
import { design } from './art/design';

const away = awayFrom(113, 'sheikhRoom');
/** He comes back with his gift, once the room is furnished. */
const sheikh = {
  ...away,
  isDesigner: true,
  stateTask: [...away.stateTask!, new stateTask({ taskId: 19, active: true })],
};

export const { room, places, figure } = designedRoom('sheikhRoom', design, {
  people: { Sheikh: sheikh, Karima: away },
  // Where the flowers of two tasks appear.
  spawnPoints: { flowersC1: [-118, -64], flowersC2: [118, -64] },
});
