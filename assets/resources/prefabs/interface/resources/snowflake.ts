import { definePrefab } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';
import { counter } from '../../../../kit/hud/counter';

export default definePrefab(() =>
  counter('snowflake', 'snowflake', { where: { availableInRooms: [rooms.christmasCourtyard] } }),
);
