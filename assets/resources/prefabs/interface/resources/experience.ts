import { definePrefab } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';
import { levelCounter } from '../../../../kit/hud/levelCounter';

export default definePrefab(() =>
  levelCounter('experience', {
    level: 'experienceLevel',
    points: 'experiencePoint',
    where: { unavailableInRooms: [rooms.christmasCourtyard] },
  }),
);
