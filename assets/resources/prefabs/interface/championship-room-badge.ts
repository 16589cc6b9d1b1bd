import { definePrefab } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';
import { championshipCard } from '../../../kit/hud/championshipCard';
import { slides } from '../../../kit/hud/slides';

/** Among the trophies the player sees how he stands. */
export default definePrefab(() => {
  const badge = championshipCard();
  const where = { availableInRooms: [rooms.officeTrophy] };
  for (const part of slides('championshipBadge', 'top', 8, where, { left: 326 })) badge.attach(part);
  return badge;
});
