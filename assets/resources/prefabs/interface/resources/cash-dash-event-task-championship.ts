import { definePrefab } from '@quorvane/stage';
import { dashCard } from '#assets/kit/hud/dashCard';
import { rooms } from '#scripts/configs/meta/rooms';

/** The same card as `cash-dash-event-task`, for players who come to the board from the trophy room. */
export default definePrefab(() => dashCard({ availableInRooms: [rooms.officeTrophy] }));
