import { definePrefab } from '@quorvane/stage';
import { levelCounter } from '#assets/kit/hud/levelCounter';
import { rooms } from '#scripts/configs/meta/rooms';

export default definePrefab(() =>
  levelCounter('newYearInfo', {
    level: 'newYearLevel',
    points: 'newYearPoint',
    event: 'newYear',
    where: { availableInRooms: [rooms.christmasCourtyard] },
  }),
);
