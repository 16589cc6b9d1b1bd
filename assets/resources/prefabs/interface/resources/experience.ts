import { definePrefab } from '@quorvane/stage';
import { levelCounter } from '#assets/kit/hud/levelCounter';
import { rooms } from '#scripts/configs/meta/rooms';

export default definePrefab(() =>
  levelCounter('experience', {
    level: 'experienceLevel',
    points: 'experiencePoint',
    where: { unavailableInRooms: [rooms.christmasCourtyard] },
  }),
);
