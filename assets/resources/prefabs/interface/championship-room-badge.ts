import { definePrefab } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';
import { championshipCard } from '../../../kit/hud/championshipCard';
import { slides } from '../../../kit/hud/slides';

/** Among the trophies the player sees how he stands. */
export default definePrefab(() => {
  const badge = championshipCard();
  // The way to the championship has the card's own name in the same interface.
  badge.name = 'championshipBadge';
  const where = { availableInRooms: [rooms.officeTrophy] };
  for (const part of slides(badge.name, 'top', 8, where, { left: 380 })) badge.attach(part);
  return badge;
});
