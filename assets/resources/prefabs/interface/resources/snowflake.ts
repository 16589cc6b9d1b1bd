import { definePrefab } from '@quorvane/stage';
import { counter } from '#assets/kit/hud/counter';
import { rooms } from '#scripts/configs/meta/rooms';

export default definePrefab(() =>
  counter('snowflake', 'snowflake', { where: { availableInRooms: [rooms.christmasCourtyard] } }),
);
