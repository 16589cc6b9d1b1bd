import { definePrefab } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';
import { dashCard } from '../../../../kit/hud/dashCard';

/** The same card as `cash-dash-event-task`, for players who come to the board from the trophy room. */
export default definePrefab(() => dashCard({ availableInRooms: [rooms.officeTrophy] }));
