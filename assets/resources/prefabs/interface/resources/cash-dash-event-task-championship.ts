import { definePrefab } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';
import { dashCard } from '../../../../kit/hud/dashCard';

/** Replaces `cash-dash-event-task` when the player comes to the board from the trophy room. */
export default definePrefab(() => dashCard({ availableInRooms: [rooms.officeTrophy] }));
