import { definePrefab } from '@quorvane/stage';
import { championshipCard } from '#assets/kit/hud/championshipCard';
import { slides } from '#assets/kit/hud/slides';
import { rooms } from '#scripts/configs/meta/rooms';

/** Shows the player's place in the championship, in the trophy room only. */
export default definePrefab(() => {
  const badge = championshipCard();
  // The interface tells its items apart by name, and the championship's button already has the card's.
  badge.name = 'championshipBadge';
  const condition = { availableInRooms: [rooms.officeTrophy] };
  for (const part of slides(badge.name, 'top', 8, condition, { left: 380 })) badge.attach(part);
  return badge;
});
