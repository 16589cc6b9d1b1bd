import { definePrefab } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';
import { dashCard } from '../../../../kit/hud/dashCard';

/** The board of the winter fair doesn't show it, as its orders pay no money. */
export default definePrefab(() =>
  dashCard({ unavailableInRooms: [rooms.officeTrophy, rooms.christmasCourtyard] }),
);
