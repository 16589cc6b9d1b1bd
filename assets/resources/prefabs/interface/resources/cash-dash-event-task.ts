import { definePrefab } from '@quorvane/stage';
import { dashCard } from '#assets/kit/hud/dashCard';
import { rooms } from '#scripts/configs/meta/rooms';

/** The board of the winter fair doesn't show it, as its orders pay no money. */
export default definePrefab(() =>
  dashCard({ unavailableInRooms: [rooms.officeTrophy, rooms.christmasCourtyard] }),
);
