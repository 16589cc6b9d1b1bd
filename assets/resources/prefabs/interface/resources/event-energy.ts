import { definePrefab } from '@quorvane/stage';
import { energyCounter } from '#assets/kit/hud/counter';
import { rooms } from '#scripts/configs/meta/rooms';

export default definePrefab(() =>
  energyCounter('eventEnergy', 'eventEnergy', { availableInRooms: [rooms.christmasCourtyard] }),
);
