import { definePrefab } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';
import { energyCounter } from '../../../../kit/hud/counter';

export default definePrefab(() =>
  energyCounter('eventEnergy', 'eventEnergy', { availableInRooms: [rooms.christmasCourtyard] }),
);
