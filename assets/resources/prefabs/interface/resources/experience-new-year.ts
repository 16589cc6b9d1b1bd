import { definePrefab } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';
import { levelCounter } from '../../../../kit/hud/levelCounter';

export default definePrefab(() =>
  levelCounter('newYearInfo', {
    level: 'newYearLevel',
    points: 'newYearPoint',
    event: 'newYear',
    where: { availableInRooms: [rooms.christmasCourtyard] },
  }),
);
