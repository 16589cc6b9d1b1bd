import { definePrefab } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';
import { energyCounter } from '../../../../kit/hud/counter';

/** In the Christmas courtyard, `event-energy` takes its place. */
export default definePrefab(() =>
  energyCounter('energy', 'energy', { unavailableInRooms: [rooms.christmasCourtyard] }),
);
