import { definePrefab } from '@quorvane/stage';
import { energyCounter } from '#assets/kit/hud/counter';
import { rooms } from '#scripts/configs/meta/rooms';

/** In the Christmas courtyard, `event-energy` takes its place. */
export default definePrefab(() =>
  energyCounter('energy', 'energy', { unavailableInRooms: [rooms.christmasCourtyard] }),
);
