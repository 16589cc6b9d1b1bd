import { definePrefab } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';
import { counter } from '../../../../kit/hud/counter';

export default definePrefab(() =>
  counter('cup', 'cup', { where: { availableInRooms: [rooms.officeTrophy] } }),
);
